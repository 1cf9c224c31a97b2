/** The cities of Greece: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10201': 'Atenas',
  'Settlement.desc.10201':
    'Atenas rodea una roca empinada, la Acrópolis. En el siglo V a. C., sus ciudadanos empezaron a votar sus propias leyes. Las mujeres, los esclavos y los forasteros aún no tenían voz, pero la idea se quedó en el mundo.\n\nEl Partenón, el teatro y las preguntas de Sócrates son todos de aquellos años.',
  'Settlement.name.10202': 'Esparta',
  'Settlement.desc.10202':
    'Esparta no tuvo murallas durante siglos. Allí decían que la muralla eran los ciudadanos. Los niños se preparaban para la guerra desde los siete años, y también las niñas aprendían a correr y a luchar.\n\nLos espartanos eran conocidos por sus respuestas cortas. Aún llamamos lacónica a una respuesta breve, por su tierra, Laconia.',
  'Settlement.name.10203': 'Corinto',
  'Settlement.desc.10203':
    'Corinto estaba en la estrecha franja de tierra entre dos mares y sacaba buen provecho de ambos. Hasta los barcos se arrastraban por una vía empedrada, el diolkos, para ahorrarse el rodeo.\n\nSus alfareros pintaron vasijas para medio Mediterráneo, y sus constructores pusieron a las columnas una corona de hojas.',
  'Settlement.name.10204': 'Argos',
  'Settlement.desc.10204':
    'Argos es una de las ciudades más antiguas de Europa que nunca se han abandonado. Hay gente viviendo al pie de sus dos colinas desde hace unos cinco mil años.\n\nCerca estaba un famoso templo de Hera, la reina de los dioses. El teatro de Argos se talló en la roca y tenía sitio para unas veinte mil personas.',
  'Settlement.name.10205': 'Micenas',
  'Settlement.desc.10205':
    'Tras unos muros tan pesados que luego se creyeron obra de gigantes, los señores de Micenas reinaron en la Edad de Bronce. Dos leones de piedra aún guardan la puerta.\n\nEn las tumbas había máscaras de oro. Homero cantó a un rey de aquí, Agamenón, que navegó contra Troya.',
  'Settlement.name.10206': 'Tirinto',
  'Settlement.desc.10206':
    'Los muros de Tirinto tienen hasta ocho metros de grosor, y algunos bloques pesan muchas toneladas. Cuenta la leyenda que los pusieron unos gigantes de un solo ojo, los cíclopes.\n\nDentro había un palacio con suelos pintados y un gran hogar redondo. Se dice que aquí vivió el héroe Heracles.',
  'Settlement.name.10207': 'Pilos',
  'Settlement.desc.10207':
    'El palacio de Pilos era, según los poetas, del viejo y sabio rey Néstor. Hacia 1200 a. C. ardió, y el fuego coció sus tablillas de barro.\n\nPor eso aún podemos leerlas. Están escritas en un griego muy antiguo y anotan ovejas, aceite, ruedas y el salario de las tejedoras.',
  'Settlement.name.10208': 'Cnosos',
  'Settlement.desc.10208':
    'Cnosos, en Creta, era el mayor palacio de los minoicos, con más de mil salas, patios de luz y tuberías de barro para el agua. Por sus paredes pintadas nadan delfines.\n\nTantos pasillos pudieron dar origen al cuento del laberinto, donde el Minotauro esperaba en la oscuridad.',
  'Settlement.name.10209': 'Festo',
  'Settlement.desc.10209':
    'El palacio de Festo mira sobre la llanura más ancha de Creta. Sus grandes escaleras y sus almacenes tienen casi 4000 años.\n\nAquí se encontró un pequeño disco de barro, estampado por las dos caras con 45 signos distintos en espiral. Nadie ha conseguido leerlo todavía.',
  'Settlement.name.10210': 'Akrotiri',
  'Settlement.desc.10210':
    'En la isla de Santorini, un volcán enterró la ciudad de Akrotiri en la Edad de Bronce. La gente parece haberse ido a tiempo, pues en las ruinas no se encontró a casi nadie.\n\nBajo la ceniza se conservaron casas de tres pisos y pinturas de golondrinas, lirios y un muchacho con su pesca.',
  'Settlement.name.10211': 'Delfos',
  'Settlement.desc.10211':
    'Para los griegos, Delfos era el ombligo del mundo. En lo alto de la ladera del Parnaso, una sacerdotisa, la Pitia, respondía preguntas en nombre de Apolo.\n\nSus respuestas eran famosas por tener dos sentidos. En el templo había un buen consejo para todos: conócete a ti mismo.',
  'Settlement.name.10212': 'Olimpia',
  'Settlement.desc.10212':
    'Cada cuatro años, desde 776 a. C., corredores, luchadores y aurigas se reunían en Olimpia. Una tregua permitía a todos ir y volver a casa sin peligro.\n\nEl ganador recibía una corona de olivo. En el templo se sentaba un Zeus de oro y marfil, de doce metros de alto, una maravilla del mundo.',
  'Settlement.name.10213': 'Delos',
  'Settlement.desc.10213':
    'Delos es una isla diminuta, pero los griegos creían que Apolo y Artemisa nacieron en ella. Una fila de leones de mármol vela por el lugar sagrado desde hace 2600 años.\n\nMás tarde fue un puerto franco, donde mercaderes de Italia a Siria hacían negocios y ponían mosaicos en sus casas.',
  'Settlement.name.10214': 'Epidauro',
  'Settlement.desc.10214':
    'Los enfermos iban a Epidauro a curarse. Dormían en una sala del dios Asclepio y esperaban que les diera consejo en sueños.\n\nLa música y el teatro eran parte de la cura. El teatro está tan bien hecho que, desde las últimas filas, se oye caer una moneda en el escenario.',
  'Settlement.name.10215': 'Eleusis',
  'Settlement.desc.10215':
    'Cada otoño, una larga procesión iba a pie de Atenas a Eleusis. Allí la gente se iniciaba en los misterios de Deméter, diosa del grano, y de su hija Perséfone.\n\nLo que pasaba en la gran sala era secreto. Miles de personas participaron durante siglos, y lo guardaron tan bien que aún no lo sabemos.',
  'Settlement.name.10216': 'Dodona',
  'Settlement.desc.10216':
    'En las montañas de Epiro había un viejo roble, y en el susurro de sus hojas los sacerdotes oían la voz de Zeus. Dodona pasaba por ser el oráculo más antiguo de Grecia.\n\nLa gente grababa sus preguntas en laminitas de plomo. Un hombre quería saber quién le había robado las mantas.',
  'Settlement.name.10217': 'Pella',
  'Settlement.desc.10217':
    'Pella era la capital de Macedonia, y aquí nació Alejandro Magno en 356 a. C. Su maestro fue Aristóteles.\n\nLas casas ricas tenían suelos de guijarros de río que formaban imágenes: cacerías de leones o Dioniso sobre una pantera. Están entre los mosaicos de guijarros más bellos que se conocen.',
  'Settlement.name.10218': 'Egas',
  'Settlement.desc.10218':
    'Egas, cerca de la actual Vergina, fue la primera capital de Macedonia, y aquí se siguió enterrando a los reyes. En 1977 se abrió una tumba intacta bajo un gran túmulo.\n\nEn un cofre de oro con una estrella en la tapa estaban los huesos de un rey, probablemente Filipo II, el padre de Alejandro.',
  'Settlement.name.10219': 'Éfeso',
  'Settlement.desc.10219':
    'En Éfeso estaba el templo de Artemisa, una de las siete maravillas del mundo. En 356 a. C., un hombre le prendió fuego solo para hacerse famoso. Los ciudadanos lo levantaron otra vez.\n\nCon los romanos, la ciudad llegó a ser una de las mayores del imperio. La fachada de su biblioteca sigue en pie.',
  'Settlement.name.10220': 'Mileto',
  'Settlement.desc.10220':
    'Mileto estaba junto al mar y fundó decenas de ciudades a su alrededor. Aquí, hacia 600 a. C., Tales y sus alumnos se preguntaron de qué está hecho el mundo, y buscaron la respuesta en la naturaleza.\n\nTras una guerra, la ciudad se reconstruyó con calles rectas. Muchas otras copiaron después su plano.',
  'Settlement.name.10221': 'Rodas',
  'Settlement.desc.10221':
    'En el puerto de Rodas estaba el Coloso, una estatua de bronce del dios del sol, de más de treinta metros. Poco más de cincuenta años después, un terremoto la partió por las rodillas.\n\nLa isla era conocida por sus barcos y por sus justas leyes del mar, que hasta los romanos adoptaron.',
  'Settlement.name.10222': 'Halicarnaso',
  'Settlement.desc.10222':
    'Halicarnaso, la actual Bodrum, fue la patria de Heródoto, que viajó lejos y escribió lo que le contaban. Lo llaman el padre de la historia.\n\nPara su marido Mausolo, la reina Artemisia hizo construir una tumba tan espléndida que aún llamamos mausoleos a las grandes tumbas.',
  'Settlement.name.10223': 'Pérgamo',
  'Settlement.desc.10223':
    'Pérgamo trepa por una colina empinada, con un teatro donde dan ganas de agarrarse al asiento. Su biblioteca era la gran rival de Alejandría.\n\nCuando faltó el papiro, según cuentan, aquí se escribió sobre cuero fino. Lo llamamos pergamino, por su ciudad.',
  'Settlement.name.10224': 'Siracusa',
  'Settlement.desc.10224':
    'Unos griegos de Corinto fundaron Siracusa, en Sicilia, en el siglo VIII a. C. Llegó a ser tan grande y tan orgullosa como la propia Atenas.\n\nAquí vivió Arquímedes. Entendía de palancas y de cuerpos que flotan, y sus máquinas frenaron mucho tiempo a la flota romana.',
  'Settlement.name.10225': 'Poseidonia',
  'Settlement.desc.10225':
    'En el sur de Italia, colonos griegos construyeron Poseidonia, más conocida como Paestum. Tres de sus templos están entre los mejor conservados de todos.\n\nUna tumba pintada de aquí muestra a un joven que se zambulle en el mar, con una línea de agua tranquila debajo y dos arbolitos a los lados.',
  'Settlement.name.10226': 'Massalia',
  'Settlement.desc.10226':
    'Marinos de Focea fundaron Massalia hacia 600 a. C. Hoy se llama Marsella y es la ciudad más antigua de Francia.\n\nSus mercaderes llevaron el vino y el olivo a la tierra de los galos. Piteas, un capitán de aquí, navegó muy al norte y habló de un sol que en verano apenas se pone.',
};
