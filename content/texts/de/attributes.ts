/** What buildings, runes, ages and people do. Values come ready made with sign, percent mark and unit. */
export default {
  'Attribute.value.desc.1': '{0} / {1}',
  'Attribute.value.desc.2': '{0}',
  'Attribute.value.desc.4': '-{0} / {1}',
  // {0} amount, {1} time
  'Attribute.desc.101': 'Entwicklung <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> alle {1}',
  'Attribute.desc.201': 'Bevölkerung <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> alle {1}',
  'Attribute.desc.401': 'Liefert <color=#aed8ff><outline color=#404e8f width=2>{0}</outline></color> alle {1}',
  // Stands before the text of 401.
  'Attribute.desc.materialConsume': 'Braucht <color=#aed8ff><outline color=#404e8f width=2>{0}</outline></color>\n',
  'Attribute.desc.206': 'Wohnraum <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.301': 'Zufriedenheit <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.701': 'Produktivität <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> alle {1}',
  'Attribute.desc.706': 'Grenze der Produktivität <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.801': 'Produktivität <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> alle {1}',
  // {0} which buildings, {1} how much
  'Attribute.desc.102': '{0}: Entwicklung <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.103': '{0}: Entwicklung <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.104': '{0}: Zeit für Entwicklung <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.105': '{0}: Zeit für Entwicklung <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.202': '{0}: neue Leute <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.203': '{0}: neue Leute <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.204': '{0}: Zeit für neue Leute <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.205': '{0}: Zeit für neue Leute <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.207':
    '{0}: Chance auf mehr Leute <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.402': '{0}: Material <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.403': '{0}: Material <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.404': '{0}: Zeit für Material <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.405': '{0}: Zeit für Material <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.406':
    '{0}: Chance auf mehr Material <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10003': '{0}: Bautempo <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10004': '{0}: sofort gebaut',
  // {0} how much
  'Attribute.desc.10001': 'Tempo beim Roden <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10002': 'Land ist sofort gerodet',
  'Attribute.desc.10005':
    'Gleichzeitig gerodete Felder <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10006': 'Preis für Land <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10007':
    'Gleichzeitig gebaute Gebäude <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10008': 'Preis für Kartenstufen <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10009': 'Höchste Kartenstufe <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10016': 'Bitten der Dorfbewohner <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10017':
    'Zeit bis zu neuen Bitten <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10019': 'Zeitsprünge am Tag <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10020':
    'Zeit zwischen Ereignissen <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10021': 'Zeit für ein Ereignis <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10023': 'Neue Auswahl in Ruinen <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10024': 'Preis für Kundschafter <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10025':
    'Reisezeit der Kundschafter <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  // {0} names of scouts, {1} how much, in the same order
  'Attribute.desc.10026':
    '{0}: Chance auf eine Stadt <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10028':
    'Zeit bis zu neuen Waren in Städten <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  // Which buildings
  'Attribute.effectiveCondition.desc.0':
    '<color=#ffcf5c><outline color=#7d3822 width=2>Dieses Gebäude</outline></color>',
  'Attribute.effectiveCondition.desc.1': '<color=#ffcf5c><outline color=#7d3822 width=2>Alle Gebäude</outline></color>',
  'Attribute.effectiveCondition.desc.2': '{0}',
  'Attribute.effectiveCondition.desc.3': '<color=#ffcf5c><outline color=#7d3822 width=2>Art: {0}</outline></color>',
  'Attribute.effectiveCondition.desc.4': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.5': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.6': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.7': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}, {1}</outline></color>',
  'Attribute.effectiveCondition.desc.8': '<color=#ffcf5c><outline color=#7d3822 width=2>Nebenan: {0}</outline></color>',
};
