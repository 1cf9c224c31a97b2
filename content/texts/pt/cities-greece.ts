/** The cities of Greece: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10201': 'Atenas',
  'Settlement.desc.10201':
    'Atenas fica em volta de uma rocha íngreme, a Acrópole. No século V a.C., os cidadãos começaram a votar as próprias leis. Mulheres, escravos e estrangeiros ainda não tinham voz, mas a ideia ficou no mundo.\n\nO Partenon, o teatro e as perguntas de Sócrates são todos daqueles anos.',
  'Settlement.name.10202': 'Esparta',
  'Settlement.desc.10202':
    'Por séculos, Esparta não teve muralhas. A gente de lá dizia que a muralha eram os cidadãos. Os meninos treinavam para a guerra desde os sete anos, e as meninas também aprendiam a correr e lutar.\n\nOs espartanos eram famosos pelas respostas curtas. Até hoje chamamos quem fala pouco de lacônico, por causa da terra deles, a Lacônia.',
  'Settlement.name.10203': 'Corinto',
  'Settlement.desc.10203':
    'Corinto ficava na estreita faixa de terra entre dois mares e ganhava bem com os dois. Os navios chegavam a ser puxados por uma pista calçada, o Diolkos, para evitar a volta comprida.\n\nSeus oleiros pintavam vasos para meio Mediterrâneo, e seus construtores puseram nas colunas uma coroa de folhas.',
  'Settlement.name.10204': 'Argos',
  'Settlement.desc.10204':
    'Argos é uma das cidades mais antigas da Europa que nunca foram abandonadas. Há uns cinco mil anos, vive gente ao pé dos seus dois morros.\n\nAli perto ficava um templo famoso de Hera, a rainha dos deuses. O teatro de Argos foi talhado na rocha e recebia umas vinte mil pessoas.',
  'Settlement.name.10205': 'Micenas',
  'Settlement.desc.10205':
    'Atrás de muros tão pesados que mais tarde se pensou em obra de gigantes, os senhores de Micenas reinavam na Idade do Bronze. Dois leões de pedra ainda guardam a porta.\n\nNos túmulos havia máscaras de ouro. Homero cantou um rei daqui, Agamenon, que navegou contra Troia.',
  'Settlement.name.10206': 'Tirinto',
  'Settlement.desc.10206':
    'Os muros de Tirinto têm até oito metros de espessura, e alguns blocos pesam muitas toneladas. Diz a lenda que gigantes de um olho só, os ciclopes, os puseram ali.\n\nLá dentro havia um palácio com pisos pintados e um grande fogão redondo. Dizem que o herói Héracles morou aqui.',
  'Settlement.name.10207': 'Pilos',
  'Settlement.desc.10207':
    'O palácio de Pilos, contam os poetas, era do velho e sábio rei Nestor. Por volta de 1200 a.C. ele pegou fogo, e as chamas cozeram as tabuinhas de barro.\n\nPor isso ainda podemos lê-las. Estão em uma forma antiga de grego e fazem listas de ovelhas, azeite, rodas e o pagamento das tecelãs.',
  'Settlement.name.10208': 'Cnossos',
  'Settlement.desc.10208':
    'Cnossos, em Creta, era o maior palácio dos minoicos, com mais de mil cômodos, poços de luz e canos de barro para a água. Golfinhos nadam pelas paredes pintadas.\n\nTantos corredores podem ter dado origem à história do labirinto, onde o Minotauro esperava no escuro.',
  'Settlement.name.10209': 'Festo',
  'Settlement.desc.10209':
    'O palácio de Festo olha para a planície mais larga de Creta. Suas escadarias amplas e seus depósitos têm quase 4.000 anos.\n\nAqui foi achado um pequeno disco de barro, carimbado dos dois lados com 45 sinais diferentes em espiral. Até hoje, ninguém conseguiu lê-lo.',
  'Settlement.name.10210': 'Acrotíri',
  'Settlement.desc.10210':
    'Na ilha de Santorini, um vulcão soterrou a cidade de Acrotíri na Idade do Bronze. Parece que os moradores saíram a tempo, pois quase ninguém foi achado nas ruínas.\n\nSob as cinzas, sobreviveram casas de três andares e pinturas de andorinhas, de lírios e de um menino com os peixes que pescou.',
  'Settlement.name.10211': 'Delfos',
  'Settlement.desc.10211':
    'Para os gregos, Delfos era o umbigo do mundo. No alto da encosta do monte Parnaso, uma sacerdotisa chamada Pítia respondia a perguntas em nome de Apolo.\n\nSuas respostas eram famosas por terem dois sentidos. No templo havia um bom conselho para todos: conhece-te a ti mesmo.',
  'Settlement.name.10212': 'Olímpia',
  'Settlement.desc.10212':
    'A cada quatro anos, desde 776 a.C., corredores, lutadores e condutores de carros se encontravam em Olímpia. Uma trégua deixava todos irem e voltarem em segurança.\n\nO vencedor ganhava uma coroa de folhas de oliveira. No templo estava sentado um Zeus de ouro e marfim, com doze metros de altura, uma maravilha do mundo.',
  'Settlement.name.10213': 'Delos',
  'Settlement.desc.10213':
    'Delos é uma ilha minúscula, mas os gregos acreditavam que Apolo e Ártemis nasceram ali. Há 2.600 anos, uma fila de leões de mármore cuida do lugar sagrado.\n\nMais tarde virou um porto livre, onde mercadores da Itália à Síria faziam negócios e enchiam as casas de mosaicos.',
  'Settlement.name.10214': 'Epidauro',
  'Settlement.desc.10214':
    'Os doentes vinham a Epidauro para se curar. Dormiam em um salão do deus Asclépio e esperavam receber dele um conselho em sonho.\n\nMúsica e teatro faziam parte do tratamento. O teatro é tão bem construído que, das últimas fileiras, se ouve uma moeda cair no palco.',
  'Settlement.name.10215': 'Elêusis',
  'Settlement.desc.10215':
    'Todo outono, uma longa procissão ia a pé de Atenas a Elêusis. Lá as pessoas conheciam os mistérios de Deméter, a deusa dos cereais, e de sua filha Perséfone.\n\nO que acontecia no grande salão era segredo. Milhares participaram ao longo dos séculos e guardaram tão bem o segredo que até hoje não sabemos.',
  'Settlement.name.10216': 'Dodona',
  'Settlement.desc.10216':
    'Nas montanhas do Epiro havia um velho carvalho, e no farfalhar das folhas os sacerdotes ouviam a voz de Zeus. Dizia-se que Dodona era o oráculo mais antigo da Grécia.\n\nAs pessoas riscavam suas perguntas em folhinhas de chumbo. Um homem queria saber quem tinha roubado seus cobertores.',
  'Settlement.name.10217': 'Pela',
  'Settlement.desc.10217':
    'Pela era a capital da Macedônia, e Alexandre, o Grande, nasceu aqui em 356 a.C. Seu professor foi Aristóteles.\n\nAs casas ricas tinham pisos de seixos do rio, que formavam cenas de caça ao leão e Dioniso montado em uma pantera. Estão entre os mais belos mosaicos de seixos que conhecemos.',
  'Settlement.name.10218': 'Egas',
  'Settlement.desc.10218':
    'Egas, perto da atual Vergina, foi a primeira capital da Macedônia, e seus reis continuaram sendo enterrados aqui. Em 1977, abriu-se um túmulo intacto debaixo de um grande monte de terra.\n\nEm um cofre de ouro com uma estrela na tampa estavam os ossos de um rei, provavelmente Filipe II, o pai de Alexandre.',
  'Settlement.name.10219': 'Éfeso',
  'Settlement.desc.10219':
    'Em Éfeso ficava o templo de Ártemis, uma das sete maravilhas do mundo. Em 356 a.C., um homem pôs fogo nele só para ficar famoso. Os cidadãos o reconstruíram.\n\nSob os romanos, a cidade virou uma das maiores do império. A fachada da biblioteca ainda está de pé.',
  'Settlement.name.10220': 'Mileto',
  'Settlement.desc.10220':
    'Mileto ficava à beira-mar e fundou dezenas de cidades pelo caminho. Aqui, por volta de 600 a.C., Tales e seus alunos perguntaram de que é feito o mundo, e foram buscar a resposta na natureza.\n\nDepois de uma guerra, a cidade foi refeita com ruas retas. Muitas outras copiaram o seu plano.',
  'Settlement.name.10221': 'Rodes',
  'Settlement.desc.10221':
    'No porto de Rodes ficava o Colosso, uma estátua de bronze do deus do sol com mais de trinta metros. Pouco mais de cinquenta anos depois, um terremoto a quebrou na altura dos joelhos.\n\nA ilha era conhecida pelos navios e pelas leis justas do mar, que até os romanos adotaram.',
  'Settlement.name.10222': 'Halicarnasso',
  'Settlement.desc.10222':
    'Halicarnasso, hoje Bodrum, era a terra de Heródoto, que viajou longe e anotou tudo o que ouviu. Ele é chamado de pai da história.\n\nPara o marido, Mausolo, a rainha Artemísia mandou fazer um túmulo tão esplêndido que até hoje chamamos os grandes túmulos de mausoléus.',
  'Settlement.name.10223': 'Pérgamo',
  'Settlement.desc.10223':
    'Pérgamo sobe por um morro íngreme, com um teatro que faz a gente se agarrar ao assento. Sua biblioteca era a grande rival da de Alexandria.\n\nContam que, quando faltou papiro, o povo daqui passou a escrever em couro fino. Nós o chamamos de pergaminho, por causa da cidade.',
  'Settlement.name.10224': 'Siracusa',
  'Settlement.desc.10224':
    'Gregos de Corinto fundaram Siracusa, na Sicília, no século VIII a.C. Ela ficou tão grande e tão orgulhosa quanto a própria Atenas.\n\nArquimedes morava aqui. Ele entendia de alavancas e de corpos que boiam, e suas máquinas seguraram a frota romana por um bom tempo.',
  'Settlement.name.10225': 'Posidônia',
  'Settlement.desc.10225':
    'No sul da Itália, colonos gregos construíram Posidônia, mais conhecida como Pesto. Três dos seus templos estão entre os mais bem conservados de todos.\n\nUm túmulo pintado mostra um jovem mergulhando no mar, com a linha calma da água embaixo e duas arvorezinhas ao lado.',
  'Settlement.name.10226': 'Massália',
  'Settlement.desc.10226':
    'Marinheiros da Foceia fundaram Massália por volta de 600 a.C. Hoje ela se chama Marselha e é a cidade mais antiga da França.\n\nSeus mercadores levaram vinho e oliveiras à terra dos gauleses. Píteas, um capitão daqui, navegou muito para o norte e contou de um sol que mal se põe no verão.',
};
