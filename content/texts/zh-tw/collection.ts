/** The collection: buildings, wonders, celebrities, civilizations. And the wonder on the map. */
export default {
  'BookPage.title.building': '建築',
  'BookPage.title.wonder': '奇觀',
  'BookPage.title.celebrity': '名人',
  'BookPage.title.faction': '文明外交',
  'BookPage.label.process': '已發現',

  // The progress follows.
  'CollectionBuff.name.1': '石器時代卡牌',
  'CollectionBuff.name.2': '青銅時代卡牌',
  'CollectionBuff.name.3': '鐵器時代卡牌',
  'CollectionBuff.name.4': '奇觀',
  'CollectionBuff.name.5': '領袖',
  'CollectionBuff.name.6': '智者',
  'CollectionBuff.name.7': '先驅',
  'CollectionBuff.name.8': '工匠',
  'CollectionBuff.label.max': 'MAX',

  'BookWonderDetailView.btn.unlock': '啟用',
  'BookWonderDetailView.btn.share': '分享',

  'BookWonderReward.preview.title': '奇觀獎勵',
  'BookWonderReward.preview.desc': '啟用奇觀可獲得以下獎勵',

  'Wonder.name.1': '哥貝克力石陣',
  'Wonder.desc.1':
    '安納托利亞山丘上的一圈圈雕刻石柱，比任何城市都古老。一萬一千多年前，立起它們的人沒有金屬，沒有輪子，連鍋子都沒有。可是他們會刻狐狸、禿鷲和蠍子，朋友想必也不少。',
  'Wonder.name.2': '古夫金字塔',
  'Wonder.desc.2':
    '兩百萬塊石頭，一個尖頂。很長很長的時間裡，沒有什麼比它更高。有個叫梅勒的人，沿著尼羅河替它運石灰石，還寫了日記。那是已知最早寫了字的紙莎草，裡面記的大多是坐船的事。',
  'Wonder.name.3': '巨石陣',
  'Wonder.desc.3':
    '白晝最長的那天，太陽準時從該出來的地方升起。1915年，塞西爾·查布在拍賣會上買下了這些石頭。聽說他本來是去買椅子的。三年後，他把石頭送給了國家。',
  'Wonder.name.4': '摩艾石像',
  'Wonder.desc.4':
    '復活節島上的石頭面孔，靜靜守望著村莊。島上的人一直說，石像是自己走過來的。2012年，十八個人拿繩子試了試，一尊四噸重的複製品真的走了起來。',
  'Wonder.name.5': '克諾索斯宮',
  'Wonder.desc.5':
    '房間多得連傳說都在裡面迷了路。有一面牆上，人們從奔跑的公牛背上翻過跟斗。這是怎麼做到的，學者們到今天還在爭論。沒人問過那頭牛。',
  'Wonder.name.6': '帕德嫩神廟',
  'Wonder.desc.6':
    '沒有一條線是真正筆直的，看上去卻完美無缺。柱子中間微微鼓起，還稍稍向裡傾斜。要是一直往上長，它們會在雲層上面碰頭。神廟本身，大約九年就立起來了。',
  'Wonder.name.7': '兵馬俑',
  'Wonder.desc.7':
    '幾千名陶土士兵，沒有兩張相同的臉。1974年，幾位農民挖井時發現了他們。當年的士兵都上了顏色，有紅，有綠，甚至有紫。秦始皇的身後世界，得是彩色的。',
  'Wonder.name.8': '羅馬競技場',
  'Wonder.desc.8':
    '五萬個座位，外加一個很聰明的遮陽棚。太陽太曬的時候，水手們會在觀眾頭頂拉開一大片帆布。每個門都有編號，方便大家找座位。有幾個號碼，今天還看得清。',
  'Wonder.name.9': '馬雅金字塔',
  'Wonder.desc.9':
    '高出樹梢的階梯。到奇琴伊察那座大金字塔腳下拍拍手，它會用鳳尾綠咬鵑的叫聲回答你。當年是不是故意的，沒人知道。',
  'Wonder.name.10': '吳哥窟',
  'Wonder.desc.10':
    '五座塔，一圈護城河，和值得早起的日出。牆上刻著將近兩千名女子，髮型有幾十種。12世紀的梳頭師傅，一定忙得很。',
  'Wonder.name.11': '泰姬瑪哈陵',
  'Wonder.desc.11':
    '隨光線變換顏色的白色大理石，為愛而建。這是沙賈汗為妻子慕塔芝·瑪哈修的，花了大約二十年。四座高塔微微向外傾斜。萬一哪天大地搖晃，它們會朝遠離她的方向倒下。',
  'Wonder.name.12': '紐格蘭治墓',
  'Wonder.desc.12':
    '每年一次，冬天的太陽會找到路照進來。這座墓有五千多年了，陽光只停留17分鐘。每年有幾萬人抽籤，想在裡面占個位子。抽中的人，接著就盼那天別有雲。',
  'Wonder.name.13': '馬爾他巨石神廟',
  'Wonder.desc.13':
    '馬爾他人說，這些石頭是巨人搬來的。據說其中有一位女巨人，靠吃豆子和蜂蜜過活，工作時肩上還背著個娃娃。最老的幾座神廟，已經站了五千多年。',
  'Wonder.name.14': '烏爾大塔廟',
  'Wonder.desc.14':
    '給沒有山的土地造一座山。大約4100年前，國王烏爾納姆修了它，還把自己的名字印在磚上。一千五百年後，國王那波尼德來修補，也簽了個名。',
  'Wonder.name.15': '卡納克神廟',
  'Wonder.desc.15':
    '一片石柱森林，長了兩千年。神廟裡擠得放不下了，祭司們就把舊雕像埋到院子底下，光銅像就有約一萬七千尊。1903年，它們又見到了陽光。神也需要大掃除。',
  'Wonder.name.16': '殷墟',
  'Wonder.desc.16':
    '商朝最後的都城，人們把問題寫在骨頭上。很久以後，藥鋪把它們當「龍骨」賣，磨成粉入藥。1899年，學者王懿榮注意到了上面的字。那時候，已經有不少歷史被喝下去了。',
  'Wonder.name.17': '空中花園',
  'Wonder.desc.17':
    '人人都誇過它，卻至今沒人找到它。傳說國王尼布甲尼撒為妻子種下了它，因為她想念家鄉的青山。國王叫人寫了許多自己修過的建築，花園卻一個字也沒提。',
  'Wonder.name.18': '拉文塔',
  'Wonder.desc.18':
    '墨西哥綠蔭裡的巨大石頭腦袋。奧爾梅克人在院子底下埋了十六個小石人，站在一起，像在開會。後來有人挖開看了看，見大家都在，又把坑填上了。',
  'Wonder.name.19': '阿育王石柱',
  'Wonder.desc.19':
    '把善意的話刻在石頭上，讓人人都能讀到。14世紀，一位蘇丹用42個輪子的大車，把一根石柱運到了德里。可是沒有一位學者能唸給他聽。1837年，詹姆斯·普林塞普讀懂了。',
  'Wonder.name.20': '長城',
  'Wonder.desc.20':
    '翻過山嶺，穿過荒漠，一個夏天也走不完。明朝的工匠往灰漿裡摻糯米，到今天還黏得牢牢的。還有，從月球上是看不見它的。',
  'Wonder.name.21': '特洛伊',
  'Wonder.desc.21':
    '一座山丘，九座城，一匹出了名的馬。1870年代，海因里希·施里曼急著找到荷馬的特洛伊，結果一路挖穿了它。他找到的那批寶藏，早了一千年。',
  'Wonder.name.22': '萬神殿',
  'Wonder.desc.22':
    '雨會從屋頂落進來。本來就是這麼設計的。大約1900年前，哈德良建了它，混凝土圓頂寬43公尺。門上刻的卻是阿格里帕的名字，他的神廟原先就在這裡。哈德良自己的名字，一個字也沒留。',
  'Wonder.name.23': '哈德良長城',
  'Wonder.desc.23':
    '從海岸到海岸，沿途能看見好多綿羊。不是每個士兵都受得了這裡的天氣。附近的要塞裡有一封寫在薄木片上的信：有人寄來了襪子、涼鞋和兩條內褲。',

  'Wonder.point.name': '進度',

  'WonderStage.title.1': '奇觀第一階段',
  'WonderStage.title.2': '奇觀第二階段',
  'WonderStage.title.3': '奇觀第三階段',
  'WonderStage.title.4': '奇觀第四階段',
  'WonderStage.title.5': '奇觀落成',

  'WonderPage.tab.donate': '建造',
  'WonderPage.tab.altar': '祭壇',
  'WonderPage.title.altar': '祭壇',
  'WonderPage.rule.title': '規則',
  'WonderPage.rule.desc':
    '1. 奇觀分四個階段建成。\n2. 捐獻材料，推動建造進度。\n3. 有些階段還需要等待一段時間。\n4. 每完成一個階段都有獎勵。\n5. 只要捐獻過一次，就能分享最後的獎勵。\n6. 完成階段還會帶來祭壇的供奉次數。',
  'WonderPage.desc.stageReward': '每個階段都有獎勵。只要捐獻過一次，就能分享最後的獎勵。',
  'WonderPage.desc.condition': '滿足以下條件，進入下一階段',
  'WonderPage.desc.exchange': '點選材料即可捐獻',
  'WonderPage.desc.altar': '供奉材料，等一份驚喜',
  'WonderPage.desc.wonderComplete': '奇觀落成了，它會屹立很久很久。',
  'WonderPage.label.leftTime': '等待時間：',
  'WonderPage.label.timeEnd': '等待結束',
  'WonderPage.label.donateProgress': '進度',
  'WonderPage.label.spinTimes': '剩餘供奉次數',
  'WonderPage.btn.donate': '捐獻',
  'WonderPage.btn.spin': '供奉',
  'WonderPage.tip.donateComplete': '奇觀已經落成，不用再捐獻了',
  'WonderPage.tip.altarNotOpen': '祭壇在奇觀第二階段開放',

  'WonderDonateView.title': '捐獻',
  'WonderDonateView.desc': '捐獻資源，推動奇觀的建造進度。',
  'WonderDonateView.tip.limit': '材料可捐獻次數：{0} / {1}',

  'WonderStageReward.preview.title': '可能的獎勵',
  'WonderStageReward.preview.desc':
    '這個階段可能帶來這些獎勵，以及祭壇供奉次數：<color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'WonderStageReward.claim.title': '階段完成',
  'WonderStageReward.claim.desc':
    '這些獎勵歸你了，還有祭壇供奉次數：<color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',

  'WonderAltarReward.title': '回禮',
  'WonderAltarReward.desc': '祭壇今天心情不錯。',

  'WonderRankView.title': '捐獻排行',
  'WonderRankView.tip': '',
  'WonderRankView.btn.ok': '好的',
  'WonderRankView.desc.empty': '還沒有人捐獻',
  'WonderRankView.tip.stageLock': '這個階段還沒開始',

  'WonderRankReward.preview.title': '獎勵',
  'WonderRankReward.preview.desc': '捐獻越多，收穫越多。',

  'Celebrity.type.all': '全部',
  'Celebrity.type.1': '領袖',
  'Celebrity.type.2': '智者',
  'Celebrity.type.3': '先驅',
  'Celebrity.type.4': '工匠',
  'Celebrity.quality.all': '全部品質',
  'Celebrity.quality.1': '白色',
  'Celebrity.quality.2': '綠色',
  'Celebrity.quality.3': '藍色',
  'Celebrity.quality.4': '紫色',
  'Celebrity.quality.5': '金色',
  'Celebrity.name.1001': '阿育王',
  'Celebrity.name.1002': '希帕提亞',
  'Celebrity.name.1003': '萊夫·艾瑞克森',
  'Celebrity.desc.1001':
    '印度皇帝，約西元前304年至前232年。他征服了羯陵伽，在那裡看到的一切讓他深受震動，於是把自己的悔恨刻在了岩石上。\n\n' +
    '從那以後，他派出去的不再是軍隊，而是老師。他在路邊種樹、挖井，連廚房也得改：他宣布，每天只用兩隻孔雀和一頭鹿，不久以後，連這些也不用了。',
  'Celebrity.desc.1002':
    '亞歷山卓的學者，約西元355年至415年。她講授數學和星空，學生們渡海而來，只為聽她講課。\n\n' +
    '其中有個叫西內修斯的，後來當了主教，還常常寫信向她請教。有一次，他想要一件能量出水有多重的儀器。她的書都失傳了，他的信卻留到了今天。',
  'Celebrity.desc.1003':
    '北歐航海家，約西元970年至1020年。他的父親紅髮艾瑞克，給一座滿是冰的島取名格陵蘭，意思是「綠色的土地」，好讓更多人願意來。\n\n' +
    '萊夫繼續向西，踏上了北美，比哥倫布早了約五百年。薩迦裡說，他在那裡找到了葡萄，就把那裡叫作文蘭。後來，人們在紐芬蘭找到了北歐人房屋的遺跡。',

  'CelebrityDesc.label.specialAttribute': '特殊效果：',

  'CelebritySetBuff.desc.101': '三位領袖',
  'CelebritySetBuff.desc.102': '三位智者',
  'CelebritySetBuff.desc.103': '三位先驅',
  'CelebritySetBuff.desc.104': '三位工匠',
  'CelebritySetBuff.desc.105': '三種不同類型',
  'CelebritySetBuff.desc.106': '三位藍色名人',
  'CelebritySetBuff.desc.107': '三位紫色名人',
  'CelebritySetBuff.desc.108': '三位金色名人',
  'CelebritySetBuff.desc.109': '三種不同品質',
  'CelebritySetBuff.desc.110': '三位男性',
  'CelebritySetBuff.desc.111': '三位女性',
  'CelebritySetBuff.desc.112': '兩位領袖',
  'CelebritySetBuff.desc.113': '兩位智者',
  'CelebritySetBuff.desc.114': '兩位先驅',
  'CelebritySetBuff.desc.115': '兩位工匠',
  'CelebritySetBuff.desc.116': '兩種不同類型',
  'CelebritySetBuff.desc.117': '兩位藍色名人',
  'CelebritySetBuff.desc.118': '兩位紫色名人',
  'CelebritySetBuff.desc.119': '兩位金色名人',
  'CelebritySetBuff.desc.120': '兩種不同品質',

  'BookCelebrityDetailView.tab.buff': '加成',
  'BookCelebrityDetailView.tab.info': '生平',
  'BookCelebrityDetailView.btn.unlock': '邀請',
  'BookCelebrityDetailView.btn.upgrade': '升級',
  'BookCelebrityDetailView.btn.max': 'MAX',

  'BookCelebrityUnlockView.title': '邀請',
  'BookCelebrityUnlockView.btn.unlock': '邀請',
  'BookCelebrityUnlockView.desc': '邀請這位名人來你的城鎮？',

  'BookCelebrityUpgradeView.title': '升級',
  'BookCelebrityUpgradeView.btn.upgrade': '升級',
  'BookCelebrityUpgradeView.tip.success': '升級成功',

  'BookCelebrityResultView.tip': '大家又多了一位新朋友！',
  'BookCelebrityResultView.btn.confirm': '歡迎！',

  'CampaignCelebrityView.title': '名人',
  'CampaignCelebrityView.detail.buff': '加成',
  'CampaignCelebrityView.buff.desc': '搭配得好，隊伍就能獲得加成',
  'CampaignCelebrityView.btn.back': '返回',
  'CampaignCelebrityView.btn.activate': '請來',
  'CampaignCelebrityView.btn.replace': '更換',
  'CampaignCelebrityView.label.activated': '已入住',
  'CampaignCelebrityView.label.leftTime': '距離下次更換',
  'CampaignCelebrityView.tip.activated': '城裡住著一位名人，你可以換另一位來',
  'CampaignCelebrityView.tip.notActivated': '選一位名人住進城鎮',
  'CampaignCelebrityView.tip.empty': '還沒有名人，去圖鑑裡邀請一位吧',
  'CampaignCelebrityView.tip.waitReplaceCD': '稍等一會兒，再請下一位',
  'CampaignCelebrityView.tip.replaceSuccess': '新的名人搬進來了',

  'Faction.name.101': '埃及',
  'Faction.desc.101':
    '每年夏天，尼羅河都會漫過河岸。水退以後，田裡留下一層黑泥。所以埃及人把自己的國家叫作「黑土地」。黑土地給了他們麵包和啤酒，還有遲早會上門的稅官。\n\n' +
    '約西元前3100年，河谷和三角洲合成一個王國。中間歇過幾次，前後還是延續了三千年。貓在這裡過得很好。希羅多德說，要是家裡的貓死了，全家人都會剃掉眉毛。\n\n' +
    '底比斯那些替國王挖陵墓的工匠，有一份缺勤名單。有人被蠍子螫了，有人要在家釀啤酒。西元前12世紀，糧食遲遲不發，他們放下工具，到一座神廟後面坐了下來。這是我們知道的第一次罷工。\n\n' +
    '西元前30年，克麗奧佩脫拉去世，埃及歸了羅馬。漸漸地，古老的符號再也沒人會讀，直到1822年，商博良找到了鑰匙。現在，什麼都能重新讀懂了，連請假的理由也不例外。',
  'Faction.name.102': '希臘',
  'Faction.desc.102':
    '柏拉圖寫道，希臘人住在大海四周，就像青蛙圍著池塘。從西班牙到黑海，大約有一千座城，每座城都有自己的法律、自己的錢幣和自己的看法。\n\n' +
    '他們從腓尼基人那裡借來字母，又添上了母音。最古老的希臘文句子裡，有一句刻在雅典的一只酒壺上，時間約為西元前740年。上面說：誰的舞步最輕盈，這只壺就歸誰。\n\n' +
    '雅典人每年可以投一次票，把一個人送走十年。他們把那人的名字刻在碎陶片上。普魯塔克講過，有個不識字的人請陌生人幫忙，要寫的名字是亞里斯泰德。人人都叫他「公正者」，這人聽煩了。陌生人照著寫了。他就是亞里斯泰德。\n\n' +
    '西元前146年，羅馬人征服了希臘。然後，他們把兒子送到雅典去上學。',
  'Faction.name.103': '美索不達米亞',
  'Faction.desc.103':
    '底格里斯河和幼發拉底河之間，石頭很少，好木料幾乎沒有，泥巴卻用也用不完。於是什麼都用泥做：房子、罐子，連鐮刀也是。五千多年前，人們開始把符號也按進泥裡。\n\n' +
    '他們喜歡六十六十地數，這習慣一直留到了今天。一小時有60分鐘，就是這麼來的。\n\n' +
    '約西元前1750年，有個叫納尼的人氣壞了。烏爾的商人埃亞納西爾拿劣質銅來賣給他，還對他派去的人很不客氣。納尼請人把這些全寫在泥板上，而泥板很耐放。這封信如今躺在倫敦的博物館裡，埃亞納西爾也聞名全世界，只是出名的方式，他大概不會喜歡。\n\n' +
    '西元前539年，波斯的居魯士攻下巴比倫，後來又換了一個個國王。書吏們照樣寫字。已知最晚的泥板來自西元1世紀，上面寫的是：行星將會走到哪裡。',
  'Faction.name.104': '印度河流域',
  'Faction.desc.104':
    '約西元前2600年，印度河和附近的河邊長出了一座座大城，就在今天的巴基斯坦和印度。每座城的商人，秤東西都用同一種小石方塊，最小的還不到一公克。看來，有人特別講究。\n\n' +
    '那裡沒有一面牆誇耀國王，也沒有一面牆誇耀勝仗。人們挖到的是骰子、玩具小車，還有小鳥形狀的哨子。\n\n' +
    '他們的文字到今天也沒人讀懂，其實幫手一度近在眼前。四千多年前，美索不達米亞有個人叫舒伊利舒，他的印章上寫著：美路哈語翻譯。美路哈很可能就是印度河邊的這片土地。可惜，他沒留下一本詞典。\n\n' +
    '大約從西元前1900年起，人們離開城市，搬進了村莊，也許是因為雨水靠不住了。19世紀，修鐵路的人搬走哈拉帕的老磚，拿去墊鐵軌。直到1920年代，大家才知道，火車是從什麼上面開過去的。',
  'Faction.name.105': '馬雅',
  'Faction.desc.105':
    '人是怎麼來的？馬雅人的古書《波波爾·烏》知道。眾神先用泥巴試，泥人一碰水就散了。木頭人呢，心裡什麼也沒有。只有玉米做的人，說了聲謝謝。\n\n' +
    '從墨西哥南部到宏都拉斯，馬雅人住在許多小王國裡。他們寫數字，一點是一，一橫是五，一枚貝殼就是什麼也沒有。他們這樣數日子，從西元前3114年的某一天數起。2012年12月，一個大週期滿了，別處有人等著世界末日。而在馬雅的曆法裡，來的是第二天。\n\n' +
    '巧克力是用來喝的，要從高處倒下來，才有泡沫。可可豆也是錢，所以積蓄是可以喝掉的。\n\n' +
    '9世紀，經過戰爭和旱年，南方的許多城市空了。最後一個自由的王國，1697年才落到西班牙人手裡。馬雅人一直都在。幾百萬人說著他們的語言，玉米也長得很好。',
  'Faction.name.106': '中國',
  'Faction.desc.106':
    '黃河邊長小米，長江邊長水稻。絲綢呢，傳說是從一杯茶開始的。一個蠶繭掉進了茶裡，黃帝的妻子嫘祖伸手去撈，蠶繭卻散成了一根絲。這樣一根絲，能有一公里長。等她抽完，茶早該涼了。\n\n' +
    '三千多年前，人們把字刻在骨頭上。今天的孩子剛學寫字，也能認出其中的「山」。\n\n' +
    '西元132年，張衡在洛陽向朝廷獻上一件銅器，上面有八條龍。每條龍嘴裡含著一顆銅球，下面各蹲著一隻張大嘴的蟾蜍。有一天，一顆球掉了下來，可是誰也沒覺得有什麼動靜。幾天後，信使騎馬趕到：遙遠的西邊，地震了。\n\n' +
    '那時候，許多羅馬人還以為絲綢是樹上長的。據說到了6世紀，才有修士把答案帶到君士坦丁堡：幾粒蠶卵，藏在一根空心手杖裡。',
  'Faction.name.107': '腓尼基',
  'Faction.desc.107':
    '黎巴嫩的山和大海之間，只放得下幾塊田、幾個港口，還有許許多多雪松。於是，人們造起了船。他們用自己的城來稱呼自己：比布魯斯人、西頓人、推羅人。「腓尼基人」是希臘人叫的。\n\n' +
    '他們用22個字母寫字。第一個叫「阿列夫」，意思是牛。你把大寫的A倒過來看看：它還在望著你，兩隻角一隻也不少。\n\n' +
    '希羅多德說，約西元前600年，腓尼基水手受埃及國王尼科之託，繞著非洲走了整整一圈。他們一路靠岸播種，等收了糧食再走，第三年才回來。他們說，在那邊，正午的太陽掛在北方。這一點，希羅多德說什麼也不信。可是在非洲最南端，太陽就是掛在那裡。\n\n' +
    '西元前146年，羅馬毀掉了迦太基，那是他們建立的最大的城。他們自己的書寫在紙莎草上，幾乎全都沒了。所以，給了世界字母的人，我們多半是從別人的書裡認識的。',
  'Faction.name.108': '波斯',
  'Faction.desc.108':
    '約西元前550年，波斯還是伊朗高原上的一個小王國。五十年後，它的國王已經從愛琴海管到了印度河。這可少不了好信使。希羅多德寫道，無論是雪是雨，是酷暑還是黑夜，都攔不住他們。\n\n' +
    '他還講過，波斯人怎麼決定大事：邊喝酒邊商量。第二天酒醒了，再想一遍。要是還覺得好，那就去做。\n\n' +
    '水從地下的暗渠流進田裡。暗渠長達許多公里，全靠人手挖成，有些到今天還在用。有了水，高牆後面就有了花園。古人稱呼這種花園的詞，後來成了西方語言裡的「天堂」。\n\n' +
    '西元前330年，帝國落到亞歷山大大帝手裡。帕提亞人和薩珊人又建起新的帝國，最後一個在651年結束。花園比它們都活得久。就連泰姬瑪哈陵前的花園，也是照波斯的樣子修的。',
  'Faction.name.109': '安地斯',
  'Faction.desc.109':
    '安地斯人住在一座樓梯上。最下面是海，海裡有魚。往上長著玉米，再往上是馬鈴薯。站在最頂上的是羊駝，牠們誰都俯視。\n\n' +
    '高處夜裡結霜，白天大太陽，有人就想出了好辦法。馬鈴薯在外面放一夜，第二天光著腳把水踩出來，剩下的交給太陽。這樣的馬鈴薯能放好多年，今天還有人做。\n\n' +
    '15世紀，印加人開始建立帝國，最後南北長約4000公里。他們沒有車，沒有鐵，沒有錢幣，但是有繩結。記帳全靠一種叫「奇普」的繩子。上面的數字，我們能讀懂。剩下的也許是故事，也許還是馬鈴薯。\n\n' +
    '1532年，西班牙人抓住了印加王阿塔瓦爾帕，帝國倒下了。可是在庫斯科南邊，四個村子至今還用草編一座橋，橫跨阿普里馬克河，每年一座新的。舊橋順水漂走，接著大家就跳起舞來。',

  'Faction.favor.0': '接觸',
  'Faction.favor.1': '對話',
  'Faction.favor.2': '合作',
  'Faction.favor.3': '夥伴',
  'Faction.favor.4': '同盟',

  'BookFactionView.label.max': '已滿',
  'BookFactionView.btn.detail': '查看',

  'BookFactionDetailView.title': '文明詳情',
  'BookFactionDetailView.tab.favor': '外交',
  'BookFactionDetailView.tab.shop': '商店',
  'BookFactionDetailView.tab.info': '故事',
  'BookFactionDetailView.tab.collect': '城市',
  'BookFactionDetailView.desc.favor': '贈送以下資源，可以提升與該文明的友好度。',
  'BookFactionDetailView.btn.submit': '增進友誼',
  'BookFactionDetailView.label.empty': '已售完',
  'BookFactionDetailView.tip.collectAttribute': '發現全部城市可獲得：',
  'BookFactionDetailView.tip.collect': '還沒找到這座城市，從驛站派出斥候去找找吧',

  'FactionShopItem.label.purchaseTimes': '購買次數：',
  'FactionShopItem.btn.buy': '購買',
  'FactionShopItem.tip.purchaseSuccess': '購買成功',
};
