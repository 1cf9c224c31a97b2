/** What the guide says to new players, and their quests. The step numbers are those of the table Tutorial. */
export default {
  // Clearing land and building
  'Tutorial.desc.1':
    'Tocca questo <color=#bbf778><outline color=#2c514f width=2>bosco</outline></color>. Dietro gli alberi c’è posto per noi.',
  'Tutorial.desc.2':
    'Questa terra è libera. <color=#bbf778><outline color=#2c514f width=2>Toccala</outline></color> e potremo costruire qui!',
  'Tutorial.desc.3':
    'Tocca questo <color=#bbf778><outline color=#2c514f width=2>edificio</outline></color>. Può fare ancora meglio.',
  'Tutorial.desc.4':
    'Questa terra è ancora selvaggia. <color=#bbf778><outline color=#2c514f width=2>Toccala</outline></color> e la tua gente la bonificherà.',
  'Tutorial.desc.5':
    'C’è posto per un altro edificio! <color=#bbf778><outline color=#2c514f width=2>Tocca qui</outline></color>.',
  'Tutorial.desc.6':
    'Ci serve altra terra. Questo terreno ha l’aria simpatica. <color=#bbf778><outline color=#2c514f width=2>Toccalo</outline></color>!',
  'Tutorial.desc.7':
    'Un bel terreno. <color=#bbf778><outline color=#2c514f width=2>Toccalo</outline></color> per costruire.',
  'Tutorial.desc.8':
    'Vediamo cosa c’è laggiù. <color=#bbf778><outline color=#2c514f width=2>Tocca questa terra</outline></color>!',
  'Tutorial.desc.9':
    'Un terreno vuoto mette un po’ di tristezza. <color=#bbf778><outline color=#2c514f width=2>Toccalo</outline></color> per costruire.',
  'Tutorial.desc.10':
    'La nostra gente vorrebbe allargarsi. <color=#bbf778><outline color=#2c514f width=2>Tocca questa terra</outline></color>!',
  'Tutorial.desc.11':
    'Qui c’è posto per qualcosa di nuovo. <color=#bbf778><outline color=#2c514f width=2>Tocca qui</outline></color>!',
  'Tutorial.desc.12':
    'Più terra, più vita. <color=#bbf778><outline color=#2c514f width=2>Tocca questo terreno</outline></color> per bonificarlo.',
  'Tutorial.desc.13':
    'Questo terreno aspetta te. <color=#bbf778><outline color=#2c514f width=2>Toccalo</outline></color> per costruire!',
  'Tutorial.desc.14':
    'Tocca <color=#bbf778><outline color=#2c514f width=2>[Bonifica]</outline></color> e la tua gente si mette al lavoro.',
  'Tutorial.desc.15':
    "Bonificare costa <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 />sviluppo. Tocca <color=#bbf778><outline color=#2c514f width=2>[Bonifica]</outline></color>!",
  'Tutorial.desc.15F':
    'Segna questa terra con <color=#bbf778><outline color=#2c514f width=2>[Bonifica]</outline></color>. La tua gente se ne occuperà mentre ti concentri.',
  'Tutorial.desc.16':
    'Questa è una <color=#bbf778><outline color=#2c514f width=2>carta edificio</outline></color>. Sceglila!',
  'Tutorial.desc.17':
    'Che cosa costruiamo? <color=#bbf778><outline color=#2c514f width=2>Scegli una carta</outline></color>!',
  'Tutorial.desc.18':
    'Lì sta proprio bene! Tocca <color=#bbf778><outline color=#2c514f width=2>[Costruisci]</outline></color>.',
  // Card packs
  'Tutorial.desc.19':
    'Nuove carte, nuovi edifici. Apri i tuoi <color=#bbf778><outline color=#2c514f width=2>pacchetti di carte</outline></color>!',
  'Tutorial.desc.20':
    'Tocca <color=#bbf778><outline color=#2c514f width=2>[Pesca]</outline></color> e guarda cosa ti capita!',
  'Tutorial.desc.21': 'Pescata! Adesso la carta è nel tuo magazzino.',
  'Tutorial.desc.22': 'Torniamo indietro a <color=#bbf778><outline color=#2c514f width=2>costruire</outline></color>.',
  // Development
  'Tutorial.desc.23':
    'Quando questa barra è piena, l’edificio porta <color=#bbf778><outline color=#2c514f width=2>sviluppo</outline></color>.',
  'Tutorial.desc.24':
    "Ecco il tuo <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>sviluppo</outline></color>. Paga la terra e i livelli più alti.",
  'Tutorial.desc.24F':
    "Ecco il tuo <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>sviluppo</outline></color>. La tua gente lo guadagna mentre ti concentri.",
  'Tutorial.desc.25':
    'Apri i <color=#bbf778><outline color=#2c514f width=2>dettagli</outline></color> di questo edificio.',
  'Tutorial.desc.26':
    'Tocca <color=#bbf778><outline color=#2c514f width=2>[Migliora]</outline></color>. A ogni livello rende di più!',
  'Tutorial.desc.27':
    'Ben fatto! <color=#bbf778><outline color=#2c514f width=2>Chiudi qui</outline></color> per tornare alla tua terra.',
  // Goals and moving on
  'Tutorial.desc.28':
    'Hai raggiunto un <color=#bbf778><outline color=#2c514f width=2>obiettivo</outline></color>! Tocca qui per vederlo.',
  'Tutorial.desc.29':
    'Questi sono gli obiettivi di questa terra. Ognuno porta <color=#bbf778><outline color=#2c514f width=2>ricompense</outline></color>.',
  'Tutorial.desc.30':
    'Qui hai fatto tutto. Tocca qui per <color=#bbf778><outline color=#2c514f width=2>rimetterti in cammino</outline></color>.',
  'Tutorial.desc.31':
    'Tocca <color=#bbf778><outline color=#2c514f width=2>[Trasferisciti]</outline></color>. Una nuova terra ti aspetta!',
  'Tutorial.desc.32':
    'Le tue <color=#bbf778><outline color=#2c514f width=2>carte</outline></color> viaggiano con te. La terra resta qui.',
  'Tutorial.desc.33':
    'Tocca qui per <color=#bbf778><outline color=#2c514f width=2>cominciare</outline></color> su una nuova terra.',
  'Tutorial.desc.34':
    'Al villaggio succede qualcosa! Guarda gli <color=#bbf778><outline color=#2c514f width=2>eventi</outline></color>.',
  'Tutorial.desc.35':
    'Di fretta? Un <color=#bbf778><outline color=#2c514f width=2>salto nel tempo</outline></color> ti toglie l’attesa e ti lascia i guadagni.',
  'Tutorial.desc.36':
    'Tocca il tuo <color=#bbf778><outline color=#2c514f width=2>municipio</outline></color>. Tutto passa da lì.',
  'Tutorial.desc.37':
    'Gli abitanti hanno dei desideri. Guarda le loro <color=#bbf778><outline color=#2c514f width=2>richieste</outline></color>!',
  'Tutorial.desc.38': 'Facciamo un salto al <color=#bbf778><outline color=#2c514f width=2>municipio</outline></color>.',
  'Tutorial.desc.39':
    'Quando tutti i posti sono occupati, il villaggio ottiene un <color=#bbf778><outline color=#2c514f width=2>bonus</outline></color>.',
  'Tutorial.desc.40':
    '<color=#bbf778><outline color=#2c514f width=2>Tocca questo terreno</outline></color>. Troveremo l’edificio che fa per lui.',
  'Tutorial.desc.41':
    'Tocca qui per vedere solo edifici di <color=#bbf778><outline color=#2c514f width=2>un tipo</outline></color>.',
  'Tutorial.desc.42':
    'Scegli <color=#bbf778><outline color=#2c514f width=2>[Abitazioni]</outline></color>. Alla tua gente serve un tetto.',
  'Tutorial.desc.43': 'Scegli questa <color=#bbf778><outline color=#2c514f width=2>carta</outline></color>!',
  'Tutorial.desc.44': 'Tocca <color=#bbf778><outline color=#2c514f width=2>[Costruisci]</outline></color>!',
  'Tutorial.desc.45':
    'C’è un regalo tra i tuoi <color=#bbf778><outline color=#2c514f width=2>pacchetti di carte</outline></color>!',
  'Tutorial.desc.46': 'Scegli il <color=#bbf778><outline color=#2c514f width=2>pacchetto iniziale</outline></color>.',
  'Tutorial.desc.47': 'È gratis. Tocca <color=#bbf778><outline color=#2c514f width=2>[Pesca]</outline></color>!',
  'Tutorial.desc.48':
    'Ora puoi pescare <color=#bbf778><outline color=#2c514f width=2>dieci carte</outline></color> in una volta. Apri i tuoi pacchetti!',
  'Tutorial.desc.49':
    'Dieci carte in una volta! Tocca <color=#bbf778><outline color=#2c514f width=2>[Pesca x10]</outline></color>.',
  'Tutorial.desc.50':
    'Te lo sei meritato. Tocca <color=#bbf778><outline color=#2c514f width=2>[Ritira]</outline></color>!',
  'Tutorial.desc.51':
    'Un livello più alto dà alla tua gente <color=#bbf778><outline color=#2c514f width=2>più spazio</outline></color>.',
  // Waiting
  'Tutorial.desc.52':
    'La tua gente sta bonificando la terra. <color=#bbf778><outline color=#2c514f width=2>Un attimo</outline></color>!',
  'Tutorial.desc.53':
    '<color=#bbf778><outline color=#2c514f width=2>Chiudi qui</outline></color> per tornare alla tua terra.',
  'Tutorial.desc.54':
    'Il tuo edificio ha prodotto qualcosa. Tocca per <color=#bbf778><outline color=#2c514f width=2>raccogliere</outline></color>!',
  'Tutorial.desc.55':
    'Qui c’è qualcosa da <color=#bbf778><outline color=#2c514f width=2>raccogliere</outline></color>!',
  'Tutorial.desc.56':
    'La tua gente sta costruendo. <color=#bbf778><outline color=#2c514f width=2>Un attimo</outline></color>!',
  'Tutorial.desc.57':
    'La tua prima casa è al lavoro. <color=#bbf778><outline color=#2c514f width=2>Un attimo</outline></color>!',
  'Tutorial.desc.58':
    'Questo edificio è al lavoro. <color=#bbf778><outline color=#2c514f width=2>Un attimo</outline></color>!',
  'Tutorial.desc.59':
    "Ci mancano {0} di <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>sviluppo</outline></color>. Lo portano i nostri edifici!",
  'Tutorial.desc.60':
    'Raggiungi <color=#bbf778><outline color=#2c514f width=2>tutti gli obiettivi</outline></color> e si aprirà una nuova terra.',
  'Tutorial.desc.61':
    'Scegli <color=#bbf778><outline color=#2c514f width=2>[Raccolta]</outline></color>. Questi edifici portano materie prime.',
  'Tutorial.desc.62':
    'Ecco un <color=#bbf778><outline color=#2c514f width=2>terreno libero</outline></color>. Toccalo!',
  'Tutorial.desc.63':
    'Tocca <color=#bbf778><outline color=#2c514f width=2>[Rimuovi]</outline></color> per fare posto a qualcosa di meglio.',
  'Tutorial.desc.64':
    'La carta torna nel tuo magazzino. Tocca <color=#bbf778><outline color=#2c514f width=2>[Conferma]</outline></color>!',
  'Tutorial.desc.66':
    'Questo edificio è quello che rende meno. <color=#bbf778><outline color=#2c514f width=2>Toccalo</outline></color>!',
  'Tutorial.desc.67':
    'La tua gente ha imparato tanto. Guarda la tua <color=#bbf778><outline color=#2c514f width=2>cultura</outline></color>!',
  'Tutorial.desc.68':
    'Un <color=#bbf778><outline color=#2c514f width=2>traguardo</outline></color> raggiunto! Toccalo per le ricompense.',
  // Drawn card, trade
  'Tutorial.desc.70':
    'Il <color=#bbf778><outline color=#2c514f width=2>colore</outline></color> di una carta dice quanto vale.',
  'Tutorial.desc.71':
    'Là fuori ci sono altre città. Tocca qui per <color=#bbf778><outline color=#2c514f width=2>commerciare</outline></color>!',
  'Tutorial.desc.72':
    'Questo <color=#bbf778><outline color=#2c514f width=2>esploratore</outline></color> è pronto a partire. Tocca per mandarlo!',
  'Tutorial.desc.73':
    'Scegli una direzione e tocca <color=#bbf778><outline color=#2c514f width=2>[Esplora]</outline></color>.',
  'Tutorial.desc.74':
    'Il tuo esploratore è in viaggio. <color=#bbf778><outline color=#2c514f width=2>Un attimo</outline></color>!',
  'Tutorial.desc.75':
    'Il tuo esploratore è tornato! Tocca per sentire le <color=#bbf778><outline color=#2c514f width=2>notizie</outline></color>.',
  'Tutorial.desc.76':
    'Scegli <color=#bbf778><outline color=#2c514f width=2>[Produzione]</outline></color>. Le botteghe trasformano i materiali in prodotti.',
  // Story
  'Tutorial.desc.1001': 'Ciao! Abbiamo camminato per tanti giorni, e i nostri piedi ne hanno abbastanza.',
  'Tutorial.desc.1002': 'Qui ci sono acqua chiara, buona terra e un vento gentile.',
  'Tutorial.desc.1003': 'Ci fermiamo? Allora costruiamo la nostra prima casa!',
  'Tutorial.desc.1004':
    'Che bella casa! Ora ci serve altra terra. Gli alberi qui accanto non avranno niente in contrario.',
  'Tutorial.desc.1004F': 'Che bel posto per una casa! Ora segniamo altra terra. La bonificheremo mentre ti concentri.',
  'Tutorial.desc.1005': 'Guarda, si sono uniti a noi dei taglialegna! Vorrebbero costruire sul nuovo terreno.',
  'Tutorial.desc.1006': 'Un edificio ben curato rende di più. Miglioriamolo!',
  'Tutorial.desc.1006F': 'Un edificio ben curato rende di più, anche mentre ti concentri. Miglioriamolo!',
  'Tutorial.desc.1007': 'Ogni terra ha i suoi obiettivi. Quando li avremo raggiunti tutti, ci aspetta una nuova terra.',
  'Tutorial.desc.1007F': 'Ogni terra ha i suoi obiettivi. Ogni volta che ti concentri, ci avviciniamo un po’.',
  'Tutorial.desc.1008': 'Alla porta ci sono nuovi coloni, e non hanno ancora un tetto. Aiutiamoli!',
  'Tutorial.desc.1009': 'Un viaggiatore ci ha lasciato un pacchetto di carte. Ogni carta è un edificio da imparare.',
  'Tutorial.desc.1010':
    'Carte, livelli e gemme vengono con noi in ogni nuova terra. Lo sviluppo no, ma quello che avanza diventa livelli.',
  'Tutorial.desc.1011': 'La gente racconta storie su di noi. Questa è la cultura, e apre nuove strade.',
  'Tutorial.desc.1012': 'Gli abitanti sanno meglio di tutti che cosa manca qui. Ascoltali ogni tanto.',
  'Tutorial.desc.1013': 'Costruiamo più in fretta che possiamo. Non ci vorrà molto!',
  'Tutorial.desc.1014': 'Oltre le colline ci sono grandi città. Un esploratore potrebbe trovarle.',
  'Tutorial.desc.1020': 'Un po’ di aiuto ci farebbe comodo. È facile: posa il telefono per un po’.',
  'Tutorial.desc.1021': 'Visto? Hai posato il telefono, e la terra è bonificata. Ora possiamo costruirci.',
  'Tutorial.desc.1023': 'Più a lungo ti concentri, più strada facciamo.',
  'Tutorial.desc.1024': 'Torni, e qualcosa è cresciuto. Sarà così ogni giorno.',
  'Tutorial.desc.1025': 'Fai con calma. Qui nessuno ha fretta.',
  'Tutorial.desc.1026': 'Ormai ogni terreno di questa valle ha un nome. Chissà cosa c’è dietro le colline.',
  'Tutorial.desc.1027': 'In modalità rigorosa le ricompense sono ancora migliori.',
  'Tutorial.desc.room': 'Per le nuove carte serve più spazio.',
  // Focus sessions
  'Tutorial.desc.3001':
    'Tocca qui per <color=#bbf778><outline color=#2c514f width=2>concentrarti</outline></color>. Intanto al villaggio il tempo passa.',
  'Tutorial.desc.3002':
    'La tua <color=#bbf778><outline color=#2c514f width=2>prima sessione</outline></color> è cortissima: solo pochi secondi.',
  'Tutorial.desc.3003':
    'Tocca <color=#bbf778><outline color=#2c514f width=2>[Inizia]</outline></color> e posa il telefono.',
  'Tutorial.desc.3004':
    'La tua gente lavora mentre <color=#bbf778><outline color=#2c514f width=2>scorre il tempo</outline></color>. Fai un bel respiro.',
  'Tutorial.desc.3005':
    'Ce l’hai fatta! Tocca qui per le tue <color=#bbf778><outline color=#2c514f width=2>ricompense</outline></color>.',
  'Tutorial.desc.3006':
    'Torniamo al <color=#bbf778><outline color=#2c514f width=2>villaggio</outline></color> a vedere cos’è successo.',
  'Tutorial.desc.3007':
    'Concentrandoti hai guadagnato qualche giorno. Tocca qui per <color=#bbf778><outline color=#2c514f width=2>lasciarli passare</outline></color>.',
  'Tutorial.desc.3008':
    'Tocca <color=#bbf778><outline color=#2c514f width=2>[Vai]</outline></color> e guarda crescere il tuo villaggio!',
  'Tutorial.desc.3009':
    'Il <color=#bbf778><outline color=#2c514f width=2>calendario</outline></color> mostra quanti giorni sono passati qui.',
  'Tutorial.desc.3010':
    'La <color=#bbf778><outline color=#2c514f width=2>modalità rigorosa</outline></color> ti aiuta a lasciare in pace il telefono.',
  'Tutorial.desc.3011':
    'Attivala per avere <color=#bbf778><outline color=#2c514f width=2>più ricompense</outline></color>.',
  'Tutorial.desc.3012': 'Tocca <color=#bbf778><outline color=#2c514f width=2>[OK]</outline></color> per continuare.',
  'Tutorial.desc.3013':
    'È ora di un’altra <color=#bbf778><outline color=#2c514f width=2>sessione</outline></color>. Tocca qui!',
  'Tutorial.desc.3014': 'Si comincia? Tocca <color=#bbf778><outline color=#2c514f width=2>[Inizia]</outline></color>!',
  'Tutorial.desc.3015':
    'Posa il telefono. La tua gente <color=#bbf778><outline color=#2c514f width=2>pensa</outline></color> al resto.',
  'Tutorial.desc.3016':
    'Ben fatto! Le tue <color=#bbf778><outline color=#2c514f width=2>ricompense</outline></color> ti aspettano.',
  'Tutorial.desc.3017':
    'C’è ancora da fare al villaggio? <color=#bbf778><outline color=#2c514f width=2>Concentrati</outline></color> per mandarlo avanti.',
  'Tutorial.desc.3018':
    'Ci sono giorni da far <color=#bbf778><outline color=#2c514f width=2>passare</outline></color>. Tocca qui!',
  'Tutorial.desc.3019':
    'Guarda cos’è successo al <color=#bbf778><outline color=#2c514f width=2>villaggio</outline></color>. Oppure resta: ancora una sessione breve, poi scegli tu il tempo.',
  'Tutorial.desc.3020':
    'D’ora in poi scegli tu quanto dura. Poi tocca <color=#bbf778><outline color=#2c514f width=2>[Inizia]</outline></color>!',

  // The progress follows in brackets.
  'TutorialQuest.desc.101': 'Costruisci la tua prima casa',
  'TutorialQuest.desc.101F': 'Comincia la tua prima casa',
  'TutorialQuest.desc.102': 'Bonifica un nuovo terreno',
  'TutorialQuest.desc.102F': 'Segna un terreno da bonificare',
  'TutorialQuest.desc.103': 'Bonifica un altro terreno',
  'TutorialQuest.desc.104': 'Costruisci sulla tua nuova terra',
  'TutorialQuest.desc.104F': 'Comincia un altro edificio',
  'TutorialQuest.desc.105': 'Bonifica un altro terreno',
  'TutorialQuest.desc.106': 'Costruisci qualcosa di nuovo',
  'TutorialQuest.desc.107': 'Costruisci la carta che hai pescato',
  'TutorialQuest.desc.107F': 'Comincia a costruire la carta pescata',
  'TutorialQuest.desc.108': 'Migliora un edificio',
  'TutorialQuest.desc.109': 'Bonifica altra terra',
  'TutorialQuest.desc.110': 'Migliora un edificio',
  'TutorialQuest.desc.111': 'Pesca una carta edificio',
  'TutorialQuest.desc.112': 'Costruisci una casa',
  'TutorialQuest.desc.113': 'Costruisci un edificio di raccolta',
  'TutorialQuest.desc.114': 'Costruisci una bottega',
  'TutorialQuest.desc.115': 'Costruisci un edificio di commercio',
  'TutorialQuest.desc.116': 'Costruisci qualcosa di pubblico',
  'TutorialQuest.desc.117': 'Pesca carte edificio',
  'TutorialQuest.desc.118': 'Bonifica altra terra',
  'TutorialQuest.desc.119': 'Migliora i tuoi edifici',
  'TutorialQuest.desc.120': 'Raggiungi un obiettivo di questa terra',
  'TutorialQuest.desc.121': 'Migliora i tuoi edifici',
  'TutorialQuest.desc.121F': 'Migliora i tuoi edifici',
  'TutorialQuest.desc.122': 'Bonifica un altro terreno',
  'TutorialQuest.desc.123': 'Costruisci una casa per la tua gente',
  'TutorialQuest.desc.124': 'Pesca carte edificio',
  'TutorialQuest.desc.125': 'Migliora i tuoi edifici',
  'TutorialQuest.desc.126': 'Porta un edificio a un livello più alto',
  'TutorialQuest.desc.127': 'Bonifica altra terra',
  'TutorialQuest.desc.128': 'Fai un salto nel tempo',
  'TutorialQuest.desc.129': 'Consegna qualcosa a un abitante',
  'TutorialQuest.desc.130': 'Approfitta di un evento',
  'TutorialQuest.desc.131': 'Trasferisciti in una nuova terra',
  'TutorialQuest.desc.132': 'Costruisci qualcosa di nuovo',
  'TutorialQuest.desc.133': 'Migliora il municipio',
  'TutorialQuest.desc.134': 'Bonifica altra terra',
  'TutorialQuest.desc.135': 'Pesca carte edificio',
  'TutorialQuest.desc.136': 'Apri il pacchetto casa',
  'TutorialQuest.desc.137': 'Costruisci qualcosa di nuovo',
  'TutorialQuest.desc.138': 'Apri il nuovo pacchetto di carte',
  'TutorialQuest.desc.139': 'Raggiungi tutti gli obiettivi',
  'TutorialQuest.desc.139F': 'Trasferisciti in una nuova terra',
  'TutorialQuest.desc.140': 'Costruisci sulla tua terra',
  'TutorialQuest.desc.141': 'Raccogli quello che ha prodotto la casa',
  'TutorialQuest.desc.142': 'Raccogli quello che hanno prodotto gli edifici',
  'TutorialQuest.desc.143': 'Apri il pacchetto iniziale',
  'TutorialQuest.desc.143F': 'Ritira le ricompense di un traguardo',
  'TutorialQuest.desc.144': 'Bonifica altra terra',
  'TutorialQuest.desc.145': 'Ritira la ricompensa di un obiettivo',
  'TutorialQuest.desc.146': 'Ritira le ricompense di un traguardo',
  'TutorialQuest.desc.147': 'Trasferisciti nella prossima terra',
  'TutorialQuest.desc.147F': 'Trasferisciti nella prossima terra',
  'TutorialQuest.desc.148': 'Pesca dieci carte in una volta',
  'TutorialQuest.desc.150': 'Bonifica altra terra',
  'TutorialQuest.desc.151': 'Costruisci qualcosa di nuovo',
  'TutorialQuest.desc.152': 'Popola tutta la valle',
  'TutorialQuest.desc.153': 'Bonifica altra terra',
  'TutorialQuest.desc.154': 'Apri il nuovo pacchetto di carte',
  'TutorialQuest.desc.155': 'Porta un edificio a un livello più alto',
  'TutorialQuest.desc.156': 'Apri il nuovo pacchetto di carte',
  'TutorialQuest.desc.157': 'Costruisci la tua nuova carta',
  'TutorialQuest.desc.158': 'Pesca un’altra carta',
  'TutorialQuest.desc.159': 'Porta un edificio a un livello più alto',
  'TutorialQuest.desc.160': 'Migliora i tuoi edifici',
  'TutorialQuest.desc.161': 'Migliora i tuoi edifici',
  'TutorialQuest.desc.162': 'Migliora i tuoi edifici',
  'TutorialQuest.desc.163': 'Bonifica un altro terreno',
  'TutorialQuest.desc.164': 'Bonifica un altro terreno',
  'TutorialQuest.desc.165': 'Apri il nuovo pacchetto di carte',
  'TutorialQuest.desc.166': 'Costruisci la tua nuova carta',
  'TutorialQuest.desc.167': 'Ritira la ricompensa di un obiettivo',
  'TutorialQuest.desc.168': 'Bonifica altra terra',
  'TutorialQuest.desc.169': 'Porta un edificio a un livello più alto',
  'TutorialQuest.desc.170': 'Fai un salto nel tempo',
  'TutorialQuest.desc.171': 'Pesca dieci carte in una volta',
  'TutorialQuest.desc.172': 'Aiuta un abitante',
  'TutorialQuest.desc.173': 'Aiuta i tuoi abitanti',
  'TutorialQuest.desc.174': 'Bonifica altra terra',
  'TutorialQuest.desc.175': 'Approfitta degli eventi',
  'TutorialQuest.desc.176': 'Rimuovi un edificio dalla mappa',
  'TutorialQuest.desc.177': 'Costruisci lì qualcosa di meglio',
  'TutorialQuest.desc.178': 'Aiuta i tuoi abitanti',
  'TutorialQuest.desc.179': 'Bonifica altra terra',
  'TutorialQuest.desc.180': 'Approfitta degli eventi',
  'TutorialQuest.desc.181': 'Ritira la ricompensa di un obiettivo',
  'TutorialQuest.desc.182': 'Approfitta di un evento',
  'TutorialQuest.desc.183': 'Manda un esploratore e ascolta le notizie',
  'TutorialQuest.desc.184': 'Migliora i tuoi edifici',
  'TutorialQuest.desc.185': 'Costruisci qualcosa di nuovo',
  'TutorialQuest.desc.186': 'Migliora i tuoi edifici',
  'TutorialQuest.desc.187': 'Bonifica altra terra',
  'TutorialQuest.desc.188': 'Migliora i tuoi edifici',
  'TutorialQuest.desc.189': 'Aiuta i tuoi abitanti',
  'TutorialQuest.desc.190': 'Costruisci una bottega',
  'TutorialQuest.desc.191': 'Migliora i tuoi edifici',
  'TutorialQuest.desc.192': 'Manda di nuovo un esploratore',
  'TutorialQuest.desc.201': 'Completa la tua prima sessione',
  'TutorialQuest.desc.202': 'Completa una sessione',
  'TutorialQuest.desc.203': 'Concentrati mentre la tua gente bonifica',
  'TutorialQuest.desc.204': 'Completa una sessione',
  'TutorialQuest.desc.205': 'Concentrati mentre la tua gente costruisce',
  'TutorialQuest.desc.206': 'Completa sessioni',
  'TutorialQuest.desc.207': 'Concentrati ancora una volta',
  'TutorialQuest.desc.208': 'Completa sessioni',
  'TutorialQuest.desc.209': 'Completa sessioni',
};
