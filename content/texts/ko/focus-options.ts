/** What surrounds a focus session: strict mode, whitelist, reminders, permissions of the phone. */
export default {
  'FocusHardMode.mainTitle': '엄격 모드',
  'FocusHardMode.desc.android':
    '엄격 모드는 휴대폰과 거리를 두게 도와줘요.\n\n앱을 {awaySeconds}초 넘게 떠나면 집중이 끝나요.\n\n대신 보상을 더 받아요.',
  'FocusHardMode.whitelist.desc': '허용 목록에 있는 앱은 괜찮아요.',
  'FocusHardMode.screen.desc': '브라우저에서는 화면이 꺼지면 떠난 것으로 쳐요. 화면은 계속 켜 둘 테니 잠그지만 마세요.',
  'FocusHardMode.screen.dark.desc':
    '브라우저에서는 화면이 꺼지면 떠난 것으로 치는데, 여기서는 화면을 켜 둘 수 없어요. 먼저 기기에서 화면이 꺼지지 않게 설정해 주세요.',
  'FocusHardMode.desc.ios':
    '엄격 모드는 휴대폰과 거리를 두게 도와줘요.\n\n집중하는 동안 허용 목록에 없는 앱은 닫혀 있어요.\n\n대신 보상을 더 받아요.',
  'FocusHardMode.pomodoro.desc.android':
    '엄격 모드는 휴대폰과 거리를 두게 도와줘요.\n\n집중하는 동안 앱을 {awaySeconds}초 넘게 떠나면 집중이 끝나요. 휴식 시간에는 자유예요. 휴식이 끝나면 {0}분 안에 다음 회차를 시작해 주세요.\n\n대신 보상을 더 받아요.',
  'FocusHardMode.pomodoro.desc.ios':
    '엄격 모드는 휴대폰과 거리를 두게 도와줘요.\n\n집중하는 동안 다른 앱은 닫혀 있어요. 휴식 시간에는 자유예요. 휴식이 끝나면 {0}분 안에 다음 회차를 시작해 주세요.\n\n대신 보상을 더 받아요.',

  'WhiteListPage.mainView.title.android': '허용 목록',
  'WhiteListPage.mainView.title.ios': '잠깐 외출',
  'WhiteListPage.whiteListView.title': '허용한 앱',
  'WhiteListPage.whiteListUseTimes.desc': '오늘 사용: {0} / {1}',
  'WhiteListPage.rulesRichText.desc.android':
    '허용 목록에 있는 앱은 엄격 모드에서도 쓸 수 있어요. 지도, 사전, 전화처럼요.\n\n시작하기 전에 골라 주세요. 하루에 {whitelistUses}번만 쓸 수 있어요.',
  'WhiteListPage.rulesRichText.desc.ios':
    '잠깐 외출을 켜면 엄격 모드에서 앱을 떠나도 집중이 끝나지 않아요.\n\n시작하기 전에 켜 주세요. 하루에 {whitelistUses}번만 쓸 수 있어요.',
  'WhiteListPage.rulesRichText.desc.ios16':
    '허용 목록에 있는 앱은 엄격 모드에서도 쓸 수 있어요. 지도, 사전, 전화처럼요.\n\n시작하기 전에 골라 주세요. 하루에 {whitelistUses}번만 쓸 수 있어요.',

  'WhiteListSmallView.alreadyOpen.ios.tip': '이번 집중에는 잠깐 외출이 켜져 있어요',

  'WhiteList.useTimesReachMax.tip': '오늘은 허용 목록을 모두 썼어요',

  'FocusWhiteListChoosePage.bottomTitle': '고른 앱: {0} / {1}',

  'IosWhiteListPopup.title': '허용 목록',
  'IosWhiteListPopup.desc': '집중하는 동안 열어 둘 앱을 골라 주세요.',
  'IosWhiteListPopup.addBtn.desc': '앱 추가',
  'IosWhiteListPopup.editBtn.desc': '앱 편집',

  'iosScreenTime.selectApp.headerText': '열어 둘 앱을 골라 주세요',
  'iosScreenTime.selectApp.footerText': '',
  'iosScreenTime.notAuth.tip': '엄격 모드를 쓰려면 스크린 타임 접근을 허용해 주세요',

  'TrainNotifyView.bell.tip': '벨소리가 들리게 음량을 높여 주세요',
  'TrainNotifyView.save.fail.tips': '알림을 바꾸지 못했어요',

  'train.requestNotify.title': '알림',
  'train.requestNotify.desc': '집중이나 휴식이 끝나면 알려 드릴까요?',
  'train.requestNotify.cancel': '나중에',
  'train.requestNotify.sure': '허용',
  'train.denyNotify.title': '알림 없이 할까요?',
  'train.denyNotify.desc': '알림이 없으면 휴식이 끝난 걸 놓칠 수 있어요. 휴대폰 설정에서 언제든 바꿀 수 있어요.',
  'train.denyNotify.notShowAgain': '그만 묻기',
  'train.denyNotify.sure': '허용',
  'train.requestSchedule.title': '제때 알림',
  'train.requestSchedule.desc': '알림이 꼭 맞는 순간에 울리도록 알람을 허용해 주세요.',
  'train.requestSchedule.cancel': '나중에',
  'train.requestSchedule.sure': '설정',

  'FlipModePage.title': '휴대폰 뒤집기',
  'FlipModePage.desc': '엎어 둔 채로 괜찮아요. 잠글 때보다 배터리를 덜 쓰고, 집중하는지도 더 잘 알 수 있어요.',
  'FlipModePage.notShowAgain.desc': '다시 보지 않기',
  'FlipModePage.confirmBtn.desc': '알겠어요',

  'OptimizeSettingPage.topTitle': '휴대폰 설정',
  'OptimizeSettingPage.topTitle.questAuth': '권한',
  'OptimizeSettingPage.queryAuth.desc': '엄격 모드가 잘 작동하려면 이 권한이 필요해요.',
  'OptimizeSettingPage.whyFail.desc':
    '어떤 휴대폰은 전력을 아끼려고 앱을 닫아요. 이렇게 설정하면 집중이 끊기지 않아요.',
  'OptimizeSettingPage.whyFail.desc.ios': '이렇게 설정하면 집중이 끊기지 않아요.',

  'OptimizeSetting.notification.title': '알림',
  'OptimizeSetting.notification.desc': '집중이 끝나면 알려 줘요',
  'OptimizeSetting.flipMode.title': '뒤집어서 집중',
  'OptimizeSetting.flipMode.desc': '휴대폰을 엎어 놓으면 시작돼요',
  'OptimizeSetting.iosWhiteListMode.title': '잠깐 외출',
  'OptimizeSetting.iosWhiteListMode.desc': '잠시 앱을 떠날 수 있어요',
  'OptimizeSetting.moreSpace.title': '저장 공간',
  'OptimizeSetting.moreSpace.desc': '휴대폰에 빈 공간을 남겨 두세요',
  'OptimizeSetting.rebootDevice.title': '다시 시작',
  'OptimizeSetting.rebootDevice.desc': '가끔 껐다 켜면 좋아요',
  'OptimizeSetting.packageUsage.title': '사용 정보 접근',
  'OptimizeSetting.packageUsage.desc': '엄격 모드가 열린 앱을 확인해요',
  'OptimizeSetting.popupWindow.title': '떠 있는 창',
  'OptimizeSetting.popupWindow.desc': '앱을 떠나면 다시 불러 줘요',
  'OptimizeSetting.batteryOptimize.title': '배터리 절약',
  'OptimizeSetting.batteryOptimize.desc': 'Quillmoor는 꺼 주세요',
  'OptimizeSetting.notificationUse.title': '알림 접근',
  'OptimizeSetting.notificationUse.desc': '흐르는 시간을 보여 줘요',
  'OptimizeSetting.recentTask.title': '최근 앱',
  'OptimizeSetting.recentTask.desc': '최근 앱 목록에서 Quillmoor를 잠가 주세요',
  'OptimizeSetting.allowInBackground.title': '백그라운드 사용',
  'OptimizeSetting.allowInBackground.desc': 'Quillmoor가 백그라운드에서 돌게 해 주세요',
  'OptimizeSetting.cleanWhiteList.title': '정리 앱',
  'OptimizeSetting.cleanWhiteList.desc': '정리 앱이 Quillmoor를 닫지 않게 해 주세요',
  'OptimizeSetting.savePowerWhiteList.title': '절전 예외 목록',
  'OptimizeSetting.savePowerWhiteList.desc': '허용 앱에 Quillmoor를 넣어 주세요',
  'OptimizeSetting.goBtn1.desc': '설정',
  'OptimizeSetting.goBtn2.desc': '보기',

  'Optimize.iosWhiteListMode.title': '잠깐 외출',
  'Optimize.iosWhiteListMode.desc': '중요한 일로 휴대폰이 필요하다면 시작하기 전에 잠깐 외출을 켜 주세요.',
  'Optimize.moreSpace.title': '저장 공간',
  'Optimize.moreSpace.desc': '휴대폰이 가득 차면 앱이 저절로 닫혀요. 쓰지 않는 것은 지워 주세요.',
  'Optimize.rebootDevice.title': '다시 시작',
  'Optimize.rebootDevice.desc': '휴대폰을 껐다 켜 보세요. 의외로 잘 들어요.',
  'Optimize.recentTask.title': '최근 앱',
  'Optimize.recentTask.desc': '최근 앱 목록에서 Quillmoor를 길게 눌러 잠가 주세요. 그러면 휴대폰이 닫지 않아요.',
  'Optimize.allowInBackground.title': '백그라운드 사용',
  'Optimize.allowInBackground.desc': '휴대폰에서 Quillmoor 설정을 열고 백그라운드 사용을 허용해 주세요.',
  'Optimize.allowInBackground.btnDesc': '설정',
  'Optimize.cleanWhiteList.title': '정리 앱',
  'Optimize.cleanWhiteList.desc': '정리 앱을 쓴다면 닫지 않을 앱에 Quillmoor를 넣어 주세요.',
  'Optimize.savePowerWhiteList.title': '절전',
  'Optimize.savePowerWhiteList.desc': '배터리 설정을 열고 항상 실행할 앱에 Quillmoor를 넣어 주세요.',
};
