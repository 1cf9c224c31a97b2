/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'Datenschutz',
  'PrivacyPopup.worldwide.desc':
    'Bitte lies vor dem Start unsere <on click="privacy"><u>Datenschutzerklärung</u></on>. Sobald du ihr zustimmst, kannst du spielen.',
  'PrivacyPopup.worldwide.btn.confirm': 'Zustimmen',
  'PrivacyPopup.worldwide.btn.reject': 'Ablehnen',
  'Browser.forgetful':
    'Dein Browser blockiert hier Cookies: Wenn du diese Seite schließt, findet er deine Siedlung nicht wieder.',
  'Browser.tooOld':
    'Dieser Browser ist zu alt für Quillmoor. Nötig ist Safari 16.4, Firefox 115, Chrome 109 oder ein neuerer.',
  'Browser.noPictures':
    'Quillmoor zeichnet seine Bilder mit WebGL 2, und das bietet dieser Browser hier nicht. Vielleicht helfen seine Einstellungen oder ein anderer Browser.',

  'AvatarSettingPage.title': 'Avatar',
};
