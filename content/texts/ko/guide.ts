/** What the guide says to new players, and their quests. The step numbers are those of the table Tutorial. */
export default {
  // Clearing land and building
  'Tutorial.desc.1':
    '이 <color=#bbf778><outline color=#2c514f width=2>숲</outline></color>을 눌러 보세요. 나무 뒤에 우리 자리가 있어요.',
  'Tutorial.desc.2':
    '땅이 열렸어요. <color=#bbf778><outline color=#2c514f width=2>눌러서</outline></color> 건물을 지어요!',
  'Tutorial.desc.3':
    '이 <color=#bbf778><outline color=#2c514f width=2>건물</outline></color>을 눌러 보세요. 더 잘할 수 있어요.',
  'Tutorial.desc.4':
    '아직 거친 땅이에요. <color=#bbf778><outline color=#2c514f width=2>누르면</outline></color> 주민들이 개간해요.',
  'Tutorial.desc.5':
    '건물 하나 더 지을 자리예요! <color=#bbf778><outline color=#2c514f width=2>여기를 누르세요</outline></color>.',
  'Tutorial.desc.6':
    '땅이 더 필요해요. 이 땅은 인상이 좋네요. <color=#bbf778><outline color=#2c514f width=2>눌러 보세요</outline></color>!',
  'Tutorial.desc.7':
    '좋은 땅이에요. <color=#bbf778><outline color=#2c514f width=2>눌러서</outline></color> 건물을 지어요.',
  'Tutorial.desc.8':
    '저 너머엔 뭐가 있을까요? <color=#bbf778><outline color=#2c514f width=2>이 땅을 누르세요</outline></color>!',
  'Tutorial.desc.9':
    '빈 땅은 조금 쓸쓸해 보여요. <color=#bbf778><outline color=#2c514f width=2>눌러서</outline></color> 건물을 지어요.',
  'Tutorial.desc.10':
    '주민들이 더 넓게 살고 싶대요. <color=#bbf778><outline color=#2c514f width=2>이 땅을 누르세요</outline></color>!',
  'Tutorial.desc.11':
    '새 건물이 들어설 자리예요. <color=#bbf778><outline color=#2c514f width=2>눌러 보세요</outline></color>!',
  'Tutorial.desc.12':
    '땅이 늘면 활기도 늘어요. <color=#bbf778><outline color=#2c514f width=2>이 땅을 눌러</outline></color> 개간해요.',
  'Tutorial.desc.13':
    '이 땅이 당신을 기다려요. <color=#bbf778><outline color=#2c514f width=2>눌러서</outline></color> 건물을 지어요!',
  'Tutorial.desc.14':
    '<color=#bbf778><outline color=#2c514f width=2>[개간]</outline></color>을 누르면 주민들이 일을 시작해요.',
  'Tutorial.desc.15':
    "땅을 개간하려면 <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 />발전이 들어요. <color=#bbf778><outline color=#2c514f width=2>[개간]</outline></color>을 누르세요!",
  'Tutorial.desc.15F':
    '<color=#bbf778><outline color=#2c514f width=2>[개간]</outline></color>으로 이 땅을 표시하세요. 집중하는 동안 주민들이 개간할 거예요.',
  'Tutorial.desc.16':
    '이게 <color=#bbf778><outline color=#2c514f width=2>건물 카드</outline></color>예요. 골라 보세요!',
  'Tutorial.desc.17':
    '무엇을 지을까요? <color=#bbf778><outline color=#2c514f width=2>카드를 고르세요</outline></color>!',
  'Tutorial.desc.18':
    '거기 잘 어울려요! <color=#bbf778><outline color=#2c514f width=2>[건설]</outline></color>을 누르세요.',
  // Card packs
  'Tutorial.desc.19':
    '새 카드는 새 건물이에요. <color=#bbf778><outline color=#2c514f width=2>카드 팩</outline></color>을 열어 보세요!',
  'Tutorial.desc.20':
    '<color=#bbf778><outline color=#2c514f width=2>[뽑기]</outline></color>를 누르고 무엇이 나오나 보세요!',
  'Tutorial.desc.21': '뽑았어요! 카드는 이제 창고에 있어요.',
  'Tutorial.desc.22': '돌아가서 <color=#bbf778><outline color=#2c514f width=2>지어 볼까요</outline></color>?',
  // Development
  'Tutorial.desc.23':
    '이 막대가 가득 차면 건물이 <color=#bbf778><outline color=#2c514f width=2>발전</outline></color>을 가져와요.',
  'Tutorial.desc.24':
    "이게 <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>발전</outline></color>이에요. 땅을 개간하고 레벨을 올릴 때 써요.",
  'Tutorial.desc.24F':
    "이게 <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>발전</outline></color>이에요. 집중하는 동안 주민들이 모아요.",
  'Tutorial.desc.25':
    '이 건물의 <color=#bbf778><outline color=#2c514f width=2>상세 정보</outline></color>를 열어 보세요.',
  'Tutorial.desc.26':
    '<color=#bbf778><outline color=#2c514f width=2>[레벨 업]</outline></color>을 누르세요. 레벨이 높을수록 더 많이 가져와요!',
  'Tutorial.desc.27':
    '잘했어요! <color=#bbf778><outline color=#2c514f width=2>창을 닫고</outline></color> 땅으로 돌아가요.',
  // Goals and moving on
  'Tutorial.desc.28':
    '<color=#bbf778><outline color=#2c514f width=2>목표</outline></color>를 이뤘어요! 여기를 눌러 확인하세요.',
  'Tutorial.desc.29':
    '이 땅의 목표예요. 하나 이룰 때마다 <color=#bbf778><outline color=#2c514f width=2>보상</outline></color>을 받아요.',
  'Tutorial.desc.30':
    '여기서 할 일을 모두 해냈어요. 여기를 눌러 <color=#bbf778><outline color=#2c514f width=2>떠나요</outline></color>.',
  'Tutorial.desc.31':
    '<color=#bbf778><outline color=#2c514f width=2>[이주]</outline></color>를 누르세요. 새 땅이 기다려요!',
  'Tutorial.desc.32':
    '<color=#bbf778><outline color=#2c514f width=2>카드</outline></color>는 함께 가고, 땅은 두고 가요.',
  'Tutorial.desc.33': '여기를 눌러 새 땅에서 <color=#bbf778><outline color=#2c514f width=2>시작해요</outline></color>.',
  'Tutorial.desc.34':
    '마을에 무슨 일이 생겼어요! <color=#bbf778><outline color=#2c514f width=2>이벤트</outline></color>를 보세요.',
  'Tutorial.desc.35':
    '바쁘세요? <color=#bbf778><outline color=#2c514f width=2>시간 점프</outline></color>로 기다림은 건너뛰고 수확은 바로 받아요.',
  'Tutorial.desc.36':
    '<color=#bbf778><outline color=#2c514f width=2>마을 회관</outline></color>을 누르세요. 모든 일이 거기서 모여요.',
  'Tutorial.desc.37':
    '주민들에게 소원이 있어요. <color=#bbf778><outline color=#2c514f width=2>의뢰</outline></color>를 보세요!',
  'Tutorial.desc.38': '<color=#bbf778><outline color=#2c514f width=2>마을 회관</outline></color>에 들러 볼까요?',
  'Tutorial.desc.39':
    '빈자리가 모두 차면 마을이 <color=#bbf778><outline color=#2c514f width=2>보너스</outline></color>를 받아요.',
  'Tutorial.desc.40':
    '<color=#bbf778><outline color=#2c514f width=2>이 땅을 누르세요</outline></color>. 딱 맞는 건물을 찾아봐요.',
  'Tutorial.desc.41':
    '여기를 누르면 <color=#bbf778><outline color=#2c514f width=2>한 종류</outline></color>의 건물만 보여요.',
  'Tutorial.desc.42':
    '<color=#bbf778><outline color=#2c514f width=2>[주거]</outline></color>를 고르세요. 주민들에게 지붕이 필요해요.',
  'Tutorial.desc.43': '이 <color=#bbf778><outline color=#2c514f width=2>카드</outline></color>를 고르세요!',
  'Tutorial.desc.44': '<color=#bbf778><outline color=#2c514f width=2>[건설]</outline></color>을 누르세요!',
  'Tutorial.desc.45': '<color=#bbf778><outline color=#2c514f width=2>카드 팩</outline></color>에 선물이 있어요!',
  'Tutorial.desc.46': '<color=#bbf778><outline color=#2c514f width=2>시작 팩</outline></color>을 고르세요.',
  'Tutorial.desc.47': '무료예요. <color=#bbf778><outline color=#2c514f width=2>[뽑기]</outline></color>를 누르세요!',
  'Tutorial.desc.48':
    '이제 한 번에 <color=#bbf778><outline color=#2c514f width=2>열 장</outline></color>을 뽑을 수 있어요. 카드 팩을 여세요!',
  'Tutorial.desc.49':
    '한 번에 열 장! <color=#bbf778><outline color=#2c514f width=2>[뽑기 x10]</outline></color>을 누르세요.',
  'Tutorial.desc.50':
    '당신이 해낸 보상이에요. <color=#bbf778><outline color=#2c514f width=2>[받기]</outline></color>를 누르세요!',
  'Tutorial.desc.51':
    '레벨이 오르면 주민들이 <color=#bbf778><outline color=#2c514f width=2>살 자리</outline></color>가 늘어요.',
  // Waiting
  'Tutorial.desc.52':
    '주민들이 땅을 개간하고 있어요. <color=#bbf778><outline color=#2c514f width=2>잠깐만요</outline></color>!',
  'Tutorial.desc.53': '<color=#bbf778><outline color=#2c514f width=2>창을 닫고</outline></color> 땅으로 돌아가요.',
  'Tutorial.desc.54':
    '건물에서 뭔가 만들었어요. 눌러서 <color=#bbf778><outline color=#2c514f width=2>모으세요</outline></color>!',
  'Tutorial.desc.55': '여기 <color=#bbf778><outline color=#2c514f width=2>모을</outline></color> 게 있어요!',
  'Tutorial.desc.56':
    '주민들이 건물을 짓고 있어요. <color=#bbf778><outline color=#2c514f width=2>잠깐만요</outline></color>!',
  'Tutorial.desc.57':
    '첫 집이 일하고 있어요. <color=#bbf778><outline color=#2c514f width=2>잠깐만요</outline></color>!',
  'Tutorial.desc.58':
    '이 건물이 일하고 있어요. <color=#bbf778><outline color=#2c514f width=2>잠깐만요</outline></color>!',
  'Tutorial.desc.59':
    "<img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>발전</outline></color>이 {0} 더 필요해요. 건물들이 벌어다 줄 거예요!",
  'Tutorial.desc.60':
    '<color=#bbf778><outline color=#2c514f width=2>모든 목표</outline></color>를 이루면 새 땅이 열려요.',
  'Tutorial.desc.61':
    '<color=#bbf778><outline color=#2c514f width=2>[채집]</outline></color>을 고르세요. 원재료를 모아 오는 건물이에요.',
  'Tutorial.desc.62': '여기 <color=#bbf778><outline color=#2c514f width=2>빈 땅</outline></color>이 있어요. 누르세요!',
  'Tutorial.desc.63':
    '<color=#bbf778><outline color=#2c514f width=2>[철거]</outline></color>를 눌러 더 좋은 건물 자리를 만들어요.',
  'Tutorial.desc.64':
    '카드는 창고로 돌아가요. <color=#bbf778><outline color=#2c514f width=2>[확인]</outline></color>을 누르세요!',
  'Tutorial.desc.66':
    '이 건물의 수확이 가장 적어요. <color=#bbf778><outline color=#2c514f width=2>눌러 보세요</outline></color>!',
  'Tutorial.desc.67':
    '주민들이 많이 배웠어요. <color=#bbf778><outline color=#2c514f width=2>문화</outline></color>를 보세요!',
  'Tutorial.desc.68':
    '<color=#bbf778><outline color=#2c514f width=2>이정표</outline></color>에 닿았어요! 눌러서 보상을 받으세요.',
  // Drawn card, trade
  'Tutorial.desc.70':
    '카드의 <color=#bbf778><outline color=#2c514f width=2>색</outline></color>을 보면 얼마나 좋은지 알아요.',
  'Tutorial.desc.71':
    '저 너머에 다른 마을들이 있어요. 여기를 눌러 <color=#bbf778><outline color=#2c514f width=2>무역</outline></color>을 해요!',
  'Tutorial.desc.72':
    '이 <color=#bbf778><outline color=#2c514f width=2>정찰병</outline></color>은 떠날 준비가 됐어요. 눌러서 보내 주세요!',
  'Tutorial.desc.73':
    '방향을 고르고 <color=#bbf778><outline color=#2c514f width=2>[탐험]</outline></color>을 누르세요.',
  'Tutorial.desc.74':
    '정찰병이 길을 가고 있어요. <color=#bbf778><outline color=#2c514f width=2>잠깐만요</outline></color>!',
  'Tutorial.desc.75':
    '정찰병이 돌아왔어요! 눌러서 <color=#bbf778><outline color=#2c514f width=2>소식</outline></color>을 들어요.',
  'Tutorial.desc.76':
    '<color=#bbf778><outline color=#2c514f width=2>[생산]</outline></color>을 고르세요. 공방은 재료로 제품을 만들어요.',
  // Story
  'Tutorial.desc.1001': '안녕하세요! 여러 날 걸었더니 이제 발이 그만 가자고 하네요.',
  'Tutorial.desc.1002': '맑은 물과 좋은 흙, 다정한 바람이 있는 곳이에요.',
  'Tutorial.desc.1003': '여기 머물까요? 그럼 첫 집을 지어요!',
  'Tutorial.desc.1004': '정말 멋진 집이에요! 이제 땅이 더 필요해요. 옆 나무들도 이해해 줄 거예요.',
  'Tutorial.desc.1004F': '집 짓기 딱 좋은 자리예요! 이제 땅을 더 표시해요. 집중하는 동안 우리가 개간할게요.',
  'Tutorial.desc.1005': '보세요, 나무꾼들이 왔어요! 새 땅에 집을 짓고 싶대요.',
  'Tutorial.desc.1006': '잘 돌본 건물은 더 많이 가져와요. 레벨을 올려 봐요!',
  'Tutorial.desc.1006F': '잘 돌본 건물은 집중하는 동안에도 더 많이 가져와요. 레벨을 올려 봐요!',
  'Tutorial.desc.1007': '땅마다 목표가 있어요. 모두 이루면 새 땅이 기다려요.',
  'Tutorial.desc.1007F': '땅마다 목표가 있어요. 집중할 때마다 한 걸음 가까워져요.',
  'Tutorial.desc.1008': '새 이웃들이 왔는데 아직 지붕이 없어요. 도와줘요!',
  'Tutorial.desc.1009': '나그네가 카드 팩을 두고 갔어요. 카드마다 새로 배울 건물이 있어요.',
  'Tutorial.desc.1010': '카드와 레벨, 보석은 새 땅까지 함께 가요. 발전은 두고 가지만, 남은 만큼 레벨이 올라요.',
  'Tutorial.desc.1011': '사람들이 우리 이야기를 해요. 그게 문화예요. 새 길을 열어 주죠.',
  'Tutorial.desc.1012': '여기 뭐가 부족한지는 주민들이 제일 잘 알아요. 가끔 귀 기울여 주세요.',
  'Tutorial.desc.1013': '있는 힘껏 짓고 있어요. 오래 안 걸려요!',
  'Tutorial.desc.1014': '언덕 너머에 큰 도시들이 있대요. 정찰병이라면 찾을 수 있을 거예요.',
  'Tutorial.desc.1020': '도움이 필요해요. 쉬워요. 잠깐 휴대폰을 내려놓으면 돼요.',
  'Tutorial.desc.1021': '봤죠? 휴대폰을 내려놓았더니 땅이 열렸어요. 이제 건물을 지을 수 있어요.',
  'Tutorial.desc.1023': '오래 집중할수록 우리도 멀리 가요.',
  'Tutorial.desc.1024': '돌아오면 뭔가 자라 있어요. 날마다 그럴 거예요.',
  'Tutorial.desc.1025': '천천히 하세요. 여기선 아무도 서두르지 않아요.',
  'Tutorial.desc.1026': '이 골짜기 땅에는 이제 다 이름이 있어요. 언덕 너머엔 뭐가 있을까요?',
  'Tutorial.desc.1027': '엄격 모드에서는 보상이 더 좋아요.',
  'Tutorial.desc.room': '새 카드를 넣을 자리가 더 필요해요.',
  // Focus sessions
  'Tutorial.desc.3001':
    '여기를 눌러 <color=#bbf778><outline color=#2c514f width=2>집중</outline></color>해요. 그동안 마을의 시간이 흘러요.',
  'Tutorial.desc.3002':
    '<color=#bbf778><outline color=#2c514f width=2>첫 집중</outline></color>은 아주 짧아요. 몇 초면 끝나요.',
  'Tutorial.desc.3003':
    '<color=#bbf778><outline color=#2c514f width=2>[시작]</outline></color>을 누르고 휴대폰을 내려놓으세요.',
  'Tutorial.desc.3004':
    '<color=#bbf778><outline color=#2c514f width=2>시간이 흐르는</outline></color> 동안 주민들이 일해요. 깊이 숨을 쉬어 보세요.',
  'Tutorial.desc.3005':
    '해냈어요! 여기를 눌러 <color=#bbf778><outline color=#2c514f width=2>보상</outline></color>을 받으세요.',
  'Tutorial.desc.3006':
    '<color=#bbf778><outline color=#2c514f width=2>마을</outline></color>로 돌아가 무슨 일이 있었나 봐요.',
  'Tutorial.desc.3007':
    '집중해서 며칠을 벌었어요. 여기를 눌러 <color=#bbf778><outline color=#2c514f width=2>흘려보내요</outline></color>.',
  'Tutorial.desc.3008':
    '<color=#bbf778><outline color=#2c514f width=2>[출발]</outline></color>을 누르고 마을이 자라는 걸 보세요!',
  'Tutorial.desc.3009':
    '<color=#bbf778><outline color=#2c514f width=2>달력</outline></color>을 보면 여기서 며칠이 지났는지 알아요.',
  'Tutorial.desc.3010':
    '<color=#bbf778><outline color=#2c514f width=2>엄격 모드</outline></color>는 휴대폰과 거리를 두게 도와줘요.',
  'Tutorial.desc.3011': '켜면 <color=#bbf778><outline color=#2c514f width=2>보상을 더</outline></color> 받아요.',
  'Tutorial.desc.3012': '<color=#bbf778><outline color=#2c514f width=2>[확인]</outline></color>을 누르고 계속해요.',
  'Tutorial.desc.3013':
    '다시 <color=#bbf778><outline color=#2c514f width=2>집중</outline></color>할 시간이에요. 여기를 누르세요!',
  'Tutorial.desc.3014':
    '준비됐나요? <color=#bbf778><outline color=#2c514f width=2>[시작]</outline></color>을 누르세요!',
  'Tutorial.desc.3015':
    '휴대폰을 내려놓으세요. 나머지는 주민들이 <color=#bbf778><outline color=#2c514f width=2>맡을게요</outline></color>.',
  'Tutorial.desc.3016': '잘했어요! <color=#bbf778><outline color=#2c514f width=2>보상</outline></color>이 기다려요.',
  'Tutorial.desc.3017':
    '마을에 할 일이 더 있나요? <color=#bbf778><outline color=#2c514f width=2>집중</outline></color>하면 앞으로 나아가요.',
  'Tutorial.desc.3018':
    '<color=#bbf778><outline color=#2c514f width=2>건너뛸</outline></color> 날이 있어요. 여기를 누르세요!',
  'Tutorial.desc.3019':
    '<color=#bbf778><outline color=#2c514f width=2>마을</outline></color>에 무슨 일이 있었나 봐요. 아니면 짧은 집중을 한 번 더! 그다음엔 시간을 직접 골라요.',
  'Tutorial.desc.3020':
    '이제부터 시간은 직접 골라요. 그다음 <color=#bbf778><outline color=#2c514f width=2>[시작]</outline></color>을 누르세요!',

  // The progress follows in brackets.
  'TutorialQuest.desc.101': '첫 집 짓기',
  'TutorialQuest.desc.101F': '첫 집 짓기 시작하기',
  'TutorialQuest.desc.102': '새 땅 개간하기',
  'TutorialQuest.desc.102F': '개간할 땅 표시하기',
  'TutorialQuest.desc.103': '땅 하나 더 개간하기',
  'TutorialQuest.desc.104': '새 땅에 건물 짓기',
  'TutorialQuest.desc.104F': '다른 건물 짓기 시작하기',
  'TutorialQuest.desc.105': '땅 하나 더 개간하기',
  'TutorialQuest.desc.106': '새 건물 짓기',
  'TutorialQuest.desc.107': '뽑은 카드 짓기',
  'TutorialQuest.desc.107F': '뽑은 카드 짓기 시작하기',
  'TutorialQuest.desc.108': '건물 레벨 업',
  'TutorialQuest.desc.109': '땅 더 개간하기',
  'TutorialQuest.desc.110': '건물 레벨 업',
  'TutorialQuest.desc.111': '건물 카드 뽑기',
  'TutorialQuest.desc.112': '주거 건물 짓기',
  'TutorialQuest.desc.113': '채집 건물 짓기',
  'TutorialQuest.desc.114': '생산 건물 짓기',
  'TutorialQuest.desc.115': '상업 건물 짓기',
  'TutorialQuest.desc.116': '공공 건물 짓기',
  'TutorialQuest.desc.117': '건물 카드 뽑기',
  'TutorialQuest.desc.118': '땅 더 개간하기',
  'TutorialQuest.desc.119': '건물 레벨 업',
  'TutorialQuest.desc.120': '이 땅의 목표 이루기',
  'TutorialQuest.desc.121': '건물 레벨 업',
  'TutorialQuest.desc.121F': '건물 레벨 업',
  'TutorialQuest.desc.122': '땅 하나 더 개간하기',
  'TutorialQuest.desc.123': '주민들이 살 집 짓기',
  'TutorialQuest.desc.124': '건물 카드 뽑기',
  'TutorialQuest.desc.125': '건물 레벨 업',
  'TutorialQuest.desc.126': '한 건물의 레벨 올리기',
  'TutorialQuest.desc.127': '땅 더 개간하기',
  'TutorialQuest.desc.128': '시간 점프 하기',
  'TutorialQuest.desc.129': '주민 의뢰 전달하기',
  'TutorialQuest.desc.130': '이벤트 보상 받기',
  'TutorialQuest.desc.131': '새 땅으로 떠나기',
  'TutorialQuest.desc.132': '새 건물 짓기',
  'TutorialQuest.desc.133': '마을 회관 레벨 업',
  'TutorialQuest.desc.134': '땅 더 개간하기',
  'TutorialQuest.desc.135': '건물 카드 뽑기',
  'TutorialQuest.desc.136': '주거 카드 팩 열기',
  'TutorialQuest.desc.137': '새 건물 짓기',
  'TutorialQuest.desc.138': '새 카드 팩 열기',
  'TutorialQuest.desc.139': '모든 목표 이루기',
  'TutorialQuest.desc.139F': '새 땅으로 떠나기',
  'TutorialQuest.desc.140': '땅에 건물 짓기',
  'TutorialQuest.desc.141': '집에서 만든 것 모으기',
  'TutorialQuest.desc.142': '건물에서 만든 것 모으기',
  'TutorialQuest.desc.143': '시작 팩 열기',
  'TutorialQuest.desc.143F': '이정표 보상 받기',
  'TutorialQuest.desc.144': '땅 더 개간하기',
  'TutorialQuest.desc.145': '목표 보상 받기',
  'TutorialQuest.desc.146': '이정표 보상 받기',
  'TutorialQuest.desc.147': '다음 땅으로 떠나기',
  'TutorialQuest.desc.147F': '다음 땅으로 떠나기',
  'TutorialQuest.desc.148': '한 번에 카드 열 장 뽑기',
  'TutorialQuest.desc.150': '땅 더 개간하기',
  'TutorialQuest.desc.151': '새 건물 짓기',
  'TutorialQuest.desc.152': '골짜기 전체에 자리 잡기',
  'TutorialQuest.desc.153': '땅 더 개간하기',
  'TutorialQuest.desc.154': '새 카드 팩 열기',
  'TutorialQuest.desc.155': '한 건물의 레벨 올리기',
  'TutorialQuest.desc.156': '새 카드 팩 열기',
  'TutorialQuest.desc.157': '새 카드 짓기',
  'TutorialQuest.desc.158': '카드 한 장 더 뽑기',
  'TutorialQuest.desc.159': '한 건물의 레벨 올리기',
  'TutorialQuest.desc.160': '건물 레벨 업',
  'TutorialQuest.desc.161': '건물 레벨 업',
  'TutorialQuest.desc.162': '건물 레벨 업',
  'TutorialQuest.desc.163': '땅 하나 더 개간하기',
  'TutorialQuest.desc.164': '땅 하나 더 개간하기',
  'TutorialQuest.desc.165': '새 카드 팩 열기',
  'TutorialQuest.desc.166': '새 카드 짓기',
  'TutorialQuest.desc.167': '목표 보상 받기',
  'TutorialQuest.desc.168': '땅 더 개간하기',
  'TutorialQuest.desc.169': '한 건물의 레벨 올리기',
  'TutorialQuest.desc.170': '시간 점프 하기',
  'TutorialQuest.desc.171': '한 번에 카드 열 장 뽑기',
  'TutorialQuest.desc.172': '주민 돕기',
  'TutorialQuest.desc.173': '주민들 돕기',
  'TutorialQuest.desc.174': '땅 더 개간하기',
  'TutorialQuest.desc.175': '이벤트 보상 받기',
  'TutorialQuest.desc.176': '지도에서 건물 철거하기',
  'TutorialQuest.desc.177': '그 자리에 더 좋은 건물 짓기',
  'TutorialQuest.desc.178': '주민들 돕기',
  'TutorialQuest.desc.179': '땅 더 개간하기',
  'TutorialQuest.desc.180': '이벤트 보상 받기',
  'TutorialQuest.desc.181': '목표 보상 받기',
  'TutorialQuest.desc.182': '이벤트 보상 받기',
  'TutorialQuest.desc.183': '정찰병을 보내고 소식 듣기',
  'TutorialQuest.desc.184': '건물 레벨 업',
  'TutorialQuest.desc.185': '새 건물 짓기',
  'TutorialQuest.desc.186': '건물 레벨 업',
  'TutorialQuest.desc.187': '땅 더 개간하기',
  'TutorialQuest.desc.188': '건물 레벨 업',
  'TutorialQuest.desc.189': '주민들 돕기',
  'TutorialQuest.desc.190': '생산 건물 짓기',
  'TutorialQuest.desc.191': '건물 레벨 업',
  'TutorialQuest.desc.192': '정찰병 다시 보내기',
  'TutorialQuest.desc.201': '첫 집중 완료하기',
  'TutorialQuest.desc.202': '집중 완료하기',
  'TutorialQuest.desc.203': '땅을 개간하는 동안 집중하기',
  'TutorialQuest.desc.204': '집중 완료하기',
  'TutorialQuest.desc.205': '건물을 짓는 동안 집중하기',
  'TutorialQuest.desc.206': '집중 완료하기',
  'TutorialQuest.desc.207': '한 번 더 집중하기',
  'TutorialQuest.desc.208': '집중 완료하기',
  'TutorialQuest.desc.209': '집중 완료하기',
};
