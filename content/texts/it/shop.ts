/** Shop, gifts and the season pass. */
export default {
  'Shop.tip.purchaseSuccess': 'Grazie per il tuo acquisto!',

  'ShopDiamondPage.title': 'Compra gemme',

  'ShopGiftPage.tab.giftPack': 'Pacchi regalo',
  'ShopGiftPage.desc.empty': 'Per ora niente pacchi regalo',
  'ShopGiftPage.btn.empty': 'Esaurito',
  'ShopGiftPage.tip.purchased': 'Questo pacco regalo è esaurito',

  'ChargeGiftPage.btn.claim': 'Ritira',
  'ChargeGiftPage.tip.claimSuccess': 'Ritirato',

  'PurchaseItem.name.2001': 'Regalo primo acquisto',
  'PurchaseItem.name.3001': 'Pacco del colono',
  'PurchaseItem.name.4001': 'Pacco del costruttore',
  'PurchaseItem.desc.2001': 'Un regalo per il tuo primo acquisto, qualunque sia.',
  'PurchaseItem.desc.3001': 'Gemme e belle carte per partire alla grande.',
  'PurchaseItem.desc.4001': 'Materiali per il tuo prossimo grande progetto.',

  'PassPage.title': 'Pass stagionale',
  'PassPage.tab.rewards': 'Ricompense',
  'PassPage.tab.quests': 'Missioni',
  'PassPage.label.leftTime': 'Ritira in tempo le ricompense',
  'PassPage.label.complete': 'Fatto',
  'PassPage.btn.unlock': 'Sblocca',
  'PassPage.btn.claimRewards': 'Ritira tutto',
  'PassPage.btn.claimQuest': 'Ritira',
  'PassPage.btn.refresh': 'Rinnova',
  'PassPage.tip.questRefresh': 'Nuove missioni tra',

  'PassUnlockView.title': '',
  'PassUnlockView.desc': 'Sblocca le ricompense premium di questa stagione',
  'PassUnlockView.subTitle.nowReward': 'Subito per te',
  'PassUnlockView.subTitle.sumReward': 'Tutte le ricompense premium',
  'PassUnlockView.label.noReward': 'Guadagna punti pass per avere ricompense',
  'PassUnlockView.btn.buy': 'Sblocca',

  'PassUpgradeView.title': 'Compra punti pass',
  'PassUpgradeView.desc': 'Prendi una scorciatoia con le gemme',
  'PassUpgradeView.max': 'MAX',
  'PassUpgradeView.btn.buy': 'Compra',

  'Pass.tip.passPurchaseSuccess': 'Ricompense premium sbloccate',
  'Pass.tip.passBuyPointSuccess': 'Punti pass ricevuti',
  'Pass.point.name': 'Punti pass',
  'Pass.point.desc': 'Ti avvicinano alle ricompense del pass stagionale.',
  // {0} is the goal; the progress follows in brackets.
  'Pass.quest.title.1': 'Bonifica terreni: {0}',
  'Pass.quest.title.2': 'Pesca carte edificio: {0}',
  'Pass.quest.title.3': 'Approfitta di eventi: {0}',
  'Pass.quest.title.4': 'Fai salti nel tempo: {0}',
  'Pass.quest.title.5': 'Manda esploratori: {0}',
  'Pass.quest.title.6': 'Trova rune: {0}',
  'Pass.quest.title.7': 'Esaudisci richieste: {0}',
  'Pass.quest.title.8': 'Migliora edifici: {0}',
  'Pass.quest.title.9': 'Aggiungi stelle: {0}',
  'Pass.quest.title.10': 'Fai affari alla stazione: {0}',
  'Pass.quest.title.11': 'Dona alla meraviglia: {0}',
  'Pass.quest.title.12': 'Coltiva amicizie: {0}',
  'Pass.quest.title.13': 'Completa sessioni: {0}',
};
