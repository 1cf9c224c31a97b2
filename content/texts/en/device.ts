/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'Privacy',
  'PrivacyPopup.worldwide.desc':
    'Before you start, please read our <on click="privacy"><u>terms of use and privacy policy</u></on>. You can play once you have agreed to them.',
  'PrivacyPopup.worldwide.btn.confirm': 'Agree',
  'PrivacyPopup.worldwide.btn.reject': 'Decline',

  'AvatarSettingPage.title': 'Avatar',
};
