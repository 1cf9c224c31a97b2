/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': '隱私權政策',
  'PrivacyPopup.worldwide.desc':
    '開始之前，請閱讀我們的<on click="privacy"><u>使用條款和隱私權政策</u></on>。同意後即可開始遊戲。',
  'PrivacyPopup.worldwide.btn.confirm': '同意',
  'PrivacyPopup.worldwide.btn.reject': '不同意',

  'AvatarSettingPage.title': '頭像',
};
