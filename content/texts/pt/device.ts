/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'Privacidade',
  'PrivacyPopup.worldwide.desc':
    'Antes de começar, leia nossos <on click="privacy"><u>termos de uso e a política de privacidade</u></on>. Você poderá jogar assim que concordar com eles.',
  'PrivacyPopup.worldwide.btn.confirm': 'Aceitar',
  'PrivacyPopup.worldwide.btn.reject': 'Não aceitar',

  'AvatarSettingPage.title': 'Avatar',
};
