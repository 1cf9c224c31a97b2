/** The cities of Egypt: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10101': 'Mênfis',
  'Settlement.desc.10101':
    'Mênfis ficava onde o vale do Nilo se abre no seu largo delta. Foi fundada por volta de 3100 a.C., quando o Alto e o Baixo Egito viraram um só país.\n\nPor séculos, os reis governaram daqui, e os artesãos rezavam a Ptah, o deus que fez o mundo só de pensar nele.',
  'Settlement.name.10102': 'Tebas',
  'Settlement.desc.10102':
    'Tebas, hoje Luxor, foi a grande cidade do Império Novo. Na margem leste se erguiam os templos de Karnak e Luxor, ligados por uma longa avenida de esfinges.\n\nNa margem oeste, no Vale dos Reis, os faraós esperavam dormir em paz. Tutancâmon quase conseguiu.',
  'Settlement.name.10103': 'Gizé',
  'Settlement.desc.10103':
    'Três grandes pirâmides estão no planalto de Gizé, feitas para os reis Quéops, Quéfren e Miquerinos há uns 4.500 anos. A Esfinge faz companhia a elas.\n\nOs trabalhadores moravam ali perto, em uma vila com padarias e cervejarias. Seus túmulos mostram que eram honrados pelo trabalho.',
  'Settlement.name.10104': 'Sacará',
  'Settlement.desc.10104':
    'Sacará era o cemitério de Mênfis. Aqui, por volta de 2650 a.C., Imhotep fez para o rei Djoser uma pirâmide de seis degraus. É a mais antiga grande construção de pedra talhada do mundo.\n\nMais tarde, também se enterraram aqui animais sagrados: íbis, gatos e os poderosos touros Ápis.',
  'Settlement.name.10105': 'Abidos',
  'Settlement.desc.10105':
    'Os primeiros reis do Egito foram enterrados no deserto perto de Abidos. Mais tarde, acreditava-se que o próprio Osíris, o senhor do outro mundo, tinha ali o seu túmulo.\n\nPeregrinos vinham de todo o país para a sua festa, e o rei Seti I deixou um templo com alguns dos relevos mais belos do Egito.',
  'Settlement.name.10106': 'Amarna',
  'Settlement.desc.10106':
    'O rei Aquenáton queria adorar só o sol, e queria uma cidade nova para isso. Por volta de 1346 a.C., Amarna surgiu do deserto vazio em poucos anos.\n\nLogo depois da morte dele, foi abandonada. O famoso busto da rainha Nefertiti foi achado na oficina do escultor Tutmés.',
  'Settlement.name.10107': 'Heliópolis',
  'Settlement.desc.10107':
    'Os gregos a chamavam de cidade do sol. Em Heliópolis, os sacerdotes de Rá observavam o céu e contavam como o mundo saiu da água na primeira manhã.\n\nQuase todas as suas pedras foram levadas para construir o Cairo. Um obelisco do rei Sesóstris I continua onde foi erguido há 3.900 anos.',
  'Settlement.name.10108': 'Hieracômpolis',
  'Settlement.desc.10108':
    'Muito antes das pirâmides, Hieracômpolis era uma das maiores cidades do Nilo. Ali se fazia cerveja aos tonéis e se criavam animais selvagens, até elefantes.\n\nNo templo estava a Paleta de Narmer, uma pedra esculpida que mostra um dos primeiros reis do Egito unido.',
  'Settlement.name.10109': 'Elefantina',
  'Settlement.desc.10109':
    'A ilha de Elefantina fica no Nilo, em Assuã, onde as corredeiras marcavam a fronteira sul do Egito. Barcos da Núbia traziam ouro, ébano e marfim.\n\nUma escada com marcas descia até o rio. Nela os sacerdotes liam até onde a cheia ia subir e, com isso, como seria a colheita do ano.',
  'Settlement.name.10110': 'Aváris',
  'Settlement.desc.10110':
    'Aváris ficava no leste do delta, uma cidade portuária cheia de gente de muitas terras. No século XVII a.C., virou a capital dos hicsos, reis com raízes na Ásia Ocidental.\n\nForam eles que tornaram comuns no Egito os cavalos e os carros de guerra. Também se acharam aqui pinturas de parede no estilo de Creta.',
  'Settlement.name.10111': 'Alexandria',
  'Settlement.desc.10111':
    'Alexandre, o Grande, fundou esta cidade à beira-mar em 331 a.C. O farol na ilha de Faros foi uma das sete maravilhas do mundo.\n\nEstudiosos de toda parte se encontravam na biblioteca. Um deles, Eratóstenes, mediu o tamanho da Terra com uma vara, uma sombra e uma boa ideia.',
};
