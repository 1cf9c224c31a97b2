/** The cities of Phoenicia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10701': 'Byblos',
  'Settlement.desc.10701':
    'In Byblos wohnen Menschen seit rund 7000 Jahren, ohne Unterbrechung. Schiffe brachten Zedernholz von hier nach Ägypten und kamen mit Papyrus zurück.\n\nDie Griechen kauften ihren Papyrus in diesem Hafen und benannten ihre Bücher nach ihm. Auch das Wort Bibel kommt von Byblos.',
  'Settlement.name.10702': 'Sidon',
  'Settlement.desc.10702':
    'Sidon war berühmt für sein Glas und sein purpurnes Tuch. Um das erste Jahrhundert v. Chr. fand an dieser Küste jemand heraus, wie man Glas mit einem Rohr bläst, und von da an konnte sich jeder eine Flasche leisten.\n\nHomer lobte die Silberschalen aus Sidon. Sie waren der Preis für die schnellsten Läufer.',
  'Settlement.name.10703': 'Tyros',
  'Settlement.desc.10703':
    'Tyros stand auf einer Insel, mit zwei Häfen und sehr hohen Mauern. Seine Färber gewannen Purpur aus Meeresschnecken, Tausende für ein einziges Gewand. Der Geruch muss bemerkenswert gewesen sein.\n\nAls Alexander 332 v. Chr. kam, baute er einen Damm zur Insel. Er brauchte sieben Monate, und die Stadt hängt bis heute am Festland.',
  'Settlement.name.10704': 'Karthago',
  'Settlement.desc.10704':
    'Der Sage nach sollte Königin Dido so viel Land bekommen, wie eine Ochsenhaut bedeckt. Sie schnitt die Haut in feine Streifen und legte sie um einen ganzen Hügel.\n\nKarthago wurde die reichste Stadt des Westens. In seinem runden Kriegshafen lagen mehr als zweihundert Schiffe, verborgen vor neugierigen Blicken.',
  'Settlement.name.10705': 'Gadir',
  'Settlement.desc.10705':
    'Jenseits der Säulen des Herakles, wo das bekannte Meer endete, gründeten Phönizier Gadir, das heutige Cádiz. Es ist eine der ältesten Städte Westeuropas.\n\nSie kamen wegen des Silbers und blieben wegen des Thunfischs. Ihre Soße aus vergorenem Fisch verkaufte sich rund ums Mittelmeer.',
};
