/** The collection: buildings, wonders, celebrities, civilizations. And the wonder on the map. */
export default {
  'BookPage.title.building': '건물',
  'BookPage.title.wonder': '불가사의',
  'BookPage.title.celebrity': '위인',
  'BookPage.title.faction': '문명 외교',
  'BookPage.label.process': '발견',

  // The progress follows.
  'CollectionBuff.name.1': '석기 시대 카드',
  'CollectionBuff.name.2': '청동기 시대 카드',
  'CollectionBuff.name.3': '철기 시대 카드',
  'CollectionBuff.name.4': '불가사의',
  'CollectionBuff.name.5': '지도자',
  'CollectionBuff.name.6': '현자',
  'CollectionBuff.name.7': '개척자',
  'CollectionBuff.name.8': '장인',
  'CollectionBuff.label.max': 'MAX',

  'BookWonderDetailView.btn.unlock': '활성화',
  'BookWonderDetailView.btn.share': '공유',

  'BookWonderReward.preview.title': '불가사의 보상',
  'BookWonderReward.preview.desc': '불가사의를 활성화하면 이런 보상을 받아요',

  'Wonder.name.1': '괴베클리 테페',
  'Wonder.desc.1':
    '아나톨리아 언덕 위에 둥글게 선 돌기둥들이에요. 어떤 도시보다 오래됐어요. 만 천 년도 더 전에 이 돌을 세운 사람들에게는 쇠도, 바퀴도, 그릇도 없었어요. 그래도 여우와 독수리와 전갈을 새길 줄 알았고, 친구도 아주 많았을 거예요.',
  'Wonder.name.2': '쿠푸왕의 피라미드',
  'Wonder.desc.2':
    '돌 이백만 개에 꼭짓점 하나. 아주 오랫동안 이보다 높은 건 없었어요. 메레르라는 사람이 나일강으로 석회암을 나르며 일기를 썼어요. 글이 적힌 파피루스 가운데 우리가 아는 가장 오래된 것인데, 거의 다 배 타는 이야기예요.',
  'Wonder.name.3': '스톤헨지',
  'Wonder.desc.3':
    '한 해의 가장 긴 날, 해가 딱 제자리에서 떠올라요. 1915년, 세실 첩이 경매에서 이 돌들을 샀어요. 의자를 사러 갔다고들 해요. 삼 년 뒤, 그는 돌들을 나라에 선물했어요.',
  'Wonder.name.4': '모아이',
  'Wonder.desc.4':
    '이스터섬의 돌 얼굴들이 마을을 지켜봐요. 섬 사람들은 늘 석상이 걸어왔다고 했어요. 2012년에 열여덟 명이 밧줄로 해 봤더니, 4톤짜리 복제품이 정말로 걸었어요.',
  'Wonder.name.5': '크노소스 궁전',
  'Wonder.desc.5':
    '방이 하도 많아 전설도 길을 잃었어요. 벽화 하나에서는 사람들이 달리는 황소 위로 공중제비를 넘어요. 어떻게 했는지 학자들은 아직도 다퉈요. 황소에게 물어본 사람은 없어요.',
  'Wonder.name.6': '파르테논 신전',
  'Wonder.desc.6':
    '곧은 선이 하나도 없는데 완벽해 보여요. 기둥은 살짝 배가 부르고 안쪽으로 기울었어요. 계속 자란다면 구름보다 훨씬 높은 데서 만날 거예요. 신전은 구 년쯤 만에 섰어요.',
  'Wonder.name.7': '병마용',
  'Wonder.desc.7':
    '흙으로 빚은 병사 수천 명, 얼굴은 모두 달라요. 1974년에 우물을 파던 농부들이 찾아냈어요. 예전에는 병사들이 빨강, 초록, 보라로 칠해져 있었어요. 시황제는 저승도 색깔이 있길 바랐나 봐요.',
  'Wonder.name.8': '콜로세움',
  'Wonder.desc.8':
    '좌석 오만 개에 아주 기발한 지붕이 있었어요. 해가 너무 뜨거우면 뱃사람들이 관중 위로 천막을 펼쳤어요. 자리를 잘 찾으라고 문마다 번호가 있었고, 몇 개는 지금도 읽을 수 있어요.',
  'Wonder.name.9': '마야 피라미드',
  'Wonder.desc.9':
    '계단이 숲 꼭대기보다 높이 솟아 있어요. 치첸이트사의 큰 피라미드 아래에서 손뼉을 쳐 보세요. 케찰이라는 새의 소리로 대답해요. 일부러 그렇게 지었는지는 아무도 몰라요.',
  'Wonder.name.10': '앙코르 와트',
  'Wonder.desc.10':
    '탑 다섯, 해자 하나, 그리고 일찍 일어날 만한 해돋이. 벽에는 여인이 이천 명 가까이 새겨져 있고, 머리 모양이 수십 가지예요. 12세기의 미용사들은 꽤 바빴겠죠.',
  'Wonder.name.11': '타지마할',
  'Wonder.desc.11':
    '빛 따라 달라지는 흰 대리석. 사랑으로 지었어요. 샤자한이 아내 뭄타즈마할을 위해 지었고, 이십 년쯤 걸렸어요. 탑 네 개는 바깥으로 살짝 기울었어요. 혹시 땅이 흔들려도 아내 쪽으로는 쓰러지지 않게요.',
  'Wonder.name.12': '뉴그레인지',
  'Wonder.desc.12':
    '한 해에 한 번, 겨울 해가 안쪽까지 찾아와요. 무덤은 오천 살이 넘었고, 빛은 17분만 머물러요. 안에서 보려고 수만 명이 추첨에 나서요. 뽑힌 사람들은 이제 구름이 없기를 빌어요.',
  'Wonder.name.13': '거석 신전',
  'Wonder.desc.13':
    '몰타섬에서는 거인들이 돌을 날랐다고 해요. 그중 한 거인은 콩과 꿀을 먹고 살며, 아기를 어깨에 올린 채 일하던 여인이었대요. 가장 오래된 신전은 오천 년 넘게 서 있어요.',
  'Wonder.name.14': '우르의 지구라트',
  'Wonder.desc.14':
    '산이 없는 땅에 세운 산이에요. 사천백 년쯤 전 우르남무왕이 짓고, 벽돌마다 자기 이름을 찍게 했어요. 천오백 년 뒤에 나보니두스왕이 고쳤는데, 그도 이름을 남겼답니다.',
  'Wonder.name.15': '카르나크 신전',
  'Wonder.desc.15':
    '이천 년에 걸쳐 자란 기둥 숲이에요. 신전이 너무 꽉 차자 사제들은 낡은 조각상을 뜰 아래 묻었어요. 청동으로 된 것만 만 칠천 개쯤이에요. 1903년에 다시 빛을 봤죠. 신들에게도 대청소가 필요해요.',
  'Wonder.name.16': '은허',
  'Wonder.desc.16':
    '상나라의 마지막 도읍. 궁금한 일을 뼈에 새겨 물었어요. 먼 훗날 약방에서는 이 뼈를 용골이라며 팔았고, 갈아서 약으로 썼어요. 1899년에 학자 왕의영이 글자를 알아봤어요. 그때는 벌써 꽤 많은 역사를 삼킨 뒤였어요.',
  'Wonder.name.17': '공중 정원',
  'Wonder.desc.17':
    '모두가 칭찬했지만 아직 아무도 찾지 못했어요. 네부카드네자르왕이 고향의 푸른 산을 그리워하는 왕비를 위해 가꿨다고 해요. 왕은 자기가 지은 것들을 아주 많이 적게 했어요. 그런데 정원 이야기는 한마디도 없어요.',
  'Wonder.name.18': '라 벤타',
  'Wonder.desc.18':
    '멕시코의 푸른 숲에 커다란 돌 머리가 있어요. 올메카 사람들은 뜰 아래에 작은 석상 열여섯 개를 묻었어요. 회의라도 하듯 모여 서 있어요. 나중에 누가 파 보고는 다들 잘 있는 걸 확인하고 다시 덮었어요.',
  'Wonder.name.19': '아소카의 돌기둥',
  'Wonder.desc.19':
    '누구나 읽도록 다정한 말을 돌에 새겼어요. 14세기에 한 술탄이 바퀴 42개짜리 수레로 하나를 델리에 옮겨 왔어요. 그런데 읽어 줄 학자가 없었죠. 1837년에야 제임스 프린셉이 읽어 냈어요.',
  'Wonder.name.20': '만리장성',
  'Wonder.desc.20':
    '언덕과 사막을 넘어, 한여름 내내 걸어도 끝이 없어요. 명나라 일꾼들은 회반죽에 찹쌀을 섞었고, 지금도 단단히 붙어 있어요. 참, 달에서는 안 보여요.',
  'Wonder.name.21': '트로이',
  'Wonder.desc.21':
    '언덕 하나에 도시 아홉, 그리고 유명한 말 한 마리. 1870년대에 하인리히 슐리만은 호메로스의 트로이를 어서 보고 싶어 서두르다 그만 뚫고 지나가 버렸어요. 그가 찾은 보물은 천 년이나 더 오래된 것이었어요.',
  'Wonder.name.22': '판테온',
  'Wonder.desc.22':
    '지붕으로 비가 들어와요. 원래 그렇게 지었대요. 천구백 년쯤 전에 하드리아누스가 지었고, 콘크리트 돔은 너비가 43미터예요. 문 위에는 전에 이 자리에 신전을 세운 아그리파의 이름을 새겼어요. 자기 이름은 빼고요.',
  'Wonder.name.23': '하드리아누스 방벽',
  'Wonder.desc.23':
    '바다에서 바다까지. 양 구경은 실컷 해요. 모든 병사가 그 날씨에 맞는 건 아니었어요. 가까운 요새에서 얇은 나무에 쓴 편지가 나왔는데, 누가 양말과 샌들과 속바지 두 벌을 보냈다고 적혀 있었어요.',

  'Wonder.point.name': '진행도',

  'WonderStage.title.1': '불가사의 1단계',
  'WonderStage.title.2': '불가사의 2단계',
  'WonderStage.title.3': '불가사의 3단계',
  'WonderStage.title.4': '불가사의 4단계',
  'WonderStage.title.5': '불가사의 완성',

  'WonderPage.tab.donate': '건설',
  'WonderPage.tab.altar': '제단',
  'WonderPage.title.altar': '제단',
  'WonderPage.rule.title': '안내',
  'WonderPage.rule.desc':
    '1. 불가사의는 네 단계로 지어요.\n2. 재료를 기부하면 건설이 나아가요.\n3. 시간이 필요한 단계도 있어요.\n4. 단계를 마칠 때마다 보상을 받아요.\n5. 한 번만 기부해도 마지막 보상을 함께 받아요.\n6. 단계를 마치면 제단에 바칠 공물이 생겨요.',
  'WonderPage.desc.stageReward': '단계마다 보상이 있어요. 한 번만 기부해도 마지막 보상을 함께 받아요.',
  'WonderPage.desc.condition': '다음 단계로 가려면 이게 필요해요',
  'WonderPage.desc.exchange': '재료를 눌러 기부하세요',
  'WonderPage.desc.altar': '재료를 바치고 깜짝 선물을 기다려 봐요',
  'WonderPage.desc.wonderComplete': '불가사의가 우뚝 섰어요. 오래오래 서 있을 거예요.',
  'WonderPage.label.leftTime': '기다릴 시간:',
  'WonderPage.label.timeEnd': '기다림이 끝났어요',
  'WonderPage.label.donateProgress': '진행도',
  'WonderPage.label.spinTimes': '남은 공물',
  'WonderPage.btn.donate': '기부',
  'WonderPage.btn.spin': '바치기',
  'WonderPage.tip.donateComplete': '불가사의를 다 지었어요. 이제 기부하지 않아도 돼요',
  'WonderPage.tip.altarNotOpen': '제단은 불가사의 2단계에 열려요',

  'WonderDonateView.title': '기부',
  'WonderDonateView.desc': '자원을 기부하면 불가사의가 완성에 가까워져요.',
  'WonderDonateView.tip.limit': '재료를 기부할 수 있는 횟수: {0} / {1}',

  'WonderStageReward.preview.title': '나올 수 있는 보상',
  'WonderStageReward.preview.desc':
    '이 단계에서는 이런 보상이 나와요. 제단에 바칠 공물: <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'WonderStageReward.claim.title': '단계 완료',
  'WonderStageReward.claim.desc':
    '이 보상은 당신 거예요. 제단에 바칠 공물: <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',

  'WonderAltarReward.title': '돌아온 선물',
  'WonderAltarReward.desc': '제단이 당신에게 미소 지었어요.',

  'WonderRankView.title': '기부',
  'WonderRankView.tip': '',
  'WonderRankView.btn.ok': '확인',
  'WonderRankView.desc.empty': '아직 아무도 기부하지 않았어요',
  'WonderRankView.tip.stageLock': '아직 시작하지 않은 단계예요',

  'WonderRankReward.preview.title': '보상',
  'WonderRankReward.preview.desc': '많이 기부할수록 많이 받아요.',

  'Celebrity.type.all': '전체',
  'Celebrity.type.1': '지도자',
  'Celebrity.type.2': '현자',
  'Celebrity.type.3': '개척자',
  'Celebrity.type.4': '장인',
  'Celebrity.quality.all': '모든 등급',
  'Celebrity.quality.1': '흰색',
  'Celebrity.quality.2': '초록색',
  'Celebrity.quality.3': '파란색',
  'Celebrity.quality.4': '보라색',
  'Celebrity.quality.5': '금색',
  'Celebrity.name.1001': '아소카',
  'Celebrity.name.1002': '히파티아',
  'Celebrity.name.1003': '레이프 에릭손',
  'Celebrity.desc.1001':
    '인도의 황제, 기원전 304년경~232년. 칼링가를 정복했지만, 거기서 본 것에 크게 흔들려 뉘우치는 말을 바위에 새기게 했어요.\n\n' +
    '그 뒤로는 군대 대신 스승들을 보내고, 길가에 나무를 심고 우물을 팠어요. 부엌까지 달라졌어요. 하루에 공작 두 마리와 사슴 한 마리만 쓰고, 곧 그것도 그만두겠다고 알렸거든요.',
  'Celebrity.desc.1002':
    '알렉산드리아의 학자, 355년경~415년. 수학과 별을 가르쳤고, 학생들은 그 강의를 들으러 바다를 건넜어요.\n\n' +
    '그중 시네시오스는 주교가 된 뒤에도 편지로 조언을 구했어요. 한번은 물이 얼마나 무거운지 알려 주는 도구를 부탁했죠. 히파티아의 책은 사라졌지만, 그의 편지는 아직 남아 있어요.',
  'Celebrity.desc.1003':
    '노르드의 뱃사람, 970년경~1020년경. 아버지 붉은 에이리크는 얼음투성이 섬에 초록 땅이라는 뜻의 그린란드라는 이름을 붙였어요. 사람들이 더 오고 싶어 하라고요.\n\n' +
    '레이프는 서쪽으로 더 나아가 콜럼버스보다 오백 년쯤 먼저 북아메리카 땅을 밟았어요. 사가에 따르면 거기서 포도를 찾아 빈란드라고 불렀대요. 뉴펀들랜드에서는 노르드 사람들의 집터가 발견됐어요.',

  'CelebrityDesc.label.specialAttribute': '특별한 효과:',

  'CelebritySetBuff.desc.101': '지도자 세 명',
  'CelebritySetBuff.desc.102': '현자 세 명',
  'CelebritySetBuff.desc.103': '개척자 세 명',
  'CelebritySetBuff.desc.104': '장인 세 명',
  'CelebritySetBuff.desc.105': '서로 다른 유형 셋',
  'CelebritySetBuff.desc.106': '파란색 위인 세 명',
  'CelebritySetBuff.desc.107': '보라색 위인 세 명',
  'CelebritySetBuff.desc.108': '금색 위인 세 명',
  'CelebritySetBuff.desc.109': '서로 다른 등급 셋',
  'CelebritySetBuff.desc.110': '남성 세 명',
  'CelebritySetBuff.desc.111': '여성 세 명',
  'CelebritySetBuff.desc.112': '지도자 두 명',
  'CelebritySetBuff.desc.113': '현자 두 명',
  'CelebritySetBuff.desc.114': '개척자 두 명',
  'CelebritySetBuff.desc.115': '장인 두 명',
  'CelebritySetBuff.desc.116': '서로 다른 유형 둘',
  'CelebritySetBuff.desc.117': '파란색 위인 두 명',
  'CelebritySetBuff.desc.118': '보라색 위인 두 명',
  'CelebritySetBuff.desc.119': '금색 위인 두 명',
  'CelebritySetBuff.desc.120': '서로 다른 등급 둘',

  'BookCelebrityDetailView.tab.buff': '보너스',
  'BookCelebrityDetailView.tab.info': '생애',
  'BookCelebrityDetailView.btn.unlock': '초대',
  'BookCelebrityDetailView.btn.upgrade': '레벨 업',
  'BookCelebrityDetailView.btn.max': 'MAX',

  'BookCelebrityUnlockView.title': '초대',
  'BookCelebrityUnlockView.btn.unlock': '초대',
  'BookCelebrityUnlockView.desc': '이 위인을 마을에 초대할까요?',

  'BookCelebrityUpgradeView.title': '레벨 업',
  'BookCelebrityUpgradeView.btn.upgrade': '레벨 업',
  'BookCelebrityUpgradeView.tip.success': '레벨이 올랐어요',

  'BookCelebrityResultView.tip': '새 친구가 함께하게 됐어요!',
  'BookCelebrityResultView.btn.confirm': '반가워요!',

  'CampaignCelebrityView.title': '위인',
  'CampaignCelebrityView.detail.buff': '보너스',
  'CampaignCelebrityView.buff.desc': '팀원끼리 잘 맞춰 고르면 팀 보너스를 받아요',
  'CampaignCelebrityView.btn.back': '뒤로',
  'CampaignCelebrityView.btn.activate': '부르기',
  'CampaignCelebrityView.btn.replace': '바꾸기',
  'CampaignCelebrityView.label.activated': '마을에 있음',
  'CampaignCelebrityView.label.leftTime': '다음 교체까지',
  'CampaignCelebrityView.tip.activated': '마을에 위인이 살고 있어요. 다른 위인을 불러도 돼요',
  'CampaignCelebrityView.tip.notActivated': '마을에 살 위인을 골라 주세요',
  'CampaignCelebrityView.tip.empty': '아직 위인이 없어요. 도감에서 초대해 보세요',
  'CampaignCelebrityView.tip.waitReplaceCD': '잠시 기다렸다가 다른 위인을 불러 주세요',
  'CampaignCelebrityView.tip.replaceSuccess': '새 위인이 이사 왔어요',

  'Faction.name.101': '이집트',
  'Faction.desc.101':
    '여름마다 나일강은 둑을 넘었고, 물이 빠지면 밭에 검은 진흙이 남았어요. 그래서 이집트 사람들은 자기 나라를 검은 땅이라고 불렀어요. 검은 땅은 빵과 맥주를 주었고, 언젠가는 꼭 세금 걷는 사람도 보내 주었죠.\n\n' +
    '기원전 3100년 무렵, 골짜기와 삼각주가 한 왕국이 됐어요. 왕국은 몇 번 쉬어 가며 삼천 년을 이어졌어요. 고양이에게는 살기 좋은 곳이었죠. 헤로도토스에 따르면, 고양이가 죽으면 온 식구가 눈썹을 밀었대요.\n\n' +
    '테베에서 왕의 무덤을 파던 일꾼들에게는 결근 명단이 있었어요. 한 사람은 전갈에 쏘였고, 한 사람은 맥주를 빚어야 했어요. 기원전 12세기에 품삯으로 받던 곡식이 늦어지자, 모두 연장을 내려놓고 신전 뒤에 주저앉았어요. 우리가 아는 첫 파업이에요.\n\n' +
    '기원전 30년에 클레오파트라가 세상을 떠나고, 이집트는 로마의 땅이 됐어요. 세월이 흘러 옛 글자를 읽는 사람은 아무도 남지 않았죠. 그러다 1822년, 샹폴리옹이 열쇠를 찾아냈어요. 이제는 뭐든 다시 읽을 수 있어요. 결근한 핑계까지도요.',
  'Faction.name.102': '그리스',
  'Faction.desc.102':
    '그리스 사람들은 연못가의 개구리처럼 바다를 빙 둘러싸고 산다고, 플라톤은 썼어요. 스페인에서 흑해까지 도시가 천 개쯤 있었고, 도시마다 제 법과 제 돈과 제 생각이 있었어요.\n\n' +
    '글자는 페니키아 사람들에게서 빌려 와 모음을 보탰어요. 아주 오래된 그리스어 문장 하나가 기원전 740년 무렵 아테네의 포도주 항아리에 새겨졌어요. 가장 사뿐히 춤추는 사람에게 이 항아리를 준다는 말이에요.\n\n' +
    '아테네 사람들은 한 해에 한 번, 한 사람을 십 년 동안 떠나보낼 수 있었어요. 깨진 그릇 조각에 이름을 새기면 됐죠. 플루타르코스의 이야기로는, 글을 못 쓰는 남자가 낯선 사람에게 부탁했대요. 아리스테이데스라고 써 달라고요. 다들 그를 정의로운 사람이라고 부르는 게 지겨웠거든요. 낯선 사람은 그대로 써 주었어요. 그가 아리스테이데스였어요.\n\n' +
    '기원전 146년, 로마 사람들은 그리스를 정복했어요. 그러고는 아들들을 아테네로 보냈어요. 공부하라고요.',
  'Faction.name.103': '메소포타미아',
  'Faction.desc.103':
    '티그리스강과 유프라테스강 사이에는 돌이 적고 좋은 나무도 거의 없었지만, 진흙만은 끝이 없었어요. 그래서 무엇이든 진흙으로 만들었어요. 집도, 항아리도, 낫까지도요. 오천 년도 더 전에는 진흙에 글자도 눌러 쓰기 시작했어요.\n\n' +
    '이곳 사람들은 육십씩 세는 걸 좋아했고, 그 버릇은 지금도 남아 있어요. 한 시간이 60분인 건 그 덕분이에요.\n\n' +
    '기원전 1750년 무렵, 난니라는 사람이 몹시 화가 났어요. 우르의 상인 에아나시르가 나쁜 구리를 내놓고, 심부름 간 사람에게 무례하게 굴었거든요. 난니는 그 일을 모두 점토에 적게 했고, 점토는 오래가요. 편지는 지금 런던의 박물관에 있고, 에아나시르는 온 세상에 이름을 알렸어요. 본인이 바란 방식은 아니겠지만요.\n\n' +
    '기원전 539년, 페르시아의 키루스가 바빌론을 차지했고, 그 뒤로도 다른 왕들이 왔어요. 서기들은 계속 썼어요. 우리가 아는 마지막 점토판은 1세기 것이에요. 행성들이 앞으로 어디에 있을지 적혀 있답니다.',
  'Faction.name.104': '인더스',
  'Faction.desc.104':
    '기원전 2600년 무렵, 인더스강과 가까운 강가에 큰 도시들이 자라났어요. 오늘날의 파키스탄과 인도예요. 어느 도시에서나 상인들은 똑같은 작은 돌 주사위로 무게를 달았어요. 가장 작은 것은 1그램도 안 됐죠. 누군가 꽤 꼼꼼했나 봐요.\n\n' +
    '그곳에는 왕이나 승리를 자랑하는 벽이 하나도 없어요. 대신 주사위와 장난감 수레, 새 모양 호루라기가 나왔어요.\n\n' +
    '글자는 아직 아무도 읽지 못했어요. 도와줄 사람이 가까이 있었는데도요. 사천 년도 더 전, 메소포타미아에 슈일리슈라는 사람이 살았어요. 그의 도장에는 멜루하 말의 통역이라고 적혀 있어요. 멜루하는 아마 인더스 강가의 나라였을 거예요. 아쉽게도 사전은 남기지 않았어요.\n\n' +
    '기원전 1900년 무렵부터 사람들은 도시를 떠나 마을로 옮겨 갔어요. 비를 믿을 수 없게 됐기 때문인지도 몰라요. 19세기에는 철길을 놓던 사람들이 하라파의 옛 벽돌을 가져다 철로 밑에 깔았어요. 기차가 무엇 위를 달리는지 알게 된 건 1920년대였어요.',
  'Faction.name.105': '마야',
  'Faction.desc.105':
    '사람은 어떻게 생겨났을까요? 마야의 옛 책 포폴 부흐는 알고 있어요. 신들은 먼저 진흙으로 빚어 봤지만, 물에 풀어져 버렸어요. 나무로 만든 사람은 마음속이 텅 비어 있었죠. 옥수수로 만든 사람만이 고맙다고 말했어요.\n\n' +
    '마야 사람들은 멕시코 남쪽에서 온두라스까지 작은 왕국 여럿을 이루고 살았어요. 점은 하나, 막대는 다섯, 조개껍데기는 아무것도 없다는 뜻이었어요. 그렇게 기원전 3114년의 어느 날부터 날을 셌어요. 2012년 12월에 큰 주기 하나가 다 차자, 다른 곳에서는 세상의 끝을 기다리는 사람도 있었어요. 마야의 달력에서는 그냥 다음 날이 왔답니다.\n\n' +
    '초콜릿은 마시는 것이었고, 거품이 나도록 높은 데서 따랐어요. 카카오 콩은 돈이기도 했으니, 모은 돈을 마실 수도 있었던 셈이에요.\n\n' +
    '9세기에는 전쟁과 가뭄 끝에 남쪽의 많은 도시가 비었어요. 마지막 자유로운 왕국은 1697년에 스페인 사람들에게 넘어갔어요. 마야 사람들은 지금도 있어요. 수백만 명이 마야의 말을 쓰고, 옥수수도 잘 자라고 있어요.',
  'Faction.name.106': '중국',
  'Faction.desc.106':
    '황허 가에서는 조가, 양쯔강 가에서는 벼가 자랐어요. 비단은 전설에 따르면 차 한 잔에서 시작됐어요. 누에고치 하나가 찻잔에 빠졌는데, 황제 헌원의 아내 누조가 건지려 하자 한 가닥 실로 풀려 버렸어요. 그런 실은 1킬로미터나 되기도 해요. 차는 벌써 식었겠죠.\n\n' +
    '삼천 년도 더 전에 사람들은 뼈에 글자를 새겼어요. 요즘 중국에서 글을 배우는 아이들도 그 가운데 산을 뜻하는 글자는 알아봐요.\n\n' +
    '132년, 학자 장형이 뤄양의 궁정에 용 여덟 마리가 달린 청동 그릇을 선보였어요. 용은 저마다 구슬을 물었고, 그 밑에는 두꺼비가 한 마리씩 입을 벌리고 앉아 있었어요. 어느 날 구슬 하나가 떨어졌어요. 아무도 아무것도 느끼지 못했는데 말이에요. 며칠 뒤 전령이 말을 타고 왔어요. 먼 서쪽에서 땅이 흔들렸던 거예요.\n\n' +
    '그 무렵 많은 로마 사람들은 비단이 나무에서 자란다고 믿었어요. 6세기에야 수도사들이 콘스탄티노폴리스에 답을 가져갔다고 해요. 속이 빈 지팡이에 숨긴 누에알이었어요.',
  'Faction.name.107': '페니키아',
  'Faction.desc.107':
    '레바논의 산과 바다 사이에는 밭 몇 뙈기와 항구 몇 곳, 그리고 수많은 삼나무가 들어갈 자리밖에 없었어요. 그래서 사람들은 배를 만들었어요. 스스로는 비블로스 사람, 시돈 사람, 티레 사람이라고 했어요. 페니키아 사람이라고 부른 건 그리스 사람들이에요.\n\n' +
    '글자는 22개였어요. 첫 글자의 이름은 알레프, 소라는 뜻이에요. 대문자 A를 거꾸로 뒤집어 보세요. 뿔 두 개를 달고 아직도 이쪽을 보고 있어요.\n\n' +
    '헤로도토스의 이야기로는, 기원전 600년 무렵 페니키아 뱃사람들이 이집트의 네코왕을 위해 아프리카를 한 바퀴 빙 돌았어요. 가는 길에 곡식을 심고, 거둘 때까지 기다렸다가 다시 떠났고, 삼 년째에 돌아왔어요. 그곳에서는 한낮의 해가 북쪽에 있더래요. 헤로도토스도 그 말만은 믿지 않았어요. 아프리카 남쪽 끝에서는 정말 그렇답니다.\n\n' +
    '기원전 146년, 로마는 그들이 세운 가장 큰 도시 카르타고를 무너뜨렸어요. 그들의 책은 파피루스에 쓰여 거의 다 사라졌어요. 그래서 글자를 건네준 사람들을 우리는 주로 남이 쓴 글로 알고 있어요.',
  'Faction.name.108': '페르시아',
  'Faction.desc.108':
    '기원전 550년 무렵, 페르시아는 이란고원의 작은 왕국이었어요. 오십 년 뒤, 그 왕들은 에게해에서 인더스강까지 다스렸어요. 그러려면 좋은 전령이 필요하죠. 눈도 비도, 더위도 밤도 그들을 막지 못했다고 헤로도토스는 썼어요.\n\n' +
    '페르시아 사람들이 중요한 일을 어떻게 정했는지도 들려줘요. 먼저 포도주를 마시며 의논해요. 다음 날 술이 깨면 다시 생각해요. 그래도 마음에 들면 그대로 했대요.\n\n' +
    '밭에는 손으로 판 몇 킬로미터짜리 땅굴로 물이 왔어요. 지금도 일하는 땅굴이 있어요. 그 물로 높은 담 안에 정원이 자랐고, 그런 정원을 부르던 옛말이 서양에서 낙원을 뜻하는 말이 됐어요.\n\n' +
    '기원전 330년, 제국은 알렉산드로스 대왕에게 넘어갔어요. 파르티아와 사산 왕조가 새 제국을 세웠고, 마지막 제국은 651년에 끝났어요. 정원은 그 모두보다 오래 살았어요. 타지마할 앞의 정원도 페르시아의 모양을 따랐답니다.',
  'Faction.name.109': '안데스',
  'Faction.desc.109':
    '안데스 사람들은 계단에 살아요. 맨 아래는 바다이고, 물고기가 있어요. 더 올라가면 옥수수가, 그 위에는 감자가 자라요. 꼭대기에는 라마가 서서 모두를 내려다봐요.\n\n' +
    '높은 곳은 밤이면 얼고 낮이면 해가 쨍쨍한데, 누군가 그걸 잘 써먹었어요. 감자를 밤새 밖에 두었다가 맨발로 밟아 물을 빼고, 나머지는 해에게 맡겨요. 그러면 몇 년이고 두고 먹을 수 있어서, 지금도 그렇게 만들어요.\n\n' +
    '15세기에 잉카 사람들은 제국을 세우기 시작했어요. 나중에는 길이가 4000킬로미터쯤 됐어요. 수레도 쇠도 동전도 없었지만, 매듭이 있었어요. 키푸라는 끈으로 장부를 적었거든요. 숫자는 우리도 읽을 수 있어요. 나머지는 이야기일지도, 아니면 또 감자일지도 몰라요.\n\n' +
    '1532년, 스페인 사람들이 잉카의 왕 아타우알파를 사로잡았고, 제국은 무너졌어요. 하지만 쿠스코 남쪽에서는 네 마을이 지금도 아푸리막강 위에 풀로 다리를 엮어요. 해마다 새것으로요. 헌 다리는 강물에 떠내려가고, 그다음엔 다 함께 춤을 춰요.',

  'Faction.favor.0': '만남',
  'Faction.favor.1': '대화',
  'Faction.favor.2': '협력',
  'Faction.favor.3': '동반자',
  'Faction.favor.4': '동맹',

  'BookFactionView.label.max': '가득',
  'BookFactionView.btn.detail': '둘러보기',

  'BookFactionDetailView.title': '문명 정보',
  'BookFactionDetailView.tab.favor': '외교',
  'BookFactionDetailView.tab.shop': '상점',
  'BookFactionDetailView.tab.info': '이야기',
  'BookFactionDetailView.tab.collect': '도시',
  'BookFactionDetailView.desc.favor': '이 자원을 선물하면 문명과의 우호가 깊어져요.',
  'BookFactionDetailView.btn.submit': '우정 쌓기',
  'BookFactionDetailView.label.empty': '품절',
  'BookFactionDetailView.tip.collectAttribute': '모든 도시를 찾으면 얻어요:',
  'BookFactionDetailView.tip.collect': '아직 찾지 못했어요. 역참에서 정찰병을 보내 찾아보세요',

  'FactionShopItem.label.purchaseTimes': '구매 횟수:',
  'FactionShopItem.btn.buy': '구매',
  'FactionShopItem.tip.purchaseSuccess': '구매했어요',
};
