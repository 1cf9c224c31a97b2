/** The collection: buildings, wonders, celebrities, civilizations. And the wonder on the map. */
export default {
  'BookPage.title.building': 'Construções',
  'BookPage.title.wonder': 'Maravilhas',
  'BookPage.title.celebrity': 'Celebridades',
  'BookPage.title.faction': 'Diplomacia',
  'BookPage.label.process': 'Encontradas',

  // The progress follows.
  'CollectionBuff.name.1': 'Cartas da Idade da Pedra',
  'CollectionBuff.name.2': 'Cartas da Idade do Bronze',
  'CollectionBuff.name.3': 'Cartas da Idade do Ferro',
  'CollectionBuff.name.4': 'Maravilhas',
  'CollectionBuff.name.5': 'Líderes',
  'CollectionBuff.name.6': 'Sábios',
  'CollectionBuff.name.7': 'Pioneiros',
  'CollectionBuff.name.8': 'Artesãos',
  'CollectionBuff.label.max': 'MÁX',

  'BookWonderDetailView.btn.unlock': 'Ativar',
  'BookWonderDetailView.btn.share': 'Compartilhar',

  'BookWonderReward.preview.title': 'Prêmios da maravilha',
  'BookWonderReward.preview.desc': 'Ativar a maravilha traz estas recompensas',

  'Wonder.name.1': 'Göbekli Tepe',
  'Wonder.desc.1':
    'Círculos de pilares esculpidos numa colina da Anatólia, mais antigos que qualquer cidade. Quem os ergueu, há mais de 11.000 anos, não tinha metal, nem roda, nem panela. Mas sabia esculpir raposas, abutres e escorpiões, e devia ter muitos amigos.',
  'Wonder.name.2': 'Pirâmide de Quéops',
  'Wonder.desc.2':
    'Dois milhões de blocos e uma só ponta. Por muito tempo, nada foi mais alto. Um homem chamado Merer trazia calcário pelo Nilo e escrevia um diário. É o papiro escrito mais antigo que conhecemos, e fala quase só de passeios de barco.',
  'Wonder.name.3': 'Stonehenge',
  'Wonder.desc.3':
    'No dia mais longo, o sol nasce exatamente onde deve. Em 1915, Cecil Chubb comprou as pedras em um leilão. Dizem que ele tinha ido atrás de umas cadeiras. Três anos depois, deu tudo de presente ao país.',
  'Wonder.name.4': 'Moais',
  'Wonder.desc.4':
    'Rostos de pedra na Ilha de Páscoa, de olho nas aldeias. Na ilha sempre disseram que as estátuas vieram andando. Em 2012, dezoito pessoas tentaram com cordas, e uma cópia de quatro toneladas saiu andando mesmo.',
  'Wonder.name.5': 'Palácio de Cnossos',
  'Wonder.desc.5':
    'Tantos cômodos que uma lenda se perdeu lá dentro. Em uma das paredes, gente dá cambalhota por cima de um touro correndo. Os estudiosos ainda discutem como se fazia isso. Ao touro ninguém perguntou.',
  'Wonder.name.6': 'Partenon',
  'Wonder.desc.6':
    'Nem uma linha reta, e mesmo assim parece perfeito. As colunas são um pouco barrigudas e se inclinam para dentro. Se continuassem crescendo, se encontrariam bem acima das nuvens. Já o templo ficou de pé em uns nove anos.',
  'Wonder.name.7': 'Exército de terracota',
  'Wonder.desc.7':
    'Milhares de soldados de barro, e nenhum rosto repetido. Foram achados em 1974 por agricultores que cavavam um poço. Antes os soldados eram pintados, de vermelho, de verde e até de roxo. O Primeiro Imperador queria o além em cores.',
  'Wonder.name.8': 'Coliseu',
  'Wonder.desc.8':
    'Cinquenta mil lugares e uma cobertura muito esperta. Quando o sol apertava, marinheiros puxavam um toldo sobre o público. Cada portão tinha um número, para todos acharem seu lugar. Alguns ainda dá para ler.',
  'Wonder.name.9': 'Pirâmides maias',
  'Wonder.desc.9':
    'Escadarias que sobem acima da copa das árvores. Bata palmas ao pé da grande, em Chichén Itzá: ela responde com o canto de um quetzal. Ninguém sabe se era essa a intenção.',
  'Wonder.name.10': 'Angkor Wat',
  'Wonder.desc.10':
    'Cinco torres, um fosso e um nascer do sol que vale o despertador. Nas paredes há quase duas mil mulheres esculpidas, com dezenas de penteados. Os cabeleireiros do século XII não deviam ter folga.',
  'Wonder.name.11': 'Taj Mahal',
  'Wonder.desc.11':
    'Mármore branco que muda com a luz. Feito por amor. Shah Jahan mandou construir para a esposa, Mumtaz Mahal, e levou uns vinte anos. As quatro torres se inclinam um pouco para fora. Se um dia a terra tremer, elas devem cair para longe dela.',
  'Wonder.name.12': 'Newgrange',
  'Wonder.desc.12':
    'Uma vez por ano, o sol do inverno acha o caminho para dentro. O túmulo tem mais de 5.000 anos, e a luz fica 17 minutos. Dezenas de milhares de pessoas entram no sorteio por um lugar lá dentro. Quem ganha passa a torcer por um dia sem nuvens.',
  'Wonder.name.13': 'Templos megalíticos',
  'Wonder.desc.13':
    'Em Malta, dizem que foram gigantes que carregaram as pedras. Uma delas, contam, vivia de favas e mel e trabalhava com um bebê no ombro. Os templos mais antigos estão de pé há mais de 5.000 anos.',
  'Wonder.name.14': 'Grande Zigurate de Ur',
  'Wonder.desc.14':
    'Uma montanha para uma terra que não tem nenhuma. O rei Ur-Nammu o construiu há uns 4.100 anos e mandou carimbar seu nome nos tijolos. Mil e quinhentos anos depois, o rei Nabonido fez uma reforma e assinou também.',
  'Wonder.name.15': 'Karnak',
  'Wonder.desc.15':
    'Uma floresta de colunas que cresceu por dois mil anos. Quando o templo ficou cheio demais, os sacerdotes enterraram estátuas velhas embaixo de um pátio, umas 17.000 só de bronze. Elas reapareceram em 1903. Até os deuses precisam de uma faxina.',
  'Wonder.name.16': 'Yinxu',
  'Wonder.desc.16':
    'A última capital dos Shang, onde as perguntas eram escritas em ossos. Muito depois, as farmácias vendiam os ossos como ossos de dragão e moíam tudo para fazer remédio. Em 1899, o estudioso Wang Yirong reparou nos sinais. A essa altura, muita história já tinha sido engolida.',
  'Wonder.name.17': 'Jardins Suspensos',
  'Wonder.desc.17':
    'Todos elogiaram, e até hoje ninguém achou. Dizem que o rei Nabucodonosor os plantou para a esposa, que tinha saudade das montanhas verdes da sua terra. Sobre suas obras ele mandou escrever muita coisa. Sobre os jardins, nem uma palavra.',
  'Wonder.name.18': 'La Venta',
  'Wonder.desc.18':
    'Grandes cabeças de pedra no verde do México. Embaixo de um pátio, os olmecas enterraram dezesseis figurinhas, de pé, juntas, como em uma reunião. Mais tarde alguém cavou, viu que estavam todas lá e tapou o buraco de novo.',
  'Wonder.name.19': 'Pilares de Ashoka',
  'Wonder.desc.19':
    'Palavras gentis, gravadas na pedra para todos lerem. No século XIV, um sultão mandou levar um deles para Délhi, em uma carroça de 42 rodas. Nenhum estudioso soube ler para ele. James Prinsep conseguiu em 1837.',
  'Wonder.name.20': 'Grande Muralha',
  'Wonder.desc.20':
    'Por morros e desertos, mais longe do que se caminha em um verão. No tempo dos Ming, os pedreiros misturavam arroz grudento na argamassa, e ela segura até hoje. E não, não dá para ver a muralha da Lua.',
  'Wonder.name.21': 'Troia',
  'Wonder.desc.21':
    'Nove cidades em uma colina, e um cavalo famoso. Nos anos 1870, Heinrich Schliemann estava com tanta pressa de chegar à Troia de Homero que passou cavando por ela. O tesouro que achou era mil anos velho demais.',
  'Wonder.name.22': 'Panteão',
  'Wonder.desc.22':
    'A chuva entra pelo teto. Era essa a ideia. Adriano o construiu há uns 1.900 anos, com uma cúpula de concreto de 43 metros de largura. Em cima da porta pôs o nome de Agripa, que antes tinha ali o seu templo. O dele mesmo não está.',
  'Wonder.name.23': 'Muralha de Adriano',
  'Wonder.desc.23':
    'De uma costa à outra, com vista para muitas ovelhas. Nem todo soldado nasceu para aquele clima. Em um forte ali perto havia uma carta em madeira fininha: alguém tinha mandado meias, sandálias e duas cuecas.',

  'Wonder.point.name': 'Progresso',

  'WonderStage.title.1': 'Maravilha, etapa I',
  'WonderStage.title.2': 'Maravilha, etapa II',
  'WonderStage.title.3': 'Maravilha, etapa III',
  'WonderStage.title.4': 'Maravilha, etapa IV',
  'WonderStage.title.5': 'Maravilha concluída',

  'WonderPage.tab.donate': 'Construir',
  'WonderPage.tab.altar': 'Altar',
  'WonderPage.title.altar': 'Altar',
  'WonderPage.rule.title': 'Regras',
  'WonderPage.rule.desc':
    '1. Uma maravilha se ergue em quatro etapas.\n2. Doe materiais para a obra avançar.\n3. Algumas etapas também pedem tempo.\n4. Cada etapa concluída traz recompensas.\n5. Uma única doação basta para ter parte na última recompensa.\n6. Etapas concluídas trazem oferendas para o altar.',
  'WonderPage.desc.stageReward': 'Cada etapa traz recompensas. Uma única doação basta para ter parte na última.',
  'WonderPage.desc.condition': 'O que falta para a próxima etapa',
  'WonderPage.desc.exchange': 'Toque em um material para doar',
  'WonderPage.desc.altar': 'Ofereça materiais e espere a surpresa',
  'WonderPage.desc.wonderComplete': 'A maravilha está de pé, e vai ficar por muito tempo.',
  'WonderPage.label.leftTime': 'Tempo de espera:',
  'WonderPage.label.timeEnd': 'A espera acabou',
  'WonderPage.label.donateProgress': 'Progresso',
  'WonderPage.label.spinTimes': 'Oferendas restantes',
  'WonderPage.btn.donate': 'Doar',
  'WonderPage.btn.spin': 'Oferecer',
  'WonderPage.tip.donateComplete': 'A maravilha está concluída. Não é preciso doar mais',
  'WonderPage.tip.altarNotOpen': 'O altar abre na etapa II da maravilha',

  'WonderDonateView.title': 'Doação',
  'WonderDonateView.desc': 'Cada doação deixa a maravilha mais perto de ficar pronta.',
  'WonderDonateView.tip.limit': 'Doações possíveis: {0} / {1}',

  'WonderStageReward.preview.title': 'Recompensas possíveis',
  'WonderStageReward.preview.desc':
    'Esta etapa pode trazer estas recompensas e oferendas para o altar: <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'WonderStageReward.claim.title': 'Etapa concluída',
  'WonderStageReward.claim.desc':
    'Estas recompensas são suas, com oferendas para o altar: <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',

  'WonderAltarReward.title': 'Um presente em troca',
  'WonderAltarReward.desc': 'O altar foi com a sua cara.',

  'WonderRankView.title': 'Doações',
  'WonderRankView.tip': '',
  'WonderRankView.btn.ok': 'OK',
  'WonderRankView.desc.empty': 'Ninguém doou ainda',
  'WonderRankView.tip.stageLock': 'Esta etapa ainda não começou',

  'WonderRankReward.preview.title': 'Recompensas',
  'WonderRankReward.preview.desc': 'Quanto mais você doa, mais recebe.',

  'Celebrity.type.all': 'Todos',
  'Celebrity.type.1': 'Líder',
  'Celebrity.type.2': 'Sábio',
  'Celebrity.type.3': 'Pioneiro',
  'Celebrity.type.4': 'Artesão',
  'Celebrity.quality.all': 'Todas as qualidades',
  'Celebrity.quality.1': 'Branco',
  'Celebrity.quality.2': 'Verde',
  'Celebrity.quality.3': 'Azul',
  'Celebrity.quality.4': 'Roxo',
  'Celebrity.quality.5': 'Dourado',
  'Celebrity.name.1001': 'Ashoka',
  'Celebrity.name.1002': 'Hipátia',
  'Celebrity.name.1003': 'Leif Erikson',
  'Celebrity.desc.1001':
    'Imperador da Índia, cerca de 304 a 232 a.C. Conquistou a terra de Kalinga, e o que viu lá o abalou tanto que ele mandou gravar seu arrependimento na rocha.\n\n' +
    'Dali em diante enviou professores em vez de exércitos, plantou árvores ao longo das estradas e abriu poços. Até a cozinha teve de mudar: dois pavões e um veado por dia, anunciou, e logo nem isso.',
  'Celebrity.desc.1002':
    'Estudiosa de Alexandria, cerca de 355 a 415 d.C. Ensinava matemática e as estrelas, e os alunos cruzavam o mar para ouvi-la.\n\n' +
    'Um deles, Sinésio, virou bispo e ainda pedia conselhos a ela por carta. Uma vez quis um aparelho que dissesse quanto pesa a água. Os livros dela se perderam, mas as cartas dele nós ainda temos.',
  'Celebrity.desc.1003':
    'Navegador nórdico, cerca de 970 a 1020 d.C. O pai dele, Erik, o Vermelho, tinha chamado de Groenlândia, terra verde, uma ilha cheia de gelo, para mais gente ter vontade de ir.\n\n' +
    'Leif seguiu para o oeste e pisou na América do Norte uns quinhentos anos antes de Colombo. Achou uvas por lá, contam as sagas, e chamou o lugar de Vinlândia. Restos de casas nórdicas foram encontrados na Terra Nova.',

  'CelebrityDesc.label.specialAttribute': 'Efeitos especiais:',

  'CelebritySetBuff.desc.101': 'Três líderes',
  'CelebritySetBuff.desc.102': 'Três sábios',
  'CelebritySetBuff.desc.103': 'Três pioneiros',
  'CelebritySetBuff.desc.104': 'Três artesãos',
  'CelebritySetBuff.desc.105': 'Três tipos diferentes',
  'CelebritySetBuff.desc.106': 'Três celebridades azuis',
  'CelebritySetBuff.desc.107': 'Três celebridades roxas',
  'CelebritySetBuff.desc.108': 'Três celebridades douradas',
  'CelebritySetBuff.desc.109': 'Três qualidades diferentes',
  'CelebritySetBuff.desc.110': 'Três homens',
  'CelebritySetBuff.desc.111': 'Três mulheres',
  'CelebritySetBuff.desc.112': 'Dois líderes',
  'CelebritySetBuff.desc.113': 'Dois sábios',
  'CelebritySetBuff.desc.114': 'Dois pioneiros',
  'CelebritySetBuff.desc.115': 'Dois artesãos',
  'CelebritySetBuff.desc.116': 'Dois tipos diferentes',
  'CelebritySetBuff.desc.117': 'Duas celebridades azuis',
  'CelebritySetBuff.desc.118': 'Duas celebridades roxas',
  'CelebritySetBuff.desc.119': 'Duas celebridades douradas',
  'CelebritySetBuff.desc.120': 'Duas qualidades diferentes',

  'BookCelebrityDetailView.tab.buff': 'Bônus',
  'BookCelebrityDetailView.tab.info': 'Vida',
  'BookCelebrityDetailView.btn.unlock': 'Convidar',
  'BookCelebrityDetailView.btn.upgrade': 'Subir de nível',
  'BookCelebrityDetailView.btn.max': 'MÁX',

  'BookCelebrityUnlockView.title': 'Convidar',
  'BookCelebrityUnlockView.btn.unlock': 'Convidar',
  'BookCelebrityUnlockView.desc': 'Convidar esta celebridade para viver com a sua gente?',

  'BookCelebrityUpgradeView.title': 'Subir de nível',
  'BookCelebrityUpgradeView.btn.upgrade': 'Subir de nível',
  'BookCelebrityUpgradeView.tip.success': 'Subiu de nível',

  'BookCelebrityResultView.tip': 'Sua gente tem uma nova amizade!',
  'BookCelebrityResultView.btn.confirm': 'Pode entrar!',

  'CampaignCelebrityView.title': 'Celebridades',
  'CampaignCelebrityView.detail.buff': 'Bônus',
  'CampaignCelebrityView.buff.desc': 'Combinem bem as escolhas, e a equipe ganha um bônus',
  'CampaignCelebrityView.btn.back': 'Voltar',
  'CampaignCelebrityView.btn.activate': 'Chamar',
  'CampaignCelebrityView.btn.replace': 'Trocar',
  'CampaignCelebrityView.label.activated': 'Na vila',
  'CampaignCelebrityView.label.leftTime': 'Próxima troca em',
  'CampaignCelebrityView.tip.activated': 'Uma celebridade mora na sua vila. Você pode chamar outra',
  'CampaignCelebrityView.tip.notActivated': 'Escolha uma celebridade para morar na sua vila',
  'CampaignCelebrityView.tip.empty': 'Nenhuma celebridade ainda. Convide alguém na sua coleção',
  'CampaignCelebrityView.tip.waitReplaceCD': 'Espere um pouco antes de chamar outra pessoa',
  'CampaignCelebrityView.tip.replaceSuccess': 'Uma nova celebridade se mudou para cá',

  'Faction.name.101': 'Egito',
  'Faction.desc.101':
    'Todo verão o Nilo saía do leito, e quando voltava deixava os campos cobertos de lama preta. Por isso os egípcios chamavam seu país de Terra Negra. Ela dava pão, cerveja e, mais cedo ou mais tarde, uma visita do cobrador de impostos.\n\n' +
    'Por volta de 3100 a.C., o vale e o delta viraram um só reino, que durou três mil anos, com algumas pausas. Os gatos viviam bem nele. Quando morria um, diz Heródoto, a casa inteira raspava as sobrancelhas.\n\n' +
    'Os homens que cavavam os túmulos dos reis em Tebas tinham uma lista de quem faltava ao trabalho. Um tinha sido picado por um escorpião, outro precisava fazer cerveja. No século XII a.C., como o grão deles não chegava, largaram as ferramentas e foram sentar atrás de um templo. É a primeira greve que se conhece.\n\n' +
    'Em 30 a.C. Cleópatra morreu, e o Egito virou romano. Com o tempo, ninguém mais sabia ler os velhos sinais, até que Jean-François Champollion achou a chave, em 1822. Desde então dá para ler tudo de novo, até as desculpas.',
  'Faction.name.102': 'Grécia',
  'Faction.desc.102':
    'Os gregos viviam em volta do seu mar como sapos em volta de um brejo, escreveu Platão. Da Espanha ao Mar Negro havia umas mil cidades, e cada uma tinha as suas leis, as suas moedas e a sua opinião.\n\n' +
    'Eles pegaram as letras dos fenícios e acrescentaram as vogais. Uma das frases gregas mais antigas foi riscada em um jarro de vinho, em Atenas, por volta de 740 a.C. Ela diz que o jarro é de quem dançar com mais leveza.\n\n' +
    'Uma vez por ano, os atenienses podiam mandar um homem embora por dez anos. Riscavam o nome dele em um caco de cerâmica. Plutarco conta de um sujeito que não sabia escrever e pediu ajuda a um desconhecido. Queria ver Aristides longe, porque estava cansado de ouvir todo mundo chamá-lo de o Justo. O desconhecido escreveu o nome. Era Aristides.\n\n' +
    'Em 146 a.C., os romanos conquistaram a Grécia. Depois mandaram os filhos para Atenas, para a escola.',
  'Faction.name.103': 'Mesopotâmia',
  'Faction.desc.103':
    'Entre o Tigre e o Eufrates havia pouca pedra e quase nenhuma madeira boa, mas barro não acabava nunca. Então se fazia de tudo com ele: casas, potes, até foices. Há mais de 5.000 anos, começaram também a marcar sinais no barro.\n\n' +
    'Eles gostavam de contar de sessenta em sessenta, e o costume pegou. Se a hora tem 60 minutos, a culpa é deles.\n\n' +
    'Por volta de 1750 a.C., um certo Nanni estava muito bravo. O mercador Ea-nasir, de Ur, tinha oferecido a ele cobre ruim e destratado seu mensageiro. Nanni mandou pôr tudo no barro, e barro dura. Hoje a carta está em um museu de Londres, e Ea-nasir é conhecido no mundo inteiro, só não do jeito que ele queria.\n\n' +
    'Em 539 a.C., Ciro da Pérsia tomou a Babilônia, e depois dele vieram outros reis. Os escribas continuaram escrevendo. As últimas tabuinhas que conhecemos são do século I d.C. Elas dizem onde os planetas vão estar.',
  'Faction.name.104': 'Vale do Indo',
  'Faction.desc.104':
    'Por volta de 2600 a.C., cresceram grandes cidades à beira do Indo e dos rios vizinhos, onde hoje ficam o Paquistão e a Índia. Em todas, os mercadores pesavam com os mesmos cubinhos de pedra. Os menores não chegavam a um grama. Alguém ali era muito exigente.\n\n' +
    'Nenhum muro de lá elogia um rei ou uma vitória. O que se achou foram dados, carrinhos de brinquedo e apitos em forma de passarinho.\n\n' +
    'Ninguém conseguiu ler os sinais deles até hoje, e olha que a ajuda estava perto. Na Mesopotâmia, há mais de 4.000 anos, um homem chamado Shu-ilishu tinha um selo que o chama de intérprete da língua de Meluhha. Devia ser a terra do Indo. Infelizmente, ele não deixou nenhum dicionário.\n\n' +
    'A partir de 1900 a.C., mais ou menos, as pessoas trocaram as cidades por aldeias, talvez porque já não dava para confiar na chuva. No século XIX, construtores de uma ferrovia levaram os velhos tijolos de Harapa para os trilhos. Só nos anos 1920 se descobriu em cima do que os trens passavam.',
  'Faction.name.105': 'Maias',
  'Faction.desc.105':
    'Como as pessoas vieram ao mundo? O Popol Vuh, um velho livro dos maias, sabe. Os deuses tentaram primeiro com barro, mas ele se desmanchou na água. As pessoas de madeira não tinham nada no coração. Só as de milho disseram obrigado.\n\n' +
    'Os maias viviam em muitos reinos pequenos, do sul do México até Honduras. Um ponto era um, uma barra era cinco e uma concha era coisa nenhuma. Com isso contavam os dias, a partir de um dia do ano 3114 a.C. Em dezembro de 2012, um grande ciclo se completou, e em outros lugares teve gente esperando o fim do mundo. No calendário maia, veio o dia seguinte.\n\n' +
    'Chocolate era bebida, servida bem do alto para fazer espuma. As sementes de cacau também eram dinheiro, então dava para beber as economias.\n\n' +
    'No século IX, depois de guerras e anos secos, muitas cidades do sul ficaram vazias. O último reino livre caiu diante dos espanhóis em 1697. Os maias continuam aqui. Milhões de pessoas falam suas línguas, e o milho vai muito bem.',
  'Faction.name.106': 'China',
  'Faction.desc.106':
    'O painço crescia à beira do Rio Amarelo, e o arroz, à beira do Yangtzé. A seda, diz a lenda, começou com uma xícara de chá. Um casulo caiu dentro, e quando Leizu, a esposa do Imperador Amarelo, foi pescá-lo, ele se desfez em um fio só. Um fio desses pode ter um quilômetro. O chá já devia estar frio.\n\n' +
    'Há mais de 3.000 anos, riscavam-se sinais em ossos. As crianças que hoje aprendem a escrever na China ainda reconhecem a montanha.\n\n' +
    'Em 132 d.C., o sábio Zhang Heng mostrou à corte, em Luoyang, um vaso de bronze com oito dragões. Cada um segurava uma bola na boca, e embaixo de cada um havia um sapo de boca aberta. Um dia caiu uma bola, mas ninguém tinha sentido nada. Poucos dias depois, chegou um mensageiro a cavalo. Bem longe, no oeste, a terra tinha tremido.\n\n' +
    'Enquanto isso, muitos romanos achavam que seda dava em árvore. Só no século VI, dizem, uns monges levaram a resposta a Constantinopla: ovos de bicho-da-seda, escondidos em uma bengala oca.',
  'Faction.name.107': 'Fenícia',
  'Faction.desc.107':
    'Entre as montanhas do Líbano e o mar cabiam uns poucos campos, uns poucos portos e um monte de cedros. Então eles fizeram navios. Cada um se chamava pelo nome da sua cidade: Biblos, Sídon ou Tiro. Fenícios foi como os gregos os chamaram.\n\n' +
    'Eles escreviam com 22 letras. A primeira se chamava alef, o boi. Vire um A maiúsculo de cabeça para baixo: ele ainda olha para você, com os dois chifres.\n\n' +
    'Por volta de 600 a.C., conta Heródoto, marinheiros fenícios deram a volta inteira na África para o rei Necao do Egito. No caminho semeavam grão, esperavam a colheita e seguiam viagem, e no terceiro ano estavam de volta. Lá embaixo, disseram, o sol do meio-dia ficava ao norte. Aí já era demais para Heródoto. Na ponta sul da África, é lá mesmo que ele fica.\n\n' +
    'Em 146 a.C., Roma destruiu Cartago, a maior das cidades que eles fundaram. Os livros deles eram de papiro, e quase todos se perderam. Assim, quem nos deu as letras a gente conhece principalmente pelas letras dos outros.',
  'Faction.name.108': 'Pérsia',
  'Faction.desc.108':
    'Por volta de 550 a.C., a Pérsia era um pequeno reino nas terras altas do Irã. Cinquenta anos depois, seus reis governavam do Egeu ao Indo. Para isso é preciso ter bons mensageiros. Nem neve, nem chuva, nem calor, nem noite os segurava, escreveu Heródoto.\n\n' +
    'Ele também conta como os persas decidiam os assuntos importantes: tomando vinho. No dia seguinte, pensavam de novo, sóbrios. Se ainda gostassem da ideia, estava decidido.\n\n' +
    'A água chegava aos campos por túneis de muitos quilômetros, cavados à mão. Alguns ainda trabalham. Com ela cresciam jardins atrás de muros altos, e a velha palavra para um jardim assim virou o nosso paraíso.\n\n' +
    'Em 330 a.C., o império caiu diante de Alexandre, o Grande. Partas e sassânidas ergueram outros, e o último acabou em 651. Os jardins duraram mais que todos eles. Até o do Taj Mahal segue o plano persa.',
  'Faction.name.109': 'Andes',
  'Faction.desc.109':
    'Nos Andes, as pessoas moram em uma escada. Lá embaixo fica o mar, com os peixes. Mais para cima cresce o milho, depois vêm as batatas, e no topo ficam as lhamas, olhando todo mundo de cima.\n\n' +
    'Lá no alto, as noites são geladas e os dias, ensolarados, e alguém soube aproveitar. As batatas passam a noite do lado de fora, são pisadas com os pés descalços para soltar a água, e o sol faz o resto. Elas duram anos, e são feitas até hoje.\n\n' +
    'No século XV, os incas começaram a construir um império. No fim, ele tinha uns 4.000 quilômetros de comprimento. Eles não tinham carroças, nem ferro, nem moedas, mas tinham nós. As contas ficavam em cordões, os quipos. Os números a gente sabe ler. O resto talvez sejam histórias, ou mais batatas.\n\n' +
    'Em 1532, os espanhóis prenderam o inca Atahualpa, e o império caiu. Mas, ao sul de Cusco, quatro aldeias ainda trançam uma ponte de capim sobre o Apurímac, uma nova a cada ano. A velha desce o rio, e depois tem dança.',

  'Faction.favor.0': 'Contato',
  'Faction.favor.1': 'Diálogo',
  'Faction.favor.2': 'Cooperação',
  'Faction.favor.3': 'Parceria',
  'Faction.favor.4': 'Aliança',

  'BookFactionView.label.max': 'Completo',
  'BookFactionView.btn.detail': 'Explorar',

  'BookFactionDetailView.title': 'Civilização',
  'BookFactionDetailView.tab.favor': 'Diplomacia',
  'BookFactionDetailView.tab.shop': 'Loja',
  'BookFactionDetailView.tab.info': 'História',
  'BookFactionDetailView.tab.collect': 'Cidades',
  'BookFactionDetailView.desc.favor': 'Estes presentes fortalecem os laços com esta civilização.',
  'BookFactionDetailView.btn.submit': 'Presentear',
  'BookFactionDetailView.label.empty': 'Esgotado',
  'BookFactionDetailView.tip.collectAttribute': 'Descubra todas as cidades e ganhe:',
  'BookFactionDetailView.tip.collect': 'Ainda não foi achada. Envie batedores do posto de correio para procurar',

  'FactionShopItem.label.purchaseTimes': 'Compras restantes:',
  'FactionShopItem.btn.buy': 'Comprar',
  'FactionShopItem.tip.purchaseSuccess': 'Compra feita',
};
