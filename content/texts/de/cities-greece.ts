/** The cities of Greece: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10201': 'Athen',
  'Settlement.desc.10201':
    'Athen liegt rund um einen steilen Felsen, die Akropolis. Im 5. Jahrhundert v. Chr. begannen die Bürger, selbst über ihre Gesetze abzustimmen. Frauen, Sklaven und Fremde hatten noch keine Stimme, aber die Idee blieb in der Welt.\n\nDer Parthenon, das Theater und die Fragen des Sokrates gehören alle in diese Jahre.',
  'Settlement.name.10202': 'Sparta',
  'Settlement.desc.10202':
    'Sparta hatte jahrhundertelang keine Mauern. Die Mauer, das seien die Bürger, hieß es dort. Jungen übten ab sieben Jahren für den Krieg, und auch die Mädchen lernten laufen und ringen.\n\nDie Spartaner waren für kurze Antworten bekannt. Noch heute nennen wir eine knappe Antwort lakonisch, nach ihrem Land Lakonien.',
  'Settlement.name.10203': 'Korinth',
  'Settlement.desc.10203':
    'Korinth lag auf dem schmalen Streifen Land zwischen zwei Meeren und verdiente an beiden gut. Schiffe zog man sogar auf einer gepflasterten Bahn, dem Diolkos, hinüber, um den langen Umweg zu sparen.\n\nSeine Töpfer bemalten Vasen für das halbe Mittelmeer, und seine Baumeister setzten den Säulen eine Krone aus Blättern auf.',
  'Settlement.name.10204': 'Argos',
  'Settlement.desc.10204':
    'Argos ist eine der ältesten Städte Europas, die nie verlassen wurden. Seit etwa fünftausend Jahren leben Menschen unter seinen beiden Hügeln.\n\nIn der Nähe stand ein berühmter Tempel der Hera, der Königin der Götter. Das Theater von Argos ist in den Fels gehauen und fasste rund zwanzigtausend Leute.',
  'Settlement.name.10205': 'Mykene',
  'Settlement.desc.10205':
    'Hinter Mauern, so schwer, dass man sie später für das Werk von Riesen hielt, herrschten in der Bronzezeit die Herren von Mykene. Zwei steinerne Löwen bewachen noch immer das Tor.\n\nIn den Gräbern lagen Masken aus Gold. Homer sang von einem König aus Mykene: Agamemnon, der gegen Troja segelte.',
  'Settlement.name.10206': 'Tiryns',
  'Settlement.desc.10206':
    'Die Mauern von Tiryns sind bis zu acht Meter dick, und manche Blöcke wiegen viele Tonnen. Der Sage nach haben einäugige Riesen, die Zyklopen, sie dort hingesetzt.\n\nDrinnen stand ein Palast mit bemalten Böden und einem großen runden Herd. Der Held Herakles soll hier gewohnt haben.',
  'Settlement.name.10207': 'Pylos',
  'Settlement.desc.10207':
    'Der Palast von Pylos gehörte, so erzählen die Dichter, dem weisen alten König Nestor. Um 1200 v. Chr. brannte er nieder, und das Feuer buk seine Tontafeln hart.\n\nDeshalb können wir sie noch lesen. Sie sind in einem frühen Griechisch geschrieben und zählen Schafe, Öl, Räder und den Lohn der Weberinnen auf.',
  'Settlement.name.10208': 'Knossos',
  'Settlement.desc.10208':
    'Knossos auf Kreta war der größte Palast der Minoer, mit mehr als tausend Räumen, Lichtschächten und Wasserrohren aus Ton. Über seine bemalten Wände schwimmen Delfine.\n\nVielleicht begann mit den vielen Gängen die Sage vom Labyrinth, in dessen Dunkel der Minotaurus wartete.',
  'Settlement.name.10209': 'Phaistos',
  'Settlement.desc.10209':
    'Der Palast von Phaistos blickt über die weiteste Ebene Kretas. Seine breiten Treppen und Vorratsräume sind fast 4000 Jahre alt.\n\nHier fand man eine kleine Scheibe aus Ton, auf beiden Seiten in einer Spirale mit 45 verschiedenen Zeichen gestempelt. Lesen konnte sie bisher niemand.',
  'Settlement.name.10210': 'Akrotiri',
  'Settlement.desc.10210':
    'Auf der Insel Santorin begrub in der Bronzezeit ein Vulkan die Stadt Akrotiri. Die Leute sind wohl rechtzeitig geflohen, denn in den Ruinen fand man kaum jemanden.\n\nUnter der Asche überdauerten Häuser mit drei Stockwerken und Wandbilder von Schwalben, Lilien und einem Jungen mit seinem Fischfang.',
  'Settlement.name.10211': 'Delphi',
  'Settlement.desc.10211':
    'Die Griechen hielten Delphi für den Nabel der Welt. Hoch am Hang des Parnass beantwortete eine Priesterin, die Pythia, Fragen im Namen des Apollon.\n\nIhre Antworten waren dafür berühmt, dass man sie zweifach verstehen konnte. Am Tempel stand ein guter Rat für alle: Erkenne dich selbst.',
  'Settlement.name.10212': 'Olympia',
  'Settlement.desc.10212':
    'Von 776 v. Chr. an trafen sich alle vier Jahre Läufer, Ringer und Wagenlenker in Olympia. Ein Gottesfriede sorgte dafür, dass alle sicher hin- und wieder heimkamen.\n\nDer Sieger bekam einen Kranz aus Olivenzweigen. Im Tempel saß ein Zeus aus Gold und Elfenbein, zwölf Meter hoch, ein Weltwunder.',
  'Settlement.name.10213': 'Delos',
  'Settlement.desc.10213':
    'Delos ist eine winzige Insel, aber die Griechen glaubten, dass Apollon und Artemis hier geboren wurden. Eine Reihe marmorner Löwen wacht seit 2600 Jahren über den heiligen Ort.\n\nSpäter wurde die Insel ein Freihafen, in dem Kaufleute von Italien bis Syrien handelten und sich Mosaike in ihre Häuser legen ließen.',
  'Settlement.name.10214': 'Epidauros',
  'Settlement.desc.10214':
    'Nach Epidauros kamen die Kranken, um gesund zu werden. Sie schliefen in einer Halle des Gottes Asklepios und hofften, dass er ihnen im Traum einen Rat gab.\n\nMusik und Theater gehörten zur Kur. Das Theater ist so gut gebaut, dass man von den oberen Reihen eine Münze auf der Bühne fallen hört.',
  'Settlement.name.10215': 'Eleusis',
  'Settlement.desc.10215':
    'Jeden Herbst zog eine lange Prozession von Athen nach Eleusis. Dort wurden Menschen in die Mysterien der Demeter eingeweiht, der Göttin des Korns, und ihrer Tochter Persephone.\n\nWas in der großen Halle geschah, war geheim. Tausende waren über viele Jahrhunderte dabei, und sie hielten so gut dicht, dass wir es bis heute nicht wissen.',
  'Settlement.name.10216': 'Dodona',
  'Settlement.desc.10216':
    'In den Bergen von Epirus stand eine alte Eiche, und im Rauschen ihrer Blätter hörten die Priester die Stimme des Zeus. Dodona galt als das älteste Orakel Griechenlands.\n\nDie Leute ritzten ihre Fragen in kleine Bleitäfelchen. Ein Mann wollte wissen, wer seine Decken gestohlen hatte.',
  'Settlement.name.10217': 'Pella',
  'Settlement.desc.10217':
    'Pella war die Hauptstadt Makedoniens, und hier wurde 356 v. Chr. Alexander der Große geboren. Sein Lehrer war Aristoteles.\n\nDie reichen Häuser hatten Böden aus Flusskieseln, zu Bildern gelegt: Löwenjagden und Dionysos auf einem Panther. Sie gehören zu den schönsten Kieselmosaiken, die wir kennen.',
  'Settlement.name.10218': 'Aigai',
  'Settlement.desc.10218':
    'Aigai, beim heutigen Vergina, war die erste Hauptstadt Makedoniens, und auch später noch wurden hier die Könige begraben. 1977 öffnete man unter einem großen Hügel ein unberührtes Grab.\n\nIn einer goldenen Truhe mit einem Stern auf dem Deckel lagen die Gebeine eines Königs, wohl Philipps II., des Vaters von Alexander.',
  'Settlement.name.10219': 'Ephesos',
  'Settlement.desc.10219':
    'In Ephesos stand der Tempel der Artemis, eines der sieben Weltwunder. Im Jahr 356 v. Chr. zündete ihn ein Mann an, nur um berühmt zu werden. Die Bürger bauten ihn wieder auf.\n\nUnter den Römern wuchs die Stadt zu einer der größten im Reich heran. Die Fassade ihrer Bibliothek steht noch.',
  'Settlement.name.10220': 'Milet',
  'Settlement.desc.10220':
    'Milet lag am Meer und gründete ringsum Dutzende Städte. Hier fragten um 600 v. Chr. Thales und seine Schüler, woraus die Welt besteht, und suchten die Antwort in der Natur.\n\nNach einem Krieg wurde die Stadt mit geraden Straßen neu gebaut. Viele spätere Städte haben sich diesen Plan abgeschaut.',
  'Settlement.name.10221': 'Rhodos',
  'Settlement.desc.10221':
    'Am Hafen von Rhodos stand der Koloss, eine Bronzestatue des Sonnengottes, mehr als dreißig Meter hoch. Nach gut fünfzig Jahren brach ein Erdbeben sie an den Knien ab.\n\nDie Insel war für ihre Schiffe bekannt und für ihr gerechtes Seerecht, das sogar die Römer übernahmen.',
  'Settlement.name.10222': 'Halikarnassos',
  'Settlement.desc.10222':
    'Halikarnassos, das heutige Bodrum, war die Heimat Herodots, der weit reiste und aufschrieb, was man ihm erzählte. Man nennt ihn den Vater der Geschichtsschreibung.\n\nFür ihren Mann Mausolos ließ Königin Artemisia ein Grabmal bauen, so prächtig, dass große Grabmäler bis heute Mausoleum heißen.',
  'Settlement.name.10223': 'Pergamon',
  'Settlement.desc.10223':
    'Pergamon klettert einen steilen Berg hinauf, und in seinem Theater hält man sich gern am Sitz fest. Seine Bibliothek war die große Rivalin von Alexandria.\n\nAls der Papyrus knapp wurde, so heißt es, schrieb man hier eben auf feinem Leder. Nach der Stadt nennen wir es Pergament.',
  'Settlement.name.10224': 'Syrakus',
  'Settlement.desc.10224':
    'Griechen aus Korinth gründeten Syrakus auf Sizilien im 8. Jahrhundert v. Chr. Es wurde so groß und so stolz wie Athen selbst.\n\nHier lebte Archimedes. Er verstand etwas von Hebeln und von schwimmenden Körpern, und seine Maschinen hielten die römische Flotte lange auf.',
  'Settlement.name.10225': 'Poseidonia',
  'Settlement.desc.10225':
    'Im Süden Italiens bauten griechische Siedler Poseidonia, besser bekannt als Paestum. Drei seiner Tempel gehören zu den besterhaltenen überhaupt.\n\nEin bemaltes Grab von hier zeigt einen jungen Mann, der ins Meer springt, darunter eine ruhige Linie Wasser und daneben zwei kleine Bäume.',
  'Settlement.name.10226': 'Massalia',
  'Settlement.desc.10226':
    'Seeleute aus Phokaia gründeten Massalia um 600 v. Chr. Heute heißt es Marseille und ist die älteste Stadt Frankreichs.\n\nSeine Kaufleute brachten Wein und Olivenbäume ins Land der Gallier. Pytheas, ein Kapitän von hier, segelte weit nach Norden und erzählte von einer Sonne, die im Sommer kaum untergeht.',
};
