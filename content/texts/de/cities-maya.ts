/** The cities of the Maya: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10501': 'Tikal',
  'Settlement.desc.10501':
    'Die Pyramiden von Tikal schauen in Guatemala über die Baumwipfel hinaus. Die höchste misst etwa 65 Meter. Im 8. Jahrhundert lebten Zehntausende Menschen um sie herum.\n\nEinen Fluss gab es nicht, also fing man den Regen in großen Becken auf und reinigte ihn mit Sand. Heute gehört der Ort den Brüllaffen.',
  'Settlement.name.10502': 'Palenque',
  'Settlement.desc.10502':
    'Palenque liegt da, wo die Hügel von Chiapas auf die Ebene treffen, zwischen Bächen und Wasserfällen. Sein Palast hat einen Turm mit vier Stockwerken, eine Seltenheit bei den Maya.\n\nTief in einer Pyramide wurde 683 König Pakal bestattet, unter einem verzierten Deckel aus Stein und mit einer Maske aus Jade vor dem Gesicht.',
  'Settlement.name.10503': 'Copán',
  'Settlement.desc.10503':
    'Copán in Honduras war eine Stadt der Künstler. Die Könige ließen sich in hohe Steine hauen, so tief, dass sie fast aus ihnen heraustreten.\n\nEine Treppe mit 62 Stufen erzählt in mehr als zweitausend Zeichen die Geschichte der Stadt. Es ist der längste bekannte Text der Maya.',
  'Settlement.name.10504': 'Calakmul',
  'Settlement.desc.10504':
    'Calakmul war der Sitz der Schlangenkönige, der großen Rivalen von Tikal. Mehr als sechstausend Bauten liegen im Wald von Campeche verborgen.\n\nAuf einer Pyramide zeigen Wandbilder den einfachen Alltag, und das ist selten. Leute verkaufen Mais, Salz und Tabak, und eine Frau in Blau teilt ein heißes Getränk aus.',
  'Settlement.name.10505': 'Uxmal',
  'Settlement.desc.10505':
    'Die höchste Pyramide von Uxmal hat runde Ecken. Der Sage nach hat ein zauberkundiger Zwerg sie in einer einzigen Nacht gebaut. In Wahrheit dauerte es mehrere Jahrhunderte.\n\nDie Paläste tragen Tausende behauener Steine, zusammengesetzt wie ein Puzzle. Viele zeigen Chaac, den Regengott, mit seiner langen Nase.',
  'Settlement.name.10506': 'Chichén Itzá',
  'Settlement.desc.10506':
    'Die Pyramide von Chichén Itzá hat 365 Stufen, eine für jeden Tag des Jahres. Im Frühling und im Herbst lässt die Abendsonne eine Schlange aus Licht an ihr hinabgleiten.\n\nDaneben liegt der größte Ballspielplatz des alten Amerika. Der Name bedeutet: am Rand des Brunnens der Itzá.',
};
