/** The cities of Egypt: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10101': 'Menfi',
  'Settlement.desc.10101':
    'Menfi si trovava dove la valle del Nilo si apre nel suo largo delta. Fu fondata intorno al 3100 a.C., quando l’Alto e il Basso Egitto diventarono un solo paese.\n\nPer secoli i re governarono da qui, e gli artigiani pregavano Ptah, il dio che creò il mondo pensandolo.',
  'Settlement.name.10102': 'Tebe',
  'Settlement.desc.10102':
    'Tebe, l’odierna Luxor, era la grande città del Nuovo Regno. Sulla riva orientale sorgevano i templi di Karnak e di Luxor, uniti da un lungo viale di sfingi.\n\nSulla riva occidentale, nella Valle dei Re, i sovrani speravano di dormire in pace. Tutankhamon c’è quasi riuscito.',
  'Settlement.name.10103': 'Giza',
  'Settlement.desc.10103':
    'Sull’altopiano di Giza ci sono tre grandi piramidi, costruite circa 4500 anni fa per i re Cheope, Chefren e Micerino. La Sfinge fa loro compagnia.\n\nGli operai vivevano lì vicino, in una città con panifici e birrifici. Le loro tombe mostrano che il loro lavoro era onorato.',
  'Settlement.name.10104': 'Saqqara',
  'Settlement.desc.10104':
    'Saqqara era il cimitero di Menfi. Qui, intorno al 2650 a.C., Imhotep costruì per il re Djoser una piramide a sei gradoni. È il più antico grande edificio del mondo in pietra squadrata.\n\nPiù tardi vi si seppellirono anche animali sacri: ibis, gatti e i possenti tori Api.',
  'Settlement.name.10105': 'Abido',
  'Settlement.desc.10105':
    'I primi re d’Egitto furono sepolti nel deserto vicino ad Abido. Più tardi si credette che anche Osiride, signore dell’altro mondo, avesse qui la sua tomba.\n\nDa tutto il paese arrivavano pellegrini per la sua festa, e il re Seti I lasciò un tempio con alcuni dei rilievi più belli d’Egitto.',
  'Settlement.name.10106': 'Amarna',
  'Settlement.desc.10106':
    'Il re Akhenaton voleva adorare soltanto il sole, e per farlo voleva una città nuova. Intorno al 1346 a.C. Amarna sorse in pochi anni dal deserto vuoto.\n\nPoco dopo la sua morte fu abbandonata. Il famoso busto della regina Nefertiti fu trovato nella bottega dello scultore Thutmose.',
  'Settlement.name.10107': 'Eliopoli',
  'Settlement.desc.10107':
    'I Greci la chiamavano la città del sole. A Eliopoli i sacerdoti di Ra osservavano il cielo e raccontavano come il mondo fosse uscito dall’acqua il primo mattino.\n\nQuasi tutte le sue pietre finirono nelle case del Cairo. Un obelisco del re Sesostri I è ancora dove fu innalzato 3900 anni fa.',
  'Settlement.name.10108': 'Ieracompoli',
  'Settlement.desc.10108':
    'Molto prima delle piramidi, Ieracompoli era una delle città più grandi sul Nilo. Qui si faceva la birra in grandi tini e si tenevano animali selvatici, perfino elefanti.\n\nNel suo tempio c’era la tavolozza di Narmer, una pietra scolpita che mostra uno dei primi re dell’Egitto unito.',
  'Settlement.name.10109': 'Elefantina',
  'Settlement.desc.10109':
    'L’isola Elefantina è nel Nilo, ad Assuan, dove un tempo le rapide segnavano il confine sud dell’Egitto. Le barche dalla Nubia portavano oro, ebano e avorio.\n\nUna scala con le tacche scendeva al fiume. Lì i sacerdoti leggevano quanto sarebbe salita la piena, e con lei il raccolto dell’anno.',
  'Settlement.name.10110': 'Avaris',
  'Settlement.desc.10110':
    'Avaris si trovava nel delta orientale ed era un porto pieno di gente di molti paesi. Nel XVII secolo a.C. diventò la capitale degli Hyksos, sovrani con radici in Asia occidentale.\n\nCon loro i cavalli e i carri diventarono comuni in Egitto. Qui si sono trovate anche pitture murali nello stile di Creta.',
  'Settlement.name.10111': 'Alessandria',
  'Settlement.desc.10111':
    'Alessandro Magno fondò questa città sul mare nel 331 a.C. Il suo faro, sull’isola di Faro, era una delle sette meraviglie del mondo.\n\nNella sua biblioteca si incontravano studiosi da ogni parte. Uno di loro, Eratostene, misurò la Terra con un bastone, un’ombra e una buona idea.',
};
