/** What buildings, runes, ages and people do. Values come ready made with sign, percent mark and unit. */
export default {
  'Attribute.value.desc.1': '{0} / {1}',
  'Attribute.value.desc.2': '{0}',
  'Attribute.value.desc.4': '-{0} / {1}',
  // {0} amount, {1} time
  'Attribute.desc.101': 'Развитие <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> раз в {1}',
  'Attribute.desc.201': 'Население <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> раз в {1}',
  'Attribute.desc.401': 'Даёт <color=#aed8ff><outline color=#404e8f width=2>{0}</outline></color> раз в {1}',
  // Stands before the text of 401.
  'Attribute.desc.materialConsume': 'Тратит <color=#aed8ff><outline color=#404e8f width=2>{0}</outline></color>\n',
  'Attribute.desc.206': 'Место для жителей <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.301': 'Счастье <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.701': 'Выработка <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> раз в {1}',
  'Attribute.desc.706': 'Предел выработки <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.801': 'Выработка <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> раз в {1}',
  // {0} which buildings, {1} how much
  'Attribute.desc.102': '{0}: развитие <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.103': '{0}: развитие <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.104': '{0}: время на развитие <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.105': '{0}: время на развитие <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.202': '{0}: новые жители <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.203': '{0}: новые жители <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.204':
    '{0}: время до новых жителей <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.205':
    '{0}: время до новых жителей <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.207':
    '{0}: шанс на новых жителей <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.402': '{0}: материалы <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.403': '{0}: материалы <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.404': '{0}: время на материалы <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.405': '{0}: время на материалы <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.406':
    '{0}: шанс получить больше материалов <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10003': '{0}: скорость стройки <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10004': '{0}: строятся сразу',
  // {0} how much
  'Attribute.desc.10001': 'Скорость расчистки <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10002': 'Земля расчищается сразу',
  'Attribute.desc.10005':
    'Расчищается участков одновременно <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10006': 'Цена земли <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10007':
    'Строится зданий одновременно <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10008': 'Цена уровней карт <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10009': 'Высший уровень карт <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10016': 'Просьбы жителей <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10017': 'Время до новых просьб <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10019':
    'Прыжки во времени за день <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10020': 'Время между событиями <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10021':
    'Время, чтобы успеть на событие <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10023': 'Новый выбор в руинах <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10024': 'Цена разведчиков <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10025':
    'Время разведчиков в пути <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  // {0} names of scouts, {1} how much, in the same order
  'Attribute.desc.10026': '{0}: шанс найти город <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10028':
    'Время до новых товаров в городах <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  // Which buildings
  'Attribute.effectiveCondition.desc.0': '<color=#ffcf5c><outline color=#7d3822 width=2>Это здание</outline></color>',
  'Attribute.effectiveCondition.desc.1': '<color=#ffcf5c><outline color=#7d3822 width=2>Все здания</outline></color>',
  'Attribute.effectiveCondition.desc.2': '{0}',
  'Attribute.effectiveCondition.desc.3': '<color=#ffcf5c><outline color=#7d3822 width=2>Тип: {0}</outline></color>',
  'Attribute.effectiveCondition.desc.4': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.5': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.6': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.7': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}, {1}</outline></color>',
  'Attribute.effectiveCondition.desc.8':
    '<color=#ffcf5c><outline color=#7d3822 width=2>По соседству: {0}</outline></color>',
};
