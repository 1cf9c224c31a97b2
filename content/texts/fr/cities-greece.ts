/** The cities of Greece: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10201': 'Athènes',
  'Settlement.desc.10201':
    'Athènes entoure un rocher escarpé, l’Acropole. Au Ve siècle av. J.-C., ses citoyens se mirent à voter eux-mêmes leurs lois. Les femmes, les esclaves et les étrangers n’avaient pas encore de voix, mais l’idée est restée au monde.\n\nLe Parthénon, le théâtre et les questions de Socrate datent tous de ces années-là.',
  'Settlement.name.10202': 'Sparte',
  'Settlement.desc.10202':
    'Sparte n’eut pas de murailles pendant des siècles. La muraille, disait-on, c’étaient les citoyens. Les garçons s’entraînaient à la guerre dès sept ans, et les filles aussi apprenaient à courir et à lutter.\n\nLes Spartiates étaient connus pour leurs réponses courtes. On dit encore d’une réponse brève qu’elle est laconique, d’après leur pays, la Laconie.',
  'Settlement.name.10203': 'Corinthe',
  'Settlement.desc.10203':
    'Corinthe tenait l’étroite bande de terre entre deux mers et gagnait bien sa vie des deux côtés. On tirait même les navires sur une voie pavée, le diolkos, pour leur éviter le grand tour.\n\nSes potiers peignaient des vases pour la moitié de la Méditerranée, et ses bâtisseurs coiffèrent les colonnes d’une couronne de feuilles.',
  'Settlement.name.10204': 'Argos',
  'Settlement.desc.10204':
    'Argos est l’une des plus vieilles villes d’Europe qu’on n’ait jamais quittées. On vit au pied de ses deux collines depuis environ cinq mille ans.\n\nTout près se dressait un célèbre temple d’Héra, la reine des dieux. Le théâtre d’Argos, taillé dans le rocher, pouvait accueillir quelque vingt mille personnes.',
  'Settlement.name.10205': 'Mycènes',
  'Settlement.desc.10205':
    'Derrière des murs si lourds qu’on les crut plus tard bâtis par des géants, les seigneurs de Mycènes régnaient à l’âge de bronze. Deux lions de pierre gardent encore la porte.\n\nDans les tombes dormaient des masques d’or. Homère a chanté un roi d’ici, Agamemnon, qui prit la mer contre Troie.',
  'Settlement.name.10206': 'Tirynthe',
  'Settlement.desc.10206':
    'Les murs de Tirynthe ont jusqu’à huit mètres d’épaisseur, et certains blocs pèsent des tonnes. La légende dit que des géants à un œil, les Cyclopes, les ont posés là.\n\nÀ l’intérieur se trouvait un palais aux sols peints, avec un grand foyer rond. Le héros Héraclès y aurait vécu.',
  'Settlement.name.10207': 'Pylos',
  'Settlement.desc.10207':
    'Le palais de Pylos appartenait, disent les poètes, au vieux et sage roi Nestor. Vers 1200 av. J.-C., il brûla, et le feu cuisit ses tablettes d’argile.\n\nC’est pourquoi nous pouvons encore les lire. Elles sont écrites dans un grec très ancien et recensent des moutons, de l’huile, des roues et le salaire des tisseuses.',
  'Settlement.name.10208': 'Cnossos',
  'Settlement.desc.10208':
    'Cnossos, en Crète, était le plus grand palais des Minoens, avec plus de mille pièces, des puits de lumière et des conduites d’eau en argile. Des dauphins nagent sur ses murs peints.\n\nTant de couloirs ont peut-être donné naissance à la légende du labyrinthe, où le Minotaure attendait dans le noir.',
  'Settlement.name.10209': 'Phaistos',
  'Settlement.desc.10209':
    'Le palais de Phaistos domine la plus vaste plaine de Crète. Ses larges escaliers et ses réserves ont presque 4000 ans.\n\nOn y a trouvé un petit disque d’argile, imprimé des deux côtés de 45 signes différents disposés en spirale. Personne n’a encore réussi à le lire.',
  'Settlement.name.10210': 'Akrotiri',
  'Settlement.desc.10210':
    'Sur l’île de Santorin, un volcan ensevelit la ville d’Akrotiri à l’âge de bronze. Les habitants semblent être partis à temps, car on n’a trouvé presque personne dans les ruines.\n\nSous la cendre ont survécu des maisons de trois étages et des peintures d’hirondelles, de lis et d’un garçon avec sa pêche.',
  'Settlement.name.10211': 'Delphes',
  'Settlement.desc.10211':
    'Pour les Grecs, Delphes était le nombril du monde. Haut sur les pentes du Parnasse, une prêtresse, la Pythie, répondait aux questions au nom d’Apollon.\n\nSes réponses étaient célèbres pour leurs deux sens. Sur le temple, on lisait un bon conseil pour tous : connais-toi toi-même.',
  'Settlement.name.10212': 'Olympie',
  'Settlement.desc.10212':
    'Tous les quatre ans, à partir de 776 av. J.-C., coureurs, lutteurs et conducteurs de char se retrouvaient à Olympie. Une trêve permettait à chacun d’y aller et d’en revenir sain et sauf.\n\nLe vainqueur recevait une couronne d’olivier. Dans le temple trônait un Zeus d’or et d’ivoire, haut de douze mètres, une merveille du monde.',
  'Settlement.name.10213': 'Délos',
  'Settlement.desc.10213':
    'Délos est une île minuscule, mais les Grecs croyaient qu’Apollon et Artémis y étaient nés. Une rangée de lions de marbre veille sur le lieu sacré depuis 2600 ans.\n\nPlus tard, ce fut un port franc, où les marchands, de l’Italie à la Syrie, commerçaient et faisaient poser des mosaïques dans leurs maisons.',
  'Settlement.name.10214': 'Épidaure',
  'Settlement.desc.10214':
    'Les malades venaient à Épidaure pour guérir. Ils dormaient dans une salle du dieu Asclépios et espéraient qu’il les conseillerait en rêve.\n\nLa musique et le théâtre faisaient partie de la cure. Le théâtre est si bien bâti que, des derniers rangs, on entend une pièce tomber sur la scène.',
  'Settlement.name.10215': 'Éleusis',
  'Settlement.desc.10215':
    'Chaque automne, une longue procession allait d’Athènes à Éleusis. Là, on était initié aux mystères de Déméter, la déesse du grain, et de sa fille Perséphone.\n\nCe qui se passait dans la grande salle était secret. Des milliers de gens y prirent part pendant des siècles, et ils l’ont si bien gardé que nous n’en savons toujours rien.',
  'Settlement.name.10216': 'Dodone',
  'Settlement.desc.10216':
    'Dans les montagnes d’Épire se dressait un vieux chêne, et dans le bruissement de ses feuilles, les prêtres entendaient la voix de Zeus. Dodone passait pour le plus vieil oracle de Grèce.\n\nOn gravait ses questions sur de petites feuilles de plomb. Un homme voulait savoir qui avait volé ses couvertures.',
  'Settlement.name.10217': 'Pella',
  'Settlement.desc.10217':
    'Pella était la capitale de la Macédoine, et Alexandre le Grand y naquit en 356 av. J.-C. Son maître était Aristote.\n\nLes riches maisons avaient des sols de galets de rivière, assemblés en images : des chasses au lion, ou Dionysos sur une panthère. Ces mosaïques comptent parmi les plus belles du genre.',
  'Settlement.name.10218': 'Aigai',
  'Settlement.desc.10218':
    'Aigai, près de l’actuelle Vergina, fut la première capitale de la Macédoine, et même plus tard, on y enterrait les rois. En 1977, on ouvrit sous un grand tertre une tombe intacte.\n\nDans un coffre d’or au couvercle orné d’une étoile reposaient les os d’un roi, sans doute Philippe II, le père d’Alexandre.',
  'Settlement.name.10219': 'Éphèse',
  'Settlement.desc.10219':
    'À Éphèse se dressait le temple d’Artémis, l’une des sept merveilles du monde. En 356 av. J.-C., un homme y mit le feu, juste pour devenir célèbre. Les citoyens le rebâtirent.\n\nSous les Romains, la ville devint l’une des plus grandes de l’empire. La façade de sa bibliothèque est toujours debout.',
  'Settlement.name.10220': 'Milet',
  'Settlement.desc.10220':
    'Milet était au bord de la mer et fonda des dizaines de villes alentour. Ici, vers 600 av. J.-C., Thalès et ses élèves se demandèrent de quoi le monde est fait, et cherchèrent la réponse dans la nature.\n\nAprès une guerre, la ville fut rebâtie avec des rues droites. Beaucoup d’autres ont copié son plan.',
  'Settlement.name.10221': 'Rhodes',
  'Settlement.desc.10221':
    'Au port de Rhodes se dressait le Colosse, une statue de bronze du dieu du soleil, haute de plus de trente mètres. Un peu plus de cinquante ans après, un tremblement de terre la brisa aux genoux.\n\nL’île était connue pour ses navires et pour ses justes lois de la mer, que même les Romains ont reprises.',
  'Settlement.name.10222': 'Halicarnasse',
  'Settlement.desc.10222':
    'Halicarnasse, l’actuelle Bodrum, était la patrie d’Hérodote, qui voyagea loin et nota ce qu’on lui racontait. On l’appelle le père de l’histoire.\n\nPour son mari Mausole, la reine Artémise fit bâtir un tombeau si splendide qu’on appelle encore mausolées les grands tombeaux.',
  'Settlement.name.10223': 'Pergame',
  'Settlement.desc.10223':
    'Pergame grimpe sur une colline escarpée, avec un théâtre où l’on s’accroche volontiers à son siège. Sa bibliothèque était la grande rivale d’Alexandrie.\n\nQuand le papyrus vint à manquer, dit-on, les gens d’ici écrivirent sur du cuir fin. On l’appelle parchemin, d’après leur ville.',
  'Settlement.name.10224': 'Syracuse',
  'Settlement.desc.10224':
    'Des Grecs de Corinthe fondèrent Syracuse, en Sicile, au VIIIe siècle av. J.-C. Elle devint aussi grande et aussi fière qu’Athènes elle-même.\n\nArchimède vivait ici. Il s’y connaissait en leviers et en corps flottants, et ses machines tinrent longtemps la flotte romaine en échec.',
  'Settlement.name.10225': 'Poseidonia',
  'Settlement.desc.10225':
    'Dans le sud de l’Italie, des colons grecs bâtirent Poseidonia, plus connue sous le nom de Paestum. Trois de ses temples comptent parmi les mieux conservés de tous.\n\nUne tombe peinte d’ici montre un jeune homme qui plonge dans la mer, avec une ligne d’eau calme au-dessous et deux petits arbres sur les côtés.',
  'Settlement.name.10226': 'Massalia',
  'Settlement.desc.10226':
    'Des marins de Phocée fondèrent Massalia vers 600 av. J.-C. C’est aujourd’hui Marseille, la plus vieille ville de France.\n\nSes marchands apportèrent le vin et l’olivier au pays des Gaulois. Pythéas, un capitaine d’ici, navigua loin vers le nord et parla d’un soleil qui se couche à peine en été.',
};
