/** The cities of the Maya: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10501': 'Tikal',
  'Settlement.desc.10501':
    'Les pyramides de Tikal dépassent la cime des arbres du Guatemala. La plus haute mesure environ 65 mètres. Au VIIIe siècle, des dizaines de milliers de personnes vivaient tout autour.\n\nIl n’y avait pas de rivière, alors on recueillait la pluie dans de grands bassins et on la filtrait avec du sable. Aujourd’hui, l’endroit est aux singes hurleurs.',
  'Settlement.name.10502': 'Palenque',
  'Settlement.desc.10502':
    'Palenque se trouve là où les collines du Chiapas rejoignent la plaine, parmi les ruisseaux et les cascades. Son palais a une tour de quatre étages, chose rare chez les Mayas.\n\nAu cœur d’une pyramide, le roi Pakal fut déposé en 683 sous un couvercle de pierre sculptée, un masque de jade sur le visage.',
  'Settlement.name.10503': 'Copán',
  'Settlement.desc.10503':
    'Copán, au Honduras, était une ville d’artistes. Ses rois se faisaient sculpter dans de hautes pierres, si profondément qu’ils semblent en sortir.\n\nUn escalier de 62 marches raconte l’histoire de la ville en plus de deux mille signes. C’est le plus long texte maya connu.',
  'Settlement.name.10504': 'Calakmul',
  'Settlement.desc.10504':
    'Calakmul était le siège des rois serpents, les grands rivaux de Tikal. Plus de six mille bâtiments se cachent dans la forêt de Campeche.\n\nSur une pyramide, des peintures montrent la vie de tous les jours, ce qui est rare. On y vend du maïs, du sel et du tabac, et une femme en bleu sert une boisson chaude.',
  'Settlement.name.10505': 'Uxmal',
  'Settlement.desc.10505':
    'La plus haute pyramide d’Uxmal a des angles arrondis. La légende dit qu’un nain magicien l’a bâtie en une seule nuit. En vérité, il a fallu plusieurs siècles.\n\nLes palais portent des milliers de pierres sculptées, assemblées comme un puzzle. Beaucoup montrent Chaac, le dieu de la pluie, avec son long nez.',
  'Settlement.name.10506': 'Chichén Itzá',
  'Settlement.desc.10506':
    'La pyramide de Chichén Itzá a 365 marches, une pour chaque jour de l’année. Au printemps et à l’automne, le soleil du soir fait glisser un serpent de lumière le long de ses flancs.\n\nÀ côté se trouve le plus grand terrain de jeu de balle de l’ancienne Amérique. Son nom veut dire : au bord du puits des Itzás.',
};
