/** The collection: buildings, wonders, celebrities, civilizations. And the wonder on the map. */
export default {
  'BookPage.title.building': 'Gebäude',
  'BookPage.title.wonder': 'Wunder',
  'BookPage.title.celebrity': 'Berühmtheiten',
  'BookPage.title.faction': 'Diplomatie',
  'BookPage.label.process': 'Gefunden',

  // The progress follows.
  'CollectionBuff.name.1': 'Karten der Steinzeit',
  'CollectionBuff.name.2': 'Karten der Bronzezeit',
  'CollectionBuff.name.3': 'Karten der Eisenzeit',
  'CollectionBuff.name.4': 'Wunder',
  'CollectionBuff.name.5': 'Anführer',
  'CollectionBuff.name.6': 'Weise',
  'CollectionBuff.name.7': 'Pioniere',
  'CollectionBuff.name.8': 'Handwerker',
  'CollectionBuff.label.max': 'MAX',

  'BookWonderDetailView.btn.unlock': 'Aktivieren',
  'BookWonderDetailView.btn.share': 'Teilen',

  'BookWonderReward.preview.title': 'Wunderbelohnungen',
  'BookWonderReward.preview.desc': 'Das gibt es, wenn du das Wunder aktivierst',

  'Wonder.name.1': 'Göbekli Tepe',
  'Wonder.desc.1':
    'Ringe aus verzierten Pfeilern auf einem Hügel in Anatolien, älter als jede Stadt. Die Leute, die sie vor mehr als 11.000 Jahren aufstellten, hatten kein Metall, keine Räder und keine Töpfe. Aber sie konnten Füchse, Geier und Skorpione in Stein hauen, und sie müssen viele Freunde gehabt haben.',
  'Wonder.name.2': 'Cheops-Pyramide',
  'Wonder.desc.2':
    'Zwei Millionen Blöcke und eine Spitze. Lange war nichts höher. Ein Mann namens Merer brachte dafür Kalkstein über den Nil und führte Tagebuch. Es ist der älteste beschriebene Papyrus, den wir kennen, und es geht meistens ums Bootfahren.',
  'Wonder.name.3': 'Stonehenge',
  'Wonder.desc.3':
    'Am längsten Tag geht die Sonne genau da auf, wo sie soll. 1915 kaufte Cecil Chubb die Steine bei einer Versteigerung. Eigentlich, heißt es, wollte er Stühle. Drei Jahre später schenkte er sie dem Land.',
  'Wonder.name.4': 'Moai',
  'Wonder.desc.4':
    'Steinerne Gesichter auf der Osterinsel, die über die Dörfer wachen. Auf der Insel hieß es immer, die Figuren seien zu Fuß gekommen. 2012 probierten es achtzehn Leute mit Seilen aus, und eine vier Tonnen schwere Kopie ging tatsächlich los.',
  'Wonder.name.5': 'Palast von Knossos',
  'Wonder.desc.5':
    'So viele Zimmer, dass sich darin eine Sage verlaufen hat. An einer seiner Wände schlagen Leute Saltos über einen rennenden Stier. Wie das ging, ist unter Gelehrten bis heute umstritten. Den Stier hat niemand gefragt.',
  'Wonder.name.6': 'Parthenon',
  'Wonder.desc.6':
    'Keine einzige gerade Linie, und doch sieht er vollkommen aus. Die Säulen sind ein wenig bauchig und neigen sich nach innen. Würden sie weiterwachsen, träfen sie sich weit über den Wolken. Der Tempel selbst stand nach rund neun Jahren.',
  'Wonder.name.7': 'Terrakotta-Armee',
  'Wonder.desc.7':
    'Tausende Soldaten aus Ton, und kein Gesicht gleicht dem anderen. Bauern fanden sie 1974, als sie einen Brunnen gruben. Früher waren die Soldaten bemalt, rot, grün und sogar violett. Der Erste Kaiser wollte sein Jenseits in Farbe.',
  'Wonder.name.8': 'Kolosseum',
  'Wonder.desc.8':
    'Fünfzigtausend Plätze und ein sehr schlaues Dach. Brannte die Sonne zu stark, zogen Matrosen ein Segel über das Publikum. Jedes Tor hatte eine Nummer, damit alle ihren Platz fanden. Einige kann man noch lesen.',
  'Wonder.name.9': 'Maya-Pyramiden',
  'Wonder.desc.9':
    'Treppen, die über die Baumwipfel hinausführen. Klatsch am Fuß der großen in Chichén Itzá in die Hände, und sie antwortet mit dem Ruf eines Quetzals. Niemand weiß, ob das so gedacht war.',
  'Wonder.name.10': 'Angkor Wat',
  'Wonder.desc.10':
    'Fünf Türme, ein Wassergraben und ein Sonnenaufgang, für den man aufsteht. Fast zweitausend Frauen sind in die Wände gehauen, mit Dutzenden verschiedener Frisuren. Im 12. Jahrhundert hatten die Friseure wohl viel zu tun.',
  'Wonder.name.11': 'Taj Mahal',
  'Wonder.desc.11':
    'Weißer Marmor, der mit dem Licht die Farbe wechselt. Aus Liebe gebaut. Shah Jahan ließ es für seine Frau Mumtaz Mahal bauen, und es dauerte rund zwanzig Jahre. Die vier Türme neigen sich ein wenig nach außen. Sollte je die Erde beben, fallen sie von ihr weg.',
  'Wonder.name.12': 'Newgrange',
  'Wonder.desc.12':
    'Einmal im Jahr findet die Wintersonne den Weg hinein. Das Grab ist mehr als 5000 Jahre alt, und das Licht bleibt 17 Minuten. Zehntausende machen bei der Verlosung der Plätze mit. Wer gewinnt, hofft dann auf einen Morgen ohne Wolken.',
  'Wonder.name.13': 'Megalithtempel',
  'Wonder.desc.13':
    'Auf Malta heißt es, Riesen hätten die Steine getragen. Eine davon, erzählt man, lebte von Bohnen und Honig und arbeitete mit einem Baby auf der Schulter. Die ältesten der Tempel stehen seit mehr als 5000 Jahren.',
  'Wonder.name.14': 'Große Zikkurat von Ur',
  'Wonder.desc.14':
    'Ein Berg für ein Land, das keinen hat. König Ur-Nammu baute sie vor rund 4100 Jahren und ließ seinen Namen in die Ziegel stempeln. Fünfzehnhundert Jahre später besserte König Nabonid sie aus und unterschrieb ebenfalls.',
  'Wonder.name.15': 'Karnak',
  'Wonder.desc.15':
    'Ein Wald aus Säulen, gewachsen in zweitausend Jahren. Als der Tempel zu voll wurde, vergruben die Priester alte Statuen unter einem Hof, allein rund 17.000 aus Bronze. 1903 kamen sie wieder ans Licht. Auch Götter brauchen einen Frühjahrsputz.',
  'Wonder.name.16': 'Yinxu',
  'Wonder.desc.16':
    'Die letzte Hauptstadt der Shang, wo man Fragen auf Knochen schrieb. Viel später verkauften Apotheken sie als Drachenknochen und mahlten sie zu Medizin. 1899 fielen dem Gelehrten Wang Yirong die Zeichen auf. Da war schon einiges an Geschichte geschluckt.',
  'Wonder.name.17': 'Hängende Gärten',
  'Wonder.desc.17':
    'Alle haben sie gelobt, und niemand hat sie bisher gefunden. König Nebukadnezar soll sie für seine Frau gepflanzt haben, die die grünen Berge ihrer Heimat vermisste. Über seine Bauten ließ er sehr viel schreiben. Von den Gärten kein Wort.',
  'Wonder.name.18': 'La Venta',
  'Wonder.desc.18':
    'Große steinerne Köpfe im Grün von Mexiko. Unter einem Hof vergruben die Olmeken sechzehn kleine Figuren, die beisammenstehen wie bei einer Besprechung. Später grub jemand nach, sah, dass noch alle da waren, und schüttete das Loch wieder zu.',
  'Wonder.name.19': 'Säulen des Ashoka',
  'Wonder.desc.19':
    'Gute Worte, in Stein gehauen, damit alle sie lesen. Im 14. Jahrhundert ließ ein Sultan eine nach Delhi bringen, auf einem Wagen mit 42 Rädern. Kein Gelehrter konnte sie ihm vorlesen. 1837 schaffte es James Prinsep.',
  'Wonder.name.20': 'Chinesische Mauer',
  'Wonder.desc.20':
    'Über Berge und Wüsten, weiter, als man in einem Sommer gehen kann. In der Ming-Zeit kam Klebreis in den Mörtel, und der hält bis heute. Und nein, vom Mond aus sieht man sie nicht.',
  'Wonder.name.21': 'Troja',
  'Wonder.desc.21':
    'Neun Städte auf einem Hügel und ein berühmtes Pferd. In den 1870er-Jahren hatte Heinrich Schliemann es so eilig, zu Homers Troja zu kommen, dass er mitten hindurchgrub. Der Schatz, den er fand, war tausend Jahre zu alt.',
  'Wonder.name.22': 'Pantheon',
  'Wonder.desc.22':
    'Es regnet durchs Dach. Das war so gedacht. Hadrian baute es vor rund 1900 Jahren, mit einer Kuppel aus Beton, 43 Meter breit. Über die Tür setzte er den Namen Agrippas, dessen Tempel hier vorher stand. Sein eigener fehlt.',
  'Wonder.name.23': 'Hadrianswall',
  'Wonder.desc.23':
    'Von Küste zu Küste, mit Blick auf sehr viele Schafe. Nicht jeder Soldat war für das Wetter gemacht. In einem Kastell in der Nähe lag ein Brief auf dünnem Holz: Jemand hatte Socken, Sandalen und zwei Unterhosen geschickt.',

  'Wonder.point.name': 'Fortschritt',

  'WonderStage.title.1': 'Wunder, Abschnitt I',
  'WonderStage.title.2': 'Wunder, Abschnitt II',
  'WonderStage.title.3': 'Wunder, Abschnitt III',
  'WonderStage.title.4': 'Wunder, Abschnitt IV',
  'WonderStage.title.5': 'Wunder vollendet',

  'WonderPage.tab.donate': 'Bauen',
  'WonderPage.tab.altar': 'Altar',
  'WonderPage.title.altar': 'Altar',
  'WonderPage.rule.title': 'Regeln',
  'WonderPage.rule.desc':
    '1. Ein Wunder entsteht in vier Abschnitten.\n2. Spende Material, dann geht der Bau voran.\n3. Manche Abschnitte brauchen auch Zeit.\n4. Jeder fertige Abschnitt bringt Belohnungen.\n5. Schon mit einer Spende bist du bei der letzten Belohnung dabei.\n6. Fertige Abschnitte bringen Gaben für den Altar.',
  'WonderPage.desc.stageReward':
    'Jeder Abschnitt bringt Belohnungen. Schon mit einer Spende bist du bei der letzten dabei.',
  'WonderPage.desc.condition': 'Das braucht es für den nächsten Abschnitt',
  'WonderPage.desc.exchange': 'Tippe auf ein Material, um es zu spenden',
  'WonderPage.desc.altar': 'Bring dem Altar Material dar und lass dich überraschen',
  'WonderPage.desc.wonderComplete': 'Das Wunder steht, und so schnell fällt es nicht um.',
  'WonderPage.label.leftTime': 'Wartezeit:',
  'WonderPage.label.timeEnd': 'Das Warten hat ein Ende',
  'WonderPage.label.donateProgress': 'Fortschritt',
  'WonderPage.label.spinTimes': 'Gaben übrig',
  'WonderPage.btn.donate': 'Spenden',
  'WonderPage.btn.spin': 'Darbringen',
  'WonderPage.tip.donateComplete': 'Das Wunder ist vollendet. Mehr Spenden braucht es nicht',
  'WonderPage.tip.altarNotOpen': 'Der Altar öffnet mit Abschnitt II des Wunders',

  'WonderDonateView.title': 'Spende',
  'WonderDonateView.desc': 'Mit jeder Spende kommt das Wunder seiner Vollendung ein Stück näher.',
  'WonderDonateView.tip.limit': 'So oft kannst du Material spenden: {0} / {1}',

  'WonderStageReward.preview.title': 'Mögliche Belohnungen',
  'WonderStageReward.preview.desc':
    'Dieser Abschnitt kann diese Belohnungen bringen, dazu Gaben für den Altar: <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'WonderStageReward.claim.title': 'Abschnitt vollendet',
  'WonderStageReward.claim.desc':
    'Diese Belohnungen gehören dir, dazu Gaben für den Altar: <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',

  'WonderAltarReward.title': 'Ein Gegengeschenk',
  'WonderAltarReward.desc': 'Der Altar hat es gut mit dir gemeint.',

  'WonderRankView.title': 'Spenden',
  'WonderRankView.tip': '',
  'WonderRankView.btn.ok': 'OK',
  'WonderRankView.desc.empty': 'Noch hat niemand gespendet',
  'WonderRankView.tip.stageLock': 'Dieser Abschnitt hat noch nicht begonnen',

  'WonderRankReward.preview.title': 'Belohnungen',
  'WonderRankReward.preview.desc': 'Je mehr du spendest, desto mehr bekommst du.',

  'Celebrity.type.all': 'Alle',
  'Celebrity.type.1': 'Anführer',
  'Celebrity.type.2': 'Weise',
  'Celebrity.type.3': 'Pionier',
  'Celebrity.type.4': 'Handwerker',
  'Celebrity.quality.all': 'Alle Qualitäten',
  'Celebrity.quality.1': 'Weiß',
  'Celebrity.quality.2': 'Grün',
  'Celebrity.quality.3': 'Blau',
  'Celebrity.quality.4': 'Lila',
  'Celebrity.quality.5': 'Gold',
  'Celebrity.name.1001': 'Ashoka',
  'Celebrity.name.1002': 'Hypatia',
  'Celebrity.name.1003': 'Leif Eriksson',
  'Celebrity.desc.1001':
    'Kaiser in Indien, etwa 304 bis 232 v. Chr. Er eroberte das Land Kalinga, und was er dort sah, erschütterte ihn so sehr, dass er seine Reue in den Fels hauen ließ.\n\n' +
    'Von da an schickte er Lehrer statt Heere, pflanzte Bäume an den Straßen und grub Brunnen. Sogar seine Küche musste sich ändern: zwei Pfauen und ein Hirsch am Tag, gab er bekannt, und bald nicht einmal mehr die.',
  'Celebrity.desc.1002':
    'Gelehrte aus Alexandria, etwa 355 bis 415 n. Chr. Sie lehrte Mathematik und die Sterne, und ihre Schüler kamen übers Meer, um sie zu hören.\n\n' +
    'Einer von ihnen, Synesios, wurde Bischof und fragte sie noch immer in Briefen um Rat. Einmal bat er sie um ein Gerät, das anzeigt, wie schwer Wasser ist. Ihre eigenen Bücher sind verloren, seine Briefe haben wir noch.',
  'Celebrity.desc.1003':
    'Seefahrer aus dem Norden, etwa 970 bis 1020 n. Chr. Sein Vater, Erik der Rote, hatte eine sehr eisige Insel Grönland genannt, Grünland, damit mehr Leute Lust bekamen.\n\n' +
    'Leif segelte weiter nach Westen und betrat Nordamerika, rund fünfhundert Jahre vor Kolumbus. Er fand dort Trauben, erzählen die Sagas, und nannte es Vinland. Auf Neufundland hat man Reste nordischer Häuser gefunden.',

  'CelebrityDesc.label.specialAttribute': 'Besondere Effekte:',

  'CelebritySetBuff.desc.101': 'Drei Anführer',
  'CelebritySetBuff.desc.102': 'Drei Weise',
  'CelebritySetBuff.desc.103': 'Drei Pioniere',
  'CelebritySetBuff.desc.104': 'Drei Handwerker',
  'CelebritySetBuff.desc.105': 'Drei verschiedene Arten',
  'CelebritySetBuff.desc.106': 'Drei blaue Berühmtheiten',
  'CelebritySetBuff.desc.107': 'Drei lila Berühmtheiten',
  'CelebritySetBuff.desc.108': 'Drei goldene Berühmtheiten',
  'CelebritySetBuff.desc.109': 'Drei verschiedene Qualitäten',
  'CelebritySetBuff.desc.110': 'Drei Männer',
  'CelebritySetBuff.desc.111': 'Drei Frauen',
  'CelebritySetBuff.desc.112': 'Zwei Anführer',
  'CelebritySetBuff.desc.113': 'Zwei Weise',
  'CelebritySetBuff.desc.114': 'Zwei Pioniere',
  'CelebritySetBuff.desc.115': 'Zwei Handwerker',
  'CelebritySetBuff.desc.116': 'Zwei verschiedene Arten',
  'CelebritySetBuff.desc.117': 'Zwei blaue Berühmtheiten',
  'CelebritySetBuff.desc.118': 'Zwei lila Berühmtheiten',
  'CelebritySetBuff.desc.119': 'Zwei goldene Berühmtheiten',
  'CelebritySetBuff.desc.120': 'Zwei verschiedene Qualitäten',

  'BookCelebrityDetailView.tab.buff': 'Bonus',
  'BookCelebrityDetailView.tab.info': 'Leben',
  'BookCelebrityDetailView.btn.unlock': 'Einladen',
  'BookCelebrityDetailView.btn.upgrade': 'Stufe erhöhen',
  'BookCelebrityDetailView.btn.max': 'MAX',

  'BookCelebrityUnlockView.title': 'Einladen',
  'BookCelebrityUnlockView.btn.unlock': 'Einladen',
  'BookCelebrityUnlockView.desc': 'Diese Berühmtheit zu deinen Leuten einladen?',

  'BookCelebrityUpgradeView.title': 'Stufe erhöhen',
  'BookCelebrityUpgradeView.btn.upgrade': 'Stufe erhöhen',
  'BookCelebrityUpgradeView.tip.success': 'Stufe erhöht',

  'BookCelebrityResultView.tip': 'Deine Leute haben einen neuen Freund!',
  'BookCelebrityResultView.btn.confirm': 'Willkommen!',

  'CampaignCelebrityView.title': 'Berühmtheiten',
  'CampaignCelebrityView.detail.buff': 'Bonus',
  'CampaignCelebrityView.buff.desc': 'Stellt eure Runde gut zusammen, dann bekommt euer Team einen Bonus',
  'CampaignCelebrityView.btn.back': 'Zurück',
  'CampaignCelebrityView.btn.activate': 'Rufen',
  'CampaignCelebrityView.btn.replace': 'Wechseln',
  'CampaignCelebrityView.label.activated': 'Im Dorf',
  'CampaignCelebrityView.label.leftTime': 'Nächster Wechsel in',
  'CampaignCelebrityView.tip.activated': 'Eine Berühmtheit wohnt in deinem Dorf. Du kannst eine andere rufen',
  'CampaignCelebrityView.tip.notActivated': 'Wähl eine Berühmtheit, die in deinem Dorf wohnen soll',
  'CampaignCelebrityView.tip.empty': 'Noch keine Berühmtheiten. Lade in deiner Sammlung eine ein',
  'CampaignCelebrityView.tip.waitReplaceCD': 'Warte noch etwas, bevor du wieder jemanden rufst',
  'CampaignCelebrityView.tip.replaceSuccess': 'Eine neue Berühmtheit ist eingezogen',

  'Faction.name.101': 'Ägypten',
  'Faction.desc.101':
    'Jeden Sommer trat der Nil über die Ufer, und wenn er wieder ging, lag schwarzer Schlamm auf den Feldern. Darum nannten die Ägypter ihr Land das Schwarze Land. Es gab ihnen Brot, Bier und früher oder später Besuch vom Steuereintreiber.\n\n' +
    'Um 3100 v. Chr. wurden das Tal und das Delta ein Reich, und es hielt dreitausend Jahre, mit ein paar Pausen. Katzen hatten es gut darin. Starb eine, sagt Herodot, rasierte sich das ganze Haus die Augenbrauen ab.\n\n' +
    'Die Männer, die bei Theben die Königsgräber aushoben, hatten eine Liste, wer bei der Arbeit fehlte. Einen hatte ein Skorpion gestochen, ein anderer musste Bier brauen. Als im 12. Jahrhundert v. Chr. ihr Getreide ausblieb, legten sie das Werkzeug weg und setzten sich hinter einen Tempel. Es ist der erste Streik, von dem wir wissen.\n\n' +
    '30 v. Chr. starb Kleopatra, und Ägypten wurde römisch. Irgendwann konnte niemand mehr die alten Zeichen lesen, bis Jean-François Champollion 1822 den Schlüssel fand. Seitdem lässt sich alles wieder nachlesen, auch die Ausreden.',
  'Faction.name.102': 'Griechenland',
  'Faction.desc.102':
    'Die Griechen saßen um ihr Meer wie Frösche um einen Teich, schrieb Platon. Rund tausend Städte lagen zwischen Spanien und dem Schwarzen Meer, und jede hatte ihre eigenen Gesetze, ihre eigenen Münzen und ihre eigene Meinung.\n\n' +
    'Ihre Buchstaben liehen sie sich bei den Phöniziern und fügten die Vokale hinzu. Einer der ältesten griechischen Sätze wurde um 740 v. Chr. in Athen in eine Weinkanne geritzt. Die Kanne, steht da, ist für den, der am leichtesten tanzt.\n\n' +
    'Einmal im Jahr durften die Athener einen Mann für zehn Jahre fortschicken. Sie ritzten seinen Namen in eine Scherbe. Plutarch erzählt von einem, der nicht schreiben konnte und einen Fremden um Hilfe bat. Der Mann wollte Aristides loswerden: Er konnte nicht mehr hören, dass alle ihn den Gerechten nannten. Der Fremde schrieb den Namen hin. Es war Aristides.\n\n' +
    '146 v. Chr. eroberten die Römer Griechenland. Danach schickten sie ihre Söhne nach Athen, in die Schule.',
  'Faction.name.103': 'Mesopotamien',
  'Faction.desc.103':
    'Zwischen Euphrat und Tigris gab es wenig Stein und kaum gutes Holz, aber Lehm ohne Ende. Also machte man alles daraus: Häuser, Krüge, sogar Sicheln. Vor mehr als 5000 Jahren begann man, auch Zeichen hineinzudrücken.\n\n' +
    'Gezählt wurde dort gern in Sechzigern, und dabei ist es geblieben. Unsere Stunde hat noch immer 60 Minuten.\n\n' +
    'Um 1750 v. Chr. war ein gewisser Nanni sehr verärgert. Der Händler Ea-nasir in Ur hatte ihm schlechtes Kupfer angeboten und seinen Boten angeschnauzt. Nanni ließ alles in Ton drücken, und Ton hält. Sein Brief liegt heute in einem Museum in London, und Ea-nasir ist weltberühmt, wenn auch anders, als er es sich gewünscht hätte.\n\n' +
    '539 v. Chr. nahm Kyros von Persien Babylon ein, und nach ihm kamen andere Könige. Die Schreiber schrieben weiter. Die letzten Tontafeln, die wir kennen, stammen aus dem 1. Jahrhundert n. Chr. Darauf steht, wo die Planeten stehen werden.',
  'Faction.name.104': 'Indus-Kultur',
  'Faction.desc.104':
    'Um 2600 v. Chr. wuchsen am Indus und an den Flüssen ringsum große Städte, im heutigen Pakistan und Indien. In allen wogen die Händler mit den gleichen kleinen Steinwürfeln. Die kleinsten waren leichter als ein Gramm. Da nahm es jemand sehr genau.\n\n' +
    'Keine Mauer dort rühmt einen König oder einen Sieg. Gefunden hat man stattdessen Spielwürfel, kleine Wagen für Kinder und Pfeifen in Vogelform.\n\n' +
    'Ihre Zeichen konnte noch niemand lesen, dabei war Hilfe ganz nah. In Mesopotamien besaß vor mehr als 4000 Jahren ein Mann namens Shu-ilishu ein Siegel, das ihn Dolmetscher für die Sprache von Meluhha nennt. Das war wohl das Land am Indus. Ein Wörterbuch hat er leider nicht hinterlassen.\n\n' +
    'Ab etwa 1900 v. Chr. zogen die Menschen aus den Städten in Dörfer, vielleicht weil auf den Regen kein Verlass mehr war. Im 19. Jahrhundert holten sich Eisenbahner die alten Ziegel von Harappa für ihre Gleise. Erst in den 1920er-Jahren kam heraus, worüber die Züge da rollten.',
  'Faction.name.105': 'Maya',
  'Faction.desc.105':
    'Wie kamen die Menschen auf die Welt? Das Popol Vuh, ein altes Buch der Maya, weiß es. Die Götter versuchten es erst mit Schlamm, aber der zerfiel im Wasser. Die Menschen aus Holz hatten nichts im Herzen. Erst die aus Mais sagten danke.\n\n' +
    'Die Maya lebten in vielen kleinen Königreichen zwischen Südmexiko und Honduras. Ein Punkt war eine Eins, ein Strich eine Fünf und eine Muschel gar nichts. Damit zählten sie die Tage, von einem Tag im Jahr 3114 v. Chr. an. Im Dezember 2012 war ein großer Zyklus voll, und anderswo warteten manche auf den Weltuntergang. Im Kalender der Maya kam der nächste Tag.\n\n' +
    'Schokolade war ein Getränk und wurde von hoch oben eingegossen, damit sie schäumte. Kakaobohnen waren auch Geld. Man konnte also seine Ersparnisse trinken.\n\n' +
    'Im 9. Jahrhundert leerten sich viele Städte im Süden, nach Kriegen und trockenen Jahren. Das letzte freie Königreich fiel 1697 an die Spanier. Die Maya sind noch da. Millionen sprechen ihre Sprachen, und dem Mais geht es gut.',
  'Faction.name.106': 'China',
  'Faction.desc.106':
    'Am Gelben Fluss wuchs Hirse, am Jangtse Reis. Die Seide begann, so die Legende, mit einer Tasse Tee. Ein Kokon fiel hinein, und als Leizu, die Frau des Gelben Kaisers, ihn herausfischte, löste er sich in einen einzigen Faden auf. So ein Faden kann einen Kilometer lang sein. Der Tee war danach sicher kalt.\n\n' +
    'Vor mehr als 3000 Jahren ritzte man in China Zeichen in Knochen. Kinder, die dort heute schreiben lernen, erkennen den Berg noch immer.\n\n' +
    'Im Jahr 132 zeigte der Gelehrte Zhang Heng dem Hof in Luoyang ein Bronzegefäß mit acht Drachen. Jeder hielt eine Kugel im Maul, und unter jedem saß eine Kröte und sperrte ihres auf. Eines Tages fiel eine Kugel, obwohl niemand etwas gespürt hatte. Ein paar Tage später kam ein Bote geritten. Weit im Westen hatte die Erde gebebt.\n\n' +
    'Viele Römer glaubten derweil, Seide wachse auf Bäumen. Erst im 6. Jahrhundert, heißt es, brachten Mönche die Antwort nach Konstantinopel: Eier des Seidenspinners, versteckt in einem hohlen Stock.',
  'Faction.name.107': 'Phönizien',
  'Faction.desc.107':
    'Zwischen dem Libanongebirge und dem Meer war Platz für ein paar Felder, ein paar Häfen und sehr viele Zedern. Also baute man Schiffe. Die Leute nannten sich nach ihren Städten, Byblos, Sidon oder Tyros. Phönizier hießen sie erst bei den Griechen.\n\n' +
    'Sie schrieben mit 22 Buchstaben. Der erste hieß Alef, das Rind. Stell ein großes A auf den Kopf, und es schaut dich noch immer an, mit beiden Hörnern.\n\n' +
    'Um 600 v. Chr., erzählt Herodot, fuhren phönizische Seeleute für König Necho von Ägypten einmal ganz um Afrika. Unterwegs säten sie Korn, warteten die Ernte ab und segelten weiter, und im dritten Jahr waren sie zurück. Dort unten, sagten sie, habe die Mittagssonne im Norden gestanden. Das ging Herodot zu weit. An der Südspitze Afrikas steht sie genau da.\n\n' +
    '146 v. Chr. zerstörte Rom Karthago, die größte Stadt, die sie gegründet hatten. Ihre eigenen Bücher waren aus Papyrus, und fast alle sind verloren. So kennen wir die Leute, von denen wir die Buchstaben haben, vor allem aus den Büchern der anderen.',
  'Faction.name.108': 'Persien',
  'Faction.desc.108':
    'Um 550 v. Chr. war Persien ein kleines Königreich im Hochland des Iran. Fünfzig Jahre später herrschten seine Könige von der Ägäis bis zum Indus. Dafür braucht man gute Boten. Weder Schnee noch Regen, weder Hitze noch Nacht hielten sie auf, schrieb Herodot.\n\n' +
    'Er erzählt auch, wie die Perser wichtige Dinge entschieden: beim Wein. Am nächsten Tag dachten sie noch einmal darüber nach, nüchtern. Gefiel ihnen die Idee dann immer noch, wurde sie gemacht.\n\n' +
    'Das Wasser kam durch Tunnel auf die Felder, viele Kilometer lang und von Hand gegraben. Manche tun noch heute ihren Dienst. So wuchsen Gärten hinter hohen Mauern, und aus dem alten Wort für einen solchen Garten wurde unser Paradies.\n\n' +
    '330 v. Chr. fiel das Reich an Alexander den Großen. Parther und Sassaniden bauten neue, und das letzte endete 651. Die Gärten haben sie alle überlebt. Sogar der vor dem Taj Mahal folgt dem persischen Plan.',
  'Faction.name.109': 'Anden',
  'Faction.desc.109':
    'In den Anden wohnt man auf einer Treppe. Ganz unten liegt das Meer mit den Fischen. Weiter oben wächst der Mais, dann kommen die Kartoffeln, und ganz oben stehen die Lamas und schauen auf alle herab.\n\n' +
    'Dort oben sind die Nächte frostig und die Tage sonnig, und jemand hat etwas daraus gemacht. Man lässt Kartoffeln über Nacht draußen, tritt mit bloßen Füßen das Wasser heraus und überlässt den Rest der Sonne. Sie halten sich jahrelang, und es gibt sie noch heute.\n\n' +
    'Im 15. Jahrhundert begannen die Inka, ein Reich zu bauen. Am Ende war es rund 4000 Kilometer lang. Sie hatten keine Karren, kein Eisen und keine Münzen, aber sie hatten Knoten. Schnüre, die Quipus, führten Buch. Die Zahlen können wir lesen. Der Rest sind vielleicht Geschichten, oder noch mehr Kartoffeln.\n\n' +
    '1532 nahmen die Spanier den Inka Atahualpa gefangen, und das Reich fiel. Doch südlich von Cusco flechten vier Dörfer noch immer eine Brücke aus Gras über den Apurímac, jedes Jahr eine neue. Die alte schwimmt den Fluss hinunter, und dann wird getanzt.',

  'Faction.favor.0': 'Kontakt',
  'Faction.favor.1': 'Gespräch',
  'Faction.favor.2': 'Zusammenarbeit',
  'Faction.favor.3': 'Partnerschaft',
  'Faction.favor.4': 'Bündnis',

  'BookFactionView.label.max': 'Voll',
  'BookFactionView.btn.detail': 'Erkunden',

  'BookFactionDetailView.title': 'Zivilisation',
  'BookFactionDetailView.tab.favor': 'Diplomatie',
  'BookFactionDetailView.tab.shop': 'Laden',
  'BookFactionDetailView.tab.info': 'Geschichte',
  'BookFactionDetailView.tab.collect': 'Städte',
  'BookFactionDetailView.desc.favor': 'Mit diesen Geschenken werden die Beziehungen zu dieser Zivilisation besser.',
  'BookFactionDetailView.btn.submit': 'Beschenken',
  'BookFactionDetailView.label.empty': 'Ausverkauft',
  'BookFactionDetailView.tip.collectAttribute': 'Entdecke alle Städte, um das zu verdienen:',
  'BookFactionDetailView.tip.collect': 'Noch nicht gefunden. Schick von der Poststation Kundschafter los',

  'FactionShopItem.label.purchaseTimes': 'Noch zu kaufen:',
  'FactionShopItem.btn.buy': 'Kaufen',
  'FactionShopItem.tip.purchaseSuccess': 'Gekauft',
};
