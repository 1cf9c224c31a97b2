/** The cities of Egypt: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10101': 'Menfis',
  'Settlement.desc.10101':
    'Menfis estaba donde el valle del Nilo se abre en su ancho delta. Se fundó hacia 3100 a. C., cuando el Alto y el Bajo Egipto se hicieron un solo país.\n\nDurante siglos, los reyes gobernaron desde aquí, y los artesanos rezaban a Ptah, el dios que creó el mundo con solo pensarlo.',
  'Settlement.name.10102': 'Tebas',
  'Settlement.desc.10102':
    'Tebas, la actual Luxor, fue la gran ciudad del Imperio Nuevo. En la orilla este se alzaban los templos de Karnak y Luxor, unidos por una larga avenida de esfinges.\n\nEn la orilla oeste, en el Valle de los Reyes, los soberanos esperaban dormir en paz. Tutankamón casi lo consiguió.',
  'Settlement.name.10103': 'Guiza',
  'Settlement.desc.10103':
    'Tres grandes pirámides se alzan en la meseta de Guiza, construidas hace unos 4500 años para los reyes Keops, Kefrén y Micerino. La Esfinge les hace compañía.\n\nLos obreros vivían cerca, en una ciudad con panaderías y cervecerías. Sus tumbas muestran que su trabajo se honraba.',
  'Settlement.name.10104': 'Saqqara',
  'Settlement.desc.10104':
    'Saqqara era el cementerio de Menfis. Aquí, hacia 2650 a. C., Imhotep levantó para el rey Zoser una pirámide de seis escalones. Es el gran edificio de piedra labrada más antiguo del mundo.\n\nMás tarde también se enterraron aquí animales sagrados: ibis, gatos y los poderosos toros Apis.',
  'Settlement.name.10105': 'Abidos',
  'Settlement.desc.10105':
    'Los primeros reyes de Egipto fueron enterrados en el desierto, cerca de Abidos. Más tarde se creyó que el propio Osiris, señor del otro mundo, tenía aquí su tumba.\n\nDe todo el país venían peregrinos a su fiesta, y el rey Seti I dejó un templo con algunos de los relieves más bellos de Egipto.',
  'Settlement.name.10106': 'Amarna',
  'Settlement.desc.10106':
    'El rey Akenatón solo quería adorar al sol, y quería para ello una ciudad nueva. Hacia 1346 a. C., Amarna surgió del desierto en pocos años.\n\nPoco después de su muerte, todos se marcharon. El famoso busto de la reina Nefertiti apareció en el taller del escultor Tutmose.',
  'Settlement.name.10107': 'Heliópolis',
  'Settlement.desc.10107':
    'Los griegos la llamaban la ciudad del sol. En Heliópolis, los sacerdotes de Ra observaban el cielo y contaban cómo el mundo salió del agua la primera mañana.\n\nCasi todas sus piedras se las llevaron para construir El Cairo. Un obelisco del rey Sesostris I sigue en pie donde lo levantaron hace 3900 años.',
  'Settlement.name.10108': 'Hieracómpolis',
  'Settlement.desc.10108':
    'Mucho antes de las pirámides, Hieracómpolis era una de las mayores ciudades del Nilo. Aquí se hacía cerveza en grandes tinas y se criaban animales salvajes, incluso elefantes.\n\nEn su templo estaba la paleta de Narmer, una piedra tallada que muestra a uno de los primeros reyes del Egipto unido.',
  'Settlement.name.10109': 'Elefantina',
  'Settlement.desc.10109':
    'La isla Elefantina está en el Nilo, en Asuán, donde unos rápidos marcaban la frontera sur de Egipto. Los barcos de Nubia traían oro, ébano y marfil.\n\nUnos escalones con marcas bajaban al río. En ellos leían los sacerdotes la altura de la crecida y, con ella, la cosecha del año.',
  'Settlement.name.10110': 'Avaris',
  'Settlement.desc.10110':
    'Avaris estaba en el este del delta y era un puerto lleno de gente de muchas tierras. En el siglo XVII a. C. fue la capital de los hicsos, soberanos con raíces en Asia occidental.\n\nCon ellos se hicieron comunes en Egipto los caballos y los carros. También se hallaron aquí pinturas murales al estilo de Creta.',
  'Settlement.name.10111': 'Alejandría',
  'Settlement.desc.10111':
    'Alejandro Magno fundó esta ciudad junto al mar en 331 a. C. Su faro, en la isla de Faros, era una de las siete maravillas del mundo.\n\nEn su biblioteca se reunían sabios de todas partes. Uno de ellos, Eratóstenes, midió la Tierra con un palo, una sombra y una buena idea.',
};
