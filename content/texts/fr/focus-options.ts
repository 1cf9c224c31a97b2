/** What surrounds a focus session: strict mode, whitelist, reminders, permissions of the phone. */
export default {
  'FocusHardMode.mainTitle': 'Mode strict',
  'FocusHardMode.desc.android':
    'Le mode strict t’aide à laisser ton téléphone tranquille.\n\nSi tu quittes l’appli plus de {awaySeconds} secondes, la session s’arrête.\n\nEn échange, tu gagnes des récompenses en plus.',
  'FocusHardMode.whitelist.desc': 'Les applis de ta liste blanche sont permises.',
  'FocusHardMode.screen.desc':
    'Dans un navigateur, un écran éteint compte comme une absence. Nous le gardons allumé : ne le verrouille pas.',
  'FocusHardMode.screen.dark.desc':
    'Dans un navigateur, un écran éteint compte comme une absence, et ici nous ne pouvons pas le garder allumé. Règle d’abord ton appareil pour qu’il le reste.',
  'FocusHardMode.desc.ios':
    'Le mode strict t’aide à laisser ton téléphone tranquille.\n\nLes autres applis restent fermées pendant ta session, sauf celles de ta liste blanche.\n\nEn échange, tu gagnes des récompenses en plus.',
  'FocusHardMode.pomodoro.desc.android':
    'Le mode strict t’aide à laisser ton téléphone tranquille.\n\nSi tu quittes l’appli plus de {awaySeconds} secondes pendant un tour, la session s’arrête. Pendant la pause, tu fais ce que tu veux. Lance ensuite le tour suivant dans les {0} min.\n\nEn échange, tu gagnes des récompenses en plus.',
  'FocusHardMode.pomodoro.desc.ios':
    'Le mode strict t’aide à laisser ton téléphone tranquille.\n\nLes autres applis restent fermées pendant un tour. Pendant la pause, tu fais ce que tu veux. Lance ensuite le tour suivant dans les {0} min.\n\nEn échange, tu gagnes des récompenses en plus.',

  'WhiteListPage.mainView.title.android': 'Liste blanche',
  'WhiteListPage.mainView.title.ios': 'Pauses permises',
  'WhiteListPage.whiteListView.title': 'Applis permises',
  'WhiteListPage.whiteListUseTimes.desc': 'Utilisée aujourd’hui : {0} / {1}',
  'WhiteListPage.rulesRichText.desc.android':
    'Les applis de ta liste blanche restent accessibles en mode strict : un plan, un dictionnaire, un appel.\n\nChoisis-les avant de commencer. La liste blanche sert {whitelistUses} fois par jour.',
  'WhiteListPage.rulesRichText.desc.ios':
    'Avec les pauses permises, tu peux quitter l’appli en mode strict sans mettre fin à la session.\n\nActive-les avant de commencer. Elles servent {whitelistUses} fois par jour.',
  'WhiteListPage.rulesRichText.desc.ios16':
    'Les applis de ta liste blanche restent accessibles en mode strict : un plan, un dictionnaire, un appel.\n\nChoisis-les avant de commencer. La liste blanche sert {whitelistUses} fois par jour.',

  'WhiteListSmallView.alreadyOpen.ios.tip': 'Les pauses sont permises pour cette session',

  'WhiteList.useTimesReachMax.tip': 'La liste blanche est épuisée pour aujourd’hui',

  'FocusWhiteListChoosePage.bottomTitle': 'Applis choisies : {0} / {1}',

  'IosWhiteListPopup.title': 'Liste blanche',
  'IosWhiteListPopup.desc': 'Choisis les applis qui peuvent rester ouvertes pendant ta session.',
  'IosWhiteListPopup.addBtn.desc': 'Ajouter',
  'IosWhiteListPopup.editBtn.desc': 'Modifier',

  'iosScreenTime.selectApp.headerText': 'Choisis les applis qui peuvent rester ouvertes',
  'iosScreenTime.selectApp.footerText': '',
  'iosScreenTime.notAuth.tip': 'Autorise l’accès au temps d’écran pour utiliser le mode strict',

  'TrainNotifyView.bell.tip': 'Monte le volume pour entendre la sonnerie',
  'TrainNotifyView.save.fail.tips': 'Le rappel n’a pas pu être modifié',

  'train.requestNotify.title': 'Rappels',
  'train.requestNotify.desc': 'On peut te prévenir quand une session ou une pause se termine ?',
  'train.requestNotify.cancel': 'Plus tard',
  'train.requestNotify.sure': 'Autoriser',
  'train.denyNotify.title': 'Pas de rappels ?',
  'train.denyNotify.desc':
    'Sans eux, tu risques de rater la fin d’une pause. Tu peux changer d’avis à tout moment dans les réglages de ton téléphone.',
  'train.denyNotify.notShowAgain': 'Ne plus demander',
  'train.denyNotify.sure': 'Autoriser',
  'train.requestSchedule.title': 'Des rappels à l’heure',
  'train.requestSchedule.desc': 'Autorise les alarmes pour que les rappels arrivent à la seconde près.',
  'train.requestSchedule.cancel': 'Plus tard',
  'train.requestSchedule.sure': 'Réglages',

  'FlipModePage.title': 'Retourne le téléphone',
  'FlipModePage.desc':
    'Face contre la table, c’est parfait. Ton téléphone consomme moins que verrouillé, et nous voyons mieux que tu te concentres.',
  'FlipModePage.notShowAgain.desc': 'Ne plus afficher',
  'FlipModePage.confirmBtn.desc': 'Compris',

  'OptimizeSettingPage.topTitle': 'Réglages du téléphone',
  'OptimizeSettingPage.topTitle.questAuth': 'Autorisations',
  'OptimizeSettingPage.queryAuth.desc': 'Le mode strict a besoin de ces autorisations pour bien marcher.',
  'OptimizeSettingPage.whyFail.desc':
    'Certains téléphones ferment les applis pour économiser la batterie. Ces réglages protègent ta session.',
  'OptimizeSettingPage.whyFail.desc.ios': 'Ces réglages protègent ta session.',

  'OptimizeSetting.notification.title': 'Notifications',
  'OptimizeSetting.notification.desc': 'Te prévient quand une session se termine',
  'OptimizeSetting.flipMode.title': 'Retourner pour commencer',
  'OptimizeSetting.flipMode.desc': 'La session commence quand l’écran est face à la table',
  'OptimizeSetting.iosWhiteListMode.title': 'Pauses permises',
  'OptimizeSetting.iosWhiteListMode.desc': 'Te laisse quitter l’appli un instant',
  'OptimizeSetting.moreSpace.title': 'Espace libre',
  'OptimizeSetting.moreSpace.desc': 'Garde un peu de place sur ton téléphone',
  'OptimizeSetting.rebootDevice.title': 'Redémarrage',
  'OptimizeSetting.rebootDevice.desc': 'Redémarrer de temps en temps fait du bien',
  'OptimizeSetting.packageUsage.title': 'Accès aux données d’utilisation',
  'OptimizeSetting.packageUsage.desc': 'Montre au mode strict quelle appli est ouverte',
  'OptimizeSetting.popupWindow.title': 'Fenêtre flottante',
  'OptimizeSetting.popupWindow.desc': 'Te rappelle quand tu pars',
  'OptimizeSetting.batteryOptimize.title': 'Économie de batterie',
  'OptimizeSetting.batteryOptimize.desc': 'Désactive-la pour Quillmoor',
  'OptimizeSetting.notificationUse.title': 'Accès aux notifications',
  'OptimizeSetting.notificationUse.desc': 'Affiche le temps qui passe',
  'OptimizeSetting.recentTask.title': 'Applis récentes',
  'OptimizeSetting.recentTask.desc': 'Verrouille Quillmoor dans la liste des applis récentes',
  'OptimizeSetting.allowInBackground.title': 'Arrière-plan',
  'OptimizeSetting.allowInBackground.desc': 'Autorise Quillmoor à tourner en arrière-plan',
  'OptimizeSetting.cleanWhiteList.title': 'Applis de nettoyage',
  'OptimizeSetting.cleanWhiteList.desc': 'Demande à ton appli de nettoyage d’épargner Quillmoor',
  'OptimizeSetting.savePowerWhiteList.title': 'Liste d’économie d’énergie',
  'OptimizeSetting.savePowerWhiteList.desc': 'Ajoute Quillmoor aux applis autorisées',
  'OptimizeSetting.goBtn1.desc': 'Régler',
  'OptimizeSetting.goBtn2.desc': 'Voir',

  'Optimize.iosWhiteListMode.title': 'Pauses permises',
  'Optimize.iosWhiteListMode.desc':
    'Active les pauses permises avant une session si tu as besoin du téléphone pour quelque chose d’important.',
  'Optimize.moreSpace.title': 'Espace libre',
  'Optimize.moreSpace.desc': 'Un téléphone plein ferme les applis tout seul. Supprime ce qui ne te sert plus.',
  'Optimize.rebootDevice.title': 'Redémarrage',
  'Optimize.rebootDevice.desc': 'Éteins ton téléphone et rallume-le. Souvent, ça aide.',
  'Optimize.recentTask.title': 'Applis récentes',
  'Optimize.recentTask.desc':
    'Ouvre la liste des applis récentes, appuie longtemps sur Quillmoor et choisis le cadenas. Ton téléphone la laissera ouverte.',
  'Optimize.allowInBackground.title': 'Arrière-plan',
  'Optimize.allowInBackground.desc':
    'Ouvre les réglages de Quillmoor sur ton téléphone et autorise-le à tourner en arrière-plan.',
  'Optimize.allowInBackground.btnDesc': 'Réglages',
  'Optimize.cleanWhiteList.title': 'Applis de nettoyage',
  'Optimize.cleanWhiteList.desc':
    'Si tu utilises une appli de nettoyage, ajoute Quillmoor à celles qu’elle ne doit pas fermer.',
  'Optimize.savePowerWhiteList.title': 'Économie d’énergie',
  'Optimize.savePowerWhiteList.desc':
    'Ouvre les réglages de la batterie et ajoute Quillmoor aux applis qui peuvent toujours tourner.',
};
