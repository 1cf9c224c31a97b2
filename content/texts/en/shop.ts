/** Shop, gifts and the season pass. */
export default {
  'Shop.tip.purchaseSuccess': 'Thank you for your purchase!',

  'ShopDiamondPage.title': 'Buy Gems',

  'ShopGiftPage.tab.giftPack': 'Gift Packs',
  'ShopGiftPage.desc.empty': 'No gift packs right now',
  'ShopGiftPage.btn.empty': 'Sold Out',
  'ShopGiftPage.tip.purchased': 'This gift pack is sold out',

  'ChargeGiftPage.btn.claim': 'Claim',
  'ChargeGiftPage.tip.claimSuccess': 'Claimed',

  'PurchaseItem.name.2001': 'First Purchase Gift',
  'PurchaseItem.name.3001': 'Settler’s Pack',
  'PurchaseItem.name.4001': 'Builder’s Pack',
  'PurchaseItem.desc.2001': 'A present for your first purchase, whatever it is.',
  'PurchaseItem.desc.3001': 'Gems and fine cards for a strong start.',
  'PurchaseItem.desc.4001': 'Materials for your next great plan.',

  'PassPage.title': 'Season Pass',
  'PassPage.tab.rewards': 'Rewards',
  'PassPage.tab.quests': 'Quests',
  'PassPage.label.leftTime': 'Claim your rewards in time',
  'PassPage.label.complete': 'Done',
  'PassPage.btn.unlock': 'Unlock',
  'PassPage.btn.claimRewards': 'Claim All',
  'PassPage.btn.claimQuest': 'Claim',
  'PassPage.btn.refresh': 'Renew',
  'PassPage.tip.questRefresh': 'New quests in',

  'PassUnlockView.title': '',
  'PassUnlockView.desc': 'Unlock the premium rewards of this season',
  'PassUnlockView.subTitle.nowReward': 'Yours at once',
  'PassUnlockView.subTitle.sumReward': 'All premium rewards',
  'PassUnlockView.label.noReward': 'Earn Pass Points to receive rewards',
  'PassUnlockView.btn.buy': 'Unlock',

  'PassUpgradeView.title': 'Buy Pass Points',
  'PassUpgradeView.desc': 'Take a short cut with gems',
  'PassUpgradeView.max': 'MAX',
  'PassUpgradeView.btn.buy': 'Buy',

  'Pass.tip.passPurchaseSuccess': 'Premium rewards unlocked',
  'Pass.tip.passBuyPointSuccess': 'Pass Points received',
  'Pass.point.name': 'Pass Points',
  'Pass.point.desc': 'Move you along the rewards of the Season Pass.',
  // {0} is the goal; the progress follows in brackets.
  'Pass.quest.title.1': 'Clear plots: {0}',
  'Pass.quest.title.2': 'Draw building cards: {0}',
  'Pass.quest.title.3': 'Claim events: {0}',
  'Pass.quest.title.4': 'Make Time Jumps: {0}',
  'Pass.quest.title.5': 'Send out scouts: {0}',
  'Pass.quest.title.6': 'Find runes: {0}',
  'Pass.quest.title.7': 'Complete villager quests: {0}',
  'Pass.quest.title.8': 'Level up buildings: {0}',
  'Pass.quest.title.9': 'Give cards stars: {0}',
  'Pass.quest.title.10': 'Trade at the Posthouse: {0}',
  'Pass.quest.title.11': 'Donate to the wonder: {0}',
  'Pass.quest.title.12': 'Build friendship: {0}',
  'Pass.quest.title.13': 'Complete focus sessions: {0}',
};
