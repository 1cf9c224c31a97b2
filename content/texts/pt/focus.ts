/** Focus sessions: choosing, running, pausing, finishing. */
export default {
  'Focus.tag.name.default.0': 'Sem etiqueta',
  'Focus.tag.name.default.1': 'Trabalho',
  'Focus.tag.name.default.2': 'Estudo',
  'Focus.tag.name.default.3': 'Esporte',
  'Focus.tag.name.default.4': 'Meditação',
  'Focus.tag.name.default.5': 'Amigos',
  'Focus.tag.name.default.6': 'Lazer',
  'Focus.tag.name.default.7': 'Descanso',
  'Focus.tag.name.default.8': 'Outros',
  'Focus.tag.name.empty': 'Nome',

  'TagManagerPage.chooseTag.title': 'Escolher etiqueta',
  'TagManagerPage.title': 'Etiquetas',
  'TagManagerPage.title.editMode': 'Editar etiquetas',
  'TagManagerPage.addTagBtn.desc': 'Nova etiqueta',
  'TagManagerPage.tagCountReachMax.tips': 'Não cabem mais etiquetas',

  'EditTagPage.title': 'Editar etiqueta',

  'TagDeletePopup.title': 'Apagar etiqueta',
  'TagDeletePopup.desc': 'Apagar esta etiqueta? Seu tempo de foco continua no histórico, como “Sem etiqueta”.',

  'TrainingPage.start': 'Começar',
  'TrainingPage.congratulation': 'Muito bem!',
  'TrainingPage.insistedDesc': 'Você manteve o foco por',
  'TrainingPage.tips.1': 'Deixe o celular de lado. Sua gente cuida do resto.',
  'TrainingPage.notifyView.title': 'Lembrete',
  'TrainingPage.notifyView.notifyType1': 'Nenhum',
  'TrainingPage.notifyView.notifyType2': 'Toque',
  'TrainingPage.notifyView.notifyType3': 'Vibração',
  'TrainingPage.notifyView.notifyType4': 'Tocar e vibrar',
  'TrainingPage.whiteList.title.android': 'Lista permitida',
  'TrainingPage.whiteList.title.ios': 'Saídas permitidas',
  'TrainingPage.whiteList.title.android.off': 'Lista permitida: não',
  'TrainingPage.whiteList.title.android.on': 'Lista permitida: sim',
  'TrainingPage.whiteList.title.ios.off': 'Saídas permitidas: não',
  'TrainingPage.whiteList.title.ios.on': 'Saídas permitidas: sim',
  'TrainingPage.singleMode_title': 'Contagem regressiva',
  'TrainingPage.tomatoMode_title': 'Pomodoro',
  'TrainingPage.timingMode.title': 'Cronômetro',
  'TrainingPage.allTimer.allMode.quit.title': 'Encerrar esta sessão?',
  'TrainingPage.allTimer.allMode.quit.noPause.desc': 'Se encerrar agora, esta sessão não traz mais recompensas.',
  'TrainingPage.allTimer.allMode.quit.desc': 'Você também pode fazer uma pausa e continuar depois.',
  'TrainingPage.allTimer.allMode.pomodoro.rest.quit.desc':
    'Encerrar o Pomodoro aqui? As rodadas terminadas continuam valendo.',
  'TrainingPage.allTimer.strictMode.pause.desc': 'O modo rígido não conhece pausa',
  'TrainingPage.allTimer.allMode.quit.nofivemins.desc': 'Sessões de menos de {leastMinutes} minutos não contam',
  'TrainingPage.tip.ongoing': 'Deixe o celular de lado e aproveite o silêncio',
  'TrainingPage.tip.ongoing.screen': 'Deixe a tela acesa e aproveite o silêncio',
  'TrainingPage.tip.ongoing.screen.dark': 'A tela não pode apagar: toque nela de vez em quando',

  'TomatoFocus.loopTimes.tip': 'Rodadas',
  'TomatoFocus.inFocus.loopTimes.tip': 'Rodada atual',
  'TomatoFocus.rest.loopTimes.tip': 'Rodadas terminadas',

  'TrainFailedPage.title': 'Terminou mais cedo',
  'TrainFailedPage.desc':
    'Você ficou longe um pouco demais. Acontece! Se você focou por {leastMinutes} minutos ou mais, eles ainda contam.',
  'TrainFailedPage.desc.browser':
    'Você ficou longe um pouco demais, ou a tela apagou. Acontece! Se você focou por {leastMinutes} minutos ou mais, eles ainda contam.',
  'TrainFailedPage.rest.desc': 'A pausa acabou antes de a próxima rodada começar',
  'TrainFailedPage.remind_time': 'Faltavam: {0} min {1} s',
  'TrainFailedPage.elpased_time': 'Tempo de foco: {0} min {1} s',
  'TrainFailedPage.kept': 'Fica com você: {0}',
  'TrainFailedPage.adBtnDesc.desc': 'Ver e continuar',
  'TrainFailedPage.whyFailBtn.desc': 'Por que acabou?',

  'TrainTomato.fail.desc': 'O Pomodoro terminou mais cedo',
  'TrainTomato.rule.title': 'O Pomodoro',
  'TrainTomato.restSlider.title': 'Pausa',
  'TrainTomato.timesSlider.title': 'Rodadas',
  'TrainTomato.rule.desc.android':
    '1. Mantenha o foco até a contagem acabar.\n2. Faça uma pausa curta.\n3. Quando a pausa acabar, comece você mesmo a próxima rodada.\n4. No modo rígido, passar muito tempo fora do app encerra a sessão.',
  'TrainTomato.rule.desc.ios':
    '1. Mantenha o foco até a contagem acabar.\n2. Faça uma pausa curta.\n3. Quando a pausa acabar, comece você mesmo a próxima rodada.\n4. No modo rígido, os outros apps ficam fechados enquanto você foca.',

  'TrainTomatoSuccess.stage.desc': 'Faça uma pausa de {0} min e comece a próxima rodada',
  'TrainTomatoSuccess.stage.strict.desc':
    'Faça uma pausa de {0} min. Depois, comece a próxima rodada em até {1} min, senão a sessão termina.',

  'TrainTiming.rule.title': 'O cronômetro',
  'TrainTiming.rule.desc.android':
    '1. O cronômetro corre até você parar, por no máximo {stopwatchHours} horas.\n2. A partir de {leastMinutes} minutos, há recompensas.\n3. No modo rígido, passar muito tempo fora do app encerra a sessão.',
  'TrainTiming.rule.desc.ios':
    '1. O cronômetro corre até você parar, por no máximo {stopwatchHours} horas.\n2. A partir de {leastMinutes} minutos, há recompensas.\n3. No modo rígido, os outros apps ficam fechados enquanto você foca.',
  'TrainTiming.inFocus.desc': 'Tempo de foco',

  'training.rule.title': 'A contagem regressiva',
  'training.rule.desc':
    '1. Escolha um tempo e comece.\n2. Deixe o celular de lado até a contagem acabar.\n3. No modo rígido, passar muito tempo fora do app encerra a sessão.',
  'training.rule.desc.ios':
    '1. Escolha um tempo e comece.\n2. Deixe o celular de lado até a contagem acabar.\n3. No modo rígido, os outros apps ficam fechados enquanto você foca.',

  'tips.returnFromOtherApp': 'Que bom que você voltou! Continue no foco',

  'FocusPage.btn.home': 'Vila',

  'FocusPrepareView.title.reward': 'Recompensas',
  'FocusPrepareView.whiteListNeedHardMode.tip': 'A lista permitida só funciona no modo rígido',
  'FocusPrepareView.desc.stopwatch':
    'Conta até {stopwatchHours} horas.\nAs primeiras {stopwatchRewardHours} trazem recompensas',
  'FocusPrepareView.tip.hardModeUnlock':
    "Ative o <img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> modo rígido para ganhar esta recompensa",
  'FocusPrepareView.tip.hardModeUnlockWhitelist':
    "Ative o <img src='Icon_HardMord_02-2x' height=46 width=26 align=center /> modo rígido para usar a lista permitida",
  'FocusPrepareView.tip.landClaimTimeReward': 'para a sua vila',
  'FocusPrepareView.tip.everyMinute': 'Cada minuto conta para a sua vila',
  'FocusPrepareView.tip.tutorial': 'Primeiro: {0}. As sessões de foco abrem já, já',
  'FocusPrepareView.tip.later': 'Abre depois das suas primeiras sessões',

  'FocusSettingView.mainTitle.countdown': 'Contagem regressiva',
  'FocusSettingView.mainTitle.pomotoro': 'Pomodoro',
  'FocusSettingView.title.relax': 'Pausa',
  'FocusSettingView.title.loopTimes': 'Rodadas',

  'FocusOnGoingView.desc.longPress': 'Segure para encerrar',
  'FocusOnGoingView.btn.continue': 'Continuar',
  'FocusOnGoingView.btn.quitRest': 'Encerrar',
  'FocusOnGoingView.btn.startNext': 'Nova rodada',
  'FocusOnGoingView.tip.paused': 'Em pausa. Continue quando quiser',
  'FocusOnGoingView.tip.full': 'O cronômetro para em {stopwatchHours} horas. Hora de concluir!',
  'FocusOnGoingView.tip.offline': 'Sem conexão. Seu tempo está a salvo e vai contar assim que você voltar',
  'FocusOnGoingView.tip.failed': 'Você ficou longe um pouco demais. O que você alcançou está a salvo',
  'FocusOnGoingView.tip.restOver': 'A pausa acabou. Vamos à próxima rodada!',
  'FocusOnGoingView.quitFocusPopup.title': 'Encerrar sessão',
  'FocusOnGoingView.quitFocusPopup.desc': 'Vamos concluir esta sessão de foco aqui?',
  'FocusOnGoingView.quitTomatoRestPopup.title': 'Encerrar Pomodoro',
  'FocusOnGoingView.quitTomatoRestPopup.desc': 'Encerrar o Pomodoro aqui? As rodadas que você terminou contam.',
  'FocusOnGoingView.whitelist.needHardMode.tip': 'A lista permitida só funciona no modo rígido',
  'FocusOnGoingView.whitelist.notEnabled.tip': 'A lista permitida só pode ser ativada antes da sessão',
  'FocusOnGoingView.whitelist.alreadyOpen.android.tip': 'A lista permitida está ativa nesta sessão',

  'FocusQuitAlert.btn.pause': 'Pausar',
  'FocusQuitAlert.btn.finish': 'Concluir',

  'FocusQuitAlertPage.title': 'Precisa de um momento?',
  'FocusQuitAlertPage.title.stopwatch': 'Por ora é isso?',
  'FocusQuitAlertPage.desc':
    'Sessões de menos de {leastMinutes} minutos não contam. Você também pode pausar e continuar daqui a pouco.',
  'FocusQuitAlertPage.desc.hasRewards':
    'As recompensas do tempo que você focou são suas. Você também pode pausar e continuar daqui a pouco.',

  'FocusSuccessPage.title.reward': 'Recompensas',
  'FocusSuccessPage.desc.reward': 'Sua gente não parou enquanto você focava',

  'FocusFastForwardPage.title': 'Avanço rápido',
  'FocusFastForwardPage.topDesc': 'Deixe os dias passarem na sua vila',
  'FocusFastForwardPage.label.idleTime': 'Dias guardados',
  'FocusFastForwardPage.label.noShowAgain': 'Não mostrar de novo',
  'FocusFastForwardPage.btn.fastForward': 'Avançar',
  'FocusFastForwardPage.label.current': 'Hoje',
  'FocusFastForwardPage.label.target': 'Depois',
  'FocusFastForwardPage.desc': 'Dias que você pode avançar',
  'FocusFastForwardPage.tip.jumpDays': 'Dias para avançar: {0}',
  'FocusFastForwardPage.label.skipAnim': 'Pular a animação',

  'FocusFastForwardResult.title': 'O tempo passou',
  'FocusFastForwardResult.desc': 'Dias que se passaram: {0}. Veja o que sua gente fez:',

  'FocusSyncPage.desc': 'Conecte sua conta Dunmoral, e o tempo que você foca por lá também vai valer aqui.',
  'FocusSyncPage.desc.connected': 'Conectada. O tempo que você foca no Dunmoral também vale aqui.',
  'FocusSyncPage.btn.connect': 'Conectar',
  'FocusSyncPage.btn.disconnect': 'Desconectar',
};
