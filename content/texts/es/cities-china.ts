/** The cities of China: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10601': 'Liangzhu',
  'Settlement.desc.10601':
    'Hace unos 5000 años, la gente de Liangzhu cultivaba arroz en el delta del Yangtsé. Construyeron una ciudad amurallada y once presas para domar el agua de las colinas.\n\nSus obras más finas son de jade: discos redondos y tubos cuadrados con caras diminutas, tallados sin metal alguno.',
  'Settlement.name.10602': 'Taosi',
  'Settlement.desc.10602':
    'Taosi estaba en el norte de China hacia 2300 a. C.: una ciudad amurallada con palacios, barrios pobres y un gran cementerio.\n\nTrece pilares de tierra formaban un semicírculo. Entre ellos se miraba por dónde salía el sol, y así se sabía cuándo sembrar. Es uno de los observatorios más antiguos que se conocen.',
  'Settlement.name.10603': 'Erlitou',
  'Settlement.desc.10603':
    'Erlitou pudo ser la capital de los Xia, la primera dinastía según la tradición china. Floreció hace unos 3700 años, con calles rectas y palacios amurallados.\n\nEn sus talleres se fundía el bronce para hacer copas de vino. En una tumba había un dragón de más de dos mil trocitos de turquesa.',
  'Settlement.name.10604': 'Sanxingdui',
  'Settlement.desc.10604':
    'En 1986, unos obreros dieron en Sichuan con dos fosas llenas de bronce y marfil. Nadie esperaba encontrar allí una gran civilización.\n\nLas máscaras de Sanxingdui tienen ojos que sobresalen como clavijas, y un árbol de bronce mide casi cuatro metros. Ningún libro dice quién las hizo, hace más de 3000 años.',
  'Settlement.name.10605': 'Zhengzhou',
  'Settlement.desc.10605':
    'Bajo la actual Zhengzhou descansa una antigua capital de los Shang, de unos 3500 años. Su muralla de tierra apisonada medía siete kilómetros, y aún quedan trozos entre las casas.\n\nFuera de la muralla estaban los talleres de bronce, hueso y cerámica. Los oficios ruidosos y con humo no entraban en la ciudad.',
  'Settlement.name.10606': 'Anyang',
  'Settlement.desc.10606':
    'Anyang fue la última capital de los Shang. Sus reyes preguntaban a los antepasados por la cosecha, el tiempo o un dolor de muelas, y hacían grabar las preguntas en huesos.\n\nSon los escritos chinos más antiguos que se conocen. La tumba de Fu Hao, reina y general, guardaba cientos de bronces y jades.',
  'Settlement.name.10607': 'Luoyang',
  'Settlement.desc.10607':
    'Luoyang fue capital de muchas dinastías, una y otra vez, durante más de mil años. Dicen que aquí Laozi cuidaba el archivo real antes de marcharse hacia el oeste.\n\nEn tiempos de los Han, los sabios se reunían en su gran academia, y aquí vio el emperador el papel por primera vez, en el año 105.',
  'Settlement.name.10608': 'Linzi',
  'Settlement.desc.10608':
    'Linzi era la capital de Qi y una de las ciudades más animadas de su tiempo. Un viajero escribió que su gente tocaba la flauta y jugaba a la pelota, y que todas sus mangas en alto harían una cortina.\n\nEn la Academia Jixia se pagaba a pensadores de todas las escuelas para que discutieran. Pocas ciudades han tenido mejor idea.',
  'Settlement.name.10609': 'Xianyang',
  'Settlement.desc.10609':
    'Desde Xianyang, el rey de Qin venció a todos sus rivales. En 221 a. C. se convirtió en el Primer Emperador y dio a todo el país una sola escritura, los mismos pesos y un solo ancho para los carros.\n\nNo muy lejos, miles de soldados de barro siguen guardando su tumba.',
  'Settlement.name.10610': 'Chang’an',
  'Settlement.desc.10610':
    'Chang’an, la actual Xi’an, significa paz duradera. Aquí empezaba la Ruta de la Seda, o terminaba, para quien venía del otro lado.\n\nBajo los Tang, cerca de un millón de personas vivía en sus 108 barrios amurallados. En el mercado del oeste había persas, sogdianos y camellos de mal humor.',
};
