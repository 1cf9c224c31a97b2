/** Shop, gifts and the season pass. */
export default {
  'Shop.tip.purchaseSuccess': '购买成功，谢谢你！',

  'ShopDiamondPage.title': '购买宝石',

  'ShopGiftPage.tab.giftPack': '礼包',
  'ShopGiftPage.desc.empty': '暂时没有礼包',
  'ShopGiftPage.btn.empty': '已售罄',
  'ShopGiftPage.tip.purchased': '这个礼包已经售罄',

  'ChargeGiftPage.btn.claim': '领取',
  'ChargeGiftPage.tip.claimSuccess': '已领取',

  'PurchaseItem.name.2001': '首购礼物',
  'PurchaseItem.name.3001': '移居者礼包',
  'PurchaseItem.name.4001': '建造者礼包',
  'PurchaseItem.desc.2001': '第一次购买的见面礼，买什么都送。',
  'PurchaseItem.desc.3001': '宝石和好卡，开个好头。',
  'PurchaseItem.desc.4001': '为你的下一个大计划备好材料。',

  'PassPage.title': '赛季通行证',
  'PassPage.tab.rewards': '奖励',
  'PassPage.tab.quests': '任务',
  'PassPage.label.leftTime': '记得及时领取奖励',
  'PassPage.label.complete': '已完成',
  'PassPage.btn.unlock': '解锁',
  'PassPage.btn.claimRewards': '全部领取',
  'PassPage.btn.claimQuest': '领取',
  'PassPage.btn.refresh': '刷新',
  'PassPage.tip.questRefresh': '距离新任务',

  'PassUnlockView.title': '',
  'PassUnlockView.desc': '解锁本赛季的高级奖励',
  'PassUnlockView.subTitle.nowReward': '立即获得',
  'PassUnlockView.subTitle.sumReward': '全部高级奖励',
  'PassUnlockView.label.noReward': '积攒通行证点数即可获得奖励',
  'PassUnlockView.btn.buy': '解锁',

  'PassUpgradeView.title': '购买通行证点数',
  'PassUpgradeView.desc': '用宝石抄条近路',
  'PassUpgradeView.max': 'MAX',
  'PassUpgradeView.btn.buy': '购买',

  'Pass.tip.passPurchaseSuccess': '高级奖励已解锁',
  'Pass.tip.passBuyPointSuccess': '已获得通行证点数',
  'Pass.point.name': '通行证点数',
  'Pass.point.desc': '推动赛季通行证的奖励进度。',
  // {0} is the goal; the progress follows in brackets.
  'Pass.quest.title.1': '开垦地块：{0}',
  'Pass.quest.title.2': '抽取建筑卡：{0}',
  'Pass.quest.title.3': '领取事件：{0}',
  'Pass.quest.title.4': '进行时间跳跃：{0}',
  'Pass.quest.title.5': '派出斥候：{0}',
  'Pass.quest.title.6': '找到符文：{0}',
  'Pass.quest.title.7': '完成村民任务：{0}',
  'Pass.quest.title.8': '升级建筑：{0}',
  'Pass.quest.title.9': '卡牌升星：{0}',
  'Pass.quest.title.10': '在驿站贸易：{0}',
  'Pass.quest.title.11': '为奇观捐献：{0}',
  'Pass.quest.title.12': '增进友谊：{0}',
  'Pass.quest.title.13': '完成专注：{0}',
};
