/** What buildings, runes, ages and people do. Values come ready made with sign, percent mark and unit. */
export default {
  'Attribute.value.desc.1': '{0} / {1}',
  'Attribute.value.desc.2': '{0}',
  'Attribute.value.desc.4': '-{0} / {1}',
  // {0} amount, {1} time
  'Attribute.desc.101': 'Development <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> every {1}',
  'Attribute.desc.201': 'Population <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> every {1}',
  'Attribute.desc.401': 'Makes <color=#aed8ff><outline color=#404e8f width=2>{0}</outline></color> every {1}',
  // Stands before the text of 401.
  'Attribute.desc.materialConsume': 'Uses <color=#aed8ff><outline color=#404e8f width=2>{0}</outline></color>\n',
  'Attribute.desc.206': 'Room for people <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.301': 'Happiness <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.701': 'Productivity <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> every {1}',
  'Attribute.desc.706': 'Productivity limit <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.801': 'Productivity <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> every {1}',
  // {0} which buildings, {1} how much
  'Attribute.desc.102': '{0}: development <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.103': '{0}: development <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.104': '{0}: time for development <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.105': '{0}: time for development <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.202': '{0}: new people <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.203': '{0}: new people <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.204': '{0}: time for new people <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.205': '{0}: time for new people <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.207':
    '{0}: chance of more people <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.402': '{0}: materials <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.403': '{0}: materials <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.404': '{0}: time for materials <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.405': '{0}: time for materials <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.406':
    '{0}: chance of more materials <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10003': '{0}: building speed <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10004': '{0}: built at once',
  // {0} how much
  'Attribute.desc.10001': 'Clearing speed <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10002': 'Land is cleared at once',
  'Attribute.desc.10005':
    'Land cleared at the same time <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10006': 'Price of land <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10007':
    'Buildings built at the same time <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10008': 'Price of card levels <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10009': 'Highest card level <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10016': 'Villager quests <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10017':
    'Time to new villager quests <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10019': 'Time Jumps a day <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10020': 'Time between events <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10021': 'Time to claim an event <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10023': 'New choices in ruins <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10024': 'Price of scouts <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10025': 'Time scouts are away <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  // {0} names of scouts, {1} how much, in the same order
  'Attribute.desc.10026':
    '{0}: chance to find a city <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10028':
    'Time to new goods in cities <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  // Which buildings
  'Attribute.effectiveCondition.desc.0':
    '<color=#ffcf5c><outline color=#7d3822 width=2>This building</outline></color>',
  'Attribute.effectiveCondition.desc.1':
    '<color=#ffcf5c><outline color=#7d3822 width=2>All buildings</outline></color>',
  'Attribute.effectiveCondition.desc.2': '{0}',
  'Attribute.effectiveCondition.desc.3': '<color=#ffcf5c><outline color=#7d3822 width=2>Type: {0}</outline></color>',
  'Attribute.effectiveCondition.desc.4': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.5': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.6': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.7': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}, {1}</outline></color>',
  'Attribute.effectiveCondition.desc.8':
    '<color=#ffcf5c><outline color=#7d3822 width=2>Next door: {0}</outline></color>',
};
