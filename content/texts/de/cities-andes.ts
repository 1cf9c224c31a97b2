/** The cities of the Andes: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10901': 'Caral',
  'Settlement.desc.10901':
    'Caral in Peru ist etwa so alt wie die Pyramiden von Gizeh und die älteste bekannte Stadt Amerikas. Für ihre großen Plattformen schichteten die Leute Steine in Beuteln, die sie aus Schilf geflochten hatten.\n\nWaffen hat man hier keine gefunden, dafür 32 Flöten aus den Knochen von Pelikanen und Kondoren.',
  'Settlement.name.10902': 'Chavín de Huántar',
  'Settlement.desc.10902':
    'Vor rund 3000 Jahren stiegen Pilger nach Chavín hinauf, 3200 Meter über dem Meer. Im Tempel gingen sie durch dunkle Gänge, während unter ihnen Wasser rauschte und Muscheltrompeten erklangen.\n\nAm Ende stand ein hoher Stein mit Reißzähnen und einem Lächeln. Er steht noch immer dort.',
  'Settlement.name.10903': 'Tiwanaku',
  'Settlement.desc.10903':
    'Tiwanaku liegt nahe am Titicacasee, in 3800 Metern Höhe. Die Bauern legten ihre Felder erhöht zwischen Wassergräben an, und das Wasser hielt nachts den Frost fern.\n\nDas Sonnentor ist aus einem einzigen Block gehauen. Die Inka glaubten, hier sei die Welt erschaffen worden.',
  'Settlement.name.10904': 'Cusco',
  'Settlement.desc.10904':
    'Cusco war der Mittelpunkt des Inkareichs, und manche sagen, die Stadt habe die Form eines Pumas gehabt. Vier große Straßen führten von ihrem Platz in die vier Teile des Landes.\n\nDie Steine der Mauern passen so genau, dass kein Messer dazwischengeht. Einer von ihnen, in einer engen Gasse, hat zwölf Ecken.',
};
