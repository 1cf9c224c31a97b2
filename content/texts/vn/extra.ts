/** Texts for rows of the design tables and for screens that were added later. */
export default {
  // Celebrities. In brackets: type (leader, sage, pioneer, craftsman) and sex, as in the table GreatPerson.

  // sage, man
  'Celebrity.name.1004': 'Socrates',
  'Celebrity.desc.1004':
    'Triết gia thành Athens, khoảng 470 đến 399 TCN. Ông không viết lại gì cả, nhưng hỏi hay đến mức ngày nay ta vẫn còn hỏi theo.',
  // craftsman, woman
  'Celebrity.name.1005': 'Sappho',
  'Celebrity.desc.1005':
    'Nữ thi sĩ đảo Lesbos, khoảng năm 600 TCN. Thơ bà chỉ còn lại vài bài, mà đọc lên cứ như vừa viết sáng nay.',
  // leader, man
  'Celebrity.name.1006': 'Hannibal',
  'Celebrity.desc.1006':
    'Danh tướng Carthage, 247 đến khoảng 183 TCN. Ông dẫn quân cùng voi vượt dãy Alps, giữa trời tuyết.',
  // pioneer, man
  'Celebrity.name.1007': 'Pytheas',
  'Celebrity.desc.1007':
    'Thuyền trưởng thành Massalia, khoảng năm 325 TCN. Ông đi vòng quanh nước Anh và kể về xứ sở mặt trời hầu như không lặn.',
  // craftsman, man
  'Celebrity.name.1008': 'Aesop',
  'Celebrity.desc.1008':
    'Người kể chuyện Hy Lạp, khoảng năm 600 TCN. Những con cáo, con quạ và con rùa của ông dạy dỗ chúng ta từ đó đến nay.',
  // sage, woman
  'Celebrity.name.1009': 'Trota xứ Salerno',
  'Celebrity.desc.1009':
    'Nữ thầy thuốc miền nam nước Ý, thế kỷ 12. Bà ghi lại những gì hiệu nghiệm, và các thầy thuốc chép theo suốt ba trăm năm.',
  // pioneer, man
  'Celebrity.name.1010': 'Ibn Battuta',
  'Celebrity.desc.1010':
    'Lữ khách Maroc, năm 1304 đến khoảng 1368. Ông lên đường đi Mecca và về nhà sau 24 năm, khi đã qua nửa thế giới.',
  // leader, woman
  'Celebrity.name.1011': 'Tomyris',
  'Celebrity.desc.1011':
    'Nữ hoàng bộ tộc Massagetae, thế kỷ 6 TCN. Tương truyền bà đã đánh bại Cyrus Đại đế trên thảo nguyên mênh mông.',
  // craftsman, man
  'Celebrity.name.1012': 'Vitruvius',
  'Celebrity.desc.1012':
    'Nhà xây dựng La Mã, thế kỷ 1 TCN. Mười cuốn sách của ông dạy cách làm nhà cho vững, tiện và đẹp.',
  // pioneer, woman
  'Celebrity.name.1013': 'Gudrid Lữ Khách',
  'Celebrity.desc.1013':
    'Nữ nhà hàng hải Bắc Âu, khoảng năm 980 đến 1050. Bà sinh con ở châu Mỹ, về sau còn đi bộ đến tận Roma.',
  // sage, man
  'Celebrity.name.1014': 'Omar Khayyam',
  'Celebrity.desc.1014':
    'Học giả Ba Tư, năm 1048 đến 1131. Ông giải phương trình, đo độ dài của năm và làm thơ về hoa hồng.',
  // leader, man
  'Celebrity.name.2001': 'Julius Caesar',
  'Celebrity.desc.2001':
    'Chính khách La Mã, 100 đến 44 TCN. Ông chinh phục xứ Gaul, viết một cuốn sách hay về chuyện đó và cho ta năm nhuận.',
  // leader, woman
  'Celebrity.name.2002': 'Boudica',
  'Celebrity.desc.2002':
    'Nữ hoàng bộ tộc Iceni, thế kỷ 1. Bà nổi dậy chống La Mã, và nước Anh vẫn nhớ cỗ xe ngựa của bà.',
  // craftsman, woman
  'Celebrity.name.2003': 'Murasaki Shikibu',
  'Celebrity.desc.2003':
    'Nữ quan trong cung đình Nhật Bản, khoảng năm 973 đến 1014. Bà viết Truyện Genji, có lẽ là tiểu thuyết đầu tiên của thế giới.',
  // leader, man
  'Celebrity.name.2004': 'Pakal',
  'Celebrity.desc.2004':
    'Vua xứ Palenque, năm 603 đến 683. Ông lên ngôi lúc mười hai tuổi, trị vì 68 năm và rất sành công trình đẹp.',
  // sage, man
  'Celebrity.name.2005': 'Archimedes',
  'Celebrity.desc.2005':
    'Nhà toán học thành Syracuse, khoảng 287 đến 212 TCN. Ý tưởng hay nhất đến với ông trong bồn tắm.',
  // pioneer, man
  'Celebrity.name.2006': 'Trịnh Hòa',
  'Celebrity.desc.2006':
    'Đô đốc Trung Hoa, năm 1371 đến khoảng 1433. Đội bảo thuyền của ông đến tận châu Phi và chở về một con hươu cao cổ.',
  // sage, woman
  'Celebrity.name.2007': 'Hildegard xứ Bingen',
  'Celebrity.desc.2007':
    'Nữ viện trưởng bên sông Rhine, năm 1098 đến 1179. Bà rành cây cỏ, soạn nhạc và khuyên bảo cả hoàng đế.',
  // craftsman, man
  'Celebrity.name.2008': 'Phidias',
  'Celebrity.desc.2008':
    'Nhà điêu khắc thành Athens, thế kỷ 5 TCN. Tượng Zeus bằng vàng và ngà của ông là một kỳ quan thế giới.',
  // leader, woman
  'Celebrity.name.2009': 'Zenobia',
  'Celebrity.desc.2009':
    'Nữ hoàng xứ Palmyra, thế kỷ 3. Từ ốc đảo của mình, bà đương đầu với La Mã và cai quản đến tận Ai Cập.',
  // pioneer, man
  'Celebrity.name.2010': 'Marco Polo',
  'Celebrity.desc.2010':
    'Thương nhân thành Venezia, năm 1254 đến 1324. Ông kể về Trung Hoa nhiều đến nỗi chẳng mấy ai tin.',
  // sage, man
  'Celebrity.name.2011': 'Al-Khwarizmi',
  'Celebrity.desc.2011':
    'Học giả thành Baghdad, khoảng năm 780 đến 850. Chữ algebra, tức đại số, lấy từ tên sách của ông, còn chữ thuật toán lấy từ chính tên ông.',
  // craftsman, man
  'Celebrity.name.2012': 'Thái Luân',
  'Celebrity.desc.2012':
    'Quan triều Hán, khoảng năm 50 đến 121. Ông làm ra giấy tốt từ vỏ cây, giẻ vụn và lưới đánh cá cũ.',
  // leader, woman
  'Celebrity.name.2013': 'Võ Tắc Thiên',
  'Celebrity.desc.2013':
    'Nữ hoàng đế Trung Hoa, năm 624 đến 705. Bà là người phụ nữ duy nhất trị vì đất nước này bằng danh nghĩa của chính mình.',
  // pioneer, man
  'Celebrity.name.2014': 'Huyền Trang',
  'Celebrity.desc.2014':
    'Nhà sư Trung Hoa, năm 602 đến 664. Ông đi Ấn Độ rồi về, mất mười sáu năm, mang theo 657 bộ kinh.',
  // sage, man
  'Celebrity.name.2015': 'Ibn Sina',
  'Celebrity.desc.2015':
    'Danh y người Bukhara, năm 980 đến 1037. Suốt sáu trăm năm, thầy thuốc học từ bộ sách lớn của ông.',
  // craftsman, man
  'Celebrity.name.2016': 'Sinan',
  'Celebrity.desc.2016':
    'Kiến trúc sư trưởng của đế quốc Ottoman, khoảng năm 1490 đến 1588. Ông xây hàng trăm cây cầu, nhà tắm và mái vòm.',
  // pioneer, woman
  'Celebrity.name.2017': 'Jeanne Baret',
  'Celebrity.desc.2017':
    'Nhà thực vật học Pháp, năm 1740 đến 1807. Bà là người phụ nữ đầu tiên đi thuyền vòng quanh thế giới, trong bộ đồ đàn ông.',
  // sage, woman
  'Celebrity.name.2018': 'Ban Chiêu',
  'Celebrity.desc.2018': 'Nữ sử gia Trung Hoa, khoảng năm 45 đến 116. Bà viết nốt bộ sử lớn mà cha bà khởi đầu.',
  // craftsman, woman
  'Celebrity.name.2019': 'Artemisia Gentileschi',
  'Celebrity.desc.2019':
    'Nữ họa sĩ thành Roma, năm 1593 đến khoảng 1656. Không ai vẽ những người phụ nữ mạnh mẽ đẹp hơn bà.',
  // leader, woman
  'Celebrity.name.3001': 'Hatshepsut',
  'Celebrity.desc.3001':
    'Nữ pharaoh Ai Cập, thế kỷ 15 TCN. Bà cho thuyền đi xứ Punt và cho đất nước hai mươi năm thanh bình.',
  // sage, man
  'Celebrity.name.3002': 'Khổng Tử',
  'Celebrity.desc.3002':
    'Người thầy của Trung Hoa, 551 đến 479 TCN. Ông dạy: điều mình không muốn thì đừng làm cho người khác.',
  // leader, man
  'Celebrity.name.3003': 'Mansa Musa',
  'Celebrity.desc.3003':
    'Hoàng đế Mali, thế kỷ 14. Trên đường đến Mecca, ông tặng vàng nhiều đến nỗi vàng ở Cairo mất giá.',
  // craftsman, man
  'Celebrity.name.3004': 'Leonardo da Vinci',
  'Celebrity.desc.3004':
    'Nghệ sĩ xứ Toscana, năm 1452 đến 1519. Ông vẽ một nụ cười lừng danh và phác những cỗ máy phải đợi mấy thế kỷ.',
  // leader, woman
  'Celebrity.name.3005': 'Cleopatra',
  'Celebrity.desc.3005':
    'Nữ hoàng cuối cùng của Ai Cập, 69 đến 30 TCN. Bà nói được nhiều thứ tiếng và chẳng hề lép vế trước những người quyền lực nhất La Mã.',
  // sage, man
  'Celebrity.name.3006': 'Aristotle',
  'Celebrity.desc.3006':
    'Triết gia Hy Lạp, 384 đến 322 TCN. Ông viết về gần như mọi thứ, từ các vì sao đến con bạch tuộc.',
  // craftsman, man
  'Celebrity.name.3007': 'Imhotep',
  'Celebrity.desc.3007':
    'Kiến trúc sư Ai Cập, thế kỷ 27 TCN. Ông nghĩ ra kim tự tháp, về sau còn được thờ như thần chữa bệnh.',
  // pioneer, man
  'Celebrity.name.3008': 'Ferdinand Magellan',
  'Celebrity.desc.3008':
    'Thuyền trưởng Bồ Đào Nha, khoảng năm 1480 đến 1521. Hạm đội của ông là đoàn thuyền đầu tiên đi vòng quanh thế giới.',
  // leader, man
  'Celebrity.name.3009': 'Alexander Đại đế',
  'Celebrity.desc.3009':
    'Vua xứ Macedonia, 356 đến 323 TCN. Ông dẫn quân đến tận Ấn Độ và lấy tên mình đặt cho chừng hai mươi thành phố.',
  // sage, woman
  'Celebrity.name.3010': 'Marie Curie',
  'Celebrity.desc.3010':
    'Nhà khoa học sinh ở Warszawa, năm 1867 đến 1934. Bà tìm ra hai nguyên tố mới và được hai giải Nobel.',
  // craftsman, man
  'Celebrity.name.3011': 'Michelangelo',
  'Celebrity.desc.3011': 'Nghệ sĩ xứ Toscana, năm 1475 đến 1564. Ông vẽ một trần nhà suốt bốn năm, xong thì vẹo cả cổ.',
  // pioneer, woman
  'Celebrity.name.3012': 'Sacagawea',
  'Celebrity.desc.3012':
    'Người dẫn đường của bộ tộc Shoshone, khoảng năm 1788 đến 1812. Bà đi qua nửa nước Mỹ với đứa con nhỏ trên lưng.',
  // pioneer, woman
  'Celebrity.name.3013': 'Ada Lovelace',
  'Celebrity.desc.3013':
    'Nhà toán học thành London, năm 1815 đến 1852. Bà viết chương trình cho một cỗ máy tính chưa bao giờ được làm xong.',
  // craftsman, man
  'Celebrity.name.30301': 'Homer',
  'Celebrity.desc.30301': 'Thi sĩ Hy Lạp, thế kỷ 8 TCN. Ông hát về thành Troia và về một đường về nhà rất, rất dài.',
  // leader, man
  'Celebrity.name.30401': 'Cyrus Đại đế',
  'Celebrity.desc.30401':
    'Vua Ba Tư, thế kỷ 6 TCN. Ông dựng nên một đế quốc mênh mông và để mỗi dân tộc giữ các vị thần của mình.',

  'CardPack.name.12001': 'Gói lãng khách',
  'CardPack.desc.12001': 'Thẻ từ nhiều vùng đất.',
  'CardPack.name.30111': 'Gói phường hội',
  'CardPack.desc.30111': 'Một thẻ bất kỳ, lam trở lên.',
  'CardPack.name.30112': 'Gói nghệ nhân',
  'CardPack.desc.30112': 'Một thẻ bất kỳ, tím hoặc vàng.',
  'CardPack.name.30201': 'Gói bếp lửa',
  'CardPack.desc.30201': 'Một thẻ nhà ở, lam trở lên.',
  'CardPack.name.30202': 'Gói mùa màng',
  'CardPack.desc.30202': 'Một thẻ thu thập, lam trở lên.',
  'CardPack.name.30203': 'Gói xưởng thợ',
  'CardPack.desc.30203': 'Một thẻ sản xuất, lam trở lên.',
  'CardPack.name.30204': 'Gói chợ phiên',
  'CardPack.desc.30204': 'Một thẻ buôn bán, lam trở lên.',
  'CardPack.name.30205': 'Gói lễ hội',
  'CardPack.desc.30205': 'Một thẻ công cộng, lam trở lên.',
  'CardPack.name.30206': 'Gói dò đường',
  'CardPack.desc.30206': 'Một thẻ bất kỳ, lam trở lên.',
  'CardPack.name.30207': 'Gói đỉnh núi',
  'CardPack.desc.30207': 'Một thẻ bất kỳ, lam trở lên.',

  'CardPackPreviewPage.desc.12001': '{odds.12001}\nMột cột mốc sau này làm gói hậu hĩnh hơn: {richerOdds.12001}',
  'CardPackPreviewPage.desc.30111': '{odds.30111}',
  'CardPackPreviewPage.desc.30112': '{odds.30112}',
  'CardPackPreviewPage.desc.30201': 'Chỉ có nhà ở.\n{odds.30201}',
  'CardPackPreviewPage.desc.30202': 'Chỉ có thu thập.\n{odds.30202}',
  'CardPackPreviewPage.desc.30203': 'Chỉ có sản xuất.\n{odds.30203}',
  'CardPackPreviewPage.desc.30204': 'Chỉ có buôn bán.\n{odds.30204}',
  'CardPackPreviewPage.desc.30205': 'Chỉ có công cộng.\n{odds.30205}',
  'CardPackPreviewPage.desc.30206': '{odds.30206}',
  'CardPackPreviewPage.desc.30207': '{odds.30207}',

  'PurchaseItem.name.1001': 'Nắm đá quý',
  'PurchaseItem.desc.1001': 'Đá quý cho hành trình.',
  'PurchaseItem.name.1002': 'Túi đá quý',
  'PurchaseItem.desc.1002': 'Đá quý cho hành trình.',
  'PurchaseItem.name.1003': 'Bát đá quý',
  'PurchaseItem.desc.1003': 'Đá quý cho hành trình.',
  'PurchaseItem.name.1004': 'Giỏ đá quý',
  'PurchaseItem.desc.1004': 'Đá quý cho hành trình.',
  'PurchaseItem.name.1005': 'Rương đá quý',
  'PurchaseItem.desc.1005': 'Đá quý cho hành trình.',
  'PurchaseItem.name.1006': 'Kho đá quý',
  'PurchaseItem.desc.1006': 'Đá quý cho hành trình.',
  'PurchaseItem.name.4002': 'Gói thợ xây',
  'PurchaseItem.desc.4002': 'Nguyên liệu cho kế hoạch lớn tiếp theo của bạn.',
  'PurchaseItem.name.4003': 'Gói thợ xây',
  'PurchaseItem.desc.4003': 'Nguyên liệu cho kế hoạch lớn tiếp theo của bạn.',

  'Tutorial.desc.52F':
    'Mọi người đang khai hoang. <color=#bbf778><outline color=#2c514f width=2>Đợi một lát</outline></color> nhé!',
  'Tutorial.desc.56F':
    'Mọi người đang xây. <color=#bbf778><outline color=#2c514f width=2>Đợi một lát</outline></color> nhé!',
  'Tutorial.desc.65':
    'Mọi người đang khai hoang. <color=#bbf778><outline color=#2c514f width=2>Đợi một lát</outline></color> nhé!',
  'Tutorial.desc.1022': 'Ta đi tiếp nhé? Bạn đặt điện thoại xuống lần nữa, phần còn lại để chúng tôi lo.',

  'CampaignRes.name.4': 'Năng suất',
  'CampaignRes.tip.desc.4': 'Các xưởng làm năng suất của thị trấn tăng, và ai cũng được nhờ.',

  'LineChartView.dataType.day.desc': 'Ngày',
  'LineChartView.dataType.week.desc': 'Tuần',
  'LineChartView.dataType.month.desc': 'Tháng',
  'LineChartView.dataType.year.desc': 'Năm',

  'Unit.week': 'tuần',
  'Unit.weeks': 'tuần',

  // Effects that come without a figure.
  'Attribute.desc.502': 'Tập trung được nhiều Thời gian phát triển hơn',
  'Attribute.desc.503': 'Tập trung được nhiều Thời gian phát triển hơn',
  'Attribute.desc.601': 'Cần người để chạy',
  'Attribute.desc.602': 'Cần ít người hơn',
  'Attribute.desc.603': 'Cần ít người hơn',
  'Attribute.desc.702': 'Tạo thêm năng suất',
  'Attribute.desc.703': 'Tạo thêm năng suất',
  'Attribute.desc.704': 'Tạo năng suất nhanh hơn',
  'Attribute.desc.705': 'Tạo năng suất nhanh hơn',
  'Attribute.desc.802': 'Tốn ít năng suất hơn',
  'Attribute.desc.803': 'Tốn ít năng suất hơn',
  'Attribute.desc.804': 'Dùng năng suất chậm hơn',
  'Attribute.desc.805': 'Dùng năng suất chậm hơn',
  'Attribute.desc.10010':
    'Dễ đạt thưởng dân số hơn <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10011': 'Thưởng dân số lớn hơn',
  'Attribute.desc.10012':
    'Dễ đạt thưởng hạnh phúc hơn <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10013': 'Thưởng hạnh phúc lớn hơn',
  'Attribute.desc.10014':
    'Dễ đạt thưởng năng suất hơn <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10015': 'Thưởng năng suất lớn hơn',
  'Attribute.desc.10018': 'Việc dân làng thưởng nhiều hơn',
  'Attribute.desc.10022': 'Sự kiện thưởng nhiều hơn',
  'Attribute.desc.10027': 'Trinh sát mang về nhiều hơn',
  'Attribute.desc.10029': 'Các thành phố bán rẻ hơn',
  'Attribute.desc.10030': 'Các thành phố mua giá cao hơn',
  'Attribute.desc.10031': 'Giá ở các thành phố lên xuống mạnh hơn',
  'Attribute.desc.10032': 'Bàn thờ thưởng nhiều hơn',
  'Attribute.desc.10033': 'Thưởng địa hình cho nhà của danh nhân',
};
