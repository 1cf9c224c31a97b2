/** Texts for rows of the design tables and for screens that were added later. */
export default {
  // Celebrities. In brackets: type (leader, sage, pioneer, craftsman) and sex, as in the table GreatPerson.

  // sage, man
  'Celebrity.name.1004': 'Sócrates',
  'Celebrity.desc.1004':
    'Filósofo de Atenas, c. 470-399 a. C. No escribió nada, pero hacía preguntas tan buenas que aún las hacemos.',
  // craftsman, woman
  'Celebrity.name.1005': 'Safo',
  'Celebrity.desc.1005':
    'Poeta de Lesbos, hacia 600 a. C. Quedan pocas de sus canciones, y suenan como escritas esta mañana.',
  // leader, man
  'Celebrity.name.1006': 'Aníbal',
  'Celebrity.desc.1006':
    'General de Cartago, 247-c. 183 a. C. Cruzó los Alpes con un ejército y sus elefantes, en plena nieve.',
  // pioneer, man
  'Celebrity.name.1007': 'Piteas',
  'Celebrity.desc.1007':
    'Capitán de Massalia, hacia 325 a. C. Navegó alrededor de Britania y habló de una tierra donde el sol apenas se pone.',
  // craftsman, man
  'Celebrity.name.1008': 'Esopo',
  'Celebrity.desc.1008':
    'Narrador de Grecia, hacia 600 a. C. Sus zorros, cuervos y tortugas no han dejado de darnos lecciones.',
  // sage, woman
  'Celebrity.name.1009': 'Trótula de Salerno',
  'Celebrity.desc.1009':
    'Sanadora del sur de Italia, siglo XII. Escribió lo que cura, y los médicos la copiaron durante trescientos años.',
  // pioneer, man
  'Celebrity.name.1010': 'Ibn Battuta',
  'Celebrity.desc.1010':
    'Viajero de Marruecos, 1304-c. 1368. Partió hacia La Meca y volvió a casa 24 años y medio mundo después.',
  // leader, woman
  'Celebrity.name.1011': 'Tomiris',
  'Celebrity.desc.1011': 'Reina de los masagetas, siglo VI a. C. Se dice que venció al gran Ciro en la ancha estepa.',
  // craftsman, man
  'Celebrity.name.1012': 'Vitruvio',
  'Celebrity.desc.1012':
    'Constructor romano, siglo I a. C. Sus diez libros cuentan cómo hacer una casa firme, útil y bella.',
  // pioneer, woman
  'Celebrity.name.1013': 'Gudrid la Viajera',
  'Celebrity.desc.1013': 'Navegante nórdica, c. 980-1050. Tuvo un hijo en América y más tarde fue a pie hasta Roma.',
  // sage, man
  'Celebrity.name.1014': 'Omar Jayam',
  'Celebrity.desc.1014':
    'Sabio de Persia, 1048-1131. Resolvía ecuaciones, midió el año y escribió versos sobre las rosas.',
  // leader, man
  'Celebrity.name.2001': 'Julio César',
  'Celebrity.desc.2001':
    'Estadista romano, 100-44 a. C. Conquistó la Galia, escribió un buen libro sobre ello y nos dio el año bisiesto.',
  // leader, woman
  'Celebrity.name.2002': 'Boudica',
  'Celebrity.desc.2002':
    'Reina de los icenos, siglo I. Se alzó contra los romanos, y en Gran Bretaña aún recuerdan su carro.',
  // craftsman, woman
  'Celebrity.name.2003': 'Murasaki Shikibu',
  'Celebrity.desc.2003':
    'Dama de la corte de Japón, c. 973-1014. Escribió La historia de Genji, quizá la primera novela del mundo.',
  // leader, man
  'Celebrity.name.2004': 'Pakal',
  'Celebrity.desc.2004':
    'Rey de Palenque, 603-683. Subió al trono con doce años y reinó 68, siempre con gusto por los buenos edificios.',
  // sage, man
  'Celebrity.name.2005': 'Arquímedes',
  'Celebrity.desc.2005': 'Matemático de Siracusa, c. 287-212 a. C. Tuvo su mejor idea en la bañera.',
  // pioneer, man
  'Celebrity.name.2006': 'Zheng He',
  'Celebrity.desc.2006':
    'Almirante de China, 1371-c. 1433. Sus barcos del tesoro llegaron a África y volvieron con una jirafa.',
  // sage, woman
  'Celebrity.name.2007': 'Hildegarda de Bingen',
  'Celebrity.desc.2007':
    'Abadesa junto al Rin, 1098-1179. Conocía las plantas, componía música y aconsejaba a emperadores.',
  // craftsman, man
  'Celebrity.name.2008': 'Fidias',
  'Celebrity.desc.2008': 'Escultor de Atenas, siglo V a. C. Su Zeus de oro y marfil fue una maravilla del mundo.',
  // leader, woman
  'Celebrity.name.2009': 'Zenobia',
  'Celebrity.desc.2009': 'Reina de Palmira, siglo III. Desde su oasis plantó cara a Roma y reinó hasta Egipto.',
  // pioneer, man
  'Celebrity.name.2010': 'Marco Polo',
  'Celebrity.desc.2010': 'Mercader de Venecia, 1254-1324. Contó tanto sobre China que pocos le creyeron.',
  // sage, man
  'Celebrity.name.2011': 'Al-Juarismi',
  'Celebrity.desc.2011':
    'Sabio de Bagdad, c. 780-850. El álgebra debe su nombre a su libro, y el algoritmo, a él mismo.',
  // craftsman, man
  'Celebrity.name.2012': 'Cai Lun',
  'Celebrity.desc.2012':
    'Funcionario de China, c. 50-121. Hizo buen papel con corteza, trapos y redes de pesca viejas.',
  // leader, woman
  'Celebrity.name.2013': 'Wu Zetian',
  'Celebrity.desc.2013': 'Emperatriz de China, 624-705. Fue la única mujer que gobernó el país en su propio nombre.',
  // pioneer, man
  'Celebrity.name.2014': 'Xuanzang',
  'Celebrity.desc.2014':
    'Monje de China, 602-664. Anduvo dieciséis años, hasta la India y de vuelta, y trajo 657 libros.',
  // sage, man
  'Celebrity.name.2015': 'Avicena',
  'Celebrity.desc.2015':
    'Médico de Bujará, 980-1037. Durante seiscientos años, los médicos aprendieron de su gran libro.',
  // craftsman, man
  'Celebrity.name.2016': 'Sinán',
  'Celebrity.desc.2016':
    'Maestro de obras de los otomanos, c. 1490-1588. Construyó cientos de puentes, baños y cúpulas.',
  // pioneer, woman
  'Celebrity.name.2017': 'Jeanne Baret',
  'Celebrity.desc.2017':
    'Botánica de Francia, 1740-1807. Fue la primera mujer que dio la vuelta al mundo en barco, vestida de hombre.',
  // sage, woman
  'Celebrity.name.2018': 'Ban Zhao',
  'Celebrity.desc.2018': 'Historiadora de China, c. 45-116. Terminó la gran historia que había empezado su padre.',
  // craftsman, woman
  'Celebrity.name.2019': 'Artemisia Gentileschi',
  'Celebrity.desc.2019': 'Pintora de Roma, 1593-c. 1656. Nadie pintó mejor a las mujeres fuertes.',
  // leader, woman
  'Celebrity.name.3001': 'Hatshepsut',
  'Celebrity.desc.3001':
    'Faraona de Egipto, siglo XV a. C. Envió barcos al país de Punt y dio a su tierra veinte años tranquilos.',
  // sage, man
  'Celebrity.name.3002': 'Confucio',
  'Celebrity.desc.3002': 'Maestro de China, 551-479 a. C. No hagas a los demás lo que no te gustaría a ti, decía.',
  // leader, man
  'Celebrity.name.3003': 'Mansa Musa',
  'Celebrity.desc.3003':
    'Emperador de Malí, siglo XIV. Camino de La Meca regaló tanto oro que en El Cairo bajó su precio.',
  // craftsman, man
  'Celebrity.name.3004': 'Leonardo da Vinci',
  'Celebrity.desc.3004':
    'Artista de la Toscana, 1452-1519. Pintó una sonrisa famosa y dibujó máquinas que tuvieron que esperar siglos.',
  // leader, woman
  'Celebrity.name.3005': 'Cleopatra',
  'Celebrity.desc.3005':
    'Última reina de Egipto, 69-30 a. C. Hablaba muchas lenguas y estuvo a la altura de los poderosos de Roma.',
  // sage, man
  'Celebrity.name.3006': 'Aristóteles',
  'Celebrity.desc.3006': 'Filósofo de Grecia, 384-322 a. C. Escribió de casi todo, desde las estrellas hasta el pulpo.',
  // craftsman, man
  'Celebrity.name.3007': 'Imhotep',
  'Celebrity.desc.3007':
    'Maestro de obras de Egipto, siglo XXVII a. C. Inventó la pirámide y más tarde lo honraron como dios de la medicina.',
  // pioneer, man
  'Celebrity.name.3008': 'Fernando de Magallanes',
  'Celebrity.desc.3008': 'Capitán de Portugal, c. 1480-1521. Su flota fue la primera en dar la vuelta al mundo.',
  // leader, man
  'Celebrity.name.3009': 'Alejandro Magno',
  'Celebrity.desc.3009':
    'Rey de Macedonia, 356-323 a. C. Llevó su ejército hasta la India y puso su nombre a unas veinte ciudades.',
  // sage, woman
  'Celebrity.name.3010': 'Marie Curie',
  'Celebrity.desc.3010': 'Científica de Varsovia, 1867-1934. Descubrió dos elementos nuevos y ganó dos premios Nobel.',
  // craftsman, man
  'Celebrity.name.3011': 'Miguel Ángel',
  'Celebrity.desc.3011': 'Artista de la Toscana, 1475-1564. Pintó un techo durante cuatro años y acabó con tortícolis.',
  // pioneer, woman
  'Celebrity.name.3012': 'Sacagawea',
  'Celebrity.desc.3012': 'Viajera del pueblo shoshone, c. 1788-1812. Cruzó media América con un bebé a la espalda.',
  // pioneer, woman
  'Celebrity.name.3013': 'Ada Lovelace',
  'Celebrity.desc.3013':
    'Matemática de Londres, 1815-1852. Escribió un programa para una máquina que nunca se terminó.',
  // craftsman, man
  'Celebrity.name.30301': 'Homero',
  'Celebrity.desc.30301': 'Poeta de Grecia, siglo VIII a. C. Cantó a Troya y a un larguísimo regreso a casa.',
  // leader, man
  'Celebrity.name.30401': 'Ciro el Grande',
  'Celebrity.desc.30401': 'Rey de Persia, siglo VI a. C. Levantó un imperio inmenso y dejó a cada pueblo sus dioses.',

  'CardPack.name.12001': 'Sobre del caminante',
  'CardPack.desc.12001': 'Cartas de muchas tierras.',
  'CardPack.name.30111': 'Sobre del gremio',
  'CardPack.desc.30111': 'Una carta de cualquier tipo, azul o mejor.',
  'CardPack.name.30112': 'Sobre de maestros',
  'CardPack.desc.30112': 'Una carta de cualquier tipo, morada o dorada.',
  'CardPack.name.30201': 'Sobre del fogón',
  'CardPack.desc.30201': 'Una vivienda, azul o mejor.',
  'CardPack.name.30202': 'Sobre de la cosecha',
  'CardPack.desc.30202': 'Un edificio de recolección, azul o mejor.',
  'CardPack.name.30203': 'Sobre del taller',
  'CardPack.desc.30203': 'Un edificio de producción, azul o mejor.',
  'CardPack.name.30204': 'Sobre del mercado',
  'CardPack.desc.30204': 'Un comercio, azul o mejor.',
  'CardPack.name.30205': 'Sobre de la fiesta',
  'CardPack.desc.30205': 'Un edificio público, azul o mejor.',
  'CardPack.name.30206': 'Sobre del rastreador',
  'CardPack.desc.30206': 'Una carta de cualquier tipo, azul o mejor.',
  'CardPack.name.30207': 'Sobre de la cumbre',
  'CardPack.desc.30207': 'Una carta de cualquier tipo, azul o mejor.',

  'CardPackPreviewPage.desc.12001': '{odds.12001}\nUn hito posterior mejora este sobre: {richerOdds.12001}',
  'CardPackPreviewPage.desc.30111': '{odds.30111}',
  'CardPackPreviewPage.desc.30112': '{odds.30112}',
  'CardPackPreviewPage.desc.30201': 'Solo vivienda.\n{odds.30201}',
  'CardPackPreviewPage.desc.30202': 'Solo recolección.\n{odds.30202}',
  'CardPackPreviewPage.desc.30203': 'Solo producción.\n{odds.30203}',
  'CardPackPreviewPage.desc.30204': 'Solo comercio.\n{odds.30204}',
  'CardPackPreviewPage.desc.30205': 'Solo edificios públicos.\n{odds.30205}',
  'CardPackPreviewPage.desc.30206': '{odds.30206}',
  'CardPackPreviewPage.desc.30207': '{odds.30207}',

  'PurchaseItem.name.1001': 'Puñado de gemas',
  'PurchaseItem.desc.1001': 'Gemas para el camino.',
  'PurchaseItem.name.1002': 'Bolsa de gemas',
  'PurchaseItem.desc.1002': 'Gemas para el camino.',
  'PurchaseItem.name.1003': 'Cuenco de gemas',
  'PurchaseItem.desc.1003': 'Gemas para el camino.',
  'PurchaseItem.name.1004': 'Cesta de gemas',
  'PurchaseItem.desc.1004': 'Gemas para el camino.',
  'PurchaseItem.name.1005': 'Cofre de gemas',
  'PurchaseItem.desc.1005': 'Gemas para el camino.',
  'PurchaseItem.name.1006': 'Tesoro de gemas',
  'PurchaseItem.desc.1006': 'Gemas para el camino.',
  'PurchaseItem.name.4002': 'Paquete del constructor',
  'PurchaseItem.desc.4002': 'Materiales para tu próximo gran plan.',
  'PurchaseItem.name.4003': 'Paquete del constructor',
  'PurchaseItem.desc.4003': 'Materiales para tu próximo gran plan.',

  'Tutorial.desc.52F':
    'Tu gente está despejando la tierra. ¡<color=#bbf778><outline color=#2c514f width=2>Un momentito</outline></color>!',
  'Tutorial.desc.56F':
    'Tu gente está construyendo. ¡<color=#bbf778><outline color=#2c514f width=2>Un momentito</outline></color>!',
  'Tutorial.desc.65':
    'Tu gente está despejando la tierra. ¡<color=#bbf778><outline color=#2c514f width=2>Un momentito</outline></color>!',
  'Tutorial.desc.1022': '¿Seguimos? Deja el teléfono una vez más, y nosotros haremos el resto.',

  'CampaignRes.name.4': 'Productividad',
  'CampaignRes.tip.desc.4': 'Los talleres suben la productividad de tu aldea, y ganan todos.',

  'LineChartView.dataType.day.desc': 'Por día',
  'LineChartView.dataType.week.desc': 'Por semana',
  'LineChartView.dataType.month.desc': 'Por mes',
  'LineChartView.dataType.year.desc': 'Por año',

  'Unit.week': 'semana',
  'Unit.weeks': 'semanas',

  // Effects that come without a figure.
  'Attribute.desc.502': 'Más tiempo de desarrollo al concentrarte',
  'Attribute.desc.503': 'Más tiempo de desarrollo al concentrarte',
  'Attribute.desc.601': 'Necesita gente para funcionar',
  'Attribute.desc.602': 'Necesita menos gente',
  'Attribute.desc.603': 'Necesita menos gente',
  'Attribute.desc.702': 'Da más productividad',
  'Attribute.desc.703': 'Da más productividad',
  'Attribute.desc.704': 'Da productividad más rápido',
  'Attribute.desc.705': 'Da productividad más rápido',
  'Attribute.desc.802': 'Gasta menos productividad',
  'Attribute.desc.803': 'Gasta menos productividad',
  'Attribute.desc.804': 'Gasta la productividad más despacio',
  'Attribute.desc.805': 'Gasta la productividad más despacio',
  'Attribute.desc.10010':
    'Bonificaciones de población más fáciles <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10011': 'Mayor bonificación de población',
  'Attribute.desc.10012':
    'Bonificaciones de felicidad más fáciles <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10013': 'Mayor bonificación de felicidad',
  'Attribute.desc.10014':
    'Bonificaciones de productividad más fáciles <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10015': 'Mayor bonificación de productividad',
  'Attribute.desc.10018': 'Los encargos traen más recompensas',
  'Attribute.desc.10022': 'Los eventos traen más recompensas',
  'Attribute.desc.10027': 'Los exploradores traen más cosas',
  'Attribute.desc.10029': 'Las ciudades venden más barato',
  'Attribute.desc.10030': 'Las ciudades pagan más',
  'Attribute.desc.10031': 'Los precios de las ciudades cambian más',
  'Attribute.desc.10032': 'El altar da más recompensas',
  'Attribute.desc.10033': 'Bonificación del entorno para la casa de la celebridad',
};
