/** Focus sessions: choosing, running, pausing, finishing. */
export default {
  'Focus.tag.name.default.0': 'Sans étiquette',
  'Focus.tag.name.default.1': 'Travail',
  'Focus.tag.name.default.2': 'Études',
  'Focus.tag.name.default.3': 'Sport',
  'Focus.tag.name.default.4': 'Méditation',
  'Focus.tag.name.default.5': 'Amis',
  'Focus.tag.name.default.6': 'Loisirs',
  'Focus.tag.name.default.7': 'Repos',
  'Focus.tag.name.default.8': 'Autre',
  'Focus.tag.name.empty': 'Nom',

  'TagManagerPage.chooseTag.title': 'Choisir une étiquette',
  'TagManagerPage.title': 'Étiquettes',
  'TagManagerPage.title.editMode': 'Modifier les étiquettes',
  'TagManagerPage.addTagBtn.desc': 'Ajouter',
  'TagManagerPage.tagCountReachMax.tips': 'Tu as atteint le nombre maximal d’étiquettes',

  'EditTagPage.title': 'Modifier l’étiquette',

  'TagDeletePopup.title': 'Supprimer l’étiquette',
  'TagDeletePopup.desc': 'Supprimer cette étiquette ? Ton temps reste dans ton bilan, « Sans étiquette ».',

  'TrainingPage.start': 'Commencer',
  'TrainingPage.congratulation': 'Bravo !',
  'TrainingPage.insistedDesc': 'Tu as gardé le cap pendant',
  'TrainingPage.tips.1': 'Pose le téléphone. Les tiens s’occupent du reste.',
  'TrainingPage.notifyView.title': 'Rappel',
  'TrainingPage.notifyView.notifyType1': 'Aucun',
  'TrainingPage.notifyView.notifyType2': 'Sonnerie',
  'TrainingPage.notifyView.notifyType3': 'Vibreur',
  'TrainingPage.notifyView.notifyType4': 'Sonnerie et vibreur',
  'TrainingPage.whiteList.title.android': 'Liste blanche',
  'TrainingPage.whiteList.title.ios': 'Pauses permises',
  'TrainingPage.whiteList.title.android.off': 'Liste blanche : non',
  'TrainingPage.whiteList.title.android.on': 'Liste blanche : oui',
  'TrainingPage.whiteList.title.ios.off': 'Pauses permises : non',
  'TrainingPage.whiteList.title.ios.on': 'Pauses permises : oui',
  'TrainingPage.singleMode_title': 'Compte à rebours',
  'TrainingPage.tomatoMode_title': 'Pomodoro',
  'TrainingPage.timingMode.title': 'Chronomètre',
  'TrainingPage.allTimer.allMode.quit.title': 'Arrêter la session ?',
  'TrainingPage.allTimer.allMode.quit.noPause.desc': 'Si tu arrêtes maintenant, cette session ne rapportera plus rien.',
  'TrainingPage.allTimer.allMode.quit.desc': 'Tu peux aussi faire une petite pause et reprendre après.',
  'TrainingPage.allTimer.allMode.pomodoro.rest.quit.desc':
    'Arrêter le Pomodoro ici ? Les tours terminés comptent quand même.',
  'TrainingPage.allTimer.strictMode.pause.desc': 'Le mode strict ne connaît pas la pause',
  'TrainingPage.allTimer.allMode.quit.nofivemins.desc': 'Une session de moins de {leastMinutes} minutes ne compte pas',
  'TrainingPage.tip.ongoing': 'Pose le téléphone et savoure le calme',
  'TrainingPage.tip.ongoing.screen': 'Laisse l’écran allumé et savoure le calme',
  'TrainingPage.tip.ongoing.screen.dark': 'L’écran ne doit pas s’éteindre : touche-le de temps en temps',

  'TomatoFocus.loopTimes.tip': 'Tours',
  'TomatoFocus.inFocus.loopTimes.tip': 'Tour en cours',
  'TomatoFocus.rest.loopTimes.tip': 'Tours terminés',

  'TrainFailedPage.title': 'Session écourtée',
  'TrainFailedPage.desc':
    'L’absence a duré un peu trop longtemps. Ça arrive ! Si tu as tenu au moins {leastMinutes} minutes, elles comptent quand même.',
  'TrainFailedPage.desc.browser':
    'L’absence a duré un peu trop longtemps, ou l’écran s’est éteint. Ça arrive ! Si tu as tenu au moins {leastMinutes} minutes, elles comptent quand même.',
  'TrainFailedPage.rest.desc': 'La pause s’est terminée avant le tour suivant',
  'TrainFailedPage.remind_time': 'Il restait : {0} min {1} s',
  'TrainFailedPage.elpased_time': 'Concentration : {0} min {1} s',
  'TrainFailedPage.kept': 'Tu gardes : {0}',
  'TrainFailedPage.adBtnDesc.desc': 'Voir et continuer',
  'TrainFailedPage.whyFailBtn.desc': 'Pourquoi l’arrêt ?',

  'TrainTomato.fail.desc': 'Le Pomodoro s’est arrêté en route',
  'TrainTomato.rule.title': 'Le Pomodoro',
  'TrainTomato.restSlider.title': 'Pause',
  'TrainTomato.timesSlider.title': 'Tours',
  'TrainTomato.rule.desc.android':
    '1. Reste dans ta bulle jusqu’à la fin du compte à rebours.\n2. Fais une petite pause.\n3. Lance toi-même le tour suivant une fois la pause finie.\n4. En mode strict, quitter longtemps l’appli met fin à la session.',
  'TrainTomato.rule.desc.ios':
    '1. Reste dans ta bulle jusqu’à la fin du compte à rebours.\n2. Fais une petite pause.\n3. Lance toi-même le tour suivant une fois la pause finie.\n4. En mode strict, les autres applis restent fermées pendant ce temps.',

  'TrainTomatoSuccess.stage.desc': 'Fais une pause de {0} min, puis lance le tour suivant',
  'TrainTomatoSuccess.stage.strict.desc':
    'Fais une pause de {0} min. Lance ensuite le tour suivant dans les {1} min, sinon la session s’arrête.',

  'TrainTiming.rule.title': 'Le chronomètre',
  'TrainTiming.rule.desc.android':
    '1. Le chronomètre tourne jusqu’à ce que tu l’arrêtes, {stopwatchHours} heures au plus.\n2. À partir de {leastMinutes} minutes, il y a des récompenses.\n3. En mode strict, quitter longtemps l’appli met fin à la session.',
  'TrainTiming.rule.desc.ios':
    '1. Le chronomètre tourne jusqu’à ce que tu l’arrêtes, {stopwatchHours} heures au plus.\n2. À partir de {leastMinutes} minutes, il y a des récompenses.\n3. En mode strict, les autres applis restent fermées pendant ce temps.',
  'TrainTiming.inFocus.desc': 'Temps écoulé',

  'training.rule.title': 'Le compte à rebours',
  'training.rule.desc':
    '1. Choisis une durée et lance-toi.\n2. Pose le téléphone jusqu’à la fin du compte à rebours.\n3. En mode strict, quitter longtemps l’appli met fin à la session.',
  'training.rule.desc.ios':
    '1. Choisis une durée et lance-toi.\n2. Pose le téléphone jusqu’à la fin du compte à rebours.\n3. En mode strict, les autres applis restent fermées pendant ce temps.',

  'tips.returnFromOtherApp': 'Te revoilà ! Garde le cap',

  'FocusPage.btn.home': 'Village',

  'FocusPrepareView.title.reward': 'Récompenses',
  'FocusPrepareView.whiteListNeedHardMode.tip': 'La liste blanche n’existe qu’en mode strict',
  'FocusPrepareView.desc.stopwatch': 'Jusqu’à {stopwatchHours} heures, dont {stopwatchRewardHours} avec récompenses',
  'FocusPrepareView.tip.hardModeUnlock':
    "Active le <img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> mode strict pour gagner cette récompense",
  'FocusPrepareView.tip.hardModeUnlockWhitelist':
    "Active le <img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> mode strict pour utiliser la liste blanche",
  'FocusPrepareView.tip.landClaimTimeReward': 'pour ton village',
  'FocusPrepareView.tip.everyMinute': 'Chaque minute compte pour ton village',
  'FocusPrepareView.tip.tutorial': 'D’abord : {0}. Les sessions arrivent bientôt',
  'FocusPrepareView.tip.later': 'S’ouvre après tes premières sessions',

  'FocusSettingView.mainTitle.countdown': 'Compte à rebours',
  'FocusSettingView.mainTitle.pomotoro': 'Pomodoro',
  'FocusSettingView.title.relax': 'Pause',
  'FocusSettingView.title.loopTimes': 'Tours',

  'FocusOnGoingView.desc.longPress': 'Maintenir pour arrêter',
  'FocusOnGoingView.btn.continue': 'Reprendre',
  'FocusOnGoingView.btn.quitRest': 'Arrêter',
  'FocusOnGoingView.btn.startNext': 'Tour suivant',
  'FocusOnGoingView.tip.paused': 'En pause. Reprends quand tu veux',
  'FocusOnGoingView.tip.full': 'Le chronomètre s’arrête à {stopwatchHours} heures. Il est temps de terminer !',
  'FocusOnGoingView.tip.offline': 'Pas de connexion. Ton temps est en sécurité et comptera dès ton retour en ligne',
  'FocusOnGoingView.tip.failed': 'L’absence a duré un peu trop longtemps. Ton temps est en sécurité',
  'FocusOnGoingView.tip.restOver': 'La pause est finie. Place au tour suivant !',
  'FocusOnGoingView.quitFocusPopup.title': 'Arrêter la session',
  'FocusOnGoingView.quitFocusPopup.desc': 'On termine cette session ici ?',
  'FocusOnGoingView.quitTomatoRestPopup.title': 'Arrêter le Pomodoro',
  'FocusOnGoingView.quitTomatoRestPopup.desc': 'Arrêter le Pomodoro ici ? Les tours que tu as terminés comptent.',
  'FocusOnGoingView.whitelist.needHardMode.tip': 'La liste blanche n’existe qu’en mode strict',
  'FocusOnGoingView.whitelist.notEnabled.tip': 'La liste blanche ne s’active qu’avant une session',
  'FocusOnGoingView.whitelist.alreadyOpen.android.tip': 'La liste blanche est active pour cette session',

  'FocusQuitAlert.btn.pause': 'Pause',
  'FocusQuitAlert.btn.finish': 'Terminer',

  'FocusQuitAlertPage.title': 'Besoin de souffler ?',
  'FocusQuitAlertPage.title.stopwatch': 'Fini pour l’instant ?',
  'FocusQuitAlertPage.desc':
    'Une session de moins de {leastMinutes} minutes ne compte pas. Tu peux aussi faire une pause et reprendre dans un instant.',
  'FocusQuitAlertPage.desc.hasRewards':
    'Tu gardes les récompenses du temps déjà passé. Tu peux aussi faire une pause et reprendre dans un instant.',

  'FocusSuccessPage.title.reward': 'Récompenses',
  'FocusSuccessPage.desc.reward': 'Les tiens n’ont pas chômé pendant ta session',

  'FocusFastForwardPage.title': 'Avance rapide',
  'FocusFastForwardPage.topDesc': 'Laisse filer les jours dans ton village',
  'FocusFastForwardPage.label.idleTime': 'Jours en attente',
  'FocusFastForwardPage.label.noShowAgain': 'Ne plus afficher',
  'FocusFastForwardPage.btn.fastForward': 'Allons-y',
  'FocusFastForwardPage.label.current': 'Aujourd’hui',
  'FocusFastForwardPage.label.target': 'Ensuite',
  'FocusFastForwardPage.desc': 'Jours à passer',
  'FocusFastForwardPage.tip.jumpDays': 'Jours à passer : {0}',
  'FocusFastForwardPage.label.skipAnim': 'Sans l’animation',

  'FocusFastForwardResult.title': 'Le temps a passé',
  'FocusFastForwardResult.desc': 'Jours écoulés : {0}. Voici ce que les tiens ont produit :',

  'FocusSyncPage.desc': 'Lie ton compte Dunmoral, et le temps passé à te concentrer là-bas comptera ici aussi.',
  'FocusSyncPage.desc.connected': 'Compte lié. Ton temps de concentration dans Dunmoral compte ici aussi.',
  'FocusSyncPage.btn.connect': 'Lier',
  'FocusSyncPage.btn.disconnect': 'Délier',
};
