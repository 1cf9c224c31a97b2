/** The cities of China: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10601': 'Liangzhu',
  'Settlement.desc.10601':
    'Some 5,000 years ago, the people of Liangzhu grew rice in the delta of the Yangtze. They built a walled city and eleven dams that tamed the water of the hills.\n\nTheir finest works are of jade: round discs and square tubes with tiny faces, cut without any metal.',
  'Settlement.name.10602': 'Taosi',
  'Settlement.desc.10602':
    'Taosi lay in the north of China around 2300 BC, a walled city with palaces, poor quarters and a great cemetery.\n\nThirteen pillars of earth stood in a half circle. Through the gaps between them, people watched where the sun rose and knew when to sow. It is one of the oldest observatories known.',
  'Settlement.name.10603': 'Erlitou',
  'Settlement.desc.10603':
    'Erlitou is a candidate for the capital of the Xia, the first dynasty in Chinese tradition. It flourished about 3,700 years ago, with straight roads and walled palaces.\n\nIn its workshops, bronze was cast into cups for wine. A dragon of more than two thousand pieces of turquoise lay in one of the graves.',
  'Settlement.name.10604': 'Sanxingdui',
  'Settlement.desc.10604':
    'In 1986, workers in Sichuan came upon two pits full of bronze and ivory. Nobody had expected a great civilization there.\n\nThe masks of Sanxingdui have eyes that stand out like pegs, and one bronze tree is almost four metres high. No book tells who made them, more than 3,000 years ago.',
  'Settlement.name.10605': 'Zhengzhou',
  'Settlement.desc.10605':
    'Beneath today’s Zhengzhou lies an early capital of the Shang, about 3,500 years old. Its wall of rammed earth was seven kilometres long, and parts of it still stand between the houses.\n\nOutside the wall lay the workshops for bronze, bone and pots. The loud and smoky trades had to stay out of town.',
  'Settlement.name.10606': 'Anyang',
  'Settlement.desc.10606':
    'Anyang was the last capital of the Shang. Its kings asked their ancestors about the harvest, the weather or a toothache and had the questions scratched into bones.\n\nThese are the oldest known Chinese writings. The grave of Fu Hao, a queen and general, held hundreds of bronzes and jades.',
  'Settlement.name.10607': 'Luoyang',
  'Settlement.desc.10607':
    'Luoyang was the capital of many dynasties, again and again for more than a thousand years. Here Laozi is said to have kept the royal archive before he rode away to the west.\n\nIn the Han period, scholars met at its great academy, and paper was first shown to the emperor in 105 AD.',
  'Settlement.name.10608': 'Linzi',
  'Settlement.desc.10608':
    'Linzi was the capital of Qi and one of the liveliest cities of its time. A traveller wrote that people there played the flute and kicked balls, and that their sleeves, raised together, would make a curtain.\n\nAt the Jixia Academy, thinkers of all schools were paid to argue. Few towns have had a better idea.',
  'Settlement.name.10609': 'Xianyang',
  'Settlement.desc.10609':
    'From Xianyang, the king of Qin conquered all his rivals. In 221 BC he became the First Emperor and gave the whole land one writing, one set of weights and one width for carts.\n\nNot far away, thousands of soldiers made of clay still guard his grave.',
  'Settlement.name.10610': 'Chang’an',
  'Settlement.desc.10610':
    'Chang’an, today’s Xi’an, means lasting peace. Here the Silk Road began, or ended, for those who came from the other side.\n\nUnder the Tang, about a million people lived in its 108 walled quarters. In the western market you could meet Persians, Sogdians and camels with a bad temper.',
};
