/** Trade: the Posthouse, its scouts and dealing with cities. The cities themselves stand in the files cities-*. */
export default {
  'TradePage.title': 'Stazione di posta',
  'TradePage.tip.empty': 'Ancora nessuna città in vista. Manda degli esploratori!',
  'TradePage.tip.scoutLocked': 'Migliora la stazione di posta per avere questo esploratore',
  'TradePage.tip.tradesTomorrow': 'Gli affari di oggi sono finiti. Domani ce ne sono di nuovi',
  'TradePage.label.explore': 'Manda',
  'TradePage.label.exploring': 'In viaggio',
  'TradePage.label.claim': 'Vedi il risultato',
  'TradePage.label.refresh': 'Nuove merci tra',
  'TradePage.label.refresh.focus': 'Focus fino alle novità',
  'TradePage.label.tradeTimes': 'Affari rimasti',
  'TradePage.btn.upgarde': 'Migliora',
  'TradePage.rule.title': 'Come funziona il commercio',
  'TradePage.rule.desc':
    '1. Manda gli esploratori a cercare città.\n2. Le città comprano e vendono materiali. I prezzi cambiano, quindi tienili d’occhio.\n3. Dopo un po’ arrivano merci nuove, e ogni giorno nuovi affari.\n4. Una [Stazione di posta] migliore porta più esploratori, più città e più affari.',
  'TradePage.rule.desc.focus':
    '1. Manda gli esploratori a cercare città. Vanno avanti anche quando non ci sei.\n2. Le città comprano e vendono materiali. I prezzi cambiano, quindi tienili d’occhio.\n3. Dopo un po’ arrivano merci nuove, e ogni giorno nuovi affari.\n4. Una [Stazione di posta] migliore porta più esploratori, più città e più affari.',

  'Scout.name.101': 'Giramondo',
  'Scout.name.102': 'Apripista',
  'Scout.name.103': 'Spedizione',
  'Scout.desc.101': 'Ama le strade corte e le chiacchiere lunghe. Possibilità di trovare una città: {cityChance.101}',
  'Scout.desc.102': 'Conosce le stelle per nome. Possibilità di trovare una città: {cityChance.102}',
  'Scout.desc.103': 'Tre amici e troppi bagagli. Possibilità di trovare una città: {cityChance.103}',
  'Scout.desc.focus.101':
    'Ama le strade corte e le chiacchiere lunghe. Possibilità di trovare una città: {cityChance.101}',
  'Scout.desc.focus.102': 'Conosce le stelle per nome. Possibilità di trovare una città: {cityChance.102}',
  'Scout.desc.focus.103': 'Tre amici e troppi bagagli. Possibilità di trovare una città: {cityChance.103}',

  'ScoutExploreView.title': 'Da che parte?',
  'ScoutExploreView.btn.explore': 'Esplora',
  'ScoutExploreView.tip.east': 'In viaggio verso est',
  'ScoutExploreView.tip.south': 'In viaggio verso sud',
  'ScoutExploreView.tip.west': 'In viaggio verso ovest',
  'ScoutExploreView.tip.north': 'In viaggio verso nord',
  'ScoutExploreView.tip.startExplore': 'Si parte! Alla fine del conto alla rovescia saprai che cosa c’era da scoprire.',

  'ScoutSkipExploreView.title': 'Richiamali',
  'ScoutSkipExploreView.desc':
    "Spendere <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{journeyEndCost} per avere subito le notizie?",
  'ScoutSkipExploreView.tip.success': 'I tuoi esploratori sono tornati! Guarda che cosa hanno trovato',

  'ScoutUnlockView.title': 'Nuovo esploratore',
  'ScoutUnlockView.btn.unlock': 'Recluta',
  'ScoutUnlockView.tip.success': 'Un nuovo esploratore è con te',

  'ScoutResultView.settlement.title': 'Città scoperta',
  'ScoutResultView.settlement.desc': 'I tuoi esploratori hanno trovato una città che vorrebbe commerciare.',
  'ScoutResultView.rewards.title': 'Persi e premiati',
  'ScoutResultView.rewards.desc': 'Hanno sbagliato strada, ma non tornano a mani vuote.',
  'ScoutResultView.btn.confirm': 'Conferma',

  'Caravansary.btn.upgrade': 'Migliora',
  'Caravansary.title.101': 'Piccola stazione',
  'Caravansary.title.102': 'Stazione di posta',
  'Caravansary.title.103': 'Grande stazione',
  'Caravansary.upgradeDesc.1':
    'Gli esploratori stanno via <color=#bbf778><outline color=#2c514f width=2>{journeyHours.102} ore</outline></color>',
  'Caravansary.upgradeDesc.2':
    'Commercio con <color=#bbf778><outline color=#2c514f width=2>{cities.102} città</outline></color>',
  'Caravansary.upgradeDesc.3':
    '<color=#bbf778><outline color=#2c514f width=2>{trades.102}</outline></color> affari al giorno',
  'Caravansary.upgradeDesc.4':
    'Gli esploratori stanno via <color=#bbf778><outline color=#2c514f width=2>{journeyHours.103} ore</outline></color>',
  'Caravansary.upgradeDesc.5':
    'Commercio con <color=#bbf778><outline color=#2c514f width=2>{cities.103} città</outline></color>',
  'Caravansary.upgradeDesc.6':
    '<color=#bbf778><outline color=#2c514f width=2>{trades.103}</outline></color> affari al giorno',
  'Caravansary.upgradeDesc.7':
    'Nuove merci ogni <color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.102} minuti</outline></color>',
  'Caravansary.upgradeDesc.8':
    'Nuove merci ogni <color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.103} minuti</outline></color>',
  'Caravansary.tip.success': 'La tua stazione di posta è cresciuta',

  'SettlementTradeView.btn.detail': 'Wiki',
  'SettlementTradeView.desc.sell': 'Quello che puoi comprare da questa città',
  'SettlementTradeView.desc.recycle': 'Quello che puoi vendere a questa città',
  'SettlementTradeView.tab.sell': 'Compra',
  'SettlementTradeView.tab.recycle': 'Vendi',

  'SettlementItemDetailView.title.sell': 'Compra',
  'SettlementItemDetailView.title.recycle': 'Vendi',
  'SettlementItemDetailView.label.unitPrice': 'Prezzo attuale:',
  'SettlementItemDetailView.btn.buy': 'Compra',
  'SettlementItemDetailView.btn.sell': 'Vendi',
  'SettlementItemDetailView.tip.success': 'Affare fatto',

  'SettlementInfoView.title': 'Wiki della città',

  'Settlement.type.1': 'Città piccola',
  'Settlement.type.2': 'Città media',
  'Settlement.type.3': 'Città grande',
  'Settlement.distance.near': 'Distanza: vicina',
  'Settlement.distance.far': 'Distanza: lontana',
  'Settlement.name.unknown': 'Città sconosciuta',
};
