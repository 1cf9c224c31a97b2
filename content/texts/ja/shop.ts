/** Shop, gifts and the season pass. */
export default {
  'Shop.tip.purchaseSuccess': 'ご購入ありがとうございます！',

  'ShopDiamondPage.title': 'ジェムを買う',

  'ShopGiftPage.tab.giftPack': 'ギフト',
  'ShopGiftPage.desc.empty': '今はギフトパックがありません',
  'ShopGiftPage.btn.empty': '売り切れ',
  'ShopGiftPage.tip.purchased': 'このギフトパックは売り切れました',

  'ChargeGiftPage.btn.claim': '受け取る',
  'ChargeGiftPage.tip.claimSuccess': '受け取りました',

  'PurchaseItem.name.2001': '初購入の贈り物',
  'PurchaseItem.name.3001': '入植者パック',
  'PurchaseItem.name.4001': '建築家パック',
  'PurchaseItem.desc.2001': 'はじめての購入へのお礼です。どれを買っても届きます。',
  'PurchaseItem.desc.3001': '心強いスタートのための、ジェムとよいカード。',
  'PurchaseItem.desc.4001': '次の大きな計画のための素材です。',

  'PassPage.title': 'シーズンパス',
  'PassPage.tab.rewards': '報酬',
  'PassPage.tab.quests': 'クエスト',
  'PassPage.label.leftTime': '報酬の受け取り期限',
  'PassPage.label.complete': '完了',
  'PassPage.btn.unlock': '解放する',
  'PassPage.btn.claimRewards': '全部受け取る',
  'PassPage.btn.claimQuest': '受け取る',
  'PassPage.btn.refresh': '入れ替え',
  'PassPage.tip.questRefresh': '次のクエストまで',

  'PassUnlockView.title': '',
  'PassUnlockView.desc': '今シーズンのプレミアム報酬を解放します',
  'PassUnlockView.subTitle.nowReward': 'すぐにもらえるもの',
  'PassUnlockView.subTitle.sumReward': 'プレミアム報酬のすべて',
  'PassUnlockView.label.noReward': 'パスポイントをためると報酬がもらえます',
  'PassUnlockView.btn.buy': '解放する',

  'PassUpgradeView.title': 'パスポイントを買う',
  'PassUpgradeView.desc': 'ジェムで近道しましょう',
  'PassUpgradeView.max': 'MAX',
  'PassUpgradeView.btn.buy': '買う',

  'Pass.tip.passPurchaseSuccess': 'プレミアム報酬を解放しました',
  'Pass.tip.passBuyPointSuccess': 'パスポイントを受け取りました',
  'Pass.point.name': 'パスポイント',
  'Pass.point.desc': 'ためると、シーズンパスの報酬が進みます。',
  // {0} is the goal; the progress follows in brackets.
  'Pass.quest.title.1': '土地を開拓する：{0}',
  'Pass.quest.title.2': '建物カードを引く：{0}',
  'Pass.quest.title.3': 'できごとを受け取る：{0}',
  'Pass.quest.title.4': 'タイムジャンプをする：{0}',
  'Pass.quest.title.5': '斥候を送り出す：{0}',
  'Pass.quest.title.6': 'ルーンを見つける：{0}',
  'Pass.quest.title.7': '村人の依頼にこたえる：{0}',
  'Pass.quest.title.8': '建物をレベルアップする：{0}',
  'Pass.quest.title.9': 'カードを星アップする：{0}',
  'Pass.quest.title.10': '宿駅で取引する：{0}',
  'Pass.quest.title.11': '世界遺産に寄付する：{0}',
  'Pass.quest.title.12': '友情を深める：{0}',
  'Pass.quest.title.13': '集中を達成する：{0}',
};
