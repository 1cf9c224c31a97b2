/** Shop, gifts and the season pass. */
export default {
  'Shop.tip.purchaseSuccess': 'Danke für deinen Einkauf!',

  'ShopDiamondPage.title': 'Edelsteine kaufen',

  'ShopGiftPage.tab.giftPack': 'Geschenkpakete',
  'ShopGiftPage.desc.empty': 'Gerade gibt es keine Geschenkpakete',
  'ShopGiftPage.btn.empty': 'Ausverkauft',
  'ShopGiftPage.tip.purchased': 'Dieses Geschenkpaket ist ausverkauft',

  'ChargeGiftPage.btn.claim': 'Abholen',
  'ChargeGiftPage.tip.claimSuccess': 'Abgeholt',

  'PurchaseItem.name.2001': 'Geschenk zum ersten Kauf',
  'PurchaseItem.name.3001': 'Siedlerpaket',
  'PurchaseItem.name.4001': 'Baumeisterpaket',
  'PurchaseItem.desc.2001': 'Ein Geschenk zu deinem ersten Kauf, egal welchem.',
  'PurchaseItem.desc.3001': 'Edelsteine und feine Karten für einen starken Anfang.',
  'PurchaseItem.desc.4001': 'Material für deinen nächsten großen Plan.',

  'PassPage.title': 'Saisonpass',
  'PassPage.tab.rewards': 'Belohnungen',
  'PassPage.tab.quests': 'Aufgaben',
  'PassPage.label.leftTime': 'Hol deine Belohnungen rechtzeitig ab',
  'PassPage.label.complete': 'Geschafft',
  'PassPage.btn.unlock': 'Freischalten',
  'PassPage.btn.claimRewards': 'Alle abholen',
  'PassPage.btn.claimQuest': 'Abholen',
  'PassPage.btn.refresh': 'Tauschen',
  'PassPage.tip.questRefresh': 'Neue Aufgaben in',

  'PassUnlockView.title': '',
  'PassUnlockView.desc': 'Schalte die Premium-Belohnungen dieser Saison frei',
  'PassUnlockView.subTitle.nowReward': 'Sofort für dich',
  'PassUnlockView.subTitle.sumReward': 'Alle Premium-Belohnungen',
  'PassUnlockView.label.noReward': 'Sammle Passpunkte für Belohnungen',
  'PassUnlockView.btn.buy': 'Freischalten',

  'PassUpgradeView.title': 'Passpunkte kaufen',
  'PassUpgradeView.desc': 'Nimm die Abkürzung mit Edelsteinen',
  'PassUpgradeView.max': 'MAX',
  'PassUpgradeView.btn.buy': 'Kaufen',

  'Pass.tip.passPurchaseSuccess': 'Premium-Belohnungen freigeschaltet',
  'Pass.tip.passBuyPointSuccess': 'Passpunkte erhalten',
  'Pass.point.name': 'Passpunkte',
  'Pass.point.desc': 'Bringen dich den Belohnungen des Saisonpasses näher.',
  // {0} is the goal; the progress follows in brackets.
  'Pass.quest.title.1': 'Felder roden: {0}',
  'Pass.quest.title.2': 'Gebäudekarten ziehen: {0}',
  'Pass.quest.title.3': 'Ereignisse nutzen: {0}',
  'Pass.quest.title.4': 'Zeitsprünge machen: {0}',
  'Pass.quest.title.5': 'Kundschafter losschicken: {0}',
  'Pass.quest.title.6': 'Runen finden: {0}',
  'Pass.quest.title.7': 'Bitten erfüllen: {0}',
  'Pass.quest.title.8': 'Gebäudestufen erhöhen: {0}',
  'Pass.quest.title.9': 'Karten Sterne verleihen: {0}',
  'Pass.quest.title.10': 'In der Poststation handeln: {0}',
  'Pass.quest.title.11': 'Fürs Wunder spenden: {0}',
  'Pass.quest.title.12': 'Freundschaften pflegen: {0}',
  'Pass.quest.title.13': 'Fokuszeiten schaffen: {0}',
};
