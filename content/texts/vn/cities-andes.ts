/** The cities of the Andes: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10901': 'Caral',
  'Settlement.desc.10901':
    'Caral ở Peru già ngang các kim tự tháp Giza, và là thành phố cổ nhất châu Mỹ mà ta biết. Người dân xếp đá vào những chiếc túi đan bằng sậy rồi đắp thành các nền đài đồ sộ.\n\nỞ đây không tìm thấy vũ khí nào, chỉ có 32 cây sáo làm từ xương bồ nông và thần ưng.',
  'Settlement.name.10902': 'Chavín de Huántar',
  'Settlement.desc.10902':
    'Khoảng 3.000 năm trước, người hành hương leo lên Chavín, cao 3.200 mét so với mặt biển. Họ đi qua những lối tối trong đền, nước gầm dưới chân, tù và ốc vang bên tai.\n\nCuối đường là một cột đá cao, có răng nanh và nụ cười. Nó vẫn còn đứng đó.',
  'Settlement.name.10903': 'Tiwanaku',
  'Settlement.desc.10903':
    'Tiwanaku nằm gần hồ Titicaca, ở độ cao 3.800 mét. Nông dân đắp ruộng cao giữa những con mương, và nước trong mương giữ cho sương giá ban đêm không lại gần.\n\nCổng Mặt Trời được đục từ một khối đá duy nhất. Người Inca tin rằng thế giới đã ra đời ở đây.',
  'Settlement.name.10904': 'Cusco',
  'Settlement.desc.10904':
    'Cusco là trung tâm của đế quốc Inca, và có người nói thành phố mang dáng một con báo sư tử. Từ quảng trường, bốn con đường lớn tỏa ra bốn miền đất nước.\n\nĐá tường khít đến nỗi lưỡi dao cũng không lách vào được. Trong một ngõ hẹp có viên đá mười hai góc.',
};
