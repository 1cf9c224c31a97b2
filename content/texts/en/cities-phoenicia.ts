/** The cities of Phoenicia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10701': 'Byblos',
  'Settlement.desc.10701':
    'People have lived in Byblos for some 7,000 years without a break. Ships carried cedar wood from here to Egypt and came back with papyrus.\n\nThe Greeks bought their papyrus in this harbour and called books after it. The word bible comes from Byblos, too.',
  'Settlement.name.10702': 'Sidon',
  'Settlement.desc.10702':
    'Sidon was famous for its glass and its purple cloth. Around the first century BC, somebody on this coast found out how to blow glass with a pipe, and bottles became cheap enough for everyone.\n\nHomer praised the silver bowls from Sidon. They were given as prizes to the fastest runners.',
  'Settlement.name.10703': 'Tyre',
  'Settlement.desc.10703':
    'Tyre stood on an island, with two harbours and very high walls. Its dyers won purple from sea snails, thousands of them for a single robe. The smell must have been remarkable.\n\nWhen Alexander came in 332 BC, he built a dam to the island. It took him seven months, and the city is joined to the land to this day.',
  'Settlement.name.10704': 'Carthage',
  'Settlement.desc.10704':
    'The legend says that Queen Dido was given as much land as an ox hide could cover. She cut it into thin strips and laid them around a whole hill.\n\nCarthage became the richest city in the west. In its round war harbour, more than two hundred ships lay hidden from curious eyes.',
  'Settlement.name.10705': 'Gadir',
  'Settlement.desc.10705':
    'Beyond the Pillars of Heracles, where the known sea ended, Phoenicians founded Gadir, today’s Cádiz. It is one of the oldest cities of Western Europe.\n\nThey came for the silver of Spain and stayed for the tuna. Their sauce of fermented fish was sold all over the Mediterranean.',
};
