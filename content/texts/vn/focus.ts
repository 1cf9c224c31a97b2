/** Focus sessions: choosing, running, pausing, finishing. */
export default {
  'Focus.tag.name.default.0': 'Chưa đặt',
  'Focus.tag.name.default.1': 'Công việc',
  'Focus.tag.name.default.2': 'Học tập',
  'Focus.tag.name.default.3': 'Thể thao',
  'Focus.tag.name.default.4': 'Thiền',
  'Focus.tag.name.default.5': 'Bạn bè',
  'Focus.tag.name.default.6': 'Giải trí',
  'Focus.tag.name.default.7': 'Nghỉ ngơi',
  'Focus.tag.name.default.8': 'Khác',
  'Focus.tag.name.empty': 'Tên nhãn',

  'TagManagerPage.chooseTag.title': 'Chọn nhãn',
  'TagManagerPage.title': 'Nhãn',
  'TagManagerPage.title.editMode': 'Sửa các nhãn',
  'TagManagerPage.addTagBtn.desc': 'Thêm nhãn',
  'TagManagerPage.tagCountReachMax.tips': 'Bạn đã có đủ số nhãn',

  'EditTagPage.title': 'Sửa nhãn',

  'TagDeletePopup.title': 'Xóa nhãn',
  'TagDeletePopup.desc': 'Xóa nhãn này? Thời gian tập trung vẫn còn trong sổ ghi, dưới mục “Chưa đặt”.',

  'TrainingPage.start': 'Bắt đầu',
  'TrainingPage.congratulation': 'Tuyệt lắm!',
  'TrainingPage.insistedDesc': 'Bạn đã tập trung được',
  'TrainingPage.tips.1': 'Đặt điện thoại xuống nhé. Mọi người lo phần còn lại.',
  'TrainingPage.notifyView.title': 'Nhắc nhở',
  'TrainingPage.notifyView.notifyType1': 'Không',
  'TrainingPage.notifyView.notifyType2': 'Chuông',
  'TrainingPage.notifyView.notifyType3': 'Rung',
  'TrainingPage.notifyView.notifyType4': 'Chuông và rung',
  'TrainingPage.whiteList.title.android': 'Danh sách cho phép',
  'TrainingPage.whiteList.title.ios': 'Được rời ứng dụng',
  'TrainingPage.whiteList.title.android.off': 'Danh sách cho phép: Tắt',
  'TrainingPage.whiteList.title.android.on': 'Danh sách cho phép: Bật',
  'TrainingPage.whiteList.title.ios.off': 'Được rời ứng dụng: Tắt',
  'TrainingPage.whiteList.title.ios.on': 'Được rời ứng dụng: Bật',
  'TrainingPage.singleMode_title': 'Đếm ngược',
  'TrainingPage.tomatoMode_title': 'Pomodoro',
  'TrainingPage.timingMode.title': 'Bấm giờ',
  'TrainingPage.allTimer.allMode.quit.title': 'Kết thúc phiên này?',
  'TrainingPage.allTimer.allMode.quit.noPause.desc': 'Nếu dừng bây giờ, phiên này sẽ không có thêm phần thưởng.',
  'TrainingPage.allTimer.allMode.quit.desc': 'Bạn cũng có thể tạm dừng một lát rồi tiếp tục.',
  'TrainingPage.allTimer.allMode.pomodoro.rest.quit.desc': 'Dừng Pomodoro ở đây? Những hiệp đã xong vẫn được tính.',
  'TrainingPage.allTimer.strictMode.pause.desc': 'Chế độ nghiêm ngặt không có nút tạm dừng',
  'TrainingPage.allTimer.allMode.quit.nofivemins.desc': 'Phiên dưới {leastMinutes} phút không được tính',
  'TrainingPage.tip.ongoing': 'Đặt điện thoại xuống và tận hưởng phút yên tĩnh',
  'TrainingPage.tip.ongoing.screen': 'Cứ để màn hình sáng và tận hưởng phút yên tĩnh',
  'TrainingPage.tip.ongoing.screen.dark': 'Đừng để màn hình tắt: thỉnh thoảng chạm vào nhé',

  'TomatoFocus.loopTimes.tip': 'Số hiệp',
  'TomatoFocus.inFocus.loopTimes.tip': 'Hiệp đang chạy',
  'TomatoFocus.rest.loopTimes.tip': 'Hiệp đã xong',

  'TrainFailedPage.title': 'Phiên dừng sớm',
  'TrainFailedPage.desc':
    'Bạn đi hơi lâu rồi. Không sao đâu! Nếu đã tập trung được từ {leastMinutes} phút trở lên thì vẫn được tính.',
  'TrainFailedPage.desc.browser':
    'Bạn đi hơi lâu, hoặc màn hình đã tắt. Không sao đâu! Nếu đã tập trung được từ {leastMinutes} phút trở lên thì vẫn được tính.',
  'TrainFailedPage.rest.desc': 'Giờ nghỉ đã hết trước khi hiệp mới bắt đầu',
  'TrainFailedPage.remind_time': 'Còn lại: {0} phút {1} giây',
  'TrainFailedPage.elpased_time': 'Đã tập trung: {0} phút {1} giây',
  'TrainFailedPage.kept': 'Bạn giữ được: {0}',
  'TrainFailedPage.adBtnDesc.desc': 'Xem và tiếp tục',
  'TrainFailedPage.whyFailBtn.desc': 'Vì sao phiên dừng?',

  'TrainTomato.fail.desc': 'Pomodoro đã dừng sớm',
  'TrainTomato.rule.title': 'Pomodoro là thế nào?',
  'TrainTomato.restSlider.title': 'Nghỉ',
  'TrainTomato.timesSlider.title': 'Số hiệp',
  'TrainTomato.rule.desc.android':
    '1. Tập trung cho đến khi đồng hồ về 0.\n2. Nghỉ một chút.\n3. Hết giờ nghỉ, bạn tự bắt đầu hiệp tiếp theo.\n4. Ở chế độ nghiêm ngặt, rời ứng dụng quá lâu thì phiên sẽ dừng.',
  'TrainTomato.rule.desc.ios':
    '1. Tập trung cho đến khi đồng hồ về 0.\n2. Nghỉ một chút.\n3. Hết giờ nghỉ, bạn tự bắt đầu hiệp tiếp theo.\n4. Ở chế độ nghiêm ngặt, các ứng dụng khác sẽ đóng lại khi bạn tập trung.',

  'TrainTomatoSuccess.stage.desc': 'Nghỉ {0} phút rồi bắt đầu hiệp tiếp theo nhé',
  'TrainTomatoSuccess.stage.strict.desc':
    'Nghỉ {0} phút nhé. Sau đó hãy bắt đầu hiệp tiếp theo trong vòng {1} phút, kẻo phiên sẽ dừng.',

  'TrainTiming.rule.title': 'Bấm giờ là thế nào?',
  'TrainTiming.rule.desc.android':
    '1. Đồng hồ chạy cho đến khi bạn dừng, lâu nhất là {stopwatchHours} tiếng.\n2. Từ {leastMinutes} phút trở lên là có phần thưởng.\n3. Ở chế độ nghiêm ngặt, rời ứng dụng quá lâu thì phiên sẽ dừng.',
  'TrainTiming.rule.desc.ios':
    '1. Đồng hồ chạy cho đến khi bạn dừng, lâu nhất là {stopwatchHours} tiếng.\n2. Từ {leastMinutes} phút trở lên là có phần thưởng.\n3. Ở chế độ nghiêm ngặt, các ứng dụng khác sẽ đóng lại khi bạn tập trung.',
  'TrainTiming.inFocus.desc': 'Đã tập trung',

  'training.rule.title': 'Đếm ngược là thế nào?',
  'training.rule.desc':
    '1. Chọn thời gian rồi bắt đầu.\n2. Đặt điện thoại xuống cho đến khi đồng hồ về 0.\n3. Ở chế độ nghiêm ngặt, rời ứng dụng quá lâu thì phiên sẽ dừng.',
  'training.rule.desc.ios':
    '1. Chọn thời gian rồi bắt đầu.\n2. Đặt điện thoại xuống cho đến khi đồng hồ về 0.\n3. Ở chế độ nghiêm ngặt, các ứng dụng khác sẽ đóng lại khi bạn tập trung.',

  'tips.returnFromOtherApp': 'Mừng bạn trở lại! Ta tập trung tiếp nhé',

  'FocusPage.btn.home': 'Thị trấn',

  'FocusPrepareView.title.reward': 'Phần thưởng',
  'FocusPrepareView.whiteListNeedHardMode.tip': 'Danh sách cho phép chỉ dùng được ở chế độ nghiêm ngặt',
  'FocusPrepareView.desc.stopwatch':
    'Đếm tối đa {stopwatchHours} tiếng.\n{stopwatchRewardHours} tiếng đầu có phần thưởng',
  'FocusPrepareView.tip.hardModeUnlock':
    "Bật <img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> chế độ nghiêm ngặt để nhận phần thưởng này",
  'FocusPrepareView.tip.hardModeUnlockWhitelist':
    "Bật <img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> chế độ nghiêm ngặt để dùng danh sách cho phép",
  'FocusPrepareView.tip.landClaimTimeReward': 'cho thị trấn của bạn',
  'FocusPrepareView.tip.everyMinute': 'Phút nào cũng có ích cho thị trấn',
  'FocusPrepareView.tip.tutorial': 'Trước hết: {0}. Phiên tập trung sắp mở rồi',
  'FocusPrepareView.tip.later': 'Mở sau những phiên tập trung đầu tiên',

  'FocusSettingView.mainTitle.countdown': 'Đếm ngược',
  'FocusSettingView.mainTitle.pomotoro': 'Pomodoro',
  'FocusSettingView.title.relax': 'Nghỉ',
  'FocusSettingView.title.loopTimes': 'Số hiệp',

  'FocusOnGoingView.desc.longPress': 'Giữ để dừng',
  'FocusOnGoingView.btn.continue': 'Tiếp tục',
  'FocusOnGoingView.btn.quitRest': 'Kết thúc',
  'FocusOnGoingView.btn.startNext': 'Hiệp tiếp theo',
  'FocusOnGoingView.tip.paused': 'Đang tạm dừng. Sẵn sàng thì tiếp tục nhé',
  'FocusOnGoingView.tip.full': 'Đồng hồ chỉ đếm tối đa {stopwatchHours} tiếng. Đến lúc kết thúc rồi!',
  'FocusOnGoingView.tip.offline': 'Mất mạng rồi. Thời gian của bạn vẫn an toàn, có mạng lại là được tính',
  'FocusOnGoingView.tip.failed': 'Bạn đi hơi lâu rồi. Thời gian đã đạt được vẫn an toàn',
  'FocusOnGoingView.tip.restOver': 'Hết giờ nghỉ. Vào hiệp tiếp theo thôi!',
  'FocusOnGoingView.quitFocusPopup.title': 'Kết thúc phiên',
  'FocusOnGoingView.quitFocusPopup.desc': 'Kết thúc phiên tập trung này ở đây nhé?',
  'FocusOnGoingView.quitTomatoRestPopup.title': 'Kết thúc Pomodoro',
  'FocusOnGoingView.quitTomatoRestPopup.desc': 'Dừng Pomodoro ở đây? Những hiệp đã xong vẫn được tính.',
  'FocusOnGoingView.whitelist.needHardMode.tip': 'Danh sách cho phép chỉ dùng được ở chế độ nghiêm ngặt',
  'FocusOnGoingView.whitelist.notEnabled.tip': 'Chỉ bật được danh sách cho phép trước khi bắt đầu phiên',
  'FocusOnGoingView.whitelist.alreadyOpen.android.tip': 'Danh sách cho phép đang bật trong phiên này',

  'FocusQuitAlert.btn.pause': 'Tạm dừng',
  'FocusQuitAlert.btn.finish': 'Hoàn thành',

  'FocusQuitAlertPage.title': 'Cần nghỉ một lát?',
  'FocusQuitAlertPage.title.stopwatch': 'Tạm xong rồi chứ?',
  'FocusQuitAlertPage.desc':
    'Phiên dưới {leastMinutes} phút không được tính. Bạn cũng có thể tạm dừng rồi lát nữa tiếp tục.',
  'FocusQuitAlertPage.desc.hasRewards':
    'Bạn vẫn giữ phần thưởng cho thời gian đã tập trung. Bạn cũng có thể tạm dừng rồi lát nữa tiếp tục.',

  'FocusSuccessPage.title.reward': 'Phần thưởng',
  'FocusSuccessPage.desc.reward': 'Bạn tập trung, mọi người cũng chẳng ngồi yên',

  'FocusFastForwardPage.title': 'Tua nhanh',
  'FocusFastForwardPage.topDesc': 'Để ngày tháng trôi trong thị trấn của bạn',
  'FocusFastForwardPage.label.idleTime': 'Số ngày đang chờ',
  'FocusFastForwardPage.label.noShowAgain': 'Không hiện lại',
  'FocusFastForwardPage.btn.fastForward': 'Tua',
  'FocusFastForwardPage.label.current': 'Hôm nay',
  'FocusFastForwardPage.label.target': 'Khi đó',
  'FocusFastForwardPage.desc': 'Số ngày có thể tua',
  'FocusFastForwardPage.tip.jumpDays': 'Số ngày sẽ tua: {0}',
  'FocusFastForwardPage.label.skipAnim': 'Bỏ qua hoạt cảnh',

  'FocusFastForwardResult.title': 'Thời gian thoi đưa',
  'FocusFastForwardResult.desc': 'Số ngày đã trôi qua: {0}. Và đây là thành quả của mọi người:',

  'FocusSyncPage.desc': 'Kết nối tài khoản Dunmoral, và thời gian bạn tập trung bên đó cũng được tính ở đây.',
  'FocusSyncPage.desc.connected': 'Đã kết nối. Thời gian bạn tập trung bên Dunmoral cũng được tính ở đây.',
  'FocusSyncPage.btn.connect': 'Kết nối',
  'FocusSyncPage.btn.disconnect': 'Ngắt kết nối',
};
