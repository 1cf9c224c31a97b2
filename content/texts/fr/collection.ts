/** The collection: buildings, wonders, celebrities, civilizations. And the wonder on the map. */
export default {
  'BookPage.title.building': 'Bâtiments',
  'BookPage.title.wonder': 'Merveilles',
  'BookPage.title.celebrity': 'Célébrités',
  'BookPage.title.faction': 'Diplomatie',
  'BookPage.label.process': 'Trouvés',

  // The progress follows.
  'CollectionBuff.name.1': 'Cartes de l’âge de pierre',
  'CollectionBuff.name.2': 'Cartes de l’âge de bronze',
  'CollectionBuff.name.3': 'Cartes de l’âge de fer',
  'CollectionBuff.name.4': 'Merveilles',
  'CollectionBuff.name.5': 'Chefs',
  'CollectionBuff.name.6': 'Sages',
  'CollectionBuff.name.7': 'Pionniers',
  'CollectionBuff.name.8': 'Artisans',
  'CollectionBuff.label.max': 'MAX',

  'BookWonderDetailView.btn.unlock': 'Activer',
  'BookWonderDetailView.btn.share': 'Partager',

  'BookWonderReward.preview.title': 'Récompenses de merveille',
  'BookWonderReward.preview.desc': 'Voici ce que rapporte l’activation de la merveille',

  'Wonder.name.1': 'Göbekli Tepe',
  'Wonder.desc.1':
    'Des cercles de piliers sculptés sur une colline d’Anatolie, plus vieux que toutes les villes. Ceux qui les ont dressés, il y a plus de 11 000 ans, n’avaient ni métal, ni roue, ni poterie. Mais ils savaient sculpter des renards, des vautours et des scorpions, et ils devaient avoir beaucoup d’amis.',
  'Wonder.name.2': 'Pyramide de Khéops',
  'Wonder.desc.2':
    'Deux millions de blocs et une seule pointe. Longtemps, rien ne fut plus haut. Un certain Merer lui apportait du calcaire par le Nil et tenait un journal. C’est le plus vieux papyrus écrit que l’on connaisse, et il parle surtout de trajets en bateau.',
  'Wonder.name.3': 'Stonehenge',
  'Wonder.desc.3':
    'Le jour le plus long, le soleil se lève exactement là où il faut. En 1915, Cecil Chubb acheta les pierres aux enchères. Il était venu, dit-on, pour des chaises. Trois ans plus tard, il les offrit au pays.',
  'Wonder.name.4': 'Moaï',
  'Wonder.desc.4':
    'Des visages de pierre sur l’île de Pâques, qui veillent sur les villages. Les gens de l’île ont toujours dit que les statues étaient venues à pied. En 2012, dix-huit personnes ont essayé avec des cordes, et une copie de quatre tonnes s’est mise à marcher.',
  'Wonder.name.5': 'Palais de Cnossos',
  'Wonder.desc.5':
    'Tant de pièces qu’une légende s’y est perdue. Sur l’un de ses murs, des gens font la culbute par-dessus un taureau lancé. Les savants se demandent encore comment ils faisaient. Personne n’a demandé au taureau.',
  'Wonder.name.6': 'Parthénon',
  'Wonder.desc.6':
    'Pas une seule ligne droite, et pourtant il a l’air parfait. Ses colonnes sont un peu renflées et penchent vers l’intérieur. Si elles continuaient à pousser, elles se rejoindraient bien au-dessus des nuages. Le temple, lui, fut debout en neuf ans environ.',
  'Wonder.name.7': 'Armée de terre cuite',
  'Wonder.desc.7':
    'Des milliers de soldats d’argile, et pas deux visages pareils. Des paysans les ont trouvés en 1974 en creusant un puits. Les soldats étaient peints, en rouge, en vert et même en violet. Le Premier Empereur voulait un au-delà en couleurs.',
  'Wonder.name.8': 'Colisée',
  'Wonder.desc.8':
    'Cinquante mille places et un toit très malin. Quand le soleil tapait trop fort, des marins tiraient une toile au-dessus du public. Chaque porte avait son numéro, pour que chacun trouve sa place. On peut encore en lire quelques-uns.',
  'Wonder.name.9': 'Pyramides mayas',
  'Wonder.desc.9':
    'Des escaliers qui montent au-dessus de la cime des arbres. Frappe dans tes mains au pied de la grande, à Chichén Itzá : elle répond par le cri d’un quetzal. Personne ne sait si c’était prévu.',
  'Wonder.name.10': 'Angkor Vat',
  'Wonder.desc.10':
    'Cinq tours, des douves et un lever de soleil qui vaut le réveil. Près de deux mille femmes sont sculptées sur ses murs, coiffées de dizaines de façons. Au XIIe siècle, les coiffeurs ne devaient pas chômer.',
  'Wonder.name.11': 'Taj Mahal',
  'Wonder.desc.11':
    'Du marbre blanc qui change avec la lumière. Bâti par amour. Shah Jahan le fit construire pour sa femme Mumtaz Mahal, et il fallut une vingtaine d’années. Les quatre tours penchent un peu vers l’extérieur. Si la terre tremble un jour, elles doivent tomber loin d’elle.',
  'Wonder.name.12': 'Newgrange',
  'Wonder.desc.12':
    'Une fois par an, le soleil d’hiver trouve le chemin de l’intérieur. La tombe a plus de 5000 ans, et la lumière reste 17 minutes. Des dizaines de milliers de gens participent au tirage au sort pour une place à l’intérieur. Les gagnants espèrent ensuite un ciel sans nuages.',
  'Wonder.name.13': 'Temples mégalithiques',
  'Wonder.desc.13':
    'À Malte, on dit que des géants ont porté les pierres. L’un d’eux était, paraît-il, une femme qui vivait de fèves et de miel et travaillait un bébé sur l’épaule. Les plus vieux temples sont debout depuis plus de 5000 ans.',
  'Wonder.name.14': 'Grande ziggourat d’Our',
  'Wonder.desc.14':
    'Une montagne pour un pays qui n’en a pas. Le roi Ur-Nammu la bâtit il y a quelque 4100 ans et fit estampiller son nom dans les briques. Mille cinq cents ans plus tard, le roi Nabonide la répara, et signa lui aussi.',
  'Wonder.name.15': 'Karnak',
  'Wonder.desc.15':
    'Une forêt de colonnes qui a poussé pendant deux mille ans. Quand le temple fut trop plein, les prêtres enterrèrent de vieilles statues sous une cour, dont quelque 17 000 en bronze. On les a retrouvées en 1903. Même chez les dieux, il y a un ménage de printemps.',
  'Wonder.name.16': 'Yinxu',
  'Wonder.desc.16':
    'La dernière capitale des Shang, où l’on écrivait les questions sur des os. Bien plus tard, les pharmacies les vendaient comme os de dragon et les réduisaient en poudre. En 1899, le savant Wang Yirong remarqua les signes. On avait déjà avalé pas mal d’histoire.',
  'Wonder.name.17': 'Jardins suspendus',
  'Wonder.desc.17':
    'Tout le monde les a vantés, et personne ne les a encore trouvés. Le roi Nabuchodonosor, dit-on, les planta pour sa femme, à qui les vertes montagnes de son pays manquaient. Il a fait beaucoup écrire sur ses bâtiments. Des jardins, pas un mot.',
  'Wonder.name.18': 'La Venta',
  'Wonder.desc.18':
    'De grandes têtes de pierre dans la verdure du Mexique. Sous une cour, les Olmèques enterrèrent seize petites figures, debout ensemble comme en réunion. Plus tard, quelqu’un creusa, vit qu’elles étaient toutes là et reboucha le trou.',
  'Wonder.name.19': 'Piliers d’Ashoka',
  'Wonder.desc.19':
    'Des mots bienveillants, gravés dans la pierre pour que tous les lisent. Au XIVe siècle, un sultan en fit venir un à Delhi, sur un chariot à 42 roues. Aucun savant ne sut le lui lire. James Prinsep y parvint en 1837.',
  'Wonder.name.20': 'Grande Muraille',
  'Wonder.desc.20':
    'Par monts et déserts, plus loin qu’on ne peut marcher en un été. Sous les Ming, les maçons mélangeaient du riz gluant au mortier, et il tient encore. Et non, on ne la voit pas depuis la Lune.',
  'Wonder.name.21': 'Troie',
  'Wonder.desc.21':
    'Neuf villes sur une colline, et un cheval célèbre. Dans les années 1870, Heinrich Schliemann était si pressé d’arriver à la Troie d’Homère qu’il creusa tout droit au travers. Le trésor qu’il trouva avait mille ans de trop.',
  'Wonder.name.22': 'Panthéon',
  'Wonder.desc.22':
    'Il pleut à travers le toit. C’était prévu. Hadrien le construisit il y a quelque 1900 ans, avec une coupole de béton large de 43 mètres. Au-dessus de la porte, il mit le nom d’Agrippa, dont le temple se dressait là avant. Le sien n’y est pas.',
  'Wonder.name.23': 'Mur d’Hadrien',
  'Wonder.desc.23':
    'D’une côte à l’autre, avec vue sur beaucoup de moutons. Tous les soldats n’étaient pas faits pour ce temps. Dans un fort voisin, on a trouvé une lettre sur une mince feuille de bois : quelqu’un avait envoyé des chaussettes, des sandales et deux caleçons.',

  'Wonder.point.name': 'Avancement',

  'WonderStage.title.1': 'Merveille, phase I',
  'WonderStage.title.2': 'Merveille, phase II',
  'WonderStage.title.3': 'Merveille, phase III',
  'WonderStage.title.4': 'Merveille, phase IV',
  'WonderStage.title.5': 'Merveille achevée',

  'WonderPage.tab.donate': 'Construire',
  'WonderPage.tab.altar': 'Autel',
  'WonderPage.title.altar': 'Autel',
  'WonderPage.rule.title': 'Règles',
  'WonderPage.rule.desc':
    '1. Une merveille s’élève en quatre phases.\n2. Donne des matériaux pour faire avancer le chantier.\n3. Certaines phases demandent aussi du temps.\n4. Chaque phase finie rapporte des récompenses.\n5. Un seul don suffit pour avoir part à la dernière récompense.\n6. Les phases finies donnent des offrandes pour l’autel.',
  'WonderPage.desc.stageReward':
    'Chaque phase rapporte des récompenses. Un seul don suffit pour avoir part à la dernière.',
  'WonderPage.desc.condition': 'Ce qu’il faut pour la phase suivante',
  'WonderPage.desc.exchange': 'Touche un matériau pour le donner',
  'WonderPage.desc.altar': 'Offre des matériaux et laisse-toi surprendre',
  'WonderPage.desc.wonderComplete': 'La merveille est debout, et pour longtemps.',
  'WonderPage.label.leftTime': 'Attente :',
  'WonderPage.label.timeEnd': 'L’attente est finie',
  'WonderPage.label.donateProgress': 'Avancement',
  'WonderPage.label.spinTimes': 'Offrandes restantes',
  'WonderPage.btn.donate': 'Donner',
  'WonderPage.btn.spin': 'Offrir',
  'WonderPage.tip.donateComplete': 'La merveille est achevée. Plus besoin de dons',
  'WonderPage.tip.altarNotOpen': 'L’autel ouvre à la phase II de la merveille',

  'WonderDonateView.title': 'Don',
  'WonderDonateView.desc': 'Chaque don rapproche la merveille de son achèvement.',
  'WonderDonateView.tip.limit': 'Dons possibles : {0} / {1}',

  'WonderStageReward.preview.title': 'Récompenses possibles',
  'WonderStageReward.preview.desc':
    'Cette phase peut rapporter ces récompenses, et des offrandes pour l’autel : <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'WonderStageReward.claim.title': 'Phase terminée',
  'WonderStageReward.claim.desc':
    'Ces récompenses sont à toi, avec des offrandes pour l’autel : <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',

  'WonderAltarReward.title': 'Un cadeau en retour',
  'WonderAltarReward.desc': 'L’autel t’a à la bonne.',

  'WonderRankView.title': 'Dons',
  'WonderRankView.tip': '',
  'WonderRankView.btn.ok': 'OK',
  'WonderRankView.desc.empty': 'Personne n’a encore donné',
  'WonderRankView.tip.stageLock': 'Cette phase n’a pas encore commencé',

  'WonderRankReward.preview.title': 'Récompenses',
  'WonderRankReward.preview.desc': 'Plus tu donnes, plus tu reçois.',

  'Celebrity.type.all': 'Tous',
  'Celebrity.type.1': 'Chef',
  'Celebrity.type.2': 'Sage',
  'Celebrity.type.3': 'Pionnier',
  'Celebrity.type.4': 'Artisan',
  'Celebrity.quality.all': 'Toutes les qualités',
  'Celebrity.quality.1': 'Blanc',
  'Celebrity.quality.2': 'Vert',
  'Celebrity.quality.3': 'Bleu',
  'Celebrity.quality.4': 'Violet',
  'Celebrity.quality.5': 'Or',
  'Celebrity.name.1001': 'Ashoka',
  'Celebrity.name.1002': 'Hypatie',
  'Celebrity.name.1003': 'Leif Erikson',
  'Celebrity.desc.1001':
    'Empereur en Inde, vers 304-232 av. J.-C. Il conquit le pays de Kalinga, et ce qu’il y vit le bouleversa tant qu’il fit graver ses regrets dans la roche.\n\n' +
    'Dès lors, il envoya des maîtres au lieu d’armées, planta des arbres au bord des routes et creusa des puits. Même sa cuisine dut changer : deux paons et un cerf par jour, annonça-t-il, et bientôt plus rien de tout cela.',
  'Celebrity.desc.1002':
    'Savante d’Alexandrie, vers 355-415 apr. J.-C. Elle enseignait les mathématiques et les étoiles, et ses élèves traversaient la mer pour l’écouter.\n\n' +
    'L’un d’eux, Synésios, devint évêque et lui demandait encore conseil par lettre. Un jour, il voulut un appareil qui dise combien pèse l’eau. Ses livres à elle sont perdus, mais nous avons toujours ses lettres à lui.',
  'Celebrity.desc.1003':
    'Navigateur scandinave, vers 970-1020. Son père, Erik le Rouge, avait nommé Groenland, le pays vert, une île couverte de glace, pour donner aux gens l’envie de venir.\n\n' +
    'Leif continua vers l’ouest et posa le pied en Amérique du Nord, quelque cinq cents ans avant Christophe Colomb. Il y trouva du raisin, disent les sagas, et l’appela Vinland. On a retrouvé les restes de maisons scandinaves à Terre-Neuve.',

  'CelebrityDesc.label.specialAttribute': 'Effets particuliers :',

  'CelebritySetBuff.desc.101': 'Trois chefs',
  'CelebritySetBuff.desc.102': 'Trois sages',
  'CelebritySetBuff.desc.103': 'Trois pionniers',
  'CelebritySetBuff.desc.104': 'Trois artisans',
  'CelebritySetBuff.desc.105': 'Trois types différents',
  'CelebritySetBuff.desc.106': 'Trois célébrités bleues',
  'CelebritySetBuff.desc.107': 'Trois célébrités violettes',
  'CelebritySetBuff.desc.108': 'Trois célébrités or',
  'CelebritySetBuff.desc.109': 'Trois qualités différentes',
  'CelebritySetBuff.desc.110': 'Trois hommes',
  'CelebritySetBuff.desc.111': 'Trois femmes',
  'CelebritySetBuff.desc.112': 'Deux chefs',
  'CelebritySetBuff.desc.113': 'Deux sages',
  'CelebritySetBuff.desc.114': 'Deux pionniers',
  'CelebritySetBuff.desc.115': 'Deux artisans',
  'CelebritySetBuff.desc.116': 'Deux types différents',
  'CelebritySetBuff.desc.117': 'Deux célébrités bleues',
  'CelebritySetBuff.desc.118': 'Deux célébrités violettes',
  'CelebritySetBuff.desc.119': 'Deux célébrités or',
  'CelebritySetBuff.desc.120': 'Deux qualités différentes',

  'BookCelebrityDetailView.tab.buff': 'Bonus',
  'BookCelebrityDetailView.tab.info': 'Vie',
  'BookCelebrityDetailView.btn.unlock': 'Inviter',
  'BookCelebrityDetailView.btn.upgrade': 'Améliorer',
  'BookCelebrityDetailView.btn.max': 'MAX',

  'BookCelebrityUnlockView.title': 'Inviter',
  'BookCelebrityUnlockView.btn.unlock': 'Inviter',
  'BookCelebrityUnlockView.desc': 'Inviter cette célébrité parmi les tiens ?',

  'BookCelebrityUpgradeView.title': 'Améliorer',
  'BookCelebrityUpgradeView.btn.upgrade': 'Améliorer',
  'BookCelebrityUpgradeView.tip.success': 'Niveau supérieur atteint',

  'BookCelebrityResultView.tip': 'Les tiens ont un nouvel ami !',
  'BookCelebrityResultView.btn.confirm': 'Bienvenue !',

  'CampaignCelebrityView.title': 'Célébrités',
  'CampaignCelebrityView.detail.buff': 'Bonus',
  'CampaignCelebrityView.buff.desc': 'Assortissez-les bien, et votre équipe gagne un bonus',
  'CampaignCelebrityView.btn.back': 'Retour',
  'CampaignCelebrityView.btn.activate': 'Appeler',
  'CampaignCelebrityView.btn.replace': 'Remplacer',
  'CampaignCelebrityView.label.activated': 'Au village',
  'CampaignCelebrityView.label.leftTime': 'Prochain changement dans',
  'CampaignCelebrityView.tip.activated': 'Une célébrité habite ton village. Tu peux en appeler une autre',
  'CampaignCelebrityView.tip.notActivated': 'Choisis une célébrité pour habiter ton village',
  'CampaignCelebrityView.tip.empty': 'Pas encore de célébrité. Invites-en une dans ta collection',
  'CampaignCelebrityView.tip.waitReplaceCD': 'Attends un peu avant d’appeler quelqu’un d’autre',
  'CampaignCelebrityView.tip.replaceSuccess': 'Une nouvelle célébrité s’est installée',

  'Faction.name.101': 'Égypte',
  'Faction.desc.101':
    'Chaque été, le Nil sortait de son lit, et quand il y retournait, une boue noire couvrait les champs. Les Égyptiens appelaient donc leur pays la Terre noire. Elle leur donnait du pain, de la bière et, tôt ou tard, la visite du percepteur.\n\n' +
    'Vers 3100 av. J.-C., la vallée et le delta ne firent plus qu’un royaume. Il dura trois mille ans, avec quelques pauses. Les chats y vivaient bien. Quand l’un d’eux mourait, dit Hérodote, toute la maison se rasait les sourcils.\n\n' +
    'À Thèbes, les ouvriers qui creusaient les tombes royales avaient leur liste des absents. L’un avait été piqué par un scorpion, l’autre devait brasser sa bière. Au XIIe siècle av. J.-C., comme leur grain n’arrivait pas, ils posèrent leurs outils et allèrent s’asseoir derrière un temple. C’est la première grève que l’on connaisse.\n\n' +
    'En 30 av. J.-C., Cléopâtre mourut et l’Égypte devint romaine. Avec le temps, plus personne ne sut lire les vieux signes, jusqu’à ce que Jean-François Champollion en trouve la clé, en 1822. Depuis, on peut tout relire, même les excuses.',
  'Faction.name.102': 'Grèce',
  'Faction.desc.102':
    'Les Grecs vivaient autour de leur mer comme des grenouilles autour d’une mare, écrivait Platon. De l’Espagne à la mer Noire, il y avait un bon millier de cités, et chacune avait ses lois, ses monnaies et son avis.\n\n' +
    'Ils empruntèrent leurs lettres aux Phéniciens et y ajoutèrent les voyelles. L’une des plus vieilles phrases grecques fut gravée sur une cruche à vin, à Athènes, vers 740 av. J.-C. Elle dit que la cruche est pour celui qui danse avec le plus de légèreté.\n\n' +
    'Une fois par an, les Athéniens pouvaient éloigner un homme pour dix ans. On grattait son nom sur un morceau de pot cassé. Plutarque parle d’un homme qui ne savait pas écrire et demanda l’aide d’un inconnu. Il voulait voir partir Aristide : il en avait assez de l’entendre partout appeler le Juste. L’inconnu écrivit le nom. C’était Aristide.\n\n' +
    'En 146 av. J.-C., les Romains conquirent la Grèce. Puis ils envoyèrent leurs fils à Athènes, à l’école.',
  'Faction.name.103': 'Mésopotamie',
  'Faction.desc.103':
    'Entre le Tigre et l’Euphrate, il y avait peu de pierre, presque pas de bon bois, mais de l’argile à n’en plus finir. On en faisait donc tout : des maisons, des jarres et même des faucilles. Il y a plus de 5000 ans, on se mit aussi à y imprimer des signes.\n\n' +
    'Ces gens aimaient compter par soixante, et l’habitude est restée. C’est à eux que l’heure doit ses 60 minutes.\n\n' +
    'Vers 1750 av. J.-C., un certain Nanni était très en colère. Le marchand Ea-nasir, à Our, lui avait proposé du mauvais cuivre et avait rabroué son messager. Nanni fit mettre tout cela sur l’argile, et l’argile se garde. Sa lettre est aujourd’hui dans un musée de Londres, et Ea-nasir est connu dans le monde entier, mais pas comme il l’aurait voulu.\n\n' +
    'En 539 av. J.-C., Cyrus de Perse prit Babylone, et d’autres rois vinrent après lui. Les scribes continuèrent d’écrire. Les dernières tablettes connues datent du Ier siècle apr. J.-C. Elles disent où seront les planètes.',
  'Faction.name.104': 'Vallée de l’Indus',
  'Faction.desc.104':
    'Vers 2600 av. J.-C., de grandes villes grandirent au bord de l’Indus et des rivières voisines, dans le Pakistan et l’Inde d’aujourd’hui. Partout, les marchands pesaient avec les mêmes petits cubes de pierre. Les plus petits faisaient moins d’un gramme. Quelqu’un devait être très pointilleux.\n\n' +
    'Là-bas, aucun mur ne vante un roi ni une victoire. On a trouvé à la place des dés, des chariots pour enfants et des sifflets en forme d’oiseau.\n\n' +
    'Personne n’a encore pu lire leurs signes, et pourtant l’aide était toute proche. En Mésopotamie, il y a plus de 4000 ans, un certain Shu-ilishu avait un sceau qui le dit interprète de la langue de Meluhha. C’était sans doute le pays de l’Indus. Hélas, il n’a pas laissé de dictionnaire.\n\n' +
    'À partir de 1900 av. J.-C. environ, on quitta les villes pour des villages, peut-être parce que la pluie n’était plus si fidèle. Au XIXe siècle, des bâtisseurs de chemin de fer prirent les vieilles briques de Harappa pour leurs voies. Il fallut attendre les années 1920 pour savoir sur quoi roulaient les trains.',
  'Faction.name.105': 'Mayas',
  'Faction.desc.105':
    'Comment les hommes sont-ils venus au monde ? Le Popol Vuh, un vieux livre des Mayas, le sait. Les dieux essayèrent d’abord la boue, mais elle se défit dans l’eau. Les hommes de bois n’avaient rien dans le cœur. Seuls ceux de maïs dirent merci.\n\n' +
    'Les Mayas vivaient dans une foule de petits royaumes, du sud du Mexique au Honduras. Un point valait un, une barre cinq, et un coquillage rien du tout. Avec cela, ils comptaient les jours, à partir d’un jour de l’an 3114 av. J.-C. En décembre 2012, un grand cycle fut complet, et ailleurs, certains attendirent la fin du monde. Dans le calendrier maya, ce fut le lendemain qui vint.\n\n' +
    'Le chocolat se buvait, versé de très haut pour qu’il mousse. Les fèves de cacao servaient aussi de monnaie : on pouvait donc boire ses économies.\n\n' +
    'Au IXe siècle, après des guerres et des années sèches, bien des villes du sud se vidèrent. Le dernier royaume libre tomba aux mains des Espagnols en 1697. Les Mayas sont toujours là. Des millions de gens parlent leurs langues, et le maïs se porte bien.',
  'Faction.name.106': 'Chine',
  'Faction.desc.106':
    'Le millet poussait au bord du fleuve Jaune, le riz au bord du Yangzi. La soie, dit la légende, commença par une tasse de thé. Un cocon y tomba, et quand Leizu, la femme de l’Empereur jaune, voulut le repêcher, il se défit en un seul fil. Un tel fil peut mesurer un kilomètre. Le thé devait être froid.\n\n' +
    'Il y a plus de 3000 ans, on gravait des signes sur des os. Les enfants qui apprennent à écrire en Chine y reconnaissent encore la montagne.\n\n' +
    'En 132, le savant Zhang Heng montra à la cour de Luoyang un vase de bronze orné de huit dragons. Chacun tenait une boule dans sa gueule, et sous chacun attendait un crapaud, la bouche ouverte. Un jour, une boule tomba, alors que personne n’avait rien senti. Quelques jours plus tard, un messager arriva au galop. Loin à l’ouest, la terre avait tremblé.\n\n' +
    'Pendant ce temps, bien des Romains croyaient que la soie poussait sur les arbres. Ce n’est qu’au VIe siècle, dit-on, que des moines apportèrent la réponse à Constantinople : des œufs de ver à soie, cachés dans un bâton creux.',
  'Faction.name.107': 'Phénicie',
  'Faction.desc.107':
    'Entre les montagnes du Liban et la mer, il y avait de la place pour quelques champs, quelques ports et énormément de cèdres. On construisit donc des bateaux. Les gens se disaient de Byblos, de Sidon ou de Tyr. Ce sont les Grecs qui les appelèrent Phéniciens.\n\n' +
    'Ils écrivaient avec 22 lettres. La première se nommait alef, le bœuf. Retourne un A majuscule : il te regarde encore, avec ses deux cornes.\n\n' +
    'Vers 600 av. J.-C., raconte Hérodote, des marins phéniciens firent tout le tour de l’Afrique pour le roi Nékao d’Égypte. En route, ils semaient du grain, attendaient la moisson et repartaient, et la troisième année, ils étaient de retour. Là-bas, dirent-ils, le soleil de midi se tenait au nord. C’en était trop pour Hérodote. À la pointe sud de l’Afrique, c’est pourtant là qu’il se tient.\n\n' +
    'En 146 av. J.-C., Rome détruisit Carthage, la plus grande des villes qu’ils avaient fondées. Leurs propres livres étaient en papyrus, et presque tous sont perdus. Ceux qui nous ont donné les lettres, nous les connaissons donc surtout par celles des autres.',
  'Faction.name.108': 'Perse',
  'Faction.desc.108':
    'Vers 550 av. J.-C., la Perse était un petit royaume sur les hauts plateaux d’Iran. Cinquante ans plus tard, ses rois régnaient de la mer Égée à l’Indus. Pour cela, il faut de bons messagers. Ni la neige, ni la pluie, ni la chaleur, ni la nuit ne les arrêtaient, écrit Hérodote.\n\n' +
    'Il raconte aussi comment les Perses décidaient des affaires importantes : devant du vin. Le lendemain, ils y repensaient, à jeun. Si l’idée leur plaisait toujours, c’était dit.\n\n' +
    'L’eau arrivait aux champs par des tunnels longs de plusieurs kilomètres, creusés à la main. Certains servent encore. Grâce à elle, des jardins poussaient derrière de hauts murs, et le vieux mot pour un tel jardin est devenu notre paradis.\n\n' +
    'En 330 av. J.-C., l’empire tomba aux mains d’Alexandre le Grand. Les Parthes et les Sassanides en bâtirent d’autres, et le dernier prit fin en 651. Les jardins leur ont survécu à tous. Même celui du Taj Mahal suit le plan persan.',
  'Faction.name.109': 'Andes',
  'Faction.desc.109':
    'Dans les Andes, on vit sur un escalier. Tout en bas, il y a la mer et ses poissons. Plus haut pousse le maïs, puis viennent les pommes de terre, et tout en haut se tiennent les lamas, qui regardent le monde de haut.\n\n' +
    'Là-haut, les nuits sont glaciales et les jours ensoleillés, et quelqu’un a su en profiter. On laisse les pommes de terre dehors la nuit, on en chasse l’eau en les foulant pieds nus, et le soleil fait le reste. Elles se gardent des années, et on en fait encore aujourd’hui.\n\n' +
    'Au XVe siècle, les Incas commencèrent à bâtir un empire. À la fin, il s’étirait sur quelque 4000 kilomètres. Ils n’avaient ni charrettes, ni fer, ni pièces de monnaie, mais ils avaient des nœuds. Des cordelettes, les quipus, tenaient leurs comptes. Nous savons lire les nombres. Le reste, ce sont peut-être des histoires, ou encore des pommes de terre.\n\n' +
    'En 1532, les Espagnols firent prisonnier l’Inca Atahualpa, et l’empire tomba. Mais au sud de Cuzco, quatre villages tressent toujours un pont d’herbe au-dessus de l’Apurímac, un neuf chaque année. L’ancien part avec la rivière, et ensuite on danse.',

  'Faction.favor.0': 'Contact',
  'Faction.favor.1': 'Dialogue',
  'Faction.favor.2': 'Coopération',
  'Faction.favor.3': 'Partenariat',
  'Faction.favor.4': 'Alliance',

  'BookFactionView.label.max': 'Complet',
  'BookFactionView.btn.detail': 'Explorer',

  'BookFactionDetailView.title': 'Civilisation',
  'BookFactionDetailView.tab.favor': 'Diplomatie',
  'BookFactionDetailView.tab.shop': 'Boutique',
  'BookFactionDetailView.tab.info': 'Histoire',
  'BookFactionDetailView.tab.collect': 'Villes',
  'BookFactionDetailView.desc.favor': 'Ces cadeaux renforcent tes liens avec cette civilisation.',
  'BookFactionDetailView.btn.submit': 'Offrir',
  'BookFactionDetailView.label.empty': 'Épuisé',
  'BookFactionDetailView.tip.collectAttribute': 'Découvre toutes les villes pour gagner :',
  'BookFactionDetailView.tip.collect': 'Pas encore trouvée. Envoie des éclaireurs la chercher depuis le relais',

  'FactionShopItem.label.purchaseTimes': 'Achats restants :',
  'FactionShopItem.btn.buy': 'Acheter',
  'FactionShopItem.tip.purchaseSuccess': 'Acheté',
};
