/** Trade: the Posthouse, its scouts and dealing with cities. The cities themselves stand in the files cities-*. */
export default {
  'TradePage.title': 'Posthouse',
  'TradePage.tip.empty': 'No city found yet, please dispatch scouts to explore.',
  'TradePage.tip.scoutLocked': 'Level up the Posthouse to win this scout',
  'TradePage.tip.tradesTomorrow': 'All trades of today are done. New ones come tomorrow',
  'TradePage.label.explore': 'Dispatch',
  'TradePage.label.exploring': 'Exploring',
  'TradePage.label.claim': 'View Results',
  'TradePage.label.refresh': 'Trade items will refresh in',
  'TradePage.label.refresh.focus': 'Focus to see new goods in',
  'TradePage.label.tradeTimes': 'Trade times remaining',
  'TradePage.btn.upgarde': 'Level Up',
  'TradePage.rule.title': 'Gameplay Introduction',
  'TradePage.rule.desc':
    '1. Send scouts out to find cities.\n2. Cities buy and sell materials. Their prices change, so keep an eye on them.\n3. New goods arrive after a while, and new trades every day.\n4. A higher [Posthouse] brings more scouts, more cities and more trades.',
  'TradePage.rule.desc.focus':
    '1. Send scouts out to find cities. They travel on while you are away.\n2. Cities buy and sell materials. Their prices change, so keep an eye on them.\n3. New goods arrive after a while, and new trades every day.\n4. A higher [Posthouse] brings more scouts, more cities and more trades.',

  'Scout.name.101': 'Wanderer',
  'Scout.name.102': 'Pathfinder',
  'Scout.name.103': 'Expedition',
  'Scout.desc.101': 'Likes short walks and long talks. Chance of finding a city: {cityChance.101}',
  'Scout.desc.102': 'Knows the stars by name. Chance of finding a city: {cityChance.102}',
  'Scout.desc.103': 'Three friends and too much luggage. Chance of finding a city: {cityChance.103}',
  'Scout.desc.focus.101': 'Likes short walks and long talks. Chance of finding a city: {cityChance.101}',
  'Scout.desc.focus.102': 'Knows the stars by name. Chance of finding a city: {cityChance.102}',
  'Scout.desc.focus.103': 'Three friends and too much luggage. Chance of finding a city: {cityChance.103}',

  'ScoutExploreView.title': 'Dispatch Exploration',
  'ScoutExploreView.btn.explore': 'Explore',
  'ScoutExploreView.tip.east': 'Sent to explore the east',
  'ScoutExploreView.tip.south': 'Sent to explore the south',
  'ScoutExploreView.tip.west': 'Sent to explore the west',
  'ScoutExploreView.tip.north': 'Sent to explore the north',
  'ScoutExploreView.tip.startExplore':
    'Start exploring, the exploration results will be brought back after the countdown ends.',

  'ScoutSkipExploreView.title': 'Call Them Back',
  'ScoutSkipExploreView.desc':
    "Spend <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{journeyEndCost} to hear the results at once?",
  'ScoutSkipExploreView.tip.success': 'Your scouts are back! Have a look at what they found',

  'ScoutUnlockView.title': 'New Scout',
  'ScoutUnlockView.btn.unlock': 'Recruit',
  'ScoutUnlockView.tip.success': 'A new scout has joined you',

  'ScoutResultView.settlement.title': 'Discover City',
  'ScoutResultView.settlement.desc': 'Your scouts have found a city that would like to trade.',
  'ScoutResultView.rewards.title': 'Lost and Rewarded',
  'ScoutResultView.rewards.desc': 'They lost their way, but they did not come back with empty hands.',
  'ScoutResultView.btn.confirm': 'Confirm',

  'Caravansary.btn.upgrade': 'Level Up',
  'Caravansary.title.101': 'Little Posthouse',
  'Caravansary.title.102': 'Posthouse',
  'Caravansary.title.103': 'Grand Posthouse',
  'Caravansary.upgradeDesc.1':
    'Scouts are away for <color=#bbf778><outline color=#2c514f width=2>{journeyHours.102} hours</outline></color>',
  'Caravansary.upgradeDesc.2':
    'Trade with <color=#bbf778><outline color=#2c514f width=2>{cities.102} cities</outline></color>',
  'Caravansary.upgradeDesc.3':
    '<color=#bbf778><outline color=#2c514f width=2>{trades.102}</outline></color> trades a day',
  'Caravansary.upgradeDesc.4':
    'Scouts are away for <color=#bbf778><outline color=#2c514f width=2>{journeyHours.103} hours</outline></color>',
  'Caravansary.upgradeDesc.5':
    'Trade with <color=#bbf778><outline color=#2c514f width=2>{cities.103} cities</outline></color>',
  'Caravansary.upgradeDesc.6':
    '<color=#bbf778><outline color=#2c514f width=2>{trades.103}</outline></color> trades a day',
  'Caravansary.upgradeDesc.7':
    'New goods every <color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.102} minutes</outline></color>',
  'Caravansary.upgradeDesc.8':
    'New goods every <color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.103} minutes</outline></color>',
  'Caravansary.tip.success': 'Your Posthouse has grown',

  'SettlementTradeView.btn.detail': 'Wiki',
  'SettlementTradeView.desc.sell': 'Buying the following resources from this city',
  'SettlementTradeView.desc.recycle': 'Selling the following resources to this city',
  'SettlementTradeView.tab.sell': 'Buy',
  'SettlementTradeView.tab.recycle': 'Sell',

  'SettlementItemDetailView.title.sell': 'Buy Resources',
  'SettlementItemDetailView.title.recycle': 'Sell Resources',
  'SettlementItemDetailView.label.unitPrice': 'Current price:',
  'SettlementItemDetailView.btn.buy': 'Buy',
  'SettlementItemDetailView.btn.sell': 'Sell',
  'SettlementItemDetailView.tip.success': 'Trade Successful',

  'SettlementInfoView.title': 'City Wiki',

  'Settlement.type.1': 'City Size: Small',
  'Settlement.type.2': 'City Size: Medium',
  'Settlement.type.3': 'City Size: Large',
  'Settlement.distance.near': 'Distance: Close',
  'Settlement.distance.far': 'Distance: Far',
  'Settlement.name.unknown': 'Unknown City',
};
