/** The consent that the app asks for at its first start outside China; the page of the portrait. */
export default {
  'PrivacyPopup.worldwide.title': 'Quyền riêng tư',
  'PrivacyPopup.worldwide.desc':
    'Trước khi bắt đầu, bạn hãy đọc <on click="privacy"><u>chính sách quyền riêng tư</u></on> của chúng tôi. Bạn có thể chơi ngay khi đồng ý.',
  'PrivacyPopup.worldwide.btn.confirm': 'Đồng ý',
  'PrivacyPopup.worldwide.btn.reject': 'Từ chối',
  'Browser.forgetful':
    'Trình duyệt đang chặn cookie ở đây: đóng trang này rồi, nó sẽ không tìm lại được thị trấn của bạn.',
  'Browser.tooOld': 'Trình duyệt này quá cũ đối với Quillmoor. Cần Safari 16.4, Firefox 115, Chrome 109 hoặc mới hơn.',
  'Browser.noPictures':
    'Quillmoor vẽ hình bằng WebGL 2, nhưng trình duyệt này hiện không có. Hãy thử xem lại cài đặt hoặc dùng trình duyệt khác.',

  'AvatarSettingPage.title': 'Ảnh đại diện',
};
