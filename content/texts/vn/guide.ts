/** What the guide says to new players, and their quests. The step numbers are those of the table Tutorial. */
export default {
  // Clearing land and building
  'Tutorial.desc.1':
    'Nhấn vào <color=#bbf778><outline color=#2c514f width=2>cánh rừng</outline></color> này. Sau rặng cây kia có chỗ cho chúng ta.',
  'Tutorial.desc.2':
    'Ô đất này trống rồi. <color=#bbf778><outline color=#2c514f width=2>Nhấn vào</outline></color> là ta xây được!',
  'Tutorial.desc.3':
    'Nhấn vào <color=#bbf778><outline color=#2c514f width=2>công trình</outline></color> này. Nó còn làm tốt hơn được nữa.',
  'Tutorial.desc.4':
    'Ô đất này còn hoang. <color=#bbf778><outline color=#2c514f width=2>Nhấn vào</outline></color>, mọi người sẽ khai hoang.',
  'Tutorial.desc.5':
    'Lại có chỗ cho một công trình nữa! <color=#bbf778><outline color=#2c514f width=2>Nhấn vào đây</outline></color> nhé.',
  'Tutorial.desc.6':
    'Ta cần thêm đất. Ô này trông hiền lành đấy. <color=#bbf778><outline color=#2c514f width=2>Nhấn vào</outline></color> nào!',
  'Tutorial.desc.7': 'Ô đất đẹp. <color=#bbf778><outline color=#2c514f width=2>Nhấn vào</outline></color> để xây.',
  'Tutorial.desc.8':
    'Xem đằng kia có gì nào. <color=#bbf778><outline color=#2c514f width=2>Nhấn vào ô đất này</outline></color>!',
  'Tutorial.desc.9':
    'Ô đất trống trông hơi buồn. <color=#bbf778><outline color=#2c514f width=2>Nhấn vào</outline></color> để xây.',
  'Tutorial.desc.10':
    'Mọi người muốn ở rộng ra. <color=#bbf778><outline color=#2c514f width=2>Nhấn vào ô đất này</outline></color>!',
  'Tutorial.desc.11':
    'Ở đây có chỗ cho thứ gì đó mới. <color=#bbf778><outline color=#2c514f width=2>Nhấn vào</outline></color> nào!',
  'Tutorial.desc.12':
    'Thêm đất, thêm sức sống. <color=#bbf778><outline color=#2c514f width=2>Nhấn vào ô này</outline></color> để khai hoang.',
  'Tutorial.desc.13':
    'Ô đất này đang đợi bạn. <color=#bbf778><outline color=#2c514f width=2>Nhấn vào</outline></color> để xây nào!',
  'Tutorial.desc.14':
    'Nhấn <color=#bbf778><outline color=#2c514f width=2>[Khai hoang]</outline></color>, mọi người bắt tay vào việc ngay.',
  'Tutorial.desc.15':
    "Khai hoang tốn <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 />điểm phát triển. Nhấn <color=#bbf778><outline color=#2c514f width=2>[Khai hoang]</outline></color> nào!",
  'Tutorial.desc.15F':
    'Đánh dấu ô đất này bằng <color=#bbf778><outline color=#2c514f width=2>[Khai hoang]</outline></color>. Mọi người sẽ khai hoang khi bạn tập trung.',
  'Tutorial.desc.16':
    'Đây là một <color=#bbf778><outline color=#2c514f width=2>thẻ công trình</outline></color>. Chọn nó nhé!',
  'Tutorial.desc.17': 'Xây gì đây? <color=#bbf778><outline color=#2c514f width=2>Chọn một thẻ</outline></color> nào!',
  'Tutorial.desc.18':
    'Đặt ở đó đẹp đấy! Nhấn <color=#bbf778><outline color=#2c514f width=2>[Xây]</outline></color> nhé.',
  // Card packs
  'Tutorial.desc.19':
    'Thẻ mới, công trình mới. Mở <color=#bbf778><outline color=#2c514f width=2>gói thẻ</outline></color> nào!',
  'Tutorial.desc.20': 'Nhấn <color=#bbf778><outline color=#2c514f width=2>[Rút]</outline></color> xem được gì nào!',
  'Tutorial.desc.21': 'Rút xong rồi! Thẻ giờ nằm trong kho của bạn.',
  'Tutorial.desc.22': 'Ta về <color=#bbf778><outline color=#2c514f width=2>xây nhà</outline></color> thôi.',
  // Development
  'Tutorial.desc.23':
    'Thanh này đầy là công trình thu về <color=#bbf778><outline color=#2c514f width=2>phát triển</outline></color>.',
  'Tutorial.desc.24':
    "Đây là <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>điểm phát triển</outline></color>. Dùng để khai hoang và nâng cấp.",
  'Tutorial.desc.24F':
    "Đây là <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>điểm phát triển</outline></color>. Mọi người kiếm được khi bạn tập trung.",
  'Tutorial.desc.25': 'Mở <color=#bbf778><outline color=#2c514f width=2>chi tiết</outline></color> của công trình này.',
  'Tutorial.desc.26':
    'Nhấn <color=#bbf778><outline color=#2c514f width=2>[Nâng cấp]</outline></color>. Cấp càng cao, thu càng nhiều!',
  'Tutorial.desc.27':
    'Giỏi lắm! <color=#bbf778><outline color=#2c514f width=2>Đóng lại</outline></color> để về với vùng đất của bạn.',
  // Goals and moving on
  'Tutorial.desc.28':
    'Bạn đã đạt một <color=#bbf778><outline color=#2c514f width=2>mục tiêu</outline></color>! Nhấn vào đây để xem.',
  'Tutorial.desc.29':
    'Đây là các mục tiêu của vùng đất này. Mục tiêu nào cũng có <color=#bbf778><outline color=#2c514f width=2>phần thưởng</outline></color>.',
  'Tutorial.desc.30':
    'Mọi việc ở đây đã xong. Nhấn vào đây để <color=#bbf778><outline color=#2c514f width=2>lên đường</outline></color>.',
  'Tutorial.desc.31':
    'Nhấn <color=#bbf778><outline color=#2c514f width=2>[Di cư]</outline></color>. Vùng đất mới đang đợi!',
  'Tutorial.desc.32':
    'Những <color=#bbf778><outline color=#2c514f width=2>tấm thẻ</outline></color> đi cùng bạn. Đất thì ở lại.',
  'Tutorial.desc.33':
    'Nhấn vào đây để <color=#bbf778><outline color=#2c514f width=2>bắt đầu</outline></color> trên vùng đất mới.',
  'Tutorial.desc.34':
    'Thị trấn đang có chuyện gì đó! Xem <color=#bbf778><outline color=#2c514f width=2>sự kiện</outline></color> nào.',
  'Tutorial.desc.35':
    'Đang vội à? <color=#bbf778><outline color=#2c514f width=2>Nhảy thời gian</outline></color> là khỏi phải chờ, thu hoạch về ngay.',
  'Tutorial.desc.36':
    'Nhấn vào <color=#bbf778><outline color=#2c514f width=2>Tòa thị chính</outline></color>. Mọi việc đều quy về đó.',
  'Tutorial.desc.37':
    'Dân làng có điều muốn nhờ. Xem <color=#bbf778><outline color=#2c514f width=2>việc dân làng</outline></color> nào!',
  'Tutorial.desc.38':
    'Ta ghé <color=#bbf778><outline color=#2c514f width=2>Tòa thị chính</outline></color> một chút nhé.',
  'Tutorial.desc.39':
    'Khi chỗ nào cũng có người, thị trấn được <color=#bbf778><outline color=#2c514f width=2>thưởng</outline></color>.',
  'Tutorial.desc.40':
    '<color=#bbf778><outline color=#2c514f width=2>Nhấn vào ô này</outline></color>. Ta sẽ tìm công trình hợp với nó.',
  'Tutorial.desc.41':
    'Nhấn vào đây để chỉ xem <color=#bbf778><outline color=#2c514f width=2>một loại</outline></color> công trình.',
  'Tutorial.desc.42':
    'Chọn <color=#bbf778><outline color=#2c514f width=2>[Nhà ở]</outline></color>. Mọi người cần một mái nhà.',
  'Tutorial.desc.43': 'Chọn <color=#bbf778><outline color=#2c514f width=2>thẻ</outline></color> này nhé!',
  'Tutorial.desc.44': 'Nhấn <color=#bbf778><outline color=#2c514f width=2>[Xây]</outline></color> nào!',
  'Tutorial.desc.45': 'Có quà trong <color=#bbf778><outline color=#2c514f width=2>gói thẻ</outline></color> của bạn!',
  'Tutorial.desc.46': 'Chọn <color=#bbf778><outline color=#2c514f width=2>Gói khởi đầu</outline></color>.',
  'Tutorial.desc.47': 'Miễn phí đấy. Nhấn <color=#bbf778><outline color=#2c514f width=2>[Rút]</outline></color> nào!',
  'Tutorial.desc.48':
    'Giờ bạn rút được <color=#bbf778><outline color=#2c514f width=2>mười thẻ</outline></color> một lúc. Mở gói thẻ nào!',
  'Tutorial.desc.49':
    'Mười thẻ một lúc! Nhấn <color=#bbf778><outline color=#2c514f width=2>[Rút x10]</outline></color>.',
  'Tutorial.desc.50':
    'Bạn xứng đáng lắm. Nhấn <color=#bbf778><outline color=#2c514f width=2>[Nhận]</outline></color> nào!',
  'Tutorial.desc.51':
    'Cấp cao hơn thì mọi người có <color=#bbf778><outline color=#2c514f width=2>thêm chỗ ở</outline></color>.',
  // Waiting
  'Tutorial.desc.52':
    'Mọi người đang khai hoang. <color=#bbf778><outline color=#2c514f width=2>Đợi một lát</outline></color> nhé!',
  'Tutorial.desc.53':
    '<color=#bbf778><outline color=#2c514f width=2>Đóng lại</outline></color> để về với vùng đất của bạn.',
  'Tutorial.desc.54':
    'Công trình của bạn làm ra gì rồi kìa. Nhấn để <color=#bbf778><outline color=#2c514f width=2>thu</outline></color> nào!',
  'Tutorial.desc.55': 'Ở đây có thứ để <color=#bbf778><outline color=#2c514f width=2>thu</outline></color> này!',
  'Tutorial.desc.56':
    'Mọi người đang xây. <color=#bbf778><outline color=#2c514f width=2>Đợi một lát</outline></color> nhé!',
  'Tutorial.desc.57':
    'Ngôi nhà đầu tiên đang làm việc. <color=#bbf778><outline color=#2c514f width=2>Đợi một lát</outline></color> nhé!',
  'Tutorial.desc.58':
    'Công trình này đang làm việc. <color=#bbf778><outline color=#2c514f width=2>Đợi một lát</outline></color> nhé!',
  'Tutorial.desc.59':
    "Ta còn thiếu {0} <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>điểm phát triển</outline></color>. Các công trình sẽ mang về!",
  'Tutorial.desc.60':
    'Đạt <color=#bbf778><outline color=#2c514f width=2>mọi mục tiêu</outline></color>, vùng đất mới sẽ mở ra.',
  'Tutorial.desc.61':
    'Chọn <color=#bbf778><outline color=#2c514f width=2>[Thu thập]</outline></color>. Các công trình này thu về nguyên liệu thô.',
  'Tutorial.desc.62':
    'Đây là một <color=#bbf778><outline color=#2c514f width=2>ô đất trống</outline></color>. Nhấn vào nào!',
  'Tutorial.desc.63':
    'Nhấn <color=#bbf778><outline color=#2c514f width=2>[Gỡ]</outline></color> để nhường chỗ cho thứ tốt hơn.',
  'Tutorial.desc.64':
    'Thẻ sẽ trở về kho của bạn. Nhấn <color=#bbf778><outline color=#2c514f width=2>[Xác nhận]</outline></color> nhé!',
  'Tutorial.desc.66':
    'Công trình này thu ít nhất. <color=#bbf778><outline color=#2c514f width=2>Nhấn vào</outline></color> nào!',
  'Tutorial.desc.67':
    'Mọi người đã học được nhiều điều. Xem <color=#bbf778><outline color=#2c514f width=2>Văn hóa</outline></color> của bạn nào!',
  'Tutorial.desc.68':
    'Đến một <color=#bbf778><outline color=#2c514f width=2>cột mốc</outline></color> rồi! Nhấn vào để nhận thưởng.',
  // Drawn card, trade
  'Tutorial.desc.70':
    '<color=#bbf778><outline color=#2c514f width=2>Màu</outline></color> của thẻ cho biết thẻ tốt đến đâu.',
  'Tutorial.desc.71':
    'Ngoài kia còn những thành phố khác. Nhấn vào đây để <color=#bbf778><outline color=#2c514f width=2>buôn bán</outline></color>!',
  'Tutorial.desc.72':
    '<color=#bbf778><outline color=#2c514f width=2>Trinh sát</outline></color> này sẵn sàng rồi. Nhấn để cử đi nào!',
  'Tutorial.desc.73':
    'Chọn một hướng rồi nhấn <color=#bbf778><outline color=#2c514f width=2>[Khám phá]</outline></color>.',
  'Tutorial.desc.74':
    'Trinh sát đang trên đường. <color=#bbf778><outline color=#2c514f width=2>Đợi một lát</outline></color> nhé!',
  'Tutorial.desc.75':
    'Trinh sát về rồi! Nhấn để nghe <color=#bbf778><outline color=#2c514f width=2>tin mới</outline></color>.',
  'Tutorial.desc.76':
    'Chọn <color=#bbf778><outline color=#2c514f width=2>[Sản xuất]</outline></color>. Các xưởng biến nguyên liệu thành sản phẩm.',
  // Story
  'Tutorial.desc.1001': 'Chào bạn! Chúng tôi đi bộ mấy ngày trời, chân ai cũng đòi nghỉ rồi.',
  'Tutorial.desc.1002': 'Ở đây có nước trong, đất tốt và cơn gió thân thiện.',
  'Tutorial.desc.1003': 'Ta ở lại nhé? Vậy thì cùng dựng ngôi nhà đầu tiên nào!',
  'Tutorial.desc.1004': 'Ngôi nhà xinh quá! Giờ ta cần thêm đất. Mấy cái cây bên cạnh chắc không phiền đâu.',
  'Tutorial.desc.1004F':
    'Chỗ này dựng nhà thì tuyệt! Giờ ta đánh dấu thêm đất. Mọi người sẽ khai hoang khi bạn tập trung.',
  'Tutorial.desc.1005': 'Nhìn kìa, có mấy bác tiều phu đến ở cùng! Họ muốn xây trên ô đất mới.',
  'Tutorial.desc.1006': 'Công trình được chăm chút thì thu về nhiều hơn. Ta nâng cấp cho nó nào!',
  'Tutorial.desc.1006F':
    'Công trình được chăm chút thì thu về nhiều hơn, kể cả khi bạn tập trung. Ta nâng cấp cho nó nào!',
  'Tutorial.desc.1007': 'Vùng đất nào cũng có mục tiêu. Đạt hết rồi thì một vùng đất mới đang đợi.',
  'Tutorial.desc.1007F': 'Vùng đất nào cũng có mục tiêu. Mỗi lần bạn tập trung, ta lại gần thêm một bước.',
  'Tutorial.desc.1008': 'Có người mới đến trước cổng, mà họ chưa có mái nhà. Ta giúp họ nhé!',
  'Tutorial.desc.1009': 'Một lữ khách để lại gói thẻ cho chúng ta. Mỗi thẻ là một công trình ta học xây được.',
  'Tutorial.desc.1010':
    'Thẻ, cấp thẻ và đá quý theo ta đến mọi vùng đất mới. Phát triển thì ở lại, nhưng phần còn dư sẽ thành cấp thẻ.',
  'Tutorial.desc.1011': 'Người ta kể chuyện về chúng ta đấy. Đó là Văn hóa, và nó mở ra những lối đi mới.',
  'Tutorial.desc.1012': 'Ở đây thiếu gì, dân làng biết rõ nhất. Thỉnh thoảng nghe họ nói nhé.',
  'Tutorial.desc.1013': 'Mọi người đang xây hết tốc lực. Sắp xong rồi!',
  'Tutorial.desc.1014': 'Bên kia đồi có những thành phố lớn. Trinh sát có thể tìm ra.',
  'Tutorial.desc.1020': 'Chúng tôi cần bạn giúp một tay. Dễ lắm: đặt điện thoại xuống một lát thôi.',
  'Tutorial.desc.1021': 'Thấy chưa? Bạn đặt điện thoại xuống, và đất đã khai hoang xong. Giờ ta xây được rồi.',
  'Tutorial.desc.1023': 'Bạn tập trung càng lâu, chúng ta đi càng xa.',
  'Tutorial.desc.1024': 'Bạn trở lại, và có thứ gì đó đã lớn lên. Ngày nào cũng sẽ như thế.',
  'Tutorial.desc.1025': 'Cứ thong thả. Ở đây chẳng ai vội.',
  'Tutorial.desc.1026': 'Ô đất nào trong thung lũng này giờ cũng có tên. Bên kia đồi có gì nhỉ?',
  'Tutorial.desc.1027': 'Ở chế độ nghiêm ngặt, phần thưởng còn hậu hĩnh hơn.',
  'Tutorial.desc.room': 'Thẻ mới cần thêm chỗ.',
  // Focus sessions
  'Tutorial.desc.3001':
    'Nhấn vào đây để <color=#bbf778><outline color=#2c514f width=2>tập trung</outline></color>. Thời gian ở thị trấn sẽ trôi theo bạn.',
  'Tutorial.desc.3002':
    '<color=#bbf778><outline color=#2c514f width=2>Phiên đầu tiên</outline></color> của bạn ngắn lắm: chỉ vài giây thôi.',
  'Tutorial.desc.3003':
    'Nhấn <color=#bbf778><outline color=#2c514f width=2>[Bắt đầu]</outline></color> rồi đặt điện thoại xuống.',
  'Tutorial.desc.3004':
    'Mọi người làm việc trong lúc <color=#bbf778><outline color=#2c514f width=2>đồng hồ chạy</outline></color>. Bạn hít một hơi thật sâu nhé.',
  'Tutorial.desc.3005':
    'Bạn làm được rồi! Nhấn vào đây để nhận <color=#bbf778><outline color=#2c514f width=2>phần thưởng</outline></color>.',
  'Tutorial.desc.3006':
    'Ta về <color=#bbf778><outline color=#2c514f width=2>thị trấn</outline></color> xem có gì mới nào.',
  'Tutorial.desc.3007':
    'Bạn đã tích được mấy ngày nhờ tập trung. Nhấn vào đây để chúng <color=#bbf778><outline color=#2c514f width=2>trôi qua</outline></color>.',
  'Tutorial.desc.3008':
    'Nhấn <color=#bbf778><outline color=#2c514f width=2>[Tua]</outline></color> và ngắm thị trấn lớn lên!',
  'Tutorial.desc.3009':
    '<color=#bbf778><outline color=#2c514f width=2>Cuốn lịch</outline></color> cho biết ở đây đã qua bao nhiêu ngày.',
  'Tutorial.desc.3010':
    '<color=#bbf778><outline color=#2c514f width=2>Chế độ nghiêm ngặt</outline></color> giúp bạn rời xa điện thoại.',
  'Tutorial.desc.3011':
    'Bật lên để có <color=#bbf778><outline color=#2c514f width=2>thêm phần thưởng</outline></color>.',
  'Tutorial.desc.3012': 'Nhấn <color=#bbf778><outline color=#2c514f width=2>[OK]</outline></color> để tiếp tục.',
  'Tutorial.desc.3013':
    'Đến giờ cho một <color=#bbf778><outline color=#2c514f width=2>phiên tập trung</outline></color> nữa. Nhấn vào đây!',
  'Tutorial.desc.3014':
    'Sẵn sàng chưa? Nhấn <color=#bbf778><outline color=#2c514f width=2>[Bắt đầu]</outline></color> nào!',
  'Tutorial.desc.3015':
    'Đặt điện thoại xuống nhé. Mọi người <color=#bbf778><outline color=#2c514f width=2>lo phần còn lại</outline></color>.',
  'Tutorial.desc.3016':
    'Giỏi lắm! <color=#bbf778><outline color=#2c514f width=2>Phần thưởng</outline></color> đang đợi bạn.',
  'Tutorial.desc.3017':
    'Thị trấn còn nhiều việc à? <color=#bbf778><outline color=#2c514f width=2>Tập trung</outline></color> để mọi thứ đi tới.',
  'Tutorial.desc.3018':
    'Có mấy ngày <color=#bbf778><outline color=#2c514f width=2>tua được</outline></color> rồi. Nhấn vào đây!',
  'Tutorial.desc.3019':
    'Về <color=#bbf778><outline color=#2c514f width=2>thị trấn</outline></color> xem có gì mới. Hoặc ở lại: thêm một phiên ngắn nữa là bạn tự chọn thời gian.',
  'Tutorial.desc.3020':
    'Từ giờ bạn tự chọn thời gian. Rồi nhấn <color=#bbf778><outline color=#2c514f width=2>[Bắt đầu]</outline></color> nhé!',

  // The progress follows in brackets.
  'TutorialQuest.desc.101': 'Xây ngôi nhà đầu tiên',
  'TutorialQuest.desc.101F': 'Khởi công ngôi nhà đầu tiên',
  'TutorialQuest.desc.102': 'Khai hoang một ô đất mới',
  'TutorialQuest.desc.102F': 'Đánh dấu một ô để khai hoang',
  'TutorialQuest.desc.103': 'Khai hoang thêm một ô đất',
  'TutorialQuest.desc.104': 'Xây trên ô đất mới',
  'TutorialQuest.desc.104F': 'Khởi công thêm một công trình',
  'TutorialQuest.desc.105': 'Khai hoang thêm một ô đất',
  'TutorialQuest.desc.106': 'Xây thêm thứ gì đó mới',
  'TutorialQuest.desc.107': 'Xây thẻ vừa rút',
  'TutorialQuest.desc.107F': 'Khởi công thẻ vừa rút',
  'TutorialQuest.desc.108': 'Nâng cấp một công trình',
  'TutorialQuest.desc.109': 'Khai hoang thêm đất',
  'TutorialQuest.desc.110': 'Nâng cấp một công trình',
  'TutorialQuest.desc.111': 'Rút một thẻ công trình',
  'TutorialQuest.desc.112': 'Xây một công trình nhà ở',
  'TutorialQuest.desc.113': 'Xây công trình thu thập',
  'TutorialQuest.desc.114': 'Xây công trình sản xuất',
  'TutorialQuest.desc.115': 'Xây công trình buôn bán',
  'TutorialQuest.desc.116': 'Xây công trình công cộng',
  'TutorialQuest.desc.117': 'Rút thẻ công trình',
  'TutorialQuest.desc.118': 'Khai hoang thêm đất',
  'TutorialQuest.desc.119': 'Nâng cấp các công trình',
  'TutorialQuest.desc.120': 'Đạt một mục tiêu của vùng đất này',
  'TutorialQuest.desc.121': 'Nâng cấp các công trình',
  'TutorialQuest.desc.121F': 'Nâng cấp các công trình',
  'TutorialQuest.desc.122': 'Khai hoang thêm một ô đất',
  'TutorialQuest.desc.123': 'Xây nhà cho mọi người',
  'TutorialQuest.desc.124': 'Rút thẻ công trình',
  'TutorialQuest.desc.125': 'Nâng cấp các công trình',
  'TutorialQuest.desc.126': 'Nâng một công trình lên cấp cao',
  'TutorialQuest.desc.127': 'Khai hoang thêm đất',
  'TutorialQuest.desc.128': 'Nhảy thời gian một lần',
  'TutorialQuest.desc.129': 'Giao hàng cho một dân làng',
  'TutorialQuest.desc.130': 'Nhận một sự kiện',
  'TutorialQuest.desc.131': 'Lên đường đến vùng đất mới',
  'TutorialQuest.desc.132': 'Xây thêm thứ gì đó mới',
  'TutorialQuest.desc.133': 'Nâng cấp Tòa thị chính',
  'TutorialQuest.desc.134': 'Khai hoang thêm đất',
  'TutorialQuest.desc.135': 'Rút thẻ công trình',
  'TutorialQuest.desc.136': 'Mở gói nhà ở',
  'TutorialQuest.desc.137': 'Xây thêm thứ gì đó mới',
  'TutorialQuest.desc.138': 'Mở gói thẻ mới',
  'TutorialQuest.desc.139': 'Đạt mọi mục tiêu',
  'TutorialQuest.desc.139F': 'Lên đường đến vùng đất mới',
  'TutorialQuest.desc.140': 'Xây trên đất của bạn',
  'TutorialQuest.desc.141': 'Thu những gì ngôi nhà làm ra',
  'TutorialQuest.desc.142': 'Thu những gì các công trình làm ra',
  'TutorialQuest.desc.143': 'Mở Gói khởi đầu',
  'TutorialQuest.desc.143F': 'Nhận thưởng một cột mốc',
  'TutorialQuest.desc.144': 'Khai hoang thêm đất',
  'TutorialQuest.desc.145': 'Nhận thưởng của một mục tiêu',
  'TutorialQuest.desc.146': 'Nhận thưởng một cột mốc',
  'TutorialQuest.desc.147': 'Lên đường đến vùng đất tiếp theo',
  'TutorialQuest.desc.147F': 'Lên đường đến vùng đất tiếp theo',
  'TutorialQuest.desc.148': 'Rút mười thẻ một lúc',
  'TutorialQuest.desc.150': 'Khai hoang thêm đất',
  'TutorialQuest.desc.151': 'Xây thêm thứ gì đó mới',
  'TutorialQuest.desc.152': 'Khai hoang cả thung lũng',
  'TutorialQuest.desc.153': 'Khai hoang thêm đất',
  'TutorialQuest.desc.154': 'Mở gói thẻ mới',
  'TutorialQuest.desc.155': 'Nâng một công trình lên cấp cao',
  'TutorialQuest.desc.156': 'Mở gói thẻ mới',
  'TutorialQuest.desc.157': 'Xây thẻ mới của bạn',
  'TutorialQuest.desc.158': 'Rút thêm một thẻ',
  'TutorialQuest.desc.159': 'Nâng một công trình lên cấp cao',
  'TutorialQuest.desc.160': 'Nâng cấp các công trình',
  'TutorialQuest.desc.161': 'Nâng cấp các công trình',
  'TutorialQuest.desc.162': 'Nâng cấp các công trình',
  'TutorialQuest.desc.163': 'Khai hoang thêm một ô đất',
  'TutorialQuest.desc.164': 'Khai hoang thêm một ô đất',
  'TutorialQuest.desc.165': 'Mở gói thẻ mới',
  'TutorialQuest.desc.166': 'Xây thẻ mới của bạn',
  'TutorialQuest.desc.167': 'Nhận thưởng của một mục tiêu',
  'TutorialQuest.desc.168': 'Khai hoang thêm đất',
  'TutorialQuest.desc.169': 'Nâng một công trình lên cấp cao',
  'TutorialQuest.desc.170': 'Nhảy thời gian một lần',
  'TutorialQuest.desc.171': 'Rút mười thẻ một lúc',
  'TutorialQuest.desc.172': 'Giúp một dân làng',
  'TutorialQuest.desc.173': 'Giúp dân làng',
  'TutorialQuest.desc.174': 'Khai hoang thêm đất',
  'TutorialQuest.desc.175': 'Nhận các sự kiện',
  'TutorialQuest.desc.176': 'Gỡ một công trình khỏi bản đồ',
  'TutorialQuest.desc.177': 'Xây thứ tốt hơn ở chỗ đó',
  'TutorialQuest.desc.178': 'Giúp dân làng',
  'TutorialQuest.desc.179': 'Khai hoang thêm đất',
  'TutorialQuest.desc.180': 'Nhận các sự kiện',
  'TutorialQuest.desc.181': 'Nhận thưởng của một mục tiêu',
  'TutorialQuest.desc.182': 'Nhận một sự kiện',
  'TutorialQuest.desc.183': 'Cử trinh sát đi và nghe tin',
  'TutorialQuest.desc.184': 'Nâng cấp các công trình',
  'TutorialQuest.desc.185': 'Xây thêm thứ gì đó mới',
  'TutorialQuest.desc.186': 'Nâng cấp các công trình',
  'TutorialQuest.desc.187': 'Khai hoang thêm đất',
  'TutorialQuest.desc.188': 'Nâng cấp các công trình',
  'TutorialQuest.desc.189': 'Giúp dân làng',
  'TutorialQuest.desc.190': 'Xây công trình sản xuất',
  'TutorialQuest.desc.191': 'Nâng cấp các công trình',
  'TutorialQuest.desc.192': 'Lại cử trinh sát lên đường',
  'TutorialQuest.desc.201': 'Hoàn thành phiên tập trung đầu tiên',
  'TutorialQuest.desc.202': 'Hoàn thành một phiên tập trung',
  'TutorialQuest.desc.203': 'Tập trung trong lúc mọi người khai hoang',
  'TutorialQuest.desc.204': 'Hoàn thành một phiên tập trung',
  'TutorialQuest.desc.205': 'Tập trung trong lúc mọi người xây',
  'TutorialQuest.desc.206': 'Hoàn thành các phiên tập trung',
  'TutorialQuest.desc.207': 'Tập trung thêm lần nữa',
  'TutorialQuest.desc.208': 'Hoàn thành các phiên tập trung',
  'TutorialQuest.desc.209': 'Hoàn thành các phiên tập trung',
};
