/** The cities of the Indus Valley: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10401': 'Mohenjo-daro',
  'Settlement.desc.10401':
    'Il y a environ 4500 ans, Mohenjo-daro était l’une des plus grandes villes du monde. Ses rues étaient droites, et presque chaque maison avait une salle d’eau avec écoulement.\n\nAu milieu se trouvait un grand bain, rendu étanche avec du bitume. On n’a trouvé aucun palais, et personne ne sait qui gouvernait ici.',
  'Settlement.name.10402': 'Harappa',
  'Settlement.desc.10402':
    'Harappa a donné son nom à toute une civilisation. Paysans, potiers et fabricants de perles y vécurent pendant des siècles, et tous utilisaient des briques aux mêmes proportions.\n\nDe petits sceaux de pierre montrent des taureaux, des éléphants et une bête à une seule corne. Les signes au-dessus n’ont toujours pas été lus.',
  'Settlement.name.10403': 'Dholavira',
  'Settlement.desc.10403':
    'Dholavira se dressait sur une île, dans un désert de sel. Ses habitants creusèrent d’immenses bassins dans le roc et gardèrent chaque goutte d’une pluie très rare.\n\nAu-dessus d’une porte était accroché un panneau de dix grands signes en pierre blanche. C’est peut-être la plus vieille enseigne du monde, mais nous ne savons pas la lire.',
  'Settlement.name.10404': 'Lothal',
  'Settlement.desc.10404':
    'Lothal était près du golfe de Khambhat, dans l’ouest de l’Inde. On y a trouvé un grand bassin de briques cuites, long de plus de deux cents mètres. Beaucoup y voient l’un des plus vieux docks du monde.\n\nSes artisans faisaient des perles de cornaline si fines qu’on les portait jusque dans la lointaine Mésopotamie.',
  'Settlement.name.10405': 'Rakhigarhi',
  'Settlement.desc.10405':
    'Sous les maisons d’un village paisible du nord de l’Inde repose Rakhigarhi, peut-être la plus grande de toutes les villes de l’Indus. Seule une petite partie a été fouillée.\n\nTrouvés jusqu’ici : des égouts pavés, des fours, des bijoux d’or et de pierre, et beaucoup de jouets. Les enfants d’ici avaient de petits chariots d’argile.',
  'Settlement.name.10406': 'Kalibangan',
  'Settlement.desc.10406':
    'Kalibangan veut dire bracelets noirs. D’innombrables morceaux de vieux bracelets d’argile couvrent ses buttes.\n\nÀ côté de la ville, le sol gardait encore les sillons d’un champ labouré il y a près de 5000 ans. C’est l’un des plus vieux que l’on connaisse, et les paysans du coin labourent toujours selon le même dessin.',
  'Settlement.name.10407': 'Chanhu-daro',
  'Settlement.desc.10407':
    'Chanhu-daro était une petite ville avec énormément d’ateliers. On y taillait des sceaux, on coulait le cuivre et on perçait des perles de pierre dure, certaines longues comme un doigt.\n\nUne petite brique a même gardé les traces d’un chien qui poursuivait un chat, avant qu’elle ne soit sèche.',
  'Settlement.name.10408': 'Mehrgarh',
  'Settlement.desc.10408':
    'Bien avant les grandes villes, vers 7000 av. J.-C., les gens de Mehrgarh se mirent à cultiver l’orge et le blé et à élever des chèvres et des bœufs. C’est l’un des plus vieux villages de paysans d’Asie du Sud.\n\nOn n’y craignait pas le dentiste. Des dents y furent percées avec de minuscules pointes de silex, il y a environ 9000 ans.',
  'Settlement.name.10409': 'Surkotada',
  'Settlement.desc.10409':
    'Surkotada était une petite ville fortifiée du Gujarat, avec des murs de pierre et de brique crue et une porte coudée qui décourageait les visiteurs indésirables.\n\nDes os trouvés ici pourraient être ceux de chevaux, et les savants en débattent depuis des décennies. Les chevaux, si c’en était, n’ont rien dit.',
};
