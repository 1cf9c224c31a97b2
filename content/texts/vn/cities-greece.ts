/** The cities of Greece: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10201': 'Athens',
  'Settlement.desc.10201':
    'Athens nằm quanh một mỏm đá dốc đứng, đồi Acropolis. Vào thế kỷ 5 TCN, công dân ở đây bắt đầu bỏ phiếu cho luật của chính mình. Phụ nữ, nô lệ và người xứ khác chưa có tiếng nói, nhưng ý tưởng ấy đã ở lại với thế giới.\n\nĐền Parthenon, nhà hát và những câu hỏi của Socrates đều thuộc về những năm tháng đó.',
  'Settlement.name.10202': 'Sparta',
  'Settlement.desc.10202':
    'Suốt nhiều thế kỷ, Sparta không có tường thành. Người ở đây nói: công dân chính là bức tường. Con trai luyện chiến trận từ năm bảy tuổi, con gái cũng học chạy và học vật.\n\nNgười Sparta nổi tiếng trả lời ngắn. Nhiều thứ tiếng phương Tây đến nay vẫn gọi lối nói kiệm lời theo tên xứ Laconia của họ.',
  'Settlement.name.10203': 'Corinth',
  'Settlement.desc.10203':
    'Corinth nằm trên dải đất hẹp giữa hai vùng biển và làm ăn khấm khá với cả hai. Thuyền bè còn được kéo qua bằng con đường lát đá Diolkos, khỏi phải đi vòng.\n\nThợ gốm ở đây vẽ bình cho nửa vùng Địa Trung Hải, còn thợ xây thì đội cho cột đá một vương miện bằng lá.',
  'Settlement.name.10204': 'Argos',
  'Settlement.desc.10204':
    'Argos là một trong những thành phố cổ nhất châu Âu chưa từng vắng bóng người. Khoảng năm nghìn năm nay, người ta vẫn sống dưới chân hai ngọn đồi này.\n\nGần đó có ngôi đền nổi tiếng của Hera, hoàng hậu của các vị thần. Nhà hát Argos đục vào vách đá, chứa chừng hai vạn người.',
  'Settlement.name.10205': 'Mycenae',
  'Settlement.desc.10205':
    'Sau những bức tường nặng đến mức người đời sau tưởng do người khổng lồ xây, các lãnh chúa Mycenae trị vì trong thời đồ đồng. Hai con sư tử đá vẫn còn canh cổng.\n\nTrong mộ có những chiếc mặt nạ vàng. Homer đã hát về một vị vua ở đây, Agamemnon, người giong buồm đi đánh thành Troia.',
  'Settlement.name.10206': 'Tiryns',
  'Settlement.desc.10206':
    'Tường thành Tiryns có chỗ dày đến tám mét, nhiều khối đá nặng hàng tấn. Truyền thuyết kể rằng những người khổng lồ một mắt Cyclops đã đặt chúng ở đó.\n\nBên trong là cung điện có sàn vẽ màu và một bếp lửa tròn lớn. Người ta nói anh hùng Heracles từng sống ở đây.',
  'Settlement.name.10207': 'Pylos',
  'Settlement.desc.10207':
    'Các thi sĩ kể rằng cung điện Pylos là của Nestor, vị vua già thông thái. Khoảng năm 1200 TCN, cung điện bốc cháy, và ngọn lửa nung những tấm đất sét cứng lại.\n\nNhờ thế ta vẫn đọc được chúng. Đó là tiếng Hy Lạp thời rất sớm, ghi chép nào cừu, nào dầu, nào bánh xe và tiền công thợ dệt.',
  'Settlement.name.10208': 'Knossos',
  'Settlement.desc.10208':
    'Knossos trên đảo Crete là cung điện lớn nhất của người Minoa, có hơn một nghìn phòng, giếng trời và ống nước bằng đất nung. Đàn cá heo bơi ngang những bức tường vẽ.\n\nCó lẽ chính vì nhiều hành lang đến thế mà sinh ra chuyện mê cung, nơi quái vật Minotaur đợi trong bóng tối.',
  'Settlement.name.10209': 'Phaistos',
  'Settlement.desc.10209':
    'Cung điện Phaistos trông ra đồng bằng rộng nhất đảo Crete. Cầu thang rộng và những kho chứa ở đây đã gần 4.000 năm tuổi.\n\nNgười ta tìm thấy một chiếc đĩa đất sét nhỏ, hai mặt in 45 ký hiệu khác nhau xếp thành vòng xoắn. Đến nay vẫn chưa ai đọc được.',
  'Settlement.name.10210': 'Akrotiri',
  'Settlement.desc.10210':
    'Trên đảo Santorini, một ngọn núi lửa đã vùi lấp thị trấn Akrotiri trong thời đồ đồng. Có lẽ người dân kịp rời đi, vì hầu như không thấy ai trong đống đổ nát.\n\nDưới lớp tro, những ngôi nhà ba tầng vẫn còn đó, cùng tranh vẽ chim én, hoa loa kèn và cậu bé khoe mẻ cá vừa câu.',
  'Settlement.name.10211': 'Delphi',
  'Settlement.desc.10211':
    'Người Hy Lạp coi Delphi là rốn của thế giới. Trên sườn núi Parnassus, một nữ tư tế gọi là Pythia thay thần Apollo trả lời các câu hỏi.\n\nCâu trả lời của bà nổi tiếng là hiểu thế nào cũng được. Ở đền có khắc một lời khuyên hay cho tất cả mọi người: hãy tự biết mình.',
  'Settlement.name.10212': 'Olympia',
  'Settlement.desc.10212':
    'Từ năm 776 TCN, cứ bốn năm một lần, người chạy, đô vật và người đua xe ngựa lại tụ về Olympia. Một lệnh đình chiến giúp ai cũng đi về bình an.\n\nNgười thắng được đội vòng lá ô liu. Trong đền là tượng thần Zeus bằng vàng và ngà, cao mười hai mét, một kỳ quan của thế giới.',
  'Settlement.name.10213': 'Delos',
  'Settlement.desc.10213':
    'Delos là một hòn đảo bé xíu, nhưng người Hy Lạp tin rằng Apollo và Artemis ra đời ở đó. Một hàng sư tử cẩm thạch đã canh giữ chốn linh thiêng này suốt 2.600 năm.\n\nVề sau, nơi đây thành cảng tự do. Thương nhân từ Ý đến Syria buôn bán ở đây và lát tranh khảm trong nhà mình.',
  'Settlement.name.10214': 'Epidaurus',
  'Settlement.desc.10214':
    'Người ốm tìm đến Epidaurus để chữa bệnh. Họ ngủ trong đại sảnh của thần Asclepius và mong được thần chỉ bảo trong mơ.\n\nÂm nhạc và kịch cũng là một phần của bài thuốc. Nhà hát xây khéo đến mức ngồi hàng ghế trên cao vẫn nghe được tiếng đồng xu rơi trên sân khấu.',
  'Settlement.name.10215': 'Eleusis',
  'Settlement.desc.10215':
    'Mỗi mùa thu, một đám rước dài đi bộ từ Athens đến Eleusis. Ở đó, người ta được dự nghi lễ bí ẩn của Demeter, nữ thần ngũ cốc, và con gái bà là Persephone.\n\nChuyện gì diễn ra trong đại sảnh là điều bí mật. Suốt nhiều thế kỷ, hàng nghìn người đã dự lễ, và họ giữ kín đến mức nay ta vẫn không biết.',
  'Settlement.name.10216': 'Dodona',
  'Settlement.desc.10216':
    'Trên vùng núi Epirus có một cây sồi già, và trong tiếng lá xào xạc, các tư tế nghe ra giọng thần Zeus. Dodona được coi là nơi xin lời sấm cổ nhất Hy Lạp.\n\nNgười ta khắc câu hỏi lên những lá chì nhỏ. Có người chỉ muốn biết ai đã lấy trộm mấy tấm chăn của mình.',
  'Settlement.name.10217': 'Pella',
  'Settlement.desc.10217':
    'Pella là kinh đô xứ Macedonia, và Alexander Đại đế sinh ra ở đây năm 356 TCN. Thầy dạy ông là Aristotle.\n\nSàn những ngôi nhà giàu được ghép từ sỏi sông thành cảnh săn sư tử, hay cảnh thần Dionysus cưỡi báo. Đó là những bức khảm sỏi đẹp bậc nhất mà ta biết.',
  'Settlement.name.10218': 'Aigai',
  'Settlement.desc.10218':
    'Aigai, gần Vergina ngày nay, là kinh đô đầu tiên của Macedonia, và về sau các vua vẫn được chôn ở đây. Năm 1977, người ta mở một ngôi mộ còn nguyên vẹn dưới gò đất lớn.\n\nTrong chiếc hộp vàng có ngôi sao trên nắp là hài cốt một vị vua, có lẽ là Philip II, cha của Alexander.',
  'Settlement.name.10219': 'Ephesus',
  'Settlement.desc.10219':
    'Ephesus có đền Artemis, một trong bảy kỳ quan thế giới. Năm 356 TCN, một kẻ phóng hỏa đốt đền chỉ để được nổi tiếng. Người dân đã dựng lại ngôi đền.\n\nThời La Mã, thành phố lớn lên thành một trong những đô thị lớn nhất đế quốc. Mặt tiền thư viện vẫn còn đứng đó.',
  'Settlement.name.10220': 'Miletus',
  'Settlement.desc.10220':
    'Miletus nằm bên biển và lập ra hàng chục thị trấn khắp quanh vùng. Khoảng năm 600 TCN, Thales và học trò hỏi thế giới làm bằng gì, rồi tìm câu trả lời trong thiên nhiên.\n\nSau một cuộc chiến, thành phố được xây lại với những con phố thẳng. Nhiều thành phố đời sau đã chép theo bản vẽ ấy.',
  'Settlement.name.10221': 'Rhodes',
  'Settlement.desc.10221':
    'Bên cảng Rhodes từng có tượng Colossus, thần mặt trời bằng đồng cao hơn ba mươi mét. Chỉ hơn năm mươi năm sau, một trận động đất làm tượng gãy ngang đầu gối.\n\nHòn đảo nổi tiếng nhờ thuyền tốt và luật biển công bằng, đến người La Mã cũng học theo.',
  'Settlement.name.10222': 'Halicarnassus',
  'Settlement.desc.10222':
    'Halicarnassus, nay là Bodrum, là quê của Herodotus, người đi xa và chép lại những gì mình nghe được. Ông được gọi là cha đẻ của sử học.\n\nHoàng hậu Artemisia xây cho chồng là Mausolus một lăng mộ lộng lẫy đến nỗi nhiều thứ tiếng nay vẫn dùng tên ông để gọi các lăng lớn.',
  'Settlement.name.10223': 'Pergamon',
  'Settlement.desc.10223':
    'Pergamon leo lên một ngọn đồi dốc, với nhà hát khiến bạn phải bám chặt ghế. Thư viện ở đây là đối thủ lớn của Alexandria.\n\nNgười ta kể rằng khi thiếu giấy cói, dân ở đây viết lên da mịn. Tên loại giấy da ấy trong các tiếng châu Âu bắt nguồn từ tên thành phố này.',
  'Settlement.name.10224': 'Syracuse',
  'Settlement.desc.10224':
    'Người Hy Lạp từ Corinth lập Syracuse trên đảo Sicilia vào thế kỷ 8 TCN. Thành phố lớn mạnh và kiêu hãnh chẳng kém gì Athens.\n\nArchimedes sống ở đây. Ông hiểu đòn bẩy và vật nổi, và những cỗ máy của ông đã cầm chân hạm đội La Mã suốt một thời gian dài.',
  'Settlement.name.10225': 'Poseidonia',
  'Settlement.desc.10225':
    'Ở miền nam nước Ý, người Hy Lạp dựng nên Poseidonia, hay được biết đến với tên Paestum. Ba ngôi đền ở đây thuộc hàng còn nguyên vẹn nhất.\n\nMột ngôi mộ ở đây có bức vẽ chàng trai đang lao mình xuống biển, bên dưới là mặt nước phẳng lặng, hai bên là hai cây nhỏ.',
  'Settlement.name.10226': 'Massalia',
  'Settlement.desc.10226':
    'Thủy thủ từ Phocaea lập Massalia khoảng năm 600 TCN. Ngày nay nơi đây là Marseille, thành phố cổ nhất nước Pháp.\n\nThương nhân ở đây mang rượu vang và cây ô liu đến xứ Gaul. Thuyền trưởng Pytheas đi mãi lên phương bắc và kể về một mặt trời mùa hè hầu như không lặn.',
};
