/** Trade: the Posthouse, its scouts and dealing with cities. The cities themselves stand in the files cities-*. */
export default {
  'TradePage.title': 'Почтовая станция',
  'TradePage.tip.empty': 'Городов пока не видно. Отправь разведчиков!',
  'TradePage.tip.scoutLocked': 'Повысь уровень почтовой станции, и этот разведчик придёт к тебе',
  'TradePage.label.explore': 'Отправить',
  'TradePage.label.exploring': 'В пути',
  'TradePage.label.claim': 'Что нашли',
  'TradePage.label.refresh': 'Новые товары через',
  'TradePage.label.refresh.focus': 'Фокуса до новых товаров',
  'TradePage.label.tradeTimes': 'Осталось сделок',
  'TradePage.btn.upgarde': 'Повысить',
  'TradePage.rule.title': 'Как идёт торговля',
  'TradePage.rule.desc':
    '1. Отправляй разведчиков искать города.\n2. Города покупают и продают материалы. Цены меняются, так что поглядывай на них.\n3. Время от времени привозят новые товары.\n4. Чем выше уровень у здания [Почтовая станция], тем больше разведчиков, городов и сделок.',
  'TradePage.rule.desc.focus':
    '1. Отправляй разведчиков искать города. Они в пути, пока ты в фокусе.\n2. Города покупают и продают материалы. Цены меняются, так что поглядывай на них.\n3. Время от времени привозят новые товары.\n4. Чем выше уровень у здания [Почтовая станция], тем больше разведчиков, городов и сделок.',

  'Scout.name.101': 'Странник',
  'Scout.name.102': 'Следопыт',
  'Scout.name.103': 'Экспедиция',
  'Scout.desc.101': 'Любит короткие дороги и долгие разговоры. Чаще находит малые города.',
  'Scout.desc.102': 'Знает звёзды по именам. Чаще находит города побольше.',
  'Scout.desc.103': 'Трое друзей и слишком много вещей. Находят даже великие города.',
  'Scout.desc.focus.101': 'В пути, пока ты в фокусе. Чаще находит малые города.',
  'Scout.desc.focus.102': 'В пути, пока ты в фокусе. Чаще находит города побольше.',
  'Scout.desc.focus.103': 'В пути, пока ты в фокусе. Находят даже великие города.',

  'ScoutExploreView.title': 'В какую сторону?',
  'ScoutExploreView.btn.explore': 'В путь',
  'ScoutExploreView.tip.east': 'Курс на восток',
  'ScoutExploreView.tip.south': 'Курс на юг',
  'ScoutExploreView.tip.west': 'Курс на запад',
  'ScoutExploreView.tip.north': 'Курс на север',
  'ScoutExploreView.tip.startExplore': 'Ушли! Когда закончится отсчёт, узнаешь, что там нашлось.',

  'ScoutSkipExploreView.title': 'Позвать обратно',
  'ScoutSkipExploreView.desc':
    "Потратить <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />20 и узнать новости прямо сейчас?",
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
    'Разведчики в пути <color=#bbf778><outline color=#2c514f width=2>12 часов</outline></color>',
  'Caravansary.upgradeDesc.2': 'Торговля с <color=#bbf778><outline color=#2c514f width=2>6 городами</outline></color>',
  'Caravansary.upgradeDesc.3':
    'Ещё <color=#bbf778><outline color=#2c514f width=2>40</outline></color> сделок каждый раз',
  'Caravansary.upgradeDesc.4':
    'Разведчики в пути <color=#bbf778><outline color=#2c514f width=2>10 часов</outline></color>',
  'Caravansary.upgradeDesc.5': 'Торговля с <color=#bbf778><outline color=#2c514f width=2>9 городами</outline></color>',
  'Caravansary.upgradeDesc.6':
    'Ещё <color=#bbf778><outline color=#2c514f width=2>50</outline></color> сделок каждый раз',
  'Caravansary.upgradeDesc.7':
    'Новые товары каждые <color=#bbf778><outline color=#2c514f width=2>20 минут</outline></color>',
  'Caravansary.upgradeDesc.8':
    'Новые товары каждые <color=#bbf778><outline color=#2c514f width=2>10 минут</outline></color>',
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
  'Settlement.type.2': 'Город',
  'Settlement.type.3': 'Великий город',
  'Settlement.distance.near': 'Расстояние: близко',
  'Settlement.distance.far': 'Расстояние: далеко',
  'Settlement.name.unknown': 'Неизвестный город',
};
