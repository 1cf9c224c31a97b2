/** The cities of China: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10601': 'Liangzhu',
  'Settlement.desc.10601':
    'Circa 5000 anni fa la gente di Liangzhu coltivava il riso nel delta dello Yangtze. Costruì una città con le mura e undici dighe per domare l’acqua delle colline.\n\nLe opere più belle sono di giada: dischi rotondi e tubi quadrati con volti minuscoli, intagliati senza alcun metallo.',
  'Settlement.name.10602': 'Taosi',
  'Settlement.desc.10602':
    'Taosi si trovava nel nord della Cina intorno al 2300 a.C.: una città con le mura, con palazzi, quartieri poveri e un grande cimitero.\n\nTredici pilastri di terra formavano un semicerchio. Tra l’uno e l’altro si guardava dove sorgeva il sole, e si sapeva quando seminare. È uno degli osservatori più antichi che si conoscano.',
  'Settlement.name.10603': 'Erlitou',
  'Settlement.desc.10603':
    'Erlitou fu forse la capitale degli Xia, la prima dinastia secondo la tradizione cinese. Fiorì circa 3700 anni fa, con strade dritte e palazzi cinti da mura.\n\nNelle sue botteghe si fondeva il bronzo per farne coppe da vino. In una tomba c’era un drago fatto di oltre duemila pezzetti di turchese.',
  'Settlement.name.10604': 'Sanxingdui',
  'Settlement.desc.10604':
    'Nel 1986, nel Sichuan, alcuni operai trovarono due fosse piene di bronzo e avorio. Nessuno si aspettava lì una grande civiltà.\n\nLe maschere di Sanxingdui hanno occhi che sporgono come pioli, e un albero di bronzo è alto quasi quattro metri. Nessun libro dice chi le fece, più di 3000 anni fa.',
  'Settlement.name.10605': 'Zhengzhou',
  'Settlement.desc.10605':
    'Sotto l’odierna Zhengzhou c’è un’antica capitale degli Shang, di circa 3500 anni fa. Le sue mura di terra battuta erano lunghe sette chilometri, e ne restano dei pezzi tra le case.\n\nFuori dalle mura c’erano le botteghe di bronzo, osso e vasi. I mestieri rumorosi e fumosi dovevano restare fuori città.',
  'Settlement.name.10606': 'Anyang',
  'Settlement.desc.10606':
    'Anyang fu l’ultima capitale degli Shang. I suoi re interrogavano gli antenati sul raccolto, sul tempo o su un mal di denti, e facevano incidere le domande sulle ossa.\n\nSono gli scritti cinesi più antichi che si conoscano. La tomba di Fu Hao, regina e generale, custodiva centinaia di bronzi e di giade.',
  'Settlement.name.10607': 'Luoyang',
  'Settlement.desc.10607':
    'Luoyang fu capitale di molte dinastie, ancora e ancora, per più di mille anni. Qui, si dice, Laozi curava l’archivio reale prima di andarsene verso ovest.\n\nAl tempo degli Han gli studiosi si incontravano nella sua grande accademia, e qui l’imperatore vide per la prima volta la carta, nel 105.',
  'Settlement.name.10608': 'Linzi',
  'Settlement.desc.10608':
    'Linzi era la capitale di Qi e una delle città più vivaci del suo tempo. Un viaggiatore scrisse che la gente suonava il flauto e giocava a palla, e che le sue maniche, alzate tutte insieme, avrebbero fatto una tenda.\n\nAll’Accademia Jixia i pensatori di ogni scuola erano pagati per discutere. Poche città hanno avuto un’idea migliore.',
  'Settlement.name.10609': 'Xianyang',
  'Settlement.desc.10609':
    'Da Xianyang il re di Qin conquistò tutti i suoi rivali. Nel 221 a.C. divenne il Primo Imperatore e diede a tutto il paese una sola scrittura, gli stessi pesi e una sola larghezza per i carri.\n\nNon lontano, migliaia di soldati d’argilla fanno ancora la guardia alla sua tomba.',
  'Settlement.name.10610': 'Chang’an',
  'Settlement.desc.10610':
    'Chang’an, l’odierna Xi’an, vuol dire pace duratura. Qui cominciava la Via della Seta, o finiva, per chi veniva dall’altra parte.\n\nSotto i Tang, circa un milione di persone viveva nei suoi 108 quartieri cinti da mura. Al mercato occidentale si incontravano persiani, sogdiani e cammelli di cattivo umore.',
};
