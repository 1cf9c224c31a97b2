/** What surrounds a focus session: strict mode, whitelist, reminders, permissions of the phone. */
export default {
  'FocusHardMode.mainTitle': '严格模式',
  'FocusHardMode.desc.android':
    '严格模式帮你远离手机。\n\n离开应用超过{awaySeconds}秒，专注就会结束。\n\n作为回报，你会得到额外奖励。',
  'FocusHardMode.whitelist.desc': '白名单里的应用可以使用。',
  'FocusHardMode.screen.desc': '在浏览器里，黑屏也算离开。我们会让屏幕保持常亮，请不要锁屏。',
  'FocusHardMode.screen.dark.desc': '在浏览器里，黑屏也算离开，而这里无法让屏幕保持常亮。请先把设备设为不自动息屏。',
  'FocusHardMode.desc.ios':
    '严格模式帮你远离手机。\n\n专注时，除白名单外的应用都会保持关闭。\n\n作为回报，你会得到额外奖励。',
  'FocusHardMode.pomodoro.desc.android':
    '严格模式帮你远离手机。\n\n专注时离开应用超过{awaySeconds}秒，专注就会结束。休息时你可以自由安排，休息结束后请在{0}分钟内开始下一轮。\n\n作为回报，你会得到额外奖励。',
  'FocusHardMode.pomodoro.desc.ios':
    '严格模式帮你远离手机。\n\n专注时，其他应用会保持关闭。休息时你可以自由安排，休息结束后请在{0}分钟内开始下一轮。\n\n作为回报，你会得到额外奖励。',

  'WhiteListPage.mainView.title.android': '白名单',
  'WhiteListPage.mainView.title.ios': '允许离开',
  'WhiteListPage.whiteListView.title': '允许的应用',
  'WhiteListPage.whiteListUseTimes.desc': '今日已用：{0} / {1}',
  'WhiteListPage.rulesRichText.desc.android':
    '严格模式下，白名单里的应用照常可用：查地图、翻词典、接电话。\n\n请在专注开始前选好。白名单每天可以使用{whitelistUses}次。',
  'WhiteListPage.rulesRichText.desc.ios':
    '开启“允许离开”后，严格模式下也可以暂时离开应用，专注不会结束。\n\n请在专注开始前开启。每天可以使用{whitelistUses}次。',
  'WhiteListPage.rulesRichText.desc.ios16':
    '严格模式下，白名单里的应用照常可用：查地图、翻词典、接电话。\n\n请在专注开始前选好。白名单每天可以使用{whitelistUses}次。',

  'WhiteListSmallView.alreadyOpen.ios.tip': '这次专注已开启“允许离开”',

  'WhiteList.useTimesReachMax.tip': '今天的白名单次数已用完',

  'FocusWhiteListChoosePage.bottomTitle': '已选应用：{0} / {1}',

  'IosWhiteListPopup.title': '白名单',
  'IosWhiteListPopup.desc': '选择专注时可以使用的应用。',
  'IosWhiteListPopup.addBtn.desc': '添加应用',
  'IosWhiteListPopup.editBtn.desc': '编辑应用',

  'iosScreenTime.selectApp.headerText': '选择可以使用的应用',
  'iosScreenTime.selectApp.footerText': '',
  'iosScreenTime.notAuth.tip': '允许访问“屏幕使用时间”，才能使用严格模式',

  'TrainNotifyView.bell.tip': '调高音量，才能听到铃声',
  'TrainNotifyView.save.fail.tips': '提醒方式修改失败',

  'train.requestNotify.title': '提醒',
  'train.requestNotify.desc': '专注或休息结束时，要提醒你吗？',
  'train.requestNotify.cancel': '以后再说',
  'train.requestNotify.sure': '允许',
  'train.denyNotify.title': '不要提醒？',
  'train.denyNotify.desc': '没有提醒，可能会错过休息结束的时刻。你随时可以在手机设置里更改。',
  'train.denyNotify.notShowAgain': '不再询问',
  'train.denyNotify.sure': '允许',
  'train.requestSchedule.title': '准时提醒',
  'train.requestSchedule.desc': '请允许使用闹钟，这样提醒才能分秒不差。',
  'train.requestSchedule.cancel': '以后再说',
  'train.requestSchedule.sure': '去设置',

  'FlipModePage.title': '翻转手机',
  'FlipModePage.desc': '正面朝下放着就好。这样比锁屏更省电，我们也更能确定你在专注。',
  'FlipModePage.notShowAgain.desc': '不再显示',
  'FlipModePage.confirmBtn.desc': '知道了',

  'OptimizeSettingPage.topTitle': '手机设置',
  'OptimizeSettingPage.topTitle.questAuth': '权限',
  'OptimizeSettingPage.queryAuth.desc': '严格模式需要这些权限才能正常运作。',
  'OptimizeSettingPage.whyFail.desc': '有些手机为了省电会关闭应用。这些设置能保护你的专注。',
  'OptimizeSettingPage.whyFail.desc.ios': '这些设置能保护你的专注。',

  'OptimizeSetting.notification.title': '通知',
  'OptimizeSetting.notification.desc': '专注结束时告诉你',
  'OptimizeSetting.flipMode.title': '翻转专注',
  'OptimizeSetting.flipMode.desc': '手机正面朝下就开始',
  'OptimizeSetting.iosWhiteListMode.title': '允许离开',
  'OptimizeSetting.iosWhiteListMode.desc': '可以暂时离开应用',
  'OptimizeSetting.moreSpace.title': '释放空间',
  'OptimizeSetting.moreSpace.desc': '给手机留些可用空间',
  'OptimizeSetting.rebootDevice.title': '重启手机',
  'OptimizeSetting.rebootDevice.desc': '偶尔重启一下很有用',
  'OptimizeSetting.packageUsage.title': '使用情况访问权限',
  'OptimizeSetting.packageUsage.desc': '让严格模式知道正在用哪个应用',
  'OptimizeSetting.popupWindow.title': '悬浮窗',
  'OptimizeSetting.popupWindow.desc': '你离开时喊你回来',
  'OptimizeSetting.batteryOptimize.title': '电池优化',
  'OptimizeSetting.batteryOptimize.desc': '为Quillmoor关闭此项',
  'OptimizeSetting.notificationUse.title': '通知使用权',
  'OptimizeSetting.notificationUse.desc': '显示正在走的时间',
  'OptimizeSetting.recentTask.title': '最近任务',
  'OptimizeSetting.recentTask.desc': '在最近任务里锁定Quillmoor',
  'OptimizeSetting.allowInBackground.title': '后台运行',
  'OptimizeSetting.allowInBackground.desc': '允许Quillmoor在后台运行',
  'OptimizeSetting.cleanWhiteList.title': '清理类应用',
  'OptimizeSetting.cleanWhiteList.desc': '让清理应用放过Quillmoor',
  'OptimizeSetting.savePowerWhiteList.title': '省电白名单',
  'OptimizeSetting.savePowerWhiteList.desc': '把Quillmoor加入允许的应用',
  'OptimizeSetting.goBtn1.desc': '设置',
  'OptimizeSetting.goBtn2.desc': '查看',

  'Optimize.iosWhiteListMode.title': '允许离开',
  'Optimize.iosWhiteListMode.desc': '如果有要紧事需要用手机，请在专注前开启“允许离开”。',
  'Optimize.moreSpace.title': '释放空间',
  'Optimize.moreSpace.desc': '存储空间满了，手机会自动关闭应用。删掉不再需要的东西吧。',
  'Optimize.rebootDevice.title': '重启手机',
  'Optimize.rebootDevice.desc': '把手机关掉再打开，常常很管用。',
  'Optimize.recentTask.title': '最近任务',
  'Optimize.recentTask.desc': '打开最近任务列表，长按Quillmoor并选择锁定，手机就不会关掉它了。',
  'Optimize.allowInBackground.title': '后台运行',
  'Optimize.allowInBackground.desc': '在手机上打开Quillmoor的应用设置，允许它在后台运行。',
  'Optimize.allowInBackground.btnDesc': '去设置',
  'Optimize.cleanWhiteList.title': '清理类应用',
  'Optimize.cleanWhiteList.desc': '如果你在用清理应用，请把Quillmoor加入它的保护名单。',
  'Optimize.savePowerWhiteList.title': '省电设置',
  'Optimize.savePowerWhiteList.desc': '打开电池设置，把Quillmoor加入始终允许运行的应用。',
};
