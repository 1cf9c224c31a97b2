/** The cities of Mesopotamia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10301': 'Uruk',
  'Settlement.desc.10301':
    'On dit souvent qu’Uruk fut la première grande ville du monde. Vers 3000 av. J.-C., des dizaines de milliers de personnes y vivaient, plus que nulle part auparavant.\n\nIl fallait bien tenir le compte de toute cette orge et de tous ces moutons. L’écriture commença ainsi, par de petits signes pressés dans l’argile. Le héros Gilgamesh passait pour son roi.',
  'Settlement.name.10302': 'Our',
  'Settlement.desc.10302':
    'Our était jadis près de la mer et commerçait jusqu’à l’Indus. Sa grande ziggourat, bâtie il y a quelque 4100 ans pour Nanna, le dieu de la lune, domine toujours la plaine.\n\nLes tombes royales renfermaient des harpes d’or, des bijoux de pierre bleue et un jeu de plateau. Une tablette d’argile en donne les règles, et on peut y jouer aujourd’hui.',
  'Settlement.name.10303': 'Eridu',
  'Settlement.desc.10303':
    'Les Sumériens croyaient qu’Eridu était la toute première ville, celle où la royauté était descendue du ciel. On s’y installa il y a plus de 7000 ans.\n\nOn y bâtit les temples l’un sur les ruines de l’autre, au moins dix-sept de suite, pour Enki, le dieu malin de l’eau douce.',
  'Settlement.name.10304': 'Nippur',
  'Settlement.desc.10304':
    'Nippur ne fut jamais la capitale d’un empire, mais chaque roi voulait sa bénédiction. Ici se dressait le temple d’Enlil, le plus grand dieu des Sumériens.\n\nOn y a trouvé des dizaines de milliers de tablettes d’argile : des chants, des proverbes, des calculs et les devoirs des garçons qui apprenaient le métier de scribe.',
  'Settlement.name.10305': 'Babylone',
  'Settlement.desc.10305':
    'Sous le roi Hammurabi, Babylone devint le centre d’un empire. Il fit graver près de trois cents lois dans la pierre, à la vue de tous.\n\nMille ans plus tard, Nabuchodonosor donna à la ville sa porte bleue aux lions et aux dragons. Ses savants savaient prédire quand la lune s’assombrirait.',
  'Settlement.name.10306': 'Ninive',
  'Settlement.desc.10306':
    'Ninive fut la dernière capitale des Assyriens et, un temps, la plus grande ville du monde. Des canaux apportaient l’eau des montagnes jusque dans ses parcs.\n\nLe roi Assurbanipal rassembla une bibliothèque de plus de trente mille tablettes d’argile. Grâce à lui, nous pouvons lire l’histoire de Gilgamesh.',
  'Settlement.name.10307': 'Assur',
  'Settlement.desc.10307':
    'La ville, le dieu et tout le pays des Assyriens partageaient un seul nom. Assur se dressait sur un rocher au-dessus du Tigre, avec le fleuve pour douves.\n\nSes marchands envoyaient des ânes chargés d’étain et d’étoffes à plus de mille kilomètres, en Anatolie. Leurs lettres existent encore, et leurs femmes y réclament l’argent.',
  'Settlement.name.10308': 'Mari',
  'Settlement.desc.10308':
    'Mari était sur l’Euphrate, à mi-chemin entre Sumer et la Syrie, et prenait sa part à tous ceux qui passaient. Le palais du roi Zimri-Lim avait plus de 260 pièces.\n\nQuand Hammurabi la détruisit au XVIIIe siècle av. J.-C., quelque vingt mille tablettes furent ensevelies, avec des nouvelles, des recettes et même une commande de glace.',
};
