/** Building cards: storage, details, stars, packs, chests, dismantling. */
export default {
  'Building.type.name.1': 'Nhà ở',
  'Building.type.name.2': 'Thu thập',
  'Building.type.name.3': 'Sản xuất',
  'Building.type.name.4': 'Buôn bán',
  'Building.type.name.5': 'Công cộng',
  'Building.type.name.6': 'Kỳ quan',
  'Building.type.name.7': 'Tòa thị chính',
  'Building.Sort.default': 'Như thường lệ',
  'Building.Sort.development': 'Phát triển',
  'Building.Sort.population': 'Dân số',
  'Building.Sort.populationLimit': 'Chỗ ở',
  'Building.Sort.happiness': 'Hạnh phúc',
  'Building.label.isBuilt': 'Đã xây',
  'Building.label.inBuild': 'Đang xây',
  'Building.label.preBuild': 'Sắp xây',
  'Building.label.noEnvBuff': 'Không có thưởng địa hình',
  'Building.upgrade.max': 'MAX',
  'Building.upgrade.condition.1': 'Cần <color=#b5f2a9>{0}</color> thẻ <color=#b5f2a9>giống hệt</color>',
  'Building.upgrade.condition.2': 'Cần <color=#b5f2a9>{0}</color> thẻ <color=#b5f2a9>cùng phẩm chất</color>',
  'Building.upgrade.condition.3':
    'Cần <color=#b5f2a9>{0}</color> thẻ <color=#b5f2a9>cùng phẩm chất hoặc thấp hơn</color>',
  // Names of buildings follow.
  'Building.set.condition': 'Xây cùng nhau:',
  'Building.tip.isBuilt': 'Thẻ này đang ở trên bản đồ',
  'Building.tip.levelMax': 'Đã đạt cấp cao nhất. Thêm sao sẽ nâng giới hạn',
  'Building.tip.starLevelMax': 'Thẻ này đã đủ sao',
  'Building.tip.bagFull': 'Kho đã đầy',
  'Building.tip.bagEmpty': 'Không còn thẻ nào để xây. Rút thêm thẻ mới nào!',
  'Building.tip.bagUpgradeMax': 'Kho của bạn đã rộng hết mức',
  'Building.tip.locked': 'Đã khóa',
  'Building.tip.unlocked': 'Đã mở khóa',
  'Building.tip.operationDisable': '',
  'Building.tips.operationDisable': 'Lúc này chưa làm được',
  'Building.tip.starHint': 'Sao mở thêm hiệu ứng và nâng giới hạn cấp',
  'Building.tip.starAttributeLocked': 'Nâng thêm sao để mở hiệu ứng này',
  'Building.tip.starUnlockNeedLevel': 'Mở ở cấp {0}',
  'Building.tip.noEnvBuff': 'Ở đây không có thưởng địa hình',
  'Building.tip.needBuiltToUpgradeStar': 'Đợi công trình này xây xong đã nhé',
  'Building.tip.needBuiltToUpgradeLevel': 'Đợi công trình này xây xong đã nhé',

  'BuildingType.filter.all': 'Mọi loại',
  'BuildingType.tip.title.1': 'Nhà ở',
  'BuildingType.tip.title.2': 'Thu thập',
  'BuildingType.tip.title.3': 'Sản xuất',
  'BuildingType.tip.title.4': 'Buôn bán',
  'BuildingType.tip.title.5': 'Công cộng',
  'BuildingType.tip.desc.1': 'Nhà ở cho mọi người có chỗ ở.\nĐã xây: {0}',
  'BuildingType.tip.desc.2': 'Thu về nguyên liệu thô.\nĐã xây: {0}',
  'BuildingType.tip.desc.3': 'Biến nguyên liệu thành sản phẩm.\nĐã xây: {0}',
  'BuildingType.tip.desc.4': 'Thu được nhiều phát triển nhất.\nĐã xây: {0}',
  'BuildingType.tip.desc.5': 'Làm mọi người hạnh phúc.\nĐã xây: {0}',

  'BagPage.title.building': 'Thẻ công trình',
  'BagPage.title.material': 'Nguyên liệu',
  'BagPage.title.item': 'Vật phẩm',
  'BagPage.tab.building': 'Thẻ',
  'BagPage.tab.material': 'Nguyên liệu',
  'BagPage.tab.item': 'Vật phẩm',
  'BagPage.tip.itemEmpty': 'Rương và lõi công trình bạn tìm được sẽ nằm ở đây',
  'BagPage.btn.batchDismantle': 'Phân giải',

  'BuildingCapacityView.title': 'Mở rộng kho',
  'BuildingCapacityView.desc': 'Thêm chỗ cho thẻ công trình',
  'BuildingCapacityView.label.tip': '',
  'BuildingCapacityView.btn.upgrade': 'Mở rộng',

  'BuildingDetailPage.btn.info': 'Giới thiệu',
  'BuildingDetailPage.btn.levelUp': 'Nâng cấp',
  'BuildingDetailPage.btn.starUp': 'Nâng sao',
  'BuildingDetailPage.btn.destroy': 'Gỡ',
  'BuildingDetailPage.btn.dismantle': 'Phân giải',
  'BuildingDetailPage.btn.set': 'Bộ',
  'BuildingDetailPage.btn.cyclopedia': 'Câu chuyện',
  'BuildingDetailPage.btn.go': 'Đi',
  'BuildingDetailPage.label.max': 'MAX',
  'BuildingDetailPage.label.levelLimit': 'Cấp cao nhất',
  'BuildingDetailPage.label.unlockBuff': 'Hiệu ứng mới',
  'BuildingDetailPage.label.autoSelect': 'Chọn giúp tôi',
  'BuildingDetailPage.label.noMatchMaterial': 'Không có thẻ phù hợp',
  'BuildingDetailPage.label.buff': 'Thưởng',
  'BuildingDetailPage.tip.landBuff': 'Thưởng của ô đất này',
  'BuildingDetailPage.tip.populationDemand': 'Người cần có',
  'BuildingDetailPage.tip.populationDemand.desc': 'Công trình này cần chừng ấy người để chạy tốt.',
  'BuildingDetailPage.tip.unlockStarUpgrade': 'Một cột mốc sau này sẽ mở tính năng nâng sao',

  'ItemDetailPage.title': 'Chi tiết',
  'ItemDetailPage.btn.cardPreview': 'Xem trước',

  'BatchDismantlePage.title': 'Phân giải thẻ',
  'BatchDismantlePage.desc':
    'Chọn những thẻ muốn phân giải. Nhấn giữ thẻ để xem chi tiết. Thẻ đã phân giải thì không lấy lại được.',
  'BatchDismantlePage.tip.empty': 'Không có thẻ nào để phân giải',
  'BatchDismantlePage.btn.allClear': 'Bỏ chọn',
  'BatchDismantlePage.btn.allSelect': 'Chọn hết',
  'BatchDismantlePage.btn.batchDismantle': 'Phân giải',
  'BatchDismantlePage.btn.advancedDismantle': 'Nâng cao',
  'BatchDismantlePage.label.canGet': 'Bạn nhận được',
  'BatchDismantlePage.label.chanceGet': 'Nếu gặp may',
  'BatchDismantlePage.tip.advanceEffect':
    "Dùng <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />đá quý, phân giải nâng cao chắc chắn mang lại những thứ này.",

  'BuildingDismantleView.title': 'Phân giải thẻ',
  'BuildingDismantleView.btn.dismantle': 'Phân giải',
  'BuildingDismantleView.btn.advancedDismantle': 'Nâng cao',
  'BuildingDismantleView.desc.1':
    "Thẻ trắng hóa thành <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />bụi thẻ.",
  'BuildingDismantleView.desc.2': "Thẻ lục hóa thành <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />bụi thẻ.",
  'BuildingDismantleView.desc.3':
    "Thẻ lam hóa thành <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />bụi thẻ. Cơ hội có một lõi công trình: <color=#bbf778><outline color=#2c514f width=2>15%</outline></color>. Dùng <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />đá quý thì chắc chắn có.",
  'BuildingDismantleView.desc.4':
    "Thẻ tím hóa thành <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />bụi thẻ và một lõi công trình. Cơ hội có thêm lõi: <color=#bbf778><outline color=#2c514f width=2>50%</outline></color>. Dùng <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />đá quý thì chắc chắn có.",
  'BuildingDismantleView.desc.5':
    "Thẻ vàng hóa thành <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />bụi thẻ và một lõi vàng. Cơ hội có thêm một lõi nữa: <color=#bbf778><outline color=#2c514f width=2>50%</outline></color>. Dùng <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />đá quý thì chắc chắn có.",
  'BuildingDismantleView.desc.6': "Thẻ đỏ hóa thành <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />bụi thẻ.",

  'Dismantle.confirm.title': 'Phân giải',
  'Dismantle.confirm.desc': 'Thẻ đã phân giải không lấy lại được. Tiếp tục?',
  'Dismantle.tip.built': 'Hãy gỡ công trình này khỏi bản đồ trước',
  'Dismantle.tip.locked': 'Hãy mở khóa thẻ này trước',

  'AdvanceDismantle.confirm.title': 'Phân giải nâng cao',
  'AdvanceDismantle.confirm.desc':
    "Dùng <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0} để phân giải và nhận đủ thưởng thêm?",

  'DismantleQuality.name.1': 'Trắng',
  'DismantleQuality.name.2': 'Đến lục',
  'DismantleQuality.name.3': 'Đến lam',
  'DismantleQuality.name.4': 'Đến tím',
  'DismantleQuality.name.5': 'Đến vàng',

  'GachaSettingView.title': 'Tự phân giải',
  'GachaSettingView.desc':
    'Thẻ mới đến phẩm chất này sẽ <color=#bbf778><outline color=#2c514f width=2>được phân giải ngay</outline></color>.',
  'GachaSettingView.tip.advanceEffect':
    "Tự phân giải nâng cao tốn <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />50 mỗi lượt rút và luôn mang lại lõi thưởng thêm.",
  'GachaSettingView.label.advancedDismantle': 'Tự phân giải nâng cao',
  'GachaSettingView.btn.confirm': 'Bật',

  'CardPackPage.btn.draw': 'Rút',
  'CardPackPage.btn.close': 'Đóng',
  'CardPackPage.limitDesc.1': '',
  'CardPackPage.limitDesc.2': 'Hết hạn sau: {0}',
  'CardPackPage.limitDesc.3': 'Lượt rút còn lại: {0}',
  'CardPackPage.label.gachaSetting': 'Tự phân giải',
  'CardPackPage.tip.advancedDismantleCostNotEnough':
    "Bạn cần <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0}, vì Tự phân giải nâng cao đang bật",

  'CardPackResultView.label.dismantled': 'Đã phân giải',
  'CardPackResultView.label.dismantleResult': 'Từ các thẻ đã phân giải',

  'CardPack.name.10000': 'Bước đầu tiên',
  'CardPack.desc.10000': 'Lượt rút đầu tiên miễn phí.',
  'CardPack.name.10001': 'Gói công trình',
  'CardPack.desc.10001': 'Đủ mọi loại công trình.',
  'CardPack.name.11001': 'Gói tập trung',
  'CardPack.desc.11001': 'Cho những ai biết đặt điện thoại xuống.',
  'CardPack.name.20001': 'Giờ vàng',
  'CardPack.desc.20001': 'Nhà ở, buôn bán và công cộng, chỉ trong ít lâu.',
  'CardPack.name.20002': 'Trăng bạc',
  'CardPack.desc.20002': 'Thu thập và sản xuất, chỉ trong ít lâu.',
  'CardPack.name.20101': 'Hội mái ấm',
  'CardPack.desc.20101': 'Nhà ở, chỉ trong ít lâu.',
  'CardPack.name.20102': 'Hội mùa',
  'CardPack.desc.20102': 'Thu thập, chỉ trong ít lâu.',
  'CardPack.name.20103': 'Hội làng nghề',
  'CardPack.desc.20103': 'Sản xuất, chỉ trong ít lâu.',
  'CardPack.name.20104': 'Hội chợ phiên',
  'CardPack.desc.20104': 'Buôn bán, chỉ trong ít lâu.',
  'CardPack.name.20105': 'Hội phố',
  'CardPack.desc.20105': 'Công cộng, chỉ trong ít lâu.',
  'CardPack.name.30000': 'Gói khởi đầu',
  'CardPack.desc.30000': 'Bước đệm tốt cho thị trấn trẻ.',
  'CardPack.name.30001': 'Gói đẹp',
  'CardPack.desc.30001': 'Thẻ lam trở lên.',
  'CardPack.name.30002': 'Gói tình bạn',
  'CardPack.desc.30002': 'Thẻ lam trở lên.',
  'CardPack.name.30003': 'Gói lớn',
  'CardPack.desc.30003': 'Thẻ tím trở lên.',
  'CardPack.name.30004': 'Gói hàng xóm',
  'CardPack.desc.30004': 'Quà từ nhà bên.',
  'CardPack.name.30005': 'Gói khai lập',
  'CardPack.desc.30005': 'Cho những ai bắt đầu lại.',
  'CardPack.name.30006': 'Gói làng quê',
  'CardPack.desc.30006': 'Quà của dân làng.',
  'CardPack.name.30007': 'Gói giúp đỡ',
  'CardPack.desc.30007': 'Quà của dân làng.',
  'CardPack.name.30008': 'Gói mái nhà',
  'CardPack.desc.30008': 'Một mái nhà mới cho mọi người.',
  'CardPack.name.30101': 'Nhà ở đẹp',
  'CardPack.desc.30101': 'Nhà ở, lam trở lên.',
  'CardPack.name.30102': 'Thu thập đẹp',
  'CardPack.desc.30102': 'Thu thập, lam trở lên.',
  'CardPack.name.30103': 'Xưởng đẹp',
  'CardPack.desc.30103': 'Sản xuất, lam trở lên.',
  'CardPack.name.30104': 'Tiệm đẹp',
  'CardPack.desc.30104': 'Buôn bán, lam trở lên.',
  'CardPack.name.30105': 'Chốn chung đẹp',
  'CardPack.desc.30105': 'Công cộng, lam trở lên.',
  'CardPack.name.30106': 'Nhà ở lớn',
  'CardPack.desc.30106': 'Nhà ở, tím trở lên.',
  'CardPack.name.30107': 'Thu thập lớn',
  'CardPack.desc.30107': 'Thu thập, tím trở lên.',
  'CardPack.name.30108': 'Xưởng lớn',
  'CardPack.desc.30108': 'Sản xuất, tím trở lên.',
  'CardPack.name.30109': 'Tiệm lớn',
  'CardPack.desc.30109': 'Buôn bán, tím trở lên.',
  'CardPack.name.30110': 'Chốn chung lớn',
  'CardPack.desc.30110': 'Công cộng, tím trở lên.',

  'CardPackPreviewPage.title': 'Xem trước',
  // The chances equal the weights in the design tables.
  'CardPackPreviewPage.desc.10000':
    '<color=#ffffff><outline color=#66616d width=2>Trắng</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Lục</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 0,5%\nMột cột mốc sau này làm gói hậu hĩnh hơn: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.10001':
    '<color=#ffffff><outline color=#66616d width=2>Trắng</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Lục</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 0,5%\nMột cột mốc sau này làm gói hậu hĩnh hơn: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.11001':
    '<color=#ffffff><outline color=#66616d width=2>Trắng</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Lục</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 0,5%\nMột cột mốc sau này làm gói hậu hĩnh hơn: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.20001':
    'Nhà ở, buôn bán và công cộng.\n<color=#ffffff><outline color=#51924a width=2>Lục</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 5%',
  'CardPackPreviewPage.desc.20002':
    'Thu thập và sản xuất.\n<color=#ffffff><outline color=#51924a width=2>Lục</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 5%',
  'CardPackPreviewPage.desc.20101':
    'Chỉ có nhà ở.\n<color=#ffffff><outline color=#51924a width=2>Lục</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 5%',
  'CardPackPreviewPage.desc.20102':
    'Chỉ có thu thập.\n<color=#ffffff><outline color=#51924a width=2>Lục</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 5%',
  'CardPackPreviewPage.desc.20103':
    'Chỉ có sản xuất.\n<color=#ffffff><outline color=#51924a width=2>Lục</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 5%',
  'CardPackPreviewPage.desc.20104':
    'Chỉ có buôn bán.\n<color=#ffffff><outline color=#51924a width=2>Lục</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 5%',
  'CardPackPreviewPage.desc.20105':
    'Chỉ có công cộng.\n<color=#ffffff><outline color=#51924a width=2>Lục</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 5%',
  'CardPackPreviewPage.desc.30000':
    '<color=#ffffff><outline color=#51924a width=2>Lục</outline></color> 55%, <color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 35%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 9%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 1%',
  'CardPackPreviewPage.desc.30001':
    '<color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 7%',
  'CardPackPreviewPage.desc.30002':
    '<color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 7%',
  'CardPackPreviewPage.desc.30003':
    '<color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 20%',
  'CardPackPreviewPage.desc.30004':
    '<color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 7%',
  'CardPackPreviewPage.desc.30005':
    '<color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 20%',
  'CardPackPreviewPage.desc.30006':
    '<color=#ffffff><outline color=#66616d width=2>Trắng</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Lục</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30007':
    '<color=#ffffff><outline color=#66616d width=2>Trắng</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Lục</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30008':
    'Chỉ có nhà ở.\n<color=#ffffff><outline color=#66616d width=2>Trắng</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Lục</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30101':
    'Chỉ có nhà ở.\n<color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 7%',
  'CardPackPreviewPage.desc.30102':
    'Chỉ có thu thập.\n<color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 7%',
  'CardPackPreviewPage.desc.30103':
    'Chỉ có sản xuất.\n<color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 7%',
  'CardPackPreviewPage.desc.30104':
    'Chỉ có buôn bán.\n<color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 7%',
  'CardPackPreviewPage.desc.30105':
    'Chỉ có công cộng.\n<color=#ffffff><outline color=#207da8 width=2>Lam</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 7%',
  'CardPackPreviewPage.desc.30106':
    'Chỉ có nhà ở.\n<color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 20%',
  'CardPackPreviewPage.desc.30107':
    'Chỉ có thu thập.\n<color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 20%',
  'CardPackPreviewPage.desc.30108':
    'Chỉ có sản xuất.\n<color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 20%',
  'CardPackPreviewPage.desc.30109':
    'Chỉ có buôn bán.\n<color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 20%',
  'CardPackPreviewPage.desc.30110':
    'Chỉ có công cộng.\n<color=#ffffff><outline color=#a03dc0 width=2>Tím</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Vàng</outline></color> 20%',

  'CardChest.name.121001': 'Kho báu tím',
  'CardChest.name.121002': 'Kho báu vàng',
  'CardChest.name.122001': 'Lựa chọn tím',
  'CardChest.name.122002': 'Lựa chọn vàng',
  'CardChest.desc.121000': 'Tất cả những thẻ này là của bạn.',
  'CardChest.desc.122001': 'Chọn thẻ bạn thích nhất.',

  'CardChestDetail.label.limit': 'Chọn: {0}',
  'CardChestDetail.btn.claim': 'Nhận',
  'CardChestDetail.tip.claimSuccess': 'Đã nhận',
};
