/** Texts for rows of the design tables and for screens that were added later. */
export default {
  // Celebrities. In brackets: type (leader, sage, pioneer, craftsman) and sex, as in the table GreatPerson.

  // sage, man
  'Celebrity.name.1004': 'Socrate',
  'Celebrity.desc.1004':
    'Philosophe d’Athènes, vers 470-399 av. J.-C. Il n’a rien écrit, mais il posait de si bonnes questions que nous les posons encore.',
  // craftsman, woman
  'Celebrity.name.1005': 'Sappho',
  'Celebrity.desc.1005':
    'Poétesse de Lesbos, vers 600 av. J.-C. Il ne reste que peu de ses chants, et on les dirait écrits ce matin.',
  // leader, man
  'Celebrity.name.1006': 'Hannibal',
  'Celebrity.desc.1006':
    'Général de Carthage, 247-183 av. J.-C. environ. Il fit passer les Alpes à une armée et à ses éléphants, dans la neige.',
  // pioneer, man
  'Celebrity.name.1007': 'Pythéas',
  'Celebrity.desc.1007':
    'Capitaine de Massalia, vers 325 av. J.-C. Il fit le tour de la Grande-Bretagne et parla d’un pays où le soleil se couche à peine.',
  // craftsman, man
  'Celebrity.name.1008': 'Ésope',
  'Celebrity.desc.1008':
    'Conteur grec, vers 600 av. J.-C. Ses renards, ses corbeaux et ses tortues nous font la leçon depuis toujours.',
  // sage, woman
  'Celebrity.name.1009': 'Trota de Salerne',
  'Celebrity.desc.1009':
    'Guérisseuse du sud de l’Italie, XIIe siècle. Elle nota ce qui soigne, et les médecins la recopièrent pendant trois cents ans.',
  // pioneer, man
  'Celebrity.name.1010': 'Ibn Battûta',
  'Celebrity.desc.1010':
    'Voyageur marocain, 1304-1368 environ. Parti pour La Mecque, il rentra chez lui 24 ans et la moitié du monde plus tard.',
  // leader, woman
  'Celebrity.name.1011': 'Tomyris',
  'Celebrity.desc.1011':
    'Reine des Massagètes, VIe siècle av. J.-C. On dit qu’elle battit le grand Cyrus dans la vaste steppe.',
  // craftsman, man
  'Celebrity.name.1012': 'Vitruve',
  'Celebrity.desc.1012':
    'Bâtisseur romain, Ier siècle av. J.-C. Ses dix livres disent comment faire une maison solide, utile et belle.',
  // pioneer, woman
  'Celebrity.name.1013': 'Gudrid la Voyageuse',
  'Celebrity.desc.1013':
    'Navigatrice scandinave, vers 980-1050. Elle eut un enfant en Amérique, puis alla à pied jusqu’à Rome.',
  // sage, man
  'Celebrity.name.1014': 'Omar Khayyam',
  'Celebrity.desc.1014':
    'Savant de Perse, 1048-1131. Il résolvait des équations, mesurait l’année et écrivait des vers sur les roses.',
  // leader, man
  'Celebrity.name.2001': 'Jules César',
  'Celebrity.desc.2001':
    'Homme d’État romain, 100-44 av. J.-C. Il conquit la Gaule, en tira un bon livre et nous donna l’année bissextile.',
  // leader, woman
  'Celebrity.name.2002': 'Boadicée',
  'Celebrity.desc.2002':
    'Reine des Icènes, Ier siècle. Elle se dressa contre les Romains, et la Grande-Bretagne se souvient encore de son char.',
  // craftsman, woman
  'Celebrity.name.2003': 'Murasaki Shikibu',
  'Celebrity.desc.2003':
    'Dame à la cour du Japon, vers 973-1014. Elle écrivit le Dit du Genji, peut-être le premier roman du monde.',
  // leader, man
  'Celebrity.name.2004': 'Pakal',
  'Celebrity.desc.2004':
    'Roi de Palenque, 603-683. Monté sur le trône à douze ans, il régna 68 ans, avec le goût des beaux bâtiments.',
  // sage, man
  'Celebrity.name.2005': 'Archimède',
  'Celebrity.desc.2005': 'Mathématicien de Syracuse, vers 287-212 av. J.-C. Il eut sa meilleure idée dans son bain.',
  // pioneer, man
  'Celebrity.name.2006': 'Zheng He',
  'Celebrity.desc.2006':
    'Amiral de Chine, 1371-1433 environ. Ses navires aux trésors allèrent jusqu’en Afrique et rapportèrent une girafe.',
  // sage, woman
  'Celebrity.name.2007': 'Hildegarde de Bingen',
  'Celebrity.desc.2007':
    'Abbesse au bord du Rhin, 1098-1179. Elle connaissait les plantes, composait et conseillait les empereurs.',
  // craftsman, man
  'Celebrity.name.2008': 'Phidias',
  'Celebrity.desc.2008':
    'Sculpteur d’Athènes, Ve siècle av. J.-C. Son Zeus d’or et d’ivoire était une merveille du monde.',
  // leader, woman
  'Celebrity.name.2009': 'Zénobie',
  'Celebrity.desc.2009':
    'Reine de Palmyre, IIIe siècle. Depuis son oasis, elle tint tête à Rome et régna jusqu’en Égypte.',
  // pioneer, man
  'Celebrity.name.2010': 'Marco Polo',
  'Celebrity.desc.2010':
    'Marchand de Venise, 1254-1324. Il racontait tant de choses sur la Chine que peu de gens le croyaient.',
  // sage, man
  'Celebrity.name.2011': 'Al-Khwarizmi',
  'Celebrity.desc.2011':
    'Savant de Bagdad, vers 780-850. L’algèbre doit son nom à son livre, et l’algorithme au savant lui-même.',
  // craftsman, man
  'Celebrity.name.2012': 'Cai Lun',
  'Celebrity.desc.2012':
    'Fonctionnaire de Chine, vers 50-121. Il fit du bon papier avec de l’écorce, des chiffons et de vieux filets de pêche.',
  // leader, woman
  'Celebrity.name.2013': 'Wu Zetian',
  'Celebrity.desc.2013':
    'Impératrice de Chine, 624-705. Elle fut la seule femme à gouverner le pays en son propre nom.',
  // pioneer, man
  'Celebrity.name.2014': 'Xuanzang',
  'Celebrity.desc.2014':
    'Moine de Chine, 602-664. Il marcha seize ans, jusqu’en Inde et retour, et rapporta 657 livres.',
  // sage, man
  'Celebrity.name.2015': 'Avicenne',
  'Celebrity.desc.2015':
    'Médecin de Boukhara, 980-1037. Pendant six cents ans, les médecins ont appris dans son grand livre.',
  // craftsman, man
  'Celebrity.name.2016': 'Sinan',
  'Celebrity.desc.2016':
    'Maître bâtisseur des Ottomans, vers 1490-1588. On lui doit des centaines de ponts, de bains et de coupoles.',
  // pioneer, woman
  'Celebrity.name.2017': 'Jeanne Barret',
  'Celebrity.desc.2017':
    'Botaniste de Bourgogne, 1740-1807. Première femme à faire le tour du monde en bateau, déguisée en homme.',
  // sage, woman
  'Celebrity.name.2018': 'Ban Zhao',
  'Celebrity.desc.2018':
    'Historienne de Chine, vers 45-116. Elle acheva la grande histoire que son père avait commencée.',
  // craftsman, woman
  'Celebrity.name.2019': 'Artemisia Gentileschi',
  'Celebrity.desc.2019': 'Peintre née à Rome, 1593-1656 environ. Personne n’a mieux peint les femmes fortes.',
  // leader, woman
  'Celebrity.name.3001': 'Hatchepsout',
  'Celebrity.desc.3001':
    'Pharaonne d’Égypte, XVe siècle av. J.-C. Elle envoya des navires au pays de Pount et donna aux siens vingt années paisibles.',
  // sage, man
  'Celebrity.name.3002': 'Confucius',
  'Celebrity.desc.3002':
    'Maître chinois, 551-479 av. J.-C. Ne fais pas aux autres ce que tu n’aimerais pas qu’on te fasse, disait-il.',
  // leader, man
  'Celebrity.name.3003': 'Mansa Moussa',
  'Celebrity.desc.3003':
    'Empereur du Mali, XIVe siècle. En route vers La Mecque, il donna tant d’or que son prix chuta au Caire.',
  // craftsman, man
  'Celebrity.name.3004': 'Léonard de Vinci',
  'Celebrity.desc.3004':
    'Artiste toscan, 1452-1519. Il peignit un sourire célèbre et dessina des machines qui durent attendre des siècles.',
  // leader, woman
  'Celebrity.name.3005': 'Cléopâtre',
  'Celebrity.desc.3005':
    'Dernière reine d’Égypte, 69-30 av. J.-C. Elle parlait beaucoup de langues et tenait tête aux puissants de Rome.',
  // sage, man
  'Celebrity.name.3006': 'Aristote',
  'Celebrity.desc.3006': 'Philosophe grec, 384-322 av. J.-C. Il a écrit sur presque tout, des étoiles jusqu’au poulpe.',
  // craftsman, man
  'Celebrity.name.3007': 'Imhotep',
  'Celebrity.desc.3007':
    'Maître bâtisseur d’Égypte, XXVIIe siècle av. J.-C. Il inventa la pyramide et fut plus tard honoré comme dieu guérisseur.',
  // pioneer, man
  'Celebrity.name.3008': 'Fernand de Magellan',
  'Celebrity.desc.3008': 'Capitaine portugais, vers 1480-1521. Sa flotte fut la première à faire le tour du monde.',
  // leader, man
  'Celebrity.name.3009': 'Alexandre le Grand',
  'Celebrity.desc.3009':
    'Roi de Macédoine, 356-323 av. J.-C. Il mena son armée jusqu’en Inde et donna son nom à une vingtaine de villes.',
  // sage, woman
  'Celebrity.name.3010': 'Marie Curie',
  'Celebrity.desc.3010':
    'Savante née à Varsovie, 1867-1934. Elle découvrit deux éléments nouveaux et reçut deux prix Nobel.',
  // craftsman, man
  'Celebrity.name.3011': 'Michel-Ange',
  'Celebrity.desc.3011':
    'Artiste toscan, 1475-1564. Il peignit un plafond pendant quatre ans et en garda un bon torticolis.',
  // pioneer, woman
  'Celebrity.name.3012': 'Sacagawea',
  'Celebrity.desc.3012':
    'Voyageuse du peuple shoshone, vers 1788-1812. Elle traversa la moitié de l’Amérique avec un bébé sur le dos.',
  // pioneer, woman
  'Celebrity.name.3013': 'Ada Lovelace',
  'Celebrity.desc.3013':
    'Mathématicienne de Londres, 1815-1852. Elle écrivit un programme pour un ordinateur qui ne fut jamais terminé.',
  // craftsman, man
  'Celebrity.name.30301': 'Homère',
  'Celebrity.desc.30301': 'Poète grec, VIIIe siècle av. J.-C. Il chanta Troie et un très long retour à la maison.',
  // leader, man
  'Celebrity.name.30401': 'Cyrus le Grand',
  'Celebrity.desc.30401':
    'Roi de Perse, VIe siècle av. J.-C. Il bâtit un immense empire et laissa à chaque peuple ses dieux.',

  'CardPack.name.12001': 'Paquet du vagabond',
  'CardPack.desc.12001': 'Des cartes de bien des pays.',
  'CardPack.name.30111': 'Paquet de la guilde',
  'CardPack.desc.30111': 'Une carte de n’importe quel type, bleue ou mieux.',
  'CardPack.name.30112': 'Paquet des maîtres',
  'CardPack.desc.30112': 'Une carte de n’importe quel type, violette ou or.',
  'CardPack.name.30201': 'Paquet du foyer',
  'CardPack.desc.30201': 'Une maison, bleue ou mieux.',
  'CardPack.name.30202': 'Paquet des récoltes',
  'CardPack.desc.30202': 'Un bâtiment de récolte, bleu ou mieux.',
  'CardPack.name.30203': 'Paquet de l’atelier',
  'CardPack.desc.30203': 'Un bâtiment de production, bleu ou mieux.',
  'CardPack.name.30204': 'Paquet du marché',
  'CardPack.desc.30204': 'Un commerce, bleu ou mieux.',
  'CardPack.name.30205': 'Paquet de la fête',
  'CardPack.desc.30205': 'Un bâtiment public, bleu ou mieux.',
  'CardPack.name.30206': 'Paquet du pisteur',
  'CardPack.desc.30206': 'Une carte de n’importe quel type, bleue ou mieux.',
  'CardPack.name.30207': 'Paquet des sommets',
  'CardPack.desc.30207': 'Une carte de n’importe quel type, bleue ou mieux.',

  'CardPackPreviewPage.desc.12001': '{odds.12001}\nUne étape plus tardive enrichit ce paquet : {richerOdds.12001}',
  'CardPackPreviewPage.desc.30111': '{odds.30111}',
  'CardPackPreviewPage.desc.30112': '{odds.30112}',
  'CardPackPreviewPage.desc.30201': 'Habitat seulement.\n{odds.30201}',
  'CardPackPreviewPage.desc.30202': 'Récolte seulement.\n{odds.30202}',
  'CardPackPreviewPage.desc.30203': 'Production seulement.\n{odds.30203}',
  'CardPackPreviewPage.desc.30204': 'Commerce seulement.\n{odds.30204}',
  'CardPackPreviewPage.desc.30205': 'Bâtiments publics seulement.\n{odds.30205}',
  'CardPackPreviewPage.desc.30206': '{odds.30206}',
  'CardPackPreviewPage.desc.30207': '{odds.30207}',

  'PurchaseItem.name.1001': 'Poignée de gemmes',
  'PurchaseItem.desc.1001': 'Des gemmes pour la route.',
  'PurchaseItem.name.1002': 'Bourse de gemmes',
  'PurchaseItem.desc.1002': 'Des gemmes pour la route.',
  'PurchaseItem.name.1003': 'Bol de gemmes',
  'PurchaseItem.desc.1003': 'Des gemmes pour la route.',
  'PurchaseItem.name.1004': 'Panier de gemmes',
  'PurchaseItem.desc.1004': 'Des gemmes pour la route.',
  'PurchaseItem.name.1005': 'Coffre de gemmes',
  'PurchaseItem.desc.1005': 'Des gemmes pour la route.',
  'PurchaseItem.name.1006': 'Trésor de gemmes',
  'PurchaseItem.desc.1006': 'Des gemmes pour la route.',
  'PurchaseItem.name.4002': 'Pack du bâtisseur',
  'PurchaseItem.desc.4002': 'Des matériaux pour ton prochain grand projet.',
  'PurchaseItem.name.4003': 'Pack du bâtisseur',
  'PurchaseItem.desc.4003': 'Des matériaux pour ton prochain grand projet.',

  'Tutorial.desc.52F':
    'Les tiens défrichent la terre. <color=#bbf778><outline color=#2c514f width=2>Un petit instant</outline></color> !',
  'Tutorial.desc.56F':
    'Les tiens construisent. <color=#bbf778><outline color=#2c514f width=2>Un petit instant</outline></color> !',
  'Tutorial.desc.65':
    'Les tiens défrichent la terre. <color=#bbf778><outline color=#2c514f width=2>Un petit instant</outline></color> !',
  'Tutorial.desc.1022': 'On continue ? Pose encore une fois le téléphone, et nous ferons le reste.',

  'CampaignRes.name.4': 'Productivité',
  'CampaignRes.tip.desc.4': 'Les ateliers font monter la productivité de ton village, et tout le monde y gagne.',

  'LineChartView.dataType.day.desc': 'Par jour',
  'LineChartView.dataType.week.desc': 'Par semaine',
  'LineChartView.dataType.month.desc': 'Par mois',
  'LineChartView.dataType.year.desc': 'Par an',

  'Unit.week': 'semaine',
  'Unit.weeks': 'semaines',

  // Effects that come without a figure.
  'Attribute.desc.502': 'Plus de temps de développement en te concentrant',
  'Attribute.desc.503': 'Plus de temps de développement en te concentrant',
  'Attribute.desc.601': 'A besoin d’habitants pour tourner',
  'Attribute.desc.602': 'A besoin de moins d’habitants',
  'Attribute.desc.603': 'A besoin de moins d’habitants',
  'Attribute.desc.702': 'Apporte plus de productivité',
  'Attribute.desc.703': 'Apporte plus de productivité',
  'Attribute.desc.704': 'Apporte plus vite de la productivité',
  'Attribute.desc.705': 'Apporte plus vite de la productivité',
  'Attribute.desc.802': 'Consomme moins de productivité',
  'Attribute.desc.803': 'Consomme moins de productivité',
  'Attribute.desc.804': 'Consomme la productivité plus lentement',
  'Attribute.desc.805': 'Consomme la productivité plus lentement',
  'Attribute.desc.10010':
    'Bonus de population plus faciles à atteindre <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10011': 'Bonus de population plus fort',
  'Attribute.desc.10012':
    'Bonus de bonheur plus faciles à atteindre <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10013': 'Bonus de bonheur plus fort',
  'Attribute.desc.10014':
    'Bonus de productivité plus faciles à atteindre <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10015': 'Bonus de productivité plus fort',
  'Attribute.desc.10018': 'Les demandes des villageois rapportent plus',
  'Attribute.desc.10022': 'Les événements rapportent plus',
  'Attribute.desc.10027': 'Les éclaireurs rapportent plus',
  'Attribute.desc.10029': 'Les villes vendent moins cher',
  'Attribute.desc.10030': 'Les villes paient mieux',
  'Attribute.desc.10031': 'Les prix des villes bougent davantage',
  'Attribute.desc.10032': 'L’autel est plus généreux',
  'Attribute.desc.10033': 'Bonus des environs pour la maison de la célébrité',
};
