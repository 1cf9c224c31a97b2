/** What the guide says to new players, and their quests. The step numbers are those of the table Tutorial. */
export default {
  // Clearing land and building
  'Tutorial.desc.1':
    'この<color=#bbf778><outline color=#2c514f width=2>森</outline></color>をタップしてください。木々の向こうに、私たちの居場所があります。',
  'Tutorial.desc.2':
    'ここは開けた土地です。<color=#bbf778><outline color=#2c514f width=2>タップ</outline></color>すれば建てられますよ！',
  'Tutorial.desc.3':
    'この<color=#bbf778><outline color=#2c514f width=2>建物</outline></color>をタップしてください。まだまだ伸びそうです。',
  'Tutorial.desc.4':
    'ここはまだ野原のままです。<color=#bbf778><outline color=#2c514f width=2>タップ</outline></color>すると、みんなが開拓します。',
  'Tutorial.desc.5':
    'もうひとつ建てられそうです！<color=#bbf778><outline color=#2c514f width=2>ここをタップ</outline></color>してください。',
  'Tutorial.desc.6':
    'もっと土地がほしいですね。ここなんて感じがいいですよ。<color=#bbf778><outline color=#2c514f width=2>タップ</outline></color>しましょう！',
  'Tutorial.desc.7':
    'いい土地です。<color=#bbf778><outline color=#2c514f width=2>タップ</outline></color>して建てましょう。',
  'Tutorial.desc.8':
    'あちらには何があるのでしょう。<color=#bbf778><outline color=#2c514f width=2>この土地をタップ</outline></color>してください！',
  'Tutorial.desc.9':
    '空き地は少しさびしそうです。<color=#bbf778><outline color=#2c514f width=2>タップ</outline></color>して建てましょう。',
  'Tutorial.desc.10':
    'みんな、のびのび暮らしたいようです。<color=#bbf778><outline color=#2c514f width=2>この土地をタップ</outline></color>してください！',
  'Tutorial.desc.11':
    '新しいものを建てる場所があります。<color=#bbf778><outline color=#2c514f width=2>タップ</outline></color>しましょう！',
  'Tutorial.desc.12':
    '土地が増えれば、にぎわいも増えます。<color=#bbf778><outline color=#2c514f width=2>ここをタップ</outline></color>して開拓しましょう。',
  'Tutorial.desc.13':
    'この土地があなたを待っています。<color=#bbf778><outline color=#2c514f width=2>タップ</outline></color>して建てましょう！',
  'Tutorial.desc.14':
    '<color=#bbf778><outline color=#2c514f width=2>[開拓する]</outline></color>をタップすると、みんなが仕事にかかります。',
  'Tutorial.desc.15':
    "開拓には<img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 />発展ポイントがいります。<color=#bbf778><outline color=#2c514f width=2>[開拓する]</outline></color>をタップ！",
  'Tutorial.desc.15F':
    '<color=#bbf778><outline color=#2c514f width=2>[開拓する]</outline></color>で、この土地に印をつけましょう。あなたが集中するあいだに、みんなが開拓します。',
  'Tutorial.desc.16':
    'これが<color=#bbf778><outline color=#2c514f width=2>建物カード</outline></color>です。選んでみましょう！',
  'Tutorial.desc.17':
    '何を建てましょうか？<color=#bbf778><outline color=#2c514f width=2>カードを選んで</outline></color>ください！',
  'Tutorial.desc.18':
    'ここなら似合いますね！<color=#bbf778><outline color=#2c514f width=2>[建てる]</outline></color>をタップしてください。',
  // Card packs
  'Tutorial.desc.19':
    '新しいカードで、新しい建物を。<color=#bbf778><outline color=#2c514f width=2>カードパック</outline></color>を開きましょう！',
  'Tutorial.desc.20':
    '<color=#bbf778><outline color=#2c514f width=2>[引く]</outline></color>をタップ。何が出るでしょう！',
  'Tutorial.desc.21': '引けました！カードはもう倉庫に入っていますよ。',
  'Tutorial.desc.22':
    'もどって、さっそく<color=#bbf778><outline color=#2c514f width=2>建てましょう</outline></color>。',
  // Development
  'Tutorial.desc.23':
    'このバーがいっぱいになると、建物から<color=#bbf778><outline color=#2c514f width=2>発展ポイント</outline></color>が入ります。',
  'Tutorial.desc.24':
    "これが<img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>発展ポイント</outline></color>です。土地やレベルアップに使います。",
  'Tutorial.desc.24F':
    "これが<img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>発展ポイント</outline></color>です。あなたが集中するあいだに、みんながかせぎます。",
  'Tutorial.desc.25':
    'この建物の<color=#bbf778><outline color=#2c514f width=2>くわしい情報</outline></color>を開きましょう。',
  'Tutorial.desc.26':
    '<color=#bbf778><outline color=#2c514f width=2>[レベルアップ]</outline></color>をタップ。レベルが高いほど、よく働きます！',
  'Tutorial.desc.27':
    'おみごと！<color=#bbf778><outline color=#2c514f width=2>ここを閉じて</outline></color>、土地にもどりましょう。',
  // Goals and moving on
  'Tutorial.desc.28':
    '<color=#bbf778><outline color=#2c514f width=2>目標</outline></color>を達成しました！タップして見てみましょう。',
  'Tutorial.desc.29':
    'これがこの土地の目標です。達成するたびに<color=#bbf778><outline color=#2c514f width=2>報酬</outline></color>がもらえます。',
  'Tutorial.desc.30':
    'ここでやることは全部やりました。タップして<color=#bbf778><outline color=#2c514f width=2>先へ進みましょう</outline></color>。',
  'Tutorial.desc.31':
    '<color=#bbf778><outline color=#2c514f width=2>[移住する]</outline></color>をタップ。新しい土地が待っています！',
  'Tutorial.desc.32':
    '<color=#bbf778><outline color=#2c514f width=2>カード</outline></color>はいっしょに旅をします。土地は置いていきます。',
  'Tutorial.desc.33':
    'ここをタップして、新しい土地で<color=#bbf778><outline color=#2c514f width=2>はじめましょう</outline></color>。',
  'Tutorial.desc.34':
    '町で何か起きているようです！<color=#bbf778><outline color=#2c514f width=2>できごと</outline></color>を見てみましょう。',
  'Tutorial.desc.35':
    'お急ぎですか？<color=#bbf778><outline color=#2c514f width=2>タイムジャンプ</outline></color>なら、待つはずだった分の収入がすぐに入ります。',
  'Tutorial.desc.36':
    '<color=#bbf778><outline color=#2c514f width=2>役場</outline></color>をタップしてください。町のことは、みんなここに集まります。',
  'Tutorial.desc.37':
    '村人には願いごとがあります。<color=#bbf778><outline color=#2c514f width=2>依頼</outline></color>を見てみましょう！',
  'Tutorial.desc.38': '<color=#bbf778><outline color=#2c514f width=2>役場</outline></color>をのぞいてみましょう。',
  'Tutorial.desc.39':
    '働き手が全員そろうと、町に<color=#bbf778><outline color=#2c514f width=2>ボーナス</outline></color>がつきます。',
  'Tutorial.desc.40':
    '<color=#bbf778><outline color=#2c514f width=2>この土地をタップ</outline></color>してください。ぴったりの建物を探しましょう。',
  'Tutorial.desc.41':
    'ここをタップすると、<color=#bbf778><outline color=#2c514f width=2>ひとつの種類</outline></color>の建物だけが並びます。',
  'Tutorial.desc.42':
    '<color=#bbf778><outline color=#2c514f width=2>[住居]</outline></color>を選んでください。みんなに屋根がいります。',
  'Tutorial.desc.43': 'この<color=#bbf778><outline color=#2c514f width=2>カード</outline></color>を選んでください！',
  'Tutorial.desc.44': '<color=#bbf778><outline color=#2c514f width=2>[建てる]</outline></color>をタップ！',
  'Tutorial.desc.45':
    '<color=#bbf778><outline color=#2c514f width=2>カードパック</outline></color>の中に贈り物がありますよ！',
  'Tutorial.desc.46':
    '<color=#bbf778><outline color=#2c514f width=2>はじまりパック</outline></color>を選んでください。',
  'Tutorial.desc.47': '無料です。<color=#bbf778><outline color=#2c514f width=2>[引く]</outline></color>をタップ！',
  'Tutorial.desc.48':
    'カードを<color=#bbf778><outline color=#2c514f width=2>10枚</outline></color>まとめて引けるようになりました。カードパックを開きましょう！',
  'Tutorial.desc.49':
    '一度に10枚！<color=#bbf778><outline color=#2c514f width=2>[引く x10]</outline></color>をタップ。',
  'Tutorial.desc.50':
    'がんばったごほうびです。<color=#bbf778><outline color=#2c514f width=2>[受け取る]</outline></color>をタップ！',
  'Tutorial.desc.51':
    'レベルが上がると、<color=#bbf778><outline color=#2c514f width=2>住める人</outline></color>が増えます。',
  // Waiting
  'Tutorial.desc.52':
    'みんなが開拓しています。<color=#bbf778><outline color=#2c514f width=2>もう少し</outline></color>お待ちください！',
  'Tutorial.desc.53':
    '<color=#bbf778><outline color=#2c514f width=2>ここを閉じて</outline></color>、土地にもどりましょう。',
  'Tutorial.desc.54':
    '建物が何か作りました。タップして<color=#bbf778><outline color=#2c514f width=2>集めましょう</outline></color>！',
  'Tutorial.desc.55': 'ここにも<color=#bbf778><outline color=#2c514f width=2>集める</outline></color>ものがあります！',
  'Tutorial.desc.56':
    'みんなが建てています。<color=#bbf778><outline color=#2c514f width=2>もう少し</outline></color>お待ちください！',
  'Tutorial.desc.57':
    '最初の家が働いています。<color=#bbf778><outline color=#2c514f width=2>もう少し</outline></color>お待ちください！',
  'Tutorial.desc.58':
    'この建物は仕事中です。<color=#bbf778><outline color=#2c514f width=2>もう少し</outline></color>お待ちください！',
  'Tutorial.desc.59':
    "あと{0}の<img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>発展ポイント</outline></color>が必要です。建物が稼いでくれます！",
  'Tutorial.desc.60':
    '<color=#bbf778><outline color=#2c514f width=2>すべての目標</outline></color>を達成すると、新しい土地へ行けます。',
  'Tutorial.desc.61':
    '<color=#bbf778><outline color=#2c514f width=2>[採集]</outline></color>を選んでください。原料を集めてくる建物です。',
  'Tutorial.desc.62':
    'ここに<color=#bbf778><outline color=#2c514f width=2>空いた土地</outline></color>があります。タップしましょう！',
  'Tutorial.desc.63':
    '<color=#bbf778><outline color=#2c514f width=2>[外す]</outline></color>をタップして、もっといいものに場所をゆずりましょう。',
  'Tutorial.desc.64':
    'カードは倉庫にもどります。<color=#bbf778><outline color=#2c514f width=2>[決定]</outline></color>をタップしてください！',
  'Tutorial.desc.66':
    'いちばん実りが少ないのは、この建物です。<color=#bbf778><outline color=#2c514f width=2>タップ</outline></color>しましょう！',
  'Tutorial.desc.67':
    'みんな、たくさん学びました。<color=#bbf778><outline color=#2c514f width=2>文化</outline></color>を見てみましょう！',
  'Tutorial.desc.68':
    '<color=#bbf778><outline color=#2c514f width=2>節目</outline></color>にたどり着きました！タップして報酬を受け取りましょう。',
  // Drawn card, trade
  'Tutorial.desc.70':
    'カードの<color=#bbf778><outline color=#2c514f width=2>色</outline></color>は、そのよさを表しています。',
  'Tutorial.desc.71':
    'よその町もあるようです。ここをタップして<color=#bbf778><outline color=#2c514f width=2>交易</outline></color>しましょう！',
  'Tutorial.desc.72':
    'この<color=#bbf778><outline color=#2c514f width=2>斥候</outline></color>は準備万端です。タップして送り出しましょう！',
  'Tutorial.desc.73':
    '方角を選んで、<color=#bbf778><outline color=#2c514f width=2>[探索する]</outline></color>をタップしてください。',
  'Tutorial.desc.74':
    '斥候は旅の途中です。<color=#bbf778><outline color=#2c514f width=2>もう少し</outline></color>お待ちください！',
  'Tutorial.desc.75':
    '斥候が帰ってきました！タップして<color=#bbf778><outline color=#2c514f width=2>みやげ話</outline></color>を聞きましょう。',
  'Tutorial.desc.76':
    '<color=#bbf778><outline color=#2c514f width=2>[生産]</outline></color>を選んでください。工房が素材を製品に変えます。',
  // Story
  'Tutorial.desc.1001': 'こんにちは！何日も歩きどおしで、足がもう限界です。',
  'Tutorial.desc.1002': 'きれいな水に、よい土、やさしい風。ここには全部あります。',
  'Tutorial.desc.1003': 'ここに住みませんか？それなら、最初の家を建てましょう！',
  'Tutorial.desc.1004': 'すてきな家ですね！次は土地を増やしましょう。となりの木々も、きっと許してくれます。',
  'Tutorial.desc.1004F': '家にぴったりの場所ですね！次の土地に印をつけましょう。あなたが集中するあいだに開拓します。',
  'Tutorial.desc.1005': '見てください、木こりたちが仲間になりました！新しい土地に建てたいそうです。',
  'Tutorial.desc.1006': '大事にされた建物は、よく働きます。レベルを上げましょう！',
  'Tutorial.desc.1006F': '大事にされた建物は、あなたの集中中もよく働きます。レベルを上げましょう！',
  'Tutorial.desc.1007': 'どの土地にも目標があります。全部達成すると、新しい土地が待っています。',
  'Tutorial.desc.1007F': 'どの土地にも目標があります。あなたが集中するたびに、少しずつ近づきます。',
  'Tutorial.desc.1008': '門のところに新しい人たちが来ています。まだ屋根がないそうです。力になりましょう！',
  'Tutorial.desc.1009': '旅人がカードパックを置いていきました。1枚1枚が、私たちの覚える建物です。',
  'Tutorial.desc.1010':
    'カードとレベルとジェムは、新しい土地へいっしょに行きます。発展は残していくので、余りはレベルに変わります。',
  'Tutorial.desc.1011': '私たちのことが語り草になっています。それが文化。新しい道を開いてくれます。',
  'Tutorial.desc.1012': '何が足りないかは、村人がいちばんよく知っています。たまには耳をかたむけましょう。',
  'Tutorial.desc.1013': '大急ぎで建てています。もうすぐですよ！',
  'Tutorial.desc.1014': '丘の向こうには大きな都市があります。斥候なら見つけられるかもしれません。',
  'Tutorial.desc.1020': '少し手を貸してもらえますか？簡単です。しばらくスマホを置くだけ。',
  'Tutorial.desc.1021': 'ほら！スマホを置いていたら、土地が開けました。これで建てられます。',
  'Tutorial.desc.1023': '長く集中するほど、私たちは先へ進めます。',
  'Tutorial.desc.1024': 'もどってくると、何かが育っています。これからも毎日そうです。',
  'Tutorial.desc.1025': 'ごゆっくりどうぞ。ここではだれも急いでいません。',
  'Tutorial.desc.1026': 'この谷の土地には、もう全部名前がつきました。丘の向こうには何があるのでしょう？',
  'Tutorial.desc.1027': '厳格モードなら、報酬がもっとよくなります。',
  'Tutorial.desc.room': '新しいカードには、もっと置き場所が必要です。',
  // Focus sessions
  'Tutorial.desc.3001':
    'ここをタップして<color=#bbf778><outline color=#2c514f width=2>集中</outline></color>しましょう。そのあいだに町の時間が進みます。',
  'Tutorial.desc.3002':
    '<color=#bbf778><outline color=#2c514f width=2>最初の1回</outline></color>はとても短く、ほんの数秒です。',
  'Tutorial.desc.3003':
    '<color=#bbf778><outline color=#2c514f width=2>[スタート]</outline></color>をタップして、スマホを置きましょう。',
  'Tutorial.desc.3004':
    '<color=#bbf778><outline color=#2c514f width=2>時間が進む</outline></color>あいだ、みんなが働いています。深呼吸をどうぞ。',
  'Tutorial.desc.3005':
    'できましたね！ここをタップして<color=#bbf778><outline color=#2c514f width=2>報酬</outline></color>をどうぞ。',
  'Tutorial.desc.3006':
    '<color=#bbf778><outline color=#2c514f width=2>町</outline></color>にもどって、どうなったか見てみましょう。',
  'Tutorial.desc.3007':
    '集中したおかげで、日数がたまりました。ここをタップして<color=#bbf778><outline color=#2c514f width=2>進めましょう</outline></color>。',
  'Tutorial.desc.3008':
    '<color=#bbf778><outline color=#2c514f width=2>[進める]</outline></color>をタップして、町が育つのをながめましょう！',
  'Tutorial.desc.3009':
    '<color=#bbf778><outline color=#2c514f width=2>暦</outline></color>を見ると、ここで何日たったかわかります。',
  'Tutorial.desc.3010':
    '<color=#bbf778><outline color=#2c514f width=2>厳格モード</outline></color>は、スマホから離れるお手伝いをします。',
  'Tutorial.desc.3011':
    'オンにすると、<color=#bbf778><outline color=#2c514f width=2>報酬が増えます</outline></color>。',
  'Tutorial.desc.3012':
    '<color=#bbf778><outline color=#2c514f width=2>[OK]</outline></color>をタップして進みましょう。',
  'Tutorial.desc.3013':
    'もう一度<color=#bbf778><outline color=#2c514f width=2>集中</outline></color>する時間です。ここをタップ！',
  'Tutorial.desc.3014':
    '準備はいいですか？<color=#bbf778><outline color=#2c514f width=2>[スタート]</outline></color>をタップ！',
  'Tutorial.desc.3015':
    'スマホを置きましょう。あとはみんなに<color=#bbf778><outline color=#2c514f width=2>おまかせ</outline></color>を。',
  'Tutorial.desc.3016':
    'おつかれさまでした！<color=#bbf778><outline color=#2c514f width=2>報酬</outline></color>が待っています。',
  'Tutorial.desc.3017':
    '町にまだやることがありますか？<color=#bbf778><outline color=#2c514f width=2>集中</outline></color>すると先へ進みます。',
  'Tutorial.desc.3018':
    '<color=#bbf778><outline color=#2c514f width=2>進められる</outline></color>日があります。ここをタップ！',
  'Tutorial.desc.3019':
    '<color=#bbf778><outline color=#2c514f width=2>町</outline></color>のようすを見てみましょう。続けるなら、短い集中をもう1回。次から時間を選べます。',
  'Tutorial.desc.3020':
    'これからは時間を自由に選べます。決めたら<color=#bbf778><outline color=#2c514f width=2>[スタート]</outline></color>をタップ！',

  // The progress follows in brackets.
  'TutorialQuest.desc.101': '最初の家を建てる',
  'TutorialQuest.desc.101F': '最初の家を建てはじめる',
  'TutorialQuest.desc.102': '新しい土地を開拓する',
  'TutorialQuest.desc.102F': '開拓する土地に印をつける',
  'TutorialQuest.desc.103': 'もうひとつ土地を開拓する',
  'TutorialQuest.desc.104': '新しい土地に建てる',
  'TutorialQuest.desc.104F': '次の建物を建てはじめる',
  'TutorialQuest.desc.105': 'もうひとつ土地を開拓する',
  'TutorialQuest.desc.106': '新しい建物を建てる',
  'TutorialQuest.desc.107': '引いたカードを建てる',
  'TutorialQuest.desc.107F': '引いたカードを建てはじめる',
  'TutorialQuest.desc.108': '建物をレベルアップする',
  'TutorialQuest.desc.109': '土地をさらに開拓する',
  'TutorialQuest.desc.110': '建物をレベルアップする',
  'TutorialQuest.desc.111': '建物カードを引く',
  'TutorialQuest.desc.112': '住居を建てる',
  'TutorialQuest.desc.113': '採集の建物を建てる',
  'TutorialQuest.desc.114': '生産の建物を建てる',
  'TutorialQuest.desc.115': '商業の建物を建てる',
  'TutorialQuest.desc.116': '公共の建物を建てる',
  'TutorialQuest.desc.117': '建物カードを引く',
  'TutorialQuest.desc.118': '土地をさらに開拓する',
  'TutorialQuest.desc.119': '建物をレベルアップする',
  'TutorialQuest.desc.120': 'この土地の目標を達成する',
  'TutorialQuest.desc.121': '建物をレベルアップする',
  'TutorialQuest.desc.121F': '建物をレベルアップする',
  'TutorialQuest.desc.122': 'もうひとつ土地を開拓する',
  'TutorialQuest.desc.123': 'みんなの住居を建てる',
  'TutorialQuest.desc.124': '建物カードを引く',
  'TutorialQuest.desc.125': '建物をレベルアップする',
  'TutorialQuest.desc.126': 'ひとつの建物のレベルを上げる',
  'TutorialQuest.desc.127': '土地をさらに開拓する',
  'TutorialQuest.desc.128': 'タイムジャンプをする',
  'TutorialQuest.desc.129': '村人に品物を届ける',
  'TutorialQuest.desc.130': 'できごとを受け取る',
  'TutorialQuest.desc.131': '新しい土地に移住する',
  'TutorialQuest.desc.132': '新しい建物を建てる',
  'TutorialQuest.desc.133': '役場をレベルアップする',
  'TutorialQuest.desc.134': '土地をさらに開拓する',
  'TutorialQuest.desc.135': '建物カードを引く',
  'TutorialQuest.desc.136': '住居のパックを開ける',
  'TutorialQuest.desc.137': '新しい建物を建てる',
  'TutorialQuest.desc.138': '新しいカードパックを開ける',
  'TutorialQuest.desc.139': 'すべての目標を達成する',
  'TutorialQuest.desc.139F': '新しい土地に移住する',
  'TutorialQuest.desc.140': '自分の土地に建てる',
  'TutorialQuest.desc.141': '家が作ったものを集める',
  'TutorialQuest.desc.142': '建物が作ったものを集める',
  'TutorialQuest.desc.143': 'はじまりパックを開ける',
  'TutorialQuest.desc.143F': '節目の報酬を受け取る',
  'TutorialQuest.desc.144': '土地をさらに開拓する',
  'TutorialQuest.desc.145': '目標の報酬を受け取る',
  'TutorialQuest.desc.146': '節目の報酬を受け取る',
  'TutorialQuest.desc.147': '次の土地に移住する',
  'TutorialQuest.desc.147F': '次の土地に移住する',
  'TutorialQuest.desc.148': 'カードを10枚まとめて引く',
  'TutorialQuest.desc.150': '土地をさらに開拓する',
  'TutorialQuest.desc.151': '新しい建物を建てる',
  'TutorialQuest.desc.152': '谷の土地を全部開拓する',
  'TutorialQuest.desc.153': '土地をさらに開拓する',
  'TutorialQuest.desc.154': '新しいカードパックを開ける',
  'TutorialQuest.desc.155': 'ひとつの建物のレベルを上げる',
  'TutorialQuest.desc.156': '新しいカードパックを開ける',
  'TutorialQuest.desc.157': '新しいカードを建てる',
  'TutorialQuest.desc.158': 'もう1枚カードを引く',
  'TutorialQuest.desc.159': 'ひとつの建物のレベルを上げる',
  'TutorialQuest.desc.160': '建物をレベルアップする',
  'TutorialQuest.desc.161': '建物をレベルアップする',
  'TutorialQuest.desc.162': '建物をレベルアップする',
  'TutorialQuest.desc.163': 'もうひとつ土地を開拓する',
  'TutorialQuest.desc.164': 'もうひとつ土地を開拓する',
  'TutorialQuest.desc.165': '新しいカードパックを開ける',
  'TutorialQuest.desc.166': '新しいカードを建てる',
  'TutorialQuest.desc.167': '目標の報酬を受け取る',
  'TutorialQuest.desc.168': '土地をさらに開拓する',
  'TutorialQuest.desc.169': 'ひとつの建物のレベルを上げる',
  'TutorialQuest.desc.170': 'タイムジャンプをする',
  'TutorialQuest.desc.171': 'カードを10枚まとめて引く',
  'TutorialQuest.desc.172': '村人の依頼にこたえる',
  'TutorialQuest.desc.173': '村人たちの依頼にこたえる',
  'TutorialQuest.desc.174': '土地をさらに開拓する',
  'TutorialQuest.desc.175': 'できごとを受け取る',
  'TutorialQuest.desc.176': '地図から建物を外す',
  'TutorialQuest.desc.177': 'そこにもっといいものを建てる',
  'TutorialQuest.desc.178': '村人たちの依頼にこたえる',
  'TutorialQuest.desc.179': '土地をさらに開拓する',
  'TutorialQuest.desc.180': 'できごとを受け取る',
  'TutorialQuest.desc.181': '目標の報酬を受け取る',
  'TutorialQuest.desc.182': 'できごとを受け取る',
  'TutorialQuest.desc.183': '斥候を送り、みやげ話を聞く',
  'TutorialQuest.desc.184': '建物をレベルアップする',
  'TutorialQuest.desc.185': '新しい建物を建てる',
  'TutorialQuest.desc.186': '建物をレベルアップする',
  'TutorialQuest.desc.187': '土地をさらに開拓する',
  'TutorialQuest.desc.188': '建物をレベルアップする',
  'TutorialQuest.desc.189': '村人たちの依頼にこたえる',
  'TutorialQuest.desc.190': '生産の建物を建てる',
  'TutorialQuest.desc.191': '建物をレベルアップする',
  'TutorialQuest.desc.192': 'もう一度斥候を送り出す',
  'TutorialQuest.desc.201': 'はじめての集中をやりとげる',
  'TutorialQuest.desc.202': '集中をやりとげる',
  'TutorialQuest.desc.203': 'みんなの開拓中に集中する',
  'TutorialQuest.desc.204': '集中をやりとげる',
  'TutorialQuest.desc.205': 'みんなの建設中に集中する',
  'TutorialQuest.desc.206': '集中を重ねる',
  'TutorialQuest.desc.207': 'もう一度集中する',
  'TutorialQuest.desc.208': '集中を重ねる',
  'TutorialQuest.desc.209': '集中を重ねる',
};
