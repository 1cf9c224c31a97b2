/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'Privacy',
  'PrivacyPopup.worldwide.desc':
    'Prima di iniziare, leggi la nostra <on click="privacy"><u>informativa sulla privacy</u></on>. Potrai giocare dopo averla accettata.',
  'PrivacyPopup.worldwide.btn.confirm': 'Accetta',
  'PrivacyPopup.worldwide.btn.reject': 'Non accetto',
  'Browser.forgetful': 'Il tuo browser qui blocca i cookie: chiusa questa pagina, non ritroverà la tua città.',

  'AvatarSettingPage.title': 'Avatar',
};
