/** What surrounds a focus session: strict mode, whitelist, reminders, permissions of the phone. */
export default {
  'FocusHardMode.mainTitle': 'Modo estricto',
  'FocusHardMode.desc.android':
    'El modo estricto te ayuda a dejar el teléfono en paz.\n\nSi sales de la app más de {awaySeconds} segundos, la sesión termina.\n\nA cambio, ganas recompensas extra.',
  'FocusHardMode.whitelist.desc': 'Las apps de tu lista permitida no cuentan.',
  'FocusHardMode.screen.desc':
    'En un navegador, la pantalla apagada cuenta como salir. La mantenemos encendida: solo no la bloquees.',
  'FocusHardMode.screen.dark.desc':
    'En un navegador, la pantalla apagada cuenta como salir, y aquí no podemos mantenerla encendida. Antes, ajusta tu dispositivo para que no se apague.',
  'FocusHardMode.desc.ios':
    'El modo estricto te ayuda a dejar el teléfono en paz.\n\nLas demás apps siguen cerradas mientras te concentras, menos las de tu lista permitida.\n\nA cambio, ganas recompensas extra.',
  'FocusHardMode.pomodoro.desc.android':
    'El modo estricto te ayuda a dejar el teléfono en paz.\n\nSi sales de la app más de {awaySeconds} segundos mientras te concentras, la sesión termina. En el descanso haces lo que quieras. Después, empieza la ronda siguiente en un máximo de {0} min.\n\nA cambio, ganas recompensas extra.',
  'FocusHardMode.pomodoro.desc.ios':
    'El modo estricto te ayuda a dejar el teléfono en paz.\n\nLas demás apps siguen cerradas mientras te concentras. En el descanso haces lo que quieras. Después, empieza la ronda siguiente en un máximo de {0} min.\n\nA cambio, ganas recompensas extra.',

  'WhiteListPage.mainView.title.android': 'Lista permitida',
  'WhiteListPage.mainView.title.ios': 'Descansos permitidos',
  'WhiteListPage.whiteListView.title': 'Apps permitidas',
  'WhiteListPage.whiteListUseTimes.desc': 'Usada hoy: {0} / {1}',
  'WhiteListPage.rulesRichText.desc.android':
    'Las apps de tu lista permitida siguen a mano en modo estricto: un mapa, un diccionario, una llamada.\n\nElígelas antes de empezar. La lista se puede usar {whitelistUses} veces al día.',
  'WhiteListPage.rulesRichText.desc.ios':
    'Con los descansos permitidos puedes salir de la app en modo estricto sin terminar la sesión.\n\nActívalos antes de empezar. Se pueden usar {whitelistUses} veces al día.',
  'WhiteListPage.rulesRichText.desc.ios16':
    'Las apps de tu lista permitida siguen a mano en modo estricto: un mapa, un diccionario, una llamada.\n\nElígelas antes de empezar. La lista se puede usar {whitelistUses} veces al día.',

  'WhiteListSmallView.alreadyOpen.ios.tip': 'En esta sesión hay descansos permitidos',

  'WhiteList.useTimesReachMax.tip': 'La lista permitida se ha agotado por hoy',

  'FocusWhiteListChoosePage.bottomTitle': 'Apps elegidas: {0} / {1}',

  'IosWhiteListPopup.title': 'Lista permitida',
  'IosWhiteListPopup.desc': 'Elige las apps que pueden seguir abiertas mientras te concentras.',
  'IosWhiteListPopup.addBtn.desc': 'Añadir apps',
  'IosWhiteListPopup.editBtn.desc': 'Editar apps',

  'iosScreenTime.selectApp.headerText': 'Elige las apps que pueden seguir abiertas',
  'iosScreenTime.selectApp.footerText': '',
  'iosScreenTime.notAuth.tip': 'Permite el acceso a Tiempo de uso para usar el modo estricto',

  'TrainNotifyView.bell.tip': 'Sube el volumen para oír el tono',
  'TrainNotifyView.save.fail.tips': 'No se pudo cambiar el aviso',

  'train.requestNotify.title': 'Avisos',
  'train.requestNotify.desc': '¿Te avisamos cuando acabe una sesión o un descanso?',
  'train.requestNotify.cancel': 'Ahora no',
  'train.requestNotify.sure': 'Permitir',
  'train.denyNotify.title': '¿Sin avisos?',
  'train.denyNotify.desc':
    'Sin ellos, puede que se te pase el final de un descanso. Puedes cambiarlo cuando quieras en los ajustes del teléfono.',
  'train.denyNotify.notShowAgain': 'No preguntar',
  'train.denyNotify.sure': 'Permitir',
  'train.requestSchedule.title': 'Avisos puntuales',
  'train.requestSchedule.desc': 'Permite las alarmas, por favor, para que el aviso llegue en el segundo justo.',
  'train.requestSchedule.cancel': 'Ahora no',
  'train.requestSchedule.sure': 'Ajustes',

  'FlipModePage.title': 'Dale la vuelta',
  'FlipModePage.desc':
    'Boca abajo está bien. Así el teléfono gasta menos batería que bloqueado, y notamos mejor que te concentras.',
  'FlipModePage.notShowAgain.desc': 'No volver a mostrar',
  'FlipModePage.confirmBtn.desc': 'Entendido',

  'OptimizeSettingPage.topTitle': 'Ajustes del teléfono',
  'OptimizeSettingPage.topTitle.questAuth': 'Permisos',
  'OptimizeSettingPage.queryAuth.desc': 'El modo estricto necesita estos permisos para funcionar bien.',
  'OptimizeSettingPage.whyFail.desc':
    'Algunos teléfonos cierran apps para ahorrar batería. Estos ajustes protegen tu sesión.',
  'OptimizeSettingPage.whyFail.desc.ios': 'Estos ajustes protegen tu sesión.',

  'OptimizeSetting.notification.title': 'Notificaciones',
  'OptimizeSetting.notification.desc': 'Te avisan cuando termina una sesión',
  'OptimizeSetting.flipMode.title': 'Boca abajo y a empezar',
  'OptimizeSetting.flipMode.desc': 'Empieza cuando el teléfono está boca abajo',
  'OptimizeSetting.iosWhiteListMode.title': 'Descansos permitidos',
  'OptimizeSetting.iosWhiteListMode.desc': 'Te dejan salir de la app un momento',
  'OptimizeSetting.moreSpace.title': 'Espacio libre',
  'OptimizeSetting.moreSpace.desc': 'Guarda algo de sitio en tu teléfono',
  'OptimizeSetting.rebootDevice.title': 'Reinicio',
  'OptimizeSetting.rebootDevice.desc': 'Reiniciar de vez en cuando ayuda',
  'OptimizeSetting.packageUsage.title': 'Acceso a datos de uso',
  'OptimizeSetting.packageUsage.desc': 'Enseña al modo estricto qué app está abierta',
  'OptimizeSetting.popupWindow.title': 'Ventana flotante',
  'OptimizeSetting.popupWindow.desc': 'Te llama cuando te vas',
  'OptimizeSetting.batteryOptimize.title': 'Ahorro de batería',
  'OptimizeSetting.batteryOptimize.desc': 'Desactívalo para Quillmoor',
  'OptimizeSetting.notificationUse.title': 'Acceso a notificaciones',
  'OptimizeSetting.notificationUse.desc': 'Muestra el tiempo que corre',
  'OptimizeSetting.recentTask.title': 'Apps recientes',
  'OptimizeSetting.recentTask.desc': 'Bloquea Quillmoor en la lista de apps recientes',
  'OptimizeSetting.allowInBackground.title': 'Segundo plano',
  'OptimizeSetting.allowInBackground.desc': 'Permite que Quillmoor funcione en segundo plano',
  'OptimizeSetting.cleanWhiteList.title': 'Apps de limpieza',
  'OptimizeSetting.cleanWhiteList.desc': 'Pide a tu app de limpieza que respete Quillmoor',
  'OptimizeSetting.savePowerWhiteList.title': 'Lista de ahorro de energía',
  'OptimizeSetting.savePowerWhiteList.desc': 'Añade Quillmoor a las apps permitidas',
  'OptimizeSetting.goBtn1.desc': 'Ajustar',
  'OptimizeSetting.goBtn2.desc': 'Ver',

  'Optimize.iosWhiteListMode.title': 'Descansos permitidos',
  'Optimize.iosWhiteListMode.desc':
    'Activa los descansos permitidos antes de una sesión si necesitas el teléfono para algo importante.',
  'Optimize.moreSpace.title': 'Espacio libre',
  'Optimize.moreSpace.desc': 'Un teléfono lleno cierra apps por su cuenta. Borra lo que ya no necesites.',
  'Optimize.rebootDevice.title': 'Reinicio',
  'Optimize.rebootDevice.desc': 'Apaga el teléfono y vuelve a encenderlo. Suele ayudar.',
  'Optimize.recentTask.title': 'Apps recientes',
  'Optimize.recentTask.desc':
    'Abre la lista de apps recientes, mantén pulsado Quillmoor y elige el candado. Así tu teléfono lo dejará abierto.',
  'Optimize.allowInBackground.title': 'Segundo plano',
  'Optimize.allowInBackground.desc':
    'Abre los ajustes de Quillmoor en tu teléfono y permite que funcione en segundo plano.',
  'Optimize.allowInBackground.btnDesc': 'Ajustes',
  'Optimize.cleanWhiteList.title': 'Apps de limpieza',
  'Optimize.cleanWhiteList.desc': 'Si usas una app de limpieza, añade Quillmoor a las apps que no debe cerrar.',
  'Optimize.savePowerWhiteList.title': 'Ahorro de energía',
  'Optimize.savePowerWhiteList.desc':
    'Abre los ajustes de batería y añade Quillmoor a las apps que siempre pueden funcionar.',
};
