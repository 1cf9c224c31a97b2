/** Trade: the Posthouse, its scouts and dealing with cities. The cities themselves stand in the files cities-*. */
export default {
  'TradePage.title': 'Почтовая станция',
  'TradePage.tip.empty': 'Городов пока не видно. Отправь разведчиков!',
  'TradePage.tip.scoutLocked': 'Повысь уровень почтовой станции, и этот разведчик придёт к тебе',
  'TradePage.tip.tradesTomorrow': 'На сегодня все сделки заключены. Завтра будут новые',
  'TradePage.label.explore': 'Отправить',
  'TradePage.label.exploring': 'В пути',
  'TradePage.label.claim': 'Что нашли',
  'TradePage.label.refresh': 'Новые товары через',
  'TradePage.label.refresh.focus': 'Фокуса до новых товаров',
  'TradePage.label.tradeTimes': 'Осталось сделок',
  'TradePage.btn.upgarde': 'Повысить',
  'TradePage.rule.title': 'Как идёт торговля',
  'TradePage.rule.desc':
    '1. Отправляй разведчиков искать города.\n2. Города покупают и продают материалы. Цены меняются, так что поглядывай на них.\n3. Время от времени привозят новые товары, а сделки обновляются каждый день.\n4. Чем выше уровень у здания [Почтовая станция], тем больше разведчиков, городов и сделок.',
  'TradePage.rule.desc.focus':
    '1. Отправляй разведчиков искать города. Они в пути, даже когда тебя нет.\n2. Города покупают и продают материалы. Цены меняются, так что поглядывай на них.\n3. Время от времени привозят новые товары, а сделки обновляются каждый день.\n4. Чем выше уровень у здания [Почтовая станция], тем больше разведчиков, городов и сделок.',

  'Scout.name.101': 'Странник',
  'Scout.name.102': 'Следопыт',
  'Scout.name.103': 'Экспедиция',
  'Scout.desc.101': 'Любит короткие дороги и долгие разговоры. Шанс найти город: {cityChance.101}',
  'Scout.desc.102': 'Знает звёзды по именам. Шанс найти город: {cityChance.102}',
  'Scout.desc.103': 'Трое друзей и слишком много вещей. Шанс найти город: {cityChance.103}',
  'Scout.desc.focus.101': 'Любит короткие дороги и долгие разговоры. Шанс найти город: {cityChance.101}',
  'Scout.desc.focus.102': 'Знает звёзды по именам. Шанс найти город: {cityChance.102}',
  'Scout.desc.focus.103': 'Трое друзей и слишком много вещей. Шанс найти город: {cityChance.103}',

  'ScoutExploreView.title': 'В какую сторону?',
  'ScoutExploreView.btn.explore': 'В путь',
  'ScoutExploreView.tip.east': 'Курс на восток',
  'ScoutExploreView.tip.south': 'Курс на юг',
  'ScoutExploreView.tip.west': 'Курс на запад',
  'ScoutExploreView.tip.north': 'Курс на север',
  'ScoutExploreView.tip.startExplore': 'Ушли! Когда закончится отсчёт, узнаешь, что там нашлось.',

  'ScoutSkipExploreView.title': 'Позвать обратно',
  'ScoutSkipExploreView.desc':
    "Потратить <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{journeyEndCost} и узнать новости прямо сейчас?",
  'ScoutSkipExploreView.tip.success': 'Разведчики вернулись! Посмотри, что они нашли',

  'ScoutUnlockView.title': 'Новый разведчик',
  'ScoutUnlockView.btn.unlock': 'Нанять',
  'ScoutUnlockView.tip.success': 'У тебя новый разведчик',

  'ScoutResultView.settlement.title': 'Город найден',
  'ScoutResultView.settlement.desc': 'Разведчики нашли город, который не прочь поторговать.',
  'ScoutResultView.rewards.title': 'Заблудились не зря',
  'ScoutResultView.rewards.desc': 'Они сбились с пути, но вернулись не с пустыми руками.',
  'ScoutResultView.btn.confirm': 'Подтвердить',

  'Caravansary.btn.upgrade': 'Повысить',
  'Caravansary.title.101': 'Малая почтовая станция',
  'Caravansary.title.102': 'Почтовая станция',
  'Caravansary.title.103': 'Большая почтовая станция',
  'Caravansary.upgradeDesc.1':
    'Разведчики в пути <color=#bbf778><outline color=#2c514f width=2>{journeyHours.102} часов</outline></color>',
  'Caravansary.upgradeDesc.2':
    'Торговля с <color=#bbf778><outline color=#2c514f width=2>{cities.102} городами</outline></color>',
  'Caravansary.upgradeDesc.3':
    'Сделок в день: <color=#bbf778><outline color=#2c514f width=2>{trades.102}</outline></color>',
  'Caravansary.upgradeDesc.4':
    'Разведчики в пути <color=#bbf778><outline color=#2c514f width=2>{journeyHours.103} часов</outline></color>',
  'Caravansary.upgradeDesc.5':
    'Торговля с <color=#bbf778><outline color=#2c514f width=2>{cities.103} городами</outline></color>',
  'Caravansary.upgradeDesc.6':
    'Сделок в день: <color=#bbf778><outline color=#2c514f width=2>{trades.103}</outline></color>',
  'Caravansary.upgradeDesc.7':
    'Новые товары каждые <color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.102} минут</outline></color>',
  'Caravansary.upgradeDesc.8':
    'Новые товары каждые <color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.103} минут</outline></color>',
  'Caravansary.tip.success': 'Почтовая станция выросла',

  'SettlementTradeView.btn.detail': 'О городе',
  'SettlementTradeView.desc.sell': 'Что можно купить у этого города',
  'SettlementTradeView.desc.recycle': 'Что можно продать этому городу',
  'SettlementTradeView.tab.sell': 'Купить',
  'SettlementTradeView.tab.recycle': 'Продать',

  'SettlementItemDetailView.title.sell': 'Покупка',
  'SettlementItemDetailView.title.recycle': 'Продажа',
  'SettlementItemDetailView.label.unitPrice': 'Цена сейчас:',
  'SettlementItemDetailView.btn.buy': 'Купить',
  'SettlementItemDetailView.btn.sell': 'Продать',
  'SettlementItemDetailView.tip.success': 'По рукам',

  'SettlementInfoView.title': 'О городе',

  'Settlement.type.1': 'Малый город',
  'Settlement.type.2': 'Средний город',
  'Settlement.type.3': 'Большой город',
  'Settlement.distance.near': 'Близкий путь',
  'Settlement.distance.far': 'Дальний путь',
  'Settlement.name.unknown': 'Скрытый город',
};
