/** The cities of Persia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10801': 'Susa',
  'Settlement.desc.10801':
    'Susa ist eine der ältesten Städte der Welt. Vor rund 6000 Jahren ließen sich hier Menschen nieder, und lange vor den Persern war es das Herz von Elam.\n\nDareios I. baute einen Palast mit Bogenschützen aus bunten Ziegeln. Von hier lief die Königsstraße 2500 Kilometer bis nach Sardes, und berittene Boten schafften sie in etwa neun Tagen.',
  'Settlement.name.10802': 'Pasargadae',
  'Settlement.desc.10802':
    'Kyros der Große gründete Pasargadae im 6. Jahrhundert v. Chr. als erste Hauptstadt seines Reiches. Seine Paläste standen in einem Garten, den steinerne Kanäle in vier Teile teilten.\n\nViele spätere Gärten folgen diesem Plan. Sein schlichtes Grab auf sechs Stufen hat all die Pracht ringsum überdauert.',
  'Settlement.name.10803': 'Persepolis',
  'Settlement.desc.10803':
    'Persepolis war für große Tage gebaut. Auf seinen Treppen ziehen, in Stein gehauen, Gäste aus dem ganzen Reich mit ihren Geschenken vorbei: eine Löwin, ein Kamel, Schalen, Tuch und Honig.\n\nIm Jahr 330 v. Chr. steckte Alexanders Heer es in Brand. Auf Tontafeln steht, dass die Arbeiter ihren Lohn bekamen, Frauen ebenso wie Männer.',
  'Settlement.name.10804': 'Ekbatana',
  'Settlement.desc.10804':
    'Ekbatana, das heutige Hamadan, liegt hoch in den Bergen und ist im Sommer angenehm kühl. Also verbrachten die persischen Könige hier die heißen Monate.\n\nHerodot erzählt von sieben Mauern, eine in der anderen, jede in einer anderen Farbe und die beiden innersten mit Silber und Gold überzogen. Vielleicht hat man ihm etwas zu viel erzählt.',
  'Settlement.name.10805': 'Naqsch-e Rostam',
  'Settlement.desc.10805':
    'In einer hohen Felswand nahe Persepolis wurden vier persische Könige begraben, unter ihnen Dareios der Große. Von Weitem sehen die Fassaden ihrer Gräber aus wie Kreuze im Fels.\n\nHunderte Jahre später ließen die Sassanidenkönige darunter ihre Siege einmeißeln. Auf einem Bild kniet ein römischer Kaiser vor Schapur I.',
  'Settlement.name.10806': 'Ktesiphon',
  'Settlement.desc.10806':
    'Ktesiphon am Tigris war die Winterhauptstadt der Parther und später der Sassaniden. Es gehörte zu den größten Städten der Welt.\n\nDer Bogen der Thronhalle steht noch, rund 37 Meter hoch und nur aus Ziegeln gebaut. Ein breiteres Gewölbe aus bloßen Ziegeln kennt man aus der Antike nicht.',
  'Settlement.name.10807': 'Bischapur',
  'Settlement.desc.10807':
    'König Schapur I. ließ Bischapur nach seinem Sieg über die Römer im Jahr 260 bauen. Gefangene aus dem Westen arbeiteten mit, und so zeigen die Böden des Palastes römische Mosaike mit persischen Gesichtern.\n\nIn einer Höhle über der Schlucht steht seine Statue, fast sieben Meter hoch, aus einem einzigen Tropfstein gehauen.',
  'Settlement.name.10808': 'Gor',
  'Settlement.desc.10808':
    'Gor, nahe dem heutigen Firuzabad, war ein vollkommener Kreis, zwei Kilometer breit, mit einem Turm in der Mitte. Ardaschir I. gründete es um 220, bevor er König der Könige wurde.\n\nSein Palast vor der Stadt hat einige der ältesten großen Kuppeln Irans. Sie ruhen auf quadratischen Räumen, ein Kniff, den die Baumeister seither gern benutzen.',
};
