/** The cities of Phoenicia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10701': 'Biblo',
  'Settlement.desc.10701':
    'A Biblo si vive da circa 7000 anni, senza interruzione. Da qui le navi portavano legno di cedro in Egitto e tornavano con il papiro.\n\nI Greci compravano il papiro in questo porto, e da lì presero la loro parola per libro. Anche la parola bibbia viene da Biblo.',
  'Settlement.name.10702': 'Sidone',
  'Settlement.desc.10702':
    'Sidone era famosa per il vetro e le stoffe di porpora. Intorno al I secolo a.C., qualcuno su questa costa scoprì come soffiare il vetro con una canna, e le bottiglie diventarono alla portata di tutti.\n\nOmero lodò le coppe d’argento di Sidone. Erano il premio per i corridori più veloci.',
  'Settlement.name.10703': 'Tiro',
  'Settlement.desc.10703':
    'Tiro sorgeva su un’isola, con due porti e mura altissime. I suoi tintori ricavavano la porpora dalle lumache di mare, a migliaia per una sola veste. L’odore doveva essere notevole.\n\nQuando arrivò Alessandro, nel 332 a.C., costruì una diga fino all’isola. Gli ci vollero sette mesi, e da allora la città è unita alla terraferma.',
  'Settlement.name.10704': 'Cartagine',
  'Settlement.desc.10704':
    'La leggenda dice che alla regina Didone fu data tanta terra quanta ne copre una pelle di bue. Lei la tagliò in strisce sottili e ci circondò un’intera collina.\n\nCartagine diventò la città più ricca dell’occidente. Nel suo porto di guerra, tutto rotondo, più di duecento navi stavano al riparo dai curiosi.',
  'Settlement.name.10705': 'Gadir',
  'Settlement.desc.10705':
    'Oltre le Colonne d’Ercole, dove finiva il mare conosciuto, i Fenici fondarono Gadir, l’odierna Cadice. È una delle città più antiche dell’Europa occidentale.\n\nVennero per l’argento della Spagna e restarono per il tonno. La loro salsa di pesce fermentato si vendeva in tutto il Mediterraneo.',
};
