/** Focus sessions: choosing, running, pausing, finishing. */
export default {
  'Focus.tag.name.default.0': '未設定',
  'Focus.tag.name.default.1': '工作',
  'Focus.tag.name.default.2': '學習',
  'Focus.tag.name.default.3': '運動',
  'Focus.tag.name.default.4': '冥想',
  'Focus.tag.name.default.5': '社交',
  'Focus.tag.name.default.6': '休閒',
  'Focus.tag.name.default.7': '休息',
  'Focus.tag.name.default.8': '其他',
  'Focus.tag.name.empty': '標籤名稱',

  'TagManagerPage.chooseTag.title': '選擇標籤',
  'TagManagerPage.title': '標籤',
  'TagManagerPage.title.editMode': '編輯標籤',
  'TagManagerPage.addTagBtn.desc': '新增標籤',
  'TagManagerPage.tagCountReachMax.tips': '標籤數量已達上限',

  'EditTagPage.title': '編輯標籤',

  'TagDeletePopup.title': '刪除標籤',
  'TagDeletePopup.desc': '要刪除這個標籤嗎？專注時間會留在記錄裡，顯示為「未設定」。',

  'TrainingPage.start': '開始',
  'TrainingPage.congratulation': '做得好！',
  'TrainingPage.insistedDesc': '你專注了',
  'TrainingPage.tips.1': '放下手機，剩下的交給村民們。',
  'TrainingPage.notifyView.title': '提醒',
  'TrainingPage.notifyView.notifyType1': '無',
  'TrainingPage.notifyView.notifyType2': '鈴聲',
  'TrainingPage.notifyView.notifyType3': '震動',
  'TrainingPage.notifyView.notifyType4': '鈴聲和震動',
  'TrainingPage.whiteList.title.android': '白名單',
  'TrainingPage.whiteList.title.ios': '允許離開',
  'TrainingPage.whiteList.title.android.off': '白名單：關',
  'TrainingPage.whiteList.title.android.on': '白名單：開',
  'TrainingPage.whiteList.title.ios.off': '允許離開：關',
  'TrainingPage.whiteList.title.ios.on': '允許離開：開',
  'TrainingPage.singleMode_title': '倒數計時',
  'TrainingPage.tomatoMode_title': '番茄鐘',
  'TrainingPage.timingMode.title': '正計時',
  'TrainingPage.allTimer.allMode.quit.title': '結束這次專注？',
  'TrainingPage.allTimer.allMode.quit.noPause.desc': '現在結束，就拿不到更多獎勵了。',
  'TrainingPage.allTimer.allMode.quit.desc': '也可以先暫停一會兒，稍後繼續。',
  'TrainingPage.allTimer.allMode.pomodoro.rest.quit.desc': '番茄鐘就到這裡嗎？已完成的輪次仍然算數。',
  'TrainingPage.allTimer.strictMode.pause.desc': '嚴格模式下不能暫停',
  'TrainingPage.allTimer.allMode.quit.nofivemins.desc': '不滿{leastMinutes}分鐘的專注不計入',
  'TrainingPage.tip.ongoing': '放下手機，享受這份安靜',
  'TrainingPage.tip.ongoing.screen': '讓螢幕亮著，享受這份安靜',
  'TrainingPage.tip.ongoing.screen.dark': '別讓螢幕熄滅，不時輕觸一下',

  'TomatoFocus.loopTimes.tip': '輪次',
  'TomatoFocus.inFocus.loopTimes.tip': '目前輪次',
  'TomatoFocus.rest.loopTimes.tip': '已完成輪次',

  'TrainFailedPage.title': '專注提前結束了',
  'TrainFailedPage.desc': '離開得有點久，常有的事。只要專注滿{leastMinutes}分鐘，就照樣算數。',
  'TrainFailedPage.desc.browser': '離開得有點久，或者螢幕熄滅了，常有的事。只要專注滿{leastMinutes}分鐘，就照樣算數。',
  'TrainFailedPage.rest.desc': '休息時間用完了，下一輪還沒開始',
  'TrainFailedPage.remind_time': '剩餘時間：{0}分{1}秒',
  'TrainFailedPage.elpased_time': '已專注：{0}分{1}秒',
  'TrainFailedPage.kept': '為你保留：{0}',
  'TrainFailedPage.adBtnDesc.desc': '看影片繼續',
  'TrainFailedPage.whyFailBtn.desc': '為何會結束？',

  'TrainTomato.fail.desc': '番茄鐘提前結束了',
  'TrainTomato.rule.title': '番茄鐘怎麼用',
  'TrainTomato.restSlider.title': '休息',
  'TrainTomato.timesSlider.title': '輪次',
  'TrainTomato.rule.desc.android':
    '1. 專注到倒數計時結束。\n2. 休息一下。\n3. 休息結束後，自己開始下一輪。\n4. 嚴格模式下，離開App太久，專注就會結束。',
  'TrainTomato.rule.desc.ios':
    '1. 專注到倒數計時結束。\n2. 休息一下。\n3. 休息結束後，自己開始下一輪。\n4. 嚴格模式下，專注時其他App會保持關閉。',

  'TrainTomatoSuccess.stage.desc': '休息{0}分鐘，然後開始下一輪',
  'TrainTomatoSuccess.stage.strict.desc': '休息{0}分鐘，然後在{1}分鐘內開始下一輪，否則專注會結束。',

  'TrainTiming.rule.title': '正計時怎麼用',
  'TrainTiming.rule.desc.android':
    '1. 正計時會一直走，直到你停下，最長{stopwatchHours}小時。\n2. 滿{leastMinutes}分鐘就有獎勵。\n3. 嚴格模式下，離開App太久，專注就會結束。',
  'TrainTiming.rule.desc.ios':
    '1. 正計時會一直走，直到你停下，最長{stopwatchHours}小時。\n2. 滿{leastMinutes}分鐘就有獎勵。\n3. 嚴格模式下，專注時其他App會保持關閉。',
  'TrainTiming.inFocus.desc': '已專注',

  'training.rule.title': '倒數計時怎麼用',
  'training.rule.desc':
    '1. 選好時間，點選開始。\n2. 放下手機，直到倒數計時結束。\n3. 嚴格模式下，離開App太久，專注就會結束。',
  'training.rule.desc.ios':
    '1. 選好時間，點選開始。\n2. 放下手機，直到倒數計時結束。\n3. 嚴格模式下，專注時其他App會保持關閉。',

  'tips.returnFromOtherApp': '歡迎回來！繼續保持專注吧',

  'FocusPage.btn.home': '城鎮',

  'FocusPrepareView.title.reward': '獎勵',
  'FocusPrepareView.whiteListNeedHardMode.tip': '白名單只在嚴格模式下可用',
  'FocusPrepareView.desc.stopwatch': '最長計時{stopwatchHours}小時，前{stopwatchRewardHours}小時有獎勵',
  'FocusPrepareView.tip.hardModeUnlock':
    "開啟<img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> 嚴格模式即可獲得這份獎勵",
  'FocusPrepareView.tip.hardModeUnlockWhitelist':
    "開啟<img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> 嚴格模式才能使用白名單",
  'FocusPrepareView.tip.landClaimTimeReward': '用於城鎮發展',
  'FocusPrepareView.tip.everyMinute': '每一分鐘都會用於城鎮發展',
  'FocusPrepareView.tip.tutorial': '先完成：{0}，專注功能很快就會開放',
  'FocusPrepareView.tip.later': '完成最初幾次專注後開放',

  'FocusSettingView.mainTitle.countdown': '倒數計時',
  'FocusSettingView.mainTitle.pomotoro': '番茄鐘',
  'FocusSettingView.title.relax': '休息',
  'FocusSettingView.title.loopTimes': '輪次',

  'FocusOnGoingView.desc.longPress': '長按結束',
  'FocusOnGoingView.btn.continue': '繼續',
  'FocusOnGoingView.btn.quitRest': '結束',
  'FocusOnGoingView.btn.startNext': '下一輪',
  'FocusOnGoingView.tip.paused': '已暫停，準備好了再繼續',
  'FocusOnGoingView.tip.full': '正計時最長{stopwatchHours}小時，可以收工了',
  'FocusOnGoingView.tip.offline': '網路斷線了。你的時間很安全，恢復連線後就會計入',
  'FocusOnGoingView.tip.failed': '離開得有點久。之前專注的時間很安全',
  'FocusOnGoingView.tip.restOver': '休息結束了，開始下一輪吧',
  'FocusOnGoingView.quitFocusPopup.title': '結束專注',
  'FocusOnGoingView.quitFocusPopup.desc': '這次專注就到這裡？',
  'FocusOnGoingView.quitTomatoRestPopup.title': '結束番茄鐘',
  'FocusOnGoingView.quitTomatoRestPopup.desc': '番茄鐘就到這裡嗎？已完成的輪次都會計入。',
  'FocusOnGoingView.whitelist.needHardMode.tip': '白名單只在嚴格模式下可用',
  'FocusOnGoingView.whitelist.notEnabled.tip': '白名單只能在專注開始前開啟',
  'FocusOnGoingView.whitelist.alreadyOpen.android.tip': '這次專注已開啟白名單',

  'FocusQuitAlert.btn.pause': '暫停',
  'FocusQuitAlert.btn.finish': '完成',

  'FocusQuitAlertPage.title': '想休息一下？',
  'FocusQuitAlertPage.title.stopwatch': '先到這裡？',
  'FocusQuitAlertPage.desc': '不滿{leastMinutes}分鐘的專注不計入。也可以先暫停，過一會兒再繼續。',
  'FocusQuitAlertPage.desc.hasRewards': '已專注的時間，獎勵照給。也可以先暫停，過一會兒再繼續。',

  'FocusSuccessPage.title.reward': '獎勵',
  'FocusSuccessPage.desc.reward': '你專注的時候，村民們也沒閒著',

  'FocusFastForwardPage.title': '快轉',
  'FocusFastForwardPage.topDesc': '讓城鎮裡的日子向前走',
  'FocusFastForwardPage.label.idleTime': '累積的天數',
  'FocusFastForwardPage.label.noShowAgain': '不再顯示',
  'FocusFastForwardPage.btn.fastForward': '出發',
  'FocusFastForwardPage.label.current': '今天',
  'FocusFastForwardPage.label.target': '到時候',
  'FocusFastForwardPage.desc': '可跳過的天數',
  'FocusFastForwardPage.tip.jumpDays': '跳過天數：{0}',
  'FocusFastForwardPage.label.skipAnim': '跳過動畫',

  'FocusFastForwardResult.title': '時光飛逝',
  'FocusFastForwardResult.desc': '過去的天數：{0}。看看村民們的成果：',

  'FocusSyncPage.desc': '連結Dunmoral帳號，你在那邊專注的時間，在這裡也算數。',
  'FocusSyncPage.desc.connected': '已連結。你在Dunmoral專注的時間，在這裡也算數。',
  'FocusSyncPage.btn.connect': '連結',
  'FocusSyncPage.btn.disconnect': '解除連結',
};
