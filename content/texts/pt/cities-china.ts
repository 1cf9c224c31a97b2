/** The cities of China: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10601': 'Liangzhu',
  'Settlement.desc.10601':
    'Há uns 5.000 anos, o povo de Liangzhu plantava arroz no delta do Yangtzé. Construiu uma cidade murada e onze represas que domaram a água das colinas.\n\nSuas obras mais finas são de jade: discos redondos e tubos quadrados com rostinhos minúsculos, talhados sem nenhum metal.',
  'Settlement.name.10602': 'Taosi',
  'Settlement.desc.10602':
    'Por volta de 2300 a.C., Taosi era uma cidade murada no norte da China, com palácios, bairros pobres e um grande cemitério.\n\nTreze pilares de terra formavam um semicírculo. Pelos vãos entre eles, as pessoas viam onde o sol nascia e sabiam quando semear. É um dos observatórios mais antigos que se conhecem.',
  'Settlement.name.10603': 'Erlitou',
  'Settlement.desc.10603':
    'Erlitou talvez tenha sido a capital dos Xia, a primeira dinastia da tradição chinesa. Floresceu há uns 3.700 anos, com ruas retas e palácios murados.\n\nNas oficinas, o bronze era fundido em taças de vinho. Em um dos túmulos, havia um dragão feito de mais de duas mil peças de turquesa.',
  'Settlement.name.10604': 'Sanxingdui',
  'Settlement.desc.10604':
    'Em 1986, operários em Sichuan deram com duas covas cheias de bronze e marfim. Ninguém esperava uma grande civilização por ali.\n\nAs máscaras de Sanxingdui têm olhos que saltam como pinos, e uma árvore de bronze tem quase quatro metros. Nenhum livro conta quem as fez, há mais de 3.000 anos.',
  'Settlement.name.10605': 'Zhengzhou',
  'Settlement.desc.10605':
    'Debaixo da Zhengzhou de hoje está uma antiga capital dos Shang, com cerca de 3.500 anos. A muralha de terra socada tinha sete quilômetros, e pedaços dela ainda estão de pé entre as casas.\n\nDo lado de fora ficavam as oficinas de bronze, osso e cerâmica. Os ofícios com barulho e fumaça não entravam na cidade.',
  'Settlement.name.10606': 'Anyang',
  'Settlement.desc.10606':
    'Anyang foi a última capital dos Shang. Seus reis perguntavam aos ancestrais sobre a colheita, o tempo ou uma dor de dente, e mandavam riscar as perguntas em ossos.\n\nSão os escritos chineses mais antigos que se conhecem. O túmulo de Fu Hao, rainha e general, guardava centenas de bronzes e jades.',
  'Settlement.name.10607': 'Luoyang',
  'Settlement.desc.10607':
    'Luoyang foi capital de muitas dinastias, vez após vez, por mais de mil anos. Dizem que Laozi cuidava aqui do arquivo real antes de montar e partir para o oeste.\n\nNa época Han, os estudiosos se reuniam na grande academia da cidade, e em 105 d.C. o papel foi mostrado ao imperador pela primeira vez.',
  'Settlement.name.10608': 'Linzi',
  'Settlement.desc.10608':
    'Linzi era a capital de Qi e uma das cidades mais animadas do seu tempo. Um viajante escreveu que ali se tocava flauta e se chutava bola, e que as mangas de todos, erguidas ao mesmo tempo, formariam uma cortina.\n\nNa Academia Jixia, pensadores de todas as escolas eram pagos para discutir. Poucas cidades tiveram ideia melhor.',
  'Settlement.name.10609': 'Xianyang',
  'Settlement.desc.10609':
    'De Xianyang, o rei de Qin conquistou todos os seus rivais. Em 221 a.C., tornou-se o Primeiro Imperador e deu ao país inteiro uma só escrita, os mesmos pesos e a mesma largura para as carroças.\n\nNão muito longe dali, milhares de soldados de barro ainda guardam o seu túmulo.',
  'Settlement.name.10610': 'Chang’an',
  'Settlement.desc.10610':
    'Chang’an, hoje Xi’an, quer dizer paz duradoura. Aqui começava a Rota da Seda, ou terminava, para quem vinha do outro lado.\n\nNo tempo dos Tang, cerca de um milhão de pessoas viviam em seus 108 bairros murados. No mercado do oeste, dava para encontrar persas, sogdianos e camelos de mau humor.',
};
