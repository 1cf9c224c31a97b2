/** The cities of the Andes: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10901': 'Caral',
  'Settlement.desc.10901':
    'Caral, no Peru, é mais ou menos da idade das pirâmides de Gizé e é a cidade mais antiga que se conhece na América. Sua gente ergueu grandes plataformas com sacos de pedras, trançados de junco.\n\nNenhuma arma foi achada aqui, mas sim 32 flautas feitas de ossos de pelicanos e condores.',
  'Settlement.name.10902': 'Chavín de Huántar',
  'Settlement.desc.10902':
    'Há uns 3.000 anos, peregrinos subiam até Chavín, a 3.200 metros de altitude. Dentro do templo, andavam por corredores escuros, enquanto a água rugia embaixo deles e soavam trombetas de concha.\n\nNo fim do caminho havia uma pedra alta, com presas e um sorriso. Ela ainda está lá.',
  'Settlement.name.10903': 'Tiwanaku',
  'Settlement.desc.10903':
    'Tiwanaku fica perto do lago Titicaca, a 3.800 metros de altitude. Os agricultores erguiam suas plantações entre canais de água, que à noite afastavam a geada.\n\nA Porta do Sol foi talhada em um único bloco. Os incas acreditavam que o mundo tinha sido criado aqui.',
  'Settlement.name.10904': 'Cusco',
  'Settlement.desc.10904':
    'Cusco era o centro do império inca, e há quem diga que tinha a forma de um puma. Da praça saíam quatro grandes estradas para as quatro partes do país.\n\nAs pedras dos muros se encaixam tão bem que não passa nem uma faca. Uma delas, em uma ruazinha estreita, tem doze ângulos.',
};
