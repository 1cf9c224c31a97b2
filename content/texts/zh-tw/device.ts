/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': '隱私權政策',
  'PrivacyPopup.worldwide.desc':
    '開始之前，請閱讀我們的<on click="privacy"><u>隱私權政策</u></on>。同意後即可開始遊戲。',
  'PrivacyPopup.worldwide.btn.confirm': '同意',
  'PrivacyPopup.worldwide.btn.reject': '不同意',
  'Browser.forgetful': '你的瀏覽器在這裡封鎖了 Cookie：關閉本頁後，就找不回你的城鎮了。',

  'AvatarSettingPage.title': '頭像',
};
