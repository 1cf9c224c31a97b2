/** The cities of the Andes: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10901': 'Caral',
  'Settlement.desc.10901':
    'Caral, au Pérou, est à peu près aussi vieille que les pyramides de Gizeh : c’est la plus ancienne ville connue d’Amérique. Ses habitants ont bâti de grandes plateformes avec des sacs de pierres tressés en roseau.\n\nOn n’y a trouvé aucune arme, mais 32 flûtes en os de pélican et de condor.',
  'Settlement.name.10902': 'Chavín de Huántar',
  'Settlement.desc.10902':
    'Il y a quelque 3000 ans, les pèlerins montaient à Chavín, à 3200 mètres d’altitude. Dans le temple, ils suivaient des couloirs obscurs, tandis que l’eau grondait sous leurs pieds et que sonnaient des conques.\n\nAu bout se dressait une haute pierre avec des crocs et un sourire. Elle y est encore.',
  'Settlement.name.10903': 'Tiwanaku',
  'Settlement.desc.10903':
    'Tiwanaku se trouve près du lac Titicaca, à 3800 mètres d’altitude. Ses paysans surélevaient leurs champs entre des canaux, et l’eau les protégeait du gel pendant la nuit.\n\nLa Porte du Soleil est taillée dans un seul bloc. Les Incas croyaient que le monde avait été créé ici.',
  'Settlement.name.10904': 'Cuzco',
  'Settlement.desc.10904':
    'Cuzco était le centre de l’empire inca, et certains disent que la ville avait la forme d’un puma. De sa place partaient quatre grandes routes vers les quatre parties du pays.\n\nLes pierres de ses murs sont si bien ajustées qu’un couteau n’y passe pas. L’une d’elles, dans une ruelle étroite, a douze angles.',
};
