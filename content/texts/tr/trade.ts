/** Trade: the Posthouse, its scouts and dealing with cities. The cities themselves stand in the files cities-*. */
export default {
  'TradePage.title': 'Menzilhane',
  'TradePage.tip.empty': 'Henüz görünürde şehir yok. Kâşif gönder!',
  'TradePage.tip.scoutLocked': 'Bu kâşifi kazanmak için menzilhaneyi geliştir',
  'TradePage.tip.tradesTomorrow': 'Bugünkü ticaret hakların bitti. Yarın yenileri gelir',
  'TradePage.label.explore': 'Gönder',
  'TradePage.label.exploring': 'Keşifte',
  'TradePage.label.claim': 'Sonuca Bak',
  'TradePage.label.refresh': 'Yeni mallara kalan',
  'TradePage.label.refresh.focus': 'Yeni mallar için odak',
  'TradePage.label.tradeTimes': 'Kalan ticaret hakkı',
  'TradePage.btn.upgarde': 'Geliştir',
  'TradePage.rule.title': 'Ticaret Nasıl İşler?',
  'TradePage.rule.desc':
    '1. Şehir bulmak için kâşif gönder.\n2. Şehirler malzeme alır ve satar. Fiyatlar değişir, gözün üstünde olsun.\n3. Bir süre sonra yeni mallar gelir, ticaret hakların da her gün yenilenir.\n4. Daha yüksek seviyeli bir [Menzilhane] daha çok kâşif, daha çok şehir ve daha çok ticaret getirir.',
  'TradePage.rule.desc.focus':
    '1. Şehir bulmak için kâşif gönder. Sen yokken de yol alırlar.\n2. Şehirler malzeme alır ve satar. Fiyatlar değişir, gözün üstünde olsun.\n3. Bir süre sonra yeni mallar gelir, ticaret hakların da her gün yenilenir.\n4. Daha yüksek seviyeli bir [Menzilhane] daha çok kâşif, daha çok şehir ve daha çok ticaret getirir.',

  'Scout.name.101': 'Gezgin',
  'Scout.name.102': 'İz Sürücü',
  'Scout.name.103': 'Keşif Kolu',
  'Scout.desc.101': 'Kısa yolları ve uzun sohbetleri sever. Şehir bulma şansı: {cityChance.101}',
  'Scout.desc.102': 'Yıldızları adıyla bilir. Şehir bulma şansı: {cityChance.102}',
  'Scout.desc.103': 'Üç arkadaş ve fazla bavul. Şehir bulma şansı: {cityChance.103}',
  'Scout.desc.focus.101': 'Kısa yolları ve uzun sohbetleri sever. Şehir bulma şansı: {cityChance.101}',
  'Scout.desc.focus.102': 'Yıldızları adıyla bilir. Şehir bulma şansı: {cityChance.102}',
  'Scout.desc.focus.103': 'Üç arkadaş ve fazla bavul. Şehir bulma şansı: {cityChance.103}',

  'ScoutExploreView.title': 'Ne Tarafa?',
  'ScoutExploreView.btn.explore': 'Keşfet',
  'ScoutExploreView.tip.east': 'Yön doğu',
  'ScoutExploreView.tip.south': 'Yön güney',
  'ScoutExploreView.tip.west': 'Yön batı',
  'ScoutExploreView.tip.north': 'Yön kuzey',
  'ScoutExploreView.tip.startExplore': 'Yola çıktılar! Geri sayım bitince ne bulduklarını öğreneceksin.',

  'ScoutSkipExploreView.title': 'Geri Çağır',
  'ScoutSkipExploreView.desc':
    "Haberleri hemen duymak için <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{journeyEndCost} harcansın mı?",
  'ScoutSkipExploreView.tip.success': 'Kâşiflerin döndü! Bak neler bulmuşlar',

  'ScoutUnlockView.title': 'Yeni Kâşif',
  'ScoutUnlockView.btn.unlock': 'Yanına Al',
  'ScoutUnlockView.tip.success': 'Yeni bir kâşif sana katıldı',

  'ScoutResultView.settlement.title': 'Şehir Bulundu',
  'ScoutResultView.settlement.desc': 'Kâşiflerin ticaret yapmak isteyen bir şehir buldu.',
  'ScoutResultView.rewards.title': 'Kayboldular Ama…',
  'ScoutResultView.rewards.desc': 'Yollarını şaşırdılar, yine de elleri boş dönmediler.',
  'ScoutResultView.btn.confirm': 'Onayla',

  'Caravansary.btn.upgrade': 'Geliştir',
  'Caravansary.title.101': 'Küçük Menzilhane',
  'Caravansary.title.102': 'Menzilhane',
  'Caravansary.title.103': 'Büyük Menzilhane',
  'Caravansary.upgradeDesc.1':
    'Kâşifler <color=#bbf778><outline color=#2c514f width=2>{journeyHours.102} saat</outline></color> yolda kalır',
  'Caravansary.upgradeDesc.2':
    '<color=#bbf778><outline color=#2c514f width=2>{cities.102} şehirle</outline></color> ticaret',
  'Caravansary.upgradeDesc.3':
    'Günde <color=#bbf778><outline color=#2c514f width=2>{trades.102}</outline></color> ticaret',
  'Caravansary.upgradeDesc.4':
    'Kâşifler <color=#bbf778><outline color=#2c514f width=2>{journeyHours.103} saat</outline></color> yolda kalır',
  'Caravansary.upgradeDesc.5':
    '<color=#bbf778><outline color=#2c514f width=2>{cities.103} şehirle</outline></color> ticaret',
  'Caravansary.upgradeDesc.6':
    'Günde <color=#bbf778><outline color=#2c514f width=2>{trades.103}</outline></color> ticaret',
  'Caravansary.upgradeDesc.7':
    'Her <color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.102} dakikada</outline></color> yeni mallar',
  'Caravansary.upgradeDesc.8':
    'Her <color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.103} dakikada</outline></color> yeni mallar',
  'Caravansary.tip.success': 'Menzilhanen büyüdü',

  'SettlementTradeView.btn.detail': 'Bilgi',
  'SettlementTradeView.desc.sell': 'Bu şehirden alabileceklerin',
  'SettlementTradeView.desc.recycle': 'Bu şehre satabileceklerin',
  'SettlementTradeView.tab.sell': 'Al',
  'SettlementTradeView.tab.recycle': 'Sat',

  'SettlementItemDetailView.title.sell': 'Satın Al',
  'SettlementItemDetailView.title.recycle': 'Sat',
  'SettlementItemDetailView.label.unitPrice': 'Şimdiki fiyat:',
  'SettlementItemDetailView.btn.buy': 'Satın Al',
  'SettlementItemDetailView.btn.sell': 'Sat',
  'SettlementItemDetailView.tip.success': 'Hayırlı olsun',

  'SettlementInfoView.title': 'Şehir Bilgisi',

  'Settlement.type.1': 'Küçük şehir',
  'Settlement.type.2': 'Orta boy şehir',
  'Settlement.type.3': 'Büyük şehir',
  'Settlement.distance.near': 'Uzaklık: yakın',
  'Settlement.distance.far': 'Uzaklık: uzak',
  'Settlement.name.unknown': 'Bilinmeyen Şehir',
};
