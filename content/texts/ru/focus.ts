/** Focus sessions: choosing, running, pausing, finishing. */
export default {
  'Focus.tag.name.default.0': 'Без метки',
  'Focus.tag.name.default.1': 'Работа',
  'Focus.tag.name.default.2': 'Учёба',
  'Focus.tag.name.default.3': 'Спорт',
  'Focus.tag.name.default.4': 'Медитация',
  'Focus.tag.name.default.5': 'Друзья',
  'Focus.tag.name.default.6': 'Досуг',
  'Focus.tag.name.default.7': 'Отдых',
  'Focus.tag.name.default.8': 'Другое',
  'Focus.tag.name.empty': 'Метка',

  'TagManagerPage.chooseTag.title': 'Выбери метку',
  'TagManagerPage.title': 'Метки',
  'TagManagerPage.title.editMode': 'Изменить метки',
  'TagManagerPage.addTagBtn.desc': 'Добавить',
  'TagManagerPage.tagCountReachMax.tips': 'Больше меток не поместится',

  'EditTagPage.title': 'Изменить метку',

  'TagDeletePopup.title': 'Удалить метку',
  'TagDeletePopup.desc': 'Удалить эту метку? Время фокуса останется в истории «Без метки».',

  'TrainingPage.start': 'Начать',
  'TrainingPage.congratulation': 'Отлично!',
  'TrainingPage.insistedDesc': 'Столько длился твой фокус:',
  'TrainingPage.tips.1': 'Отложи телефон. Об остальном позаботятся твои люди.',
  'TrainingPage.notifyView.title': 'Напоминание',
  'TrainingPage.notifyView.notifyType1': 'Нет',
  'TrainingPage.notifyView.notifyType2': 'Звонок',
  'TrainingPage.notifyView.notifyType3': 'Вибрация',
  'TrainingPage.notifyView.notifyType4': 'Звонок и вибрация',
  'TrainingPage.whiteList.title.android': 'Белый список',
  'TrainingPage.whiteList.title.ios': 'Можно отойти',
  'TrainingPage.whiteList.title.android.off': 'Белый список: нет',
  'TrainingPage.whiteList.title.android.on': 'Белый список: да',
  'TrainingPage.whiteList.title.ios.off': 'Можно отойти: нет',
  'TrainingPage.whiteList.title.ios.on': 'Можно отойти: да',
  'TrainingPage.singleMode_title': 'Таймер',
  'TrainingPage.tomatoMode_title': 'Помодоро',
  'TrainingPage.timingMode.title': 'Секундомер',
  'TrainingPage.allTimer.allMode.quit.title': 'Закончить сеанс?',
  'TrainingPage.allTimer.allMode.quit.noPause.desc': 'Если закончить сейчас, наград за этот сеанс больше не будет.',
  'TrainingPage.allTimer.allMode.quit.desc': 'Можно ещё поставить на паузу и продолжить потом.',
  'TrainingPage.allTimer.allMode.pomodoro.rest.quit.desc':
    'Закончить помодоро здесь? Готовые раунды всё равно засчитаны.',
  'TrainingPage.allTimer.strictMode.pause.desc': 'В строгом режиме паузы не бывает',
  'TrainingPage.allTimer.allMode.quit.nofivemins.desc': 'Сеанс короче {leastMinutes} минут не засчитывается',
  'TrainingPage.tip.ongoing': 'Отложи телефон и побудь в тишине',
  'TrainingPage.tip.ongoing.screen': 'Оставь экран включённым и побудь в тишине',
  'TrainingPage.tip.ongoing.screen.dark': 'Экран не должен погаснуть: касайся его время от времени',

  'TomatoFocus.loopTimes.tip': 'Раунды',
  'TomatoFocus.inFocus.loopTimes.tip': 'Идёт раунд',
  'TomatoFocus.rest.loopTimes.tip': 'Готово раундов',

  'TrainFailedPage.title': 'Сеанс вышел короче',
  'TrainFailedPage.desc':
    'Перерыв вышел длинноват. Бывает! Если прошло хотя бы {leastMinutes} мин, время всё равно засчитано.',
  'TrainFailedPage.desc.browser':
    'Перерыв вышел длинноват, или погас экран. Бывает! Если прошло хотя бы {leastMinutes} мин, время всё равно засчитано.',
  'TrainFailedPage.rest.desc': 'Перерыв закончился раньше, чем начался новый раунд',
  'TrainFailedPage.remind_time': 'Оставалось: {0} мин {1} сек',
  'TrainFailedPage.elpased_time': 'Время фокуса: {0} мин {1} сек',
  'TrainFailedPage.kept': 'Тебе засчитано: {0}',
  'TrainFailedPage.adBtnDesc.desc': 'Видео и дальше',
  'TrainFailedPage.whyFailBtn.desc': 'Почему так?',

  'TrainTomato.fail.desc': 'Помодоро закончился раньше срока',
  'TrainTomato.rule.title': 'Как устроен помодоро',
  'TrainTomato.restSlider.title': 'Перерыв',
  'TrainTomato.timesSlider.title': 'Раунды',
  'TrainTomato.rule.desc.android':
    '1. Держи фокус, пока не закончится отсчёт.\n2. Сделай короткий перерыв.\n3. Когда перерыв закончится, начни следующий раунд.\n4. В строгом режиме сеанс закончится, если надолго уйти из приложения.',
  'TrainTomato.rule.desc.ios':
    '1. Держи фокус, пока не закончится отсчёт.\n2. Сделай короткий перерыв.\n3. Когда перерыв закончится, начни следующий раунд.\n4. В строгом режиме другие приложения закрыты, пока идёт раунд.',

  'TrainTomatoSuccess.stage.desc': 'Отдохни {0} мин и начни следующий раунд',
  'TrainTomatoSuccess.stage.strict.desc':
    'Отдохни {0} мин. Следующий раунд начни не позже чем через {1} мин после этого, иначе сеанс закончится.',

  'TrainTiming.rule.title': 'Как устроен секундомер',
  'TrainTiming.rule.desc.android':
    '1. Секундомер идёт, пока ты его не остановишь, но не дольше {stopwatchHours} часов.\n2. Награды начинаются с {leastMinutes} минут.\n3. В строгом режиме сеанс закончится, если надолго уйти из приложения.',
  'TrainTiming.rule.desc.ios':
    '1. Секундомер идёт, пока ты его не остановишь, но не дольше {stopwatchHours} часов.\n2. Награды начинаются с {leastMinutes} минут.\n3. В строгом режиме другие приложения закрыты, пока идёт сеанс.',
  'TrainTiming.inFocus.desc': 'Время фокуса',

  'training.rule.title': 'Как устроен таймер',
  'training.rule.desc':
    '1. Выбери время и начни.\n2. Отложи телефон, пока не закончится отсчёт.\n3. В строгом режиме сеанс закончится, если надолго уйти из приложения.',
  'training.rule.desc.ios':
    '1. Выбери время и начни.\n2. Отложи телефон, пока не закончится отсчёт.\n3. В строгом режиме другие приложения закрыты, пока идёт сеанс.',

  'tips.returnFromOtherApp': 'С возвращением! Фокус тебя дождался',

  'FocusPage.btn.home': 'Городок',

  'FocusPrepareView.title.reward': 'Награды',
  'FocusPrepareView.whiteListNeedHardMode.tip': 'Белый список работает только в строгом режиме',
  'FocusPrepareView.desc.stopwatch': 'Считает до {stopwatchHours} часов.\nНаграды дают первые {stopwatchRewardHours} ч',
  'FocusPrepareView.tip.hardModeUnlock':
    "Включи <img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> строгий режим, чтобы получить эту награду",
  'FocusPrepareView.tip.hardModeUnlockWhitelist':
    "Включи <img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> строгий режим, чтобы открыть белый список",
  'FocusPrepareView.tip.landClaimTimeReward': 'для твоего городка',
  'FocusPrepareView.tip.everyMinute': 'Каждая минута идёт на пользу городку',
  'FocusPrepareView.tip.tutorial': 'Сначала: {0}. Сеансы фокуса скоро откроются',
  'FocusPrepareView.tip.later': 'Откроется после первых сеансов',

  'FocusSettingView.mainTitle.countdown': 'Таймер',
  'FocusSettingView.mainTitle.pomotoro': 'Помодоро',
  'FocusSettingView.title.relax': 'Перерыв',
  'FocusSettingView.title.loopTimes': 'Раунды',

  'FocusOnGoingView.desc.longPress': 'Удерживай, чтобы закончить',
  'FocusOnGoingView.btn.continue': 'Продолжить',
  'FocusOnGoingView.btn.quitRest': 'Закончить',
  'FocusOnGoingView.btn.startNext': 'Новый раунд',
  'FocusOnGoingView.tip.paused': 'Пауза. Продолжай, когда захочешь',
  'FocusOnGoingView.tip.full': 'Секундомер считает не больше {stopwatchHours} часов. Пора заканчивать!',
  'FocusOnGoingView.tip.offline': 'Нет связи. Твоё время в сохранности: зачтём, как только появится интернет',
  'FocusOnGoingView.tip.failed': 'Перерыв вышел длинноват. Всё, что достигнуто, в сохранности',
  'FocusOnGoingView.tip.restOver': 'Перерыв окончен. Пора начинать новый раунд!',
  'FocusOnGoingView.quitFocusPopup.title': 'Закончить сеанс',
  'FocusOnGoingView.quitFocusPopup.desc': 'Закончим этот сеанс здесь?',
  'FocusOnGoingView.quitTomatoRestPopup.title': 'Закончить помодоро',
  'FocusOnGoingView.quitTomatoRestPopup.desc': 'Закончить помодоро здесь? Завершённые раунды будут засчитаны.',
  'FocusOnGoingView.whitelist.needHardMode.tip': 'Белый список работает только в строгом режиме',
  'FocusOnGoingView.whitelist.notEnabled.tip': 'Белый список можно включить только до сеанса',
  'FocusOnGoingView.whitelist.alreadyOpen.android.tip': 'В этом сеансе белый список включён',

  'FocusQuitAlert.btn.pause': 'Пауза',
  'FocusQuitAlert.btn.finish': 'Готово',

  'FocusQuitAlertPage.title': 'Нужна минутка?',
  'FocusQuitAlertPage.title.stopwatch': 'На этом всё?',
  'FocusQuitAlertPage.desc':
    'Сеанс короче {leastMinutes} минут не засчитывается. Можно поставить на паузу и чуть позже продолжить.',
  'FocusQuitAlertPage.desc.hasRewards':
    'Награды за время в фокусе останутся у тебя. Можно ещё поставить на паузу и чуть позже продолжить.',

  'FocusSuccessPage.title.reward': 'Награды',
  'FocusSuccessPage.desc.reward': 'Пока шёл сеанс, твои люди не сидели без дела',

  'FocusFastForwardPage.title': 'Перемотка',
  'FocusFastForwardPage.topDesc': 'Пусть в твоём городке пройдёт несколько дней',
  'FocusFastForwardPage.label.idleTime': 'Дней в запасе',
  'FocusFastForwardPage.label.noShowAgain': 'Больше не показывать',
  'FocusFastForwardPage.btn.fastForward': 'Перемотать',
  'FocusFastForwardPage.label.current': 'Сегодня',
  'FocusFastForwardPage.label.target': 'Потом',
  'FocusFastForwardPage.desc': 'Сколько дней можно перемотать',
  'FocusFastForwardPage.tip.jumpDays': 'Перемотать дней: {0}',
  'FocusFastForwardPage.label.skipAnim': 'Без анимации',

  'FocusFastForwardResult.title': 'Время прошло',
  'FocusFastForwardResult.desc': 'Прошло дней: {0}. Вот что сделали твои люди:',

  'FocusSyncPage.desc': 'Привяжи аккаунт Dunmoral, и время фокуса оттуда будет засчитано и здесь.',
  'FocusSyncPage.desc.connected': 'Аккаунт привязан. Время фокуса в Dunmoral засчитывается и здесь.',
  'FocusSyncPage.btn.connect': 'Привязать',
  'FocusSyncPage.btn.disconnect': 'Отвязать',
};
