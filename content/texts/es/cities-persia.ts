/** The cities of Persia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10801': 'Susa',
  'Settlement.desc.10801':
    'Susa es una de las ciudades más antiguas del mundo. La gente se instaló aquí hace unos 6000 años, y fue el corazón de Elam mucho antes de que llegaran los persas.\n\nDarío I construyó un palacio con arqueros de ladrillos de colores. De aquí salía el Camino Real, 2500 kilómetros hasta Sardes, que los mensajeros a caballo hacían en unos nueve días.',
  'Settlement.name.10802': 'Pasargada',
  'Settlement.desc.10802':
    'Ciro el Grande fundó Pasargada en el siglo VI a. C. como primera capital de su imperio. Sus palacios estaban en un jardín que unos canales de piedra dividían en cuatro.\n\nMuchos jardines posteriores siguen ese plan. Su sencilla tumba, sobre seis escalones, ha durado más que todo el esplendor que la rodeaba.',
  'Settlement.name.10803': 'Persépolis',
  'Settlement.desc.10803':
    'Persépolis se hizo para los grandes días. Por sus escaleras, tallados en piedra, desfilan invitados de todo el imperio con sus regalos: una leona, un camello, cuencos, telas y miel.\n\nEn 330 a. C., el ejército de Alejandro le prendió fuego. Unas tablillas de barro cuentan que quienes la construyeron cobraban su salario, mujeres y hombres por igual.',
  'Settlement.name.10804': 'Ecbatana',
  'Settlement.desc.10804':
    'Ecbatana, la actual Hamadán, está en lo alto de las montañas y es agradable y fresca en verano. Por eso los reyes persas pasaban aquí los meses de calor.\n\nHeródoto habla de siete murallas, una dentro de otra, cada una de un color, y las dos del centro cubiertas de plata y oro. Puede que le contaran un poco de más.',
  'Settlement.name.10805': 'Naqsh-e Rostam',
  'Settlement.desc.10805':
    'En un alto acantilado cerca de Persépolis fueron enterrados cuatro reyes persas, entre ellos Darío el Grande. De lejos, las fachadas de sus tumbas parecen cruces en la roca.\n\nSiglos después, los reyes sasánidas hicieron tallar debajo sus victorias. En una de ellas, un emperador romano se arrodilla ante Sapor I.',
  'Settlement.name.10806': 'Ctesifonte',
  'Settlement.desc.10806':
    'Ctesifonte, junto al Tigris, fue la capital de invierno de los partos y luego de los sasánidas. Estaba entre las ciudades más grandes del mundo.\n\nEl arco de su salón del trono sigue en pie: unos 37 metros de alto, solo de ladrillo. No se conoce en el mundo antiguo una bóveda más ancha de simple ladrillo.',
  'Settlement.name.10807': 'Bishapur',
  'Settlement.desc.10807':
    'El rey Sapor I hizo construir Bishapur tras vencer a los romanos en el año 260. Trabajaron en ella prisioneros del oeste, y por eso los suelos del palacio muestran mosaicos romanos con caras persas.\n\nEn una cueva sobre el desfiladero está su estatua, de casi siete metros, tallada en una sola estalagmita.',
  'Settlement.name.10808': 'Gor',
  'Settlement.desc.10808':
    'Gor, cerca de la actual Firuzabad, era un círculo perfecto de dos kilómetros de ancho, con una torre en el centro. Ardacher I la fundó hacia 220, antes de ser rey de reyes.\n\nSu palacio, fuera de la ciudad, tiene algunas de las grandes cúpulas más antiguas de Irán. Descansan sobre salas cuadradas, un truco que los constructores nunca olvidaron.',
};
