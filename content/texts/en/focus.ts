/** Focus sessions: choosing, running, pausing, finishing. */
export default {
  'Focus.tag.name.default.0': 'Not set',
  'Focus.tag.name.default.1': 'Work',
  'Focus.tag.name.default.2': 'Study',
  'Focus.tag.name.default.3': 'Sport',
  'Focus.tag.name.default.4': 'Meditation',
  'Focus.tag.name.default.5': 'Social',
  'Focus.tag.name.default.6': 'Leisure',
  'Focus.tag.name.default.7': 'Rest',
  'Focus.tag.name.default.8': 'Other',
  'Focus.tag.name.empty': 'Tag name',

  'TagManagerPage.chooseTag.title': 'Choose a Tag',
  'TagManagerPage.title': 'Tags',
  'TagManagerPage.title.editMode': 'Edit Tags',
  'TagManagerPage.addTagBtn.desc': 'Add Tag',
  'TagManagerPage.tagCountReachMax.tips': 'You have reached the highest number of tags',

  'EditTagPage.title': 'Edit Tag',

  'TagDeletePopup.title': 'Delete Tag',
  'TagDeletePopup.desc': 'Delete this tag? Your focus time stays in your records, as “Not set”.',

  'TrainingPage.start': 'Start',
  'TrainingPage.congratulation': 'Well done!',
  'TrainingPage.insistedDesc': 'You stayed focused for',
  'TrainingPage.tips.1': 'Put the phone down. Your people will take care of the rest.',
  'TrainingPage.notifyView.title': 'Reminder',
  'TrainingPage.notifyView.notifyType1': 'None',
  'TrainingPage.notifyView.notifyType2': 'Ringtone',
  'TrainingPage.notifyView.notifyType3': 'Vibration',
  'TrainingPage.notifyView.notifyType4': 'Ring & Vibrate',
  'TrainingPage.whiteList.title.android': 'Whitelist',
  'TrainingPage.whiteList.title.ios': 'Allowed Breaks',
  'TrainingPage.whiteList.title.android.off': 'Whitelist: Off',
  'TrainingPage.whiteList.title.android.on': 'Whitelist: On',
  'TrainingPage.whiteList.title.ios.off': 'Allowed Breaks: Off',
  'TrainingPage.whiteList.title.ios.on': 'Allowed Breaks: On',
  'TrainingPage.singleMode_title': 'Countdown',
  'TrainingPage.tomatoMode_title': 'Pomodoro',
  'TrainingPage.timingMode.title': 'Stopwatch',
  'TrainingPage.allTimer.allMode.quit.title': 'End this session?',
  'TrainingPage.allTimer.allMode.quit.noPause.desc': 'If you end now, this session brings no more rewards.',
  'TrainingPage.allTimer.allMode.quit.desc': 'You can also pause for a moment and resume later.',
  'TrainingPage.allTimer.allMode.pomodoro.rest.quit.desc':
    'End the Pomodoro here? The rounds you finished still count.',
  'TrainingPage.allTimer.strictMode.pause.desc': 'Strict mode knows no pause',
  'TrainingPage.allTimer.allMode.quit.nofivemins.desc': 'Sessions under {leastMinutes} minutes don’t count',
  'TrainingPage.tip.ongoing': 'Put the phone down and enjoy the quiet',
  'TrainingPage.tip.ongoing.screen': 'Leave the screen on and enjoy the quiet',
  'TrainingPage.tip.ongoing.screen.dark': 'The screen must not go dark: touch it now and then',

  'TomatoFocus.loopTimes.tip': 'Rounds',
  'TomatoFocus.inFocus.loopTimes.tip': 'Round in progress',
  'TomatoFocus.rest.loopTimes.tip': 'Rounds finished',

  'TrainFailedPage.title': 'Session Ended Early',
  'TrainFailedPage.desc':
    'You were away for a little too long. That happens! If you focused for {leastMinutes} minutes or more, it still counts.',
  'TrainFailedPage.desc.browser':
    'You were away for a little too long, or the screen went dark. That happens! If you focused for {leastMinutes} minutes or more, it still counts.',
  'TrainFailedPage.rest.desc': 'The break ran out before the next round began',
  'TrainFailedPage.remind_time': 'Time left: {0} min {1} sec',
  'TrainFailedPage.elpased_time': 'Time focused: {0} min {1} sec',
  'TrainFailedPage.kept': 'Yours to keep: {0}',
  'TrainFailedPage.adBtnDesc.desc': 'Watch & Resume',
  'TrainFailedPage.whyFailBtn.desc': 'Why did it end?',

  'TrainTomato.fail.desc': 'The Pomodoro ended early',
  'TrainTomato.rule.title': 'How Pomodoro Works',
  'TrainTomato.restSlider.title': 'Break',
  'TrainTomato.timesSlider.title': 'Rounds',
  'TrainTomato.rule.desc.android':
    '1. Focus until the countdown ends.\n2. Take a short break.\n3. Start the next round yourself when the break is over.\n4. In strict mode, leaving the app for long ends the session.',
  'TrainTomato.rule.desc.ios':
    '1. Focus until the countdown ends.\n2. Take a short break.\n3. Start the next round yourself when the break is over.\n4. In strict mode, other apps stay closed while you focus.',

  'TrainTomatoSuccess.stage.desc': 'Take a break of {0} min, then start the next round',
  'TrainTomatoSuccess.stage.strict.desc':
    'Take a break of {0} min. Then start the next round within {1} min, or the session ends.',

  'TrainTiming.rule.title': 'How the Stopwatch Works',
  'TrainTiming.rule.desc.android':
    '1. The stopwatch runs until you stop it, for {stopwatchHours} hours at most.\n2. {leastMinutes} minutes or more bring rewards.\n3. In strict mode, leaving the app for long ends the session.',
  'TrainTiming.rule.desc.ios':
    '1. The stopwatch runs until you stop it, for {stopwatchHours} hours at most.\n2. {leastMinutes} minutes or more bring rewards.\n3. In strict mode, other apps stay closed while you focus.',
  'TrainTiming.inFocus.desc': 'Time focused',

  'training.rule.title': 'How the Countdown Works',
  'training.rule.desc':
    '1. Choose a time and start.\n2. Put the phone down until the countdown ends.\n3. In strict mode, leaving the app for long ends the session.',
  'training.rule.desc.ios':
    '1. Choose a time and start.\n2. Put the phone down until the countdown ends.\n3. In strict mode, other apps stay closed while you focus.',

  'tips.returnFromOtherApp': 'Welcome back! Stay with your focus',

  'FocusPage.btn.home': 'Town',

  'FocusPrepareView.title.reward': 'Rewards',
  'FocusPrepareView.whiteListNeedHardMode.tip': 'The whitelist works in strict mode only',
  'FocusPrepareView.desc.stopwatch':
    'Counts up to {stopwatchHours} hours.\nThe first {stopwatchRewardHours} bring rewards',
  'FocusPrepareView.tip.hardModeUnlock':
    "Turn on <img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> strict mode to earn this reward",
  'FocusPrepareView.tip.hardModeUnlockWhitelist':
    "Turn on <img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> strict mode to use the whitelist",
  'FocusPrepareView.tip.landClaimTimeReward': 'for your town',
  'FocusPrepareView.tip.everyMinute': 'Every minute counts for your town',
  'FocusPrepareView.tip.tutorial': 'First: {0}. Focus sessions open soon',
  'FocusPrepareView.tip.later': 'Opens after your first focus sessions',

  'FocusSettingView.mainTitle.countdown': 'Countdown',
  'FocusSettingView.mainTitle.pomotoro': 'Pomodoro',
  'FocusSettingView.title.relax': 'Break',
  'FocusSettingView.title.loopTimes': 'Rounds',

  'FocusOnGoingView.desc.longPress': 'Hold to end',
  'FocusOnGoingView.btn.continue': 'Resume',
  'FocusOnGoingView.btn.quitRest': 'End',
  'FocusOnGoingView.btn.startNext': 'Next Round',
  'FocusOnGoingView.tip.paused': 'Paused. Resume whenever you are ready',
  'FocusOnGoingView.tip.full': 'A stopwatch counts {stopwatchHours} hours at most. Time to finish!',
  'FocusOnGoingView.tip.offline': 'No connection. Your time is safe and will count as soon as you are back online',
  'FocusOnGoingView.tip.failed': 'You were away for a little too long. What you reached is safe',
  'FocusOnGoingView.tip.restOver': 'The break is over. Time for the next round!',
  'FocusOnGoingView.quitFocusPopup.title': 'End Session',
  'FocusOnGoingView.quitFocusPopup.desc': 'Shall we finish this focus session here?',
  'FocusOnGoingView.quitTomatoRestPopup.title': 'End Pomodoro',
  'FocusOnGoingView.quitTomatoRestPopup.desc': 'End the Pomodoro here? The rounds you have finished count.',
  'FocusOnGoingView.whitelist.needHardMode.tip': 'The whitelist works in strict mode only',
  'FocusOnGoingView.whitelist.notEnabled.tip': 'The whitelist can only be turned on before a session',
  'FocusOnGoingView.whitelist.alreadyOpen.android.tip': 'The whitelist is on for this session',

  'FocusQuitAlert.btn.pause': 'Pause',
  'FocusQuitAlert.btn.finish': 'Finish',

  'FocusQuitAlertPage.title': 'Need a Moment?',
  'FocusQuitAlertPage.title.stopwatch': 'Done for Now?',
  'FocusQuitAlertPage.desc':
    'Sessions under {leastMinutes} minutes don’t count. You can also pause and resume in a moment.',
  'FocusQuitAlertPage.desc.hasRewards':
    'You will keep the rewards for the time you focused. You can also pause and resume in a moment.',

  'FocusSuccessPage.title.reward': 'Rewards',
  'FocusSuccessPage.desc.reward': 'Your people were busy while you focused',

  'FocusFastForwardPage.title': 'Fast-Forward',
  'FocusFastForwardPage.topDesc': 'Let the days pass in your town',
  'FocusFastForwardPage.label.idleTime': 'Days waiting',
  'FocusFastForwardPage.label.noShowAgain': 'Do not show again',
  'FocusFastForwardPage.btn.fastForward': 'Go',
  'FocusFastForwardPage.label.current': 'Today',
  'FocusFastForwardPage.label.target': 'Then',
  'FocusFastForwardPage.desc': 'Days you can skip',
  'FocusFastForwardPage.tip.jumpDays': 'Days to skip: {0}',
  'FocusFastForwardPage.label.skipAnim': 'Skip the animation',

  'FocusFastForwardResult.title': 'Time Has Passed',
  'FocusFastForwardResult.desc': 'Days gone by: {0}. Here is what your people made:',

  'FocusSyncPage.desc': 'Connect your Dunmoral account, and the time you focus there will count here too.',
  'FocusSyncPage.desc.connected': 'Connected. The time you focus in Dunmoral counts here too.',
  'FocusSyncPage.btn.connect': 'Connect',
  'FocusSyncPage.btn.disconnect': 'Disconnect',
};
