/** Building cards: storage, details, stars, packs, chests, dismantling. */
export default {
  'Building.type.name.1': 'Residential',
  'Building.type.name.2': 'Gathering',
  'Building.type.name.3': 'Production',
  'Building.type.name.4': 'Business',
  'Building.type.name.5': 'Public',
  'Building.type.name.6': 'Wonder',
  'Building.type.name.7': 'Town Hall',
  'Building.Sort.default': 'Usual order',
  'Building.Sort.development': 'Development',
  'Building.Sort.population': 'Population',
  'Building.Sort.populationLimit': 'Housing',
  'Building.Sort.happiness': 'Happiness',
  'Building.label.isBuilt': 'Built',
  'Building.label.inBuild': 'Building',
  'Building.label.preBuild': 'Next',
  'Building.label.noEnvBuff': 'No surrounding bonus',
  'Building.upgrade.max': 'MAX',
  'Building.upgrade.condition.1': 'Needs <color=#b5f2a9>{0}</color> of the <color=#b5f2a9>same card</color>',
  'Building.upgrade.condition.2': 'Needs <color=#b5f2a9>{0}</color> of the <color=#b5f2a9>same quality</color>',
  'Building.upgrade.condition.3':
    'Needs <color=#b5f2a9>{0}</color> of the <color=#b5f2a9>same or a lower quality</color>',
  // Names of buildings follow.
  'Building.set.condition': 'Build these together:',
  'Building.tip.isBuilt': 'This card stands on the map',
  'Building.tip.levelMax': 'Highest level reached. More stars raise the limit',
  'Building.tip.starLevelMax': 'This card has all its stars',
  'Building.tip.bagFull': 'Storage is full',
  'Building.tip.bagEmpty': 'No cards left to build. Draw some new ones!',
  'Building.tip.bagUpgradeMax': 'Your storage is as large as it gets',
  'Building.tip.locked': 'Locked',
  'Building.tip.unlocked': 'Unlocked',
  'Building.tip.operationDisable': '',
  'Building.tips.operationDisable': 'Not possible right now',
  'Building.tip.starHint': 'Stars unlock effects and raise the highest level',
  'Building.tip.starAttributeLocked': 'Give this card more stars to unlock this effect',
  'Building.tip.starUnlockNeedLevel': 'Opens at level {0}',
  'Building.tip.noEnvBuff': 'No surrounding bonus here',
  'Building.tip.needBuiltToUpgradeStar': 'Wait until this building is finished',
  'Building.tip.needBuiltToUpgradeLevel': 'Wait until this building is finished',

  'BuildingType.filter.all': 'All types',
  'BuildingType.tip.title.1': 'Residential',
  'BuildingType.tip.title.2': 'Gathering',
  'BuildingType.tip.title.3': 'Production',
  'BuildingType.tip.title.4': 'Business',
  'BuildingType.tip.title.5': 'Public',
  'BuildingType.tip.desc.1': 'Homes give your people room.\nBuilt: {0}',
  'BuildingType.tip.desc.2': 'They bring in raw materials.\nBuilt: {0}',
  'BuildingType.tip.desc.3': 'They turn materials into products.\nBuilt: {0}',
  'BuildingType.tip.desc.4': 'They earn the most development.\nBuilt: {0}',
  'BuildingType.tip.desc.5': 'They make your people happy.\nBuilt: {0}',

  'BagPage.title.building': 'Building Cards',
  'BagPage.title.material': 'Materials',
  'BagPage.title.item': 'Items',
  'BagPage.tab.building': 'Cards',
  'BagPage.tab.material': 'Materials',
  'BagPage.tab.item': 'Items',
  'BagPage.tip.itemEmpty': 'Chests and building cores that you find will lie here',
  'BagPage.btn.batchDismantle': 'Dismantle',

  'BuildingCapacityView.title': 'More Storage',
  'BuildingCapacityView.desc': 'Room for more building cards',
  'BuildingCapacityView.label.tip': '',
  'BuildingCapacityView.btn.upgrade': 'Expand',

  'BuildingDetailPage.btn.info': 'About',
  'BuildingDetailPage.btn.levelUp': 'Level Up',
  'BuildingDetailPage.btn.starUp': 'Star Up',
  'BuildingDetailPage.btn.destroy': 'Remove',
  'BuildingDetailPage.btn.dismantle': 'Dismantle',
  'BuildingDetailPage.btn.set': 'Set',
  'BuildingDetailPage.btn.cyclopedia': 'Story',
  'BuildingDetailPage.btn.go': 'Go',
  'BuildingDetailPage.label.max': 'MAX',
  'BuildingDetailPage.label.levelLimit': 'Highest level',
  'BuildingDetailPage.label.unlockBuff': 'New effect',
  'BuildingDetailPage.label.autoSelect': 'Choose for Me',
  'BuildingDetailPage.label.noMatchMaterial': 'No matching cards',
  'BuildingDetailPage.label.buff': 'Bonuses',
  'BuildingDetailPage.tip.landBuff': 'Bonus of This Land',
  'BuildingDetailPage.tip.populationDemand': 'People Needed',
  'BuildingDetailPage.tip.populationDemand.desc': 'This building needs so many people to run well.',
  'BuildingDetailPage.tip.unlockStarUpgrade': 'A later milestone opens stars',

  'ItemDetailPage.title': 'Details',
  'ItemDetailPage.btn.cardPreview': 'Preview',

  'BatchDismantlePage.title': 'Dismantle Cards',
  'BatchDismantlePage.desc':
    'Choose the cards to dismantle. Hold a card to see its details. Dismantled cards are gone for good.',
  'BatchDismantlePage.tip.empty': 'No cards to dismantle',
  'BatchDismantlePage.btn.allClear': 'Clear',
  'BatchDismantlePage.btn.allSelect': 'Select All',
  'BatchDismantlePage.btn.batchDismantle': 'Dismantle',
  'BatchDismantlePage.btn.advancedDismantle': 'Advanced',
  'BatchDismantlePage.label.canGet': 'You receive',
  'BatchDismantlePage.label.chanceGet': 'With some luck',
  'BatchDismantlePage.tip.advanceEffect':
    "For <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />gems, the advanced dismantle always brings these.",

  'BuildingDismantleView.title': 'Dismantle Card',
  'BuildingDismantleView.btn.dismantle': 'Dismantle',
  'BuildingDismantleView.btn.advancedDismantle': 'Advanced',
  'BuildingDismantleView.desc.1':
    "A white card turns into <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />card dust.",
  'BuildingDismantleView.desc.2':
    "A green card turns into <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />card dust.",
  'BuildingDismantleView.desc.3':
    "A blue card turns into <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />card dust. Chance of a building core: <color=#bbf778><outline color=#2c514f width=2>15%</outline></color>. For <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />gems, you surely get it.",
  'BuildingDismantleView.desc.4':
    "A purple card turns into <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />card dust and a building core. Chance of more cores: <color=#bbf778><outline color=#2c514f width=2>50%</outline></color>. For <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />gems, you surely get them.",
  'BuildingDismantleView.desc.5':
    "A gold card turns into <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />card dust and a golden core. Chance of another one: <color=#bbf778><outline color=#2c514f width=2>50%</outline></color>. For <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />gems, you surely get it.",
  'BuildingDismantleView.desc.6':
    "A red card turns into <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />card dust.",

  'Dismantle.confirm.title': 'Dismantle',
  'Dismantle.confirm.desc': 'What is dismantled is gone for good. Go on?',
  'Dismantle.tip.built': 'Remove this building from the map first',
  'Dismantle.tip.locked': 'Unlock this card first',

  'AdvanceDismantle.confirm.title': 'Advanced Dismantle',
  'AdvanceDismantle.confirm.desc':
    "Spend <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0} to dismantle with all extra rewards?",

  'DismantleQuality.name.1': 'White',
  'DismantleQuality.name.2': 'Up to green',
  'DismantleQuality.name.3': 'Up to blue',
  'DismantleQuality.name.4': 'Up to purple',
  'DismantleQuality.name.5': 'Up to gold',

  'GachaSettingView.title': 'Auto-Dismantle',
  'GachaSettingView.desc':
    'New cards up to this quality are <color=#bbf778><outline color=#2c514f width=2>dismantled at once</outline></color>.',
  'GachaSettingView.tip.advanceEffect':
    "Auto-Dismantle Plus spends <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />50 a draw and always brings the extra cores.",
  'GachaSettingView.label.advancedDismantle': 'Auto-Dismantle Plus',
  'GachaSettingView.btn.confirm': 'Turn On',

  'CardPackPage.btn.draw': 'Draw',
  'CardPackPage.btn.close': 'Close',
  'CardPackPage.limitDesc.1': '',
  'CardPackPage.limitDesc.2': 'Expire in: {0}',
  'CardPackPage.limitDesc.3': 'Draws left: {0}',
  'CardPackPage.label.gachaSetting': 'Auto-dismantle',
  'CardPackPage.tip.advancedDismantleCostNotEnough':
    "You need <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0}, as Auto-Dismantle Plus is on",

  'CardPackResultView.label.dismantled': 'Dismantled',
  'CardPackResultView.label.dismantleResult': 'From dismantled cards',

  'CardPack.name.10000': 'First Steps',
  'CardPack.desc.10000': 'Your first draw is free.',
  'CardPack.name.10001': 'Building Pack',
  'CardPack.desc.10001': 'Buildings of all kinds.',
  'CardPack.name.11001': 'Focus Pack',
  'CardPack.desc.11001': 'For all who put the phone down.',
  'CardPack.name.20001': 'Golden Hour',
  'CardPack.desc.20001': 'Homes, business and public buildings, for a short time.',
  'CardPack.name.20002': 'Silver Moon',
  'CardPack.desc.20002': 'Gathering and production, for a short time.',
  'CardPack.name.20101': 'Home Festival',
  'CardPack.desc.20101': 'Homes, for a short time.',
  'CardPack.name.20102': 'Harvest Festival',
  'CardPack.desc.20102': 'Gathering, for a short time.',
  'CardPack.name.20103': 'Craft Festival',
  'CardPack.desc.20103': 'Production, for a short time.',
  'CardPack.name.20104': 'Market Festival',
  'CardPack.desc.20104': 'Business, for a short time.',
  'CardPack.name.20105': 'Town Festival',
  'CardPack.desc.20105': 'Public buildings, for a short time.',
  'CardPack.name.30000': 'Starter Pack',
  'CardPack.desc.30000': 'A good start for a young town.',
  'CardPack.name.30001': 'Fine Pack',
  'CardPack.desc.30001': 'Blue cards or better.',
  'CardPack.name.30002': 'Friendship Pack',
  'CardPack.desc.30002': 'Blue cards or better.',
  'CardPack.name.30003': 'Grand Pack',
  'CardPack.desc.30003': 'Purple cards or better.',
  'CardPack.name.30004': 'Neighbour’s Pack',
  'CardPack.desc.30004': 'A gift from next door.',
  'CardPack.name.30005': 'Founder’s Pack',
  'CardPack.desc.30005': 'For those who begin again.',
  'CardPack.name.30006': 'Village Pack',
  'CardPack.desc.30006': 'A present from the villagers.',
  'CardPack.name.30007': 'Helper’s Pack',
  'CardPack.desc.30007': 'A present from the villagers.',
  'CardPack.name.30008': 'Home Pack',
  'CardPack.desc.30008': 'A new home for your people.',
  'CardPack.name.30101': 'Fine Homes',
  'CardPack.desc.30101': 'Homes, blue or better.',
  'CardPack.name.30102': 'Fine Gathering',
  'CardPack.desc.30102': 'Gathering, blue or better.',
  'CardPack.name.30103': 'Fine Workshops',
  'CardPack.desc.30103': 'Production, blue or better.',
  'CardPack.name.30104': 'Fine Shops',
  'CardPack.desc.30104': 'Business, blue or better.',
  'CardPack.name.30105': 'Fine Landmarks',
  'CardPack.desc.30105': 'Public, blue or better.',
  'CardPack.name.30106': 'Grand Homes',
  'CardPack.desc.30106': 'Homes, purple or better.',
  'CardPack.name.30107': 'Grand Gathering',
  'CardPack.desc.30107': 'Gathering, purple or better.',
  'CardPack.name.30108': 'Grand Workshops',
  'CardPack.desc.30108': 'Production, purple or better.',
  'CardPack.name.30109': 'Grand Shops',
  'CardPack.desc.30109': 'Business, purple or better.',
  'CardPack.name.30110': 'Grand Landmarks',
  'CardPack.desc.30110': 'Public, purple or better.',

  'CardPackPreviewPage.title': 'Preview',
  // The chances equal the weights in the design tables.
  'CardPackPreviewPage.desc.10000':
    '<color=#ffffff><outline color=#66616d width=2>White</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Green</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 4.5%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 0.5%\nA later milestone makes this pack richer: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.10001':
    '<color=#ffffff><outline color=#66616d width=2>White</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Green</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 4.5%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 0.5%\nA later milestone makes this pack richer: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.11001':
    '<color=#ffffff><outline color=#66616d width=2>White</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Green</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 4.5%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 0.5%\nA later milestone makes this pack richer: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.20001':
    'Homes, business and public buildings.\n<color=#ffffff><outline color=#51924a width=2>Green</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 5%',
  'CardPackPreviewPage.desc.20002':
    'Gathering and production.\n<color=#ffffff><outline color=#51924a width=2>Green</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 5%',
  'CardPackPreviewPage.desc.20101':
    'Only homes.\n<color=#ffffff><outline color=#51924a width=2>Green</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 5%',
  'CardPackPreviewPage.desc.20102':
    'Only gathering.\n<color=#ffffff><outline color=#51924a width=2>Green</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 5%',
  'CardPackPreviewPage.desc.20103':
    'Only production.\n<color=#ffffff><outline color=#51924a width=2>Green</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 5%',
  'CardPackPreviewPage.desc.20104':
    'Only business.\n<color=#ffffff><outline color=#51924a width=2>Green</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 5%',
  'CardPackPreviewPage.desc.20105':
    'Only public buildings.\n<color=#ffffff><outline color=#51924a width=2>Green</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 5%',
  'CardPackPreviewPage.desc.30000':
    '<color=#ffffff><outline color=#51924a width=2>Green</outline></color> 55%, <color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 35%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 9%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 1%',
  'CardPackPreviewPage.desc.30001':
    '<color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 7%',
  'CardPackPreviewPage.desc.30002':
    '<color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 7%',
  'CardPackPreviewPage.desc.30003':
    '<color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 20%',
  'CardPackPreviewPage.desc.30004':
    '<color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 7%',
  'CardPackPreviewPage.desc.30005':
    '<color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 20%',
  'CardPackPreviewPage.desc.30006':
    '<color=#ffffff><outline color=#66616d width=2>White</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Green</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 4.5%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 0.5%',
  'CardPackPreviewPage.desc.30007':
    '<color=#ffffff><outline color=#66616d width=2>White</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Green</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 4.5%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 0.5%',
  'CardPackPreviewPage.desc.30008':
    'Only homes.\n<color=#ffffff><outline color=#66616d width=2>White</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Green</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 4.5%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 0.5%',
  'CardPackPreviewPage.desc.30101':
    'Only homes.\n<color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 7%',
  'CardPackPreviewPage.desc.30102':
    'Only gathering.\n<color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 7%',
  'CardPackPreviewPage.desc.30103':
    'Only production.\n<color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 7%',
  'CardPackPreviewPage.desc.30104':
    'Only business.\n<color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 7%',
  'CardPackPreviewPage.desc.30105':
    'Only public buildings.\n<color=#ffffff><outline color=#207da8 width=2>Blue</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 7%',
  'CardPackPreviewPage.desc.30106':
    'Only homes.\n<color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 20%',
  'CardPackPreviewPage.desc.30107':
    'Only gathering.\n<color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 20%',
  'CardPackPreviewPage.desc.30108':
    'Only production.\n<color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 20%',
  'CardPackPreviewPage.desc.30109':
    'Only business.\n<color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 20%',
  'CardPackPreviewPage.desc.30110':
    'Only public buildings.\n<color=#ffffff><outline color=#a03dc0 width=2>Purple</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Gold</outline></color> 20%',

  'CardChest.name.121001': 'Purple Treasure',
  'CardChest.name.121002': 'Golden Treasure',
  'CardChest.name.122001': 'Purple Choice',
  'CardChest.name.122002': 'Golden Choice',
  'CardChest.desc.121000': 'All of these cards are yours.',
  'CardChest.desc.122001': 'Choose the card you like best.',

  'CardChestDetail.label.limit': 'Choose: {0}',
  'CardChestDetail.btn.claim': 'Claim',
  'CardChestDetail.tip.claimSuccess': 'Claimed',
};
