/** The cities of China: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10601': 'Liangzhu',
  'Settlement.desc.10601':
    'Vor rund 5000 Jahren bauten die Leute von Liangzhu im Delta des Jangtse Reis an. Sie errichteten eine ummauerte Stadt und elf Dämme, die das Wasser aus den Hügeln zähmten.\n\nIhre feinsten Werke sind aus Jade: runde Scheiben und eckige Röhren mit winzigen Gesichtern, geschnitten ohne jedes Metall.',
  'Settlement.name.10602': 'Taosi',
  'Settlement.desc.10602':
    'Taosi lag um 2300 v. Chr. im Norden Chinas, eine ummauerte Stadt mit Palästen, ärmeren Vierteln und einem großen Friedhof.\n\nDreizehn Pfeiler aus Erde standen im Halbkreis. Durch die Lücken beobachtete man, wo die Sonne aufging, und wusste dann, wann es Zeit zum Säen war. Es ist eine der ältesten bekannten Sternwarten.',
  'Settlement.name.10603': 'Erlitou',
  'Settlement.desc.10603':
    'Erlitou könnte die Hauptstadt der Xia gewesen sein, der ersten Dynastie in der chinesischen Überlieferung. Vor etwa 3700 Jahren blühte es auf, mit geraden Straßen und ummauerten Palästen.\n\nIn den Werkstätten goss man Bronze zu Weinbechern. In einem Grab lag ein Drache aus mehr als zweitausend Stückchen Türkis.',
  'Settlement.name.10604': 'Sanxingdui',
  'Settlement.desc.10604':
    'Im Jahr 1986 stießen Arbeiter in Sichuan auf zwei Gruben voller Bronze und Elfenbein. Mit einer großen Kultur hatte hier niemand gerechnet.\n\nDie Masken von Sanxingdui haben Augen, die wie Zapfen vorstehen, und ein Baum aus Bronze ist fast vier Meter hoch. Wer sie vor mehr als 3000 Jahren schuf, steht in keinem Buch.',
  'Settlement.name.10605': 'Zhengzhou',
  'Settlement.desc.10605':
    'Unter dem heutigen Zhengzhou liegt eine frühe Hauptstadt der Shang, rund 3500 Jahre alt. Ihre Mauer aus gestampfter Erde war sieben Kilometer lang, und Teile davon stehen noch zwischen den Häusern.\n\nVor der Mauer lagen die Werkstätten für Bronze, Knochen und Töpfe. Wer laut war oder qualmte, musste draußen bleiben.',
  'Settlement.name.10606': 'Anyang',
  'Settlement.desc.10606':
    'Anyang war die letzte Hauptstadt der Shang. Die Könige befragten ihre Ahnen zur Ernte, zum Wetter oder zu einem schmerzenden Zahn und ließen die Fragen in Knochen ritzen.\n\nDas sind die ältesten bekannten chinesischen Schriften. Im Grab der Fu Hao, einer Königin und Feldherrin, lagen Hunderte Bronzen und Jaden.',
  'Settlement.name.10607': 'Luoyang',
  'Settlement.desc.10607':
    'Luoyang war über tausend Jahre lang immer wieder Hauptstadt, für viele Dynastien. Hier soll Laozi das königliche Archiv gehütet haben, bevor er nach Westen davonritt.\n\nIn der Han-Zeit trafen sich Gelehrte an der großen Akademie, und im Jahr 105 sah der Kaiser hier zum ersten Mal Papier.',
  'Settlement.name.10608': 'Linzi',
  'Settlement.desc.10608':
    'Linzi war die Hauptstadt von Qi und eine der lebhaftesten Städte ihrer Zeit. Ein Reisender schrieb, dass die Leute dort Flöte spielten und Bälle kickten und dass ihre erhobenen Ärmel zusammen einen Vorhang ergäben.\n\nAn der Jixia-Akademie wurden Denker aller Schulen fürs Streiten bezahlt. Eine bessere Idee hatten nur wenige Städte.',
  'Settlement.name.10609': 'Xianyang',
  'Settlement.desc.10609':
    'Von Xianyang aus besiegte der König von Qin alle seine Rivalen. Im Jahr 221 v. Chr. wurde er der Erste Kaiser und gab dem ganzen Land eine Schrift, gleiche Gewichte und eine Spurweite für die Wagen.\n\nNicht weit entfernt bewachen noch immer Tausende Soldaten aus Ton sein Grab.',
  'Settlement.name.10610': 'Chang’an',
  'Settlement.desc.10610':
    'Chang’an, das heutige Xi’an, heißt so viel wie dauerhafter Friede. Hier begann die Seidenstraße, oder sie endete hier, je nachdem, woher man kam.\n\nUnter den Tang lebten in den 108 ummauerten Vierteln etwa eine Million Menschen. Auf dem Westmarkt traf man Perser, Sogder und schlecht gelaunte Kamele.',
};
