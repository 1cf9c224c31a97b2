/** Trade: the Posthouse, its scouts and dealing with cities. The cities themselves stand in the files cities-*. */
export default {
  'TradePage.title': 'Casa de postas',
  'TradePage.tip.empty': 'Aún no hay ciudades a la vista. ¡Envía exploradores!',
  'TradePage.tip.scoutLocked': 'Mejora la casa de postas para ganar a este explorador',
  'TradePage.tip.tradesTomorrow': 'Ya has hecho todos los tratos de hoy. Mañana habrá más',
  'TradePage.label.explore': 'Enviar',
  'TradePage.label.exploring': 'De viaje',
  'TradePage.label.claim': 'Ver resultado',
  'TradePage.label.refresh': 'Mercancías nuevas en',
  'TradePage.label.refresh.focus': 'Enfoque hasta lo nuevo',
  'TradePage.label.tradeTimes': 'Tratos restantes',
  'TradePage.btn.upgarde': 'Mejorar',
  'TradePage.rule.title': 'Cómo funciona el comercio',
  'TradePage.rule.desc':
    '1. Envía exploradores a buscar ciudades.\n2. Las ciudades compran y venden materiales. Los precios cambian, así que no los pierdas de vista.\n3. Al cabo de un rato llegan mercancías nuevas, y cada día hay tratos nuevos.\n4. Una mejor [Casa de postas] trae más exploradores, más ciudades y más tratos.',
  'TradePage.rule.desc.focus':
    '1. Envía exploradores a buscar ciudades. Siguen su camino aunque no estés.\n2. Las ciudades compran y venden materiales. Los precios cambian, así que no los pierdas de vista.\n3. Al cabo de un rato llegan mercancías nuevas, y cada día hay tratos nuevos.\n4. Una mejor [Casa de postas] trae más exploradores, más ciudades y más tratos.',

  'Scout.name.101': 'Trotamundos',
  'Scout.name.102': 'Rastreador',
  'Scout.name.103': 'Expedición',
  'Scout.desc.101':
    'Le gustan los caminos cortos y las charlas largas. Posibilidad de hallar una ciudad: {cityChance.101}',
  'Scout.desc.102': 'Conoce las estrellas por su nombre. Posibilidad de hallar una ciudad: {cityChance.102}',
  'Scout.desc.103': 'Tres amigos y demasiado equipaje. Posibilidad de hallar una ciudad: {cityChance.103}',
  'Scout.desc.focus.101':
    'Le gustan los caminos cortos y las charlas largas. Posibilidad de hallar una ciudad: {cityChance.101}',
  'Scout.desc.focus.102': 'Conoce las estrellas por su nombre. Posibilidad de hallar una ciudad: {cityChance.102}',
  'Scout.desc.focus.103': 'Tres amigos y demasiado equipaje. Posibilidad de hallar una ciudad: {cityChance.103}',

  'ScoutExploreView.title': '¿Hacia dónde?',
  'ScoutExploreView.btn.explore': 'Explorar',
  'ScoutExploreView.tip.east': 'Rumbo al este',
  'ScoutExploreView.tip.south': 'Rumbo al sur',
  'ScoutExploreView.tip.west': 'Rumbo al oeste',
  'ScoutExploreView.tip.north': 'Rumbo al norte',
  'ScoutExploreView.tip.startExplore': '¡En marcha! Cuando acabe la cuenta atrás, sabrás qué había por descubrir.',

  'ScoutSkipExploreView.title': 'Hacerlos volver',
  'ScoutSkipExploreView.desc':
    "¿Gastar <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{journeyEndCost} para saber las noticias ya mismo?",
  'ScoutSkipExploreView.tip.success': '¡Tus exploradores han vuelto! Mira lo que han encontrado',

  'ScoutUnlockView.title': 'Nuevo explorador',
  'ScoutUnlockView.btn.unlock': 'Reclutar',
  'ScoutUnlockView.tip.success': 'Un nuevo explorador se ha unido a ti',

  'ScoutResultView.settlement.title': 'Ciudad descubierta',
  'ScoutResultView.settlement.desc': 'Tus exploradores han encontrado una ciudad que quiere comerciar.',
  'ScoutResultView.rewards.title': 'Perdidos y premiados',
  'ScoutResultView.rewards.desc': 'Se perdieron por el camino, pero no vuelven con las manos vacías.',
  'ScoutResultView.btn.confirm': 'Confirmar',

  'Caravansary.btn.upgrade': 'Mejorar',
  'Caravansary.title.101': 'Pequeña casa de postas',
  'Caravansary.title.102': 'Casa de postas',
  'Caravansary.title.103': 'Gran casa de postas',
  'Caravansary.upgradeDesc.1':
    'Los exploradores tardan <color=#bbf778><outline color=#2c514f width=2>{journeyHours.102} horas</outline></color>',
  'Caravansary.upgradeDesc.2':
    'Comercio con <color=#bbf778><outline color=#2c514f width=2>{cities.102} ciudades</outline></color>',
  'Caravansary.upgradeDesc.3':
    '<color=#bbf778><outline color=#2c514f width=2>{trades.102}</outline></color> tratos al día',
  'Caravansary.upgradeDesc.4':
    'Los exploradores tardan <color=#bbf778><outline color=#2c514f width=2>{journeyHours.103} horas</outline></color>',
  'Caravansary.upgradeDesc.5':
    'Comercio con <color=#bbf778><outline color=#2c514f width=2>{cities.103} ciudades</outline></color>',
  'Caravansary.upgradeDesc.6':
    '<color=#bbf778><outline color=#2c514f width=2>{trades.103}</outline></color> tratos al día',
  'Caravansary.upgradeDesc.7':
    'Mercancías nuevas cada <color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.102} minutos</outline></color>',
  'Caravansary.upgradeDesc.8':
    'Mercancías nuevas cada <color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.103} minutos</outline></color>',
  'Caravansary.tip.success': 'Tu casa de postas ha crecido',

  'SettlementTradeView.btn.detail': 'Wiki',
  'SettlementTradeView.desc.sell': 'Lo que puedes comprar a esta ciudad',
  'SettlementTradeView.desc.recycle': 'Lo que puedes vender a esta ciudad',
  'SettlementTradeView.tab.sell': 'Comprar',
  'SettlementTradeView.tab.recycle': 'Vender',

  'SettlementItemDetailView.title.sell': 'Comprar',
  'SettlementItemDetailView.title.recycle': 'Vender',
  'SettlementItemDetailView.label.unitPrice': 'Precio actual:',
  'SettlementItemDetailView.btn.buy': 'Comprar',
  'SettlementItemDetailView.btn.sell': 'Vender',
  'SettlementItemDetailView.tip.success': 'Trato hecho',

  'SettlementInfoView.title': 'Wiki de la ciudad',

  'Settlement.type.1': 'Ciudad pequeña',
  'Settlement.type.2': 'Ciudad mediana',
  'Settlement.type.3': 'Ciudad grande',
  'Settlement.distance.near': 'Distancia: cerca',
  'Settlement.distance.far': 'Distancia: lejos',
  'Settlement.name.unknown': 'Ciudad desconocida',
};
