/** What surrounds a focus session: strict mode, whitelist, reminders, permissions of the phone. */
export default {
  'FocusHardMode.mainTitle': 'Nghiêm ngặt',
  'FocusHardMode.desc.android':
    'Chế độ nghiêm ngặt giúp bạn rời xa điện thoại.\n\nRời ứng dụng quá {awaySeconds} giây thì phiên sẽ dừng.\n\nĐổi lại, bạn có thêm phần thưởng.',
  'FocusHardMode.whitelist.desc': 'Các ứng dụng trong danh sách cho phép thì vẫn dùng được.',
  'FocusHardMode.screen.desc':
    'Trên trình duyệt, màn hình tắt cũng tính là rời đi. Chúng tôi giữ màn hình sáng, bạn chỉ cần đừng khóa máy.',
  'FocusHardMode.screen.dark.desc':
    'Trên trình duyệt, màn hình tắt cũng tính là rời đi, mà ở đây chúng tôi không giữ sáng được. Hãy chỉnh máy để màn hình không tự tắt trước đã.',
  'FocusHardMode.desc.ios':
    'Chế độ nghiêm ngặt giúp bạn rời xa điện thoại.\n\nCác ứng dụng khác sẽ đóng lại khi bạn tập trung, trừ những ứng dụng trong danh sách cho phép.\n\nĐổi lại, bạn có thêm phần thưởng.',
  'FocusHardMode.pomodoro.desc.android':
    'Chế độ nghiêm ngặt giúp bạn rời xa điện thoại.\n\nĐang tập trung mà rời ứng dụng quá {awaySeconds} giây thì phiên sẽ dừng. Giờ nghỉ thì bạn cứ thoải mái. Hết giờ nghỉ, hãy bắt đầu hiệp tiếp theo trong vòng {0} phút.\n\nĐổi lại, bạn có thêm phần thưởng.',
  'FocusHardMode.pomodoro.desc.ios':
    'Chế độ nghiêm ngặt giúp bạn rời xa điện thoại.\n\nCác ứng dụng khác sẽ đóng lại khi bạn tập trung. Giờ nghỉ thì bạn cứ thoải mái. Hết giờ nghỉ, hãy bắt đầu hiệp tiếp theo trong vòng {0} phút.\n\nĐổi lại, bạn có thêm phần thưởng.',

  'WhiteListPage.mainView.title.android': 'Danh sách cho phép',
  'WhiteListPage.mainView.title.ios': 'Được rời ứng dụng',
  'WhiteListPage.whiteListView.title': 'Ứng dụng được phép',
  'WhiteListPage.whiteListUseTimes.desc': 'Hôm nay đã dùng: {0} / {1}',
  'WhiteListPage.rulesRichText.desc.android':
    'Ở chế độ nghiêm ngặt, bạn vẫn mở được các ứng dụng trong danh sách cho phép: bản đồ, từ điển, cuộc gọi.\n\nHãy chọn trước khi bắt đầu. Mỗi ngày danh sách này dùng được {whitelistUses} lần.',
  'WhiteListPage.rulesRichText.desc.ios':
    'Khi bật mục này, bạn có thể rời ứng dụng ở chế độ nghiêm ngặt mà phiên không dừng.\n\nHãy bật trước khi bắt đầu. Mỗi ngày dùng được {whitelistUses} lần.',
  'WhiteListPage.rulesRichText.desc.ios16':
    'Ở chế độ nghiêm ngặt, bạn vẫn mở được các ứng dụng trong danh sách cho phép: bản đồ, từ điển, cuộc gọi.\n\nHãy chọn trước khi bắt đầu. Mỗi ngày danh sách này dùng được {whitelistUses} lần.',

  'WhiteListSmallView.alreadyOpen.ios.tip': 'Phiên này bạn được phép rời ứng dụng',

  'WhiteList.useTimesReachMax.tip': 'Hôm nay bạn đã dùng hết lượt danh sách cho phép',

  'FocusWhiteListChoosePage.bottomTitle': 'Ứng dụng đã chọn: {0} / {1}',

  'IosWhiteListPopup.title': 'Danh sách cho phép',
  'IosWhiteListPopup.desc': 'Chọn những ứng dụng vẫn được mở khi bạn tập trung.',
  'IosWhiteListPopup.addBtn.desc': 'Thêm',
  'IosWhiteListPopup.editBtn.desc': 'Sửa',

  'iosScreenTime.selectApp.headerText': 'Chọn những ứng dụng vẫn được mở',
  'iosScreenTime.selectApp.footerText': '',
  'iosScreenTime.notAuth.tip': 'Hãy cho phép truy cập Thời gian sử dụng để dùng chế độ nghiêm ngặt',

  'TrainNotifyView.bell.tip': 'Tăng âm lượng để nghe thấy chuông nhé',
  'TrainNotifyView.save.fail.tips': 'Chưa đổi được cách nhắc nhở',

  'train.requestNotify.title': 'Nhắc nhở',
  'train.requestNotify.desc': 'Chúng tôi báo bạn khi hết phiên hoặc hết giờ nghỉ nhé?',
  'train.requestNotify.cancel': 'Để sau',
  'train.requestNotify.sure': 'Cho phép',
  'train.denyNotify.title': 'Không cần nhắc?',
  'train.denyNotify.desc':
    'Không có lời nhắc, bạn có thể lỡ lúc hết giờ nghỉ. Bạn đổi lại được bất cứ lúc nào trong cài đặt điện thoại.',
  'train.denyNotify.notShowAgain': 'Đừng hỏi nữa',
  'train.denyNotify.sure': 'Cho phép',
  'train.requestSchedule.title': 'Nhắc đúng giờ',
  'train.requestSchedule.desc': 'Hãy cho phép đặt báo thức để lời nhắc đến đúng từng giây.',
  'train.requestSchedule.cancel': 'Để sau',
  'train.requestSchedule.sure': 'Cài đặt',

  'FlipModePage.title': 'Úp điện thoại',
  'FlipModePage.desc':
    'Cứ để úp mặt là được. Như vậy máy tốn ít pin hơn lúc khóa, và chúng tôi cũng nhận ra rõ hơn là bạn đang tập trung.',
  'FlipModePage.notShowAgain.desc': 'Không hiện lại',
  'FlipModePage.confirmBtn.desc': 'Đã hiểu',

  'OptimizeSettingPage.topTitle': 'Cài đặt điện thoại',
  'OptimizeSettingPage.topTitle.questAuth': 'Quyền truy cập',
  'OptimizeSettingPage.queryAuth.desc': 'Chế độ nghiêm ngặt cần các quyền này để chạy tốt.',
  'OptimizeSettingPage.whyFail.desc':
    'Một số điện thoại tự đóng ứng dụng để tiết kiệm pin. Các cài đặt này giữ cho phiên của bạn được an toàn.',
  'OptimizeSettingPage.whyFail.desc.ios': 'Các cài đặt này giữ cho phiên của bạn được an toàn.',

  'OptimizeSetting.notification.title': 'Thông báo',
  'OptimizeSetting.notification.desc': 'Báo bạn khi phiên kết thúc',
  'OptimizeSetting.flipMode.title': 'Úp máy để tập trung',
  'OptimizeSetting.flipMode.desc': 'Bắt đầu khi điện thoại úp xuống',
  'OptimizeSetting.iosWhiteListMode.title': 'Được rời ứng dụng',
  'OptimizeSetting.iosWhiteListMode.desc': 'Cho phép bạn rời ứng dụng một lát',
  'OptimizeSetting.moreSpace.title': 'Bộ nhớ trống',
  'OptimizeSetting.moreSpace.desc': 'Chừa một ít chỗ trống trên máy',
  'OptimizeSetting.rebootDevice.title': 'Khởi động lại',
  'OptimizeSetting.rebootDevice.desc': 'Thỉnh thoảng khởi động lại sẽ đỡ hơn',
  'OptimizeSetting.packageUsage.title': 'Quyền xem sử dụng',
  'OptimizeSetting.packageUsage.desc': 'Để biết ứng dụng nào đang mở',
  'OptimizeSetting.popupWindow.title': 'Cửa sổ nổi',
  'OptimizeSetting.popupWindow.desc': 'Gọi bạn về khi bạn rời đi',
  'OptimizeSetting.batteryOptimize.title': 'Tiết kiệm pin',
  'OptimizeSetting.batteryOptimize.desc': 'Hãy tắt cho Quillmoor',
  'OptimizeSetting.notificationUse.title': 'Quyền thông báo',
  'OptimizeSetting.notificationUse.desc': 'Hiện thời gian đang chạy',
  'OptimizeSetting.recentTask.title': 'Ứng dụng gần đây',
  'OptimizeSetting.recentTask.desc': 'Khóa Quillmoor trong danh sách gần đây',
  'OptimizeSetting.allowInBackground.title': 'Chạy nền',
  'OptimizeSetting.allowInBackground.desc': 'Cho phép Quillmoor chạy nền',
  'OptimizeSetting.cleanWhiteList.title': 'Ứng dụng dọn dẹp',
  'OptimizeSetting.cleanWhiteList.desc': 'Dặn ứng dụng dọn dẹp chừa Quillmoor ra',
  'OptimizeSetting.savePowerWhiteList.title': 'Danh sách pin',
  'OptimizeSetting.savePowerWhiteList.desc': 'Thêm Quillmoor vào nhóm được phép',
  'OptimizeSetting.goBtn1.desc': 'Cài',
  'OptimizeSetting.goBtn2.desc': 'Xem',

  'Optimize.iosWhiteListMode.title': 'Được rời ứng dụng',
  'Optimize.iosWhiteListMode.desc': 'Nếu cần điện thoại cho việc quan trọng, hãy bật mục này trước khi bắt đầu phiên.',
  'Optimize.moreSpace.title': 'Bộ nhớ trống',
  'Optimize.moreSpace.desc': 'Máy đầy sẽ tự đóng ứng dụng. Hãy xóa những gì bạn không cần nữa.',
  'Optimize.rebootDevice.title': 'Khởi động lại',
  'Optimize.rebootDevice.desc': 'Tắt máy rồi bật lại. Cách này hay hiệu nghiệm lắm.',
  'Optimize.recentTask.title': 'Ứng dụng gần đây',
  'Optimize.recentTask.desc':
    'Mở danh sách ứng dụng gần đây, nhấn giữ Quillmoor rồi chọn khóa. Điện thoại sẽ để yên cho Quillmoor mở.',
  'Optimize.allowInBackground.title': 'Chạy nền',
  'Optimize.allowInBackground.desc': 'Mở cài đặt của Quillmoor trên điện thoại và cho phép chạy nền.',
  'Optimize.allowInBackground.btnDesc': 'Cài đặt',
  'Optimize.cleanWhiteList.title': 'Ứng dụng dọn dẹp',
  'Optimize.cleanWhiteList.desc': 'Nếu bạn dùng ứng dụng dọn dẹp, hãy thêm Quillmoor vào nhóm không bị đóng.',
  'Optimize.savePowerWhiteList.title': 'Tiết kiệm pin',
  'Optimize.savePowerWhiteList.desc': 'Mở cài đặt pin và thêm Quillmoor vào nhóm ứng dụng luôn được chạy.',
};
