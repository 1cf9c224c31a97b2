/** The cities of the Andes: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10901': 'Caral',
  'Settlement.desc.10901':
    'Caral, en Perú, es casi tan antigua como las pirámides de Guiza: es la ciudad más vieja que se conoce en América. Su gente levantó grandes plataformas con bolsas de piedras, tejidas de junco.\n\nAquí no se han encontrado armas, pero sí 32 flautas de huesos de pelícano y de cóndor.',
  'Settlement.name.10902': 'Chavín de Huántar',
  'Settlement.desc.10902':
    'Hace unos 3000 años, los peregrinos subían a Chavín, a 3200 metros sobre el mar. Dentro del templo caminaban por pasillos oscuros, mientras el agua rugía bajo sus pies y sonaban trompetas de caracola.\n\nAl final se alzaba una piedra alta con colmillos y una sonrisa. Sigue allí.',
  'Settlement.name.10903': 'Tiahuanaco',
  'Settlement.desc.10903':
    'Tiahuanaco está cerca del lago Titicaca, a 3800 metros de altura. Sus campesinos levantaban los campos entre canales, y el agua los protegía de la helada por la noche.\n\nLa Puerta del Sol está tallada en un solo bloque. Los incas creían que el mundo se creó aquí.',
  'Settlement.name.10904': 'Cusco',
  'Settlement.desc.10904':
    'Cusco era el centro del imperio inca, y hay quien dice que tenía forma de puma. De su plaza salían cuatro grandes caminos hacia las cuatro partes del país.\n\nLas piedras de sus muros encajan tan bien que no cabe ni un cuchillo. Una de ellas, en una calle estrecha, tiene doce ángulos.',
};
