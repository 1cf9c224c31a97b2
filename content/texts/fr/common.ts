/** Words that many screens share: buttons, units, start-up, menu. */
export default {
  'Btn.save': 'Enregistrer',
  'Btn.turnOn': 'Activer',
  'Btn.cancel': 'Annuler',
  'Btn.ok': 'OK',
  'Btn.select': 'Choisir',
  'Btn.confirm': 'Confirmer',
  'Btn.quit': 'Quitter',
  'Btn.share': 'Partager',
  'Btn.skip': 'Passer',

  'Common.label.new': 'Nouveau',
  'Common.label.all': 'Tout',

  'CommonPage.default_title': 'À savoir',

  'Tip.copied': 'ID copié',
  'Tip.copyByHand': 'Ton navigateur n’a rien copié. Copie l’ID d’ici :',

  'Unit.second': 'sec',
  'Unit.seconds': 'sec',
  'Unit.min': 'min',
  'Unit.mins': 'min',
  'Unit.hour': 'h',
  'Unit.hours': 'h',
  'Unit.day': 'jour',
  'Unit.days': 'jours',
  'Unit.sec.abbr': 'S',
  'Unit.min.abbr': 'M',
  'Unit.hour.abbr': 'H',
  'Unit.day.abbr': 'J',
  'Unit.sec.lower.abbr': 's',
  'Unit.min.lower.abbr': 'm',
  'Unit.hour.lower.abbr': 'h',
  'Unit.time': 'fois',
  'Unit.times': 'fois',
  'Unit.campaign.day': 'jour',
  'Unit.campaign.days': 'jours',

  'Quality.name.1': 'Blanc',
  'Quality.name.2': 'Vert',
  'Quality.name.3': 'Bleu',
  'Quality.name.4': 'Violet',
  'Quality.name.5': 'Or',
  'Quality.name.6': 'Rouge',
  'Quality.filter.all': 'Toutes les qualités',

  'ClaimRewardView.title': 'Récompenses',
  'ClaimRewardView.desc': 'Voilà ce que tu reçois',

  'Function.tip.notOpen': 'Encore verrouillé. Repasse un peu plus tard',

  'FunctionNotOpen.tip': 'Ce n’est pas encore ouvert. Patience !',

  'Edit.tip.haveKeyWord': 'Un mot ne convient pas. Essaie autrement',

  'Exit.confirm.title': 'Quitter',
  'Exit.confirm.desc': 'Veux-tu vraiment quitter le jeu ?',

  'ExitGame.check.title': 'Quitter Quillmoor ?',
  'ExitGame.check.desc': 'Les tiens continueront sans toi. À bientôt !',
  'ExitGame.check.yes': 'Quitter',
  'ExitGame.check.no': 'Rester',

  'HotUpdate.desc.retry': 'La mise à jour a échoué. Réessaie, s’il te plaît',
  'HotUpdate.desc.updating': 'Mise à jour…',

  'OpeningPage.desc.1':
    'Chaque minute où tu te <color=#bbf778><outline color=#2c514f width=2>concentres</outline></color> est une minute où les tiens bâtissent.',
  'OpeningPage.desc.2':
    'Pose le téléphone, et un petit campement devient une <color=#bbf778><outline color=#2c514f width=2>civilisation</outline></color>.',
  'OpeningPage.desc.3': 'Ils t’attendent déjà. On commence ?',

  'PrivacyPopup.title': 'Confidentialité',
  'PrivacyPopup.desc':
    'Avant de commencer, il nous faut ton accord sur la confidentialité. Prends le temps de lire <on click="privacy"><u>les conditions d’utilisation et la politique de confidentialité</u></on>.',
  'PrivacyPopup.btn.confirm': 'Accepter et continuer',
  'PrivacyPopup.btn.reject': 'Refuser',

  'VideoAd.title': 'Un instant de calme',
  'VideoAd.tips.notReady': 'La vidéo n’est pas encore prête. Réessaie un peu plus tard.',

  'BottomMenu.name.main': 'Village',
  'BottomMenu.name.focus': 'Session',
  'BottomMenu.name.cardPack': 'Cartes',
  'BottomMenu.name.bag': 'Entrepôt',
  'BottomMenu.name.record': 'Bilan',
  'BottomMenu.name.locked': 'Verrouillé',
  'BottomMenu.name.book': 'Collection',
  'BottomMenu.name.fastForward': '',
  'BottomMenu.name.milestone': 'Culture',
  'BottomMenu.name.shop': 'Boutique',
  'BottomMenu.name.sync': 'Synchro',
  'BottomMenu.name.trainingPlan': 'Défi',

  'AnnouncementPage.title': 'Nouvelles',

  'UploadLog.title': 'Envoyer le journal',
  'UploadLog.desc': 'Quelque chose coince ? Envoie-nous le journal et nous regarderons.',
  'UploadLog.btnDesc': 'Envoyer',

  'Log.sendSuccess.tip': 'Journal envoyé, merci',
  'Log.view.title': 'Journal',

  'SharePage.bottomGameName.desc': 'Quillmoor',
};
