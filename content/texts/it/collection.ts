/** The collection: buildings, wonders, celebrities, civilizations. And the wonder on the map. */
export default {
  'BookPage.title.building': 'Edifici',
  'BookPage.title.wonder': 'Meraviglie',
  'BookPage.title.celebrity': 'Celebrità',
  'BookPage.title.faction': 'Diplomazia',
  'BookPage.label.process': 'Trovati',

  // The progress follows.
  'CollectionBuff.name.1': 'Carte dell’età della pietra',
  'CollectionBuff.name.2': 'Carte dell’età del bronzo',
  'CollectionBuff.name.3': 'Carte dell’età del ferro',
  'CollectionBuff.name.4': 'Meraviglie',
  'CollectionBuff.name.5': 'Leader',
  'CollectionBuff.name.6': 'Saggi',
  'CollectionBuff.name.7': 'Pionieri',
  'CollectionBuff.name.8': 'Artigiani',
  'CollectionBuff.label.max': 'MAX',

  'BookWonderDetailView.btn.unlock': 'Attiva',
  'BookWonderDetailView.btn.share': 'Condividi',

  'BookWonderReward.preview.title': 'Premi della meraviglia',
  'BookWonderReward.preview.desc': 'Ecco cosa porta attivare la meraviglia',

  'Wonder.name.1': 'Göbekli Tepe',
  'Wonder.desc.1':
    'Cerchi di pilastri scolpiti su una collina dell’Anatolia, più vecchi di ogni città. Chi li alzò, più di 11.000 anni fa, non aveva metallo, né ruote, né pentole. Ma sapeva scolpire volpi, avvoltoi e scorpioni, e doveva avere molti amici.',
  'Wonder.name.2': 'Piramide di Cheope',
  'Wonder.desc.2':
    'Due milioni di blocchi e una sola punta. Per secoli niente fu più alto. Un certo Merer le portava il calcare lungo il Nilo e teneva un diario. È il papiro scritto più antico che conosciamo, e parla quasi solo di gite in barca.',
  'Wonder.name.3': 'Stonehenge',
  'Wonder.desc.3':
    'Nel giorno più lungo, il sole sorge proprio dove deve. Nel 1915 Cecil Chubb comprò le pietre a un’asta. C’era andato, si dice, per delle sedie. Tre anni dopo le regalò al paese.',
  'Wonder.name.4': 'Moai',
  'Wonder.desc.4':
    'Volti di pietra sull’Isola di Pasqua, che vegliano sui villaggi. Sull’isola hanno sempre detto che le statue erano arrivate a piedi. Nel 2012 diciotto persone ci provarono con le corde, e una copia di quattro tonnellate si mise a camminare.',
  'Wonder.name.5': 'Palazzo di Cnosso',
  'Wonder.desc.5':
    'Così tante stanze che ci si è persa una leggenda. Su una delle sue pareti c’è chi fa le capriole sopra un toro in corsa. Gli studiosi discutono ancora su come facessero. Al toro non l’ha chiesto nessuno.',
  'Wonder.name.6': 'Partenone',
  'Wonder.desc.6':
    'Neanche una linea dritta, eppure sembra perfetto. Le colonne sono un po’ panciute e pendono verso l’interno. Se continuassero a crescere, si incontrerebbero molto sopra le nuvole. Il tempio, lui, fu in piedi in circa nove anni.',
  'Wonder.name.7': 'Esercito di terracotta',
  'Wonder.desc.7':
    'Migliaia di soldati d’argilla, e non ci sono due volti uguali. Li trovarono dei contadini nel 1974, scavando un pozzo. Un tempo i soldati erano dipinti, di rosso, di verde e perfino di viola. Il Primo Imperatore voleva un aldilà a colori.',
  'Wonder.name.8': 'Colosseo',
  'Wonder.desc.8':
    'Cinquantamila posti e un tetto molto furbo. Quando il sole picchiava troppo, i marinai tiravano un telone sopra il pubblico. Ogni ingresso aveva un numero, perché tutti trovassero il posto. Qualcuno si legge ancora.',
  'Wonder.name.9': 'Piramidi maya',
  'Wonder.desc.9':
    'Scale che salgono oltre le cime degli alberi. Batti le mani ai piedi di quella grande, a Chichén Itzá: risponde con il verso di un quetzal. Nessuno sa se fosse previsto.',
  'Wonder.name.10': 'Angkor Wat',
  'Wonder.desc.10':
    'Cinque torri, un fossato e un’alba per cui vale la pena alzarsi. Sui muri sono scolpite quasi duemila donne, pettinate in decine di modi. I parrucchieri del XII secolo dovevano avere molto da fare.',
  'Wonder.name.11': 'Taj Mahal',
  'Wonder.desc.11':
    'Marmo bianco che cambia con la luce. Costruito per amore. Shah Jahan lo fece costruire per la moglie Mumtaz Mahal, e ci vollero una ventina d’anni. Le quattro torri pendono un po’ verso l’esterno. Se mai tremasse la terra, devono cadere lontano da lei.',
  'Wonder.name.12': 'Newgrange',
  'Wonder.desc.12':
    'Una volta l’anno, il sole d’inverno trova la strada per entrare. La tomba ha più di 5000 anni, e la luce resta 17 minuti. A decine di migliaia partecipano al sorteggio per un posto all’interno. Chi vince spera poi in un cielo senza nuvole.',
  'Wonder.name.13': 'Templi megalitici',
  'Wonder.desc.13':
    'A Malta si dice che le pietre le abbiano portate i giganti. Una di loro, raccontano, viveva di fave e miele e lavorava con un bambino sulla spalla. I templi più vecchi stanno in piedi da più di 5000 anni.',
  'Wonder.name.14': 'Grande ziggurat di Ur',
  'Wonder.desc.14':
    'Una montagna per una terra che non ne ha. Il re Ur-Nammu la costruì circa 4100 anni fa e fece stampare il suo nome nei mattoni. Millecinquecento anni dopo il re Nabonido la riparò, e firmò anche lui.',
  'Wonder.name.15': 'Karnak',
  'Wonder.desc.15':
    'Un bosco di colonne cresciuto in duemila anni. Quando il tempio fu troppo pieno, i sacerdoti seppellirono le vecchie statue sotto un cortile, circa 17.000 solo di bronzo. Tornarono alla luce nel 1903. Anche gli dei fanno le pulizie di primavera.',
  'Wonder.name.16': 'Yinxu',
  'Wonder.desc.16':
    'L’ultima capitale degli Shang, dove le domande si scrivevano sulle ossa. Molto più tardi le farmacie le vendevano come ossa di drago e le macinavano per farne medicine. Nel 1899 lo studioso Wang Yirong notò i segni. Ormai parecchia storia era stata inghiottita.',
  'Wonder.name.17': 'Giardini pensili',
  'Wonder.desc.17':
    'Tutti li hanno lodati, e nessuno li ha ancora trovati. Il re Nabucodonosor, si dice, li piantò per la moglie, che aveva nostalgia dei monti verdi di casa sua. Dei suoi edifici fece scrivere moltissimo. Dei giardini, neanche una parola.',
  'Wonder.name.18': 'La Venta',
  'Wonder.desc.18':
    'Grandi teste di pietra nel verde del Messico. Sotto un cortile gli Olmechi seppellirono sedici figurine, in piedi tutte insieme come a una riunione. Più tardi qualcuno scavò, vide che c’erano ancora tutte e richiuse la buca.',
  'Wonder.name.19': 'Pilastri di Ashoka',
  'Wonder.desc.19':
    'Parole gentili, scolpite nella pietra perché tutti le leggano. Nel XIV secolo un sultano ne fece portare uno a Delhi, su un carro con 42 ruote. Nessuno studioso seppe leggerglielo. Ci riuscì James Prinsep nel 1837.',
  'Wonder.name.20': 'Grande Muraglia',
  'Wonder.desc.20':
    'Per monti e deserti, più lontano di quanto si cammini in un’estate. Al tempo dei Ming i muratori mescolavano alla malta riso colloso, e tiene ancora oggi. E no, dalla Luna non si vede.',
  'Wonder.name.21': 'Troia',
  'Wonder.desc.21':
    'Nove città su una collina, e un cavallo famoso. Negli anni Settanta dell’Ottocento Heinrich Schliemann aveva così fretta di arrivare alla Troia di Omero che ci scavò attraverso. Il tesoro che trovò era più vecchio di mille anni.',
  'Wonder.name.22': 'Pantheon',
  'Wonder.desc.22':
    'La pioggia entra dal tetto. Era previsto. Lo costruì Adriano circa 1900 anni fa, con una cupola di calcestruzzo larga 43 metri. Sopra la porta mise il nome di Agrippa, che prima aveva lì il suo tempio. Il proprio non c’è.',
  'Wonder.name.23': 'Vallo di Adriano',
  'Wonder.desc.23':
    'Da costa a costa, con vista su moltissime pecore. Non tutti i soldati erano fatti per quel clima. In un forte lì vicino c’era una lettera su un foglio di legno: qualcuno aveva mandato calze, sandali e due paia di mutande.',

  'Wonder.point.name': 'Avanzamento',

  'WonderStage.title.1': 'Meraviglia, fase I',
  'WonderStage.title.2': 'Meraviglia, fase II',
  'WonderStage.title.3': 'Meraviglia, fase III',
  'WonderStage.title.4': 'Meraviglia, fase IV',
  'WonderStage.title.5': 'Meraviglia completata',

  'WonderPage.tab.donate': 'Costruisci',
  'WonderPage.tab.altar': 'Altare',
  'WonderPage.title.altar': 'Altare',
  'WonderPage.rule.title': 'Regole',
  'WonderPage.rule.desc':
    '1. Una meraviglia nasce in quattro fasi.\n2. Dona materiali per far avanzare i lavori.\n3. Alcune fasi chiedono anche tempo.\n4. Ogni fase finita porta ricompense.\n5. Basta un dono per avere parte all’ultima ricompensa.\n6. Le fasi finite portano offerte per l’altare.',
  'WonderPage.desc.stageReward': 'Ogni fase porta ricompense. Basta un dono per avere parte all’ultima.',
  'WonderPage.desc.condition': 'Quello che serve per la prossima fase',
  'WonderPage.desc.exchange': 'Tocca un materiale per donarlo',
  'WonderPage.desc.altar': 'Offri materiali e lasciati sorprendere',
  'WonderPage.desc.wonderComplete': 'La meraviglia è in piedi, e ci resterà a lungo.',
  'WonderPage.label.leftTime': 'Attesa:',
  'WonderPage.label.timeEnd': 'L’attesa è finita',
  'WonderPage.label.donateProgress': 'Avanzamento',
  'WonderPage.label.spinTimes': 'Offerte rimaste',
  'WonderPage.btn.donate': 'Dona',
  'WonderPage.btn.spin': 'Offri',
  'WonderPage.tip.donateComplete': 'La meraviglia è completa. Non servono altri doni',
  'WonderPage.tip.altarNotOpen': 'L’altare apre con la fase II della meraviglia',

  'WonderDonateView.title': 'Dono',
  'WonderDonateView.desc': 'Ogni dono avvicina la meraviglia alla fine dei lavori.',
  'WonderDonateView.tip.limit': 'Doni possibili: {0} / {1}',

  'WonderStageReward.preview.title': 'Ricompense possibili',
  'WonderStageReward.preview.desc':
    'Questa fase può portare queste ricompense, e offerte per l’altare: <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'WonderStageReward.claim.title': 'Fase completata',
  'WonderStageReward.claim.desc':
    'Queste ricompense sono tue, insieme a offerte per l’altare: <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',

  'WonderAltarReward.title': 'Un dono in cambio',
  'WonderAltarReward.desc': 'L’altare ti ha preso in simpatia.',

  'WonderRankView.title': 'Doni',
  'WonderRankView.tip': '',
  'WonderRankView.btn.ok': 'OK',
  'WonderRankView.desc.empty': 'Nessuno ha ancora donato',
  'WonderRankView.tip.stageLock': 'Questa fase non è ancora cominciata',

  'WonderRankReward.preview.title': 'Ricompense',
  'WonderRankReward.preview.desc': 'Più doni, più ricevi.',

  'Celebrity.type.all': 'Tutti',
  'Celebrity.type.1': 'Leader',
  'Celebrity.type.2': 'Saggio',
  'Celebrity.type.3': 'Pioniere',
  'Celebrity.type.4': 'Artigiano',
  'Celebrity.quality.all': 'Tutte le qualità',
  'Celebrity.quality.1': 'Bianco',
  'Celebrity.quality.2': 'Verde',
  'Celebrity.quality.3': 'Blu',
  'Celebrity.quality.4': 'Viola',
  'Celebrity.quality.5': 'Oro',
  'Celebrity.name.1001': 'Ashoka',
  'Celebrity.name.1002': 'Ipazia',
  'Celebrity.name.1003': 'Leif Erikson',
  'Celebrity.desc.1001':
    'Imperatore in India, 304-232 a.C. circa. Conquistò la terra di Kalinga, e quello che vide lo sconvolse tanto che fece incidere il suo rimorso nella roccia.\n\n' +
    'Da allora mandò maestri invece di eserciti, piantò alberi lungo le strade e scavò pozzi. Dovette cambiare perfino la cucina: due pavoni e un cervo al giorno, annunciò, e presto neanche quelli.',
  'Celebrity.desc.1002':
    'Studiosa di Alessandria, 355-415 d.C. circa. Insegnava la matematica e le stelle, e gli allievi attraversavano il mare per ascoltarla.\n\n' +
    'Uno di loro, Sinesio, diventò vescovo e continuò a chiederle consiglio per lettera. Una volta volle uno strumento che dicesse quanto pesa l’acqua. I libri di lei sono perduti, ma le lettere di lui le abbiamo ancora.',
  'Celebrity.desc.1003':
    'Navigatore norreno, 970-1020 circa. Suo padre, Erik il Rosso, aveva chiamato Groenlandia, terra verde, un’isola piena di ghiaccio, perché a più gente venisse voglia di andarci.\n\n' +
    'Leif proseguì verso ovest e mise piede in Nord America, circa cinquecento anni prima di Colombo. Ci trovò l’uva, dicono le saghe, e la chiamò Vinland. A Terranova si sono trovati i resti di case norrene.',

  'CelebrityDesc.label.specialAttribute': 'Effetti speciali:',

  'CelebritySetBuff.desc.101': 'Tre leader',
  'CelebritySetBuff.desc.102': 'Tre saggi',
  'CelebritySetBuff.desc.103': 'Tre pionieri',
  'CelebritySetBuff.desc.104': 'Tre artigiani',
  'CelebritySetBuff.desc.105': 'Tre tipi diversi',
  'CelebritySetBuff.desc.106': 'Tre celebrità blu',
  'CelebritySetBuff.desc.107': 'Tre celebrità viola',
  'CelebritySetBuff.desc.108': 'Tre celebrità oro',
  'CelebritySetBuff.desc.109': 'Tre qualità diverse',
  'CelebritySetBuff.desc.110': 'Tre uomini',
  'CelebritySetBuff.desc.111': 'Tre donne',
  'CelebritySetBuff.desc.112': 'Due leader',
  'CelebritySetBuff.desc.113': 'Due saggi',
  'CelebritySetBuff.desc.114': 'Due pionieri',
  'CelebritySetBuff.desc.115': 'Due artigiani',
  'CelebritySetBuff.desc.116': 'Due tipi diversi',
  'CelebritySetBuff.desc.117': 'Due celebrità blu',
  'CelebritySetBuff.desc.118': 'Due celebrità viola',
  'CelebritySetBuff.desc.119': 'Due celebrità oro',
  'CelebritySetBuff.desc.120': 'Due qualità diverse',

  'BookCelebrityDetailView.tab.buff': 'Bonus',
  'BookCelebrityDetailView.tab.info': 'Vita',
  'BookCelebrityDetailView.btn.unlock': 'Invita',
  'BookCelebrityDetailView.btn.upgrade': 'Migliora',
  'BookCelebrityDetailView.btn.max': 'MAX',

  'BookCelebrityUnlockView.title': 'Invita',
  'BookCelebrityUnlockView.btn.unlock': 'Invita',
  'BookCelebrityUnlockView.desc': 'Invitare questa celebrità tra la tua gente?',

  'BookCelebrityUpgradeView.title': 'Migliora',
  'BookCelebrityUpgradeView.btn.upgrade': 'Migliora',
  'BookCelebrityUpgradeView.tip.success': 'Livello aumentato',

  'BookCelebrityResultView.tip': 'La tua gente ha una nuova amicizia!',
  'BookCelebrityResultView.btn.confirm': 'Che bello!',

  'CampaignCelebrityView.title': 'Celebrità',
  'CampaignCelebrityView.detail.buff': 'Bonus',
  'CampaignCelebrityView.buff.desc': 'Sceglietele bene insieme, e la squadra ottiene un bonus',
  'CampaignCelebrityView.btn.back': 'Indietro',
  'CampaignCelebrityView.btn.activate': 'Chiama',
  'CampaignCelebrityView.btn.replace': 'Cambia',
  'CampaignCelebrityView.label.activated': 'Al villaggio',
  'CampaignCelebrityView.label.leftTime': 'Prossimo cambio tra',
  'CampaignCelebrityView.tip.activated': 'Una celebrità vive nel tuo villaggio. Puoi chiamarne un’altra',
  'CampaignCelebrityView.tip.notActivated': 'Scegli una celebrità che viva nel tuo villaggio',
  'CampaignCelebrityView.tip.empty': 'Ancora nessuna celebrità. Invitane una nella tua collezione',
  'CampaignCelebrityView.tip.waitReplaceCD': 'Aspetta un po’ prima di chiamare qualcun altro',
  'CampaignCelebrityView.tip.replaceSuccess': 'Si è trasferita una nuova celebrità',

  'Faction.name.101': 'Egitto',
  'Faction.desc.101':
    'Ogni estate il Nilo usciva dalle rive, e quando se ne andava i campi erano coperti di fango nero. Così gli Egizi chiamavano il loro paese la Terra Nera. Dava loro pane, birra e, prima o poi, una visita dell’esattore.\n\n' +
    'Verso il 3100 a.C. la valle e il delta diventarono un solo regno, che durò tremila anni, con qualche pausa. I gatti ci vivevano bene. Quando ne moriva uno, dice Erodoto, tutta la casa si radeva le sopracciglia.\n\n' +
    'Gli uomini che scavavano le tombe dei re a Tebe avevano una lista degli assenti. Uno era stato punto da uno scorpione, un altro doveva fare la birra. Nel XII secolo a.C., quando il loro grano tardò troppo, posarono gli attrezzi e si sedettero dietro un tempio. È il primo sciopero di cui si abbia notizia.\n\n' +
    'Nel 30 a.C. morì Cleopatra e l’Egitto diventò romano. Col tempo nessuno seppe più leggere i vecchi segni, finché Jean-François Champollion ne trovò la chiave, nel 1822. Da allora si può rileggere tutto, anche le scuse.',
  'Faction.name.102': 'Grecia',
  'Faction.desc.102':
    'I Greci stavano intorno al loro mare come rane intorno a uno stagno, scriveva Platone. Dalla Spagna al Mar Nero c’erano circa mille città, e ognuna aveva le sue leggi, le sue monete e la sua opinione.\n\n' +
    'Presero le lettere dai Fenici e ci aggiunsero le vocali. Una delle frasi greche più antiche fu graffiata su una brocca da vino, ad Atene, verso il 740 a.C. Dice che la brocca è per chi balla con più leggerezza.\n\n' +
    'Una volta all’anno gli Ateniesi potevano mandare via un uomo per dieci anni. Ne graffiavano il nome su un coccio. Plutarco racconta di un tale che non sapeva scrivere e chiese aiuto a uno sconosciuto. Voleva cacciare Aristide, perché era stufo di sentirlo chiamare da tutti il Giusto. Lo sconosciuto scrisse il nome. Era Aristide.\n\n' +
    'Nel 146 a.C. i Romani conquistarono la Grecia. Poi mandarono i figli ad Atene, a scuola.',
  'Faction.name.103': 'Mesopotamia',
  'Faction.desc.103':
    'Tra il Tigri e l’Eufrate c’era poca pietra e quasi nessun legno buono, ma argilla a non finire. Così ci facevano di tutto: case, giare, perfino falci. Più di 5000 anni fa cominciarono anche a imprimerci dei segni.\n\n' +
    'Amavano contare per sessanta, e l’abitudine è rimasta. Se un’ora ha 60 minuti, è merito loro.\n\n' +
    'Verso il 1750 a.C. un certo Nanni era molto arrabbiato. Il mercante Ea-nasir, a Ur, gli aveva offerto del rame scadente e aveva trattato male il suo messaggero. Nanni fece mettere tutto sull’argilla, e l’argilla dura. La sua lettera oggi sta in un museo di Londra, ed Ea-nasir è famoso in tutto il mondo, anche se non come avrebbe voluto.\n\n' +
    'Nel 539 a.C. Ciro di Persia prese Babilonia, e dopo di lui vennero altri re. Gli scribi continuarono a scrivere. Le ultime tavolette che conosciamo sono del I secolo d.C. Dicono dove saranno i pianeti.',
  'Faction.name.104': 'Valle dell’Indo',
  'Faction.desc.104':
    'Verso il 2600 a.C. crebbero grandi città lungo l’Indo e i fiumi vicini, negli odierni Pakistan e India. In tutte i mercanti pesavano con gli stessi cubetti di pietra. I più piccoli non arrivavano a un grammo. Qualcuno doveva essere molto pignolo.\n\n' +
    'Là nessun muro vanta un re o una vittoria. Si sono trovati invece dadi, carretti giocattolo e fischietti a forma di uccello.\n\n' +
    'I loro segni nessuno li ha ancora letti, eppure l’aiuto era vicino. In Mesopotamia, più di 4000 anni fa, un certo Shu-ilishu aveva un sigillo che lo chiama interprete della lingua di Meluhha. Era probabilmente il paese dell’Indo. Purtroppo non ha lasciato un vocabolario.\n\n' +
    'Dal 1900 a.C. circa la gente passò dalle città ai villaggi, forse perché della pioggia non ci si poteva più fidare. Nel XIX secolo i costruttori di una ferrovia presero i vecchi mattoni di Harappa per i binari. Solo negli anni Venti del Novecento si scoprì su che cosa correvano i treni.',
  'Faction.name.105': 'Maya',
  'Faction.desc.105':
    'Come sono venuti al mondo gli uomini? Il Popol Vuh, un vecchio libro dei Maya, lo sa. Gli dei provarono prima con il fango, ma nell’acqua si disfece. Gli uomini di legno non avevano niente nel cuore. Solo quelli di mais dissero grazie.\n\n' +
    'I Maya vivevano in tanti piccoli regni, dal sud del Messico all’Honduras. Un punto valeva uno, una barra cinque e una conchiglia proprio niente. Così contavano i giorni, a partire da un giorno del 3114 a.C. Nel dicembre 2012 si compì un grande ciclo, e altrove c’era chi aspettava la fine del mondo. Nel calendario dei Maya arrivò il giorno dopo.\n\n' +
    'La cioccolata si beveva, versata dall’alto perché facesse la schiuma. I semi di cacao erano anche denaro, così uno poteva bersi i risparmi.\n\n' +
    'Nel IX secolo, dopo guerre e anni di siccità, molte città del sud si svuotarono. L’ultimo regno libero cadde in mano agli Spagnoli nel 1697. I Maya ci sono ancora. Milioni di persone parlano le loro lingue, e il mais sta benone.',
  'Faction.name.106': 'Cina',
  'Faction.desc.106':
    'Lungo il Fiume Giallo cresceva il miglio, lungo lo Yangtze il riso. La seta, dice la leggenda, cominciò con una tazza di tè. Ci cadde dentro un bozzolo, e quando Leizu, la moglie dell’Imperatore Giallo, lo ripescò, si sciolse in un unico filo. Un filo così può essere lungo un chilometro. Il tè ormai doveva essere freddo.\n\n' +
    'Più di 3000 anni fa si incidevano segni sulle ossa. I bambini che oggi imparano a scrivere in Cina ci riconoscono ancora la montagna.\n\n' +
    'Nel 132 lo studioso Zhang Heng mostrò alla corte di Luoyang un vaso di bronzo con otto draghi. Ognuno teneva in bocca una palla, e sotto ognuno sedeva un rospo a bocca aperta. Un giorno una palla cadde, anche se nessuno aveva sentito niente. Pochi giorni dopo arrivò un messaggero a cavallo. Lontano, a ovest, la terra aveva tremato.\n\n' +
    'Intanto molti Romani credevano che la seta crescesse sugli alberi. Solo nel VI secolo, si dice, dei monaci portarono la risposta a Costantinopoli: uova di baco da seta, nascoste in un bastone cavo.',
  'Faction.name.107': 'Fenicia',
  'Faction.desc.107':
    'Tra i monti del Libano e il mare c’era posto per qualche campo, qualche porto e moltissimi cedri. Così costruirono navi. Prendevano il nome dalle loro città: Biblo, Sidone o Tiro. Furono i Greci a chiamarli Fenici.\n\n' +
    'Scrivevano con 22 lettere. La prima si chiamava alef, il bue. Capovolgi una A maiuscola: ti guarda ancora, con tutte e due le corna.\n\n' +
    'Verso il 600 a.C., racconta Erodoto, marinai fenici fecero tutto il giro dell’Africa per il re Necao d’Egitto. Lungo la strada seminavano grano, aspettavano il raccolto e ripartivano, e al terzo anno erano di ritorno. Laggiù, dissero, a mezzogiorno il sole stava a nord. Per Erodoto era troppo. Sulla punta sud dell’Africa sta proprio lì.\n\n' +
    'Nel 146 a.C. Roma distrusse Cartagine, la più grande delle città che avevano fondato. I loro libri erano di papiro, e quasi tutti sono perduti. Così chi ci ha dato le lettere lo conosciamo soprattutto dalle lettere degli altri.',
  'Faction.name.108': 'Persia',
  'Faction.desc.108':
    'Verso il 550 a.C. la Persia era un piccolo regno sugli altopiani dell’Iran. Cinquant’anni dopo i suoi re governavano dall’Egeo all’Indo. Per questo servono buoni messaggeri. Né neve né pioggia, né caldo né notte li fermavano, scrisse Erodoto.\n\n' +
    'Racconta anche come i Persiani decidevano le cose importanti: davanti al vino. Il giorno dopo ci ripensavano, da sobri. Se l’idea piaceva ancora, si faceva.\n\n' +
    'L’acqua arrivava ai campi per gallerie lunghe chilometri, scavate a mano. Alcune lavorano ancora. Così crescevano giardini dietro alte mura, e l’antica parola per un giardino del genere è diventata il nostro paradiso.\n\n' +
    'Nel 330 a.C. l’impero cadde in mano ad Alessandro Magno. Parti e Sasanidi ne costruirono altri, e l’ultimo finì nel 651. I giardini sono durati più di tutti loro. Perfino quello davanti al Taj Mahal segue il disegno persiano.',
  'Faction.name.109': 'Ande',
  'Faction.desc.109':
    'Sulle Ande si vive su una scala. In fondo c’è il mare, con i pesci. Più su cresce il mais, poi vengono le patate, e in cima stanno i lama, che guardano tutti dall’alto in basso.\n\n' +
    'Lassù le notti sono gelate e i giorni pieni di sole, e qualcuno ne ha approfittato. Si lasciano le patate fuori di notte, si pestano a piedi nudi per farne uscire l’acqua, e al resto pensa il sole. Si conservano per anni, e si fanno ancora oggi.\n\n' +
    'Nel XV secolo gli Inca cominciarono a costruire un impero. Alla fine era lungo circa 4000 chilometri. Non avevano carri, né ferro, né monete, ma avevano i nodi. I conti li tenevano con delle cordicelle, i quipu. I numeri li sappiamo leggere. Il resto saranno storie, o altre patate.\n\n' +
    'Nel 1532 gli Spagnoli fecero prigioniero l’Inca Atahualpa, e l’impero cadde. Ma a sud di Cusco quattro villaggi intrecciano ancora un ponte d’erba sull’Apurímac, uno nuovo ogni anno. Il vecchio se ne va con il fiume, e poi si balla.',

  'Faction.favor.0': 'Contatto',
  'Faction.favor.1': 'Dialogo',
  'Faction.favor.2': 'Cooperazione',
  'Faction.favor.3': 'Collaborazione',
  'Faction.favor.4': 'Alleanza',

  'BookFactionView.label.max': 'Pieno',
  'BookFactionView.btn.detail': 'Esplora',

  'BookFactionDetailView.title': 'Civiltà',
  'BookFactionDetailView.tab.favor': 'Diplomazia',
  'BookFactionDetailView.tab.shop': 'Negozio',
  'BookFactionDetailView.tab.info': 'Storia',
  'BookFactionDetailView.tab.collect': 'Città',
  'BookFactionDetailView.desc.favor': 'Questi doni rafforzano i legami con questa civiltà.',
  'BookFactionDetailView.btn.submit': 'Fai un dono',
  'BookFactionDetailView.label.empty': 'Esaurito',
  'BookFactionDetailView.tip.collectAttribute': 'Scopri tutte le città per ottenere:',
  'BookFactionDetailView.tip.collect': 'Non ancora trovata. Manda gli esploratori a cercarla dalla stazione di posta',

  'FactionShopItem.label.purchaseTimes': 'Acquisti rimasti:',
  'FactionShopItem.btn.buy': 'Compra',
  'FactionShopItem.tip.purchaseSuccess': 'Comprato',
};
