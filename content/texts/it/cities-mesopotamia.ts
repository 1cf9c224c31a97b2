/** The cities of Mesopotamia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10301': 'Uruk',
  'Settlement.desc.10301':
    'Uruk è spesso chiamata la prima grande città del mondo. Intorno al 3000 a.C. vi abitavano decine di migliaia di persone, più che in qualsiasi posto prima di allora.\n\nQualcuno doveva pur tenere il conto di tutto quell’orzo e di tutte quelle pecore. Così nacque la scrittura, con piccoli segni nell’argilla. Si diceva che l’eroe Gilgamesh fosse il suo re.',
  'Settlement.name.10302': 'Ur',
  'Settlement.desc.10302':
    'Ur un tempo era vicina al mare e commerciava fino all’Indo. La sua grande ziggurat, costruita circa 4100 anni fa per Nanna, il dio della luna, domina ancora la pianura.\n\nNelle tombe reali c’erano arpe d’oro, gioielli di pietra blu e un gioco da tavolo. Le regole sono su una tavoletta d’argilla, e ci si può giocare ancora oggi.',
  'Settlement.name.10303': 'Eridu',
  'Settlement.desc.10303':
    'Per i Sumeri, Eridu era la prima città di tutte, dove la regalità scese dal cielo. Qui la gente si stabilì più di 7000 anni fa.\n\nCostruirono un tempio sulle rovine dell’altro, almeno diciassette di fila, per Enki, l’astuto dio dell’acqua dolce.',
  'Settlement.name.10304': 'Nippur',
  'Settlement.desc.10304':
    'Nippur non fu mai la capitale di un impero, ma ogni re voleva la sua benedizione. Qui sorgeva il tempio di Enlil, il dio più alto dei Sumeri.\n\nIn città si sono trovate decine di migliaia di tavolette d’argilla: canti, proverbi, conti e i compiti dei ragazzi che dovevano diventare scribi.',
  'Settlement.name.10305': 'Babilonia',
  'Settlement.desc.10305':
    'Con il re Hammurabi Babilonia diventò il centro di un impero. Fece scolpire nella pietra quasi trecento leggi, perché tutti le vedessero.\n\nMille anni dopo, Nabucodonosor diede alla città la sua porta blu con leoni e draghi. I suoi studiosi sapevano dire in anticipo quando la luna si sarebbe oscurata.',
  'Settlement.name.10306': 'Ninive',
  'Settlement.desc.10306':
    'Ninive fu l’ultima capitale degli Assiri e, per un certo tempo, la città più grande del mondo. I canali portavano l’acqua delle montagne fin nei suoi parchi.\n\nIl re Assurbanipal raccolse una biblioteca di più di trentamila tavolette d’argilla. Grazie a lui possiamo leggere la storia di Gilgamesh.',
  'Settlement.name.10307': 'Assur',
  'Settlement.desc.10307':
    'La città, il dio e tutta la terra degli Assiri avevano lo stesso nome. Assur sorgeva su una roccia sopra il Tigri, con il fiume come fossato.\n\nI suoi mercanti mandavano asini carichi di stagno e stoffe a più di mille chilometri, in Anatolia. Le loro lettere ci sono ancora, e le mogli vi chiedono i soldi.',
  'Settlement.name.10308': 'Mari',
  'Settlement.desc.10308':
    'Mari si trovava sull’Eufrate, a metà strada tra Sumer e la Siria, e prendeva la sua parte da tutti quelli che passavano. Il palazzo del re Zimri-Lim aveva più di 260 stanze.\n\nQuando Hammurabi la distrusse, nel XVIII secolo a.C., restarono sepolte circa ventimila tavolette, con notizie, ricette e perfino un’ordinazione di ghiaccio.',
};
