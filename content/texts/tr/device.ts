/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'Gizlilik',
  'PrivacyPopup.worldwide.desc':
    'Başlamadan önce lütfen <on click="privacy"><u>gizlilik politikamızı</u></on> oku. Kabul ettiğinde oynayabilirsin.',
  'PrivacyPopup.worldwide.btn.confirm': 'Kabul et',
  'PrivacyPopup.worldwide.btn.reject': 'Kabul etmiyorum',
  'Browser.forgetful': 'Tarayıcın burada çerezleri engelliyor: bu sayfayı kapatınca kasabanı bir daha bulamaz.',
  'Browser.tooOld':
    'Bu tarayıcı Quillmoor için çok eski. Safari 16.4, Firefox 115, Chrome 109 ya da daha yenisi gerekiyor.',
  'Browser.noPictures':
    'Quillmoor resimlerini WebGL 2 ile çizer, bu tarayıcı ise burada onu sunmuyor. Ayarları ya da başka bir tarayıcı işe yarayabilir.',

  'AvatarSettingPage.title': 'Avatar',
};
