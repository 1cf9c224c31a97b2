/** What buildings, runes, ages and people do. Values come ready made with sign, percent mark and unit. */
export default {
  'Attribute.value.desc.1': '{0} / {1}',
  'Attribute.value.desc.2': '{0}',
  'Attribute.value.desc.4': '-{0} / {1}',
  // {0} amount, {1} time
  'Attribute.desc.101': 'Phát triển <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> mỗi {1}',
  'Attribute.desc.201': 'Dân số <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> mỗi {1}',
  'Attribute.desc.401': 'Làm ra <color=#aed8ff><outline color=#404e8f width=2>{0}</outline></color> mỗi {1}',
  // Stands before the text of 401.
  'Attribute.desc.materialConsume': 'Dùng <color=#aed8ff><outline color=#404e8f width=2>{0}</outline></color>\n',
  'Attribute.desc.206': 'Chỗ ở <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.301': 'Hạnh phúc <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.701': 'Năng suất <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> mỗi {1}',
  'Attribute.desc.706': 'Giới hạn năng suất <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.801': 'Năng suất <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color> mỗi {1}',
  // {0} which buildings, {1} how much
  'Attribute.desc.102': '{0}: phát triển <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.103': '{0}: phát triển <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.104': '{0}: chu kỳ phát triển <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.105': '{0}: chu kỳ phát triển <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.202': '{0}: dân mới <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.203': '{0}: dân mới <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.204': '{0}: chu kỳ đón dân <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.205': '{0}: chu kỳ đón dân <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.207': '{0}: cơ hội đón thêm dân <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.402': '{0}: nguyên liệu <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.403': '{0}: nguyên liệu <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.404':
    '{0}: chu kỳ làm nguyên liệu <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.405':
    '{0}: chu kỳ làm nguyên liệu <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.406':
    '{0}: cơ hội có thêm nguyên liệu <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10003': '{0}: tốc độ xây <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10004': '{0}: xây xong ngay',
  // {0} how much
  'Attribute.desc.10001': 'Tốc độ khai hoang <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10002': 'Khai hoang xong ngay',
  'Attribute.desc.10005':
    'Số ô đất khai hoang cùng lúc <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10006': 'Giá đất <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10007':
    'Số công trình xây cùng lúc <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10008': 'Giá nâng cấp thẻ <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10009': 'Cấp thẻ cao nhất <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10016': 'Việc dân làng <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10017':
    'Thời gian chờ việc dân làng mới <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10019':
    'Lượt nhảy thời gian mỗi ngày <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10020':
    'Thời gian giữa các sự kiện <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10021':
    'Thời gian để nhận sự kiện <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10023': 'Lựa chọn mới ở tàn tích <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10024': 'Giá thuê trinh sát <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10025':
    'Thời gian trinh sát đi vắng <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  // {0} names of scouts, {1} how much, in the same order
  'Attribute.desc.10026':
    '{0}: cơ hội tìm thấy thành phố <color=#bbf778><outline color=#2c514f width=2>{1}</outline></color>',
  'Attribute.desc.10028':
    'Thời gian chờ hàng mới ở các thành phố <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  // Which buildings
  'Attribute.effectiveCondition.desc.0':
    '<color=#ffcf5c><outline color=#7d3822 width=2>Công trình này</outline></color>',
  'Attribute.effectiveCondition.desc.1':
    '<color=#ffcf5c><outline color=#7d3822 width=2>Mọi công trình</outline></color>',
  'Attribute.effectiveCondition.desc.2': '{0}',
  'Attribute.effectiveCondition.desc.3': '<color=#ffcf5c><outline color=#7d3822 width=2>Loại: {0}</outline></color>',
  'Attribute.effectiveCondition.desc.4': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.5': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.6': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}</outline></color>',
  'Attribute.effectiveCondition.desc.7': '<color=#ffcf5c><outline color=#7d3822 width=2>{0}, {1}</outline></color>',
  'Attribute.effectiveCondition.desc.8': '<color=#ffcf5c><outline color=#7d3822 width=2>Kế bên: {0}</outline></color>',
};
