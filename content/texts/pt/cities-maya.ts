/** The cities of the Maya: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10501': 'Tikal',
  'Settlement.desc.10501':
    'As pirâmides de Tikal olham por cima da copa das árvores da Guatemala. A mais alta tem uns 65 metros. No século VIII, dezenas de milhares de pessoas viviam em volta delas.\n\nNão havia rio, então juntavam a chuva em grandes tanques e a limpavam com areia. Hoje, quem manda no lugar são os bugios.',
  'Settlement.name.10502': 'Palenque',
  'Settlement.desc.10502':
    'Palenque fica onde as colinas de Chiapas encontram a planície, entre riachos e cachoeiras. O palácio tem uma torre de quatro andares, coisa rara entre os maias.\n\nNo fundo de uma pirâmide, o rei Pakal foi sepultado em 683 sob uma tampa de pedra esculpida, com uma máscara de jade no rosto.',
  'Settlement.name.10503': 'Copán',
  'Settlement.desc.10503':
    'Copán, em Honduras, era uma cidade de artistas. Seus reis mandavam se esculpir em pedras altas, tão fundo que quase saem andando delas.\n\nUma escadaria de 62 degraus conta a história da cidade em mais de dois mil sinais. É o texto mais longo que se conhece dos maias.',
  'Settlement.name.10504': 'Calakmul',
  'Settlement.desc.10504':
    'Calakmul era a sede dos Reis Serpente, os grandes rivais de Tikal. Mais de seis mil construções se escondem na floresta de Campeche.\n\nEm uma pirâmide, há pinturas da vida simples do dia a dia, o que é raro. Vende-se milho, sal e tabaco, e uma mulher de azul serve uma bebida quente.',
  'Settlement.name.10505': 'Uxmal',
  'Settlement.desc.10505':
    'A pirâmide mais alta de Uxmal tem os cantos arredondados. Diz a lenda que um anão com poderes mágicos a construiu em uma só noite. Na verdade, levou vários séculos.\n\nOs palácios vestem milhares de pedras esculpidas, montadas como um quebra-cabeça. Muitas mostram Chaac, o deus da chuva, com seu nariz comprido.',
  'Settlement.name.10506': 'Chichén Itzá',
  'Settlement.desc.10506':
    'A pirâmide de Chichén Itzá tem 365 degraus, um para cada dia do ano. Na primavera e no outono, o sol da tarde faz uma serpente de luz descer pelo seu lado.\n\nAo lado fica a maior quadra de jogo de bola da América antiga. O nome quer dizer: na boca do poço dos itzás.',
};
