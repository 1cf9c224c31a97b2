/** Focus sessions: choosing, running, pausing, finishing. */
export default {
  'Focus.tag.name.default.0': '未设置',
  'Focus.tag.name.default.1': '工作',
  'Focus.tag.name.default.2': '学习',
  'Focus.tag.name.default.3': '运动',
  'Focus.tag.name.default.4': '冥想',
  'Focus.tag.name.default.5': '社交',
  'Focus.tag.name.default.6': '休闲',
  'Focus.tag.name.default.7': '休息',
  'Focus.tag.name.default.8': '其他',
  'Focus.tag.name.empty': '标签名称',

  'TagManagerPage.chooseTag.title': '选择标签',
  'TagManagerPage.title': '标签',
  'TagManagerPage.title.editMode': '编辑标签',
  'TagManagerPage.addTagBtn.desc': '添加标签',
  'TagManagerPage.tagCountReachMax.tips': '标签数量已达上限',

  'EditTagPage.title': '编辑标签',

  'TagDeletePopup.title': '删除标签',
  'TagDeletePopup.desc': '要删除这个标签吗？专注时间会留在记录里，显示为“未设置”。',

  'TrainingPage.start': '开始',
  'TrainingPage.congratulation': '做得好！',
  'TrainingPage.insistedDesc': '你专注了',
  'TrainingPage.tips.1': '放下手机，剩下的交给村民们。',
  'TrainingPage.notifyView.title': '提醒',
  'TrainingPage.notifyView.notifyType1': '无',
  'TrainingPage.notifyView.notifyType2': '铃声',
  'TrainingPage.notifyView.notifyType3': '振动',
  'TrainingPage.notifyView.notifyType4': '铃声和振动',
  'TrainingPage.whiteList.title.android': '白名单',
  'TrainingPage.whiteList.title.ios': '允许离开',
  'TrainingPage.whiteList.title.android.off': '白名单：关',
  'TrainingPage.whiteList.title.android.on': '白名单：开',
  'TrainingPage.whiteList.title.ios.off': '允许离开：关',
  'TrainingPage.whiteList.title.ios.on': '允许离开：开',
  'TrainingPage.singleMode_title': '倒计时',
  'TrainingPage.tomatoMode_title': '番茄钟',
  'TrainingPage.timingMode.title': '正计时',
  'TrainingPage.allTimer.allMode.quit.title': '结束这次专注？',
  'TrainingPage.allTimer.allMode.quit.noPause.desc': '现在结束，就拿不到更多奖励了。',
  'TrainingPage.allTimer.allMode.quit.desc': '也可以先暂停一会儿，稍后继续。',
  'TrainingPage.allTimer.allMode.pomodoro.rest.quit.desc': '番茄钟就到这里吗？已完成的轮次仍然算数。',
  'TrainingPage.allTimer.strictMode.pause.desc': '严格模式下不能暂停',
  'TrainingPage.allTimer.allMode.quit.nofivemins.desc': '不满{leastMinutes}分钟的专注不计入',
  'TrainingPage.tip.ongoing': '放下手机，享受这份安静',
  'TrainingPage.tip.ongoing.screen': '让屏幕亮着，享受这份安静',
  'TrainingPage.tip.ongoing.screen.dark': '别让屏幕熄灭，不时轻触一下',

  'TomatoFocus.loopTimes.tip': '轮次',
  'TomatoFocus.inFocus.loopTimes.tip': '当前轮次',
  'TomatoFocus.rest.loopTimes.tip': '已完成轮次',

  'TrainFailedPage.title': '专注提前结束了',
  'TrainFailedPage.desc': '离开得有点久，常有的事。只要专注满{leastMinutes}分钟，就照样算数。',
  'TrainFailedPage.desc.browser': '离开得有点久，或者屏幕熄灭了，常有的事。只要专注满{leastMinutes}分钟，就照样算数。',
  'TrainFailedPage.rest.desc': '休息时间用完了，下一轮还没开始',
  'TrainFailedPage.remind_time': '剩余时间：{0}分{1}秒',
  'TrainFailedPage.elpased_time': '已专注：{0}分{1}秒',
  'TrainFailedPage.kept': '为你保留：{0}',
  'TrainFailedPage.adBtnDesc.desc': '看视频继续',
  'TrainFailedPage.whyFailBtn.desc': '为何会结束？',

  'TrainTomato.fail.desc': '番茄钟提前结束了',
  'TrainTomato.rule.title': '番茄钟怎么用',
  'TrainTomato.restSlider.title': '休息',
  'TrainTomato.timesSlider.title': '轮次',
  'TrainTomato.rule.desc.android':
    '1. 专注到倒计时结束。\n2. 休息一小会儿。\n3. 休息结束后，自己开始下一轮。\n4. 严格模式下，离开应用太久，专注就会结束。',
  'TrainTomato.rule.desc.ios':
    '1. 专注到倒计时结束。\n2. 休息一小会儿。\n3. 休息结束后，自己开始下一轮。\n4. 严格模式下，专注时其他应用会保持关闭。',

  'TrainTomatoSuccess.stage.desc': '休息{0}分钟，然后开始下一轮',
  'TrainTomatoSuccess.stage.strict.desc': '休息{0}分钟，然后在{1}分钟内开始下一轮，否则专注会结束。',

  'TrainTiming.rule.title': '正计时怎么用',
  'TrainTiming.rule.desc.android':
    '1. 正计时会一直走，直到你停下，最长{stopwatchHours}小时。\n2. 满{leastMinutes}分钟就有奖励。\n3. 严格模式下，离开应用太久，专注就会结束。',
  'TrainTiming.rule.desc.ios':
    '1. 正计时会一直走，直到你停下，最长{stopwatchHours}小时。\n2. 满{leastMinutes}分钟就有奖励。\n3. 严格模式下，专注时其他应用会保持关闭。',
  'TrainTiming.inFocus.desc': '已专注',

  'training.rule.title': '倒计时怎么用',
  'training.rule.desc':
    '1. 选好时间，点击开始。\n2. 放下手机，直到倒计时结束。\n3. 严格模式下，离开应用太久，专注就会结束。',
  'training.rule.desc.ios':
    '1. 选好时间，点击开始。\n2. 放下手机，直到倒计时结束。\n3. 严格模式下，专注时其他应用会保持关闭。',

  'tips.returnFromOtherApp': '欢迎回来！继续保持专注吧',

  'FocusPage.btn.home': '城镇',

  'FocusPrepareView.title.reward': '奖励',
  'FocusPrepareView.whiteListNeedHardMode.tip': '白名单只在严格模式下可用',
  'FocusPrepareView.desc.stopwatch': '最长计时{stopwatchHours}小时，前{stopwatchRewardHours}小时有奖励',
  'FocusPrepareView.tip.hardModeUnlock':
    "开启<img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> 严格模式即可获得这份奖励",
  'FocusPrepareView.tip.hardModeUnlockWhitelist':
    "开启<img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> 严格模式才能使用白名单",
  'FocusPrepareView.tip.landClaimTimeReward': '用于城镇发展',
  'FocusPrepareView.tip.everyMinute': '每一分钟都会用于城镇发展',
  'FocusPrepareView.tip.tutorial': '先完成：{0}，专注功能很快就会开放',
  'FocusPrepareView.tip.later': '完成最初几次专注后开放',

  'FocusSettingView.mainTitle.countdown': '倒计时',
  'FocusSettingView.mainTitle.pomotoro': '番茄钟',
  'FocusSettingView.title.relax': '休息',
  'FocusSettingView.title.loopTimes': '轮次',

  'FocusOnGoingView.desc.longPress': '长按结束',
  'FocusOnGoingView.btn.continue': '继续',
  'FocusOnGoingView.btn.quitRest': '结束',
  'FocusOnGoingView.btn.startNext': '下一轮',
  'FocusOnGoingView.tip.paused': '已暂停，准备好了再继续',
  'FocusOnGoingView.tip.full': '正计时最长{stopwatchHours}小时，可以收工了',
  'FocusOnGoingView.tip.offline': '网络断开了。你的时间很安全，恢复联网后就会计入',
  'FocusOnGoingView.tip.failed': '离开得有点久。之前专注的时间很安全',
  'FocusOnGoingView.tip.restOver': '休息结束了，开始下一轮吧',
  'FocusOnGoingView.quitFocusPopup.title': '结束专注',
  'FocusOnGoingView.quitFocusPopup.desc': '这次专注就到这里？',
  'FocusOnGoingView.quitTomatoRestPopup.title': '结束番茄钟',
  'FocusOnGoingView.quitTomatoRestPopup.desc': '番茄钟就到这里吗？已完成的轮次都会计入。',
  'FocusOnGoingView.whitelist.needHardMode.tip': '白名单只在严格模式下可用',
  'FocusOnGoingView.whitelist.notEnabled.tip': '白名单只能在专注开始前开启',
  'FocusOnGoingView.whitelist.alreadyOpen.android.tip': '这次专注已开启白名单',

  'FocusQuitAlert.btn.pause': '暂停',
  'FocusQuitAlert.btn.finish': '完成',

  'FocusQuitAlertPage.title': '想歇一下？',
  'FocusQuitAlertPage.title.stopwatch': '先到这里？',
  'FocusQuitAlertPage.desc': '不满{leastMinutes}分钟的专注不计入。也可以先暂停，过一会儿再继续。',
  'FocusQuitAlertPage.desc.hasRewards': '已专注的时间，奖励照给。也可以先暂停，过一会儿再继续。',

  'FocusSuccessPage.title.reward': '奖励',
  'FocusSuccessPage.desc.reward': '你专注的时候，村民们也没闲着',

  'FocusFastForwardPage.title': '快进',
  'FocusFastForwardPage.topDesc': '让城镇里的日子向前走',
  'FocusFastForwardPage.label.idleTime': '积攒的天数',
  'FocusFastForwardPage.label.noShowAgain': '不再显示',
  'FocusFastForwardPage.btn.fastForward': '出发',
  'FocusFastForwardPage.label.current': '今天',
  'FocusFastForwardPage.label.target': '到时候',
  'FocusFastForwardPage.desc': '可跳过的天数',
  'FocusFastForwardPage.tip.jumpDays': '跳过天数：{0}',
  'FocusFastForwardPage.label.skipAnim': '跳过动画',

  'FocusFastForwardResult.title': '时光飞逝',
  'FocusFastForwardResult.desc': '过去的天数：{0}。看看村民们的成果：',

  'FocusSyncPage.desc': '连接Dunmoral账号，你在那边专注的时间，在这里也算数。',
  'FocusSyncPage.desc.connected': '已连接。你在Dunmoral专注的时间，在这里也算数。',
  'FocusSyncPage.btn.connect': '连接',
  'FocusSyncPage.btn.disconnect': '断开连接',
};
