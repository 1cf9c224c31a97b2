/** Words that many screens share: buttons, units, start-up, menu. */
export default {
  'Btn.save': 'Salva',
  'Btn.turnOn': 'Attiva',
  'Btn.cancel': 'Annulla',
  'Btn.ok': 'OK',
  'Btn.select': 'Scegli',
  'Btn.confirm': 'Conferma',
  'Btn.quit': 'Esci',
  'Btn.share': 'Condividi',
  'Btn.skip': 'Salta',

  'Common.label.new': 'Nuovo',
  'Common.label.all': 'Tutto',

  'CommonPage.default_title': 'Avviso',

  'Tip.copied': 'ID copiato',
  'Tip.copyByHand': 'Il browser non ha copiato nulla. Copia l’ID da qui:',

  'Unit.second': 'sec',
  'Unit.seconds': 'sec',
  'Unit.min': 'min',
  'Unit.mins': 'min',
  'Unit.hour': 'h',
  'Unit.hours': 'h',
  'Unit.day': 'giorno',
  'Unit.days': 'giorni',
  'Unit.sec.abbr': 'S',
  'Unit.min.abbr': 'M',
  'Unit.hour.abbr': 'H',
  'Unit.day.abbr': 'G',
  'Unit.sec.lower.abbr': 's',
  'Unit.min.lower.abbr': 'm',
  'Unit.hour.lower.abbr': 'h',
  'Unit.time': 'volta',
  'Unit.times': 'volte',
  'Unit.campaign.day': 'giorno',
  'Unit.campaign.days': 'giorni',

  'Quality.name.1': 'Bianco',
  'Quality.name.2': 'Verde',
  'Quality.name.3': 'Blu',
  'Quality.name.4': 'Viola',
  'Quality.name.5': 'Oro',
  'Quality.name.6': 'Rosso',
  'Quality.filter.all': 'Tutte le qualità',

  'ClaimRewardView.title': 'Ricompense',
  'ClaimRewardView.desc': 'Ecco cosa ricevi',

  'Function.tip.notOpen': 'È ancora chiuso. Ripassa più avanti',

  'FunctionNotOpen.tip': 'Qui non è ancora aperto. Un po’ di pazienza',

  'Edit.tip.haveKeyWord': 'C’è una parola che non va bene. Prova a scriverlo in un altro modo',

  'Exit.confirm.title': 'Esci',
  'Exit.confirm.desc': 'Vuoi davvero uscire dal gioco?',

  'ExitGame.check.title': 'Lasciare Quillmoor?',
  'ExitGame.check.desc': 'La tua gente andrà avanti anche senza di te. A presto!',
  'ExitGame.check.yes': 'Esci',
  'ExitGame.check.no': 'Resta',

  'HotUpdate.desc.retry': 'L’aggiornamento non è riuscito. Riprova',
  'HotUpdate.desc.updating': 'Aggiornamento…',

  'OpeningPage.desc.1':
    'Ogni minuto in cui <color=#bbf778><outline color=#2c514f width=2>ti concentri</outline></color> è un minuto in cui la tua gente costruisce.',
  'OpeningPage.desc.2':
    'Posa il telefono, e un piccolo accampamento diventa una <color=#bbf778><outline color=#2c514f width=2>civiltà</outline></color>.',
  'OpeningPage.desc.3': 'Ti stanno già aspettando. Cominciamo?',

  'PrivacyPopup.title': 'Privacy',
  'PrivacyPopup.desc':
    'Prima di cominciare ci serve il tuo consenso sulla privacy. Leggi con calma <on click="privacy"><u>i termini d’uso e l’informativa sulla privacy</u></on>.',
  'PrivacyPopup.btn.confirm': 'Accetta e continua',
  'PrivacyPopup.btn.reject': 'Non accetto',

  'VideoAd.title': 'Un momento di calma',
  'VideoAd.tips.notReady': 'Il video non è ancora pronto. Riprova tra un po’.',

  'BottomMenu.name.main': 'Villaggio',
  'BottomMenu.name.focus': 'Focus',
  'BottomMenu.name.cardPack': 'Carte',
  'BottomMenu.name.bag': 'Magazzino',
  'BottomMenu.name.record': 'Diario',
  'BottomMenu.name.locked': 'Bloccato',
  'BottomMenu.name.book': 'Collezione',
  'BottomMenu.name.fastForward': '',
  'BottomMenu.name.milestone': 'Cultura',
  'BottomMenu.name.shop': 'Negozio',
  'BottomMenu.name.sync': 'Sincro',
  'BottomMenu.name.trainingPlan': 'Sfida',

  'AnnouncementPage.title': 'Novità',

  'UploadLog.title': 'Invia registro',
  'UploadLog.desc': 'Qualcosa non va? Mandaci il registro e diamo un’occhiata.',
  'UploadLog.btnDesc': 'Invia',

  'Log.sendSuccess.tip': 'Registro inviato, grazie',
  'Log.view.title': 'Registro',

  'SharePage.bottomGameName.desc': 'Quillmoor',
};
