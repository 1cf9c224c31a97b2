/** The cities of Persia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10801': 'Susa',
  'Settlement.desc.10801':
    'Susa é uma das cidades mais antigas do mundo. Há cerca de 6.000 anos já morava gente aqui, e ela foi o coração do Elam muito antes de os persas chegarem.\n\nDario I fez um palácio com arqueiros de tijolos coloridos. Daqui a Estrada Real seguia por 2.500 quilômetros até Sardes, e os mensageiros a venciam em uns nove dias.',
  'Settlement.name.10802': 'Pasárgada',
  'Settlement.desc.10802':
    'Ciro, o Grande, fundou Pasárgada no século VI a.C. como primeira capital do seu império. Os palácios ficavam em um jardim, dividido em quatro por canais de pedra.\n\nMuitos jardins posteriores seguem esse plano. O túmulo simples de Ciro, sobre seis degraus, durou mais que todo o esplendor em volta. E, sim, é a Pasárgada do poema.',
  'Settlement.name.10803': 'Persépolis',
  'Settlement.desc.10803':
    'Persépolis foi feita para os grandes dias. Na escadaria, esculpidos na pedra, caminham convidados do império inteiro com seus presentes: uma leoa, um camelo, tigelas, panos e mel.\n\nEm 330 a.C., o exército de Alexandre a incendiou. Tabuinhas de barro contam que os trabalhadores da obra recebiam salário, mulheres e homens.',
  'Settlement.name.10804': 'Ecbátana',
  'Settlement.desc.10804':
    'Ecbátana, hoje Hamadã, fica no alto das montanhas e é agradavelmente fresca no verão. Por isso os reis persas passavam aqui os meses quentes.\n\nHeródoto fala de sete muralhas, uma dentro da outra, cada uma de uma cor, e as duas do meio cobertas de prata e ouro. Talvez tenham exagerado um pouquinho com ele.',
  'Settlement.name.10805': 'Naqsh-e Rostam',
  'Settlement.desc.10805':
    'Em um penhasco alto perto de Persépolis foram sepultados quatro reis persas, entre eles Dario, o Grande. De longe, as fachadas dos túmulos parecem cruzes na rocha.\n\nSéculos depois, os reis sassânidas mandaram esculpir suas vitórias mais abaixo. Em uma delas, um imperador romano se ajoelha diante de Sapor I.',
  'Settlement.name.10806': 'Ctesifonte',
  'Settlement.desc.10806':
    'Ctesifonte, às margens do Tigre, era a capital de inverno dos partas e depois dos sassânidas. Estava entre as maiores cidades do mundo.\n\nO arco da sala do trono ainda está de pé, com uns 37 metros de altura e feito só de tijolos. Não se conhece no mundo antigo uma abóbada de tijolo simples mais larga.',
  'Settlement.name.10807': 'Bishapur',
  'Settlement.desc.10807':
    'O rei Sapor I mandou construir Bishapur depois da sua vitória sobre os romanos, em 260. Prisioneiros do oeste trabalharam na obra, e por isso os pisos do palácio têm mosaicos romanos com rostos persas.\n\nEm uma caverna acima do desfiladeiro está a estátua dele, com quase sete metros, talhada em uma única estalagmite.',
  'Settlement.name.10808': 'Gor',
  'Settlement.desc.10808':
    'Gor, perto da atual Firuzabad, era um círculo perfeito, com dois quilômetros de largura e uma torre no meio. Ardacher I a fundou por volta de 220, antes de se tornar rei dos reis.\n\nO palácio dele, fora da cidade, tem algumas das grandes cúpulas mais antigas do Irã. Elas se apoiam em salas quadradas, um truque que os construtores nunca mais largaram.',
};
