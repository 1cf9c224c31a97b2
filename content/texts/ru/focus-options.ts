/** What surrounds a focus session: strict mode, whitelist, reminders, permissions of the phone. */
export default {
  'FocusHardMode.mainTitle': 'Строгий режим',
  'FocusHardMode.desc.android':
    'Строгий режим помогает держаться подальше от телефона.\n\nЕсли уйти из приложения больше чем на {awaySeconds} секунд, сеанс закончится.\n\nЗа это ты получаешь дополнительные награды.',
  'FocusHardMode.whitelist.desc': 'Приложениями из белого списка пользоваться можно.',
  'FocusHardMode.screen.desc':
    'В браузере погасший экран считается уходом. Мы не дадим ему погаснуть, только не блокируй его.',
  'FocusHardMode.screen.dark.desc':
    'В браузере погасший экран считается уходом, а удержать его включённым здесь мы не можем. Сначала настрой устройство, чтобы он не гас.',
  'FocusHardMode.desc.ios':
    'Строгий режим помогает держаться подальше от телефона.\n\nПока идёт сеанс, другие приложения закрыты, кроме тех, что в белом списке.\n\nЗа это ты получаешь дополнительные награды.',
  'FocusHardMode.pomodoro.desc.android':
    'Строгий режим помогает держаться подальше от телефона.\n\nЕсли во время раунда уйти из приложения больше чем на {awaySeconds} секунд, сеанс закончится. В перерыве делай что хочешь. Следующий раунд начни не позже чем через {0} мин после него.\n\nЗа это ты получаешь дополнительные награды.',
  'FocusHardMode.pomodoro.desc.ios':
    'Строгий режим помогает держаться подальше от телефона.\n\nВо время раунда другие приложения закрыты. В перерыве делай что хочешь. Следующий раунд начни не позже чем через {0} мин после него.\n\nЗа это ты получаешь дополнительные награды.',

  'WhiteListPage.mainView.title.android': 'Белый список',
  'WhiteListPage.mainView.title.ios': 'Можно отойти',
  'WhiteListPage.whiteListView.title': 'Разрешённые приложения',
  'WhiteListPage.whiteListUseTimes.desc': 'Сегодня использовано: {0} / {1}',
  'WhiteListPage.rulesRichText.desc.android':
    'Приложения из белого списка открыты и в строгом режиме: карта, словарь, звонок.\n\nВыбери их до начала. Белый список можно включать до {whitelistUses} раз в день.',
  'WhiteListPage.rulesRichText.desc.ios':
    'Если включить «Можно отойти», из приложения можно выйти и в строгом режиме, и сеанс не закончится.\n\nВключи это до начала. Так можно до {whitelistUses} раз в день.',
  'WhiteListPage.rulesRichText.desc.ios16':
    'Приложения из белого списка открыты и в строгом режиме: карта, словарь, звонок.\n\nВыбери их до начала. Белый список можно включать до {whitelistUses} раз в день.',

  'WhiteListSmallView.alreadyOpen.ios.tip': 'В этом сеансе можно отойти',

  'WhiteList.useTimesReachMax.tip': 'Белый список на сегодня исчерпан',

  'FocusWhiteListChoosePage.bottomTitle': 'Выбрано приложений: {0} / {1}',

  'IosWhiteListPopup.title': 'Белый список',
  'IosWhiteListPopup.desc': 'Выбери приложения, которые останутся открытыми, пока идёт сеанс.',
  'IosWhiteListPopup.addBtn.desc': 'Добавить',
  'IosWhiteListPopup.editBtn.desc': 'Изменить',

  'iosScreenTime.selectApp.headerText': 'Выбери приложения, которые останутся открытыми',
  'iosScreenTime.selectApp.footerText': '',
  'iosScreenTime.notAuth.tip': 'Разреши доступ к Экранному времени, чтобы включить строгий режим',

  'TrainNotifyView.bell.tip': 'Прибавь громкость, чтобы услышать звонок',
  'TrainNotifyView.save.fail.tips': 'Изменить напоминание не вышло',

  'train.requestNotify.title': 'Напоминания',
  'train.requestNotify.desc': 'Можно сообщать тебе, когда закончится сеанс или перерыв?',
  'train.requestNotify.cancel': 'Не сейчас',
  'train.requestNotify.sure': 'Разрешить',
  'train.denyNotify.title': 'Без напоминаний?',
  'train.denyNotify.desc':
    'Без них легко пропустить конец перерыва. Передумать можно в любой момент в настройках телефона.',
  'train.denyNotify.notShowAgain': 'Не спрашивать',
  'train.denyNotify.sure': 'Разрешить',
  'train.requestSchedule.title': 'Точно в срок',
  'train.requestSchedule.desc': 'Разреши будильники, чтобы напоминание пришло секунда в секунду.',
  'train.requestSchedule.cancel': 'Не сейчас',
  'train.requestSchedule.sure': 'Настройки',

  'FlipModePage.title': 'Переверни телефон',
  'FlipModePage.desc':
    'Экраном вниз — самое то. Так телефон тратит меньше заряда, чем заблокированный, а нам проще понять, что ты в фокусе.',
  'FlipModePage.notShowAgain.desc': 'Больше не показывать',
  'FlipModePage.confirmBtn.desc': 'Понятно',

  'OptimizeSettingPage.topTitle': 'Настройки телефона',
  'OptimizeSettingPage.topTitle.questAuth': 'Разрешения',
  'OptimizeSettingPage.queryAuth.desc': 'Строгому режиму нужны эти разрешения, чтобы хорошо работать.',
  'OptimizeSettingPage.whyFail.desc':
    'Некоторые телефоны закрывают приложения, чтобы беречь заряд. Эти настройки защитят твой сеанс.',
  'OptimizeSettingPage.whyFail.desc.ios': 'Эти настройки защитят твой сеанс.',

  'OptimizeSetting.notification.title': 'Уведомления',
  'OptimizeSetting.notification.desc': 'Сообщат, когда сеанс закончится',
  'OptimizeSetting.flipMode.title': 'Перевернуть и начать',
  'OptimizeSetting.flipMode.desc': 'Сеанс начнётся, когда экран смотрит вниз',
  'OptimizeSetting.iosWhiteListMode.title': 'Можно отойти',
  'OptimizeSetting.iosWhiteListMode.desc': 'Позволяет ненадолго выйти из приложения',
  'OptimizeSetting.moreSpace.title': 'Свободное место',
  'OptimizeSetting.moreSpace.desc': 'Оставь на телефоне немного места',
  'OptimizeSetting.rebootDevice.title': 'Перезагрузка',
  'OptimizeSetting.rebootDevice.desc': 'Иногда полезно перезагрузиться',
  'OptimizeSetting.packageUsage.title': 'История использования',
  'OptimizeSetting.packageUsage.desc': 'Строгий режим увидит, что открыто',
  'OptimizeSetting.popupWindow.title': 'Окно поверх других',
  'OptimizeSetting.popupWindow.desc': 'Позовёт тебя обратно',
  'OptimizeSetting.batteryOptimize.title': 'Экономия заряда',
  'OptimizeSetting.batteryOptimize.desc': 'Отключи её для Quillmoor',
  'OptimizeSetting.notificationUse.title': 'Доступ к уведомлениям',
  'OptimizeSetting.notificationUse.desc': 'Покажет, сколько времени идёт сеанс',
  'OptimizeSetting.recentTask.title': 'Недавние приложения',
  'OptimizeSetting.recentTask.desc': 'Закрепи Quillmoor в списке недавних приложений',
  'OptimizeSetting.allowInBackground.title': 'Фоновый режим',
  'OptimizeSetting.allowInBackground.desc': 'Разреши Quillmoor работать в фоне',
  'OptimizeSetting.cleanWhiteList.title': 'Чистильщики',
  'OptimizeSetting.cleanWhiteList.desc': 'Попроси свой чистильщик не трогать Quillmoor',
  'OptimizeSetting.savePowerWhiteList.title': 'Список экономии',
  'OptimizeSetting.savePowerWhiteList.desc': 'Добавь Quillmoor в разрешённые приложения',
  'OptimizeSetting.goBtn1.desc': 'Настроить',
  'OptimizeSetting.goBtn2.desc': 'Смотреть',

  'Optimize.iosWhiteListMode.title': 'Можно отойти',
  'Optimize.iosWhiteListMode.desc': 'Включи это до сеанса, если телефон понадобится для чего-то важного.',
  'Optimize.moreSpace.title': 'Свободное место',
  'Optimize.moreSpace.desc': 'Переполненный телефон сам закрывает приложения. Удали то, что больше не нужно.',
  'Optimize.rebootDevice.title': 'Перезагрузка',
  'Optimize.rebootDevice.desc': 'Выключи телефон и включи снова. Часто помогает.',
  'Optimize.recentTask.title': 'Недавние приложения',
  'Optimize.recentTask.desc':
    'Открой список недавних приложений, задержи палец на Quillmoor и выбери замок. Тогда телефон не закроет игру.',
  'Optimize.allowInBackground.title': 'Фоновый режим',
  'Optimize.allowInBackground.desc': 'Открой на телефоне настройки Quillmoor и разреши игре работать в фоне.',
  'Optimize.allowInBackground.btnDesc': 'Настройки',
  'Optimize.cleanWhiteList.title': 'Чистильщики',
  'Optimize.cleanWhiteList.desc':
    'Если у тебя есть приложение для очистки, добавь Quillmoor к тем, которые закрывать нельзя.',
  'Optimize.savePowerWhiteList.title': 'Экономия заряда',
  'Optimize.savePowerWhiteList.desc':
    'Открой настройки батареи и добавь Quillmoor к приложениям, которым можно работать всегда.',
};
