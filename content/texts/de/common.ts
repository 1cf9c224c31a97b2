/** Words that many screens share: buttons, units, start-up, menu. */
export default {
  'Btn.save': 'Speichern',
  'Btn.turnOn': 'Einschalten',
  'Btn.cancel': 'Abbrechen',
  'Btn.ok': 'OK',
  'Btn.select': 'Auswählen',
  'Btn.confirm': 'Bestätigen',
  'Btn.quit': 'Beenden',
  'Btn.share': 'Teilen',
  'Btn.skip': 'Überspringen',

  'Common.label.new': 'Neu',
  'Common.label.all': 'Alle',

  'CommonPage.default_title': 'Hinweis',

  'Tip.copied': 'ID kopiert',
  'Tip.copyByHand': 'Dein Browser hat nichts kopiert. Kopiere die ID von hier:',

  'Unit.second': 'Sek.',
  'Unit.seconds': 'Sek.',
  'Unit.min': 'Min.',
  'Unit.mins': 'Min.',
  'Unit.hour': 'Std.',
  'Unit.hours': 'Std.',
  'Unit.day': 'Tag',
  'Unit.days': 'Tage',
  'Unit.sec.abbr': 'S',
  'Unit.min.abbr': 'M',
  'Unit.hour.abbr': 'H',
  'Unit.day.abbr': 'T',
  'Unit.sec.lower.abbr': 's',
  'Unit.min.lower.abbr': 'm',
  'Unit.hour.lower.abbr': 'h',
  'Unit.time': 'Mal',
  'Unit.times': 'Mal',
  'Unit.campaign.day': 'Tag',
  'Unit.campaign.days': 'Tage',

  'Quality.name.1': 'Weiß',
  'Quality.name.2': 'Grün',
  'Quality.name.3': 'Blau',
  'Quality.name.4': 'Lila',
  'Quality.name.5': 'Gold',
  'Quality.name.6': 'Rot',
  'Quality.filter.all': 'Alle Qualitäten',

  'ClaimRewardView.title': 'Belohnungen',
  'ClaimRewardView.desc': 'Das ist jetzt deins',

  'Function.tip.notOpen': 'Noch gesperrt. Schau später wieder vorbei',

  'FunctionNotOpen.tip': 'Das gibt es noch nicht. Bald!',

  'Edit.tip.haveKeyWord': 'Da ist ein unpassendes Wort dabei. Bitte schreib es anders',

  'Exit.confirm.title': 'Beenden',
  'Exit.confirm.desc': 'Möchtest du das Spiel wirklich beenden?',

  'ExitGame.check.title': 'Quillmoor verlassen?',
  'ExitGame.check.desc': 'Deine Leute machen ohne dich weiter. Bis bald!',
  'ExitGame.check.yes': 'Verlassen',
  'ExitGame.check.no': 'Bleiben',

  'HotUpdate.desc.retry': 'Das Update hat nicht geklappt. Bitte versuch es noch einmal',
  'HotUpdate.desc.updating': 'Wird aktualisiert …',

  'OpeningPage.desc.1':
    'In jeder Minute, in der du dich <color=#bbf778><outline color=#2c514f width=2>konzentrierst</outline></color>, bauen deine Leute weiter.',
  'OpeningPage.desc.2':
    'Leg das Handy weg, und aus einem kleinen Lager wird eine <color=#bbf778><outline color=#2c514f width=2>Zivilisation</outline></color>.',
  'OpeningPage.desc.3': 'Sie warten schon auf dich. Wollen wir anfangen?',

  'PrivacyPopup.title': 'Datenschutz',
  'PrivacyPopup.desc':
    'Bevor du loslegst, brauchen wir dein Einverständnis zum Datenschutz. Bitte lies dir <on click="privacy"><u>die Nutzungsbedingungen und die Datenschutzerklärung</u></on> in Ruhe durch.',
  'PrivacyPopup.btn.confirm': 'Zustimmen und weiter',
  'PrivacyPopup.btn.reject': 'Ablehnen',

  'VideoAd.title': 'Kurz mal durchatmen',
  'VideoAd.tips.notReady': 'Das Video ist noch nicht bereit. Bitte versuch es später noch einmal.',

  'BottomMenu.name.main': 'Dorf',
  'BottomMenu.name.focus': 'Fokus',
  'BottomMenu.name.cardPack': 'Karten',
  'BottomMenu.name.bag': 'Lager',
  'BottomMenu.name.record': 'Verlauf',
  'BottomMenu.name.locked': 'Gesperrt',
  'BottomMenu.name.book': 'Sammlung',
  'BottomMenu.name.fastForward': '',
  'BottomMenu.name.milestone': 'Kultur',
  'BottomMenu.name.shop': 'Shop',
  'BottomMenu.name.sync': 'Sync',
  'BottomMenu.name.trainingPlan': 'Challenge',

  'AnnouncementPage.title': 'Neuigkeiten',

  'UploadLog.title': 'Protokoll senden',
  'UploadLog.desc': 'Etwas klemmt? Schick uns das Protokoll, und wir sehen nach.',
  'UploadLog.btnDesc': 'Senden',

  'Log.sendSuccess.tip': 'Protokoll gesendet, danke schön',
  'Log.view.title': 'Protokoll',

  'SharePage.bottomGameName.desc': 'Quillmoor',
};
