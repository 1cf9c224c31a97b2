/** Focus sessions: choosing, running, pausing, finishing. */
export default {
  'Focus.tag.name.default.0': 'Ohne Angabe',
  'Focus.tag.name.default.1': 'Arbeit',
  'Focus.tag.name.default.2': 'Lernen',
  'Focus.tag.name.default.3': 'Sport',
  'Focus.tag.name.default.4': 'Meditation',
  'Focus.tag.name.default.5': 'Freunde',
  'Focus.tag.name.default.6': 'Freizeit',
  'Focus.tag.name.default.7': 'Ausruhen',
  'Focus.tag.name.default.8': 'Anderes',
  'Focus.tag.name.empty': 'Name',

  'TagManagerPage.chooseTag.title': 'Tag wählen',
  'TagManagerPage.title': 'Tags',
  'TagManagerPage.title.editMode': 'Tags bearbeiten',
  'TagManagerPage.addTagBtn.desc': 'Tag hinzufügen',
  'TagManagerPage.tagCountReachMax.tips': 'Mehr Tags gehen nicht',

  'EditTagPage.title': 'Tag bearbeiten',

  'TagDeletePopup.title': 'Tag löschen',
  'TagDeletePopup.desc': 'Dieses Tag löschen? Deine Fokuszeit bleibt im Verlauf, als „Ohne Angabe“.',

  'TrainingPage.start': 'Start',
  'TrainingPage.congratulation': 'Gut gemacht!',
  'TrainingPage.insistedDesc': 'So lange warst du bei der Sache',
  'TrainingPage.tips.1': 'Leg das Handy weg. Um den Rest kümmern sich deine Leute.',
  'TrainingPage.notifyView.title': 'Erinnerung',
  'TrainingPage.notifyView.notifyType1': 'Keine',
  'TrainingPage.notifyView.notifyType2': 'Klingelton',
  'TrainingPage.notifyView.notifyType3': 'Vibration',
  'TrainingPage.notifyView.notifyType4': 'Ton und Vibration',
  'TrainingPage.whiteList.title.android': 'Freigabeliste',
  'TrainingPage.whiteList.title.ios': 'Erlaubte Pausen',
  'TrainingPage.whiteList.title.android.off': 'Freigabeliste: aus',
  'TrainingPage.whiteList.title.android.on': 'Freigabeliste: an',
  'TrainingPage.whiteList.title.ios.off': 'Erlaubte Pausen: aus',
  'TrainingPage.whiteList.title.ios.on': 'Erlaubte Pausen: an',
  'TrainingPage.singleMode_title': 'Countdown',
  'TrainingPage.tomatoMode_title': 'Pomodoro',
  'TrainingPage.timingMode.title': 'Stoppuhr',
  'TrainingPage.allTimer.allMode.quit.title': 'Fokuszeit beenden?',
  'TrainingPage.allTimer.allMode.quit.noPause.desc':
    'Wenn du jetzt aufhörst, bringt diese Fokuszeit keine Belohnungen mehr.',
  'TrainingPage.allTimer.allMode.quit.desc': 'Du kannst auch kurz Pause machen und später weitermachen.',
  'TrainingPage.allTimer.allMode.pomodoro.rest.quit.desc':
    'Den Pomodoro hier beenden? Die geschafften Runden zählen trotzdem.',
  'TrainingPage.allTimer.strictMode.pause.desc': 'Im strengen Modus gibt es keine Pause',
  'TrainingPage.allTimer.allMode.quit.nofivemins.desc': 'Unter {leastMinutes} Minuten zählt die Zeit noch nicht',
  'TrainingPage.tip.ongoing': 'Leg das Handy weg und genieß die Ruhe',
  'TrainingPage.tip.ongoing.screen': 'Lass den Bildschirm an und genieß die Ruhe',
  'TrainingPage.tip.ongoing.screen.dark': 'Der Bildschirm darf nicht ausgehen: Tipp ihn ab und zu an',

  'TomatoFocus.loopTimes.tip': 'Runden',
  'TomatoFocus.inFocus.loopTimes.tip': 'Laufende Runde',
  'TomatoFocus.rest.loopTimes.tip': 'Geschaffte Runden',

  'TrainFailedPage.title': 'Vorzeitig beendet',
  'TrainFailedPage.desc':
    'Du warst etwas zu lange weg. Das kommt vor! Warst du mindestens {leastMinutes} Minuten bei der Sache, zählt es trotzdem.',
  'TrainFailedPage.desc.browser':
    'Du warst etwas zu lange weg, oder der Bildschirm ging aus. Das kommt vor! Warst du mindestens {leastMinutes} Minuten bei der Sache, zählt es trotzdem.',
  'TrainFailedPage.rest.desc': 'Die Pause war um, bevor die nächste Runde begann',
  'TrainFailedPage.remind_time': 'Noch übrig: {0} Min. {1} Sek.',
  'TrainFailedPage.elpased_time': 'Fokussiert: {0} Min. {1} Sek.',
  'TrainFailedPage.kept': 'Bleibt dir: {0}',
  'TrainFailedPage.adBtnDesc.desc': 'Ansehen & weiter',
  'TrainFailedPage.whyFailBtn.desc': 'Warum war Schluss?',

  'TrainTomato.fail.desc': 'Der Pomodoro ist vorzeitig zu Ende',
  'TrainTomato.rule.title': 'So geht Pomodoro',
  'TrainTomato.restSlider.title': 'Pause',
  'TrainTomato.timesSlider.title': 'Runden',
  'TrainTomato.rule.desc.android':
    '1. Bleib bei der Sache, bis der Countdown abgelaufen ist.\n2. Mach eine kurze Pause.\n3. Starte danach selbst die nächste Runde.\n4. Im strengen Modus endet die Fokuszeit, wenn du die App länger verlässt.',
  'TrainTomato.rule.desc.ios':
    '1. Bleib bei der Sache, bis der Countdown abgelaufen ist.\n2. Mach eine kurze Pause.\n3. Starte danach selbst die nächste Runde.\n4. Im strengen Modus bleiben andere Apps so lange zu.',

  'TrainTomatoSuccess.stage.desc': 'Mach {0} Min. Pause und starte dann die nächste Runde',
  'TrainTomatoSuccess.stage.strict.desc':
    'Mach {0} Min. Pause. Starte die nächste Runde dann innerhalb von {1} Min., sonst ist Schluss.',

  'TrainTiming.rule.title': 'So geht die Stoppuhr',
  'TrainTiming.rule.desc.android':
    '1. Die Stoppuhr läuft, bis du sie anhältst, höchstens {stopwatchHours} Stunden.\n2. Ab {leastMinutes} Minuten gibt es Belohnungen.\n3. Im strengen Modus endet die Fokuszeit, wenn du die App länger verlässt.',
  'TrainTiming.rule.desc.ios':
    '1. Die Stoppuhr läuft, bis du sie anhältst, höchstens {stopwatchHours} Stunden.\n2. Ab {leastMinutes} Minuten gibt es Belohnungen.\n3. Im strengen Modus bleiben andere Apps so lange zu.',
  'TrainTiming.inFocus.desc': 'Fokussiert seit',

  'training.rule.title': 'So geht der Countdown',
  'training.rule.desc':
    '1. Wähl eine Zeit und leg los.\n2. Lass das Handy liegen, bis der Countdown abgelaufen ist.\n3. Im strengen Modus endet die Fokuszeit, wenn du die App länger verlässt.',
  'training.rule.desc.ios':
    '1. Wähl eine Zeit und leg los.\n2. Lass das Handy liegen, bis der Countdown abgelaufen ist.\n3. Im strengen Modus bleiben andere Apps so lange zu.',

  'tips.returnFromOtherApp': 'Willkommen zurück! Bleib dran',

  'FocusPage.btn.home': 'Dorf',

  'FocusPrepareView.title.reward': 'Belohnungen',
  'FocusPrepareView.whiteListNeedHardMode.tip': 'Die Freigabeliste gibt es nur im strengen Modus',
  'FocusPrepareView.desc.stopwatch':
    'Zählt bis zu {stopwatchHours} Stunden.\nDie ersten {stopwatchRewardHours} bringen Belohnungen',
  'FocusPrepareView.tip.hardModeUnlock':
    "Schalte den <img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> strengen Modus ein, um diese Belohnung zu verdienen",
  'FocusPrepareView.tip.hardModeUnlockWhitelist':
    "Schalte den <img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> strengen Modus ein, um die Freigabeliste zu nutzen",
  'FocusPrepareView.tip.landClaimTimeReward': 'für dein Dorf',
  'FocusPrepareView.tip.everyMinute': 'Jede Minute hilft deinem Dorf',
  'FocusPrepareView.tip.tutorial': 'Erst noch: {0}. Bald beginnt die Fokuszeit',
  'FocusPrepareView.tip.later': 'Öffnet sich nach deinen ersten Fokuszeiten',

  'FocusSettingView.mainTitle.countdown': 'Countdown',
  'FocusSettingView.mainTitle.pomotoro': 'Pomodoro',
  'FocusSettingView.title.relax': 'Pause',
  'FocusSettingView.title.loopTimes': 'Runden',

  'FocusOnGoingView.desc.longPress': 'Zum Beenden halten',
  'FocusOnGoingView.btn.continue': 'Weiter',
  'FocusOnGoingView.btn.quitRest': 'Beenden',
  'FocusOnGoingView.btn.startNext': 'Nächste Runde',
  'FocusOnGoingView.tip.paused': 'Pausiert. Mach weiter, wenn du so weit bist',
  'FocusOnGoingView.tip.full': 'Mehr als {stopwatchHours} Stunden zählt die Stoppuhr nicht. Mach Feierabend!',
  'FocusOnGoingView.tip.offline': 'Keine Verbindung. Deine Zeit ist sicher und zählt, sobald du wieder online bist',
  'FocusOnGoingView.tip.failed': 'Du warst etwas zu lange weg. Was du geschafft hast, ist sicher',
  'FocusOnGoingView.tip.restOver': 'Die Pause ist um. Auf in die nächste Runde!',
  'FocusOnGoingView.quitFocusPopup.title': 'Fokuszeit beenden',
  'FocusOnGoingView.quitFocusPopup.desc': 'Diese Fokuszeit hier abschließen?',
  'FocusOnGoingView.quitTomatoRestPopup.title': 'Pomodoro beenden',
  'FocusOnGoingView.quitTomatoRestPopup.desc': 'Den Pomodoro hier beenden? Deine fertigen Runden zählen.',
  'FocusOnGoingView.whitelist.needHardMode.tip': 'Die Freigabeliste gibt es nur im strengen Modus',
  'FocusOnGoingView.whitelist.notEnabled.tip': 'Die Freigabeliste lässt sich nur vor einer Fokuszeit einschalten',
  'FocusOnGoingView.whitelist.alreadyOpen.android.tip': 'Die Freigabeliste gilt für diese Fokuszeit',

  'FocusQuitAlert.btn.pause': 'Pause',
  'FocusQuitAlert.btn.finish': 'Fertig',

  'FocusQuitAlertPage.title': 'Kurz durchatmen?',
  'FocusQuitAlertPage.title.stopwatch': 'Genug für jetzt?',
  'FocusQuitAlertPage.desc':
    'Unter {leastMinutes} Minuten zählt die Zeit noch nicht. Du kannst auch Pause machen und gleich weitermachen.',
  'FocusQuitAlertPage.desc.hasRewards':
    'Was du dir bisher verdient hast, bleibt dir. Du kannst auch Pause machen und gleich weitermachen.',

  'FocusSuccessPage.title.reward': 'Belohnungen',
  'FocusSuccessPage.desc.reward': 'Deine Leute waren fleißig, während du bei der Sache warst',

  'FocusFastForwardPage.title': 'Vorspulen',
  'FocusFastForwardPage.topDesc': 'Lass in deinem Dorf die Tage vergehen',
  'FocusFastForwardPage.label.idleTime': 'Wartende Tage',
  'FocusFastForwardPage.label.noShowAgain': 'Nicht mehr zeigen',
  'FocusFastForwardPage.btn.fastForward': 'Los',
  'FocusFastForwardPage.label.current': 'Heute',
  'FocusFastForwardPage.label.target': 'Dann',
  'FocusFastForwardPage.desc': 'Tage zum Vorspulen',
  'FocusFastForwardPage.tip.jumpDays': 'Tage vorspulen: {0}',
  'FocusFastForwardPage.label.skipAnim': 'Ohne Animation',

  'FocusFastForwardResult.title': 'Die Zeit ist vergangen',
  'FocusFastForwardResult.desc': 'Vergangene Tage: {0}. Das haben deine Leute gemacht:',

  'FocusSyncPage.desc': 'Verbinde dein Dunmoral-Konto, dann zählt deine Fokuszeit von dort auch hier.',
  'FocusSyncPage.desc.connected': 'Verbunden. Deine Fokuszeit aus Dunmoral zählt auch hier.',
  'FocusSyncPage.btn.connect': 'Verbinden',
  'FocusSyncPage.btn.disconnect': 'Trennen',
};
