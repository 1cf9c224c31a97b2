/** What buildings, runes, ages and people do. Values come ready made with sign, percent mark and unit. */
export default {
  'Attribute.value.desc.1': '{0} / {1}',
  'Attribute.value.desc.2': '{0}',
  'Attribute.value.desc.4': '-{0} / {1}',
  // {0} amount, {1} time
  'Attribute.desc.101':
    'Desenvolvimento <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> a cada {1}',
  'Attribute.desc.201': 'População <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> a cada {1}',
  'Attribute.desc.401': 'Produz <color=#aed8ff><outline color=#404e8f width=2>{0}</outline></color> a cada {1}',
  // Stands before the text of 401.
  'Attribute.desc.materialConsume': 'Gasta <color=#aed8ff><outline color=#404e8f width=2>{0}</outline></color>\n',
  'Attribute.desc.206': 'Espaço para moradores <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.301': 'Felicidade <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.701': 'Produtividade <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> a cada {1}',
  'Attribute.desc.706': 'Limite de produtividade <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.801': 'Produtividade <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> a cada {1}',
  // {0} which buildings, {1} how much
  'Attribute.desc.102': '{0}: desenvolvimento <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.103': '{0}: desenvolvimento <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.104':
    '{0}: tempo de espera pelo desenvolvimento <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.105':
    '{0}: tempo de espera pelo desenvolvimento <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.202': '{0}: novos moradores <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.203': '{0}: novos moradores <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.204':
    '{0}: tempo até novos moradores <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.205':
    '{0}: tempo até novos moradores <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.207':
    '{0}: chance de mais moradores <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.402': '{0}: materiais <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.403': '{0}: materiais <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.404': '{0}: tempo de produção <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.405': '{0}: tempo de produção <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.406':
    '{0}: chance de mais materiais <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10003': '{0}: velocidade de obra <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10004': '{0}: prontas na hora',
  // {0} how much
  'Attribute.desc.10001':
    'Velocidade para desbravar <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10002': 'A terra é desbravada na hora',
  'Attribute.desc.10005':
    'Terrenos desbravados ao mesmo tempo <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10006': 'Preço da terra <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10007': 'Obras ao mesmo tempo <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10008':
    'Preço dos níveis de carta <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10009': 'Nível máximo das cartas <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10016': 'Pedidos dos aldeões <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10017': 'Tempo até novos pedidos <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10019': 'Saltos no tempo por dia <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10020': 'Tempo entre eventos <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10021':
    'Tempo para resgatar um evento <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10023': 'Novas opções nas ruínas <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10024': 'Preço dos batedores <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10025':
    'Tempo de viagem dos batedores <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  // {0} names of scouts, {1} how much, in the same order
  'Attribute.desc.10026':
    '{0}: chance de achar uma cidade <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10028':
    'Tempo até novas mercadorias nas cidades <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  // Which buildings
  'Attribute.effectiveCondition.desc.0':
    '<color=#ffcf5c><outline color=#7d3822 width=2>Esta construção</outline></color>',
  'Attribute.effectiveCondition.desc.1':
    '<color=#ffcf5c><outline color=#7d3822 width=2>Todas as construções</outline></color>',
  'Attribute.effectiveCondition.desc.2': '{0}',
  'Attribute.effectiveCondition.desc.3': '<color=#ffcf5c><outline color=#7d3822 width=2>Tipo: {0}</outline></color>',
  'Attribute.effectiveCondition.desc.4': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.5': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.6': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.7': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}, {1}</outline></color>',
  'Attribute.effectiveCondition.desc.8': '<color=#ffcf5c><outline color=#7d3822 width=2>Ao lado: {0}</outline></color>',
};
