/** Shop, gifts and the season pass. */
export default {
  'Shop.tip.purchaseSuccess': 'Obrigado pela compra!',

  'ShopDiamondPage.title': 'Comprar gemas',

  'ShopGiftPage.tab.giftPack': 'Presentes',
  'ShopGiftPage.desc.empty': 'Nenhum pacote de presentes no momento',
  'ShopGiftPage.btn.empty': 'Esgotado',
  'ShopGiftPage.tip.purchased': 'Este pacote de presentes está esgotado',

  'ChargeGiftPage.btn.claim': 'Resgatar',
  'ChargeGiftPage.tip.claimSuccess': 'Resgatado',

  'PurchaseItem.name.2001': 'Presente da primeira compra',
  'PurchaseItem.name.3001': 'Pacote do colono',
  'PurchaseItem.name.4001': 'Pacote do construtor',
  'PurchaseItem.desc.2001': 'Um presente pela sua primeira compra, seja qual for.',
  'PurchaseItem.desc.3001': 'Gemas e boas cartas para começar com força.',
  'PurchaseItem.desc.4001': 'Materiais para o seu próximo grande plano.',

  'PassPage.title': 'Passe de temporada',
  'PassPage.tab.rewards': 'Prêmios',
  'PassPage.tab.quests': 'Missões',
  'PassPage.label.leftTime': 'Resgate a tempo os seus prêmios',
  'PassPage.label.complete': 'Feito',
  'PassPage.btn.unlock': 'Desbloquear',
  'PassPage.btn.claimRewards': 'Resgatar tudo',
  'PassPage.btn.claimQuest': 'Resgatar',
  'PassPage.btn.refresh': 'Renovar',
  'PassPage.tip.questRefresh': 'Novas missões em',

  'PassUnlockView.title': '',
  'PassUnlockView.desc': 'Desbloqueie as recompensas premium desta temporada',
  'PassUnlockView.subTitle.nowReward': 'Seu na hora',
  'PassUnlockView.subTitle.sumReward': 'Todas as recompensas premium',
  'PassUnlockView.label.noReward': 'Junte pontos do passe para ganhar recompensas',
  'PassUnlockView.btn.buy': 'Desbloquear',

  'PassUpgradeView.title': 'Comprar pontos do passe',
  'PassUpgradeView.desc': 'Pegue um atalho com gemas',
  'PassUpgradeView.max': 'MÁX',
  'PassUpgradeView.btn.buy': 'Comprar',

  'Pass.tip.passPurchaseSuccess': 'Recompensas premium desbloqueadas',
  'Pass.tip.passBuyPointSuccess': 'Pontos do passe recebidos',
  'Pass.point.name': 'Pontos do passe',
  'Pass.point.desc': 'Levam você adiante nas recompensas do passe de temporada.',
  // {0} is the goal; the progress follows in brackets.
  'Pass.quest.title.1': 'Desbravar terrenos: {0}',
  'Pass.quest.title.2': 'Sacar cartas de construção: {0}',
  'Pass.quest.title.3': 'Resgatar eventos: {0}',
  'Pass.quest.title.4': 'Dar saltos no tempo: {0}',
  'Pass.quest.title.5': 'Enviar batedores: {0}',
  'Pass.quest.title.6': 'Achar runas: {0}',
  'Pass.quest.title.7': 'Atender pedidos dos aldeões: {0}',
  'Pass.quest.title.8': 'Subir o nível de construções: {0}',
  'Pass.quest.title.9': 'Dar estrelas a cartas: {0}',
  'Pass.quest.title.10': 'Negociar no posto de correio: {0}',
  'Pass.quest.title.11': 'Doar para a maravilha: {0}',
  'Pass.quest.title.12': 'Fortalecer amizades: {0}',
  'Pass.quest.title.13': 'Completar sessões de foco: {0}',
};
