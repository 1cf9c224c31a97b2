/** Shop, gifts and the season pass. */
export default {
  'Shop.tip.purchaseSuccess': '購買成功，謝謝你！',

  'ShopDiamondPage.title': '購買寶石',

  'ShopGiftPage.tab.giftPack': '禮包',
  'ShopGiftPage.desc.empty': '暫時沒有禮包',
  'ShopGiftPage.btn.empty': '已售完',
  'ShopGiftPage.tip.purchased': '這個禮包已經售完',

  'ChargeGiftPage.btn.claim': '領取',
  'ChargeGiftPage.tip.claimSuccess': '已領取',

  'PurchaseItem.name.2001': '首購禮物',
  'PurchaseItem.name.3001': '移居者禮包',
  'PurchaseItem.name.4001': '建造者禮包',
  'PurchaseItem.desc.2001': '第一次購買的見面禮，買什麼都送。',
  'PurchaseItem.desc.3001': '寶石和好卡，開個好頭。',
  'PurchaseItem.desc.4001': '為你的下一個大計畫備好材料。',

  'PassPage.title': '賽季通行證',
  'PassPage.tab.rewards': '獎勵',
  'PassPage.tab.quests': '任務',
  'PassPage.label.leftTime': '記得及時領取獎勵',
  'PassPage.label.complete': '已完成',
  'PassPage.btn.unlock': '解鎖',
  'PassPage.btn.claimRewards': '全部領取',
  'PassPage.btn.claimQuest': '領取',
  'PassPage.btn.refresh': '刷新',
  'PassPage.tip.questRefresh': '距離新任務',

  'PassUnlockView.title': '',
  'PassUnlockView.desc': '解鎖本賽季的高級獎勵',
  'PassUnlockView.subTitle.nowReward': '立即獲得',
  'PassUnlockView.subTitle.sumReward': '全部高級獎勵',
  'PassUnlockView.label.noReward': '累積通行證點數即可獲得獎勵',
  'PassUnlockView.btn.buy': '解鎖',

  'PassUpgradeView.title': '購買通行證點數',
  'PassUpgradeView.desc': '用寶石抄條近路',
  'PassUpgradeView.max': 'MAX',
  'PassUpgradeView.btn.buy': '購買',

  'Pass.tip.passPurchaseSuccess': '高級獎勵已解鎖',
  'Pass.tip.passBuyPointSuccess': '已獲得通行證點數',
  'Pass.point.name': '通行證點數',
  'Pass.point.desc': '推動賽季通行證的獎勵進度。',
  // {0} is the goal; the progress follows in brackets.
  'Pass.quest.title.1': '開墾地塊：{0}',
  'Pass.quest.title.2': '抽取建築卡：{0}',
  'Pass.quest.title.3': '領取事件：{0}',
  'Pass.quest.title.4': '進行時間跳躍：{0}',
  'Pass.quest.title.5': '派出斥候：{0}',
  'Pass.quest.title.6': '找到符文：{0}',
  'Pass.quest.title.7': '完成村民任務：{0}',
  'Pass.quest.title.8': '升級建築：{0}',
  'Pass.quest.title.9': '卡牌升星：{0}',
  'Pass.quest.title.10': '在驛站貿易：{0}',
  'Pass.quest.title.11': '為奇觀捐獻：{0}',
  'Pass.quest.title.12': '增進友誼：{0}',
  'Pass.quest.title.13': '完成專注：{0}',
};
