/** Texts for rows of the design tables and for screens that were added later. */
export default {
  // Celebrities. In brackets: type (leader, sage, pioneer, craftsman) and sex, as in the table GreatPerson.

  // sage, man
  'Celebrity.name.1004': '蘇格拉底',
  'Celebrity.desc.1004': '雅典哲學家，約西元前470年至前399年。他一個字也沒寫下，可是問題問得太好，我們到今天還在問。',
  // craftsman, woman
  'Celebrity.name.1005': '莎芙',
  'Celebrity.desc.1005': '列斯伏斯島的詩人，約西元前600年。她的詩歌只剩寥寥幾首，讀來仍像今早剛寫的。',
  // leader, man
  'Celebrity.name.1006': '漢尼拔',
  'Celebrity.desc.1006': '迦太基將軍，西元前247年至約前183年。他帶著軍隊和大象，冒雪翻過了阿爾卑斯山。',
  // pioneer, man
  'Celebrity.name.1007': '皮西亞斯',
  'Celebrity.desc.1007': '來自馬薩利亞的船長，約西元前325年。他繞不列顛航行一圈，還說起一個太陽幾乎不落的地方。',
  // craftsman, man
  'Celebrity.name.1008': '伊索',
  'Celebrity.desc.1008': '希臘的故事大王，約西元前600年。他的狐狸、烏鴉和烏龜，一直教我們道理到今天。',
  // sage, woman
  'Celebrity.name.1009': '薩萊諾的特羅塔',
  'Celebrity.desc.1009': '12世紀義大利南部的醫者。她把有用的療法寫下來，醫生們一抄就是三百年。',
  // pioneer, man
  'Celebrity.name.1010': '伊本·巴圖塔',
  'Celebrity.desc.1010': '摩洛哥旅行家，1304年至約1368年。他出門去麥加，回家時已過了24年，走了半個世界。',
  // leader, woman
  'Celebrity.name.1011': '托米麗司',
  'Celebrity.desc.1011': '馬薩格泰女王，西元前6世紀。據說她在遼闊的草原上打敗了大名鼎鼎的居魯士。',
  // craftsman, man
  'Celebrity.name.1012': '維特魯威',
  'Celebrity.desc.1012': '羅馬建築師，西元前1世紀。他用十卷書講明白，房子怎樣才能堅固、實用又美觀。',
  // pioneer, woman
  'Celebrity.name.1013': '遠行者古德里德',
  'Celebrity.desc.1013': '北歐航海家，約980年至1050年。她在美洲生過孩子，後來又一路走到了羅馬。',
  // sage, man
  'Celebrity.name.1014': '奧瑪·開儼',
  'Celebrity.desc.1014': '波斯學者，1048年至1131年。他解方程，測算一年有多長，還寫下關於玫瑰的詩。',
  // leader, man
  'Celebrity.name.2001': '尤利烏斯·凱撒',
  'Celebrity.desc.2001': '羅馬政治家，西元前100年至前44年。他征服高盧，寫了本好書記下此事，還留給我們閏年。',
  // leader, woman
  'Celebrity.name.2002': '布狄卡',
  'Celebrity.desc.2002': '愛西尼女王，西元1世紀。她起兵反抗羅馬人，不列顛至今還記得她的戰車。',
  // craftsman, woman
  'Celebrity.name.2003': '紫式部',
  'Celebrity.desc.2003': '日本宮廷女官，約973年至1014年。她寫下的《源氏物語》，也許是世界上第一部長篇小說。',
  // leader, man
  'Celebrity.name.2004': '帕卡爾',
  'Celebrity.desc.2004': '帕倫克國王，603年至683年。他十二歲登基，在位68年，對建築很有眼光。',
  // sage, man
  'Celebrity.name.2005': '阿基米德',
  'Celebrity.desc.2005': '敘拉古數學家，約西元前287年至前212年。他最好的主意，是在浴缸裡想出來的。',
  // pioneer, man
  'Celebrity.name.2006': '鄭和',
  'Celebrity.desc.2006': '明朝航海家，1371年至約1433年。他的寶船遠航到非洲，還帶回了一頭長頸鹿。',
  // sage, woman
  'Celebrity.name.2007': '賓根的赫德嘉',
  'Celebrity.desc.2007': '萊茵河畔的女修道院院長，1098年至1179年。她懂草藥，會作曲，連皇帝也來請教。',
  // craftsman, man
  'Celebrity.name.2008': '菲迪亞斯',
  'Celebrity.desc.2008': '雅典雕塑家，西元前5世紀。他用黃金和象牙做的宙斯像，是世界奇蹟之一。',
  // leader, woman
  'Celebrity.name.2009': '芝諾比亞',
  'Celebrity.desc.2009': '帕米拉女王，西元3世紀。她從一片綠洲起家，挑戰羅馬，一路統治到埃及。',
  // pioneer, man
  'Celebrity.name.2010': '馬可·波羅',
  'Celebrity.desc.2010': '威尼斯商人，1254年至1324年。他講了太多中國的事，結果沒幾個人相信。',
  // sage, man
  'Celebrity.name.2011': '花拉子密',
  'Celebrity.desc.2011': '巴格達學者，約780年至850年。「代數」之名出自他的書，「演算法」之名出自他本人。',
  // craftsman, man
  'Celebrity.name.2012': '蔡倫',
  'Celebrity.desc.2012': '東漢官員，約50年至121年。他用樹皮、破布和舊漁網，造出了好紙。',
  // leader, woman
  'Celebrity.name.2013': '武則天',
  'Celebrity.desc.2013': '中國女皇帝，624年至705年。以自己的名義統治這片土地的女性，只有她一位。',
  // pioneer, man
  'Celebrity.name.2014': '玄奘',
  'Celebrity.desc.2014': '唐代高僧，602年至664年。他往返印度走了十六年，帶回657部佛經。',
  // sage, man
  'Celebrity.name.2015': '伊本·西那',
  'Celebrity.desc.2015': '布哈拉的醫生，980年至1037年。醫生們捧著他的巨著，學了六百年。',
  // craftsman, man
  'Celebrity.name.2016': '錫南',
  'Celebrity.desc.2016': '鄂圖曼建築大師，約1490年至1588年。他建造了數百座橋梁、浴場和穹頂。',
  // pioneer, woman
  'Celebrity.name.2017': '珍妮·巴雷',
  'Celebrity.desc.2017': '法國植物學家，1740年至1807年。她女扮男裝，成了第一位環遊世界的女性。',
  // sage, woman
  'Celebrity.name.2018': '班昭',
  'Celebrity.desc.2018': '東漢史學家，約45年至116年。父親開了頭的《漢書》，由她寫完。',
  // craftsman, woman
  'Celebrity.name.2019': '阿特蜜希雅',
  'Celebrity.desc.2019': '羅馬畫家，全名阿特蜜希雅·真蒂萊斯基，1593年至約1656年。畫堅強的女性，沒人比她更好。',
  // leader, woman
  'Celebrity.name.3001': '哈特謝普蘇特',
  'Celebrity.desc.3001': '埃及女法老，西元前15世紀。她派船遠航蓬特，給國家帶來了二十年太平。',
  // sage, man
  'Celebrity.name.3002': '孔子',
  'Celebrity.desc.3002': '中國的老師，西元前551年至前479年。他說：己所不欲，勿施於人。',
  // leader, man
  'Celebrity.name.3003': '曼薩·穆薩',
  'Celebrity.desc.3003': '馬利皇帝，14世紀。他去麥加的路上送出太多黃金，連開羅的金價都跌了。',
  // craftsman, man
  'Celebrity.name.3004': '李奧納多·達文西',
  'Celebrity.desc.3004': '托斯卡尼藝術家，1452年至1519年。他畫了一個出名的微笑，還畫了要等幾百年才能造的機器。',
  // leader, woman
  'Celebrity.name.3005': '克麗奧佩脫拉',
  'Celebrity.desc.3005': '埃及末代女王，西元前69年至前30年。她會說許多種語言，和羅馬的大人物過招也不落下風。',
  // sage, man
  'Celebrity.name.3006': '亞里斯多德',
  'Celebrity.desc.3006': '希臘哲學家，西元前384年至前322年。從星星到章魚，他幾乎什麼都寫過。',
  // craftsman, man
  'Celebrity.name.3007': '印何闐',
  'Celebrity.desc.3007': '埃及建築大師，西元前27世紀。他發明了金字塔，後來被奉為醫神。',
  // pioneer, man
  'Celebrity.name.3008': '斐迪南·麥哲倫',
  'Celebrity.desc.3008': '葡萄牙船長，約1480年至1521年。他的船隊第一個環繞了地球。',
  // leader, man
  'Celebrity.name.3009': '亞歷山大大帝',
  'Celebrity.desc.3009': '馬其頓國王，西元前356年至前323年。他率軍打到印度，還用自己的名字命名了約二十座城市。',
  // sage, woman
  'Celebrity.name.3010': '瑪麗·居禮',
  'Celebrity.desc.3010': '華沙出生的科學家，1867年至1934年。她發現了兩種新元素，兩次獲得諾貝爾獎。',
  // craftsman, man
  'Celebrity.name.3011': '米開朗基羅',
  'Celebrity.desc.3011': '托斯卡尼藝術家，1475年至1564年。他畫了四年天花板，畫完脖子都僵了。',
  // pioneer, woman
  'Celebrity.name.3012': '莎卡嘉薇亞',
  'Celebrity.desc.3012': '休休尼族的旅行者，約1788年至1812年。她揹著小寶寶，穿越了半個美洲。',
  // pioneer, woman
  'Celebrity.name.3013': '愛達·勒芙蕾絲',
  'Celebrity.desc.3013': '倫敦數學家，1815年至1852年。她為一台從未造完的計算機器寫了程式。',
  // craftsman, man
  'Celebrity.name.30301': '荷馬',
  'Celebrity.desc.30301': '希臘詩人，西元前8世紀。他歌唱特洛伊，也歌唱一段很長很長的回家路。',
  // leader, man
  'Celebrity.name.30401': '居魯士大帝',
  'Celebrity.desc.30401': '波斯國王，西元前6世紀。他建立了龐大的帝國，也讓各族人保留自己的神。',

  'CardPack.name.12001': '漫遊者卡包',
  'CardPack.desc.12001': '來自許多地方的卡牌。',
  'CardPack.name.30111': '行會卡包',
  'CardPack.desc.30111': '一張任意類型卡牌，藍色或更好。',
  'CardPack.name.30112': '大師卡包',
  'CardPack.desc.30112': '一張任意類型卡牌，紫色或金色。',
  'CardPack.name.30201': '爐火卡包',
  'CardPack.desc.30201': '一張居住建築卡，藍色或更好。',
  'CardPack.name.30202': '豐收卡包',
  'CardPack.desc.30202': '一張採集建築卡，藍色或更好。',
  'CardPack.name.30203': '工坊卡包',
  'CardPack.desc.30203': '一張生產建築卡，藍色或更好。',
  'CardPack.name.30204': '市集卡包',
  'CardPack.desc.30204': '一張商業建築卡，藍色或更好。',
  'CardPack.name.30205': '節慶卡包',
  'CardPack.desc.30205': '一張公共建築卡，藍色或更好。',
  'CardPack.name.30206': '探路者卡包',
  'CardPack.desc.30206': '一張任意類型卡牌，藍色或更好。',
  'CardPack.name.30207': '頂峰卡包',
  'CardPack.desc.30207': '一張任意類型卡牌，藍色或更好。',

  'CardPackPreviewPage.desc.12001': '{odds.12001}\n達到之後的里程碑，機率會更好：{richerOdds.12001}',
  'CardPackPreviewPage.desc.30111': '{odds.30111}',
  'CardPackPreviewPage.desc.30112': '{odds.30112}',
  'CardPackPreviewPage.desc.30201': '僅居住建築。\n{odds.30201}',
  'CardPackPreviewPage.desc.30202': '僅採集建築。\n{odds.30202}',
  'CardPackPreviewPage.desc.30203': '僅生產建築。\n{odds.30203}',
  'CardPackPreviewPage.desc.30204': '僅商業建築。\n{odds.30204}',
  'CardPackPreviewPage.desc.30205': '僅公共建築。\n{odds.30205}',
  'CardPackPreviewPage.desc.30206': '{odds.30206}',
  'CardPackPreviewPage.desc.30207': '{odds.30207}',

  'PurchaseItem.name.1001': '一把寶石',
  'PurchaseItem.desc.1001': '路上用的寶石。',
  'PurchaseItem.name.1002': '一袋寶石',
  'PurchaseItem.desc.1002': '路上用的寶石。',
  'PurchaseItem.name.1003': '一碗寶石',
  'PurchaseItem.desc.1003': '路上用的寶石。',
  'PurchaseItem.name.1004': '一籃寶石',
  'PurchaseItem.desc.1004': '路上用的寶石。',
  'PurchaseItem.name.1005': '一箱寶石',
  'PurchaseItem.desc.1005': '路上用的寶石。',
  'PurchaseItem.name.1006': '一庫寶石',
  'PurchaseItem.desc.1006': '路上用的寶石。',
  'PurchaseItem.name.4002': '建造者禮包',
  'PurchaseItem.desc.4002': '為你的下一個大計畫備好材料。',
  'PurchaseItem.name.4003': '建造者禮包',
  'PurchaseItem.desc.4003': '為你的下一個大計畫備好材料。',

  'Tutorial.desc.52F': '村民正在開墾土地，<color=#bbf778><outline color=#2c514f width=2>稍等一下</outline></color>！',
  'Tutorial.desc.56F': '村民正在建造，<color=#bbf778><outline color=#2c514f width=2>稍等一下</outline></color>！',
  'Tutorial.desc.65': '村民正在開墾土地，<color=#bbf778><outline color=#2c514f width=2>稍等一下</outline></color>！',
  'Tutorial.desc.1022': '繼續嗎？再放下一次手機，剩下的交給我們。',

  'CampaignRes.name.4': '生產力',
  'CampaignRes.tip.desc.4': '工坊能提高城鎮的生產力，全城都受益。',

  'LineChartView.dataType.day.desc': '日',
  'LineChartView.dataType.week.desc': '週',
  'LineChartView.dataType.month.desc': '月',
  'LineChartView.dataType.year.desc': '年',

  'Unit.week': '週',
  'Unit.weeks': '週',

  // Effects that come without a figure.
  'Attribute.desc.502': '專注獲得更多發展時間',
  'Attribute.desc.503': '專注獲得更多發展時間',
  'Attribute.desc.601': '需要人手才能運轉',
  'Attribute.desc.602': '所需人手減少',
  'Attribute.desc.603': '所需人手減少',
  'Attribute.desc.702': '產出更多生產力',
  'Attribute.desc.703': '產出更多生產力',
  'Attribute.desc.704': '更快產出生產力',
  'Attribute.desc.705': '更快產出生產力',
  'Attribute.desc.802': '消耗更少生產力',
  'Attribute.desc.803': '消耗更少生產力',
  'Attribute.desc.804': '更慢消耗生產力',
  'Attribute.desc.805': '更慢消耗生產力',
  'Attribute.desc.10010': '人口加成更容易達成 <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10011': '人口加成更強',
  'Attribute.desc.10012': '幸福度加成更容易達成 <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10013': '幸福度加成更強',
  'Attribute.desc.10014': '生產力加成更容易達成 <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10015': '生產力加成更強',
  'Attribute.desc.10018': '村民任務獎勵更多',
  'Attribute.desc.10022': '事件獎勵更多',
  'Attribute.desc.10027': '斥候帶回更多東西',
  'Attribute.desc.10029': '從城市買入更便宜',
  'Attribute.desc.10030': '賣給城市價更高',
  'Attribute.desc.10031': '城市價格波動更大',
  'Attribute.desc.10032': '祭壇獎勵更多',
  'Attribute.desc.10033': '名人住所獲得環境加成',
};
