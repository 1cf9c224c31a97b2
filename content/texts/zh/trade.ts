/** Trade: the Posthouse, its scouts and dealing with cities. The cities themselves stand in the files cities-*. */
export default {
  'TradePage.title': '驿站',
  'TradePage.tip.empty': '还没有发现城市，派斥候出去探索吧',
  'TradePage.tip.scoutLocked': '升级驿站即可招募这位斥候',
  'TradePage.tip.tradesTomorrow': '今天的贸易次数已用完，明天会更新',
  'TradePage.label.explore': '派遣',
  'TradePage.label.exploring': '探索中',
  'TradePage.label.claim': '查看结果',
  'TradePage.label.refresh': '商品刷新倒计时',
  'TradePage.label.refresh.focus': '专注即可换上新货',
  'TradePage.label.tradeTimes': '剩余贸易次数',
  'TradePage.btn.upgarde': '升级',
  'TradePage.rule.title': '玩法介绍',
  'TradePage.rule.desc':
    '1. 派出斥候，寻找城市。\n2. 城市会买卖材料，价格时有涨跌，记得多留意。\n3. 过一段时间，就会有新货上架。贸易次数每天更新。\n4. [驿站]等级越高，斥候、城市和贸易次数就越多。',
  'TradePage.rule.desc.focus':
    '1. 派出斥候，寻找城市。你不在的时候，他们也在赶路。\n2. 城市会买卖材料，价格时有涨跌，记得多留意。\n3. 过一段时间，就会有新货上架。贸易次数每天更新。\n4. [驿站]等级越高，斥候、城市和贸易次数就越多。',

  'Scout.name.101': '漫游者',
  'Scout.name.102': '探路者',
  'Scout.name.103': '远征队',
  'Scout.desc.101': '爱走近路，爱拉家常。找到城市的概率：{cityChance.101}',
  'Scout.desc.102': '叫得出每颗星星的名字。找到城市的概率：{cityChance.102}',
  'Scout.desc.103': '三个朋友，一大堆行李。找到城市的概率：{cityChance.103}',
  'Scout.desc.focus.101': '爱走近路，爱拉家常。找到城市的概率：{cityChance.101}',
  'Scout.desc.focus.102': '叫得出每颗星星的名字。找到城市的概率：{cityChance.102}',
  'Scout.desc.focus.103': '三个朋友，一大堆行李。找到城市的概率：{cityChance.103}',

  'ScoutExploreView.title': '派遣探索',
  'ScoutExploreView.btn.explore': '探索',
  'ScoutExploreView.tip.east': '已派往东方探索',
  'ScoutExploreView.tip.south': '已派往南方探索',
  'ScoutExploreView.tip.west': '已派往西方探索',
  'ScoutExploreView.tip.north': '已派往北方探索',
  'ScoutExploreView.tip.startExplore': '探索开始，倒计时结束后就会带回消息。',

  'ScoutSkipExploreView.title': '召回斥候',
  'ScoutSkipExploreView.desc':
    "花费<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{journeyEndCost}，马上听结果？",
  'ScoutSkipExploreView.tip.success': '斥候回来了！看看他们找到了什么',

  'ScoutUnlockView.title': '新斥候',
  'ScoutUnlockView.btn.unlock': '招募',
  'ScoutUnlockView.tip.success': '一位新斥候加入了你',

  'ScoutResultView.settlement.title': '发现城市',
  'ScoutResultView.settlement.desc': '斥候找到了一座愿意和你做生意的城市。',
  'ScoutResultView.rewards.title': '迷路也有收获',
  'ScoutResultView.rewards.desc': '他们迷了路，不过没有空手而归。',
  'ScoutResultView.btn.confirm': '确认',

  'Caravansary.btn.upgrade': '升级',
  'Caravansary.title.101': '小驿站',
  'Caravansary.title.102': '驿站',
  'Caravansary.title.103': '大驿站',
  'Caravansary.upgradeDesc.1':
    '斥候外出时间：<color=#bbf778><outline color=#2c514f width=2>{journeyHours.102}小时</outline></color>',
  'Caravansary.upgradeDesc.2':
    '可与<color=#bbf778><outline color=#2c514f width=2>{cities.102}座城市</outline></color>贸易',
  'Caravansary.upgradeDesc.3':
    '每天可贸易<color=#bbf778><outline color=#2c514f width=2>{trades.102}</outline></color>次',
  'Caravansary.upgradeDesc.4':
    '斥候外出时间：<color=#bbf778><outline color=#2c514f width=2>{journeyHours.103}小时</outline></color>',
  'Caravansary.upgradeDesc.5':
    '可与<color=#bbf778><outline color=#2c514f width=2>{cities.103}座城市</outline></color>贸易',
  'Caravansary.upgradeDesc.6':
    '每天可贸易<color=#bbf778><outline color=#2c514f width=2>{trades.103}</outline></color>次',
  'Caravansary.upgradeDesc.7':
    '每<color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.102}分钟</outline></color>上新货',
  'Caravansary.upgradeDesc.8':
    '每<color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.103}分钟</outline></color>上新货',
  'Caravansary.tip.success': '驿站变大了',

  'SettlementTradeView.btn.detail': '百科',
  'SettlementTradeView.desc.sell': '从这座城市买入以下资源',
  'SettlementTradeView.desc.recycle': '向这座城市卖出以下资源',
  'SettlementTradeView.tab.sell': '买入',
  'SettlementTradeView.tab.recycle': '卖出',

  'SettlementItemDetailView.title.sell': '买入资源',
  'SettlementItemDetailView.title.recycle': '卖出资源',
  'SettlementItemDetailView.label.unitPrice': '当前价格：',
  'SettlementItemDetailView.btn.buy': '买入',
  'SettlementItemDetailView.btn.sell': '卖出',
  'SettlementItemDetailView.tip.success': '贸易成功',

  'SettlementInfoView.title': '城市百科',

  'Settlement.type.1': '城市规模：小',
  'Settlement.type.2': '城市规模：中',
  'Settlement.type.3': '城市规模：大',
  'Settlement.distance.near': '距离：近',
  'Settlement.distance.far': '距离：远',
  'Settlement.name.unknown': '未知城市',
};
