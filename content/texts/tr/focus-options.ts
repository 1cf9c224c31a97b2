/** What surrounds a focus session: strict mode, whitelist, reminders, permissions of the phone. */
export default {
  'FocusHardMode.mainTitle': 'Katı Mod',
  'FocusHardMode.desc.android':
    'Katı mod telefonundan uzak durmana yardım eder.\n\nUygulamadan {awaySeconds} saniyeden uzun ayrılırsan seans biter.\n\nKarşılığında ek ödüller kazanırsın.',
  'FocusHardMode.whitelist.desc': 'İzin listendeki uygulamalar serbesttir.',
  'FocusHardMode.screen.desc':
    'Tarayıcıda kararan ekran ayrılmak sayılır. Ekranı senin için açık tutarız, yeter ki kilitleme.',
  'FocusHardMode.screen.dark.desc':
    'Tarayıcıda kararan ekran ayrılmak sayılır, burada ekranı açık tutamıyoruz. Önce cihazını ekran kapanmayacak şekilde ayarla.',
  'FocusHardMode.desc.ios':
    'Katı mod telefonundan uzak durmana yardım eder.\n\nSen odaklanırken diğer uygulamalar kapalı kalır, izin listendekiler hariç.\n\nKarşılığında ek ödüller kazanırsın.',
  'FocusHardMode.pomodoro.desc.android':
    'Katı mod telefonundan uzak durmana yardım eder.\n\nTur sürerken uygulamadan {awaySeconds} saniyeden uzun ayrılırsan seans biter. Molada serbestsin. Mola bitince sonraki turu en geç {0} dk içinde başlat.\n\nKarşılığında ek ödüller kazanırsın.',
  'FocusHardMode.pomodoro.desc.ios':
    'Katı mod telefonundan uzak durmana yardım eder.\n\nTur sürerken diğer uygulamalar kapalı kalır. Molada serbestsin. Mola bitince sonraki turu en geç {0} dk içinde başlat.\n\nKarşılığında ek ödüller kazanırsın.',

  'WhiteListPage.mainView.title.android': 'İzin Listesi',
  'WhiteListPage.mainView.title.ios': 'İzinli Ara',
  'WhiteListPage.whiteListView.title': 'İzinli Uygulamalar',
  'WhiteListPage.whiteListUseTimes.desc': 'Bugün kullanılan: {0} / {1}',
  'WhiteListPage.rulesRichText.desc.android':
    'İzin listendeki uygulamalar katı modda da açık kalır: harita, sözlük, bir telefon görüşmesi.\n\nOnları başlamadan önce seç. İzin listesi günde {whitelistUses} kez kullanılabilir.',
  'WhiteListPage.rulesRichText.desc.ios':
    'İzinli ara açıkken katı modda uygulamadan ayrılabilirsin, seans bitmez.\n\nBunu başlamadan önce aç. Günde {whitelistUses} kez kullanılabilir.',
  'WhiteListPage.rulesRichText.desc.ios16':
    'İzin listendeki uygulamalar katı modda da açık kalır: harita, sözlük, bir telefon görüşmesi.\n\nOnları başlamadan önce seç. İzin listesi günde {whitelistUses} kez kullanılabilir.',

  'WhiteListSmallView.alreadyOpen.ios.tip': 'Bu seansta izinli ara açık',

  'WhiteList.useTimesReachMax.tip': 'İzin listesi bugünlük bu kadar',

  'FocusWhiteListChoosePage.bottomTitle': 'Seçilen uygulama: {0} / {1}',

  'IosWhiteListPopup.title': 'İzin Listesi',
  'IosWhiteListPopup.desc': 'Sen odaklanırken açık kalabilecek uygulamaları seç.',
  'IosWhiteListPopup.addBtn.desc': 'Ekle',
  'IosWhiteListPopup.editBtn.desc': 'Düzenle',

  'iosScreenTime.selectApp.headerText': 'Açık kalabilecek uygulamaları seç',
  'iosScreenTime.selectApp.footerText': '',
  'iosScreenTime.notAuth.tip': 'Katı mod için Ekran Süresi erişimine izin ver',

  'TrainNotifyView.bell.tip': 'Zil sesini duymak için sesi aç',
  'TrainNotifyView.save.fail.tips': 'Hatırlatıcı değiştirilemedi',

  'train.requestNotify.title': 'Hatırlatıcılar',
  'train.requestNotify.desc': 'Seans ya da mola bitince sana haber verelim mi?',
  'train.requestNotify.cancel': 'Şimdi Değil',
  'train.requestNotify.sure': 'İzin Ver',
  'train.denyNotify.title': 'Hatırlatıcı Yok mu?',
  'train.denyNotify.desc':
    'Onlarsız molanın bittiğini kaçırabilirsin. Bunu istediğin zaman telefonunun ayarlarından değiştirebilirsin.',
  'train.denyNotify.notShowAgain': 'Bir Daha Sorma',
  'train.denyNotify.sure': 'İzin Ver',
  'train.requestSchedule.title': 'Tam Vaktinde',
  'train.requestSchedule.desc': 'Hatırlatıcı tam saniyesinde gelsin diye alarmlara izin ver.',
  'train.requestSchedule.cancel': 'Şimdi Değil',
  'train.requestSchedule.sure': 'Ayarlar',

  'FlipModePage.title': 'Telefonu Ters Çevir',
  'FlipModePage.desc':
    'Ekranı aşağıda kalsın. Böylece telefon kilitliyken olduğundan az pil harcar, biz de odaklandığını daha iyi anlarız.',
  'FlipModePage.notShowAgain.desc': 'Bir daha gösterme',
  'FlipModePage.confirmBtn.desc': 'Anladım',

  'OptimizeSettingPage.topTitle': 'Telefon Ayarları',
  'OptimizeSettingPage.topTitle.questAuth': 'İzinler',
  'OptimizeSettingPage.queryAuth.desc': 'Katı modun iyi çalışması için bu izinler gerekli.',
  'OptimizeSettingPage.whyFail.desc': 'Bazı telefonlar pil için uygulamaları kapatır. Bu ayarlar seansını korur.',
  'OptimizeSettingPage.whyFail.desc.ios': 'Bu ayarlar seansını korur.',

  'OptimizeSetting.notification.title': 'Bildirimler',
  'OptimizeSetting.notification.desc': 'Seans bitince haber verir',
  'OptimizeSetting.flipMode.title': 'Çevir ve odaklan',
  'OptimizeSetting.flipMode.desc': 'Ekran aşağı bakınca başlar',
  'OptimizeSetting.iosWhiteListMode.title': 'İzinli ara',
  'OptimizeSetting.iosWhiteListMode.desc': 'Uygulamadan kısa süre ayrılmanı sağlar',
  'OptimizeSetting.moreSpace.title': 'Boş alan',
  'OptimizeSetting.moreSpace.desc': 'Telefonunda biraz yer bırak',
  'OptimizeSetting.rebootDevice.title': 'Yeniden başlat',
  'OptimizeSetting.rebootDevice.desc': 'Arada bir yeniden başlatmak iyi gelir',
  'OptimizeSetting.packageUsage.title': 'Kullanım erişimi',
  'OptimizeSetting.packageUsage.desc': 'Katı mod hangi uygulamanın açık olduğunu görür',
  'OptimizeSetting.popupWindow.title': 'Yüzen pencere',
  'OptimizeSetting.popupWindow.desc': 'Ayrılınca seni geri çağırır',
  'OptimizeSetting.batteryOptimize.title': 'Pil tasarrufu',
  'OptimizeSetting.batteryOptimize.desc': 'Quillmoor için kapat',
  'OptimizeSetting.notificationUse.title': 'Bildirim erişimi',
  'OptimizeSetting.notificationUse.desc': 'Geçen süreyi gösterir',
  'OptimizeSetting.recentTask.title': 'Son uygulamalar',
  'OptimizeSetting.recentTask.desc': 'Quillmoor’u son uygulamalar listesinde kilitle',
  'OptimizeSetting.allowInBackground.title': 'Arka plan',
  'OptimizeSetting.allowInBackground.desc': 'Quillmoor’un arka planda çalışmasına izin ver',
  'OptimizeSetting.cleanWhiteList.title': 'Temizleyiciler',
  'OptimizeSetting.cleanWhiteList.desc': 'Temizlik uygulamana söyle, Quillmoor’a dokunmasın',
  'OptimizeSetting.savePowerWhiteList.title': 'Tasarruf listesi',
  'OptimizeSetting.savePowerWhiteList.desc': 'Quillmoor’u izinli uygulamalara ekle',
  'OptimizeSetting.goBtn1.desc': 'Ayarla',
  'OptimizeSetting.goBtn2.desc': 'Bak',

  'Optimize.iosWhiteListMode.title': 'İzinli Ara',
  'Optimize.iosWhiteListMode.desc': 'Telefon önemli bir şey için gerekecekse seanstan önce izinli arayı aç.',
  'Optimize.moreSpace.title': 'Boş Alan',
  'Optimize.moreSpace.desc': 'Dolu bir telefon uygulamaları kendiliğinden kapatır. Artık gerekmeyenleri sil.',
  'Optimize.rebootDevice.title': 'Yeniden Başlat',
  'Optimize.rebootDevice.desc': 'Telefonunu kapatıp yeniden aç. Çoğu zaman işe yarar.',
  'Optimize.recentTask.title': 'Son Uygulamalar',
  'Optimize.recentTask.desc':
    'Son uygulamalar listesini aç, Quillmoor’a basılı tut ve kilidi seç. Telefonun onu açık bırakır.',
  'Optimize.allowInBackground.title': 'Arka Plan',
  'Optimize.allowInBackground.desc': 'Telefonunda Quillmoor’un ayarlarını aç ve arka planda çalışmasına izin ver.',
  'Optimize.allowInBackground.btnDesc': 'Ayarlar',
  'Optimize.cleanWhiteList.title': 'Temizleyiciler',
  'Optimize.cleanWhiteList.desc': 'Temizlik uygulaması kullanıyorsan Quillmoor’u kapatılmayacak uygulamalara ekle.',
  'Optimize.savePowerWhiteList.title': 'Pil Tasarrufu',
  'Optimize.savePowerWhiteList.desc': 'Pil ayarlarını aç ve Quillmoor’u her zaman çalışabilecek uygulamalara ekle.',
};
