/** What buildings, runes, ages and people do. Values come ready made with sign, percent mark and unit. */
export default {
  'Attribute.value.desc.1': '{0} / {1}',
  'Attribute.value.desc.2': '{0}',
  'Attribute.value.desc.4': '-{0} / {1}',
  // {0} amount, {1} time
  'Attribute.desc.101':
    'Développement <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> toutes les {1}',
  'Attribute.desc.201': 'Population <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> toutes les {1}',
  'Attribute.desc.401': 'Produit <color=#aed8ff><outline color=#404e8f width=2>{0}</outline></color> toutes les {1}',
  // Stands before the text of 401.
  'Attribute.desc.materialConsume': 'Utilise <color=#aed8ff><outline color=#404e8f width=2>{0}</outline></color>\n',
  'Attribute.desc.206': 'Logements <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.301': 'Bonheur <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.701':
    'Productivité <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> toutes les {1}',
  'Attribute.desc.706': 'Limite de productivité <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.801':
    'Productivité <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> toutes les {1}',
  // {0} which buildings, {1} how much
  'Attribute.desc.102': '{0} : développement <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.103': '{0} : développement <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.104':
    '{0} : délai du développement <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.105':
    '{0} : délai du développement <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.202': '{0} : nouveaux habitants <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.203': '{0} : nouveaux habitants <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.204': '{0} : délai des arrivées <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.205': '{0} : délai des arrivées <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.207':
    '{0} : chance d’arrivées en plus <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.402': '{0} : matériaux <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.403': '{0} : matériaux <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.404': '{0} : délai des matériaux <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.405': '{0} : délai des matériaux <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.406':
    '{0} : chance de matériaux en plus <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10003':
    '{0} : vitesse de construction <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10004': '{0} : construction immédiate',
  // {0} how much
  'Attribute.desc.10001': 'Vitesse de défrichage <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10002': 'Défrichage immédiat',
  'Attribute.desc.10005':
    'Parcelles défrichées à la fois <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10006': 'Prix des terres <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10007':
    'Bâtiments construits à la fois <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10008':
    'Prix des niveaux de carte <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10009':
    'Niveau maximal des cartes <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10016': 'Demandes des villageois <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10017':
    'Délai avant de nouvelles demandes <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10019':
    'Sauts dans le temps par jour <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10020':
    'Temps entre les événements <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10021':
    'Temps pour profiter d’un événement <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10023':
    'Nouveaux choix dans les ruines <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10024': 'Prix des éclaireurs <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10025':
    'Temps de voyage des éclaireurs <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  // {0} names of scouts, {1} how much, in the same order
  'Attribute.desc.10026':
    '{0} : chance de trouver une ville <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10028':
    'Délai avant de nouvelles marchandises <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  // Which buildings
  'Attribute.effectiveCondition.desc.0': '<color=#ffcf5c><outline color=#7d3822 width=2>Ce bâtiment</outline></color>',
  'Attribute.effectiveCondition.desc.1':
    '<color=#ffcf5c><outline color=#7d3822 width=2>Tous les bâtiments</outline></color>',
  'Attribute.effectiveCondition.desc.2': '{0}',
  'Attribute.effectiveCondition.desc.3': '<color=#ffcf5c><outline color=#7d3822 width=2>Type : {0}</outline></color>',
  'Attribute.effectiveCondition.desc.4': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.5': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.6': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.7': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}, {1}</outline></color>',
  'Attribute.effectiveCondition.desc.8': '<color=#ffcf5c><outline color=#7d3822 width=2>À côté : {0}</outline></color>',
};
