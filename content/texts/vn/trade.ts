/** Trade: the Posthouse, its scouts and dealing with cities. The cities themselves stand in the files cities-*. */
export default {
  'TradePage.title': 'Trạm dịch',
  'TradePage.tip.empty': 'Chưa tìm thấy thành phố nào. Hãy cử trinh sát lên đường.',
  'TradePage.tip.scoutLocked': 'Nâng cấp Trạm dịch để có trinh sát này',
  'TradePage.tip.tradesTomorrow': 'Hôm nay đã hết lượt buôn bán. Mai lại có lượt mới',
  'TradePage.label.explore': 'Cử đi',
  'TradePage.label.exploring': 'Đang đi',
  'TradePage.label.claim': 'Xem kết quả',
  'TradePage.label.refresh': 'Hàng mới về sau',
  'TradePage.label.refresh.focus': 'Tập trung để có hàng mới sau',
  'TradePage.label.tradeTimes': 'Lượt buôn bán còn lại',
  'TradePage.btn.upgarde': 'Nâng cấp',
  'TradePage.rule.title': 'Cách buôn bán',
  'TradePage.rule.desc':
    '1. Cử trinh sát đi tìm các thành phố.\n2. Các thành phố mua và bán nguyên liệu. Giá lên xuống, bạn nhớ để mắt nhé.\n3. Ít lâu lại có hàng mới về, còn lượt buôn bán thì mỗi ngày mỗi mới.\n4. [Trạm dịch] cấp càng cao, càng nhiều trinh sát, thành phố và lượt buôn bán.',
  'TradePage.rule.desc.focus':
    '1. Cử trinh sát đi tìm các thành phố. Họ vẫn đi đường cả khi bạn vắng mặt.\n2. Các thành phố mua và bán nguyên liệu. Giá lên xuống, bạn nhớ để mắt nhé.\n3. Ít lâu lại có hàng mới về, còn lượt buôn bán thì mỗi ngày mỗi mới.\n4. [Trạm dịch] cấp càng cao, càng nhiều trinh sát, thành phố và lượt buôn bán.',

  'Scout.name.101': 'Lãng khách',
  'Scout.name.102': 'Dò đường',
  'Scout.name.103': 'Thám hiểm',
  'Scout.desc.101': 'Thích đường ngắn và chuyện dài. Cơ hội tìm thấy thành phố: {cityChance.101}',
  'Scout.desc.102': 'Thuộc tên từng vì sao. Cơ hội tìm thấy thành phố: {cityChance.102}',
  'Scout.desc.103': 'Ba người bạn và quá nhiều hành lý. Cơ hội tìm thấy thành phố: {cityChance.103}',
  'Scout.desc.focus.101': 'Thích đường ngắn và chuyện dài. Cơ hội tìm thấy thành phố: {cityChance.101}',
  'Scout.desc.focus.102': 'Thuộc tên từng vì sao. Cơ hội tìm thấy thành phố: {cityChance.102}',
  'Scout.desc.focus.103': 'Ba người bạn và quá nhiều hành lý. Cơ hội tìm thấy thành phố: {cityChance.103}',

  'ScoutExploreView.title': 'Cử đi khám phá',
  'ScoutExploreView.btn.explore': 'Khám phá',
  'ScoutExploreView.tip.east': 'Khám phá phía đông',
  'ScoutExploreView.tip.south': 'Khám phá phía nam',
  'ScoutExploreView.tip.west': 'Khám phá phía tây',
  'ScoutExploreView.tip.north': 'Khám phá phía bắc',
  'ScoutExploreView.tip.startExplore': 'Lên đường! Khi đồng hồ về 0, trinh sát sẽ mang tin tức về.',

  'ScoutSkipExploreView.title': 'Gọi họ về',
  'ScoutSkipExploreView.desc':
    "Dùng <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{journeyEndCost} để nghe tin ngay?",
  'ScoutSkipExploreView.tip.success': 'Trinh sát đã về! Xem họ tìm được gì nào',

  'ScoutUnlockView.title': 'Trinh sát mới',
  'ScoutUnlockView.btn.unlock': 'Chiêu mộ',
  'ScoutUnlockView.tip.success': 'Một trinh sát mới đã về với bạn',

  'ScoutResultView.settlement.title': 'Thành phố mới',
  'ScoutResultView.settlement.desc': 'Trinh sát của bạn đã tìm thấy một thành phố muốn buôn bán.',
  'ScoutResultView.rewards.title': 'Lạc mà hóa may',
  'ScoutResultView.rewards.desc': 'Họ đi lạc, nhưng không về tay không.',
  'ScoutResultView.btn.confirm': 'Xác nhận',

  'Caravansary.btn.upgrade': 'Nâng cấp',
  'Caravansary.title.101': 'Trạm dịch nhỏ',
  'Caravansary.title.102': 'Trạm dịch',
  'Caravansary.title.103': 'Trạm dịch lớn',
  'Caravansary.upgradeDesc.1':
    'Trinh sát đi trong <color=#bbf778><outline color=#2c514f width=2>{journeyHours.102} giờ</outline></color>',
  'Caravansary.upgradeDesc.2':
    'Buôn bán với <color=#bbf778><outline color=#2c514f width=2>{cities.102} thành phố</outline></color>',
  'Caravansary.upgradeDesc.3':
    '<color=#bbf778><outline color=#2c514f width=2>{trades.102}</outline></color> lượt buôn bán mỗi ngày',
  'Caravansary.upgradeDesc.4':
    'Trinh sát đi trong <color=#bbf778><outline color=#2c514f width=2>{journeyHours.103} giờ</outline></color>',
  'Caravansary.upgradeDesc.5':
    'Buôn bán với <color=#bbf778><outline color=#2c514f width=2>{cities.103} thành phố</outline></color>',
  'Caravansary.upgradeDesc.6':
    '<color=#bbf778><outline color=#2c514f width=2>{trades.103}</outline></color> lượt buôn bán mỗi ngày',
  'Caravansary.upgradeDesc.7':
    'Hàng mới mỗi <color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.102} phút</outline></color>',
  'Caravansary.upgradeDesc.8':
    'Hàng mới mỗi <color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.103} phút</outline></color>',
  'Caravansary.tip.success': 'Trạm dịch của bạn đã lớn thêm',

  'SettlementTradeView.btn.detail': 'Về nơi này',
  'SettlementTradeView.desc.sell': 'Những thứ bạn mua được ở thành phố này',
  'SettlementTradeView.desc.recycle': 'Những thứ bạn bán được cho thành phố này',
  'SettlementTradeView.tab.sell': 'Mua',
  'SettlementTradeView.tab.recycle': 'Bán',

  'SettlementItemDetailView.title.sell': 'Mua tài nguyên',
  'SettlementItemDetailView.title.recycle': 'Bán tài nguyên',
  'SettlementItemDetailView.label.unitPrice': 'Giá hiện tại:',
  'SettlementItemDetailView.btn.buy': 'Mua',
  'SettlementItemDetailView.btn.sell': 'Bán',
  'SettlementItemDetailView.tip.success': 'Giao dịch xong',

  'SettlementInfoView.title': 'Về thành phố này',

  'Settlement.type.1': 'Thành phố nhỏ',
  'Settlement.type.2': 'Thành phố vừa',
  'Settlement.type.3': 'Thành phố lớn',
  'Settlement.distance.near': 'Ở gần',
  'Settlement.distance.far': 'Ở xa',
  'Settlement.name.unknown': 'Thành phố chưa rõ',
};
