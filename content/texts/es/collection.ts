/** The collection: buildings, wonders, celebrities, civilizations. And the wonder on the map. */
export default {
  'BookPage.title.building': 'Edificios',
  'BookPage.title.wonder': 'Maravillas',
  'BookPage.title.celebrity': 'Celebridades',
  'BookPage.title.faction': 'Diplomacia',
  'BookPage.label.process': 'Hallados',

  // The progress follows.
  'CollectionBuff.name.1': 'Cartas de la Edad de Piedra',
  'CollectionBuff.name.2': 'Cartas de la Edad de Bronce',
  'CollectionBuff.name.3': 'Cartas de la Edad de Hierro',
  'CollectionBuff.name.4': 'Maravillas',
  'CollectionBuff.name.5': 'Líderes',
  'CollectionBuff.name.6': 'Sabios',
  'CollectionBuff.name.7': 'Pioneros',
  'CollectionBuff.name.8': 'Artesanos',
  'CollectionBuff.label.max': 'MÁX',

  'BookWonderDetailView.btn.unlock': 'Activar',
  'BookWonderDetailView.btn.share': 'Compartir',

  'BookWonderReward.preview.title': 'Premios de la maravilla',
  'BookWonderReward.preview.desc': 'Esto es lo que trae activar la maravilla',

  'Wonder.name.1': 'Göbekli Tepe',
  'Wonder.desc.1':
    'Círculos de pilares tallados en una colina de Anatolia, más viejos que cualquier ciudad. Quienes los levantaron, hace más de 11 000 años, no tenían metal, ni ruedas, ni ollas. Pero sabían tallar zorros, buitres y escorpiones, y debían de tener muchos amigos.',
  'Wonder.name.2': 'Pirámide de Keops',
  'Wonder.desc.2':
    'Dos millones de bloques y una sola punta. Durante siglos, nada fue más alto. Un tal Merer le llevaba piedra caliza por el Nilo y escribía un diario. Es el papiro escrito más antiguo que conocemos, y trata sobre todo de paseos en barco.',
  'Wonder.name.3': 'Stonehenge',
  'Wonder.desc.3':
    'El día más largo, el sol sale justo por donde debe. En 1915, Cecil Chubb compró las piedras en una subasta. Había ido, dicen, a por unas sillas. Tres años después se las regaló al país.',
  'Wonder.name.4': 'Moáis',
  'Wonder.desc.4':
    'Caras de piedra en la isla de Pascua que velan por las aldeas. En la isla siempre dijeron que las estatuas llegaron andando. En 2012, dieciocho personas lo probaron con cuerdas, y una copia de cuatro toneladas echó a andar.',
  'Wonder.name.5': 'Palacio de Cnosos',
  'Wonder.desc.5':
    'Tantas salas que una leyenda se perdió dentro. En una de sus paredes, la gente da volteretas sobre un toro a la carrera. Los sabios aún discuten cómo lo hacían. Al toro nadie le preguntó.',
  'Wonder.name.6': 'Partenón',
  'Wonder.desc.6':
    'No tiene ni una línea recta, y aun así parece perfecto. Las columnas son algo panzudas y se inclinan hacia dentro. Si siguieran creciendo, se juntarían muy por encima de las nubes. El templo estuvo en pie en unos nueve años.',
  'Wonder.name.7': 'Ejército de terracota',
  'Wonder.desc.7':
    'Miles de soldados de barro, y no hay dos caras iguales. Los encontraron unos campesinos en 1974, al cavar un pozo. Antes los soldados estaban pintados, de rojo, de verde y hasta de morado. El Primer Emperador quería el más allá en color.',
  'Wonder.name.8': 'Coliseo',
  'Wonder.desc.8':
    'Cincuenta mil asientos y un techo muy listo. Cuando el sol apretaba, unos marineros tendían un toldo sobre el público. Cada puerta tenía su número, para que todos encontraran su sitio. Algunos aún se leen.',
  'Wonder.name.9': 'Pirámides mayas',
  'Wonder.desc.9':
    'Escaleras que suben por encima de las copas de los árboles. Da una palmada al pie de la grande, en Chichén Itzá: te responde con el canto de un quetzal. Nadie sabe si estaba previsto.',
  'Wonder.name.10': 'Angkor Wat',
  'Wonder.desc.10':
    'Cinco torres, un foso y un amanecer que merece el madrugón. En sus muros hay talladas casi dos mil mujeres, con docenas de peinados. Los peluqueros del siglo XII no darían abasto.',
  'Wonder.name.11': 'Taj Mahal',
  'Wonder.desc.11':
    'Mármol blanco que cambia con la luz. Construido por amor. Shah Jahan lo mandó construir para su esposa Mumtaz Mahal, y llevó unos veinte años. Las cuatro torres se inclinan un poco hacia fuera. Si algún día tiembla la tierra, han de caer lejos de ella.',
  'Wonder.name.12': 'Newgrange',
  'Wonder.desc.12':
    'Una vez al año, el sol de invierno encuentra la entrada. La tumba tiene más de 5000 años, y la luz se queda 17 minutos. Decenas de miles de personas entran en el sorteo de las plazas. Luego, a los que ganan les toca desear un día sin nubes.',
  'Wonder.name.13': 'Templos megalíticos',
  'Wonder.desc.13':
    'En Malta cuentan que las piedras las llevaron gigantes. Una de ellos, cuentan, vivía de habas y miel y trabajaba con un bebé al hombro. Los templos más viejos llevan en pie más de 5000 años.',
  'Wonder.name.14': 'Gran zigurat de Ur',
  'Wonder.desc.14':
    'Una montaña para una tierra que no tiene ninguna. El rey Ur-Nammu lo levantó hace unos 4100 años e hizo estampar su nombre en los ladrillos. Mil quinientos años después lo reparó el rey Nabonido, y también firmó.',
  'Wonder.name.15': 'Karnak',
  'Wonder.desc.15':
    'Un bosque de columnas que creció durante dos mil años. Cuando el templo se llenó demasiado, los sacerdotes enterraron estatuas viejas bajo un patio, unas 17 000 solo de bronce. Salieron a la luz en 1903. Hasta los dioses hacen limpieza general.',
  'Wonder.name.16': 'Yinxu',
  'Wonder.desc.16':
    'La última capital de los Shang, donde las preguntas se escribían en huesos. Mucho después, las farmacias los vendían como huesos de dragón y los molían para hacer medicina. En 1899, el sabio Wang Yirong se fijó en los signos. Para entonces ya se había tragado bastante historia.',
  'Wonder.name.17': 'Jardines colgantes',
  'Wonder.desc.17':
    'Todos los alabaron, y nadie los ha encontrado todavía. El rey Nabucodonosor, dicen, los plantó para su esposa, que echaba de menos los montes verdes de su tierra. De sus edificios mandó escribir muchísimo. De los jardines, ni palabra.',
  'Wonder.name.18': 'La Venta',
  'Wonder.desc.18':
    'Grandes cabezas de piedra en el verdor de México. Bajo un patio, los olmecas enterraron dieciséis figuritas, de pie y juntas como en una reunión. Más tarde alguien cavó, vio que seguían todas allí y volvió a tapar el hoyo.',
  'Wonder.name.19': 'Pilares de Ashoka',
  'Wonder.desc.19':
    'Palabras amables, talladas en piedra para que todos las lean. En el siglo XIV, un sultán hizo llevar uno a Delhi, en un carro de 42 ruedas. Ningún sabio supo leérselo. James Prinsep lo consiguió en 1837.',
  'Wonder.name.20': 'Gran Muralla',
  'Wonder.desc.20':
    'Por montes y desiertos, más lejos de lo que se anda en un verano. En tiempos de los Ming, los albañiles echaban arroz glutinoso al mortero, y aún aguanta. Y no, desde la Luna no se ve.',
  'Wonder.name.21': 'Troya',
  'Wonder.desc.21':
    'Nueve ciudades en una colina y un caballo famoso. En la década de 1870, Heinrich Schliemann tenía tanta prisa por llegar a la Troya de Homero que cavó a través de ella. El tesoro que encontró era mil años demasiado viejo.',
  'Wonder.name.22': 'Panteón',
  'Wonder.desc.22':
    'La lluvia entra por el techo. Así estaba pensado. Lo construyó Adriano hace unos 1900 años, con una cúpula de hormigón de 43 metros de ancho. Sobre la puerta puso el nombre de Agripa, que antes tuvo allí su templo. El suyo no está.',
  'Wonder.name.23': 'Muro de Adriano',
  'Wonder.desc.23':
    'De costa a costa, con vistas a muchísimas ovejas. No todos los soldados estaban hechos para ese tiempo. En un fuerte cercano apareció una carta en una fina tablilla: alguien había mandado calcetines, sandalias y dos calzoncillos.',

  'Wonder.point.name': 'Avance',

  'WonderStage.title.1': 'Maravilla, fase I',
  'WonderStage.title.2': 'Maravilla, fase II',
  'WonderStage.title.3': 'Maravilla, fase III',
  'WonderStage.title.4': 'Maravilla, fase IV',
  'WonderStage.title.5': 'Maravilla completada',

  'WonderPage.tab.donate': 'Construir',
  'WonderPage.tab.altar': 'Altar',
  'WonderPage.title.altar': 'Altar',
  'WonderPage.rule.title': 'Reglas',
  'WonderPage.rule.desc':
    '1. Una maravilla se levanta en cuatro fases.\n2. Dona materiales para que avance la obra.\n3. Algunas fases también necesitan tiempo.\n4. Cada fase terminada trae recompensas.\n5. Basta una donación para tener parte en la última recompensa.\n6. Las fases terminadas traen ofrendas para el altar.',
  'WonderPage.desc.stageReward': 'Cada fase trae recompensas. Basta una donación para tener parte en la última.',
  'WonderPage.desc.condition': 'Lo que hace falta para la fase siguiente',
  'WonderPage.desc.exchange': 'Toca un material para donarlo',
  'WonderPage.desc.altar': 'Ofrece materiales y déjate sorprender',
  'WonderPage.desc.wonderComplete': 'La maravilla está en pie, y lo estará por mucho tiempo.',
  'WonderPage.label.leftTime': 'Espera:',
  'WonderPage.label.timeEnd': 'La espera ha terminado',
  'WonderPage.label.donateProgress': 'Avance',
  'WonderPage.label.spinTimes': 'Ofrendas restantes',
  'WonderPage.btn.donate': 'Donar',
  'WonderPage.btn.spin': 'Ofrecer',
  'WonderPage.tip.donateComplete': 'La maravilla está completa. Ya no hacen falta donaciones',
  'WonderPage.tip.altarNotOpen': 'El altar se abre en la fase II de la maravilla',

  'WonderDonateView.title': 'Donación',
  'WonderDonateView.desc': 'Cada donación acerca la maravilla a su final.',
  'WonderDonateView.tip.limit': 'Donaciones posibles: {0} / {1}',

  'WonderStageReward.preview.title': 'Recompensas posibles',
  'WonderStageReward.preview.desc':
    'Esta fase puede traer estas recompensas, y ofrendas para el altar: <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'WonderStageReward.claim.title': 'Fase completada',
  'WonderStageReward.claim.desc':
    'Estas recompensas son tuyas, junto con ofrendas para el altar: <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',

  'WonderAltarReward.title': 'Un regalo a cambio',
  'WonderAltarReward.desc': 'El altar te ha tratado bien.',

  'WonderRankView.title': 'Donaciones',
  'WonderRankView.tip': '',
  'WonderRankView.btn.ok': 'OK',
  'WonderRankView.desc.empty': 'Nadie ha donado todavía',
  'WonderRankView.tip.stageLock': 'Esta fase aún no ha empezado',

  'WonderRankReward.preview.title': 'Recompensas',
  'WonderRankReward.preview.desc': 'Cuanto más donas, más recibes.',

  'Celebrity.type.all': 'Todos',
  'Celebrity.type.1': 'Líder',
  'Celebrity.type.2': 'Sabio',
  'Celebrity.type.3': 'Pionero',
  'Celebrity.type.4': 'Artesano',
  'Celebrity.quality.all': 'Todas las calidades',
  'Celebrity.quality.1': 'Blanco',
  'Celebrity.quality.2': 'Verde',
  'Celebrity.quality.3': 'Azul',
  'Celebrity.quality.4': 'Morado',
  'Celebrity.quality.5': 'Dorado',
  'Celebrity.name.1001': 'Ashoka',
  'Celebrity.name.1002': 'Hipatia',
  'Celebrity.name.1003': 'Leif Erikson',
  'Celebrity.desc.1001':
    'Emperador en la India, c. 304-232 a. C. Conquistó la tierra de Kalinga, y lo que vio allí lo conmovió tanto que hizo tallar su pesar en la roca.\n\n' +
    'Desde entonces envió maestros en vez de ejércitos, plantó árboles junto a los caminos y cavó pozos. Hasta su cocina tuvo que cambiar: dos pavos reales y un ciervo al día, anunció, y pronto ni eso.',
  'Celebrity.desc.1002':
    'Sabia de Alejandría, c. 355-415 d. C. Enseñaba matemáticas y las estrellas, y sus alumnos cruzaban el mar para escucharla.\n\n' +
    'Uno de ellos, Sinesio, llegó a obispo y aún le pedía consejo por carta. Una vez quiso un aparato que dijera cuánto pesa el agua. Los libros de ella se perdieron, pero las cartas de él las tenemos todavía.',
  'Celebrity.desc.1003':
    'Navegante nórdico, c. 970-1020. Su padre, Erik el Rojo, había llamado Groenlandia, tierra verde, a una isla llena de hielo, para que a más gente le apeteciera ir.\n\n' +
    'Leif siguió hacia el oeste y pisó América del Norte, unos quinientos años antes que Colón. Allí encontró uvas, dicen las sagas, y la llamó Vinlandia. En Terranova se han hallado restos de casas nórdicas.',

  'CelebrityDesc.label.specialAttribute': 'Efectos especiales:',

  'CelebritySetBuff.desc.101': 'Tres líderes',
  'CelebritySetBuff.desc.102': 'Tres sabios',
  'CelebritySetBuff.desc.103': 'Tres pioneros',
  'CelebritySetBuff.desc.104': 'Tres artesanos',
  'CelebritySetBuff.desc.105': 'Tres tipos distintos',
  'CelebritySetBuff.desc.106': 'Tres celebridades azules',
  'CelebritySetBuff.desc.107': 'Tres celebridades moradas',
  'CelebritySetBuff.desc.108': 'Tres celebridades doradas',
  'CelebritySetBuff.desc.109': 'Tres calidades distintas',
  'CelebritySetBuff.desc.110': 'Tres hombres',
  'CelebritySetBuff.desc.111': 'Tres mujeres',
  'CelebritySetBuff.desc.112': 'Dos líderes',
  'CelebritySetBuff.desc.113': 'Dos sabios',
  'CelebritySetBuff.desc.114': 'Dos pioneros',
  'CelebritySetBuff.desc.115': 'Dos artesanos',
  'CelebritySetBuff.desc.116': 'Dos tipos distintos',
  'CelebritySetBuff.desc.117': 'Dos celebridades azules',
  'CelebritySetBuff.desc.118': 'Dos celebridades moradas',
  'CelebritySetBuff.desc.119': 'Dos celebridades doradas',
  'CelebritySetBuff.desc.120': 'Dos calidades distintas',

  'BookCelebrityDetailView.tab.buff': 'Ventajas',
  'BookCelebrityDetailView.tab.info': 'Vida',
  'BookCelebrityDetailView.btn.unlock': 'Invitar',
  'BookCelebrityDetailView.btn.upgrade': 'Subir de nivel',
  'BookCelebrityDetailView.btn.max': 'MÁX',

  'BookCelebrityUnlockView.title': 'Invitar',
  'BookCelebrityUnlockView.btn.unlock': 'Invitar',
  'BookCelebrityUnlockView.desc': '¿Invitar a esta celebridad a vivir con tu gente?',

  'BookCelebrityUpgradeView.title': 'Subir de nivel',
  'BookCelebrityUpgradeView.btn.upgrade': 'Subir de nivel',
  'BookCelebrityUpgradeView.tip.success': 'Ha subido de nivel',

  'BookCelebrityResultView.tip': '¡Tu gente tiene una nueva amistad!',
  'BookCelebrityResultView.btn.confirm': '¡Adelante!',

  'CampaignCelebrityView.title': 'Celebridades',
  'CampaignCelebrityView.detail.buff': 'Bonificación',
  'CampaignCelebrityView.buff.desc': 'Si se combinan bien, tu equipo gana una bonificación',
  'CampaignCelebrityView.btn.back': 'Volver',
  'CampaignCelebrityView.btn.activate': 'Llamar',
  'CampaignCelebrityView.btn.replace': 'Cambiar',
  'CampaignCelebrityView.label.activated': 'En la aldea',
  'CampaignCelebrityView.label.leftTime': 'Próximo cambio en',
  'CampaignCelebrityView.tip.activated': 'Una celebridad vive en tu aldea. Puedes llamar a otra',
  'CampaignCelebrityView.tip.notActivated': 'Elige una celebridad para que viva en tu aldea',
  'CampaignCelebrityView.tip.empty': 'Aún no hay celebridades. Invita a una en tu colección',
  'CampaignCelebrityView.tip.waitReplaceCD': 'Espera un poco antes de llamar a alguien más',
  'CampaignCelebrityView.tip.replaceSuccess': 'Se ha mudado una nueva celebridad',

  'Faction.name.101': 'Egipto',
  'Faction.desc.101':
    'Cada verano el Nilo se salía de su cauce, y cuando se retiraba, los campos quedaban cubiertos de barro negro. Por eso los egipcios llamaban a su país la Tierra Negra. Les daba pan, cerveza y, tarde o temprano, una visita del recaudador.\n\n' +
    'Hacia 3100 a. C., el valle y el delta se hicieron un solo reino, que duró tres mil años, con algunas pausas. Los gatos vivían bien en él. Cuando moría uno, dice Heródoto, toda la casa se afeitaba las cejas.\n\n' +
    'Los hombres que excavaban las tumbas de los reyes en Tebas tenían una lista de quién faltaba al trabajo. A uno le había picado un escorpión, otro tenía que hacer cerveza. En el siglo XII a. C., como su grano no llegaba, dejaron las herramientas y se sentaron detrás de un templo. Es la primera huelga que conocemos.\n\n' +
    'En 30 a. C. murió Cleopatra, y Egipto pasó a ser romano. Con el tiempo, ya nadie supo leer los viejos signos, hasta que Jean-François Champollion encontró la clave en 1822. Desde entonces se puede leer todo otra vez, hasta las excusas.',
  'Faction.name.102': 'Grecia',
  'Faction.desc.102':
    'Los griegos vivían alrededor de su mar como ranas alrededor de una charca, escribió Platón. Entre España y el mar Negro había unas mil ciudades, y cada una tenía sus leyes, sus monedas y su opinión.\n\n' +
    'Tomaron las letras de los fenicios y añadieron las vocales. Una de las frases griegas más antiguas se grabó en una jarra de vino, en Atenas, hacia 740 a. C. Dice que la jarra es para quien baile con más ligereza.\n\n' +
    'Una vez al año, los atenienses podían mandar lejos a un hombre por diez años. Rayaban su nombre en un trozo de vasija rota. Plutarco habla de uno que no sabía escribir y pidió ayuda a un desconocido. Quería que se fuera Arístides, porque estaba harto de oír que todos lo llamaban el Justo. El desconocido escribió el nombre. Era Arístides.\n\n' +
    'En 146 a. C., los romanos conquistaron Grecia. Luego mandaron a sus hijos a Atenas, a la escuela.',
  'Faction.name.103': 'Mesopotamia',
  'Faction.desc.103':
    'Entre el Tigris y el Éufrates había poca piedra y apenas buena madera, pero barro sin fin. Así que todo se hacía de barro: casas, tinajas y hasta hoces. Hace más de 5000 años empezaron a marcar signos en él.\n\n' +
    'Les gustaba contar de sesenta en sesenta, y así nos quedamos. Si la hora tiene 60 minutos, es cosa suya.\n\n' +
    'Hacia 1750 a. C., un tal Nanni estaba muy enfadado. El mercader Ea-nasir, de Ur, le había ofrecido cobre malo y había tratado mal a su mensajero. Nanni hizo que todo quedara en barro, y el barro dura. Su carta está hoy en un museo de Londres, y a Ea-nasir lo conoce el mundo entero, aunque no como él habría querido.\n\n' +
    'En 539 a. C., Ciro de Persia tomó Babilonia, y tras él vinieron otros reyes. Los escribas siguieron escribiendo. Las últimas tablillas que conocemos son del siglo I d. C. Dicen dónde estarán los planetas.',
  'Faction.name.104': 'Valle del Indo',
  'Faction.desc.104':
    'Hacia 2600 a. C. crecieron grandes ciudades junto al Indo y los ríos vecinos, en lo que hoy son Pakistán y la India. En todas, los mercaderes pesaban con los mismos cubitos de piedra. Los más pequeños no llegaban a un gramo. Alguien tenía que ser muy quisquilloso.\n\n' +
    'Allí ningún muro presume de un rey ni de una victoria. Lo que se ha encontrado son dados, carritos de juguete y silbatos con forma de pájaro.\n\n' +
    'Nadie ha podido leer aún sus signos, y eso que la ayuda estaba cerca. En Mesopotamia, hace más de 4000 años, un tal Shu-ilishu tenía un sello que lo llama intérprete de la lengua de Meluhha. Seguramente era el país del Indo. Por desgracia, no dejó ningún diccionario.\n\n' +
    'Desde 1900 a. C., más o menos, la gente se fue de las ciudades a las aldeas, quizá porque ya no se podía contar con la lluvia. En el siglo XIX, los constructores de un ferrocarril se llevaron los viejos ladrillos de Harappa para las vías. Hasta los años 1920 nadie supo sobre qué rodaban los trenes.',
  'Faction.name.105': 'Mayas',
  'Faction.desc.105':
    '¿Cómo vino al mundo la gente? El Popol Vuh, un viejo libro de los mayas, lo sabe. Los dioses probaron primero con barro, pero se deshizo en el agua. Los hombres de madera no tenían nada en el corazón. Solo los de maíz dieron las gracias.\n\n' +
    'Los mayas vivían en muchos reinos pequeños, del sur de México a Honduras. Un punto era uno, una raya era cinco y una concha, nada de nada. Con eso contaban los días, desde un día del año 3114 a. C. En diciembre de 2012 se completó un gran ciclo, y en otras partes hubo quien esperó el fin del mundo. En el calendario maya llegó el día siguiente.\n\n' +
    'El chocolate se bebía, y se echaba desde muy alto para que hiciera espuma. Los granos de cacao también eran dinero, así que uno podía beberse los ahorros.\n\n' +
    'En el siglo IX, tras guerras y años secos, muchas ciudades del sur quedaron vacías. El último reino libre cayó ante los españoles en 1697. Los mayas siguen aquí. Millones de personas hablan sus lenguas, y el maíz está estupendamente.',
  'Faction.name.106': 'China',
  'Faction.desc.106':
    'Junto al río Amarillo crecía el mijo, y junto al Yangtsé, el arroz. La seda, dice la leyenda, empezó con una taza de té. Cayó en ella un capullo, y cuando Leizu, la esposa del Emperador Amarillo, lo pescó, se deshizo en un solo hilo. Un hilo así puede medir un kilómetro. El té ya estaría frío.\n\n' +
    'Hace más de 3000 años se grababan signos en huesos. Los niños que hoy aprenden a escribir en China todavía reconocen la montaña.\n\n' +
    'En el año 132, el sabio Zhang Heng mostró a la corte de Luoyang una vasija de bronce con ocho dragones. Cada uno tenía una bola en la boca, y debajo de cada uno había un sapo con la suya abierta. Un día cayó una bola, aunque nadie había notado nada. Pocos días después llegó un mensajero a caballo. Muy lejos, en el oeste, había temblado la tierra.\n\n' +
    'Mientras tanto, muchos romanos creían que la seda crecía en los árboles. Solo en el siglo VI, cuentan, unos monjes llevaron la respuesta a Constantinopla: huevos de gusano de seda, escondidos en un bastón hueco.',
  'Faction.name.107': 'Fenicia',
  'Faction.desc.107':
    'Entre los montes del Líbano y el mar había sitio para unos pocos campos, unos pocos puertos y muchísimos cedros. Así que hicieron barcos. Se llamaban a sí mismos según su ciudad: Biblos, Sidón o Tiro. Fueron los griegos quienes los llamaron fenicios.\n\n' +
    'Escribían con 22 letras. La primera se llamaba álef, el buey. Pon una A mayúscula cabeza abajo: todavía te mira, con sus dos cuernos.\n\n' +
    'Hacia 600 a. C., cuenta Heródoto, unos marinos fenicios dieron toda la vuelta a África para el rey Necao de Egipto. Por el camino sembraban grano, esperaban la cosecha y seguían, y al tercer año estaban de vuelta. Allá abajo, dijeron, el sol del mediodía estaba al norte. Eso ya fue demasiado para Heródoto. En la punta sur de África, ahí está.\n\n' +
    'En 146 a. C., Roma destruyó Cartago, la mayor de las ciudades que habían fundado. Sus libros eran de papiro, y casi todos se han perdido. Así que a quienes nos dieron las letras los conocemos sobre todo por las letras de los demás.',
  'Faction.name.108': 'Persia',
  'Faction.desc.108':
    'Hacia 550 a. C., Persia era un pequeño reino en las tierras altas de Irán. Cincuenta años después, sus reyes gobernaban desde el Egeo hasta el Indo. Para eso hacen falta buenos mensajeros. Ni la nieve ni la lluvia, ni el calor ni la noche los paraban, escribió Heródoto.\n\n' +
    'También cuenta cómo decidían los persas los asuntos importantes: con vino. Al día siguiente lo pensaban otra vez, sobrios. Si la idea les seguía gustando, adelante.\n\n' +
    'El agua llegaba a los campos por túneles de muchos kilómetros, cavados a mano. Algunos siguen trabajando. Con ella crecían jardines tras altos muros, y la vieja palabra para un jardín así se convirtió en nuestro paraíso.\n\n' +
    'En 330 a. C., el imperio cayó ante Alejandro Magno. Partos y sasánidas levantaron otros nuevos, y el último acabó en 651. Los jardines han durado más que todos ellos. Hasta el del Taj Mahal sigue el plano persa.',
  'Faction.name.109': 'Andes',
  'Faction.desc.109':
    'En los Andes se vive en una escalera. Abajo del todo está el mar, con sus peces. Más arriba crece el maíz, luego vienen las papas, y en lo más alto están las llamas, que miran a todos por encima del hombro.\n\n' +
    'Allá arriba las noches son heladas y los días soleados, y alguien supo aprovecharlo. Se dejan las papas fuera por la noche, se pisan descalzo para sacarles el agua, y el sol hace el resto. Se conservan durante años, y aún se hacen hoy.\n\n' +
    'En el siglo XV, los incas empezaron a levantar un imperio. Al final medía unos 4000 kilómetros de largo. No tenían carros, ni hierro, ni monedas, pero tenían nudos. Unas cuerdas, los quipus, llevaban las cuentas. Los números los sabemos leer. El resto serán historias, o más papas.\n\n' +
    'En 1532, los españoles apresaron al inca Atahualpa, y el imperio cayó. Pero al sur de Cusco, cuatro aldeas siguen trenzando un puente de hierba sobre el Apurímac, uno nuevo cada año. El viejo se va río abajo, y luego se baila.',

  'Faction.favor.0': 'Contacto',
  'Faction.favor.1': 'Diálogo',
  'Faction.favor.2': 'Cooperación',
  'Faction.favor.3': 'Colaboración',
  'Faction.favor.4': 'Alianza',

  'BookFactionView.label.max': 'Lleno',
  'BookFactionView.btn.detail': 'Explorar',

  'BookFactionDetailView.title': 'Civilización',
  'BookFactionDetailView.tab.favor': 'Diplomacia',
  'BookFactionDetailView.tab.shop': 'Tienda',
  'BookFactionDetailView.tab.info': 'Historia',
  'BookFactionDetailView.tab.collect': 'Ciudades',
  'BookFactionDetailView.desc.favor': 'Estos regalos estrechan los lazos con esta civilización.',
  'BookFactionDetailView.btn.submit': 'Regalar',
  'BookFactionDetailView.label.empty': 'Agotado',
  'BookFactionDetailView.tip.collectAttribute': 'Descubre todas las ciudades para ganar:',
  'BookFactionDetailView.tip.collect': 'Aún sin encontrar. Envía exploradores a buscarla desde la casa de postas',

  'FactionShopItem.label.purchaseTimes': 'Compras restantes:',
  'FactionShopItem.btn.buy': 'Comprar',
  'FactionShopItem.tip.purchaseSuccess': 'Comprado',
};
