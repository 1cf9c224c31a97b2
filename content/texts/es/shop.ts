/** Shop, gifts and the season pass. */
export default {
  'Shop.tip.purchaseSuccess': '¡Gracias por tu compra!',

  'ShopDiamondPage.title': 'Comprar gemas',

  'ShopGiftPage.tab.giftPack': 'Regalos',
  'ShopGiftPage.desc.empty': 'Ahora no hay paquetes de regalo',
  'ShopGiftPage.btn.empty': 'Agotado',
  'ShopGiftPage.tip.purchased': 'Este paquete de regalo está agotado',

  'ChargeGiftPage.btn.claim': 'Recoger',
  'ChargeGiftPage.tip.claimSuccess': 'Recogido',

  'PurchaseItem.name.2001': 'Regalo de primera compra',
  'PurchaseItem.name.3001': 'Paquete del colono',
  'PurchaseItem.name.4001': 'Paquete del constructor',
  'PurchaseItem.desc.2001': 'Un regalo por tu primera compra, sea la que sea.',
  'PurchaseItem.desc.3001': 'Gemas y buenas cartas para empezar con fuerza.',
  'PurchaseItem.desc.4001': 'Materiales para tu próximo gran plan.',

  'PassPage.title': 'Pase de temporada',
  'PassPage.tab.rewards': 'Recompensas',
  'PassPage.tab.quests': 'Misiones',
  'PassPage.label.leftTime': 'Recoge a tiempo tus recompensas',
  'PassPage.label.complete': 'Hecho',
  'PassPage.btn.unlock': 'Desbloquear',
  'PassPage.btn.claimRewards': 'Recoger todo',
  'PassPage.btn.claimQuest': 'Recoger',
  'PassPage.btn.refresh': 'Renovar',
  'PassPage.tip.questRefresh': 'Misiones nuevas en',

  'PassUnlockView.title': '',
  'PassUnlockView.desc': 'Desbloquea las recompensas prémium de esta temporada',
  'PassUnlockView.subTitle.nowReward': 'Tuyo al momento',
  'PassUnlockView.subTitle.sumReward': 'Todas las recompensas prémium',
  'PassUnlockView.label.noReward': 'Puntos de pase para tus recompensas',
  'PassUnlockView.btn.buy': 'Desbloquear',

  'PassUpgradeView.title': 'Comprar puntos de pase',
  'PassUpgradeView.desc': 'Toma un atajo con gemas',
  'PassUpgradeView.max': 'MÁX',
  'PassUpgradeView.btn.buy': 'Comprar',

  'Pass.tip.passPurchaseSuccess': 'Recompensas prémium desbloqueadas',
  'Pass.tip.passBuyPointSuccess': 'Puntos de pase recibidos',
  'Pass.point.name': 'Puntos de pase',
  'Pass.point.desc': 'Te acercan a las recompensas del pase de temporada.',
  // {0} is the goal; the progress follows in brackets.
  'Pass.quest.title.1': 'Despejar parcelas: {0}',
  'Pass.quest.title.2': 'Sacar cartas de edificio: {0}',
  'Pass.quest.title.3': 'Aprovechar eventos: {0}',
  'Pass.quest.title.4': 'Hacer saltos temporales: {0}',
  'Pass.quest.title.5': 'Enviar exploradores: {0}',
  'Pass.quest.title.6': 'Encontrar runas: {0}',
  'Pass.quest.title.7': 'Cumplir encargos: {0}',
  'Pass.quest.title.8': 'Subir edificios de nivel: {0}',
  'Pass.quest.title.9': 'Añadir estrellas: {0}',
  'Pass.quest.title.10': 'Comerciar en la casa de postas: {0}',
  'Pass.quest.title.11': 'Donar a la maravilla: {0}',
  'Pass.quest.title.12': 'Cultivar amistades: {0}',
  'Pass.quest.title.13': 'Completar sesiones: {0}',
};
