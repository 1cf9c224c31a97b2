/** The cities of the Indus Valley: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10401': 'Mohenjo-daro',
  'Settlement.desc.10401':
    'Khoảng 4.500 năm trước, Mohenjo-daro là một trong những thành phố lớn nhất thế giới. Đường phố thẳng tắp, và gần như nhà nào cũng có phòng tắm với cống thoát nước.\n\nGiữa thành phố là một bể tắm lớn trát nhựa đường cho kín nước. Chưa tìm thấy cung điện nào, và cũng không ai biết ai đã trị vì ở đây.',
  'Settlement.name.10402': 'Harappa',
  'Settlement.desc.10402':
    'Harappa cho cả một nền văn minh mượn tên mình. Nông dân, thợ gốm và thợ làm hạt cườm sống ở đây suốt nhiều thế kỷ, và ai cũng dùng gạch cùng một tỉ lệ.\n\nNhững con dấu đá nhỏ khắc hình bò, voi và một con vật một sừng. Hàng chữ phía trên đến nay vẫn chưa ai đọc được.',
  'Settlement.name.10403': 'Dholavira',
  'Settlement.desc.10403':
    'Dholavira nằm trên một hòn đảo giữa sa mạc muối. Người dân đục những bể khổng lồ vào đá và giữ lại từng giọt mưa hiếm hoi.\n\nTrên một cổng thành từng treo tấm bảng với mười chữ lớn bằng đá trắng. Đó có thể là biển hiệu cổ nhất thế giới, chỉ tiếc là ta không biết nó viết gì.',
  'Settlement.name.10404': 'Lothal',
  'Settlement.desc.10404':
    'Lothal nằm gần vịnh Khambhat, miền tây Ấn Độ. Ở đây có một bể lớn xây bằng gạch nung, dài hơn hai trăm mét. Nhiều người cho rằng đó là một trong những bến tàu cổ nhất thế giới.\n\nThợ thủ công làm hạt cườm mã não đỏ tinh xảo đến mức người ở tận Lưỡng Hà xa xôi cũng đeo.',
  'Settlement.name.10405': 'Rakhigarhi',
  'Settlement.desc.10405':
    'Dưới những ngôi nhà của một làng quê yên ả ở miền bắc Ấn Độ là Rakhigarhi, có lẽ là thành phố lớn nhất của nền văn minh sông Ấn. Mới chỉ một phần nhỏ được khai quật.\n\nĐến nay đã thấy: cống lát gạch, lò nung, trang sức bằng vàng và đá, cùng rất nhiều đồ chơi. Trẻ con ở đây có xe kéo bằng đất sét.',
  'Settlement.name.10406': 'Kalibangan',
  'Settlement.desc.10406':
    'Kalibangan nghĩa là những chiếc vòng đen. Vô số mảnh vòng tay cổ bằng đất nung nằm trên các gò đất ở đây.\n\nBên cạnh thị trấn, mặt đất còn in những luống cày gần 5.000 năm tuổi. Đó là một trong những thửa ruộng cày cổ nhất mà ta biết, và nông dân quanh vùng đến nay vẫn cày theo kiểu ấy.',
  'Settlement.name.10407': 'Chanhudaro',
  'Settlement.desc.10407':
    'Chanhudaro là một thị trấn nhỏ với rất nhiều xưởng thợ. Người ở đây khắc con dấu, đúc đồng và khoan lỗ cho những hạt đá cứng, có hạt dài bằng ngón tay.\n\nMột viên gạch nhỏ còn giữ dấu chân con chó đuổi theo con mèo chạy ngang qua, lúc gạch chưa kịp khô.',
  'Settlement.name.10408': 'Mehrgarh',
  'Settlement.desc.10408':
    'Rất lâu trước các thành phố lớn, khoảng năm 7000 TCN, người Mehrgarh đã bắt đầu trồng lúa mạch, lúa mì và nuôi dê, nuôi bò. Đây là một trong những làng nông nghiệp cổ nhất Nam Á.\n\nThầy chữa răng ở đây thật gan dạ. Vài chiếc răng được khoan bằng mũi đá lửa tí hon, từ khoảng 9.000 năm trước.',
  'Settlement.name.10409': 'Surkotada',
  'Settlement.desc.10409':
    'Surkotada là một thị trấn nhỏ có thành lũy ở Gujarat, tường bằng đá và gạch bùn, cổng vào gấp khúc để khách không mời khó lọt qua.\n\nXương tìm thấy ở đây có thể là xương ngựa, và các học giả đã cãi nhau về chúng suốt mấy chục năm. Còn lũ ngựa, nếu đúng là ngựa, thì vẫn im lặng.',
};
