/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'Datenschutz',
  'PrivacyPopup.worldwide.desc':
    'Bitte lies vor dem Start unsere <on click="privacy"><u>Nutzungsbedingungen und Datenschutzerklärung</u></on>. Sobald du ihnen zustimmst, kannst du spielen.',
  'PrivacyPopup.worldwide.btn.confirm': 'Zustimmen',
  'PrivacyPopup.worldwide.btn.reject': 'Ablehnen',

  'AvatarSettingPage.title': 'Avatar',
};
