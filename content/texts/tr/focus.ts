/** Focus sessions: choosing, running, pausing, finishing. */
export default {
  'Focus.tag.name.default.0': 'Etiketsiz',
  'Focus.tag.name.default.1': 'İş',
  'Focus.tag.name.default.2': 'Ders',
  'Focus.tag.name.default.3': 'Spor',
  'Focus.tag.name.default.4': 'Meditasyon',
  'Focus.tag.name.default.5': 'Arkadaşlar',
  'Focus.tag.name.default.6': 'Boş zaman',
  'Focus.tag.name.default.7': 'Dinlenme',
  'Focus.tag.name.default.8': 'Diğer',
  'Focus.tag.name.empty': 'Etiket',

  'TagManagerPage.chooseTag.title': 'Etiket Seç',
  'TagManagerPage.title': 'Etiketler',
  'TagManagerPage.title.editMode': 'Etiketleri Düzenle',
  'TagManagerPage.addTagBtn.desc': 'Etiket Ekle',
  'TagManagerPage.tagCountReachMax.tips': 'Daha fazla etikete yer yok',

  'EditTagPage.title': 'Etiketi Düzenle',

  'TagDeletePopup.title': 'Etiketi Sil',
  'TagDeletePopup.desc': 'Bu etiket silinsin mi? Odak süren kayıtlarında “Etiketsiz” olarak kalır.',

  'TrainingPage.start': 'Başla',
  'TrainingPage.congratulation': 'Aferin sana!',
  'TrainingPage.insistedDesc': 'Odakta kaldığın süre',
  'TrainingPage.tips.1': 'Telefonu bırak. Gerisini halkın halleder.',
  'TrainingPage.notifyView.title': 'Hatırlatıcı',
  'TrainingPage.notifyView.notifyType1': 'Yok',
  'TrainingPage.notifyView.notifyType2': 'Zil sesi',
  'TrainingPage.notifyView.notifyType3': 'Titreşim',
  'TrainingPage.notifyView.notifyType4': 'Zil ve titreşim',
  'TrainingPage.whiteList.title.android': 'İzin Listesi',
  'TrainingPage.whiteList.title.ios': 'İzinli Ara',
  'TrainingPage.whiteList.title.android.off': 'İzin Listesi: Kapalı',
  'TrainingPage.whiteList.title.android.on': 'İzin Listesi: Açık',
  'TrainingPage.whiteList.title.ios.off': 'İzinli Ara: Kapalı',
  'TrainingPage.whiteList.title.ios.on': 'İzinli Ara: Açık',
  'TrainingPage.singleMode_title': 'Geri Sayım',
  'TrainingPage.tomatoMode_title': 'Pomodoro',
  'TrainingPage.timingMode.title': 'Kronometre',
  'TrainingPage.allTimer.allMode.quit.title': 'Seans bitsin mi?',
  'TrainingPage.allTimer.allMode.quit.noPause.desc': 'Şimdi bitirirsen bu seans artık ödül getirmez.',
  'TrainingPage.allTimer.allMode.quit.desc': 'İstersen biraz duraklatıp sonra devam edebilirsin.',
  'TrainingPage.allTimer.allMode.pomodoro.rest.quit.desc':
    'Pomodoro burada bitsin mi? Tamamladığın turlar yine sayılır.',
  'TrainingPage.allTimer.strictMode.pause.desc': 'Katı modda duraklatma yok',
  'TrainingPage.allTimer.allMode.quit.nofivemins.desc': '{leastMinutes} dakikadan kısa seanslar sayılmaz',
  'TrainingPage.tip.ongoing': 'Telefonu bırak, sessizliğin tadını çıkar',
  'TrainingPage.tip.ongoing.screen': 'Ekranı açık bırak, sessizliğin tadını çıkar',
  'TrainingPage.tip.ongoing.screen.dark': 'Ekran kararmasın: arada bir dokun',

  'TomatoFocus.loopTimes.tip': 'Tur',
  'TomatoFocus.inFocus.loopTimes.tip': 'Süren tur',
  'TomatoFocus.rest.loopTimes.tip': 'Biten tur',

  'TrainFailedPage.title': 'Seans Erken Bitti',
  'TrainFailedPage.desc':
    'Biraz fazla uzak kaldın. Olur böyle şeyler! En az {leastMinutes} dakika odaklandıysan hepsi yine de sayılır.',
  'TrainFailedPage.desc.browser':
    'Biraz fazla uzak kaldın ya da ekran karardı. Olur böyle şeyler! En az {leastMinutes} dakika odaklandıysan hepsi yine de sayılır.',
  'TrainFailedPage.rest.desc': 'Sonraki tur başlamadan mola süresi doldu',
  'TrainFailedPage.remind_time': 'Kalan süre: {0} dk {1} sn',
  'TrainFailedPage.elpased_time': 'Odak süresi: {0} dk {1} sn',
  'TrainFailedPage.kept': 'Sayılan süre: {0}',
  'TrainFailedPage.adBtnDesc.desc': 'İzle ve Sürdür',
  'TrainFailedPage.whyFailBtn.desc': 'Neden bitti?',

  'TrainTomato.fail.desc': 'Pomodoro erken bitti',
  'TrainTomato.rule.title': 'Pomodoro Nasıl İşler?',
  'TrainTomato.restSlider.title': 'Mola',
  'TrainTomato.timesSlider.title': 'Tur',
  'TrainTomato.rule.desc.android':
    '1. Geri sayım bitene kadar odaklan.\n2. Kısa bir mola ver.\n3. Mola bitince sonraki turu sen başlat.\n4. Katı modda uygulamadan uzun süre ayrılırsan seans biter.',
  'TrainTomato.rule.desc.ios':
    '1. Geri sayım bitene kadar odaklan.\n2. Kısa bir mola ver.\n3. Mola bitince sonraki turu sen başlat.\n4. Katı modda sen odaklanırken diğer uygulamalar kapalı kalır.',

  'TrainTomatoSuccess.stage.desc': '{0} dk mola ver, sonra yeni tura başla',
  'TrainTomatoSuccess.stage.strict.desc':
    '{0} dk mola ver. Sonra en geç {1} dk içinde yeni tura başla, yoksa seans biter.',

  'TrainTiming.rule.title': 'Kronometre Nasıl İşler?',
  'TrainTiming.rule.desc.android':
    '1. Kronometre sen durdurana kadar işler, en çok {stopwatchHours} saat.\n2. {leastMinutes} dakika ve üstü ödül getirir.\n3. Katı modda uygulamadan uzun süre ayrılırsan seans biter.',
  'TrainTiming.rule.desc.ios':
    '1. Kronometre sen durdurana kadar işler, en çok {stopwatchHours} saat.\n2. {leastMinutes} dakika ve üstü ödül getirir.\n3. Katı modda sen odaklanırken diğer uygulamalar kapalı kalır.',
  'TrainTiming.inFocus.desc': 'Odak süresi',

  'training.rule.title': 'Geri Sayım Nasıl İşler?',
  'training.rule.desc':
    '1. Bir süre seç ve başla.\n2. Geri sayım bitene kadar telefonu bırak.\n3. Katı modda uygulamadan uzun süre ayrılırsan seans biter.',
  'training.rule.desc.ios':
    '1. Bir süre seç ve başla.\n2. Geri sayım bitene kadar telefonu bırak.\n3. Katı modda sen odaklanırken diğer uygulamalar kapalı kalır.',

  'tips.returnFromOtherApp': 'Hoş geldin! Odağın burada, seni bekliyordu',

  'FocusPage.btn.home': 'Kasaba',

  'FocusPrepareView.title.reward': 'Ödüller',
  'FocusPrepareView.whiteListNeedHardMode.tip': 'İzin listesi yalnızca katı modda çalışır',
  'FocusPrepareView.desc.stopwatch':
    'En çok {stopwatchHours} saat sayar.\nİlk {stopwatchRewardHours} saat ödül getirir',
  'FocusPrepareView.tip.hardModeUnlock':
    "Bu ödülü kazanmak için <img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> katı modu aç",
  'FocusPrepareView.tip.hardModeUnlockWhitelist':
    "İzin listesi için <img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> katı modu aç",
  'FocusPrepareView.tip.landClaimTimeReward': 'kasaban için',
  'FocusPrepareView.tip.everyMinute': 'Her dakika kasabana yarar',
  'FocusPrepareView.tip.tutorial': 'Önce: {0}. Odak seansları az sonra açılır',
  'FocusPrepareView.tip.later': 'İlk odak seanslarından sonra açılır',

  'FocusSettingView.mainTitle.countdown': 'Geri Sayım',
  'FocusSettingView.mainTitle.pomotoro': 'Pomodoro',
  'FocusSettingView.title.relax': 'Mola',
  'FocusSettingView.title.loopTimes': 'Tur',

  'FocusOnGoingView.desc.longPress': 'Bitirmek için basılı tut',
  'FocusOnGoingView.btn.continue': 'Devam Et',
  'FocusOnGoingView.btn.quitRest': 'Bitir',
  'FocusOnGoingView.btn.startNext': 'Sonraki Tur',
  'FocusOnGoingView.tip.paused': 'Duraklatıldı. Hazır olunca devam et',
  'FocusOnGoingView.tip.full': 'Kronometre en çok {stopwatchHours} saat sayar. Artık bitirme vakti!',
  'FocusOnGoingView.tip.offline': 'Bağlantı yok. Süren güvende, yeniden bağlanınca sayılacak',
  'FocusOnGoingView.tip.failed': 'Biraz fazla uzak kaldın. O ana kadarki süren güvende',
  'FocusOnGoingView.tip.restOver': 'Mola bitti. Sıra yeni turda!',
  'FocusOnGoingView.quitFocusPopup.title': 'Seansı Bitir',
  'FocusOnGoingView.quitFocusPopup.desc': 'Bu seansı burada bitirelim mi?',
  'FocusOnGoingView.quitTomatoRestPopup.title': 'Pomodoro’yu Bitir',
  'FocusOnGoingView.quitTomatoRestPopup.desc': 'Pomodoro burada bitsin mi? Bitirdiğin turlar sayılır.',
  'FocusOnGoingView.whitelist.needHardMode.tip': 'İzin listesi yalnızca katı modda çalışır',
  'FocusOnGoingView.whitelist.notEnabled.tip': 'İzin listesi yalnızca seanstan önce açılabilir',
  'FocusOnGoingView.whitelist.alreadyOpen.android.tip': 'Bu seansta izin listesi açık',

  'FocusQuitAlert.btn.pause': 'Duraklat',
  'FocusQuitAlert.btn.finish': 'Bitir',

  'FocusQuitAlertPage.title': 'Bir Nefes mi Lazım?',
  'FocusQuitAlertPage.title.stopwatch': 'Şimdilik Tamam mı?',
  'FocusQuitAlertPage.desc':
    '{leastMinutes} dakikadan kısa seanslar sayılmaz. İstersen duraklatıp birazdan devam edebilirsin.',
  'FocusQuitAlertPage.desc.hasRewards':
    'Odaklandığın sürenin ödülleri sende kalır. İstersen duraklatıp birazdan devam edebilirsin.',

  'FocusSuccessPage.title.reward': 'Ödüller',
  'FocusSuccessPage.desc.reward': 'Sen odaklanırken halkın hiç boş durmadı',

  'FocusFastForwardPage.title': 'İleri Sar',
  'FocusFastForwardPage.topDesc': 'Kasabanda günler geçsin',
  'FocusFastForwardPage.label.idleTime': 'Bekleyen gün',
  'FocusFastForwardPage.label.noShowAgain': 'Bir daha gösterme',
  'FocusFastForwardPage.btn.fastForward': 'İleri Sar',
  'FocusFastForwardPage.label.current': 'Bugün',
  'FocusFastForwardPage.label.target': 'Sonra',
  'FocusFastForwardPage.desc': 'İleri sarabileceğin gün',
  'FocusFastForwardPage.tip.jumpDays': 'İleri sarılacak gün: {0}',
  'FocusFastForwardPage.label.skipAnim': 'Animasyonu geç',

  'FocusFastForwardResult.title': 'Zaman Geçti',
  'FocusFastForwardResult.desc': 'Geçen gün: {0}. Bak halkın neler yaptı:',

  'FocusSyncPage.desc': 'Dunmoral hesabını bağla, orada odaklandığın süre burada da sayılsın.',
  'FocusSyncPage.desc.connected': 'Bağlı. Dunmoral’da odaklandığın süre burada da sayılıyor.',
  'FocusSyncPage.btn.connect': 'Bağla',
  'FocusSyncPage.btn.disconnect': 'Bağı Çöz',
};
