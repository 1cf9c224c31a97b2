/** Shop, gifts and the season pass. */
export default {
  'Shop.tip.purchaseSuccess': 'Merci pour ton achat !',

  'ShopDiamondPage.title': 'Acheter des gemmes',

  'ShopGiftPage.tab.giftPack': 'Packs cadeaux',
  'ShopGiftPage.desc.empty': 'Pas de pack cadeau pour le moment',
  'ShopGiftPage.btn.empty': 'Épuisé',
  'ShopGiftPage.tip.purchased': 'Ce pack cadeau est épuisé',

  'ChargeGiftPage.btn.claim': 'Récupérer',
  'ChargeGiftPage.tip.claimSuccess': 'Récupéré',

  'PurchaseItem.name.2001': 'Cadeau du premier achat',
  'PurchaseItem.name.3001': 'Pack du colon',
  'PurchaseItem.name.4001': 'Pack du bâtisseur',
  'PurchaseItem.desc.2001': 'Un cadeau pour ton premier achat, quel qu’il soit.',
  'PurchaseItem.desc.3001': 'Des gemmes et de belles cartes pour bien démarrer.',
  'PurchaseItem.desc.4001': 'Des matériaux pour ton prochain grand projet.',

  'PassPage.title': 'Passe de saison',
  'PassPage.tab.rewards': 'Récompenses',
  'PassPage.tab.quests': 'Missions',
  'PassPage.label.leftTime': 'Récupère tes récompenses à temps',
  'PassPage.label.complete': 'Fait',
  'PassPage.btn.unlock': 'Débloquer',
  'PassPage.btn.claimRewards': 'Tout récupérer',
  'PassPage.btn.claimQuest': 'Récupérer',
  'PassPage.btn.refresh': 'Renouveler',
  'PassPage.tip.questRefresh': 'Nouvelles missions dans',

  'PassUnlockView.title': '',
  'PassUnlockView.desc': 'Débloque les récompenses premium de cette saison',
  'PassUnlockView.subTitle.nowReward': 'À toi tout de suite',
  'PassUnlockView.subTitle.sumReward': 'Toutes les récompenses premium',
  'PassUnlockView.label.noReward': 'Des points de passe pour des récompenses',
  'PassUnlockView.btn.buy': 'Débloquer',

  'PassUpgradeView.title': 'Acheter des points de passe',
  'PassUpgradeView.desc': 'Prends un raccourci avec des gemmes',
  'PassUpgradeView.max': 'MAX',
  'PassUpgradeView.btn.buy': 'Acheter',

  'Pass.tip.passPurchaseSuccess': 'Récompenses premium débloquées',
  'Pass.tip.passBuyPointSuccess': 'Points de passe reçus',
  'Pass.point.name': 'Points de passe',
  'Pass.point.desc': 'Ils te rapprochent des récompenses du passe de saison.',
  // {0} is the goal; the progress follows in brackets.
  'Pass.quest.title.1': 'Défricher des parcelles : {0}',
  'Pass.quest.title.2': 'Tirer des cartes bâtiment : {0}',
  'Pass.quest.title.3': 'Profiter d’événements : {0}',
  'Pass.quest.title.4': 'Faire des sauts dans le temps : {0}',
  'Pass.quest.title.5': 'Envoyer des éclaireurs : {0}',
  'Pass.quest.title.6': 'Trouver des runes : {0}',
  'Pass.quest.title.7': 'Satisfaire des demandes : {0}',
  'Pass.quest.title.8': 'Améliorer des bâtiments : {0}',
  'Pass.quest.title.9': 'Ajouter des étoiles : {0}',
  'Pass.quest.title.10': 'Commercer au relais : {0}',
  'Pass.quest.title.11': 'Donner pour la merveille : {0}',
  'Pass.quest.title.12': 'Renforcer des amitiés : {0}',
  'Pass.quest.title.13': 'Terminer des sessions : {0}',
};
