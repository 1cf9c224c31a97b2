/** The cities of Egypt: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10101': 'Memphis',
  'Settlement.desc.10101':
    'Memphis lag dort, wo sich das Niltal zum weiten Delta öffnet. Gegründet wurde es um 3100 v. Chr., als Ober- und Unterägypten ein Land wurden.\n\nJahrhundertelang regierten die Könige von hier aus, und die Handwerker beteten zu Ptah, dem Gott, der die Welt erschuf, indem er sie sich ausdachte.',
  'Settlement.name.10102': 'Theben',
  'Settlement.desc.10102':
    'Theben, das heutige Luxor, war die große Stadt des Neuen Reiches. Am Ostufer erhoben sich die Tempel von Karnak und Luxor, verbunden durch eine lange Allee aus Sphingen.\n\nAm Westufer, im Tal der Könige, hofften die Herrscher auf ungestörten Schlaf. Tutanchamun hätte es beinahe geschafft.',
  'Settlement.name.10103': 'Gizeh',
  'Settlement.desc.10103':
    'Auf dem Plateau von Gizeh stehen drei große Pyramiden, gebaut vor rund 4500 Jahren für die Könige Cheops, Chephren und Mykerinos. Der Sphinx leistet ihnen Gesellschaft.\n\nDie Arbeiter wohnten gleich nebenan, in einer Stadt mit Bäckereien und Brauereien. Ihre Gräber zeigen, dass man ihre Arbeit in Ehren hielt.',
  'Settlement.name.10104': 'Sakkara',
  'Settlement.desc.10104':
    'Sakkara war der Friedhof von Memphis. Um 2650 v. Chr. baute Imhotep hier für König Djoser eine Pyramide in sechs Stufen. Sie ist der älteste große Bau der Welt aus behauenem Stein.\n\nSpäter begrub man hier auch heilige Tiere: Ibisse, Katzen und die mächtigen Apis-Stiere.',
  'Settlement.name.10105': 'Abydos',
  'Settlement.desc.10105':
    'Ägyptens erste Könige wurden in der Wüste bei Abydos begraben. Später glaubte man, dass auch Osiris selbst, der Herr der anderen Welt, hier sein Grab habe.\n\nAus dem ganzen Land kamen Pilger zu seinem Fest, und König Sethos I. hinterließ einen Tempel mit Reliefs, die zu den schönsten Ägyptens gehören.',
  'Settlement.name.10106': 'Amarna',
  'Settlement.desc.10106':
    'König Echnaton wollte nur noch die Sonne verehren, und dafür wollte er eine neue Stadt. Um 1346 v. Chr. wuchs Amarna in wenigen Jahren aus der leeren Wüste.\n\nBald nach seinem Tod zogen alle wieder fort. Die berühmte Büste der Königin Nofretete fand man in der Werkstatt des Bildhauers Thutmosis.',
  'Settlement.name.10107': 'Heliopolis',
  'Settlement.desc.10107':
    'Die Griechen nannten sie die Stadt der Sonne. In Heliopolis beobachteten die Priester des Re den Himmel und erzählten, wie die Welt am ersten Morgen aus dem Wasser stieg.\n\nDie meisten Steine wurden fortgetragen, um Kairo zu bauen. Ein Obelisk von König Sesostris I. steht noch immer da, wo er vor 3900 Jahren aufgerichtet wurde.',
  'Settlement.name.10108': 'Hierakonpolis',
  'Settlement.desc.10108':
    'Lange vor den Pyramiden war Hierakonpolis eine der größten Siedlungen am Nil. Hier braute man Bier in riesigen Bottichen und hielt wilde Tiere, sogar Elefanten.\n\nIm Tempel lag die Narmer-Palette, ein verzierter Stein, der einen der ersten Könige des vereinten Ägypten zeigt.',
  'Settlement.name.10109': 'Elephantine',
  'Settlement.desc.10109':
    'Die Insel Elephantine liegt bei Assuan im Nil, wo einst Stromschnellen die Südgrenze Ägyptens bildeten. Boote aus Nubien brachten Gold, Ebenholz und Elfenbein.\n\nStufen mit Marken führten zum Fluss hinab. Hier lasen die Priester ab, wie hoch die Flut wurde und damit auch, wie gut die Ernte.',
  'Settlement.name.10110': 'Auaris',
  'Settlement.desc.10110':
    'Auaris lag im östlichen Delta, eine Hafenstadt voller Menschen aus vielen Ländern. Im 17. Jahrhundert v. Chr. wurde es die Hauptstadt der Hyksos, deren Wurzeln in Vorderasien lagen.\n\nDurch sie wurden Pferde und Streitwagen in Ägypten üblich. Auch Wandbilder im Stil von Kreta hat man hier gefunden.',
  'Settlement.name.10111': 'Alexandria',
  'Settlement.desc.10111':
    'Alexander der Große gründete diese Stadt am Meer im Jahr 331 v. Chr. Ihr Leuchtturm auf der Insel Pharos war eines der sieben Weltwunder.\n\nIn ihrer Bibliothek trafen sich Gelehrte von überall. Einer von ihnen, Eratosthenes, berechnete die Größe der Erde mit einem Stab, einem Schatten und einer guten Idee.',
};
