/** The cities of the Indus Valley: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10401': 'Mohenjo-daro',
  'Settlement.desc.10401':
    'Há uns 4.500 anos, Mohenjo-daro era uma das maiores cidades do mundo. As ruas eram retas, e quase toda casa tinha banheiro com esgoto.\n\nNo meio ficava um grande tanque de banho, vedado com betume. Nenhum palácio foi achado, e ninguém sabe quem mandava aqui.',
  'Settlement.name.10402': 'Harapa',
  'Settlement.desc.10402':
    'Harapa deu nome a uma civilização inteira. Agricultores, oleiros e fazedores de contas viveram aqui por muitos séculos, e todos usavam tijolos com as mesmas proporções.\n\nPequenos selos de pedra mostram touros, elefantes e um animal de um chifre só. Os sinais em cima deles não foram lidos até hoje.',
  'Settlement.name.10403': 'Dholavira',
  'Settlement.desc.10403':
    'Dholavira ficava em uma ilha no meio de um deserto de sal. Sua gente cavou enormes tanques na rocha e guardava cada gota da rara chuva.\n\nAcima de um portão havia uma placa com dez grandes sinais de pedra branca. Pode ser a placa mais antiga do mundo, mas não sabemos ler o que ela diz.',
  'Settlement.name.10404': 'Lothal',
  'Settlement.desc.10404':
    'Lothal ficava perto do golfo de Khambhat, no oeste da Índia. Ali se achou um grande tanque de tijolos cozidos, com mais de duzentos metros. Para muitos, é uma das docas mais antigas do mundo.\n\nSeus artesãos faziam contas de cornalina tão finas que eram usadas até na distante Mesopotâmia.',
  'Settlement.name.10405': 'Rakhigarhi',
  'Settlement.desc.10405':
    'Debaixo das casas de uma aldeia tranquila no norte da Índia está Rakhigarhi, talvez a maior de todas as cidades do Indo. Só uma pequena parte foi escavada.\n\nAté agora apareceram esgotos calçados, fornos, joias de ouro e pedra e muitos brinquedos. As crianças daqui tinham carrinhos de barro.',
  'Settlement.name.10406': 'Kalibangan',
  'Settlement.desc.10406':
    'O nome Kalibangan quer dizer pulseiras pretas. Inúmeros pedaços de velhos braceletes de barro estão espalhados pelos seus montes.\n\nAo lado da cidade, o solo ainda mostrava os sulcos de uma roça, arada há quase 5.000 anos. É uma das mais antigas do gênero, e os agricultores da região ainda aram com o mesmo desenho.',
  'Settlement.name.10407': 'Chanhudaro',
  'Settlement.desc.10407':
    'Chanhudaro era uma cidade pequena com oficinas por toda parte. Aqui se gravavam selos, se fundia cobre e se furavam contas de pedra dura, algumas compridas como um dedo.\n\nUm tijolinho guardou até as pegadas de um cachorro que correu atrás de um gato por cima dele, antes de secar.',
  'Settlement.name.10408': 'Mehrgarh',
  'Settlement.desc.10408':
    'Muito antes das grandes cidades, por volta de 7000 a.C., o povo de Mehrgarh começou a plantar cevada e trigo e a criar cabras e bois. É uma das aldeias agrícolas mais antigas do sul da Ásia.\n\nOs dentistas eram corajosos. Alguns dentes achados aqui foram furados com pontinhas de sílex, há cerca de 9.000 anos.',
  'Settlement.name.10409': 'Surkotada',
  'Settlement.desc.10409':
    'Surkotada era uma cidadezinha fortificada em Gujarate, com muros de pedra e adobe e um portão em curva que deixava de fora as visitas indesejadas.\n\nOssos achados aqui talvez sejam de cavalos, e os estudiosos discutem isso há décadas. Os cavalos, se é que eram cavalos, ficaram calados.',
};
