/** Building cards: storage, details, stars, packs, chests, dismantling. */
export default {
  'Building.type.name.1': 'Habitat',
  'Building.type.name.2': 'Récolte',
  'Building.type.name.3': 'Production',
  'Building.type.name.4': 'Commerce',
  'Building.type.name.5': 'Public',
  'Building.type.name.6': 'Merveille',
  'Building.type.name.7': 'Mairie',
  'Building.Sort.default': 'Ordre habituel',
  'Building.Sort.development': 'Développement',
  'Building.Sort.population': 'Population',
  'Building.Sort.populationLimit': 'Logements',
  'Building.Sort.happiness': 'Bonheur',
  'Building.label.isBuilt': 'Construit',
  'Building.label.inBuild': 'En chantier',
  'Building.label.preBuild': 'Ensuite',
  'Building.label.noEnvBuff': 'Pas de bonus des environs',
  'Building.upgrade.max': 'MAX',
  'Building.upgrade.condition.1': 'Il faut <color=#b5f2a9>{0}</color> fois <color=#b5f2a9>la même carte</color>',
  'Building.upgrade.condition.2': 'Il faut <color=#b5f2a9>{0}</color> fois <color=#b5f2a9>la même qualité</color>',
  'Building.upgrade.condition.3':
    'Il faut <color=#b5f2a9>{0}</color> fois <color=#b5f2a9>la même qualité ou une moindre</color>',
  // Names of buildings follow.
  'Building.set.condition': 'Construis-les ensemble :',
  'Building.tip.isBuilt': 'Ce bâtiment est déjà sur la carte',
  'Building.tip.levelMax': 'Niveau maximal atteint. Plus d’étoiles repoussent la limite',
  'Building.tip.starLevelMax': 'Cette carte a toutes ses étoiles',
  'Building.tip.bagFull': 'L’entrepôt est plein',
  'Building.tip.bagEmpty': 'Plus de cartes à construire. Tires-en de nouvelles !',
  'Building.tip.bagUpgradeMax': 'Ton entrepôt ne peut pas être plus grand',
  'Building.tip.locked': 'Verrouillé',
  'Building.tip.unlocked': 'Déverrouillé',
  'Building.tip.operationDisable': '',
  'Building.tips.operationDisable': 'Impossible pour le moment',
  'Building.tip.starHint': 'Les étoiles débloquent des effets et relèvent le niveau maximal',
  'Building.tip.starAttributeLocked': 'Ajoute des étoiles à cette carte pour débloquer cet effet',
  'Building.tip.starUnlockNeedLevel': 'S’ouvre au niveau {0}',
  'Building.tip.noEnvBuff': 'Pas de bonus des environs ici',
  'Building.tip.needBuiltToUpgradeStar': 'Attends la fin du chantier',
  'Building.tip.needBuiltToUpgradeLevel': 'Attends la fin du chantier',

  'BuildingType.filter.all': 'Tous les types',
  'BuildingType.tip.title.1': 'Habitat',
  'BuildingType.tip.title.2': 'Récolte',
  'BuildingType.tip.title.3': 'Production',
  'BuildingType.tip.title.4': 'Commerce',
  'BuildingType.tip.title.5': 'Public',
  'BuildingType.tip.desc.1': 'Les tiens y trouvent un toit.\nConstruits : {0}',
  'BuildingType.tip.desc.2': 'Ils rapportent des matières premières.\nConstruits : {0}',
  'BuildingType.tip.desc.3': 'Ils changent les matériaux en produits.\nConstruits : {0}',
  'BuildingType.tip.desc.4': 'Ce sont eux qui rapportent le plus de développement.\nConstruits : {0}',
  'BuildingType.tip.desc.5': 'Ils rendent les tiens heureux.\nConstruits : {0}',

  'BagPage.title.building': 'Cartes bâtiment',
  'BagPage.title.material': 'Matériaux',
  'BagPage.title.item': 'Objets',
  'BagPage.tab.building': 'Cartes',
  'BagPage.tab.material': 'Matériaux',
  'BagPage.tab.item': 'Objets',
  'BagPage.tip.itemEmpty': 'Les coffres et les noyaux que tu trouves arrivent ici',
  'BagPage.btn.batchDismantle': 'Démonter',

  'BuildingCapacityView.title': 'Agrandir l’entrepôt',
  'BuildingCapacityView.desc': 'De la place pour plus de cartes bâtiment',
  'BuildingCapacityView.label.tip': '',
  'BuildingCapacityView.btn.upgrade': 'Agrandir',

  'BuildingDetailPage.btn.info': 'Infos',
  'BuildingDetailPage.btn.levelUp': 'Améliorer',
  'BuildingDetailPage.btn.starUp': 'Ajouter une étoile',
  'BuildingDetailPage.btn.destroy': 'Retirer',
  'BuildingDetailPage.btn.dismantle': 'Démonter',
  'BuildingDetailPage.btn.set': 'Ensemble',
  'BuildingDetailPage.btn.cyclopedia': 'Histoire',
  'BuildingDetailPage.btn.go': 'Allons-y',
  'BuildingDetailPage.label.max': 'MAX',
  'BuildingDetailPage.label.levelLimit': 'Niveau maximal',
  'BuildingDetailPage.label.unlockBuff': 'Nouvel effet',
  'BuildingDetailPage.label.autoSelect': 'Choisir pour moi',
  'BuildingDetailPage.label.noMatchMaterial': 'Aucune carte ne convient',
  'BuildingDetailPage.label.buff': 'Bonus',
  'BuildingDetailPage.tip.landBuff': 'Bonus de cette terre',
  'BuildingDetailPage.tip.populationDemand': 'Habitants requis',
  'BuildingDetailPage.tip.populationDemand.desc': 'Les habitants qu’il faut pour que ce bâtiment tourne bien.',
  'BuildingDetailPage.tip.unlockStarUpgrade': 'Les étoiles arrivent avec une étape plus tardive',

  'ItemDetailPage.title': 'Détails',
  'ItemDetailPage.btn.cardPreview': 'Aperçu',

  'BatchDismantlePage.title': 'Démonter des cartes',
  'BatchDismantlePage.desc':
    'Choisis les cartes à démonter. Appuie longtemps sur une carte pour voir ses détails. Une carte démontée est perdue pour de bon.',
  'BatchDismantlePage.tip.empty': 'Aucune carte à démonter',
  'BatchDismantlePage.btn.allClear': 'Effacer',
  'BatchDismantlePage.btn.allSelect': 'Tout choisir',
  'BatchDismantlePage.btn.batchDismantle': 'Démonter',
  'BatchDismantlePage.btn.advancedDismantle': 'Avec soin',
  'BatchDismantlePage.label.canGet': 'Tu reçois',
  'BatchDismantlePage.label.chanceGet': 'Avec un peu de chance',
  'BatchDismantlePage.tip.advanceEffect':
    "Pour des <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />gemmes, le démontage soigné les rapporte à coup sûr.",

  'BuildingDismantleView.title': 'Démonter la carte',
  'BuildingDismantleView.btn.dismantle': 'Démonter',
  'BuildingDismantleView.btn.advancedDismantle': 'Avec soin',
  'BuildingDismantleView.desc.1':
    "Une carte blanche devient de la <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />poussière de carte.",
  'BuildingDismantleView.desc.2':
    "Une carte verte devient de la <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />poussière de carte.",
  'BuildingDismantleView.desc.3':
    "Une carte bleue devient de la <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />poussière de carte. Chance d’obtenir un noyau de bâtiment : <color=#bbf778><outline color=#2c514f width=2>15%</outline></color>. Pour des <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />gemmes, tu l’as à coup sûr.",
  'BuildingDismantleView.desc.4':
    "Une carte violette devient de la <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />poussière de carte et un noyau de bâtiment. Chance d’en avoir plus : <color=#bbf778><outline color=#2c514f width=2>50%</outline></color>. Pour des <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />gemmes, tu les as à coup sûr.",
  'BuildingDismantleView.desc.5':
    "Une carte or devient de la <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />poussière de carte et un noyau doré. Chance d’en avoir un autre : <color=#bbf778><outline color=#2c514f width=2>50%</outline></color>. Pour des <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />gemmes, tu l’as à coup sûr.",
  'BuildingDismantleView.desc.6':
    "Une carte rouge devient de la <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />poussière de carte.",

  'Dismantle.confirm.title': 'Démonter',
  'Dismantle.confirm.desc': 'Ce qui est démonté est perdu pour de bon. Continuer ?',
  'Dismantle.tip.built': 'Retire d’abord ce bâtiment de la carte',
  'Dismantle.tip.locked': 'Déverrouille d’abord cette carte',

  'AdvanceDismantle.confirm.title': 'Démontage soigné',
  'AdvanceDismantle.confirm.desc':
    "Donner <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0} pour démonter avec tous les bonus ?",

  'DismantleQuality.name.1': 'Blanc',
  'DismantleQuality.name.2': 'Jusqu’au vert',
  'DismantleQuality.name.3': 'Jusqu’au bleu',
  'DismantleQuality.name.4': 'Jusqu’au violet',
  'DismantleQuality.name.5': 'Jusqu’à l’or',

  'GachaSettingView.title': 'Démontage auto',
  'GachaSettingView.desc':
    'Les nouvelles cartes jusqu’à cette qualité sont <color=#bbf778><outline color=#2c514f width=2>démontées aussitôt</outline></color>.',
  'GachaSettingView.tip.advanceEffect':
    "Le démontage auto Plus coûte <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />50 par tirage et rapporte toujours les noyaux en plus.",
  'GachaSettingView.label.advancedDismantle': 'Démontage auto Plus',
  'GachaSettingView.btn.confirm': 'Activer',

  'CardPackPage.btn.draw': 'Tirer',
  'CardPackPage.btn.close': 'Fermer',
  'CardPackPage.limitDesc.1': '',
  'CardPackPage.limitDesc.2': 'Expire dans : {0}',
  'CardPackPage.limitDesc.3': 'Tirages restants : {0}',
  'CardPackPage.label.gachaSetting': 'Démontage auto',
  'CardPackPage.tip.advancedDismantleCostNotEnough':
    "Il te faut <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0}, car le démontage auto Plus est actif",

  'CardPackResultView.label.dismantled': 'Démonté',
  'CardPackResultView.label.dismantleResult': 'Des cartes démontées',

  'CardPack.name.10000': 'Premiers pas',
  'CardPack.desc.10000': 'Ton premier tirage est offert.',
  'CardPack.name.10001': 'Paquet bâtiments',
  'CardPack.desc.10001': 'Des bâtiments de toutes sortes.',
  'CardPack.name.11001': 'Paquet concentration',
  'CardPack.desc.11001': 'Pour tous ceux qui posent le téléphone.',
  'CardPack.name.20001': 'Heure dorée',
  'CardPack.desc.20001': 'Habitat, commerce et public, pour peu de temps.',
  'CardPack.name.20002': 'Lune d’argent',
  'CardPack.desc.20002': 'Récolte et production, pour peu de temps.',
  'CardPack.name.20101': 'Fête des maisons',
  'CardPack.desc.20101': 'Habitat, pour peu de temps.',
  'CardPack.name.20102': 'Fête des récoltes',
  'CardPack.desc.20102': 'Récolte, pour peu de temps.',
  'CardPack.name.20103': 'Fête des artisans',
  'CardPack.desc.20103': 'Production, pour peu de temps.',
  'CardPack.name.20104': 'Fête du marché',
  'CardPack.desc.20104': 'Commerce, pour peu de temps.',
  'CardPack.name.20105': 'Fête du village',
  'CardPack.desc.20105': 'Bâtiments publics, pour peu de temps.',
  'CardPack.name.30000': 'Paquet de départ',
  'CardPack.desc.30000': 'Un bon début pour un jeune village.',
  'CardPack.name.30001': 'Beau paquet',
  'CardPack.desc.30001': 'Des cartes bleues ou mieux.',
  'CardPack.name.30002': 'Paquet de l’amitié',
  'CardPack.desc.30002': 'Des cartes bleues ou mieux.',
  'CardPack.name.30003': 'Grand paquet',
  'CardPack.desc.30003': 'Des cartes violettes ou mieux.',
  'CardPack.name.30004': 'Paquet du voisin',
  'CardPack.desc.30004': 'Un cadeau d’à côté.',
  'CardPack.name.30005': 'Paquet des fondateurs',
  'CardPack.desc.30005': 'Pour ceux qui recommencent.',
  'CardPack.name.30006': 'Paquet du village',
  'CardPack.desc.30006': 'Un cadeau des villageois.',
  'CardPack.name.30007': 'Paquet coup de main',
  'CardPack.desc.30007': 'Un cadeau des villageois.',
  'CardPack.name.30008': 'Paquet maison',
  'CardPack.desc.30008': 'Un nouveau toit pour les tiens.',
  'CardPack.name.30101': 'Belles maisons',
  'CardPack.desc.30101': 'Habitat, bleu ou mieux.',
  'CardPack.name.30102': 'Belles récoltes',
  'CardPack.desc.30102': 'Récolte, bleu ou mieux.',
  'CardPack.name.30103': 'Beaux ateliers',
  'CardPack.desc.30103': 'Production, bleu ou mieux.',
  'CardPack.name.30104': 'Belles boutiques',
  'CardPack.desc.30104': 'Commerce, bleu ou mieux.',
  'CardPack.name.30105': 'Beaux monuments',
  'CardPack.desc.30105': 'Public, bleu ou mieux.',
  'CardPack.name.30106': 'Grandes maisons',
  'CardPack.desc.30106': 'Habitat, violet ou mieux.',
  'CardPack.name.30107': 'Grandes récoltes',
  'CardPack.desc.30107': 'Récolte, violet ou mieux.',
  'CardPack.name.30108': 'Grands ateliers',
  'CardPack.desc.30108': 'Production, violet ou mieux.',
  'CardPack.name.30109': 'Grandes boutiques',
  'CardPack.desc.30109': 'Commerce, violet ou mieux.',
  'CardPack.name.30110': 'Grands monuments',
  'CardPack.desc.30110': 'Public, violet ou mieux.',

  'CardPackPreviewPage.title': 'Aperçu',
  // The chances equal the weights in the design tables.
  'CardPackPreviewPage.desc.10000':
    '<color=#ffffff><outline color=#66616d width=2>Blanc</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Vert</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 0,5%\nUne étape plus tardive enrichit ce paquet : 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.10001':
    '<color=#ffffff><outline color=#66616d width=2>Blanc</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Vert</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 0,5%\nUne étape plus tardive enrichit ce paquet : 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.11001':
    '<color=#ffffff><outline color=#66616d width=2>Blanc</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Vert</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 0,5%\nUne étape plus tardive enrichit ce paquet : 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.20001':
    'Habitat, commerce et bâtiments publics.\n<color=#ffffff><outline color=#51924a width=2>Vert</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 5%',
  'CardPackPreviewPage.desc.20002':
    'Récolte et production.\n<color=#ffffff><outline color=#51924a width=2>Vert</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 5%',
  'CardPackPreviewPage.desc.20101':
    'Habitat seulement.\n<color=#ffffff><outline color=#51924a width=2>Vert</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 5%',
  'CardPackPreviewPage.desc.20102':
    'Récolte seulement.\n<color=#ffffff><outline color=#51924a width=2>Vert</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 5%',
  'CardPackPreviewPage.desc.20103':
    'Production seulement.\n<color=#ffffff><outline color=#51924a width=2>Vert</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 5%',
  'CardPackPreviewPage.desc.20104':
    'Commerce seulement.\n<color=#ffffff><outline color=#51924a width=2>Vert</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 5%',
  'CardPackPreviewPage.desc.20105':
    'Bâtiments publics seulement.\n<color=#ffffff><outline color=#51924a width=2>Vert</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 5%',
  'CardPackPreviewPage.desc.30000':
    '<color=#ffffff><outline color=#51924a width=2>Vert</outline></color> 55%, <color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 35%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 9%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 1%',
  'CardPackPreviewPage.desc.30001':
    '<color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 7%',
  'CardPackPreviewPage.desc.30002':
    '<color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 7%',
  'CardPackPreviewPage.desc.30003':
    '<color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 20%',
  'CardPackPreviewPage.desc.30004':
    '<color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 7%',
  'CardPackPreviewPage.desc.30005':
    '<color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 20%',
  'CardPackPreviewPage.desc.30006':
    '<color=#ffffff><outline color=#66616d width=2>Blanc</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Vert</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30007':
    '<color=#ffffff><outline color=#66616d width=2>Blanc</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Vert</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30008':
    'Habitat seulement.\n<color=#ffffff><outline color=#66616d width=2>Blanc</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Vert</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30101':
    'Habitat seulement.\n<color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 7%',
  'CardPackPreviewPage.desc.30102':
    'Récolte seulement.\n<color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 7%',
  'CardPackPreviewPage.desc.30103':
    'Production seulement.\n<color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 7%',
  'CardPackPreviewPage.desc.30104':
    'Commerce seulement.\n<color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 7%',
  'CardPackPreviewPage.desc.30105':
    'Bâtiments publics seulement.\n<color=#ffffff><outline color=#207da8 width=2>Bleu</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 7%',
  'CardPackPreviewPage.desc.30106':
    'Habitat seulement.\n<color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 20%',
  'CardPackPreviewPage.desc.30107':
    'Récolte seulement.\n<color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 20%',
  'CardPackPreviewPage.desc.30108':
    'Production seulement.\n<color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 20%',
  'CardPackPreviewPage.desc.30109':
    'Commerce seulement.\n<color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 20%',
  'CardPackPreviewPage.desc.30110':
    'Bâtiments publics seulement.\n<color=#ffffff><outline color=#a03dc0 width=2>Violet</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Or</outline></color> 20%',

  'CardChest.name.121001': 'Trésor violet',
  'CardChest.name.121002': 'Trésor doré',
  'CardChest.name.122001': 'Choix violet',
  'CardChest.name.122002': 'Choix doré',
  'CardChest.desc.121000': 'Toutes ces cartes sont à toi.',
  'CardChest.desc.122001': 'Choisis la carte qui te plaît le plus.',

  'CardChestDetail.label.limit': 'À choisir : {0}',
  'CardChestDetail.btn.claim': 'Récupérer',
  'CardChestDetail.tip.claimSuccess': 'Récupéré',
};
