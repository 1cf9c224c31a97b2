/** Words that many screens share: buttons, units, start-up, menu. */
export default {
  'Btn.save': 'Salvar',
  'Btn.turnOn': 'Ativar',
  'Btn.cancel': 'Cancelar',
  'Btn.ok': 'OK',
  'Btn.select': 'Escolher',
  'Btn.confirm': 'Confirmar',
  'Btn.quit': 'Sair',
  'Btn.share': 'Compartilhar',
  'Btn.skip': 'Pular',

  'Common.label.new': 'Novo',
  'Common.label.all': 'Tudo',

  'CommonPage.default_title': 'Aviso',

  'Tip.copied': 'ID copiado',
  'Tip.copyByHand': 'O navegador não copiou nada. Copie o ID daqui:',

  'Unit.second': 's',
  'Unit.seconds': 's',
  'Unit.min': 'min',
  'Unit.mins': 'min',
  'Unit.hour': 'h',
  'Unit.hours': 'h',
  'Unit.day': 'dia',
  'Unit.days': 'dias',
  'Unit.sec.abbr': 'S',
  'Unit.min.abbr': 'M',
  'Unit.hour.abbr': 'H',
  'Unit.day.abbr': 'D',
  'Unit.sec.lower.abbr': 's',
  'Unit.min.lower.abbr': 'm',
  'Unit.hour.lower.abbr': 'h',
  'Unit.time': 'vez',
  'Unit.times': 'vezes',
  'Unit.campaign.day': 'dia',
  'Unit.campaign.days': 'dias',

  'Quality.name.1': 'Branco',
  'Quality.name.2': 'Verde',
  'Quality.name.3': 'Azul',
  'Quality.name.4': 'Roxo',
  'Quality.name.5': 'Dourado',
  'Quality.name.6': 'Vermelho',
  'Quality.filter.all': 'Todas as qualidades',

  'ClaimRewardView.title': 'Recompensas',
  'ClaimRewardView.desc': 'Olha só o que você ganhou',

  'Function.tip.notOpen': 'Ainda está fechado. Volte mais tarde',

  'FunctionNotOpen.tip': 'Isto ainda não abriu. Um pouquinho de paciência',

  'Edit.tip.haveKeyWord': 'Tem uma palavra aí que não pode. Tente escrever de outro jeito',

  'Exit.confirm.title': 'Sair',
  'Exit.confirm.desc': 'Quer mesmo sair do jogo?',

  'ExitGame.check.title': 'Sair de Quillmoor?',
  'ExitGame.check.desc': 'Sua gente segue em frente sem você. Até logo!',
  'ExitGame.check.yes': 'Sair',
  'ExitGame.check.no': 'Ficar',

  'HotUpdate.desc.retry': 'A atualização não deu certo. Tente de novo',
  'HotUpdate.desc.updating': 'Atualizando…',

  'OpeningPage.desc.1':
    'Cada minuto do seu <color=#bbf778><outline color=#2c514f width=2>foco</outline></color> é um minuto em que sua gente constrói.',
  'OpeningPage.desc.2':
    'Deixe o celular de lado, e um pequeno acampamento vira uma <color=#bbf778><outline color=#2c514f width=2>civilização</outline></color>.',
  'OpeningPage.desc.3': 'Já estão esperando por você. Vamos começar?',

  'PrivacyPopup.title': 'Privacidade',
  'PrivacyPopup.desc':
    'Antes de começar, precisamos do seu consentimento. Leia com calma os <on click="privacy"><u>Termos de uso e a Política de privacidade</u></on>.',
  'PrivacyPopup.btn.confirm': 'Aceitar e continuar',
  'PrivacyPopup.btn.reject': 'Não aceitar',

  'VideoAd.title': 'Um momento de calma',
  'VideoAd.tips.notReady': 'O vídeo ainda não está pronto. Tente de novo daqui a pouco.',

  'BottomMenu.name.main': 'Vila',
  'BottomMenu.name.focus': 'Foco',
  'BottomMenu.name.cardPack': 'Cartas',
  'BottomMenu.name.bag': 'Armazém',
  'BottomMenu.name.record': 'Histórico',
  'BottomMenu.name.locked': 'Bloqueado',
  'BottomMenu.name.book': 'Coleção',
  'BottomMenu.name.fastForward': '',
  'BottomMenu.name.milestone': 'Cultura',
  'BottomMenu.name.shop': 'Loja',
  'BottomMenu.name.sync': 'Sincronia',
  'BottomMenu.name.trainingPlan': 'Desafio',

  'AnnouncementPage.title': 'Novidades',

  'UploadLog.title': 'Enviar registro',
  'UploadLog.desc': 'Algo não vai bem? Mande o registro para a gente dar uma olhada.',
  'UploadLog.btnDesc': 'Enviar',

  'Log.sendSuccess.tip': 'Registro enviado, obrigado',
  'Log.view.title': 'Registro',

  'SharePage.bottomGameName.desc': 'Quillmoor',
};
