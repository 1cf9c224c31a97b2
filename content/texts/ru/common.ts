/** Words that many screens share: buttons, units, start-up, menu. */
export default {
  'Btn.save': 'Сохранить',
  'Btn.turnOn': 'Включить',
  'Btn.cancel': 'Отмена',
  'Btn.ok': 'OK',
  'Btn.select': 'Выбрать',
  'Btn.confirm': 'Подтвердить',
  'Btn.quit': 'Выйти',
  'Btn.share': 'Поделиться',
  'Btn.skip': 'Пропустить',

  'Common.label.new': 'Новое',
  'Common.label.all': 'Все',

  'CommonPage.default_title': 'Внимание',

  'Tip.copied': 'ID скопирован',
  'Tip.copyByHand': 'Браузер ничего не скопировал. Скопируй ID отсюда:',

  'Unit.second': 'сек',
  'Unit.seconds': 'сек',
  'Unit.min': 'мин',
  'Unit.mins': 'мин',
  'Unit.hour': 'ч',
  'Unit.hours': 'ч',
  'Unit.day': 'дн.',
  'Unit.days': 'дн.',
  'Unit.sec.abbr': 'С',
  'Unit.min.abbr': 'М',
  'Unit.hour.abbr': 'Ч',
  'Unit.day.abbr': 'Д',
  'Unit.sec.lower.abbr': 'с',
  'Unit.min.lower.abbr': 'м',
  'Unit.hour.lower.abbr': 'ч',
  'Unit.time': 'раз',
  'Unit.times': 'раз|раза',
  'Unit.campaign.day': 'дн.',
  'Unit.campaign.days': 'дн.',

  'Quality.name.1': 'Белый',
  'Quality.name.2': 'Зелёный',
  'Quality.name.3': 'Синий',
  'Quality.name.4': 'Лиловый',
  'Quality.name.5': 'Золотой',
  'Quality.name.6': 'Красный',
  'Quality.filter.all': 'Любое качество',

  'ClaimRewardView.title': 'Награды',
  'ClaimRewardView.desc': 'Вот что тебе досталось',

  'Function.tip.notOpen': 'Пока закрыто. Загляни попозже',

  'FunctionNotOpen.tip': 'Здесь пока закрыто. Ещё немного терпения',

  'Edit.tip.haveKeyWord': 'Тут есть неподходящее слово. Попробуй написать иначе',

  'Exit.confirm.title': 'Выход',
  'Exit.confirm.desc': 'Точно выйти из игры?',

  'ExitGame.check.title': 'Уйти из Quillmoor?',
  'ExitGame.check.desc': 'Твои люди пока справятся сами. До скорого!',
  'ExitGame.check.yes': 'Уйти',
  'ExitGame.check.no': 'Остаться',

  'HotUpdate.desc.retry': 'Обновить не вышло. Попробуй ещё раз',
  'HotUpdate.desc.updating': 'Обновление…',

  'OpeningPage.desc.1':
    'Каждая минута твоего <color=#bbf778><outline color=#2c514f width=2>фокуса</outline></color> — это минута, когда твои люди строят.',
  'OpeningPage.desc.2':
    'Отложи телефон, и маленький лагерь вырастет в <color=#bbf778><outline color=#2c514f width=2>цивилизацию</outline></color>.',
  'OpeningPage.desc.3': 'Тебя уже ждут. Начнём?',

  'PrivacyPopup.title': 'Конфиденциальность',
  'PrivacyPopup.desc':
    'Прежде чем начать, нам нужно твоё согласие. Прочитай, пожалуйста, <on click="privacy"><u>Условия использования и Политику конфиденциальности</u></on>.',
  'PrivacyPopup.btn.confirm': 'Принять и продолжить',
  'PrivacyPopup.btn.reject': 'Не принимаю',

  'VideoAd.title': 'Минутка покоя',
  'VideoAd.tips.notReady': 'Видео ещё не готово. Попробуй чуть позже.',

  'BottomMenu.name.main': 'Городок',
  'BottomMenu.name.focus': 'Фокус',
  'BottomMenu.name.cardPack': 'Карты',
  'BottomMenu.name.bag': 'Склад',
  'BottomMenu.name.record': 'История',
  'BottomMenu.name.locked': 'Закрыто',
  'BottomMenu.name.book': 'Альбом',
  'BottomMenu.name.fastForward': '',
  'BottomMenu.name.milestone': 'Культура',
  'BottomMenu.name.shop': 'Лавка',
  'BottomMenu.name.sync': 'Связь',
  'BottomMenu.name.trainingPlan': 'Вызов',

  'AnnouncementPage.title': 'Новости',

  'UploadLog.title': 'Отправить журнал',
  'UploadLog.desc': 'Что-то не работает? Пришли нам журнал, и мы разберёмся.',
  'UploadLog.btnDesc': 'Отправить',

  'Log.sendSuccess.tip': 'Журнал отправлен, спасибо',
  'Log.view.title': 'Журнал',

  'SharePage.bottomGameName.desc': 'Quillmoor',
};
