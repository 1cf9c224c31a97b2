/** Trade: the Posthouse, its scouts and dealing with cities. The cities themselves stand in the files cities-*. */
export default {
  'TradePage.title': 'Posto de correio',
  'TradePage.tip.empty': 'Nenhuma cidade à vista ainda. Envie batedores!',
  'TradePage.tip.scoutLocked': 'Suba o nível do posto de correio para ganhar este batedor',
  'TradePage.tip.tradesTomorrow': 'Os negócios de hoje acabaram. Amanhã tem mais',
  'TradePage.label.explore': 'Enviar',
  'TradePage.label.exploring': 'Explorando',
  'TradePage.label.claim': 'Ver resultado',
  'TradePage.label.refresh': 'Novas mercadorias em',
  'TradePage.label.refresh.focus': 'Foco até as novidades',
  'TradePage.label.tradeTimes': 'Negócios restantes',
  'TradePage.btn.upgarde': 'Subir de nível',
  'TradePage.rule.title': 'Como funciona o comércio',
  'TradePage.rule.desc':
    '1. Envie batedores para achar cidades.\n2. As cidades compram e vendem materiais. Os preços mudam, então fique de olho.\n3. De tempos em tempos, chegam novas mercadorias. Os negócios se renovam todo dia.\n4. Um [Posto de correio] de nível mais alto traz mais batedores, mais cidades e mais negócios.',
  'TradePage.rule.desc.focus':
    '1. Envie batedores para achar cidades. Eles seguem viagem mesmo quando você está longe.\n2. As cidades compram e vendem materiais. Os preços mudam, então fique de olho.\n3. De tempos em tempos, chegam novas mercadorias. Os negócios se renovam todo dia.\n4. Um [Posto de correio] de nível mais alto traz mais batedores, mais cidades e mais negócios.',

  'Scout.name.101': 'Andarilho',
  'Scout.name.102': 'Desbravador',
  'Scout.name.103': 'Expedição',
  'Scout.desc.101': 'Gosta de caminhos curtos e conversas longas. Chance de achar uma cidade: {cityChance.101}',
  'Scout.desc.102': 'Chama as estrelas pelo nome. Chance de achar uma cidade: {cityChance.102}',
  'Scout.desc.103': 'Três amigos e bagagem demais. Chance de achar uma cidade: {cityChance.103}',
  'Scout.desc.focus.101': 'Gosta de caminhos curtos e conversas longas. Chance de achar uma cidade: {cityChance.101}',
  'Scout.desc.focus.102': 'Chama as estrelas pelo nome. Chance de achar uma cidade: {cityChance.102}',
  'Scout.desc.focus.103': 'Três amigos e bagagem demais. Chance de achar uma cidade: {cityChance.103}',

  'ScoutExploreView.title': 'Para que lado?',
  'ScoutExploreView.btn.explore': 'Explorar',
  'ScoutExploreView.tip.east': 'Rumo ao leste',
  'ScoutExploreView.tip.south': 'Rumo ao sul',
  'ScoutExploreView.tip.west': 'Rumo ao oeste',
  'ScoutExploreView.tip.north': 'Rumo ao norte',
  'ScoutExploreView.tip.startExplore': 'Lá vão eles! Quando a contagem acabar, chegam as novidades.',

  'ScoutSkipExploreView.title': 'Chamar de volta',
  'ScoutSkipExploreView.desc':
    "Gastar <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{journeyEndCost} para saber das novidades agora mesmo?",
  'ScoutSkipExploreView.tip.success': 'Seus batedores voltaram! Veja o que eles acharam',

  'ScoutUnlockView.title': 'Novo batedor',
  'ScoutUnlockView.btn.unlock': 'Recrutar',
  'ScoutUnlockView.tip.success': 'Um novo batedor está com você',

  'ScoutResultView.settlement.title': 'Cidade descoberta',
  'ScoutResultView.settlement.desc': 'Seus batedores acharam uma cidade que gostaria de negociar.',
  'ScoutResultView.rewards.title': 'Perdidos e premiados',
  'ScoutResultView.rewards.desc': 'Eles se perderam, mas não voltaram de mãos vazias.',
  'ScoutResultView.btn.confirm': 'Confirmar',

  'Caravansary.btn.upgrade': 'Subir de nível',
  'Caravansary.title.101': 'Pequeno posto de correio',
  'Caravansary.title.102': 'Posto de correio',
  'Caravansary.title.103': 'Grande posto de correio',
  'Caravansary.upgradeDesc.1':
    'Os batedores ficam fora por <color=#bbf778><outline color=#2c514f width=2>{journeyHours.102} horas</outline></color>',
  'Caravansary.upgradeDesc.2':
    'Negocie com <color=#bbf778><outline color=#2c514f width=2>{cities.102} cidades</outline></color>',
  'Caravansary.upgradeDesc.3':
    '<color=#bbf778><outline color=#2c514f width=2>{trades.102}</outline></color> negócios por dia',
  'Caravansary.upgradeDesc.4':
    'Os batedores ficam fora por <color=#bbf778><outline color=#2c514f width=2>{journeyHours.103} horas</outline></color>',
  'Caravansary.upgradeDesc.5':
    'Negocie com <color=#bbf778><outline color=#2c514f width=2>{cities.103} cidades</outline></color>',
  'Caravansary.upgradeDesc.6':
    '<color=#bbf778><outline color=#2c514f width=2>{trades.103}</outline></color> negócios por dia',
  'Caravansary.upgradeDesc.7':
    'Novas mercadorias a cada <color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.102} minutos</outline></color>',
  'Caravansary.upgradeDesc.8':
    'Novas mercadorias a cada <color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.103} minutos</outline></color>',
  'Caravansary.tip.success': 'Seu posto de correio cresceu',

  'SettlementTradeView.btn.detail': 'Wiki',
  'SettlementTradeView.desc.sell': 'O que você pode comprar desta cidade',
  'SettlementTradeView.desc.recycle': 'O que você pode vender para esta cidade',
  'SettlementTradeView.tab.sell': 'Comprar',
  'SettlementTradeView.tab.recycle': 'Vender',

  'SettlementItemDetailView.title.sell': 'Comprar',
  'SettlementItemDetailView.title.recycle': 'Vender',
  'SettlementItemDetailView.label.unitPrice': 'Preço de agora:',
  'SettlementItemDetailView.btn.buy': 'Comprar',
  'SettlementItemDetailView.btn.sell': 'Vender',
  'SettlementItemDetailView.tip.success': 'Negócio fechado',

  'SettlementInfoView.title': 'Wiki da cidade',

  'Settlement.type.1': 'Cidade pequena',
  'Settlement.type.2': 'Cidade média',
  'Settlement.type.3': 'Cidade grande',
  'Settlement.distance.near': 'Distância: perto',
  'Settlement.distance.far': 'Distância: longe',
  'Settlement.name.unknown': 'Cidade oculta',
};
