/** Shop, gifts and the season pass. */
export default {
  'Shop.tip.purchaseSuccess': 'Cảm ơn bạn đã ủng hộ!',

  'ShopDiamondPage.title': 'Mua đá quý',

  'ShopGiftPage.tab.giftPack': 'Gói quà',
  'ShopGiftPage.desc.empty': 'Hiện chưa có gói quà nào',
  'ShopGiftPage.btn.empty': 'Hết hàng',
  'ShopGiftPage.tip.purchased': 'Gói quà này đã hết',

  'ChargeGiftPage.btn.claim': 'Nhận',
  'ChargeGiftPage.tip.claimSuccess': 'Đã nhận',

  'PurchaseItem.name.2001': 'Quà mua lần đầu',
  'PurchaseItem.name.3001': 'Gói khai hoang',
  'PurchaseItem.name.4001': 'Gói thợ xây',
  'PurchaseItem.desc.2001': 'Quà cho lần mua đầu tiên của bạn, mua gì cũng được.',
  'PurchaseItem.desc.3001': 'Đá quý và thẻ đẹp cho một khởi đầu vững vàng.',
  'PurchaseItem.desc.4001': 'Nguyên liệu cho kế hoạch lớn tiếp theo của bạn.',

  'PassPage.title': 'Vé mùa',
  'PassPage.tab.rewards': 'Thưởng',
  'PassPage.tab.quests': 'Nhiệm vụ',
  'PassPage.label.leftTime': 'Nhớ nhận thưởng đúng hạn',
  'PassPage.label.complete': 'Xong',
  'PassPage.btn.unlock': 'Mở',
  'PassPage.btn.claimRewards': 'Nhận hết',
  'PassPage.btn.claimQuest': 'Nhận',
  'PassPage.btn.refresh': 'Đổi mới',
  'PassPage.tip.questRefresh': 'Nhiệm vụ mới sau',

  'PassUnlockView.title': '',
  'PassUnlockView.desc': 'Mở phần thưởng cao cấp của mùa này',
  'PassUnlockView.subTitle.nowReward': 'Nhận ngay',
  'PassUnlockView.subTitle.sumReward': 'Toàn bộ thưởng cao cấp',
  'PassUnlockView.label.noReward': 'Kiếm Điểm vé để nhận thưởng',
  'PassUnlockView.btn.buy': 'Mở',

  'PassUpgradeView.title': 'Mua Điểm vé',
  'PassUpgradeView.desc': 'Đi đường tắt bằng đá quý',
  'PassUpgradeView.max': 'MAX',
  'PassUpgradeView.btn.buy': 'Mua',

  'Pass.tip.passPurchaseSuccess': 'Đã mở phần thưởng cao cấp',
  'Pass.tip.passBuyPointSuccess': 'Đã nhận Điểm vé',
  'Pass.point.name': 'Điểm vé',
  'Pass.point.desc': 'Đưa bạn tiến dần qua các phần thưởng của Vé mùa.',
  // {0} is the goal; the progress follows in brackets.
  'Pass.quest.title.1': 'Khai hoang ô đất: {0}',
  'Pass.quest.title.2': 'Rút thẻ công trình: {0}',
  'Pass.quest.title.3': 'Nhận sự kiện: {0}',
  'Pass.quest.title.4': 'Nhảy thời gian: {0}',
  'Pass.quest.title.5': 'Cử trinh sát: {0}',
  'Pass.quest.title.6': 'Tìm cổ ngữ: {0}',
  'Pass.quest.title.7': 'Làm việc dân làng: {0}',
  'Pass.quest.title.8': 'Nâng cấp công trình: {0}',
  'Pass.quest.title.9': 'Nâng sao cho thẻ: {0}',
  'Pass.quest.title.10': 'Buôn bán ở Trạm dịch: {0}',
  'Pass.quest.title.11': 'Quyên góp cho kỳ quan: {0}',
  'Pass.quest.title.12': 'Vun đắp tình bạn: {0}',
  'Pass.quest.title.13': 'Hoàn thành phiên tập trung: {0}',
};
