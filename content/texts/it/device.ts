/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'Privacy',
  'PrivacyPopup.worldwide.desc':
    'Prima di iniziare, leggi i nostri <on click="privacy"><u>termini d’uso e l’informativa sulla privacy</u></on>. Potrai giocare dopo averli accettati.',
  'PrivacyPopup.worldwide.btn.confirm': 'Accetta',
  'PrivacyPopup.worldwide.btn.reject': 'Non accetto',

  'AvatarSettingPage.title': 'Avatar',
};
