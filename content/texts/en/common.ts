/** Words that many screens share: buttons, units, start-up, menu. */
export default {
  'Btn.save': 'Save',
  'Btn.turnOn': 'Turn On',
  'Btn.cancel': 'Cancel',
  'Btn.ok': 'OK',
  'Btn.select': 'Select',
  'Btn.confirm': 'Confirm',
  'Btn.quit': 'Quit',
  'Btn.share': 'Share',
  'Btn.skip': 'Skip',

  'Common.label.new': 'New',
  'Common.label.all': 'All',

  'CommonPage.default_title': 'Notice',

  'Tip.copied': 'ID copied',
  'Tip.copyByHand': 'Your browser did not copy it. Copy the ID from here:',

  'Unit.second': 'sec',
  'Unit.seconds': 'secs',
  'Unit.min': 'min',
  'Unit.mins': 'mins',
  'Unit.hour': 'hr',
  'Unit.hours': 'hrs',
  'Unit.day': 'day',
  'Unit.days': 'days',
  'Unit.sec.abbr': 'S',
  'Unit.min.abbr': 'M',
  'Unit.hour.abbr': 'H',
  'Unit.day.abbr': 'D',
  'Unit.sec.lower.abbr': 's',
  'Unit.min.lower.abbr': 'm',
  'Unit.hour.lower.abbr': 'h',
  'Unit.time': 'time',
  'Unit.times': 'times',
  'Unit.campaign.day': 'Day',
  'Unit.campaign.days': 'Days',

  'Quality.name.1': 'White',
  'Quality.name.2': 'Green',
  'Quality.name.3': 'Blue',
  'Quality.name.4': 'Purple',
  'Quality.name.5': 'Gold',
  'Quality.name.6': 'Red',
  'Quality.filter.all': 'All qualities',

  'ClaimRewardView.title': 'Rewards',
  'ClaimRewardView.desc': 'Received the following rewards',

  'Function.tip.notOpen': 'Feature locked, please check back later',

  'FunctionNotOpen.tip': 'This feature is not open yet',

  'Edit.tip.haveKeyWord': 'There are inappropriate words, please re-enter',

  'Exit.confirm.title': 'Exit',
  'Exit.confirm.desc': 'Are you sure you want to exit the game?',

  'ExitGame.check.title': 'Leave Quillmoor?',
  'ExitGame.check.desc': 'Your people will carry on without you. See you soon!',
  'ExitGame.check.yes': 'Leave',
  'ExitGame.check.no': 'Stay',

  'HotUpdate.desc.retry': 'Update failed, please try again',
  'HotUpdate.desc.updating': 'Updating…',

  'OpeningPage.desc.1':
    'Every minute you <color=#bbf778><outline color=#2c514f width=2>focus</outline></color> is a minute your people build.',
  'OpeningPage.desc.2':
    'Put the phone down, and a small camp grows into a <color=#bbf778><outline color=#2c514f width=2>civilization</outline></color>.',
  'OpeningPage.desc.3': 'They are waiting for you. Shall we begin?',

  'PrivacyPopup.title': '用户隐私政策',
  'PrivacyPopup.desc':
    '根据国家有关隐私保护的规定，您需要同意并接受用户隐私政策后，才能使用本应用的服务。请您仔细阅读并充分理解<on click="privacy"><u>《用户协议》和《隐私政策》</u></on>。',
  'PrivacyPopup.btn.confirm': '同意并继续',
  'PrivacyPopup.btn.reject': '不同意',

  'VideoAd.title': 'A Quiet Moment',
  'VideoAd.tips.notReady': 'The advertisement is not ready yet, please try again later.',

  'BottomMenu.name.main': 'Town',
  'BottomMenu.name.focus': 'Focus',
  'BottomMenu.name.cardPack': 'Cards',
  'BottomMenu.name.bag': 'Storage',
  'BottomMenu.name.record': 'Records',
  'BottomMenu.name.locked': 'Locked',
  'BottomMenu.name.book': 'Collection',
  'BottomMenu.name.fastForward': '',
  'BottomMenu.name.milestone': 'Culture',
  'BottomMenu.name.shop': 'Shop',
  'BottomMenu.name.sync': 'Sync',
  'BottomMenu.name.trainingPlan': 'Challenge',

  'AnnouncementPage.title': 'Notice',

  'UploadLog.title': 'Send Log',
  'UploadLog.desc': 'Something not working? Send us the log and we will look into it.',
  'UploadLog.btnDesc': 'Send',

  'Log.sendSuccess.tip': 'Log sent, thank you',
  'Log.view.title': 'Log',

  'SharePage.bottomGameName.desc': 'Quillmoor',
};
