/** Texts for rows of the design tables and for screens that were added later. */
export default {
  // Celebrities. In brackets: type (leader, sage, pioneer, craftsman) and sex, as in the table GreatPerson.

  // sage, man
  'Celebrity.name.1004': 'Socrate',
  'Celebrity.desc.1004':
    'Filosofo di Atene, 470-399 a.C. circa. Non scrisse nulla, ma faceva domande così buone che le facciamo ancora.',
  // craftsman, woman
  'Celebrity.name.1005': 'Saffo',
  'Celebrity.desc.1005':
    'Poetessa di Lesbo, 600 a.C. circa. Dei suoi canti ne restano pochi, e sembrano scritti stamattina.',
  // leader, man
  'Celebrity.name.1006': 'Annibale',
  'Celebrity.desc.1006':
    'Generale di Cartagine, 247-183 a.C. circa. Portò un esercito con gli elefanti oltre le Alpi, nella neve.',
  // pioneer, man
  'Celebrity.name.1007': 'Pitea',
  'Celebrity.desc.1007':
    'Capitano di Massalia, 325 a.C. circa. Navigò intorno alla Britannia e raccontò di una terra dove il sole quasi non tramonta.',
  // craftsman, man
  'Celebrity.name.1008': 'Esopo',
  'Celebrity.desc.1008':
    'Narratore greco, 600 a.C. circa. Le sue volpi, i suoi corvi e le sue tartarughe ci fanno lezione da sempre.',
  // sage, woman
  'Celebrity.name.1009': 'Trotula de Ruggiero',
  'Celebrity.desc.1009':
    'Guaritrice di Salerno, XII secolo. Scrisse quello che fa bene, e i medici la copiarono per trecento anni.',
  // pioneer, man
  'Celebrity.name.1010': 'Ibn Battuta',
  'Celebrity.desc.1010':
    'Viaggiatore del Marocco, 1304-1368 circa. Partì per La Mecca e tornò a casa 24 anni e mezzo mondo dopo.',
  // leader, woman
  'Celebrity.name.1011': 'Tomiri',
  'Celebrity.desc.1011':
    'Regina dei Massageti, VI secolo a.C. Si dice che abbia sconfitto il grande Ciro nella vasta steppa.',
  // craftsman, man
  'Celebrity.name.1012': 'Vitruvio',
  'Celebrity.desc.1012':
    'Architetto romano, I secolo a.C. I suoi dieci libri spiegano come fare una casa solida, utile e bella.',
  // pioneer, woman
  'Celebrity.name.1013': 'Gudrid la Viaggiatrice',
  'Celebrity.desc.1013':
    'Navigatrice norrena, 980-1050 circa. Ebbe un figlio in America e più tardi andò a piedi fino a Roma.',
  // sage, man
  'Celebrity.name.1014': 'Omar Khayyam',
  'Celebrity.desc.1014': 'Studioso persiano, 1048-1131. Risolveva equazioni, misurò l’anno e scrisse versi sulle rose.',
  // leader, man
  'Celebrity.name.2001': 'Giulio Cesare',
  'Celebrity.desc.2001':
    'Statista romano, 100-44 a.C. Conquistò la Gallia, ne fece un buon libro e ci regalò l’anno bisestile.',
  // leader, woman
  'Celebrity.name.2002': 'Budicca',
  'Celebrity.desc.2002':
    'Regina degli Iceni, I secolo. Si ribellò ai Romani, e la Gran Bretagna ricorda ancora il suo carro.',
  // craftsman, woman
  'Celebrity.name.2003': 'Murasaki Shikibu',
  'Celebrity.desc.2003':
    'Dama alla corte del Giappone, 973-1014 circa. Scrisse la Storia di Genji, forse il primo romanzo del mondo.',
  // leader, man
  'Celebrity.name.2004': 'Pakal',
  'Celebrity.desc.2004':
    'Re di Palenque, 603-683. Salì al trono a dodici anni e regnò per 68, con un debole per i begli edifici.',
  // sage, man
  'Celebrity.name.2005': 'Archimede',
  'Celebrity.desc.2005':
    'Matematico di Siracusa, 287-212 a.C. circa. La sua idea migliore gli venne nella vasca da bagno.',
  // pioneer, man
  'Celebrity.name.2006': 'Zheng He',
  'Celebrity.desc.2006':
    'Ammiraglio cinese, 1371-1433 circa. Le sue navi del tesoro arrivarono in Africa e tornarono con una giraffa.',
  // sage, woman
  'Celebrity.name.2007': 'Ildegarda di Bingen',
  'Celebrity.desc.2007':
    'Badessa sul Reno, 1098-1179. Conosceva le piante, scriveva musica e dava consigli agli imperatori.',
  // craftsman, man
  'Celebrity.name.2008': 'Fidia',
  'Celebrity.desc.2008': 'Scultore di Atene, V secolo a.C. Il suo Zeus d’oro e avorio era una meraviglia del mondo.',
  // leader, woman
  'Celebrity.name.2009': 'Zenobia',
  'Celebrity.desc.2009': 'Regina di Palmira, III secolo. Dalla sua oasi tenne testa a Roma e regnò fino all’Egitto.',
  // pioneer, man
  'Celebrity.name.2010': 'Marco Polo',
  'Celebrity.desc.2010': 'Mercante di Venezia, 1254-1324. Raccontò così tanto della Cina che pochi gli credettero.',
  // sage, man
  'Celebrity.name.2011': 'Al-Khwarizmi',
  'Celebrity.desc.2011':
    'Studioso di Baghdad, 780-850 circa. L’algebra deve il nome al suo libro, e l’algoritmo a lui.',
  // craftsman, man
  'Celebrity.name.2012': 'Cai Lun',
  'Celebrity.desc.2012':
    'Funzionario cinese, 50-121 circa. Fece della buona carta con corteccia, stracci e vecchie reti da pesca.',
  // leader, woman
  'Celebrity.name.2013': 'Wu Zetian',
  'Celebrity.desc.2013': 'Imperatrice della Cina, 624-705. Fu l’unica donna a governare il paese in nome proprio.',
  // pioneer, man
  'Celebrity.name.2014': 'Xuanzang',
  'Celebrity.desc.2014':
    'Monaco cinese, 602-664. Camminò per sedici anni, fino in India e ritorno, e riportò 657 libri.',
  // sage, man
  'Celebrity.name.2015': 'Avicenna',
  'Celebrity.desc.2015': 'Medico di Bukhara, 980-1037. Per seicento anni i medici impararono dal suo grande libro.',
  // craftsman, man
  'Celebrity.name.2016': 'Sinan',
  'Celebrity.desc.2016': 'Architetto degli Ottomani, 1490-1588 circa. Costruì centinaia di ponti, bagni e cupole.',
  // pioneer, woman
  'Celebrity.name.2017': 'Jeanne Baret',
  'Celebrity.desc.2017':
    'Botanica francese, 1740-1807. Fu la prima donna a fare il giro del mondo per mare, vestita da uomo.',
  // sage, woman
  'Celebrity.name.2018': 'Ban Zhao',
  'Celebrity.desc.2018':
    'Storica cinese, 45-116 circa. Portò a termine la grande storia che suo padre aveva cominciato.',
  // craftsman, woman
  'Celebrity.name.2019': 'Artemisia Gentileschi',
  'Celebrity.desc.2019': 'Pittrice di Roma, 1593-1656 circa. Nessuno ha dipinto le donne forti meglio di lei.',
  // leader, woman
  'Celebrity.name.3001': 'Hatshepsut',
  'Celebrity.desc.3001':
    'Faraona d’Egitto, XV secolo a.C. Mandò navi nella terra di Punt e diede al suo paese vent’anni tranquilli.',
  // sage, man
  'Celebrity.name.3002': 'Confucio',
  'Celebrity.desc.3002': 'Maestro cinese, 551-479 a.C. Non fare agli altri quello che non piacerebbe a te, diceva.',
  // leader, man
  'Celebrity.name.3003': 'Mansa Musa',
  'Celebrity.desc.3003':
    'Imperatore del Mali, XIV secolo. Andando alla Mecca regalò tanto oro che al Cairo ne crollò il prezzo.',
  // craftsman, man
  'Celebrity.name.3004': 'Leonardo da Vinci',
  'Celebrity.desc.3004':
    'Artista toscano, 1452-1519. Dipinse un sorriso famoso e disegnò macchine che dovettero aspettare secoli.',
  // leader, woman
  'Celebrity.name.3005': 'Cleopatra',
  'Celebrity.desc.3005': 'Ultima regina d’Egitto, 69-30 a.C. Parlava molte lingue e teneva testa ai potenti di Roma.',
  // sage, man
  'Celebrity.name.3006': 'Aristotele',
  'Celebrity.desc.3006': 'Filosofo greco, 384-322 a.C. Scrisse di quasi tutto, dalle stelle al polpo.',
  // craftsman, man
  'Celebrity.name.3007': 'Imhotep',
  'Celebrity.desc.3007':
    'Architetto egizio, XXVII secolo a.C. Inventò la piramide e più tardi fu venerato come dio della medicina.',
  // pioneer, man
  'Celebrity.name.3008': 'Ferdinando Magellano',
  'Celebrity.desc.3008': 'Capitano portoghese, 1480-1521 circa. La sua flotta fu la prima a fare il giro del mondo.',
  // leader, man
  'Celebrity.name.3009': 'Alessandro Magno',
  'Celebrity.desc.3009':
    'Re di Macedonia, 356-323 a.C. Guidò il suo esercito fino in India e diede il proprio nome a una ventina di città.',
  // sage, woman
  'Celebrity.name.3010': 'Marie Curie',
  'Celebrity.desc.3010': 'Scienziata di Varsavia, 1867-1934. Scoprì due nuovi elementi e vinse due premi Nobel.',
  // craftsman, man
  'Celebrity.name.3011': 'Michelangelo',
  'Celebrity.desc.3011': 'Artista toscano, 1475-1564. Dipinse un soffitto per quattro anni, e poi ebbe il torcicollo.',
  // pioneer, woman
  'Celebrity.name.3012': 'Sacagawea',
  'Celebrity.desc.3012':
    'Viaggiatrice del popolo shoshone, 1788-1812 circa. Attraversò mezza America con un bimbo sulla schiena.',
  // pioneer, woman
  'Celebrity.name.3013': 'Ada Lovelace',
  'Celebrity.desc.3013': 'Matematica di Londra, 1815-1852. Scrisse un programma per un computer che non fu mai finito.',
  // craftsman, man
  'Celebrity.name.30301': 'Omero',
  'Celebrity.desc.30301': 'Poeta greco, VIII secolo a.C. Cantò Troia e un lunghissimo ritorno a casa.',
  // leader, man
  'Celebrity.name.30401': 'Ciro il Grande',
  'Celebrity.desc.30401': 'Re di Persia, VI secolo a.C. Costruì un impero immenso e lasciò a ogni popolo i suoi dèi.',

  'CardPack.name.12001': 'Pacchetto viandante',
  'CardPack.desc.12001': 'Carte da tante terre.',
  'CardPack.name.30111': 'Pacchetto della gilda',
  'CardPack.desc.30111': 'Una carta di qualsiasi tipo, blu o migliore.',
  'CardPack.name.30112': 'Pacchetto dei maestri',
  'CardPack.desc.30112': 'Una carta di qualsiasi tipo, viola o oro.',
  'CardPack.name.30201': 'Pacchetto focolare',
  'CardPack.desc.30201': 'Un’abitazione, blu o migliore.',
  'CardPack.name.30202': 'Pacchetto raccolto',
  'CardPack.desc.30202': 'Un edificio di raccolta, blu o migliore.',
  'CardPack.name.30203': 'Pacchetto bottega',
  'CardPack.desc.30203': 'Un edificio di produzione, blu o migliore.',
  'CardPack.name.30204': 'Pacchetto mercato',
  'CardPack.desc.30204': 'Un edificio di commercio, blu o migliore.',
  'CardPack.name.30205': 'Pacchetto festa',
  'CardPack.desc.30205': 'Un edificio pubblico, blu o migliore.',
  'CardPack.name.30206': 'Pacchetto apripista',
  'CardPack.desc.30206': 'Una carta di qualsiasi tipo, blu o migliore.',
  'CardPack.name.30207': 'Pacchetto vetta',
  'CardPack.desc.30207': 'Una carta di qualsiasi tipo, blu o migliore.',

  'CardPackPreviewPage.desc.12001':
    '{odds.12001}\nUn traguardo successivo arricchisce questo pacchetto: {richerOdds.12001}',
  'CardPackPreviewPage.desc.30111': '{odds.30111}',
  'CardPackPreviewPage.desc.30112': '{odds.30112}',
  'CardPackPreviewPage.desc.30201': 'Solo abitazioni.\n{odds.30201}',
  'CardPackPreviewPage.desc.30202': 'Solo raccolta.\n{odds.30202}',
  'CardPackPreviewPage.desc.30203': 'Solo produzione.\n{odds.30203}',
  'CardPackPreviewPage.desc.30204': 'Solo commercio.\n{odds.30204}',
  'CardPackPreviewPage.desc.30205': 'Solo edifici pubblici.\n{odds.30205}',
  'CardPackPreviewPage.desc.30206': '{odds.30206}',
  'CardPackPreviewPage.desc.30207': '{odds.30207}',

  'PurchaseItem.name.1001': 'Manciata di gemme',
  'PurchaseItem.desc.1001': 'Gemme per il viaggio.',
  'PurchaseItem.name.1002': 'Sacchetto di gemme',
  'PurchaseItem.desc.1002': 'Gemme per il viaggio.',
  'PurchaseItem.name.1003': 'Ciotola di gemme',
  'PurchaseItem.desc.1003': 'Gemme per il viaggio.',
  'PurchaseItem.name.1004': 'Cesto di gemme',
  'PurchaseItem.desc.1004': 'Gemme per il viaggio.',
  'PurchaseItem.name.1005': 'Forziere di gemme',
  'PurchaseItem.desc.1005': 'Gemme per il viaggio.',
  'PurchaseItem.name.1006': 'Tesoro di gemme',
  'PurchaseItem.desc.1006': 'Gemme per il viaggio.',
  'PurchaseItem.name.4002': 'Pacco del costruttore',
  'PurchaseItem.desc.4002': 'Materiali per il tuo prossimo grande progetto.',
  'PurchaseItem.name.4003': 'Pacco del costruttore',
  'PurchaseItem.desc.4003': 'Materiali per il tuo prossimo grande progetto.',

  'Tutorial.desc.52F':
    'La tua gente sta bonificando la terra. <color=#bbf778><outline color=#2c514f width=2>Un attimo</outline></color>!',
  'Tutorial.desc.56F':
    'La tua gente sta costruendo. <color=#bbf778><outline color=#2c514f width=2>Un attimo</outline></color>!',
  'Tutorial.desc.65':
    'La tua gente sta bonificando la terra. <color=#bbf778><outline color=#2c514f width=2>Un attimo</outline></color>!',
  'Tutorial.desc.1022': 'Andiamo avanti? Posa ancora una volta il telefono, e al resto pensiamo noi.',

  'CampaignRes.name.4': 'Produttività',
  'CampaignRes.tip.desc.4': 'Le botteghe fanno salire la produttività del villaggio, e ci guadagnano tutti.',

  'LineChartView.dataType.day.desc': 'Al giorno',
  'LineChartView.dataType.week.desc': 'Alla settimana',
  'LineChartView.dataType.month.desc': 'Al mese',
  'LineChartView.dataType.year.desc': 'All’anno',

  'Unit.week': 'settimana',
  'Unit.weeks': 'settimane',

  // Effects that come without a figure.
  'Attribute.desc.502': 'Più tempo di sviluppo quando ti concentri',
  'Attribute.desc.503': 'Più tempo di sviluppo quando ti concentri',
  'Attribute.desc.601': 'Ha bisogno di gente per funzionare',
  'Attribute.desc.602': 'Ha bisogno di meno gente',
  'Attribute.desc.603': 'Ha bisogno di meno gente',
  'Attribute.desc.702': 'Dà più produttività',
  'Attribute.desc.703': 'Dà più produttività',
  'Attribute.desc.704': 'Dà produttività più in fretta',
  'Attribute.desc.705': 'Dà produttività più in fretta',
  'Attribute.desc.802': 'Consuma meno produttività',
  'Attribute.desc.803': 'Consuma meno produttività',
  'Attribute.desc.804': 'Consuma la produttività più lentamente',
  'Attribute.desc.805': 'Consuma la produttività più lentamente',
  'Attribute.desc.10010':
    'Bonus popolazione più facili da ottenere <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10011': 'Bonus popolazione più forte',
  'Attribute.desc.10012':
    'Bonus felicità più facili da ottenere <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10013': 'Bonus felicità più forte',
  'Attribute.desc.10014':
    'Bonus produttività più facili da ottenere <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10015': 'Bonus produttività più forte',
  'Attribute.desc.10018': 'Le richieste degli abitanti rendono di più',
  'Attribute.desc.10022': 'Gli eventi rendono di più',
  'Attribute.desc.10027': 'Gli esploratori portano più cose',
  'Attribute.desc.10029': 'Le città vendono a meno',
  'Attribute.desc.10030': 'Le città pagano di più',
  'Attribute.desc.10031': 'I prezzi delle città cambiano di più',
  'Attribute.desc.10032': 'L’altare dà più ricompense',
  'Attribute.desc.10033': 'Bonus dei dintorni per la casa della celebrità',
};
