/** Texts for rows of the design tables and for screens that were added later. */
export default {
  // Celebrities. In brackets: type (leader, sage, pioneer, craftsman) and sex, as in the table GreatPerson.

  // sage, man
  'Celebrity.name.1004': '소크라테스',
  'Celebrity.desc.1004':
    '아테네의 철학자, 기원전 470년경~399년. 글은 한 줄도 안 남겼지만 질문이 하도 좋아서 우리는 지금도 그 질문을 해요.',
  // craftsman, woman
  'Celebrity.name.1005': '사포',
  'Celebrity.desc.1005': '레스보스의 시인, 기원전 600년경. 남은 노래는 몇 곡뿐인데 오늘 아침에 쓴 것처럼 들려요.',
  // leader, man
  'Celebrity.name.1006': '한니발',
  'Celebrity.desc.1006': '카르타고의 장군, 기원전 247년~183년경. 코끼리까지 이끌고 눈 덮인 알프스를 넘었어요.',
  // pioneer, man
  'Celebrity.name.1007': '피테아스',
  'Celebrity.desc.1007':
    '마살리아의 선장, 기원전 325년경. 브리튼섬을 한 바퀴 돌고, 해가 거의 지지 않는 땅 이야기를 전했어요.',
  // craftsman, man
  'Celebrity.name.1008': '이솝',
  'Celebrity.desc.1008': '그리스의 이야기꾼, 기원전 600년경. 여우와 까마귀와 거북이 지금껏 우리를 가르쳐요.',
  // sage, woman
  'Celebrity.name.1009': '살레르노의 트로타',
  'Celebrity.desc.1009':
    '이탈리아 남부의 치료사, 12세기. 효과 있는 치료법을 적어 두었고 의사들이 삼백 년 동안 베껴 썼어요.',
  // pioneer, man
  'Celebrity.name.1010': '이븐 바투타',
  'Celebrity.desc.1010':
    '모로코의 여행가, 1304년~1368년경. 메카에 간다고 나서서 세상의 절반을 돌고 24년 만에 돌아왔어요.',
  // leader, woman
  'Celebrity.name.1011': '토미리스',
  'Celebrity.desc.1011': '마사게타이의 여왕, 기원전 6세기. 드넓은 초원에서 키루스 대왕을 물리쳤다고 전해져요.',
  // craftsman, man
  'Celebrity.name.1012': '비트루비우스',
  'Celebrity.desc.1012': '로마의 건축가, 기원전 1세기. 튼튼하고 쓸모 있고 아름다운 집을 짓는 법을 책 열 권에 담았어요.',
  // pioneer, woman
  'Celebrity.name.1013': '여행자 구드리드',
  'Celebrity.desc.1013': '노르드의 뱃사람, 980년경~1050년경. 아메리카에서 아이를 낳고, 훗날 로마까지 걸어갔어요.',
  // sage, man
  'Celebrity.name.1014': '오마르 하이얌',
  'Celebrity.desc.1014': '페르시아의 학자, 1048~1131년. 방정식을 풀고 한 해의 길이를 재고 장미에 대한 시를 썼어요.',
  // leader, man
  'Celebrity.name.2001': '율리우스 카이사르',
  'Celebrity.desc.2001': '로마의 정치가, 기원전 100~44년. 갈리아를 정복하고 그 일로 좋은 책을 썼어요. 윤년도 남겼고요.',
  // leader, woman
  'Celebrity.name.2002': '부디카',
  'Celebrity.desc.2002': '이케니족의 여왕, 1세기. 로마에 맞서 일어났고, 영국은 지금도 그 전차를 기억해요.',
  // craftsman, woman
  'Celebrity.name.2003': '무라사키 시키부',
  'Celebrity.desc.2003': '일본 궁정의 여인, 973년경~1014년경. 어쩌면 세계 최초의 소설일 겐지 이야기를 썼어요.',
  // leader, man
  'Celebrity.name.2004': '파칼',
  'Celebrity.desc.2004': '팔렝케의 왕, 603~683년. 열두 살에 왕위에 올라 68년 동안 다스렸어요. 건물 보는 눈이 남달랐죠.',
  // sage, man
  'Celebrity.name.2005': '아르키메데스',
  'Celebrity.desc.2005': '시라쿠사의 수학자, 기원전 287년경~212년. 가장 좋은 생각은 목욕하다 떠올랐어요.',
  // pioneer, man
  'Celebrity.name.2006': '정화',
  'Celebrity.desc.2006': '중국의 제독, 1371년~1433년경. 보물선을 이끌고 아프리카까지 가서 기린을 데려왔어요.',
  // sage, woman
  'Celebrity.name.2007': '힐데가르트 폰 빙엔',
  'Celebrity.desc.2007': '라인강가의 수녀원장, 1098~1179년. 식물을 잘 알고 음악을 짓고 황제들에게 조언했어요.',
  // craftsman, man
  'Celebrity.name.2008': '페이디아스',
  'Celebrity.desc.2008': '아테네의 조각가, 기원전 5세기. 금과 상아로 만든 제우스상은 세계의 불가사의였어요.',
  // leader, woman
  'Celebrity.name.2009': '제노비아',
  'Celebrity.desc.2009': '팔미라의 여왕, 3세기. 오아시스에서 일어나 로마에 맞섰고 이집트까지 다스렸어요.',
  // pioneer, man
  'Celebrity.name.2010': '마르코 폴로',
  'Celebrity.desc.2010': '베네치아의 상인, 1254~1324년. 중국 이야기를 어찌나 많이 했는지 믿는 사람이 별로 없었어요.',
  // sage, man
  'Celebrity.name.2011': '알콰리즈미',
  'Celebrity.desc.2011':
    '바그다드의 학자, 780년경~850년경. 대수학의 영어 이름은 그의 책에서, 알고리즘은 그의 이름에서 왔어요.',
  // craftsman, man
  'Celebrity.name.2012': '채륜',
  'Celebrity.desc.2012': '중국의 관리, 50년경~121년. 나무껍질과 넝마, 낡은 그물로 좋은 종이를 만들었어요.',
  // leader, woman
  'Celebrity.name.2013': '측천무후',
  'Celebrity.desc.2013': '중국의 황제, 624~705년. 자기 이름으로 나라를 다스린 단 한 명의 여성 황제였어요.',
  // pioneer, man
  'Celebrity.name.2014': '현장',
  'Celebrity.desc.2014': '중국의 승려, 602~664년. 십육 년에 걸쳐 인도까지 걸어갔다가 책 657권을 지고 돌아왔어요.',
  // sage, man
  'Celebrity.name.2015': '이븐 시나',
  'Celebrity.desc.2015': '부하라의 의사, 980~1037년. 의사들은 육백 년 동안 그의 책으로 공부했어요.',
  // craftsman, man
  'Celebrity.name.2016': '시난',
  'Celebrity.desc.2016': '오스만의 건축가, 1490년경~1588년. 다리와 목욕탕과 둥근 지붕을 수백 개나 지었어요.',
  // pioneer, woman
  'Celebrity.name.2017': '잔 바레',
  'Celebrity.desc.2017':
    '프랑스의 식물학자, 1740~1807년. 남자로 변장하고 배에 올라 여성 최초로 세계를 한 바퀴 돌았어요.',
  // sage, woman
  'Celebrity.name.2018': '반소',
  'Celebrity.desc.2018': '중국의 역사가, 45년경~116년경. 아버지가 시작한 위대한 역사책을 마무리했어요.',
  // craftsman, woman
  'Celebrity.name.2019': '아르테미시아 젠틸레스키',
  'Celebrity.desc.2019': '로마의 화가, 1593년~1656년경. 강한 여성을 이보다 잘 그린 사람은 없었어요.',
  // leader, woman
  'Celebrity.name.3001': '하트셉수트',
  'Celebrity.desc.3001': '이집트의 파라오, 기원전 15세기. 푼트 땅에 배를 보내고 나라에 평온한 스무 해를 안겨 줬어요.',
  // sage, man
  'Celebrity.name.3002': '공자',
  'Celebrity.desc.3002': '중국의 스승, 기원전 551~479년. 내가 싫은 일은 남에게도 하지 말라고 했어요.',
  // leader, man
  'Celebrity.name.3003': '만사 무사',
  'Celebrity.desc.3003': '말리의 황제, 14세기. 메카로 가는 길에 금을 하도 많이 나눠 줘서 카이로의 금값이 떨어졌어요.',
  // craftsman, man
  'Celebrity.name.3004': '레오나르도 다빈치',
  'Celebrity.desc.3004':
    '토스카나의 예술가, 1452~1519년. 유명한 미소를 그렸고, 몇백 년은 기다려야 할 기계들을 스케치했어요.',
  // leader, woman
  'Celebrity.name.3005': '클레오파트라',
  'Celebrity.desc.3005': '이집트의 마지막 여왕, 기원전 69~30년. 여러 언어를 말했고 로마의 권력자들과 당당히 겨뤘어요.',
  // sage, man
  'Celebrity.name.3006': '아리스토텔레스',
  'Celebrity.desc.3006': '그리스의 철학자, 기원전 384~322년. 별에서 문어까지, 거의 모든 것에 대해 썼어요.',
  // craftsman, man
  'Celebrity.name.3007': '임호테프',
  'Celebrity.desc.3007': '이집트의 건축가, 기원전 27세기. 피라미드를 생각해 냈고 훗날 치료의 신으로 모셔졌어요.',
  // pioneer, man
  'Celebrity.name.3008': '페르디난드 마젤란',
  'Celebrity.desc.3008': '포르투갈의 선장, 1480년경~1521년. 그의 함대가 처음으로 세계를 한 바퀴 돌았어요.',
  // leader, man
  'Celebrity.name.3009': '알렉산드로스 대왕',
  'Celebrity.desc.3009':
    '마케도니아의 왕, 기원전 356~323년. 인도까지 군대를 이끌었고, 스무 곳쯤 되는 도시에 자기 이름을 붙였어요.',
  // sage, woman
  'Celebrity.name.3010': '마리 퀴리',
  'Celebrity.desc.3010': '바르샤바 출신의 과학자, 1867~1934년. 새 원소 둘을 찾아내고 노벨상을 두 번 받았어요.',
  // craftsman, man
  'Celebrity.name.3011': '미켈란젤로',
  'Celebrity.desc.3011': '토스카나의 예술가, 1475~1564년. 사 년 동안 천장을 그렸고, 그 뒤로 목이 뻣뻣했어요.',
  // pioneer, woman
  'Celebrity.name.3012': '새커거위아',
  'Celebrity.desc.3012': '쇼쇼니족의 길잡이, 1788년경~1812년. 아기를 업고 아메리카 대륙의 절반을 가로질렀어요.',
  // pioneer, woman
  'Celebrity.name.3013': '에이다 러브레이스',
  'Celebrity.desc.3013': '런던의 수학자, 1815~1852년. 끝내 완성되지 않은 컴퓨터를 위해 프로그램을 썼어요.',
  // craftsman, man
  'Celebrity.name.30301': '호메로스',
  'Celebrity.desc.30301': '그리스의 시인, 기원전 8세기. 트로이와 아주아주 먼 귀갓길을 노래했어요.',
  // leader, man
  'Celebrity.name.30401': '키루스 대왕',
  'Celebrity.desc.30401': '페르시아의 왕, 기원전 6세기. 거대한 제국을 세우고 민족마다 자기 신을 모시게 했어요.',

  'CardPack.name.12001': '방랑자의 팩',
  'CardPack.desc.12001': '여러 땅에서 온 카드예요.',
  'CardPack.name.30111': '길드 팩',
  'CardPack.desc.30111': '종류 상관없이 파란색 이상 한 장.',
  'CardPack.name.30112': '명장 팩',
  'CardPack.desc.30112': '종류 상관없이 보라색이나 금색 한 장.',
  'CardPack.name.30201': '화덕 팩',
  'CardPack.desc.30201': '파란색 이상의 주거 건물 한 장.',
  'CardPack.name.30202': '수확 팩',
  'CardPack.desc.30202': '파란색 이상의 채집 건물 한 장.',
  'CardPack.name.30203': '공방 팩',
  'CardPack.desc.30203': '파란색 이상의 생산 건물 한 장.',
  'CardPack.name.30204': '시장 팩',
  'CardPack.desc.30204': '파란색 이상의 상업 건물 한 장.',
  'CardPack.name.30205': '축제 팩',
  'CardPack.desc.30205': '파란색 이상의 공공 건물 한 장.',
  'CardPack.name.30206': '길잡이 팩',
  'CardPack.desc.30206': '종류 상관없이 파란색 이상 한 장.',
  'CardPack.name.30207': '정상 팩',
  'CardPack.desc.30207': '종류 상관없이 파란색 이상 한 장.',

  'CardPackPreviewPage.desc.12001': '{odds.12001}\n이후의 이정표에서 팩이 더 푸짐해져요: {richerOdds.12001}',
  'CardPackPreviewPage.desc.30111': '{odds.30111}',
  'CardPackPreviewPage.desc.30112': '{odds.30112}',
  'CardPackPreviewPage.desc.30201': '주거 건물만 나와요.\n{odds.30201}',
  'CardPackPreviewPage.desc.30202': '채집 건물만 나와요.\n{odds.30202}',
  'CardPackPreviewPage.desc.30203': '생산 건물만 나와요.\n{odds.30203}',
  'CardPackPreviewPage.desc.30204': '상업 건물만 나와요.\n{odds.30204}',
  'CardPackPreviewPage.desc.30205': '공공 건물만 나와요.\n{odds.30205}',
  'CardPackPreviewPage.desc.30206': '{odds.30206}',
  'CardPackPreviewPage.desc.30207': '{odds.30207}',

  'PurchaseItem.name.1001': '보석 한 줌',
  'PurchaseItem.desc.1001': '여정에 쓸 보석이에요.',
  'PurchaseItem.name.1002': '보석 한 주머니',
  'PurchaseItem.desc.1002': '여정에 쓸 보석이에요.',
  'PurchaseItem.name.1003': '보석 한 그릇',
  'PurchaseItem.desc.1003': '여정에 쓸 보석이에요.',
  'PurchaseItem.name.1004': '보석 한 바구니',
  'PurchaseItem.desc.1004': '여정에 쓸 보석이에요.',
  'PurchaseItem.name.1005': '보석 한 상자',
  'PurchaseItem.desc.1005': '여정에 쓸 보석이에요.',
  'PurchaseItem.name.1006': '보석 보물 창고',
  'PurchaseItem.desc.1006': '여정에 쓸 보석이에요.',
  'PurchaseItem.name.4002': '건축가 꾸러미',
  'PurchaseItem.desc.4002': '다음 큰 계획에 쓸 재료예요.',
  'PurchaseItem.name.4003': '건축가 꾸러미',
  'PurchaseItem.desc.4003': '다음 큰 계획에 쓸 재료예요.',

  'Tutorial.desc.52F':
    '주민들이 땅을 개간하고 있어요. <color=#bbf778><outline color=#2c514f width=2>잠깐만요</outline></color>!',
  'Tutorial.desc.56F':
    '주민들이 건물을 짓고 있어요. <color=#bbf778><outline color=#2c514f width=2>잠깐만요</outline></color>!',
  'Tutorial.desc.65':
    '주민들이 땅을 개간하고 있어요. <color=#bbf778><outline color=#2c514f width=2>잠깐만요</outline></color>!',
  'Tutorial.desc.1022': '계속할까요? 휴대폰을 한 번 더 내려놓으면 나머지는 우리가 할게요.',

  'CampaignRes.name.4': '생산력',
  'CampaignRes.tip.desc.4': '공방이 마을의 생산력을 올리면 온 마을이 덕을 봐요.',

  'LineChartView.dataType.day.desc': '일간',
  'LineChartView.dataType.week.desc': '주간',
  'LineChartView.dataType.month.desc': '월간',
  'LineChartView.dataType.year.desc': '연간',

  'Unit.week': '주',
  'Unit.weeks': '주',

  // Effects that come without a figure.
  'Attribute.desc.502': '집중할 때 발전 시간을 더 얻어요',
  'Attribute.desc.503': '집중할 때 발전 시간을 더 얻어요',
  'Attribute.desc.601': '일할 주민이 필요해요',
  'Attribute.desc.602': '필요한 주민이 줄어요',
  'Attribute.desc.603': '필요한 주민이 줄어요',
  'Attribute.desc.702': '생산력을 더 많이 만들어요',
  'Attribute.desc.703': '생산력을 더 많이 만들어요',
  'Attribute.desc.704': '생산력을 더 빨리 만들어요',
  'Attribute.desc.705': '생산력을 더 빨리 만들어요',
  'Attribute.desc.802': '생산력을 덜 써요',
  'Attribute.desc.803': '생산력을 덜 써요',
  'Attribute.desc.804': '생산력을 더 천천히 써요',
  'Attribute.desc.805': '생산력을 더 천천히 써요',
  'Attribute.desc.10010':
    '인구 보너스를 더 쉽게 얻음 <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10011': '인구 보너스가 커져요',
  'Attribute.desc.10012':
    '행복도 보너스를 더 쉽게 얻음 <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10013': '행복도 보너스가 커져요',
  'Attribute.desc.10014':
    '생산력 보너스를 더 쉽게 얻음 <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10015': '생산력 보너스가 커져요',
  'Attribute.desc.10018': '주민 의뢰 보상이 늘어요',
  'Attribute.desc.10022': '이벤트 보상이 늘어요',
  'Attribute.desc.10027': '정찰병이 더 많이 가져와요',
  'Attribute.desc.10029': '도시에서 더 싸게 사요',
  'Attribute.desc.10030': '도시에 더 비싸게 팔아요',
  'Attribute.desc.10031': '도시의 값이 더 크게 오르내려요',
  'Attribute.desc.10032': '제단의 보상이 늘어요',
  'Attribute.desc.10033': '위인의 집에 주변 보너스가 생겨요',
};
