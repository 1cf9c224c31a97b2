/** Building cards: storage, details, stars, packs, chests, dismantling. */
export default {
  'Building.type.name.1': '居住',
  'Building.type.name.2': '采集',
  'Building.type.name.3': '生产',
  'Building.type.name.4': '商业',
  'Building.type.name.5': '公共',
  'Building.type.name.6': '奇观',
  'Building.type.name.7': '市政厅',
  'Building.Sort.default': '默认排序',
  'Building.Sort.development': '发展',
  'Building.Sort.population': '人口',
  'Building.Sort.populationLimit': '人口上限',
  'Building.Sort.happiness': '幸福度',
  'Building.label.isBuilt': '已建成',
  'Building.label.inBuild': '建造中',
  'Building.label.preBuild': '下一个',
  'Building.label.noEnvBuff': '无环境加成',
  'Building.upgrade.max': 'MAX',
  'Building.upgrade.condition.1': '需要<color=#b5f2a9>{0}</color>张<color=#b5f2a9>相同卡牌</color>',
  'Building.upgrade.condition.2': '需要<color=#b5f2a9>{0}</color>张<color=#b5f2a9>同品质卡牌</color>',
  'Building.upgrade.condition.3': '需要<color=#b5f2a9>{0}</color>张<color=#b5f2a9>同品质或更低品质卡牌</color>',
  // Names of buildings follow.
  'Building.set.condition': '一起建造以下建筑：',
  'Building.tip.isBuilt': '这张卡牌已经建在地图上',
  'Building.tip.levelMax': '已达最高等级，升星可提高上限',
  'Building.tip.starLevelMax': '这张卡牌已经满星',
  'Building.tip.bagFull': '仓库已满',
  'Building.tip.bagEmpty': '没有可建造的卡牌了，去抽几张新的吧！',
  'Building.tip.bagUpgradeMax': '仓库已经扩到最大',
  'Building.tip.locked': '已锁定',
  'Building.tip.unlocked': '已解锁',
  'Building.tip.operationDisable': '',
  'Building.tips.operationDisable': '现在还不行',
  'Building.tip.starHint': '升星可解锁效果，并提高等级上限',
  'Building.tip.starAttributeLocked': '继续给这张卡牌升星，即可解锁此效果',
  'Building.tip.starUnlockNeedLevel': '{0}级开放',
  'Building.tip.noEnvBuff': '这里没有环境加成',
  'Building.tip.needBuiltToUpgradeStar': '请等这座建筑完工',
  'Building.tip.needBuiltToUpgradeLevel': '请等这座建筑完工',

  'BuildingType.filter.all': '全部类型',
  'BuildingType.tip.title.1': '居住',
  'BuildingType.tip.title.2': '采集',
  'BuildingType.tip.title.3': '生产',
  'BuildingType.tip.title.4': '商业',
  'BuildingType.tip.title.5': '公共',
  'BuildingType.tip.desc.1': '住宅让大家有地方住。\n已建：{0}',
  'BuildingType.tip.desc.2': '负责采回原材料。\n已建：{0}',
  'BuildingType.tip.desc.3': '把材料加工成产品。\n已建：{0}',
  'BuildingType.tip.desc.4': '带来最多的发展。\n已建：{0}',
  'BuildingType.tip.desc.5': '让大家过得开心。\n已建：{0}',

  'BagPage.title.building': '建筑卡',
  'BagPage.title.material': '材料',
  'BagPage.title.item': '道具',
  'BagPage.tab.building': '卡牌',
  'BagPage.tab.material': '材料',
  'BagPage.tab.item': '道具',
  'BagPage.btn.batchDismantle': '分解',
  'BagPage.tip.itemEmpty': '你找到的宝箱和建筑核心会放在这里',

  'BuildingCapacityView.title': '仓库扩容',
  'BuildingCapacityView.desc': '放得下更多建筑卡',
  'BuildingCapacityView.label.tip': '',
  'BuildingCapacityView.btn.upgrade': '扩容',

  'BuildingDetailPage.btn.info': '介绍',
  'BuildingDetailPage.btn.levelUp': '升级',
  'BuildingDetailPage.btn.starUp': '升星',
  'BuildingDetailPage.btn.destroy': '移除',
  'BuildingDetailPage.btn.dismantle': '分解',
  'BuildingDetailPage.btn.set': '组合',
  'BuildingDetailPage.btn.cyclopedia': '故事',
  'BuildingDetailPage.btn.go': '前往',
  'BuildingDetailPage.label.max': 'MAX',
  'BuildingDetailPage.label.levelLimit': '等级上限',
  'BuildingDetailPage.label.unlockBuff': '新效果',
  'BuildingDetailPage.label.autoSelect': '帮我选',
  'BuildingDetailPage.label.noMatchMaterial': '没有合适的卡牌',
  'BuildingDetailPage.label.buff': '加成',
  'BuildingDetailPage.tip.landBuff': '这块土地的加成',
  'BuildingDetailPage.tip.populationDemand': '所需人口',
  'BuildingDetailPage.tip.populationDemand.desc': '这座建筑正常运转需要的人数。',
  'BuildingDetailPage.tip.unlockStarUpgrade': '达到之后的里程碑，即可解锁升星',

  'ItemDetailPage.title': '详情',
  'ItemDetailPage.btn.cardPreview': '预览',

  'BatchDismantlePage.title': '分解卡牌',
  'BatchDismantlePage.desc': '选择要分解的卡牌，长按可查看详情。分解后的卡牌无法找回。',
  'BatchDismantlePage.tip.empty': '没有可分解的卡牌',
  'BatchDismantlePage.btn.allClear': '清空',
  'BatchDismantlePage.btn.allSelect': '全选',
  'BatchDismantlePage.btn.batchDismantle': '分解',
  'BatchDismantlePage.btn.advancedDismantle': '高级分解',
  'BatchDismantlePage.label.canGet': '你将获得',
  'BatchDismantlePage.label.chanceGet': '运气好的话',
  'BatchDismantlePage.tip.advanceEffect':
    "花费<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />宝石进行高级分解，必定获得这些。",

  'BuildingDismantleView.title': '分解卡牌',
  'BuildingDismantleView.btn.dismantle': '分解',
  'BuildingDismantleView.btn.advancedDismantle': '高级分解',
  'BuildingDismantleView.desc.1': "白色卡牌可分解成<img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />卡牌粉尘。",
  'BuildingDismantleView.desc.2': "绿色卡牌可分解成<img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />卡牌粉尘。",
  'BuildingDismantleView.desc.3':
    "蓝色卡牌可分解成<img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />卡牌粉尘。获得建筑核心的概率：<color=#bbf778><outline color=#2c514f width=2>15%</outline></color>。花费<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />宝石则必定获得。",
  'BuildingDismantleView.desc.4':
    "紫色卡牌可分解成<img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />卡牌粉尘和一个建筑核心。获得更多核心的概率：<color=#bbf778><outline color=#2c514f width=2>50%</outline></color>。花费<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />宝石则必定获得。",
  'BuildingDismantleView.desc.5':
    "金色卡牌可分解成<img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />卡牌粉尘和一个金色核心。再得一个的概率：<color=#bbf778><outline color=#2c514f width=2>50%</outline></color>。花费<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />宝石则必定获得。",
  'BuildingDismantleView.desc.6': "红色卡牌可分解成<img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />卡牌粉尘。",

  'Dismantle.confirm.title': '分解卡牌',
  'Dismantle.confirm.desc': '分解后的卡牌无法找回，要继续吗？',
  'Dismantle.tip.built': '请先从地图上移除这座建筑',
  'Dismantle.tip.locked': '请先解锁这张卡牌',

  'AdvanceDismantle.confirm.title': '高级分解',
  'AdvanceDismantle.confirm.desc':
    "花费<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0}进行分解，并获得全部额外奖励？",

  'DismantleQuality.name.1': '白色',
  'DismantleQuality.name.2': '绿色及以下',
  'DismantleQuality.name.3': '蓝色及以下',
  'DismantleQuality.name.4': '紫色及以下',
  'DismantleQuality.name.5': '金色及以下',

  'GachaSettingView.title': '自动分解',
  'GachaSettingView.desc':
    '抽到该品质及以下的新卡牌时，<color=#bbf778><outline color=#2c514f width=2>立即分解</outline></color>。',
  'GachaSettingView.tip.advanceEffect':
    "高级自动分解每次抽取花费<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />50，必定获得额外核心。",
  'GachaSettingView.label.advancedDismantle': '高级自动分解',
  'GachaSettingView.btn.confirm': '开启',

  'CardPackPage.btn.draw': '抽取',
  'CardPackPage.btn.close': '关闭',
  'CardPackPage.limitDesc.1': '',
  'CardPackPage.limitDesc.2': '剩余时间：{0}',
  'CardPackPage.limitDesc.3': '剩余抽取：{0}',
  'CardPackPage.label.gachaSetting': '自动分解',
  'CardPackPage.tip.advancedDismantleCostNotEnough':
    "已开启高级自动分解，需要<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0}",

  'CardPackResultView.label.dismantled': '已分解',
  'CardPackResultView.label.dismantleResult': '分解卡牌所得',

  'CardPack.name.10000': '第一步',
  'CardPack.desc.10000': '第一次抽取免费。',
  'CardPack.name.10001': '建筑卡包',
  'CardPack.desc.10001': '各种建筑都有。',
  'CardPack.name.11001': '专注卡包',
  'CardPack.desc.11001': '送给每个放下手机的人。',
  'CardPack.name.20001': '黄金时刻',
  'CardPack.desc.20001': '限时：居住、商业和公共建筑。',
  'CardPack.name.20002': '银色月光',
  'CardPack.desc.20002': '限时：采集和生产建筑。',
  'CardPack.name.20101': '家园节',
  'CardPack.desc.20101': '限时：居住建筑。',
  'CardPack.name.20102': '丰收节',
  'CardPack.desc.20102': '限时：采集建筑。',
  'CardPack.name.20103': '工艺节',
  'CardPack.desc.20103': '限时：生产建筑。',
  'CardPack.name.20104': '集市节',
  'CardPack.desc.20104': '限时：商业建筑。',
  'CardPack.name.20105': '城镇节',
  'CardPack.desc.20105': '限时：公共建筑。',
  'CardPack.name.30000': '新手卡包',
  'CardPack.desc.30000': '给年轻的城镇开个好头。',
  'CardPack.name.30001': '精良卡包',
  'CardPack.desc.30001': '蓝色或更好的卡牌。',
  'CardPack.name.30002': '友谊卡包',
  'CardPack.desc.30002': '蓝色或更好的卡牌。',
  'CardPack.name.30003': '豪华卡包',
  'CardPack.desc.30003': '紫色或更好的卡牌。',
  'CardPack.name.30004': '邻居卡包',
  'CardPack.desc.30004': '隔壁送来的礼物。',
  'CardPack.name.30005': '开拓者卡包',
  'CardPack.desc.30005': '送给重新出发的人。',
  'CardPack.name.30006': '村庄卡包',
  'CardPack.desc.30006': '村民送的礼物。',
  'CardPack.name.30007': '帮手卡包',
  'CardPack.desc.30007': '村民送的礼物。',
  'CardPack.name.30008': '家园卡包',
  'CardPack.desc.30008': '给大家一个新家。',
  'CardPack.name.30101': '精良居住卡包',
  'CardPack.desc.30101': '居住建筑，蓝色或更好。',
  'CardPack.name.30102': '精良采集卡包',
  'CardPack.desc.30102': '采集建筑，蓝色或更好。',
  'CardPack.name.30103': '精良生产卡包',
  'CardPack.desc.30103': '生产建筑，蓝色或更好。',
  'CardPack.name.30104': '精良商业卡包',
  'CardPack.desc.30104': '商业建筑，蓝色或更好。',
  'CardPack.name.30105': '精良公共卡包',
  'CardPack.desc.30105': '公共建筑，蓝色或更好。',
  'CardPack.name.30106': '豪华居住卡包',
  'CardPack.desc.30106': '居住建筑，紫色或更好。',
  'CardPack.name.30107': '豪华采集卡包',
  'CardPack.desc.30107': '采集建筑，紫色或更好。',
  'CardPack.name.30108': '豪华生产卡包',
  'CardPack.desc.30108': '生产建筑，紫色或更好。',
  'CardPack.name.30109': '豪华商业卡包',
  'CardPack.desc.30109': '商业建筑，紫色或更好。',
  'CardPack.name.30110': '豪华公共卡包',
  'CardPack.desc.30110': '公共建筑，紫色或更好。',

  'CardPackPreviewPage.title': '预览',
  // The chances equal the weights in the design tables.
  'CardPackPreviewPage.desc.10000':
    '<color=#ffffff><outline color=#66616d width=2>白色</outline></color>50%，<color=#ffffff><outline color=#51924a width=2>绿色</outline></color>30%，<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>15%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>4.5%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>0.5%\n达到之后的里程碑，概率会更好：30%、32%、25%、10%、3%',
  'CardPackPreviewPage.desc.10001':
    '<color=#ffffff><outline color=#66616d width=2>白色</outline></color>50%，<color=#ffffff><outline color=#51924a width=2>绿色</outline></color>30%，<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>15%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>4.5%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>0.5%\n达到之后的里程碑，概率会更好：30%、32%、25%、10%、3%',
  'CardPackPreviewPage.desc.11001':
    '<color=#ffffff><outline color=#66616d width=2>白色</outline></color>50%，<color=#ffffff><outline color=#51924a width=2>绿色</outline></color>30%，<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>15%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>4.5%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>0.5%\n达到之后的里程碑，概率会更好：30%、32%、25%、10%、3%',
  'CardPackPreviewPage.desc.20001':
    '居住、商业和公共建筑。\n<color=#ffffff><outline color=#51924a width=2>绿色</outline></color>35%，<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>40%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>20%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>5%',
  'CardPackPreviewPage.desc.20002':
    '采集和生产建筑。\n<color=#ffffff><outline color=#51924a width=2>绿色</outline></color>35%，<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>40%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>20%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>5%',
  'CardPackPreviewPage.desc.20101':
    '仅居住建筑。\n<color=#ffffff><outline color=#51924a width=2>绿色</outline></color>35%，<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>40%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>20%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>5%',
  'CardPackPreviewPage.desc.20102':
    '仅采集建筑。\n<color=#ffffff><outline color=#51924a width=2>绿色</outline></color>35%，<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>40%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>20%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>5%',
  'CardPackPreviewPage.desc.20103':
    '仅生产建筑。\n<color=#ffffff><outline color=#51924a width=2>绿色</outline></color>35%，<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>40%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>20%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>5%',
  'CardPackPreviewPage.desc.20104':
    '仅商业建筑。\n<color=#ffffff><outline color=#51924a width=2>绿色</outline></color>35%，<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>40%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>20%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>5%',
  'CardPackPreviewPage.desc.20105':
    '仅公共建筑。\n<color=#ffffff><outline color=#51924a width=2>绿色</outline></color>35%，<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>40%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>20%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>5%',
  'CardPackPreviewPage.desc.30000':
    '<color=#ffffff><outline color=#51924a width=2>绿色</outline></color>55%，<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>35%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>9%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>1%',
  'CardPackPreviewPage.desc.30001':
    '<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>65%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>28%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>7%',
  'CardPackPreviewPage.desc.30002':
    '<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>65%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>28%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>7%',
  'CardPackPreviewPage.desc.30003':
    '<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>80%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>20%',
  'CardPackPreviewPage.desc.30004':
    '<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>65%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>28%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>7%',
  'CardPackPreviewPage.desc.30005':
    '<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>80%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>20%',
  'CardPackPreviewPage.desc.30006':
    '<color=#ffffff><outline color=#66616d width=2>白色</outline></color>50%，<color=#ffffff><outline color=#51924a width=2>绿色</outline></color>30%，<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>15%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>4.5%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>0.5%',
  'CardPackPreviewPage.desc.30007':
    '<color=#ffffff><outline color=#66616d width=2>白色</outline></color>50%，<color=#ffffff><outline color=#51924a width=2>绿色</outline></color>30%，<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>15%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>4.5%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>0.5%',
  'CardPackPreviewPage.desc.30008':
    '仅居住建筑。\n<color=#ffffff><outline color=#66616d width=2>白色</outline></color>50%，<color=#ffffff><outline color=#51924a width=2>绿色</outline></color>30%，<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>15%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>4.5%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>0.5%',
  'CardPackPreviewPage.desc.30101':
    '仅居住建筑。\n<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>65%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>28%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>7%',
  'CardPackPreviewPage.desc.30102':
    '仅采集建筑。\n<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>65%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>28%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>7%',
  'CardPackPreviewPage.desc.30103':
    '仅生产建筑。\n<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>65%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>28%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>7%',
  'CardPackPreviewPage.desc.30104':
    '仅商业建筑。\n<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>65%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>28%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>7%',
  'CardPackPreviewPage.desc.30105':
    '仅公共建筑。\n<color=#ffffff><outline color=#207da8 width=2>蓝色</outline></color>65%，<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>28%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>7%',
  'CardPackPreviewPage.desc.30106':
    '仅居住建筑。\n<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>80%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>20%',
  'CardPackPreviewPage.desc.30107':
    '仅采集建筑。\n<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>80%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>20%',
  'CardPackPreviewPage.desc.30108':
    '仅生产建筑。\n<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>80%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>20%',
  'CardPackPreviewPage.desc.30109':
    '仅商业建筑。\n<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>80%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>20%',
  'CardPackPreviewPage.desc.30110':
    '仅公共建筑。\n<color=#ffffff><outline color=#a03dc0 width=2>紫色</outline></color>80%，<color=#ffffff><outline color=#dd7631 width=2>金色</outline></color>20%',

  'CardChest.name.121001': '紫色珍藏',
  'CardChest.name.121002': '金色珍藏',
  'CardChest.name.122001': '紫色自选',
  'CardChest.name.122002': '金色自选',
  'CardChest.desc.121000': '这些卡牌全归你。',
  'CardChest.desc.122001': '选一张你最喜欢的卡牌。',

  'CardChestDetail.label.limit': '可选：{0}',
  'CardChestDetail.btn.claim': '领取',
  'CardChestDetail.tip.claimSuccess': '已领取',
};
