/** Trade: the Posthouse, its scouts and dealing with cities. The cities themselves stand in the files cities-*. */
export default {
  'TradePage.title': 'Relais',
  'TradePage.tip.empty': 'Pas encore de ville en vue. Envoie des éclaireurs !',
  'TradePage.tip.scoutLocked': 'Améliore le relais pour gagner cet éclaireur',
  'TradePage.tip.tradesTomorrow': 'Tous les échanges du jour sont faits. Il y en aura d’autres demain',
  'TradePage.label.explore': 'Envoyer',
  'TradePage.label.exploring': 'En chemin',
  'TradePage.label.claim': 'Voir le résultat',
  'TradePage.label.refresh': 'Nouvelles marchandises dans',
  'TradePage.label.refresh.focus': 'Concentration avant arrivage',
  'TradePage.label.tradeTimes': 'Échanges restants',
  'TradePage.btn.upgarde': 'Améliorer',
  'TradePage.rule.title': 'Le commerce, mode d’emploi',
  'TradePage.rule.desc':
    '1. Envoie des éclaireurs chercher des villes.\n2. Les villes achètent et vendent des matériaux. Leurs prix bougent, alors garde l’œil ouvert.\n3. De nouvelles marchandises arrivent au bout d’un moment, et de nouveaux échanges chaque jour.\n4. Un meilleur [Relais] donne plus d’éclaireurs, plus de villes et plus d’échanges.',
  'TradePage.rule.desc.focus':
    '1. Envoie des éclaireurs chercher des villes. Ils avancent même quand tu n’es pas là.\n2. Les villes achètent et vendent des matériaux. Leurs prix bougent, alors garde l’œil ouvert.\n3. De nouvelles marchandises arrivent au bout d’un moment, et de nouveaux échanges chaque jour.\n4. Un meilleur [Relais] donne plus d’éclaireurs, plus de villes et plus d’échanges.',

  'Scout.name.101': 'Vagabond',
  'Scout.name.102': 'Pisteur',
  'Scout.name.103': 'Expédition',
  'Scout.desc.101': 'Aime les petits chemins et les longues causettes. Chance de trouver une ville : {cityChance.101}',
  'Scout.desc.102': 'Connaît les étoiles par leur nom. Chance de trouver une ville : {cityChance.102}',
  'Scout.desc.103': 'Trois amis et beaucoup trop de bagages. Chance de trouver une ville : {cityChance.103}',
  'Scout.desc.focus.101':
    'Aime les petits chemins et les longues causettes. Chance de trouver une ville : {cityChance.101}',
  'Scout.desc.focus.102': 'Connaît les étoiles par leur nom. Chance de trouver une ville : {cityChance.102}',
  'Scout.desc.focus.103': 'Trois amis et beaucoup trop de bagages. Chance de trouver une ville : {cityChance.103}',

  'ScoutExploreView.title': 'De quel côté ?',
  'ScoutExploreView.btn.explore': 'Explorer',
  'ScoutExploreView.tip.east': 'En route vers l’est',
  'ScoutExploreView.tip.south': 'En route vers le sud',
  'ScoutExploreView.tip.west': 'En route vers l’ouest',
  'ScoutExploreView.tip.north': 'En route vers le nord',
  'ScoutExploreView.tip.startExplore':
    'C’est parti ! À la fin du compte à rebours, tu sauras ce qu’il y avait à découvrir.',

  'ScoutSkipExploreView.title': 'Les rappeler',
  'ScoutSkipExploreView.desc':
    "Donner <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{journeyEndCost} pour avoir les nouvelles tout de suite ?",
  'ScoutSkipExploreView.tip.success': 'Tes éclaireurs sont rentrés ! Viens voir ce qu’ils ont trouvé',

  'ScoutUnlockView.title': 'Nouvel éclaireur',
  'ScoutUnlockView.btn.unlock': 'Recruter',
  'ScoutUnlockView.tip.success': 'Un nouvel éclaireur t’a rejoint',

  'ScoutResultView.settlement.title': 'Ville découverte',
  'ScoutResultView.settlement.desc': 'Tes éclaireurs ont trouvé une ville qui aimerait commercer.',
  'ScoutResultView.rewards.title': 'Perdus mais pas bredouilles',
  'ScoutResultView.rewards.desc': 'Ils se sont trompés de chemin, mais ils ne rentrent pas les mains vides.',
  'ScoutResultView.btn.confirm': 'Confirmer',

  'Caravansary.btn.upgrade': 'Améliorer',
  'Caravansary.title.101': 'Petit relais',
  'Caravansary.title.102': 'Relais',
  'Caravansary.title.103': 'Grand relais',
  'Caravansary.upgradeDesc.1':
    'Les éclaireurs partent <color=#bbf778><outline color=#2c514f width=2>{journeyHours.102} heures</outline></color>',
  'Caravansary.upgradeDesc.2':
    'Commerce avec <color=#bbf778><outline color=#2c514f width=2>{cities.102} villes</outline></color>',
  'Caravansary.upgradeDesc.3':
    '<color=#bbf778><outline color=#2c514f width=2>{trades.102}</outline></color> échanges par jour',
  'Caravansary.upgradeDesc.4':
    'Les éclaireurs partent <color=#bbf778><outline color=#2c514f width=2>{journeyHours.103} heures</outline></color>',
  'Caravansary.upgradeDesc.5':
    'Commerce avec <color=#bbf778><outline color=#2c514f width=2>{cities.103} villes</outline></color>',
  'Caravansary.upgradeDesc.6':
    '<color=#bbf778><outline color=#2c514f width=2>{trades.103}</outline></color> échanges par jour',
  'Caravansary.upgradeDesc.7':
    'Du nouveau toutes les <color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.102} minutes</outline></color>',
  'Caravansary.upgradeDesc.8':
    'Du nouveau toutes les <color=#bbf778><outline color=#2c514f width=2>{newGoodsMinutes.103} minutes</outline></color>',
  'Caravansary.tip.success': 'Ton relais s’est agrandi',

  'SettlementTradeView.btn.detail': 'Wiki',
  'SettlementTradeView.desc.sell': 'Ce que tu peux acheter à cette ville',
  'SettlementTradeView.desc.recycle': 'Ce que tu peux vendre à cette ville',
  'SettlementTradeView.tab.sell': 'Acheter',
  'SettlementTradeView.tab.recycle': 'Vendre',

  'SettlementItemDetailView.title.sell': 'Acheter',
  'SettlementItemDetailView.title.recycle': 'Vendre',
  'SettlementItemDetailView.label.unitPrice': 'Prix du moment :',
  'SettlementItemDetailView.btn.buy': 'Acheter',
  'SettlementItemDetailView.btn.sell': 'Vendre',
  'SettlementItemDetailView.tip.success': 'Marché conclu',

  'SettlementInfoView.title': 'Wiki de la ville',

  'Settlement.type.1': 'Petite ville',
  'Settlement.type.2': 'Ville moyenne',
  'Settlement.type.3': 'Grande ville',
  'Settlement.distance.near': 'Distance : courte',
  'Settlement.distance.far': 'Distance : longue',
  'Settlement.name.unknown': 'Ville inconnue',
};
