/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'Privacy',
  'PrivacyPopup.worldwide.desc':
    'Prima di iniziare, leggi la nostra <on click="privacy"><u>informativa sulla privacy</u></on>. Potrai giocare dopo averla accettata.',
  'PrivacyPopup.worldwide.btn.confirm': 'Accetta',
  'PrivacyPopup.worldwide.btn.reject': 'Non accetto',
  'Browser.forgetful': 'Il tuo browser qui blocca i cookie: chiusa questa pagina, non ritroverà la tua città.',
  'Browser.tooOld':
    'Questo browser è troppo vecchio per Quillmoor. Serve Safari 16.4, Firefox 115, Chrome 109 o uno più recente.',
  'Browser.noPictures':
    'Quillmoor disegna con WebGL 2, che qui questo browser non offre. Forse aiutano le sue impostazioni o un altro browser.',

  'AvatarSettingPage.title': 'Avatar',
};
