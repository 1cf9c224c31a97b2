/** The cities of Persia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10801': 'Suse',
  'Settlement.desc.10801':
    'Suse est l’une des plus vieilles villes du monde. On s’y installa il y a environ 6000 ans, et elle fut le cœur de l’Élam bien avant l’arrivée des Perses.\n\nDarius Ier y bâtit un palais orné d’archers en briques colorées. D’ici partait la Voie royale, 2500 kilomètres jusqu’à Sardes, que les messagers à cheval couvraient en neuf jours environ.',
  'Settlement.name.10802': 'Pasargades',
  'Settlement.desc.10802':
    'Cyrus le Grand fonda Pasargades au VIe siècle av. J.-C., première capitale de son empire. Ses palais se dressaient dans un jardin que des canaux de pierre partageaient en quatre.\n\nBien des jardins ont suivi ce plan. Son tombeau tout simple, sur six marches, a survécu à toute la splendeur alentour.',
  'Settlement.name.10803': 'Persépolis',
  'Settlement.desc.10803':
    'Persépolis fut bâtie pour les grands jours. Sur ses escaliers, gravés dans la pierre, défilent des invités de tout l’empire avec leurs cadeaux : une lionne, un chameau, des coupes, des étoffes et du miel.\n\nEn 330 av. J.-C., l’armée d’Alexandre y mit le feu. Des tablettes d’argile disent que ses bâtisseurs étaient payés, les femmes comme les hommes.',
  'Settlement.name.10804': 'Ecbatane',
  'Settlement.desc.10804':
    'Ecbatane, l’actuelle Hamadan, est haut dans les montagnes et agréablement fraîche en été. Les rois perses y passaient donc les mois chauds.\n\nHérodote parle de sept murailles, l’une dans l’autre, chacune d’une autre couleur, les deux du milieu couvertes d’argent et d’or. On lui en a peut-être raconté un peu trop.',
  'Settlement.name.10805': 'Naqsh-e Rostam',
  'Settlement.desc.10805':
    'Dans une haute falaise près de Persépolis, quatre rois perses furent enterrés, dont Darius le Grand. De loin, les façades de leurs tombeaux ressemblent à des croix dans le rocher.\n\nDes siècles plus tard, les rois sassanides firent sculpter leurs victoires au-dessous. Sur l’une d’elles, un empereur romain est à genoux devant Shapur Ier.',
  'Settlement.name.10806': 'Ctésiphon',
  'Settlement.desc.10806':
    'Ctésiphon, sur le Tigre, fut la capitale d’hiver des Parthes, puis des Sassanides. Elle comptait parmi les plus grandes villes du monde.\n\nL’arc de sa salle du trône est toujours debout, haut d’environ 37 mètres et fait uniquement de briques. On ne connaît pas de voûte de simple brique plus large dans l’Antiquité.',
  'Settlement.name.10807': 'Bichapour',
  'Settlement.desc.10807':
    'Le roi Shapur Ier fit bâtir Bichapour après sa victoire sur les Romains, en 260. Des prisonniers venus de l’ouest y travaillèrent, et les sols du palais montrent donc des mosaïques romaines aux visages perses.\n\nDans une grotte au-dessus de la gorge se dresse sa statue, haute de près de sept mètres, taillée dans une seule concrétion.',
  'Settlement.name.10808': 'Gor',
  'Settlement.desc.10808':
    'Gor, près de l’actuelle Firouzabad, était un cercle parfait, large de deux kilomètres, avec une tour au milieu. Ardashir Ier la fonda vers 220, avant de devenir roi des rois.\n\nSon palais, hors de la ville, a quelques-unes des plus anciennes grandes coupoles d’Iran. Elles reposent sur des salles carrées, une astuce que les bâtisseurs ont gardée.',
};
