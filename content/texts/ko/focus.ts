/** Focus sessions: choosing, running, pausing, finishing. */
export default {
  'Focus.tag.name.default.0': '미정',
  'Focus.tag.name.default.1': '일',
  'Focus.tag.name.default.2': '공부',
  'Focus.tag.name.default.3': '운동',
  'Focus.tag.name.default.4': '명상',
  'Focus.tag.name.default.5': '만남',
  'Focus.tag.name.default.6': '여가',
  'Focus.tag.name.default.7': '휴식',
  'Focus.tag.name.default.8': '기타',
  'Focus.tag.name.empty': '태그 이름',

  'TagManagerPage.chooseTag.title': '태그 고르기',
  'TagManagerPage.title': '태그',
  'TagManagerPage.title.editMode': '태그 편집',
  'TagManagerPage.addTagBtn.desc': '태그 추가',
  'TagManagerPage.tagCountReachMax.tips': '태그를 더 만들 수 없어요',

  'EditTagPage.title': '태그 편집',

  'TagDeletePopup.title': '태그 삭제',
  'TagDeletePopup.desc': '이 태그를 지울까요? 집중한 시간은 ‘미정’으로 기록에 남아요.',

  'TrainingPage.start': '시작',
  'TrainingPage.congratulation': '잘했어요!',
  'TrainingPage.insistedDesc': '이만큼 집중했어요',
  'TrainingPage.tips.1': '휴대폰은 내려놓으세요. 나머지는 주민들이 맡을게요.',
  'TrainingPage.notifyView.title': '알림',
  'TrainingPage.notifyView.notifyType1': '없음',
  'TrainingPage.notifyView.notifyType2': '벨소리',
  'TrainingPage.notifyView.notifyType3': '진동',
  'TrainingPage.notifyView.notifyType4': '벨소리와 진동',
  'TrainingPage.whiteList.title.android': '허용 목록',
  'TrainingPage.whiteList.title.ios': '잠깐 외출',
  'TrainingPage.whiteList.title.android.off': '허용 목록: 꺼짐',
  'TrainingPage.whiteList.title.android.on': '허용 목록: 켜짐',
  'TrainingPage.whiteList.title.ios.off': '잠깐 외출: 꺼짐',
  'TrainingPage.whiteList.title.ios.on': '잠깐 외출: 켜짐',
  'TrainingPage.singleMode_title': '카운트다운',
  'TrainingPage.tomatoMode_title': '뽀모도로',
  'TrainingPage.timingMode.title': '스톱워치',
  'TrainingPage.allTimer.allMode.quit.title': '집중을 끝낼까요?',
  'TrainingPage.allTimer.allMode.quit.noPause.desc': '지금 끝내면 보상을 더 받을 수 없어요.',
  'TrainingPage.allTimer.allMode.quit.desc': '잠깐 멈췄다가 나중에 이어갈 수도 있어요.',
  'TrainingPage.allTimer.allMode.pomodoro.rest.quit.desc': '뽀모도로를 여기서 끝낼까요? 마친 회차는 그대로 인정돼요.',
  'TrainingPage.allTimer.strictMode.pause.desc': '엄격 모드에는 일시 정지가 없어요',
  'TrainingPage.allTimer.allMode.quit.nofivemins.desc': '{leastMinutes}분이 안 되는 집중은 인정되지 않아요',
  'TrainingPage.tip.ongoing': '휴대폰을 내려놓고 고요함을 즐겨 보세요',
  'TrainingPage.tip.ongoing.screen': '화면은 켜 둔 채 고요함을 즐겨 보세요',
  'TrainingPage.tip.ongoing.screen.dark': '화면이 꺼지지 않게 가끔 건드려 주세요',

  'TomatoFocus.loopTimes.tip': '회차',
  'TomatoFocus.inFocus.loopTimes.tip': '진행 중인 회차',
  'TomatoFocus.rest.loopTimes.tip': '마친 회차',

  'TrainFailedPage.title': '집중이 일찍 끝났어요',
  'TrainFailedPage.desc':
    '조금 오래 자리를 비웠네요. 그럴 수도 있죠! {leastMinutes}분 이상 집중했다면 그만큼은 인정돼요.',
  'TrainFailedPage.desc.browser':
    '조금 오래 자리를 비웠거나 화면이 꺼졌네요. 그럴 수도 있죠! {leastMinutes}분 이상 집중했다면 그만큼은 인정돼요.',
  'TrainFailedPage.rest.desc': '다음 회차를 시작하기 전에 휴식 시간이 끝났어요',
  'TrainFailedPage.remind_time': '남은 시간: {0}분 {1}초',
  'TrainFailedPage.elpased_time': '집중한 시간: {0}분 {1}초',
  'TrainFailedPage.kept': '인정되는 시간: {0}',
  'TrainFailedPage.adBtnDesc.desc': '보고 이어가기',
  'TrainFailedPage.whyFailBtn.desc': '왜 끝났을까요?',

  'TrainTomato.fail.desc': '뽀모도로가 일찍 끝났어요',
  'TrainTomato.rule.title': '뽀모도로 안내',
  'TrainTomato.restSlider.title': '휴식',
  'TrainTomato.timesSlider.title': '회차',
  'TrainTomato.rule.desc.android':
    '1. 카운트다운이 끝날 때까지 집중해요.\n2. 잠깐 쉬어요.\n3. 휴식이 끝나면 다음 회차를 직접 시작해요.\n4. 엄격 모드에서 앱을 오래 떠나면 집중이 끝나요.',
  'TrainTomato.rule.desc.ios':
    '1. 카운트다운이 끝날 때까지 집중해요.\n2. 잠깐 쉬어요.\n3. 휴식이 끝나면 다음 회차를 직접 시작해요.\n4. 엄격 모드에서는 집중하는 동안 다른 앱이 닫혀 있어요.',

  'TrainTomatoSuccess.stage.desc': '{0}분 쉬고 다음 회차를 시작해요',
  'TrainTomatoSuccess.stage.strict.desc': '{0}분 쉬어요. 그다음 {1}분 안에 다음 회차를 시작하지 않으면 집중이 끝나요.',

  'TrainTiming.rule.title': '스톱워치 안내',
  'TrainTiming.rule.desc.android':
    '1. 스톱워치는 멈출 때까지, 길게는 {stopwatchHours}시간까지 가요.\n2. {leastMinutes}분 이상 집중하면 보상을 받아요.\n3. 엄격 모드에서 앱을 오래 떠나면 집중이 끝나요.',
  'TrainTiming.rule.desc.ios':
    '1. 스톱워치는 멈출 때까지, 길게는 {stopwatchHours}시간까지 가요.\n2. {leastMinutes}분 이상 집중하면 보상을 받아요.\n3. 엄격 모드에서는 집중하는 동안 다른 앱이 닫혀 있어요.',
  'TrainTiming.inFocus.desc': '집중한 시간',

  'training.rule.title': '카운트다운 안내',
  'training.rule.desc':
    '1. 시간을 고르고 시작해요.\n2. 카운트다운이 끝날 때까지 휴대폰을 내려놓아요.\n3. 엄격 모드에서 앱을 오래 떠나면 집중이 끝나요.',
  'training.rule.desc.ios':
    '1. 시간을 고르고 시작해요.\n2. 카운트다운이 끝날 때까지 휴대폰을 내려놓아요.\n3. 엄격 모드에서는 집중하는 동안 다른 앱이 닫혀 있어요.',

  'tips.returnFromOtherApp': '어서 와요! 집중을 이어가요',

  'FocusPage.btn.home': '마을',

  'FocusPrepareView.title.reward': '보상',
  'FocusPrepareView.whiteListNeedHardMode.tip': '허용 목록은 엄격 모드에서만 쓸 수 있어요',
  'FocusPrepareView.desc.stopwatch':
    '최대 {stopwatchHours}시간까지 재요.\n보상은 처음 {stopwatchRewardHours}시간까지예요',
  'FocusPrepareView.tip.hardModeUnlock':
    "<img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> 엄격 모드를 켜면 이 보상을 받아요",
  'FocusPrepareView.tip.hardModeUnlockWhitelist':
    "<img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> 엄격 모드를 켜면 허용 목록을 쓸 수 있어요",
  'FocusPrepareView.tip.landClaimTimeReward': '마을을 위한 시간',
  'FocusPrepareView.tip.everyMinute': '1분 1분이 마을에 보탬이 돼요',
  'FocusPrepareView.tip.tutorial': '먼저 할 일: {0}. 집중은 곧 열려요',
  'FocusPrepareView.tip.later': '첫 집중을 마치면 열려요',

  'FocusSettingView.mainTitle.countdown': '카운트다운',
  'FocusSettingView.mainTitle.pomotoro': '뽀모도로',
  'FocusSettingView.title.relax': '휴식',
  'FocusSettingView.title.loopTimes': '회차',

  'FocusOnGoingView.desc.longPress': '길게 눌러 끝내기',
  'FocusOnGoingView.btn.continue': '이어가기',
  'FocusOnGoingView.btn.quitRest': '끝내기',
  'FocusOnGoingView.btn.startNext': '다음 회차',
  'FocusOnGoingView.tip.paused': '잠시 멈췄어요. 준비되면 계속해요',
  'FocusOnGoingView.tip.full': '스톱워치는 최대 {stopwatchHours}시간까지 재요. 이제 마칠 시간이에요',
  'FocusOnGoingView.tip.offline': '연결이 끊겼어요. 집중한 시간은 안전하고, 다시 연결되면 인정돼요',
  'FocusOnGoingView.tip.failed': '조금 오래 자리를 비웠네요. 그때까지 집중한 시간은 안전해요',
  'FocusOnGoingView.tip.restOver': '휴식이 끝났어요. 다음 회차를 시작해요!',
  'FocusOnGoingView.quitFocusPopup.title': '집중 끝내기',
  'FocusOnGoingView.quitFocusPopup.desc': '이번 집중은 여기까지 할까요?',
  'FocusOnGoingView.quitTomatoRestPopup.title': '뽀모도로 끝내기',
  'FocusOnGoingView.quitTomatoRestPopup.desc': '뽀모도로를 여기서 끝낼까요? 끝낸 회차는 그대로 남아요.',
  'FocusOnGoingView.whitelist.needHardMode.tip': '허용 목록은 엄격 모드에서만 쓸 수 있어요',
  'FocusOnGoingView.whitelist.notEnabled.tip': '허용 목록은 집중을 시작하기 전에만 켤 수 있어요',
  'FocusOnGoingView.whitelist.alreadyOpen.android.tip': '이번 집중에는 허용 목록이 켜져 있어요',

  'FocusQuitAlert.btn.pause': '일시 정지',
  'FocusQuitAlert.btn.finish': '마치기',

  'FocusQuitAlertPage.title': '잠깐 필요하세요?',
  'FocusQuitAlertPage.title.stopwatch': '이만하면 됐나요?',
  'FocusQuitAlertPage.desc': '{leastMinutes}분이 안 되는 집중은 인정되지 않아요. 잠깐 멈췄다가 이어갈 수도 있어요.',
  'FocusQuitAlertPage.desc.hasRewards': '집중한 시간만큼의 보상은 그대로 받아요. 잠깐 멈췄다가 이어갈 수도 있어요.',

  'FocusSuccessPage.title.reward': '보상',
  'FocusSuccessPage.desc.reward': '집중하는 동안 주민들도 바빴어요',

  'FocusFastForwardPage.title': '빨리 감기',
  'FocusFastForwardPage.topDesc': '마을의 하루하루를 흘려보내요',
  'FocusFastForwardPage.label.idleTime': '기다리는 날',
  'FocusFastForwardPage.label.noShowAgain': '다시 보지 않기',
  'FocusFastForwardPage.btn.fastForward': '출발',
  'FocusFastForwardPage.label.current': '오늘',
  'FocusFastForwardPage.label.target': '그날',
  'FocusFastForwardPage.desc': '건너뛸 수 있는 날',
  'FocusFastForwardPage.tip.jumpDays': '건너뛸 날: {0}',
  'FocusFastForwardPage.label.skipAnim': '애니메이션 건너뛰기',

  'FocusFastForwardResult.title': '시간이 흘렀어요',
  'FocusFastForwardResult.desc': '지나간 날: {0}. 그동안 주민들이 만든 거예요:',

  'FocusSyncPage.desc': 'Dunmoral 계정을 연결하면 거기서 집중한 시간도 여기에 더해져요.',
  'FocusSyncPage.desc.connected': '연결됐어요. Dunmoral에서 집중한 시간도 여기에 더해져요.',
  'FocusSyncPage.btn.connect': '연결',
  'FocusSyncPage.btn.disconnect': '연결 해제',
};
