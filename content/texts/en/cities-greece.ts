/** The cities of Greece: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10201': 'Athens',
  'Settlement.desc.10201':
    'Athens lies around a steep rock, the Acropolis. In the 5th century BC its citizens began to vote on their own laws. Women, slaves and strangers had no voice yet, but the idea stayed in the world.\n\nThe Parthenon, the theatre and the questions of Socrates all belong to those years.',
  'Settlement.name.10202': 'Sparta',
  'Settlement.desc.10202':
    'Sparta had no walls for centuries. Its people said that the citizens were the wall. Boys trained for war from the age of seven, and girls learnt to run and wrestle, too.\n\nSpartans were known for short answers. We still call a brief reply laconic, after their land Laconia.',
  'Settlement.name.10203': 'Corinth',
  'Settlement.desc.10203':
    'Corinth sat on the narrow strip of land between two seas and earned well from both. Ships were even pulled across on a paved track, the Diolkos, to save the long way round.\n\nIts potters painted vases for half of the Mediterranean, and its builders gave columns a crown of leaves.',
  'Settlement.name.10204': 'Argos',
  'Settlement.desc.10204':
    'Argos is one of the oldest cities in Europe that has never been left. People have lived below its two hills for about five thousand years.\n\nNearby stood a famous temple of Hera, the queen of the gods. The theatre of Argos was cut into the rock and held some twenty thousand people.',
  'Settlement.name.10205': 'Mycenae',
  'Settlement.desc.10205':
    'Behind walls so heavy that later people thought giants had built them, the lords of Mycenae ruled in the Bronze Age. Two stone lions still guard the gate.\n\nIn the graves lay masks of gold. Homer sang of a king from here, Agamemnon, who sailed against Troy.',
  'Settlement.name.10206': 'Tiryns',
  'Settlement.desc.10206':
    'The walls of Tiryns are up to eight metres thick, and some of the blocks weigh many tons. The legend says that one-eyed giants, the Cyclopes, put them there.\n\nInside stood a palace with painted floors and a great round hearth. The hero Heracles is said to have lived here.',
  'Settlement.name.10207': 'Pylos',
  'Settlement.desc.10207':
    'The palace of Pylos belonged, as the poets tell, to wise old King Nestor. Around 1200 BC it burnt down, and the fire baked its clay tablets hard.\n\nSo we can still read them. They are written in an early form of Greek and list sheep, oil, wheels and the wages of the weavers.',
  'Settlement.name.10208': 'Knossos',
  'Settlement.desc.10208':
    'Knossos on Crete was the largest palace of the Minoans, with more than a thousand rooms, light wells and clay pipes for water. Dolphins swim across its painted walls.\n\nSo many corridors may have started the tale of the labyrinth, where the Minotaur waited in the dark.',
  'Settlement.name.10209': 'Phaistos',
  'Settlement.desc.10209':
    'The palace of Phaistos looks out over the widest plain of Crete. Its broad staircases and storerooms are almost 4,000 years old.\n\nA small clay disc was found here, stamped on both sides with 45 different signs in a spiral. Nobody has been able to read it yet.',
  'Settlement.name.10210': 'Akrotiri',
  'Settlement.desc.10210':
    'On the island of Santorini, a volcano buried the town of Akrotiri in the Bronze Age. The people seem to have left in time, as hardly anybody was found in the ruins.\n\nUnder the ash, houses of three floors survived, and so did paintings of swallows, lilies and a boy with his catch of fish.',
  'Settlement.name.10211': 'Delphi',
  'Settlement.desc.10211':
    'The Greeks took Delphi for the navel of the world. High on the slope of Mount Parnassus, a priestess called the Pythia answered questions in the name of Apollo.\n\nHer answers were famous for having two meanings. At the temple stood good advice for everyone: know yourself.',
  'Settlement.name.10212': 'Olympia',
  'Settlement.desc.10212':
    'Every four years, from 776 BC on, runners, wrestlers and charioteers met in Olympia. A truce let everyone travel there and home again in safety.\n\nThe winner received a wreath of olive leaves. In the temple sat a Zeus of gold and ivory, twelve metres high, a wonder of the world.',
  'Settlement.name.10213': 'Delos',
  'Settlement.desc.10213':
    'Delos is a tiny island, but the Greeks believed that Apollo and Artemis were born there. A row of marble lions has watched over the holy place for 2,600 years.\n\nLater it became a free port, where merchants from Italy to Syria traded and put mosaics into their houses.',
  'Settlement.name.10214': 'Epidaurus',
  'Settlement.desc.10214':
    'The sick came to Epidaurus to be healed. They slept in a hall of the god Asclepius and hoped that he would give them advice in a dream.\n\nMusic and plays were part of the cure. The theatre is so well built that you can hear a coin drop on the stage from the upper rows.',
  'Settlement.name.10215': 'Eleusis',
  'Settlement.desc.10215':
    'Each autumn, a long procession walked from Athens to Eleusis. There, people were let into the mysteries of Demeter, the goddess of grain, and her daughter Persephone.\n\nWhat happened in the great hall was secret. Thousands took part over many centuries, and they kept it so well that we still do not know.',
  'Settlement.name.10216': 'Dodona',
  'Settlement.desc.10216':
    'In the mountains of Epirus stood an old oak, and in the rustle of its leaves the priests heard the voice of Zeus. Dodona was said to be the oldest oracle of Greece.\n\nPeople scratched their questions on small sheets of lead. One man wanted to know who had stolen his blankets.',
  'Settlement.name.10217': 'Pella',
  'Settlement.desc.10217':
    'Pella was the capital of Macedon, and Alexander the Great was born here in 356 BC. His teacher was Aristotle.\n\nThe rich houses had floors of river pebbles, set into pictures of lion hunts and of Dionysus on a panther. They are among the finest pebble mosaics we know.',
  'Settlement.name.10218': 'Aigai',
  'Settlement.desc.10218':
    'Aigai, near today’s Vergina, was the first capital of Macedon, and its kings were buried here even later. In 1977 an untouched grave was opened beneath a great mound.\n\nIn a golden chest with a star on its lid lay the bones of a king, probably Philip II, the father of Alexander.',
  'Settlement.name.10219': 'Ephesus',
  'Settlement.desc.10219':
    'In Ephesus stood the temple of Artemis, one of the seven wonders of the world. In 356 BC a man set it on fire, only to become famous. The citizens built it up again.\n\nUnder the Romans the city grew to be one of the largest in the empire. The front of its library still stands.',
  'Settlement.name.10220': 'Miletus',
  'Settlement.desc.10220':
    'Miletus lay at the sea and founded dozens of towns around it. Here, about 600 BC, Thales and his pupils asked what the world is made of, and looked for answers in nature.\n\nAfter a war the city was built anew with straight streets. Many later towns copied its plan.',
  'Settlement.name.10221': 'Rhodes',
  'Settlement.desc.10221':
    'At the harbour of Rhodes stood the Colossus, a bronze statue of the sun god more than thirty metres high. After little more than fifty years, an earthquake broke it at the knees.\n\nThe island was known for its ships and its fair laws of the sea, which even the Romans took over.',
  'Settlement.name.10222': 'Halicarnassus',
  'Settlement.desc.10222':
    'Halicarnassus, today’s Bodrum, was the home of Herodotus, who travelled far and wrote down what he heard. He is called the father of history.\n\nFor her husband Mausolus, Queen Artemisia had a tomb built, so splendid that we call great tombs mausoleums to this day.',
  'Settlement.name.10223': 'Pergamon',
  'Settlement.desc.10223':
    'Pergamon climbs up a steep hill, with a theatre that makes you hold on to your seat. Its library was the great rival of Alexandria.\n\nWhen papyrus ran short, it is said, the people here wrote on fine leather instead. We call it parchment, after their city.',
  'Settlement.name.10224': 'Syracuse',
  'Settlement.desc.10224':
    'Greeks from Corinth founded Syracuse on Sicily in the 8th century BC. It became as large and as proud as Athens itself.\n\nArchimedes lived here. He understood levers and floating bodies, and his machines held up the Roman fleet for a long time.',
  'Settlement.name.10225': 'Poseidonia',
  'Settlement.desc.10225':
    'In the south of Italy, Greek settlers built Poseidonia, better known as Paestum. Three of its temples are among the best preserved of all.\n\nA painted grave from here shows a young man diving into the sea, with a calm line of water below him and two small trees at the side.',
  'Settlement.name.10226': 'Massalia',
  'Settlement.desc.10226':
    'Sailors from Phocaea founded Massalia around 600 BC. Today it is called Marseille and is the oldest city of France.\n\nIts merchants brought wine and olive trees to the land of the Gauls. Pytheas, a captain from here, sailed far to the north and told of a sun that hardly sets in summer.',
};
