/** The cities of Mesopotamia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10301': 'Uruk',
  'Settlement.desc.10301':
    'Uruk thường được gọi là đại đô thị đầu tiên của thế giới. Khoảng năm 3000 TCN, hàng vạn người sống ở đây, đông hơn bất cứ nơi nào trước đó.\n\nPhải có người đếm cho xuể lúa mạch và cừu. Thế là chữ viết ra đời, những ký hiệu nhỏ ấn vào đất sét. Tương truyền anh hùng Gilgamesh từng làm vua ở đây.',
  'Settlement.name.10302': 'Ur',
  'Settlement.desc.10302':
    'Ur từng nằm sát biển và buôn bán đến tận sông Ấn. Ngọn đền tháp lớn, xây cho thần mặt trăng Nanna khoảng 4.100 năm trước, vẫn vươn cao giữa đồng bằng.\n\nTrong mộ các vua có đàn hạc vàng, trang sức đá xanh và một bộ cờ. Luật chơi còn trên một tấm đất sét, và hôm nay bạn vẫn chơi được.',
  'Settlement.name.10303': 'Eridu',
  'Settlement.desc.10303':
    'Người Sumer tin rằng Eridu là thành phố đầu tiên, nơi vương quyền từ trời xuống. Con người đã định cư ở đây hơn 7.000 năm trước.\n\nHọ xây đền mới trên nền đền cũ, ít nhất mười bảy lần liên tiếp, để thờ Enki, vị thần khôn ngoan của nước ngọt.',
  'Settlement.name.10304': 'Nippur',
  'Settlement.desc.10304':
    'Nippur chưa bao giờ là kinh đô một đế quốc, nhưng vua nào cũng muốn được nơi này chúc phúc. Ở đây có đền Enlil, vị thần tối cao của người Sumer.\n\nHàng vạn tấm đất sét đã được tìm thấy: bài hát, tục ngữ, phép tính, và cả bài tập về nhà của những cậu bé phải học nghề chép chữ.',
  'Settlement.name.10305': 'Babylon',
  'Settlement.desc.10305':
    'Dưới thời vua Hammurabi, Babylon trở thành trung tâm của một đế quốc. Ông cho khắc gần ba trăm điều luật lên đá để ai cũng thấy.\n\nMột nghìn năm sau, Nebuchadnezzar xây cho thành phố chiếc cổng xanh có sư tử và rồng. Các học giả ở đây báo trước được khi nào mặt trăng tối đi.',
  'Settlement.name.10306': 'Nineveh',
  'Settlement.desc.10306':
    'Nineveh là kinh đô cuối cùng của người Assyria, và có thời là thành phố lớn nhất thế giới. Kênh đào dẫn nước từ trên núi về các khu vườn.\n\nVua Ashurbanipal gom một thư viện hơn ba vạn tấm đất sét. Nhờ ông mà ta đọc được chuyện chàng Gilgamesh.',
  'Settlement.name.10307': 'Assur',
  'Settlement.desc.10307':
    'Thành phố, vị thần và cả xứ sở của người Assyria dùng chung một cái tên. Assur đứng trên mỏm đá bên sông Tigris, lấy dòng sông làm hào.\n\nThương nhân ở đây cho lừa chở thiếc và vải đi hơn một nghìn cây số tới Anatolia. Thư từ của họ vẫn còn, và trong thư, các bà vợ đang hỏi tiền đâu.',
  'Settlement.name.10308': 'Mari',
  'Settlement.desc.10308':
    'Mari nằm bên sông Euphrates, giữa đường từ Sumer đến Syria, và ai đi qua cũng phải để lại chút gì. Cung điện vua Zimri-Lim có hơn 260 phòng.\n\nKhi Hammurabi phá thành vào thế kỷ 18 TCN, khoảng hai vạn tấm đất sét bị vùi lấp, có tin tức, công thức nấu ăn và cả một đơn đặt nước đá.',
};
