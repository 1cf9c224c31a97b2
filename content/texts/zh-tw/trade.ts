/** Trade: the Posthouse, its scouts and dealing with cities. The cities themselves stand in the files cities-*. */
export default {
  'TradePage.title': '驛站',
  'TradePage.tip.empty': '還沒有發現城市，派斥候出去探索吧',
  'TradePage.tip.scoutLocked': '升級驛站即可招募這位斥候',
  'TradePage.tip.tradesTomorrow': '今天的貿易次數已用完，明天會更新',
  'TradePage.label.explore': '派遣',
  'TradePage.label.exploring': '探索中',
  'TradePage.label.claim': '查看結果',
  'TradePage.label.refresh': '距離商品更新',
  'TradePage.label.refresh.focus': '專注即可換進新貨',
  'TradePage.label.tradeTimes': '剩餘貿易次數',
  'TradePage.btn.upgarde': '升級',
  'TradePage.rule.title': '玩法介紹',
  'TradePage.rule.desc':
    '1. 派出斥候，尋找城市。\n2. 城市會買賣材料，價格時有漲跌，記得多留意。\n3. 過一段時間，就會有新貨上架。貿易次數每天更新。\n4. [驛站]等級越高，斥候、城市和貿易次數就越多。',
  'TradePage.rule.desc.focus':
    '1. 派出斥候，尋找城市。你不在的時候，他們也在趕路。\n2. 城市會買賣材料，價格時有漲跌，記得多留意。\n3. 過一段時間，就會有新貨上架。貿易次數每天更新。\n4. [驛站]等級越高，斥候、城市和貿易次數就越多。',

  'Scout.name.101': '漫遊者',
  'Scout.name.102': '探路者',
  'Scout.name.103': '遠征隊',
  'Scout.desc.101': '愛抄近路，愛聊家常。找到城市的機率：{cityChance.101}',
  'Scout.desc.102': '叫得出每顆星星的名字。找到城市的機率：{cityChance.102}',
  'Scout.desc.103': '三個朋友，一大堆行李。找到城市的機率：{cityChance.103}',
  'Scout.desc.focus.101': '愛抄近路，愛聊家常。找到城市的機率：{cityChance.101}',
  'Scout.desc.focus.102': '叫得出每顆星星的名字。找到城市的機率：{cityChance.102}',
  'Scout.desc.focus.103': '三個朋友，一大堆行李。找到城市的機率：{cityChance.103}',

  'ScoutExploreView.title': '派遣探索',
  'ScoutExploreView.btn.explore': '探索',
  'ScoutExploreView.tip.east': '已派往東方探索',
  'ScoutExploreView.tip.south': '已派往南方探索',
  'ScoutExploreView.tip.west': '已派往西方探索',
  'ScoutExploreView.tip.north': '已派往北方探索',
  'ScoutExploreView.tip.startExplore': '探索開始，倒數計時結束後就會帶回消息。',

  'ScoutSkipExploreView.title': '召回斥候',
  'ScoutSkipExploreView.desc':
    "花費<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{journeyEndCost}，馬上聽結果？",
  'ScoutSkipExploreView.tip.success': '斥候回來了！看看他們找到了什麼',

  'ScoutUnlockView.title': '新斥候',
  'ScoutUnlockView.btn.unlock': '招募',
  'ScoutUnlockView.tip.success': '一位新斥候加入了你',

  'ScoutResultView.settlement.title': '發現城市',
  'ScoutResultView.settlement.desc': '斥候找到了一座願意和你做生意的城市。',
  'ScoutResultView.rewards.title': '迷路也有收穫',
  'ScoutResultView.rewards.desc': '他們迷了路，不過沒有空手而歸。',
  'ScoutResultView.btn.confirm': '確認',

  'Caravansary.btn.upgrade': '升級',
  'Caravansary.title.101': '小驛站',
  'Caravansary.title.102': '驛站',
  'Caravansary.title.103': '大驛站',
  'Caravansary.upgradeDesc.1':
    '斥候外出時間：<color=#bbf778><outline color=#2c514f width=2>{journeyHours.102}小時</outline></color>',
  'Caravansary.upgradeDesc.2':
    '可與<color=#bbf778><outline color=#2c514f width=2>{cities.102}座城市</outline></color>貿易',
  'Caravansary.upgradeDesc.3':
    '每天可貿易<color=#bbf778><outline color=#2c514f width=2>{trades.102}</outline></color>次',
  'Caravansary.upgradeDesc.4':
    '斥候外出時間：<color=#bbf778><outline color=#2c514f width=2>{journeyHours.103}小時</outline></color>',
  'Caravansary.upgradeDesc.5':
    '可與<color=#bbf778><outline color=#2c514f width=2>{cities.103}座城市</outline></color>貿易',
  'Caravansary.upgradeDesc.6':
    '每天可貿易<color=#bbf778><outline color=#2c514f width=2>{trades.103}</outline></color>次',
  'Caravansary.upgradeDesc.7':
    '每<color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.102}分鐘</outline></color>進新貨',
  'Caravansary.upgradeDesc.8':
    '每<color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.103}分鐘</outline></color>進新貨',
  'Caravansary.tip.success': '驛站變大了',

  'SettlementTradeView.btn.detail': '百科',
  'SettlementTradeView.desc.sell': '從這座城市買入以下資源',
  'SettlementTradeView.desc.recycle': '向這座城市賣出以下資源',
  'SettlementTradeView.tab.sell': '買入',
  'SettlementTradeView.tab.recycle': '賣出',

  'SettlementItemDetailView.title.sell': '買入資源',
  'SettlementItemDetailView.title.recycle': '賣出資源',
  'SettlementItemDetailView.label.unitPrice': '目前價格：',
  'SettlementItemDetailView.btn.buy': '買入',
  'SettlementItemDetailView.btn.sell': '賣出',
  'SettlementItemDetailView.tip.success': '貿易成功',

  'SettlementInfoView.title': '城市百科',

  'Settlement.type.1': '城市規模：小',
  'Settlement.type.2': '城市規模：中',
  'Settlement.type.3': '城市規模：大',
  'Settlement.distance.near': '距離：近',
  'Settlement.distance.far': '距離：遠',
  'Settlement.name.unknown': '未知城市',
};
