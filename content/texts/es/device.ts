/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'Privacidad',
  'PrivacyPopup.worldwide.desc':
    'Antes de empezar, lee nuestra <on click="privacy"><u>política de privacidad</u></on>. Podrás jugar en cuanto la aceptes.',
  'PrivacyPopup.worldwide.btn.confirm': 'Aceptar',
  'PrivacyPopup.worldwide.btn.reject': 'No aceptar',
  'Browser.forgetful':
    'Tu navegador bloquea aquí las cookies: cuando cierres esta página, no volverá a encontrar tu pueblo.',
  'Browser.tooOld':
    'Este navegador es demasiado antiguo para Quillmoor. Hace falta Safari 16.4, Firefox 115, Chrome 109 o uno más nuevo.',
  'Browser.noPictures':
    'Quillmoor dibuja con WebGL 2, que este navegador no ofrece aquí. Quizá ayuden sus ajustes u otro navegador.',

  'AvatarSettingPage.title': 'Avatar',
};
