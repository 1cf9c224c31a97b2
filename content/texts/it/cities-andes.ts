/** The cities of the Andes: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10901': 'Caral',
  'Settlement.desc.10901':
    'Caral, in Perù, ha più o meno l’età delle piramidi di Giza ed è la città più antica che si conosca in America. La sua gente costruì grandi piattaforme con sacchi di pietre, intrecciati di canne.\n\nQui non si sono trovate armi, ma 32 flauti fatti con ossa di pellicano e di condor.',
  'Settlement.name.10902': 'Chavín de Huántar',
  'Settlement.desc.10902':
    'Circa 3000 anni fa i pellegrini salivano fino a Chavín, a 3200 metri sul mare. Nel tempio camminavano per corridoi bui, mentre sotto di loro scrosciava l’acqua e suonavano trombe di conchiglia.\n\nIn fondo c’era un’alta pietra con le zanne e un sorriso. È ancora lì.',
  'Settlement.name.10903': 'Tiahuanaco',
  'Settlement.desc.10903':
    'Tiahuanaco è vicino al lago Titicaca, a 3800 metri di altezza. I suoi contadini rialzavano i campi tra canali d’acqua, che di notte tenevano lontano il gelo.\n\nLa Porta del Sole è scavata in un solo blocco. Gli Inca credevano che il mondo fosse stato creato qui.',
  'Settlement.name.10904': 'Cusco',
  'Settlement.desc.10904':
    'Cusco era il centro dell’impero inca, e c’è chi dice che avesse la forma di un puma. Dalla sua piazza partivano quattro grandi strade verso le quattro parti del paese.\n\nLe pietre dei suoi muri combaciano così bene che non ci passa un coltello. Una, in un vicolo stretto, ha dodici angoli.',
};
