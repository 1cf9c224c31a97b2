/** The collection: buildings, wonders, celebrities, civilizations. And the wonder on the map. */
export default {
  'BookPage.title.building': '建筑',
  'BookPage.title.wonder': '奇观',
  'BookPage.title.celebrity': '名人',
  'BookPage.title.faction': '文明外交',
  'BookPage.label.process': '已发现',

  // The progress follows.
  'CollectionBuff.name.1': '石器时代卡牌',
  'CollectionBuff.name.2': '青铜时代卡牌',
  'CollectionBuff.name.3': '铁器时代卡牌',
  'CollectionBuff.name.4': '奇观',
  'CollectionBuff.name.5': '领袖',
  'CollectionBuff.name.6': '智者',
  'CollectionBuff.name.7': '先驱',
  'CollectionBuff.name.8': '工匠',
  'CollectionBuff.label.max': 'MAX',

  'BookWonderDetailView.btn.unlock': '激活',
  'BookWonderDetailView.btn.share': '分享',

  'BookWonderReward.preview.title': '奇观奖励',
  'BookWonderReward.preview.desc': '激活奇观可获得以下奖励',

  'Wonder.name.1': '哥贝克力石阵',
  'Wonder.desc.1':
    '安纳托利亚山丘上的一圈圈雕刻石柱，比任何城市都古老。一万一千多年前，立起它们的人没有金属，没有轮子，连锅都没有。可他们会刻狐狸、秃鹫和蝎子，朋友想必也不少。',
  'Wonder.name.2': '胡夫金字塔',
  'Wonder.desc.2':
    '两百万块石头，一个尖顶。很长很长的时间里，没有什么比它更高。有个叫梅勒的人，沿着尼罗河给它运石灰石，还写了日记。那是已知最早写了字的纸莎草，里面记的大多是坐船的事。',
  'Wonder.name.3': '巨石阵',
  'Wonder.desc.3':
    '白昼最长的那天，太阳准时从该出来的地方升起。1915年，塞西尔·查布在拍卖会上买下了这些石头。听说他本来是去买椅子的。三年后，他把石头送给了国家。',
  'Wonder.name.4': '摩艾石像',
  'Wonder.desc.4':
    '复活节岛上的石头面孔，静静守望着村庄。岛上的人一直说，石像是自己走过来的。2012年，十八个人拿绳子试了试，一尊四吨重的复制品真的走了起来。',
  'Wonder.name.5': '克诺索斯宫',
  'Wonder.desc.5':
    '房间多得连传说都在里面迷了路。有一面墙上，人们从奔跑的公牛背上翻过跟头。这是怎么做到的，学者们到今天还在争。没人问过那头牛。',
  'Wonder.name.6': '帕特农神庙',
  'Wonder.desc.6':
    '没有一条线是真正笔直的，看上去却完美无缺。柱子中间微微鼓起，还稍稍向里倾斜。要是一直往上长，它们会在云层上面碰头。神庙本身，大约九年就立起来了。',
  'Wonder.name.7': '兵马俑',
  'Wonder.desc.7':
    '几千名陶土士兵，没有两张相同的脸。1974年，几位农民打井时发现了他们。当年的士兵都上了颜色，有红，有绿，甚至有紫。秦始皇的身后世界，得是彩色的。',
  'Wonder.name.8': '罗马斗兽场',
  'Wonder.desc.8':
    '五万个座位，外加一个很聪明的遮阳顶。太阳太晒的时候，水手们会在观众头顶拉开一大片帆布。每个门都有编号，方便大家找座位。有几个号码，今天还看得清。',
  'Wonder.name.9': '玛雅金字塔',
  'Wonder.desc.9':
    '高出树梢的阶梯。到奇琴伊察那座大金字塔脚下拍拍手，它会用绿咬鹃的叫声回答你。当年是不是故意的，没人知道。',
  'Wonder.name.10': '吴哥窟',
  'Wonder.desc.10':
    '五座塔，一圈护城河，和值得早起的日出。墙上刻着将近两千名女子，发型有几十种。12世纪的梳头师傅，一定忙得很。',
  'Wonder.name.11': '泰姬陵',
  'Wonder.desc.11':
    '随光线变换颜色的白色大理石，为爱而建。这是沙贾汗为妻子穆塔兹·玛哈尔修的，花了大约二十年。四座高塔微微向外倾斜。万一哪天大地摇晃，它们会朝远离她的方向倒下。',
  'Wonder.name.12': '纽格莱奇墓',
  'Wonder.desc.12':
    '每年一次，冬天的太阳会找到路照进来。这座墓有五千多年了，阳光只停留17分钟。每年有几万人抽签，想在里面占个位置。抽中的人，接着就盼那天别有云。',
  'Wonder.name.13': '马耳他巨石神庙',
  'Wonder.desc.13':
    '马耳他人说，这些石头是巨人搬来的。据说其中有一位女巨人，靠吃豆子和蜂蜜过活，干活时肩上还背着个娃娃。最老的几座神庙，已经站了五千多年。',
  'Wonder.name.14': '乌尔大塔庙',
  'Wonder.desc.14':
    '给没有山的土地造一座山。大约4100年前，国王乌尔纳姆修了它，还把自己的名字印在砖上。一千五百年后，国王那波尼德来修补，也签了个名。',
  'Wonder.name.15': '卡纳克神庙',
  'Wonder.desc.15':
    '一片石柱森林，长了两千年。神庙里挤得放不下了，祭司们就把旧雕像埋到院子底下，光铜像就有约一万七千尊。1903年，它们又见到了阳光。神也需要大扫除。',
  'Wonder.name.16': '殷墟',
  'Wonder.desc.16':
    '商朝最后的都城，人们把问题写在骨头上。很久以后，药铺把它们当“龙骨”卖，磨成粉入药。1899年，学者王懿荣注意到了上面的字。那时候，已经有不少历史被喝下去了。',
  'Wonder.name.17': '空中花园',
  'Wonder.desc.17':
    '人人都夸过它，却至今没人找到它。传说国王尼布甲尼撒为妻子种下了它，因为她想念家乡的青山。国王让人写了许多自己修过的建筑，花园却一个字也没提。',
  'Wonder.name.18': '拉文塔',
  'Wonder.desc.18':
    '墨西哥绿荫里的巨大石头脑袋。奥尔梅克人在院子底下埋了十六个小石人，站在一起，像在开会。后来有人挖开看了看，见大家都在，又把坑填上了。',
  'Wonder.name.19': '阿育王石柱',
  'Wonder.desc.19':
    '把善意的话刻在石头上，让人人都能读到。14世纪，一位苏丹用42个轮子的大车，把一根石柱运到了德里。可没有一位学者能念给他听。1837年，詹姆斯·普林塞普读懂了。',
  'Wonder.name.20': '长城',
  'Wonder.desc.20':
    '翻过山岭，穿过荒漠，一个夏天也走不完。明朝的工匠往灰浆里掺糯米，到今天还粘得牢牢的。还有，从月球上是看不见它的。',
  'Wonder.name.21': '特洛伊',
  'Wonder.desc.21':
    '一座山丘，九座城，一匹出了名的马。19世纪70年代，海因里希·施利曼急着找到荷马的特洛伊，结果一路挖穿了它。他找到的那批宝藏，早了一千年。',
  'Wonder.name.22': '万神殿',
  'Wonder.desc.22':
    '雨会从屋顶落进来。本来就是这么设计的。大约1900年前，哈德良建了它，混凝土穹顶宽43米。门上刻的却是阿格里帕的名字，他的神庙原先就在这里。哈德良自己的名字，一个字也没留。',
  'Wonder.name.23': '哈德良长城',
  'Wonder.desc.23':
    '从海岸到海岸，沿途能看见好多绵羊。不是每个士兵都受得了这里的天气。附近的要塞里有一封写在薄木片上的信：有人寄来了袜子、凉鞋和两条内裤。',

  'Wonder.point.name': '进度',

  'WonderStage.title.1': '奇观第一阶段',
  'WonderStage.title.2': '奇观第二阶段',
  'WonderStage.title.3': '奇观第三阶段',
  'WonderStage.title.4': '奇观第四阶段',
  'WonderStage.title.5': '奇观落成',

  'WonderPage.tab.donate': '建造',
  'WonderPage.tab.altar': '祭坛',
  'WonderPage.title.altar': '祭坛',
  'WonderPage.rule.title': '规则',
  'WonderPage.rule.desc':
    '1. 奇观分四个阶段建成。\n2. 捐献材料，推动建造进度。\n3. 有些阶段还需要等待一段时间。\n4. 每完成一个阶段都有奖励。\n5. 只要捐献过一次，就能分享最后的奖励。\n6. 完成阶段还会带来祭坛的供奉次数。',
  'WonderPage.desc.stageReward': '每个阶段都有奖励。只要捐献过一次，就能分享最后的奖励。',
  'WonderPage.desc.condition': '满足以下条件，进入下一阶段',
  'WonderPage.desc.exchange': '点击材料即可捐献',
  'WonderPage.desc.altar': '供奉材料，等一份惊喜',
  'WonderPage.desc.wonderComplete': '奇观落成了，它会屹立很久很久。',
  'WonderPage.label.leftTime': '等待时间：',
  'WonderPage.label.timeEnd': '等待结束',
  'WonderPage.label.donateProgress': '进度',
  'WonderPage.label.spinTimes': '剩余供奉次数',
  'WonderPage.btn.donate': '捐献',
  'WonderPage.btn.spin': '供奉',
  'WonderPage.tip.donateComplete': '奇观已经落成，不用再捐献了',
  'WonderPage.tip.altarNotOpen': '祭坛在奇观第二阶段开放',

  'WonderDonateView.title': '捐献',
  'WonderDonateView.desc': '捐献资源，推动奇观的建造进度。',
  'WonderDonateView.tip.limit': '材料可捐献次数：{0} / {1}',

  'WonderStageReward.preview.title': '可能的奖励',
  'WonderStageReward.preview.desc':
    '这个阶段可能带来这些奖励，以及祭坛供奉次数：<color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'WonderStageReward.claim.title': '阶段完成',
  'WonderStageReward.claim.desc':
    '这些奖励归你了，还有祭坛供奉次数：<color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',

  'WonderAltarReward.title': '回礼',
  'WonderAltarReward.desc': '祭坛今天心情不错。',

  'WonderRankView.title': '捐献排行',
  'WonderRankView.tip': '',
  'WonderRankView.btn.ok': '好的',
  'WonderRankView.desc.empty': '还没有人捐献',
  'WonderRankView.tip.stageLock': '这个阶段还没开始',

  'WonderRankReward.preview.title': '奖励',
  'WonderRankReward.preview.desc': '捐献越多，收获越多。',

  'Celebrity.type.all': '全部',
  'Celebrity.type.1': '领袖',
  'Celebrity.type.2': '智者',
  'Celebrity.type.3': '先驱',
  'Celebrity.type.4': '工匠',
  'Celebrity.quality.all': '全部品质',
  'Celebrity.quality.1': '白色',
  'Celebrity.quality.2': '绿色',
  'Celebrity.quality.3': '蓝色',
  'Celebrity.quality.4': '紫色',
  'Celebrity.quality.5': '金色',
  'Celebrity.name.1001': '阿育王',
  'Celebrity.name.1002': '希帕提娅',
  'Celebrity.name.1003': '莱夫·埃里克松',
  'Celebrity.desc.1001':
    '印度皇帝，约公元前304年至前232年。他征服了羯陵伽，在那里看到的一切让他深受震动，于是把自己的悔恨刻在了岩石上。\n\n' +
    '从那以后，他派出去的不再是军队，而是老师。他在路边种树、挖井，连厨房也得改：他宣布，每天只用两只孔雀和一头鹿，不久以后，连这些也不用了。',
  'Celebrity.desc.1002':
    '亚历山大城的学者，约公元355年至415年。她讲授数学和星空，学生们渡海而来，只为听她讲课。\n\n' +
    '其中有个叫西内修斯的，后来当了主教，还常常写信向她请教。有一次，他想要一件能量出水有多重的仪器。她的书都失传了，他的信却留到了今天。',
  'Celebrity.desc.1003':
    '北欧航海家，约公元970年至1020年。他的父亲红发埃里克，给一座满是冰的岛取名格陵兰，意思是“绿色的土地”，好让更多人愿意来。\n\n' +
    '莱夫继续向西，踏上了北美，比哥伦布早了约五百年。萨迦里说，他在那里找到了葡萄，就把那里叫作文兰。后来，人们在纽芬兰找到了北欧人房屋的遗迹。',

  'CelebrityDesc.label.specialAttribute': '特殊效果：',

  'CelebritySetBuff.desc.101': '三位领袖',
  'CelebritySetBuff.desc.102': '三位智者',
  'CelebritySetBuff.desc.103': '三位先驱',
  'CelebritySetBuff.desc.104': '三位工匠',
  'CelebritySetBuff.desc.105': '三种不同类型',
  'CelebritySetBuff.desc.106': '三位蓝色名人',
  'CelebritySetBuff.desc.107': '三位紫色名人',
  'CelebritySetBuff.desc.108': '三位金色名人',
  'CelebritySetBuff.desc.109': '三种不同品质',
  'CelebritySetBuff.desc.110': '三位男性',
  'CelebritySetBuff.desc.111': '三位女性',
  'CelebritySetBuff.desc.112': '两位领袖',
  'CelebritySetBuff.desc.113': '两位智者',
  'CelebritySetBuff.desc.114': '两位先驱',
  'CelebritySetBuff.desc.115': '两位工匠',
  'CelebritySetBuff.desc.116': '两种不同类型',
  'CelebritySetBuff.desc.117': '两位蓝色名人',
  'CelebritySetBuff.desc.118': '两位紫色名人',
  'CelebritySetBuff.desc.119': '两位金色名人',
  'CelebritySetBuff.desc.120': '两种不同品质',

  'BookCelebrityDetailView.tab.buff': '加成',
  'BookCelebrityDetailView.tab.info': '生平',
  'BookCelebrityDetailView.btn.unlock': '邀请',
  'BookCelebrityDetailView.btn.upgrade': '升级',
  'BookCelebrityDetailView.btn.max': 'MAX',

  'BookCelebrityUnlockView.title': '邀请',
  'BookCelebrityUnlockView.btn.unlock': '邀请',
  'BookCelebrityUnlockView.desc': '邀请这位名人来你的城镇？',

  'BookCelebrityUpgradeView.title': '升级',
  'BookCelebrityUpgradeView.btn.upgrade': '升级',
  'BookCelebrityUpgradeView.tip.success': '升级成功',

  'BookCelebrityResultView.tip': '大家又多了一位新朋友！',
  'BookCelebrityResultView.btn.confirm': '欢迎！',

  'CampaignCelebrityView.title': '名人',
  'CampaignCelebrityView.detail.buff': '加成',
  'CampaignCelebrityView.buff.desc': '搭配得好，队伍就能获得加成',
  'CampaignCelebrityView.btn.back': '返回',
  'CampaignCelebrityView.btn.activate': '请来',
  'CampaignCelebrityView.btn.replace': '更换',
  'CampaignCelebrityView.label.activated': '已入住',
  'CampaignCelebrityView.label.leftTime': '距离下次更换',
  'CampaignCelebrityView.tip.activated': '城里住着一位名人，你可以换另一位来',
  'CampaignCelebrityView.tip.notActivated': '选一位名人住进城镇',
  'CampaignCelebrityView.tip.empty': '还没有名人，去图鉴里邀请一位吧',
  'CampaignCelebrityView.tip.waitReplaceCD': '稍等一会儿，再请下一位',
  'CampaignCelebrityView.tip.replaceSuccess': '新的名人搬进来了',

  'Faction.name.101': '埃及',
  'Faction.desc.101':
    '每年夏天，尼罗河都会漫过河岸。水退以后，田里留下一层黑泥。所以埃及人把自己的国家叫作“黑土地”。黑土地给了他们面包和啤酒，还有迟早会上门的税官。\n\n' +
    '约公元前3100年，河谷和三角洲合成一个王国。中间歇过几次，前后还是延续了三千年。猫在这里过得很好。希罗多德说，要是家里的猫死了，全家人都会剃掉眉毛。\n\n' +
    '底比斯那些给国王挖陵墓的工匠，有一份缺勤名单。有人被蝎子蜇了，有人要在家酿啤酒。公元前12世纪，粮食迟迟不发，他们放下工具，到一座神庙后面坐了下来。这是我们知道的第一次罢工。\n\n' +
    '公元前30年，克利奥帕特拉去世，埃及归了罗马。渐渐地，古老的符号再也没人会读，直到1822年，商博良找到了钥匙。现在，什么都能重新读懂了，连请假的理由也不例外。',
  'Faction.name.102': '希腊',
  'Faction.desc.102':
    '柏拉图写道，希腊人住在大海四周，就像青蛙围着池塘。从西班牙到黑海，大约有一千座城，每座城都有自己的法律、自己的钱币和自己的看法。\n\n' +
    '他们从腓尼基人那里借来字母，又添上了元音。最古老的希腊文句子里，有一句刻在雅典的一只酒壶上，时间约为公元前740年。上面说：谁的舞步最轻盈，这只壶就归谁。\n\n' +
    '雅典人每年可以投一次票，把一个人送走十年。他们把那人的名字刻在碎陶片上。普鲁塔克讲过，有个不识字的人请陌生人帮忙，要写的名字是阿里斯提德。人人都叫他“公正者”，这人听烦了。陌生人照着写了。他就是阿里斯提德。\n\n' +
    '公元前146年，罗马人征服了希腊。然后，他们把儿子送到雅典去上学。',
  'Faction.name.103': '美索不达米亚',
  'Faction.desc.103':
    '底格里斯河和幼发拉底河之间，石头很少，好木料几乎没有，泥巴却用也用不完。于是什么都用泥做：房子、罐子，连镰刀也是。五千多年前，人们开始把符号也按进泥里。\n\n' +
    '他们喜欢六十六十地数，这习惯一直留到了今天。一小时有60分钟，就是这么来的。\n\n' +
    '约公元前1750年，有个叫纳尼的人气坏了。乌尔的商人埃亚纳西尔拿劣质铜来卖给他，还对他派去的人很不客气。纳尼让人把这些全写在泥板上，而泥板很能放。这封信如今躺在伦敦的博物馆里，埃亚纳西尔也闻名全世界，只是出名的方式，他大概不会喜欢。\n\n' +
    '公元前539年，波斯的居鲁士攻下巴比伦，后来又换了一个个国王。书吏们照样写字。已知最晚的泥板来自公元1世纪，上面写的是：行星将会走到哪里。',
  'Faction.name.104': '印度河流域',
  'Faction.desc.104':
    '约公元前2600年，印度河和附近的河边长出了一座座大城，就在今天的巴基斯坦和印度。每座城的商人，称东西都用同一种小石方块，最小的还不到一克。看来，有人特别较真。\n\n' +
    '那里没有一面墙夸耀国王，也没有一面墙夸耀胜仗。人们挖到的是骰子、玩具小车，还有小鸟形状的哨子。\n\n' +
    '他们的文字到今天也没人读懂，其实帮手一度近在眼前。四千多年前，美索不达米亚有个人叫舒伊利舒，他的印章上写着：美路哈语翻译。美路哈很可能就是印度河边的这片土地。可惜，他没留下一本词典。\n\n' +
    '大约从公元前1900年起，人们离开城市，搬进了村庄，也许是因为雨水靠不住了。19世纪，修铁路的人搬走哈拉帕的老砖，拿去垫铁轨。直到20世纪20年代，大家才知道，火车是从什么上面开过去的。',
  'Faction.name.105': '玛雅',
  'Faction.desc.105':
    '人是怎么来的？玛雅人的古书《波波尔·乌》知道。众神先用泥巴试，泥人一见水就散了。木头人呢，心里什么也没有。只有玉米做的人，说了声谢谢。\n\n' +
    '从墨西哥南部到洪都拉斯，玛雅人住在许多小王国里。他们写数字，一点是一，一横是五，一枚贝壳就是什么也没有。他们这样数日子，从公元前3114年的某一天数起。2012年12月，一个大周期满了，别处有人等着世界末日。而在玛雅的历法里，来的是第二天。\n\n' +
    '巧克力是用来喝的，要从高处倒下来，才有泡沫。可可豆也是钱，所以积蓄是可以喝掉的。\n\n' +
    '9世纪，经过战争和旱年，南方的许多城市空了。最后一个自由的王国，1697年才落到西班牙人手里。玛雅人一直都在。几百万人说着他们的语言，玉米也长得很好。',
  'Faction.name.106': '中国',
  'Faction.desc.106':
    '黄河边长小米，长江边长水稻。丝绸呢，传说是从一杯茶开始的。一个蚕茧掉进了茶里，黄帝的妻子伸手去捞，蚕茧却散成了一根丝。这样一根丝，能有一公里长。等她抽完，茶早该凉了。\n\n' +
    '三千多年前，人们把字刻在骨头上。今天的孩子刚学写字，也能认出其中的“山”。\n\n' +
    '公元132年，张衡在洛阳向朝廷献上一件铜器，上面有八条龙。每条龙嘴里含着一颗铜球，下面各蹲着一只张大嘴的蟾蜍。有一天，一颗球掉了下来，可谁也没觉得有什么动静。几天后，信使骑马赶到：遥远的西边，地震了。\n\n' +
    '那时候，许多罗马人还以为丝绸是树上长的。据说到了6世纪，才有修士把答案带到君士坦丁堡：几粒蚕卵，藏在一根空心手杖里。',
  'Faction.name.107': '腓尼基',
  'Faction.desc.107':
    '黎巴嫩的山和大海之间，只放得下几块田、几个港口，还有许许多多雪松。于是，人们造起了船。他们用自己的城来称呼自己：比布鲁斯人、西顿人、推罗人。“腓尼基人”是希腊人叫的。\n\n' +
    '他们用22个字母写字。第一个叫“阿列夫”，意思是牛。你把大写的A倒过来看看：它还在望着你，两只角一只也不少。\n\n' +
    '希罗多德说，约公元前600年，腓尼基水手受埃及国王尼科之托，绕着非洲走了整整一圈。他们一路靠岸播种，等收了粮食再走，第三年才回来。他们说，在那边，正午的太阳挂在北方。这一点，希罗多德说什么也不信。可是在非洲最南端，太阳就是挂在那里。\n\n' +
    '公元前146年，罗马毁掉了迦太基，那是他们建立的最大的城。他们自己的书写在纸莎草上，几乎全都没了。所以，给了世界字母的人，我们多半是从别人的书里认识的。',
  'Faction.name.108': '波斯',
  'Faction.desc.108':
    '约公元前550年，波斯还是伊朗高原上的一个小王国。五十年后，它的国王已经从爱琴海管到了印度河。这可少不了好信使。希罗多德写道，无论是雪是雨，是酷暑还是黑夜，都拦不住他们。\n\n' +
    '他还讲过，波斯人怎么决定大事：边喝酒边商量。第二天酒醒了，再想一遍。要是还觉得好，那就去做。\n\n' +
    '水从地下的暗渠流进田里。暗渠长达许多公里，全靠人手挖成，有些到今天还在用。有了水，高墙后面就有了花园。古人称呼这种花园的词，后来成了西方语言里的“天堂”。\n\n' +
    '公元前330年，帝国落到亚历山大大帝手里。帕提亚人和萨珊人又建起新的帝国，最后一个在651年结束。花园比它们都活得久。就连泰姬陵前的花园，也是照波斯的样子修的。',
  'Faction.name.109': '安第斯',
  'Faction.desc.109':
    '安第斯人住在一座楼梯上。最下面是海，海里有鱼。往上长着玉米，再往上是土豆。站在最顶上的是羊驼，它们谁都俯视。\n\n' +
    '高处夜里结霜，白天大太阳，有人就想出了好办法。土豆在外面放一夜，第二天光着脚把水踩出来，剩下的交给太阳。这样的土豆能放好多年，今天还有人做。\n\n' +
    '15世纪，印加人开始建立帝国，最后南北长约4000公里。他们没有车，没有铁，没有钱币，但是有绳结。记账全靠一种叫“奇普”的绳子。上面的数字，我们能读懂。剩下的也许是故事，也许还是土豆。\n\n' +
    '1532年，西班牙人抓住了印加王阿塔瓦尔帕，帝国倒下了。可是在库斯科南边，四个村子至今还用草编一座桥，横跨阿普里马克河，每年一座新的。旧桥顺水漂走，接着大家就跳起舞来。',

  'Faction.favor.0': '接触',
  'Faction.favor.1': '对话',
  'Faction.favor.2': '合作',
  'Faction.favor.3': '伙伴',
  'Faction.favor.4': '同盟',

  'BookFactionView.label.max': '已满',
  'BookFactionView.btn.detail': '查看',

  'BookFactionDetailView.title': '文明详情',
  'BookFactionDetailView.tab.favor': '外交',
  'BookFactionDetailView.tab.shop': '商店',
  'BookFactionDetailView.tab.info': '故事',
  'BookFactionDetailView.tab.collect': '城市',
  'BookFactionDetailView.desc.favor': '赠送以下资源，可以提升与该文明的友好度。',
  'BookFactionDetailView.btn.submit': '增进友谊',
  'BookFactionDetailView.label.empty': '已售罄',
  'BookFactionDetailView.tip.collectAttribute': '发现全部城市可获得：',
  'BookFactionDetailView.tip.collect': '还没找到这座城市，从驿站派出斥候去找找吧',

  'FactionShopItem.label.purchaseTimes': '购买次数：',
  'FactionShopItem.btn.buy': '购买',
  'FactionShopItem.tip.purchaseSuccess': '购买成功',
};
