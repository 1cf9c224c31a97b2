/** The cities of Persia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10801': 'Susa',
  'Settlement.desc.10801':
    'Susa è una delle città più antiche del mondo. La gente si stabilì qui circa 6000 anni fa, e fu il cuore dell’Elam molto prima dei Persiani.\n\nDario I vi costruì un palazzo con arcieri di mattoni colorati. Da qui partiva la Via Reale, 2500 chilometri fino a Sardi, che i messaggeri a cavallo percorrevano in circa nove giorni.',
  'Settlement.name.10802': 'Pasargade',
  'Settlement.desc.10802':
    'Ciro il Grande fondò Pasargade nel VI secolo a.C. come prima capitale del suo impero. I suoi palazzi stavano in un giardino che canali di pietra dividevano in quattro.\n\nMolti giardini venuti dopo seguono questo disegno. La sua tomba semplice, su sei gradini, è durata più di tutto lo splendore intorno.',
  'Settlement.name.10803': 'Persepoli',
  'Settlement.desc.10803':
    'Persepoli fu costruita per i grandi giorni. Sulle sue scalinate, scolpiti nella pietra, sfilano ospiti di tutto l’impero con i loro doni: una leonessa, un cammello, coppe, stoffe e miele.\n\nNel 330 a.C. l’esercito di Alessandro le diede fuoco. Le tavolette d’argilla dicono che chi l’aveva costruita era pagato, donne e uomini allo stesso modo.',
  'Settlement.name.10804': 'Ecbatana',
  'Settlement.desc.10804':
    'Ecbatana, l’odierna Hamadan, è in alto tra le montagne e d’estate è piacevolmente fresca. Così i re persiani passavano qui i mesi caldi.\n\nErodoto racconta di sette mura, una dentro l’altra, ognuna di un colore diverso, e le due al centro coperte d’argento e d’oro. Forse gliene avevano raccontate un po’ troppe.',
  'Settlement.name.10805': 'Naqsh-e Rostam',
  'Settlement.desc.10805':
    'In un’alta parete di roccia vicino a Persepoli furono sepolti quattro re persiani, tra cui Dario il Grande. Da lontano le facciate delle tombe sembrano croci nella pietra.\n\nSecoli dopo, i re sasanidi fecero scolpire lì sotto le loro vittorie. In una, un imperatore romano si inginocchia davanti a Sapore I.',
  'Settlement.name.10806': 'Ctesifonte',
  'Settlement.desc.10806':
    'Ctesifonte, sul Tigri, fu la capitale d’inverno dei Parti e poi dei Sasanidi. Era tra le città più grandi del mondo.\n\nL’arco della sala del trono è ancora in piedi, alto circa 37 metri e fatto solo di mattoni. Nel mondo antico non si conosce una volta più larga di semplici mattoni.',
  'Settlement.name.10807': 'Bishapur',
  'Settlement.desc.10807':
    'Il re Sapore I fece costruire Bishapur dopo la vittoria sui Romani, nel 260. Vi lavorarono prigionieri venuti da ovest, e così i pavimenti del palazzo mostrano mosaici romani con volti persiani.\n\nIn una grotta sopra la gola c’è la sua statua, alta quasi sette metri, scolpita in una sola stalagmite.',
  'Settlement.name.10808': 'Gor',
  'Settlement.desc.10808':
    'Gor, vicino all’odierna Firuzabad, era un cerchio perfetto, largo due chilometri, con una torre al centro. Ardashir I la fondò intorno al 220, prima di diventare re dei re.\n\nIl suo palazzo fuori città ha alcune delle più antiche grandi cupole dell’Iran. Poggiano su sale quadrate, un trucco che i costruttori non hanno più dimenticato.',
};
