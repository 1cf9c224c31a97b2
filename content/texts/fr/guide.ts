/** What the guide says to new players, and their quests. The step numbers are those of the table Tutorial. */
export default {
  // Clearing land and building
  'Tutorial.desc.1':
    'Touche cette <color=#bbf778><outline color=#2c514f width=2>forêt</outline></color>. Derrière les arbres, il y a de la place pour nous.',
  'Tutorial.desc.2':
    'Cette terre est libre. <color=#bbf778><outline color=#2c514f width=2>Touche-la</outline></color>, et nous pourrons y bâtir !',
  'Tutorial.desc.3':
    'Touche ce <color=#bbf778><outline color=#2c514f width=2>bâtiment</outline></color>. Il peut faire encore mieux.',
  'Tutorial.desc.4':
    'Cette terre est encore sauvage. <color=#bbf778><outline color=#2c514f width=2>Touche-la</outline></color>, et les tiens la défricheront.',
  'Tutorial.desc.5':
    'De la place pour un autre bâtiment ! <color=#bbf778><outline color=#2c514f width=2>Touche ici</outline></color>.',
  'Tutorial.desc.6':
    'Il nous faut plus de terre. Cette parcelle a l’air gentille. <color=#bbf778><outline color=#2c514f width=2>Touche-la</outline></color> !',
  'Tutorial.desc.7':
    'Une belle parcelle. <color=#bbf778><outline color=#2c514f width=2>Touche-la</outline></color> pour construire.',
  'Tutorial.desc.8':
    'Allons voir ce qu’il y a là-bas. <color=#bbf778><outline color=#2c514f width=2>Touche cette terre</outline></color> !',
  'Tutorial.desc.9':
    'Une parcelle vide, c’est un peu triste. <color=#bbf778><outline color=#2c514f width=2>Touche-la</outline></color> pour construire.',
  'Tutorial.desc.10':
    'Les nôtres aimeraient prendre leurs aises. <color=#bbf778><outline color=#2c514f width=2>Touche cette terre</outline></color> !',
  'Tutorial.desc.11':
    'Il y a de la place pour du nouveau. <color=#bbf778><outline color=#2c514f width=2>Touche ici</outline></color> !',
  'Tutorial.desc.12':
    'Plus de terre, plus de vie. <color=#bbf778><outline color=#2c514f width=2>Touche cette parcelle</outline></color> pour la défricher.',
  'Tutorial.desc.13':
    'Cette parcelle n’attend que toi. <color=#bbf778><outline color=#2c514f width=2>Touche-la</outline></color> pour construire !',
  'Tutorial.desc.14':
    'Touche <color=#bbf778><outline color=#2c514f width=2>[Défricher]</outline></color>, et les tiens se mettent au travail.',
  'Tutorial.desc.15':
    "Défricher coûte du <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 />développement. Touche <color=#bbf778><outline color=#2c514f width=2>[Défricher]</outline></color> !",
  'Tutorial.desc.15F':
    'Marque cette terre avec <color=#bbf778><outline color=#2c514f width=2>[Défricher]</outline></color>. Les tiens s’en occuperont pendant que tu te concentres.',
  'Tutorial.desc.16':
    'Voici une <color=#bbf778><outline color=#2c514f width=2>carte bâtiment</outline></color>. Choisis-la !',
  'Tutorial.desc.17':
    'Qu’allons-nous construire ? <color=#bbf778><outline color=#2c514f width=2>Choisis une carte</outline></color> !',
  'Tutorial.desc.18':
    'Ça rend bien, ici ! Touche <color=#bbf778><outline color=#2c514f width=2>[Construire]</outline></color>.',
  // Card packs
  'Tutorial.desc.19':
    'Nouvelles cartes, nouveaux bâtiments. Ouvre tes <color=#bbf778><outline color=#2c514f width=2>paquets de cartes</outline></color> !',
  'Tutorial.desc.20':
    'Touche <color=#bbf778><outline color=#2c514f width=2>[Tirer]</outline></color> et découvre ce que tu gagnes !',
  'Tutorial.desc.21': 'Et voilà ! La carte est dans ton entrepôt.',
  'Tutorial.desc.22': 'Retournons <color=#bbf778><outline color=#2c514f width=2>construire</outline></color>.',
  // Development
  'Tutorial.desc.23':
    'Quand cette barre est pleine, le bâtiment rapporte du <color=#bbf778><outline color=#2c514f width=2>développement</outline></color>.',
  'Tutorial.desc.24':
    "Voici ton <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>développement</outline></color>. Il paie la terre et les niveaux.",
  'Tutorial.desc.24F':
    "Voici ton <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>développement</outline></color>. Les tiens en gagnent pendant que tu te concentres.",
  'Tutorial.desc.25':
    'Ouvre les <color=#bbf778><outline color=#2c514f width=2>détails</outline></color> de ce bâtiment.',
  'Tutorial.desc.26':
    'Touche <color=#bbf778><outline color=#2c514f width=2>[Améliorer]</outline></color>. Un niveau de plus rapporte plus !',
  'Tutorial.desc.27':
    'Bravo ! <color=#bbf778><outline color=#2c514f width=2>Ferme ceci</outline></color> pour retourner sur ta terre.',
  // Goals and moving on
  'Tutorial.desc.28':
    'Tu as atteint un <color=#bbf778><outline color=#2c514f width=2>objectif</outline></color> ! Touche ici pour le voir.',
  'Tutorial.desc.29':
    'Voici les objectifs de cette terre. Chacun rapporte des <color=#bbf778><outline color=#2c514f width=2>récompenses</outline></color>.',
  'Tutorial.desc.30':
    'Tu as tout fait ici. Touche ici pour <color=#bbf778><outline color=#2c514f width=2>reprendre la route</outline></color>.',
  'Tutorial.desc.31':
    'Touche <color=#bbf778><outline color=#2c514f width=2>[Déménager]</outline></color>. Une nouvelle terre attend !',
  'Tutorial.desc.32':
    'Tes <color=#bbf778><outline color=#2c514f width=2>cartes</outline></color> voyagent avec toi. La terre reste ici.',
  'Tutorial.desc.33':
    'Touche ici pour <color=#bbf778><outline color=#2c514f width=2>commencer</outline></color> sur une nouvelle terre.',
  'Tutorial.desc.34':
    'Il se passe quelque chose au village ! Va voir les <color=#bbf778><outline color=#2c514f width=2>événements</outline></color>.',
  'Tutorial.desc.35':
    'Tu as hâte ? Un <color=#bbf778><outline color=#2c514f width=2>saut dans le temps</outline></color> t’épargne l’attente, et les gains arrivent d’un coup.',
  'Tutorial.desc.36':
    'Touche ta <color=#bbf778><outline color=#2c514f width=2>mairie</outline></color>. Tout se retrouve là.',
  'Tutorial.desc.37':
    'Les villageois ont des souhaits. Va voir leurs <color=#bbf778><outline color=#2c514f width=2>demandes</outline></color> !',
  'Tutorial.desc.38':
    'Passons faire un tour à la <color=#bbf778><outline color=#2c514f width=2>mairie</outline></color>.',
  'Tutorial.desc.39':
    'Quand toutes les places sont prises, ton village gagne un <color=#bbf778><outline color=#2c514f width=2>bonus</outline></color>.',
  'Tutorial.desc.40':
    '<color=#bbf778><outline color=#2c514f width=2>Touche cette parcelle</outline></color>. Nous lui trouverons le bon bâtiment.',
  'Tutorial.desc.41':
    'Touche ici pour ne voir que les bâtiments d’<color=#bbf778><outline color=#2c514f width=2>un seul type</outline></color>.',
  'Tutorial.desc.42':
    'Choisis <color=#bbf778><outline color=#2c514f width=2>[Habitat]</outline></color>. Les tiens ont besoin d’un toit.',
  'Tutorial.desc.43': 'Choisis cette <color=#bbf778><outline color=#2c514f width=2>carte</outline></color> !',
  'Tutorial.desc.44': 'Touche <color=#bbf778><outline color=#2c514f width=2>[Construire]</outline></color> !',
  'Tutorial.desc.45':
    'Il y a un cadeau dans tes <color=#bbf778><outline color=#2c514f width=2>paquets de cartes</outline></color> !',
  'Tutorial.desc.46': 'Choisis le <color=#bbf778><outline color=#2c514f width=2>paquet de départ</outline></color>.',
  'Tutorial.desc.47': 'Il est offert. Touche <color=#bbf778><outline color=#2c514f width=2>[Tirer]</outline></color> !',
  'Tutorial.desc.48':
    'Tu peux maintenant tirer <color=#bbf778><outline color=#2c514f width=2>dix cartes</outline></color> d’un coup. Ouvre tes paquets de cartes !',
  'Tutorial.desc.49':
    'Dix cartes d’un coup ! Touche <color=#bbf778><outline color=#2c514f width=2>[Tirer x10]</outline></color>.',
  'Tutorial.desc.50':
    'Tu l’as bien mérité. Touche <color=#bbf778><outline color=#2c514f width=2>[Récupérer]</outline></color> !',
  'Tutorial.desc.51':
    'Un niveau de plus donne aux tiens <color=#bbf778><outline color=#2c514f width=2>plus de place</outline></color>.',
  // Waiting
  'Tutorial.desc.52':
    'Les tiens défrichent la terre. <color=#bbf778><outline color=#2c514f width=2>Un petit instant</outline></color> !',
  'Tutorial.desc.53':
    '<color=#bbf778><outline color=#2c514f width=2>Ferme ceci</outline></color> pour retourner sur ta terre.',
  'Tutorial.desc.54':
    'Ton bâtiment a produit quelque chose. Touche pour <color=#bbf778><outline color=#2c514f width=2>récolter</outline></color> !',
  'Tutorial.desc.55':
    'Il y a quelque chose à <color=#bbf778><outline color=#2c514f width=2>récolter</outline></color> ici !',
  'Tutorial.desc.56':
    'Les tiens construisent. <color=#bbf778><outline color=#2c514f width=2>Un petit instant</outline></color> !',
  'Tutorial.desc.57':
    'Ta première maison est au travail. <color=#bbf778><outline color=#2c514f width=2>Un petit instant</outline></color> !',
  'Tutorial.desc.58':
    'Ce bâtiment est au travail. <color=#bbf778><outline color=#2c514f width=2>Un petit instant</outline></color> !',
  'Tutorial.desc.59':
    "Il nous manque {0} de <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>développement</outline></color>. Nos bâtiments en rapportent !",
  'Tutorial.desc.60':
    'Atteins <color=#bbf778><outline color=#2c514f width=2>tous les objectifs</outline></color>, et une nouvelle terre s’ouvrira.',
  'Tutorial.desc.61':
    'Choisis <color=#bbf778><outline color=#2c514f width=2>[Récolte]</outline></color>. Ces bâtiments rapportent des matières premières.',
  'Tutorial.desc.62':
    'Voici une <color=#bbf778><outline color=#2c514f width=2>parcelle libre</outline></color>. Touche-la !',
  'Tutorial.desc.63':
    'Touche <color=#bbf778><outline color=#2c514f width=2>[Retirer]</outline></color> pour faire de la place à quelque chose de mieux.',
  'Tutorial.desc.64':
    'La carte retourne dans ton entrepôt. Touche <color=#bbf778><outline color=#2c514f width=2>[Confirmer]</outline></color> !',
  'Tutorial.desc.66':
    'C’est ce bâtiment qui rapporte le moins. <color=#bbf778><outline color=#2c514f width=2>Touche-le</outline></color> !',
  'Tutorial.desc.67':
    'Les tiens ont beaucoup appris. Va voir ta <color=#bbf778><outline color=#2c514f width=2>culture</outline></color> !',
  'Tutorial.desc.68':
    'Une <color=#bbf778><outline color=#2c514f width=2>étape</outline></color> est atteinte ! Touche-la pour les récompenses.',
  // Drawn card, trade
  'Tutorial.desc.70':
    'La <color=#bbf778><outline color=#2c514f width=2>couleur</outline></color> d’une carte montre ce qu’elle vaut.',
  'Tutorial.desc.71':
    'Il y a d’autres villes là-bas. Touche ici pour <color=#bbf778><outline color=#2c514f width=2>commercer</outline></color> !',
  'Tutorial.desc.72':
    'Cet <color=#bbf778><outline color=#2c514f width=2>éclaireur</outline></color> est prêt à partir. Touche pour l’envoyer !',
  'Tutorial.desc.73':
    'Choisis une direction et touche <color=#bbf778><outline color=#2c514f width=2>[Explorer]</outline></color>.',
  'Tutorial.desc.74':
    'Ton éclaireur est en chemin. <color=#bbf778><outline color=#2c514f width=2>Un petit instant</outline></color> !',
  'Tutorial.desc.75':
    'Ton éclaireur est rentré ! Touche pour entendre les <color=#bbf778><outline color=#2c514f width=2>nouvelles</outline></color>.',
  'Tutorial.desc.76':
    'Choisis <color=#bbf778><outline color=#2c514f width=2>[Production]</outline></color>. Les ateliers changent les matériaux en produits.',
  // Story
  'Tutorial.desc.1001': 'Bonjour ! Nous marchons depuis des jours, et nos pieds en ont assez.',
  'Tutorial.desc.1002': 'Ici, il y a de l’eau claire, de la bonne terre et un vent aimable.',
  'Tutorial.desc.1003': 'On reste ? Alors bâtissons notre première maison !',
  'Tutorial.desc.1004':
    'Quelle belle maison ! Il nous faut plus de terre, maintenant. Les arbres d’à côté n’y verront pas d’inconvénient.',
  'Tutorial.desc.1004F':
    'Quel bel endroit pour une maison ! Marquons encore un peu de terre. Nous la défricherons pendant que tu te concentres.',
  'Tutorial.desc.1005': 'Regarde, des bûcherons nous ont rejoints ! Ils aimeraient bâtir sur la nouvelle parcelle.',
  'Tutorial.desc.1006': 'Un bâtiment bien soigné rapporte plus. Améliorons-le !',
  'Tutorial.desc.1006F': 'Un bâtiment bien soigné rapporte plus, même pendant que tu te concentres. Améliorons-le !',
  'Tutorial.desc.1007':
    'Chaque terre a ses objectifs. Quand nous les aurons tous atteints, une nouvelle terre nous attendra.',
  'Tutorial.desc.1007F': 'Chaque terre a ses objectifs. Chaque fois que tu te concentres, nous nous en approchons.',
  'Tutorial.desc.1008': 'Il y a de nouveaux venus à la porte, et ils n’ont pas encore de toit. Aidons-les !',
  'Tutorial.desc.1009': 'Un voyageur nous a laissé un paquet de cartes. Chaque carte est un bâtiment à apprendre.',
  'Tutorial.desc.1010':
    'Cartes, niveaux et gemmes nous suivent sur chaque nouvelle terre. Le développement, non : ce qui en reste se change en niveaux.',
  'Tutorial.desc.1011': 'On raconte des histoires sur nous. C’est ça, la culture, et elle ouvre de nouveaux chemins.',
  'Tutorial.desc.1012': 'Les villageois savent mieux que personne ce qui manque ici. Écoute-les de temps en temps.',
  'Tutorial.desc.1013': 'Nous bâtissons aussi vite que possible. Ce ne sera pas long !',
  'Tutorial.desc.1014': 'Au-delà des collines, il y a de grandes villes. Un éclaireur pourrait les trouver.',
  'Tutorial.desc.1020': 'Un coup de main serait le bienvenu. C’est facile : pose ton téléphone un moment.',
  'Tutorial.desc.1021': 'Tu vois ? Tu as posé le téléphone, et la terre est défrichée. Nous pouvons y bâtir.',
  'Tutorial.desc.1023': 'Plus ta session est longue, plus nous avançons.',
  'Tutorial.desc.1024': 'Tu reviens, et quelque chose a poussé. Ce sera ainsi chaque jour.',
  'Tutorial.desc.1025': 'Prends ton temps. Ici, personne n’est pressé.',
  'Tutorial.desc.1026': 'Chaque parcelle de cette vallée a déjà un nom. Qu’y a-t-il derrière les collines ?',
  'Tutorial.desc.1027': 'En mode strict, les récompenses sont encore meilleures.',
  'Tutorial.desc.room': 'Les nouvelles cartes demandent plus de place.',
  // Focus sessions
  'Tutorial.desc.3001':
    'Touche ici pour te <color=#bbf778><outline color=#2c514f width=2>concentrer</outline></color>. Pendant ce temps, la vie avance au village.',
  'Tutorial.desc.3002':
    'Ta <color=#bbf778><outline color=#2c514f width=2>première session</outline></color> est toute petite : juste quelques secondes.',
  'Tutorial.desc.3003':
    'Touche <color=#bbf778><outline color=#2c514f width=2>[Commencer]</outline></color> et pose le téléphone.',
  'Tutorial.desc.3004':
    'Les tiens travaillent pendant que le <color=#bbf778><outline color=#2c514f width=2>temps passe</outline></color>. Respire à fond.',
  'Tutorial.desc.3005':
    'C’est réussi ! Touche ici pour tes <color=#bbf778><outline color=#2c514f width=2>récompenses</outline></color>.',
  'Tutorial.desc.3006':
    'Retournons au <color=#bbf778><outline color=#2c514f width=2>village</outline></color> voir ce qui s’est passé.',
  'Tutorial.desc.3007':
    'En te concentrant, tu as gagné des jours. Touche ici pour les laisser <color=#bbf778><outline color=#2c514f width=2>filer</outline></color>.',
  'Tutorial.desc.3008':
    'Touche <color=#bbf778><outline color=#2c514f width=2>[Allons-y]</outline></color> et regarde ton village grandir !',
  'Tutorial.desc.3009':
    'Le <color=#bbf778><outline color=#2c514f width=2>calendrier</outline></color> montre combien de jours ont passé ici.',
  'Tutorial.desc.3010':
    'Le <color=#bbf778><outline color=#2c514f width=2>mode strict</outline></color> t’aide à laisser ton téléphone tranquille.',
  'Tutorial.desc.3011':
    'Active-le pour gagner <color=#bbf778><outline color=#2c514f width=2>plus de récompenses</outline></color>.',
  'Tutorial.desc.3012': 'Touche <color=#bbf778><outline color=#2c514f width=2>[OK]</outline></color> pour continuer.',
  'Tutorial.desc.3013':
    'C’est l’heure d’une autre <color=#bbf778><outline color=#2c514f width=2>session</outline></color>. Touche ici !',
  'Tutorial.desc.3014':
    'On y va ? Touche <color=#bbf778><outline color=#2c514f width=2>[Commencer]</outline></color> !',
  'Tutorial.desc.3015':
    'Pose le téléphone. Les tiens <color=#bbf778><outline color=#2c514f width=2>s’occupent</outline></color> du reste.',
  'Tutorial.desc.3016':
    'Bravo ! Tes <color=#bbf778><outline color=#2c514f width=2>récompenses</outline></color> t’attendent.',
  'Tutorial.desc.3017':
    'Encore du travail au village ? <color=#bbf778><outline color=#2c514f width=2>Concentre-toi</outline></color> pour le faire avancer.',
  'Tutorial.desc.3018':
    'Il y a des jours à <color=#bbf778><outline color=#2c514f width=2>passer</outline></color>. Touche ici !',
  'Tutorial.desc.3019':
    'Va voir ce qui s’est passé au <color=#bbf778><outline color=#2c514f width=2>village</outline></color>. Ou reste : encore une petite session, et tu choisis la durée.',
  'Tutorial.desc.3020':
    'À partir de maintenant, tu choisis la durée. Touche ensuite <color=#bbf778><outline color=#2c514f width=2>[Commencer]</outline></color> !',

  // The progress follows in brackets.
  'TutorialQuest.desc.101': 'Construis ta première maison',
  'TutorialQuest.desc.101F': 'Commence ta première maison',
  'TutorialQuest.desc.102': 'Défriche une nouvelle parcelle',
  'TutorialQuest.desc.102F': 'Marque une parcelle à défricher',
  'TutorialQuest.desc.103': 'Défriche une autre parcelle',
  'TutorialQuest.desc.104': 'Construis sur ta nouvelle terre',
  'TutorialQuest.desc.104F': 'Commence un autre bâtiment',
  'TutorialQuest.desc.105': 'Défriche une autre parcelle',
  'TutorialQuest.desc.106': 'Construis quelque chose de nouveau',
  'TutorialQuest.desc.107': 'Construis la carte que tu as tirée',
  'TutorialQuest.desc.107F': 'Lance le chantier de la carte tirée',
  'TutorialQuest.desc.108': 'Améliore un bâtiment',
  'TutorialQuest.desc.109': 'Défriche plus de terre',
  'TutorialQuest.desc.110': 'Améliore un bâtiment',
  'TutorialQuest.desc.111': 'Tire une carte bâtiment',
  'TutorialQuest.desc.112': 'Construis une maison',
  'TutorialQuest.desc.113': 'Construis un bâtiment de récolte',
  'TutorialQuest.desc.114': 'Construis un atelier',
  'TutorialQuest.desc.115': 'Construis un commerce',
  'TutorialQuest.desc.116': 'Construis un bâtiment public',
  'TutorialQuest.desc.117': 'Tire des cartes bâtiment',
  'TutorialQuest.desc.118': 'Défriche plus de terre',
  'TutorialQuest.desc.119': 'Améliore tes bâtiments',
  'TutorialQuest.desc.120': 'Atteins un objectif de cette terre',
  'TutorialQuest.desc.121': 'Améliore tes bâtiments',
  'TutorialQuest.desc.121F': 'Améliore tes bâtiments',
  'TutorialQuest.desc.122': 'Défriche une autre parcelle',
  'TutorialQuest.desc.123': 'Construis une maison pour les tiens',
  'TutorialQuest.desc.124': 'Tire des cartes bâtiment',
  'TutorialQuest.desc.125': 'Améliore tes bâtiments',
  'TutorialQuest.desc.126': 'Fais monter le niveau d’un bâtiment',
  'TutorialQuest.desc.127': 'Défriche plus de terre',
  'TutorialQuest.desc.128': 'Fais un saut dans le temps',
  'TutorialQuest.desc.129': 'Apporte sa commande à un villageois',
  'TutorialQuest.desc.130': 'Profite d’un événement',
  'TutorialQuest.desc.131': 'Déménage vers une nouvelle terre',
  'TutorialQuest.desc.132': 'Construis quelque chose de nouveau',
  'TutorialQuest.desc.133': 'Améliore ta mairie',
  'TutorialQuest.desc.134': 'Défriche plus de terre',
  'TutorialQuest.desc.135': 'Tire des cartes bâtiment',
  'TutorialQuest.desc.136': 'Ouvre le paquet maison',
  'TutorialQuest.desc.137': 'Construis quelque chose de nouveau',
  'TutorialQuest.desc.138': 'Ouvre le nouveau paquet de cartes',
  'TutorialQuest.desc.139': 'Atteins tous les objectifs',
  'TutorialQuest.desc.139F': 'Déménage vers une nouvelle terre',
  'TutorialQuest.desc.140': 'Construis sur ta terre',
  'TutorialQuest.desc.141': 'Récolte ce que ta maison a produit',
  'TutorialQuest.desc.142': 'Récolte ce que tes bâtiments ont produit',
  'TutorialQuest.desc.143': 'Ouvre le paquet de départ',
  'TutorialQuest.desc.143F': 'Récupère les récompenses d’une étape',
  'TutorialQuest.desc.144': 'Défriche plus de terre',
  'TutorialQuest.desc.145': 'Récupère la récompense d’un objectif',
  'TutorialQuest.desc.146': 'Récupère les récompenses d’une étape',
  'TutorialQuest.desc.147': 'Déménage vers la terre suivante',
  'TutorialQuest.desc.147F': 'Déménage vers la terre suivante',
  'TutorialQuest.desc.148': 'Tire dix cartes d’un coup',
  'TutorialQuest.desc.150': 'Défriche plus de terre',
  'TutorialQuest.desc.151': 'Construis quelque chose de nouveau',
  'TutorialQuest.desc.152': 'Peuple toute la vallée',
  'TutorialQuest.desc.153': 'Défriche plus de terre',
  'TutorialQuest.desc.154': 'Ouvre le nouveau paquet de cartes',
  'TutorialQuest.desc.155': 'Fais monter le niveau d’un bâtiment',
  'TutorialQuest.desc.156': 'Ouvre le nouveau paquet de cartes',
  'TutorialQuest.desc.157': 'Construis ta nouvelle carte',
  'TutorialQuest.desc.158': 'Tire une autre carte',
  'TutorialQuest.desc.159': 'Fais monter le niveau d’un bâtiment',
  'TutorialQuest.desc.160': 'Améliore tes bâtiments',
  'TutorialQuest.desc.161': 'Améliore tes bâtiments',
  'TutorialQuest.desc.162': 'Améliore tes bâtiments',
  'TutorialQuest.desc.163': 'Défriche une autre parcelle',
  'TutorialQuest.desc.164': 'Défriche une autre parcelle',
  'TutorialQuest.desc.165': 'Ouvre le nouveau paquet de cartes',
  'TutorialQuest.desc.166': 'Construis ta nouvelle carte',
  'TutorialQuest.desc.167': 'Récupère la récompense d’un objectif',
  'TutorialQuest.desc.168': 'Défriche plus de terre',
  'TutorialQuest.desc.169': 'Fais monter le niveau d’un bâtiment',
  'TutorialQuest.desc.170': 'Fais un saut dans le temps',
  'TutorialQuest.desc.171': 'Tire dix cartes d’un coup',
  'TutorialQuest.desc.172': 'Aide un villageois',
  'TutorialQuest.desc.173': 'Aide tes villageois',
  'TutorialQuest.desc.174': 'Défriche plus de terre',
  'TutorialQuest.desc.175': 'Profite d’événements',
  'TutorialQuest.desc.176': 'Retire un bâtiment de la carte',
  'TutorialQuest.desc.177': 'Construis-y quelque chose de mieux',
  'TutorialQuest.desc.178': 'Aide tes villageois',
  'TutorialQuest.desc.179': 'Défriche plus de terre',
  'TutorialQuest.desc.180': 'Profite d’événements',
  'TutorialQuest.desc.181': 'Récupère la récompense d’un objectif',
  'TutorialQuest.desc.182': 'Profite d’un événement',
  'TutorialQuest.desc.183': 'Envoie un éclaireur et écoute son récit',
  'TutorialQuest.desc.184': 'Améliore tes bâtiments',
  'TutorialQuest.desc.185': 'Construis quelque chose de nouveau',
  'TutorialQuest.desc.186': 'Améliore tes bâtiments',
  'TutorialQuest.desc.187': 'Défriche plus de terre',
  'TutorialQuest.desc.188': 'Améliore tes bâtiments',
  'TutorialQuest.desc.189': 'Aide tes villageois',
  'TutorialQuest.desc.190': 'Construis un atelier',
  'TutorialQuest.desc.191': 'Améliore tes bâtiments',
  'TutorialQuest.desc.192': 'Envoie de nouveau un éclaireur',
  'TutorialQuest.desc.201': 'Termine ta première session',
  'TutorialQuest.desc.202': 'Termine une session',
  'TutorialQuest.desc.203': 'Concentre-toi pendant le défrichage',
  'TutorialQuest.desc.204': 'Termine une session',
  'TutorialQuest.desc.205': 'Concentre-toi pendant un chantier',
  'TutorialQuest.desc.206': 'Termine des sessions',
  'TutorialQuest.desc.207': 'Concentre-toi encore une fois',
  'TutorialQuest.desc.208': 'Termine des sessions',
  'TutorialQuest.desc.209': 'Termine des sessions',
};
