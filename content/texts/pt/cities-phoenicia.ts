/** The cities of Phoenicia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10701': 'Biblos',
  'Settlement.desc.10701':
    'Há uns 7.000 anos mora gente em Biblos, sem interrupção. Daqui os navios levavam madeira de cedro ao Egito e voltavam com papiro.\n\nOs gregos compravam seu papiro neste porto e deram aos livros o nome da cidade. A palavra bíblia também vem de Biblos.',
  'Settlement.name.10702': 'Sídon',
  'Settlement.desc.10702':
    'Sídon era famosa pelo vidro e pelos panos púrpura. Por volta do século I a.C., alguém nesta costa descobriu como soprar vidro com um cano, e as garrafas ficaram baratas para todo mundo.\n\nHomero elogiou as taças de prata de Sídon. Elas eram o prêmio dos corredores mais velozes.',
  'Settlement.name.10703': 'Tiro',
  'Settlement.desc.10703':
    'Tiro ficava em uma ilha, com dois portos e muralhas altíssimas. Seus tintureiros tiravam a púrpura de caramujos do mar, milhares deles para um único manto. O cheiro devia ser inesquecível.\n\nQuando Alexandre chegou, em 332 a.C., construiu um aterro até a ilha. Levou sete meses, e até hoje a cidade está ligada à terra firme.',
  'Settlement.name.10704': 'Cartago',
  'Settlement.desc.10704':
    'Diz a lenda que a rainha Dido ganhou a terra que coubesse em um couro de boi. Ela o cortou em tirinhas finas e deu a volta em um morro inteiro.\n\nCartago virou a cidade mais rica do Ocidente. No seu porto de guerra redondo, mais de duzentos navios ficavam escondidos dos curiosos.',
  'Settlement.name.10705': 'Gadir',
  'Settlement.desc.10705':
    'Além das Colunas de Hércules, onde acabava o mar conhecido, os fenícios fundaram Gadir, hoje Cádis. É uma das cidades mais antigas da Europa Ocidental.\n\nVieram pela prata da Espanha e ficaram pelo atum. O molho de peixe fermentado deles era vendido em todo o Mediterrâneo.',
};
