/** Focus sessions: choosing, running, pausing, finishing. */
export default {
  'Focus.tag.name.default.0': '未設定',
  'Focus.tag.name.default.1': '仕事',
  'Focus.tag.name.default.2': '勉強',
  'Focus.tag.name.default.3': '運動',
  'Focus.tag.name.default.4': '瞑想',
  'Focus.tag.name.default.5': '交流',
  'Focus.tag.name.default.6': '趣味',
  'Focus.tag.name.default.7': '休息',
  'Focus.tag.name.default.8': 'その他',
  'Focus.tag.name.empty': 'タグの名前',

  'TagManagerPage.chooseTag.title': 'タグを選ぶ',
  'TagManagerPage.title': 'タグ',
  'TagManagerPage.title.editMode': 'タグを編集',
  'TagManagerPage.addTagBtn.desc': 'タグを追加',
  'TagManagerPage.tagCountReachMax.tips': 'タグはこれ以上増やせません',

  'EditTagPage.title': 'タグを編集',

  'TagDeletePopup.title': 'タグを削除',
  'TagDeletePopup.desc': 'このタグを削除しますか？集中した時間は「未設定」として記録に残ります。',

  'TrainingPage.start': 'スタート',
  'TrainingPage.congratulation': 'おつかれさまでした！',
  'TrainingPage.insistedDesc': '集中した時間',
  'TrainingPage.tips.1': 'スマホを置きましょう。あとはみんなにおまかせを。',
  'TrainingPage.notifyView.title': 'お知らせ方法',
  'TrainingPage.notifyView.notifyType1': 'なし',
  'TrainingPage.notifyView.notifyType2': '着信音',
  'TrainingPage.notifyView.notifyType3': 'バイブ',
  'TrainingPage.notifyView.notifyType4': '着信音とバイブ',
  'TrainingPage.whiteList.title.android': '許可リスト',
  'TrainingPage.whiteList.title.ios': '一時離脱',
  'TrainingPage.whiteList.title.android.off': '許可リスト：オフ',
  'TrainingPage.whiteList.title.android.on': '許可リスト：オン',
  'TrainingPage.whiteList.title.ios.off': '一時離脱：オフ',
  'TrainingPage.whiteList.title.ios.on': '一時離脱：オン',
  'TrainingPage.singleMode_title': 'カウントダウン',
  'TrainingPage.tomatoMode_title': 'ポモドーロ',
  'TrainingPage.timingMode.title': 'ストップウォッチ',
  'TrainingPage.allTimer.allMode.quit.title': '集中を終えますか？',
  'TrainingPage.allTimer.allMode.quit.noPause.desc': 'ここで終えると、この集中ではもう報酬が増えません。',
  'TrainingPage.allTimer.allMode.quit.desc': 'ひと休みして、あとで続けることもできます。',
  'TrainingPage.allTimer.allMode.pomodoro.rest.quit.desc':
    'ポモドーロをここで終えますか？終わったセットはちゃんと残ります。',
  'TrainingPage.allTimer.strictMode.pause.desc': '厳格モードでは一時停止できません',
  'TrainingPage.allTimer.allMode.quit.nofivemins.desc': '{leastMinutes}分未満の集中は記録されません',
  'TrainingPage.tip.ongoing': 'スマホを置いて、静かな時間をどうぞ',
  'TrainingPage.tip.ongoing.screen': '画面はつけたまま、静かな時間をどうぞ',
  'TrainingPage.tip.ongoing.screen.dark': '画面が消えないように、ときどき触れてください',

  'TomatoFocus.loopTimes.tip': 'セット数',
  'TomatoFocus.inFocus.loopTimes.tip': '今のセット',
  'TomatoFocus.rest.loopTimes.tip': '終わったセット',

  'TrainFailedPage.title': '集中が途中で終わりました',
  'TrainFailedPage.desc':
    '離れている時間が少し長かったようです。そんな日もあります。{leastMinutes}分以上の集中は、ちゃんと記録されます。',
  'TrainFailedPage.desc.browser':
    '離れている時間が少し長かったか、画面が消えたようです。そんな日もあります。{leastMinutes}分以上の集中は、ちゃんと記録されます。',
  'TrainFailedPage.rest.desc': '次のセットがはじまる前に、休憩時間が過ぎました',
  'TrainFailedPage.remind_time': '残り時間：{0}分{1}秒',
  'TrainFailedPage.elpased_time': '集中した時間：{0}分{1}秒',
  'TrainFailedPage.kept': '記録される時間：{0}',
  'TrainFailedPage.adBtnDesc.desc': '動画を見て続ける',
  'TrainFailedPage.whyFailBtn.desc': '終わった理由',

  'TrainTomato.fail.desc': 'ポモドーロが途中で終わりました',
  'TrainTomato.rule.title': 'ポモドーロの使い方',
  'TrainTomato.restSlider.title': '休憩',
  'TrainTomato.timesSlider.title': 'セット数',
  'TrainTomato.rule.desc.android':
    '1. カウントダウンが終わるまで集中します。\n2. 短い休憩をとります。\n3. 休憩が終わったら、自分で次のセットをはじめます。\n4. 厳格モードでは、長くアプリを離れると集中が終わります。',
  'TrainTomato.rule.desc.ios':
    '1. カウントダウンが終わるまで集中します。\n2. 短い休憩をとります。\n3. 休憩が終わったら、自分で次のセットをはじめます。\n4. 厳格モードでは、集中のあいだ、ほかのアプリは開けません。',

  'TrainTomatoSuccess.stage.desc': '{0}分休んだら、次のセットをはじめましょう',
  'TrainTomatoSuccess.stage.strict.desc':
    '{0}分休みましょう。そのあと{1}分以内に次のセットをはじめないと、集中が終わります。',

  'TrainTiming.rule.title': 'ストップウォッチの使い方',
  'TrainTiming.rule.desc.android':
    '1. 止めるまで時間をはかります。最長は{stopwatchHours}時間です。\n2. {leastMinutes}分以上で報酬がもらえます。\n3. 厳格モードでは、長くアプリを離れると集中が終わります。',
  'TrainTiming.rule.desc.ios':
    '1. 止めるまで時間をはかります。最長は{stopwatchHours}時間です。\n2. {leastMinutes}分以上で報酬がもらえます。\n3. 厳格モードでは、集中のあいだ、ほかのアプリは開けません。',
  'TrainTiming.inFocus.desc': '集中した時間',

  'training.rule.title': 'カウントダウンの使い方',
  'training.rule.desc':
    '1. 時間を選んでスタートします。\n2. カウントダウンが終わるまで、スマホを置いておきます。\n3. 厳格モードでは、長くアプリを離れると集中が終わります。',
  'training.rule.desc.ios':
    '1. 時間を選んでスタートします。\n2. カウントダウンが終わるまで、スマホを置いておきます。\n3. 厳格モードでは、集中のあいだ、ほかのアプリは開けません。',

  'tips.returnFromOtherApp': 'おかえりなさい！集中を続けましょう',

  'FocusPage.btn.home': '町',

  'FocusPrepareView.title.reward': '報酬',
  'FocusPrepareView.whiteListNeedHardMode.tip': '許可リストは厳格モードでだけ使えます',
  'FocusPrepareView.desc.stopwatch': '最長{stopwatchHours}時間はかれます。\n報酬は最初の{stopwatchRewardHours}時間まで',
  'FocusPrepareView.tip.hardModeUnlock':
    "<img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> 厳格モードをオンにすると、この報酬がもらえます",
  'FocusPrepareView.tip.hardModeUnlockWhitelist':
    "<img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> 厳格モードをオンにすると、許可リストが使えます",
  'FocusPrepareView.tip.landClaimTimeReward': '町のために',
  'FocusPrepareView.tip.everyMinute': '1分1分が町のためになります',
  'FocusPrepareView.tip.tutorial': 'まずは「{0}」から。集中はもうすぐ使えます',
  'FocusPrepareView.tip.later': 'はじめの集中を終えると使えます',

  'FocusSettingView.mainTitle.countdown': 'カウントダウン',
  'FocusSettingView.mainTitle.pomotoro': 'ポモドーロ',
  'FocusSettingView.title.relax': '休憩',
  'FocusSettingView.title.loopTimes': 'セット数',

  'FocusOnGoingView.desc.longPress': '長押しで終了',
  'FocusOnGoingView.btn.continue': '続ける',
  'FocusOnGoingView.btn.quitRest': '終える',
  'FocusOnGoingView.btn.startNext': '次のセット',
  'FocusOnGoingView.tip.paused': '一時停止中です。いつでも再開できます',
  'FocusOnGoingView.tip.full': 'はかれるのは{stopwatchHours}時間までです。そろそろ終わりにしましょう',
  'FocusOnGoingView.tip.offline': '接続がありません。集中した時間は残っていて、つながると記録されます',
  'FocusOnGoingView.tip.failed': '離れている時間が少し長かったようです。それまでの集中は残っています',
  'FocusOnGoingView.tip.restOver': '休憩は終わりです。次のセットをはじめましょう',
  'FocusOnGoingView.quitFocusPopup.title': '集中を終える',
  'FocusOnGoingView.quitFocusPopup.desc': 'この集中は、ここまでにしますか？',
  'FocusOnGoingView.quitTomatoRestPopup.title': 'ポモドーロを終える',
  'FocusOnGoingView.quitTomatoRestPopup.desc': 'ポモドーロをここで終えますか？終えたセットは記録されます。',
  'FocusOnGoingView.whitelist.needHardMode.tip': '許可リストは厳格モードでだけ使えます',
  'FocusOnGoingView.whitelist.notEnabled.tip': '許可リストは、集中をはじめる前にだけオンにできます',
  'FocusOnGoingView.whitelist.alreadyOpen.android.tip': 'この集中では許可リストがオンです',

  'FocusQuitAlert.btn.pause': '一時停止',
  'FocusQuitAlert.btn.finish': '終える',

  'FocusQuitAlertPage.title': 'ひと休みしますか？',
  'FocusQuitAlertPage.title.stopwatch': 'ここまでにしますか？',
  'FocusQuitAlertPage.desc': '{leastMinutes}分未満の集中は記録されません。一時停止すれば、あとで続けられます。',
  'FocusQuitAlertPage.desc.hasRewards': '集中した分の報酬はもらえます。一時停止すれば、あとで続けられます。',

  'FocusSuccessPage.title.reward': '報酬',
  'FocusSuccessPage.desc.reward': '集中しているあいだ、みんなも大忙しでした',

  'FocusFastForwardPage.title': '早送り',
  'FocusFastForwardPage.topDesc': '町の日々を先へ進めましょう',
  'FocusFastForwardPage.label.idleTime': 'たまった日数',
  'FocusFastForwardPage.label.noShowAgain': '今後は表示しない',
  'FocusFastForwardPage.btn.fastForward': '進める',
  'FocusFastForwardPage.label.current': '今日',
  'FocusFastForwardPage.label.target': 'そのあと',
  'FocusFastForwardPage.desc': '進められる日数',
  'FocusFastForwardPage.tip.jumpDays': '進める日数：{0}',
  'FocusFastForwardPage.label.skipAnim': '演出をスキップ',

  'FocusFastForwardResult.title': '時が流れました',
  'FocusFastForwardResult.desc': '過ぎた日数：{0}。みんなの成果はこちらです：',

  'FocusSyncPage.desc': 'Dunmoralのアカウントと連携すると、そちらで集中した時間もここに加わります。',
  'FocusSyncPage.desc.connected': '連携しています。Dunmoralで集中した時間も、ここに加わります。',
  'FocusSyncPage.btn.connect': '連携する',
  'FocusSyncPage.btn.disconnect': '連携を解除',
};
