/** Texts for rows of the design tables and for screens that were added later. */
export default {
  // Celebrities. In brackets: type (leader, sage, pioneer, craftsman) and sex, as in the table GreatPerson.

  // sage, man
  'Celebrity.name.1004': 'Sokrates',
  'Celebrity.desc.1004':
    'Atinalı filozof, MÖ 470–399 dolayları. Tek satır yazmadı ama öyle güzel sorular sordu ki hâlâ soruyoruz.',
  // craftsman, woman
  'Celebrity.name.1005': 'Sappho',
  'Celebrity.desc.1005':
    'Midillili şair, MÖ 600 dolayları. Şarkılarından pek azı kaldı, hepsi de bu sabah yazılmış gibi.',
  // leader, man
  'Celebrity.name.1006': 'Hannibal',
  'Celebrity.desc.1006':
    'Kartacalı komutan, MÖ 247–183 dolayları. Ordusunu filleriyle birlikte Alpler’den geçirdi. Karda.',
  // pioneer, man
  'Celebrity.name.1007': 'Pytheas',
  'Celebrity.desc.1007':
    'Massalialı kaptan, MÖ 325 dolayları. Britanya’nın çevresini dolaştı ve güneşin neredeyse batmadığı bir ülke anlattı.',
  // craftsman, man
  'Celebrity.name.1008': 'Ezop',
  'Celebrity.desc.1008':
    'Antik çağın masalcısı, MÖ 600 dolayları. Tilkileri, kargaları ve kaplumbağaları bize hâlâ ders veriyor.',
  // sage, woman
  'Celebrity.name.1009': 'Salernolu Trota',
  'Celebrity.desc.1009':
    'Güney İtalyalı şifacı, 12. yüzyıl. İşe yarayanı yazdı, hekimler de üç yüz yıl boyunca ondan kopya çekti.',
  // pioneer, man
  'Celebrity.name.1010': 'İbn Battuta',
  'Celebrity.desc.1010':
    'Faslı gezgin, 1304–1368 dolayları. Mekke’ye diye çıktı, 24 yıl ve yarım dünya sonra eve döndü.',
  // leader, woman
  'Celebrity.name.1011': 'Tomris Hatun',
  'Celebrity.desc.1011':
    'Massagetlerin kraliçesi, MÖ 6. yüzyıl. Uçsuz bucaksız bozkırda büyük Kiros’u yendiği anlatılır.',
  // craftsman, man
  'Celebrity.name.1012': 'Vitruvius',
  'Celebrity.desc.1012': 'Romalı mimar, MÖ 1. yüzyıl. On kitabı bir evi sağlam, kullanışlı ve güzel yapmayı öğretir.',
  // pioneer, woman
  'Celebrity.name.1013': 'Gezgin Gudrid',
  'Celebrity.desc.1013': 'Viking denizci, 980–1050 dolayları. Amerika’da çocuk doğurdu, sonra Roma’ya kadar yürüdü.',
  // sage, man
  'Celebrity.name.1014': 'Ömer Hayyam',
  'Celebrity.desc.1014': 'İranlı bilgin, 1048–1131. Denklemler çözdü, yılı ölçtü ve güllere dörtlükler yazdı.',
  // leader, man
  'Celebrity.name.2001': 'Jül Sezar',
  'Celebrity.desc.2001':
    'Romalı devlet adamı, MÖ 100–44. Galya’yı aldı, bunu güzel bir kitapta anlattı ve bize artık yılı bıraktı.',
  // leader, woman
  'Celebrity.name.2002': 'Boudica',
  'Celebrity.desc.2002':
    'İkenilerin kraliçesi, 1. yüzyıl. Romalılara karşı ayaklandı, Britanya savaş arabasını hâlâ unutmadı.',
  // craftsman, woman
  'Celebrity.name.2003': 'Murasaki Şikibu',
  'Celebrity.desc.2003':
    'Japon sarayının hanımı, 973–1014 dolayları. Genji’nin Hikâyesi’ni yazdı. Belki de dünyanın ilk romanı.',
  // leader, man
  'Celebrity.name.2004': 'Pakal',
  'Celebrity.desc.2004':
    'Palenque kralı, 603–683. On iki yaşında tahta çıktı, 68 yıl hüküm sürdü ve güzel yapıdan anlardı.',
  // sage, man
  'Celebrity.name.2005': 'Arşimet',
  'Celebrity.desc.2005': 'Siraküzalı matematikçi, MÖ 287–212 dolayları. En iyi fikri banyoda geldi.',
  // pioneer, man
  'Celebrity.name.2006': 'Zheng He',
  'Celebrity.desc.2006':
    'Çinli amiral, 1371–1433 dolayları. Hazine gemileri Afrika’ya vardı ve eve bir zürafa getirdi.',
  // sage, woman
  'Celebrity.name.2007': 'Bingenli Hildegard',
  'Celebrity.desc.2007':
    'Ren kıyısında başrahibe, 1098–1179. Bitkileri tanır, müzik yazar, imparatorlara akıl verirdi.',
  // craftsman, man
  'Celebrity.name.2008': 'Phidias',
  'Celebrity.desc.2008':
    'Atinalı heykeltıraş, MÖ 5. yüzyıl. Altın ve fildişinden Zeus’u dünyanın harikalarından biriydi.',
  // leader, woman
  'Celebrity.name.2009': 'Zenobia',
  'Celebrity.desc.2009': 'Palmira kraliçesi, 3. yüzyıl. Vahasından Roma’ya kafa tuttu, hükmü Mısır’a kadar uzandı.',
  // pioneer, man
  'Celebrity.name.2010': 'Marco Polo',
  'Celebrity.desc.2010': 'Venedikli tüccar, 1254–1324. Çin’i öyle çok anlattı ki pek az kişi inandı.',
  // sage, man
  'Celebrity.name.2011': 'Harezmi',
  'Celebrity.desc.2011':
    'Bağdatlı bilgin, 780–850 dolayları. Cebir adını onun kitabından, algoritma da kendisinden aldı.',
  // craftsman, man
  'Celebrity.name.2012': 'Cai Lun',
  'Celebrity.desc.2012':
    'Çinli saray memuru, 50–121 dolayları. Ağaç kabuğundan, paçavradan ve eski balık ağlarından iyi kâğıt yaptı.',
  // leader, woman
  'Celebrity.name.2013': 'Wu Zetian',
  'Celebrity.desc.2013': 'Çin imparatoriçesi, 624–705. Ülkeyi kendi adına yöneten tek kadın oldu.',
  // pioneer, man
  'Celebrity.name.2014': 'Xuanzang',
  'Celebrity.desc.2014': 'Çinli keşiş, 602–664. Hindistan’a gidiş dönüşü on altı yıl sürdü. Yanında 657 kitapla geldi.',
  // sage, man
  'Celebrity.name.2015': 'İbn Sina',
  'Celebrity.desc.2015': 'Buharalı hekim, 980–1037. Hekimler altı yüz yıl boyunca onun büyük kitabından öğrendi.',
  // craftsman, man
  'Celebrity.name.2016': 'Mimar Sinan',
  'Celebrity.desc.2016':
    'Osmanlı’nın başmimarı, 1490–1588 dolayları. Yüzlerce köprü, hamam ve kubbe yaptı. Ustalık eseri Edirne’de.',
  // pioneer, woman
  'Celebrity.name.2017': 'Jeanne Baret',
  'Celebrity.desc.2017': 'Fransız botanikçi, 1740–1807. Dünyayı denizden dolaşan ilk kadın oldu, erkek kılığında.',
  // sage, woman
  'Celebrity.name.2018': 'Ban Zhao',
  'Celebrity.desc.2018': 'Çinli tarihçi, 45–116 dolayları. Babasının başladığı büyük tarihi o tamamladı.',
  // craftsman, woman
  'Celebrity.name.2019': 'Artemisia Gentileschi',
  'Celebrity.desc.2019': 'Romalı ressam, 1593–1656 dolayları. Güçlü kadınları kimse ondan iyi resmetmedi.',
  // leader, woman
  'Celebrity.name.3001': 'Hatşepsut',
  'Celebrity.desc.3001':
    'Mısır firavunu, MÖ 15. yüzyıl. Punt ülkesine gemiler gönderdi, ülkesine yirmi sakin yıl yaşattı.',
  // sage, man
  'Celebrity.name.3002': 'Konfüçyüs',
  'Celebrity.desc.3002': 'Çinli öğretmen, MÖ 551–479. Kendine yapılmasını istemediğini başkasına yapma, derdi.',
  // leader, man
  'Celebrity.name.3003': 'Mansa Musa',
  'Celebrity.desc.3003':
    'Mali imparatoru, 14. yüzyıl. Mekke yolunda o kadar çok altın dağıttı ki Kahire’de altın ucuzladı.',
  // craftsman, man
  'Celebrity.name.3004': 'Leonardo da Vinci',
  'Celebrity.desc.3004':
    'Toskanalı sanatçı, 1452–1519. Ünlü bir gülüş resmetti, yüzyıllarca bekleyecek makineler çizdi.',
  // leader, woman
  'Celebrity.name.3005': 'Kleopatra',
  'Celebrity.desc.3005':
    'Mısır’ın son kraliçesi, MÖ 69–30. Pek çok dil bilirdi, Roma’nın güçlüleriyle de başa çıkardı.',
  // sage, man
  'Celebrity.name.3006': 'Aristoteles',
  'Celebrity.desc.3006':
    'Antik çağ filozofu, MÖ 384–322. Neredeyse her şeyi yazdı, yıldızlardan ahtapota kadar. Bir süre Assos’ta yaşadı.',
  // craftsman, man
  'Celebrity.name.3007': 'İmhotep',
  'Celebrity.desc.3007': 'Mısırlı mimar, MÖ 27. yüzyıl. Piramidi o buldu, sonra da şifa tanrısı diye anıldı.',
  // pioneer, man
  'Celebrity.name.3008': 'Ferdinand Macellan',
  'Celebrity.desc.3008': 'Portekizli kaptan, 1480–1521 dolayları. Dünyanın çevresini ilk onun filosu dolaştı.',
  // leader, man
  'Celebrity.name.3009': 'Büyük İskender',
  'Celebrity.desc.3009':
    'Makedonya kralı, MÖ 356–323. Ordusunu Hindistan’a götürdü, yirmi kadar şehre kendi adını verdi.',
  // sage, woman
  'Celebrity.name.3010': 'Marie Curie',
  'Celebrity.desc.3010': 'Varşovalı bilim insanı, 1867–1934. İki yeni element buldu, iki Nobel Ödülü kazandı.',
  // craftsman, man
  'Celebrity.name.3011': 'Michelangelo',
  'Celebrity.desc.3011': 'Toskanalı sanatçı, 1475–1564. Dört yıl boyunca bir tavan boyadı, sonra da boynu tutuldu.',
  // pioneer, woman
  'Celebrity.name.3012': 'Sacagawea',
  'Celebrity.desc.3012': 'Şoşon halkından gezgin, 1788–1812 dolayları. Sırtında bebeğiyle Amerika’nın yarısını aştı.',
  // pioneer, woman
  'Celebrity.name.3013': 'Ada Lovelace',
  'Celebrity.desc.3013': 'Londralı matematikçi, 1815–1852. Hiç bitmeyen bir bilgisayar için program yazdı.',
  // craftsman, man
  'Celebrity.name.30301': 'Homeros',
  'Celebrity.desc.30301':
    'Antik çağ ozanı, MÖ 8. yüzyıl. Troya’yı ve çok ama çok uzun bir eve dönüşü anlattı. İzmir onu hemşehrisi sayar.',
  // leader, man
  'Celebrity.name.30401': 'Büyük Kiros',
  'Celebrity.desc.30401': 'Pers kralı, MÖ 6. yüzyıl. Dev bir imparatorluk kurdu ve her halkın tanrılarına dokunmadı.',

  'CardPack.name.12001': 'Gezgin Paketi',
  'CardPack.desc.12001': 'Pek çok diyardan kartlar.',
  'CardPack.name.30111': 'Lonca Paketi',
  'CardPack.desc.30111': 'Her türden bir kart, mavi veya daha iyi.',
  'CardPack.name.30112': 'Usta Paketi',
  'CardPack.desc.30112': 'Her türden bir kart, mor veya altın.',
  'CardPack.name.30201': 'Ocak Paketi',
  'CardPack.desc.30201': 'Bir konut, mavi veya daha iyi.',
  'CardPack.name.30202': 'Hasat Paketi',
  'CardPack.desc.30202': 'Bir toplama binası, mavi veya daha iyi.',
  'CardPack.name.30203': 'Atölye Paketi',
  'CardPack.desc.30203': 'Bir üretim binası, mavi veya daha iyi.',
  'CardPack.name.30204': 'Pazar Paketi',
  'CardPack.desc.30204': 'Bir ticaret binası, mavi veya daha iyi.',
  'CardPack.name.30205': 'Şenlik Paketi',
  'CardPack.desc.30205': 'Bir kamu binası, mavi veya daha iyi.',
  'CardPack.name.30206': 'İzci Paketi',
  'CardPack.desc.30206': 'Her türden bir kart, mavi veya daha iyi.',
  'CardPack.name.30207': 'Zirve Paketi',
  'CardPack.desc.30207': 'Her türden bir kart, mavi veya daha iyi.',

  'CardPackPreviewPage.desc.12001':
    '{odds.12001}\nİleriki bir dönüm noktası bu paketi zenginleştirir: {richerOdds.12001}',
  'CardPackPreviewPage.desc.30111': '{odds.30111}',
  'CardPackPreviewPage.desc.30112': '{odds.30112}',
  'CardPackPreviewPage.desc.30201': 'Yalnızca konut.\n{odds.30201}',
  'CardPackPreviewPage.desc.30202': 'Yalnızca toplama.\n{odds.30202}',
  'CardPackPreviewPage.desc.30203': 'Yalnızca üretim.\n{odds.30203}',
  'CardPackPreviewPage.desc.30204': 'Yalnızca ticaret.\n{odds.30204}',
  'CardPackPreviewPage.desc.30205': 'Yalnızca kamu binaları.\n{odds.30205}',
  'CardPackPreviewPage.desc.30206': '{odds.30206}',
  'CardPackPreviewPage.desc.30207': '{odds.30207}',

  'PurchaseItem.name.1001': 'Bir Avuç Mücevher',
  'PurchaseItem.desc.1001': 'Yola mücevher.',
  'PurchaseItem.name.1002': 'Bir Kese Mücevher',
  'PurchaseItem.desc.1002': 'Yola mücevher.',
  'PurchaseItem.name.1003': 'Bir Tas Mücevher',
  'PurchaseItem.desc.1003': 'Yola mücevher.',
  'PurchaseItem.name.1004': 'Bir Sepet Mücevher',
  'PurchaseItem.desc.1004': 'Yola mücevher.',
  'PurchaseItem.name.1005': 'Bir Sandık Mücevher',
  'PurchaseItem.desc.1005': 'Yola mücevher.',
  'PurchaseItem.name.1006': 'Mücevher Hazinesi',
  'PurchaseItem.desc.1006': 'Yola mücevher.',
  'PurchaseItem.name.4002': 'İnşaatçı Paketi',
  'PurchaseItem.desc.4002': 'Bir sonraki büyük planın için malzemeler.',
  'PurchaseItem.name.4003': 'İnşaatçı Paketi',
  'PurchaseItem.desc.4003': 'Bir sonraki büyük planın için malzemeler.',

  'Tutorial.desc.52F':
    'Halkın araziyi açıyor. <color=#bbf778><outline color=#2c514f width=2>Azıcık bekle</outline></color>!',
  'Tutorial.desc.56F':
    'Halkın inşa ediyor. <color=#bbf778><outline color=#2c514f width=2>Azıcık bekle</outline></color>!',
  'Tutorial.desc.65':
    'Halkın araziyi açıyor. <color=#bbf778><outline color=#2c514f width=2>Azıcık bekle</outline></color>!',
  'Tutorial.desc.1022': 'Devam edelim mi? Telefonu bir kez daha bırak, gerisi bizde.',

  'CampaignRes.name.4': 'Verimlilik',
  'CampaignRes.tip.desc.4': 'Atölyeler kasabanın verimliliğini artırır, herkes kazanır.',

  'LineChartView.dataType.day.desc': 'Günlük',
  'LineChartView.dataType.week.desc': 'Haftalık',
  'LineChartView.dataType.month.desc': 'Aylık',
  'LineChartView.dataType.year.desc': 'Yıllık',

  'Unit.week': 'hafta',
  'Unit.weeks': 'hafta',

  // Effects that come without a figure.
  'Attribute.desc.502': 'Odaklanınca daha çok Gelişim Süresi',
  'Attribute.desc.503': 'Odaklanınca daha çok Gelişim Süresi',
  'Attribute.desc.601': 'Çalışmak için insan ister',
  'Attribute.desc.602': 'Daha az insan ister',
  'Attribute.desc.603': 'Daha az insan ister',
  'Attribute.desc.702': 'Daha çok verimlilik sağlar',
  'Attribute.desc.703': 'Daha çok verimlilik sağlar',
  'Attribute.desc.704': 'Verimliliği daha hızlı sağlar',
  'Attribute.desc.705': 'Verimliliği daha hızlı sağlar',
  'Attribute.desc.802': 'Daha az verimlilik harcar',
  'Attribute.desc.803': 'Daha az verimlilik harcar',
  'Attribute.desc.804': 'Verimliliği daha yavaş harcar',
  'Attribute.desc.805': 'Verimliliği daha yavaş harcar',
  'Attribute.desc.10010':
    'Nüfus bonusları daha kolay gelir <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10011': 'Daha güçlü nüfus bonusu',
  'Attribute.desc.10012':
    'Mutluluk bonusları daha kolay gelir <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10013': 'Daha güçlü mutluluk bonusu',
  'Attribute.desc.10014':
    'Verimlilik bonusları daha kolay gelir <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'Attribute.desc.10015': 'Daha güçlü verimlilik bonusu',
  'Attribute.desc.10018': 'Köylü görevlerinden daha çok ödül',
  'Attribute.desc.10022': 'Olaylardan daha çok ödül',
  'Attribute.desc.10027': 'Kâşifler eve daha çok şey getirir',
  'Attribute.desc.10029': 'Şehirler daha ucuza satar',
  'Attribute.desc.10030': 'Şehirler daha çok öder',
  'Attribute.desc.10031': 'Şehirlerde daha cesur fiyatlar',
  'Attribute.desc.10032': 'Sunaktan daha çok ödül',
  'Attribute.desc.10033': 'Ünlünün evine çevre bonusu',
};
