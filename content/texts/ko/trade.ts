/** Trade: the Posthouse, its scouts and dealing with cities. The cities themselves stand in the files cities-*. */
export default {
  'TradePage.title': '역참',
  'TradePage.tip.empty': '아직 찾은 도시가 없어요. 정찰병을 보내 볼까요?',
  'TradePage.tip.scoutLocked': '역참 레벨을 올리면 이 정찰병이 와요',
  'TradePage.tip.tradesTomorrow': '오늘 거래는 모두 끝났어요. 내일 새로 채워져요',
  'TradePage.label.explore': '파견',
  'TradePage.label.exploring': '탐험 중',
  'TradePage.label.claim': '결과 보기',
  'TradePage.label.refresh': '새 상품까지',
  'TradePage.label.refresh.focus': '새 상품까지 집중',
  'TradePage.label.tradeTimes': '남은 거래 횟수',
  'TradePage.btn.upgarde': '레벨 업',
  'TradePage.rule.title': '무역 안내',
  'TradePage.rule.desc':
    '1. 정찰병을 보내 도시를 찾아요.\n2. 도시와 재료를 사고팔아요. 값이 바뀌니 눈여겨보세요.\n3. 시간이 지나면 새 상품이 들어와요. 거래 횟수는 날마다 새로 채워져요.\n4. [역참] 레벨이 오르면 정찰병과 도시, 거래가 늘어요.',
  'TradePage.rule.desc.focus':
    '1. 정찰병을 보내 도시를 찾아요. 자리를 비워도 계속 길을 가요.\n2. 도시와 재료를 사고팔아요. 값이 바뀌니 눈여겨보세요.\n3. 시간이 지나면 새 상품이 들어와요. 거래 횟수는 날마다 새로 채워져요.\n4. [역참] 레벨이 오르면 정찰병과 도시, 거래가 늘어요.',

  'Scout.name.101': '방랑자',
  'Scout.name.102': '길잡이',
  'Scout.name.103': '탐험대',
  'Scout.desc.101': '짧은 길과 긴 수다를 좋아해요. 도시를 찾을 확률: {cityChance.101}',
  'Scout.desc.102': '별 이름을 모두 알아요. 도시를 찾을 확률: {cityChance.102}',
  'Scout.desc.103': '친구 셋에 짐은 산더미. 도시를 찾을 확률: {cityChance.103}',
  'Scout.desc.focus.101': '짧은 길과 긴 수다를 좋아해요. 도시를 찾을 확률: {cityChance.101}',
  'Scout.desc.focus.102': '별 이름을 모두 알아요. 도시를 찾을 확률: {cityChance.102}',
  'Scout.desc.focus.103': '친구 셋에 짐은 산더미. 도시를 찾을 확률: {cityChance.103}',

  'ScoutExploreView.title': '정찰병 파견',
  'ScoutExploreView.btn.explore': '탐험',
  'ScoutExploreView.tip.east': '동쪽을 탐험하러 떠나요',
  'ScoutExploreView.tip.south': '남쪽을 탐험하러 떠나요',
  'ScoutExploreView.tip.west': '서쪽을 탐험하러 떠나요',
  'ScoutExploreView.tip.north': '북쪽을 탐험하러 떠나요',
  'ScoutExploreView.tip.startExplore': '탐험을 시작했어요. 시간이 다 되면 소식을 들고 돌아와요.',

  'ScoutSkipExploreView.title': '불러들이기',
  'ScoutSkipExploreView.desc':
    "<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{journeyEndCost}개를 쓰고 소식을 바로 들을까요?",
  'ScoutSkipExploreView.tip.success': '정찰병이 돌아왔어요! 무엇을 찾았는지 보세요',

  'ScoutUnlockView.title': '새 정찰병',
  'ScoutUnlockView.btn.unlock': '영입',
  'ScoutUnlockView.tip.success': '새 정찰병이 함께해요',

  'ScoutResultView.settlement.title': '도시 발견',
  'ScoutResultView.settlement.desc': '정찰병이 거래하고 싶어 하는 도시를 찾았어요.',
  'ScoutResultView.rewards.title': '헤맨 보람',
  'ScoutResultView.rewards.desc': '길은 잃었지만 빈손으로 돌아오지는 않았어요.',
  'ScoutResultView.btn.confirm': '확인',

  'Caravansary.btn.upgrade': '레벨 업',
  'Caravansary.title.101': '작은 역참',
  'Caravansary.title.102': '역참',
  'Caravansary.title.103': '큰 역참',
  'Caravansary.upgradeDesc.1':
    '정찰병이 <color=#bbf778><outline color=#2c514f width=2>{journeyHours.102}시간</outline></color> 만에 돌아와요',
  'Caravansary.upgradeDesc.2':
    '<color=#bbf778><outline color=#2c514f width=2>도시 {cities.102}곳</outline></color>과 거래해요',
  'Caravansary.upgradeDesc.3':
    '하루에 <color=#bbf778><outline color=#2c514f width=2>{trades.102}</outline></color>번 거래해요',
  'Caravansary.upgradeDesc.4':
    '정찰병이 <color=#bbf778><outline color=#2c514f width=2>{journeyHours.103}시간</outline></color> 만에 돌아와요',
  'Caravansary.upgradeDesc.5':
    '<color=#bbf778><outline color=#2c514f width=2>도시 {cities.103}곳</outline></color>과 거래해요',
  'Caravansary.upgradeDesc.6':
    '하루에 <color=#bbf778><outline color=#2c514f width=2>{trades.103}</outline></color>번 거래해요',
  'Caravansary.upgradeDesc.7':
    '<color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.102}분</outline></color>마다 새 상품이 들어와요',
  'Caravansary.upgradeDesc.8':
    '<color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.103}분</outline></color>마다 새 상품이 들어와요',
  'Caravansary.tip.success': '역참이 커졌어요',

  'SettlementTradeView.btn.detail': '도시 이야기',
  'SettlementTradeView.desc.sell': '이 도시에서 자원을 사요',
  'SettlementTradeView.desc.recycle': '이 도시에 자원을 팔아요',
  'SettlementTradeView.tab.sell': '사기',
  'SettlementTradeView.tab.recycle': '팔기',

  'SettlementItemDetailView.title.sell': '자원 사기',
  'SettlementItemDetailView.title.recycle': '자원 팔기',
  'SettlementItemDetailView.label.unitPrice': '지금 값:',
  'SettlementItemDetailView.btn.buy': '사기',
  'SettlementItemDetailView.btn.sell': '팔기',
  'SettlementItemDetailView.tip.success': '거래했어요',

  'SettlementInfoView.title': '도시 이야기',

  'Settlement.type.1': '도시 규모: 작음',
  'Settlement.type.2': '도시 규모: 보통',
  'Settlement.type.3': '도시 규모: 큼',
  'Settlement.distance.near': '거리: 가까움',
  'Settlement.distance.far': '거리: 멂',
  'Settlement.name.unknown': '모르는 도시',
};
