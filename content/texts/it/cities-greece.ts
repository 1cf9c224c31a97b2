/** The cities of Greece: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10201': 'Atene',
  'Settlement.desc.10201':
    'Atene si stende intorno a una roccia ripida, l’Acropoli. Nel V secolo a.C. i suoi cittadini cominciarono a votare le proprie leggi. Donne, schiavi e stranieri non avevano ancora voce, ma l’idea è rimasta al mondo.\n\nIl Partenone, il teatro e le domande di Socrate sono tutti di quegli anni.',
  'Settlement.name.10202': 'Sparta',
  'Settlement.desc.10202':
    'Sparta non ebbe mura per secoli. Le mura, dicevano lì, sono i cittadini. I ragazzi si allenavano alla guerra dai sette anni, e anche le ragazze imparavano a correre e a lottare.\n\nGli Spartani erano noti per le risposte corte. Ancora oggi chiamiamo laconica una risposta breve, dalla loro terra, la Laconia.',
  'Settlement.name.10203': 'Corinto',
  'Settlement.desc.10203':
    'Corinto stava sulla stretta striscia di terra tra due mari e guadagnava bene da entrambi. Perfino le navi si trascinavano su una pista lastricata, il diolkos, per evitare il giro lungo.\n\nI suoi vasai dipinsero vasi per mezzo Mediterraneo, e i suoi costruttori misero sulle colonne una corona di foglie.',
  'Settlement.name.10204': 'Argo',
  'Settlement.desc.10204':
    'Argo è una delle più antiche città d’Europa mai abbandonate. Ai piedi delle sue due colline si vive da circa cinquemila anni.\n\nLì vicino sorgeva un famoso tempio di Era, la regina degli dèi. Il teatro di Argo, scavato nella roccia, teneva circa ventimila persone.',
  'Settlement.name.10205': 'Micene',
  'Settlement.desc.10205':
    'Dietro mura così pesanti che più tardi si credettero opera di giganti, i signori di Micene regnavano nell’età del bronzo. Due leoni di pietra fanno ancora la guardia alla porta.\n\nNelle tombe c’erano maschere d’oro. Omero cantò un re di qui, Agamennone, che salpò contro Troia.',
  'Settlement.name.10206': 'Tirinto',
  'Settlement.desc.10206':
    'Le mura di Tirinto sono spesse fino a otto metri, e alcuni blocchi pesano molte tonnellate. La leggenda dice che li misero lì dei giganti con un occhio solo, i Ciclopi.\n\nDentro c’era un palazzo con i pavimenti dipinti e un grande focolare rotondo. Si dice che qui abbia vissuto l’eroe Eracle.',
  'Settlement.name.10207': 'Pilo',
  'Settlement.desc.10207':
    'Il palazzo di Pilo era, raccontano i poeti, del vecchio e saggio re Nestore. Intorno al 1200 a.C. bruciò, e il fuoco cosse le sue tavolette d’argilla.\n\nPer questo possiamo ancora leggerle. Sono scritte in un greco antichissimo ed elencano pecore, olio, ruote e la paga delle tessitrici.',
  'Settlement.name.10208': 'Cnosso',
  'Settlement.desc.10208':
    'Cnosso, a Creta, era il più grande palazzo dei Minoici, con più di mille stanze, pozzi di luce e tubi d’argilla per l’acqua. Sulle sue pareti dipinte nuotano i delfini.\n\nDa tutti quei corridoi è nata forse la storia del labirinto, dove il Minotauro aspettava al buio.',
  'Settlement.name.10209': 'Festo',
  'Settlement.desc.10209':
    'Il palazzo di Festo guarda sulla pianura più vasta di Creta. Le sue larghe scalinate e i suoi magazzini hanno quasi 4000 anni.\n\nQui si è trovato un piccolo disco d’argilla, stampato su tutti e due i lati con 45 segni diversi disposti a spirale. Nessuno è ancora riuscito a leggerlo.',
  'Settlement.name.10210': 'Akrotiri',
  'Settlement.desc.10210':
    'Sull’isola di Santorini un vulcano seppellì la città di Akrotiri nell’età del bronzo. La gente sembra essere partita in tempo, perché tra le rovine non si è trovato quasi nessuno.\n\nSotto la cenere si sono conservate case di tre piani e pitture di rondini, gigli e un ragazzo con il suo pescato.',
  'Settlement.name.10211': 'Delfi',
  'Settlement.desc.10211':
    'Per i Greci Delfi era l’ombelico del mondo. In alto, sulle pendici del Parnaso, una sacerdotessa, la Pizia, rispondeva alle domande in nome di Apollo.\n\nLe sue risposte erano famose perché avevano due significati. Sul tempio c’era un buon consiglio per tutti: conosci te stesso.',
  'Settlement.name.10212': 'Olimpia',
  'Settlement.desc.10212':
    'Ogni quattro anni, dal 776 a.C., corridori, lottatori e aurighi si incontravano a Olimpia. Una tregua permetteva a tutti di andare e tornare al sicuro.\n\nIl vincitore riceveva una corona d’ulivo. Nel tempio sedeva uno Zeus d’oro e avorio, alto dodici metri, una meraviglia del mondo.',
  'Settlement.name.10213': 'Delo',
  'Settlement.desc.10213':
    'Delo è un’isola minuscola, ma i Greci credevano che vi fossero nati Apollo e Artemide. Una fila di leoni di marmo veglia sul luogo sacro da 2600 anni.\n\nPiù tardi fu un porto franco, dove i mercanti, dall’Italia alla Siria, facevano affari e mettevano mosaici nelle loro case.',
  'Settlement.name.10214': 'Epidauro',
  'Settlement.desc.10214':
    'A Epidauro i malati venivano per guarire. Dormivano in una sala del dio Asclepio e speravano che desse loro un consiglio in sogno.\n\nMusica e teatro facevano parte della cura. Il teatro è costruito così bene che dalle ultime file si sente cadere una moneta sulla scena.',
  'Settlement.name.10215': 'Eleusi',
  'Settlement.desc.10215':
    'Ogni autunno una lunga processione andava a piedi da Atene a Eleusi. Lì si veniva iniziati ai misteri di Demetra, la dea del grano, e di sua figlia Persefone.\n\nQuello che accadeva nella grande sala era segreto. Vi presero parte in migliaia, per molti secoli, e lo custodirono così bene che ancora non lo sappiamo.',
  'Settlement.name.10216': 'Dodona',
  'Settlement.desc.10216':
    'Tra i monti dell’Epiro c’era una vecchia quercia, e nel fruscio delle sue foglie i sacerdoti sentivano la voce di Zeus. Dodona era considerata l’oracolo più antico della Grecia.\n\nLa gente incideva le domande su piccole lamine di piombo. Un uomo voleva sapere chi gli avesse rubato le coperte.',
  'Settlement.name.10217': 'Pella',
  'Settlement.desc.10217':
    'Pella era la capitale della Macedonia, e qui nel 356 a.C. nacque Alessandro Magno. Il suo maestro era Aristotele.\n\nLe case ricche avevano pavimenti di ciottoli di fiume che formavano figure: cacce al leone, o Dioniso su una pantera. Sono tra i più bei mosaici di ciottoli che si conoscano.',
  'Settlement.name.10218': 'Ege',
  'Settlement.desc.10218':
    'Ege, vicino all’odierna Vergina, fu la prima capitale della Macedonia, e anche più tardi vi si seppellivano i re. Nel 1977, sotto un grande tumulo, fu aperta una tomba intatta.\n\nIn uno scrigno d’oro con una stella sul coperchio c’erano le ossa di un re, probabilmente Filippo II, il padre di Alessandro.',
  'Settlement.name.10219': 'Efeso',
  'Settlement.desc.10219':
    'A Efeso sorgeva il tempio di Artemide, una delle sette meraviglie del mondo. Nel 356 a.C. un uomo gli diede fuoco, solo per diventare famoso. I cittadini lo ricostruirono.\n\nSotto i Romani la città diventò una delle più grandi dell’impero. La facciata della sua biblioteca è ancora in piedi.',
  'Settlement.name.10220': 'Mileto',
  'Settlement.desc.10220':
    'Mileto era sul mare e fondò decine di città tutt’intorno. Qui, verso il 600 a.C., Talete e i suoi allievi si chiesero di che cosa è fatto il mondo, e cercarono la risposta nella natura.\n\nDopo una guerra la città fu ricostruita con strade dritte. Molte altre ne copiarono la pianta.',
  'Settlement.name.10221': 'Rodi',
  'Settlement.desc.10221':
    'Al porto di Rodi c’era il Colosso, una statua di bronzo del dio del sole, alta più di trenta metri. Dopo poco più di cinquant’anni, un terremoto la spezzò alle ginocchia.\n\nL’isola era nota per le sue navi e per le sue giuste leggi del mare, che perfino i Romani fecero proprie.',
  'Settlement.name.10222': 'Alicarnasso',
  'Settlement.desc.10222':
    'Alicarnasso, l’odierna Bodrum, era la patria di Erodoto, che viaggiò lontano e scrisse quello che gli raccontavano. Lo chiamano il padre della storia.\n\nPer il marito Mausolo la regina Artemisia fece costruire una tomba così splendida che ancora oggi chiamiamo mausolei le grandi tombe.',
  'Settlement.name.10223': 'Pergamo',
  'Settlement.desc.10223':
    'Pergamo si arrampica su un colle ripido, con un teatro dove viene voglia di tenersi al sedile. La sua biblioteca era la grande rivale di Alessandria.\n\nQuando mancò il papiro, si racconta, qui si scrisse su cuoio sottile. Lo chiamiamo pergamena, dal nome della città.',
  'Settlement.name.10224': 'Siracusa',
  'Settlement.desc.10224':
    'I Greci di Corinto fondarono Siracusa, in Sicilia, nell’VIII secolo a.C. Diventò grande e orgogliosa quanto la stessa Atene.\n\nQui viveva Archimede. Se ne intendeva di leve e di corpi che galleggiano, e le sue macchine tennero a bada a lungo la flotta romana.',
  'Settlement.name.10225': 'Poseidonia',
  'Settlement.desc.10225':
    'Nel sud dell’Italia i coloni greci costruirono Poseidonia, più nota come Paestum. Tre dei suoi templi sono tra i meglio conservati in assoluto.\n\nUna tomba dipinta di qui mostra un giovane che si tuffa in mare, con una calma linea d’acqua sotto di lui e due alberelli ai lati.',
  'Settlement.name.10226': 'Massalia',
  'Settlement.desc.10226':
    'Marinai di Focea fondarono Massalia intorno al 600 a.C. Oggi si chiama Marsiglia ed è la città più antica di Francia.\n\nI suoi mercanti portarono il vino e l’ulivo nella terra dei Galli. Pitea, un capitano di qui, navigò molto a nord e raccontò di un sole che d’estate quasi non tramonta.',
};
