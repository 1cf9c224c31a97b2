/** What the guide says to new players, and their quests. The step numbers are those of the table Tutorial. */
export default {
  // Clearing land and building
  'Tutorial.desc.1':
    'Tippe auf diesen <color=#bbf778><outline color=#2c514f width=2>Wald</outline></color>. Hinter den Bäumen ist Platz für uns.',
  'Tutorial.desc.2':
    'Dieses Land ist frei. <color=#bbf778><outline color=#2c514f width=2>Tippe darauf</outline></color>, dann können wir hier bauen!',
  'Tutorial.desc.3':
    'Tippe auf dieses <color=#bbf778><outline color=#2c514f width=2>Gebäude</outline></color>. Da geht noch mehr.',
  'Tutorial.desc.4':
    'Dieses Land ist noch wild. <color=#bbf778><outline color=#2c514f width=2>Tippe darauf</outline></color>, dann roden es deine Leute.',
  'Tutorial.desc.5':
    'Platz für noch ein Gebäude! <color=#bbf778><outline color=#2c514f width=2>Tippe hier</outline></color>.',
  'Tutorial.desc.6':
    'Wir brauchen mehr Land. Dieses Feld sieht freundlich aus. <color=#bbf778><outline color=#2c514f width=2>Tippe darauf</outline></color>!',
  'Tutorial.desc.7':
    'Ein schönes Feld. <color=#bbf778><outline color=#2c514f width=2>Tippe darauf</outline></color>, um zu bauen.',
  'Tutorial.desc.8':
    'Mal sehen, was da drüben ist. <color=#bbf778><outline color=#2c514f width=2>Tippe auf dieses Land</outline></color>!',
  'Tutorial.desc.9':
    'Ein leeres Feld sieht etwas traurig aus. <color=#bbf778><outline color=#2c514f width=2>Tippe darauf</outline></color>, um zu bauen.',
  'Tutorial.desc.10':
    'Unsere Leute brauchen mehr Platz. <color=#bbf778><outline color=#2c514f width=2>Tippe auf dieses Land</outline></color>!',
  'Tutorial.desc.11':
    'Hier ist Platz für etwas Neues. <color=#bbf778><outline color=#2c514f width=2>Tippe darauf</outline></color>!',
  'Tutorial.desc.12':
    'Mehr Land, mehr Leben. <color=#bbf778><outline color=#2c514f width=2>Tippe auf dieses Feld</outline></color>, um es zu roden.',
  'Tutorial.desc.13':
    'Dieses Feld wartet auf dich. <color=#bbf778><outline color=#2c514f width=2>Tippe darauf</outline></color>, um zu bauen!',
  'Tutorial.desc.14':
    'Tippe auf <color=#bbf778><outline color=#2c514f width=2>[Roden]</outline></color>, dann machen sich deine Leute an die Arbeit.',
  'Tutorial.desc.15':
    "Land roden kostet <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 />Entwicklung. Tippe auf <color=#bbf778><outline color=#2c514f width=2>[Roden]</outline></color>!",
  'Tutorial.desc.15F':
    'Merk dieses Land mit <color=#bbf778><outline color=#2c514f width=2>[Roden]</outline></color> vor. Deine Leute roden es, während du dich fokussierst.',
  'Tutorial.desc.16':
    'Das ist eine <color=#bbf778><outline color=#2c514f width=2>Gebäudekarte</outline></color>. Nimm sie!',
  'Tutorial.desc.17': 'Was bauen wir? <color=#bbf778><outline color=#2c514f width=2>Wähl eine Karte</outline></color>!',
  'Tutorial.desc.18':
    'Da macht es sich gut! Tippe auf <color=#bbf778><outline color=#2c514f width=2>[Bauen]</outline></color>.',
  // Card packs
  'Tutorial.desc.19':
    'Neue Karten, neue Gebäude. Öffne deine <color=#bbf778><outline color=#2c514f width=2>Kartenpakete</outline></color>!',
  'Tutorial.desc.20':
    'Tippe auf <color=#bbf778><outline color=#2c514f width=2>[Ziehen]</outline></color> und sieh, was du bekommst!',
  'Tutorial.desc.21': 'Gezogen! Die Karte liegt jetzt in deinem Lager.',
  'Tutorial.desc.22':
    'Gehen wir zurück und <color=#bbf778><outline color=#2c514f width=2>bauen etwas</outline></color>.',
  // Development
  'Tutorial.desc.23':
    'Ist dieser Balken voll, bringt das Gebäude <color=#bbf778><outline color=#2c514f width=2>Entwicklung</outline></color>.',
  'Tutorial.desc.24':
    "Hier siehst du deine <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>Entwicklung</outline></color>. Damit bezahlst du Land und höhere Stufen.",
  'Tutorial.desc.24F':
    "Hier siehst du deine <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>Entwicklung</outline></color>. Deine Leute verdienen sie, während du dich fokussierst.",
  'Tutorial.desc.25':
    'Öffne die <color=#bbf778><outline color=#2c514f width=2>Details</outline></color> zu diesem Gebäude.',
  'Tutorial.desc.26':
    'Tippe auf <color=#bbf778><outline color=#2c514f width=2>[Stufe erhöhen]</outline></color>. Höhere Stufen bringen mehr!',
  'Tutorial.desc.27':
    'Gut gemacht! <color=#bbf778><outline color=#2c514f width=2>Schließ das hier</outline></color>, dann geht es zurück zu deinem Land.',
  // Goals and moving on
  'Tutorial.desc.28':
    'Du hast ein <color=#bbf778><outline color=#2c514f width=2>Ziel</outline></color> erreicht! Tippe hier, um es anzusehen.',
  'Tutorial.desc.29':
    'Das sind die Ziele dieses Landes. Jedes bringt <color=#bbf778><outline color=#2c514f width=2>Belohnungen</outline></color>.',
  'Tutorial.desc.30':
    'Hier hast du alles geschafft. Tippe hier, um <color=#bbf778><outline color=#2c514f width=2>weiterzuziehen</outline></color>.',
  'Tutorial.desc.31':
    'Tippe auf <color=#bbf778><outline color=#2c514f width=2>[Weiterziehen]</outline></color>. Ein neues Land wartet!',
  'Tutorial.desc.32':
    'Deine <color=#bbf778><outline color=#2c514f width=2>Karten</outline></color> reisen mit. Das Land bleibt hier.',
  'Tutorial.desc.33':
    'Tippe hier, um auf neuem Land zu <color=#bbf778><outline color=#2c514f width=2>beginnen</outline></color>.',
  'Tutorial.desc.34':
    'Im Dorf ist etwas los! Schau dir die <color=#bbf778><outline color=#2c514f width=2>Ereignisse</outline></color> an.',
  'Tutorial.desc.35':
    'Eilig? Ein <color=#bbf778><outline color=#2c514f width=2>Zeitsprung</outline></color> spart dir das Warten und bringt den Ertrag sofort.',
  'Tutorial.desc.36':
    'Tippe auf dein <color=#bbf778><outline color=#2c514f width=2>Rathaus</outline></color>. Dort kommt alles zusammen.',
  'Tutorial.desc.37':
    'Dorfbewohner haben Wünsche. Schau dir ihre <color=#bbf778><outline color=#2c514f width=2>Bitten</outline></color> an!',
  'Tutorial.desc.38':
    'Schauen wir mal im <color=#bbf778><outline color=#2c514f width=2>Rathaus</outline></color> vorbei.',
  'Tutorial.desc.39':
    'Wenn jeder Platz besetzt ist, bekommt dein Dorf einen <color=#bbf778><outline color=#2c514f width=2>Bonus</outline></color>.',
  'Tutorial.desc.40':
    '<color=#bbf778><outline color=#2c514f width=2>Tippe auf dieses Feld</outline></color>. Wir finden schon das richtige Gebäude dafür.',
  'Tutorial.desc.41':
    'Tippe hier, um nur Gebäude <color=#bbf778><outline color=#2c514f width=2>einer Art</outline></color> zu sehen.',
  'Tutorial.desc.42':
    'Wähl <color=#bbf778><outline color=#2c514f width=2>[Wohnen]</outline></color>. Deine Leute brauchen ein Dach.',
  'Tutorial.desc.43': 'Wähl diese <color=#bbf778><outline color=#2c514f width=2>Karte</outline></color>!',
  'Tutorial.desc.44': 'Tippe auf <color=#bbf778><outline color=#2c514f width=2>[Bauen]</outline></color>!',
  'Tutorial.desc.45':
    'Bei deinen <color=#bbf778><outline color=#2c514f width=2>Kartenpaketen</outline></color> liegt ein Geschenk!',
  'Tutorial.desc.46': 'Wähl das <color=#bbf778><outline color=#2c514f width=2>Startpaket</outline></color>.',
  'Tutorial.desc.47':
    'Es kostet nichts. Tippe auf <color=#bbf778><outline color=#2c514f width=2>[Ziehen]</outline></color>!',
  'Tutorial.desc.48':
    'Jetzt kannst du <color=#bbf778><outline color=#2c514f width=2>zehn Karten</outline></color> auf einmal ziehen. Öffne deine Kartenpakete!',
  'Tutorial.desc.49':
    'Zehn Karten auf einmal! Tippe auf <color=#bbf778><outline color=#2c514f width=2>[Ziehen x10]</outline></color>.',
  'Tutorial.desc.50':
    'Das hast du dir verdient. Tippe auf <color=#bbf778><outline color=#2c514f width=2>[Abholen]</outline></color>!',
  'Tutorial.desc.51':
    'Eine höhere Stufe gibt deinen Leuten <color=#bbf778><outline color=#2c514f width=2>mehr Platz</outline></color>.',
  // Waiting
  'Tutorial.desc.52':
    'Deine Leute roden das Land. <color=#bbf778><outline color=#2c514f width=2>Einen Moment</outline></color>!',
  'Tutorial.desc.53':
    '<color=#bbf778><outline color=#2c514f width=2>Schließ das hier</outline></color>, dann geht es zurück zu deinem Land.',
  'Tutorial.desc.54':
    'Dein Gebäude hat etwas gemacht. Tippe, um es <color=#bbf778><outline color=#2c514f width=2>einzusammeln</outline></color>!',
  'Tutorial.desc.55':
    'Hier gibt es etwas <color=#bbf778><outline color=#2c514f width=2>einzusammeln</outline></color>!',
  'Tutorial.desc.56':
    'Deine Leute bauen. <color=#bbf778><outline color=#2c514f width=2>Einen Moment</outline></color>!',
  'Tutorial.desc.57':
    'In deinem ersten Haus wird gearbeitet. <color=#bbf778><outline color=#2c514f width=2>Einen Moment</outline></color>!',
  'Tutorial.desc.58':
    'In diesem Gebäude wird gearbeitet. <color=#bbf778><outline color=#2c514f width=2>Einen Moment</outline></color>!',
  'Tutorial.desc.59':
    "Uns fehlen noch {0} <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>Entwicklung</outline></color>. Unsere Gebäude bringen sie ein!",
  'Tutorial.desc.60':
    'Erreiche <color=#bbf778><outline color=#2c514f width=2>alle Ziele</outline></color>, dann öffnet sich ein neues Land.',
  'Tutorial.desc.61':
    'Wähl <color=#bbf778><outline color=#2c514f width=2>[Sammeln]</outline></color>. Diese Gebäude bringen Rohstoffe.',
  'Tutorial.desc.62':
    'Hier ist ein <color=#bbf778><outline color=#2c514f width=2>freies Feld</outline></color>. Tippe darauf!',
  'Tutorial.desc.63':
    'Tippe auf <color=#bbf778><outline color=#2c514f width=2>[Abbauen]</outline></color>, um Platz für etwas Besseres zu schaffen.',
  'Tutorial.desc.64':
    'Die Karte kommt zurück in dein Lager. Tippe auf <color=#bbf778><outline color=#2c514f width=2>[Bestätigen]</outline></color>!',
  'Tutorial.desc.66':
    'Dieses Gebäude bringt am wenigsten. <color=#bbf778><outline color=#2c514f width=2>Tippe darauf</outline></color>!',
  'Tutorial.desc.67':
    'Deine Leute haben viel gelernt. Schau dir deine <color=#bbf778><outline color=#2c514f width=2>Kultur</outline></color> an!',
  'Tutorial.desc.68':
    'Ein <color=#bbf778><outline color=#2c514f width=2>Meilenstein</outline></color> ist erreicht! Tippe darauf und hol dir die Belohnungen.',
  // Drawn card, trade
  'Tutorial.desc.70':
    'Die <color=#bbf778><outline color=#2c514f width=2>Farbe</outline></color> einer Karte zeigt, wie gut sie ist.',
  'Tutorial.desc.71':
    'Da draußen gibt es noch andere Orte. Tippe hier, um zu <color=#bbf778><outline color=#2c514f width=2>handeln</outline></color>!',
  'Tutorial.desc.72':
    'Dieser <color=#bbf778><outline color=#2c514f width=2>Kundschafter</outline></color> ist reisefertig. Tippe, um ihn loszuschicken!',
  'Tutorial.desc.73':
    'Such eine Richtung aus und tippe auf <color=#bbf778><outline color=#2c514f width=2>[Erkunden]</outline></color>.',
  'Tutorial.desc.74':
    'Dein Kundschafter ist unterwegs. <color=#bbf778><outline color=#2c514f width=2>Einen Moment</outline></color>!',
  'Tutorial.desc.75':
    'Dein Kundschafter ist zurück! Tippe, um zu hören, was es <color=#bbf778><outline color=#2c514f width=2>Neues</outline></color> gibt.',
  'Tutorial.desc.76':
    'Wähl <color=#bbf778><outline color=#2c514f width=2>[Herstellung]</outline></color>. Werkstätten machen aus Material Produkte.',
  // Story
  'Tutorial.desc.1001': 'Hallo! Wir sind viele Tage gewandert, und unseren Füßen reicht es jetzt.',
  'Tutorial.desc.1002': 'Hier gibt es klares Wasser, guten Boden und einen freundlichen Wind.',
  'Tutorial.desc.1003': 'Wollen wir bleiben? Dann bauen wir unser erstes Haus!',
  'Tutorial.desc.1004':
    'Was für ein schönes Haus! Jetzt brauchen wir mehr Land. Die Bäume nebenan haben sicher nichts dagegen.',
  'Tutorial.desc.1004F':
    'Was für ein schöner Platz für ein Haus! Merken wir gleich mehr Land vor. Wir roden es, während du dich fokussierst.',
  'Tutorial.desc.1005': 'Schau, Holzfäller sind zu uns gestoßen! Sie möchten auf dem neuen Feld bauen.',
  'Tutorial.desc.1006': 'Ein gut gepflegtes Gebäude bringt mehr. Erhöhen wir seine Stufe!',
  'Tutorial.desc.1006F':
    'Ein gut gepflegtes Gebäude bringt mehr, auch während du dich fokussierst. Erhöhen wir seine Stufe!',
  'Tutorial.desc.1007': 'Jedes Land hat seine Ziele. Haben wir alle erreicht, wartet ein neues Land.',
  'Tutorial.desc.1007F': 'Jedes Land hat seine Ziele. Jedes Mal, wenn du dich fokussierst, kommen wir ihnen näher.',
  'Tutorial.desc.1008': 'Am Tor stehen neue Siedler und haben noch kein Dach über dem Kopf. Helfen wir ihnen!',
  'Tutorial.desc.1009':
    'Ein Reisender hat uns ein Kartenpaket dagelassen. Jede Karte ist ein Gebäude, das wir lernen können.',
  'Tutorial.desc.1010':
    'Karten, Stufen und Edelsteine kommen in jedes neue Land mit. Entwicklung bleibt hier, aber aus dem Rest werden Stufen.',
  'Tutorial.desc.1011': 'Die Leute erzählen Geschichten über uns. Das ist Kultur, und sie öffnet neue Wege.',
  'Tutorial.desc.1012': 'Die Dorfbewohner wissen am besten, was hier fehlt. Hör ihnen ab und zu zu.',
  'Tutorial.desc.1013': 'Wir bauen, so schnell wir können. Es dauert nicht lange!',
  'Tutorial.desc.1014': 'Hinter den Hügeln liegen große Städte. Ein Kundschafter könnte sie finden.',
  'Tutorial.desc.1020': 'Wir könnten etwas Hilfe brauchen. Es ist ganz leicht: Leg dein Handy eine Weile weg.',
  'Tutorial.desc.1021': 'Siehst du? Du legst das Handy weg, und das Land ist gerodet. Jetzt können wir darauf bauen.',
  'Tutorial.desc.1023': 'Je länger du dich fokussierst, desto weiter kommen wir.',
  'Tutorial.desc.1024': 'Du kommst zurück, und etwas ist gewachsen. So wird es jeden Tag sein.',
  'Tutorial.desc.1025': 'Lass dir Zeit. Hier hat es niemand eilig.',
  'Tutorial.desc.1026': 'Jedes Feld in diesem Tal hat inzwischen einen Namen. Was wohl hinter den Hügeln liegt?',
  'Tutorial.desc.1027': 'Im strengen Modus sind die Belohnungen noch besser.',
  'Tutorial.desc.room': 'Neue Karten brauchen mehr Platz.',
  // Focus sessions
  'Tutorial.desc.3001':
    'Tippe hier, um dich zu <color=#bbf778><outline color=#2c514f width=2>fokussieren</outline></color>. Im Dorf vergeht dabei die Zeit.',
  'Tutorial.desc.3002':
    'Deine <color=#bbf778><outline color=#2c514f width=2>erste Fokuszeit</outline></color> ist ganz kurz: nur ein paar Sekunden.',
  'Tutorial.desc.3003':
    'Tippe auf <color=#bbf778><outline color=#2c514f width=2>[Start]</outline></color> und leg das Handy weg.',
  'Tutorial.desc.3004':
    'Deine Leute arbeiten, solange die <color=#bbf778><outline color=#2c514f width=2>Zeit läuft</outline></color>. Atme tief durch.',
  'Tutorial.desc.3005':
    'Geschafft! Tippe hier für deine <color=#bbf778><outline color=#2c514f width=2>Belohnungen</outline></color>.',
  'Tutorial.desc.3006':
    'Gehen wir zurück ins <color=#bbf778><outline color=#2c514f width=2>Dorf</outline></color> und sehen, was passiert ist.',
  'Tutorial.desc.3007':
    'Beim Fokussieren hast du dir Tage verdient. Tippe hier, um sie <color=#bbf778><outline color=#2c514f width=2>vergehen zu lassen</outline></color>.',
  'Tutorial.desc.3008':
    'Tippe auf <color=#bbf778><outline color=#2c514f width=2>[Los]</outline></color> und sieh deinem Dorf beim Wachsen zu!',
  'Tutorial.desc.3009':
    'Der <color=#bbf778><outline color=#2c514f width=2>Kalender</outline></color> zeigt, wie viele Tage hier vergangen sind.',
  'Tutorial.desc.3010':
    'Der <color=#bbf778><outline color=#2c514f width=2>strenge Modus</outline></color> hilft dir, das Handy liegen zu lassen.',
  'Tutorial.desc.3011':
    'Schalte ihn ein, dann gibt es <color=#bbf778><outline color=#2c514f width=2>mehr Belohnungen</outline></color>.',
  'Tutorial.desc.3012':
    'Tippe auf <color=#bbf778><outline color=#2c514f width=2>[OK]</outline></color>, um weiterzumachen.',
  'Tutorial.desc.3013':
    'Zeit für eine neue <color=#bbf778><outline color=#2c514f width=2>Fokuszeit</outline></color>. Tippe hier!',
  'Tutorial.desc.3014': 'Bereit? Tippe auf <color=#bbf778><outline color=#2c514f width=2>[Start]</outline></color>!',
  'Tutorial.desc.3015':
    'Leg das Handy weg. Um den Rest <color=#bbf778><outline color=#2c514f width=2>kümmern</outline></color> sich deine Leute.',
  'Tutorial.desc.3016':
    'Gut gemacht! Deine <color=#bbf778><outline color=#2c514f width=2>Belohnungen</outline></color> warten.',
  'Tutorial.desc.3017':
    'Im Dorf gibt es noch zu tun? <color=#bbf778><outline color=#2c514f width=2>Fokussiere dich</outline></color>, dann geht es voran.',
  'Tutorial.desc.3018':
    'Es gibt Tage zum <color=#bbf778><outline color=#2c514f width=2>Vorspulen</outline></color>. Tippe hier!',
  'Tutorial.desc.3019':
    'Sieh nach, was im <color=#bbf778><outline color=#2c514f width=2>Dorf</outline></color> passiert ist. Oder bleib: noch eine kurze Fokuszeit, dann bestimmst du die Dauer.',
  'Tutorial.desc.3020':
    'Ab jetzt bestimmst du, wie lange. Tippe dann auf <color=#bbf778><outline color=#2c514f width=2>[Start]</outline></color>!',

  // The progress follows in brackets.
  'TutorialQuest.desc.101': 'Bau dein erstes Haus',
  'TutorialQuest.desc.101F': 'Beginne mit deinem ersten Haus',
  'TutorialQuest.desc.102': 'Rode ein neues Feld',
  'TutorialQuest.desc.102F': 'Merk ein Feld zum Roden vor',
  'TutorialQuest.desc.103': 'Rode noch ein Feld',
  'TutorialQuest.desc.104': 'Bau auf deinem neuen Land',
  'TutorialQuest.desc.104F': 'Beginne mit dem nächsten Gebäude',
  'TutorialQuest.desc.105': 'Rode noch ein Feld',
  'TutorialQuest.desc.106': 'Bau etwas Neues',
  'TutorialQuest.desc.107': 'Bau die gezogene Karte',
  'TutorialQuest.desc.107F': 'Beginne mit der gezogenen Karte',
  'TutorialQuest.desc.108': 'Erhöhe die Stufe eines Gebäudes',
  'TutorialQuest.desc.109': 'Rode mehr Land',
  'TutorialQuest.desc.110': 'Erhöhe die Stufe eines Gebäudes',
  'TutorialQuest.desc.111': 'Zieh eine Gebäudekarte',
  'TutorialQuest.desc.112': 'Bau ein Wohnhaus',
  'TutorialQuest.desc.113': 'Bau ein Sammelgebäude',
  'TutorialQuest.desc.114': 'Bau eine Werkstatt',
  'TutorialQuest.desc.115': 'Bau etwas für den Handel',
  'TutorialQuest.desc.116': 'Bau etwas fürs Gemeinwesen',
  'TutorialQuest.desc.117': 'Zieh Gebäudekarten',
  'TutorialQuest.desc.118': 'Rode mehr Land',
  'TutorialQuest.desc.119': 'Erhöhe die Stufen deiner Gebäude',
  'TutorialQuest.desc.120': 'Erreiche ein Ziel dieses Landes',
  'TutorialQuest.desc.121': 'Erhöhe die Stufen deiner Gebäude',
  'TutorialQuest.desc.121F': 'Erhöhe die Stufen deiner Gebäude',
  'TutorialQuest.desc.122': 'Rode noch ein Feld',
  'TutorialQuest.desc.123': 'Bau ein Wohnhaus für deine Leute',
  'TutorialQuest.desc.124': 'Zieh Gebäudekarten',
  'TutorialQuest.desc.125': 'Erhöhe die Stufen deiner Gebäude',
  'TutorialQuest.desc.126': 'Bring ein Gebäude auf eine höhere Stufe',
  'TutorialQuest.desc.127': 'Rode mehr Land',
  'TutorialQuest.desc.128': 'Mach einen Zeitsprung',
  'TutorialQuest.desc.129': 'Bring einem Dorfbewohner, was er braucht',
  'TutorialQuest.desc.130': 'Nutze ein Ereignis',
  'TutorialQuest.desc.131': 'Zieh in ein neues Land',
  'TutorialQuest.desc.132': 'Bau etwas Neues',
  'TutorialQuest.desc.133': 'Bau dein Rathaus aus',
  'TutorialQuest.desc.134': 'Rode mehr Land',
  'TutorialQuest.desc.135': 'Zieh Gebäudekarten',
  'TutorialQuest.desc.136': 'Öffne das Häuserpaket',
  'TutorialQuest.desc.137': 'Bau etwas Neues',
  'TutorialQuest.desc.138': 'Öffne das neue Kartenpaket',
  'TutorialQuest.desc.139': 'Erreiche alle Ziele',
  'TutorialQuest.desc.139F': 'Zieh in ein neues Land',
  'TutorialQuest.desc.140': 'Bau auf deinem Land',
  'TutorialQuest.desc.141': 'Sammle ein, was dein Haus gemacht hat',
  'TutorialQuest.desc.142': 'Sammle ein, was deine Gebäude gemacht haben',
  'TutorialQuest.desc.143': 'Öffne das Startpaket',
  'TutorialQuest.desc.143F': 'Hol dir die Belohnung eines Meilensteins',
  'TutorialQuest.desc.144': 'Rode mehr Land',
  'TutorialQuest.desc.145': 'Hol die Belohnung für ein Ziel ab',
  'TutorialQuest.desc.146': 'Hol dir die Belohnung eines Meilensteins',
  'TutorialQuest.desc.147': 'Zieh ins nächste Land',
  'TutorialQuest.desc.147F': 'Zieh ins nächste Land',
  'TutorialQuest.desc.148': 'Zieh zehn Karten auf einmal',
  'TutorialQuest.desc.150': 'Rode mehr Land',
  'TutorialQuest.desc.151': 'Bau etwas Neues',
  'TutorialQuest.desc.152': 'Besiedle das ganze Tal',
  'TutorialQuest.desc.153': 'Rode mehr Land',
  'TutorialQuest.desc.154': 'Öffne das neue Kartenpaket',
  'TutorialQuest.desc.155': 'Bring ein Gebäude auf eine höhere Stufe',
  'TutorialQuest.desc.156': 'Öffne das neue Kartenpaket',
  'TutorialQuest.desc.157': 'Bau deine neue Karte',
  'TutorialQuest.desc.158': 'Zieh noch eine Karte',
  'TutorialQuest.desc.159': 'Bring ein Gebäude auf eine höhere Stufe',
  'TutorialQuest.desc.160': 'Erhöhe die Stufen deiner Gebäude',
  'TutorialQuest.desc.161': 'Erhöhe die Stufen deiner Gebäude',
  'TutorialQuest.desc.162': 'Erhöhe die Stufen deiner Gebäude',
  'TutorialQuest.desc.163': 'Rode noch ein Feld',
  'TutorialQuest.desc.164': 'Rode noch ein Feld',
  'TutorialQuest.desc.165': 'Öffne das neue Kartenpaket',
  'TutorialQuest.desc.166': 'Bau deine neue Karte',
  'TutorialQuest.desc.167': 'Hol die Belohnung für ein Ziel ab',
  'TutorialQuest.desc.168': 'Rode mehr Land',
  'TutorialQuest.desc.169': 'Bring ein Gebäude auf eine höhere Stufe',
  'TutorialQuest.desc.170': 'Mach einen Zeitsprung',
  'TutorialQuest.desc.171': 'Zieh zehn Karten auf einmal',
  'TutorialQuest.desc.172': 'Hilf einem Dorfbewohner',
  'TutorialQuest.desc.173': 'Hilf deinen Dorfbewohnern',
  'TutorialQuest.desc.174': 'Rode mehr Land',
  'TutorialQuest.desc.175': 'Nutze Ereignisse',
  'TutorialQuest.desc.176': 'Bau ein Gebäude auf der Karte ab',
  'TutorialQuest.desc.177': 'Bau dort etwas Besseres',
  'TutorialQuest.desc.178': 'Hilf deinen Dorfbewohnern',
  'TutorialQuest.desc.179': 'Rode mehr Land',
  'TutorialQuest.desc.180': 'Nutze Ereignisse',
  'TutorialQuest.desc.181': 'Hol die Belohnung für ein Ziel ab',
  'TutorialQuest.desc.182': 'Nutze ein Ereignis',
  'TutorialQuest.desc.183': 'Schick einen Kundschafter los und hör ihm zu',
  'TutorialQuest.desc.184': 'Erhöhe die Stufen deiner Gebäude',
  'TutorialQuest.desc.185': 'Bau etwas Neues',
  'TutorialQuest.desc.186': 'Erhöhe die Stufen deiner Gebäude',
  'TutorialQuest.desc.187': 'Rode mehr Land',
  'TutorialQuest.desc.188': 'Erhöhe die Stufen deiner Gebäude',
  'TutorialQuest.desc.189': 'Hilf deinen Dorfbewohnern',
  'TutorialQuest.desc.190': 'Bau eine Werkstatt',
  'TutorialQuest.desc.191': 'Erhöhe die Stufen deiner Gebäude',
  'TutorialQuest.desc.192': 'Schick noch einmal einen Kundschafter los',
  'TutorialQuest.desc.201': 'Schaff deine erste Fokuszeit',
  'TutorialQuest.desc.202': 'Schaff eine Fokuszeit',
  'TutorialQuest.desc.203': 'Fokussiere dich, während deine Leute roden',
  'TutorialQuest.desc.204': 'Schaff eine Fokuszeit',
  'TutorialQuest.desc.205': 'Fokussiere dich, während deine Leute bauen',
  'TutorialQuest.desc.206': 'Schaff Fokuszeiten',
  'TutorialQuest.desc.207': 'Fokussiere dich noch einmal',
  'TutorialQuest.desc.208': 'Schaff Fokuszeiten',
  'TutorialQuest.desc.209': 'Schaff Fokuszeiten',
};
