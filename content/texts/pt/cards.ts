/** Building cards: storage, details, stars, packs, chests, dismantling. */
export default {
  'Building.type.name.1': 'Moradia',
  'Building.type.name.2': 'Coleta',
  'Building.type.name.3': 'Produção',
  'Building.type.name.4': 'Comércio',
  'Building.type.name.5': 'Público',
  'Building.type.name.6': 'Maravilha',
  'Building.type.name.7': 'Prefeitura',
  'Building.Sort.default': 'Ordem de sempre',
  'Building.Sort.development': 'Desenvolvimento',
  'Building.Sort.population': 'População',
  'Building.Sort.populationLimit': 'Espaço',
  'Building.Sort.happiness': 'Felicidade',
  'Building.label.isBuilt': 'Construída',
  'Building.label.inBuild': 'Em obra',
  'Building.label.preBuild': 'A seguir',
  'Building.label.noEnvBuff': 'Sem bônus dos arredores',
  'Building.upgrade.max': 'MÁX',
  'Building.upgrade.condition.1': 'Precisa de <color=#b5f2a9>{0}</color> da <color=#b5f2a9>mesma carta</color>',
  'Building.upgrade.condition.2': 'Precisa de <color=#b5f2a9>{0}</color> da <color=#b5f2a9>mesma qualidade</color>',
  'Building.upgrade.condition.3':
    'Precisa de <color=#b5f2a9>{0}</color> da <color=#b5f2a9>mesma qualidade ou de uma menor</color>',
  // Names of buildings follow.
  'Building.set.condition': 'Construa estas em conjunto:',
  'Building.tip.isBuilt': 'Esta carta já está no mapa',
  'Building.tip.levelMax': 'Nível máximo. Com mais estrelas, o limite sobe',
  'Building.tip.starLevelMax': 'Esta carta já tem todas as estrelas',
  'Building.tip.bagFull': 'O armazém está cheio',
  'Building.tip.bagEmpty': 'Acabaram as cartas para construir. Que tal sacar novas?',
  'Building.tip.bagUpgradeMax': 'Seu armazém não cresce mais do que isso',
  'Building.tip.locked': 'Bloqueada',
  'Building.tip.unlocked': 'Desbloqueada',
  'Building.tip.operationDisable': '',
  'Building.tips.operationDisable': 'Agora não dá',
  'Building.tip.starHint': 'Estrelas liberam efeitos e aumentam o nível máximo',
  'Building.tip.starAttributeLocked': 'Dê mais estrelas a esta carta para liberar o efeito',
  'Building.tip.starUnlockNeedLevel': 'Abre no nível {0}',
  'Building.tip.noEnvBuff': 'Aqui não há bônus dos arredores',
  'Building.tip.needBuiltToUpgradeStar': 'Espere a obra terminar',
  'Building.tip.needBuiltToUpgradeLevel': 'Espere a obra terminar',

  'BuildingType.filter.all': 'Todos os tipos',
  'BuildingType.tip.title.1': 'Moradia',
  'BuildingType.tip.title.2': 'Coleta',
  'BuildingType.tip.title.3': 'Produção',
  'BuildingType.tip.title.4': 'Comércio',
  'BuildingType.tip.title.5': 'Público',
  'BuildingType.tip.desc.1': 'Aqui sua gente encontra um lar.\nConstruídas: {0}',
  'BuildingType.tip.desc.2': 'Trazem matérias-primas.\nConstruídas: {0}',
  'BuildingType.tip.desc.3': 'Transformam materiais em produtos.\nConstruídas: {0}',
  'BuildingType.tip.desc.4': 'São as que mais rendem desenvolvimento.\nConstruídas: {0}',
  'BuildingType.tip.desc.5': 'Deixam sua gente feliz.\nConstruídas: {0}',

  'BagPage.title.building': 'Cartas de construção',
  'BagPage.title.material': 'Materiais',
  'BagPage.title.item': 'Itens',
  'BagPage.tab.building': 'Cartas',
  'BagPage.tab.material': 'Materiais',
  'BagPage.tab.item': 'Itens',
  'BagPage.btn.batchDismantle': 'Desmontar',
  'BagPage.tip.itemEmpty': 'Os baús e núcleos que você achar ficam guardados aqui',

  'BuildingCapacityView.title': 'Mais armazém',
  'BuildingCapacityView.desc': 'Espaço para mais cartas de construção',
  'BuildingCapacityView.label.tip': '',
  'BuildingCapacityView.btn.upgrade': 'Ampliar',

  'BuildingDetailPage.btn.info': 'Sobre',
  'BuildingDetailPage.btn.levelUp': 'Subir de nível',
  'BuildingDetailPage.btn.starUp': 'Dar estrela',
  'BuildingDetailPage.btn.destroy': 'Remover',
  'BuildingDetailPage.btn.dismantle': 'Desmontar',
  'BuildingDetailPage.btn.set': 'Conjunto',
  'BuildingDetailPage.btn.cyclopedia': 'História',
  'BuildingDetailPage.btn.go': 'Ir',
  'BuildingDetailPage.label.max': 'MÁX',
  'BuildingDetailPage.label.levelLimit': 'Nível máximo',
  'BuildingDetailPage.label.unlockBuff': 'Novo efeito',
  'BuildingDetailPage.label.autoSelect': 'Escolher por mim',
  'BuildingDetailPage.label.noMatchMaterial': 'Nenhuma carta serve',
  'BuildingDetailPage.label.buff': 'Bônus',
  'BuildingDetailPage.tip.landBuff': 'Bônus desta terra',
  'BuildingDetailPage.tip.populationDemand': 'Gente necessária',
  'BuildingDetailPage.tip.populationDemand.desc': 'Esta construção precisa dessa gente toda para funcionar bem.',
  'BuildingDetailPage.tip.unlockStarUpgrade': 'As estrelas chegam em um marco mais adiante',

  'ItemDetailPage.title': 'Detalhes',
  'ItemDetailPage.btn.cardPreview': 'Prévia',

  'BatchDismantlePage.title': 'Desmontar cartas',
  'BatchDismantlePage.desc':
    'Escolha as cartas que quer desmontar. Segure uma carta para ver os detalhes. Carta desmontada não volta mais.',
  'BatchDismantlePage.tip.empty': 'Nenhuma carta para desmontar',
  'BatchDismantlePage.btn.allClear': 'Limpar',
  'BatchDismantlePage.btn.allSelect': 'Marcar todas',
  'BatchDismantlePage.btn.batchDismantle': 'Desmontar',
  'BatchDismantlePage.btn.advancedDismantle': 'Com capricho',
  'BatchDismantlePage.label.canGet': 'Você recebe',
  'BatchDismantlePage.label.chanceGet': 'Com um pouco de sorte',
  'BatchDismantlePage.tip.advanceEffect':
    "Por <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />gemas, desmontar com capricho sempre traz isto.",

  'BuildingDismantleView.title': 'Desmontar carta',
  'BuildingDismantleView.btn.dismantle': 'Desmontar',
  'BuildingDismantleView.btn.advancedDismantle': 'Com capricho',
  'BuildingDismantleView.desc.1':
    "Uma carta branca vira <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />pó de cartas.",
  'BuildingDismantleView.desc.2':
    "Uma carta verde vira <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />pó de cartas.",
  'BuildingDismantleView.desc.3':
    "Uma carta azul vira <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />pó de cartas. Chance de um núcleo de construção: <color=#bbf778><outline color=#2c514f width=2>15%</outline></color>. Por <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />gemas, ele é garantido.",
  'BuildingDismantleView.desc.4':
    "Uma carta roxa vira <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />pó de cartas e um núcleo de construção. Chance de mais núcleos: <color=#bbf778><outline color=#2c514f width=2>50%</outline></color>. Por <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />gemas, eles são garantidos.",
  'BuildingDismantleView.desc.5':
    "Uma carta dourada vira <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />pó de cartas e um núcleo dourado. Chance de mais um: <color=#bbf778><outline color=#2c514f width=2>50%</outline></color>. Por <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />gemas, ele é garantido.",
  'BuildingDismantleView.desc.6':
    "Uma carta vermelha vira <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />pó de cartas.",

  'Dismantle.confirm.title': 'Desmontar',
  'Dismantle.confirm.desc': 'O que é desmontado não volta mais. Continuar?',
  'Dismantle.tip.built': 'Primeiro, remova esta construção do mapa',
  'Dismantle.tip.locked': 'Primeiro, desbloqueie esta carta',

  'AdvanceDismantle.confirm.title': 'Desmontar com capricho',
  'AdvanceDismantle.confirm.desc':
    "Gastar <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0} para desmontar com todos os extras?",

  'DismantleQuality.name.1': 'Branco',
  'DismantleQuality.name.2': 'Até verde',
  'DismantleQuality.name.3': 'Até azul',
  'DismantleQuality.name.4': 'Até roxo',
  'DismantleQuality.name.5': 'Até dourado',

  'GachaSettingView.title': 'Desmonte automático',
  'GachaSettingView.desc':
    'Cartas novas até esta qualidade são <color=#bbf778><outline color=#2c514f width=2>desmontadas na hora</outline></color>.',
  'GachaSettingView.tip.advanceEffect':
    "O desmonte automático Plus gasta <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />50 por carta sacada e sempre traz os núcleos extras.",
  'GachaSettingView.label.advancedDismantle': 'Desmonte automático Plus',
  'GachaSettingView.btn.confirm': 'Ativar',

  'CardPackPage.btn.draw': 'Sacar',
  'CardPackPage.btn.close': 'Fechar',
  'CardPackPage.limitDesc.1': '',
  'CardPackPage.limitDesc.2': 'Acaba em: {0}',
  'CardPackPage.limitDesc.3': 'Cartas por sacar: {0}',
  'CardPackPage.label.gachaSetting': 'Desmonte automático',
  'CardPackPage.tip.advancedDismantleCostNotEnough':
    "Você precisa de <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0}, pois o desmonte automático Plus está ativo",

  'CardPackResultView.label.dismantled': 'Desmontada',
  'CardPackResultView.label.dismantleResult': 'Das cartas desmontadas',

  'CardPack.name.10000': 'Primeiros passos',
  'CardPack.desc.10000': 'A primeira carta é por nossa conta.',
  'CardPack.name.10001': 'Pacote de construção',
  'CardPack.desc.10001': 'Construções de todos os tipos.',
  'CardPack.name.11001': 'Pacote do foco',
  'CardPack.desc.11001': 'Para quem deixa o celular de lado.',
  'CardPack.name.20001': 'Hora dourada',
  'CardPack.desc.20001': 'Moradia, comércio e público, por pouco tempo.',
  'CardPack.name.20002': 'Lua de prata',
  'CardPack.desc.20002': 'Coleta e produção, por pouco tempo.',
  'CardPack.name.20101': 'Festa das casas',
  'CardPack.desc.20101': 'Moradia, por pouco tempo.',
  'CardPack.name.20102': 'Festa da colheita',
  'CardPack.desc.20102': 'Coleta, por pouco tempo.',
  'CardPack.name.20103': 'Festa dos ofícios',
  'CardPack.desc.20103': 'Produção, por pouco tempo.',
  'CardPack.name.20104': 'Festa da feira',
  'CardPack.desc.20104': 'Comércio, por pouco tempo.',
  'CardPack.name.20105': 'Festa da vila',
  'CardPack.desc.20105': 'Construções públicas, por pouco tempo.',
  'CardPack.name.30000': 'Pacote inicial',
  'CardPack.desc.30000': 'Um bom começo para uma vila jovem.',
  'CardPack.name.30001': 'Pacote fino',
  'CardPack.desc.30001': 'Cartas azuis ou melhores.',
  'CardPack.name.30002': 'Pacote da amizade',
  'CardPack.desc.30002': 'Cartas azuis ou melhores.',
  'CardPack.name.30003': 'Pacote grandioso',
  'CardPack.desc.30003': 'Cartas roxas ou melhores.',
  'CardPack.name.30004': 'Pacote do vizinho',
  'CardPack.desc.30004': 'Um presente da casa ao lado.',
  'CardPack.name.30005': 'Pacote do fundador',
  'CardPack.desc.30005': 'Para quem recomeça.',
  'CardPack.name.30006': 'Pacote dos aldeões',
  'CardPack.desc.30006': 'Um presente dos aldeões.',
  'CardPack.name.30007': 'Pacote da ajuda',
  'CardPack.desc.30007': 'Um presente dos aldeões.',
  'CardPack.name.30008': 'Pacote de casas',
  'CardPack.desc.30008': 'Um novo lar para sua gente.',
  'CardPack.name.30101': 'Casas finas',
  'CardPack.desc.30101': 'Moradia, azul ou melhor.',
  'CardPack.name.30102': 'Coleta fina',
  'CardPack.desc.30102': 'Coleta, azul ou melhor.',
  'CardPack.name.30103': 'Oficinas finas',
  'CardPack.desc.30103': 'Produção, azul ou melhor.',
  'CardPack.name.30104': 'Lojas finas',
  'CardPack.desc.30104': 'Comércio, azul ou melhor.',
  'CardPack.name.30105': 'Obras públicas finas',
  'CardPack.desc.30105': 'Público, azul ou melhor.',
  'CardPack.name.30106': 'Grandes casas',
  'CardPack.desc.30106': 'Moradia, roxo ou melhor.',
  'CardPack.name.30107': 'Grande coleta',
  'CardPack.desc.30107': 'Coleta, roxo ou melhor.',
  'CardPack.name.30108': 'Grandes oficinas',
  'CardPack.desc.30108': 'Produção, roxo ou melhor.',
  'CardPack.name.30109': 'Grandes lojas',
  'CardPack.desc.30109': 'Comércio, roxo ou melhor.',
  'CardPack.name.30110': 'Grandes obras',
  'CardPack.desc.30110': 'Público, roxo ou melhor.',

  'CardPackPreviewPage.title': 'Prévia',
  // The chances equal the weights in the design tables.
  'CardPackPreviewPage.desc.10000':
    '<color=#ffffff><outline color=#66616d width=2>Branco</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 0,5%\nUm marco mais adiante deixa este pacote mais rico: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.10001':
    '<color=#ffffff><outline color=#66616d width=2>Branco</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 0,5%\nUm marco mais adiante deixa este pacote mais rico: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.11001':
    '<color=#ffffff><outline color=#66616d width=2>Branco</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 0,5%\nUm marco mais adiante deixa este pacote mais rico: 30%, 32%, 25%, 10%, 3%',
  'CardPackPreviewPage.desc.20001':
    'Moradia, comércio e público.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 5%',
  'CardPackPreviewPage.desc.20002':
    'Coleta e produção.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 5%',
  'CardPackPreviewPage.desc.20101':
    'Só moradia.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 5%',
  'CardPackPreviewPage.desc.20102':
    'Só coleta.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 5%',
  'CardPackPreviewPage.desc.20103':
    'Só produção.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 5%',
  'CardPackPreviewPage.desc.20104':
    'Só comércio.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 5%',
  'CardPackPreviewPage.desc.20105':
    'Só construções públicas.\n<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 35%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 40%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 20%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 5%',
  'CardPackPreviewPage.desc.30000':
    '<color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 55%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 35%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 9%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 1%',
  'CardPackPreviewPage.desc.30001':
    '<color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 7%',
  'CardPackPreviewPage.desc.30002':
    '<color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 7%',
  'CardPackPreviewPage.desc.30003':
    '<color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 20%',
  'CardPackPreviewPage.desc.30004':
    '<color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 7%',
  'CardPackPreviewPage.desc.30005':
    '<color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 20%',
  'CardPackPreviewPage.desc.30006':
    '<color=#ffffff><outline color=#66616d width=2>Branco</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30007':
    '<color=#ffffff><outline color=#66616d width=2>Branco</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30008':
    'Só moradia.\n<color=#ffffff><outline color=#66616d width=2>Branco</outline></color> 50%, <color=#ffffff><outline color=#51924a width=2>Verde</outline></color> 30%, <color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 15%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 4,5%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 0,5%',
  'CardPackPreviewPage.desc.30101':
    'Só moradia.\n<color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 7%',
  'CardPackPreviewPage.desc.30102':
    'Só coleta.\n<color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 7%',
  'CardPackPreviewPage.desc.30103':
    'Só produção.\n<color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 7%',
  'CardPackPreviewPage.desc.30104':
    'Só comércio.\n<color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 7%',
  'CardPackPreviewPage.desc.30105':
    'Só construções públicas.\n<color=#ffffff><outline color=#207da8 width=2>Azul</outline></color> 65%, <color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 28%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 7%',
  'CardPackPreviewPage.desc.30106':
    'Só moradia.\n<color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 20%',
  'CardPackPreviewPage.desc.30107':
    'Só coleta.\n<color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 20%',
  'CardPackPreviewPage.desc.30108':
    'Só produção.\n<color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 20%',
  'CardPackPreviewPage.desc.30109':
    'Só comércio.\n<color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 20%',
  'CardPackPreviewPage.desc.30110':
    'Só construções públicas.\n<color=#ffffff><outline color=#a03dc0 width=2>Roxo</outline></color> 80%, <color=#ffffff><outline color=#dd7631 width=2>Dourado</outline></color> 20%',

  'CardChest.name.121001': 'Tesouro roxo',
  'CardChest.name.121002': 'Tesouro dourado',
  'CardChest.name.122001': 'Escolha roxa',
  'CardChest.name.122002': 'Escolha dourada',
  'CardChest.desc.121000': 'Todas estas cartas são suas.',
  'CardChest.desc.122001': 'Escolha a carta de que você mais gosta.',

  'CardChestDetail.label.limit': 'Escolha: {0}',
  'CardChestDetail.btn.claim': 'Resgatar',
  'CardChestDetail.tip.claimSuccess': 'Resgatado',
};
