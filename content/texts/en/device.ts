/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'Privacy',
  'PrivacyPopup.worldwide.desc':
    'Before you start, please read our <on click="privacy"><u>privacy policy</u></on>. You can play once you have agreed to it.',
  'PrivacyPopup.worldwide.btn.confirm': 'Agree',
  'PrivacyPopup.worldwide.btn.reject': 'Decline',
  'Browser.forgetful': 'Your browser blocks cookies here: once you close this page, it will not find your town again.',
  'Browser.tooOld': 'This browser is too old for Quillmoor. It needs Safari 16.4, Firefox 115, Chrome 109 or newer.',
  'Browser.noPictures':
    'Quillmoor draws its pictures with WebGL 2, and this browser has none of it here. Its settings or another browser may help.',

  'AvatarSettingPage.title': 'Avatar',
};
