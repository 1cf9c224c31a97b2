/** What the guide says to new players, and their quests. The step numbers are those of the table Tutorial. */
export default {
  // Clearing land and building
  'Tutorial.desc.1':
    'Toque nesta <color=#bbf778><outline color=#2c514f width=2>floresta</outline></color>. Atrás das árvores, há lugar para nós.',
  'Tutorial.desc.2':
    'Esta terra está livre. <color=#bbf778><outline color=#2c514f width=2>Toque nela</outline></color>, e podemos construir aqui!',
  'Tutorial.desc.3':
    'Toque nesta <color=#bbf778><outline color=#2c514f width=2>construção</outline></color>. Ela pode render ainda mais.',
  'Tutorial.desc.4':
    'Esta terra ainda é selvagem. <color=#bbf778><outline color=#2c514f width=2>Toque nela</outline></color>, e sua gente vai desbravá-la.',
  'Tutorial.desc.5':
    'Lugar para mais uma construção! <color=#bbf778><outline color=#2c514f width=2>Toque aqui</outline></color>.',
  'Tutorial.desc.6':
    'Precisamos de mais terra. Este terreno parece simpático. <color=#bbf778><outline color=#2c514f width=2>Toque nele</outline></color>!',
  'Tutorial.desc.7':
    'Um belo terreno. <color=#bbf778><outline color=#2c514f width=2>Toque nele</outline></color> para construir.',
  'Tutorial.desc.8':
    'Vamos ver o que há por lá. <color=#bbf778><outline color=#2c514f width=2>Toque nesta terra</outline></color>!',
  'Tutorial.desc.9':
    'Um terreno vazio dá uma tristezinha. <color=#bbf778><outline color=#2c514f width=2>Toque nele</outline></color> para construir.',
  'Tutorial.desc.10':
    'Nossa gente quer se espalhar um pouco. <color=#bbf778><outline color=#2c514f width=2>Toque nesta terra</outline></color>!',
  'Tutorial.desc.11':
    'Aqui cabe algo novo. <color=#bbf778><outline color=#2c514f width=2>Toque aqui</outline></color>!',
  'Tutorial.desc.12':
    'Mais terra, mais vida. <color=#bbf778><outline color=#2c514f width=2>Toque neste terreno</outline></color> para desbravá-lo.',
  'Tutorial.desc.13':
    'Este terreno espera por você. <color=#bbf778><outline color=#2c514f width=2>Toque nele</outline></color> para construir!',
  'Tutorial.desc.14':
    'Toque em <color=#bbf778><outline color=#2c514f width=2>[Desbravar]</outline></color>, e sua gente põe a mão na massa.',
  'Tutorial.desc.15':
    "Desbravar terra custa <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 />desenvolvimento. Toque em <color=#bbf778><outline color=#2c514f width=2>[Desbravar]</outline></color>!",
  'Tutorial.desc.15F':
    'Marque esta terra com <color=#bbf778><outline color=#2c514f width=2>[Desbravar]</outline></color>. Sua gente cuida dela enquanto você foca.',
  'Tutorial.desc.16':
    'Esta é uma <color=#bbf778><outline color=#2c514f width=2>carta de construção</outline></color>. Escolha-a!',
  'Tutorial.desc.17':
    'O que vamos construir? <color=#bbf778><outline color=#2c514f width=2>Escolha uma carta</outline></color>!',
  'Tutorial.desc.18':
    'Ficou ótimo ali! Toque em <color=#bbf778><outline color=#2c514f width=2>[Construir]</outline></color>.',
  // Card packs
  'Tutorial.desc.19':
    'Novas cartas, novas construções. Abra seus <color=#bbf778><outline color=#2c514f width=2>pacotes de cartas</outline></color>!',
  'Tutorial.desc.20':
    'Toque em <color=#bbf778><outline color=#2c514f width=2>[Sacar]</outline></color> e veja o que vem!',
  'Tutorial.desc.21': 'Sacou! A carta já está no seu armazém.',
  'Tutorial.desc.22': 'Vamos voltar e <color=#bbf778><outline color=#2c514f width=2>construir</outline></color>.',
  // Development
  'Tutorial.desc.23':
    'Quando esta barra enche, a construção traz <color=#bbf778><outline color=#2c514f width=2>desenvolvimento</outline></color>.',
  'Tutorial.desc.24':
    "Este é o seu <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>desenvolvimento</outline></color>. Ele paga terra e níveis mais altos.",
  'Tutorial.desc.24F':
    "Este é o seu <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>desenvolvimento</outline></color>. Sua gente o ganha enquanto você foca.",
  'Tutorial.desc.25':
    'Abra os <color=#bbf778><outline color=#2c514f width=2>detalhes</outline></color> desta construção.',
  'Tutorial.desc.26':
    'Toque em <color=#bbf778><outline color=#2c514f width=2>[Subir de nível]</outline></color>. Níveis mais altos rendem mais!',
  'Tutorial.desc.27':
    'Muito bem! <color=#bbf778><outline color=#2c514f width=2>Feche aqui</outline></color> para voltar à sua terra.',
  // Goals and moving on
  'Tutorial.desc.28':
    'Você alcançou um <color=#bbf778><outline color=#2c514f width=2>objetivo</outline></color>! Toque aqui para ver.',
  'Tutorial.desc.29':
    'Estes são os objetivos desta terra. Cada um traz <color=#bbf778><outline color=#2c514f width=2>recompensas</outline></color>.',
  'Tutorial.desc.30':
    'Você já fez tudo por aqui. Toque aqui para <color=#bbf778><outline color=#2c514f width=2>seguir viagem</outline></color>.',
  'Tutorial.desc.31':
    'Toque em <color=#bbf778><outline color=#2c514f width=2>[Mudar-se]</outline></color>. Uma nova terra está esperando!',
  'Tutorial.desc.32':
    'Suas <color=#bbf778><outline color=#2c514f width=2>cartas</outline></color> viajam com você. A terra fica para trás.',
  'Tutorial.desc.33':
    'Toque aqui para <color=#bbf778><outline color=#2c514f width=2>começar</outline></color> em uma nova terra.',
  'Tutorial.desc.34':
    'Tem coisa acontecendo na vila! Veja os <color=#bbf778><outline color=#2c514f width=2>eventos</outline></color>.',
  'Tutorial.desc.35':
    'Com pressa? Um <color=#bbf778><outline color=#2c514f width=2>salto no tempo</outline></color> pula a espera, e os ganhos chegam na hora.',
  'Tutorial.desc.36':
    'Toque na sua <color=#bbf778><outline color=#2c514f width=2>prefeitura</outline></color>. Tudo passa por lá.',
  'Tutorial.desc.37':
    'Os aldeões têm desejos. Veja os <color=#bbf778><outline color=#2c514f width=2>pedidos</outline></color> deles!',
  'Tutorial.desc.38':
    'Vamos dar um pulo na <color=#bbf778><outline color=#2c514f width=2>prefeitura</outline></color>.',
  'Tutorial.desc.39':
    'Quando todas as vagas estão ocupadas, a vila ganha um <color=#bbf778><outline color=#2c514f width=2>bônus</outline></color>.',
  'Tutorial.desc.40':
    '<color=#bbf778><outline color=#2c514f width=2>Toque neste terreno</outline></color>. Vamos achar a construção certa para ele.',
  'Tutorial.desc.41':
    'Toque aqui para ver só construções de <color=#bbf778><outline color=#2c514f width=2>um tipo</outline></color>.',
  'Tutorial.desc.42':
    'Escolha <color=#bbf778><outline color=#2c514f width=2>[Moradia]</outline></color>. Sua gente precisa de um teto.',
  'Tutorial.desc.43': 'Escolha esta <color=#bbf778><outline color=#2c514f width=2>carta</outline></color>!',
  'Tutorial.desc.44': 'Toque em <color=#bbf778><outline color=#2c514f width=2>[Construir]</outline></color>!',
  'Tutorial.desc.45':
    'Há um presente entre os seus <color=#bbf778><outline color=#2c514f width=2>pacotes de cartas</outline></color>!',
  'Tutorial.desc.46': 'Escolha o <color=#bbf778><outline color=#2c514f width=2>pacote inicial</outline></color>.',
  'Tutorial.desc.47': 'É de graça. Toque em <color=#bbf778><outline color=#2c514f width=2>[Sacar]</outline></color>!',
  'Tutorial.desc.48':
    'Agora você pode sacar <color=#bbf778><outline color=#2c514f width=2>dez cartas</outline></color> de uma vez. Abra seus pacotes!',
  'Tutorial.desc.49':
    'Dez cartas de uma vez! Toque em <color=#bbf778><outline color=#2c514f width=2>[Sacar x10]</outline></color>.',
  'Tutorial.desc.50':
    'Você fez por merecer. Toque em <color=#bbf778><outline color=#2c514f width=2>[Resgatar]</outline></color>!',
  'Tutorial.desc.51':
    'Um nível mais alto dá <color=#bbf778><outline color=#2c514f width=2>mais espaço</outline></color> à sua gente.',
  // Waiting
  'Tutorial.desc.52':
    'Sua gente está desbravando a terra. <color=#bbf778><outline color=#2c514f width=2>Só um instante</outline></color>!',
  'Tutorial.desc.53':
    '<color=#bbf778><outline color=#2c514f width=2>Feche aqui</outline></color> para voltar à sua terra.',
  'Tutorial.desc.54':
    'Sua construção já rendeu algo. Toque para <color=#bbf778><outline color=#2c514f width=2>recolher</outline></color>!',
  'Tutorial.desc.55': 'Tem coisa para <color=#bbf778><outline color=#2c514f width=2>recolher</outline></color> aqui!',
  'Tutorial.desc.56':
    'Sua gente está construindo. <color=#bbf778><outline color=#2c514f width=2>Só um instante</outline></color>!',
  'Tutorial.desc.57':
    'Sua primeira casa está trabalhando. <color=#bbf778><outline color=#2c514f width=2>Só um instante</outline></color>!',
  'Tutorial.desc.58':
    'Esta construção está trabalhando. <color=#bbf778><outline color=#2c514f width=2>Só um instante</outline></color>!',
  'Tutorial.desc.59':
    "Faltam {0} de <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>desenvolvimento</outline></color>. Nossas construções trazem mais!",
  'Tutorial.desc.60':
    'Alcance <color=#bbf778><outline color=#2c514f width=2>todos os objetivos</outline></color>, e uma nova terra se abre.',
  'Tutorial.desc.61':
    'Escolha <color=#bbf778><outline color=#2c514f width=2>[Coleta]</outline></color>. Estas construções trazem matérias-primas.',
  'Tutorial.desc.62':
    'Aqui há um <color=#bbf778><outline color=#2c514f width=2>terreno livre</outline></color>. Toque nele!',
  'Tutorial.desc.63':
    'Toque em <color=#bbf778><outline color=#2c514f width=2>[Remover]</outline></color> para dar lugar a algo melhor.',
  'Tutorial.desc.64':
    'A carta volta para o seu armazém. Toque em <color=#bbf778><outline color=#2c514f width=2>[Confirmar]</outline></color>!',
  'Tutorial.desc.66':
    'Esta é a construção que menos rende. <color=#bbf778><outline color=#2c514f width=2>Toque nela</outline></color>!',
  'Tutorial.desc.67':
    'Sua gente aprendeu muito. Veja a sua <color=#bbf778><outline color=#2c514f width=2>cultura</outline></color>!',
  'Tutorial.desc.68':
    'Um <color=#bbf778><outline color=#2c514f width=2>marco</outline></color> alcançado! Toque nele para ver as recompensas.',
  // Drawn card, trade
  'Tutorial.desc.70':
    'A <color=#bbf778><outline color=#2c514f width=2>cor</outline></color> de uma carta mostra o quanto ela é boa.',
  'Tutorial.desc.71':
    'Há outras cidades por aí. Toque aqui para <color=#bbf778><outline color=#2c514f width=2>negociar</outline></color>!',
  'Tutorial.desc.72':
    'Este <color=#bbf778><outline color=#2c514f width=2>batedor</outline></color> está pronto para partir. Toque para enviá-lo!',
  'Tutorial.desc.73':
    'Escolha uma direção e toque em <color=#bbf778><outline color=#2c514f width=2>[Explorar]</outline></color>.',
  'Tutorial.desc.74':
    'Seu batedor está a caminho. <color=#bbf778><outline color=#2c514f width=2>Só um instante</outline></color>!',
  'Tutorial.desc.75':
    'Seu batedor voltou! Toque para ouvir as <color=#bbf778><outline color=#2c514f width=2>novidades</outline></color>.',
  'Tutorial.desc.76':
    'Escolha <color=#bbf778><outline color=#2c514f width=2>[Produção]</outline></color>. As oficinas transformam materiais em produtos.',
  // Story
  'Tutorial.desc.1001': 'Olá! Caminhamos por muitos dias, e nossos pés já pediram arrego.',
  'Tutorial.desc.1002': 'Aqui há água limpa, terra boa e um vento amigo.',
  'Tutorial.desc.1003': 'Ficamos por aqui? Então vamos construir nossa primeira casa!',
  'Tutorial.desc.1004': 'Que bela casa! Agora precisamos de mais terra. As árvores aqui do lado não vão se importar.',
  'Tutorial.desc.1004F':
    'Que belo lugar para uma casa! Agora vamos marcar mais terra. A gente cuida dela enquanto você foca.',
  'Tutorial.desc.1005': 'Olha, uns lenhadores se juntaram a nós! Eles querem construir no terreno novo.',
  'Tutorial.desc.1006': 'Uma construção bem cuidada rende mais. Vamos subir o nível dela!',
  'Tutorial.desc.1006F': 'Uma construção bem cuidada rende mais, até enquanto você foca. Vamos subir o nível dela!',
  'Tutorial.desc.1007':
    'Toda terra tem seus objetivos. Quando alcançarmos todos, uma nova terra estará à nossa espera.',
  'Tutorial.desc.1007F': 'Toda terra tem seus objetivos. Cada vez que você foca, chegamos mais perto deles.',
  'Tutorial.desc.1008': 'Há novos colonos no portão, e eles ainda não têm teto. Vamos ajudar!',
  'Tutorial.desc.1009': 'Um viajante nos deixou um pacote de cartas. Cada carta é uma construção que podemos aprender.',
  'Tutorial.desc.1010':
    'Cartas, níveis e gemas vão junto para cada nova terra. O desenvolvimento fica, mas o que sobra vira níveis.',
  'Tutorial.desc.1011': 'Por aí já contam histórias sobre nós. Isso é cultura, e ela abre novos caminhos.',
  'Tutorial.desc.1012': 'Ninguém sabe melhor do que os aldeões o que falta aqui. Ouça-os de vez em quando.',
  'Tutorial.desc.1013': 'Estamos construindo o mais rápido que dá. Não vai demorar!',
  'Tutorial.desc.1014': 'Além das colinas há grandes cidades. Um batedor poderia encontrá-las.',
  'Tutorial.desc.1020': 'Uma ajudinha viria bem. É fácil: deixe o celular de lado por um tempo.',
  'Tutorial.desc.1021': 'Viu? Você largou o celular, e a terra está desbravada. Agora podemos construir nela.',
  'Tutorial.desc.1023': 'Quanto mais tempo você foca, mais longe a gente chega.',
  'Tutorial.desc.1024': 'Você volta, e algo cresceu. Vai ser assim todos os dias.',
  'Tutorial.desc.1025': 'Vá com calma. Aqui ninguém tem pressa.',
  'Tutorial.desc.1026': 'Cada terreno deste vale já tem um nome. O que será que há além das colinas?',
  'Tutorial.desc.1027': 'No modo rígido, as recompensas são ainda melhores.',
  'Tutorial.desc.room': 'As novas cartas precisam de mais espaço.',
  // Focus sessions
  'Tutorial.desc.3001':
    'Toque aqui para <color=#bbf778><outline color=#2c514f width=2>focar</outline></color>. Enquanto isso, o tempo passa na vila.',
  'Tutorial.desc.3002':
    'Sua <color=#bbf778><outline color=#2c514f width=2>primeira sessão</outline></color> é bem curtinha: só alguns segundos.',
  'Tutorial.desc.3003':
    'Toque em <color=#bbf778><outline color=#2c514f width=2>[Começar]</outline></color> e deixe o celular de lado.',
  'Tutorial.desc.3004':
    'Sua gente trabalha enquanto o <color=#bbf778><outline color=#2c514f width=2>tempo corre</outline></color>. Respire fundo.',
  'Tutorial.desc.3005':
    'Você conseguiu! Toque aqui para pegar suas <color=#bbf778><outline color=#2c514f width=2>recompensas</outline></color>.',
  'Tutorial.desc.3006':
    'Vamos voltar para a <color=#bbf778><outline color=#2c514f width=2>vila</outline></color> e ver o que aconteceu.',
  'Tutorial.desc.3007':
    'Seu foco rendeu alguns dias. Toque aqui para deixá-los <color=#bbf778><outline color=#2c514f width=2>passar</outline></color>.',
  'Tutorial.desc.3008':
    'Toque em <color=#bbf778><outline color=#2c514f width=2>[Avançar]</outline></color> e veja sua vila crescer!',
  'Tutorial.desc.3009':
    'O <color=#bbf778><outline color=#2c514f width=2>calendário</outline></color> mostra quantos dias se passaram aqui.',
  'Tutorial.desc.3010':
    'O <color=#bbf778><outline color=#2c514f width=2>modo rígido</outline></color> ajuda você a ficar longe do celular.',
  'Tutorial.desc.3011':
    'Ative-o para ganhar <color=#bbf778><outline color=#2c514f width=2>mais recompensas</outline></color>.',
  'Tutorial.desc.3012': 'Toque em <color=#bbf778><outline color=#2c514f width=2>[OK]</outline></color> para continuar.',
  'Tutorial.desc.3013':
    'Hora de mais uma <color=#bbf778><outline color=#2c514f width=2>sessão de foco</outline></color>. Toque aqui!',
  'Tutorial.desc.3014':
    'Tudo pronto? Toque em <color=#bbf778><outline color=#2c514f width=2>[Começar]</outline></color>!',
  'Tutorial.desc.3015':
    'Deixe o celular de lado. Sua gente <color=#bbf778><outline color=#2c514f width=2>cuida</outline></color> do resto.',
  'Tutorial.desc.3016':
    'Muito bem! Suas <color=#bbf778><outline color=#2c514f width=2>recompensas</outline></color> estão esperando.',
  'Tutorial.desc.3017':
    'Ainda há o que fazer na vila? <color=#bbf778><outline color=#2c514f width=2>Foque</outline></color> para ela avançar.',
  'Tutorial.desc.3018':
    'Há dias para <color=#bbf778><outline color=#2c514f width=2>avançar</outline></color>. Toque aqui!',
  'Tutorial.desc.3019':
    'Veja o que aconteceu na <color=#bbf778><outline color=#2c514f width=2>vila</outline></color>. Ou fique: mais uma sessão curtinha e você escolhe o tempo.',
  'Tutorial.desc.3020':
    'Daqui em diante, você escolhe a duração. Depois toque em <color=#bbf778><outline color=#2c514f width=2>[Começar]</outline></color>!',

  // The progress follows in brackets.
  'TutorialQuest.desc.101': 'Construa a primeira casa',
  'TutorialQuest.desc.101F': 'Comece a primeira casa',
  'TutorialQuest.desc.102': 'Desbrave um novo terreno',
  'TutorialQuest.desc.102F': 'Marque um terreno para desbravar',
  'TutorialQuest.desc.103': 'Desbrave mais um terreno',
  'TutorialQuest.desc.104': 'Construa na sua nova terra',
  'TutorialQuest.desc.104F': 'Comece mais uma construção',
  'TutorialQuest.desc.105': 'Desbrave mais um terreno',
  'TutorialQuest.desc.106': 'Construa algo novo',
  'TutorialQuest.desc.107': 'Construa a carta que você sacou',
  'TutorialQuest.desc.107F': 'Comece a construir a carta que você sacou',
  'TutorialQuest.desc.108': 'Suba o nível de uma construção',
  'TutorialQuest.desc.109': 'Desbrave mais terra',
  'TutorialQuest.desc.110': 'Suba o nível de uma construção',
  'TutorialQuest.desc.111': 'Saque uma carta de construção',
  'TutorialQuest.desc.112': 'Construa uma moradia',
  'TutorialQuest.desc.113': 'Construa algo para a coleta',
  'TutorialQuest.desc.114': 'Construa algo para a produção',
  'TutorialQuest.desc.115': 'Construa algo para o comércio',
  'TutorialQuest.desc.116': 'Construa algo público',
  'TutorialQuest.desc.117': 'Saque cartas de construção',
  'TutorialQuest.desc.118': 'Desbrave mais terra',
  'TutorialQuest.desc.119': 'Suba o nível das construções',
  'TutorialQuest.desc.120': 'Alcance um objetivo desta terra',
  'TutorialQuest.desc.121': 'Suba o nível das construções',
  'TutorialQuest.desc.121F': 'Suba o nível das construções',
  'TutorialQuest.desc.122': 'Desbrave mais um terreno',
  'TutorialQuest.desc.123': 'Construa um lar para sua gente',
  'TutorialQuest.desc.124': 'Saque cartas de construção',
  'TutorialQuest.desc.125': 'Suba o nível das construções',
  'TutorialQuest.desc.126': 'Suba o nível de uma só construção',
  'TutorialQuest.desc.127': 'Desbrave mais terra',
  'TutorialQuest.desc.128': 'Dê um salto no tempo',
  'TutorialQuest.desc.129': 'Entregue algo a um aldeão',
  'TutorialQuest.desc.130': 'Resgate um evento',
  'TutorialQuest.desc.131': 'Mude-se para uma nova terra',
  'TutorialQuest.desc.132': 'Construa algo novo',
  'TutorialQuest.desc.133': 'Suba o nível da prefeitura',
  'TutorialQuest.desc.134': 'Desbrave mais terra',
  'TutorialQuest.desc.135': 'Saque cartas de construção',
  'TutorialQuest.desc.136': 'Abra o pacote de casas',
  'TutorialQuest.desc.137': 'Construa algo novo',
  'TutorialQuest.desc.138': 'Abra o novo pacote de cartas',
  'TutorialQuest.desc.139': 'Alcance todos os objetivos',
  'TutorialQuest.desc.139F': 'Mude-se para uma nova terra',
  'TutorialQuest.desc.140': 'Construa na sua terra',
  'TutorialQuest.desc.141': 'Recolha o que sua casa rendeu',
  'TutorialQuest.desc.142': 'Recolha o que as construções renderam',
  'TutorialQuest.desc.143': 'Abra o pacote inicial',
  'TutorialQuest.desc.143F': 'Resgate um marco',
  'TutorialQuest.desc.144': 'Desbrave mais terra',
  'TutorialQuest.desc.145': 'Resgate a recompensa de um objetivo',
  'TutorialQuest.desc.146': 'Resgate um marco',
  'TutorialQuest.desc.147': 'Mude-se para a próxima terra',
  'TutorialQuest.desc.147F': 'Mude-se para a próxima terra',
  'TutorialQuest.desc.148': 'Saque dez cartas de uma vez',
  'TutorialQuest.desc.150': 'Desbrave mais terra',
  'TutorialQuest.desc.151': 'Construa algo novo',
  'TutorialQuest.desc.152': 'Ocupe o vale inteiro',
  'TutorialQuest.desc.153': 'Desbrave mais terra',
  'TutorialQuest.desc.154': 'Abra o novo pacote de cartas',
  'TutorialQuest.desc.155': 'Suba o nível de uma só construção',
  'TutorialQuest.desc.156': 'Abra o novo pacote de cartas',
  'TutorialQuest.desc.157': 'Construa sua nova carta',
  'TutorialQuest.desc.158': 'Saque mais uma carta',
  'TutorialQuest.desc.159': 'Suba o nível de uma só construção',
  'TutorialQuest.desc.160': 'Suba o nível das construções',
  'TutorialQuest.desc.161': 'Suba o nível das construções',
  'TutorialQuest.desc.162': 'Suba o nível das construções',
  'TutorialQuest.desc.163': 'Desbrave mais um terreno',
  'TutorialQuest.desc.164': 'Desbrave mais um terreno',
  'TutorialQuest.desc.165': 'Abra o novo pacote de cartas',
  'TutorialQuest.desc.166': 'Construa sua nova carta',
  'TutorialQuest.desc.167': 'Resgate a recompensa de um objetivo',
  'TutorialQuest.desc.168': 'Desbrave mais terra',
  'TutorialQuest.desc.169': 'Suba o nível de uma só construção',
  'TutorialQuest.desc.170': 'Dê um salto no tempo',
  'TutorialQuest.desc.171': 'Saque dez cartas de uma vez',
  'TutorialQuest.desc.172': 'Ajude um aldeão',
  'TutorialQuest.desc.173': 'Ajude seus aldeões',
  'TutorialQuest.desc.174': 'Desbrave mais terra',
  'TutorialQuest.desc.175': 'Resgate eventos',
  'TutorialQuest.desc.176': 'Tire uma construção do mapa',
  'TutorialQuest.desc.177': 'Construa algo melhor no lugar dela',
  'TutorialQuest.desc.178': 'Ajude seus aldeões',
  'TutorialQuest.desc.179': 'Desbrave mais terra',
  'TutorialQuest.desc.180': 'Resgate eventos',
  'TutorialQuest.desc.181': 'Resgate a recompensa de um objetivo',
  'TutorialQuest.desc.182': 'Resgate um evento',
  'TutorialQuest.desc.183': 'Envie um batedor e ouça as novidades',
  'TutorialQuest.desc.184': 'Suba o nível das construções',
  'TutorialQuest.desc.185': 'Construa algo novo',
  'TutorialQuest.desc.186': 'Suba o nível das construções',
  'TutorialQuest.desc.187': 'Desbrave mais terra',
  'TutorialQuest.desc.188': 'Suba o nível das construções',
  'TutorialQuest.desc.189': 'Ajude seus aldeões',
  'TutorialQuest.desc.190': 'Construa uma oficina',
  'TutorialQuest.desc.191': 'Suba o nível das construções',
  'TutorialQuest.desc.192': 'Envie um batedor de novo',
  'TutorialQuest.desc.201': 'Complete sua primeira sessão de foco',
  'TutorialQuest.desc.202': 'Complete uma sessão de foco',
  'TutorialQuest.desc.203': 'Foque enquanto sua gente desbrava a terra',
  'TutorialQuest.desc.204': 'Complete uma sessão de foco',
  'TutorialQuest.desc.205': 'Foque enquanto sua gente constrói',
  'TutorialQuest.desc.206': 'Complete sessões de foco',
  'TutorialQuest.desc.207': 'Foque mais uma vez',
  'TutorialQuest.desc.208': 'Complete sessões de foco',
  'TutorialQuest.desc.209': 'Complete sessões de foco',
};
