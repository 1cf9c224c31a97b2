/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'Privacidad',
  'PrivacyPopup.worldwide.desc':
    'Antes de empezar, lee nuestros <on click="privacy"><u>términos de uso y la política de privacidad</u></on>. Podrás jugar en cuanto los aceptes.',
  'PrivacyPopup.worldwide.btn.confirm': 'Aceptar',
  'PrivacyPopup.worldwide.btn.reject': 'No aceptar',

  'AvatarSettingPage.title': 'Avatar',
};
