/** What surrounds a focus session: strict mode, whitelist, reminders, permissions of the phone. */
export default {
  'FocusHardMode.mainTitle': 'Modo rígido',
  'FocusHardMode.desc.android':
    'O modo rígido ajuda você a ficar longe do celular.\n\nSe você sair do app por mais de {awaySeconds} segundos, a sessão termina.\n\nEm troca, você ganha recompensas extras.',
  'FocusHardMode.whitelist.desc': 'Os apps da sua lista permitida podem ser usados.',
  'FocusHardMode.screen.desc':
    'No navegador, tela apagada conta como sair. Nós a mantemos acesa: só não bloqueie o celular.',
  'FocusHardMode.screen.dark.desc':
    'No navegador, tela apagada conta como sair, e aqui não conseguimos mantê-la acesa. Antes, ajuste seu aparelho para ela não apagar.',
  'FocusHardMode.desc.ios':
    'O modo rígido ajuda você a ficar longe do celular.\n\nOs outros apps ficam fechados enquanto você foca, menos os da sua lista permitida.\n\nEm troca, você ganha recompensas extras.',
  'FocusHardMode.pomodoro.desc.android':
    'O modo rígido ajuda você a ficar longe do celular.\n\nSe você sair do app por mais de {awaySeconds} segundos durante uma rodada, a sessão termina. Na pausa, faça o que quiser. Depois dela, comece a próxima rodada em até {0} min.\n\nEm troca, você ganha recompensas extras.',
  'FocusHardMode.pomodoro.desc.ios':
    'O modo rígido ajuda você a ficar longe do celular.\n\nOs outros apps ficam fechados durante uma rodada. Na pausa, faça o que quiser. Depois dela, comece a próxima rodada em até {0} min.\n\nEm troca, você ganha recompensas extras.',

  'WhiteListPage.mainView.title.android': 'Lista permitida',
  'WhiteListPage.mainView.title.ios': 'Saídas permitidas',
  'WhiteListPage.whiteListView.title': 'Apps permitidos',
  'WhiteListPage.whiteListUseTimes.desc': 'Usada hoje: {0} / {1}',
  'WhiteListPage.rulesRichText.desc.android':
    'Os apps da lista permitida continuam abertos para você no modo rígido: um mapa, um dicionário, uma ligação.\n\nEscolha-os antes de começar. A lista pode ser usada {whitelistUses} vezes por dia.',
  'WhiteListPage.rulesRichText.desc.ios':
    'Com as saídas permitidas, você pode deixar o app no modo rígido sem encerrar a sessão.\n\nAtive-as antes de começar. Elas podem ser usadas {whitelistUses} vezes por dia.',
  'WhiteListPage.rulesRichText.desc.ios16':
    'Os apps da lista permitida continuam abertos para você no modo rígido: um mapa, um dicionário, uma ligação.\n\nEscolha-os antes de começar. A lista pode ser usada {whitelistUses} vezes por dia.',

  'WhiteListSmallView.alreadyOpen.ios.tip': 'As saídas estão permitidas nesta sessão',

  'WhiteList.useTimesReachMax.tip': 'Por hoje, a lista permitida já foi toda usada',

  'FocusWhiteListChoosePage.bottomTitle': 'Apps escolhidos: {0} / {1}',

  'IosWhiteListPopup.title': 'Lista permitida',
  'IosWhiteListPopup.desc': 'Escolha os apps que podem ficar abertos enquanto você foca.',
  'IosWhiteListPopup.addBtn.desc': 'Adicionar',
  'IosWhiteListPopup.editBtn.desc': 'Editar',

  'iosScreenTime.selectApp.headerText': 'Escolha os apps que podem ficar abertos',
  'iosScreenTime.selectApp.footerText': '',
  'iosScreenTime.notAuth.tip': 'Permita o acesso ao Tempo de Uso para usar o modo rígido',

  'TrainNotifyView.bell.tip': 'Aumente o volume para ouvir o toque',
  'TrainNotifyView.save.fail.tips': 'Não deu para mudar o lembrete',

  'train.requestNotify.title': 'Lembretes',
  'train.requestNotify.desc': 'Podemos avisar quando uma sessão ou uma pausa acabar?',
  'train.requestNotify.cancel': 'Agora não',
  'train.requestNotify.sure': 'Permitir',
  'train.denyNotify.title': 'Sem lembretes?',
  'train.denyNotify.desc':
    'Sem eles, você pode perder o fim de uma pausa. Dá para mudar isso quando quiser nas configurações do celular.',
  'train.denyNotify.notShowAgain': 'Não perguntar',
  'train.denyNotify.sure': 'Permitir',
  'train.requestSchedule.title': 'Lembretes na hora certa',
  'train.requestSchedule.desc': 'Permita os alarmes, para que o lembrete chegue no segundo certo.',
  'train.requestSchedule.cancel': 'Agora não',
  'train.requestSchedule.sure': 'Ajustes',

  'FlipModePage.title': 'Vire o celular',
  'FlipModePage.desc':
    'Com a tela para baixo está ótimo. Assim o celular gasta menos bateria do que bloqueado, e a gente percebe melhor que você está focando.',
  'FlipModePage.notShowAgain.desc': 'Não mostrar de novo',
  'FlipModePage.confirmBtn.desc': 'Entendi',

  'OptimizeSettingPage.topTitle': 'Ajustes do celular',
  'OptimizeSettingPage.topTitle.questAuth': 'Permissões',
  'OptimizeSettingPage.queryAuth.desc': 'O modo rígido precisa destas permissões para funcionar bem.',
  'OptimizeSettingPage.whyFail.desc':
    'Alguns celulares fecham apps para poupar bateria. Estes ajustes protegem a sua sessão.',
  'OptimizeSettingPage.whyFail.desc.ios': 'Estes ajustes protegem a sua sessão.',

  'OptimizeSetting.notification.title': 'Notificações',
  'OptimizeSetting.notification.desc': 'Avisa quando uma sessão termina',
  'OptimizeSetting.flipMode.title': 'Virar para focar',
  'OptimizeSetting.flipMode.desc': 'Começa quando a tela está virada para baixo',
  'OptimizeSetting.iosWhiteListMode.title': 'Saídas permitidas',
  'OptimizeSetting.iosWhiteListMode.desc': 'Deixa você sair do app por um momento',
  'OptimizeSetting.moreSpace.title': 'Espaço livre',
  'OptimizeSetting.moreSpace.desc': 'Deixe um pouco de espaço no celular',
  'OptimizeSetting.rebootDevice.title': 'Reiniciar',
  'OptimizeSetting.rebootDevice.desc': 'Reiniciar de vez em quando ajuda',
  'OptimizeSetting.packageUsage.title': 'Acesso ao uso',
  'OptimizeSetting.packageUsage.desc': 'Mostra ao modo rígido qual app está aberto',
  'OptimizeSetting.popupWindow.title': 'Janela flutuante',
  'OptimizeSetting.popupWindow.desc': 'Chama você de volta quando sai',
  'OptimizeSetting.batteryOptimize.title': 'Economia de bateria',
  'OptimizeSetting.batteryOptimize.desc': 'Desative-a para o Quillmoor',
  'OptimizeSetting.notificationUse.title': 'Acesso às notificações',
  'OptimizeSetting.notificationUse.desc': 'Mostra o tempo correndo',
  'OptimizeSetting.recentTask.title': 'Apps recentes',
  'OptimizeSetting.recentTask.desc': 'Trave o Quillmoor na lista de apps recentes',
  'OptimizeSetting.allowInBackground.title': 'Segundo plano',
  'OptimizeSetting.allowInBackground.desc': 'Permita que o Quillmoor rode em segundo plano',
  'OptimizeSetting.cleanWhiteList.title': 'Apps de limpeza',
  'OptimizeSetting.cleanWhiteList.desc': 'Peça ao seu app de limpeza para poupar o Quillmoor',
  'OptimizeSetting.savePowerWhiteList.title': 'Lista de economia',
  'OptimizeSetting.savePowerWhiteList.desc': 'Adicione o Quillmoor aos apps permitidos',
  'OptimizeSetting.goBtn1.desc': 'Ajustar',
  'OptimizeSetting.goBtn2.desc': 'Ver',

  'Optimize.iosWhiteListMode.title': 'Saídas permitidas',
  'Optimize.iosWhiteListMode.desc':
    'Ative as saídas permitidas antes da sessão se precisar do celular para algo importante.',
  'Optimize.moreSpace.title': 'Espaço livre',
  'Optimize.moreSpace.desc': 'Um celular cheio fecha apps sozinho. Apague o que você não usa mais.',
  'Optimize.rebootDevice.title': 'Reiniciar',
  'Optimize.rebootDevice.desc': 'Desligue o celular e ligue de novo. Muitas vezes resolve.',
  'Optimize.recentTask.title': 'Apps recentes',
  'Optimize.recentTask.desc':
    'Abra a lista de apps recentes, segure o Quillmoor e escolha o cadeado. Assim o celular o deixa aberto.',
  'Optimize.allowInBackground.title': 'Segundo plano',
  'Optimize.allowInBackground.desc':
    'Abra as configurações do Quillmoor no celular e permita que ele rode em segundo plano.',
  'Optimize.allowInBackground.btnDesc': 'Ajustes',
  'Optimize.cleanWhiteList.title': 'Apps de limpeza',
  'Optimize.cleanWhiteList.desc':
    'Se você usa um app de limpeza, adicione o Quillmoor aos apps que ele não deve fechar.',
  'Optimize.savePowerWhiteList.title': 'Economia de energia',
  'Optimize.savePowerWhiteList.desc':
    'Abra os ajustes de bateria e adicione o Quillmoor aos apps que podem rodar sempre.',
};
