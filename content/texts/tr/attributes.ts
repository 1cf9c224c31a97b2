/** What buildings, runes, ages and people do. Values come ready made with sign, percent mark and unit. */
export default {
  'Attribute.value.desc.1': '{0} / {1}',
  'Attribute.value.desc.2': '{0}',
  'Attribute.value.desc.4': '-{0} / {1}',
  // {0} amount, {1} time
  'Attribute.desc.101': 'Her {1}: gelişim <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.201': 'Her {1}: nüfus <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.401': 'Her {1}: <color=#aed8ff><outline color=#404e8f width=2>{0}</outline></color> üretir',
  // Stands before the text of 401.
  'Attribute.desc.materialConsume': 'Harcar: <color=#aed8ff><outline color=#404e8f width=2>{0}</outline></color>\n',
  'Attribute.desc.206': 'Kalacak yer <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.301': 'Mutluluk <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.701': 'Her {1}: verimlilik <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.706': 'Verimlilik sınırı <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.801': 'Her {1}: verimlilik <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  // {0} which buildings, {1} how much
  'Attribute.desc.102': '{0}: gelişim <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.103': '{0}: gelişim <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.104':
    '{0}: gelişim bekleme süresi <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.105':
    '{0}: gelişim bekleme süresi <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.202': '{0}: yeni sakinler <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.203': '{0}: yeni sakinler <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.204':
    '{0}: yeni sakinleri bekleme süresi <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.205':
    '{0}: yeni sakinleri bekleme süresi <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.207': '{0}: daha çok sakin şansı <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.402': '{0}: malzeme <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.403': '{0}: malzeme <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.404': '{0}: malzeme süresi <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.405': '{0}: malzeme süresi <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.406':
    '{0}: daha çok malzeme şansı <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10003': '{0}: inşaat hızı <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10004': '{0}: anında inşa edilir',
  // {0} how much
  'Attribute.desc.10001': 'Arazi açma hızı <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10002': 'Arazi anında açılır',
  'Attribute.desc.10005': 'Aynı anda açılan arazi <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10006': 'Arazi fiyatı <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10007':
    'Aynı anda inşa edilen bina <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10008': 'Kart seviyesi fiyatı <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10009': 'En yüksek kart seviyesi <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10016': 'Köylü görevleri <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10017':
    'Yeni köylü görevi süresi <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10019': 'Günlük Zaman Sıçraması <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10020': 'Olaylar arasındaki süre <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10021': 'Olaya yetişme süresi <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10023':
    'Harabelerde yeni seçenek <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10024': 'Kâşif fiyatı <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10025':
    'Kâşiflerin yolda geçirdiği süre <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  // {0} names of scouts, {1} how much, in the same order
  'Attribute.desc.10026': '{0}: şehir bulma şansı <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10028':
    'Şehirlere yeni mal gelme süresi <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  // Which buildings
  'Attribute.effectiveCondition.desc.0': '<color=#ffcf5c><outline color=#7d3822 width=2>Bu bina</outline></color>',
  'Attribute.effectiveCondition.desc.1': '<color=#ffcf5c><outline color=#7d3822 width=2>Tüm binalar</outline></color>',
  'Attribute.effectiveCondition.desc.2': '{0}',
  'Attribute.effectiveCondition.desc.3': '<color=#ffcf5c><outline color=#7d3822 width=2>Tür: {0}</outline></color>',
  'Attribute.effectiveCondition.desc.4': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.5': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.6': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.7': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}, {1}</outline></color>',
  'Attribute.effectiveCondition.desc.8':
    '<color=#ffcf5c><outline color=#7d3822 width=2>Yan komşu: {0}</outline></color>',
};
