/** The cities of Persia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10801': 'Susa',
  'Settlement.desc.10801':
    'Susa là một trong những thành phố cổ nhất thế giới. Con người định cư ở đây khoảng 6.000 năm trước, và từ lâu trước khi người Ba Tư đến, nơi này đã là trái tim xứ Elam.\n\nDarius I xây cung điện có những cung thủ bằng gạch màu. Từ đây, đường Hoàng gia chạy 2.500 cây số đến Sardis, người đưa tin phi ngựa chừng chín ngày là tới.',
  'Settlement.name.10802': 'Pasargadae',
  'Settlement.desc.10802':
    'Cyrus Đại đế lập Pasargadae vào thế kỷ 6 TCN làm kinh đô đầu tiên của đế quốc. Cung điện nằm trong khu vườn được những máng nước bằng đá chia làm bốn phần.\n\nNhiều khu vườn đời sau học theo kiểu ấy. Lăng mộ giản dị sáu bậc của ông đã sống lâu hơn mọi thứ lộng lẫy xung quanh.',
  'Settlement.name.10803': 'Persepolis',
  'Settlement.desc.10803':
    'Persepolis được xây cho những ngày trọng đại. Trên cầu thang đá, khách từ khắp đế quốc nối nhau mang quà đến: sư tử cái, lạc đà, bát, vải và mật ong.\n\nNăm 330 TCN, quân của Alexander phóng hỏa đốt thành. Những tấm đất sét cho biết thợ xây ở đây đều được trả công, nam cũng như nữ.',
  'Settlement.name.10804': 'Ecbatana',
  'Settlement.desc.10804':
    'Ecbatana, nay là Hamadan, nằm cao trên núi nên mùa hè mát dễ chịu. Vì thế các vua Ba Tư lên đây tránh nóng.\n\nHerodotus kể về bảy vòng tường lồng nhau, mỗi vòng một màu, hai vòng trong cùng phủ bạc và vàng. Có lẽ người ta đã kể cho ông nghe hơi quá một chút.',
  'Settlement.name.10805': 'Naqsh-e Rostam',
  'Settlement.desc.10805':
    'Trên vách đá cao gần Persepolis có mộ của bốn vị vua Ba Tư, trong đó có Darius Đại đế. Nhìn từ xa, mặt tiền các ngôi mộ giống những cây thập tự trong đá.\n\nHàng trăm năm sau, các vua Sasan cho khắc chiến công của mình ở bên dưới. Trong một bức, hoàng đế La Mã quỳ trước Shapur I.',
  'Settlement.name.10806': 'Ctesiphon',
  'Settlement.desc.10806':
    'Ctesiphon bên sông Tigris là kinh đô mùa đông của người Parthia, rồi của người Sasan. Nơi đây từng thuộc hàng những thành phố lớn nhất thế giới.\n\nVòm của điện thiết triều vẫn còn đứng, cao chừng 37 mét và chỉ xây bằng gạch. Thời cổ đại không có vòm gạch nào rộng hơn mà ta biết.',
  'Settlement.name.10807': 'Bishapur',
  'Settlement.desc.10807':
    'Vua Shapur I xây Bishapur sau khi thắng người La Mã năm 260. Tù binh từ phương tây góp tay vào, nên sàn cung điện có tranh khảm kiểu La Mã với những gương mặt Ba Tư.\n\nTrong một hang đá trên hẻm núi là tượng của ông, cao gần bảy mét, tạc từ một cột nhũ đá duy nhất.',
  'Settlement.name.10808': 'Gor',
  'Settlement.desc.10808':
    'Gor, gần Firuzabad ngày nay, là một vòng tròn hoàn hảo rộng hai cây số, chính giữa có ngọn tháp. Ardashir I lập thành khoảng năm 220, trước khi trở thành vua của các vua.\n\nCung điện ngoài thành có những mái vòm lớn thuộc hàng cổ nhất Iran. Vòm tròn đặt trên phòng vuông, một mẹo mà thợ xây đời sau dùng mãi.',
};
