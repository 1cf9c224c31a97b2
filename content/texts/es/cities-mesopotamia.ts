/** The cities of Mesopotamia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10301': 'Uruk',
  'Settlement.desc.10301':
    'A Uruk se la suele llamar la primera gran ciudad del mundo. Hacia 3000 a. C. vivían aquí decenas de miles de personas, más que en ningún otro lugar hasta entonces.\n\nAlguien tenía que llevar la cuenta de tanta cebada y tantas ovejas. Así nació la escritura, con pequeños signos en barro. Se decía que el héroe Gilgamesh fue su rey.',
  'Settlement.name.10302': 'Ur',
  'Settlement.desc.10302':
    'Ur estuvo en otro tiempo cerca del mar y comerciaba hasta el Indo. Su gran zigurat, levantado hace unos 4100 años para Nanna, dios de la luna, aún domina la llanura.\n\nEn las tumbas reales había arpas de oro, joyas de piedra azul y un juego de mesa. Las reglas están en una tablilla de barro, y hoy se puede jugar.',
  'Settlement.name.10303': 'Eridu',
  'Settlement.desc.10303':
    'Los sumerios creían que Eridu fue la primera ciudad de todas, donde la realeza bajó del cielo. La gente se instaló aquí hace más de 7000 años.\n\nLevantaron un templo sobre las ruinas del otro, al menos diecisiete seguidos, para Enki, el astuto dios del agua dulce.',
  'Settlement.name.10304': 'Nippur',
  'Settlement.desc.10304':
    'Nippur nunca fue capital de un imperio, pero todos los reyes querían su bendición. Aquí estaba el templo de Enlil, el dios más alto de los sumerios.\n\nEn la ciudad aparecieron decenas de miles de tablillas de barro: canciones, refranes, cuentas y los deberes de los niños que iban para escribas.',
  'Settlement.name.10305': 'Babilonia',
  'Settlement.desc.10305':
    'Con el rey Hammurabi, Babilonia fue el centro de un imperio. Hizo tallar casi trescientas leyes en piedra, a la vista de todos.\n\nMil años después, Nabucodonosor dio a la ciudad su puerta azul con leones y dragones. Sus sabios podían anunciar cuándo se oscurecería la luna.',
  'Settlement.name.10306': 'Nínive',
  'Settlement.desc.10306':
    'Nínive fue la última capital de los asirios y, por un tiempo, la ciudad más grande del mundo. Unos canales llevaban el agua de las montañas a sus parques.\n\nEl rey Asurbanipal reunió una biblioteca de más de treinta mil tablillas de barro. Gracias a él podemos leer la historia de Gilgamesh.',
  'Settlement.name.10307': 'Asur',
  'Settlement.desc.10307':
    'La ciudad, el dios y toda la tierra de los asirios compartían un solo nombre. Asur se alzaba en una roca sobre el Tigris, con el río como foso.\n\nSus mercaderes enviaban burros con estaño y telas a más de mil kilómetros, hasta Anatolia. Sus cartas se conservan, y en ellas sus mujeres reclaman el dinero.',
  'Settlement.name.10308': 'Mari',
  'Settlement.desc.10308':
    'Mari estaba junto al Éufrates, a medio camino entre Sumer y Siria, y sacaba su parte de todo el que pasaba. El palacio del rey Zimri-Lim tenía más de 260 salas.\n\nCuando Hammurabi la destruyó en el siglo XVIII a. C., quedaron enterradas unas veinte mil tablillas, con noticias, recetas y hasta un pedido de hielo.',
};
