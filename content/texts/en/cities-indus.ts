/** The cities of the Indus Valley: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10401': 'Mohenjo-daro',
  'Settlement.desc.10401':
    'Some 4,500 years ago, Mohenjo-daro was one of the largest cities in the world. Its streets ran straight, and almost every house had a bathroom with a drain.\n\nIn its middle lay a great bath, sealed with tar. No palace has been found, and nobody knows who ruled here.',
  'Settlement.name.10402': 'Harappa',
  'Settlement.desc.10402':
    'Harappa gave its name to a whole civilization. Farmers, potters and bead makers lived here for many centuries, and all used bricks of the same proportions.\n\nSmall stone seals show bulls, elephants and an animal with one horn. The signs above them have not been read to this day.',
  'Settlement.name.10403': 'Dholavira',
  'Settlement.desc.10403':
    'Dholavira stood on an island in a salt desert. Its people cut huge basins into the rock and saved every drop of the rare rain.\n\nAbove one gate hung a board with ten large signs of white stone. It may be the oldest sign board in the world, but we cannot read what it says.',
  'Settlement.name.10404': 'Lothal',
  'Settlement.desc.10404':
    'Lothal lay near the Gulf of Khambhat, in the west of India. A great basin of baked brick was found here, over two hundred metres long. Many take it for one of the oldest docks in the world.\n\nIts craftsmen made beads of carnelian so fine that they were worn in faraway Mesopotamia.',
  'Settlement.name.10405': 'Rakhigarhi',
  'Settlement.desc.10405':
    'Under the houses of a quiet village in northern India lies Rakhigarhi, perhaps the largest of all the Indus cities. Only a small part of it has been dug up.\n\nFound so far: paved drains, ovens, jewellery of gold and stone, and many toys. The children here had little carts of clay.',
  'Settlement.name.10406': 'Kalibangan',
  'Settlement.desc.10406':
    'The name Kalibangan means black bangles. Countless pieces of old clay bracelets lie on its mounds.\n\nBeside the town, the soil still showed the furrows of a field, ploughed nearly 5,000 years ago. It is one of the oldest known fields of its kind, and farmers nearby still plough in the same pattern.',
  'Settlement.name.10407': 'Chanhudaro',
  'Settlement.desc.10407':
    'Chanhudaro was a small town with a great many workshops. People here cut seals, cast copper and drilled holes into beads of hard stone, some of them as long as a finger.\n\nA little brick even kept the prints of a dog that had chased a cat across it, before it was dry.',
  'Settlement.name.10408': 'Mehrgarh',
  'Settlement.desc.10408':
    'Long before the great cities, around 7000 BC, people at Mehrgarh began to grow barley and wheat and to keep goats and cattle. It is one of the oldest farming villages of South Asia.\n\nTheir dentists were brave. Some teeth found here were drilled with tiny tips of flint, about 9,000 years ago.',
  'Settlement.name.10409': 'Surkotada',
  'Settlement.desc.10409':
    'Surkotada was a small fortified town in Gujarat, with walls of stone and mud brick and a gate with a bend that kept unwelcome guests out.\n\nBones found here may belong to horses, and scholars have argued about them for decades. The horses, if they were any, have kept silent.',
};
