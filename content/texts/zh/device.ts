/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': '隐私政策',
  'PrivacyPopup.worldwide.desc': '开始之前，请阅读我们的<on click="privacy"><u>隐私政策</u></on>。同意后即可开始游戏。',
  'PrivacyPopup.worldwide.btn.confirm': '同意',
  'PrivacyPopup.worldwide.btn.reject': '不同意',
  'Browser.forgetful': '你的浏览器在这里阻止了 Cookie：关闭本页后，就找不回你的城镇了。',
  'Browser.tooOld': '这个浏览器太旧，无法运行 Quillmoor。需要 Safari 16.4、Firefox 115、Chrome 109 或更新的版本。',
  'Browser.noPictures': 'Quillmoor 用 WebGL 2 绘图，而这个浏览器现在无法使用它。可以检查它的设置，或换一个浏览器。',

  'AvatarSettingPage.title': '头像',
};
