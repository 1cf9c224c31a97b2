/** The cities of Mesopotamia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10301': 'Uruk',
  'Settlement.desc.10301':
    'Uruk’a sık sık dünyanın ilk büyük şehri denir. MÖ 3000 dolaylarında burada on binlerce insan yaşardı, o güne dek her yerden çok.\n\nBunca arpayı ve koyunu birinin sayması gerekiyordu. Yazı böyle başladı, kile basılan küçük işaretlerle. Kahraman Gılgamış’ın buranın kralı olduğu söylenir.',
  'Settlement.name.10302': 'Ur',
  'Settlement.desc.10302':
    'Ur bir zamanlar denize yakındı ve İndus’a kadar ticaret yapardı. Ay tanrısı Nanna için yaklaşık 4.100 yıl önce yapılan büyük zigguratı hâlâ ovanın üstünde yükselir.\n\nKral mezarlarında altın arplar, mavi taştan takılar ve bir masa oyunu vardı. Kurallarını bir kil tabletten biliyoruz, bugün bile oynanır.',
  'Settlement.name.10303': 'Eridu',
  'Settlement.desc.10303':
    'Sümerler Eridu’nun bütün şehirlerin ilki olduğuna, krallığın da gökten buraya indiğine inanırdı. İnsanlar buraya 7.000 yıldan uzun süre önce yerleşti.\n\nTatlı suyun zeki tanrısı Enki için bir tapınağın yıkıntısına ötekini yaptılar. Üst üste en az on yedi tane.',
  'Settlement.name.10304': 'Nippur',
  'Settlement.desc.10304':
    'Nippur hiçbir zaman bir imparatorluğun başkenti olmadı ama her kral onun kutsamasını isterdi. Sümerlerin en yüce tanrısı Enlil’in tapınağı buradaydı.\n\nŞehirde on binlerce kil tablet bulundu: şarkılar, atasözleri, hesaplar ve kâtip olacak çocukların ev ödevleri.',
  'Settlement.name.10305': 'Babil',
  'Settlement.desc.10305':
    'Babil, Kral Hammurabi zamanında bir imparatorluğun merkezi oldu. Kral üç yüze yakın yasayı herkes görsün diye taşa kazıttı.\n\nBin yıl sonra Nebukadnezar şehre aslanlı ve ejderhalı mavi kapısını armağan etti. Bilginleri ayın ne zaman kararacağını önceden söyleyebilirdi.',
  'Settlement.name.10306': 'Ninova',
  'Settlement.desc.10306':
    'Ninova, Asurluların son başkenti ve bir süre dünyanın en büyük şehriydi. Kanallar parklarına dağlardan su getirirdi.\n\nKral Asurbanipal otuz binden fazla kil tabletlik bir kütüphane topladı. Gılgamış’ın hikâyesini onun sayesinde okuyabiliyoruz.',
  'Settlement.name.10307': 'Asur',
  'Settlement.desc.10307':
    'Şehrin, tanrının ve bütün ülkenin adı aynıydı: Asur. Dicle’nin üstünde bir kayada dururdu, nehir de hendeğiydi.\n\nTüccarları kalay ve kumaş yüklü eşekleri bin kilometreden uzağa, Anadolu’ya, Kayseri yakınındaki Kaniş’e gönderirdi. Mektupları duruyor. Eşleri o mektuplarda parayı soruyor.',
  'Settlement.name.10308': 'Mari',
  'Settlement.desc.10308':
    'Mari, Fırat kıyısında, Sümer ile Suriye’nin tam ortasındaydı ve gelip geçen herkesten payını alırdı. Kral Zimri-Lim’in sarayında 260’tan fazla oda vardı.\n\nHammurabi MÖ 18. yüzyılda onu yıkınca yirmi bin kadar tablet toprağın altında kaldı: haberler, yemek tarifleri, hatta bir buz siparişi.',
};
