/** The cities of Egypt: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10101': 'Memphis',
  'Settlement.desc.10101':
    'Memphis nằm ở nơi thung lũng sông Nin mở ra thành châu thổ mênh mông. Thành phố ra đời khoảng năm 3100 TCN, khi Thượng và Hạ Ai Cập về chung một nhà.\n\nSuốt nhiều thế kỷ, các vua trị vì từ đây, còn thợ thủ công cầu khấn Ptah, vị thần tạo ra thế giới chỉ bằng cách nghĩ về nó.',
  'Settlement.name.10102': 'Thebes',
  'Settlement.desc.10102':
    'Thebes, nay là Luxor, là đại đô thị thời Tân Vương quốc. Bên bờ đông có đền Karnak và đền Luxor, nối với nhau bằng một đại lộ dài hai hàng nhân sư.\n\nBên bờ tây, trong Thung lũng các vị Vua, các pharaoh mong được ngủ yên. Tutankhamun suýt nữa thì toại nguyện.',
  'Settlement.name.10103': 'Giza',
  'Settlement.desc.10103':
    'Ba kim tự tháp lớn đứng trên cao nguyên Giza, xây cho các vua Khufu, Khafre và Menkaure khoảng 4.500 năm trước. Tượng Nhân sư ngồi đó bầu bạn cùng chúng.\n\nThợ xây sống ngay gần đấy, trong một khu phố có lò bánh mì và lò bia. Mộ của họ cho thấy họ được kính trọng vì công việc của mình.',
  'Settlement.name.10104': 'Saqqara',
  'Settlement.desc.10104':
    'Saqqara là nơi an táng của Memphis. Khoảng năm 2650 TCN, Imhotep dựng ở đây kim tự tháp sáu bậc cho vua Djoser. Đó là công trình lớn bằng đá đẽo cổ nhất thế giới.\n\nVề sau, người ta còn chôn cả những con vật linh thiêng ở đây: cò quăm, mèo và những con bò Apis oai vệ.',
  'Settlement.name.10105': 'Abydos',
  'Settlement.desc.10105':
    'Những vị vua đầu tiên của Ai Cập được chôn trong sa mạc gần Abydos. Về sau, người ta tin rằng chính Osiris, chúa tể thế giới bên kia, cũng có mộ ở đây.\n\nNgười hành hương từ khắp nơi đổ về dự lễ hội của thần, và vua Seti I để lại một ngôi đền có những bức chạm nổi đẹp bậc nhất Ai Cập.',
  'Settlement.name.10106': 'Amarna',
  'Settlement.desc.10106':
    'Vua Akhenaten chỉ muốn thờ mặt trời, và muốn có một thành phố mới để thờ. Khoảng năm 1346 TCN, Amarna mọc lên giữa sa mạc trống không chỉ trong vài năm.\n\nVua mất chẳng bao lâu thì thành phố bị bỏ hoang. Bức tượng nổi tiếng của hoàng hậu Nefertiti được tìm thấy trong xưởng của nhà điêu khắc Thutmose.',
  'Settlement.name.10107': 'Heliopolis',
  'Settlement.desc.10107':
    'Người Hy Lạp gọi nơi này là thành phố mặt trời. Ở Heliopolis, các tư tế của thần Ra ngắm bầu trời và kể chuyện thế giới nhô lên khỏi mặt nước vào buổi sáng đầu tiên.\n\nPhần lớn đá ở đây đã được chở đi xây Cairo. Một cột tháp của vua Senusret I vẫn đứng đúng chỗ nó được dựng 3.900 năm trước.',
  'Settlement.name.10108': 'Hierakonpolis',
  'Settlement.desc.10108':
    'Từ rất lâu trước các kim tự tháp, Hierakonpolis đã là một trong những thị trấn lớn nhất bên sông Nin. Dân ở đây ủ bia từng vại lớn và nuôi thú hoang, có cả voi.\n\nTrong đền có bảng đá Narmer, chạm hình một trong những vị vua đầu tiên của nước Ai Cập thống nhất.',
  'Settlement.name.10109': 'Elephantine',
  'Settlement.desc.10109':
    'Đảo Elephantine nằm giữa sông Nin ở Aswan, nơi những ghềnh nước từng đánh dấu biên giới phía nam Ai Cập. Thuyền từ Nubia chở đến vàng, gỗ mun và ngà voi.\n\nNhững bậc thang khắc vạch dẫn xuống sông. Các tư tế nhìn vào đó để biết lũ sẽ cao đến đâu, và mùa màng năm ấy ra sao.',
  'Settlement.name.10110': 'Avaris',
  'Settlement.desc.10110':
    'Avaris nằm ở phía đông châu thổ, một thị trấn cảng đầy người từ nhiều xứ. Thế kỷ 17 TCN, nơi đây thành kinh đô của người Hyksos, những vị vua gốc Tây Á.\n\nNhờ họ mà ngựa và xe ngựa trở nên quen thuộc ở Ai Cập. Người ta còn tìm thấy ở đây những bức tranh tường theo kiểu đảo Crete.',
  'Settlement.name.10111': 'Alexandria',
  'Settlement.desc.10111':
    'Alexander Đại đế lập thành phố bên biển này vào năm 331 TCN. Ngọn hải đăng trên đảo Pharos là một trong bảy kỳ quan thế giới.\n\nHọc giả từ khắp nơi gặp nhau trong thư viện. Một người trong số họ, Eratosthenes, đã đo được Trái Đất bằng một cây gậy, một cái bóng và một ý tưởng hay.',
};
