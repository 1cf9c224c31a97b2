/** The cities of Mesopotamia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10301': 'Uruk',
  'Settlement.desc.10301':
    'Uruk is often called the first great city of the world. Around 3000 BC tens of thousands of people lived here, more than anywhere before.\n\nSomebody had to keep count of all the barley and sheep. So writing began, with small signs pressed into clay. The hero Gilgamesh was said to be its king.',
  'Settlement.name.10302': 'Ur',
  'Settlement.desc.10302':
    'Ur once lay close to the sea and traded as far as the Indus. Its great ziggurat, built for the moon god Nanna some 4,100 years ago, still rises above the plain.\n\nIn the royal graves lay golden harps, jewels of blue stone and a board game. We know its rules from a clay tablet, and you can play it today.',
  'Settlement.name.10303': 'Eridu',
  'Settlement.desc.10303':
    'The Sumerians believed that Eridu was the first city of all, where kingship came down from heaven. People settled here more than 7,000 years ago.\n\nThey built one temple on the ruins of the other, at least seventeen in a row, for Enki, the clever god of sweet water.',
  'Settlement.name.10304': 'Nippur',
  'Settlement.desc.10304':
    'Nippur was never the capital of an empire, but every king wanted its blessing. Here stood the temple of Enlil, the highest god of the Sumerians.\n\nTens of thousands of clay tablets were found in the town: songs, proverbs, sums and the homework of boys who had to become scribes.',
  'Settlement.name.10305': 'Babylon',
  'Settlement.desc.10305':
    'Under King Hammurabi, Babylon became the centre of an empire. He had nearly three hundred laws carved in stone for all to see.\n\nA thousand years later, Nebuchadnezzar gave the city its blue gate with lions and dragons. Its scholars could tell in advance when the moon would darken.',
  'Settlement.name.10306': 'Nineveh',
  'Settlement.desc.10306':
    'Nineveh was the last capital of the Assyrians, and for a time the largest city in the world. Canals brought water from the mountains to its parks.\n\nKing Ashurbanipal collected a library of more than thirty thousand clay tablets. Thanks to him we can read the story of Gilgamesh.',
  'Settlement.name.10307': 'Assur',
  'Settlement.desc.10307':
    'The city, the god and the whole land of the Assyrians shared one name. Assur stood on a rock above the Tigris, with the river as its moat.\n\nIts merchants sent donkeys with tin and cloth over a thousand kilometres to Anatolia. Their letters survive, and their wives ask for the money in them.',
  'Settlement.name.10308': 'Mari',
  'Settlement.desc.10308':
    'Mari lay on the Euphrates, halfway between Sumer and Syria, and took its share from all who passed. The palace of King Zimri-Lim had more than 260 rooms.\n\nWhen Hammurabi destroyed it in the 18th century BC, some twenty thousand tablets were buried, with news, recipes and even an order for ice.',
};
