/** The cities of Egypt: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10101': 'Memphis',
  'Settlement.desc.10101':
    'Memphis se trouvait là où la vallée du Nil s’ouvre sur son large delta. Elle fut fondée vers 3100 av. J.-C., quand la Haute et la Basse-Égypte ne firent plus qu’un seul pays.\n\nPendant des siècles, les rois gouvernèrent d’ici, et les artisans priaient Ptah, le dieu qui créa le monde en y pensant.',
  'Settlement.name.10102': 'Thèbes',
  'Settlement.desc.10102':
    'Thèbes, l’actuelle Louxor, était la grande ville du Nouvel Empire. Sur la rive est s’élevaient les temples de Karnak et de Louxor, reliés par une longue allée de sphinx.\n\nSur la rive ouest, dans la Vallée des Rois, les souverains espéraient dormir tranquilles. Toutânkhamon y est presque arrivé.',
  'Settlement.name.10103': 'Gizeh',
  'Settlement.desc.10103':
    'Trois grandes pyramides se dressent sur le plateau de Gizeh, bâties pour les rois Khéops, Khéphren et Mykérinos il y a quelque 4500 ans. Le Sphinx leur tient compagnie.\n\nLes ouvriers vivaient tout près, dans une ville avec boulangeries et brasseries. Leurs tombes montrent qu’on honorait leur travail.',
  'Settlement.name.10104': 'Saqqarah',
  'Settlement.desc.10104':
    'Saqqarah était le cimetière de Memphis. Vers 2650 av. J.-C., Imhotep y éleva une pyramide à six degrés pour le roi Djéser. C’est le plus ancien grand édifice en pierre de taille du monde.\n\nPlus tard, on y enterra aussi des animaux sacrés : des ibis, des chats et les puissants taureaux Apis.',
  'Settlement.name.10105': 'Abydos',
  'Settlement.desc.10105':
    'Les premiers rois d’Égypte furent enterrés dans le désert, près d’Abydos. Plus tard, on crut qu’Osiris lui-même, le maître de l’au-delà, y avait son tombeau.\n\nDes pèlerins venaient de tout le pays pour sa fête, et le roi Séthi Ier y laissa un temple dont les reliefs comptent parmi les plus beaux d’Égypte.',
  'Settlement.name.10106': 'Amarna',
  'Settlement.desc.10106':
    'Le roi Akhenaton ne voulait adorer que le soleil, et il lui fallait pour cela une ville neuve. Vers 1346 av. J.-C., Amarna surgit du désert en quelques années.\n\nPeu après sa mort, elle fut abandonnée. Le célèbre buste de la reine Néfertiti fut retrouvé dans l’atelier du sculpteur Thoutmôsis.',
  'Settlement.name.10107': 'Héliopolis',
  'Settlement.desc.10107':
    'Les Grecs l’appelaient la ville du soleil. À Héliopolis, les prêtres de Rê observaient le ciel et racontaient comment le monde était sorti de l’eau, au premier matin.\n\nLa plupart de ses pierres sont parties bâtir Le Caire. Un obélisque du roi Sésostris Ier se dresse encore là où on l’a érigé il y a 3900 ans.',
  'Settlement.name.10108': 'Hiérakonpolis',
  'Settlement.desc.10108':
    'Bien avant les pyramides, Hiérakonpolis était l’une des plus grandes villes du Nil. On y brassait la bière par cuves entières et l’on y gardait des bêtes sauvages, même des éléphants.\n\nSon temple abritait la palette de Narmer, une pierre sculptée qui montre l’un des premiers rois d’une Égypte unie.',
  'Settlement.name.10109': 'Éléphantine',
  'Settlement.desc.10109':
    'L’île Éléphantine est au milieu du Nil, à Assouan, là où des rapides marquaient jadis la frontière sud de l’Égypte. Les bateaux de Nubie y apportaient l’or, l’ébène et l’ivoire.\n\nDes marches graduées descendaient jusqu’au fleuve. Les prêtres y lisaient la hauteur de la crue, et donc la récolte de l’année.',
  'Settlement.name.10110': 'Avaris',
  'Settlement.desc.10110':
    'Avaris se trouvait dans l’est du delta : un port plein de gens venus de partout. Au XVIIe siècle av. J.-C., elle devint la capitale des Hyksôs, des souverains aux racines d’Asie occidentale.\n\nAvec eux, le cheval et le char se répandirent en Égypte. On y a aussi trouvé des peintures murales dans le style de la Crète.',
  'Settlement.name.10111': 'Alexandrie',
  'Settlement.desc.10111':
    'Alexandre le Grand fonda cette ville au bord de la mer en 331 av. J.-C. Son phare, sur l’île de Pharos, était l’une des sept merveilles du monde.\n\nDes savants de partout se retrouvaient dans sa bibliothèque. L’un d’eux, Ératosthène, mesura la Terre avec un bâton, une ombre et une bonne idée.',
};
