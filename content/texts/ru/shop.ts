/** Shop, gifts and the season pass. */
export default {
  'Shop.tip.purchaseSuccess': 'Спасибо за покупку!',

  'ShopDiamondPage.title': 'Купить самоцветы',

  'ShopGiftPage.tab.giftPack': 'Подарки',
  'ShopGiftPage.desc.empty': 'Подарочных наборов сейчас нет',
  'ShopGiftPage.btn.empty': 'Раскуплено',
  'ShopGiftPage.tip.purchased': 'Этот подарочный набор раскуплен',

  'ChargeGiftPage.btn.claim': 'Забрать',
  'ChargeGiftPage.tip.claimSuccess': 'Получено',

  'PurchaseItem.name.2001': 'Подарок за первую покупку',
  'PurchaseItem.name.3001': 'Набор поселенца',
  'PurchaseItem.name.4001': 'Набор строителя',
  'PurchaseItem.desc.2001': 'Подарок за первую покупку, какой бы она ни была.',
  'PurchaseItem.desc.3001': 'Самоцветы и хорошие карты для бодрого начала.',
  'PurchaseItem.desc.4001': 'Материалы для твоего следующего большого замысла.',

  'PassPage.title': 'Сезонный пропуск',
  'PassPage.tab.rewards': 'Награды',
  'PassPage.tab.quests': 'Задания',
  'PassPage.label.leftTime': 'Успей забрать награды',
  'PassPage.label.complete': 'Готово',
  'PassPage.btn.unlock': 'Открыть',
  'PassPage.btn.claimRewards': 'Забрать всё',
  'PassPage.btn.claimQuest': 'Забрать',
  'PassPage.btn.refresh': 'Обновить',
  'PassPage.tip.questRefresh': 'Новые задания через',

  'PassUnlockView.title': '',
  'PassUnlockView.desc': 'Открой премиум-награды этого сезона',
  'PassUnlockView.subTitle.nowReward': 'Твоё сразу',
  'PassUnlockView.subTitle.sumReward': 'Все премиум-награды',
  'PassUnlockView.label.noReward': 'Копи очки пропуска ради наград',
  'PassUnlockView.btn.buy': 'Открыть',

  'PassUpgradeView.title': 'Купить очки пропуска',
  'PassUpgradeView.desc': 'Срежь путь за самоцветы',
  'PassUpgradeView.max': 'МАКС',
  'PassUpgradeView.btn.buy': 'Купить',

  'Pass.tip.passPurchaseSuccess': 'Премиум-награды открыты',
  'Pass.tip.passBuyPointSuccess': 'Очки пропуска получены',
  'Pass.point.name': 'Очки пропуска',
  'Pass.point.desc': 'Ведут тебя от награды к награде сезонного пропуска.',
  // {0} is the goal; the progress follows in brackets.
  'Pass.quest.title.1': 'Расчистить участки: {0}',
  'Pass.quest.title.2': 'Вытянуть карты зданий: {0}',
  'Pass.quest.title.3': 'Не пропустить события: {0}',
  'Pass.quest.title.4': 'Прыгнуть во времени: {0}',
  'Pass.quest.title.5': 'Отправить разведчиков: {0}',
  'Pass.quest.title.6': 'Найти руны: {0}',
  'Pass.quest.title.7': 'Выполнить просьбы: {0}',
  'Pass.quest.title.8': 'Повысить уровни зданий: {0}',
  'Pass.quest.title.9': 'Добавить звёзды: {0}',
  'Pass.quest.title.10': 'Торговать на станции: {0}',
  'Pass.quest.title.11': 'Внести вклад в чудо: {0}',
  'Pass.quest.title.12': 'Укрепить дружбу: {0}',
  'Pass.quest.title.13': 'Завершить сеансы фокуса: {0}',
};
