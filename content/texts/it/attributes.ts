/** What buildings, runes, ages and people do. Values come ready made with sign, percent mark and unit. */
export default {
  'Attribute.value.desc.1': '{0} / {1}',
  'Attribute.value.desc.2': '{0}',
  'Attribute.value.desc.4': '-{0} / {1}',
  // {0} amount, {1} time
  'Attribute.desc.101': 'Sviluppo <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> ogni {1}',
  'Attribute.desc.201': 'Popolazione <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> ogni {1}',
  'Attribute.desc.401': 'Produce <color=#aed8ff><outline color=#404e8f width=2>{0}</outline></color> ogni {1}',
  // Stands before the text of 401.
  'Attribute.desc.materialConsume': 'Usa <color=#aed8ff><outline color=#404e8f width=2>{0}</outline></color>\n',
  'Attribute.desc.206': 'Alloggi <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.301': 'Felicità <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.701': 'Produttività <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> ogni {1}',
  'Attribute.desc.706': 'Limite di produttività <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.801': 'Produttività <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> ogni {1}',
  // {0} which buildings, {1} how much
  'Attribute.desc.102': '{0}: sviluppo <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.103': '{0}: sviluppo <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.104':
    '{0}: tempo per lo sviluppo <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.105':
    '{0}: tempo per lo sviluppo <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.202': '{0}: nuova gente <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.203': '{0}: nuova gente <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.204':
    '{0}: tempo per la nuova gente <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.205':
    '{0}: tempo per la nuova gente <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.207':
    '{0}: possibilità di più gente <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.402': '{0}: materiali <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.403': '{0}: materiali <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.404':
    '{0}: tempo per i materiali <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.405':
    '{0}: tempo per i materiali <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.406':
    '{0}: possibilità di più materiali <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10003':
    '{0}: velocità di costruzione <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10004': '{0}: costruzione immediata',
  // {0} how much
  'Attribute.desc.10001': 'Velocità di bonifica <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10002': 'La bonifica è immediata',
  'Attribute.desc.10005':
    'Terreni bonificati alla volta <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10006': 'Prezzo della terra <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10007':
    'Edifici costruiti alla volta <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10008':
    'Prezzo dei livelli delle carte <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10009':
    'Livello massimo delle carte <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10016':
    'Richieste degli abitanti <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10017':
    'Tempo fino a nuove richieste <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10019':
    'Salti nel tempo al giorno <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10020': 'Tempo tra gli eventi <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10021':
    'Tempo per approfittare di un evento <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10023':
    'Nuove scelte nelle rovine <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10024':
    'Prezzo degli esploratori <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10025':
    'Tempo di viaggio degli esploratori <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  // {0} names of scouts, {1} how much, in the same order
  'Attribute.desc.10026':
    '{0}: possibilità di trovare una città <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10028':
    'Tempo fino a nuove merci nelle città <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  // Which buildings
  'Attribute.effectiveCondition.desc.0':
    '<color=#ffcf5c><outline color=#7d3822 width=2>Questo edificio</outline></color>',
  'Attribute.effectiveCondition.desc.1':
    '<color=#ffcf5c><outline color=#7d3822 width=2>Tutti gli edifici</outline></color>',
  'Attribute.effectiveCondition.desc.2': '{0}',
  'Attribute.effectiveCondition.desc.3': '<color=#ffcf5c><outline color=#7d3822 width=2>Tipo: {0}</outline></color>',
  'Attribute.effectiveCondition.desc.4': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.5': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.6': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.7': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}, {1}</outline></color>',
  'Attribute.effectiveCondition.desc.8': '<color=#ffcf5c><outline color=#7d3822 width=2>Accanto: {0}</outline></color>',
};
