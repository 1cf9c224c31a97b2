/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': '隱私權政策',
  'PrivacyPopup.worldwide.desc':
    '開始之前，請閱讀我們的<on click="privacy"><u>隱私權政策</u></on>。同意後即可開始遊戲。',
  'PrivacyPopup.worldwide.btn.confirm': '同意',
  'PrivacyPopup.worldwide.btn.reject': '不同意',
  'Browser.forgetful': '你的瀏覽器在這裡封鎖了 Cookie：關閉本頁後，就找不回你的城鎮了。',
  'Browser.tooOld': '這個瀏覽器太舊，無法執行 Quillmoor。需要 Safari 16.4、Firefox 115、Chrome 109 或更新的版本。',
  'Browser.noPictures': 'Quillmoor 用 WebGL 2 繪圖，而這個瀏覽器現在無法使用它。可以檢查它的設定，或換一個瀏覽器。',

  'AvatarSettingPage.title': '頭像',
};
