/** The cities of Mesopotamia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10301': 'Uruk',
  'Settlement.desc.10301':
    'Uruk wird oft die erste Großstadt der Welt genannt. Um 3000 v. Chr. lebten hier Zehntausende Menschen, mehr als je zuvor an einem Ort.\n\nJemand musste den Überblick über all die Gerste und die Schafe behalten. So begann die Schrift, mit kleinen Zeichen, in Ton gedrückt. Der Held Gilgamesch soll hier König gewesen sein.',
  'Settlement.name.10302': 'Ur',
  'Settlement.desc.10302':
    'Ur lag einst nahe am Meer und handelte bis zum Indus. Seine große Zikkurat, vor rund 4100 Jahren für den Mondgott Nanna gebaut, ragt noch immer über der Ebene auf.\n\nIn den Königsgräbern lagen goldene Harfen, Schmuck aus blauem Stein und ein Brettspiel. Die Regeln stehen auf einer Tontafel, und man kann es heute noch spielen.',
  'Settlement.name.10303': 'Eridu',
  'Settlement.desc.10303':
    'Für die Sumerer war Eridu die allererste Stadt, in der das Königtum vom Himmel herabkam. Menschen siedelten hier schon vor mehr als 7000 Jahren.\n\nSie bauten einen Tempel auf die Reste des anderen, mindestens siebzehn nacheinander, für Enki, den klugen Gott des Süßwassers.',
  'Settlement.name.10304': 'Nippur',
  'Settlement.desc.10304':
    'Nippur war nie die Hauptstadt eines Reiches, aber jeder König wollte seinen Segen. Hier stand der Tempel des Enlil, des höchsten Gottes der Sumerer.\n\nZehntausende Tontafeln fand man in der Stadt: Lieder, Sprichwörter, Rechnungen und die Hausaufgaben der Jungen, die Schreiber werden sollten.',
  'Settlement.name.10305': 'Babylon',
  'Settlement.desc.10305':
    'Unter König Hammurabi wurde Babylon zum Mittelpunkt eines Reiches. Er ließ fast dreihundert Gesetze in Stein hauen, damit alle sie sehen konnten.\n\nTausend Jahre später schenkte Nebukadnezar der Stadt ihr blaues Tor mit Löwen und Drachen. Ihre Gelehrten konnten voraussagen, wann sich der Mond verfinstert.',
  'Settlement.name.10306': 'Ninive',
  'Settlement.desc.10306':
    'Ninive war die letzte Hauptstadt der Assyrer und eine Zeit lang die größte Stadt der Welt. Kanäle brachten Wasser aus den Bergen in die Parks.\n\nKönig Assurbanipal sammelte eine Bibliothek von mehr als dreißigtausend Tontafeln. Dank ihm können wir heute die Geschichte von Gilgamesch lesen.',
  'Settlement.name.10307': 'Assur',
  'Settlement.desc.10307':
    'Die Stadt, der Gott und das ganze Land der Assyrer teilten sich einen Namen. Assur stand auf einem Felsen über dem Tigris, mit dem Fluss als Burggraben.\n\nSeine Kaufleute schickten Esel mit Zinn und Tuch über tausend Kilometer weit nach Anatolien. Ihre Briefe sind erhalten, und ihre Frauen fragen darin nach dem Geld.',
  'Settlement.name.10308': 'Mari',
  'Settlement.desc.10308':
    'Mari lag am Euphrat, auf halbem Weg zwischen Sumer und Syrien, und verdiente an allen, die vorbeikamen. Der Palast von König Zimri-Lim hatte mehr als 260 Räume.\n\nAls Hammurabi die Stadt im 18. Jahrhundert v. Chr. zerstörte, wurden rund zwanzigtausend Tafeln verschüttet, mit Nachrichten, Rezepten und sogar einer Bestellung für Eis.',
};
