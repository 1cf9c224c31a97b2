/** What surrounds a focus session: strict mode, whitelist, reminders, permissions of the phone. */
export default {
  'FocusHardMode.mainTitle': 'Modalità rigorosa',
  'FocusHardMode.desc.android':
    'La modalità rigorosa ti aiuta a lasciare in pace il telefono.\n\nSe lasci l’app per più di {awaySeconds} secondi, la sessione finisce.\n\nIn cambio ottieni ricompense extra.',
  'FocusHardMode.whitelist.desc': 'Le app della tua lista consentita vanno bene.',
  'FocusHardMode.screen.desc':
    'Nel browser uno schermo spento vale come un’assenza. Lo teniamo acceso noi: basta non bloccarlo.',
  'FocusHardMode.screen.dark.desc':
    'Nel browser uno schermo spento vale come un’assenza, e qui non possiamo tenerlo acceso. Prima imposta il dispositivo perché resti acceso.',
  'FocusHardMode.desc.ios':
    'La modalità rigorosa ti aiuta a lasciare in pace il telefono.\n\nLe altre app restano chiuse mentre ti concentri, tranne quelle della tua lista consentita.\n\nIn cambio ottieni ricompense extra.',
  'FocusHardMode.pomodoro.desc.android':
    'La modalità rigorosa ti aiuta a lasciare in pace il telefono.\n\nSe lasci l’app per più di {awaySeconds} secondi mentre ti concentri, la sessione finisce. In pausa fai quello che vuoi. Poi avvia il giro successivo entro {0} min.\n\nIn cambio ottieni ricompense extra.',
  'FocusHardMode.pomodoro.desc.ios':
    'La modalità rigorosa ti aiuta a lasciare in pace il telefono.\n\nLe altre app restano chiuse mentre ti concentri. In pausa fai quello che vuoi. Poi avvia il giro successivo entro {0} min.\n\nIn cambio ottieni ricompense extra.',

  'WhiteListPage.mainView.title.android': 'Lista consentita',
  'WhiteListPage.mainView.title.ios': 'Pause consentite',
  'WhiteListPage.whiteListView.title': 'App consentite',
  'WhiteListPage.whiteListUseTimes.desc': 'Usata oggi: {0} / {1}',
  'WhiteListPage.rulesRichText.desc.android':
    'Le app della tua lista consentita restano a portata di mano in modalità rigorosa: una mappa, un dizionario, una chiamata.\n\nSceglile prima di iniziare. La lista si può usare {whitelistUses} volte al giorno.',
  'WhiteListPage.rulesRichText.desc.ios':
    'Con le pause consentite puoi lasciare l’app in modalità rigorosa senza finire la sessione.\n\nAttivale prima di iniziare. Si possono usare {whitelistUses} volte al giorno.',
  'WhiteListPage.rulesRichText.desc.ios16':
    'Le app della tua lista consentita restano a portata di mano in modalità rigorosa: una mappa, un dizionario, una chiamata.\n\nSceglile prima di iniziare. La lista si può usare {whitelistUses} volte al giorno.',

  'WhiteListSmallView.alreadyOpen.ios.tip': 'In questa sessione le pause sono consentite',

  'WhiteList.useTimesReachMax.tip': 'Per oggi la lista consentita è esaurita',

  'FocusWhiteListChoosePage.bottomTitle': 'App scelte: {0} / {1}',

  'IosWhiteListPopup.title': 'Lista consentita',
  'IosWhiteListPopup.desc': 'Scegli le app che possono restare aperte mentre ti concentri.',
  'IosWhiteListPopup.addBtn.desc': 'Aggiungi app',
  'IosWhiteListPopup.editBtn.desc': 'Modifica app',

  'iosScreenTime.selectApp.headerText': 'Scegli le app che possono restare aperte',
  'iosScreenTime.selectApp.footerText': '',
  'iosScreenTime.notAuth.tip': 'Consenti l’accesso a Tempo di utilizzo per usare la modalità rigorosa',

  'TrainNotifyView.bell.tip': 'Alza il volume per sentire la suoneria',
  'TrainNotifyView.save.fail.tips': 'Non è stato possibile cambiare il promemoria',

  'train.requestNotify.title': 'Promemoria',
  'train.requestNotify.desc': 'Possiamo avvisarti quando finisce una sessione o una pausa?',
  'train.requestNotify.cancel': 'Non ora',
  'train.requestNotify.sure': 'Consenti',
  'train.denyNotify.title': 'Niente promemoria?',
  'train.denyNotify.desc':
    'Senza, rischi di perderti la fine di una pausa. Puoi cambiare idea quando vuoi nelle impostazioni del telefono.',
  'train.denyNotify.notShowAgain': 'Non chiedere',
  'train.denyNotify.sure': 'Consenti',
  'train.requestSchedule.title': 'Promemoria puntuali',
  'train.requestSchedule.desc': 'Consenti le sveglie, così il promemoria arriva al secondo giusto.',
  'train.requestSchedule.cancel': 'Non ora',
  'train.requestSchedule.sure': 'Impostazioni',

  'FlipModePage.title': 'Gira il telefono',
  'FlipModePage.desc':
    'A faccia in giù va benissimo. Così il telefono consuma meno che da bloccato, e capiamo meglio che ti stai concentrando.',
  'FlipModePage.notShowAgain.desc': 'Non mostrare più',
  'FlipModePage.confirmBtn.desc': 'Capito',

  'OptimizeSettingPage.topTitle': 'Impostazioni telefono',
  'OptimizeSettingPage.topTitle.questAuth': 'Permessi',
  'OptimizeSettingPage.queryAuth.desc': 'Per funzionare bene, la modalità rigorosa ha bisogno di questi permessi.',
  'OptimizeSettingPage.whyFail.desc':
    'Alcuni telefoni chiudono le app per risparmiare batteria. Queste impostazioni proteggono la tua sessione.',
  'OptimizeSettingPage.whyFail.desc.ios': 'Queste impostazioni proteggono la tua sessione.',

  'OptimizeSetting.notification.title': 'Notifiche',
  'OptimizeSetting.notification.desc': 'Ti dicono quando una sessione finisce',
  'OptimizeSetting.flipMode.title': 'Giralo e inizia',
  'OptimizeSetting.flipMode.desc': 'Comincia quando il telefono è a faccia in giù',
  'OptimizeSetting.iosWhiteListMode.title': 'Pause consentite',
  'OptimizeSetting.iosWhiteListMode.desc': 'Ti lasciano uscire un attimo dall’app',
  'OptimizeSetting.moreSpace.title': 'Spazio libero',
  'OptimizeSetting.moreSpace.desc': 'Tieni un po’ di spazio sul telefono',
  'OptimizeSetting.rebootDevice.title': 'Riavvio',
  'OptimizeSetting.rebootDevice.desc': 'Un riavvio ogni tanto fa bene',
  'OptimizeSetting.packageUsage.title': 'Accesso ai dati di utilizzo',
  'OptimizeSetting.packageUsage.desc': 'Mostra alla modalità rigorosa quale app è aperta',
  'OptimizeSetting.popupWindow.title': 'Finestra mobile',
  'OptimizeSetting.popupWindow.desc': 'Ti richiama quando te ne vai',
  'OptimizeSetting.batteryOptimize.title': 'Risparmio batteria',
  'OptimizeSetting.batteryOptimize.desc': 'Disattivalo per Quillmoor',
  'OptimizeSetting.notificationUse.title': 'Accesso alle notifiche',
  'OptimizeSetting.notificationUse.desc': 'Mostra il tempo che scorre',
  'OptimizeSetting.recentTask.title': 'App recenti',
  'OptimizeSetting.recentTask.desc': 'Blocca Quillmoor nell’elenco delle app recenti',
  'OptimizeSetting.allowInBackground.title': 'In background',
  'OptimizeSetting.allowInBackground.desc': 'Consenti a Quillmoor di restare attivo in background',
  'OptimizeSetting.cleanWhiteList.title': 'App di pulizia',
  'OptimizeSetting.cleanWhiteList.desc': 'Di’ alla tua app di pulizia di risparmiare Quillmoor',
  'OptimizeSetting.savePowerWhiteList.title': 'Lista risparmio energia',
  'OptimizeSetting.savePowerWhiteList.desc': 'Aggiungi Quillmoor alle app consentite',
  'OptimizeSetting.goBtn1.desc': 'Imposta',
  'OptimizeSetting.goBtn2.desc': 'Vedi',

  'Optimize.iosWhiteListMode.title': 'Pause consentite',
  'Optimize.iosWhiteListMode.desc':
    'Attiva le pause consentite prima di una sessione, se il telefono ti serve per qualcosa di importante.',
  'Optimize.moreSpace.title': 'Spazio libero',
  'Optimize.moreSpace.desc': 'Un telefono pieno chiude le app da solo. Elimina quello che non ti serve più.',
  'Optimize.rebootDevice.title': 'Riavvio',
  'Optimize.rebootDevice.desc': 'Spegni il telefono e riaccendilo. Spesso aiuta.',
  'Optimize.recentTask.title': 'App recenti',
  'Optimize.recentTask.desc':
    'Apri l’elenco delle app recenti, tieni premuto Quillmoor e scegli il lucchetto. Così il telefono lo lascia aperto.',
  'Optimize.allowInBackground.title': 'In background',
  'Optimize.allowInBackground.desc':
    'Apri le impostazioni di Quillmoor sul telefono e consentigli di restare attivo in background.',
  'Optimize.allowInBackground.btnDesc': 'Impostazioni',
  'Optimize.cleanWhiteList.title': 'App di pulizia',
  'Optimize.cleanWhiteList.desc': 'Se usi un’app di pulizia, aggiungi Quillmoor alle app che non deve chiudere.',
  'Optimize.savePowerWhiteList.title': 'Risparmio energia',
  'Optimize.savePowerWhiteList.desc':
    'Apri le impostazioni della batteria e aggiungi Quillmoor alle app che possono sempre restare attive.',
};
