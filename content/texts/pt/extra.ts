/** Texts for rows of the design tables and for screens that were added later. */
export default {
  // Celebrities. In brackets: type (leader, sage, pioneer, craftsman) and sex, as in the table GreatPerson.

  // sage, man
  'Celebrity.name.1004': 'Sócrates',
  'Celebrity.desc.1004':
    'Filósofo de Atenas, cerca de 470 a 399 a.C. Não escreveu nada, mas fez perguntas tão boas que a gente as faz até hoje.',
  // craftsman, woman
  'Celebrity.name.1005': 'Safo',
  'Celebrity.desc.1005':
    'Poeta de Lesbos, por volta de 600 a.C. Restaram poucas de suas canções, e elas ainda parecem escritas hoje de manhã.',
  // leader, man
  'Celebrity.name.1006': 'Aníbal',
  'Celebrity.desc.1006':
    'General de Cartago, 247 a cerca de 183 a.C. Atravessou os Alpes com um exército e elefantes, na neve.',
  // pioneer, man
  'Celebrity.name.1007': 'Píteas',
  'Celebrity.desc.1007':
    'Capitão de Massália, por volta de 325 a.C. Deu a volta na Grã-Bretanha e contou de uma terra onde o sol quase não se põe.',
  // craftsman, man
  'Celebrity.name.1008': 'Esopo',
  'Celebrity.desc.1008':
    'Contador de histórias da Grécia, por volta de 600 a.C. Suas raposas, corvos e tartarugas nos dão lições até hoje.',
  // sage, woman
  'Celebrity.name.1009': 'Trota de Salerno',
  'Celebrity.desc.1009':
    'Médica do sul da Itália, século XII. Anotou o que funciona, e os doutores copiaram por trezentos anos.',
  // pioneer, man
  'Celebrity.name.1010': 'Ibn Battuta',
  'Celebrity.desc.1010':
    'Viajante do Marrocos, 1304 a cerca de 1368. Saiu para ir a Meca e voltou 24 anos e meio mundo depois.',
  // leader, woman
  'Celebrity.name.1011': 'Tômiris',
  'Celebrity.desc.1011':
    'Rainha dos masságetas, século VI a.C. Dizem que derrotou o grande Ciro na vastidão da estepe.',
  // craftsman, man
  'Celebrity.name.1012': 'Vitrúvio',
  'Celebrity.desc.1012':
    'Construtor romano, século I a.C. Seus dez livros ensinam a fazer uma casa firme, útil e bela.',
  // pioneer, woman
  'Celebrity.name.1013': 'Gudrid, a Viajante',
  'Celebrity.desc.1013':
    'Navegadora nórdica, cerca de 980 a 1050. Teve um filho na América e mais tarde foi a pé até Roma.',
  // sage, man
  'Celebrity.name.1014': 'Omar Khayyam',
  'Celebrity.desc.1014': 'Sábio da Pérsia, 1048 a 1131. Resolveu equações, mediu o ano e fez versos sobre rosas.',
  // leader, man
  'Celebrity.name.2001': 'Júlio César',
  'Celebrity.desc.2001':
    'Estadista romano, 100 a 44 a.C. Conquistou a Gália, escreveu um bom livro sobre isso e nos deu o ano bissexto.',
  // leader, woman
  'Celebrity.name.2002': 'Boudica',
  'Celebrity.desc.2002':
    'Rainha dos icenos, século I. Levantou-se contra os romanos, e a Grã-Bretanha ainda se lembra do seu carro de guerra.',
  // craftsman, woman
  'Celebrity.name.2003': 'Murasaki Shikibu',
  'Celebrity.desc.2003':
    'Dama da corte do Japão, cerca de 973 a 1014. Escreveu O Conto de Genji, talvez o primeiro romance do mundo.',
  // leader, man
  'Celebrity.name.2004': 'Pakal',
  'Celebrity.desc.2004':
    'Rei de Palenque, 603 a 683. Subiu ao trono aos doze anos e reinou por 68, com olho bom para belas construções.',
  // sage, man
  'Celebrity.name.2005': 'Arquimedes',
  'Celebrity.desc.2005': 'Matemático de Siracusa, cerca de 287 a 212 a.C. Teve sua melhor ideia no banho.',
  // pioneer, man
  'Celebrity.name.2006': 'Zheng He',
  'Celebrity.desc.2006':
    'Almirante da China, 1371 a cerca de 1433. Seus navios do tesouro chegaram à África e levaram para casa uma girafa.',
  // sage, woman
  'Celebrity.name.2007': 'Hildegarda de Bingen',
  'Celebrity.desc.2007':
    'Abadessa às margens do Reno, 1098 a 1179. Conhecia as plantas, compunha música e dava conselhos a imperadores.',
  // craftsman, man
  'Celebrity.name.2008': 'Fídias',
  'Celebrity.desc.2008': 'Escultor de Atenas, século V a.C. Seu Zeus de ouro e marfim foi uma das maravilhas do mundo.',
  // leader, woman
  'Celebrity.name.2009': 'Zenóbia',
  'Celebrity.desc.2009': 'Rainha de Palmira, século III. Do seu oásis, enfrentou Roma e reinou até o Egito.',
  // pioneer, man
  'Celebrity.name.2010': 'Marco Polo',
  'Celebrity.desc.2010': 'Mercador de Veneza, 1254 a 1324. Contou tanta coisa sobre a China que pouca gente acreditou.',
  // sage, man
  'Celebrity.name.2011': 'Al-Khwarizmi',
  'Celebrity.desc.2011':
    'Sábio de Bagdá, cerca de 780 a 850. A álgebra tirou o nome do livro dele, e o algoritmo, dele mesmo.',
  // craftsman, man
  'Celebrity.name.2012': 'Cai Lun',
  'Celebrity.desc.2012':
    'Funcionário da corte da China, cerca de 50 a 121. Fez bom papel com cascas, trapos e redes de pesca velhas.',
  // leader, woman
  'Celebrity.name.2013': 'Wu Zetian',
  'Celebrity.desc.2013': 'Imperatriz da China, 624 a 705. Foi a única mulher a governar o país em seu próprio nome.',
  // pioneer, man
  'Celebrity.name.2014': 'Xuanzang',
  'Celebrity.desc.2014':
    'Monge da China, 602 a 664. Foi à Índia e voltou, dezesseis anos de estrada, com 657 livros na bagagem.',
  // sage, man
  'Celebrity.name.2015': 'Ibn Sina',
  'Celebrity.desc.2015':
    'Médico de Bucara, 980 a 1037. Por seiscentos anos, os doutores estudaram no seu grande livro.',
  // craftsman, man
  'Celebrity.name.2016': 'Sinan',
  'Celebrity.desc.2016':
    'Mestre de obras dos otomanos, cerca de 1490 a 1588. Construiu centenas de pontes, banhos e cúpulas.',
  // pioneer, woman
  'Celebrity.name.2017': 'Jeanne Baret',
  'Celebrity.desc.2017':
    'Botânica da França, 1740 a 1807. Foi a primeira mulher a dar a volta ao mundo de navio, vestida de homem.',
  // sage, woman
  'Celebrity.name.2018': 'Ban Zhao',
  'Celebrity.desc.2018':
    'Historiadora da China, cerca de 45 a 116. Terminou a grande história que seu pai havia começado.',
  // craftsman, woman
  'Celebrity.name.2019': 'Artemisia Gentileschi',
  'Celebrity.desc.2019': 'Pintora de Roma, 1593 a cerca de 1656. Ninguém pintou mulheres fortes melhor do que ela.',
  // leader, woman
  'Celebrity.name.3001': 'Hatshepsut',
  'Celebrity.desc.3001':
    'Faraó do Egito, século XV a.C. Mandou navios à terra de Punt e deu ao país vinte anos de calma.',
  // sage, man
  'Celebrity.name.3002': 'Confúcio',
  'Celebrity.desc.3002': 'Mestre da China, 551 a 479 a.C. Não faça aos outros o que não quer para você, dizia ele.',
  // leader, man
  'Celebrity.name.3003': 'Mansa Musa',
  'Celebrity.desc.3003':
    'Imperador do Mali, século XIV. A caminho de Meca, deu tanto ouro de presente que o preço dele caiu no Cairo.',
  // craftsman, man
  'Celebrity.name.3004': 'Leonardo da Vinci',
  'Celebrity.desc.3004':
    'Artista da Toscana, 1452 a 1519. Pintou um sorriso famoso e rabiscou máquinas que tiveram de esperar séculos.',
  // leader, woman
  'Celebrity.name.3005': 'Cleópatra',
  'Celebrity.desc.3005':
    'Última rainha do Egito, 69 a 30 a.C. Falava muitas línguas e estava à altura dos poderosos de Roma.',
  // sage, man
  'Celebrity.name.3006': 'Aristóteles',
  'Celebrity.desc.3006': 'Filósofo da Grécia, 384 a 322 a.C. Escreveu sobre quase tudo, das estrelas ao polvo.',
  // craftsman, man
  'Celebrity.name.3007': 'Imhotep',
  'Celebrity.desc.3007':
    'Mestre de obras do Egito, século XXVII a.C. Inventou a pirâmide e mais tarde foi venerado como deus da cura.',
  // pioneer, man
  'Celebrity.name.3008': 'Fernão de Magalhães',
  'Celebrity.desc.3008': 'Capitão de Portugal, cerca de 1480 a 1521. Sua frota foi a primeira a dar a volta ao mundo.',
  // leader, man
  'Celebrity.name.3009': 'Alexandre, o Grande',
  'Celebrity.desc.3009':
    'Rei da Macedônia, 356 a 323 a.C. Levou seu exército até a Índia e deu o próprio nome a umas vinte cidades.',
  // sage, woman
  'Celebrity.name.3010': 'Marie Curie',
  'Celebrity.desc.3010':
    'Cientista de Varsóvia, 1867 a 1934. Descobriu dois novos elementos e ganhou dois prêmios Nobel.',
  // craftsman, man
  'Celebrity.name.3011': 'Michelangelo',
  'Celebrity.desc.3011': 'Artista da Toscana, 1475 a 1564. Passou quatro anos pintando um teto e ficou com torcicolo.',
  // pioneer, woman
  'Celebrity.name.3012': 'Sacagawea',
  'Celebrity.desc.3012': 'Viajante do povo shoshone, cerca de 1788 a 1812. Cruzou meia América com um bebê nas costas.',
  // pioneer, woman
  'Celebrity.name.3013': 'Ada Lovelace',
  'Celebrity.desc.3013':
    'Matemática de Londres, 1815 a 1852. Escreveu um programa para um computador que nunca ficou pronto.',
  // craftsman, man
  'Celebrity.name.30301': 'Homero',
  'Celebrity.desc.30301': 'Poeta da Grécia, século VIII a.C. Cantou Troia e uma volta para casa muito, muito longa.',
  // leader, man
  'Celebrity.name.30401': 'Ciro, o Grande',
  'Celebrity.desc.30401':
    'Rei da Pérsia, século VI a.C. Ergueu um império enorme e deixou cada povo com os seus próprios deuses.',

  'CardPack.name.12001': 'Pacote do andarilho',
  'CardPack.desc.12001': 'Cartas de muitas terras.',
  'CardPack.name.30111': 'Pacote da guilda',
  'CardPack.desc.30111': 'Uma carta de qualquer tipo, azul ou melhor.',
  'CardPack.name.30112': 'Pacote dos mestres',
  'CardPack.desc.30112': 'Uma carta de qualquer tipo, roxa ou dourada.',
  'CardPack.name.30201': 'Pacote do lar',
  'CardPack.desc.30201': 'Uma moradia, azul ou melhor.',
  'CardPack.name.30202': 'Pacote da colheita',
  'CardPack.desc.30202': 'Uma construção de coleta, azul ou melhor.',
  'CardPack.name.30203': 'Pacote da oficina',
  'CardPack.desc.30203': 'Uma construção de produção, azul ou melhor.',
  'CardPack.name.30204': 'Pacote da feira',
  'CardPack.desc.30204': 'Uma construção de comércio, azul ou melhor.',
  'CardPack.name.30205': 'Pacote da festa',
  'CardPack.desc.30205': 'Uma construção pública, azul ou melhor.',
  'CardPack.name.30206': 'Pacote da trilha',
  'CardPack.desc.30206': 'Uma carta de qualquer tipo, azul ou melhor.',
  'CardPack.name.30207': 'Pacote do cume',
  'CardPack.desc.30207': 'Uma carta de qualquer tipo, azul ou melhor.',

  'CardPackPreviewPage.desc.12001':
    '{odds.12001}\nUm marco mais adiante deixa este pacote mais rico: {richerOdds.12001}',
  'CardPackPreviewPage.desc.30111': '{odds.30111}',
  'CardPackPreviewPage.desc.30112': '{odds.30112}',
  'CardPackPreviewPage.desc.30201': 'Só moradia.\n{odds.30201}',
  'CardPackPreviewPage.desc.30202': 'Só coleta.\n{odds.30202}',
  'CardPackPreviewPage.desc.30203': 'Só produção.\n{odds.30203}',
  'CardPackPreviewPage.desc.30204': 'Só comércio.\n{odds.30204}',
  'CardPackPreviewPage.desc.30205': 'Só construções públicas.\n{odds.30205}',
  'CardPackPreviewPage.desc.30206': '{odds.30206}',
  'CardPackPreviewPage.desc.30207': '{odds.30207}',

  'PurchaseItem.name.1001': 'Punhado de gemas',
  'PurchaseItem.desc.1001': 'Gemas para a viagem.',
  'PurchaseItem.name.1002': 'Bolsinha de gemas',
  'PurchaseItem.desc.1002': 'Gemas para a viagem.',
  'PurchaseItem.name.1003': 'Tigela de gemas',
  'PurchaseItem.desc.1003': 'Gemas para a viagem.',
  'PurchaseItem.name.1004': 'Cesto de gemas',
  'PurchaseItem.desc.1004': 'Gemas para a viagem.',
  'PurchaseItem.name.1005': 'Baú de gemas',
  'PurchaseItem.desc.1005': 'Gemas para a viagem.',
  'PurchaseItem.name.1006': 'Tesouro de gemas',
  'PurchaseItem.desc.1006': 'Gemas para a viagem.',
  'PurchaseItem.name.4002': 'Pacote do construtor',
  'PurchaseItem.desc.4002': 'Materiais para o seu próximo grande plano.',
  'PurchaseItem.name.4003': 'Pacote do construtor',
  'PurchaseItem.desc.4003': 'Materiais para o seu próximo grande plano.',

  'Tutorial.desc.52F':
    'Sua gente está desbravando a terra. <color=#bbf778><outline color=#2c514f width=2>Só um instante</outline></color>!',
  'Tutorial.desc.56F':
    'Sua gente está construindo. <color=#bbf778><outline color=#2c514f width=2>Só um instante</outline></color>!',
  'Tutorial.desc.65':
    'Sua gente está desbravando a terra. <color=#bbf778><outline color=#2c514f width=2>Só um instante</outline></color>!',
  'Tutorial.desc.1022': 'Vamos continuar? Deixe o celular de lado mais uma vez, e a gente cuida do resto.',

  'CampaignRes.name.4': 'Produtividade',
  'CampaignRes.tip.desc.4': 'As oficinas aumentam a produtividade da vila, e todo mundo ganha.',

  'LineChartView.dataType.day.desc': 'Por dia',
  'LineChartView.dataType.week.desc': 'Por semana',
  'LineChartView.dataType.month.desc': 'Por mês',
  'LineChartView.dataType.year.desc': 'Por ano',

  'Unit.week': 'semana',
  'Unit.weeks': 'semanas',

  // Effects that come without a figure.
  'Attribute.desc.502': 'Mais tempo de desenvolvimento ao focar',
  'Attribute.desc.503': 'Mais tempo de desenvolvimento ao focar',
  'Attribute.desc.601': 'Precisa de gente para funcionar',
  'Attribute.desc.602': 'Precisa de menos gente',
  'Attribute.desc.603': 'Precisa de menos gente',
  'Attribute.desc.702': 'Gera mais produtividade',
  'Attribute.desc.703': 'Gera mais produtividade',
  'Attribute.desc.704': 'Gera produtividade mais rápido',
  'Attribute.desc.705': 'Gera produtividade mais rápido',
  'Attribute.desc.802': 'Gasta menos produtividade',
  'Attribute.desc.803': 'Gasta menos produtividade',
  'Attribute.desc.804': 'Gasta a produtividade mais devagar',
  'Attribute.desc.805': 'Gasta a produtividade mais devagar',
  'Attribute.desc.10010':
    'Bônus de população mais fáceis <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10011': 'Bônus de população mais forte',
  'Attribute.desc.10012':
    'Bônus de felicidade mais fáceis <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10013': 'Bônus de felicidade mais forte',
  'Attribute.desc.10014':
    'Bônus de produtividade mais fáceis <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10015': 'Bônus de produtividade mais forte',
  'Attribute.desc.10018': 'Mais recompensas dos pedidos dos aldeões',
  'Attribute.desc.10022': 'Mais recompensas dos eventos',
  'Attribute.desc.10027': 'Os batedores trazem mais coisas',
  'Attribute.desc.10029': 'As cidades vendem mais barato',
  'Attribute.desc.10030': 'As cidades pagam mais',
  'Attribute.desc.10031': 'Preços mais ousados nas cidades',
  'Attribute.desc.10032': 'Mais recompensas do altar',
  'Attribute.desc.10033': 'Bônus dos arredores para a casa da celebridade',
};
