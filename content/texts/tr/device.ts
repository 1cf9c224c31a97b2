/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'Gizlilik',
  'PrivacyPopup.worldwide.desc':
    'Başlamadan önce lütfen <on click="privacy"><u>gizlilik politikamızı</u></on> oku. Kabul ettiğinde oynayabilirsin.',
  'PrivacyPopup.worldwide.btn.confirm': 'Kabul et',
  'PrivacyPopup.worldwide.btn.reject': 'Kabul etmiyorum',
  'Browser.forgetful': 'Tarayıcın burada çerezleri engelliyor: bu sayfayı kapatınca kasabanı bir daha bulamaz.',

  'AvatarSettingPage.title': 'Avatar',
};
