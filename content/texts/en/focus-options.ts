/** What surrounds a focus session: strict mode, whitelist, reminders, permissions of the phone. */
export default {
  'FocusHardMode.mainTitle': 'Strict Mode',
  'FocusHardMode.desc.android':
    'Strict mode helps you to stay away from your phone.\n\nLeave the app for more than {awaySeconds} seconds, and the session ends.\n\nYou earn extra rewards in return.',
  'FocusHardMode.whitelist.desc': 'Apps on your whitelist are allowed.',
  'FocusHardMode.screen.desc':
    'In a browser, a dark screen counts as leaving. We keep it on for you; just don’t lock it.',
  'FocusHardMode.screen.dark.desc':
    'In a browser, a dark screen counts as leaving, and here we can’t keep it on. Set your device to leave it on first.',
  'FocusHardMode.desc.ios':
    'Strict mode helps you to stay away from your phone.\n\nOther apps stay closed while you focus, except those on your whitelist.\n\nYou earn extra rewards in return.',
  'FocusHardMode.pomodoro.desc.android':
    'Strict mode helps you to stay away from your phone.\n\nLeave the app for more than {awaySeconds} seconds while you focus, and the session ends. In a break you are free. Start the next round within {0} min after it.\n\nYou earn extra rewards in return.',
  'FocusHardMode.pomodoro.desc.ios':
    'Strict mode helps you to stay away from your phone.\n\nOther apps stay closed while you focus. In a break you are free. Start the next round within {0} min after it.\n\nYou earn extra rewards in return.',

  'WhiteListPage.mainView.title.android': 'Whitelist',
  'WhiteListPage.mainView.title.ios': 'Allowed Breaks',
  'WhiteListPage.whiteListView.title': 'Allowed Apps',
  'WhiteListPage.whiteListUseTimes.desc': 'Used today: {0} / {1}',
  'WhiteListPage.rulesRichText.desc.android':
    'Apps on your whitelist stay open to you in strict mode: a map, a dictionary, a call.\n\nChoose them before you start. The whitelist can be used {whitelistUses} times a day.',
  'WhiteListPage.rulesRichText.desc.ios':
    'With allowed breaks, you may leave the app in strict mode without ending the session.\n\nTurn them on before you start. They can be used {whitelistUses} times a day.',
  'WhiteListPage.rulesRichText.desc.ios16':
    'Apps on your whitelist stay open to you in strict mode: a map, a dictionary, a call.\n\nChoose them before you start. The whitelist can be used {whitelistUses} times a day.',

  'WhiteListSmallView.alreadyOpen.ios.tip': 'Allowed breaks are on for this session',

  'WhiteList.useTimesReachMax.tip': 'You have used the whitelist as often as possible today',

  'FocusWhiteListChoosePage.bottomTitle': 'Chosen apps: {0} / {1}',

  'IosWhiteListPopup.title': 'Whitelist',
  'IosWhiteListPopup.desc': 'Choose the apps that may stay open while you focus.',
  'IosWhiteListPopup.addBtn.desc': 'Add Apps',
  'IosWhiteListPopup.editBtn.desc': 'Edit Apps',

  'iosScreenTime.selectApp.headerText': 'Choose the apps that may stay open',
  'iosScreenTime.selectApp.footerText': '',
  'iosScreenTime.notAuth.tip': 'Allow Screen Time access to use strict mode',

  'TrainNotifyView.bell.tip': 'Turn up the volume to hear the ringtone',
  'TrainNotifyView.save.fail.tips': 'The reminder could not be changed',

  'train.requestNotify.title': 'Reminders',
  'train.requestNotify.desc': 'May we tell you when a session or a break is over?',
  'train.requestNotify.cancel': 'Not Now',
  'train.requestNotify.sure': 'Allow',
  'train.denyNotify.title': 'No Reminders?',
  'train.denyNotify.desc':
    'Without them you may miss the end of a break. You can change this in the settings of your phone at any time.',
  'train.denyNotify.notShowAgain': 'Don’t Ask',
  'train.denyNotify.sure': 'Allow',
  'train.requestSchedule.title': 'Reminders on Time',
  'train.requestSchedule.desc': 'Please allow alarms, so that a reminder comes at the right second.',
  'train.requestSchedule.cancel': 'Not Now',
  'train.requestSchedule.sure': 'Settings',

  'FlipModePage.title': 'Turn the Phone Over',
  'FlipModePage.desc':
    'Face down is fine. Your phone then uses less battery than when it is locked, and we notice more surely that you are focusing.',
  'FlipModePage.notShowAgain.desc': 'Do not show again',
  'FlipModePage.confirmBtn.desc': 'Got It',

  'OptimizeSettingPage.topTitle': 'Phone Settings',
  'OptimizeSettingPage.topTitle.questAuth': 'Permissions',
  'OptimizeSettingPage.queryAuth.desc': 'Strict mode needs these permissions to work well.',
  'OptimizeSettingPage.whyFail.desc': 'Some phones close apps to save power. These settings keep your session safe.',
  'OptimizeSettingPage.whyFail.desc.ios': 'These settings keep your session safe.',

  'OptimizeSetting.notification.title': 'Notifications',
  'OptimizeSetting.notification.desc': 'Tells you when a session ends',
  'OptimizeSetting.flipMode.title': 'Turn over to focus',
  'OptimizeSetting.flipMode.desc': 'Begins when the phone lies face down',
  'OptimizeSetting.iosWhiteListMode.title': 'Allowed breaks',
  'OptimizeSetting.iosWhiteListMode.desc': 'Lets you leave the app for a moment',
  'OptimizeSetting.moreSpace.title': 'Free storage',
  'OptimizeSetting.moreSpace.desc': 'Keep some space free on your phone',
  'OptimizeSetting.rebootDevice.title': 'Restart',
  'OptimizeSetting.rebootDevice.desc': 'A restart now and then helps',
  'OptimizeSetting.packageUsage.title': 'Usage access',
  'OptimizeSetting.packageUsage.desc': 'Lets strict mode see which app is open',
  'OptimizeSetting.popupWindow.title': 'Floating window',
  'OptimizeSetting.popupWindow.desc': 'Calls you back when you leave',
  'OptimizeSetting.batteryOptimize.title': 'Battery saving',
  'OptimizeSetting.batteryOptimize.desc': 'Turn it off for Quillmoor',
  'OptimizeSetting.notificationUse.title': 'Notification access',
  'OptimizeSetting.notificationUse.desc': 'Shows the running time',
  'OptimizeSetting.recentTask.title': 'Recent apps',
  'OptimizeSetting.recentTask.desc': 'Lock Quillmoor in the list of recent apps',
  'OptimizeSetting.allowInBackground.title': 'Background use',
  'OptimizeSetting.allowInBackground.desc': 'Allow Quillmoor to run in the background',
  'OptimizeSetting.cleanWhiteList.title': 'Cleaner apps',
  'OptimizeSetting.cleanWhiteList.desc': 'Tell your cleaner app to spare Quillmoor',
  'OptimizeSetting.savePowerWhiteList.title': 'Power saving list',
  'OptimizeSetting.savePowerWhiteList.desc': 'Add Quillmoor to the allowed apps',
  'OptimizeSetting.goBtn1.desc': 'Set',
  'OptimizeSetting.goBtn2.desc': 'View',

  'Optimize.iosWhiteListMode.title': 'Allowed Breaks',
  'Optimize.iosWhiteListMode.desc':
    'Turn on allowed breaks before a session if you need your phone for something important.',
  'Optimize.moreSpace.title': 'Free Storage',
  'Optimize.moreSpace.desc': 'A full phone closes apps by itself. Delete what you no longer need.',
  'Optimize.rebootDevice.title': 'Restart',
  'Optimize.rebootDevice.desc': 'Turn your phone off and on again. It often helps.',
  'Optimize.recentTask.title': 'Recent Apps',
  'Optimize.recentTask.desc':
    'Open the list of recent apps, hold Quillmoor and choose the lock. Your phone will then leave it open.',
  'Optimize.allowInBackground.title': 'Background Use',
  'Optimize.allowInBackground.desc':
    'Open the settings of Quillmoor on your phone and allow it to run in the background.',
  'Optimize.allowInBackground.btnDesc': 'Settings',
  'Optimize.cleanWhiteList.title': 'Cleaner Apps',
  'Optimize.cleanWhiteList.desc': 'If you use a cleaner app, add Quillmoor to the apps that it must not close.',
  'Optimize.savePowerWhiteList.title': 'Power Saving',
  'Optimize.savePowerWhiteList.desc': 'Open the battery settings and add Quillmoor to the apps that may always run.',
};
