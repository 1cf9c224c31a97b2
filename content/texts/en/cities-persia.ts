/** The cities of Persia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10801': 'Susa',
  'Settlement.desc.10801':
    'Susa is one of the oldest cities in the world. People settled here about 6,000 years ago, and it was the heart of Elam long before the Persians came.\n\nDarius I built a palace with archers of coloured bricks. From here the Royal Road ran 2,500 kilometres to Sardis, and messengers rode it in about nine days.',
  'Settlement.name.10802': 'Pasargadae',
  'Settlement.desc.10802':
    'Cyrus the Great founded Pasargadae in the 6th century BC as the first capital of his empire. His palaces stood in a garden, divided into four parts by channels of stone.\n\nMany later gardens follow this plan. His simple tomb on its six steps has outlived all the splendour around it.',
  'Settlement.name.10803': 'Persepolis',
  'Settlement.desc.10803':
    'Persepolis was built for great days. On its staircases, carved in stone, walk guests from the whole empire with their presents: a lioness, a camel, bowls, cloth and honey.\n\nIn 330 BC the army of Alexander set it on fire. Clay tablets tell that the workers who had built it were paid, women and men alike.',
  'Settlement.name.10804': 'Ecbatana',
  'Settlement.desc.10804':
    'Ecbatana, today’s Hamadan, lies high in the mountains and is pleasantly cool in summer. So the Persian kings spent the hot months here.\n\nHerodotus tells of seven walls, one inside the other, each in another colour, and the two in the middle covered with silver and gold. He may have been told a little too much.',
  'Settlement.name.10805': 'Naqsh-e Rostam',
  'Settlement.desc.10805':
    'In a high cliff near Persepolis, four Persian kings were buried, Darius the Great among them. From far away, the fronts of their tombs look like crosses in the rock.\n\nHundreds of years later, the Sasanian kings had their victories carved below. In one of them, a Roman emperor kneels before Shapur I.',
  'Settlement.name.10806': 'Ctesiphon',
  'Settlement.desc.10806':
    'Ctesiphon on the Tigris was the winter capital of the Parthians and later of the Sasanians. It was among the largest cities in the world.\n\nThe arch of its throne hall still stands, some 37 metres high and built of bricks alone. No wider vault of plain brick is known from the ancient world.',
  'Settlement.name.10807': 'Bishapur',
  'Settlement.desc.10807':
    'King Shapur I had Bishapur built after his victory over the Romans in 260. Prisoners from the west worked on it, and so the floors of the palace show Roman mosaics with Persian faces.\n\nIn a cave above the gorge stands his statue, almost seven metres high, carved from a single dripstone.',
  'Settlement.name.10808': 'Gor',
  'Settlement.desc.10808':
    'Gor, near today’s Firuzabad, was a perfect circle, two kilometres wide, with a tower in its middle. Ardashir I founded it around 220, before he became king of kings.\n\nHis palace outside the town has some of the oldest large domes of Iran. They rest on square rooms, a trick that builders used ever after.',
};
