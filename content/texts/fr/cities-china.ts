/** The cities of China: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10601': 'Liangzhu',
  'Settlement.desc.10601':
    'Il y a environ 5000 ans, les gens de Liangzhu cultivaient le riz dans le delta du Yangzi. Ils ont bâti une ville fortifiée et onze barrages pour dompter l’eau des collines.\n\nLeurs plus belles œuvres sont en jade : des disques ronds et des tubes carrés ornés de visages minuscules, taillés sans le moindre métal.',
  'Settlement.name.10602': 'Taosi',
  'Settlement.desc.10602':
    'Vers 2300 av. J.-C., Taosi était dans le nord de la Chine une ville fortifiée, avec des palais, des quartiers pauvres et un grand cimetière.\n\nTreize piliers de terre s’y dressaient en demi-cercle. Entre eux, on observait où se levait le soleil, et l’on savait quand semer. C’est l’un des plus vieux observatoires connus.',
  'Settlement.name.10603': 'Erlitou',
  'Settlement.desc.10603':
    'Erlitou fut peut-être la capitale des Xia, la première dynastie de la tradition chinoise. Elle prospérait il y a quelque 3700 ans, avec ses rues droites et ses palais entourés de murs.\n\nDans ses ateliers, on coulait le bronze en coupes à vin. Dans une tombe dormait un dragon fait de plus de deux mille morceaux de turquoise.',
  'Settlement.name.10604': 'Sanxingdui',
  'Settlement.desc.10604':
    'En 1986, au Sichuan, des ouvriers tombèrent sur deux fosses pleines de bronze et d’ivoire. Personne ne s’attendait à trouver là une grande civilisation.\n\nLes masques de Sanxingdui ont des yeux qui sortent comme des chevilles, et un arbre de bronze mesure près de quatre mètres. Aucun livre ne dit qui les a faits, il y a plus de 3000 ans.',
  'Settlement.name.10605': 'Zhengzhou',
  'Settlement.desc.10605':
    'Sous l’actuelle Zhengzhou repose une ancienne capitale des Shang, vieille d’environ 3500 ans. Son mur de terre battue faisait sept kilomètres, et il en reste des morceaux entre les maisons.\n\nLes ateliers de bronze, d’os et de poterie se trouvaient hors les murs. Les métiers bruyants ou enfumés restaient dehors.',
  'Settlement.name.10606': 'Anyang',
  'Settlement.desc.10606':
    'Anyang fut la dernière capitale des Shang. Ses rois interrogeaient leurs ancêtres sur les moissons, le temps ou une rage de dents, et faisaient graver les questions sur des os.\n\nCe sont les plus anciens écrits chinois connus. La tombe de Fu Hao, reine et générale, renfermait des centaines de bronzes et de jades.',
  'Settlement.name.10607': 'Luoyang',
  'Settlement.desc.10607':
    'Luoyang fut la capitale de nombreuses dynasties, encore et encore, pendant plus de mille ans. C’est ici, dit-on, que Laozi gardait les archives royales avant de s’en aller vers l’ouest.\n\nSous les Han, les savants se retrouvaient à sa grande académie, et c’est ici que l’empereur vit du papier pour la première fois, en 105.',
  'Settlement.name.10608': 'Linzi',
  'Settlement.desc.10608':
    'Linzi était la capitale du Qi et l’une des villes les plus animées de son temps. Un voyageur écrivit qu’on y jouait de la flûte et du ballon, et que les manches levées de ses habitants feraient tout un rideau.\n\nÀ l’académie Jixia, des penseurs de toutes les écoles étaient payés pour se disputer. Peu de villes ont eu meilleure idée.',
  'Settlement.name.10609': 'Xianyang',
  'Settlement.desc.10609':
    'C’est de Xianyang que le roi de Qin soumit tous ses rivaux. En 221 av. J.-C., il devint le Premier Empereur et donna à tout le pays une seule écriture, les mêmes poids et la même largeur de chariot.\n\nNon loin de là, des milliers de soldats d’argile gardent toujours son tombeau.',
  'Settlement.name.10610': 'Chang’an',
  'Settlement.desc.10610':
    'Chang’an, l’actuelle Xi’an, veut dire paix durable. La route de la soie commençait ici, ou y finissait, pour qui venait de l’autre côté.\n\nSous les Tang, environ un million de personnes vivaient dans ses 108 quartiers clos. Au marché de l’ouest, on croisait des Perses, des Sogdiens et des chameaux de mauvaise humeur.',
};
