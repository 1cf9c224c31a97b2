/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': '隐私政策',
  'PrivacyPopup.worldwide.desc': '开始之前，请阅读我们的<on click="privacy"><u>隐私政策</u></on>。同意后即可开始游戏。',
  'PrivacyPopup.worldwide.btn.confirm': '同意',
  'PrivacyPopup.worldwide.btn.reject': '不同意',
  'Browser.forgetful': '你的浏览器在这里阻止了 Cookie：关闭本页后，就找不回你的城镇了。',

  'AvatarSettingPage.title': '头像',
};
