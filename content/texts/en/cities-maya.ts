/** The cities of the Maya: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10501': 'Tikal',
  'Settlement.desc.10501':
    'The pyramids of Tikal look out over the treetops of Guatemala. The highest one measures about 65 metres. In the 8th century, tens of thousands of people lived around them.\n\nThere was no river, so they caught the rain in large basins and cleaned it with sand. Today howler monkeys own the place.',
  'Settlement.name.10502': 'Palenque',
  'Settlement.desc.10502':
    'Palenque lies where the hills of Chiapas meet the plain, among streams and waterfalls. Its palace has a tower with four floors, a rare thing among the Maya.\n\nDeep inside a pyramid, King Pakal was laid to rest in 683 under a carved stone lid, with a mask of jade on his face.',
  'Settlement.name.10503': 'Copán',
  'Settlement.desc.10503':
    'Copán in Honduras was a city of artists. Its kings had themselves carved into tall stones, so deeply that they almost step out of them.\n\nA staircase with 62 steps tells the history of the town in more than two thousand signs. It is the longest known text of the Maya.',
  'Settlement.name.10504': 'Calakmul',
  'Settlement.desc.10504':
    'Calakmul was the seat of the Snake Kings, the great rivals of Tikal. More than six thousand buildings lie hidden in the forest of Campeche.\n\nOn one pyramid, paintings show simple daily life, which is rare. People sell corn, salt and tobacco, and a woman in blue hands out a hot drink.',
  'Settlement.name.10505': 'Uxmal',
  'Settlement.desc.10505':
    'The tallest pyramid of Uxmal has round corners. The legend says that a dwarf with magic powers built it in a single night. In truth it took several centuries.\n\nThe palaces wear thousands of carved stones, put together like a puzzle. Many of them show Chaac, the god of rain, with his long nose.',
  'Settlement.name.10506': 'Chichén Itzá',
  'Settlement.desc.10506':
    'The pyramid of Chichén Itzá has 365 steps, one for each day of the year. In spring and autumn, the evening sun lets a snake of light creep down its side.\n\nNext to it lies the largest ball court of old America. The name means: at the mouth of the well of the Itza.',
};
