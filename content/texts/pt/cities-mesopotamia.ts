/** The cities of Mesopotamia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10301': 'Uruk',
  'Settlement.desc.10301':
    'Uruk costuma ser chamada de primeira grande cidade do mundo. Por volta de 3000 a.C., viviam aqui dezenas de milhares de pessoas, mais do que em qualquer lugar até então.\n\nAlguém tinha de contar tanta cevada e tanta ovelha. Assim começou a escrita, com sinaizinhos apertados no barro. Dizem que o herói Gilgamesh foi rei daqui.',
  'Settlement.name.10302': 'Ur',
  'Settlement.desc.10302':
    'Ur já ficou perto do mar e fazia comércio até o Indo. Seu grande zigurate, feito para o deus da lua Nanna há uns 4.100 anos, ainda se ergue sobre a planície.\n\nNos túmulos reais havia harpas de ouro, joias de pedra azul e um jogo de tabuleiro. Conhecemos as regras por uma tabuinha de barro, e dá para jogar até hoje.',
  'Settlement.name.10303': 'Eridu',
  'Settlement.desc.10303':
    'Para os sumérios, Eridu era a primeira de todas as cidades, onde a realeza desceu do céu. Há mais de 7.000 anos, já morava gente aqui.\n\nEles construíam um templo sobre as ruínas do outro, pelo menos dezessete em fila, para Enki, o deus esperto da água doce.',
  'Settlement.name.10304': 'Nippur',
  'Settlement.desc.10304':
    'Nippur nunca foi capital de um império, mas todo rei queria a sua bênção. Aqui ficava o templo de Enlil, o deus mais alto dos sumérios.\n\nDezenas de milhares de tabuinhas de barro foram achadas na cidade: canções, provérbios, contas e a lição de casa dos meninos que iam ser escribas.',
  'Settlement.name.10305': 'Babilônia',
  'Settlement.desc.10305':
    'Com o rei Hamurábi, a Babilônia virou o centro de um império. Ele mandou gravar na pedra quase trezentas leis, para todos verem.\n\nMil anos depois, Nabucodonosor deu à cidade a porta azul com leões e dragões. Seus estudiosos sabiam dizer com antecedência quando a lua ia escurecer.',
  'Settlement.name.10306': 'Nínive',
  'Settlement.desc.10306':
    'Nínive foi a última capital dos assírios e, por um tempo, a maior cidade do mundo. Canais levavam água das montanhas até os seus parques.\n\nO rei Assurbanípal juntou uma biblioteca de mais de trinta mil tabuinhas de barro. Graças a ele, podemos ler a história de Gilgamesh.',
  'Settlement.name.10307': 'Assur',
  'Settlement.desc.10307':
    'A cidade, o deus e todo o país dos assírios tinham o mesmo nome. Assur ficava em uma rocha sobre o Tigre, com o rio como fosso.\n\nSeus mercadores mandavam burros com estanho e panos por mais de mil quilômetros até a Anatólia. As cartas deles sobreviveram, e nelas as esposas cobram o dinheiro.',
  'Settlement.name.10308': 'Mari',
  'Settlement.desc.10308':
    'Mari ficava no Eufrates, a meio caminho entre a Suméria e a Síria, e ganhava a sua parte de todos que passavam. O palácio do rei Zimri-Lim tinha mais de 260 cômodos.\n\nQuando Hamurábi o destruiu, no século XVIII a.C., ficaram soterradas umas vinte mil tabuinhas, com notícias, receitas e até um pedido de gelo.',
};
