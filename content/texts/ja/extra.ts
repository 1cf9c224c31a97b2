/** Texts for rows of the design tables and for screens that were added later. */
export default {
  // Celebrities. In brackets: type (leader, sage, pioneer, craftsman) and sex, as in the table GreatPerson.

  // sage, man
  'Celebrity.name.1004': 'ソクラテス',
  'Celebrity.desc.1004':
    'アテナイの哲学者、紀元前470年ごろから紀元前399年。何も書き残しませんでしたが、質問があまりによくて、今もみんなが聞きつづけています。',
  // craftsman, woman
  'Celebrity.name.1005': 'サッフォー',
  'Celebrity.desc.1005':
    'レスボス島の詩人、紀元前600年ごろ。残った歌はわずかですが、今朝書かれたばかりのように響きます。',
  // leader, man
  'Celebrity.name.1006': 'ハンニバル',
  'Celebrity.desc.1006':
    'カルタゴの将軍、紀元前247年から紀元前183年ごろ。ゾウを連れた軍隊で、雪のアルプスを越えました。',
  // pioneer, man
  'Celebrity.name.1007': 'ピュテアス',
  'Celebrity.desc.1007':
    'マッサリアの船長、紀元前325年ごろ。ブリテン島をひとめぐりし、日がほとんど沈まない国の話を持ち帰りました。',
  // craftsman, man
  'Celebrity.name.1008': 'イソップ',
  'Celebrity.desc.1008': 'ギリシャの語り手、紀元前600年ごろ。キツネとカラスとカメが、今も私たちの先生です。',
  // sage, woman
  'Celebrity.name.1009': 'サレルノのトロタ',
  'Celebrity.desc.1009': '南イタリアの治療師、12世紀。よく効くことを書きとめ、医者たちはそれを300年も書き写しました。',
  // pioneer, man
  'Celebrity.name.1010': 'イブン・バットゥータ',
  'Celebrity.desc.1010': 'モロッコの旅人、1304年から1368年ごろ。メッカへ出かけ、24年と世界半周のあとに帰ってきました。',
  // leader, woman
  'Celebrity.name.1011': 'トミュリス',
  'Celebrity.desc.1011': 'マッサゲタイの女王、紀元前6世紀。広い草原で、あのキュロス大王を破ったといわれています。',
  // craftsman, man
  'Celebrity.name.1012': 'ウィトルウィウス',
  'Celebrity.desc.1012': 'ローマの建築家、紀元前1世紀。丈夫で、役に立ち、美しい家の建て方を、10巻の本に書きました。',
  // pioneer, woman
  'Celebrity.name.1013': '旅人グズリーズ',
  'Celebrity.desc.1013': '北欧の航海者、980年ごろから1050年ごろ。アメリカで子どもを産み、のちにローマまで歩きました。',
  // sage, man
  'Celebrity.name.1014': 'ウマル・ハイヤーム',
  'Celebrity.desc.1014': 'ペルシアの学者、1048年から1131年。方程式を解き、一年の長さをはかり、バラの詩を書きました。',
  // leader, man
  'Celebrity.name.2001': 'ユリウス・カエサル',
  'Celebrity.desc.2001':
    'ローマの政治家、紀元前100年から紀元前44年。ガリアを征服し、それを名著に書き、うるう年を残してくれました。',
  // leader, woman
  'Celebrity.name.2002': 'ブーディカ',
  'Celebrity.desc.2002': 'イケニ族の女王、1世紀。ローマに立ち向かったその戦車を、イギリスは今もおぼえています。',
  // craftsman, woman
  'Celebrity.name.2003': '紫式部',
  'Celebrity.desc.2003':
    '平安の宮中に仕えた女性、973年ごろから1014年ごろ。世界最初の長編小説ともいわれる『源氏物語』を書きました。',
  // leader, man
  'Celebrity.name.2004': 'パカル王',
  'Celebrity.desc.2004': 'パレンケの王、603年から683年。12歳で王になり、68年間治めました。建物には目が高い人でした。',
  // sage, man
  'Celebrity.name.2005': 'アルキメデス',
  'Celebrity.desc.2005': 'シラクサの数学者、紀元前287年ごろから紀元前212年。いちばんの名案は、お風呂で浮かびました。',
  // pioneer, man
  'Celebrity.name.2006': '鄭和',
  'Celebrity.desc.2006': '中国の提督、1371年から1433年ごろ。宝船の船団はアフリカに着き、キリンを連れて帰りました。',
  // sage, woman
  'Celebrity.name.2007': 'ビンゲンのヒルデガルト',
  'Celebrity.desc.2007':
    'ライン川のほとりの修道院長、1098年から1179年。薬草にくわしく、音楽を作り、皇帝にも助言しました。',
  // craftsman, man
  'Celebrity.name.2008': 'フェイディアス',
  'Celebrity.desc.2008': 'アテナイの彫刻家、紀元前5世紀。金と象牙で作ったゼウス像は、世界の七不思議のひとつでした。',
  // leader, woman
  'Celebrity.name.2009': 'ゼノビア',
  'Celebrity.desc.2009': 'パルミラの女王、3世紀。オアシスの都からローマに挑み、エジプトまで治めました。',
  // pioneer, man
  'Celebrity.name.2010': 'マルコ・ポーロ',
  'Celebrity.desc.2010':
    'ヴェネツィアの商人、1254年から1324年。中国の話をしすぎて、ほとんどだれも信じてくれませんでした。',
  // sage, man
  'Celebrity.name.2011': 'フワーリズミー',
  'Celebrity.desc.2011':
    'バグダードの学者、780年ごろから850年ごろ。代数を表す「アルジェブラ」は彼の本から、「アルゴリズム」は彼の名前から生まれた言葉です。',
  // craftsman, man
  'Celebrity.name.2012': '蔡倫',
  'Celebrity.desc.2012': '中国の役人、50年ごろから121年。樹皮とぼろ布と古い魚網から、よい紙を作りました。',
  // leader, woman
  'Celebrity.name.2013': '武則天',
  'Celebrity.desc.2013': '中国の皇帝、624年から705年。自分の名で国を治めた、ただひとりの女性です。',
  // pioneer, man
  'Celebrity.name.2014': '三蔵法師',
  'Celebrity.desc.2014': '中国の僧、602年から664年。インドまで16年かけて往復し、657部の経典を持ち帰りました。',
  // sage, man
  'Celebrity.name.2015': 'イブン・スィーナー',
  'Celebrity.desc.2015': 'ブハラの医者、980年から1037年。その大きな本で、医者たちは600年も学びました。',
  // craftsman, man
  'Celebrity.name.2016': 'ミマール・スィナン',
  'Celebrity.desc.2016': 'オスマン帝国の大建築家、1490年ごろから1588年。何百もの橋と浴場と丸屋根を建てました。',
  // pioneer, woman
  'Celebrity.name.2017': 'ジャンヌ・バレ',
  'Celebrity.desc.2017': 'フランスの植物学者、1740年から1807年。男性の服を着て、女性ではじめて世界を一周しました。',
  // sage, woman
  'Celebrity.name.2018': '班昭',
  'Celebrity.desc.2018': '中国の歴史家、45年ごろから116年ごろ。父がはじめた偉大な歴史書を完成させました。',
  // craftsman, woman
  'Celebrity.name.2019': 'アルテミジア・ジェンティレスキ',
  'Celebrity.desc.2019': 'ローマ生まれの画家、1593年から1656年ごろ。強い女性を描かせたら、右に出る人はいません。',
  // leader, woman
  'Celebrity.name.3001': 'ハトシェプスト',
  'Celebrity.desc.3001':
    'エジプトのファラオ、紀元前15世紀。プントの国へ船を送り、国に20年の穏やかな日々をもたらしました。',
  // sage, man
  'Celebrity.name.3002': '孔子',
  'Celebrity.desc.3002':
    '中国の先生、紀元前551年から紀元前479年。自分がされたくないことは、人にもしないように、と教えました。',
  // leader, man
  'Celebrity.name.3003': 'マンサ・ムーサ',
  'Celebrity.desc.3003': 'マリの皇帝、14世紀。メッカへの旅で金を配りすぎて、カイロの金の値段が下がりました。',
  // craftsman, man
  'Celebrity.name.3004': 'レオナルド・ダ・ヴィンチ',
  'Celebrity.desc.3004':
    'トスカーナの芸術家、1452年から1519年。有名なほほえみを描き、何百年も早すぎる機械をスケッチしました。',
  // leader, woman
  'Celebrity.name.3005': 'クレオパトラ',
  'Celebrity.desc.3005':
    'エジプト最後の女王、紀元前69年から紀元前30年。たくさんの言葉を話し、ローマの実力者たちと渡り合いました。',
  // sage, man
  'Celebrity.name.3006': 'アリストテレス',
  'Celebrity.desc.3006': 'ギリシャの哲学者、紀元前384年から紀元前322年。星からタコまで、ほとんど何でも本に書きました。',
  // craftsman, man
  'Celebrity.name.3007': 'イムホテプ',
  'Celebrity.desc.3007':
    'エジプトの大建築家、紀元前27世紀。ピラミッドを考え出し、のちに癒やしの神としてまつられました。',
  // pioneer, man
  'Celebrity.name.3008': 'マゼラン',
  'Celebrity.desc.3008': 'ポルトガルの船長、1480年ごろから1521年。その船団は、はじめて世界を一周しました。',
  // leader, man
  'Celebrity.name.3009': 'アレクサンドロス大王',
  'Celebrity.desc.3009':
    'マケドニアの王、紀元前356年から紀元前323年。軍をインドまで率い、20ほどの都市に自分の名をつけました。',
  // sage, woman
  'Celebrity.name.3010': 'マリー・キュリー',
  'Celebrity.desc.3010':
    'ワルシャワ生まれの科学者、1867年から1934年。新しい元素をふたつ見つけ、ノーベル賞を2回受けました。',
  // craftsman, man
  'Celebrity.name.3011': 'ミケランジェロ',
  'Celebrity.desc.3011': 'トスカーナの芸術家、1475年から1564年。4年間も天井に絵を描き、そのあと首が痛くなりました。',
  // pioneer, woman
  'Celebrity.name.3012': 'サカガウィア',
  'Celebrity.desc.3012':
    'ショショーニ族の旅人、1788年ごろから1812年。赤ちゃんを背負って、アメリカの半分を横断しました。',
  // pioneer, woman
  'Celebrity.name.3013': 'エイダ・ラブレス',
  'Celebrity.desc.3013':
    'ロンドンの数学者、1815年から1852年。とうとう完成しなかった計算機のために、プログラムを書きました。',
  // craftsman, man
  'Celebrity.name.30301': 'ホメロス',
  'Celebrity.desc.30301': 'ギリシャの詩人、紀元前8世紀。トロイアと、とても長い帰り道を歌いました。',
  // leader, man
  'Celebrity.name.30401': 'キュロス大王',
  'Celebrity.desc.30401': 'ペルシアの王、紀元前6世紀。巨大な帝国を築き、どの民にもそれぞれの神を残しました。',

  'CardPack.name.12001': '旅人パック',
  'CardPack.desc.12001': 'いろいろな土地のカード。',
  'CardPack.name.30111': 'ギルドパック',
  'CardPack.desc.30111': '種類は何でも、青以上のカードが1枚。',
  'CardPack.name.30112': '名匠パック',
  'CardPack.desc.30112': '種類は何でも、紫か金のカードが1枚。',
  'CardPack.name.30201': '炉辺パック',
  'CardPack.desc.30201': '青以上の住居。',
  'CardPack.name.30202': '収穫パック',
  'CardPack.desc.30202': '青以上の採集の建物。',
  'CardPack.name.30203': '工房パック',
  'CardPack.desc.30203': '青以上の生産の建物。',
  'CardPack.name.30204': '市場パック',
  'CardPack.desc.30204': '青以上の商業の建物。',
  'CardPack.name.30205': 'お祭りパック',
  'CardPack.desc.30205': '青以上の公共の建物。',
  'CardPack.name.30206': '道しるべパック',
  'CardPack.desc.30206': '種類は何でも、青以上のカードが1枚。',
  'CardPack.name.30207': '山頂パック',
  'CardPack.desc.30207': '種類は何でも、青以上のカードが1枚。',

  'CardPackPreviewPage.desc.12001': '{odds.12001}\n先の節目で中身がよくなります：{richerOdds.12001}',
  'CardPackPreviewPage.desc.30111': '{odds.30111}',
  'CardPackPreviewPage.desc.30112': '{odds.30112}',
  'CardPackPreviewPage.desc.30201': '住居だけ。\n{odds.30201}',
  'CardPackPreviewPage.desc.30202': '採集だけ。\n{odds.30202}',
  'CardPackPreviewPage.desc.30203': '生産だけ。\n{odds.30203}',
  'CardPackPreviewPage.desc.30204': '商業だけ。\n{odds.30204}',
  'CardPackPreviewPage.desc.30205': '公共だけ。\n{odds.30205}',
  'CardPackPreviewPage.desc.30206': '{odds.30206}',
  'CardPackPreviewPage.desc.30207': '{odds.30207}',

  'PurchaseItem.name.1001': 'ひとにぎりのジェム',
  'PurchaseItem.desc.1001': '旅のおともにジェムを。',
  'PurchaseItem.name.1002': '小袋のジェム',
  'PurchaseItem.desc.1002': '旅のおともにジェムを。',
  'PurchaseItem.name.1003': 'ひと鉢のジェム',
  'PurchaseItem.desc.1003': '旅のおともにジェムを。',
  'PurchaseItem.name.1004': 'ひとかごのジェム',
  'PurchaseItem.desc.1004': '旅のおともにジェムを。',
  'PurchaseItem.name.1005': 'ひと箱のジェム',
  'PurchaseItem.desc.1005': '旅のおともにジェムを。',
  'PurchaseItem.name.1006': '宝物庫のジェム',
  'PurchaseItem.desc.1006': '旅のおともにジェムを。',
  'PurchaseItem.name.4002': '建築家パック',
  'PurchaseItem.desc.4002': '次の大きな計画のための素材です。',
  'PurchaseItem.name.4003': '建築家パック',
  'PurchaseItem.desc.4003': '次の大きな計画のための素材です。',

  'Tutorial.desc.52F':
    'みんなが開拓しています。<color=#bbf778><outline color=#2c514f width=2>もう少し</outline></color>お待ちください！',
  'Tutorial.desc.56F':
    'みんなが建てています。<color=#bbf778><outline color=#2c514f width=2>もう少し</outline></color>お待ちください！',
  'Tutorial.desc.65':
    'みんなが開拓しています。<color=#bbf778><outline color=#2c514f width=2>もう少し</outline></color>お待ちください！',
  'Tutorial.desc.1022': '続けましょうか？もう一度スマホを置いてください。あとは私たちがやります。',

  'CampaignRes.name.4': '生産力',
  'CampaignRes.tip.desc.4': '工房が町の生産力を高め、町全体が得をします。',

  'LineChartView.dataType.day.desc': '日',
  'LineChartView.dataType.week.desc': '週',
  'LineChartView.dataType.month.desc': '月',
  'LineChartView.dataType.year.desc': '年',

  'Unit.week': '週間',
  'Unit.weeks': '週間',

  // Effects that come without a figure.
  'Attribute.desc.502': '集中でもらえる発展時間が増える',
  'Attribute.desc.503': '集中でもらえる発展時間が増える',
  'Attribute.desc.601': '動かすには人手が必要',
  'Attribute.desc.602': '必要な人手が減る',
  'Attribute.desc.603': '必要な人手が減る',
  'Attribute.desc.702': '生み出す生産力が増える',
  'Attribute.desc.703': '生み出す生産力が増える',
  'Attribute.desc.704': '生産力を早く生み出す',
  'Attribute.desc.705': '生産力を早く生み出す',
  'Attribute.desc.802': '使う生産力が減る',
  'Attribute.desc.803': '使う生産力が減る',
  'Attribute.desc.804': '生産力をゆっくり使う',
  'Attribute.desc.805': '生産力をゆっくり使う',
  'Attribute.desc.10010':
    '人口ボーナスがつきやすくなる<color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10011': '人口ボーナスが強くなる',
  'Attribute.desc.10012':
    '幸福度ボーナスがつきやすくなる<color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10013': '幸福度ボーナスが強くなる',
  'Attribute.desc.10014':
    '生産力ボーナスがつきやすくなる<color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10015': '生産力ボーナスが強くなる',
  'Attribute.desc.10018': '村人の依頼のお礼が増える',
  'Attribute.desc.10022': 'できごとの報酬が増える',
  'Attribute.desc.10027': '斥候のみやげが増える',
  'Attribute.desc.10029': '都市の品物が安くなる',
  'Attribute.desc.10030': '都市が高く買ってくれる',
  'Attribute.desc.10031': '都市の値動きが大きくなる',
  'Attribute.desc.10032': '祭壇の報酬が増える',
  'Attribute.desc.10033': '偉人の家に周辺ボーナスがつく',
};
