/** The cities of the Maya: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10501': 'Tikal',
  'Settlement.desc.10501':
    'Las pirámides de Tikal asoman sobre las copas de los árboles de Guatemala. La más alta mide unos 65 metros. En el siglo VIII vivían a su alrededor decenas de miles de personas.\n\nNo había río, así que recogían la lluvia en grandes depósitos y la limpiaban con arena. Hoy el lugar es de los monos aulladores.',
  'Settlement.name.10502': 'Palenque',
  'Settlement.desc.10502':
    'Palenque está donde las colinas de Chiapas se juntan con la llanura, entre arroyos y cascadas. Su palacio tiene una torre de cuatro pisos, algo raro entre los mayas.\n\nEn lo profundo de una pirámide, el rey Pakal fue enterrado en 683 bajo una losa tallada, con una máscara de jade en el rostro.',
  'Settlement.name.10503': 'Copán',
  'Settlement.desc.10503':
    'Copán, en Honduras, era una ciudad de artistas. Sus reyes se hacían tallar en piedras altas, con tanto relieve que casi salen de ellas.\n\nUna escalera de 62 peldaños cuenta la historia de la ciudad en más de dos mil signos. Es el texto maya más largo que se conoce.',
  'Settlement.name.10504': 'Calakmul',
  'Settlement.desc.10504':
    'Calakmul era la sede de los reyes serpiente, los grandes rivales de Tikal. Más de seis mil edificios se esconden en la selva de Campeche.\n\nEn una pirámide hay pinturas de la vida diaria, algo poco común. Se vende maíz, sal y tabaco, y una mujer de azul reparte una bebida caliente.',
  'Settlement.name.10505': 'Uxmal',
  'Settlement.desc.10505':
    'La pirámide más alta de Uxmal tiene las esquinas redondas. Cuenta la leyenda que un enano con poderes mágicos la levantó en una sola noche. En realidad llevó varios siglos.\n\nLos palacios lucen miles de piedras talladas, unidas como un rompecabezas. Muchas muestran a Chaac, el dios de la lluvia, con su larga nariz.',
  'Settlement.name.10506': 'Chichén Itzá',
  'Settlement.desc.10506':
    'La pirámide de Chichén Itzá tiene 365 escalones, uno por cada día del año. En primavera y en otoño, el sol de la tarde hace bajar por ella una serpiente de luz.\n\nAl lado está el mayor juego de pelota de la antigua América. El nombre significa: en la boca del pozo de los itzáes.',
};
