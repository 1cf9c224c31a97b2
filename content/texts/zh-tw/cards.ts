/** Building cards: storage, details, stars, packs, chests, dismantling. */
export default {
  'Building.type.name.1': '居住',
  'Building.type.name.2': '採集',
  'Building.type.name.3': '生產',
  'Building.type.name.4': '商業',
  'Building.type.name.5': '公共',
  'Building.type.name.6': '奇觀',
  'Building.type.name.7': '市政廳',
  'Building.Sort.default': '預設排序',
  'Building.Sort.development': '發展',
  'Building.Sort.population': '人口',
  'Building.Sort.populationLimit': '人口上限',
  'Building.Sort.happiness': '幸福度',
  'Building.label.isBuilt': '已建成',
  'Building.label.inBuild': '建造中',
  'Building.label.preBuild': '下一個',
  'Building.label.noEnvBuff': '無環境加成',
  'Building.upgrade.max': 'MAX',
  'Building.upgrade.condition.1': '需要<color=#b5f2a9>{0}</color>張<color=#b5f2a9>相同卡牌</color>',
  'Building.upgrade.condition.2': '需要<color=#b5f2a9>{0}</color>張<color=#b5f2a9>同品質卡牌</color>',
  'Building.upgrade.condition.3': '需要<color=#b5f2a9>{0}</color>張<color=#b5f2a9>同品質或更低品質卡牌</color>',
  // Names of buildings follow.
  'Building.set.condition': '一起建造以下建築：',
  'Building.tip.isBuilt': '這張卡牌已經建在地圖上',
  'Building.tip.levelMax': '已達最高等級，升星可提高上限',
  'Building.tip.starLevelMax': '這張卡牌已經滿星',
  'Building.tip.bagFull': '倉庫已滿',
  'Building.tip.bagEmpty': '沒有可建造的卡牌了，去抽幾張新的吧！',
  'Building.tip.bagUpgradeMax': '倉庫已經擴到最大',
  'Building.tip.locked': '已鎖定',
  'Building.tip.unlocked': '已解鎖',
  'Building.tip.operationDisable': '',
  'Building.tips.operationDisable': '現在還不行',
  'Building.tip.starHint': '升星可解鎖效果，並提高等級上限',
  'Building.tip.starAttributeLocked': '繼續給這張卡牌升星，即可解鎖此效果',
  'Building.tip.starUnlockNeedLevel': '{0}級開放',
  'Building.tip.noEnvBuff': '這裡沒有環境加成',
  'Building.tip.needBuiltToUpgradeStar': '請等這座建築完工',
  'Building.tip.needBuiltToUpgradeLevel': '請等這座建築完工',

  'BuildingType.filter.all': '全部類型',
  'BuildingType.tip.title.1': '居住',
  'BuildingType.tip.title.2': '採集',
  'BuildingType.tip.title.3': '生產',
  'BuildingType.tip.title.4': '商業',
  'BuildingType.tip.title.5': '公共',
  'BuildingType.tip.desc.1': '住宅讓大家有地方住。\n已建：{0}',
  'BuildingType.tip.desc.2': '負責採回原材料。\n已建：{0}',
  'BuildingType.tip.desc.3': '把材料加工成產品。\n已建：{0}',
  'BuildingType.tip.desc.4': '帶來最多的發展。\n已建：{0}',
  'BuildingType.tip.desc.5': '讓大家過得開心。\n已建：{0}',

  'BagPage.title.building': '建築卡',
  'BagPage.title.material': '材料',
  'BagPage.title.item': '道具',
  'BagPage.tab.building': '卡牌',
  'BagPage.tab.material': '材料',
  'BagPage.tab.item': '道具',
  'BagPage.btn.batchDismantle': '分解',
  'BagPage.tip.itemEmpty': '你找到的寶箱和建築核心會放在這裡',

  'BuildingCapacityView.title': '倉庫擴充',
  'BuildingCapacityView.desc': '放得下更多建築卡',
  'BuildingCapacityView.label.tip': '',
  'BuildingCapacityView.btn.upgrade': '擴充',

  'BuildingDetailPage.btn.info': '介紹',
  'BuildingDetailPage.btn.levelUp': '升級',
  'BuildingDetailPage.btn.starUp': '升星',
  'BuildingDetailPage.btn.destroy': '移除',
  'BuildingDetailPage.btn.dismantle': '分解',
  'BuildingDetailPage.btn.set': '組合',
  'BuildingDetailPage.btn.cyclopedia': '故事',
  'BuildingDetailPage.btn.go': '前往',
  'BuildingDetailPage.label.max': 'MAX',
  'BuildingDetailPage.label.levelLimit': '等級上限',
  'BuildingDetailPage.label.unlockBuff': '新效果',
  'BuildingDetailPage.label.autoSelect': '幫我選',
  'BuildingDetailPage.label.noMatchMaterial': '沒有合適的卡牌',
  'BuildingDetailPage.label.buff': '加成',
  'BuildingDetailPage.tip.landBuff': '這塊土地的加成',
  'BuildingDetailPage.tip.populationDemand': '所需人口',
  'BuildingDetailPage.tip.populationDemand.desc': '這座建築正常運轉需要的人數。',
  'BuildingDetailPage.tip.unlockStarUpgrade': '達到之後的里程碑，即可解鎖升星',

  'ItemDetailPage.title': '詳情',
  'ItemDetailPage.btn.cardPreview': '預覽',

  'BatchDismantlePage.title': '分解卡牌',
  'BatchDismantlePage.desc': '選擇要分解的卡牌，長按可查看詳情。分解後的卡牌無法找回。',
  'BatchDismantlePage.tip.empty': '沒有可分解的卡牌',
  'BatchDismantlePage.btn.allClear': '清空',
  'BatchDismantlePage.btn.allSelect': '全選',
  'BatchDismantlePage.btn.batchDismantle': '分解',
  'BatchDismantlePage.btn.advancedDismantle': '進階分解',
  'BatchDismantlePage.label.canGet': '你將獲得',
  'BatchDismantlePage.label.chanceGet': '運氣好的話',
  'BatchDismantlePage.tip.advanceEffect':
    "花費<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />寶石進行進階分解，必定獲得這些。",

  'BuildingDismantleView.title': '分解卡牌',
  'BuildingDismantleView.btn.dismantle': '分解',
  'BuildingDismantleView.btn.advancedDismantle': '進階分解',
  'BuildingDismantleView.desc.1': "白色卡牌可分解成<img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />卡牌粉塵。",
  'BuildingDismantleView.desc.2': "綠色卡牌可分解成<img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />卡牌粉塵。",
  'BuildingDismantleView.desc.3':
    "藍色卡牌可分解成<img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />卡牌粉塵。獲得建築核心的機率：<color=#bbf778><outline color=#2c514f width=2>15%</outline></color>。花費<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />寶石則必定獲得。",
  'BuildingDismantleView.desc.4':
    "紫色卡牌可分解成<img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />卡牌粉塵和一個建築核心。獲得更多核心的機率：<color=#bbf778><outline color=#2c514f width=2>50%</outline></color>。花費<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />寶石則必定獲得。",
  'BuildingDismantleView.desc.5':
    "金色卡牌可分解成<img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />卡牌粉塵和一個金色核心。再得一個的機率：<color=#bbf778><outline color=#2c514f width=2>50%</outline></color>。花費<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />寶石則必定獲得。",
  'BuildingDismantleView.desc.6': "紅色卡牌可分解成<img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />卡牌粉塵。",

  'Dismantle.confirm.title': '分解卡牌',
  'Dismantle.confirm.desc': '分解後的卡牌無法找回，要繼續嗎？',
  'Dismantle.tip.built': '請先從地圖上移除這座建築',
  'Dismantle.tip.locked': '請先解鎖這張卡牌',

  'AdvanceDismantle.confirm.title': '進階分解',
  'AdvanceDismantle.confirm.desc':
    "花費<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0}進行分解，並獲得全部額外獎勵？",

  'DismantleQuality.name.1': '白色',
  'DismantleQuality.name.2': '綠色及以下',
  'DismantleQuality.name.3': '藍色及以下',
  'DismantleQuality.name.4': '紫色及以下',
  'DismantleQuality.name.5': '金色及以下',

  'GachaSettingView.title': '自動分解',
  'GachaSettingView.desc':
    '抽到該品質及以下的新卡牌時，<color=#bbf778><outline color=#2c514f width=2>立即分解</outline></color>。',
  'GachaSettingView.tip.advanceEffect':
    "進階自動分解每次抽取花費<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />50，必定獲得額外核心。",
  'GachaSettingView.label.advancedDismantle': '進階自動分解',
  'GachaSettingView.btn.confirm': '開啟',

  'CardPackPage.btn.draw': '抽取',
  'CardPackPage.btn.close': '關閉',
  'CardPackPage.limitDesc.1': '',
  'CardPackPage.limitDesc.2': '剩餘時間：{0}',
  'CardPackPage.limitDesc.3': '剩餘抽取：{0}',
  'CardPackPage.label.gachaSetting': '自動分解',
  'CardPackPage.tip.advancedDismantleCostNotEnough':
    "已開啟進階自動分解，需要<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0}",

  'CardPackResultView.label.dismantled': '已分解',
  'CardPackResultView.label.dismantleResult': '分解卡牌所得',

  'CardPack.name.10000': '第一步',
  'CardPack.desc.10000': '第一次抽取免費。',
  'CardPack.name.10001': '建築卡包',
  'CardPack.desc.10001': '各種建築都有。',
  'CardPack.name.11001': '專注卡包',
  'CardPack.desc.11001': '送給每個放下手機的人。',
  'CardPack.name.20001': '黃金時刻',
  'CardPack.desc.20001': '限時：居住、商業和公共建築。',
  'CardPack.name.20002': '銀色月光',
  'CardPack.desc.20002': '限時：採集和生產建築。',
  'CardPack.name.20101': '家園節',
  'CardPack.desc.20101': '限時：居住建築。',
  'CardPack.name.20102': '豐收節',
  'CardPack.desc.20102': '限時：採集建築。',
  'CardPack.name.20103': '工藝節',
  'CardPack.desc.20103': '限時：生產建築。',
  'CardPack.name.20104': '市集節',
  'CardPack.desc.20104': '限時：商業建築。',
  'CardPack.name.20105': '城鎮節',
  'CardPack.desc.20105': '限時：公共建築。',
  'CardPack.name.30000': '新手卡包',
  'CardPack.desc.30000': '給年輕的城鎮開個好頭。',
  'CardPack.name.30001': '精良卡包',
  'CardPack.desc.30001': '藍色或更好的卡牌。',
  'CardPack.name.30002': '友誼卡包',
  'CardPack.desc.30002': '藍色或更好的卡牌。',
  'CardPack.name.30003': '豪華卡包',
  'CardPack.desc.30003': '紫色或更好的卡牌。',
  'CardPack.name.30004': '鄰居卡包',
  'CardPack.desc.30004': '隔壁送來的禮物。',
  'CardPack.name.30005': '開拓者卡包',
  'CardPack.desc.30005': '送給重新出發的人。',
  'CardPack.name.30006': '村莊卡包',
  'CardPack.desc.30006': '村民送的禮物。',
  'CardPack.name.30007': '幫手卡包',
  'CardPack.desc.30007': '村民送的禮物。',
  'CardPack.name.30008': '家園卡包',
  'CardPack.desc.30008': '給大家一個新家。',
  'CardPack.name.30101': '精良居住卡包',
  'CardPack.desc.30101': '居住建築，藍色或更好。',
  'CardPack.name.30102': '精良採集卡包',
  'CardPack.desc.30102': '採集建築，藍色或更好。',
  'CardPack.name.30103': '精良生產卡包',
  'CardPack.desc.30103': '生產建築，藍色或更好。',
  'CardPack.name.30104': '精良商業卡包',
  'CardPack.desc.30104': '商業建築，藍色或更好。',
  'CardPack.name.30105': '精良公共卡包',
  'CardPack.desc.30105': '公共建築，藍色或更好。',
  'CardPack.name.30106': '豪華居住卡包',
  'CardPack.desc.30106': '居住建築，紫色或更好。',
  'CardPack.name.30107': '豪華採集卡包',
  'CardPack.desc.30107': '採集建築，紫色或更好。',
  'CardPack.name.30108': '豪華生產卡包',
  'CardPack.desc.30108': '生產建築，紫色或更好。',
  'CardPack.name.30109': '豪華商業卡包',
  'CardPack.desc.30109': '商業建築，紫色或更好。',
  'CardPack.name.30110': '豪華公共卡包',
  'CardPack.desc.30110': '公共建築，紫色或更好。',

  'CardPackPreviewPage.title': '預覽',
  // The chances equal the weights in the design tables.
  'CardPackPreviewPage.desc.10000':
    '<color=#ffffff><outline color=#66616d width=2>白色</outline></color>50%，<color=#ffffff><outline color=#51924a width=2>綠色</outline></color>30%，<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>15%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>4.5%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>0.5%\n達到之後的里程碑，機率會更好：30%、32%、25%、10%、3%',
  'CardPackPreviewPage.desc.10001':
    '<color=#ffffff><outline color=#66616d width=2>白色</outline></color>50%，<color=#ffffff><outline color=#51924a width=2>綠色</outline></color>30%，<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>15%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>4.5%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>0.5%\n達到之後的里程碑，機率會更好：30%、32%、25%、10%、3%',
  'CardPackPreviewPage.desc.11001':
    '<color=#ffffff><outline color=#66616d width=2>白色</outline></color>50%，<color=#ffffff><outline color=#51924a width=2>綠色</outline></color>30%，<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>15%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>4.5%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>0.5%\n達到之後的里程碑，機率會更好：30%、32%、25%、10%、3%',
  'CardPackPreviewPage.desc.20001':
    '居住、商業和公共建築。\n<color=#ffffff><outline color=#51924a width=2>綠色</outline></color>35%，<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>40%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>20%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>5%',
  'CardPackPreviewPage.desc.20002':
    '採集和生產建築。\n<color=#ffffff><outline color=#51924a width=2>綠色</outline></color>35%，<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>40%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>20%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>5%',
  'CardPackPreviewPage.desc.20101':
    '僅居住建築。\n<color=#ffffff><outline color=#51924a width=2>綠色</outline></color>35%，<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>40%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>20%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>5%',
  'CardPackPreviewPage.desc.20102':
    '僅採集建築。\n<color=#ffffff><outline color=#51924a width=2>綠色</outline></color>35%，<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>40%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>20%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>5%',
  'CardPackPreviewPage.desc.20103':
    '僅生產建築。\n<color=#ffffff><outline color=#51924a width=2>綠色</outline></color>35%，<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>40%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>20%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>5%',
  'CardPackPreviewPage.desc.20104':
    '僅商業建築。\n<color=#ffffff><outline color=#51924a width=2>綠色</outline></color>35%，<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>40%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>20%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>5%',
  'CardPackPreviewPage.desc.20105':
    '僅公共建築。\n<color=#ffffff><outline color=#51924a width=2>綠色</outline></color>35%，<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>40%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>20%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>5%',
  'CardPackPreviewPage.desc.30000':
    '<color=#ffffff><outline color=#51924a width=2>綠色</outline></color>55%，<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>35%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>9%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>1%',
  'CardPackPreviewPage.desc.30001':
    '<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>65%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>28%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>7%',
  'CardPackPreviewPage.desc.30002':
    '<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>65%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>28%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>7%',
  'CardPackPreviewPage.desc.30003':
    '<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>80%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>20%',
  'CardPackPreviewPage.desc.30004':
    '<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>65%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>28%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>7%',
  'CardPackPreviewPage.desc.30005':
    '<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>80%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>20%',
  'CardPackPreviewPage.desc.30006':
    '<color=#ffffff><outline color=#66616d width=2>白色</outline></color>50%，<color=#ffffff><outline color=#51924a width=2>綠色</outline></color>30%，<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>15%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>4.5%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>0.5%',
  'CardPackPreviewPage.desc.30007':
    '<color=#ffffff><outline color=#66616d width=2>白色</outline></color>50%，<color=#ffffff><outline color=#51924a width=2>綠色</outline></color>30%，<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>15%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>4.5%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>0.5%',
  'CardPackPreviewPage.desc.30008':
    '僅居住建築。\n<color=#ffffff><outline color=#66616d width=2>白色</outline></color>50%，<color=#ffffff><outline color=#51924a width=2>綠色</outline></color>30%，<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>15%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>4.5%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>0.5%',
  'CardPackPreviewPage.desc.30101':
    '僅居住建築。\n<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>65%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>28%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>7%',
  'CardPackPreviewPage.desc.30102':
    '僅採集建築。\n<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>65%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>28%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>7%',
  'CardPackPreviewPage.desc.30103':
    '僅生產建築。\n<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>65%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>28%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>7%',
  'CardPackPreviewPage.desc.30104':
    '僅商業建築。\n<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>65%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>28%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>7%',
  'CardPackPreviewPage.desc.30105':
    '僅公共建築。\n<color=#ffffff><outline color=#207da8 width=2>藍色</outline></color>65%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>28%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>7%',
  'CardPackPreviewPage.desc.30106':
    '僅居住建築。\n<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>80%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>20%',
  'CardPackPreviewPage.desc.30107':
    '僅採集建築。\n<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>80%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>20%',
  'CardPackPreviewPage.desc.30108':
    '僅生產建築。\n<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>80%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>20%',
  'CardPackPreviewPage.desc.30109':
    '僅商業建築。\n<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>80%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>20%',
  'CardPackPreviewPage.desc.30110':
    '僅公共建築。\n<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>80%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>20%',

  'CardChest.name.121001': '紫色珍藏',
  'CardChest.name.121002': '金色珍藏',
  'CardChest.name.122001': '紫色自選',
  'CardChest.name.122002': '金色自選',
  'CardChest.desc.121000': '這些卡牌全歸你。',
  'CardChest.desc.122001': '選一張你最喜歡的卡牌。',

  'CardChestDetail.label.limit': '可選：{0}',
  'CardChestDetail.btn.claim': '領取',
  'CardChestDetail.tip.claimSuccess': '已領取',
};
