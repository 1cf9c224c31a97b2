/** Shop, gifts and the season pass. */
export default {
  'Shop.tip.purchaseSuccess': 'Alışverişin için teşekkürler!',

  'ShopDiamondPage.title': 'Mücevher Al',

  'ShopGiftPage.tab.giftPack': 'Hediyeler',
  'ShopGiftPage.desc.empty': 'Şu anda hediye paketi yok',
  'ShopGiftPage.btn.empty': 'Tükendi',
  'ShopGiftPage.tip.purchased': 'Bu hediye paketi tükendi',

  'ChargeGiftPage.btn.claim': 'Al',
  'ChargeGiftPage.tip.claimSuccess': 'Alındı',

  'PurchaseItem.name.2001': 'İlk Alışveriş Hediyesi',
  'PurchaseItem.name.3001': 'Göçmen Paketi',
  'PurchaseItem.name.4001': 'İnşaatçı Paketi',
  'PurchaseItem.desc.2001': 'İlk alışverişine bir hediye, ne alırsan al.',
  'PurchaseItem.desc.3001': 'Güçlü bir başlangıç için mücevherler ve güzel kartlar.',
  'PurchaseItem.desc.4001': 'Bir sonraki büyük planın için malzemeler.',

  'PassPage.title': 'Sezon Bileti',
  'PassPage.tab.rewards': 'Ödüller',
  'PassPage.tab.quests': 'Görevler',
  'PassPage.label.leftTime': 'Ödüllerini vaktinde al',
  'PassPage.label.complete': 'Tamam',
  'PassPage.btn.unlock': 'Kilidi Aç',
  'PassPage.btn.claimRewards': 'Hepsini Al',
  'PassPage.btn.claimQuest': 'Al',
  'PassPage.btn.refresh': 'Yenile',
  'PassPage.tip.questRefresh': 'Yeni görevlere kalan',

  'PassUnlockView.title': '',
  'PassUnlockView.desc': 'Bu sezonun premium ödüllerini aç',
  'PassUnlockView.subTitle.nowReward': 'Hemen senin',
  'PassUnlockView.subTitle.sumReward': 'Tüm premium ödüller',
  'PassUnlockView.label.noReward': 'Ödüller için Bilet Puanı topla',
  'PassUnlockView.btn.buy': 'Kilidi Aç',

  'PassUpgradeView.title': 'Bilet Puanı Al',
  'PassUpgradeView.desc': 'Mücevherle kestirmeden git',
  'PassUpgradeView.max': 'MAKS',
  'PassUpgradeView.btn.buy': 'Satın Al',

  'Pass.tip.passPurchaseSuccess': 'Premium ödüller açıldı',
  'Pass.tip.passBuyPointSuccess': 'Bilet Puanları geldi',
  'Pass.point.name': 'Bilet Puanı',
  'Pass.point.desc': 'Seni Sezon Bileti ödüllerinde ilerletir.',
  // {0} is the goal; the progress follows in brackets.
  'Pass.quest.title.1': 'Arazi aç: {0}',
  'Pass.quest.title.2': 'Bina kartı çek: {0}',
  'Pass.quest.title.3': 'Olay ödülü al: {0}',
  'Pass.quest.title.4': 'Zaman Sıçraması yap: {0}',
  'Pass.quest.title.5': 'Kâşif gönder: {0}',
  'Pass.quest.title.6': 'Rün bul: {0}',
  'Pass.quest.title.7': 'Köylü görevi tamamla: {0}',
  'Pass.quest.title.8': 'Bina geliştir: {0}',
  'Pass.quest.title.9': 'Kartlara yıldız ekle: {0}',
  'Pass.quest.title.10': 'Menzilhanede ticaret yap: {0}',
  'Pass.quest.title.11': 'Harikaya bağış yap: {0}',
  'Pass.quest.title.12': 'Dostluk kur: {0}',
  'Pass.quest.title.13': 'Odak seansı tamamla: {0}',
};
