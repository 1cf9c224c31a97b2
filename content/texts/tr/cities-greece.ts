/** The cities of Greece: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10201': 'Atina',
  'Settlement.desc.10201':
    'Atina sarp bir kayanın, Akropolis’in çevresine kuruludur. MÖ 5. yüzyılda yurttaşlar kendi yasalarını oylamaya başladı. Kadınların, kölelerin ve yabancıların henüz sözü yoktu ama fikir dünyada kaldı.\n\nParthenon, tiyatro ve Sokrates’in soruları hep o yıllardandır.',
  'Settlement.name.10202': 'Sparta',
  'Settlement.desc.10202':
    'Sparta’nın yüzyıllarca suru olmadı. Halkı, sur dediğin yurttaştır, derdi. Erkek çocuklar yedi yaşında savaş eğitimine başlar, kızlar da koşmayı ve güreşmeyi öğrenirdi.\n\nSpartalılar kısa cevaplarıyla ünlüydü. Az ve öz söze bugün bile, ülkeleri Lakonya’dan dolayı, lakonik deriz.',
  'Settlement.name.10203': 'Korint',
  'Settlement.desc.10203':
    'Korint iki deniz arasındaki dar kara parçasına oturur, ikisinden de iyi kazanırdı. Uzun yolu dolaşmasınlar diye gemiler bile taş döşeli Diolkos yolundan çekilirdi.\n\nÇömlekçileri Akdeniz’in yarısına vazo boyadı, ustaları sütunlara yapraktan bir taç giydirdi.',
  'Settlement.name.10204': 'Argos',
  'Settlement.desc.10204':
    'Argos, Avrupa’nın hiç terk edilmemiş en eski şehirlerindendir. İki tepesinin eteğinde yaklaşık beş bin yıldır insan yaşıyor.\n\nYakınında tanrıların kraliçesi Hera’nın ünlü bir tapınağı vardı. Tiyatrosu kayaya oyulmuştu ve yirmi bin kadar kişi alırdı.',
  'Settlement.name.10205': 'Miken',
  'Settlement.desc.10205':
    'Duvarları o kadar ağırdı ki sonradan gelenler onları devlerin yaptığını sandı. Tunç Çağı’nda Miken’in beyleri bu duvarların ardından hükmetti. Kapıyı hâlâ iki taş aslan bekler.\n\nMezarlarda altın maskeler vardı. Homeros, Troya’ya yelken açan buralı bir kralı, Agamemnon’u anlattı.',
  'Settlement.name.10206': 'Tiryns',
  'Settlement.desc.10206':
    'Tiryns’in duvarları yer yer sekiz metre kalınlığında, bazı blokları tonlarca ağırlıkta. Efsaneye göre onları tek gözlü devler, Kiklopslar dizdi.\n\nİçeride boyalı zeminleri ve büyük yuvarlak ocağıyla bir saray vardı. Kahraman Herakles’in burada yaşadığı söylenir.',
  'Settlement.name.10207': 'Pylos',
  'Settlement.desc.10207':
    'Ozanlara göre Pylos sarayı yaşlı ve bilge Kral Nestor’undu. MÖ 1200 dolaylarında yandı, ateş de kil tabletleri pişirip sertleştirdi.\n\nBu sayede onları hâlâ okuyabiliyoruz. Yunancanın erken bir biçimiyle yazılmışlar: koyunlar, yağ, tekerlekler ve dokumacıların ücretleri.',
  'Settlement.name.10208': 'Knossos',
  'Settlement.desc.10208':
    'Girit’teki Knossos, Minosluların en büyük sarayıydı. Binden fazla odası, ışık kuyuları ve kilden su boruları vardı. Boyalı duvarlarında yunuslar yüzer.\n\nMinotor’un karanlıkta beklediği labirentin hikâyesi belki de işte bunca koridordan doğdu.',
  'Settlement.name.10209': 'Phaistos',
  'Settlement.desc.10209':
    'Phaistos sarayı Girit’in en geniş ovasına bakar. Ferah merdivenleri ve depoları neredeyse 4.000 yaşında.\n\nBurada küçük bir kil disk bulundu. İki yüzüne sarmal biçiminde 45 farklı işaret basılmış. Pek çok kişi denedi ama bugüne dek kimse okuyamadı.',
  'Settlement.name.10210': 'Akrotiri',
  'Settlement.desc.10210':
    'Santorini Adası’nda bir yanardağ Tunç Çağı’nda Akrotiri’yi gömdü. Yıkıntılarda hemen hemen kimse bulunmadığına göre halk vaktinde kaçmış olmalı.\n\nKüllerin altında üç katlı evler, kırlangıç ve zambak resimleri ve tuttuğu balıkları taşıyan bir oğlan kaldı.',
  'Settlement.name.10211': 'Delfi',
  'Settlement.desc.10211':
    'Yunanlar Delfi’yi dünyanın göbeği sayardı. Parnassos Dağı’nın yamacında, Pythia denen bir rahibe soruları Apollon adına cevaplardı.\n\nCevapları iki anlama gelmesiyle ünlüydü. Tapınağın girişinde ise herkes için iyi bir öğüt yazılıydı: kendini bil.',
  'Settlement.name.10212': 'Olimpia',
  'Settlement.desc.10212':
    'MÖ 776’dan başlayarak her dört yılda bir koşucular, güreşçiler ve araba sürücüleri Olimpia’da buluştu. Bir ateşkes herkesin güvenle gelip dönmesini sağlardı.\n\nKazanana zeytin dalından bir çelenk verilirdi. Tapınakta on iki metrelik, altın ve fildişi bir Zeus otururdu. O da dünyanın harikalarındandı.',
  'Settlement.name.10213': 'Delos',
  'Settlement.desc.10213':
    'Delos minicik bir ada ama Yunanlar Apollon ile Artemis’in orada doğduğuna inanırdı. Sıra sıra mermer aslanlar kutsal yeri 2.600 yıldır bekliyor.\n\nSonraları serbest liman oldu. İtalya’dan Suriye’ye kadar tüccarlar alışveriş yaptı, evlerini mozaikle süsledi.',
  'Settlement.name.10214': 'Epidauros',
  'Settlement.desc.10214':
    'Hastalar iyileşmek için Epidauros’a gelirdi. Tanrı Asklepios’un salonunda uyur, rüyalarında ondan öğüt almayı umarlardı.\n\nMüzik ve tiyatro da tedavinin parçasıydı. Tiyatro öyle iyi yapılmış ki sahneye düşen bir para en üst sıralardan duyulur.',
  'Settlement.name.10215': 'Eleusis',
  'Settlement.desc.10215':
    'Her sonbahar uzun bir alay Atina’dan Eleusis’e yürürdü. İnsanlar orada tahıl tanrıçası Demeter ile kızı Persephone’nin gizemlerine kabul edilirdi.\n\nBüyük salonda olanlar sırdı. Yüzyıllar boyunca binlerce kişi katıldı ve sırrı o kadar iyi sakladılar ki hâlâ bilmiyoruz.',
  'Settlement.name.10216': 'Dodona',
  'Settlement.desc.10216':
    'Epir dağlarında yaşlı bir meşe vardı. Rahipler yapraklarının hışırtısında Zeus’un sesini duyardı. Dodona’nın Yunanistan’ın en eski kehanet yeri olduğu söylenirdi.\n\nİnsanlar sorularını ince kurşun levhalara kazırdı. Adamın biri battaniyelerini kimin çaldığını sormuş.',
  'Settlement.name.10217': 'Pella',
  'Settlement.desc.10217':
    'Pella, Makedonya’nın başkentiydi. Büyük İskender MÖ 356’da burada doğdu. Öğretmeni Aristoteles’ti.\n\nZengin evlerin zemini nehir çakıllarıyla döşeliydi: aslan avları ve bir parsın sırtında Dionysos. Bildiğimiz en güzel çakıl mozaikler arasındadır.',
  'Settlement.name.10218': 'Aigai',
  'Settlement.desc.10218':
    'Bugünkü Vergina yakınındaki Aigai, Makedonya’nın ilk başkentiydi. Krallar sonra da buraya gömüldü. 1977’de büyük bir tümülüsün altında el değmemiş bir mezar açıldı.\n\nKapağında yıldız olan altın bir sandıkta bir kralın kemikleri vardı. Büyük olasılıkla İskender’in babası II. Philippos.',
  'Settlement.name.10219': 'Efes',
  'Settlement.desc.10219':
    'Bugünkü Selçuk’un yanındaki Efes’te, dünyanın yedi harikasından biri olan Artemis Tapınağı vardı. MÖ 356’da bir adam sırf ünlü olmak için onu yaktı. Halk yeniden yaptı.\n\nRomalılar zamanında imparatorluğun en büyük şehirlerinden biri oldu. Kütüphanesinin cephesi hâlâ ayakta.',
  'Settlement.name.10220': 'Milet',
  'Settlement.desc.10220':
    'Bugünkü Söke’nin güneyindeki Milet bir zamanlar deniz kıyısındaydı ve onlarca şehir kurdu. MÖ 600 dolaylarında Thales ile öğrencileri burada dünyanın neden yapıldığını sordu, cevabı da doğada aradı.\n\nBir savaştan sonra şehir dümdüz sokaklarla yeniden kuruldu. Pek çok şehir planını örnek aldı.',
  'Settlement.name.10221': 'Rodos',
  'Settlement.desc.10221':
    'Rodos limanında güneş tanrısının otuz metreyi aşan tunç heykeli Kolossos dururdu. Elli küsur yıl sonra bir deprem onu dizlerinden kırdı.\n\nAda, hızlı gemileriyle ve sonradan Romalıların bile benimsediği adil deniz yasalarıyla tanınırdı.',
  'Settlement.name.10222': 'Halikarnas',
  'Settlement.desc.10222':
    'Halikarnas, bugünkü Bodrum, uzak yerleri gezip duyduklarını yazan Herodotos’un memleketidir. Ona tarihin babası denir.\n\nKraliçe Artemisia, kocası Mausolos için öyle görkemli bir mezar yaptırdı ki büyük anıt mezarlara bugün hâlâ mozole diyoruz.',
  'Settlement.name.10223': 'Bergama',
  'Settlement.desc.10223':
    'Bergama dik bir tepeye tırmanır. Tiyatrosunda insan oturduğu yere sıkı sıkı tutunmak ister. Kütüphanesi İskenderiye’nin en büyük rakibiydi.\n\nAnlatılana göre papirüs bulunmaz olunca buradakiler ince deriye yazdı. Parşömen adını bu şehirden alır.',
  'Settlement.name.10224': 'Siraküza',
  'Settlement.desc.10224':
    'Korintli Yunanlar MÖ 8. yüzyılda Sicilya’da Siraküza’yı kurdu. Şehir büyüklükte de gururda da Atina’ya yetişti.\n\nArşimet burada yaşadı. Kaldıraçtan ve suda yüzen cisimlerden anlardı. Yaptığı makineler koca Roma donanmasını uzun süre oyaladı.',
  'Settlement.name.10225': 'Poseidonia',
  'Settlement.desc.10225':
    'Yunan göçmenler İtalya’nın güneyinde, daha çok Paestum diye bilinen Poseidonia’yı kurdu. Üç tapınağı en iyi korunmuş olanlar arasındadır.\n\nBoyalı bir mezarda denize dalan bir genç görülür. Altında sakin bir su çizgisi, yanlarında iki küçük ağaç var.',
  'Settlement.name.10226': 'Massalia',
  'Settlement.desc.10226':
    'Massalia’yı MÖ 600 dolaylarında Phokaialı, yani Foçalı denizciler kurdu. Bugünkü adı Marsilya ve Fransa’nın en eski şehri.\n\nTüccarları Galya’ya şarap ve zeytin ağacı götürdü. Buralı kaptan Pytheas çok kuzeye yelken açtı ve yazın neredeyse hiç batmayan bir güneş anlattı.',
};
