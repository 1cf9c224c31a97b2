/** The cities of Egypt: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10101': 'Memphis',
  'Settlement.desc.10101':
    'Memphis stood where the valley of the Nile opens into its wide delta. It was founded around 3100 BC, when Upper and Lower Egypt became one land.\n\nFor centuries the kings ruled from here, and craftsmen prayed to Ptah, the god who made the world by thinking of it.',
  'Settlement.name.10102': 'Thebes',
  'Settlement.desc.10102':
    'Thebes, today’s Luxor, was the great city of the New Kingdom. On the east bank rose the temples of Karnak and Luxor, joined by a long avenue of sphinxes.\n\nOn the west bank, in the Valley of the Kings, the rulers hoped to sleep in peace. Tutankhamun nearly managed it.',
  'Settlement.name.10103': 'Giza',
  'Settlement.desc.10103':
    'Three great pyramids stand on the plateau of Giza, built for the kings Khufu, Khafre and Menkaure some 4,500 years ago. The Sphinx keeps them company.\n\nThe workers lived close by, in a town with bakeries and breweries. Their graves show that they were honoured for their work.',
  'Settlement.name.10104': 'Saqqara',
  'Settlement.desc.10104':
    'Saqqara was the burial ground of Memphis. Here, around 2650 BC, Imhotep built a pyramid in six steps for King Djoser. It is the oldest large building of cut stone in the world.\n\nLater, people also buried sacred animals here: ibises, cats and the mighty Apis bulls.',
  'Settlement.name.10105': 'Abydos',
  'Settlement.desc.10105':
    'Egypt’s first kings were buried in the desert near Abydos. Later, people believed that Osiris himself, the lord of the other world, had his grave here.\n\nPilgrims came from all over the land to take part in his festival, and King Seti I left a temple with some of the finest reliefs in Egypt.',
  'Settlement.name.10106': 'Amarna',
  'Settlement.desc.10106':
    'King Akhenaten wanted to worship only the sun, and he wanted a new city for it. Around 1346 BC, Amarna rose from empty desert within a few years.\n\nSoon after his death it was left again. The famous bust of Queen Nefertiti was found in the workshop of the sculptor Thutmose.',
  'Settlement.name.10107': 'Heliopolis',
  'Settlement.desc.10107':
    'The Greeks called it the city of the sun. In Heliopolis, the priests of Ra watched the sky and told how the world had risen from the water on the first morning.\n\nMost of its stones were carried off to build Cairo. One obelisk of King Senusret I still stands where it was raised 3,900 years ago.',
  'Settlement.name.10108': 'Hierakonpolis',
  'Settlement.desc.10108':
    'Long before the pyramids, Hierakonpolis was one of the largest towns on the Nile. People brewed beer here by the vat and kept wild animals, even elephants.\n\nIn its temple lay the Narmer Palette, a carved stone that shows one of the first kings of a united Egypt.',
  'Settlement.name.10109': 'Elephantine',
  'Settlement.desc.10109':
    'The island of Elephantine lies in the Nile at Aswan, where rapids once marked the southern border of Egypt. Boats from Nubia brought gold, ebony and ivory.\n\nSteps with marks led down to the river. Here the priests read how high the flood would be, and with it the harvest of the year.',
  'Settlement.name.10110': 'Avaris',
  'Settlement.desc.10110':
    'Avaris lay in the eastern delta, a harbour town full of people from many lands. In the 17th century BC it became the capital of the Hyksos, rulers with roots in Western Asia.\n\nThey made horses and chariots common in Egypt. Wall paintings in the style of Crete were found here as well.',
  'Settlement.name.10111': 'Alexandria',
  'Settlement.desc.10111':
    'Alexander the Great founded this city by the sea in 331 BC. Its lighthouse on the island of Pharos was one of the seven wonders of the world.\n\nScholars from everywhere met in its library. One of them, Eratosthenes, measured the size of the Earth with a stick, a shadow and a good idea.',
};
