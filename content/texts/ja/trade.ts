/** Trade: the Posthouse, its scouts and dealing with cities. The cities themselves stand in the files cities-*. */
export default {
  'TradePage.title': '宿駅',
  'TradePage.tip.empty': '都市はまだ見つかっていません。斥候を送って探しましょう。',
  'TradePage.tip.scoutLocked': '宿駅をレベルアップすると、この斥候が仲間になります',
  'TradePage.tip.tradesTomorrow': '今日の取引はもう終わりです。明日また増えます',
  'TradePage.label.explore': '送り出す',
  'TradePage.label.exploring': '探索中',
  'TradePage.label.claim': '報告を聞く',
  'TradePage.label.refresh': '次の品ぞろえまで',
  'TradePage.label.refresh.focus': '次の品ぞろえまで集中',
  'TradePage.label.tradeTimes': '取引の残り回数',
  'TradePage.btn.upgarde': 'レベルアップ',
  'TradePage.rule.title': '交易の手引き',
  'TradePage.rule.desc':
    '1. 斥候を送って、都市を見つけましょう。\n2. 都市は素材を売り買いします。値段は変わるので、よく見ておきましょう。\n3. しばらくすると、品物が新しくなります。取引の回数は毎日戻ります。\n4. [宿駅]のレベルが上がると、斥候と都市と取引の回数が増えます。',
  'TradePage.rule.desc.focus':
    '1. 斥候を送って、都市を見つけましょう。あなたがいないあいだも、旅を続けます。\n2. 都市は素材を売り買いします。値段は変わるので、よく見ておきましょう。\n3. しばらくすると、品物が新しくなります。取引の回数は毎日戻ります。\n4. [宿駅]のレベルが上がると、斥候と都市と取引の回数が増えます。',

  'Scout.name.101': 'さすらい人',
  'Scout.name.102': '道案内人',
  'Scout.name.103': '探検隊',
  'Scout.desc.101': '近場とおしゃべりが好きです。都市を見つける確率：{cityChance.101}',
  'Scout.desc.102': '星の名前を全部知っています。都市を見つける確率：{cityChance.102}',
  'Scout.desc.103': '仲よし3人と、多すぎる荷物。都市を見つける確率：{cityChance.103}',
  'Scout.desc.focus.101': '近場とおしゃべりが好きです。都市を見つける確率：{cityChance.101}',
  'Scout.desc.focus.102': '星の名前を全部知っています。都市を見つける確率：{cityChance.102}',
  'Scout.desc.focus.103': '仲よし3人と、多すぎる荷物。都市を見つける確率：{cityChance.103}',

  'ScoutExploreView.title': '斥候を送り出す',
  'ScoutExploreView.btn.explore': '探索する',
  'ScoutExploreView.tip.east': '東へ探索に向かいます',
  'ScoutExploreView.tip.south': '南へ探索に向かいます',
  'ScoutExploreView.tip.west': '西へ探索に向かいます',
  'ScoutExploreView.tip.north': '北へ探索に向かいます',
  'ScoutExploreView.tip.startExplore': '探索に出発しました。時間が来たら、報告を持って帰ります。',

  'ScoutSkipExploreView.title': '呼びもどす',
  'ScoutSkipExploreView.desc':
    "<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{journeyEndCost}を使って、すぐに報告を聞きますか？",
  'ScoutSkipExploreView.tip.success': '斥候が帰ってきました！何を見つけたか見てみましょう',

  'ScoutUnlockView.title': '新しい斥候',
  'ScoutUnlockView.btn.unlock': '迎える',
  'ScoutUnlockView.tip.success': '新しい斥候が仲間になりました',

  'ScoutResultView.settlement.title': '都市を発見',
  'ScoutResultView.settlement.desc': '斥候が、取引をしたいという都市を見つけました。',
  'ScoutResultView.rewards.title': '迷子のみやげ',
  'ScoutResultView.rewards.desc': '道に迷いましたが、手ぶらでは帰りませんでした。',
  'ScoutResultView.btn.confirm': 'OK',

  'Caravansary.btn.upgrade': 'レベルアップ',
  'Caravansary.title.101': '小さな宿駅',
  'Caravansary.title.102': '宿駅',
  'Caravansary.title.103': '大きな宿駅',
  'Caravansary.upgradeDesc.1':
    '斥候の旅が<color=#bbf778><outline color=#2c514f width=2>{journeyHours.102}時間</outline></color>に',
  'Caravansary.upgradeDesc.2':
    '<color=#bbf778><outline color=#2c514f width=2>{cities.102}つの都市</outline></color>と交易',
  'Caravansary.upgradeDesc.3':
    '取引が1日<color=#bbf778><outline color=#2c514f width=2>{trades.102}</outline></color>回に',
  'Caravansary.upgradeDesc.4':
    '斥候の旅が<color=#bbf778><outline color=#2c514f width=2>{journeyHours.103}時間</outline></color>に',
  'Caravansary.upgradeDesc.5':
    '<color=#bbf778><outline color=#2c514f width=2>{cities.103}つの都市</outline></color>と交易',
  'Caravansary.upgradeDesc.6':
    '取引が1日<color=#bbf778><outline color=#2c514f width=2>{trades.103}</outline></color>回に',
  'Caravansary.upgradeDesc.7':
    '<color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.102}分</outline></color>ごとに新しい品物',
  'Caravansary.upgradeDesc.8':
    '<color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.103}分</outline></color>ごとに新しい品物',
  'Caravansary.tip.success': '宿駅が大きくなりました',

  'SettlementTradeView.btn.detail': '都市の話',
  'SettlementTradeView.desc.sell': 'この都市から次の素材を買います',
  'SettlementTradeView.desc.recycle': 'この都市に次の素材を売ります',
  'SettlementTradeView.tab.sell': '買う',
  'SettlementTradeView.tab.recycle': '売る',

  'SettlementItemDetailView.title.sell': '素材を買う',
  'SettlementItemDetailView.title.recycle': '素材を売る',
  'SettlementItemDetailView.label.unitPrice': '今の値段：',
  'SettlementItemDetailView.btn.buy': '買う',
  'SettlementItemDetailView.btn.sell': '売る',
  'SettlementItemDetailView.tip.success': '取引が成立しました',

  'SettlementInfoView.title': '都市の話',

  'Settlement.type.1': '都市の大きさ：小',
  'Settlement.type.2': '都市の大きさ：中',
  'Settlement.type.3': '都市の大きさ：大',
  'Settlement.distance.near': '距離：近い',
  'Settlement.distance.far': '距離：遠い',
  'Settlement.name.unknown': '知らない都市',
};
