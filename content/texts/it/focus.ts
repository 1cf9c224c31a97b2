/** Focus sessions: choosing, running, pausing, finishing. */
export default {
  'Focus.tag.name.default.0': 'Senza etichetta',
  'Focus.tag.name.default.1': 'Lavoro',
  'Focus.tag.name.default.2': 'Studio',
  'Focus.tag.name.default.3': 'Sport',
  'Focus.tag.name.default.4': 'Meditazione',
  'Focus.tag.name.default.5': 'Amici',
  'Focus.tag.name.default.6': 'Tempo libero',
  'Focus.tag.name.default.7': 'Riposo',
  'Focus.tag.name.default.8': 'Altro',
  'Focus.tag.name.empty': 'Nome',

  'TagManagerPage.chooseTag.title': 'Scegli un’etichetta',
  'TagManagerPage.title': 'Etichette',
  'TagManagerPage.title.editMode': 'Modifica etichette',
  'TagManagerPage.addTagBtn.desc': 'Aggiungi',
  'TagManagerPage.tagCountReachMax.tips': 'Non puoi avere altre etichette',

  'EditTagPage.title': 'Modifica etichetta',

  'TagDeletePopup.title': 'Elimina etichetta',
  'TagDeletePopup.desc': 'Eliminare questa etichetta? Il tuo tempo resta nel diario come «Senza etichetta».',

  'TrainingPage.start': 'Inizia',
  'TrainingPage.congratulation': 'Ben fatto!',
  'TrainingPage.insistedDesc': 'La tua concentrazione è durata',
  'TrainingPage.tips.1': 'Posa il telefono. Al resto pensa la tua gente.',
  'TrainingPage.notifyView.title': 'Promemoria',
  'TrainingPage.notifyView.notifyType1': 'Nessuno',
  'TrainingPage.notifyView.notifyType2': 'Suoneria',
  'TrainingPage.notifyView.notifyType3': 'Vibrazione',
  'TrainingPage.notifyView.notifyType4': 'Suono e vibrazione',
  'TrainingPage.whiteList.title.android': 'Lista consentita',
  'TrainingPage.whiteList.title.ios': 'Pause consentite',
  'TrainingPage.whiteList.title.android.off': 'Lista consentita: no',
  'TrainingPage.whiteList.title.android.on': 'Lista consentita: sì',
  'TrainingPage.whiteList.title.ios.off': 'Pause consentite: no',
  'TrainingPage.whiteList.title.ios.on': 'Pause consentite: sì',
  'TrainingPage.singleMode_title': 'Conto alla rovescia',
  'TrainingPage.tomatoMode_title': 'Pomodoro',
  'TrainingPage.timingMode.title': 'Cronometro',
  'TrainingPage.allTimer.allMode.quit.title': 'Finire la sessione?',
  'TrainingPage.allTimer.allMode.quit.noPause.desc': 'Se finisci ora, questa sessione non porta altre ricompense.',
  'TrainingPage.allTimer.allMode.quit.desc': 'Puoi anche fare una piccola pausa e riprendere dopo.',
  'TrainingPage.allTimer.allMode.pomodoro.rest.quit.desc':
    'Finire qui il Pomodoro? I giri completati contano lo stesso.',
  'TrainingPage.allTimer.strictMode.pause.desc': 'La modalità rigorosa non conosce pause',
  'TrainingPage.allTimer.allMode.quit.nofivemins.desc': 'Le sessioni sotto i {leastMinutes} minuti non contano',
  'TrainingPage.tip.ongoing': 'Posa il telefono e goditi la quiete',
  'TrainingPage.tip.ongoing.screen': 'Lascia lo schermo acceso e goditi la quiete',
  'TrainingPage.tip.ongoing.screen.dark': 'Lo schermo non deve spegnersi: toccalo ogni tanto',

  'TomatoFocus.loopTimes.tip': 'Giri',
  'TomatoFocus.inFocus.loopTimes.tip': 'Giro in corso',
  'TomatoFocus.rest.loopTimes.tip': 'Giri completati',

  'TrainFailedPage.title': 'Finita in anticipo',
  'TrainFailedPage.desc':
    'L’assenza è durata un po’ troppo. Capita! Se la concentrazione è durata almeno {leastMinutes} minuti, conta lo stesso.',
  'TrainFailedPage.desc.browser':
    'L’assenza è durata un po’ troppo, o lo schermo si è spento. Capita! Se la concentrazione è durata almeno {leastMinutes} minuti, conta lo stesso.',
  'TrainFailedPage.rest.desc': 'La pausa è finita prima che cominciasse il giro dopo',
  'TrainFailedPage.remind_time': 'Mancavano: {0} min {1} s',
  'TrainFailedPage.elpased_time': 'Tempo di focus: {0} min {1} s',
  'TrainFailedPage.kept': 'Resta tuo: {0}',
  'TrainFailedPage.adBtnDesc.desc': 'Guarda e continua',
  'TrainFailedPage.whyFailBtn.desc': 'Perché è finita?',

  'TrainTomato.fail.desc': 'Il Pomodoro è finito in anticipo',
  'TrainTomato.rule.title': 'Come funziona il Pomodoro',
  'TrainTomato.restSlider.title': 'Pausa',
  'TrainTomato.timesSlider.title': 'Giri',
  'TrainTomato.rule.desc.android':
    '1. Resta sul pezzo fino alla fine del conto alla rovescia.\n2. Fai una breve pausa.\n3. Finita la pausa, avvia tu il giro successivo.\n4. In modalità rigorosa, se lasci l’app a lungo la sessione finisce.',
  'TrainTomato.rule.desc.ios':
    '1. Resta sul pezzo fino alla fine del conto alla rovescia.\n2. Fai una breve pausa.\n3. Finita la pausa, avvia tu il giro successivo.\n4. In modalità rigorosa, le altre app restano chiuse mentre ti concentri.',

  'TrainTomatoSuccess.stage.desc': 'Fai una pausa di {0} min, poi avvia il giro successivo',
  'TrainTomatoSuccess.stage.strict.desc':
    'Fai una pausa di {0} min. Poi avvia il giro successivo entro {1} min, o la sessione finisce.',

  'TrainTiming.rule.title': 'Come funziona il cronometro',
  'TrainTiming.rule.desc.android':
    '1. Il cronometro corre finché non lo fermi, al massimo {stopwatchHours} ore.\n2. Da {leastMinutes} minuti in su ci sono ricompense.\n3. In modalità rigorosa, se lasci l’app a lungo la sessione finisce.',
  'TrainTiming.rule.desc.ios':
    '1. Il cronometro corre finché non lo fermi, al massimo {stopwatchHours} ore.\n2. Da {leastMinutes} minuti in su ci sono ricompense.\n3. In modalità rigorosa, le altre app restano chiuse mentre ti concentri.',
  'TrainTiming.inFocus.desc': 'Tempo di focus',

  'training.rule.title': 'Come funziona il conto',
  'training.rule.desc':
    '1. Scegli una durata e inizia.\n2. Lascia il telefono fino alla fine del conto alla rovescia.\n3. In modalità rigorosa, se lasci l’app a lungo la sessione finisce.',
  'training.rule.desc.ios':
    '1. Scegli una durata e inizia.\n2. Lascia il telefono fino alla fine del conto alla rovescia.\n3. In modalità rigorosa, le altre app restano chiuse mentre ti concentri.',

  'tips.returnFromOtherApp': 'Rieccoti! Resta sul pezzo',

  'FocusPage.btn.home': 'Villaggio',

  'FocusPrepareView.title.reward': 'Ricompense',
  'FocusPrepareView.whiteListNeedHardMode.tip': 'La lista consentita vale solo in modalità rigorosa',
  'FocusPrepareView.desc.stopwatch':
    'Conta fino a {stopwatchHours} ore.\nLe prime {stopwatchRewardHours} danno ricompense',
  'FocusPrepareView.tip.hardModeUnlock':
    "Attiva la <img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> modalità rigorosa per avere questa ricompensa",
  'FocusPrepareView.tip.hardModeUnlockWhitelist':
    "Attiva la <img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> modalità rigorosa per usare la lista consentita",
  'FocusPrepareView.tip.landClaimTimeReward': 'per il tuo villaggio',
  'FocusPrepareView.tip.everyMinute': 'Ogni minuto conta per il tuo villaggio',
  'FocusPrepareView.tip.tutorial': 'Prima: {0}. Le sessioni aprono presto',
  'FocusPrepareView.tip.later': 'Si apre dopo le tue prime sessioni',

  'FocusSettingView.mainTitle.countdown': 'Conto alla rovescia',
  'FocusSettingView.mainTitle.pomotoro': 'Pomodoro',
  'FocusSettingView.title.relax': 'Pausa',
  'FocusSettingView.title.loopTimes': 'Giri',

  'FocusOnGoingView.desc.longPress': 'Tieni premuto per finire',
  'FocusOnGoingView.btn.continue': 'Riprendi',
  'FocusOnGoingView.btn.quitRest': 'Finisci',
  'FocusOnGoingView.btn.startNext': 'Altro giro',
  'FocusOnGoingView.tip.paused': 'In pausa. Riprendi quando vuoi',
  'FocusOnGoingView.tip.full': 'Il cronometro si ferma a {stopwatchHours} ore. È ora di finire!',
  'FocusOnGoingView.tip.offline': 'Niente connessione. Il tuo tempo è al sicuro e conterà appena torni online',
  'FocusOnGoingView.tip.failed': 'L’assenza è durata un po’ troppo. Il tempo raggiunto è al sicuro',
  'FocusOnGoingView.tip.restOver': 'La pausa è finita. Via al prossimo giro!',
  'FocusOnGoingView.quitFocusPopup.title': 'Finisci la sessione',
  'FocusOnGoingView.quitFocusPopup.desc': 'Finiamo qui questa sessione?',
  'FocusOnGoingView.quitTomatoRestPopup.title': 'Finisci il Pomodoro',
  'FocusOnGoingView.quitTomatoRestPopup.desc': 'Finire qui il Pomodoro? I giri che hai completato contano.',
  'FocusOnGoingView.whitelist.needHardMode.tip': 'La lista consentita vale solo in modalità rigorosa',
  'FocusOnGoingView.whitelist.notEnabled.tip': 'La lista consentita si attiva solo prima di una sessione',
  'FocusOnGoingView.whitelist.alreadyOpen.android.tip': 'La lista consentita è attiva per questa sessione',

  'FocusQuitAlert.btn.pause': 'Pausa',
  'FocusQuitAlert.btn.finish': 'Finisci',

  'FocusQuitAlertPage.title': 'Ti serve un momento?',
  'FocusQuitAlertPage.title.stopwatch': 'Basta così per ora?',
  'FocusQuitAlertPage.desc':
    'Le sessioni sotto i {leastMinutes} minuti non contano. Puoi anche fare una pausa e riprendere subito dopo.',
  'FocusQuitAlertPage.desc.hasRewards':
    'Le ricompense per il tempo già passato restano tue. Puoi anche fare una pausa e riprendere subito dopo.',

  'FocusSuccessPage.title.reward': 'Ricompense',
  'FocusSuccessPage.desc.reward': 'La tua gente si è data da fare mentre ti concentravi',

  'FocusFastForwardPage.title': 'Avanti veloce',
  'FocusFastForwardPage.topDesc': 'Lascia scorrere i giorni nel tuo villaggio',
  'FocusFastForwardPage.label.idleTime': 'Giorni in attesa',
  'FocusFastForwardPage.label.noShowAgain': 'Non mostrare più',
  'FocusFastForwardPage.btn.fastForward': 'Vai',
  'FocusFastForwardPage.label.current': 'Oggi',
  'FocusFastForwardPage.label.target': 'Poi',
  'FocusFastForwardPage.desc': 'Giorni da far passare',
  'FocusFastForwardPage.tip.jumpDays': 'Giorni che passeranno: {0}',
  'FocusFastForwardPage.label.skipAnim': 'Senza animazione',

  'FocusFastForwardResult.title': 'Il tempo è passato',
  'FocusFastForwardResult.desc': 'Giorni trascorsi: {0}. Ecco cosa ha fatto la tua gente:',

  'FocusSyncPage.desc': 'Collega il tuo account Dunmoral, e il tempo in cui ti concentri lì conterà anche qui.',
  'FocusSyncPage.desc.connected': 'Collegato. Il tempo in cui ti concentri su Dunmoral conta anche qui.',
  'FocusSyncPage.btn.connect': 'Collega',
  'FocusSyncPage.btn.disconnect': 'Scollega',
};
