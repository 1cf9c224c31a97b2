/** Words that many screens share: buttons, units, start-up, menu. */
export default {
  'Btn.save': 'Lưu',
  'Btn.turnOn': 'Bật',
  'Btn.cancel': 'Hủy',
  'Btn.ok': 'OK',
  'Btn.select': 'Chọn',
  'Btn.confirm': 'Xác nhận',
  'Btn.quit': 'Thoát',
  'Btn.share': 'Chia sẻ',
  'Btn.skip': 'Bỏ qua',

  'Common.label.new': 'Mới',
  'Common.label.all': 'Tất cả',

  'CommonPage.default_title': 'Thông báo',

  'Tip.copied': 'Đã sao chép ID',
  'Tip.copyByHand': 'Trình duyệt chưa sao chép được. Hãy sao chép ID từ đây:',

  'Unit.second': 'giây',
  'Unit.seconds': 'giây',
  'Unit.min': 'phút',
  'Unit.mins': 'phút',
  'Unit.hour': 'giờ',
  'Unit.hours': 'giờ',
  'Unit.day': 'ngày',
  'Unit.days': 'ngày',
  'Unit.sec.abbr': 'S',
  'Unit.min.abbr': 'P',
  'Unit.hour.abbr': 'H',
  'Unit.day.abbr': 'N',
  'Unit.sec.lower.abbr': 's',
  'Unit.min.lower.abbr': 'p',
  'Unit.hour.lower.abbr': 'h',
  'Unit.time': 'lần',
  'Unit.times': 'lần',
  'Unit.campaign.day': 'ngày',
  'Unit.campaign.days': 'ngày',

  'Quality.name.1': 'Trắng',
  'Quality.name.2': 'Lục',
  'Quality.name.3': 'Lam',
  'Quality.name.4': 'Tím',
  'Quality.name.5': 'Vàng',
  'Quality.name.6': 'Đỏ',
  'Quality.filter.all': 'Mọi phẩm chất',

  'ClaimRewardView.title': 'Phần thưởng',
  'ClaimRewardView.desc': 'Quà về tay rồi đây',

  'Function.tip.notOpen': 'Chỗ này chưa mở, lát nữa bạn ghé lại nhé',

  'FunctionNotOpen.tip': 'Chỗ này chưa mở cửa',

  'Edit.tip.haveKeyWord': 'Có từ chưa phù hợp, bạn thử viết cách khác nhé',

  'Exit.confirm.title': 'Thoát',
  'Exit.confirm.desc': 'Bạn muốn thoát trò chơi à?',

  'ExitGame.check.title': 'Rời Quillmoor?',
  'ExitGame.check.desc': 'Mọi người sẽ tự xoay xở được. Hẹn sớm gặp lại bạn!',
  'ExitGame.check.yes': 'Rời đi',
  'ExitGame.check.no': 'Ở lại',

  'HotUpdate.desc.retry': 'Chưa cập nhật được, bạn thử lại nhé',
  'HotUpdate.desc.updating': 'Đang cập nhật…',

  'OpeningPage.desc.1':
    'Mỗi phút bạn <color=#bbf778><outline color=#2c514f width=2>tập trung</outline></color> là một phút dân làng dựng xây.',
  'OpeningPage.desc.2':
    'Đặt điện thoại xuống, và khu trại nhỏ sẽ lớn thành cả một <color=#bbf778><outline color=#2c514f width=2>nền văn minh</outline></color>.',
  'OpeningPage.desc.3': 'Mọi người đang chờ bạn. Ta bắt đầu nhé?',

  'PrivacyPopup.title': 'Quyền riêng tư',
  'PrivacyPopup.desc':
    'Trước khi bắt đầu, chúng tôi cần bạn đồng ý về quyền riêng tư. Bạn hãy đọc kỹ <on click="privacy"><u>Điều khoản sử dụng và Chính sách quyền riêng tư</u></on> nhé.',
  'PrivacyPopup.btn.confirm': 'Đồng ý và tiếp tục',
  'PrivacyPopup.btn.reject': 'Không đồng ý',

  'VideoAd.title': 'Một phút bình yên',
  'VideoAd.tips.notReady': 'Quảng cáo chưa sẵn sàng, lát nữa bạn thử lại nhé.',

  'BottomMenu.name.main': 'Thị trấn',
  'BottomMenu.name.focus': 'Tập trung',
  'BottomMenu.name.cardPack': 'Thẻ',
  'BottomMenu.name.bag': 'Kho',
  'BottomMenu.name.record': 'Sổ ghi',
  'BottomMenu.name.locked': 'Chưa mở',
  'BottomMenu.name.book': 'Album',
  'BottomMenu.name.fastForward': '',
  'BottomMenu.name.milestone': 'Văn hóa',
  'BottomMenu.name.shop': 'Cửa hàng',
  'BottomMenu.name.sync': 'Đồng bộ',
  'BottomMenu.name.trainingPlan': 'Thử thách',

  'AnnouncementPage.title': 'Tin tức',

  'UploadLog.title': 'Gửi nhật ký',
  'UploadLog.desc': 'Có gì trục trặc à? Gửi nhật ký cho chúng tôi, chúng tôi sẽ xem ngay.',
  'UploadLog.btnDesc': 'Gửi',

  'Log.sendSuccess.tip': 'Đã gửi nhật ký, cảm ơn bạn',
  'Log.view.title': 'Nhật ký',

  'SharePage.bottomGameName.desc': 'Quillmoor',
};
