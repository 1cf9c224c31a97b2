/** The cities of Persia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10801': 'Susa',
  'Settlement.desc.10801':
    'Susa dünyanın en eski şehirlerindendir. İnsanlar buraya yaklaşık 6.000 yıl önce yerleşti. Persler gelmeden çok önce Elam’ın kalbiydi.\n\nI. Darius renkli tuğladan okçularla süslü bir saray yaptırdı. Kral Yolu buradan 2.500 kilometre ötedeki Sardes’e, bugünkü Salihli’ye uzanırdı. Ulaklar onu dokuz günde aşardı.',
  'Settlement.name.10802': 'Pasargad',
  'Settlement.desc.10802':
    'Büyük Kiros, Pasargad’ı MÖ 6. yüzyılda imparatorluğunun ilk başkenti olarak kurdu. Sarayları, taş kanallarla dörde bölünmüş bir bahçenin içindeydi.\n\nSonraki pek çok bahçe bu planı izler. Altı basamak üstündeki sade mezarı, çevresindeki bütün görkemden uzun yaşadı.',
  'Settlement.name.10803': 'Persepolis',
  'Settlement.desc.10803':
    'Persepolis büyük günler için kuruldu. Merdivenlerinde, taşa oyulmuş konuklar imparatorluğun dört yanından hediyeleriyle yürür: bir dişi aslan, bir deve, taslar, kumaşlar ve bal.\n\nMÖ 330’da İskender’in ordusu onu ateşe verdi. Kil tabletler, yapımında çalışan kadınların da erkeklerin de ücret aldığını söylüyor.',
  'Settlement.name.10804': 'Ekbatana',
  'Settlement.desc.10804':
    'Ekbatana, bugünkü Hemedan, dağların yükseklerindedir ve yazın tatlı tatlı serindir. Pers kralları da sıcak ayları burada geçirirdi.\n\nHerodotos iç içe yedi surdan söz eder. Her biri ayrı renkte, en içteki ikisi gümüş ve altın kaplı. Belki ona biraz fazla anlattılar.',
  'Settlement.name.10805': 'Nakş-ı Rüstem',
  'Settlement.desc.10805':
    'Persepolis yakınındaki yüksek bir kayalığa dört Pers kralı gömüldü. Biri Büyük Darius’tu. Uzaktan bakınca mezarların yüzü kayada birer haça benzer.\n\nYüzyıllar sonra Sasani kralları zaferlerini bunların altına oydurdu. Birinde bir Roma imparatoru I. Şapur’un önünde diz çöker.',
  'Settlement.name.10806': 'Ktesifon',
  'Settlement.desc.10806':
    'Dicle kıyısındaki Ktesifon önce Partların, sonra Sasanilerin kış başkentiydi. Dünyanın en büyük şehirleri arasındaydı.\n\nTaht salonunun kemeri hâlâ ayakta. Yaklaşık 37 metre yüksekliğinde ve yalnızca tuğladan. Eski dünyadan bundan geniş düz tuğla tonoz bilinmiyor.',
  'Settlement.name.10807': 'Bişapur',
  'Settlement.desc.10807':
    'Kral I. Şapur, Romalıları 260’ta yendikten sonra Bişapur’u yaptırdı. Batılı esirler de çalıştığı için sarayın zemininde Pers yüzlü Roma mozaikleri vardır.\n\nVadinin üstündeki bir mağarada heykeli durur. Yedi metreye yakın ve tek bir dikitten oyulmuş.',
  'Settlement.name.10808': 'Gor',
  'Settlement.desc.10808':
    'Bugünkü Firuzabad’ın yakınındaki Gor, iki kilometre genişliğinde kusursuz bir daireydi. Tam ortasında bir kule vardı. I. Ardeşir onu 220 dolaylarında, daha krallar kralı olmadan kurdu.\n\nŞehir dışındaki sarayında İran’ın en eski büyük kubbelerinden bazıları durur. Kare odalara otururlar. Ustalar bu hüneri bir daha hiç bırakmadı.',
};
