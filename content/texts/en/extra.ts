/** Texts for rows of the design tables and for screens that were added later. */
export default {
  // Celebrities. In brackets: type (leader, sage, pioneer, craftsman) and sex, as in the table GreatPerson.

  // sage, man
  'Celebrity.name.1004': 'Socrates',
  'Celebrity.desc.1004':
    'Philosopher of Athens, about 470 to 399 BC. He wrote nothing down, but he asked such good questions that we still ask them.',
  // craftsman, woman
  'Celebrity.name.1005': 'Sappho',
  'Celebrity.desc.1005':
    'Poet of Lesbos, about 600 BC. Only a few of her songs are left, and they still sound as if written this morning.',
  // leader, man
  'Celebrity.name.1006': 'Hannibal',
  'Celebrity.desc.1006':
    'General of Carthage, 247 to about 183 BC. He led an army with elephants across the Alps, in the snow.',
  // pioneer, man
  'Celebrity.name.1007': 'Pytheas',
  'Celebrity.desc.1007':
    'Captain from Massalia, about 325 BC. He sailed around Britain and told of a land where the sun hardly sets.',
  // craftsman, man
  'Celebrity.name.1008': 'Aesop',
  'Celebrity.desc.1008':
    'Storyteller of Greece, about 600 BC. His foxes, ravens and tortoises have been teaching us ever since.',
  // sage, woman
  'Celebrity.name.1009': 'Trota of Salerno',
  'Celebrity.desc.1009':
    'Healer in southern Italy, 12th century. She wrote down what helps, and doctors copied it for three hundred years.',
  // pioneer, man
  'Celebrity.name.1010': 'Ibn Battuta',
  'Celebrity.desc.1010':
    'Traveller from Morocco, 1304 to about 1368. He set out for Mecca and came home 24 years and half a world later.',
  // leader, woman
  'Celebrity.name.1011': 'Tomyris',
  'Celebrity.desc.1011':
    'Queen of the Massagetae, 6th century BC. She is said to have defeated the great Cyrus on the wide steppe.',
  // craftsman, man
  'Celebrity.name.1012': 'Vitruvius',
  'Celebrity.desc.1012':
    'Roman builder, 1st century BC. His ten books tell how to make a house firm, useful and beautiful.',
  // pioneer, woman
  'Celebrity.name.1013': 'Gudrid the Traveller',
  'Celebrity.desc.1013': 'Norse seafarer, about 980 to 1050. She had a child in America and later walked to Rome.',
  // sage, man
  'Celebrity.name.1014': 'Omar Khayyam',
  'Celebrity.desc.1014':
    'Scholar of Persia, 1048 to 1131. He solved equations, measured the year and wrote verses about roses.',
  // leader, man
  'Celebrity.name.2001': 'Julius Caesar',
  'Celebrity.desc.2001':
    'Roman statesman, 100 to 44 BC. He conquered Gaul, wrote a good book about it and gave us the leap year.',
  // leader, woman
  'Celebrity.name.2002': 'Boudica',
  'Celebrity.desc.2002':
    'Queen of the Iceni, 1st century. She rose against the Romans, and Britain still remembers her chariot.',
  // craftsman, woman
  'Celebrity.name.2003': 'Murasaki Shikibu',
  'Celebrity.desc.2003':
    'Lady at the court of Japan, about 973 to 1014. She wrote the Tale of Genji, perhaps the first novel of the world.',
  // leader, man
  'Celebrity.name.2004': 'Pakal',
  'Celebrity.desc.2004':
    'King of Palenque, 603 to 683. He came to the throne at twelve and ruled for 68 years, with an eye for fine buildings.',
  // sage, man
  'Celebrity.name.2005': 'Archimedes',
  'Celebrity.desc.2005': 'Mathematician of Syracuse, about 287 to 212 BC. He had his best idea in the bath.',
  // pioneer, man
  'Celebrity.name.2006': 'Zheng He',
  'Celebrity.desc.2006':
    'Admiral of China, 1371 to about 1433. His treasure ships reached Africa and brought home a giraffe.',
  // sage, woman
  'Celebrity.name.2007': 'Hildegard of Bingen',
  'Celebrity.desc.2007': 'Abbess on the Rhine, 1098 to 1179. She knew plants, wrote music and gave advice to emperors.',
  // craftsman, man
  'Celebrity.name.2008': 'Phidias',
  'Celebrity.desc.2008': 'Sculptor of Athens, 5th century BC. His Zeus of gold and ivory was a wonder of the world.',
  // leader, woman
  'Celebrity.name.2009': 'Zenobia',
  'Celebrity.desc.2009': 'Queen of Palmyra, 3rd century. From her oasis she took on Rome and ruled as far as Egypt.',
  // pioneer, man
  'Celebrity.name.2010': 'Marco Polo',
  'Celebrity.desc.2010': 'Merchant of Venice, 1254 to 1324. He told so much about China that few believed him.',
  // sage, man
  'Celebrity.name.2011': 'Al-Khwarizmi',
  'Celebrity.desc.2011':
    'Scholar of Baghdad, about 780 to 850. Algebra got its name from his book, and the algorithm from him.',
  // craftsman, man
  'Celebrity.name.2012': 'Cai Lun',
  'Celebrity.desc.2012':
    'Official of China, about 50 to 121. He made good paper out of bark, rags and old fishing nets.',
  // leader, woman
  'Celebrity.name.2013': 'Wu Zetian',
  'Celebrity.desc.2013': 'Empress of China, 624 to 705. She was the only woman to rule the land in her own name.',
  // pioneer, man
  'Celebrity.name.2014': 'Xuanzang',
  'Celebrity.desc.2014':
    'Monk of China, 602 to 664. He walked to India and back for sixteen years and returned with 657 books.',
  // sage, man
  'Celebrity.name.2015': 'Ibn Sina',
  'Celebrity.desc.2015':
    'Physician from Bukhara, 980 to 1037. Doctors learnt from his great book for six hundred years.',
  // craftsman, man
  'Celebrity.name.2016': 'Sinan',
  'Celebrity.desc.2016':
    'Master builder of the Ottomans, about 1490 to 1588. He built hundreds of bridges, baths and domes.',
  // pioneer, woman
  'Celebrity.name.2017': 'Jeanne Baret',
  'Celebrity.desc.2017':
    'Botanist of France, 1740 to 1807. She was the first woman to sail around the world, dressed as a man.',
  // sage, woman
  'Celebrity.name.2018': 'Ban Zhao',
  'Celebrity.desc.2018':
    'Historian of China, about 45 to 116. She finished the great history that her father had begun.',
  // craftsman, woman
  'Celebrity.name.2019': 'Artemisia Gentileschi',
  'Celebrity.desc.2019': 'Painter from Rome, 1593 to about 1656. Nobody painted strong women better than she did.',
  // leader, woman
  'Celebrity.name.3001': 'Hatshepsut',
  'Celebrity.desc.3001':
    'Pharaoh of Egypt, 15th century BC. She sent ships to the land of Punt and gave her country twenty calm years.',
  // sage, man
  'Celebrity.name.3002': 'Confucius',
  'Celebrity.desc.3002':
    'Teacher of China, 551 to 479 BC. Do not do to others what you would not like yourself, he said.',
  // leader, man
  'Celebrity.name.3003': 'Mansa Musa',
  'Celebrity.desc.3003':
    'Emperor of Mali, 14th century. On his way to Mecca he gave away so much gold that its price fell in Cairo.',
  // craftsman, man
  'Celebrity.name.3004': 'Leonardo da Vinci',
  'Celebrity.desc.3004':
    'Artist from Tuscany, 1452 to 1519. He painted a famous smile and sketched machines that had to wait for centuries.',
  // leader, woman
  'Celebrity.name.3005': 'Cleopatra',
  'Celebrity.desc.3005':
    'Last queen of Egypt, 69 to 30 BC. She spoke many languages and was a match for the mighty of Rome.',
  // sage, man
  'Celebrity.name.3006': 'Aristotle',
  'Celebrity.desc.3006':
    'Philosopher of Greece, 384 to 322 BC. He wrote about nearly everything, from the stars to the octopus.',
  // craftsman, man
  'Celebrity.name.3007': 'Imhotep',
  'Celebrity.desc.3007':
    'Master builder of Egypt, 27th century BC. He invented the pyramid and was later honoured as a god of healing.',
  // pioneer, man
  'Celebrity.name.3008': 'Ferdinand Magellan',
  'Celebrity.desc.3008': 'Captain from Portugal, about 1480 to 1521. His fleet was the first to sail around the world.',
  // leader, man
  'Celebrity.name.3009': 'Alexander the Great',
  'Celebrity.desc.3009':
    'King of Macedon, 356 to 323 BC. He led his army to India and named some twenty cities after himself.',
  // sage, woman
  'Celebrity.name.3010': 'Marie Curie',
  'Celebrity.desc.3010': 'Scientist from Warsaw, 1867 to 1934. She found two new elements and won two Nobel Prizes.',
  // craftsman, man
  'Celebrity.name.3011': 'Michelangelo',
  'Celebrity.desc.3011':
    'Artist from Tuscany, 1475 to 1564. He painted a ceiling for four years and had a stiff neck afterwards.',
  // pioneer, woman
  'Celebrity.name.3012': 'Sacagawea',
  'Celebrity.desc.3012':
    'Traveller of the Shoshone people, about 1788 to 1812. She crossed half of America with a baby on her back.',
  // pioneer, woman
  'Celebrity.name.3013': 'Ada Lovelace',
  'Celebrity.desc.3013':
    'Mathematician from London, 1815 to 1852. She wrote a program for a computer that was never finished.',
  // craftsman, man
  'Celebrity.name.30301': 'Homer',
  'Celebrity.desc.30301': 'Poet of Greece, 8th century BC. He sang of Troy and of a very long way home.',
  // leader, man
  'Celebrity.name.30401': 'Cyrus the Great',
  'Celebrity.desc.30401':
    'King of Persia, 6th century BC. He built a huge empire and let each people keep its own gods.',

  'CardPack.name.12001': 'Wanderers’ Pack',
  'CardPack.desc.12001': 'Cards from many lands.',
  'CardPack.name.30111': 'Guild Pack',
  'CardPack.desc.30111': 'One card of any type, blue or better.',
  'CardPack.name.30112': 'Masters’ Pack',
  'CardPack.desc.30112': 'One card of any type, purple or gold.',
  'CardPack.name.30201': 'Hearth Pack',
  'CardPack.desc.30201': 'A home, blue or better.',
  'CardPack.name.30202': 'Harvest Pack',
  'CardPack.desc.30202': 'A gathering building, blue or better.',
  'CardPack.name.30203': 'Workshop Pack',
  'CardPack.desc.30203': 'A production building, blue or better.',
  'CardPack.name.30204': 'Market Pack',
  'CardPack.desc.30204': 'A business, blue or better.',
  'CardPack.name.30205': 'Festival Pack',
  'CardPack.desc.30205': 'A public building, blue or better.',
  'CardPack.name.30206': 'Pathfinder Pack',
  'CardPack.desc.30206': 'One card of any type, blue or better.',
  'CardPack.name.30207': 'Summit Pack',
  'CardPack.desc.30207': 'One card of any type, blue or better.',

  'CardPackPreviewPage.desc.12001': '{odds.12001}\nA later milestone makes this pack richer: {richerOdds.12001}',
  'CardPackPreviewPage.desc.30111': '{odds.30111}',
  'CardPackPreviewPage.desc.30112': '{odds.30112}',
  'CardPackPreviewPage.desc.30201': 'Only homes.\n{odds.30201}',
  'CardPackPreviewPage.desc.30202': 'Only gathering.\n{odds.30202}',
  'CardPackPreviewPage.desc.30203': 'Only production.\n{odds.30203}',
  'CardPackPreviewPage.desc.30204': 'Only business.\n{odds.30204}',
  'CardPackPreviewPage.desc.30205': 'Only public buildings.\n{odds.30205}',
  'CardPackPreviewPage.desc.30206': '{odds.30206}',
  'CardPackPreviewPage.desc.30207': '{odds.30207}',

  'PurchaseItem.name.1001': 'Handful of Gems',
  'PurchaseItem.desc.1001': 'Gems for the journey.',
  'PurchaseItem.name.1002': 'Pouch of Gems',
  'PurchaseItem.desc.1002': 'Gems for the journey.',
  'PurchaseItem.name.1003': 'Bowl of Gems',
  'PurchaseItem.desc.1003': 'Gems for the journey.',
  'PurchaseItem.name.1004': 'Basket of Gems',
  'PurchaseItem.desc.1004': 'Gems for the journey.',
  'PurchaseItem.name.1005': 'Chest of Gems',
  'PurchaseItem.desc.1005': 'Gems for the journey.',
  'PurchaseItem.name.1006': 'Treasury of Gems',
  'PurchaseItem.desc.1006': 'Gems for the journey.',
  'PurchaseItem.name.4002': 'Builder’s Pack',
  'PurchaseItem.desc.4002': 'Materials for your next great plan.',
  'PurchaseItem.name.4003': 'Builder’s Pack',
  'PurchaseItem.desc.4003': 'Materials for your next great plan.',

  'Tutorial.desc.52F':
    'Your people are clearing the land. <color=#bbf778><outline color=#2c514f width=2>Just a moment</outline></color>!',
  'Tutorial.desc.56F':
    'Your people are building. <color=#bbf778><outline color=#2c514f width=2>Just a moment</outline></color>!',
  'Tutorial.desc.65':
    'Your people are clearing the land. <color=#bbf778><outline color=#2c514f width=2>Just a moment</outline></color>!',
  'Tutorial.desc.1022': 'Shall we go on? Put the phone down once more, and we will do the rest.',

  'CampaignRes.name.4': 'Productivity',
  'CampaignRes.tip.desc.4': 'Workshops raise the productivity of your town, and all of it gains.',

  'LineChartView.dataType.day.desc': 'Daily',
  'LineChartView.dataType.week.desc': 'Weekly',
  'LineChartView.dataType.month.desc': 'Monthly',
  'LineChartView.dataType.year.desc': 'Yearly',

  'Unit.week': 'week',
  'Unit.weeks': 'weeks',

  // Effects that come without a figure.
  'Attribute.desc.502': 'More Development Time from focusing',
  'Attribute.desc.503': 'More Development Time from focusing',
  'Attribute.desc.601': 'Needs people to run',
  'Attribute.desc.602': 'Needs fewer people',
  'Attribute.desc.603': 'Needs fewer people',
  'Attribute.desc.702': 'Makes more productivity',
  'Attribute.desc.703': 'Makes more productivity',
  'Attribute.desc.704': 'Makes productivity sooner',
  'Attribute.desc.705': 'Makes productivity sooner',
  'Attribute.desc.802': 'Uses up less productivity',
  'Attribute.desc.803': 'Uses up less productivity',
  'Attribute.desc.804': 'Uses up productivity more slowly',
  'Attribute.desc.805': 'Uses up productivity more slowly',
  'Attribute.desc.10010':
    'Population bonuses come more easily <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10011': 'Stronger population bonus',
  'Attribute.desc.10012':
    'Happiness bonuses come more easily <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10013': 'Stronger happiness bonus',
  'Attribute.desc.10014':
    'Productivity bonuses come more easily <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10015': 'Stronger productivity bonus',
  'Attribute.desc.10018': 'More rewards from villager quests',
  'Attribute.desc.10022': 'More rewards from events',
  'Attribute.desc.10027': 'Scouts bring more home',
  'Attribute.desc.10029': 'Cities sell for less',
  'Attribute.desc.10030': 'Cities pay more',
  'Attribute.desc.10031': 'Bolder prices in cities',
  'Attribute.desc.10032': 'More rewards from the altar',
  'Attribute.desc.10033': 'Surrounding bonus for the celebrity’s home',
};
