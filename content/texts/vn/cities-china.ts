/** The cities of China: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10601': 'Lương Chử',
  'Settlement.desc.10601':
    'Khoảng 5.000 năm trước, người Lương Chử trồng lúa ở châu thổ Trường Giang. Họ xây một thành phố có tường bao và mười một con đập để thuần phục nước từ trên đồi.\n\nĐẹp nhất là đồ ngọc: những đĩa tròn và ống vuông khắc gương mặt tí hon, làm ra mà không cần đến kim loại.',
  'Settlement.name.10602': 'Đào Tự',
  'Settlement.desc.10602':
    'Khoảng năm 2300 TCN, Đào Tự ở miền bắc Trung Hoa là một thành phố có tường bao, có cung điện, khu nhà nghèo và một nghĩa địa lớn.\n\nMười ba cột đất đứng thành nửa vòng tròn. Qua khe hở giữa các cột, người ta xem mặt trời mọc ở đâu để biết lúc gieo hạt. Đây là một trong những đài thiên văn cổ nhất.',
  'Settlement.name.10603': 'Nhị Lý Đầu',
  'Settlement.desc.10603':
    'Nhị Lý Đầu có thể từng là kinh đô nhà Hạ, triều đại đầu tiên trong sử sách Trung Hoa. Thành phố hưng thịnh khoảng 3.700 năm trước, với đường thẳng và cung điện có tường bao.\n\nCác xưởng ở đây đúc đồng thành chén uống rượu. Trong một ngôi mộ có con rồng ghép từ hơn hai nghìn mảnh ngọc lam.',
  'Settlement.name.10604': 'Tam Tinh Đôi',
  'Settlement.desc.10604':
    'Năm 1986, công nhân ở Tứ Xuyên đào trúng hai hố đầy đồ đồng và ngà voi. Không ai ngờ nơi ấy từng có một nền văn minh lớn.\n\nMặt nạ Tam Tinh Đôi có đôi mắt lồi hẳn ra, và một cây bằng đồng cao gần bốn mét. Ai đã làm ra chúng hơn 3.000 năm trước, không cuốn sách nào kể.',
  'Settlement.name.10605': 'Trịnh Châu',
  'Settlement.desc.10605':
    'Bên dưới Trịnh Châu ngày nay là một kinh đô đầu thời Thương, khoảng 3.500 năm tuổi. Tường thành đất nện dài bảy cây số, có đoạn vẫn còn đứng giữa những ngôi nhà.\n\nXưởng đúc đồng, xưởng xương và lò gốm nằm ngoài tường. Nghề nào ồn và khói thì phải ở ngoài thành.',
  'Settlement.name.10606': 'An Dương',
  'Settlement.desc.10606':
    'An Dương là kinh đô cuối cùng của nhà Thương. Vua hỏi tổ tiên về mùa màng, thời tiết hay cơn đau răng, rồi cho khắc câu hỏi lên xương.\n\nĐó là những chữ Hán cổ nhất mà ta biết. Trong mộ Phụ Hảo, vừa là hoàng hậu vừa là tướng quân, có hàng trăm món đồ đồng và đồ ngọc.',
  'Settlement.name.10607': 'Lạc Dương',
  'Settlement.desc.10607':
    'Suốt hơn một nghìn năm, Lạc Dương hết lần này đến lần khác làm kinh đô của nhiều triều đại. Tương truyền Lão Tử từng trông coi kho sách của vua ở đây, trước khi cưỡi trâu đi về phía tây.\n\nThời Hán, các học giả gặp nhau ở nhà Thái học, và năm 105, giấy được dâng lên hoàng đế.',
  'Settlement.name.10608': 'Lâm Tri',
  'Settlement.desc.10608':
    'Lâm Tri là kinh đô nước Tề và là một trong những thành phố nhộn nhịp nhất thời ấy. Người xưa kể rằng dân ở đây thổi sáo, đá cầu, và cùng giơ tay áo lên thì thành một bức màn.\n\nỞ Tắc Hạ học cung, các nhà tư tưởng của mọi trường phái được trả lương để tranh luận. Ít thành phố nào có ý hay hơn thế.',
  'Settlement.name.10609': 'Hàm Dương',
  'Settlement.desc.10609':
    'Từ Hàm Dương, vua Tần đánh bại mọi đối thủ. Năm 221 TCN, ông trở thành Tần Thủy Hoàng và cho cả nước dùng chung một kiểu chữ, một bộ cân đo và một cỡ trục xe.\n\nCách đó không xa, hàng nghìn chiến binh đất nung vẫn canh giữ lăng mộ của ông.',
  'Settlement.name.10610': 'Trường An',
  'Settlement.desc.10610':
    'Trường An, nay là Tây An, nghĩa là bình yên lâu dài. Con đường tơ lụa bắt đầu ở đây, hoặc kết thúc ở đây, nếu bạn đến từ đầu bên kia.\n\nThời Đường, khoảng một triệu người sống trong 108 phường có tường bao. Ở chợ Tây, bạn có thể gặp người Ba Tư, người Sogdia và những con lạc đà khó tính.',
};
