/** What the guide says to new players, and their quests. The step numbers are those of the table Tutorial. */
export default {
  // Clearing land and building
  'Tutorial.desc.1':
    'Toca este <color=#bbf778><outline color=#2c514f width=2>bosque</outline></color>. Detrás de los árboles hay sitio para nosotros.',
  'Tutorial.desc.2':
    'Esta tierra está libre. <color=#bbf778><outline color=#2c514f width=2>Tócala</outline></color> y podremos construir aquí.',
  'Tutorial.desc.3':
    'Toca este <color=#bbf778><outline color=#2c514f width=2>edificio</outline></color>. Puede rendir aún más.',
  'Tutorial.desc.4':
    'Esta tierra sigue salvaje. <color=#bbf778><outline color=#2c514f width=2>Tócala</outline></color> y tu gente la despejará.',
  'Tutorial.desc.5':
    '¡Hay sitio para otro edificio! <color=#bbf778><outline color=#2c514f width=2>Toca aquí</outline></color>.',
  'Tutorial.desc.6':
    'Nos hace falta más tierra. Esta parcela parece simpática. ¡<color=#bbf778><outline color=#2c514f width=2>Tócala</outline></color>!',
  'Tutorial.desc.7':
    'Buena parcela. <color=#bbf778><outline color=#2c514f width=2>Tócala</outline></color> para construir.',
  'Tutorial.desc.8':
    'Vamos a ver qué hay por allí. ¡<color=#bbf778><outline color=#2c514f width=2>Toca esta tierra</outline></color>!',
  'Tutorial.desc.9':
    'Una parcela vacía da un poco de pena. <color=#bbf778><outline color=#2c514f width=2>Tócala</outline></color> para construir.',
  'Tutorial.desc.10':
    'A nuestra gente le vendría bien más espacio. ¡<color=#bbf778><outline color=#2c514f width=2>Toca esta tierra</outline></color>!',
  'Tutorial.desc.11':
    'Aquí hay sitio para algo nuevo. ¡<color=#bbf778><outline color=#2c514f width=2>Tócalo</outline></color>!',
  'Tutorial.desc.12':
    'Más tierra, más vida. <color=#bbf778><outline color=#2c514f width=2>Toca esta parcela</outline></color> para despejarla.',
  'Tutorial.desc.13':
    'Esta parcela te está esperando. ¡<color=#bbf778><outline color=#2c514f width=2>Tócala</outline></color> para construir!',
  'Tutorial.desc.14':
    'Toca <color=#bbf778><outline color=#2c514f width=2>[Despejar]</outline></color> y tu gente se pondrá manos a la obra.',
  'Tutorial.desc.15':
    "Despejar tierra cuesta <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 />desarrollo. ¡Toca <color=#bbf778><outline color=#2c514f width=2>[Despejar]</outline></color>!",
  'Tutorial.desc.15F':
    'Marca esta tierra con <color=#bbf778><outline color=#2c514f width=2>[Despejar]</outline></color>. Tu gente se ocupará de ella mientras te concentras.',
  'Tutorial.desc.16':
    'Esto es una <color=#bbf778><outline color=#2c514f width=2>carta de edificio</outline></color>. ¡Elígela!',
  'Tutorial.desc.17':
    '¿Qué construimos? ¡<color=#bbf778><outline color=#2c514f width=2>Elige una carta</outline></color>!',
  'Tutorial.desc.18':
    '¡Ahí queda muy bien! Toca <color=#bbf778><outline color=#2c514f width=2>[Construir]</outline></color>.',
  // Card packs
  'Tutorial.desc.19':
    'Cartas nuevas, edificios nuevos. ¡Abre tus <color=#bbf778><outline color=#2c514f width=2>sobres de cartas</outline></color>!',
  'Tutorial.desc.20':
    '¡Toca <color=#bbf778><outline color=#2c514f width=2>[Sacar]</outline></color> y mira qué te toca!',
  'Tutorial.desc.21': '¡Ya está! La carta te espera en el almacén.',
  'Tutorial.desc.22': 'Volvamos para <color=#bbf778><outline color=#2c514f width=2>construir</outline></color>.',
  // Development
  'Tutorial.desc.23':
    'Cuando esta barra se llena, el edificio da <color=#bbf778><outline color=#2c514f width=2>desarrollo</outline></color>.',
  'Tutorial.desc.24':
    "Aquí está tu <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>desarrollo</outline></color>. Paga la tierra y los niveles.",
  'Tutorial.desc.24F':
    "Aquí está tu <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>desarrollo</outline></color>. Tu gente lo gana mientras te concentras.",
  'Tutorial.desc.25':
    'Abre los <color=#bbf778><outline color=#2c514f width=2>detalles</outline></color> de este edificio.',
  'Tutorial.desc.26':
    'Toca <color=#bbf778><outline color=#2c514f width=2>[Subir de nivel]</outline></color>. ¡A más nivel, más ganancia!',
  'Tutorial.desc.27':
    '¡Muy bien! <color=#bbf778><outline color=#2c514f width=2>Cierra esto</outline></color> para volver a tu tierra.',
  // Goals and moving on
  'Tutorial.desc.28':
    '¡Has alcanzado un <color=#bbf778><outline color=#2c514f width=2>objetivo</outline></color>! Toca aquí para verlo.',
  'Tutorial.desc.29':
    'Estos son los objetivos de esta tierra. Cada uno trae <color=#bbf778><outline color=#2c514f width=2>recompensas</outline></color>.',
  'Tutorial.desc.30':
    'Aquí ya lo has hecho todo. Toca aquí para <color=#bbf778><outline color=#2c514f width=2>seguir camino</outline></color>.',
  'Tutorial.desc.31':
    'Toca <color=#bbf778><outline color=#2c514f width=2>[Mudarse]</outline></color>. ¡Te espera una tierra nueva!',
  'Tutorial.desc.32':
    'Tus <color=#bbf778><outline color=#2c514f width=2>cartas</outline></color> viajan contigo. La tierra se queda aquí.',
  'Tutorial.desc.33':
    'Toca aquí para <color=#bbf778><outline color=#2c514f width=2>empezar</outline></color> en una tierra nueva.',
  'Tutorial.desc.34':
    '¡Algo pasa en la aldea! Mira los <color=#bbf778><outline color=#2c514f width=2>eventos</outline></color>.',
  'Tutorial.desc.35':
    '¿Hay prisa? Un <color=#bbf778><outline color=#2c514f width=2>salto temporal</outline></color> te ahorra la espera y te da las ganancias.',
  'Tutorial.desc.36':
    'Toca tu <color=#bbf778><outline color=#2c514f width=2>ayuntamiento</outline></color>. Allí se junta todo.',
  'Tutorial.desc.37':
    'Los aldeanos tienen deseos. ¡Mira sus <color=#bbf778><outline color=#2c514f width=2>encargos</outline></color>!',
  'Tutorial.desc.38': 'Pasemos por el <color=#bbf778><outline color=#2c514f width=2>ayuntamiento</outline></color>.',
  'Tutorial.desc.39':
    'Cuando todos los puestos están ocupados, tu aldea gana una <color=#bbf778><outline color=#2c514f width=2>bonificación</outline></color>.',
  'Tutorial.desc.40':
    '<color=#bbf778><outline color=#2c514f width=2>Toca esta parcela</outline></color>. Le buscaremos el edificio ideal.',
  'Tutorial.desc.41':
    'Toca aquí para ver solo edificios de <color=#bbf778><outline color=#2c514f width=2>un tipo</outline></color>.',
  'Tutorial.desc.42':
    'Elige <color=#bbf778><outline color=#2c514f width=2>[Vivienda]</outline></color>. Tu gente necesita un techo.',
  'Tutorial.desc.43': '¡Elige esta <color=#bbf778><outline color=#2c514f width=2>carta</outline></color>!',
  'Tutorial.desc.44': '¡Toca <color=#bbf778><outline color=#2c514f width=2>[Construir]</outline></color>!',
  'Tutorial.desc.45':
    '¡Hay un regalo en tus <color=#bbf778><outline color=#2c514f width=2>sobres de cartas</outline></color>!',
  'Tutorial.desc.46': 'Elige el <color=#bbf778><outline color=#2c514f width=2>sobre inicial</outline></color>.',
  'Tutorial.desc.47': 'Es gratis. ¡Toca <color=#bbf778><outline color=#2c514f width=2>[Sacar]</outline></color>!',
  'Tutorial.desc.48':
    'Ya puedes sacar <color=#bbf778><outline color=#2c514f width=2>diez cartas</outline></color> de una vez. ¡Abre tus sobres!',
  'Tutorial.desc.49':
    '¡Diez cartas de una vez! Toca <color=#bbf778><outline color=#2c514f width=2>[Sacar x10]</outline></color>.',
  'Tutorial.desc.50':
    'Te lo has ganado. ¡Toca <color=#bbf778><outline color=#2c514f width=2>[Recoger]</outline></color>!',
  'Tutorial.desc.51':
    'Un nivel más alto da <color=#bbf778><outline color=#2c514f width=2>más espacio</outline></color> a tu gente.',
  // Waiting
  'Tutorial.desc.52':
    'Tu gente está despejando la tierra. ¡<color=#bbf778><outline color=#2c514f width=2>Un momentito</outline></color>!',
  'Tutorial.desc.53':
    '<color=#bbf778><outline color=#2c514f width=2>Cierra esto</outline></color> para volver a tu tierra.',
  'Tutorial.desc.54':
    'Tu edificio ha hecho algo. ¡Toca para <color=#bbf778><outline color=#2c514f width=2>recogerlo</outline></color>!',
  'Tutorial.desc.55': '¡Aquí hay algo que <color=#bbf778><outline color=#2c514f width=2>recoger</outline></color>!',
  'Tutorial.desc.56':
    'Tu gente está construyendo. ¡<color=#bbf778><outline color=#2c514f width=2>Un momentito</outline></color>!',
  'Tutorial.desc.57':
    'Tu primera casa está trabajando. ¡<color=#bbf778><outline color=#2c514f width=2>Un momentito</outline></color>!',
  'Tutorial.desc.58':
    'Este edificio está trabajando. ¡<color=#bbf778><outline color=#2c514f width=2>Un momentito</outline></color>!',
  'Tutorial.desc.59':
    "Nos faltan {0} de <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>desarrollo</outline></color>. ¡Nuestros edificios lo producen!",
  'Tutorial.desc.60':
    'Alcanza <color=#bbf778><outline color=#2c514f width=2>todos los objetivos</outline></color> y se abrirá una tierra nueva.',
  'Tutorial.desc.61':
    'Elige <color=#bbf778><outline color=#2c514f width=2>[Recolección]</outline></color>. Estos edificios traen materias primas.',
  'Tutorial.desc.62':
    'Aquí hay una <color=#bbf778><outline color=#2c514f width=2>parcela libre</outline></color>. ¡Tócala!',
  'Tutorial.desc.63':
    'Toca <color=#bbf778><outline color=#2c514f width=2>[Retirar]</outline></color> para hacer sitio a algo mejor.',
  'Tutorial.desc.64':
    'La carta vuelve a tu almacén. ¡Toca <color=#bbf778><outline color=#2c514f width=2>[Confirmar]</outline></color>!',
  'Tutorial.desc.66':
    'Este edificio es el que menos da. ¡<color=#bbf778><outline color=#2c514f width=2>Tócalo</outline></color>!',
  'Tutorial.desc.67':
    'Tu gente ha aprendido mucho. ¡Mira tu <color=#bbf778><outline color=#2c514f width=2>cultura</outline></color>!',
  'Tutorial.desc.68':
    '¡Has alcanzado un <color=#bbf778><outline color=#2c514f width=2>hito</outline></color>! Tócalo para ver las recompensas.',
  // Drawn card, trade
  'Tutorial.desc.70':
    'El <color=#bbf778><outline color=#2c514f width=2>color</outline></color> de una carta muestra lo buena que es.',
  'Tutorial.desc.71':
    'Ahí fuera hay otras ciudades. ¡Toca aquí para <color=#bbf778><outline color=#2c514f width=2>comerciar</outline></color>!',
  'Tutorial.desc.72':
    'Este <color=#bbf778><outline color=#2c514f width=2>explorador</outline></color> ya puede salir. ¡Toca para enviarlo!',
  'Tutorial.desc.73':
    'Elige una dirección y toca <color=#bbf778><outline color=#2c514f width=2>[Explorar]</outline></color>.',
  'Tutorial.desc.74':
    'Tu explorador está de viaje. ¡<color=#bbf778><outline color=#2c514f width=2>Un momentito</outline></color>!',
  'Tutorial.desc.75':
    '¡Tu explorador ha vuelto! Toca para oír las <color=#bbf778><outline color=#2c514f width=2>noticias</outline></color>.',
  'Tutorial.desc.76':
    'Elige <color=#bbf778><outline color=#2c514f width=2>[Producción]</outline></color>. Los talleres convierten materiales en productos.',
  // Story
  'Tutorial.desc.1001': '¡Hola! Llevamos muchos días andando, y nuestros pies ya han tenido bastante.',
  'Tutorial.desc.1002': 'Aquí hay agua clara, buena tierra y un viento amable.',
  'Tutorial.desc.1003': '¿Nos quedamos? ¡Pues construyamos nuestra primera casa!',
  'Tutorial.desc.1004':
    '¡Qué casa tan bonita! Ahora nos hace falta más tierra. A los árboles de al lado no les importará.',
  'Tutorial.desc.1004F':
    '¡Qué buen sitio para una casa! Ahora marquemos más tierra. La despejaremos mientras te concentras.',
  'Tutorial.desc.1005': '¡Mira, se nos han unido unos leñadores! Quieren construir en la nueva parcela.',
  'Tutorial.desc.1006': 'Un edificio bien cuidado da más. ¡Subámoslo de nivel!',
  'Tutorial.desc.1006F': 'Un edificio bien cuidado da más, también mientras te concentras. ¡Subámoslo de nivel!',
  'Tutorial.desc.1007': 'Cada tierra tiene sus objetivos. Cuando los alcancemos todos, nos espera una tierra nueva.',
  'Tutorial.desc.1007F': 'Cada tierra tiene sus objetivos. Cada vez que te concentras, estamos más cerca.',
  'Tutorial.desc.1008': 'Hay nuevos colonos en la puerta, y aún no tienen techo. ¡Vamos a ayudarlos!',
  'Tutorial.desc.1009': 'Un viajero nos ha dejado un sobre de cartas. Cada carta es un edificio que podemos aprender.',
  'Tutorial.desc.1010':
    'Cartas, niveles y gemas vienen a cada tierra nueva. El desarrollo se queda, pero lo que sobre se convierte en niveles.',
  'Tutorial.desc.1011': 'La gente cuenta historias sobre nosotros. Eso es la cultura, y abre nuevos caminos.',
  'Tutorial.desc.1012': 'Los aldeanos saben mejor que nadie lo que falta aquí. Escúchalos de vez en cuando.',
  'Tutorial.desc.1013': 'Construimos lo más rápido que podemos. ¡No tardaremos mucho!',
  'Tutorial.desc.1014': 'Más allá de las colinas hay grandes ciudades. Un explorador podría encontrarlas.',
  'Tutorial.desc.1020': 'Nos vendría bien algo de ayuda. Es fácil: deja el teléfono un rato.',
  'Tutorial.desc.1021': '¿Ves? Dejaste el teléfono, y la tierra está despejada. Ya podemos construir en ella.',
  'Tutorial.desc.1023': 'Cuanto más tiempo te concentras, más lejos llegamos.',
  'Tutorial.desc.1024': 'Vuelves, y algo ha crecido. Así será cada día.',
  'Tutorial.desc.1025': 'Tómate tu tiempo. Aquí nadie tiene prisa.',
  'Tutorial.desc.1026': 'Cada parcela de este valle ya tiene nombre. ¿Qué habrá detrás de las colinas?',
  'Tutorial.desc.1027': 'En modo estricto, las recompensas son aún mejores.',
  'Tutorial.desc.room': 'Las cartas nuevas necesitan más espacio.',
  // Focus sessions
  'Tutorial.desc.3001':
    'Toca aquí para <color=#bbf778><outline color=#2c514f width=2>concentrarte</outline></color>. Mientras tanto, en la aldea pasa el tiempo.',
  'Tutorial.desc.3002':
    'Tu <color=#bbf778><outline color=#2c514f width=2>primera sesión</outline></color> es muy corta: solo unos segundos.',
  'Tutorial.desc.3003':
    'Toca <color=#bbf778><outline color=#2c514f width=2>[Empezar]</outline></color> y deja el teléfono.',
  'Tutorial.desc.3004':
    'Tu gente trabaja mientras <color=#bbf778><outline color=#2c514f width=2>corre el tiempo</outline></color>. Respira hondo.',
  'Tutorial.desc.3005':
    '¡Lo has conseguido! Toca aquí para ver tus <color=#bbf778><outline color=#2c514f width=2>recompensas</outline></color>.',
  'Tutorial.desc.3006':
    'Volvamos a la <color=#bbf778><outline color=#2c514f width=2>aldea</outline></color> a ver qué ha pasado.',
  'Tutorial.desc.3007':
    'Con tu concentración has ganado unos días. Toca aquí para <color=#bbf778><outline color=#2c514f width=2>dejarlos pasar</outline></color>.',
  'Tutorial.desc.3008':
    '¡Toca <color=#bbf778><outline color=#2c514f width=2>[Vamos]</outline></color> y mira cómo crece tu aldea!',
  'Tutorial.desc.3009':
    'El <color=#bbf778><outline color=#2c514f width=2>calendario</outline></color> muestra cuántos días han pasado aquí.',
  'Tutorial.desc.3010':
    'El <color=#bbf778><outline color=#2c514f width=2>modo estricto</outline></color> te ayuda a dejar el teléfono en paz.',
  'Tutorial.desc.3011':
    'Actívalo para ganar <color=#bbf778><outline color=#2c514f width=2>más recompensas</outline></color>.',
  'Tutorial.desc.3012': 'Toca <color=#bbf778><outline color=#2c514f width=2>[OK]</outline></color> para seguir.',
  'Tutorial.desc.3013':
    'Es hora de otra <color=#bbf778><outline color=#2c514f width=2>sesión</outline></color>. ¡Toca aquí!',
  'Tutorial.desc.3014': '¿Empezamos? ¡Toca <color=#bbf778><outline color=#2c514f width=2>[Empezar]</outline></color>!',
  'Tutorial.desc.3015':
    'Deja el teléfono. Tu gente <color=#bbf778><outline color=#2c514f width=2>se encarga</outline></color> del resto.',
  'Tutorial.desc.3016':
    '¡Muy bien! Tus <color=#bbf778><outline color=#2c514f width=2>recompensas</outline></color> te esperan.',
  'Tutorial.desc.3017':
    '¿Queda trabajo en la aldea? <color=#bbf778><outline color=#2c514f width=2>Concéntrate</outline></color> para hacerla avanzar.',
  'Tutorial.desc.3018':
    'Hay días que puedes <color=#bbf778><outline color=#2c514f width=2>pasar</outline></color>. ¡Toca aquí!',
  'Tutorial.desc.3019':
    'Mira qué ha pasado en la <color=#bbf778><outline color=#2c514f width=2>aldea</outline></color>. O quédate: una sesión corta más y tú eliges el tiempo.',
  'Tutorial.desc.3020':
    'Desde ahora tú eliges cuánto dura. Luego toca <color=#bbf778><outline color=#2c514f width=2>[Empezar]</outline></color>.',

  // The progress follows in brackets.
  'TutorialQuest.desc.101': 'Construye tu primera casa',
  'TutorialQuest.desc.101F': 'Empieza tu primera casa',
  'TutorialQuest.desc.102': 'Despeja una parcela nueva',
  'TutorialQuest.desc.102F': 'Marca una parcela para despejar',
  'TutorialQuest.desc.103': 'Despeja otra parcela',
  'TutorialQuest.desc.104': 'Construye en tu nueva tierra',
  'TutorialQuest.desc.104F': 'Empieza otro edificio',
  'TutorialQuest.desc.105': 'Despeja otra parcela',
  'TutorialQuest.desc.106': 'Construye algo nuevo',
  'TutorialQuest.desc.107': 'Construye la carta que has sacado',
  'TutorialQuest.desc.107F': 'Empieza a construir la carta que has sacado',
  'TutorialQuest.desc.108': 'Sube de nivel un edificio',
  'TutorialQuest.desc.109': 'Despeja más tierra',
  'TutorialQuest.desc.110': 'Sube de nivel un edificio',
  'TutorialQuest.desc.111': 'Saca una carta de edificio',
  'TutorialQuest.desc.112': 'Construye una casa',
  'TutorialQuest.desc.113': 'Construye un edificio de recolección',
  'TutorialQuest.desc.114': 'Construye un taller',
  'TutorialQuest.desc.115': 'Construye un comercio',
  'TutorialQuest.desc.116': 'Construye algo público',
  'TutorialQuest.desc.117': 'Saca cartas de edificio',
  'TutorialQuest.desc.118': 'Despeja más tierra',
  'TutorialQuest.desc.119': 'Sube de nivel tus edificios',
  'TutorialQuest.desc.120': 'Alcanza un objetivo de esta tierra',
  'TutorialQuest.desc.121': 'Sube de nivel tus edificios',
  'TutorialQuest.desc.121F': 'Sube de nivel tus edificios',
  'TutorialQuest.desc.122': 'Despeja otra parcela',
  'TutorialQuest.desc.123': 'Construye una casa para tu gente',
  'TutorialQuest.desc.124': 'Saca cartas de edificio',
  'TutorialQuest.desc.125': 'Sube de nivel tus edificios',
  'TutorialQuest.desc.126': 'Lleva un edificio a un nivel más alto',
  'TutorialQuest.desc.127': 'Despeja más tierra',
  'TutorialQuest.desc.128': 'Haz un salto temporal',
  'TutorialQuest.desc.129': 'Entrega algo a un aldeano',
  'TutorialQuest.desc.130': 'Aprovecha un evento',
  'TutorialQuest.desc.131': 'Múdate a una tierra nueva',
  'TutorialQuest.desc.132': 'Construye algo nuevo',
  'TutorialQuest.desc.133': 'Mejora tu ayuntamiento',
  'TutorialQuest.desc.134': 'Despeja más tierra',
  'TutorialQuest.desc.135': 'Saca cartas de edificio',
  'TutorialQuest.desc.136': 'Abre el sobre del hogar',
  'TutorialQuest.desc.137': 'Construye algo nuevo',
  'TutorialQuest.desc.138': 'Abre el nuevo sobre de cartas',
  'TutorialQuest.desc.139': 'Alcanza todos los objetivos',
  'TutorialQuest.desc.139F': 'Múdate a una tierra nueva',
  'TutorialQuest.desc.140': 'Construye en tu tierra',
  'TutorialQuest.desc.141': 'Recoge lo que ha hecho tu casa',
  'TutorialQuest.desc.142': 'Recoge lo que han hecho tus edificios',
  'TutorialQuest.desc.143': 'Abre el sobre inicial',
  'TutorialQuest.desc.143F': 'Recoge la recompensa de un hito',
  'TutorialQuest.desc.144': 'Despeja más tierra',
  'TutorialQuest.desc.145': 'Recoge la recompensa de un objetivo',
  'TutorialQuest.desc.146': 'Recoge la recompensa de un hito',
  'TutorialQuest.desc.147': 'Múdate a la próxima tierra',
  'TutorialQuest.desc.147F': 'Múdate a la próxima tierra',
  'TutorialQuest.desc.148': 'Saca diez cartas de una vez',
  'TutorialQuest.desc.150': 'Despeja más tierra',
  'TutorialQuest.desc.151': 'Construye algo nuevo',
  'TutorialQuest.desc.152': 'Puebla todo el valle',
  'TutorialQuest.desc.153': 'Despeja más tierra',
  'TutorialQuest.desc.154': 'Abre el nuevo sobre de cartas',
  'TutorialQuest.desc.155': 'Lleva un edificio a un nivel más alto',
  'TutorialQuest.desc.156': 'Abre el nuevo sobre de cartas',
  'TutorialQuest.desc.157': 'Construye tu nueva carta',
  'TutorialQuest.desc.158': 'Saca otra carta',
  'TutorialQuest.desc.159': 'Lleva un edificio a un nivel más alto',
  'TutorialQuest.desc.160': 'Sube de nivel tus edificios',
  'TutorialQuest.desc.161': 'Sube de nivel tus edificios',
  'TutorialQuest.desc.162': 'Sube de nivel tus edificios',
  'TutorialQuest.desc.163': 'Despeja otra parcela',
  'TutorialQuest.desc.164': 'Despeja otra parcela',
  'TutorialQuest.desc.165': 'Abre el nuevo sobre de cartas',
  'TutorialQuest.desc.166': 'Construye tu nueva carta',
  'TutorialQuest.desc.167': 'Recoge la recompensa de un objetivo',
  'TutorialQuest.desc.168': 'Despeja más tierra',
  'TutorialQuest.desc.169': 'Lleva un edificio a un nivel más alto',
  'TutorialQuest.desc.170': 'Haz un salto temporal',
  'TutorialQuest.desc.171': 'Saca diez cartas de una vez',
  'TutorialQuest.desc.172': 'Ayuda a un aldeano',
  'TutorialQuest.desc.173': 'Ayuda a tus aldeanos',
  'TutorialQuest.desc.174': 'Despeja más tierra',
  'TutorialQuest.desc.175': 'Aprovecha eventos',
  'TutorialQuest.desc.176': 'Retira un edificio del mapa',
  'TutorialQuest.desc.177': 'Construye allí algo mejor',
  'TutorialQuest.desc.178': 'Ayuda a tus aldeanos',
  'TutorialQuest.desc.179': 'Despeja más tierra',
  'TutorialQuest.desc.180': 'Aprovecha eventos',
  'TutorialQuest.desc.181': 'Recoge la recompensa de un objetivo',
  'TutorialQuest.desc.182': 'Aprovecha un evento',
  'TutorialQuest.desc.183': 'Envía un explorador y escucha las noticias',
  'TutorialQuest.desc.184': 'Sube de nivel tus edificios',
  'TutorialQuest.desc.185': 'Construye algo nuevo',
  'TutorialQuest.desc.186': 'Sube de nivel tus edificios',
  'TutorialQuest.desc.187': 'Despeja más tierra',
  'TutorialQuest.desc.188': 'Sube de nivel tus edificios',
  'TutorialQuest.desc.189': 'Ayuda a tus aldeanos',
  'TutorialQuest.desc.190': 'Construye un taller',
  'TutorialQuest.desc.191': 'Sube de nivel tus edificios',
  'TutorialQuest.desc.192': 'Envía otra vez un explorador',
  'TutorialQuest.desc.201': 'Completa tu primera sesión',
  'TutorialQuest.desc.202': 'Completa una sesión',
  'TutorialQuest.desc.203': 'Concéntrate mientras tu gente despeja',
  'TutorialQuest.desc.204': 'Completa una sesión',
  'TutorialQuest.desc.205': 'Concéntrate mientras tu gente construye',
  'TutorialQuest.desc.206': 'Completa sesiones',
  'TutorialQuest.desc.207': 'Concéntrate una vez más',
  'TutorialQuest.desc.208': 'Completa sesiones',
  'TutorialQuest.desc.209': 'Completa sesiones',
};
