/** Trade: the Posthouse, its scouts and dealing with cities. The cities themselves stand in the files cities-*. */
export default {
  'TradePage.title': 'Poststation',
  'TradePage.tip.empty': 'Noch keine Stadt gefunden. Schick Kundschafter los!',
  'TradePage.tip.scoutLocked': 'Bau die Poststation aus, um diesen Kundschafter zu gewinnen',
  'TradePage.tip.tradesTomorrow': 'Für heute sind alle Geschäfte gemacht. Morgen gibt es neue',
  'TradePage.label.explore': 'Losschicken',
  'TradePage.label.exploring': 'Unterwegs',
  'TradePage.label.claim': 'Ergebnis ansehen',
  'TradePage.label.refresh': 'Neue Waren in',
  'TradePage.label.refresh.focus': 'Fokuszeit bis zu neuen Waren',
  'TradePage.label.tradeTimes': 'Übrige Geschäfte',
  'TradePage.btn.upgarde': 'Ausbauen',
  'TradePage.rule.title': 'So geht der Handel',
  'TradePage.rule.desc':
    '1. Schick Kundschafter los, um Städte zu finden.\n2. Städte kaufen und verkaufen Material. Die Preise ändern sich, also halt die Augen offen.\n3. Nach einer Weile kommen neue Waren, und jeden Tag gibt es neue Geschäfte.\n4. Eine bessere [Poststation] bringt mehr Kundschafter, mehr Städte und mehr Geschäfte.',
  'TradePage.rule.desc.focus':
    '1. Schick Kundschafter los, um Städte zu finden. Sie reisen weiter, auch wenn du nicht da bist.\n2. Städte kaufen und verkaufen Material. Die Preise ändern sich, also halt die Augen offen.\n3. Nach einer Weile kommen neue Waren, und jeden Tag gibt es neue Geschäfte.\n4. Eine bessere [Poststation] bringt mehr Kundschafter, mehr Städte und mehr Geschäfte.',

  'Scout.name.101': 'Wanderer',
  'Scout.name.102': 'Fährtenleser',
  'Scout.name.103': 'Expedition',
  'Scout.desc.101': 'Mag kurze Wege und lange Gespräche. Chance, eine Stadt zu finden: {cityChance.101}',
  'Scout.desc.102': 'Kennt die Sterne beim Namen. Chance, eine Stadt zu finden: {cityChance.102}',
  'Scout.desc.103': 'Drei Freunde und zu viel Gepäck. Chance, eine Stadt zu finden: {cityChance.103}',
  'Scout.desc.focus.101': 'Mag kurze Wege und lange Gespräche. Chance, eine Stadt zu finden: {cityChance.101}',
  'Scout.desc.focus.102': 'Kennt die Sterne beim Namen. Chance, eine Stadt zu finden: {cityChance.102}',
  'Scout.desc.focus.103': 'Drei Freunde und zu viel Gepäck. Chance, eine Stadt zu finden: {cityChance.103}',

  'ScoutExploreView.title': 'Wohin soll es gehen?',
  'ScoutExploreView.btn.explore': 'Erkunden',
  'ScoutExploreView.tip.east': 'Es geht nach Osten',
  'ScoutExploreView.tip.south': 'Es geht nach Süden',
  'ScoutExploreView.tip.west': 'Es geht nach Westen',
  'ScoutExploreView.tip.north': 'Es geht nach Norden',
  'ScoutExploreView.tip.startExplore':
    'Los geht’s! Wenn der Countdown abgelaufen ist, hörst du, was es zu entdecken gab.',

  'ScoutSkipExploreView.title': 'Zurückrufen',
  'ScoutSkipExploreView.desc':
    "Für <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{journeyEndCost} gleich hören, was es Neues gibt?",
  'ScoutSkipExploreView.tip.success': 'Die Kundschafter sind zurück! Sieh, was sie gefunden haben',

  'ScoutUnlockView.title': 'Neuer Kundschafter',
  'ScoutUnlockView.btn.unlock': 'Anwerben',
  'ScoutUnlockView.tip.success': 'Ein neuer Kundschafter ist dabei',

  'ScoutResultView.settlement.title': 'Stadt entdeckt',
  'ScoutResultView.settlement.desc': 'Deine Kundschafter haben eine Stadt gefunden, die gern handeln würde.',
  'ScoutResultView.rewards.title': 'Verlaufen und belohnt',
  'ScoutResultView.rewards.desc': 'Sie haben sich verlaufen, aber mit leeren Händen kommen sie nicht zurück.',
  'ScoutResultView.btn.confirm': 'Bestätigen',

  'Caravansary.btn.upgrade': 'Ausbauen',
  'Caravansary.title.101': 'Kleine Poststation',
  'Caravansary.title.102': 'Poststation',
  'Caravansary.title.103': 'Große Poststation',
  'Caravansary.upgradeDesc.1':
    'Kundschafter sind <color=#bbf778><outline color=#2c514f width=2>{journeyHours.102} Stunden</outline></color> unterwegs',
  'Caravansary.upgradeDesc.2':
    'Handel mit <color=#bbf778><outline color=#2c514f width=2>{cities.102} Städten</outline></color>',
  'Caravansary.upgradeDesc.3':
    '<color=#bbf778><outline color=#2c514f width=2>{trades.102}</outline></color> Geschäfte am Tag',
  'Caravansary.upgradeDesc.4':
    'Kundschafter sind <color=#bbf778><outline color=#2c514f width=2>{journeyHours.103} Stunden</outline></color> unterwegs',
  'Caravansary.upgradeDesc.5':
    'Handel mit <color=#bbf778><outline color=#2c514f width=2>{cities.103} Städten</outline></color>',
  'Caravansary.upgradeDesc.6':
    '<color=#bbf778><outline color=#2c514f width=2>{trades.103}</outline></color> Geschäfte am Tag',
  'Caravansary.upgradeDesc.7':
    'Neue Waren alle <color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.102} Minuten</outline></color>',
  'Caravansary.upgradeDesc.8':
    'Neue Waren alle <color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.103} Minuten</outline></color>',
  'Caravansary.tip.success': 'Deine Poststation ist gewachsen',

  'SettlementTradeView.btn.detail': 'Wiki',
  'SettlementTradeView.desc.sell': 'Das kannst du in dieser Stadt kaufen',
  'SettlementTradeView.desc.recycle': 'Das kannst du in dieser Stadt verkaufen',
  'SettlementTradeView.tab.sell': 'Kaufen',
  'SettlementTradeView.tab.recycle': 'Verkaufen',

  'SettlementItemDetailView.title.sell': 'Ware kaufen',
  'SettlementItemDetailView.title.recycle': 'Ware verkaufen',
  'SettlementItemDetailView.label.unitPrice': 'Aktueller Preis:',
  'SettlementItemDetailView.btn.buy': 'Kaufen',
  'SettlementItemDetailView.btn.sell': 'Verkaufen',
  'SettlementItemDetailView.tip.success': 'Abgemacht!',

  'SettlementInfoView.title': 'Stadt-Wiki',

  'Settlement.type.1': 'Stadtgröße: klein',
  'Settlement.type.2': 'Stadtgröße: mittel',
  'Settlement.type.3': 'Stadtgröße: groß',
  'Settlement.distance.near': 'Entfernung: nah',
  'Settlement.distance.far': 'Entfernung: weit',
  'Settlement.name.unknown': 'Unbekannte Stadt',
};
