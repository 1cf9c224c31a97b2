/** Texts for rows of the design tables and for screens that were added later. */
export default {
  // Celebrities. In brackets: type (leader, sage, pioneer, craftsman) and sex, as in the table GreatPerson.

  // sage, man
  'Celebrity.name.1004': 'Сократ',
  'Celebrity.desc.1004':
    'Философ из Афин, ок. 470–399 до н. э. Ничего не записал, зато задавал такие вопросы, что мы задаём их до сих пор.',
  // craftsman, woman
  'Celebrity.name.1005': 'Сапфо',
  'Celebrity.desc.1005':
    'Поэтесса с Лесбоса, ок. 600 до н. э. Песен осталось немного, но звучат они так, будто написаны сегодня утром.',
  // leader, man
  'Celebrity.name.1006': 'Ганнибал',
  'Celebrity.desc.1006': 'Полководец Карфагена, 247 – ок. 183 до н. э. Провёл войско со слонами через Альпы. По снегу.',
  // pioneer, man
  'Celebrity.name.1007': 'Пифей',
  'Celebrity.desc.1007':
    'Капитан из Массалии, ок. 325 до н. э. Обошёл Британию и рассказал о земле, где солнце почти не заходит.',
  // craftsman, man
  'Celebrity.name.1008': 'Эзоп',
  'Celebrity.desc.1008': 'Баснописец Греции, ок. 600 до н. э. Его лисы, вороны и черепахи учат нас уму по сей день.',
  // sage, woman
  'Celebrity.name.1009': 'Трота Салернская',
  'Celebrity.desc.1009':
    'Целительница с юга Италии, XII век. Записала то, что помогает, и врачи триста лет у неё списывали.',
  // pioneer, man
  'Celebrity.name.1010': 'Ибн Баттута',
  'Celebrity.desc.1010':
    'Путешественник из Марокко, 1304 – ок. 1368. Вышел в Мекку, а вернулся через 24 года и полмира.',
  // leader, woman
  'Celebrity.name.1011': 'Томирис',
  'Celebrity.desc.1011': 'Царица массагетов, VI век до н. э. Говорят, она разбила великого Кира в бескрайней степи.',
  // craftsman, man
  'Celebrity.name.1012': 'Витрувий',
  'Celebrity.desc.1012': 'Римский зодчий, I век до н. э. Десять его книг учат строить прочно, полезно и красиво.',
  // pioneer, woman
  'Celebrity.name.1013': 'Гудрид',
  'Celebrity.desc.1013':
    'Скандинавская путешественница, ок. 980–1050. Родила ребёнка в Америке, а потом дошла пешком до Рима.',
  // sage, man
  'Celebrity.name.1014': 'Омар Хайям',
  'Celebrity.desc.1014': 'Учёный Персии, 1048–1131. Решал уравнения, измерил год и писал стихи о розах.',
  // leader, man
  'Celebrity.name.2001': 'Юлий Цезарь',
  'Celebrity.desc.2001':
    'Римский правитель, 100–44 до н. э. Завоевал Галлию, написал об этом хорошую книгу и подарил нам високосный год.',
  // leader, woman
  'Celebrity.name.2002': 'Боудикка',
  'Celebrity.desc.2002': 'Королева иценов, I век. Восстала против римлян, и Британия до сих пор помнит её колесницу.',
  // craftsman, woman
  'Celebrity.name.2003': 'Мурасаки Сикибу',
  'Celebrity.desc.2003':
    'Придворная дама Японии, ок. 973–1014. Написала «Повесть о Гэндзи», возможно, первый роман на свете.',
  // leader, man
  'Celebrity.name.2004': 'Пакаль',
  'Celebrity.desc.2004':
    'Царь Паленке, 603–683. Взошёл на трон в двенадцать лет, правил 68 и знал толк в красивых зданиях.',
  // sage, man
  'Celebrity.name.2005': 'Архимед',
  'Celebrity.desc.2005': 'Математик из Сиракуз, ок. 287–212 до н. э. Лучшая мысль пришла к нему в ванне.',
  // pioneer, man
  'Celebrity.name.2006': 'Чжэн Хэ',
  'Celebrity.desc.2006':
    'Адмирал Китая, 1371 – ок. 1433. Его корабли-сокровищницы дошли до Африки и привезли домой жирафа.',
  // sage, woman
  'Celebrity.name.2007': 'Хильдегарда',
  'Celebrity.desc.2007':
    'Аббатиса из Бингена на Рейне, 1098–1179. Знала травы, писала музыку и давала советы императорам.',
  // craftsman, man
  'Celebrity.name.2008': 'Фидий',
  'Celebrity.desc.2008': 'Скульптор из Афин, V век до н. э. Его Зевс из золота и слоновой кости был чудом света.',
  // leader, woman
  'Celebrity.name.2009': 'Зенобия',
  'Celebrity.desc.2009': 'Царица Пальмиры, III век. Из своего оазиса бросила вызов Риму и правила до самого Египта.',
  // pioneer, man
  'Celebrity.name.2010': 'Марко Поло',
  'Celebrity.desc.2010': 'Купец из Венеции, 1254–1324. Столько рассказал о Китае, что мало кто ему поверил.',
  // sage, man
  'Celebrity.name.2011': 'Аль-Хорезми',
  'Celebrity.desc.2011': 'Учёный из Багдада, ок. 780–850. Алгебра названа по его книге, а алгоритм по нему самому.',
  // craftsman, man
  'Celebrity.name.2012': 'Цай Лунь',
  'Celebrity.desc.2012': 'Сановник Китая, ок. 50–121. Сделал хорошую бумагу из коры, тряпок и старых рыбацких сетей.',
  // leader, woman
  'Celebrity.name.2013': 'У Цзэтянь',
  'Celebrity.desc.2013': 'Императрица Китая, 624–705. Единственная женщина, которая правила страной от своего имени.',
  // pioneer, man
  'Celebrity.name.2014': 'Сюаньцзан',
  'Celebrity.desc.2014': 'Монах из Китая, 602–664. Шестнадцать лет шёл в Индию и обратно и принёс 657 книг.',
  // sage, man
  'Celebrity.name.2015': 'Ибн Сина',
  'Celebrity.desc.2015':
    'Врач из-под Бухары, 980–1037. По его большой книге учились шестьсот лет. У нас его зовут Авиценной.',
  // craftsman, man
  'Celebrity.name.2016': 'Синан',
  'Celebrity.desc.2016': 'Зодчий османов, ок. 1490–1588. Построил сотни мостов, бань и куполов.',
  // pioneer, woman
  'Celebrity.name.2017': 'Жанна Баре',
  'Celebrity.desc.2017': 'Ботаник из Франции, 1740–1807. Первой из женщин обошла вокруг света, в мужском платье.',
  // sage, woman
  'Celebrity.name.2018': 'Бань Чжао',
  'Celebrity.desc.2018': 'Историк Китая, ок. 45–116. Закончила большую летопись, которую начал её отец.',
  // craftsman, woman
  'Celebrity.name.2019': 'Артемизия Джентилески',
  'Celebrity.desc.2019': 'Художница из Рима, 1593 – ок. 1656. Сильных женщин никто не писал лучше.',
  // leader, woman
  'Celebrity.name.3001': 'Хатшепсут',
  'Celebrity.desc.3001':
    'Фараон Египта, XV век до н. э. Отправила корабли в страну Пунт и подарила Египту двадцать спокойных лет.',
  // sage, man
  'Celebrity.name.3002': 'Конфуций',
  'Celebrity.desc.3002': 'Учитель из Китая, 551–479 до н. э. Не делай другим того, чего не желаешь себе, говорил он.',
  // leader, man
  'Celebrity.name.3003': 'Манса Муса',
  'Celebrity.desc.3003': 'Император Мали, XIV век. По пути в Мекку раздал столько золота, что в Каире оно подешевело.',
  // craftsman, man
  'Celebrity.name.3004': 'Леонардо да Винчи',
  'Celebrity.desc.3004':
    'Художник из Тосканы, 1452–1519. Написал знаменитую улыбку и набросал машины, которым пришлось ждать веками.',
  // leader, woman
  'Celebrity.name.3005': 'Клеопатра',
  'Celebrity.desc.3005':
    'Последняя царица Египта, 69–30 до н. э. Знала много языков и говорила с владыками Рима на равных.',
  // sage, man
  'Celebrity.name.3006': 'Аристотель',
  'Celebrity.desc.3006': 'Философ Греции, 384–322 до н. э. Писал почти обо всём, от звёзд до осьминога.',
  // craftsman, man
  'Celebrity.name.3007': 'Имхотеп',
  'Celebrity.desc.3007':
    'Зодчий Египта, XXVII век до н. э. Придумал пирамиду, а потом его почитали как бога врачевания.',
  // pioneer, man
  'Celebrity.name.3008': 'Фернан Магеллан',
  'Celebrity.desc.3008': 'Капитан из Португалии, ок. 1480–1521. Его флот первым обошёл вокруг света.',
  // leader, man
  'Celebrity.name.3009': 'Александр Великий',
  'Celebrity.desc.3009':
    'Царь Македонии, 356–323 до н. э. Довёл войско до Индии и назвал в свою честь городов двадцать.',
  // sage, woman
  'Celebrity.name.3010': 'Мария Кюри',
  'Celebrity.desc.3010': 'Учёная из Варшавы, 1867–1934. Открыла два новых элемента и получила две Нобелевские премии.',
  // craftsman, man
  'Celebrity.name.3011': 'Микеланджело',
  'Celebrity.desc.3011': 'Художник из Тосканы, 1475–1564. Четыре года расписывал потолок, а потом долго болела шея.',
  // pioneer, woman
  'Celebrity.name.3012': 'Сакагавея',
  'Celebrity.desc.3012': 'Путешественница из племени шошонов, ок. 1788–1812. Прошла пол-Америки с младенцем за спиной.',
  // pioneer, woman
  'Celebrity.name.3013': 'Ада Лавлейс',
  'Celebrity.desc.3013':
    'Математик из Лондона, 1815–1852. Написала программу для компьютера, который так и не достроили.',
  // craftsman, man
  'Celebrity.name.30301': 'Гомер',
  'Celebrity.desc.30301': 'Поэт Греции, VIII век до н. э. Воспел Трою и очень долгую дорогу домой.',
  // leader, man
  'Celebrity.name.30401': 'Кир Великий',
  'Celebrity.desc.30401': 'Царь Персии, VI век до н. э. Создал огромную державу и каждому народу оставил его богов.',

  'CardPack.name.12001': 'Набор странника',
  'CardPack.desc.12001': 'Карты из разных земель.',
  'CardPack.name.30111': 'Набор гильдии',
  'CardPack.desc.30111': 'Одна карта любого типа, синяя или лучше.',
  'CardPack.name.30112': 'Набор мастеров',
  'CardPack.desc.30112': 'Одна карта любого типа, лиловая или золотая.',
  'CardPack.name.30201': 'Набор очага',
  'CardPack.desc.30201': 'Жильё, синее или лучше.',
  'CardPack.name.30202': 'Набор урожая',
  'CardPack.desc.30202': 'Здание добычи, синее или лучше.',
  'CardPack.name.30203': 'Набор мастерской',
  'CardPack.desc.30203': 'Здание производства, синее или лучше.',
  'CardPack.name.30204': 'Набор рынка',
  'CardPack.desc.30204': 'Здание торговли, синее или лучше.',
  'CardPack.name.30205': 'Набор праздника',
  'CardPack.desc.30205': 'Общественное здание, синее или лучше.',
  'CardPack.name.30206': 'Набор следопыта',
  'CardPack.desc.30206': 'Одна карта любого типа, синяя или лучше.',
  'CardPack.name.30207': 'Набор вершины',
  'CardPack.desc.30207': 'Одна карта любого типа, синяя или лучше.',

  'CardPackPreviewPage.desc.12001':
    '<color=#ffffff><outline color=#66616d width=2>Белый</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Зелёный</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 0,5%\nОдна из следующих вех сделает этот набор богаче: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.30111':
    '<color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 7%',
  'CardPackPreviewPage.desc.30112':
    '<color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 20%',
  'CardPackPreviewPage.desc.30201':
    'Только жильё.\n<color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 7%',
  'CardPackPreviewPage.desc.30202':
    'Только добыча.\n<color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 7%',
  'CardPackPreviewPage.desc.30203':
    'Только производство.\n<color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 7%',
  'CardPackPreviewPage.desc.30204':
    'Только торговля.\n<color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 7%',
  'CardPackPreviewPage.desc.30205':
    'Только общественные здания.\n<color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 7%',
  'CardPackPreviewPage.desc.30206':
    '<color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 7%',
  'CardPackPreviewPage.desc.30207':
    '<color=#ffffff><outline color=#207da8 width=2>Синий</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Лиловый</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Золотой</outline></color> 7%',

  'PurchaseItem.name.1001': 'Горсть самоцветов',
  'PurchaseItem.desc.1001': 'Самоцветы в дорогу.',
  'PurchaseItem.name.1002': 'Мешочек самоцветов',
  'PurchaseItem.desc.1002': 'Самоцветы в дорогу.',
  'PurchaseItem.name.1003': 'Миска самоцветов',
  'PurchaseItem.desc.1003': 'Самоцветы в дорогу.',
  'PurchaseItem.name.1004': 'Корзина самоцветов',
  'PurchaseItem.desc.1004': 'Самоцветы в дорогу.',
  'PurchaseItem.name.1005': 'Сундук самоцветов',
  'PurchaseItem.desc.1005': 'Самоцветы в дорогу.',
  'PurchaseItem.name.1006': 'Казна самоцветов',
  'PurchaseItem.desc.1006': 'Самоцветы в дорогу.',
  'PurchaseItem.name.4002': 'Набор строителя',
  'PurchaseItem.desc.4002': 'Материалы для твоего следующего большого замысла.',
  'PurchaseItem.name.4003': 'Набор строителя',
  'PurchaseItem.desc.4003': 'Материалы для твоего следующего большого замысла.',

  'Tutorial.desc.52F':
    'Твои люди расчищают землю. <color=#bbf778><outline color=#2c514f width=2>Минутку</outline></color>!',
  'Tutorial.desc.56F': 'Твои люди строят. <color=#bbf778><outline color=#2c514f width=2>Минутку</outline></color>!',
  'Tutorial.desc.65':
    'Твои люди расчищают землю. <color=#bbf778><outline color=#2c514f width=2>Минутку</outline></color>!',
  'Tutorial.desc.1022': 'Продолжим? Отложи телефон ещё разок, остальное за нами.',

  'CampaignRes.name.4': 'Производительность',
  'CampaignRes.tip.desc.4': 'Мастерские повышают производительность, и выигрывает весь городок.',

  'LineChartView.dataType.day.desc': 'По дням',
  'LineChartView.dataType.week.desc': 'По неделям',
  'LineChartView.dataType.month.desc': 'По месяцам',
  'LineChartView.dataType.year.desc': 'По годам',

  'Unit.week': 'нед.',
  'Unit.weeks': 'нед.',

  // Effects that come without a figure.
  'Attribute.desc.502': 'Фокус даёт больше времени развития',
  'Attribute.desc.503': 'Фокус даёт больше времени развития',
  'Attribute.desc.601': 'Для работы нужны люди',
  'Attribute.desc.602': 'Нужно меньше людей',
  'Attribute.desc.603': 'Нужно меньше людей',
  'Attribute.desc.10010':
    'Бонусы населения получить проще <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10011': 'Бонус населения сильнее',
  'Attribute.desc.10012':
    'Бонусы счастья получить проще <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10013': 'Бонус счастья сильнее',
  'Attribute.desc.10014':
    'Бонусы производительности получить проще <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10015': 'Бонус производительности сильнее',
  'Attribute.desc.10018': 'Больше наград за просьбы жителей',
  'Attribute.desc.10022': 'Больше наград за события',
  'Attribute.desc.10027': 'Разведчики приносят больше',
  'Attribute.desc.10029': 'Города продают дешевле',
  'Attribute.desc.10030': 'Города платят больше',
  'Attribute.desc.10031': 'Цены в городах смелее',
  'Attribute.desc.10032': 'Больше наград от алтаря',
  'Attribute.desc.10033': 'Бонус местности для дома знаменитости',
};
