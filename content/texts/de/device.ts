/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'Datenschutz',
  'PrivacyPopup.worldwide.desc':
    'Bitte lies vor dem Start unsere <on click="privacy"><u>Datenschutzerklärung</u></on>. Sobald du ihr zustimmst, kannst du spielen.',
  'PrivacyPopup.worldwide.btn.confirm': 'Zustimmen',
  'PrivacyPopup.worldwide.btn.reject': 'Ablehnen',
  'Browser.forgetful':
    'Dein Browser blockiert hier Cookies: Wenn du diese Seite schließt, findet er deine Siedlung nicht wieder.',

  'AvatarSettingPage.title': 'Avatar',
};
