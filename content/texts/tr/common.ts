/** Words that many screens share: buttons, units, start-up, menu. */
export default {
  'Btn.save': 'Kaydet',
  'Btn.turnOn': 'Aç',
  'Btn.cancel': 'Vazgeç',
  'Btn.ok': 'Tamam',
  'Btn.select': 'Seç',
  'Btn.confirm': 'Onayla',
  'Btn.quit': 'Çık',
  'Btn.share': 'Paylaş',
  'Btn.skip': 'Geç',

  'Common.label.new': 'Yeni',
  'Common.label.all': 'Hepsi',

  'CommonPage.default_title': 'Bilgi',

  'Tip.copied': 'Kimlik kopyalandı',
  'Tip.copyByHand': 'Tarayıcı kopyalayamadı. Kimliği buradan kopyala:',

  'Unit.second': 'sn',
  'Unit.seconds': 'sn',
  'Unit.min': 'dk',
  'Unit.mins': 'dk',
  'Unit.hour': 'sa',
  'Unit.hours': 'sa',
  'Unit.day': 'gün',
  'Unit.days': 'gün',
  'Unit.sec.abbr': 'SN',
  'Unit.min.abbr': 'DK',
  'Unit.hour.abbr': 'SA',
  'Unit.day.abbr': 'G',
  'Unit.sec.lower.abbr': 'sn',
  'Unit.min.lower.abbr': 'dk',
  'Unit.hour.lower.abbr': 'sa',
  'Unit.time': 'kez',
  'Unit.times': 'kez',
  'Unit.campaign.day': 'gün',
  'Unit.campaign.days': 'gün',

  'Quality.name.1': 'Beyaz',
  'Quality.name.2': 'Yeşil',
  'Quality.name.3': 'Mavi',
  'Quality.name.4': 'Mor',
  'Quality.name.5': 'Altın',
  'Quality.name.6': 'Kırmızı',
  'Quality.filter.all': 'Tüm kaliteler',

  'ClaimRewardView.title': 'Ödüller',
  'ClaimRewardView.desc': 'Bak, neler kazandın',

  'Function.tip.notOpen': 'Burası henüz kapalı. Sonra yine uğra',

  'FunctionNotOpen.tip': 'Burası henüz açılmadı. Biraz sabır',

  'Edit.tip.haveKeyWord': 'Burada uygun olmayan bir kelime var. Başka türlü yazmayı dene',

  'Exit.confirm.title': 'Çıkış',
  'Exit.confirm.desc': 'Oyundan çıkmak istiyor musun?',

  'ExitGame.check.title': 'Quillmoor’dan çıkılsın mı?',
  'ExitGame.check.desc': 'Halkın sensiz de idare eder. Yakında görüşürüz!',
  'ExitGame.check.yes': 'Çık',
  'ExitGame.check.no': 'Kal',

  'HotUpdate.desc.retry': 'Güncelleme olmadı. Tekrar dene',
  'HotUpdate.desc.updating': 'Güncelleniyor…',

  'OpeningPage.desc.1':
    '<color=#bbf778><outline color=#2c514f width=2>Odaklandığın</outline></color> her dakika, halkının bir şeyler kurduğu bir dakikadır.',
  'OpeningPage.desc.2':
    'Telefonu bırak, küçük bir kamp koca bir <color=#bbf778><outline color=#2c514f width=2>uygarlığa</outline></color> dönüşsün.',
  'OpeningPage.desc.3': 'Seni bekliyorlar. Başlayalım mı?',

  'PrivacyPopup.title': 'Gizlilik',
  'PrivacyPopup.desc':
    'Başlamadan önce gizlilik için onayına ihtiyacımız var. Lütfen <on click="privacy"><u>Kullanım Koşulları ile Gizlilik Politikası</u></on> metnini oku.',
  'PrivacyPopup.btn.confirm': 'Kabul et ve devam et',
  'PrivacyPopup.btn.reject': 'Kabul etmiyorum',

  'VideoAd.title': 'Kısa Bir Mola',
  'VideoAd.tips.notReady': 'Video henüz hazır değil. Birazdan tekrar dene.',

  'BottomMenu.name.main': 'Kasaba',
  'BottomMenu.name.focus': 'Odak',
  'BottomMenu.name.cardPack': 'Kartlar',
  'BottomMenu.name.bag': 'Depo',
  'BottomMenu.name.record': 'Kayıt',
  'BottomMenu.name.locked': 'Kilitli',
  'BottomMenu.name.book': 'Albüm',
  'BottomMenu.name.fastForward': '',
  'BottomMenu.name.milestone': 'Kültür',
  'BottomMenu.name.shop': 'Dükkân',
  'BottomMenu.name.sync': 'Eşitle',
  'BottomMenu.name.trainingPlan': 'Mücadele',

  'AnnouncementPage.title': 'Haberler',

  'UploadLog.title': 'Günlük Gönder',
  'UploadLog.desc': 'Bir şey mi ters gitti? Günlüğü bize gönder, bir bakalım.',
  'UploadLog.btnDesc': 'Gönder',

  'Log.sendSuccess.tip': 'Günlük gönderildi, teşekkürler',
  'Log.view.title': 'Günlük',

  'SharePage.bottomGameName.desc': 'Quillmoor',
};
