/** The cities of Phoenicia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10701': 'Byblos',
  'Settlement.desc.10701':
    'Khoảng 7.000 năm nay, Byblos chưa bao giờ vắng người. Thuyền từ đây chở gỗ tuyết tùng sang Ai Cập rồi mang giấy cói về.\n\nNgười Hy Lạp mua giấy cói ở bến cảng này và lấy tên nó gọi những cuốn sách. Tên Kinh Thánh trong các tiếng châu Âu cũng từ Byblos mà ra.',
  'Settlement.name.10702': 'Sidon',
  'Settlement.desc.10702':
    'Sidon nổi tiếng nhờ thủy tinh và vải tía. Khoảng thế kỷ 1 TCN, có người ở dải bờ biển này tìm ra cách thổi thủy tinh bằng ống, và chai lọ rẻ đến mức ai cũng mua được.\n\nHomer ca ngợi những chiếc bát bạc của Sidon. Chúng được dùng làm giải thưởng cho người chạy nhanh nhất.',
  'Settlement.name.10703': 'Tyre',
  'Settlement.desc.10703':
    'Tyre nằm trên một hòn đảo, có hai bến cảng và tường thành rất cao. Thợ nhuộm lấy màu tía từ ốc biển, hàng nghìn con cho một chiếc áo. Mùi hẳn là khó quên.\n\nNăm 332 TCN, Alexander đến và đắp một con đê ra đảo. Ông mất bảy tháng, và từ đó đến nay thành phố vẫn nối liền với đất liền.',
  'Settlement.name.10704': 'Carthage',
  'Settlement.desc.10704':
    'Truyền thuyết kể rằng nữ hoàng Dido được cho phần đất vừa bằng một tấm da bò. Bà cắt tấm da thành sợi mảnh rồi quây trọn cả một ngọn đồi.\n\nCarthage trở thành thành phố giàu nhất phương tây. Trong quân cảng hình tròn, hơn hai trăm chiến thuyền nằm khuất mắt kẻ tò mò.',
  'Settlement.name.10705': 'Gadir',
  'Settlement.desc.10705':
    'Bên kia Cột trụ Heracles, nơi vùng biển quen thuộc kết thúc, người Phoenicia lập nên Gadir, nay là Cádiz. Đó là một trong những thành phố cổ nhất Tây Âu.\n\nHọ đến vì bạc của Tây Ban Nha và ở lại vì cá ngừ. Nước mắm của họ được bán khắp Địa Trung Hải.',
};
