/** Texts for rows of the design tables and for screens that were added later. */
export default {
  // Celebrities. In brackets: type (leader, sage, pioneer, craftsman) and sex, as in the table GreatPerson.

  // sage, man
  'Celebrity.name.1004': '苏格拉底',
  'Celebrity.desc.1004': '雅典哲学家，约公元前470年至前399年。他一个字也没写下，可问题问得太好，我们到今天还在问。',
  // craftsman, woman
  'Celebrity.name.1005': '萨福',
  'Celebrity.desc.1005': '莱斯沃斯岛的诗人，约公元前600年。她的诗歌只剩寥寥几首，读来仍像今早刚写的。',
  // leader, man
  'Celebrity.name.1006': '汉尼拔',
  'Celebrity.desc.1006': '迦太基将军，公元前247年至约前183年。他带着军队和大象，冒雪翻过了阿尔卑斯山。',
  // pioneer, man
  'Celebrity.name.1007': '皮西亚斯',
  'Celebrity.desc.1007': '来自马萨利亚的船长，约公元前325年。他绕不列颠航行一圈，还说起一个太阳几乎不落的地方。',
  // craftsman, man
  'Celebrity.name.1008': '伊索',
  'Celebrity.desc.1008': '希腊的故事大王，约公元前600年。他的狐狸、乌鸦和乌龟，一直教我们道理到今天。',
  // sage, woman
  'Celebrity.name.1009': '萨勒诺的特罗塔',
  'Celebrity.desc.1009': '12世纪意大利南部的医者。她把有用的疗法写下来，医生们一抄就是三百年。',
  // pioneer, man
  'Celebrity.name.1010': '伊本·白图泰',
  'Celebrity.desc.1010': '摩洛哥旅行家，1304年至约1368年。他出门去麦加，回家时已过了24年，走了半个世界。',
  // leader, woman
  'Celebrity.name.1011': '托米丽司',
  'Celebrity.desc.1011': '马萨格泰女王，公元前6世纪。据说她在辽阔的草原上打败了大名鼎鼎的居鲁士。',
  // craftsman, man
  'Celebrity.name.1012': '维特鲁威',
  'Celebrity.desc.1012': '罗马建筑师，公元前1世纪。他用十卷书讲明白，房子怎样才能坚固、实用又美观。',
  // pioneer, woman
  'Celebrity.name.1013': '远行者古德里德',
  'Celebrity.desc.1013': '北欧航海家，约980年至1050年。她在美洲生过孩子，后来又一路走到了罗马。',
  // sage, man
  'Celebrity.name.1014': '欧玛尔·海亚姆',
  'Celebrity.desc.1014': '波斯学者，1048年至1131年。他解方程，测算一年有多长，还写下关于玫瑰的诗。',
  // leader, man
  'Celebrity.name.2001': '尤利乌斯·恺撒',
  'Celebrity.desc.2001': '罗马政治家，公元前100年至前44年。他征服高卢，写了本好书记下此事，还留给我们闰年。',
  // leader, woman
  'Celebrity.name.2002': '布狄卡',
  'Celebrity.desc.2002': '爱西尼女王，公元1世纪。她起兵反抗罗马人，不列颠至今还记得她的战车。',
  // craftsman, woman
  'Celebrity.name.2003': '紫式部',
  'Celebrity.desc.2003': '日本宫廷女官，约973年至1014年。她写下的《源氏物语》，也许是世界上第一部长篇小说。',
  // leader, man
  'Celebrity.name.2004': '帕卡尔',
  'Celebrity.desc.2004': '帕伦克国王，603年至683年。他十二岁登基，在位68年，对建筑很有眼光。',
  // sage, man
  'Celebrity.name.2005': '阿基米德',
  'Celebrity.desc.2005': '叙拉古数学家，约公元前287年至前212年。他最好的主意，是在浴缸里想出来的。',
  // pioneer, man
  'Celebrity.name.2006': '郑和',
  'Celebrity.desc.2006': '明朝航海家，1371年至约1433年。他的宝船远航到非洲，还带回了一头长颈鹿。',
  // sage, woman
  'Celebrity.name.2007': '宾根的希尔德加德',
  'Celebrity.desc.2007': '莱茵河畔的女修道院院长，1098年至1179年。她懂草药，会作曲，连皇帝也来请教。',
  // craftsman, man
  'Celebrity.name.2008': '菲狄亚斯',
  'Celebrity.desc.2008': '雅典雕塑家，公元前5世纪。他用黄金和象牙做的宙斯像，是世界奇迹之一。',
  // leader, woman
  'Celebrity.name.2009': '芝诺比娅',
  'Celebrity.desc.2009': '帕尔米拉女王，公元3世纪。她从一片绿洲起家，挑战罗马，一路统治到埃及。',
  // pioneer, man
  'Celebrity.name.2010': '马可·波罗',
  'Celebrity.desc.2010': '威尼斯商人，1254年至1324年。他讲了太多中国的事，结果没几个人相信。',
  // sage, man
  'Celebrity.name.2011': '花拉子米',
  'Celebrity.desc.2011': '巴格达学者，约780年至850年。“代数”之名出自他的书，“算法”之名出自他本人。',
  // craftsman, man
  'Celebrity.name.2012': '蔡伦',
  'Celebrity.desc.2012': '东汉官员，约50年至121年。他用树皮、破布和旧渔网，造出了好纸。',
  // leader, woman
  'Celebrity.name.2013': '武则天',
  'Celebrity.desc.2013': '中国女皇帝，624年至705年。以自己的名义统治这片土地的女性，只有她一位。',
  // pioneer, man
  'Celebrity.name.2014': '玄奘',
  'Celebrity.desc.2014': '唐代高僧，602年至664年。他往返印度走了十六年，带回657部佛经。',
  // sage, man
  'Celebrity.name.2015': '伊本·西那',
  'Celebrity.desc.2015': '布哈拉的医生，980年至1037年。医生们捧着他的巨著，学了六百年。',
  // craftsman, man
  'Celebrity.name.2016': '锡南',
  'Celebrity.desc.2016': '奥斯曼建筑大师，约1490年至1588年。他建造了数百座桥梁、浴场和穹顶。',
  // pioneer, woman
  'Celebrity.name.2017': '让娜·巴雷',
  'Celebrity.desc.2017': '法国植物学家，1740年至1807年。她女扮男装，成了第一位环游世界的女性。',
  // sage, woman
  'Celebrity.name.2018': '班昭',
  'Celebrity.desc.2018': '东汉史学家，约45年至116年。父亲开了头的《汉书》，由她写完。',
  // craftsman, woman
  'Celebrity.name.2019': '阿尔泰米西娅',
  'Celebrity.desc.2019': '罗马画家，全名阿尔泰米西娅·真蒂莱斯基，1593年至约1656年。画坚强的女性，没人比她更好。',
  // leader, woman
  'Celebrity.name.3001': '哈特谢普苏特',
  'Celebrity.desc.3001': '埃及女法老，公元前15世纪。她派船远航蓬特，给国家带来了二十年太平。',
  // sage, man
  'Celebrity.name.3002': '孔子',
  'Celebrity.desc.3002': '中国的老师，公元前551年至前479年。他说：己所不欲，勿施于人。',
  // leader, man
  'Celebrity.name.3003': '曼萨·穆萨',
  'Celebrity.desc.3003': '马里皇帝，14世纪。他去麦加的路上送出太多黄金，连开罗的金价都跌了。',
  // craftsman, man
  'Celebrity.name.3004': '列奥纳多·达·芬奇',
  'Celebrity.desc.3004': '托斯卡纳艺术家，1452年至1519年。他画了一个出名的微笑，还画了要等几百年才能造的机器。',
  // leader, woman
  'Celebrity.name.3005': '克利奥帕特拉',
  'Celebrity.desc.3005': '埃及末代女王，公元前69年至前30年。她会说许多种语言，和罗马的大人物过招也不落下风。',
  // sage, man
  'Celebrity.name.3006': '亚里士多德',
  'Celebrity.desc.3006': '希腊哲学家，公元前384年至前322年。从星星到章鱼，他几乎什么都写过。',
  // craftsman, man
  'Celebrity.name.3007': '伊姆霍特普',
  'Celebrity.desc.3007': '埃及建筑大师，公元前27世纪。他发明了金字塔，后来被奉为医神。',
  // pioneer, man
  'Celebrity.name.3008': '斐迪南·麦哲伦',
  'Celebrity.desc.3008': '葡萄牙船长，约1480年至1521年。他的船队第一个环绕了地球。',
  // leader, man
  'Celebrity.name.3009': '亚历山大大帝',
  'Celebrity.desc.3009': '马其顿国王，公元前356年至前323年。他率军打到印度，还用自己的名字命名了约二十座城市。',
  // sage, woman
  'Celebrity.name.3010': '玛丽·居里',
  'Celebrity.desc.3010': '华沙出生的科学家，1867年至1934年。她发现了两种新元素，两次获得诺贝尔奖。',
  // craftsman, man
  'Celebrity.name.3011': '米开朗琪罗',
  'Celebrity.desc.3011': '托斯卡纳艺术家，1475年至1564年。他画了四年天花板，画完脖子都僵了。',
  // pioneer, woman
  'Celebrity.name.3012': '萨卡加维亚',
  'Celebrity.desc.3012': '肖肖尼族的旅行者，约1788年至1812年。她背着小宝宝，穿越了半个美洲。',
  // pioneer, woman
  'Celebrity.name.3013': '阿达·洛芙莱斯',
  'Celebrity.desc.3013': '伦敦数学家，1815年至1852年。她为一台从未造完的计算机写了程序。',
  // craftsman, man
  'Celebrity.name.30301': '荷马',
  'Celebrity.desc.30301': '希腊诗人，公元前8世纪。他歌唱特洛伊，也歌唱一段很长很长的回家路。',
  // leader, man
  'Celebrity.name.30401': '居鲁士大帝',
  'Celebrity.desc.30401': '波斯国王，公元前6世纪。他建立了庞大的帝国，也让各族人保留自己的神。',

  'CardPack.name.12001': '漫游者卡包',
  'CardPack.desc.12001': '来自许多地方的卡牌。',
  'CardPack.name.30111': '行会卡包',
  'CardPack.desc.30111': '一张任意类型卡牌，蓝色或更好。',
  'CardPack.name.30112': '大师卡包',
  'CardPack.desc.30112': '一张任意类型卡牌，紫色或金色。',
  'CardPack.name.30201': '炉火卡包',
  'CardPack.desc.30201': '一张居住建筑卡，蓝色或更好。',
  'CardPack.name.30202': '丰收卡包',
  'CardPack.desc.30202': '一张采集建筑卡，蓝色或更好。',
  'CardPack.name.30203': '作坊卡包',
  'CardPack.desc.30203': '一张生产建筑卡，蓝色或更好。',
  'CardPack.name.30204': '集市卡包',
  'CardPack.desc.30204': '一张商业建筑卡，蓝色或更好。',
  'CardPack.name.30205': '节庆卡包',
  'CardPack.desc.30205': '一张公共建筑卡，蓝色或更好。',
  'CardPack.name.30206': '探路者卡包',
  'CardPack.desc.30206': '一张任意类型卡牌，蓝色或更好。',
  'CardPack.name.30207': '顶峰卡包',
  'CardPack.desc.30207': '一张任意类型卡牌，蓝色或更好。',

  'CardPackPreviewPage.desc.12001': '{odds.12001}\n达到之后的里程碑，概率会更好：{richerOdds.12001}',
  'CardPackPreviewPage.desc.30111': '{odds.30111}',
  'CardPackPreviewPage.desc.30112': '{odds.30112}',
  'CardPackPreviewPage.desc.30201': '仅居住建筑。\n{odds.30201}',
  'CardPackPreviewPage.desc.30202': '仅采集建筑。\n{odds.30202}',
  'CardPackPreviewPage.desc.30203': '仅生产建筑。\n{odds.30203}',
  'CardPackPreviewPage.desc.30204': '仅商业建筑。\n{odds.30204}',
  'CardPackPreviewPage.desc.30205': '仅公共建筑。\n{odds.30205}',
  'CardPackPreviewPage.desc.30206': '{odds.30206}',
  'CardPackPreviewPage.desc.30207': '{odds.30207}',

  'PurchaseItem.name.1001': '一把宝石',
  'PurchaseItem.desc.1001': '路上用的宝石。',
  'PurchaseItem.name.1002': '一袋宝石',
  'PurchaseItem.desc.1002': '路上用的宝石。',
  'PurchaseItem.name.1003': '一碗宝石',
  'PurchaseItem.desc.1003': '路上用的宝石。',
  'PurchaseItem.name.1004': '一篮宝石',
  'PurchaseItem.desc.1004': '路上用的宝石。',
  'PurchaseItem.name.1005': '一箱宝石',
  'PurchaseItem.desc.1005': '路上用的宝石。',
  'PurchaseItem.name.1006': '一库宝石',
  'PurchaseItem.desc.1006': '路上用的宝石。',
  'PurchaseItem.name.4002': '建造者礼包',
  'PurchaseItem.desc.4002': '为你的下一个大计划备好材料。',
  'PurchaseItem.name.4003': '建造者礼包',
  'PurchaseItem.desc.4003': '为你的下一个大计划备好材料。',

  'Tutorial.desc.52F': '村民正在开垦土地，<color=#bbf778><outline color=#2c514f width=2>稍等一下</outline></color>！',
  'Tutorial.desc.56F': '村民正在建造，<color=#bbf778><outline color=#2c514f width=2>稍等一下</outline></color>！',
  'Tutorial.desc.65': '村民正在开垦土地，<color=#bbf778><outline color=#2c514f width=2>稍等一下</outline></color>！',
  'Tutorial.desc.1022': '继续吗？再放下一次手机，剩下的交给我们。',

  'CampaignRes.name.4': '生产力',
  'CampaignRes.tip.desc.4': '作坊能提高城镇的生产力，全城都受益。',

  'LineChartView.dataType.day.desc': '日',
  'LineChartView.dataType.week.desc': '周',
  'LineChartView.dataType.month.desc': '月',
  'LineChartView.dataType.year.desc': '年',

  'Unit.week': '周',
  'Unit.weeks': '周',

  // Effects that come without a figure.
  'Attribute.desc.502': '专注获得更多发展时间',
  'Attribute.desc.503': '专注获得更多发展时间',
  'Attribute.desc.601': '需要人手才能运转',
  'Attribute.desc.602': '所需人手减少',
  'Attribute.desc.603': '所需人手减少',
  'Attribute.desc.702': '产出更多生产力',
  'Attribute.desc.703': '产出更多生产力',
  'Attribute.desc.704': '更快产出生产力',
  'Attribute.desc.705': '更快产出生产力',
  'Attribute.desc.802': '消耗更少生产力',
  'Attribute.desc.803': '消耗更少生产力',
  'Attribute.desc.804': '更慢消耗生产力',
  'Attribute.desc.805': '更慢消耗生产力',
  'Attribute.desc.10010': '人口加成更容易达成 <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10011': '人口加成更强',
  'Attribute.desc.10012': '幸福度加成更容易达成 <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10013': '幸福度加成更强',
  'Attribute.desc.10014': '生产力加成更容易达成 <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10015': '生产力加成更强',
  'Attribute.desc.10018': '村民任务奖励更多',
  'Attribute.desc.10022': '事件奖励更多',
  'Attribute.desc.10027': '斥候带回更多东西',
  'Attribute.desc.10029': '从城市买入更便宜',
  'Attribute.desc.10030': '卖给城市价更高',
  'Attribute.desc.10031': '城市价格波动更大',
  'Attribute.desc.10032': '祭坛奖励更多',
  'Attribute.desc.10033': '名人住所获得环境加成',
};
