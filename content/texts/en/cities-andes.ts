/** The cities of the Andes: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10901': 'Caral',
  'Settlement.desc.10901':
    'Caral in Peru is about as old as the pyramids of Giza, and it is the oldest known city of America. Its people built great platforms with bags of stones, woven from reeds.\n\nNo weapons were found here, but 32 flutes made of the bones of pelicans and condors.',
  'Settlement.name.10902': 'Chavín de Huántar',
  'Settlement.desc.10902':
    'Pilgrims climbed up to Chavín, 3,200 metres above the sea, some 3,000 years ago. Inside the temple they walked through dark passages, while water roared below them and shell trumpets sounded.\n\nAt the end stood a tall stone with fangs and a smile. It is still there.',
  'Settlement.name.10903': 'Tiwanaku',
  'Settlement.desc.10903':
    'Tiwanaku lies near Lake Titicaca, at a height of 3,800 metres. Its farmers raised their fields between channels of water, which kept the frost away at night.\n\nThe Gate of the Sun is cut from a single block. The Inca believed that the world had been created here.',
  'Settlement.name.10904': 'Cusco',
  'Settlement.desc.10904':
    'Cusco was the centre of the Inca empire, and some say it had the shape of a puma. Four great roads led from its square to the four parts of the land.\n\nThe stones of its walls fit so closely that no knife goes between them. One of them, in a narrow lane, has twelve corners.',
};
