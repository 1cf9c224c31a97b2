/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'Конфиденциальность',
  'PrivacyPopup.worldwide.desc':
    'Прежде чем начать, прочитай наши <on click="privacy"><u>условия использования и политику конфиденциальности</u></on>. Играть можно, как только ты их примешь.',
  'PrivacyPopup.worldwide.btn.confirm': 'Принять',
  'PrivacyPopup.worldwide.btn.reject': 'Не принимаю',

  'AvatarSettingPage.title': 'Аватар',
};
