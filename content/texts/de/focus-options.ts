/** What surrounds a focus session: strict mode, whitelist, reminders, permissions of the phone. */
export default {
  'FocusHardMode.mainTitle': 'Strenger Modus',
  'FocusHardMode.desc.android':
    'Der strenge Modus hilft dir, das Handy liegen zu lassen.\n\nVerlässt du die App länger als {awaySeconds} Sekunden, endet die Fokuszeit.\n\nDafür bekommst du Extrabelohnungen.',
  'FocusHardMode.whitelist.desc': 'Apps auf deiner Freigabeliste sind erlaubt.',
  'FocusHardMode.screen.desc':
    'Im Browser zählt ein dunkler Bildschirm als Verlassen. Wir lassen ihn für dich an, sperr ihn nur nicht.',
  'FocusHardMode.screen.dark.desc':
    'Im Browser zählt ein dunkler Bildschirm als Verlassen, und hier können wir ihn nicht anlassen. Stell dein Gerät vorher so ein, dass er an bleibt.',
  'FocusHardMode.desc.ios':
    'Der strenge Modus hilft dir, das Handy liegen zu lassen.\n\nAndere Apps bleiben zu, solange du dich fokussierst. Apps auf deiner Freigabeliste sind erlaubt.\n\nDafür bekommst du Extrabelohnungen.',
  'FocusHardMode.pomodoro.desc.android':
    'Der strenge Modus hilft dir, das Handy liegen zu lassen.\n\nVerlässt du die App beim Fokussieren länger als {awaySeconds} Sekunden, endet die Fokuszeit. In der Pause hast du frei. Starte die nächste Runde danach innerhalb von {0} Min.\n\nDafür bekommst du Extrabelohnungen.',
  'FocusHardMode.pomodoro.desc.ios':
    'Der strenge Modus hilft dir, das Handy liegen zu lassen.\n\nAndere Apps bleiben zu, solange du dich fokussierst. In der Pause hast du frei. Starte die nächste Runde danach innerhalb von {0} Min.\n\nDafür bekommst du Extrabelohnungen.',

  'WhiteListPage.mainView.title.android': 'Freigabeliste',
  'WhiteListPage.mainView.title.ios': 'Erlaubte Pausen',
  'WhiteListPage.whiteListView.title': 'Erlaubte Apps',
  'WhiteListPage.whiteListUseTimes.desc': 'Heute genutzt: {0} / {1}',
  'WhiteListPage.rulesRichText.desc.android':
    'Apps auf deiner Freigabeliste bleiben auch im strengen Modus offen: eine Karte, ein Wörterbuch, ein Anruf.\n\nWähle sie vor dem Start aus. Die Freigabeliste gibt es {whitelistUses} Mal am Tag.',
  'WhiteListPage.rulesRichText.desc.ios':
    'Mit erlaubten Pausen darfst du die App auch im strengen Modus verlassen, ohne dass die Fokuszeit endet.\n\nSchalte sie vor dem Start ein. Es gibt sie {whitelistUses} Mal am Tag.',
  'WhiteListPage.rulesRichText.desc.ios16':
    'Apps auf deiner Freigabeliste bleiben auch im strengen Modus offen: eine Karte, ein Wörterbuch, ein Anruf.\n\nWähle sie vor dem Start aus. Die Freigabeliste gibt es {whitelistUses} Mal am Tag.',

  'WhiteListSmallView.alreadyOpen.ios.tip': 'In dieser Fokuszeit sind Pausen erlaubt',

  'WhiteList.useTimesReachMax.tip': 'Die Freigabeliste ist für heute aufgebraucht',

  'FocusWhiteListChoosePage.bottomTitle': 'Ausgewählte Apps: {0} / {1}',

  'IosWhiteListPopup.title': 'Freigabeliste',
  'IosWhiteListPopup.desc': 'Wähle die Apps, die beim Fokussieren offen bleiben dürfen.',
  'IosWhiteListPopup.addBtn.desc': 'Apps wählen',
  'IosWhiteListPopup.editBtn.desc': 'Apps ändern',

  'iosScreenTime.selectApp.headerText': 'Wähle die Apps, die offen bleiben dürfen',
  'iosScreenTime.selectApp.footerText': '',
  'iosScreenTime.notAuth.tip': 'Der strenge Modus braucht Zugriff auf die Bildschirmzeit',

  'TrainNotifyView.bell.tip': 'Stell den Ton lauter, damit du den Klingelton hörst',
  'TrainNotifyView.save.fail.tips': 'Die Erinnerung ließ sich nicht ändern',

  'train.requestNotify.title': 'Erinnerungen',
  'train.requestNotify.desc': 'Dürfen wir dir Bescheid sagen, wenn eine Fokuszeit oder Pause um ist?',
  'train.requestNotify.cancel': 'Jetzt nicht',
  'train.requestNotify.sure': 'Erlauben',
  'train.denyNotify.title': 'Keine Erinnerungen?',
  'train.denyNotify.desc':
    'Dann verpasst du vielleicht das Ende einer Pause. In den Einstellungen deines Handys kannst du das jederzeit ändern.',
  'train.denyNotify.notShowAgain': 'Nicht fragen',
  'train.denyNotify.sure': 'Erlauben',
  'train.requestSchedule.title': 'Auf die Sekunde genau',
  'train.requestSchedule.desc': 'Bitte erlaube Wecker, damit Erinnerungen pünktlich kommen.',
  'train.requestSchedule.cancel': 'Jetzt nicht',
  'train.requestSchedule.sure': 'Einstellungen',

  'FlipModePage.title': 'Handy umdrehen',
  'FlipModePage.desc':
    'Mit dem Bildschirm nach unten ist es gut. So braucht dein Handy weniger Akku als gesperrt, und wir erkennen sicherer, dass du dich fokussierst.',
  'FlipModePage.notShowAgain.desc': 'Nicht mehr zeigen',
  'FlipModePage.confirmBtn.desc': 'Alles klar',

  'OptimizeSettingPage.topTitle': 'Handyeinstellungen',
  'OptimizeSettingPage.topTitle.questAuth': 'Berechtigungen',
  'OptimizeSettingPage.queryAuth.desc': 'Damit der strenge Modus gut läuft, braucht er diese Berechtigungen.',
  'OptimizeSettingPage.whyFail.desc':
    'Manche Handys schließen Apps, um Strom zu sparen. Diese Einstellungen schützen deine Fokuszeit.',
  'OptimizeSettingPage.whyFail.desc.ios': 'Diese Einstellungen schützen deine Fokuszeit.',

  'OptimizeSetting.notification.title': 'Benachrichtigungen',
  'OptimizeSetting.notification.desc': 'Sagt dir, wann eine Fokuszeit zu Ende ist',
  'OptimizeSetting.flipMode.title': 'Umdrehen und los',
  'OptimizeSetting.flipMode.desc': 'Startet, wenn der Bildschirm nach unten zeigt',
  'OptimizeSetting.iosWhiteListMode.title': 'Erlaubte Pausen',
  'OptimizeSetting.iosWhiteListMode.desc': 'Damit du die App kurz verlassen kannst',
  'OptimizeSetting.moreSpace.title': 'Freier Speicher',
  'OptimizeSetting.moreSpace.desc': 'Lass auf deinem Handy etwas Platz',
  'OptimizeSetting.rebootDevice.title': 'Neustart',
  'OptimizeSetting.rebootDevice.desc': 'Ab und zu ein Neustart tut gut',
  'OptimizeSetting.packageUsage.title': 'Nutzungszugriff',
  'OptimizeSetting.packageUsage.desc': 'Zeigt dem strengen Modus, welche App offen ist',
  'OptimizeSetting.popupWindow.title': 'Schwebendes Fenster',
  'OptimizeSetting.popupWindow.desc': 'Ruft dich zurück, wenn du gehst',
  'OptimizeSetting.batteryOptimize.title': 'Akku sparen',
  'OptimizeSetting.batteryOptimize.desc': 'Schalte es für Quillmoor aus',
  'OptimizeSetting.notificationUse.title': 'Benachrichtigungszugriff',
  'OptimizeSetting.notificationUse.desc': 'Zeigt die laufende Zeit',
  'OptimizeSetting.recentTask.title': 'Letzte Apps',
  'OptimizeSetting.recentTask.desc': 'Sperre Quillmoor in der Liste der letzten Apps',
  'OptimizeSetting.allowInBackground.title': 'Im Hintergrund',
  'OptimizeSetting.allowInBackground.desc': 'Lass Quillmoor im Hintergrund laufen',
  'OptimizeSetting.cleanWhiteList.title': 'Aufräum-Apps',
  'OptimizeSetting.cleanWhiteList.desc': 'Sag deiner Aufräum-App, sie soll Quillmoor verschonen',
  'OptimizeSetting.savePowerWhiteList.title': 'Stromsparliste',
  'OptimizeSetting.savePowerWhiteList.desc': 'Füge Quillmoor den erlaubten Apps hinzu',
  'OptimizeSetting.goBtn1.desc': 'Einstellen',
  'OptimizeSetting.goBtn2.desc': 'Ansehen',

  'Optimize.iosWhiteListMode.title': 'Erlaubte Pausen',
  'Optimize.iosWhiteListMode.desc':
    'Schalte vor dem Start erlaubte Pausen ein, wenn du dein Handy für etwas Wichtiges brauchst.',
  'Optimize.moreSpace.title': 'Freier Speicher',
  'Optimize.moreSpace.desc': 'Ein volles Handy schließt Apps von selbst. Lösche, was du nicht mehr brauchst.',
  'Optimize.rebootDevice.title': 'Neustart',
  'Optimize.rebootDevice.desc': 'Schalte dein Handy aus und wieder ein. Das hilft oft.',
  'Optimize.recentTask.title': 'Letzte Apps',
  'Optimize.recentTask.desc':
    'Öffne die Liste der letzten Apps, halte Quillmoor gedrückt und wähle das Schloss. Dann bleibt es offen.',
  'Optimize.allowInBackground.title': 'Im Hintergrund',
  'Optimize.allowInBackground.desc':
    'Öffne auf deinem Handy die Einstellungen von Quillmoor und erlaube, dass es im Hintergrund läuft.',
  'Optimize.allowInBackground.btnDesc': 'Einstellungen',
  'Optimize.cleanWhiteList.title': 'Aufräum-Apps',
  'Optimize.cleanWhiteList.desc':
    'Wenn du eine Aufräum-App nutzt, trag Quillmoor bei den Apps ein, die sie nicht schließen darf.',
  'Optimize.savePowerWhiteList.title': 'Strom sparen',
  'Optimize.savePowerWhiteList.desc':
    'Öffne die Akku-Einstellungen und trag Quillmoor bei den Apps ein, die immer laufen dürfen.',
};
