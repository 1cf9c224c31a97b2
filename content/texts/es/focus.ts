/** Focus sessions: choosing, running, pausing, finishing. */
export default {
  'Focus.tag.name.default.0': 'Sin etiqueta',
  'Focus.tag.name.default.1': 'Trabajo',
  'Focus.tag.name.default.2': 'Estudio',
  'Focus.tag.name.default.3': 'Deporte',
  'Focus.tag.name.default.4': 'Meditación',
  'Focus.tag.name.default.5': 'Amigos',
  'Focus.tag.name.default.6': 'Ocio',
  'Focus.tag.name.default.7': 'Descanso',
  'Focus.tag.name.default.8': 'Otros',
  'Focus.tag.name.empty': 'Nombre',

  'TagManagerPage.chooseTag.title': 'Elige una etiqueta',
  'TagManagerPage.title': 'Etiquetas',
  'TagManagerPage.title.editMode': 'Editar etiquetas',
  'TagManagerPage.addTagBtn.desc': 'Añadir',
  'TagManagerPage.tagCountReachMax.tips': 'No caben más etiquetas',

  'EditTagPage.title': 'Editar etiqueta',

  'TagDeletePopup.title': 'Borrar etiqueta',
  'TagDeletePopup.desc': '¿Borrar esta etiqueta? Tu tiempo seguirá en el historial como «Sin etiqueta».',

  'TrainingPage.start': 'Empezar',
  'TrainingPage.congratulation': '¡Muy bien!',
  'TrainingPage.insistedDesc': 'Has mantenido la concentración durante',
  'TrainingPage.tips.1': 'Deja el teléfono. Tu gente se encarga del resto.',
  'TrainingPage.notifyView.title': 'Aviso',
  'TrainingPage.notifyView.notifyType1': 'Ninguno',
  'TrainingPage.notifyView.notifyType2': 'Tono',
  'TrainingPage.notifyView.notifyType3': 'Vibración',
  'TrainingPage.notifyView.notifyType4': 'Tono y vibración',
  'TrainingPage.whiteList.title.android': 'Lista permitida',
  'TrainingPage.whiteList.title.ios': 'Descansos permitidos',
  'TrainingPage.whiteList.title.android.off': 'Lista permitida: no',
  'TrainingPage.whiteList.title.android.on': 'Lista permitida: sí',
  'TrainingPage.whiteList.title.ios.off': 'Descansos permitidos: no',
  'TrainingPage.whiteList.title.ios.on': 'Descansos permitidos: sí',
  'TrainingPage.singleMode_title': 'Cuenta atrás',
  'TrainingPage.tomatoMode_title': 'Pomodoro',
  'TrainingPage.timingMode.title': 'Cronómetro',
  'TrainingPage.allTimer.allMode.quit.title': '¿Terminar la sesión?',
  'TrainingPage.allTimer.allMode.quit.noPause.desc': 'Si la terminas ahora, esta sesión no traerá más recompensas.',
  'TrainingPage.allTimer.allMode.quit.desc': 'También puedes hacer una pausa y seguir después.',
  'TrainingPage.allTimer.allMode.pomodoro.rest.quit.desc':
    '¿Terminar aquí el Pomodoro? Las rondas acabadas cuentan igual.',
  'TrainingPage.allTimer.strictMode.pause.desc': 'El modo estricto no conoce las pausas',
  'TrainingPage.allTimer.allMode.quit.nofivemins.desc': 'Las sesiones de menos de {leastMinutes} minutos no cuentan',
  'TrainingPage.tip.ongoing': 'Deja el teléfono y disfruta de la calma',
  'TrainingPage.tip.ongoing.screen': 'Deja la pantalla encendida y disfruta de la calma',
  'TrainingPage.tip.ongoing.screen.dark': 'La pantalla no debe apagarse: tócala de vez en cuando',

  'TomatoFocus.loopTimes.tip': 'Rondas',
  'TomatoFocus.inFocus.loopTimes.tip': 'Ronda en curso',
  'TomatoFocus.rest.loopTimes.tip': 'Rondas terminadas',

  'TrainFailedPage.title': 'Terminó antes de tiempo',
  'TrainFailedPage.desc':
    'Has estado fuera un poco de más. ¡A veces pasa! Si te has concentrado {leastMinutes} minutos o más, cuentan igual.',
  'TrainFailedPage.desc.browser':
    'Has estado fuera un poco de más o se ha apagado la pantalla. ¡A veces pasa! Si te has concentrado {leastMinutes} minutos o más, cuentan igual.',
  'TrainFailedPage.rest.desc': 'El descanso se acabó antes de empezar la ronda siguiente',
  'TrainFailedPage.remind_time': 'Quedaban: {0} min {1} s',
  'TrainFailedPage.elpased_time': 'Tiempo de enfoque: {0} min {1} s',
  'TrainFailedPage.kept': 'Te quedas con: {0}',
  'TrainFailedPage.adBtnDesc.desc': 'Ver y seguir',
  'TrainFailedPage.whyFailBtn.desc': '¿Por qué terminó?',

  'TrainTomato.fail.desc': 'El Pomodoro terminó antes de tiempo',
  'TrainTomato.rule.title': 'Cómo funciona el Pomodoro',
  'TrainTomato.restSlider.title': 'Descanso',
  'TrainTomato.timesSlider.title': 'Rondas',
  'TrainTomato.rule.desc.android':
    '1. Concéntrate hasta que acabe la cuenta atrás.\n2. Haz un descanso corto.\n3. Cuando acabe, empieza tú la ronda siguiente.\n4. En modo estricto, salir mucho rato de la app termina la sesión.',
  'TrainTomato.rule.desc.ios':
    '1. Concéntrate hasta que acabe la cuenta atrás.\n2. Haz un descanso corto.\n3. Cuando acabe, empieza tú la ronda siguiente.\n4. En modo estricto, las demás apps siguen cerradas mientras te concentras.',

  'TrainTomatoSuccess.stage.desc': 'Descansa {0} min y empieza la ronda siguiente',
  'TrainTomatoSuccess.stage.strict.desc':
    'Descansa {0} min. Después, empieza la ronda siguiente en un máximo de {1} min, o la sesión terminará.',

  'TrainTiming.rule.title': 'Cómo funciona el cronómetro',
  'TrainTiming.rule.desc.android':
    '1. El cronómetro corre hasta que lo pares, {stopwatchHours} horas como mucho.\n2. A partir de {leastMinutes} minutos hay recompensas.\n3. En modo estricto, salir mucho rato de la app termina la sesión.',
  'TrainTiming.rule.desc.ios':
    '1. El cronómetro corre hasta que lo pares, {stopwatchHours} horas como mucho.\n2. A partir de {leastMinutes} minutos hay recompensas.\n3. En modo estricto, las demás apps siguen cerradas mientras te concentras.',
  'TrainTiming.inFocus.desc': 'Tiempo de enfoque',

  'training.rule.title': 'Cómo funciona la cuenta atrás',
  'training.rule.desc':
    '1. Elige un tiempo y empieza.\n2. Deja el teléfono hasta que acabe la cuenta atrás.\n3. En modo estricto, salir mucho rato de la app termina la sesión.',
  'training.rule.desc.ios':
    '1. Elige un tiempo y empieza.\n2. Deja el teléfono hasta que acabe la cuenta atrás.\n3. En modo estricto, las demás apps siguen cerradas mientras te concentras.',

  'tips.returnFromOtherApp': '¡Hola de nuevo! Sigue con lo tuyo',

  'FocusPage.btn.home': 'Aldea',

  'FocusPrepareView.title.reward': 'Recompensas',
  'FocusPrepareView.whiteListNeedHardMode.tip': 'La lista permitida solo funciona en modo estricto',
  'FocusPrepareView.desc.stopwatch':
    'Cuenta hasta {stopwatchHours} horas.\nLas {stopwatchRewardHours} primeras dan recompensas',
  'FocusPrepareView.tip.hardModeUnlock':
    "Activa el <img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> modo estricto para ganar esta recompensa",
  'FocusPrepareView.tip.hardModeUnlockWhitelist':
    "Activa el <img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> modo estricto para usar la lista permitida",
  'FocusPrepareView.tip.landClaimTimeReward': 'para tu aldea',
  'FocusPrepareView.tip.everyMinute': 'Cada minuto cuenta para tu aldea',
  'FocusPrepareView.tip.tutorial': 'Antes: {0}. Las sesiones se abren pronto',
  'FocusPrepareView.tip.later': 'Se abre tras tus primeras sesiones',

  'FocusSettingView.mainTitle.countdown': 'Cuenta atrás',
  'FocusSettingView.mainTitle.pomotoro': 'Pomodoro',
  'FocusSettingView.title.relax': 'Descanso',
  'FocusSettingView.title.loopTimes': 'Rondas',

  'FocusOnGoingView.desc.longPress': 'Mantén para terminar',
  'FocusOnGoingView.btn.continue': 'Seguir',
  'FocusOnGoingView.btn.quitRest': 'Terminar',
  'FocusOnGoingView.btn.startNext': 'Otra ronda',
  'FocusOnGoingView.tip.paused': 'En pausa. Sigue cuando quieras',
  'FocusOnGoingView.tip.full': 'El cronómetro se para a las {stopwatchHours} horas. ¡Es hora de terminar!',
  'FocusOnGoingView.tip.offline': 'Sin conexión. Tu tiempo está a salvo y contará en cuanto vuelvas a tenerla',
  'FocusOnGoingView.tip.failed': 'Has estado fuera un poco de más. Lo que has logrado está a salvo',
  'FocusOnGoingView.tip.restOver': 'Se acabó el descanso. ¡A por la ronda siguiente!',
  'FocusOnGoingView.quitFocusPopup.title': 'Terminar la sesión',
  'FocusOnGoingView.quitFocusPopup.desc': '¿Terminamos aquí esta sesión?',
  'FocusOnGoingView.quitTomatoRestPopup.title': 'Terminar el Pomodoro',
  'FocusOnGoingView.quitTomatoRestPopup.desc': '¿Terminar aquí el Pomodoro? Las rondas que ya has completado cuentan.',
  'FocusOnGoingView.whitelist.needHardMode.tip': 'La lista permitida solo funciona en modo estricto',
  'FocusOnGoingView.whitelist.notEnabled.tip': 'La lista permitida solo se activa antes de una sesión',
  'FocusOnGoingView.whitelist.alreadyOpen.android.tip': 'La lista permitida está activa en esta sesión',

  'FocusQuitAlert.btn.pause': 'Pausa',
  'FocusQuitAlert.btn.finish': 'Terminar',

  'FocusQuitAlertPage.title': '¿Necesitas un momento?',
  'FocusQuitAlertPage.title.stopwatch': '¿Listo por ahora?',
  'FocusQuitAlertPage.desc':
    'Las sesiones de menos de {leastMinutes} minutos no cuentan. También puedes hacer una pausa y seguir enseguida.',
  'FocusQuitAlertPage.desc.hasRewards':
    'Te quedas con las recompensas del tiempo que llevas. También puedes hacer una pausa y seguir enseguida.',

  'FocusSuccessPage.title.reward': 'Recompensas',
  'FocusSuccessPage.desc.reward': 'Tu gente no ha parado mientras te concentrabas',

  'FocusFastForwardPage.title': 'Avance rápido',
  'FocusFastForwardPage.topDesc': 'Deja que pasen los días en tu aldea',
  'FocusFastForwardPage.label.idleTime': 'Días en espera',
  'FocusFastForwardPage.label.noShowAgain': 'No volver a mostrar',
  'FocusFastForwardPage.btn.fastForward': 'Vamos',
  'FocusFastForwardPage.label.current': 'Hoy',
  'FocusFastForwardPage.label.target': 'Después',
  'FocusFastForwardPage.desc': 'Días que puedes pasar',
  'FocusFastForwardPage.tip.jumpDays': 'Días que pasarán: {0}',
  'FocusFastForwardPage.label.skipAnim': 'Sin animación',

  'FocusFastForwardResult.title': 'Ha pasado el tiempo',
  'FocusFastForwardResult.desc': 'Días transcurridos: {0}. Esto ha hecho tu gente:',

  'FocusSyncPage.desc': 'Conecta tu cuenta de Dunmoral, y el tiempo que te concentres allí contará también aquí.',
  'FocusSyncPage.desc.connected': 'Cuenta conectada. El tiempo que te concentras en Dunmoral cuenta también aquí.',
  'FocusSyncPage.btn.connect': 'Conectar',
  'FocusSyncPage.btn.disconnect': 'Desconectar',
};
