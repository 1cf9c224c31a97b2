/** Shop, gifts and the season pass. */
export default {
  'Shop.tip.purchaseSuccess': '구매해 주셔서 고마워요!',

  'ShopDiamondPage.title': '보석 구매',

  'ShopGiftPage.tab.giftPack': '꾸러미',
  'ShopGiftPage.desc.empty': '지금은 선물 꾸러미가 없어요',
  'ShopGiftPage.btn.empty': '품절',
  'ShopGiftPage.tip.purchased': '다 팔린 선물 꾸러미예요',

  'ChargeGiftPage.btn.claim': '받기',
  'ChargeGiftPage.tip.claimSuccess': '받았어요',

  'PurchaseItem.name.2001': '첫 구매 선물',
  'PurchaseItem.name.3001': '정착민 꾸러미',
  'PurchaseItem.name.4001': '건축가 꾸러미',
  'PurchaseItem.desc.2001': '무엇을 사든 첫 구매에 드리는 선물이에요.',
  'PurchaseItem.desc.3001': '힘찬 출발을 위한 보석과 좋은 카드예요.',
  'PurchaseItem.desc.4001': '다음 큰 계획에 쓸 재료예요.',

  'PassPage.title': '시즌 패스',
  'PassPage.tab.rewards': '보상',
  'PassPage.tab.quests': '퀘스트',
  'PassPage.label.leftTime': '늦기 전에 보상을 받으세요',
  'PassPage.label.complete': '완료',
  'PassPage.btn.unlock': '열기',
  'PassPage.btn.claimRewards': '모두 받기',
  'PassPage.btn.claimQuest': '받기',
  'PassPage.btn.refresh': '바꾸기',
  'PassPage.tip.questRefresh': '새 퀘스트까지',

  'PassUnlockView.title': '',
  'PassUnlockView.desc': '이번 시즌의 프리미엄 보상을 열어 보세요',
  'PassUnlockView.subTitle.nowReward': '바로 받는 보상',
  'PassUnlockView.subTitle.sumReward': '프리미엄 보상 전체',
  'PassUnlockView.label.noReward': '패스 포인트를 모으면 보상을 받아요',
  'PassUnlockView.btn.buy': '열기',

  'PassUpgradeView.title': '패스 포인트 구매',
  'PassUpgradeView.desc': '보석으로 지름길을 가요',
  'PassUpgradeView.max': 'MAX',
  'PassUpgradeView.btn.buy': '구매',

  'Pass.tip.passPurchaseSuccess': '프리미엄 보상을 열었어요',
  'Pass.tip.passBuyPointSuccess': '패스 포인트를 받았어요',
  'Pass.point.name': '패스 포인트',
  'Pass.point.desc': '모을수록 시즌 패스의 보상에 가까워져요.',
  // {0} is the goal; the progress follows in brackets.
  'Pass.quest.title.1': '땅 개간하기: {0}',
  'Pass.quest.title.2': '건물 카드 뽑기: {0}',
  'Pass.quest.title.3': '이벤트 보상 받기: {0}',
  'Pass.quest.title.4': '시간 점프 하기: {0}',
  'Pass.quest.title.5': '정찰병 보내기: {0}',
  'Pass.quest.title.6': '룬 찾기: {0}',
  'Pass.quest.title.7': '주민 의뢰 완료하기: {0}',
  'Pass.quest.title.8': '건물 레벨 업: {0}',
  'Pass.quest.title.9': '카드 승급하기: {0}',
  'Pass.quest.title.10': '역참에서 거래하기: {0}',
  'Pass.quest.title.11': '불가사의에 기부하기: {0}',
  'Pass.quest.title.12': '우정 쌓기: {0}',
  'Pass.quest.title.13': '집중 완료하기: {0}',
};
