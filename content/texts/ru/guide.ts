/** What the guide says to new players, and their quests. The step numbers are those of the table Tutorial. */
export default {
  // Clearing land and building
  'Tutorial.desc.1':
    'Нажми на этот <color=#bbf778><outline color=#2c514f width=2>лес</outline></color>. За деревьями найдётся место и для нас.',
  'Tutorial.desc.2':
    'Эта земля свободна. <color=#bbf778><outline color=#2c514f width=2>Нажми на неё</outline></color>, и можно строить!',
  'Tutorial.desc.3':
    'Нажми на это <color=#bbf778><outline color=#2c514f width=2>здание</outline></color>. Оно может ещё лучше.',
  'Tutorial.desc.4':
    'Эта земля ещё дикая. <color=#bbf778><outline color=#2c514f width=2>Нажми на неё</outline></color>, и твои люди её расчистят.',
  'Tutorial.desc.5':
    'Тут есть место ещё для одного здания! <color=#bbf778><outline color=#2c514f width=2>Нажми сюда</outline></color>.',
  'Tutorial.desc.6':
    'Нам нужно больше земли. Этот участок на вид дружелюбный. <color=#bbf778><outline color=#2c514f width=2>Нажми на него</outline></color>!',
  'Tutorial.desc.7':
    'Отличный участок. <color=#bbf778><outline color=#2c514f width=2>Нажми на него</outline></color>, чтобы строить.',
  'Tutorial.desc.8':
    'Посмотрим, что вон там. <color=#bbf778><outline color=#2c514f width=2>Нажми на эту землю</outline></color>!',
  'Tutorial.desc.9':
    'Пустой участок немного грустит. <color=#bbf778><outline color=#2c514f width=2>Нажми на него</outline></color>, чтобы строить.',
  'Tutorial.desc.10':
    'Нашим людям хочется простора. <color=#bbf778><outline color=#2c514f width=2>Нажми на эту землю</outline></color>!',
  'Tutorial.desc.11':
    'Здесь есть место для чего-то нового. <color=#bbf778><outline color=#2c514f width=2>Нажми сюда</outline></color>!',
  'Tutorial.desc.12':
    'Больше земли, больше жизни. <color=#bbf778><outline color=#2c514f width=2>Нажми на этот участок</outline></color>, чтобы расчистить его.',
  'Tutorial.desc.13':
    'Этот участок ждёт тебя. <color=#bbf778><outline color=#2c514f width=2>Нажми на него</outline></color>, чтобы строить!',
  'Tutorial.desc.14':
    'Нажми <color=#bbf778><outline color=#2c514f width=2>[Расчистить]</outline></color>, и твои люди возьмутся за дело.',
  'Tutorial.desc.15':
    "Расчистка стоит <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 />развития. Нажми <color=#bbf778><outline color=#2c514f width=2>[Расчистить]</outline></color>!",
  'Tutorial.desc.15F':
    'Отметь эту землю кнопкой <color=#bbf778><outline color=#2c514f width=2>[Расчистить]</outline></color>. Твои люди займутся ею, пока ты в фокусе.',
  'Tutorial.desc.16': 'Это <color=#bbf778><outline color=#2c514f width=2>карта здания</outline></color>. Выбери её!',
  'Tutorial.desc.17': 'Что построим? <color=#bbf778><outline color=#2c514f width=2>Выбери карту</outline></color>!',
  'Tutorial.desc.18':
    'Здесь ему самое место! Нажми <color=#bbf778><outline color=#2c514f width=2>[Построить]</outline></color>.',
  // Card packs
  'Tutorial.desc.19':
    'Новые карты, новые здания. Открой <color=#bbf778><outline color=#2c514f width=2>наборы карт</outline></color>!',
  'Tutorial.desc.20':
    'Нажми <color=#bbf778><outline color=#2c514f width=2>[Вытянуть]</outline></color> и посмотри, что выпадет!',
  'Tutorial.desc.21': 'Готово! Карта уже у тебя на складе.',
  'Tutorial.desc.22':
    'Давай вернёмся и <color=#bbf778><outline color=#2c514f width=2>построим что-нибудь</outline></color>.',
  // Development
  'Tutorial.desc.23':
    'Когда эта полоска заполнится, здание принесёт <color=#bbf778><outline color=#2c514f width=2>развитие</outline></color>.',
  'Tutorial.desc.24':
    "Вот твоё <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>развитие</outline></color>. Им платят за землю и за новые уровни.",
  'Tutorial.desc.24F':
    "Вот твоё <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>развитие</outline></color>. Твои люди копят его, пока ты в фокусе.",
  'Tutorial.desc.25': 'Посмотри <color=#bbf778><outline color=#2c514f width=2>поближе</outline></color> на это здание.',
  'Tutorial.desc.26':
    'Нажми <color=#bbf778><outline color=#2c514f width=2>[Повысить]</outline></color>. Чем выше уровень, тем больше доход!',
  'Tutorial.desc.27':
    'Отлично! <color=#bbf778><outline color=#2c514f width=2>Закрой это</outline></color> и вернись на свою землю.',
  // Goals and moving on
  'Tutorial.desc.28':
    '<color=#bbf778><outline color=#2c514f width=2>Цель</outline></color> достигнута! Нажми сюда, чтобы посмотреть.',
  'Tutorial.desc.29':
    'Это цели этой земли. За каждую дают <color=#bbf778><outline color=#2c514f width=2>награды</outline></color>.',
  'Tutorial.desc.30':
    'Здесь уже всё сделано. Нажми сюда, чтобы <color=#bbf778><outline color=#2c514f width=2>идти дальше</outline></color>.',
  'Tutorial.desc.31':
    'Нажми <color=#bbf778><outline color=#2c514f width=2>[Переселиться]</outline></color>. Новая земля ждёт!',
  'Tutorial.desc.32':
    'Твои <color=#bbf778><outline color=#2c514f width=2>карты</outline></color> едут с тобой. Земля остаётся здесь.',
  'Tutorial.desc.33':
    'Нажми сюда, чтобы <color=#bbf778><outline color=#2c514f width=2>начать</outline></color> на новой земле.',
  'Tutorial.desc.34':
    'В городке что-то происходит! Загляни в <color=#bbf778><outline color=#2c514f width=2>события</outline></color>.',
  'Tutorial.desc.35':
    'Спешишь? <color=#bbf778><outline color=#2c514f width=2>Прыжок во времени</outline></color> избавит от ожидания, а доход придёт сразу.',
  'Tutorial.desc.36':
    'Нажми на свою <color=#bbf778><outline color=#2c514f width=2>ратушу</outline></color>. Там сходятся все дела.',
  'Tutorial.desc.37':
    'У жителей есть желания. Посмотри их <color=#bbf778><outline color=#2c514f width=2>просьбы</outline></color>!',
  'Tutorial.desc.38': 'Давай заглянем в <color=#bbf778><outline color=#2c514f width=2>ратушу</outline></color>.',
  'Tutorial.desc.39':
    'Когда все места заняты, городок получает <color=#bbf778><outline color=#2c514f width=2>бонус</outline></color>.',
  'Tutorial.desc.40':
    '<color=#bbf778><outline color=#2c514f width=2>Нажми на этот участок</outline></color>. Подберём для него подходящее здание.',
  'Tutorial.desc.41':
    'Нажми сюда, чтобы видеть здания только <color=#bbf778><outline color=#2c514f width=2>одного типа</outline></color>.',
  'Tutorial.desc.42':
    'Выбери <color=#bbf778><outline color=#2c514f width=2>[Жильё]</outline></color>. Твоим людям нужна крыша.',
  'Tutorial.desc.43': 'Выбери эту <color=#bbf778><outline color=#2c514f width=2>карту</outline></color>!',
  'Tutorial.desc.44': 'Нажми <color=#bbf778><outline color=#2c514f width=2>[Построить]</outline></color>!',
  'Tutorial.desc.45':
    'Среди <color=#bbf778><outline color=#2c514f width=2>наборов карт</outline></color> лежит подарок!',
  'Tutorial.desc.46': 'Выбери <color=#bbf778><outline color=#2c514f width=2>Стартовый набор</outline></color>.',
  'Tutorial.desc.47':
    'Он бесплатный. Нажми <color=#bbf778><outline color=#2c514f width=2>[Вытянуть]</outline></color>!',
  'Tutorial.desc.48':
    'Теперь можно вытянуть <color=#bbf778><outline color=#2c514f width=2>десять карт</outline></color> сразу. Открой наборы карт!',
  'Tutorial.desc.49':
    'Десять карт сразу! Нажми <color=#bbf778><outline color=#2c514f width=2>[Вытянуть x10]</outline></color>.',
  'Tutorial.desc.50':
    'Это заслуженно. Нажми <color=#bbf778><outline color=#2c514f width=2>[Забрать]</outline></color>!',
  'Tutorial.desc.51':
    'Чем выше уровень, тем <color=#bbf778><outline color=#2c514f width=2>просторнее</outline></color> твоим людям.',
  // Waiting
  'Tutorial.desc.52':
    'Твои люди расчищают землю. <color=#bbf778><outline color=#2c514f width=2>Минутку</outline></color>!',
  'Tutorial.desc.53':
    '<color=#bbf778><outline color=#2c514f width=2>Закрой это</outline></color> и вернись на свою землю.',
  'Tutorial.desc.54':
    'Твоё здание кое-что сделало. Нажми, чтобы <color=#bbf778><outline color=#2c514f width=2>собрать</outline></color>!',
  'Tutorial.desc.55': 'Здесь есть что <color=#bbf778><outline color=#2c514f width=2>собрать</outline></color>!',
  'Tutorial.desc.56': 'Твои люди строят. <color=#bbf778><outline color=#2c514f width=2>Минутку</outline></color>!',
  'Tutorial.desc.57':
    'Твой первый дом уже трудится. <color=#bbf778><outline color=#2c514f width=2>Минутку</outline></color>!',
  'Tutorial.desc.58': 'Это здание трудится. <color=#bbf778><outline color=#2c514f width=2>Минутку</outline></color>!',
  'Tutorial.desc.59':
    "Не хватает {0} <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>развития</outline></color>. Его приносят наши здания!",
  'Tutorial.desc.60':
    'Достигни <color=#bbf778><outline color=#2c514f width=2>всех целей</outline></color>, и откроется новая земля.',
  'Tutorial.desc.61':
    'Выбери <color=#bbf778><outline color=#2c514f width=2>[Добыча]</outline></color>. Эти здания приносят сырьё.',
  'Tutorial.desc.62':
    'Вот <color=#bbf778><outline color=#2c514f width=2>свободный участок</outline></color>. Нажми на него!',
  'Tutorial.desc.63':
    'Нажми <color=#bbf778><outline color=#2c514f width=2>[Убрать]</outline></color>, чтобы освободить место для чего-то получше.',
  'Tutorial.desc.64':
    'Карта вернётся на склад. Нажми <color=#bbf778><outline color=#2c514f width=2>[Подтвердить]</outline></color>!',
  'Tutorial.desc.66':
    'От этого здания меньше всего толку. <color=#bbf778><outline color=#2c514f width=2>Нажми на него</outline></color>!',
  'Tutorial.desc.67':
    'Твои люди многому научились. Посмотри на свою <color=#bbf778><outline color=#2c514f width=2>культуру</outline></color>!',
  'Tutorial.desc.68':
    'Достигнута <color=#bbf778><outline color=#2c514f width=2>веха</outline></color>! Нажми на неё, там награды.',
  // Drawn card, trade
  'Tutorial.desc.70':
    '<color=#bbf778><outline color=#2c514f width=2>Цвет</outline></color> карты показывает, насколько она хороша.',
  'Tutorial.desc.71':
    'За холмами есть и другие города. Нажми сюда, чтобы <color=#bbf778><outline color=#2c514f width=2>торговать</outline></color>!',
  'Tutorial.desc.72':
    'Этот <color=#bbf778><outline color=#2c514f width=2>разведчик</outline></color> готов идти. Нажми, чтобы отправить его!',
  'Tutorial.desc.73':
    'Выбери сторону и нажми <color=#bbf778><outline color=#2c514f width=2>[В путь]</outline></color>.',
  'Tutorial.desc.74':
    'Твой разведчик в дороге. <color=#bbf778><outline color=#2c514f width=2>Минутку</outline></color>!',
  'Tutorial.desc.75':
    'Твой разведчик вернулся! Нажми, чтобы услышать <color=#bbf778><outline color=#2c514f width=2>новости</outline></color>.',
  'Tutorial.desc.76':
    'Выбери <color=#bbf778><outline color=#2c514f width=2>[Производство]</outline></color>. Мастерские делают из материалов товары.',
  // Story
  'Tutorial.desc.1001': 'Привет! Мы шли много дней, и ноги говорят, что хватит.',
  'Tutorial.desc.1002': 'Здесь чистая вода, добрая земля и приветливый ветер.',
  'Tutorial.desc.1003': 'Остаёмся? Тогда построим наш первый дом!',
  'Tutorial.desc.1004': 'Какой славный дом! Теперь нужно больше земли. Деревья по соседству не обидятся.',
  'Tutorial.desc.1004F': 'Какое славное место для дома! Теперь отметим ещё земли. Мы расчистим её, пока ты в фокусе.',
  'Tutorial.desc.1005': 'Смотри, к нам пришли дровосеки! Они хотят строиться на новом участке.',
  'Tutorial.desc.1006': 'Если о здании заботиться, оно приносит больше. Давай повысим его уровень!',
  'Tutorial.desc.1006F':
    'Если о здании заботиться, оно приносит больше, даже пока ты в фокусе. Давай повысим его уровень!',
  'Tutorial.desc.1007': 'У каждой земли есть цели. Когда достигнем всех, нас будет ждать новая земля.',
  'Tutorial.desc.1007F': 'У каждой земли есть цели. С каждым твоим сеансом мы к ним ближе.',
  'Tutorial.desc.1008': 'У ворот стоят новые поселенцы, а крыши над головой у них нет. Поможем!',
  'Tutorial.desc.1009': 'Путник оставил нам набор карт. Каждая карта — это здание, которое мы научимся строить.',
  'Tutorial.desc.1010':
    'Карты, их уровни и самоцветы едут с нами на каждую новую землю. Развитие остаётся, но его остаток станет уровнями.',
  'Tutorial.desc.1011': 'О нас уже рассказывают истории. Это и есть культура, и она открывает новые пути.',
  'Tutorial.desc.1012': 'Чего здесь не хватает, лучше всех знают жители. Слушай их иногда.',
  'Tutorial.desc.1013': 'Строим изо всех сил. Это ненадолго!',
  'Tutorial.desc.1014': 'За холмами есть большие города. Разведчик мог бы их найти.',
  'Tutorial.desc.1020': 'Нам бы пригодилась помощь. Это легко: просто отложи телефон на время.',
  'Tutorial.desc.1021': 'Видишь? Телефон отдохнул, а земля расчищена. Теперь на ней можно строить.',
  'Tutorial.desc.1023': 'Чем дольше ты в фокусе, тем дальше мы продвинемся.',
  'Tutorial.desc.1024': 'Возвращаешься, а тут что-то выросло. Так будет каждый день.',
  'Tutorial.desc.1025': 'Не торопись. Здесь никто не спешит.',
  'Tutorial.desc.1026': 'У каждого участка в этой долине уже есть имя. А что там, за холмами?',
  'Tutorial.desc.1027': 'В строгом режиме награды ещё лучше.',
  'Tutorial.desc.room': 'Новым картам нужно больше места.',
  // Focus sessions
  'Tutorial.desc.3001':
    'Нажми сюда, чтобы войти в <color=#bbf778><outline color=#2c514f width=2>фокус</outline></color>. В городке тем временем пойдёт время.',
  'Tutorial.desc.3002':
    'Твой <color=#bbf778><outline color=#2c514f width=2>первый сеанс</outline></color> совсем короткий: всего несколько секунд.',
  'Tutorial.desc.3003':
    'Нажми <color=#bbf778><outline color=#2c514f width=2>[Начать]</outline></color> и отложи телефон.',
  'Tutorial.desc.3004':
    'Пока <color=#bbf778><outline color=#2c514f width=2>идёт время</outline></color>, твои люди работают. Вдохни поглубже.',
  'Tutorial.desc.3005':
    'Получилось! Нажми сюда, тут твои <color=#bbf778><outline color=#2c514f width=2>награды</outline></color>.',
  'Tutorial.desc.3006':
    'Вернёмся в <color=#bbf778><outline color=#2c514f width=2>городок</outline></color> и посмотрим, что там нового.',
  'Tutorial.desc.3007':
    'Твой фокус принёс несколько дней. Нажми сюда, и пусть они <color=#bbf778><outline color=#2c514f width=2>пройдут</outline></color>.',
  'Tutorial.desc.3008':
    'Нажми <color=#bbf778><outline color=#2c514f width=2>[Перемотать]</outline></color> и смотри, как растёт городок!',
  'Tutorial.desc.3009':
    '<color=#bbf778><outline color=#2c514f width=2>Календарь</outline></color> показывает, сколько дней здесь прошло.',
  'Tutorial.desc.3010':
    '<color=#bbf778><outline color=#2c514f width=2>Строгий режим</outline></color> помогает держаться подальше от телефона.',
  'Tutorial.desc.3011':
    'Включи его, и <color=#bbf778><outline color=#2c514f width=2>наград станет больше</outline></color>.',
  'Tutorial.desc.3012': 'Нажми <color=#bbf778><outline color=#2c514f width=2>[OK]</outline></color>, чтобы продолжить.',
  'Tutorial.desc.3013':
    'Пора провести ещё один <color=#bbf778><outline color=#2c514f width=2>сеанс фокуса</outline></color>. Нажми сюда!',
  'Tutorial.desc.3014': 'Начнём? Нажми <color=#bbf778><outline color=#2c514f width=2>[Начать]</outline></color>!',
  'Tutorial.desc.3015':
    'Отложи телефон. Твои люди <color=#bbf778><outline color=#2c514f width=2>позаботятся</outline></color> об остальном.',
  'Tutorial.desc.3016': 'Отлично! Тебя ждут <color=#bbf778><outline color=#2c514f width=2>награды</outline></color>.',
  'Tutorial.desc.3017':
    'В городке ещё есть дела? <color=#bbf778><outline color=#2c514f width=2>Фокус</outline></color> двинет их вперёд.',
  'Tutorial.desc.3018':
    'Есть дни, которые можно <color=#bbf778><outline color=#2c514f width=2>перемотать</outline></color>. Нажми сюда!',
  'Tutorial.desc.3019':
    'Посмотри, что нового в <color=#bbf778><outline color=#2c514f width=2>городке</outline></color>. Или останься: ещё один короткий сеанс, и время выбираешь ты.',
  'Tutorial.desc.3020':
    'Теперь время выбираешь ты. Затем нажми <color=#bbf778><outline color=#2c514f width=2>[Начать]</outline></color>!',

  // The progress follows in brackets.
  'TutorialQuest.desc.101': 'Построй первый дом',
  'TutorialQuest.desc.101F': 'Начни строить первый дом',
  'TutorialQuest.desc.102': 'Расчисти новый участок',
  'TutorialQuest.desc.102F': 'Отметь участок для расчистки',
  'TutorialQuest.desc.103': 'Расчисти ещё участок',
  'TutorialQuest.desc.104': 'Построй что-нибудь на новой земле',
  'TutorialQuest.desc.104F': 'Начни ещё одну стройку',
  'TutorialQuest.desc.105': 'Расчисти ещё участок',
  'TutorialQuest.desc.106': 'Построй что-нибудь новое',
  'TutorialQuest.desc.107': 'Построй вытянутую карту',
  'TutorialQuest.desc.107F': 'Начни строить вытянутую карту',
  'TutorialQuest.desc.108': 'Повысь уровень здания',
  'TutorialQuest.desc.109': 'Расчисти больше земли',
  'TutorialQuest.desc.110': 'Повысь уровень здания',
  'TutorialQuest.desc.111': 'Вытяни карту здания',
  'TutorialQuest.desc.112': 'Построй жильё',
  'TutorialQuest.desc.113': 'Построй здание добычи',
  'TutorialQuest.desc.114': 'Построй здание производства',
  'TutorialQuest.desc.115': 'Построй здание торговли',
  'TutorialQuest.desc.116': 'Построй общественное здание',
  'TutorialQuest.desc.117': 'Вытяни карты зданий',
  'TutorialQuest.desc.118': 'Расчисти больше земли',
  'TutorialQuest.desc.119': 'Повысь уровни зданий',
  'TutorialQuest.desc.120': 'Достигни одной цели этой земли',
  'TutorialQuest.desc.121': 'Повысь уровни зданий',
  'TutorialQuest.desc.121F': 'Повысь уровни зданий',
  'TutorialQuest.desc.122': 'Расчисти ещё участок',
  'TutorialQuest.desc.123': 'Построй дом для своих людей',
  'TutorialQuest.desc.124': 'Вытяни карты зданий',
  'TutorialQuest.desc.125': 'Повысь уровни зданий',
  'TutorialQuest.desc.126': 'Подними уровень одного здания',
  'TutorialQuest.desc.127': 'Расчисти больше земли',
  'TutorialQuest.desc.128': 'Прыгни во времени',
  'TutorialQuest.desc.129': 'Отнеси жителю то, что он просит',
  'TutorialQuest.desc.130': 'Загляни на событие',
  'TutorialQuest.desc.131': 'Переселись на новую землю',
  'TutorialQuest.desc.132': 'Построй что-нибудь новое',
  'TutorialQuest.desc.133': 'Повысь уровень ратуши',
  'TutorialQuest.desc.134': 'Расчисти больше земли',
  'TutorialQuest.desc.135': 'Вытяни карты зданий',
  'TutorialQuest.desc.136': 'Открой набор домов',
  'TutorialQuest.desc.137': 'Построй что-нибудь новое',
  'TutorialQuest.desc.138': 'Открой новый набор карт',
  'TutorialQuest.desc.139': 'Достигни всех целей',
  'TutorialQuest.desc.139F': 'Переселись на новую землю',
  'TutorialQuest.desc.140': 'Построй что-нибудь на своей земле',
  'TutorialQuest.desc.141': 'Собери то, что принёс дом',
  'TutorialQuest.desc.142': 'Собери то, что принесли здания',
  'TutorialQuest.desc.143': 'Открой Стартовый набор',
  'TutorialQuest.desc.143F': 'Забери награду за веху',
  'TutorialQuest.desc.144': 'Расчисти больше земли',
  'TutorialQuest.desc.145': 'Забери награду за цель',
  'TutorialQuest.desc.146': 'Забери награду за веху',
  'TutorialQuest.desc.147': 'Переселись на следующую землю',
  'TutorialQuest.desc.147F': 'Переселись на следующую землю',
  'TutorialQuest.desc.148': 'Вытяни десять карт сразу',
  'TutorialQuest.desc.150': 'Расчисти больше земли',
  'TutorialQuest.desc.151': 'Построй что-нибудь новое',
  'TutorialQuest.desc.152': 'Засели всю долину',
  'TutorialQuest.desc.153': 'Расчисти больше земли',
  'TutorialQuest.desc.154': 'Открой новый набор карт',
  'TutorialQuest.desc.155': 'Подними уровень одного здания',
  'TutorialQuest.desc.156': 'Открой новый набор карт',
  'TutorialQuest.desc.157': 'Построй новую карту',
  'TutorialQuest.desc.158': 'Вытяни ещё карту',
  'TutorialQuest.desc.159': 'Подними уровень одного здания',
  'TutorialQuest.desc.160': 'Повысь уровни зданий',
  'TutorialQuest.desc.161': 'Повысь уровни зданий',
  'TutorialQuest.desc.162': 'Повысь уровни зданий',
  'TutorialQuest.desc.163': 'Расчисти ещё участок',
  'TutorialQuest.desc.164': 'Расчисти ещё участок',
  'TutorialQuest.desc.165': 'Открой новый набор карт',
  'TutorialQuest.desc.166': 'Построй новую карту',
  'TutorialQuest.desc.167': 'Забери награду за цель',
  'TutorialQuest.desc.168': 'Расчисти больше земли',
  'TutorialQuest.desc.169': 'Подними уровень одного здания',
  'TutorialQuest.desc.170': 'Прыгни во времени',
  'TutorialQuest.desc.171': 'Вытяни десять карт сразу',
  'TutorialQuest.desc.172': 'Помоги жителю',
  'TutorialQuest.desc.173': 'Помоги жителям',
  'TutorialQuest.desc.174': 'Расчисти больше земли',
  'TutorialQuest.desc.175': 'Загляни на события',
  'TutorialQuest.desc.176': 'Убери одно здание',
  'TutorialQuest.desc.177': 'Построй там что-нибудь получше',
  'TutorialQuest.desc.178': 'Помоги жителям',
  'TutorialQuest.desc.179': 'Расчисти больше земли',
  'TutorialQuest.desc.180': 'Загляни на события',
  'TutorialQuest.desc.181': 'Забери награду за цель',
  'TutorialQuest.desc.182': 'Загляни на событие',
  'TutorialQuest.desc.183': 'Отправь разведчика и узнай новости',
  'TutorialQuest.desc.184': 'Повысь уровни зданий',
  'TutorialQuest.desc.185': 'Построй что-нибудь новое',
  'TutorialQuest.desc.186': 'Повысь уровни зданий',
  'TutorialQuest.desc.187': 'Расчисти больше земли',
  'TutorialQuest.desc.188': 'Повысь уровни зданий',
  'TutorialQuest.desc.189': 'Помоги жителям',
  'TutorialQuest.desc.190': 'Построй здание производства',
  'TutorialQuest.desc.191': 'Повысь уровни зданий',
  'TutorialQuest.desc.192': 'Снова отправь разведчика',
  'TutorialQuest.desc.201': 'Проведи первый сеанс фокуса',
  'TutorialQuest.desc.202': 'Проведи сеанс фокуса',
  'TutorialQuest.desc.203': 'Побудь в фокусе, пока расчищают землю',
  'TutorialQuest.desc.204': 'Проведи сеанс фокуса',
  'TutorialQuest.desc.205': 'Побудь в фокусе, пока идёт стройка',
  'TutorialQuest.desc.206': 'Проведи сеансы фокуса',
  'TutorialQuest.desc.207': 'Побудь в фокусе ещё раз',
  'TutorialQuest.desc.208': 'Проведи сеансы фокуса',
  'TutorialQuest.desc.209': 'Проведи сеансы фокуса',
};
