/** Words that many screens share: buttons, units, start-up, menu. */
export default {
  'Btn.save': 'Guardar',
  'Btn.turnOn': 'Activar',
  'Btn.cancel': 'Cancelar',
  'Btn.ok': 'OK',
  'Btn.select': 'Elegir',
  'Btn.confirm': 'Confirmar',
  'Btn.quit': 'Salir',
  'Btn.share': 'Compartir',
  'Btn.skip': 'Saltar',

  'Common.label.new': 'Nuevo',
  'Common.label.all': 'Todo',

  'CommonPage.default_title': 'Aviso',

  'Tip.copied': 'ID copiado',
  'Tip.copyByHand': 'El navegador no ha copiado nada. Copia el ID desde aquí:',

  'Unit.second': 'seg',
  'Unit.seconds': 'seg',
  'Unit.min': 'min',
  'Unit.mins': 'min',
  'Unit.hour': 'h',
  'Unit.hours': 'h',
  'Unit.day': 'día',
  'Unit.days': 'días',
  'Unit.sec.abbr': 'S',
  'Unit.min.abbr': 'M',
  'Unit.hour.abbr': 'H',
  'Unit.day.abbr': 'D',
  'Unit.sec.lower.abbr': 's',
  'Unit.min.lower.abbr': 'm',
  'Unit.hour.lower.abbr': 'h',
  'Unit.time': 'vez',
  'Unit.times': 'veces',
  'Unit.campaign.day': 'día',
  'Unit.campaign.days': 'días',

  'Quality.name.1': 'Blanco',
  'Quality.name.2': 'Verde',
  'Quality.name.3': 'Azul',
  'Quality.name.4': 'Morado',
  'Quality.name.5': 'Dorado',
  'Quality.name.6': 'Rojo',
  'Quality.filter.all': 'Todas las calidades',

  'ClaimRewardView.title': 'Recompensas',
  'ClaimRewardView.desc': 'Todo esto es para ti',

  'Function.tip.notOpen': 'Aún no está disponible. Vuelve más adelante',

  'FunctionNotOpen.tip': 'Esto todavía no está abierto. Paciencia',

  'Edit.tip.haveKeyWord': 'Hay alguna palabra inadecuada. Prueba con otras',

  'Exit.confirm.title': 'Salir',
  'Exit.confirm.desc': '¿Seguro que quieres salir del juego?',

  'ExitGame.check.title': '¿Salir de Quillmoor?',
  'ExitGame.check.desc': 'Tu gente seguirá adelante sin ti. ¡Hasta pronto!',
  'ExitGame.check.yes': 'Salir',
  'ExitGame.check.no': 'Quedarme',

  'HotUpdate.desc.retry': 'La actualización ha fallado. Inténtalo otra vez',
  'HotUpdate.desc.updating': 'Actualizando…',

  'OpeningPage.desc.1':
    'Cada minuto que te <color=#bbf778><outline color=#2c514f width=2>concentras</outline></color> es un minuto en que tu gente construye.',
  'OpeningPage.desc.2':
    'Deja el teléfono, y un pequeño campamento se convierte en una <color=#bbf778><outline color=#2c514f width=2>civilización</outline></color>.',
  'OpeningPage.desc.3': 'Te están esperando. ¿Empezamos?',

  'PrivacyPopup.title': 'Privacidad',
  'PrivacyPopup.desc':
    'Antes de empezar, necesitamos tu consentimiento sobre la privacidad. Lee con calma <on click="privacy"><u>las condiciones de uso y la política de privacidad</u></on>.',
  'PrivacyPopup.btn.confirm': 'Aceptar y continuar',
  'PrivacyPopup.btn.reject': 'No aceptar',

  'VideoAd.title': 'Un momento de calma',
  'VideoAd.tips.notReady': 'El vídeo aún no está listo. Inténtalo un poco más tarde.',

  'BottomMenu.name.main': 'Aldea',
  'BottomMenu.name.focus': 'Enfoque',
  'BottomMenu.name.cardPack': 'Cartas',
  'BottomMenu.name.bag': 'Almacén',
  'BottomMenu.name.record': 'Historial',
  'BottomMenu.name.locked': 'Bloqueado',
  'BottomMenu.name.book': 'Colección',
  'BottomMenu.name.fastForward': '',
  'BottomMenu.name.milestone': 'Cultura',
  'BottomMenu.name.shop': 'Tienda',
  'BottomMenu.name.sync': 'Sincronizar',
  'BottomMenu.name.trainingPlan': 'Reto',

  'AnnouncementPage.title': 'Novedades',

  'UploadLog.title': 'Enviar registro',
  'UploadLog.desc': '¿Algo no funciona? Envíanos el registro y le echaremos un vistazo.',
  'UploadLog.btnDesc': 'Enviar',

  'Log.sendSuccess.tip': 'Registro enviado, gracias',
  'Log.view.title': 'Registro',

  'SharePage.bottomGameName.desc': 'Quillmoor',
};
