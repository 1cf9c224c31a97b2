/** The cities of the Indus Valley: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10401': 'Mohenjo-Daro',
  'Settlement.desc.10401':
    'Hace unos 4500 años, Mohenjo-Daro era una de las mayores ciudades del mundo. Sus calles eran rectas, y casi cada casa tenía un baño con desagüe.\n\nEn el centro había una gran pila, sellada con brea. No se ha hallado ningún palacio, y nadie sabe quién gobernaba aquí.',
  'Settlement.name.10402': 'Harappa',
  'Settlement.desc.10402':
    'Harappa dio nombre a toda una civilización. Campesinos, alfareros y artesanos de cuentas vivieron aquí muchos siglos, y todos usaban ladrillos de las mismas proporciones.\n\nPequeños sellos de piedra muestran toros, elefantes y un animal con un solo cuerno. Los signos de encima aún no se han podido leer.',
  'Settlement.name.10403': 'Dholavira',
  'Settlement.desc.10403':
    'Dholavira estaba en una isla, en medio de un desierto de sal. Su gente talló enormes depósitos en la roca y guardó cada gota de la escasa lluvia.\n\nSobre una puerta colgaba un panel con diez grandes signos de piedra blanca. Quizá sea el letrero más antiguo del mundo, pero no sabemos qué dice.',
  'Settlement.name.10404': 'Lothal',
  'Settlement.desc.10404':
    'Lothal estaba cerca del golfo de Khambhat, en el oeste de la India. Aquí se halló un gran estanque de ladrillo cocido, de más de doscientos metros. Muchos creen que es uno de los muelles más antiguos del mundo.\n\nSus artesanos hacían cuentas de cornalina tan finas que se lucían en la lejana Mesopotamia.',
  'Settlement.name.10405': 'Rakhigarhi',
  'Settlement.desc.10405':
    'Bajo las casas de una aldea tranquila del norte de la India descansa Rakhigarhi, quizá la mayor de todas las ciudades del Indo. Solo se ha excavado una pequeña parte.\n\nHasta ahora han salido desagües empedrados, hornos, joyas de oro y piedra, y muchos juguetes. Los niños de aquí tenían carritos de barro.',
  'Settlement.name.10406': 'Kalibangan',
  'Settlement.desc.10406':
    'Kalibangan significa pulseras negras. Innumerables trozos de viejas pulseras de barro cubren sus montículos.\n\nJunto a la ciudad, el suelo aún mostraba los surcos de un campo arado hace casi 5000 años. Es uno de los más antiguos que se conocen, y los campesinos de la zona siguen arando con el mismo dibujo.',
  'Settlement.name.10407': 'Chanhudaro',
  'Settlement.desc.10407':
    'Chanhudaro era una ciudad pequeña con muchísimos talleres. Aquí se tallaban sellos, se fundía cobre y se perforaban cuentas de piedra dura, algunas largas como un dedo.\n\nUn pequeño ladrillo guardó incluso las huellas de un perro que perseguía a un gato, cuando aún estaba fresco.',
  'Settlement.name.10408': 'Mehrgarh',
  'Settlement.desc.10408':
    'Mucho antes de las grandes ciudades, hacia 7000 a. C., la gente de Mehrgarh empezó a cultivar cebada y trigo y a criar cabras y vacas. Es una de las aldeas agrícolas más antiguas del sur de Asia.\n\nIr al dentista era cosa de valientes. Algunos dientes de aquí se perforaron con puntitas de sílex hace unos 9000 años.',
  'Settlement.name.10409': 'Surkotada',
  'Settlement.desc.10409':
    'Surkotada era una pequeña ciudad fortificada de Guyarat, con muros de piedra y adobe y una puerta en recodo que dejaba fuera a las visitas no deseadas.\n\nAlgunos huesos hallados aquí quizá sean de caballo, y los sabios llevan décadas discutiéndolo. Los caballos, si es que lo eran, no dicen nada.',
};
