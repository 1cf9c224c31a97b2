/** The collection: buildings, wonders, celebrities, civilizations. And the wonder on the map. */
export default {
  'BookPage.title.building': 'Binalar',
  'BookPage.title.wonder': 'Harikalar',
  'BookPage.title.celebrity': 'Ünlüler',
  'BookPage.title.faction': 'Diplomasi',
  'BookPage.label.process': 'Bulunan',

  // The progress follows.
  'CollectionBuff.name.1': 'Taş Çağı kartları',
  'CollectionBuff.name.2': 'Tunç Çağı kartları',
  'CollectionBuff.name.3': 'Demir Çağı kartları',
  'CollectionBuff.name.4': 'Harikalar',
  'CollectionBuff.name.5': 'Liderler',
  'CollectionBuff.name.6': 'Bilgeler',
  'CollectionBuff.name.7': 'Öncüler',
  'CollectionBuff.name.8': 'Zanaatkârlar',
  'CollectionBuff.label.max': 'MAKS',

  'BookWonderDetailView.btn.unlock': 'Etkinleştir',
  'BookWonderDetailView.btn.share': 'Paylaş',

  'BookWonderReward.preview.title': 'Harika Ödülleri',
  'BookWonderReward.preview.desc': 'Harikayı etkinleştirince bu ödüller gelir',

  'Wonder.name.1': 'Göbeklitepe',
  'Wonder.desc.1':
    'Şanlıurfa’da bir tepede oymalı dikili taşlar. Bütün şehirlerden yaşlı. 11.000 yıldan uzun süre önce onları dikenlerin metali, tekerleği, çömleği yoktu. Ama tilki, akbaba ve akrep oymayı biliyorlardı, çok da arkadaşları olmalı.',
  'Wonder.name.2': 'Keops Piramidi',
  'Wonder.desc.2':
    'İki milyon blok ve tek bir sivri uç. Uzun çağlar boyunca daha yükseği yoktu. Merer adında biri onun için Nil’den kireçtaşı taşıdı ve günlük tuttu. Bu, bildiğimiz en eski yazılı papirüstür ve çoğunlukla tekne yolculuklarını anlatır.',
  'Wonder.name.3': 'Stonehenge',
  'Wonder.desc.3':
    'En uzun günde güneş tam doğması gereken yerden doğar. Cecil Chubb 1915’te taşları bir açık artırmada satın aldı. Oraya sandalye almaya gittiği söylenir. Üç yıl sonra taşları ülkesine armağan etti.',
  'Wonder.name.4': 'Moailer',
  'Wonder.desc.4':
    'Paskalya Adası’nın taş yüzleri köylere göz kulak olur. Adalılar hep heykellerin yürüyerek geldiğini söyledi. 2012’de on sekiz kişi bunu iplerle denedi ve dört tonluk bir kopya gerçekten yürüdü.',
  'Wonder.name.5': 'Knossos Sarayı',
  'Wonder.desc.5':
    'O kadar çok oda var ki içinde bir efsane kayboldu. Duvarlarından birinde insanlar koşan bir boğanın üstünden takla atıyor. Bilginler bunun nasıl yapıldığını hâlâ tartışıyor. Boğaya soran olmadı.',
  'Wonder.name.6': 'Parthenon',
  'Wonder.desc.6':
    'Tek bir düz çizgisi yok, yine de kusursuz görünüyor. Sütunları biraz şişkindir ve içe doğru eğilir. Uzamayı sürdürseler bulutların çok üstünde buluşurlardı. Tapınağın kendisi ise dokuz yıl kadar sürdü.',
  'Wonder.name.7': 'Toprak Askerler',
  'Wonder.desc.7':
    'Binlerce kil asker. Birbirinin aynı iki yüz yok. Onları 1974’te kuyu kazan çiftçiler buldu. Askerler bir zamanlar boyalıydı: kırmızı, yeşil, hatta mor. İlk İmparator öbür dünyayı renkli istemiş.',
  'Wonder.name.8': 'Kolezyum',
  'Wonder.desc.8':
    'Elli bin koltuk ve çok akıllı bir çatı. Güneş fazla yaktığında denizciler seyircilerin üstüne bir tente çekerdi. Herkes yerini bulsun diye her kapının bir numarası vardı. Bazıları hâlâ okunuyor.',
  'Wonder.name.9': 'Maya Piramitleri',
  'Wonder.desc.9':
    'Ağaçların tepesini aşan merdivenler. Chichén Itzá’daki büyük piramidin dibinde el çırp, sana bir quetzal kuşunun sesiyle yanıt verir. Bunun planlanıp planlanmadığını kimse bilmiyor.',
  'Wonder.name.10': 'Angkor Wat',
  'Wonder.desc.10':
    'Beş kule, bir hendek ve uyanmaya değer bir gün doğumu. Duvarlarına iki bine yakın kadın oyulmuş, saçlarında onlarca ayrı model var. 12. yüzyılda kuaförlerin işi başından aşkın olmalı.',
  'Wonder.name.11': 'Tac Mahal',
  'Wonder.desc.11':
    'Işıkla birlikte değişen beyaz mermer. Aşk için yapıldı. Şah Cihan onu eşi Mümtaz Mahal için yaptırdı, yapımı yirmi yıl kadar sürdü. Dört kule hafifçe dışa eğiktir. Bir gün yer sarsılırsa ondan uzağa düşsünler diye.',
  'Wonder.name.12': 'Newgrange',
  'Wonder.desc.12':
    'Kış güneşi yılda bir kez içeri girmenin yolunu bulur. Mezar 5.000 yıldan yaşlı, ışık da içeride 17 dakika kalır. İçeride yer bulmak için on binlerce kişi kuraya katılır. Kazananlar sonra bulutsuz bir sabah diler.',
  'Wonder.name.13': 'Megalit Tapınaklar',
  'Wonder.desc.13':
    'Malta’da bu taşları devlerin taşıdığı söylenir. Anlatılana göre içlerinden biri bakla ve balla beslenen, omzunda bebeğiyle çalışan bir kadındı. En eski tapınaklar 5.000 yıldan uzun süredir ayakta.',
  'Wonder.name.14': 'Büyük Ur Zigguratı',
  'Wonder.desc.14':
    'Dağı olmayan bir ülkeye bir dağ. Kral Ur-Nammu onu yaklaşık 4.100 yıl önce yaptırdı ve tuğlalara adını bastırdı. Bin beş yüz yıl sonra Kral Nabonidus onardı, o da imzasını attı.',
  'Wonder.name.15': 'Karnak',
  'Wonder.desc.15':
    'İki bin yılda büyümüş bir sütun ormanı. Tapınak çok dolunca rahipler eski heykelleri bir avlunun altına gömdü. Yalnız tunçtan olanlar 17.000 kadardı. 1903’te yeniden gün ışığına çıktılar. Tanrılara bile bahar temizliği gerek.',
  'Wonder.name.16': 'Yinxu',
  'Wonder.desc.16':
    'Shang’ların son başkenti. Sorular kemiklere yazılırdı. Çok sonra eczaneler bunları ejderha kemiği diye sattı, ilaç için öğüttü. Bilgin Wang Yirong işaretleri 1899’da fark etti. O zamana dek epey tarih yutulmuştu.',
  'Wonder.name.17': 'Asma Bahçeler',
  'Wonder.desc.17':
    'Herkes övdü, bugüne dek kimse bulamadı. Kral Nebukadnezar’ın onları, memleketinin yeşil dağlarını özleyen eşi için diktiği söylenir. Kral yapıları hakkında pek çok şey yazdırdı. Bahçelerden tek söz yok.',
  'Wonder.name.18': 'La Venta',
  'Wonder.desc.18':
    'Meksika’nın yeşilinde kocaman taş başlar. Olmekler bir avlunun altına on altı küçük heykel gömdü. Toplantıdaymış gibi bir arada duruyorlar. Sonra biri kazıp baktı, hepsinin yerinde olduğunu gördü ve çukuru yeniden doldurdu.',
  'Wonder.name.19': 'Aşoka Sütunları',
  'Wonder.desc.19':
    'Herkes okusun diye taşa kazınmış güzel sözler. 14. yüzyılda bir sultan, birini 42 tekerlekli bir arabayla Delhi’ye getirtti. Hiçbir bilgin ona yazıyı okuyamadı. Bunu 1837’de James Prinsep başardı.',
  'Wonder.name.20': 'Çin Seddi',
  'Wonder.desc.20':
    'Tepeler ve çöller boyunca, bir yazda yürünemeyecek kadar uzun. Ming döneminde ustalar harca yapışkan pirinç kattı, harç bugün hâlâ tutuyor. Ve hayır, Ay’dan görünmüyor.',
  'Wonder.name.21': 'Troya',
  'Wonder.desc.21':
    'Çanakkale’de bir tepede dokuz şehir ve meşhur bir at. 1870’lerde Heinrich Schliemann, Homeros’un Troya’sına varmak için öyle acele etti ki onu kazıp geçti. Bulduğu hazine bin yıl fazla yaşlıydı.',
  'Wonder.name.22': 'Panteon',
  'Wonder.desc.22':
    'Yağmur çatıdan içeri yağar. Plan buydu. Hadrianus onu yaklaşık 1.900 yıl önce yaptırdı. Beton kubbesi 43 metre genişliğinde. Kapının üstüne, tapınağı daha önce burada duran Agrippa’nın adını yazdırdı. Kendi adı yok.',
  'Wonder.name.23': 'Hadrian Duvarı',
  'Wonder.desc.23':
    'Bir kıyıdan öbürüne, bol koyun manzaralı. Her asker o hava için yaratılmamıştı. Yakındaki bir kalede ince tahtaya yazılmış bir mektup bulundu: biri çorap, sandalet ve iki don yollamış.',

  'Wonder.point.name': 'İlerleme',

  'WonderStage.title.1': 'Harika: Aşama I',
  'WonderStage.title.2': 'Harika: Aşama II',
  'WonderStage.title.3': 'Harika: Aşama III',
  'WonderStage.title.4': 'Harika: Aşama IV',
  'WonderStage.title.5': 'Harika Tamamlandı',

  'WonderPage.tab.donate': 'İnşaat',
  'WonderPage.tab.altar': 'Sunak',
  'WonderPage.title.altar': 'Sunak',
  'WonderPage.rule.title': 'Kurallar',
  'WonderPage.rule.desc':
    '1. Bir harika dört aşamada yükselir.\n2. İnşaat ilerlesin diye malzeme bağışla.\n3. Bazı aşamalar zaman da ister.\n4. Biten her aşama ödül getirir.\n5. Son ödülden pay almak için tek bir bağış yeter.\n6. Biten aşamalar sunak için adak getirir.',
  'WonderPage.desc.stageReward': 'Her aşama ödül getirir. Sonuncusundan pay almak için tek bir bağış yeter.',
  'WonderPage.desc.condition': 'Sonraki aşama için gerekenler',
  'WonderPage.desc.exchange': 'Bağışlamak için bir malzemeye dokun',
  'WonderPage.desc.altar': 'Malzeme ada ve sürprizi bekle',
  'WonderPage.desc.wonderComplete': 'Harika ayakta ve daha uzun süre ayakta kalacak.',
  'WonderPage.label.leftTime': 'Bekleme süresi:',
  'WonderPage.label.timeEnd': 'Bekleyiş bitti',
  'WonderPage.label.donateProgress': 'İlerleme',
  'WonderPage.label.spinTimes': 'Kalan adak',
  'WonderPage.btn.donate': 'Bağışla',
  'WonderPage.btn.spin': 'Ada',
  'WonderPage.tip.donateComplete': 'Harika tamamlandı. Artık bağış gerekmiyor',
  'WonderPage.tip.altarNotOpen': 'Sunak, harikanın II. aşamasında açılır',

  'WonderDonateView.title': 'Bağış',
  'WonderDonateView.desc': 'Her bağış harikayı bitmeye biraz daha yaklaştırır.',
  'WonderDonateView.tip.limit': 'Yapılabilecek bağış: {0} / {1}',

  'WonderStageReward.preview.title': 'Olası Ödüller',
  'WonderStageReward.preview.desc':
    'Bu aşama şu ödülleri getirebilir, bir de sunak için adak: <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',
  'WonderStageReward.claim.title': 'Aşama Tamam',
  'WonderStageReward.claim.desc':
    'Bu ödüller senin, bir de sunak için adak: <color=#bbf778><outline color=#2c514f width=2>{0}</outline></color>',

  'WonderAltarReward.title': 'Karşılığında Bir Hediye',
  'WonderAltarReward.desc': 'Sunağın bugün keyfi yerinde.',

  'WonderRankView.title': 'Bağışlar',
  'WonderRankView.tip': '',
  'WonderRankView.btn.ok': 'Tamam',
  'WonderRankView.desc.empty': 'Henüz kimse bağış yapmadı',
  'WonderRankView.tip.stageLock': 'Bu aşama henüz başlamadı',

  'WonderRankReward.preview.title': 'Ödüller',
  'WonderRankReward.preview.desc': 'Ne kadar çok bağışlarsan o kadar çok alırsın.',

  'Celebrity.type.all': 'Hepsi',
  'Celebrity.type.1': 'Lider',
  'Celebrity.type.2': 'Bilge',
  'Celebrity.type.3': 'Öncü',
  'Celebrity.type.4': 'Zanaatkâr',
  'Celebrity.quality.all': 'Tüm kaliteler',
  'Celebrity.quality.1': 'Beyaz',
  'Celebrity.quality.2': 'Yeşil',
  'Celebrity.quality.3': 'Mavi',
  'Celebrity.quality.4': 'Mor',
  'Celebrity.quality.5': 'Altın',
  'Celebrity.name.1001': 'Aşoka',
  'Celebrity.name.1002': 'Hypatia',
  'Celebrity.name.1003': 'Leif Erikson',
  'Celebrity.desc.1001':
    'Hindistan imparatoru, MÖ 304–232 dolayları. Kalinga ülkesini fethetti. Orada gördükleri onu öyle sarstı ki pişmanlığını kayaya kazıttı.\n\n' +
    'O günden sonra ordu yerine öğretmen gönderdi, yol kenarlarına ağaç diktirdi, kuyular açtırdı. Mutfağı bile değişti: günde iki tavus kuşu ve bir geyik, diye duyurdu, yakında onlar da olmayacak.',
  'Celebrity.desc.1002':
    'İskenderiyeli bilgin, MS 355–415 dolayları. Matematiği ve yıldızları öğretti, öğrencileri onu dinlemek için denizleri aştı.\n\n' +
    'İçlerinden biri, Synesios, piskopos oldu ama ona mektupla akıl danışmayı sürdürdü. Bir keresinde suyun ne kadar ağır olduğunu gösteren bir alet istedi. Hypatia’nın kitapları kayıp, onun mektupları ise hâlâ elimizde.',
  'Celebrity.desc.1003':
    'Viking denizci, MS 970–1020 dolayları. Babası Kızıl Erik, buz kaplı bir adaya Grönland, yani Yeşil Ülke adını vermişti. Gelmek isteyen çok olsun diye.\n\n' +
    'Leif batıya doğru devam etti ve Kolomb’dan yaklaşık beş yüz yıl önce Kuzey Amerika’ya ayak bastı. Sagalara göre orada üzüm buldu ve oraya Vinland dedi. Newfoundland’de Viking evlerinin kalıntıları bulundu.',

  'CelebrityDesc.label.specialAttribute': 'Özel etkiler:',

  'CelebritySetBuff.desc.101': 'Üç lider',
  'CelebritySetBuff.desc.102': 'Üç bilge',
  'CelebritySetBuff.desc.103': 'Üç öncü',
  'CelebritySetBuff.desc.104': 'Üç zanaatkâr',
  'CelebritySetBuff.desc.105': 'Üç farklı tür',
  'CelebritySetBuff.desc.106': 'Üç mavi ünlü',
  'CelebritySetBuff.desc.107': 'Üç mor ünlü',
  'CelebritySetBuff.desc.108': 'Üç altın ünlü',
  'CelebritySetBuff.desc.109': 'Üç farklı kalite',
  'CelebritySetBuff.desc.110': 'Üç erkek',
  'CelebritySetBuff.desc.111': 'Üç kadın',
  'CelebritySetBuff.desc.112': 'İki lider',
  'CelebritySetBuff.desc.113': 'İki bilge',
  'CelebritySetBuff.desc.114': 'İki öncü',
  'CelebritySetBuff.desc.115': 'İki zanaatkâr',
  'CelebritySetBuff.desc.116': 'İki farklı tür',
  'CelebritySetBuff.desc.117': 'İki mavi ünlü',
  'CelebritySetBuff.desc.118': 'İki mor ünlü',
  'CelebritySetBuff.desc.119': 'İki altın ünlü',
  'CelebritySetBuff.desc.120': 'İki farklı kalite',

  'BookCelebrityDetailView.tab.buff': 'Bonus',
  'BookCelebrityDetailView.tab.info': 'Hayatı',
  'BookCelebrityDetailView.btn.unlock': 'Davet Et',
  'BookCelebrityDetailView.btn.upgrade': 'Geliştir',
  'BookCelebrityDetailView.btn.max': 'MAKS',

  'BookCelebrityUnlockView.title': 'Davet Et',
  'BookCelebrityUnlockView.btn.unlock': 'Davet Et',
  'BookCelebrityUnlockView.desc': 'Bu ünlü halkının arasına davet edilsin mi?',

  'BookCelebrityUpgradeView.title': 'Geliştir',
  'BookCelebrityUpgradeView.btn.upgrade': 'Geliştir',
  'BookCelebrityUpgradeView.tip.success': 'Seviye arttı',

  'BookCelebrityResultView.tip': 'Halkının yeni bir dostu var!',
  'BookCelebrityResultView.btn.confirm': 'Hoş Geldin!',

  'CampaignCelebrityView.title': 'Ünlüler',
  'CampaignCelebrityView.detail.buff': 'Bonus',
  'CampaignCelebrityView.buff.desc': 'Birlikte iyi seçin, takımınız bonus kazansın',
  'CampaignCelebrityView.btn.back': 'Geri',
  'CampaignCelebrityView.btn.activate': 'Çağır',
  'CampaignCelebrityView.btn.replace': 'Değiştir',
  'CampaignCelebrityView.label.activated': 'Kasabada',
  'CampaignCelebrityView.label.leftTime': 'Değişime kalan',
  'CampaignCelebrityView.tip.activated': 'Kasabanda bir ünlü yaşıyor. İstersen başkasını çağır',
  'CampaignCelebrityView.tip.notActivated': 'Kasabanda yaşayacak bir ünlü seç',
  'CampaignCelebrityView.tip.empty': 'Henüz ünlü yok. Albümünden birini davet et',
  'CampaignCelebrityView.tip.waitReplaceCD': 'Başkasını çağırmadan önce biraz bekle',
  'CampaignCelebrityView.tip.replaceSuccess': 'Yeni bir ünlü taşındı',

  'Faction.name.101': 'Mısır',
  'Faction.desc.101':
    'Nil her yaz yatağından taşar, çekildiğinde tarlalarda kara bir çamur bırakırdı. Mısırlılar da ülkelerine Kara Toprak derdi. Bu toprak onlara ekmek, bira ve er ya da geç bir vergi memuru getirirdi.\n\n' +
    'MÖ 3100 dolaylarında vadi ile delta tek krallık oldu. Krallık, birkaç arayla, üç bin yıl sürdü. Kedilerin keyfi yerindeydi. Herodotos’un anlattığına göre, bir kedi öldüğünde bütün ev kaşlarını kazırdı.\n\n' +
    'Teb’de kral mezarlarını kazan ustaların bir yoklama listesi vardı. Birini akrep sokmuştu, öbürünün bira yapması gerekiyordu. MÖ 12. yüzyılda tahılları gecikince aletlerini bırakıp bir tapınağın arkasına oturdular. Bu, bildiğimiz ilk grevdir.\n\n' +
    'MÖ 30’da Kleopatra öldü, Mısır da Roma’nın oldu. Zamanla eski işaretleri okuyabilen kimse kalmadı. 1822’de Jean-François Champollion anahtarı buldu. Artık her şeyi yeniden okuyabiliyoruz, mazeretleri bile.',
  'Faction.name.102': 'Yunanistan',
  'Faction.desc.102':
    'Platon’a göre Yunanlar denizlerinin çevresinde, gölet başındaki kurbağalar gibi yaşardı. İspanya’dan Karadeniz’e bin kadar şehir vardı. Her birinin kendi yasaları, kendi paraları ve kendi fikri vardı.\n\n' +
    'Harfleri Fenikelilerden alıp ünlüleri eklediler. En eski Yunanca cümlelerden biri, MÖ 740 dolaylarında Atina’da bir şarap testisine kazındı. Testinin en hafif dans edene verileceğini söyler.\n\n' +
    'Atinalılar yılda bir kez bir adamı on yıllığına şehirden gönderebilirdi. Adını kırık bir çömlek parçasına kazırlardı. Plutarkhos, yazma bilmeyen bir adamın bir yabancıdan yardım istediğini anlatır. Adam Aristides’in gitmesini istiyordu, çünkü herkesin ona Adil demesinden bıkmıştı. Yabancı adı yazdı. Aristides oydu.\n\n' +
    'MÖ 146’da Romalılar Yunanistan’ı aldı. Sonra da oğullarını okusunlar diye Atina’ya yolladı.',
  'Faction.name.103': 'Mezopotamya',
  'Faction.desc.103':
    'Dicle ile Fırat arasında taş azdı, iyi ağaç yok gibiydi, ama kil boldu. Böylece her şeyi kilden yaptılar: evleri, küpleri, hatta orakları. 5.000 yıldan uzun süre önce ona işaretler basmaya da başladılar.\n\n' +
    'Altmışar altmışar saymayı severlerdi, bu alışkanlık da kaldı. Bir saat onlar yüzünden hâlâ 60 dakika.\n\n' +
    'MÖ 1750 dolaylarında Nanni adında biri çok kızgındı. Ur’daki tüccar Ea-nasir ona kötü bakır vermeye kalkmış, üstelik ulağını terslemişti. Nanni hepsini kile yazdırdı, kil de kolay kaybolmaz. Mektubu bugün Londra’da bir müzede. Ea-nasir’i de bütün dünya tanıyor, ama onun isteyeceği gibi değil.\n\n' +
    'MÖ 539’da Pers kralı Kiros Babil’i aldı, ardından başka krallar geldi. Yazıcılar yazmayı sürdürdü. Bildiğimiz son tabletler MS 1. yüzyıldan. Gezegenlerin nerede olacağını söylüyorlar.',
  'Faction.name.104': 'İndus Vadisi',
  'Faction.desc.104':
    'MÖ 2600 dolaylarında İndus’un ve komşu nehirlerin kıyısında, bugünkü Pakistan ve Hindistan’da büyük şehirler yükseldi. Hepsinde tüccarlar aynı küçük taş küplerle tartardı. En küçükleri bir gramdan hafifti. Birileri pek titizmiş.\n\n' +
    'Orada hiçbir duvar bir kralı ya da zaferi övmez. Onun yerine zarlar, oyuncak arabalar ve kuş biçiminde düdükler bulundu.\n\n' +
    'İşaretlerini hâlâ kimse okuyamadı, oysa yardım yakındaydı. 4.000 yıldan uzun süre önce Mezopotamya’da Shu-ilishu adında birinin mührü vardı. Mühür ona Meluhha dilinin çevirmeni diyor. Meluhha büyük olasılıkla İndus ülkesiydi. Ne yazık ki bir sözlük bırakmamış.\n\n' +
    'MÖ 1900 dolaylarından sonra insanlar şehirlerden köylere taşındı, belki de yağmura artık güven olmadığından. 19. yüzyılda demiryolcular, Harappa’nın eski tuğlalarını raylarının altına döşedi. Trenlerin neyin üstünden geçtiği ancak 1920’lerde anlaşıldı.',
  'Faction.name.105': 'Mayalar',
  'Faction.desc.105':
    'İnsanlar dünyaya nasıl geldi? Mayaların eski kitabı Popol Vuh bunu biliyor. Tanrılar önce çamuru denedi, ama çamur suda dağıldı. Tahtadan insanların yüreğinde hiçbir şey yoktu. Bir tek mısırdan olanlar teşekkür etti.\n\n' +
    'Mayalar, Meksika’nın güneyinden Honduras’a kadar pek çok küçük krallıkta yaşardı. Nokta bir, çizgi beş, deniz kabuğu ise hiçbir şey demekti. Günleri böyle saydılar, MÖ 3114’teki bir günden başlayarak. Aralık 2012’de büyük bir döngü doldu, başka yerlerde bazıları dünyanın sonunu bekledi. Maya takviminde ise ertesi gün geldi.\n\n' +
    'Çikolata bir içecekti ve köpürsün diye yüksekten dökülürdü. Kakao çekirdeği aynı zamanda paraydı. Yani insan birikimini içebilirdi.\n\n' +
    '9. yüzyılda, savaşların ve kurak yılların ardından güneydeki pek çok şehir boşaldı. Son özgür krallık 1697’de İspanyolların eline geçti. Mayalar hâlâ burada. Dillerini milyonlarca insan konuşuyor, mısırın da keyfi yerinde.',
  'Faction.name.106': 'Çin',
  'Faction.desc.106':
    'Sarı Irmak kıyısında darı, Yangtze kıyısında pirinç yetişirdi. İpek ise, efsaneye göre, bir fincan çayla başladı. Çaya bir koza düştü. Sarı İmparator’un eşi Leizu onu almak isteyince koza tek bir ipliğe çözüldü. Böyle bir iplik bir kilometreyi bulabilir. Çay çoktan soğumuştur.\n\n' +
    '3.000 yıldan uzun süre önce insanlar kemiklere işaretler kazırdı. Bugün Çin’de yazmayı öğrenen çocuklar, aralarındaki dağı hâlâ tanıyor.\n\n' +
    '132 yılında bilgin Zhang Heng, Luoyang’daki saraya sekiz ejderhalı bir tunç kap gösterdi. Her ejderhanın ağzında bir top, her birinin altında da ağzını açmış bir kurbağa vardı. Bir gün, kimse bir şey hissetmediği hâlde bir top düştü. Birkaç gün sonra atlı bir ulak geldi. Çok uzakta, batıda yer sarsılmıştı.\n\n' +
    'Bu sırada pek çok Romalı ipeğin ağaçta yetiştiğini sanıyordu. Söylendiğine göre yanıtı Konstantinopolis’e ancak 6. yüzyılda keşişler getirdi: içi boş bir değneğe saklanmış ipek böceği yumurtaları.',
  'Faction.name.107': 'Fenike',
  'Faction.desc.107':
    'Lübnan dağlarıyla deniz arasında birkaç tarlaya, birkaç limana ve pek çok sedire yer vardı. Onlar da gemi yaptı. Kendilerini şehirlerinin adıyla anarlardı: Biblos, Sidon, Tiros. Onlara Fenikeli diyenler Yunanlardı.\n\n' +
    '22 harfle yazarlardı. İlkinin adı aleftir, yani öküz. Büyük bir A’yı baş aşağı çevir: iki boynuzuyla sana hâlâ bakıyor.\n\n' +
    'Herodotos’un anlattığına göre, MÖ 600 dolaylarında Fenikeli denizciler Mısır kralı Neko için bütün Afrika’yı dolaştı. Yolda tahıl ekip hasadı bekler, sonra yine yelken açarlardı. Üçüncü yıl geri döndüler. Oralarda öğle güneşinin kuzeyde durduğunu söylediler. Herodotos’a bu kadarı fazla geldi. Afrika’nın güney ucunda güneş tam da orada durur.\n\n' +
    'MÖ 146’da Roma, kurdukları şehirlerin en büyüğünü, Kartaca’yı yıktı. Kendi kitapları papirüstendi ve neredeyse hepsi kayboldu. Yani bize harfleri verenleri daha çok başkalarının yazdıklarından tanıyoruz.',
  'Faction.name.108': 'Pers',
  'Faction.desc.108':
    'MÖ 550 dolaylarında Pers ülkesi, İran yaylalarında küçük bir krallıktı. Elli yıl sonra kralları Ege’den İndus’a kadar hüküm sürüyordu. Bunun için iyi ulaklar gerekir. Herodotos, onları ne karın ne yağmurun, ne sıcağın ne gecenin durdurabildiğini yazar.\n\n' +
    'Perslerin önemli işlere nasıl karar verdiğini de anlatır: şarap içerken. Ertesi gün ayık kafayla bir daha düşünürlerdi. Fikir hâlâ hoşlarına gidiyorsa yaparlardı.\n\n' +
    'Su, tarlalara elle kazılmış, kilometrelerce uzun tünellerden gelirdi. Bazıları hâlâ çalışıyor. Bu suyla yüksek duvarların ardında bahçeler yetişti. Böyle bir bahçenin eski adı da dilden dile geçip “firdevs” oldu, yani cennet.\n\n' +
    'MÖ 330’da imparatorluk Büyük İskender’in eline geçti. Partlar ve Sasaniler yenilerini kurdu, sonuncusu 651’de bitti. Bahçeler hepsinden uzun yaşadı. Tac Mahal’in önündeki bile Pers planını izler.',
  'Faction.name.109': 'And Dağları',
  'Faction.desc.109':
    'And Dağları’nda insanlar bir merdivende yaşar. En altta deniz ve balıklar vardır. Biraz yukarıda mısır yetişir, sonra patates gelir. En üstte de lamalar durur ve herkese tepeden bakar.\n\n' +
    'Yukarıda geceler ayaz, gündüzler güneşlidir. Biri bundan yararlanmayı bilmiş. Patatesler gece dışarıda bırakılır, suyu çıplak ayakla ezilerek çıkarılır, gerisini güneş halleder. Yıllarca dayanırlar ve bugün hâlâ yapılırlar.\n\n' +
    '15. yüzyılda İnkalar bir imparatorluk kurmaya başladı. Sonunda boyu yaklaşık 4.000 kilometreyi buldu. Arabaları, demirleri, paraları yoktu, ama düğümleri vardı. Hesapları “kipu” denen ipler tutardı. Sayıları okuyabiliyoruz. Gerisi belki hikâyedir, belki yine patates.\n\n' +
    '1532’de İspanyollar İnka hükümdarı Atahualpa’yı tutsak aldı, imparatorluk da çöktü. Ama Cusco’nun güneyinde dört köy, Apurímac’ın üstüne hâlâ ottan bir köprü örüyor, her yıl yenisini. Eskisi nehirle gider, sonra dans başlar.',

  'Faction.favor.0': 'Tanışma',
  'Faction.favor.1': 'Sohbet',
  'Faction.favor.2': 'İş birliği',
  'Faction.favor.3': 'Ortaklık',
  'Faction.favor.4': 'İttifak',

  'BookFactionView.label.max': 'Tamam',
  'BookFactionView.btn.detail': 'İncele',

  'BookFactionDetailView.title': 'Uygarlık',
  'BookFactionDetailView.tab.favor': 'Diplomasi',
  'BookFactionDetailView.tab.shop': 'Dükkân',
  'BookFactionDetailView.tab.info': 'Hikâye',
  'BookFactionDetailView.tab.collect': 'Şehirler',
  'BookFactionDetailView.desc.favor': 'Bu hediyeler uygarlıkla bağlarını güçlendirir.',
  'BookFactionDetailView.btn.submit': 'Hediye Et',
  'BookFactionDetailView.label.empty': 'Tükendi',
  'BookFactionDetailView.tip.collectAttribute': 'Tüm şehirleri bul ve kazan:',
  'BookFactionDetailView.tip.collect': 'Henüz bulunmadı. Aramak için menzilhaneden kâşif gönder',

  'FactionShopItem.label.purchaseTimes': 'Alım hakkı:',
  'FactionShopItem.btn.buy': 'Satın Al',
  'FactionShopItem.tip.purchaseSuccess': 'Satın alındı',
};
