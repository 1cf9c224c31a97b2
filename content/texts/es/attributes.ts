/** What buildings, runes, ages and people do. Values come ready made with sign, percent mark and unit. */
export default {
  'Attribute.value.desc.1': '{0} / {1}',
  'Attribute.value.desc.2': '{0}',
  'Attribute.value.desc.4': '-{0} / {1}',
  // {0} amount, {1} time
  'Attribute.desc.101': 'Desarrollo <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> cada {1}',
  'Attribute.desc.201': 'Población <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> cada {1}',
  'Attribute.desc.401': 'Produce <color=#aed8ff><outline color=#404e8f width=2>{0}</outline></color> cada {1}',
  // Stands before the text of 401.
  'Attribute.desc.materialConsume': 'Usa <color=#aed8ff><outline color=#404e8f width=2>{0}</outline></color>\n',
  'Attribute.desc.206': 'Espacio para vivir <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.301': 'Felicidad <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.701': 'Productividad <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> cada {1}',
  'Attribute.desc.706': 'Límite de productividad <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.801': 'Productividad <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> cada {1}',
  // {0} which buildings, {1} how much
  'Attribute.desc.102': '{0}: desarrollo <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.103': '{0}: desarrollo <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.104':
    '{0}: tiempo para dar desarrollo <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.105':
    '{0}: tiempo para dar desarrollo <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.202': '{0}: gente nueva <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.203': '{0}: gente nueva <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.204':
    '{0}: tiempo para atraer gente <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.205':
    '{0}: tiempo para atraer gente <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.207':
    '{0}: posibilidad de más gente <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.402': '{0}: materiales <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.403': '{0}: materiales <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.404':
    '{0}: tiempo para dar materiales <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.405':
    '{0}: tiempo para dar materiales <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.406':
    '{0}: posibilidad de más materiales <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10003':
    '{0}: velocidad de construcción <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10004': '{0}: construcción inmediata',
  // {0} how much
  'Attribute.desc.10001': 'Velocidad para despejar <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10002': 'La tierra se despeja al instante',
  'Attribute.desc.10005':
    'Parcelas despejadas a la vez <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10006': 'Precio de la tierra <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10007':
    'Edificios construidos a la vez <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10008':
    'Precio de los niveles de carta <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10009':
    'Nivel máximo de las cartas <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10016':
    'Encargos de los aldeanos <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10017':
    'Tiempo hasta nuevos encargos <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10019':
    'Saltos temporales al día <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10020': 'Tiempo entre eventos <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10021':
    'Tiempo para aprovechar un evento <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10023':
    'Nuevas opciones en las ruinas <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10024':
    'Precio de los exploradores <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10025':
    'Tiempo de viaje de los exploradores <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  // {0} names of scouts, {1} how much, in the same order
  'Attribute.desc.10026':
    '{0}: posibilidad de hallar una ciudad <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10028':
    'Tiempo hasta nuevas mercancías <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  // Which buildings
  'Attribute.effectiveCondition.desc.0':
    '<color=#ffcf5c><outline color=#7d3822 width=2>Este edificio</outline></color>',
  'Attribute.effectiveCondition.desc.1':
    '<color=#ffcf5c><outline color=#7d3822 width=2>Todos los edificios</outline></color>',
  'Attribute.effectiveCondition.desc.2': '{0}',
  'Attribute.effectiveCondition.desc.3': '<color=#ffcf5c><outline color=#7d3822 width=2>Tipo: {0}</outline></color>',
  'Attribute.effectiveCondition.desc.4': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.5': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.6': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.7': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}, {1}</outline></color>',
  'Attribute.effectiveCondition.desc.8': '<color=#ffcf5c><outline color=#7d3822 width=2>Al lado: {0}</outline></color>',
};
