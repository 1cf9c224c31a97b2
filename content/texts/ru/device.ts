/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'Конфиденциальность',
  'PrivacyPopup.worldwide.desc':
    'Прежде чем начать, прочитай нашу <on click="privacy"><u>политику конфиденциальности</u></on>. Играть можно, как только ты её примешь.',
  'PrivacyPopup.worldwide.btn.confirm': 'Принять',
  'PrivacyPopup.worldwide.btn.reject': 'Не принимаю',
  'Browser.forgetful':
    'Твой браузер блокирует здесь cookie: когда ты закроешь страницу, он больше не найдёт твоё поселение.',
  'Browser.tooOld': 'Этот браузер слишком старый для Quillmoor. Нужен Safari 16.4, Firefox 115, Chrome 109 или новее.',
  'Browser.noPictures':
    'Quillmoor рисует с помощью WebGL 2, а в этом браузере его сейчас нет. Могут помочь его настройки или другой браузер.',

  'AvatarSettingPage.title': 'Аватар',
};
