/** Building cards: storage, details, stars, packs, chests, dismantling. */
export default {
  'Building.type.name.1': '住居',
  'Building.type.name.2': '採集',
  'Building.type.name.3': '生産',
  'Building.type.name.4': '商業',
  'Building.type.name.5': '公共',
  'Building.type.name.6': '世界遺産',
  'Building.type.name.7': '役場',
  'Building.Sort.default': '標準の順',
  'Building.Sort.development': '発展',
  'Building.Sort.population': '人口',
  'Building.Sort.populationLimit': '住める人数',
  'Building.Sort.happiness': '幸福度',
  'Building.label.isBuilt': '建設済み',
  'Building.label.inBuild': '建設中',
  'Building.label.preBuild': '次に建設',
  'Building.label.noEnvBuff': '周辺ボーナスなし',
  'Building.upgrade.max': 'MAX',
  'Building.upgrade.condition.1': '<color=#b5f2a9>同じカード</color>が<color=#b5f2a9>{0}</color>枚必要です',
  'Building.upgrade.condition.2': '<color=#b5f2a9>同じ品質</color>のカードが<color=#b5f2a9>{0}</color>枚必要です',
  'Building.upgrade.condition.3': '<color=#b5f2a9>同じか下の品質</color>のカードが<color=#b5f2a9>{0}</color>枚必要です',
  // Names of buildings follow.
  'Building.set.condition': 'いっしょに建てましょう：',
  'Building.tip.isBuilt': 'このカードは地図に建っています',
  'Building.tip.levelMax': '最高レベルです。星を増やすと、もっと上がります',
  'Building.tip.starLevelMax': 'このカードの星は全部そろっています',
  'Building.tip.bagFull': '倉庫がいっぱいです',
  'Building.tip.bagEmpty': '建てられるカードがありません。新しく引きましょう！',
  'Building.tip.bagUpgradeMax': '倉庫はもうこれ以上広げられません',
  'Building.tip.locked': 'ロック中',
  'Building.tip.unlocked': '解除済み',
  'Building.tip.operationDisable': '',
  'Building.tips.operationDisable': '今はできません',
  'Building.tip.starHint': '星を増やすと、効果が開き、最高レベルが上がります',
  'Building.tip.starAttributeLocked': 'この効果は、星を増やすと開きます',
  'Building.tip.starUnlockNeedLevel': 'レベル{0}で開きます',
  'Building.tip.noEnvBuff': 'ここには周辺ボーナスがありません',
  'Building.tip.needBuiltToUpgradeStar': '建物の完成までお待ちください',
  'Building.tip.needBuiltToUpgradeLevel': '建物の完成までお待ちください',

  'BuildingType.filter.all': 'すべての種類',
  'BuildingType.tip.title.1': '住居',
  'BuildingType.tip.title.2': '採集',
  'BuildingType.tip.title.3': '生産',
  'BuildingType.tip.title.4': '商業',
  'BuildingType.tip.title.5': '公共',
  'BuildingType.tip.desc.1': 'みんなが住むところです。\n建設済み：{0}',
  'BuildingType.tip.desc.2': '原料を集めてきます。\n建設済み：{0}',
  'BuildingType.tip.desc.3': '素材を製品に変えます。\n建設済み：{0}',
  'BuildingType.tip.desc.4': '発展をいちばんかせぎます。\n建設済み：{0}',
  'BuildingType.tip.desc.5': 'みんなを幸せにします。\n建設済み：{0}',

  'BagPage.title.building': '建物カード',
  'BagPage.title.material': '素材',
  'BagPage.title.item': 'アイテム',
  'BagPage.tab.building': 'カード',
  'BagPage.tab.material': '素材',
  'BagPage.tab.item': 'アイテム',
  'BagPage.btn.batchDismantle': '分解',
  'BagPage.tip.itemEmpty': '見つけた箱や建物コアは、ここに入ります',

  'BuildingCapacityView.title': '倉庫を広げる',
  'BuildingCapacityView.desc': '建物カードの置き場所が増えます',
  'BuildingCapacityView.label.tip': '',
  'BuildingCapacityView.btn.upgrade': '広げる',

  'BuildingDetailPage.btn.info': '説明',
  'BuildingDetailPage.btn.levelUp': 'レベルアップ',
  'BuildingDetailPage.btn.starUp': '星アップ',
  'BuildingDetailPage.btn.destroy': '外す',
  'BuildingDetailPage.btn.dismantle': '分解',
  'BuildingDetailPage.btn.set': 'セット',
  'BuildingDetailPage.btn.cyclopedia': '物語',
  'BuildingDetailPage.btn.go': '行く',
  'BuildingDetailPage.label.max': 'MAX',
  'BuildingDetailPage.label.levelLimit': '最高レベル',
  'BuildingDetailPage.label.unlockBuff': '新しい効果',
  'BuildingDetailPage.label.autoSelect': 'おまかせ',
  'BuildingDetailPage.label.noMatchMaterial': '合うカードなし',
  'BuildingDetailPage.label.buff': 'ボーナス',
  'BuildingDetailPage.tip.landBuff': 'この土地のボーナス',
  'BuildingDetailPage.tip.populationDemand': '必要な人手',
  'BuildingDetailPage.tip.populationDemand.desc': 'この建物がきちんと動くのに必要な人数です。',
  'BuildingDetailPage.tip.unlockStarUpgrade': '星アップは、先の節目で開きます',

  'ItemDetailPage.title': 'くわしく',
  'ItemDetailPage.btn.cardPreview': '中身を見る',

  'BatchDismantlePage.title': 'カードを分解',
  'BatchDismantlePage.desc':
    '分解するカードを選んでください。長押しすると、くわしく見られます。分解したカードはもどりません。',
  'BatchDismantlePage.tip.empty': '分解できるカードがありません',
  'BatchDismantlePage.btn.allClear': '選択解除',
  'BatchDismantlePage.btn.allSelect': '全部選ぶ',
  'BatchDismantlePage.btn.batchDismantle': '分解',
  'BatchDismantlePage.btn.advancedDismantle': '高級分解',
  'BatchDismantlePage.label.canGet': 'もらえるもの',
  'BatchDismantlePage.label.chanceGet': '運がよければ',
  'BatchDismantlePage.tip.advanceEffect':
    "<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />ジェムを使う高級分解なら、これが必ず手に入ります。",

  'BuildingDismantleView.title': 'カードを分解',
  'BuildingDismantleView.btn.dismantle': '分解',
  'BuildingDismantleView.btn.advancedDismantle': '高級分解',
  'BuildingDismantleView.desc.1':
    "白のカードは<img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />カードの粉になります。",
  'BuildingDismantleView.desc.2':
    "緑のカードは<img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />カードの粉になります。",
  'BuildingDismantleView.desc.3':
    "青のカードは<img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />カードの粉になります。建物コアの確率：<color=#bbf778><outline color=#2c514f width=2>15%</outline></color>。<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />ジェムを使うと、必ず手に入ります。",
  'BuildingDismantleView.desc.4':
    "紫のカードは<img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />カードの粉と建物コアになります。コアが増える確率：<color=#bbf778><outline color=#2c514f width=2>50%</outline></color>。<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />ジェムを使うと、必ず手に入ります。",
  'BuildingDismantleView.desc.5':
    "金のカードは<img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />カードの粉と金のコアになります。もうひとつの確率：<color=#bbf778><outline color=#2c514f width=2>50%</outline></color>。<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />ジェムを使うと、必ず手に入ります。",
  'BuildingDismantleView.desc.6':
    "赤のカードは<img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />カードの粉になります。",

  'Dismantle.confirm.title': 'カードを分解',
  'Dismantle.confirm.desc': '分解したカードはもどりません。つづけますか？',
  'Dismantle.tip.built': '先に、この建物を地図から外してください',
  'Dismantle.tip.locked': '先に、このカードのロックを解除してください',

  'AdvanceDismantle.confirm.title': '高級分解',
  'AdvanceDismantle.confirm.desc':
    "<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0}を使って、追加の報酬を全部もらいながら分解しますか？",

  'DismantleQuality.name.1': '白',
  'DismantleQuality.name.2': '緑まで',
  'DismantleQuality.name.3': '青まで',
  'DismantleQuality.name.4': '紫まで',
  'DismantleQuality.name.5': '金まで',

  'GachaSettingView.title': '自動分解',
  'GachaSettingView.desc':
    'ここまでの品質の新しいカードは、<color=#bbf778><outline color=#2c514f width=2>すぐに分解</outline></color>されます。',
  'GachaSettingView.tip.advanceEffect':
    "自動分解プラスは、1回引くごとに<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />50を使い、追加のコアが必ず手に入ります。",
  'GachaSettingView.label.advancedDismantle': '自動分解プラス',
  'GachaSettingView.btn.confirm': 'オンにする',

  'CardPackPage.btn.draw': '引く',
  'CardPackPage.btn.close': '閉じる',
  'CardPackPage.limitDesc.1': '',
  'CardPackPage.limitDesc.2': '残り時間：{0}',
  'CardPackPage.limitDesc.3': '残り回数：{0}',
  'CardPackPage.label.gachaSetting': '自動分解',
  'CardPackPage.tip.advancedDismantleCostNotEnough':
    "自動分解プラスがオンなので、<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0}が必要です",

  'CardPackResultView.label.dismantled': '分解済み',
  'CardPackResultView.label.dismantleResult': '分解の成果',

  'CardPack.name.10000': 'はじめの一歩',
  'CardPack.desc.10000': '最初の1回は無料です。',
  'CardPack.name.10001': '建物パック',
  'CardPack.desc.10001': 'いろいろな建物が入っています。',
  'CardPack.name.11001': '集中パック',
  'CardPack.desc.11001': 'スマホを置いた、みなさんへ。',
  'CardPack.name.20001': '黄金のひととき',
  'CardPack.desc.20001': '住居と商業と公共の建物。期間限定です。',
  'CardPack.name.20002': '銀の月',
  'CardPack.desc.20002': '採集と生産の建物。期間限定です。',
  'CardPack.name.20101': 'わが家まつり',
  'CardPack.desc.20101': '住居の建物。期間限定です。',
  'CardPack.name.20102': '収穫まつり',
  'CardPack.desc.20102': '採集の建物。期間限定です。',
  'CardPack.name.20103': '職人まつり',
  'CardPack.desc.20103': '生産の建物。期間限定です。',
  'CardPack.name.20104': '市場まつり',
  'CardPack.desc.20104': '商業の建物。期間限定です。',
  'CardPack.name.20105': '町まつり',
  'CardPack.desc.20105': '公共の建物。期間限定です。',
  'CardPack.name.30000': 'はじまりパック',
  'CardPack.desc.30000': '若い町に、よいスタートを。',
  'CardPack.name.30001': '上等パック',
  'CardPack.desc.30001': '青以上のカードです。',
  'CardPack.name.30002': '友情パック',
  'CardPack.desc.30002': '青以上のカードです。',
  'CardPack.name.30003': '豪華パック',
  'CardPack.desc.30003': '紫以上のカードです。',
  'CardPack.name.30004': 'おとなりパック',
  'CardPack.desc.30004': 'おとなりさんからの贈り物です。',
  'CardPack.name.30005': '創設者パック',
  'CardPack.desc.30005': 'もう一度はじめる人へ。',
  'CardPack.name.30006': '村のパック',
  'CardPack.desc.30006': '村人からの贈り物です。',
  'CardPack.name.30007': 'お手伝いパック',
  'CardPack.desc.30007': '村人からの贈り物です。',
  'CardPack.name.30008': 'わが家パック',
  'CardPack.desc.30008': 'みんなに新しい家を。',
  'CardPack.name.30101': '上等な住居',
  'CardPack.desc.30101': '青以上の住居です。',
  'CardPack.name.30102': '上等な採集',
  'CardPack.desc.30102': '青以上の採集の建物です。',
  'CardPack.name.30103': '上等な工房',
  'CardPack.desc.30103': '青以上の生産の建物です。',
  'CardPack.name.30104': '上等な店',
  'CardPack.desc.30104': '青以上の商業の建物です。',
  'CardPack.name.30105': '上等な名所',
  'CardPack.desc.30105': '青以上の公共の建物です。',
  'CardPack.name.30106': '豪華な住居',
  'CardPack.desc.30106': '紫以上の住居です。',
  'CardPack.name.30107': '豪華な採集',
  'CardPack.desc.30107': '紫以上の採集の建物です。',
  'CardPack.name.30108': '豪華な工房',
  'CardPack.desc.30108': '紫以上の生産の建物です。',
  'CardPack.name.30109': '豪華な店',
  'CardPack.desc.30109': '紫以上の商業の建物です。',
  'CardPack.name.30110': '豪華な名所',
  'CardPack.desc.30110': '紫以上の公共の建物です。',

  'CardPackPreviewPage.title': '中身を見る',
  // The chances equal the weights in the design tables.
  'CardPackPreviewPage.desc.10000':
    '<color=#ffffff><outline color=#66616d width=2>白</outline></color> 50%、<color=#ffffff><outline color=#51924a width=2>緑</outline></color> 30%、<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 15%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 4.5%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 0.5%\n先の節目で中身がよくなります：30%、32%、25%、10%、3%',
  'CardPackPreviewPage.desc.10001':
    '<color=#ffffff><outline color=#66616d width=2>白</outline></color> 50%、<color=#ffffff><outline color=#51924a width=2>緑</outline></color> 30%、<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 15%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 4.5%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 0.5%\n先の節目で中身がよくなります：30%、32%、25%、10%、3%',
  'CardPackPreviewPage.desc.11001':
    '<color=#ffffff><outline color=#66616d width=2>白</outline></color> 50%、<color=#ffffff><outline color=#51924a width=2>緑</outline></color> 30%、<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 15%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 4.5%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 0.5%\n先の節目で中身がよくなります：30%、32%、25%、10%、3%',
  'CardPackPreviewPage.desc.20001':
    '住居と商業と公共の建物。\n<color=#ffffff><outline color=#51924a width=2>緑</outline></color> 35%、<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 40%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 20%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 5%',
  'CardPackPreviewPage.desc.20002':
    '採集と生産の建物。\n<color=#ffffff><outline color=#51924a width=2>緑</outline></color> 35%、<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 40%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 20%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 5%',
  'CardPackPreviewPage.desc.20101':
    '住居だけ。\n<color=#ffffff><outline color=#51924a width=2>緑</outline></color> 35%、<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 40%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 20%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 5%',
  'CardPackPreviewPage.desc.20102':
    '採集だけ。\n<color=#ffffff><outline color=#51924a width=2>緑</outline></color> 35%、<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 40%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 20%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 5%',
  'CardPackPreviewPage.desc.20103':
    '生産だけ。\n<color=#ffffff><outline color=#51924a width=2>緑</outline></color> 35%、<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 40%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 20%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 5%',
  'CardPackPreviewPage.desc.20104':
    '商業だけ。\n<color=#ffffff><outline color=#51924a width=2>緑</outline></color> 35%、<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 40%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 20%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 5%',
  'CardPackPreviewPage.desc.20105':
    '公共だけ。\n<color=#ffffff><outline color=#51924a width=2>緑</outline></color> 35%、<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 40%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 20%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 5%',
  'CardPackPreviewPage.desc.30000':
    '<color=#ffffff><outline color=#51924a width=2>緑</outline></color> 55%、<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 35%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 9%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 1%',
  'CardPackPreviewPage.desc.30001':
    '<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 65%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 28%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 7%',
  'CardPackPreviewPage.desc.30002':
    '<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 65%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 28%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 7%',
  'CardPackPreviewPage.desc.30003':
    '<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 80%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 20%',
  'CardPackPreviewPage.desc.30004':
    '<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 65%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 28%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 7%',
  'CardPackPreviewPage.desc.30005':
    '<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 80%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 20%',
  'CardPackPreviewPage.desc.30006':
    '<color=#ffffff><outline color=#66616d width=2>白</outline></color> 50%、<color=#ffffff><outline color=#51924a width=2>緑</outline></color> 30%、<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 15%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 4.5%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 0.5%',
  'CardPackPreviewPage.desc.30007':
    '<color=#ffffff><outline color=#66616d width=2>白</outline></color> 50%、<color=#ffffff><outline color=#51924a width=2>緑</outline></color> 30%、<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 15%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 4.5%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 0.5%',
  'CardPackPreviewPage.desc.30008':
    '住居だけ。\n<color=#ffffff><outline color=#66616d width=2>白</outline></color> 50%、<color=#ffffff><outline color=#51924a width=2>緑</outline></color> 30%、<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 15%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 4.5%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 0.5%',
  'CardPackPreviewPage.desc.30101':
    '住居だけ。\n<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 65%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 28%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 7%',
  'CardPackPreviewPage.desc.30102':
    '採集だけ。\n<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 65%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 28%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 7%',
  'CardPackPreviewPage.desc.30103':
    '生産だけ。\n<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 65%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 28%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 7%',
  'CardPackPreviewPage.desc.30104':
    '商業だけ。\n<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 65%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 28%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 7%',
  'CardPackPreviewPage.desc.30105':
    '公共だけ。\n<color=#ffffff><outline color=#207da8 width=2>青</outline></color> 65%、<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 28%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 7%',
  'CardPackPreviewPage.desc.30106':
    '住居だけ。\n<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 80%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 20%',
  'CardPackPreviewPage.desc.30107':
    '採集だけ。\n<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 80%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 20%',
  'CardPackPreviewPage.desc.30108':
    '生産だけ。\n<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 80%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 20%',
  'CardPackPreviewPage.desc.30109':
    '商業だけ。\n<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 80%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 20%',
  'CardPackPreviewPage.desc.30110':
    '公共だけ。\n<color=#ffffff><outline color=#a03dc0 width=2>紫</outline></color> 80%、<color=#ffffff><outline color=#dd7631 width=2>金</outline></color> 20%',

  'CardChest.name.121001': '紫の宝箱',
  'CardChest.name.121002': '金の宝箱',
  'CardChest.name.122001': '紫の選べる箱',
  'CardChest.name.122002': '金の選べる箱',
  'CardChest.desc.121000': 'このカードは全部あなたのものです。',
  'CardChest.desc.122001': 'いちばん好きなカードを選んでください。',

  'CardChestDetail.label.limit': '選べる枚数：{0}',
  'CardChestDetail.btn.claim': '受け取る',
  'CardChestDetail.tip.claimSuccess': '受け取りました',
};
