/** The cities of the Indus Valley: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10401': 'Mohenjo-daro',
  'Settlement.desc.10401':
    'Circa 4500 anni fa Mohenjo-daro era una delle città più grandi del mondo. Le sue strade correvano dritte, e quasi ogni casa aveva un bagno con lo scarico.\n\nAl centro c’era una grande vasca, sigillata con il bitume. Non si è trovato nessun palazzo, e nessuno sa chi governasse qui.',
  'Settlement.name.10402': 'Harappa',
  'Settlement.desc.10402':
    'Harappa ha dato il nome a un’intera civiltà. Contadini, vasai e artigiani delle perline vissero qui per molti secoli, e tutti usavano mattoni delle stesse proporzioni.\n\nPiccoli sigilli di pietra mostrano tori, elefanti e un animale con un corno solo. I segni sopra di loro nessuno li ha ancora letti.',
  'Settlement.name.10403': 'Dholavira',
  'Settlement.desc.10403':
    'Dholavira sorgeva su un’isola in un deserto di sale. La sua gente scavò enormi vasche nella roccia e mise da parte ogni goccia della rara pioggia.\n\nSopra una porta era appesa una tavola con dieci grandi segni di pietra bianca. Forse è l’insegna più antica del mondo, ma non sappiamo che cosa dice.',
  'Settlement.name.10404': 'Lothal',
  'Settlement.desc.10404':
    'Lothal era vicino al golfo di Khambhat, nell’ovest dell’India. Qui si è trovata una grande vasca di mattoni cotti, lunga più di duecento metri. Per molti è uno dei più antichi bacini portuali del mondo.\n\nI suoi artigiani facevano perline di corniola così fini che si portavano perfino nella lontana Mesopotamia.',
  'Settlement.name.10405': 'Rakhigarhi',
  'Settlement.desc.10405':
    'Sotto le case di un villaggio tranquillo nel nord dell’India c’è Rakhigarhi, forse la più grande di tutte le città dell’Indo. Ne è stata scavata solo una piccola parte.\n\nFinora sono usciti scarichi lastricati, forni, gioielli d’oro e di pietra e tanti giocattoli. I bambini di qui avevano carretti d’argilla.',
  'Settlement.name.10406': 'Kalibangan',
  'Settlement.desc.10406':
    'Il nome Kalibangan vuol dire bracciali neri. Innumerevoli pezzi di vecchi bracciali d’argilla coprono le sue alture.\n\nAccanto alla città il terreno mostrava ancora i solchi di un campo, arato quasi 5000 anni fa. È uno dei più antichi che si conoscano, e i contadini della zona arano ancora con lo stesso disegno.',
  'Settlement.name.10407': 'Chanhu-daro',
  'Settlement.desc.10407':
    'Chanhu-daro era una piccola città con moltissime botteghe. Qui si intagliavano sigilli, si fondeva il rame e si foravano perline di pietra dura, alcune lunghe come un dito.\n\nUn piccolo mattone ha conservato perfino le impronte di un cane che inseguiva un gatto, quando era ancora fresco.',
  'Settlement.name.10408': 'Mehrgarh',
  'Settlement.desc.10408':
    'Molto prima delle grandi città, intorno al 7000 a.C., la gente di Mehrgarh cominciò a coltivare orzo e grano e ad allevare capre e mucche. È uno dei più antichi villaggi di contadini dell’Asia meridionale.\n\nDal dentista ci voleva coraggio. Alcuni denti trovati qui furono trapanati con minuscole punte di selce, circa 9000 anni fa.',
  'Settlement.name.10409': 'Surkotada',
  'Settlement.desc.10409':
    'Surkotada era una piccola città fortificata nel Gujarat, con muri di pietra e mattoni crudi e una porta a gomito che teneva fuori gli ospiti sgraditi.\n\nAlcune ossa trovate qui potrebbero essere di cavallo, e gli studiosi ne discutono da decenni. I cavalli, se lo erano, non dicono niente.',
};
