/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'Confidentialité',
  'PrivacyPopup.worldwide.desc':
    'Avant de commencer, lis notre <on click="privacy"><u>politique de confidentialité</u></on>. Tu pourras jouer dès que tu l’auras acceptée.',
  'PrivacyPopup.worldwide.btn.confirm': 'Accepter',
  'PrivacyPopup.worldwide.btn.reject': 'Refuser',
  'Browser.forgetful':
    'Ton navigateur bloque les cookies ici : une fois cette page fermée, il ne retrouvera pas ta ville.',

  'AvatarSettingPage.title': 'Avatar',
};
