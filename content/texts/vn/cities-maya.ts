/** The cities of the Maya: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10501': 'Tikal',
  'Settlement.desc.10501':
    'Các kim tự tháp Tikal nhô lên khỏi ngọn cây rừng Guatemala. Ngọn cao nhất chừng 65 mét. Vào thế kỷ 8, hàng vạn người sống quanh đó.\n\nỞ đây không có sông, nên họ hứng nước mưa vào những bể lớn và lọc bằng cát. Ngày nay, chủ nhân của nơi này là lũ khỉ rú.',
  'Settlement.name.10502': 'Palenque',
  'Settlement.desc.10502':
    'Palenque nằm ở nơi đồi núi Chiapas gặp đồng bằng, giữa suối và thác nước. Cung điện có một ngọn tháp bốn tầng, điều hiếm thấy ở người Maya.\n\nSâu trong một kim tự tháp, vua Pakal được an táng năm 683 dưới nắp đá chạm khắc, trên mặt là chiếc mặt nạ bằng ngọc.',
  'Settlement.name.10503': 'Copán',
  'Settlement.desc.10503':
    'Copán ở Honduras là thành phố của nghệ sĩ. Các vị vua cho tạc hình mình lên những cột đá cao, nổi khối đến mức như sắp bước ra ngoài.\n\nMột cầu thang 62 bậc kể lịch sử thành phố bằng hơn hai nghìn ký tự. Đó là văn bản dài nhất của người Maya mà ta biết.',
  'Settlement.name.10504': 'Calakmul',
  'Settlement.desc.10504':
    'Calakmul là nơi ngự trị của các vị Vua Rắn, đối thủ lớn của Tikal. Hơn sáu nghìn công trình nằm khuất trong rừng Campeche.\n\nTrên một kim tự tháp có tranh vẽ đời sống thường ngày, điều rất hiếm. Người ta bán ngô, muối, thuốc lá, và một người phụ nữ áo xanh đang mời món đồ uống nóng.',
  'Settlement.name.10505': 'Uxmal',
  'Settlement.desc.10505':
    'Kim tự tháp cao nhất Uxmal có góc bo tròn. Truyền thuyết kể rằng một chú lùn có phép thuật đã xây nó trong một đêm. Thật ra thì mất mấy thế kỷ.\n\nCác cung điện khoác hàng nghìn viên đá chạm khắc, ghép lại như trò xếp hình. Nhiều viên là mặt thần mưa Chaac với chiếc mũi dài.',
  'Settlement.name.10506': 'Chichén Itzá',
  'Settlement.desc.10506':
    'Kim tự tháp Chichén Itzá có 365 bậc, mỗi bậc cho một ngày trong năm. Vào mùa xuân và mùa thu, nắng chiều vẽ nên một con rắn ánh sáng trườn xuống dọc sườn tháp.\n\nBên cạnh là sân bóng lớn nhất châu Mỹ xưa. Tên thành phố nghĩa là: nơi miệng giếng của người Itza.',
};
