/** The collection: buildings, wonders, celebrities, civilizations. And the wonder on the map. */
export default {
  'BookPage.title.building': 'Công trình',
  'BookPage.title.wonder': 'Kỳ quan',
  'BookPage.title.celebrity': 'Danh nhân',
  'BookPage.title.faction': 'Bang giao',
  'BookPage.label.process': 'Đã tìm thấy',

  // The progress follows.
  'CollectionBuff.name.1': 'Thẻ thời đồ đá',
  'CollectionBuff.name.2': 'Thẻ thời đồ đồng',
  'CollectionBuff.name.3': 'Thẻ thời đồ sắt',
  'CollectionBuff.name.4': 'Kỳ quan',
  'CollectionBuff.name.5': 'Lãnh đạo',
  'CollectionBuff.name.6': 'Hiền triết',
  'CollectionBuff.name.7': 'Tiên phong',
  'CollectionBuff.name.8': 'Nghệ nhân',
  'CollectionBuff.label.max': 'MAX',

  'BookWonderDetailView.btn.unlock': 'Kích hoạt',
  'BookWonderDetailView.btn.share': 'Chia sẻ',

  'BookWonderReward.preview.title': 'Thưởng kỳ quan',
  'BookWonderReward.preview.desc': 'Kích hoạt kỳ quan này, bạn sẽ nhận được',

  'Wonder.name.1': 'Göbekli Tepe',
  'Wonder.desc.1':
    'Những vòng cột chạm khắc trên đồi Anatolia, già hơn mọi thành phố. Hơn 11.000 năm trước, những người dựng chúng không có kim loại, không có bánh xe, không có cả nồi. Nhưng họ biết khắc cáo, kền kền và bọ cạp, và hẳn là rất đông bạn.',
  'Wonder.name.2': 'Kim tự tháp Khufu',
  'Wonder.desc.2':
    'Hai triệu khối đá, một đỉnh nhọn. Suốt bao đời không gì cao hơn. Một người tên Merer chở đá vôi trên sông Nile về đây và ghi nhật ký. Đó là cuộn giấy cói có chữ cổ nhất mà ta biết, và phần lớn kể chuyện đi thuyền.',
  'Wonder.name.3': 'Stonehenge',
  'Wonder.desc.3':
    'Vào ngày dài nhất năm, mặt trời mọc đúng nơi nó phải mọc. Năm 1915, Cecil Chubb mua những tảng đá này trong một buổi đấu giá. Nghe nói ông đến đó để mua ghế. Ba năm sau, ông tặng chúng cho đất nước.',
  'Wonder.name.4': 'Tượng Moai',
  'Wonder.desc.4':
    'Những gương mặt đá trên đảo Phục Sinh, dõi theo các ngôi làng. Dân đảo xưa nay vẫn bảo các bức tượng tự đi bộ đến. Năm 2012, mười tám người thử kéo bằng dây thừng, và một bản sao nặng bốn tấn đã bước đi thật.',
  'Wonder.name.5': 'Cung điện Knossos',
  'Wonder.desc.5':
    'Nhiều phòng đến nỗi một truyền thuyết đi lạc trong đó. Trên một bức tường, có người nhào lộn qua lưng con bò tót đang chạy. Giới học giả vẫn tranh cãi họ làm thế bằng cách nào. Chẳng ai hỏi con bò.',
  'Wonder.name.6': 'Đền Parthenon',
  'Wonder.desc.6':
    'Không có lấy một đường thẳng, vậy mà trông hoàn hảo. Các cột hơi phình và nghiêng vào trong. Nếu cứ mọc tiếp, chúng sẽ gặp nhau tít trên những tầng mây. Còn ngôi đền thì dựng xong trong khoảng chín năm.',
  'Wonder.name.7': 'Đội quân đất nung',
  'Wonder.desc.7':
    'Hàng nghìn chiến binh đất nung, không hai gương mặt nào giống nhau. Năm 1974, mấy người nông dân đào giếng thì gặp họ. Ngày xưa các chiến binh được tô màu: đỏ, xanh lục, cả tím nữa. Tần Thủy Hoàng muốn thế giới bên kia phải có màu.',
  'Wonder.name.8': 'Đấu trường Colosseum',
  'Wonder.desc.8':
    'Năm vạn chỗ ngồi và một mái che rất khôn khéo. Khi nắng quá gắt, các thủy thủ kéo một tấm bạt che cho khán giả. Cổng nào cũng có số để ai nấy tìm được chỗ. Vài con số nay vẫn đọc được.',
  'Wonder.name.9': 'Kim tự tháp Maya',
  'Wonder.desc.9':
    'Những bậc thang vươn lên khỏi ngọn cây rừng. Hãy vỗ tay dưới chân kim tự tháp lớn ở Chichén Itzá, nó sẽ đáp lại bằng tiếng chim quetzal. Không ai biết người xưa có cố ý không.',
  'Wonder.name.10': 'Angkor Wat',
  'Wonder.desc.10':
    'Năm ngọn tháp, một hào nước và một bình minh đáng để dậy sớm. Gần hai nghìn phụ nữ được khắc trên tường, với hàng chục kiểu tóc. Thợ làm tóc thế kỷ 12 chắc bận lắm.',
  'Wonder.name.11': 'Taj Mahal',
  'Wonder.desc.11':
    'Cẩm thạch trắng đổi màu theo nắng. Xây vì tình yêu. Shah Jahan cho xây lăng này cho vợ là Mumtaz Mahal, mất chừng hai mươi năm. Bốn ngọn tháp hơi nghiêng ra ngoài. Lỡ có ngày đất rung, chúng sẽ ngã về phía xa bà.',
  'Wonder.name.12': 'Newgrange',
  'Wonder.desc.12':
    'Mỗi năm một lần, nắng mùa đông tìm được lối vào trong. Ngôi mộ đã hơn 5.000 tuổi, và ánh sáng chỉ ở lại 17 phút. Hàng vạn người bốc thăm để được một chỗ bên trong. Ai trúng thì lại cầu cho trời đừng có mây.',
  'Wonder.name.13': 'Đền cự thạch Malta',
  'Wonder.desc.13':
    'Ở Malta, người ta kể rằng chính người khổng lồ đã khuân đá. Chuyện kể rằng có một bà khổng lồ sống bằng đậu và mật ong, vừa làm vừa cõng con trên vai. Những ngôi đền cổ nhất đã đứng đó hơn 5.000 năm.',
  'Wonder.name.14': 'Đại đền tháp Ur',
  'Wonder.desc.14':
    'Một ngọn núi cho xứ sở không có núi. Vua Ur-Nammu xây nó khoảng 4.100 năm trước và cho đóng tên mình lên gạch. Một nghìn năm trăm năm sau, vua Nabonidus sửa lại, và cũng ký tên.',
  'Wonder.name.15': 'Đền Karnak',
  'Wonder.desc.15':
    'Một rừng cột, mọc dần suốt hai nghìn năm. Khi đền quá chật, các thầy tế chôn bớt tượng cũ dưới một khoảng sân, riêng tượng đồng đã khoảng 17.000. Năm 1903, chúng lại thấy ánh mặt trời. Thần linh cũng cần tổng vệ sinh.',
  'Wonder.name.16': 'Ân Khư',
  'Wonder.desc.16':
    'Kinh đô cuối cùng của nhà Thương, nơi câu hỏi được khắc lên xương. Mãi về sau, các hiệu thuốc bán chúng với tên long cốt và nghiền ra làm thuốc. Năm 1899, học giả Vương Ý Vinh để ý thấy những nét chữ. Lúc ấy, không ít lịch sử đã bị uống mất rồi.',
  'Wonder.name.17': 'Vườn treo Babylon',
  'Wonder.desc.17':
    'Ai cũng ca ngợi, mà đến nay chưa ai tìm thấy. Tương truyền vua Nebuchadnezzar trồng vườn cho hoàng hậu, người nhớ núi xanh quê nhà. Ông cho viết rất nhiều về những gì mình xây. Về khu vườn thì không một chữ.',
  'Wonder.name.18': 'La Venta',
  'Wonder.desc.18':
    'Những chiếc đầu đá khổng lồ giữa màu xanh Mexico. Dưới một khoảng sân, người Olmec chôn mười sáu bức tượng nhỏ, đứng tụm lại như đang họp. Về sau có người đào lên, thấy vẫn còn đủ, rồi lại lấp hố.',
  'Wonder.name.19': 'Trụ đá Ashoka',
  'Wonder.desc.19':
    'Lời nhân hậu khắc vào đá, để ai cũng đọc được. Vào thế kỷ 14, một vị sultan cho chở một trụ về Delhi trên cỗ xe 42 bánh. Không học giả nào đọc nổi cho ông nghe. Năm 1837, James Prinsep làm được.',
  'Wonder.name.20': 'Vạn Lý Trường Thành',
  'Wonder.desc.20':
    'Vượt đồi núi và sa mạc, đi cả mùa hè cũng không hết. Thời Minh, thợ xây trộn gạo nếp vào vữa, và vữa ấy bám đến tận nay. Còn nữa, đứng trên Mặt Trăng thì không thấy được trường thành đâu.',
  'Wonder.name.21': 'Thành Troia',
  'Wonder.desc.21':
    'Chín thành phố trên một ngọn đồi, và một con ngựa lừng danh. Vào thập niên 1870, Heinrich Schliemann vội tìm thành Troia của Homer đến nỗi đào xuyên qua nó luôn. Kho báu ông tìm thấy thì già hơn cả nghìn năm.',
  'Wonder.name.22': 'Đền Pantheon',
  'Wonder.desc.22':
    'Mưa rơi qua lỗ trên mái. Người ta cố ý đấy. Hadrian xây đền khoảng 1.900 năm trước, với mái vòm bê tông rộng 43 mét. Trên cửa, ông ghi tên Agrippa, người từng có ngôi đền ở chỗ này. Tên ông thì không thấy.',
  'Wonder.name.23': 'Tường Hadrian',
  'Wonder.desc.23':
    'Từ bờ biển này sang bờ biển kia, ngắm được rất nhiều cừu. Không phải người lính nào cũng hợp với thời tiết ở đây. Trong một pháo đài gần đó có lá thư viết trên gỗ mỏng: ai đó đã gửi tất, dép và hai chiếc quần lót.',

  'Wonder.point.name': 'Tiến độ',

  'WonderStage.title.1': 'Kỳ quan: giai đoạn I',
  'WonderStage.title.2': 'Kỳ quan: giai đoạn II',
  'WonderStage.title.3': 'Kỳ quan: giai đoạn III',
  'WonderStage.title.4': 'Kỳ quan: giai đoạn IV',
  'WonderStage.title.5': 'Kỳ quan hoàn thành',

  'WonderPage.tab.donate': 'Xây dựng',
  'WonderPage.tab.altar': 'Bàn thờ',
  'WonderPage.title.altar': 'Bàn thờ',
  'WonderPage.rule.title': 'Luật chơi',
  'WonderPage.rule.desc':
    '1. Kỳ quan được dựng qua bốn giai đoạn.\n2. Quyên góp nguyên liệu để công trình đi tới.\n3. Có giai đoạn còn cần thời gian.\n4. Xong mỗi giai đoạn đều có phần thưởng.\n5. Chỉ cần quyên góp một lần là được chia phần thưởng cuối.\n6. Giai đoạn hoàn thành mang lại lễ vật cho bàn thờ.',
  'WonderPage.desc.stageReward': 'Giai đoạn nào cũng có phần thưởng. Chỉ cần quyên góp một lần là được chia phần cuối.',
  'WonderPage.desc.condition': 'Hoàn thành những điều này để sang giai đoạn sau',
  'WonderPage.desc.exchange': 'Nhấn vào nguyên liệu để quyên góp',
  'WonderPage.desc.altar': 'Dâng nguyên liệu rồi chờ xem điều bất ngờ',
  'WonderPage.desc.wonderComplete': 'Kỳ quan đã sừng sững, và sẽ còn đứng đó rất lâu.',
  'WonderPage.label.leftTime': 'Thời gian chờ:',
  'WonderPage.label.timeEnd': 'Đã chờ xong',
  'WonderPage.label.donateProgress': 'Tiến độ',
  'WonderPage.label.spinTimes': 'Lễ vật còn lại',
  'WonderPage.btn.donate': 'Quyên góp',
  'WonderPage.btn.spin': 'Dâng',
  'WonderPage.tip.donateComplete': 'Kỳ quan đã xong, không cần quyên góp nữa',
  'WonderPage.tip.altarNotOpen': 'Bàn thờ mở khi kỳ quan đến giai đoạn II',

  'WonderDonateView.title': 'Quyên góp',
  'WonderDonateView.desc': 'Góp nguyên liệu để kỳ quan sớm thành hình.',
  'WonderDonateView.tip.limit': 'Số lần còn có thể quyên góp: {0} / {1}',

  'WonderStageReward.preview.title': 'Thưởng có thể nhận',
  'WonderStageReward.preview.desc':
    'Giai đoạn này có thể mang lại những phần thưởng sau, cùng lễ vật cho bàn thờ: <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'WonderStageReward.claim.title': 'Xong một giai đoạn',
  'WonderStageReward.claim.desc':
    'Phần thưởng này là của bạn, cùng lễ vật cho bàn thờ: <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',

  'WonderAltarReward.title': 'Quà đáp lễ',
  'WonderAltarReward.desc': 'Bàn thờ đã ưu ái bạn.',

  'WonderRankView.title': 'Bảng quyên góp',
  'WonderRankView.tip': '',
  'WonderRankView.btn.ok': 'OK',
  'WonderRankView.desc.empty': 'Chưa có ai quyên góp',
  'WonderRankView.tip.stageLock': 'Giai đoạn này chưa bắt đầu',

  'WonderRankReward.preview.title': 'Phần thưởng',
  'WonderRankReward.preview.desc': 'Góp càng nhiều, nhận càng nhiều.',

  'Celebrity.type.all': 'Tất cả',
  'Celebrity.type.1': 'Lãnh đạo',
  'Celebrity.type.2': 'Hiền triết',
  'Celebrity.type.3': 'Tiên phong',
  'Celebrity.type.4': 'Nghệ nhân',
  'Celebrity.quality.all': 'Mọi phẩm chất',
  'Celebrity.quality.1': 'Trắng',
  'Celebrity.quality.2': 'Lục',
  'Celebrity.quality.3': 'Lam',
  'Celebrity.quality.4': 'Tím',
  'Celebrity.quality.5': 'Vàng',
  'Celebrity.name.1001': 'Ashoka',
  'Celebrity.name.1002': 'Hypatia',
  'Celebrity.name.1003': 'Leif Erikson',
  'Celebrity.desc.1001':
    'Hoàng đế Ấn Độ, khoảng 304 đến 232 TCN. Ông chinh phục xứ Kalinga, và những gì nhìn thấy ở đó làm ông bàng hoàng đến mức cho khắc lời hối hận lên đá.\n\n' +
    'Từ đó, ông gửi thầy giáo đi thay cho quân đội, cho trồng cây dọc đường và đào giếng. Đến nhà bếp cũng phải đổi: mỗi ngày hai con công và một con hươu, ông tuyên bố, và sắp tới thì chẳng còn con nào.',
  'Celebrity.desc.1002':
    'Học giả thành Alexandria, khoảng năm 355 đến 415. Bà dạy toán học và thiên văn, học trò vượt biển đến nghe bà giảng.\n\n' +
    'Một người trong số họ, Synesius, đã làm giám mục mà vẫn viết thư xin bà lời khuyên. Có lần ông nhờ bà làm một dụng cụ cho biết nước nặng bao nhiêu. Sách của bà đã mất, còn thư của ông thì nay vẫn đọc được.',
  'Celebrity.desc.1003':
    'Nhà hàng hải Bắc Âu, khoảng năm 970 đến 1020. Cha ông, Erik Đỏ, đặt tên cho một hòn đảo đầy băng là Greenland, nghĩa là xứ xanh, để nhiều người muốn đến hơn.\n\n' +
    'Leif đi tiếp về phía tây và đặt chân lên Bắc Mỹ, trước Columbus chừng năm trăm năm. Theo các saga, ông thấy nho ở đó và gọi nơi ấy là Vinland. Ở Newfoundland, người ta đã tìm thấy dấu vết những ngôi nhà Bắc Âu.',

  'CelebrityDesc.label.specialAttribute': 'Hiệu ứng đặc biệt:',

  'CelebritySetBuff.desc.101': 'Ba lãnh đạo',
  'CelebritySetBuff.desc.102': 'Ba hiền triết',
  'CelebritySetBuff.desc.103': 'Ba người tiên phong',
  'CelebritySetBuff.desc.104': 'Ba nghệ nhân',
  'CelebritySetBuff.desc.105': 'Ba loại khác nhau',
  'CelebritySetBuff.desc.106': 'Ba danh nhân lam',
  'CelebritySetBuff.desc.107': 'Ba danh nhân tím',
  'CelebritySetBuff.desc.108': 'Ba danh nhân vàng',
  'CelebritySetBuff.desc.109': 'Ba phẩm chất khác nhau',
  'CelebritySetBuff.desc.110': 'Ba người nam',
  'CelebritySetBuff.desc.111': 'Ba người nữ',
  'CelebritySetBuff.desc.112': 'Hai lãnh đạo',
  'CelebritySetBuff.desc.113': 'Hai hiền triết',
  'CelebritySetBuff.desc.114': 'Hai người tiên phong',
  'CelebritySetBuff.desc.115': 'Hai nghệ nhân',
  'CelebritySetBuff.desc.116': 'Hai loại khác nhau',
  'CelebritySetBuff.desc.117': 'Hai danh nhân lam',
  'CelebritySetBuff.desc.118': 'Hai danh nhân tím',
  'CelebritySetBuff.desc.119': 'Hai danh nhân vàng',
  'CelebritySetBuff.desc.120': 'Hai phẩm chất khác nhau',

  'BookCelebrityDetailView.tab.buff': 'Thưởng',
  'BookCelebrityDetailView.tab.info': 'Cuộc đời',
  'BookCelebrityDetailView.btn.unlock': 'Mời',
  'BookCelebrityDetailView.btn.upgrade': 'Nâng cấp',
  'BookCelebrityDetailView.btn.max': 'MAX',

  'BookCelebrityUnlockView.title': 'Mời danh nhân',
  'BookCelebrityUnlockView.btn.unlock': 'Mời',
  'BookCelebrityUnlockView.desc': 'Mời danh nhân này về với dân của bạn?',

  'BookCelebrityUpgradeView.title': 'Nâng cấp',
  'BookCelebrityUpgradeView.btn.upgrade': 'Nâng cấp',
  'BookCelebrityUpgradeView.tip.success': 'Đã lên cấp',

  'BookCelebrityResultView.tip': 'Một người bạn mới vừa về với chúng ta!',
  'BookCelebrityResultView.btn.confirm': 'Chào mừng!',

  'CampaignCelebrityView.title': 'Danh nhân',
  'CampaignCelebrityView.detail.buff': 'Thưởng',
  'CampaignCelebrityView.buff.desc': 'Cùng nhau chọn khéo, cả đội sẽ có thưởng',
  'CampaignCelebrityView.btn.back': 'Quay lại',
  'CampaignCelebrityView.btn.activate': 'Mời về',
  'CampaignCelebrityView.btn.replace': 'Thay',
  'CampaignCelebrityView.label.activated': 'Đang ở thị trấn',
  'CampaignCelebrityView.label.leftTime': 'Đổi được sau',
  'CampaignCelebrityView.tip.activated': 'Một danh nhân đang ở thị trấn. Bạn có thể mời người khác',
  'CampaignCelebrityView.tip.notActivated': 'Chọn một danh nhân về ở thị trấn của bạn',
  'CampaignCelebrityView.tip.empty': 'Chưa có danh nhân nào. Hãy mời một người trong album',
  'CampaignCelebrityView.tip.waitReplaceCD': 'Đợi một chút rồi hãy mời người khác nhé',
  'CampaignCelebrityView.tip.replaceSuccess': 'Một danh nhân mới vừa dọn đến',

  'Faction.name.101': 'Ai Cập',
  'Faction.desc.101':
    'Mỗi mùa hè, sông Nile tràn bờ, rồi rút đi và để lại trên đồng một lớp bùn đen. Vì thế người Ai Cập gọi xứ mình là Đất Đen. Đất ấy cho họ bánh mì, bia và, sớm hay muộn, một chuyến ghé thăm của người thu thuế.\n\n' +
    'Khoảng năm 3100 TCN, thung lũng và châu thổ hợp thành một vương quốc. Nó kéo dài ba nghìn năm, có vài lần nghỉ giữa chừng. Mèo ở đây sống rất sướng. Herodotus kể rằng khi một con mèo chết, cả nhà cạo lông mày.\n\n' +
    'Những người thợ đào lăng vua ở Thebes có một danh sách ghi ai vắng mặt. Người thì bị bọ cạp đốt, người thì bận ủ bia. Vào thế kỷ 12 TCN, khi thóc lương đến muộn, họ bỏ dụng cụ xuống và ra ngồi sau một ngôi đền. Đó là cuộc đình công đầu tiên mà ta biết.\n\n' +
    'Năm 30 TCN, Cleopatra qua đời và Ai Cập thuộc về La Mã. Dần dần không còn ai đọc được những ký hiệu cũ, cho đến năm 1822, khi Jean-François Champollion tìm ra chìa khóa. Từ đó ta đọc lại được mọi thứ, kể cả những lý do xin nghỉ.',
  'Faction.name.102': 'Hy Lạp',
  'Faction.desc.102':
    'Plato viết rằng người Hy Lạp sống quanh biển như ếch ngồi quanh ao. Từ Tây Ban Nha đến Biển Đen có khoảng một nghìn thành phố, và nơi nào cũng có luật riêng, tiền riêng và ý kiến riêng.\n\n' +
    'Họ mượn chữ cái của người Phoenicia rồi thêm nguyên âm vào. Một trong những câu tiếng Hy Lạp cổ nhất được khắc trên một bình rượu ở Athens, khoảng năm 740 TCN. Câu ấy nói rằng chiếc bình dành cho ai nhảy múa nhẹ nhàng nhất.\n\n' +
    'Mỗi năm một lần, người Athens có thể bắt một người đi xa mười năm. Họ khắc tên người đó lên mảnh gốm vỡ. Plutarch kể chuyện một người không biết chữ nhờ một người lạ viết giúp. Ông muốn Aristides đi cho khuất mắt, vì đã chán nghe ai cũng gọi ông ta là Người Công Chính. Người lạ viết cái tên ấy xuống. Đó chính là Aristides.\n\n' +
    'Năm 146 TCN, người La Mã chinh phục Hy Lạp. Rồi họ gửi con trai sang Athens đi học.',
  'Faction.name.103': 'Lưỡng Hà',
  'Faction.desc.103':
    'Giữa hai sông Tigris và Euphrates có ít đá, hầu như không có gỗ tốt, nhưng đất sét thì vô tận. Thế là người ta làm mọi thứ bằng đất sét: nhà, chum vại, cả lưỡi liềm. Hơn 5.000 năm trước, họ bắt đầu ấn cả chữ lên đó.\n\n' +
    'Họ thích đếm theo từng sáu mươi, và thói quen ấy còn mãi. Nhờ họ mà một giờ vẫn có 60 phút.\n\n' +
    'Khoảng năm 1750 TCN, một người tên Nanni rất bực. Thương nhân Ea-nasir ở thành Ur đem đồng xấu ra bán cho ông, lại còn nặng lời với người ông sai đến. Nanni cho ghi hết lên đất sét, mà đất sét thì giữ được lâu. Lá thư ấy nay nằm trong một bảo tàng ở London, và cả thế giới biết đến Ea-nasir, dù không theo cách ông mong muốn.\n\n' +
    'Năm 539 TCN, Cyrus của Ba Tư chiếm Babylon, rồi các vị vua khác nối nhau đến. Những người chép chữ vẫn chép. Các tấm đất sét cuối cùng mà ta biết có từ thế kỷ 1 SCN. Chúng cho biết các hành tinh sẽ ở đâu.',
  'Faction.name.104': 'Văn minh sông Ấn',
  'Faction.desc.104':
    'Khoảng năm 2600 TCN, nhiều thành phố lớn mọc lên bên sông Ấn và các sông lân cận, nay thuộc Pakistan và Ấn Độ. Ở đâu thương nhân cũng cân hàng bằng những khối đá vuông nhỏ giống hệt nhau. Khối bé nhất nhẹ hơn một gam. Hẳn có ai đó rất kỹ tính.\n\n' +
    'Không bức tường nào ở đó ca ngợi một ông vua hay một trận thắng. Thay vào đó, người ta tìm thấy xúc xắc, xe đồ chơi và những chiếc còi hình chim.\n\n' +
    'Đến nay chưa ai đọc được chữ của họ, dù người giúp được từng ở rất gần. Hơn 4.000 năm trước, ở Lưỡng Hà, có người tên Shu-ilishu mang một con dấu ghi rằng ông là thông ngôn tiếng Meluhha. Đó có lẽ là xứ sở bên sông Ấn. Tiếc là ông không để lại quyển từ điển nào.\n\n' +
    'Từ khoảng năm 1900 TCN, người ta rời thành phố về làng, có lẽ vì không còn trông cậy được vào mưa. Vào thế kỷ 19, thợ làm đường sắt lấy gạch cũ của Harappa để lót đường ray. Mãi đến thập niên 1920 mới có người biết tàu đang chạy trên cái gì.',
  'Faction.name.105': 'Maya',
  'Faction.desc.105':
    'Con người từ đâu mà có? Popol Vuh, quyển sách cổ của người Maya, biết chuyện này. Các vị thần thử dùng bùn trước, nhưng bùn rã ra trong nước. Người bằng gỗ thì trong tim chẳng có gì. Chỉ những người làm từ ngô mới biết nói cảm ơn.\n\n' +
    'Người Maya sống trong nhiều vương quốc nhỏ, từ miền nam Mexico đến Honduras. Một chấm là một, một gạch là năm, còn vỏ ốc là không có gì cả. Họ đếm ngày bằng cách ấy, bắt đầu từ một ngày của năm 3114 TCN. Tháng 12 năm 2012, một chu kỳ lớn tròn đầy, và ở nơi khác có người ngồi chờ tận thế. Trong lịch Maya thì ngày hôm sau đến.\n\n' +
    'Sô cô la là thức uống, được rót từ trên cao cho nổi bọt. Hạt ca cao cũng là tiền, nên người ta có thể uống luôn khoản tiết kiệm của mình.\n\n' +
    'Vào thế kỷ 9, sau chiến tranh và những năm khô hạn, nhiều thành phố phía nam bị bỏ lại. Vương quốc tự do cuối cùng rơi vào tay người Tây Ban Nha năm 1697. Người Maya vẫn ở đây. Hàng triệu người nói tiếng của họ, và ngô vẫn lên tốt.',
  'Faction.name.106': 'Trung Hoa',
  'Faction.desc.106':
    'Bên Hoàng Hà người ta trồng kê, bên Trường Giang trồng lúa. Còn lụa, theo truyền thuyết, bắt đầu từ một chén trà. Một cái kén rơi vào chén, và khi Luy Tổ, vợ của Hoàng Đế, vớt nó lên, kén tuột ra thành một sợi tơ duy nhất. Một sợi như thế có thể dài cả cây số. Chắc lúc ấy trà đã nguội.\n\n' +
    'Hơn 3.000 năm trước, người ta khắc chữ lên xương. Trẻ em tập viết ở Trung Quốc ngày nay vẫn nhận ra chữ “núi” trong số đó.\n\n' +
    'Năm 132, học giả Trương Hành trình lên triều đình ở Lạc Dương một chiếc bình đồng có tám con rồng. Mỗi con ngậm một viên bi, và dưới mỗi con là một chú cóc há miệng chờ. Một hôm, một viên bi rơi xuống, dù chẳng ai thấy gì. Mấy ngày sau, người đưa tin phi ngựa đến. Ở tận phía tây, mặt đất đã rung chuyển.\n\n' +
    'Trong khi đó, nhiều người La Mã tưởng lụa mọc trên cây. Tương truyền mãi đến thế kỷ 6, các tu sĩ mới mang câu trả lời đến Constantinople: trứng tằm giấu trong một cây gậy rỗng.',
  'Faction.name.107': 'Phoenicia',
  'Faction.desc.107':
    'Giữa dãy núi Liban và biển chỉ đủ chỗ cho vài thửa ruộng, vài bến cảng và rất nhiều cây tuyết tùng. Thế là người ta đóng thuyền. Họ gọi mình theo tên thành phố: Byblos, Sidon hay Tyre. Cái tên Phoenicia là do người Hy Lạp đặt.\n\n' +
    'Họ viết bằng 22 chữ cái. Chữ đầu tiên tên là alef, nghĩa là con bò. Bạn thử lật ngược chữ A hoa mà xem: nó vẫn nhìn bạn, với đủ hai chiếc sừng.\n\n' +
    'Herodotus kể rằng khoảng năm 600 TCN, các thủy thủ Phoenicia đi trọn một vòng quanh châu Phi cho vua Necho của Ai Cập. Dọc đường họ ghé vào gieo hạt, chờ gặt xong rồi đi tiếp, và đến năm thứ ba thì về tới nơi. Họ nói ở dưới ấy, mặt trời giữa trưa đứng ở phía bắc. Chuyện này thì Herodotus chịu, không tin nổi. Ở mũi phía nam châu Phi, nó đứng đúng chỗ đó.\n\n' +
    'Năm 146 TCN, La Mã phá hủy Carthage, thành phố lớn nhất mà họ lập nên. Sách của họ viết trên giấy cói và gần như mất hết. Thành ra ta biết về những người cho ta chữ cái chủ yếu qua chữ của người khác.',
  'Faction.name.108': 'Ba Tư',
  'Faction.desc.108':
    'Khoảng năm 550 TCN, Ba Tư là một vương quốc nhỏ trên cao nguyên Iran. Năm mươi năm sau, các vua Ba Tư trị vì từ biển Aegean đến sông Ấn. Muốn vậy phải có người đưa tin giỏi. Herodotus viết rằng tuyết hay mưa, nắng nóng hay đêm tối đều không cản được họ.\n\n' +
    'Ông còn kể người Ba Tư quyết định việc lớn thế nào: bên chén rượu. Hôm sau, họ nghĩ lại lần nữa, lúc tỉnh táo. Nếu vẫn thấy hay thì họ làm.\n\n' +
    'Nước về ruộng qua những đường hầm dài nhiều cây số, đào bằng tay. Có đường hầm đến nay vẫn chạy tốt. Nhờ thế, vườn cây mọc lên sau những bức tường cao, và từ cổ chỉ khu vườn ấy đã thành chữ “thiên đường” trong các tiếng châu Âu.\n\n' +
    'Năm 330 TCN, đế quốc rơi vào tay Alexander Đại đế. Người Parthia và người Sasan dựng nên những đế quốc mới, cái cuối cùng kết thúc năm 651. Những khu vườn sống lâu hơn tất cả. Đến cả khu vườn trước Taj Mahal cũng theo kiểu Ba Tư.',
  'Faction.name.109': 'Andes',
  'Faction.desc.109':
    'Ở Andes, người ta sống trên một cái cầu thang. Dưới cùng là biển, có cá. Lên nữa là ngô, rồi đến khoai tây, và trên cùng là lũ lạc đà không bướu đứng nhìn xuống tất cả mọi người.\n\n' +
    'Trên ấy, đêm thì buốt giá, ngày thì đầy nắng, và có người đã biết tận dụng. Họ để khoai tây ngoài trời qua đêm, giẫm chân trần cho ra hết nước, phần còn lại để mặt trời lo. Khoai ấy giữ được nhiều năm, và ngày nay người ta vẫn làm.\n\n' +
    'Vào thế kỷ 15, người Inca bắt đầu dựng một đế quốc. Cuối cùng nó dài khoảng 4.000 km. Họ không có xe kéo, không có sắt, không có tiền xu, nhưng họ có nút thắt. Những sợi dây gọi là quipu giữ sổ sách cho họ. Các con số thì ta đọc được. Phần còn lại có thể là chuyện kể, hoặc lại là khoai tây.\n\n' +
    'Năm 1532, người Tây Ban Nha bắt vua Inca là Atahualpa, và đế quốc sụp đổ. Nhưng ở phía nam Cusco, bốn ngôi làng vẫn bện một cây cầu bằng cỏ qua sông Apurímac, mỗi năm một cây mới. Cây cầu cũ trôi theo dòng sông, rồi mọi người nhảy múa.',

  'Faction.favor.0': 'Tiếp xúc',
  'Faction.favor.1': 'Đối thoại',
  'Faction.favor.2': 'Hợp tác',
  'Faction.favor.3': 'Đối tác',
  'Faction.favor.4': 'Đồng minh',

  'BookFactionView.label.max': 'Đã đầy',
  'BookFactionView.btn.detail': 'Khám phá',

  'BookFactionDetailView.title': 'Nền văn minh',
  'BookFactionDetailView.tab.favor': 'Bang giao',
  'BookFactionDetailView.tab.shop': 'Cửa hàng',
  'BookFactionDetailView.tab.info': 'Câu chuyện',
  'BookFactionDetailView.tab.collect': 'Thành phố',
  'BookFactionDetailView.desc.favor': 'Tặng những tài nguyên sau để quan hệ hai bên thêm thân.',
  'BookFactionDetailView.btn.submit': 'Kết bạn',
  'BookFactionDetailView.label.empty': 'Hết hàng',
  'BookFactionDetailView.tip.collectAttribute': 'Tìm thấy mọi thành phố để nhận:',
  'BookFactionDetailView.tip.collect': 'Chưa tìm thấy. Hãy cử trinh sát từ trạm dịch đi tìm',

  'FactionShopItem.label.purchaseTimes': 'Số lần mua:',
  'FactionShopItem.btn.buy': 'Mua',
  'FactionShopItem.tip.purchaseSuccess': 'Đã mua xong',
};
