/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'Confidentialité',
  'PrivacyPopup.worldwide.desc':
    'Avant de commencer, lis nos <on click="privacy"><u>conditions d’utilisation et notre politique de confidentialité</u></on>. Tu pourras jouer dès que tu les auras acceptées.',
  'PrivacyPopup.worldwide.btn.confirm': 'Accepter',
  'PrivacyPopup.worldwide.btn.reject': 'Refuser',

  'AvatarSettingPage.title': 'Avatar',
};
