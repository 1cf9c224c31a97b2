/** Words that many screens share: buttons, units, start-up, menu. */
export default {
  'Btn.save': '저장',
  'Btn.turnOn': '켜기',
  'Btn.cancel': '취소',
  'Btn.ok': '확인',
  'Btn.select': '선택',
  'Btn.confirm': '확인',
  'Btn.quit': '나가기',
  'Btn.share': '공유',
  'Btn.skip': '건너뛰기',

  'Common.label.new': '신규',
  'Common.label.all': '전체',

  'CommonPage.default_title': '알림',

  'Tip.copied': 'ID를 복사했어요',
  'Tip.copyByHand': '복사하지 못했어요. 여기서 ID를 직접 복사해 주세요.',

  'Unit.second': '초',
  'Unit.seconds': '초',
  'Unit.min': '분',
  'Unit.mins': '분',
  'Unit.hour': '시간',
  'Unit.hours': '시간',
  'Unit.day': '일',
  'Unit.days': '일',
  'Unit.sec.abbr': '초',
  'Unit.min.abbr': '분',
  'Unit.hour.abbr': '시간',
  'Unit.day.abbr': '일',
  'Unit.sec.lower.abbr': '초',
  'Unit.min.lower.abbr': '분',
  'Unit.hour.lower.abbr': '시간',
  'Unit.time': '회',
  'Unit.times': '회',
  'Unit.campaign.day': '일',
  'Unit.campaign.days': '일',

  'Quality.name.1': '흰색',
  'Quality.name.2': '초록색',
  'Quality.name.3': '파란색',
  'Quality.name.4': '보라색',
  'Quality.name.5': '금색',
  'Quality.name.6': '빨간색',
  'Quality.filter.all': '모든 등급',

  'ClaimRewardView.title': '보상',
  'ClaimRewardView.desc': '이런 보상을 받았어요',

  'Function.tip.notOpen': '아직 잠겨 있어요. 나중에 다시 들러 주세요',

  'FunctionNotOpen.tip': '아직 열리지 않은 기능이에요',

  'Edit.tip.haveKeyWord': '쓸 수 없는 말이 있어요. 다시 적어 주세요',

  'Exit.confirm.title': '나가기',
  'Exit.confirm.desc': '게임에서 나갈까요?',

  'ExitGame.check.title': 'Quillmoor를 떠날까요?',
  'ExitGame.check.desc': '주민들이 마을을 잘 지키고 있을게요. 곧 다시 만나요!',
  'ExitGame.check.yes': '나가기',
  'ExitGame.check.no': '머물기',

  'HotUpdate.desc.retry': '업데이트하지 못했어요. 다시 시도해 주세요',
  'HotUpdate.desc.updating': '업데이트 중…',

  'OpeningPage.desc.1':
    '당신이 <color=#bbf778><outline color=#2c514f width=2>집중</outline></color>하는 1분은 주민들이 마을을 짓는 1분이에요.',
  'OpeningPage.desc.2':
    '휴대폰을 내려놓으면 작은 야영지가 <color=#bbf778><outline color=#2c514f width=2>문명</outline></color>으로 자라나요.',
  'OpeningPage.desc.3': '모두 당신을 기다리고 있어요. 시작해 볼까요?',

  'PrivacyPopup.title': '개인정보 처리방침',
  'PrivacyPopup.desc':
    '관련 법규에 따라 개인정보 처리방침에 동의해야 이 앱을 이용할 수 있어요. <on click="privacy"><u>이용약관과 개인정보 처리방침</u></on>을 꼼꼼히 읽어 주세요.',
  'PrivacyPopup.btn.confirm': '동의하고 계속',
  'PrivacyPopup.btn.reject': '동의 안 함',

  'VideoAd.title': '잠시 쉬어 가요',
  'VideoAd.tips.notReady': '광고가 아직 준비되지 않았어요. 잠시 후 다시 시도해 주세요.',

  'BottomMenu.name.main': '마을',
  'BottomMenu.name.focus': '집중',
  'BottomMenu.name.cardPack': '카드',
  'BottomMenu.name.bag': '창고',
  'BottomMenu.name.record': '기록',
  'BottomMenu.name.locked': '잠김',
  'BottomMenu.name.book': '도감',
  'BottomMenu.name.fastForward': '',
  'BottomMenu.name.milestone': '문화',
  'BottomMenu.name.shop': '상점',
  'BottomMenu.name.sync': '동기화',
  'BottomMenu.name.trainingPlan': '챌린지',

  'AnnouncementPage.title': '공지',

  'UploadLog.title': '로그 보내기',
  'UploadLog.desc': '문제가 있나요? 로그를 보내 주시면 살펴볼게요.',
  'UploadLog.btnDesc': '보내기',

  'Log.sendSuccess.tip': '로그를 보냈어요. 고마워요!',
  'Log.view.title': '로그',

  'SharePage.bottomGameName.desc': 'Quillmoor',
};
