/** Building cards: storage, details, stars, packs, chests, dismantling. */
export default {
  'Building.type.name.1': 'Жильё',
  'Building.type.name.2': 'Добыча',
  'Building.type.name.3': 'Производство',
  'Building.type.name.4': 'Торговля',
  'Building.type.name.5': 'Общество',
  'Building.type.name.6': 'Чудо',
  'Building.type.name.7': 'Ратуша',
  'Building.Sort.default': 'Как обычно',
  'Building.Sort.development': 'Развитие',
  'Building.Sort.population': 'Население',
  'Building.Sort.populationLimit': 'Место для жителей',
  'Building.Sort.happiness': 'Счастье',
  'Building.label.isBuilt': 'Построено',
  'Building.label.inBuild': 'Строится',
  'Building.label.preBuild': 'Следующее',
  'Building.label.noEnvBuff': 'Без бонуса местности',
  'Building.upgrade.max': 'МАКС',
  'Building.upgrade.condition.1': 'Нужно <color=#b5f2a9>{0}</color> шт.: <color=#b5f2a9>такая же карта</color>',
  'Building.upgrade.condition.2': 'Нужно <color=#b5f2a9>{0}</color> шт.: <color=#b5f2a9>такое же качество</color>',
  'Building.upgrade.condition.3':
    'Нужно <color=#b5f2a9>{0}</color> шт.: <color=#b5f2a9>такое же качество или ниже</color>',
  // Names of buildings follow.
  'Building.set.condition': 'Построй их вместе:',
  'Building.tip.isBuilt': 'Это здание уже построено',
  'Building.tip.levelMax': 'Это высший уровень. Звёзды поднимут предел',
  'Building.tip.starLevelMax': 'У этой карты уже все звёзды',
  'Building.tip.bagFull': 'Склад полон',
  'Building.tip.bagEmpty': 'Карты для стройки кончились. Вытяни новые!',
  'Building.tip.bagUpgradeMax': 'Больше твой склад уже не станет',
  'Building.tip.locked': 'Закрыто',
  'Building.tip.unlocked': 'Открыто',
  'Building.tip.operationDisable': '',
  'Building.tips.operationDisable': 'Сейчас не получится',
  'Building.tip.starHint': 'Звёзды открывают эффекты и поднимают высший уровень',
  'Building.tip.starAttributeLocked': 'Добавь этой карте звёзд, чтобы открыть эффект',
  'Building.tip.starUnlockNeedLevel': 'Откроется на уровне {0}',
  'Building.tip.noEnvBuff': 'Здесь нет бонуса местности',
  'Building.tip.needBuiltToUpgradeStar': 'Подожди, пока здание достроят',
  'Building.tip.needBuiltToUpgradeLevel': 'Подожди, пока здание достроят',

  'BuildingType.filter.all': 'Все типы',
  'BuildingType.tip.title.1': 'Жильё',
  'BuildingType.tip.title.2': 'Добыча',
  'BuildingType.tip.title.3': 'Производство',
  'BuildingType.tip.title.4': 'Торговля',
  'BuildingType.tip.title.5': 'Общество',
  'BuildingType.tip.desc.1': 'Здесь живут твои люди.\nПостроено: {0}',
  'BuildingType.tip.desc.2': 'Приносят сырьё.\nПостроено: {0}',
  'BuildingType.tip.desc.3': 'Делают из материалов товары.\nПостроено: {0}',
  'BuildingType.tip.desc.4': 'Дают больше всего развития.\nПостроено: {0}',
  'BuildingType.tip.desc.5': 'Делают твоих людей счастливыми.\nПостроено: {0}',

  'BagPage.title.building': 'Карты зданий',
  'BagPage.title.material': 'Материалы',
  'BagPage.title.item': 'Предметы',
  'BagPage.tab.building': 'Карты',
  'BagPage.tab.material': 'Материалы',
  'BagPage.tab.item': 'Предметы',
  'BagPage.btn.batchDismantle': 'Разобрать',
  'BagPage.tip.itemEmpty': 'Здесь будут лежать найденные сундуки и ядра зданий',

  'BuildingCapacityView.title': 'Склад побольше',
  'BuildingCapacityView.desc': 'Место для новых карт зданий',
  'BuildingCapacityView.label.tip': '',
  'BuildingCapacityView.btn.upgrade': 'Расширить',

  'BuildingDetailPage.btn.info': 'О здании',
  'BuildingDetailPage.btn.levelUp': 'Повысить',
  'BuildingDetailPage.btn.starUp': 'Звезда',
  'BuildingDetailPage.btn.destroy': 'Убрать',
  'BuildingDetailPage.btn.dismantle': 'Разобрать',
  'BuildingDetailPage.btn.set': 'Комплект',
  'BuildingDetailPage.btn.cyclopedia': 'Рассказ',
  'BuildingDetailPage.btn.go': 'Перейти',
  'BuildingDetailPage.label.max': 'МАКС',
  'BuildingDetailPage.label.levelLimit': 'Высший уровень',
  'BuildingDetailPage.label.unlockBuff': 'Новый эффект',
  'BuildingDetailPage.label.autoSelect': 'Выбрать за меня',
  'BuildingDetailPage.label.noMatchMaterial': 'Нет подходящих карт',
  'BuildingDetailPage.label.buff': 'Бонусы',
  'BuildingDetailPage.tip.landBuff': 'Бонус этой земли',
  'BuildingDetailPage.tip.populationDemand': 'Нужно людей',
  'BuildingDetailPage.tip.populationDemand.desc': 'Столько людей нужно зданию, чтобы всё шло как надо.',
  'BuildingDetailPage.tip.unlockStarUpgrade': 'Звёзды откроет одна из следующих вех',

  'ItemDetailPage.title': 'Подробнее',
  'ItemDetailPage.btn.cardPreview': 'Что внутри',

  'BatchDismantlePage.title': 'Разобрать карты',
  'BatchDismantlePage.desc':
    'Выбери карты, которые хочешь разобрать. Задержи палец на карте, чтобы рассмотреть её. Разобранное уже не вернуть.',
  'BatchDismantlePage.tip.empty': 'Разбирать нечего',
  'BatchDismantlePage.btn.allClear': 'Сбросить',
  'BatchDismantlePage.btn.allSelect': 'Выбрать все',
  'BatchDismantlePage.btn.batchDismantle': 'Разобрать',
  'BatchDismantlePage.btn.advancedDismantle': 'Аккуратно',
  'BatchDismantlePage.label.canGet': 'Ты получишь',
  'BatchDismantlePage.label.chanceGet': 'Если повезёт',
  'BatchDismantlePage.tip.advanceEffect':
    "За <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />самоцветы аккуратный разбор приносит это всегда.",

  'BuildingDismantleView.title': 'Разобрать карту',
  'BuildingDismantleView.btn.dismantle': 'Разобрать',
  'BuildingDismantleView.btn.advancedDismantle': 'Аккуратно',
  'BuildingDismantleView.desc.1':
    "Белая карта превратится в <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />карточную пыль.",
  'BuildingDismantleView.desc.2':
    "Зелёная карта превратится в <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />карточную пыль.",
  'BuildingDismantleView.desc.3':
    "Синяя карта превратится в <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />карточную пыль. Шанс на ядро здания: <color=#bbf778><outline color=#2c514f width=2>15%</outline></color>. За <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />самоцветы оно точно твоё.",
  'BuildingDismantleView.desc.4':
    "Лиловая карта превратится в <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />карточную пыль и ядро здания. Шанс на другие ядра: <color=#bbf778><outline color=#2c514f width=2>50%</outline></color>. За <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />самоцветы они точно твои.",
  'BuildingDismantleView.desc.5':
    "Золотая карта превратится в <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />карточную пыль и золотое ядро. Шанс на ещё одно: <color=#bbf778><outline color=#2c514f width=2>50%</outline></color>. За <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />самоцветы оно точно твоё.",
  'BuildingDismantleView.desc.6':
    "Красная карта превратится в <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />карточную пыль.",

  'Dismantle.confirm.title': 'Разбор',
  'Dismantle.confirm.desc': 'Разобранное вернуть нельзя. Продолжить?',
  'Dismantle.tip.built': 'Сначала убери это здание с земли',
  'Dismantle.tip.locked': 'Сначала сними замок с этой карты',

  'AdvanceDismantle.confirm.title': 'Аккуратный разбор',
  'AdvanceDismantle.confirm.desc':
    "Потратить <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0} и разобрать так, чтобы ничего не пропало?",

  'DismantleQuality.name.1': 'Белые',
  'DismantleQuality.name.2': 'До зелёных',
  'DismantleQuality.name.3': 'До синих',
  'DismantleQuality.name.4': 'До лиловых',
  'DismantleQuality.name.5': 'До золотых',

  'GachaSettingView.title': 'Авторазбор',
  'GachaSettingView.desc':
    'Новые карты до этого качества <color=#bbf778><outline color=#2c514f width=2>разбираются сразу</outline></color>.',
  'GachaSettingView.tip.advanceEffect':
    "Авторазбор Плюс тратит <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />50 за карту и всегда приносит дополнительные ядра.",
  'GachaSettingView.label.advancedDismantle': 'Авторазбор Плюс',
  'GachaSettingView.btn.confirm': 'Включить',

  'CardPackPage.btn.draw': 'Вытянуть',
  'CardPackPage.btn.close': 'Закрыть',
  'CardPackPage.limitDesc.1': '',
  'CardPackPage.limitDesc.2': 'Закончится через: {0}',
  'CardPackPage.limitDesc.3': 'Осталось карт: {0}',
  'CardPackPage.label.gachaSetting': 'Авторазбор',
  'CardPackPage.tip.advancedDismantleCostNotEnough':
    "Нужно <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0}, ведь включён Авторазбор Плюс",

  'CardPackResultView.label.dismantled': 'Разобрано',
  'CardPackResultView.label.dismantleResult': 'Из разобранных карт',

  'CardPack.name.10000': 'Первые шаги',
  'CardPack.desc.10000': 'Первая карта в подарок.',
  'CardPack.name.10001': 'Набор зданий',
  'CardPack.desc.10001': 'Здания всех типов.',
  'CardPack.name.11001': 'Набор фокуса',
  'CardPack.desc.11001': 'Для тех, кто отложил телефон.',
  'CardPack.name.20001': 'Золотой час',
  'CardPack.desc.20001': 'Жильё, торговля и общество, совсем ненадолго.',
  'CardPack.name.20002': 'Серебряная луна',
  'CardPack.desc.20002': 'Добыча и производство, совсем ненадолго.',
  'CardPack.name.20101': 'Праздник домов',
  'CardPack.desc.20101': 'Жильё, совсем ненадолго.',
  'CardPack.name.20102': 'Праздник урожая',
  'CardPack.desc.20102': 'Добыча, совсем ненадолго.',
  'CardPack.name.20103': 'Праздник ремёсел',
  'CardPack.desc.20103': 'Производство, совсем ненадолго.',
  'CardPack.name.20104': 'Праздник ярмарки',
  'CardPack.desc.20104': 'Торговля, совсем ненадолго.',
  'CardPack.name.20105': 'Праздник городка',
  'CardPack.desc.20105': 'Общественные здания, совсем ненадолго.',
  'CardPack.name.30000': 'Стартовый набор',
  'CardPack.desc.30000': 'Хорошее начало для юного городка.',
  'CardPack.name.30001': 'Отборный набор',
  'CardPack.desc.30001': 'Синие карты или лучше.',
  'CardPack.name.30002': 'Набор дружбы',
  'CardPack.desc.30002': 'Синие карты или лучше.',
  'CardPack.name.30003': 'Великий набор',
  'CardPack.desc.30003': 'Лиловые карты или лучше.',
  'CardPack.name.30004': 'Соседский набор',
  'CardPack.desc.30004': 'Подарок от соседей.',
  'CardPack.name.30005': 'Набор основателя',
  'CardPack.desc.30005': 'Для тех, кто начинает заново.',
  'CardPack.name.30006': 'Деревенский набор',
  'CardPack.desc.30006': 'Подарок от жителей.',
  'CardPack.name.30007': 'Набор помощника',
  'CardPack.desc.30007': 'Подарок от жителей.',
  'CardPack.name.30008': 'Набор домов',
  'CardPack.desc.30008': 'Новый дом для твоих людей.',
  'CardPack.name.30101': 'Отборные дома',
  'CardPack.desc.30101': 'Жильё, синее или лучше.',
  'CardPack.name.30102': 'Отборная добыча',
  'CardPack.desc.30102': 'Добыча, синяя или лучше.',
  'CardPack.name.30103': 'Отборные мастерские',
  'CardPack.desc.30103': 'Производство, синее или лучше.',
  'CardPack.name.30104': 'Отборные лавки',
  'CardPack.desc.30104': 'Торговля, синяя или лучше.',
  'CardPack.name.30105': 'Отборные места',
  'CardPack.desc.30105': 'Общество, синее или лучше.',
  'CardPack.name.30106': 'Великие дома',
  'CardPack.desc.30106': 'Жильё, лиловое или лучше.',
  'CardPack.name.30107': 'Великая добыча',
  'CardPack.desc.30107': 'Добыча, лиловая или лучше.',
  'CardPack.name.30108': 'Великие мастерские',
  'CardPack.desc.30108': 'Производство, лиловое или лучше.',
  'CardPack.name.30109': 'Великие лавки',
  'CardPack.desc.30109': 'Торговля, лиловая или лучше.',
  'CardPack.name.30110': 'Великие места',
  'CardPack.desc.30110': 'Общество, лиловое или лучше.',

  'CardPackPreviewPage.title': 'Что внутри',
  // The chances equal the weights in the design tables.
  'CardPackPreviewPage.desc.10000':
    '<color=#ffffff><outline color=#66616d width=2>Белый</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Зелёный</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 0,5%\nОдна из следующих вех сделает этот набор богаче: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.10001':
    '<color=#ffffff><outline color=#66616d width=2>Белый</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Зелёный</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 0,5%\nОдна из следующих вех сделает этот набор богаче: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.11001':
    '<color=#ffffff><outline color=#66616d width=2>Белый</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Зелёный</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 0,5%\nОдна из следующих вех сделает этот набор богаче: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.20001':
    'Жильё, торговля и общество.\n<color=#ffffff><outline color=#51924a width=2>Зелёный</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 5%',
  'CardPackPreviewPage.desc.20002':
    'Добыча и производство.\n<color=#ffffff><outline color=#51924a width=2>Зелёный</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 5%',
  'CardPackPreviewPage.desc.20101':
    'Только жильё.\n<color=#ffffff><outline color=#51924a width=2>Зелёный</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 5%',
  'CardPackPreviewPage.desc.20102':
    'Только добыча.\n<color=#ffffff><outline color=#51924a width=2>Зелёный</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 5%',
  'CardPackPreviewPage.desc.20103':
    'Только производство.\n<color=#ffffff><outline color=#51924a width=2>Зелёный</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 5%',
  'CardPackPreviewPage.desc.20104':
    'Только торговля.\n<color=#ffffff><outline color=#51924a width=2>Зелёный</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 5%',
  'CardPackPreviewPage.desc.20105':
    'Только общественные здания.\n<color=#ffffff><outline color=#51924a width=2>Зелёный</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 5%',
  'CardPackPreviewPage.desc.30000':
    '<color=#ffffff><outline color=#51924a width=2>Зелёный</outline></color> 55%, <color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 35%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 9%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 1%',
  'CardPackPreviewPage.desc.30001':
    '<color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 7%',
  'CardPackPreviewPage.desc.30002':
    '<color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 7%',
  'CardPackPreviewPage.desc.30003':
    '<color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 20%',
  'CardPackPreviewPage.desc.30004':
    '<color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 7%',
  'CardPackPreviewPage.desc.30005':
    '<color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 20%',
  'CardPackPreviewPage.desc.30006':
    '<color=#ffffff><outline color=#66616d width=2>Белый</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Зелёный</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30007':
    '<color=#ffffff><outline color=#66616d width=2>Белый</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Зелёный</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30008':
    'Только жильё.\n<color=#ffffff><outline color=#66616d width=2>Белый</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Зелёный</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30101':
    'Только жильё.\n<color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 7%',
  'CardPackPreviewPage.desc.30102':
    'Только добыча.\n<color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 7%',
  'CardPackPreviewPage.desc.30103':
    'Только производство.\n<color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 7%',
  'CardPackPreviewPage.desc.30104':
    'Только торговля.\n<color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 7%',
  'CardPackPreviewPage.desc.30105':
    'Только общественные здания.\n<color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 7%',
  'CardPackPreviewPage.desc.30106':
    'Только жильё.\n<color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 20%',
  'CardPackPreviewPage.desc.30107':
    'Только добыча.\n<color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 20%',
  'CardPackPreviewPage.desc.30108':
    'Только производство.\n<color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 20%',
  'CardPackPreviewPage.desc.30109':
    'Только торговля.\n<color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 20%',
  'CardPackPreviewPage.desc.30110':
    'Только общественные здания.\n<color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 20%',

  'CardChest.name.121001': 'Лиловый клад',
  'CardChest.name.121002': 'Золотой клад',
  'CardChest.name.122001': 'Лиловый выбор',
  'CardChest.name.122002': 'Золотой выбор',
  'CardChest.desc.121000': 'Все эти карты твои.',
  'CardChest.desc.122001': 'Выбери карту, которая нравится больше всех.',

  'CardChestDetail.label.limit': 'Выбери: {0}',
  'CardChestDetail.btn.claim': 'Забрать',
  'CardChestDetail.tip.claimSuccess': 'Получено',
};
