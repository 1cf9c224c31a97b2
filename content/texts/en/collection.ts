/** The collection: buildings, wonders, celebrities, civilizations. And the wonder on the map. */
export default {
  'BookPage.title.building': 'Buildings',
  'BookPage.title.wonder': 'Wonders',
  'BookPage.title.celebrity': 'Celebrities',
  'BookPage.title.faction': 'Civilized Diplomacy',
  'BookPage.label.process': 'Found',

  // The progress follows.
  'CollectionBuff.name.1': 'Stone Age cards',
  'CollectionBuff.name.2': 'Bronze Age cards',
  'CollectionBuff.name.3': 'Iron Age cards',
  'CollectionBuff.name.4': 'Wonders',
  'CollectionBuff.name.5': 'Leaders',
  'CollectionBuff.name.6': 'Sages',
  'CollectionBuff.name.7': 'Pioneers',
  'CollectionBuff.name.8': 'Craftsmen',
  'CollectionBuff.label.max': 'MAX',

  'BookWonderDetailView.btn.unlock': 'Activate',
  'BookWonderDetailView.btn.share': 'Share',

  'BookWonderReward.preview.title': 'Wonder Rewards',
  'BookWonderReward.preview.desc': 'The following rewards are available for activating the wonder',

  'Wonder.name.1': 'Göbekli Tepe',
  'Wonder.desc.1':
    'Rings of carved pillars on a hill in Anatolia, older than any city. Those who raised them, more than 11,000 years ago, had no metal, no wheels and no pots. But they could carve foxes, vultures and scorpions, and they must have had a lot of friends.',
  'Wonder.name.2': 'Pyramid of Khufu',
  'Wonder.desc.2':
    'Two million blocks and one point. For ages, nothing was taller. A man called Merer brought limestone across the Nile for it and kept a diary. It is the oldest written papyrus we know, and it is mostly about boat trips.',
  'Wonder.name.3': 'Stonehenge',
  'Wonder.desc.3':
    'On the longest day, the sun rises right where it should. In 1915 Cecil Chubb bought the stones at an auction. He had gone there, people say, to get some chairs. Three years later he gave them to the country.',
  'Wonder.name.4': 'Moai',
  'Wonder.desc.4':
    'Stone faces on Easter Island, watching over the villages. The islanders always said that the figures had walked there. In 2012 eighteen people with ropes tried it out, and a copy weighing four tons did walk.',
  'Wonder.name.5': 'Palace of Knossos',
  'Wonder.desc.5':
    'So many rooms that a legend got lost in it. On one of its walls, people turn somersaults over a running bull. Scholars still argue how that was done. Nobody ever asked the bull.',
  'Wonder.name.6': 'Parthenon',
  'Wonder.desc.6':
    'Not one straight line, and yet it looks perfect. The columns swell a little and lean inwards. If they went on growing, they would meet far above the clouds. The temple itself was up in about nine years.',
  'Wonder.name.7': 'Terracotta Army',
  'Wonder.desc.7':
    'Thousands of soldiers of clay, and no two faces alike. Farmers found them in 1974 while they were digging a well. Once the soldiers were painted, in red, green and even purple. The First Emperor wanted his afterlife in colour.',
  'Wonder.name.8': 'Colosseum',
  'Wonder.desc.8':
    'Fifty thousand seats and a very clever roof. When the sun was too strong, sailors pulled an awning over the crowd. Every gate had a number, so that people found their seats. Some can still be read.',
  'Wonder.name.9': 'Maya Pyramids',
  'Wonder.desc.9':
    'Staircases that rise above the treetops. Clap your hands at the foot of the great one in Chichén Itzá, and it answers with the chirp of a quetzal bird. Nobody knows whether that was the plan.',
  'Wonder.name.10': 'Angkor Wat',
  'Wonder.desc.10':
    'Five towers, one moat and a sunrise to get up for. Nearly two thousand women are carved into its walls, and they wear their hair in dozens of ways. The hairdressers of the 12th century must have been busy.',
  'Wonder.name.11': 'Taj Mahal',
  'Wonder.desc.11':
    'White marble that changes with the light. Built for love. Shah Jahan had it built for his wife Mumtaz Mahal, and it took some twenty years. The four towers lean out a little. Should the earth ever shake, they are to fall away from her.',
  'Wonder.name.12': 'Newgrange',
  'Wonder.desc.12':
    'Once a year, the winter sun finds its way inside. The tomb is more than 5,000 years old, and the light stays for 17 minutes. Tens of thousands enter the lottery for a place inside. The winners then hope for a day without clouds.',
  'Wonder.name.13': 'Megalithic Temples',
  'Wonder.desc.13':
    'On Malta, giants are said to have carried the stones. One of them, they say, was a woman who lived on beans and honey and worked with a baby on her shoulder. The oldest of the temples have stood for more than 5,000 years.',
  'Wonder.name.14': 'Great Ziggurat of Ur',
  'Wonder.desc.14':
    'A mountain for a land that has none. King Ur-Nammu built it some 4,100 years ago and had his name stamped into the bricks. Fifteen hundred years later King Nabonidus repaired it, and he signed as well.',
  'Wonder.name.15': 'Karnak',
  'Wonder.desc.15':
    'A forest of columns, grown over two thousand years. When the temple grew too full, the priests buried old statues under a courtyard, some 17,000 of bronze alone. They came to light again in 1903. Even gods need a spring clean.',
  'Wonder.name.16': 'Yinxu',
  'Wonder.desc.16':
    'The last capital of the Shang, where questions were written on bones. Much later, pharmacies sold them as dragon bones and ground them up for medicine. In 1899 the scholar Wang Yirong noticed the signs. By then, a good deal of history had been swallowed.',
  'Wonder.name.17': 'Hanging Gardens',
  'Wonder.desc.17':
    'Everyone praised them, and nobody has found them yet. King Nebuchadnezzar, they say, planted them for his wife, who missed the green mountains of her home. He had a great deal written about his buildings. The gardens are never mentioned.',
  'Wonder.name.18': 'La Venta',
  'Wonder.desc.18':
    'Great heads of stone in the green of Mexico. Under a courtyard the Olmecs buried sixteen small figures, standing together as if in a meeting. Later somebody dug down, saw that they were all still there, and filled the hole again.',
  'Wonder.name.19': 'Pillars of Ashoka',
  'Wonder.desc.19':
    'Kind words, carved in stone for everyone to read. In the 14th century a sultan had one brought to Delhi, on a cart with 42 wheels. No scholar could read it to him. James Prinsep managed it in 1837.',
  'Wonder.name.20': 'Great Wall',
  'Wonder.desc.20':
    'Over hills and deserts, further than one can walk in a summer. In the Ming period, builders mixed sticky rice into the mortar, and it holds to this day. And no, you cannot see the wall from the Moon.',
  'Wonder.name.21': 'Troy',
  'Wonder.desc.21':
    'Nine cities on one hill, and one famous horse. In the 1870s Heinrich Schliemann was in such a hurry to reach Homer’s Troy that he dug right through it. The treasure he found was a thousand years too old.',
  'Wonder.name.22': 'Pantheon',
  'Wonder.desc.22':
    'The rain falls in through the roof. That was the plan. Hadrian built it some 1,900 years ago, with a dome of concrete 43 metres wide. Over the door he put the name of Agrippa, whose temple had stood here before. His own is missing.',
  'Wonder.name.23': 'Hadrian’s Wall',
  'Wonder.desc.23':
    'From coast to coast, with a view of a lot of sheep. Not every soldier was made for the weather. In a fort nearby lay a letter on thin wood: somebody had sent socks, sandals and two pairs of underpants.',

  'Wonder.point.name': 'Progress',

  'WonderStage.title.1': 'Wonder Stage I',
  'WonderStage.title.2': 'Wonder Stage II',
  'WonderStage.title.3': 'Wonder Stage III',
  'WonderStage.title.4': 'Wonder Stage IV',
  'WonderStage.title.5': 'Wonder Completed',

  'WonderPage.tab.donate': 'Build',
  'WonderPage.tab.altar': 'Altar',
  'WonderPage.title.altar': 'Altar',
  'WonderPage.rule.title': 'Rules',
  'WonderPage.rule.desc':
    '1. A wonder rises in four stages.\n2. Donate materials to move its building on.\n3. Some stages also need time.\n4. Each finished stage brings rewards.\n5. One donation is enough to share in the last reward.\n6. Finished stages bring offerings for the altar.',
  'WonderPage.desc.stageReward': 'Each stage brings rewards. One donation is enough to share in the last one.',
  'WonderPage.desc.condition': 'Meet these to reach the next stage',
  'WonderPage.desc.exchange': 'Tap a material to donate it',
  'WonderPage.desc.altar': 'Offer materials and be surprised',
  'WonderPage.desc.wonderComplete': 'The wonder stands, and it will stand for a long time.',
  'WonderPage.label.leftTime': 'Waiting time:',
  'WonderPage.label.timeEnd': 'The wait is over',
  'WonderPage.label.donateProgress': 'Progress',
  'WonderPage.label.spinTimes': 'Offerings left',
  'WonderPage.btn.donate': 'Donate',
  'WonderPage.btn.spin': 'Offer',
  'WonderPage.tip.donateComplete': 'The wonder is complete. No more donations needed',
  'WonderPage.tip.altarNotOpen': 'The altar opens at Wonder Stage II',

  'WonderDonateView.title': 'Donation',
  'WonderDonateView.desc': 'Make progress towards completing the wonder by donating resources.',
  'WonderDonateView.tip.limit': 'Number of times materials can be donated: {0} / {1}',

  'WonderStageReward.preview.title': 'Possible Rewards',
  'WonderStageReward.preview.desc':
    'This stage can bring these rewards, and offerings for the altar: <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'WonderStageReward.claim.title': 'Stage Complete',
  'WonderStageReward.claim.desc':
    'These rewards are yours, and offerings for the altar: <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',

  'WonderAltarReward.title': 'A Gift in Return',
  'WonderAltarReward.desc': 'The altar has been kind to you.',

  'WonderRankView.title': 'Donations',
  'WonderRankView.tip': '',
  'WonderRankView.btn.ok': 'OK',
  'WonderRankView.desc.empty': 'Nobody has donated yet',
  'WonderRankView.tip.stageLock': 'This stage has not begun yet',

  'WonderRankReward.preview.title': 'Rewards',
  'WonderRankReward.preview.desc': 'The more you donate, the more you receive.',

  'Celebrity.type.all': 'All',
  'Celebrity.type.1': 'Leader',
  'Celebrity.type.2': 'Sage',
  'Celebrity.type.3': 'Pioneer',
  'Celebrity.type.4': 'Craftsman',
  'Celebrity.quality.all': 'All qualities',
  'Celebrity.quality.1': 'White',
  'Celebrity.quality.2': 'Green',
  'Celebrity.quality.3': 'Blue',
  'Celebrity.quality.4': 'Purple',
  'Celebrity.quality.5': 'Gold',
  'Celebrity.name.1001': 'Ashoka',
  'Celebrity.name.1002': 'Hypatia',
  'Celebrity.name.1003': 'Leif Erikson',
  'Celebrity.desc.1001':
    'Emperor of India, about 304 to 232 BC. He conquered the land of Kalinga, and what he saw there shook him so much that he had his regret carved into the rock.\n\n' +
    'From then on he sent out teachers instead of armies, planted trees along the roads and dug wells. Even his kitchen had to change: two peacocks and a deer a day, he announced, and soon not even those.',
  'Celebrity.desc.1002':
    'Scholar of Alexandria, about 355 to 415 AD. She taught mathematics and the stars, and students crossed the sea to hear her.\n\n' +
    'One of them, Synesius, became a bishop and still wrote to her for advice. Once he asked her for a device that tells how heavy water is. Her own books are lost, but we still have his letters.',
  'Celebrity.desc.1003':
    'Norse seafarer, about 970 to 1020 AD. His father, Erik the Red, had named a very icy island Greenland, so that more people would want to come.\n\n' +
    'Leif sailed on to the west and set foot in North America, some five hundred years before Columbus. He found grapes there, the sagas tell, and called it Vinland. The remains of Norse houses were found on Newfoundland.',

  'CelebrityDesc.label.specialAttribute': 'Special effects:',

  'CelebritySetBuff.desc.101': 'Three leaders',
  'CelebritySetBuff.desc.102': 'Three sages',
  'CelebritySetBuff.desc.103': 'Three pioneers',
  'CelebritySetBuff.desc.104': 'Three craftsmen',
  'CelebritySetBuff.desc.105': 'Three different types',
  'CelebritySetBuff.desc.106': 'Three blue celebrities',
  'CelebritySetBuff.desc.107': 'Three purple celebrities',
  'CelebritySetBuff.desc.108': 'Three golden celebrities',
  'CelebritySetBuff.desc.109': 'Three different qualities',
  'CelebritySetBuff.desc.110': 'Three men',
  'CelebritySetBuff.desc.111': 'Three women',
  'CelebritySetBuff.desc.112': 'Two leaders',
  'CelebritySetBuff.desc.113': 'Two sages',
  'CelebritySetBuff.desc.114': 'Two pioneers',
  'CelebritySetBuff.desc.115': 'Two craftsmen',
  'CelebritySetBuff.desc.116': 'Two different types',
  'CelebritySetBuff.desc.117': 'Two blue celebrities',
  'CelebritySetBuff.desc.118': 'Two purple celebrities',
  'CelebritySetBuff.desc.119': 'Two golden celebrities',
  'CelebritySetBuff.desc.120': 'Two different qualities',

  'BookCelebrityDetailView.tab.buff': 'Bonus',
  'BookCelebrityDetailView.tab.info': 'Life',
  'BookCelebrityDetailView.btn.unlock': 'Invite',
  'BookCelebrityDetailView.btn.upgrade': 'Level Up',
  'BookCelebrityDetailView.btn.max': 'MAX',

  'BookCelebrityUnlockView.title': 'Invite',
  'BookCelebrityUnlockView.btn.unlock': 'Invite',
  'BookCelebrityUnlockView.desc': 'Invite this celebrity to your people?',

  'BookCelebrityUpgradeView.title': 'Level Up',
  'BookCelebrityUpgradeView.btn.upgrade': 'Level Up',
  'BookCelebrityUpgradeView.tip.success': 'Level raised',

  'BookCelebrityResultView.tip': 'A new friend has joined your people!',
  'BookCelebrityResultView.btn.confirm': 'Welcome!',

  'CampaignCelebrityView.title': 'Celebrities',
  'CampaignCelebrityView.detail.buff': 'Bonus',
  'CampaignCelebrityView.buff.desc': 'Choose well together, and your team earns a bonus',
  'CampaignCelebrityView.btn.back': 'Back',
  'CampaignCelebrityView.btn.activate': 'Call',
  'CampaignCelebrityView.btn.replace': 'Replace',
  'CampaignCelebrityView.label.activated': 'In town',
  'CampaignCelebrityView.label.leftTime': 'Next change in',
  'CampaignCelebrityView.tip.activated': 'One celebrity lives in your town. You can call another one',
  'CampaignCelebrityView.tip.notActivated': 'Choose a celebrity to live in your town',
  'CampaignCelebrityView.tip.empty': 'No celebrities yet. Invite one in your collection',
  'CampaignCelebrityView.tip.waitReplaceCD': 'Please wait before you call another one',
  'CampaignCelebrityView.tip.replaceSuccess': 'A new celebrity has moved in',

  'Faction.name.101': 'Egypt',
  'Faction.desc.101':
    'Every summer the Nile came over its banks, and when it left again, black mud lay on the fields. So the Egyptians called their country the Black Land. It gave them bread, beer and, sooner or later, a visit from the taxman.\n\n' +
    'Around 3100 BC the valley and the delta became one kingdom, and it lasted three thousand years, with a few breaks. Cats had a good life in it. When one died, says Herodotus, everyone in the house shaved off their eyebrows.\n\n' +
    'The men who dug the royal tombs at Thebes had a list of who was missing from work. One had been stung by a scorpion, another had to brew beer. When their grain came late, in the 12th century BC, they put down their tools and sat down behind a temple. It is the first strike we know of.\n\n' +
    'In 30 BC Cleopatra died, and Egypt became Roman. In time nobody could read the old signs any more, until Jean-François Champollion found the key in 1822. Now we can read it all again, even the excuses.',
  'Faction.name.102': 'Greece',
  'Faction.desc.102':
    'The Greeks sat around their sea like frogs around a pond, wrote Plato. About a thousand cities lay between Spain and the Black Sea, and each had its own laws, its own coins and its own opinion.\n\n' +
    'They took their letters from the Phoenicians and added the vowels. One of the oldest Greek sentences was scratched into a wine jug in Athens, around 740 BC. It says that the jug is for the one who dances most lightly.\n\n' +
    'Once a year, the Athenians could send a man away for ten years. They scratched his name into a piece of a broken pot. Plutarch tells of a man who could not write and asked a stranger for help. He wanted Aristides gone, because he was tired of hearing everyone call him the Just. The stranger wrote down the name. He was Aristides.\n\n' +
    'In 146 BC the Romans conquered Greece. Then they sent their sons to Athens, to school.',
  'Faction.name.103': 'Mesopotamia',
  'Faction.desc.103':
    'Between the Tigris and the Euphrates there was little stone and hardly any good wood, but there was clay without end. So people made everything of it: houses, jars, even sickles. More than 5,000 years ago they began to press signs into it, too.\n\n' +
    'They liked to count in sixties, and it stuck. An hour still has 60 minutes because of them.\n\n' +
    'Around 1750 BC, a man called Nanni was very angry. The merchant Ea-nasir in Ur had offered him bad copper and been rude to his messenger. Nanni had it all pressed into clay, and clay keeps. His letter is in a museum in London today, and Ea-nasir is known around the world, though not as he would have wished.\n\n' +
    'In 539 BC Cyrus of Persia took Babylon, and other kings came after him. The scribes wrote on. The last clay tablets we know are from the 1st century AD. They say where the planets will be.',
  'Faction.name.104': 'Indus Valley',
  'Faction.desc.104':
    'Around 2600 BC, large cities grew up on the Indus and the rivers nearby, in today’s Pakistan and India. In all of them, merchants weighed with the same little cubes of stone. The smallest were lighter than a gram. Somebody must have been very particular.\n\n' +
    'No wall there praises a king or a victory. What was found instead: dice, toy carts and whistles in the shape of birds.\n\n' +
    'Nobody has been able to read their signs, and yet help was near. In Mesopotamia, more than 4,000 years ago, a man named Shu-ilishu had a seal that calls him interpreter for the language of Meluhha. That was probably the land on the Indus. Sadly, he left no dictionary.\n\n' +
    'From about 1900 BC on, people moved from the cities to villages, perhaps because the rain had become less reliable. In the 19th century, railway builders took the old bricks of Harappa for their tracks. Only in the 1920s did anyone find out what the trains were rolling over.',
  'Faction.name.105': 'Maya',
  'Faction.desc.105':
    'How did people come into the world? The Popol Vuh, an old book of the Maya, knows. The gods tried mud first, but it fell apart in the water. The people of wood had nothing in their hearts. Only those made of maize said thank you.\n\n' +
    'The Maya lived in many small kingdoms between southern Mexico and Honduras. They wrote one as a dot, five as a bar and nothing at all as a shell. With these they counted the days, from one in the year 3114 BC on. In December 2012 a great cycle was full, and elsewhere some people waited for the end of the world. In the Maya calendar, the next day came.\n\n' +
    'Chocolate was a drink, poured from high up so that it foamed. Cacao beans were also money, so people could drink their savings.\n\n' +
    'In the 9th century many cities in the south were left, after wars and dry years. The last free kingdom fell to the Spanish in 1697. The Maya are still here. Millions speak their languages, and the maize is doing well.',
  'Faction.name.106': 'China',
  'Faction.desc.106':
    'Millet grew on the Yellow River and rice on the Yangtze. Silk, the legend says, began with a cup of tea. A cocoon fell into it, and when Leizu, the wife of the Yellow Emperor, fished it out, it came apart into a single thread. Such a thread can be a kilometre long. The tea must have been cold by then.\n\n' +
    'More than 3,000 years ago, people scratched signs into bones. Children who learn to write in China today still recognise the mountain.\n\n' +
    'In 132 AD the scholar Zhang Heng showed the court in Luoyang a bronze vessel with eight dragons. Each held a ball in its mouth, and below each sat a toad with its mouth open. One day, a ball fell, though nobody had felt a thing. A few days later a messenger rode in. Far in the west, the earth had shaken.\n\n' +
    'Many Romans, meanwhile, thought that silk grew on trees. Only in the 6th century, it is said, did monks bring the answer to Constantinople: eggs of the silk moth, hidden in a hollow stick.',
  'Faction.name.107': 'Phoenicia',
  'Faction.desc.107':
    'Between the mountains of Lebanon and the sea there was room for a few fields, a few harbours and a great many cedars. So people built ships. They called themselves after their cities, Byblos, Sidon or Tyre. It was the Greeks who called them Phoenicians.\n\n' +
    'They wrote with 22 letters. The first was called alef, the ox. Turn a capital A upside down, and it still looks at you, with both horns.\n\n' +
    'Around 600 BC, Herodotus tells, Phoenician sailors went all the way round Africa for King Necho of Egypt. They stopped to sow grain, waited for the harvest and sailed on, and in the third year they were back. On the way, they said, the midday sun had stood in the north. That was too much for Herodotus. At the southern tip of Africa, that is just where it stands.\n\n' +
    'In 146 BC Rome destroyed Carthage, the greatest city they had founded. Their own books were written on papyrus, and almost all are lost. So we know the people who gave us letters mostly from the letters of others.',
  'Faction.name.108': 'Persia',
  'Faction.desc.108':
    'Around 550 BC, Persia was a small kingdom in the highlands of Iran. Fifty years later its kings ruled from the Aegean to the Indus. That takes good messengers. Neither snow nor rain, neither heat nor night could stop them, wrote Herodotus.\n\n' +
    'He also tells how the Persians decided on important matters: over wine. The next day they thought about it again, sober. If they still liked the idea, they did it.\n\n' +
    'Water came to the fields through tunnels, many kilometres long and dug by hand. Some are still at work. With it, gardens grew behind high walls, and the old word for such a garden became our word paradise.\n\n' +
    'In 330 BC the empire fell to Alexander the Great. Parthians and Sasanians built new ones, the last of which ended in 651. The gardens outlived them all. Even the one in front of the Taj Mahal follows the Persian plan.',
  'Faction.name.109': 'Andes',
  'Faction.desc.109':
    'In the Andes, people live on a staircase. At the bottom is the sea, with fish. Further up grows maize, then come the potatoes, and at the top stand the llamas and look down on everyone.\n\n' +
    'Up there the nights are frosty and the days sunny, and somebody made use of it. You leave potatoes out overnight, tread the water out of them with bare feet and let the sun do the rest. They keep for years, and they are still made today.\n\n' +
    'In the 15th century the Inca began to build an empire. In the end it was some 4,000 kilometres long. They had no carts, no iron and no coins, but they had knots. Cords called quipus kept their accounts. We can read the numbers. The rest may be stories, or more potatoes.\n\n' +
    'In 1532 the Spanish took the Inca Atahualpa prisoner, and the empire fell. But south of Cusco, four villages still weave a bridge of grass over the Apurímac, a new one every year. The old one goes down the river, and then there is dancing.',

  'Faction.favor.0': 'Contact',
  'Faction.favor.1': 'Dialogue',
  'Faction.favor.2': 'Cooperation',
  'Faction.favor.3': 'Partnership',
  'Faction.favor.4': 'Alliance',

  'BookFactionView.label.max': 'Full',
  'BookFactionView.btn.detail': 'Explore',

  'BookFactionDetailView.title': 'Civilization Details',
  'BookFactionDetailView.tab.favor': 'Diplomacy',
  'BookFactionDetailView.tab.shop': 'Shop',
  'BookFactionDetailView.tab.info': 'Story',
  'BookFactionDetailView.tab.collect': 'City',
  'BookFactionDetailView.desc.favor': 'Gifting the following resources can improve the ties of a civilization.',
  'BookFactionDetailView.btn.submit': 'Build friendship',
  'BookFactionDetailView.label.empty': 'Sold out',
  'BookFactionDetailView.tip.collectAttribute': 'Discover all cities to earn:',
  'BookFactionDetailView.tip.collect': 'Not found yet. Send scouts out from the Posthouse to look for it',

  'FactionShopItem.label.purchaseTimes': 'Purchase times:',
  'FactionShopItem.btn.buy': 'Purchase',
  'FactionShopItem.tip.purchaseSuccess': 'Purchase successful',
};
