/** Building cards: storage, details, stars, packs, chests, dismantling. */
export default {
  'Building.type.name.1': '주거',
  'Building.type.name.2': '채집',
  'Building.type.name.3': '생산',
  'Building.type.name.4': '상업',
  'Building.type.name.5': '공공',
  'Building.type.name.6': '불가사의',
  'Building.type.name.7': '마을 회관',
  'Building.Sort.default': '기본순',
  'Building.Sort.development': '발전',
  'Building.Sort.population': '인구',
  'Building.Sort.populationLimit': '최대 인구',
  'Building.Sort.happiness': '행복도',
  'Building.label.isBuilt': '건설됨',
  'Building.label.inBuild': '건설 중',
  'Building.label.preBuild': '다음 차례',
  'Building.label.noEnvBuff': '주변 보너스 없음',
  'Building.upgrade.max': 'MAX',
  'Building.upgrade.condition.1': '필요: <color=#b5f2a9>{0}</color>장, <color=#b5f2a9>같은 카드</color>',
  'Building.upgrade.condition.2': '필요: <color=#b5f2a9>{0}</color>장, <color=#b5f2a9>같은 등급</color>',
  'Building.upgrade.condition.3': '필요: <color=#b5f2a9>{0}</color>장, <color=#b5f2a9>같거나 낮은 등급</color>',
  // Names of buildings follow.
  'Building.set.condition': '함께 지을 건물:',
  'Building.tip.isBuilt': '지도에 지어진 카드예요',
  'Building.tip.levelMax': '최고 레벨이에요. 별이 늘면 한도도 올라가요',
  'Building.tip.starLevelMax': '별을 모두 모은 카드예요',
  'Building.tip.bagFull': '창고가 가득 찼어요',
  'Building.tip.bagEmpty': '지을 카드가 없어요. 새로 뽑아 볼까요?',
  'Building.tip.bagUpgradeMax': '창고를 더는 넓힐 수 없어요',
  'Building.tip.locked': '잠갔어요',
  'Building.tip.unlocked': '잠금을 풀었어요',
  'Building.tip.operationDisable': '',
  'Building.tips.operationDisable': '지금은 할 수 없어요',
  'Building.tip.starHint': '별은 효과를 열고 최고 레벨을 올려요',
  'Building.tip.starAttributeLocked': '이 카드의 별을 늘리면 효과가 열려요',
  'Building.tip.starUnlockNeedLevel': '레벨 {0}에 열려요',
  'Building.tip.noEnvBuff': '여기에는 주변 보너스가 없어요',
  'Building.tip.needBuiltToUpgradeStar': '건물이 완성될 때까지 기다려 주세요',
  'Building.tip.needBuiltToUpgradeLevel': '건물이 완성될 때까지 기다려 주세요',

  'BuildingType.filter.all': '모든 종류',
  'BuildingType.tip.title.1': '주거',
  'BuildingType.tip.title.2': '채집',
  'BuildingType.tip.title.3': '생산',
  'BuildingType.tip.title.4': '상업',
  'BuildingType.tip.title.5': '공공',
  'BuildingType.tip.desc.1': '주민들이 살 자리를 마련해요.\n지은 건물: {0}',
  'BuildingType.tip.desc.2': '원재료를 모아 와요.\n지은 건물: {0}',
  'BuildingType.tip.desc.3': '재료로 제품을 만들어요.\n지은 건물: {0}',
  'BuildingType.tip.desc.4': '발전을 가장 많이 얻어요.\n지은 건물: {0}',
  'BuildingType.tip.desc.5': '주민들을 행복하게 해요.\n지은 건물: {0}',

  'BagPage.title.building': '건물 카드',
  'BagPage.title.material': '재료',
  'BagPage.title.item': '아이템',
  'BagPage.tab.building': '카드',
  'BagPage.tab.material': '재료',
  'BagPage.tab.item': '아이템',
  'BagPage.btn.batchDismantle': '분해',
  'BagPage.tip.itemEmpty': '찾아낸 상자와 건물 코어가 여기에 모여요',

  'BuildingCapacityView.title': '창고 넓히기',
  'BuildingCapacityView.desc': '건물 카드를 더 넣을 수 있어요',
  'BuildingCapacityView.label.tip': '',
  'BuildingCapacityView.btn.upgrade': '넓히기',

  'BuildingDetailPage.btn.info': '정보',
  'BuildingDetailPage.btn.levelUp': '레벨 업',
  'BuildingDetailPage.btn.starUp': '승급',
  'BuildingDetailPage.btn.destroy': '철거',
  'BuildingDetailPage.btn.dismantle': '분해',
  'BuildingDetailPage.btn.set': '세트',
  'BuildingDetailPage.btn.cyclopedia': '이야기',
  'BuildingDetailPage.btn.go': '가기',
  'BuildingDetailPage.label.max': 'MAX',
  'BuildingDetailPage.label.levelLimit': '최고 레벨',
  'BuildingDetailPage.label.unlockBuff': '새 효과',
  'BuildingDetailPage.label.autoSelect': '자동 선택',
  'BuildingDetailPage.label.noMatchMaterial': '맞는 카드 없음',
  'BuildingDetailPage.label.buff': '보너스',
  'BuildingDetailPage.tip.landBuff': '이 땅의 보너스',
  'BuildingDetailPage.tip.populationDemand': '필요한 인구',
  'BuildingDetailPage.tip.populationDemand.desc': '건물이 잘 돌아가려면 이만큼의 주민이 필요해요.',
  'BuildingDetailPage.tip.unlockStarUpgrade': '승급은 다음 이정표에서 열려요',

  'ItemDetailPage.title': '상세 정보',
  'ItemDetailPage.btn.cardPreview': '미리 보기',

  'BatchDismantlePage.title': '카드 분해',
  'BatchDismantlePage.desc': '분해할 카드를 고르세요. 길게 누르면 자세히 볼 수 있어요. 분해한 카드는 되돌릴 수 없어요.',
  'BatchDismantlePage.tip.empty': '분해할 카드가 없어요',
  'BatchDismantlePage.btn.allClear': '선택 해제',
  'BatchDismantlePage.btn.allSelect': '전체 선택',
  'BatchDismantlePage.btn.batchDismantle': '분해',
  'BatchDismantlePage.btn.advancedDismantle': '고급 분해',
  'BatchDismantlePage.label.canGet': '얻는 것',
  'BatchDismantlePage.label.chanceGet': '운이 좋으면',
  'BatchDismantlePage.tip.advanceEffect':
    "<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />보석으로 고급 분해를 하면 이것까지 꼭 얻어요.",

  'BuildingDismantleView.title': '카드 분해',
  'BuildingDismantleView.btn.dismantle': '분해',
  'BuildingDismantleView.btn.advancedDismantle': '고급 분해',
  'BuildingDismantleView.desc.1':
    "흰색 카드는 <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />카드 가루가 돼요.",
  'BuildingDismantleView.desc.2':
    "초록색 카드는 <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />카드 가루가 돼요.",
  'BuildingDismantleView.desc.3':
    "파란색 카드는 <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />카드 가루가 돼요. 건물 코어가 나올 확률: <color=#bbf778><outline color=#2c514f width=2>15%</outline></color>. <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />보석을 쓰면 꼭 나와요.",
  'BuildingDismantleView.desc.4':
    "보라색 카드는 <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />카드 가루와 건물 코어가 돼요. 코어가 더 나올 확률: <color=#bbf778><outline color=#2c514f width=2>50%</outline></color>. <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />보석을 쓰면 꼭 나와요.",
  'BuildingDismantleView.desc.5':
    "금색 카드는 <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />카드 가루와 금빛 코어가 돼요. 하나 더 나올 확률: <color=#bbf778><outline color=#2c514f width=2>50%</outline></color>. <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />보석을 쓰면 꼭 나와요.",
  'BuildingDismantleView.desc.6':
    "빨간색 카드는 <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />카드 가루가 돼요.",

  'Dismantle.confirm.title': '카드 분해',
  'Dismantle.confirm.desc': '분해한 카드는 되돌릴 수 없어요. 계속할까요?',
  'Dismantle.tip.built': '먼저 지도에서 건물을 철거해 주세요',
  'Dismantle.tip.locked': '먼저 카드의 잠금을 풀어 주세요',

  'AdvanceDismantle.confirm.title': '고급 분해',
  'AdvanceDismantle.confirm.desc':
    "<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0}개를 쓰고 추가 보상까지 모두 받을까요?",

  'DismantleQuality.name.1': '흰색',
  'DismantleQuality.name.2': '초록색까지',
  'DismantleQuality.name.3': '파란색까지',
  'DismantleQuality.name.4': '보라색까지',
  'DismantleQuality.name.5': '금색까지',

  'GachaSettingView.title': '자동 분해',
  'GachaSettingView.desc':
    '이 등급까지의 새 카드를 <color=#bbf778><outline color=#2c514f width=2>바로 분해해요</outline></color>.',
  'GachaSettingView.tip.advanceEffect':
    "자동 분해 플러스는 뽑을 때마다 <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />50개를 쓰고 추가 코어를 꼭 얻어요.",
  'GachaSettingView.label.advancedDismantle': '자동 분해 플러스',
  'GachaSettingView.btn.confirm': '켜기',

  'CardPackPage.btn.draw': '뽑기',
  'CardPackPage.btn.close': '닫기',
  'CardPackPage.limitDesc.1': '',
  'CardPackPage.limitDesc.2': '남은 시간: {0}',
  'CardPackPage.limitDesc.3': '남은 뽑기: {0}',
  'CardPackPage.label.gachaSetting': '자동 분해',
  'CardPackPage.tip.advancedDismantleCostNotEnough':
    "자동 분해 플러스가 켜져 있어 <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0}개가 필요해요",

  'CardPackResultView.label.dismantled': '분해됨',
  'CardPackResultView.label.dismantleResult': '분해해서 얻은 것',

  'CardPack.name.10000': '첫걸음',
  'CardPack.desc.10000': '첫 뽑기는 무료예요.',
  'CardPack.name.10001': '건물 팩',
  'CardPack.desc.10001': '온갖 건물이 들어 있어요.',
  'CardPack.name.11001': '집중 팩',
  'CardPack.desc.11001': '휴대폰을 내려놓은 모두를 위해.',
  'CardPack.name.20001': '황금 시간',
  'CardPack.desc.20001': '주거, 상업, 공공 건물. 잠깐만 열려요.',
  'CardPack.name.20002': '은빛 달',
  'CardPack.desc.20002': '채집과 생산 건물. 잠깐만 열려요.',
  'CardPack.name.20101': '집들이 축제',
  'CardPack.desc.20101': '주거 건물. 잠깐만 열려요.',
  'CardPack.name.20102': '수확 축제',
  'CardPack.desc.20102': '채집 건물. 잠깐만 열려요.',
  'CardPack.name.20103': '솜씨 축제',
  'CardPack.desc.20103': '생산 건물. 잠깐만 열려요.',
  'CardPack.name.20104': '장터 축제',
  'CardPack.desc.20104': '상업 건물. 잠깐만 열려요.',
  'CardPack.name.20105': '마을 축제',
  'CardPack.desc.20105': '공공 건물. 잠깐만 열려요.',
  'CardPack.name.30000': '시작 팩',
  'CardPack.desc.30000': '갓 생긴 마을의 든든한 출발.',
  'CardPack.name.30001': '고급 팩',
  'CardPack.desc.30001': '파란색 이상의 카드.',
  'CardPack.name.30002': '우정 팩',
  'CardPack.desc.30002': '파란색 이상의 카드.',
  'CardPack.name.30003': '특급 팩',
  'CardPack.desc.30003': '보라색 이상의 카드.',
  'CardPack.name.30004': '이웃의 팩',
  'CardPack.desc.30004': '옆집에서 온 선물이에요.',
  'CardPack.name.30005': '개척의 팩',
  'CardPack.desc.30005': '다시 시작하는 이들을 위해.',
  'CardPack.name.30006': '마을 팩',
  'CardPack.desc.30006': '주민들이 주는 선물이에요.',
  'CardPack.name.30007': '도우미 팩',
  'CardPack.desc.30007': '주민들이 주는 선물이에요.',
  'CardPack.name.30008': '보금자리 팩',
  'CardPack.desc.30008': '주민들을 위한 새집이에요.',
  'CardPack.name.30101': '고급 주거',
  'CardPack.desc.30101': '파란색 이상의 주거 건물.',
  'CardPack.name.30102': '고급 채집',
  'CardPack.desc.30102': '파란색 이상의 채집 건물.',
  'CardPack.name.30103': '고급 생산',
  'CardPack.desc.30103': '파란색 이상의 생산 건물.',
  'CardPack.name.30104': '고급 상업',
  'CardPack.desc.30104': '파란색 이상의 상업 건물.',
  'CardPack.name.30105': '고급 공공',
  'CardPack.desc.30105': '파란색 이상의 공공 건물.',
  'CardPack.name.30106': '특급 주거',
  'CardPack.desc.30106': '보라색 이상의 주거 건물.',
  'CardPack.name.30107': '특급 채집',
  'CardPack.desc.30107': '보라색 이상의 채집 건물.',
  'CardPack.name.30108': '특급 생산',
  'CardPack.desc.30108': '보라색 이상의 생산 건물.',
  'CardPack.name.30109': '특급 상업',
  'CardPack.desc.30109': '보라색 이상의 상업 건물.',
  'CardPack.name.30110': '특급 공공',
  'CardPack.desc.30110': '보라색 이상의 공공 건물.',

  'CardPackPreviewPage.title': '미리 보기',
  // The chances equal the weights in the design tables.
  'CardPackPreviewPage.desc.10000':
    '<color=#ffffff><outline color=#66616d width=2>흰색</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>초록색</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 4.5%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 0.5%\n다음 이정표에서 팩이 더 푸짐해져요: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.10001':
    '<color=#ffffff><outline color=#66616d width=2>흰색</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>초록색</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 4.5%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 0.5%\n다음 이정표에서 팩이 더 푸짐해져요: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.11001':
    '<color=#ffffff><outline color=#66616d width=2>흰색</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>초록색</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 4.5%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 0.5%\n다음 이정표에서 팩이 더 푸짐해져요: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.20001':
    '주거, 상업, 공공 건물만 나와요.\n<color=#ffffff><outline color=#51924a width=2>초록색</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 5%',
  'CardPackPreviewPage.desc.20002':
    '채집과 생산 건물만 나와요.\n<color=#ffffff><outline color=#51924a width=2>초록색</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 5%',
  'CardPackPreviewPage.desc.20101':
    '주거 건물만 나와요.\n<color=#ffffff><outline color=#51924a width=2>초록색</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 5%',
  'CardPackPreviewPage.desc.20102':
    '채집 건물만 나와요.\n<color=#ffffff><outline color=#51924a width=2>초록색</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 5%',
  'CardPackPreviewPage.desc.20103':
    '생산 건물만 나와요.\n<color=#ffffff><outline color=#51924a width=2>초록색</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 5%',
  'CardPackPreviewPage.desc.20104':
    '상업 건물만 나와요.\n<color=#ffffff><outline color=#51924a width=2>초록색</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 5%',
  'CardPackPreviewPage.desc.20105':
    '공공 건물만 나와요.\n<color=#ffffff><outline color=#51924a width=2>초록색</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 5%',
  'CardPackPreviewPage.desc.30000':
    '<color=#ffffff><outline color=#51924a width=2>초록색</outline></color> 55%, <color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 35%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 9%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 1%',
  'CardPackPreviewPage.desc.30001':
    '<color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 7%',
  'CardPackPreviewPage.desc.30002':
    '<color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 7%',
  'CardPackPreviewPage.desc.30003':
    '<color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 20%',
  'CardPackPreviewPage.desc.30004':
    '<color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 7%',
  'CardPackPreviewPage.desc.30005':
    '<color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 20%',
  'CardPackPreviewPage.desc.30006':
    '<color=#ffffff><outline color=#66616d width=2>흰색</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>초록색</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 4.5%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 0.5%',
  'CardPackPreviewPage.desc.30007':
    '<color=#ffffff><outline color=#66616d width=2>흰색</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>초록색</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 4.5%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 0.5%',
  'CardPackPreviewPage.desc.30008':
    '주거 건물만 나와요.\n<color=#ffffff><outline color=#66616d width=2>흰색</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>초록색</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 4.5%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 0.5%',
  'CardPackPreviewPage.desc.30101':
    '주거 건물만 나와요.\n<color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 7%',
  'CardPackPreviewPage.desc.30102':
    '채집 건물만 나와요.\n<color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 7%',
  'CardPackPreviewPage.desc.30103':
    '생산 건물만 나와요.\n<color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 7%',
  'CardPackPreviewPage.desc.30104':
    '상업 건물만 나와요.\n<color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 7%',
  'CardPackPreviewPage.desc.30105':
    '공공 건물만 나와요.\n<color=#ffffff><outline color=#207da8 width=2>파란색</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 7%',
  'CardPackPreviewPage.desc.30106':
    '주거 건물만 나와요.\n<color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 20%',
  'CardPackPreviewPage.desc.30107':
    '채집 건물만 나와요.\n<color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 20%',
  'CardPackPreviewPage.desc.30108':
    '생산 건물만 나와요.\n<color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 20%',
  'CardPackPreviewPage.desc.30109':
    '상업 건물만 나와요.\n<color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 20%',
  'CardPackPreviewPage.desc.30110':
    '공공 건물만 나와요.\n<color=#ffffff><outline color=#a03dc0 width=2>보라색</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>금색</outline></color> 20%',

  'CardChest.name.121001': '보라 보물',
  'CardChest.name.121002': '황금 보물',
  'CardChest.name.122001': '보라 선택',
  'CardChest.name.122002': '황금 선택',
  'CardChest.desc.121000': '이 카드가 모두 당신 거예요.',
  'CardChest.desc.122001': '가장 마음에 드는 카드를 고르세요.',

  'CardChestDetail.label.limit': '고를 카드: {0}',
  'CardChestDetail.btn.claim': '받기',
  'CardChestDetail.tip.claimSuccess': '받았어요',
};
