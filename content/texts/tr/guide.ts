/** What the guide says to new players, and their quests. The step numbers are those of the table Tutorial. */
export default {
  // Clearing land and building
  'Tutorial.desc.1':
    'Şu <color=#bbf778><outline color=#2c514f width=2>ormana</outline></color> dokun. Ağaçların arkasında bize de yer var.',
  'Tutorial.desc.2':
    'Bu arazi açık. <color=#bbf778><outline color=#2c514f width=2>Dokun</outline></color>, buraya bir şey kuralım!',
  'Tutorial.desc.3':
    'Şu <color=#bbf778><outline color=#2c514f width=2>binaya</outline></color> dokun. Daha da iyisini yapabilir.',
  'Tutorial.desc.4':
    'Bu arazi hâlâ yabani. <color=#bbf778><outline color=#2c514f width=2>Dokun</outline></color>, halkın onu açsın.',
  'Tutorial.desc.5':
    'Bir binaya daha yer var! <color=#bbf778><outline color=#2c514f width=2>Buraya dokun</outline></color>.',
  'Tutorial.desc.6':
    'Daha çok arazi lazım. Burası cana yakın görünüyor. <color=#bbf778><outline color=#2c514f width=2>Dokun</outline></color>!',
  'Tutorial.desc.7':
    'Güzel bir arazi. İnşa etmek için <color=#bbf778><outline color=#2c514f width=2>dokun</outline></color>.',
  'Tutorial.desc.8':
    'Bakalım orada ne var. <color=#bbf778><outline color=#2c514f width=2>Bu araziye dokun</outline></color>!',
  'Tutorial.desc.9':
    'Boş arazi biraz mahzun duruyor. İnşa etmek için <color=#bbf778><outline color=#2c514f width=2>dokun</outline></color>.',
  'Tutorial.desc.10':
    'Halkımız biraz yayılmak istiyor. <color=#bbf778><outline color=#2c514f width=2>Bu araziye dokun</outline></color>!',
  'Tutorial.desc.11':
    'Burada yeni bir şeye yer var. <color=#bbf778><outline color=#2c514f width=2>Dokun</outline></color>!',
  'Tutorial.desc.12':
    'Daha çok arazi, daha çok hayat. Açmak için <color=#bbf778><outline color=#2c514f width=2>buraya dokun</outline></color>.',
  'Tutorial.desc.13':
    'Bu arazi seni bekliyor. İnşa etmek için <color=#bbf778><outline color=#2c514f width=2>dokun</outline></color>!',
  'Tutorial.desc.14':
    '<color=#bbf778><outline color=#2c514f width=2>[Arazi Aç]</outline></color> düğmesine dokun, halkın kolları sıvasın.',
  'Tutorial.desc.15':
    "Arazi açmak <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 />gelişim ister. <color=#bbf778><outline color=#2c514f width=2>[Arazi Aç]</outline></color> düğmesine dokun!",
  'Tutorial.desc.15F':
    'Burayı <color=#bbf778><outline color=#2c514f width=2>[Arazi Aç]</outline></color> ile işaretle. Sen odaklanırken halkın açar.',
  'Tutorial.desc.16': 'Bu bir <color=#bbf778><outline color=#2c514f width=2>bina kartı</outline></color>. Onu seç!',
  'Tutorial.desc.17': 'Ne kuralım? <color=#bbf778><outline color=#2c514f width=2>Bir kart seç</outline></color>!',
  'Tutorial.desc.18':
    'Oraya pek yakıştı! <color=#bbf778><outline color=#2c514f width=2>[İnşa Et]</outline></color> düğmesine dokun.',
  // Card packs
  'Tutorial.desc.19':
    'Yeni kartlar, yeni binalar. <color=#bbf778><outline color=#2c514f width=2>Kart paketlerini</outline></color> aç!',
  'Tutorial.desc.20':
    '<color=#bbf778><outline color=#2c514f width=2>[Çek]</outline></color> düğmesine dokun, bakalım ne çıkacak!',
  'Tutorial.desc.21': 'Çektin! Kart artık deponda.',
  'Tutorial.desc.22':
    'Haydi dönüp <color=#bbf778><outline color=#2c514f width=2>yeni bir bina kuralım</outline></color>.',
  // Development
  'Tutorial.desc.23':
    'Bu çubuk dolunca bina <color=#bbf778><outline color=#2c514f width=2>gelişim</outline></color> getirir.',
  'Tutorial.desc.24':
    "İşte <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>gelişimin</outline></color>. Araziyi ve yeni seviyeleri o öder.",
  'Tutorial.desc.24F':
    "İşte <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>gelişimin</outline></color>. Sen odaklanırken halkın onu kazanır.",
  'Tutorial.desc.25': 'Bu binanın <color=#bbf778><outline color=#2c514f width=2>ayrıntılarını</outline></color> aç.',
  'Tutorial.desc.26':
    '<color=#bbf778><outline color=#2c514f width=2>[Geliştir]</outline></color> düğmesine dokun. Seviye arttıkça kazanç da artar!',
  'Tutorial.desc.27':
    'Aferin! Arazine dönmek için <color=#bbf778><outline color=#2c514f width=2>burayı kapat</outline></color>.',
  // Goals and moving on
  'Tutorial.desc.28':
    'Bir <color=#bbf778><outline color=#2c514f width=2>hedefe</outline></color> ulaştın! Görmek için buraya dokun.',
  'Tutorial.desc.29':
    'Bunlar bu diyarın hedefleri. Her biri <color=#bbf778><outline color=#2c514f width=2>ödül</outline></color> getirir.',
  'Tutorial.desc.30':
    'Burada her şeyi başardın. <color=#bbf778><outline color=#2c514f width=2>Yola çıkmak</outline></color> için buraya dokun.',
  'Tutorial.desc.31':
    '<color=#bbf778><outline color=#2c514f width=2>[Göç Et]</outline></color> düğmesine dokun. Yeni bir diyar bekliyor!',
  'Tutorial.desc.32':
    '<color=#bbf778><outline color=#2c514f width=2>Kartların</outline></color> seninle gelir. Arazi burada kalır.',
  'Tutorial.desc.33':
    'Yeni diyarda <color=#bbf778><outline color=#2c514f width=2>başlamak</outline></color> için buraya dokun.',
  'Tutorial.desc.34':
    'Kasabada bir şeyler oluyor! <color=#bbf778><outline color=#2c514f width=2>Olaylara</outline></color> bir bak.',
  'Tutorial.desc.35':
    'Acelen mi var? <color=#bbf778><outline color=#2c514f width=2>Zaman Sıçraması</outline></color> beklemeyi atlar, kazancı hemen getirir.',
  'Tutorial.desc.36':
    '<color=#bbf778><outline color=#2c514f width=2>Belediyene</outline></color> dokun. Her şey orada buluşur.',
  'Tutorial.desc.37':
    'Köylülerin dilekleri var. <color=#bbf778><outline color=#2c514f width=2>Görevlerine</outline></color> bir bak!',
  'Tutorial.desc.38': 'Bir <color=#bbf778><outline color=#2c514f width=2>belediyeye</outline></color> uğrayalım.',
  'Tutorial.desc.39':
    'Bütün iş yerleri dolunca kasaban <color=#bbf778><outline color=#2c514f width=2>bonus</outline></color> kazanır.',
  'Tutorial.desc.40':
    '<color=#bbf778><outline color=#2c514f width=2>Bu araziye dokun</outline></color>. Ona yakışan binayı buluruz.',
  'Tutorial.desc.41':
    'Yalnız <color=#bbf778><outline color=#2c514f width=2>bir türün</outline></color> binalarını görmek için buraya dokun.',
  'Tutorial.desc.42':
    '<color=#bbf778><outline color=#2c514f width=2>[Konut]</outline></color> seç. Halkına bir çatı lazım.',
  'Tutorial.desc.43': 'Şu <color=#bbf778><outline color=#2c514f width=2>kartı</outline></color> seç!',
  'Tutorial.desc.44': '<color=#bbf778><outline color=#2c514f width=2>[İnşa Et]</outline></color> düğmesine dokun!',
  'Tutorial.desc.45':
    '<color=#bbf778><outline color=#2c514f width=2>Kart paketlerinde</outline></color> bir hediye var!',
  'Tutorial.desc.46': '<color=#bbf778><outline color=#2c514f width=2>Başlangıç Paketi</outline></color> olanı seç.',
  'Tutorial.desc.47': 'Bedava. <color=#bbf778><outline color=#2c514f width=2>[Çek]</outline></color> düğmesine dokun!',
  'Tutorial.desc.48':
    'Artık bir seferde <color=#bbf778><outline color=#2c514f width=2>on kart</outline></color> çekebilirsin. Kart paketlerini aç!',
  'Tutorial.desc.49':
    'Bir seferde on kart! <color=#bbf778><outline color=#2c514f width=2>[Çek x10]</outline></color> düğmesine dokun.',
  'Tutorial.desc.50':
    'Bunu hak ettin. <color=#bbf778><outline color=#2c514f width=2>[Al]</outline></color> düğmesine dokun!',
  'Tutorial.desc.51':
    'Daha yüksek seviye halkına <color=#bbf778><outline color=#2c514f width=2>daha çok yer</outline></color> açar.',
  // Waiting
  'Tutorial.desc.52':
    'Halkın araziyi açıyor. <color=#bbf778><outline color=#2c514f width=2>Azıcık bekle</outline></color>!',
  'Tutorial.desc.53':
    'Arazine dönmek için <color=#bbf778><outline color=#2c514f width=2>burayı kapat</outline></color>.',
  'Tutorial.desc.54':
    'Binan bir şeyler üretti. <color=#bbf778><outline color=#2c514f width=2>Toplamak</outline></color> için dokun!',
  'Tutorial.desc.55': 'Burada <color=#bbf778><outline color=#2c514f width=2>toplanacak</outline></color> bir şey var!',
  'Tutorial.desc.56':
    'Halkın inşa ediyor. <color=#bbf778><outline color=#2c514f width=2>Azıcık bekle</outline></color>!',
  'Tutorial.desc.57':
    'İlk evin iş başında. <color=#bbf778><outline color=#2c514f width=2>Azıcık bekle</outline></color>!',
  'Tutorial.desc.58':
    'Bu bina iş başında. <color=#bbf778><outline color=#2c514f width=2>Azıcık bekle</outline></color>!',
  'Tutorial.desc.59':
    "{0} <img src='Currency_Tinder_S_01-2x' height=26 offset=7,4 /><color=#bbf778><outline color=#2c514f width=2>gelişim</outline></color> daha lazım. Binalarımız onu getiriyor!",
  'Tutorial.desc.60':
    '<color=#bbf778><outline color=#2c514f width=2>Tüm hedeflere</outline></color> ulaş, yeni bir diyar açılsın.',
  'Tutorial.desc.61':
    '<color=#bbf778><outline color=#2c514f width=2>[Toplama]</outline></color> seç. Bu binalar ham madde getirir.',
  'Tutorial.desc.62': 'İşte <color=#bbf778><outline color=#2c514f width=2>boş bir arazi</outline></color>. Ona dokun!',
  'Tutorial.desc.63':
    'Daha iyisine yer açmak için <color=#bbf778><outline color=#2c514f width=2>[Kaldır]</outline></color> düğmesine dokun.',
  'Tutorial.desc.64':
    'Kart depona döner. <color=#bbf778><outline color=#2c514f width=2>[Onayla]</outline></color> düğmesine dokun!',
  'Tutorial.desc.66':
    'En az kazandıran bina bu. <color=#bbf778><outline color=#2c514f width=2>Dokun</outline></color>!',
  'Tutorial.desc.67':
    'Halkın çok şey öğrendi. <color=#bbf778><outline color=#2c514f width=2>Kültürüne</outline></color> bir bak!',
  'Tutorial.desc.68':
    'Bir <color=#bbf778><outline color=#2c514f width=2>dönüm noktası</outline></color>! Ödüller için dokun.',
  // Drawn card, trade
  'Tutorial.desc.70':
    'Kartın <color=#bbf778><outline color=#2c514f width=2>rengi</outline></color> ne kadar iyi olduğunu gösterir.',
  'Tutorial.desc.71':
    'Uzaklarda başka şehirler de var. <color=#bbf778><outline color=#2c514f width=2>Ticaret</outline></color> için buraya dokun!',
  'Tutorial.desc.72':
    'Bu <color=#bbf778><outline color=#2c514f width=2>kâşif</outline></color> yola hazır. Göndermek için dokun!',
  'Tutorial.desc.73':
    'Bir yön seç ve <color=#bbf778><outline color=#2c514f width=2>[Keşfet]</outline></color> düğmesine dokun.',
  'Tutorial.desc.74': 'Kâşifin yolda. <color=#bbf778><outline color=#2c514f width=2>Azıcık bekle</outline></color>!',
  'Tutorial.desc.75':
    'Kâşifin döndü! <color=#bbf778><outline color=#2c514f width=2>Haberleri</outline></color> duymak için dokun.',
  'Tutorial.desc.76':
    '<color=#bbf778><outline color=#2c514f width=2>[Üretim]</outline></color> seç. Atölyeler malzemeleri ürüne çevirir.',
  // Story
  'Tutorial.desc.1001': 'Merhaba! Günlerdir yürüyoruz, ayaklarımız artık yeter diyor.',
  'Tutorial.desc.1002': 'Burada duru su, güzel toprak ve dost bir rüzgâr var.',
  'Tutorial.desc.1003': 'Kalalım mı? Öyleyse ilk evimizi kuralım!',
  'Tutorial.desc.1004': 'Ne güzel ev oldu! Şimdi daha çok arazi lazım. Yandaki ağaçlar gücenmez.',
  'Tutorial.desc.1004F': 'Ev için ne güzel bir yer! Şimdi biraz daha arazi işaretleyelim. Sen odaklanırken biz açarız.',
  'Tutorial.desc.1005': 'Bak, aramıza oduncular katıldı! Yeni araziye bir şey kurmak istiyorlar.',
  'Tutorial.desc.1006': 'Gözü gibi bakılan bina daha çok kazandırır. Haydi geliştirelim!',
  'Tutorial.desc.1006F': 'Gözü gibi bakılan bina daha çok kazandırır, sen odaklanırken de. Haydi geliştirelim!',
  'Tutorial.desc.1007': 'Her diyarın hedefleri vardır. Hepsine ulaşınca bizi yeni bir diyar bekler.',
  'Tutorial.desc.1007F': 'Her diyarın hedefleri vardır. Sen her odaklandığında onlara biraz daha yaklaşırız.',
  'Tutorial.desc.1008': 'Kapıda yeni göçmenler var, başlarını sokacak bir evleri yok. Yardım edelim!',
  'Tutorial.desc.1009': 'Bir yolcu bize bir kart paketi bırakmış. Her kart, öğrenebileceğimiz bir bina.',
  'Tutorial.desc.1010':
    'Kartlar, seviyeler ve mücevherler her yeni diyara bizimle gelir. Gelişim burada kalır, ama artanı seviyeye dönüşür.',
  'Tutorial.desc.1011': 'İnsanlar bizi anlatıyor. Kültür işte bu, yeni yollar açar.',
  'Tutorial.desc.1012': 'Burada neyin eksik olduğunu en iyi köylüler bilir. Arada bir onları dinle.',
  'Tutorial.desc.1013': 'Elimizden geldiğince hızlı kuruyoruz. Uzun sürmez!',
  'Tutorial.desc.1014': 'Tepelerin ardında büyük şehirler var. Bir kâşif onları bulabilir.',
  'Tutorial.desc.1020': 'Biraz yardım iyi olurdu. Çok kolay: telefonunu bir süre bırak.',
  'Tutorial.desc.1021': 'Gördün mü? Sen telefonu bıraktın, arazi açıldı. Artık buraya bir şey kurabiliriz.',
  'Tutorial.desc.1023': 'Sen ne kadar uzun odaklanırsan biz o kadar ilerleriz.',
  'Tutorial.desc.1024': 'Geri geliyorsun, bir şeyler büyümüş. Her gün böyle olacak.',
  'Tutorial.desc.1025': 'Acele etme. Burada kimsenin acelesi yok.',
  'Tutorial.desc.1026': 'Bu vadide artık her arazinin bir adı var. Acaba tepelerin ardında ne var?',
  'Tutorial.desc.1027': 'Katı modda ödüller daha da güzel.',
  'Tutorial.desc.room': 'Yeni kartlara daha çok yer gerek.',
  // Focus sessions
  'Tutorial.desc.3001':
    '<color=#bbf778><outline color=#2c514f width=2>Odaklanmak</outline></color> için buraya dokun. O sırada kasabada zaman geçer.',
  'Tutorial.desc.3002':
    '<color=#bbf778><outline color=#2c514f width=2>İlk seansın</outline></color> çok kısa: yalnızca birkaç saniye.',
  'Tutorial.desc.3003':
    '<color=#bbf778><outline color=#2c514f width=2>[Başla]</outline></color> düğmesine dokun ve telefonu bırak.',
  'Tutorial.desc.3004':
    '<color=#bbf778><outline color=#2c514f width=2>Süre işlerken</outline></color> halkın çalışıyor. Derin bir nefes al.',
  'Tutorial.desc.3005':
    'Başardın! <color=#bbf778><outline color=#2c514f width=2>Ödüllerin</outline></color> için buraya dokun.',
  'Tutorial.desc.3006':
    'Haydi <color=#bbf778><outline color=#2c514f width=2>kasabaya</outline></color> dönüp neler olduğuna bakalım.',
  'Tutorial.desc.3007':
    'Odağın birkaç gün kazandırdı. <color=#bbf778><outline color=#2c514f width=2>Geçsinler</outline></color> diye buraya dokun.',
  'Tutorial.desc.3008':
    '<color=#bbf778><outline color=#2c514f width=2>[İleri Sar]</outline></color> düğmesine dokun ve kasabanın büyümesini izle!',
  'Tutorial.desc.3009':
    '<color=#bbf778><outline color=#2c514f width=2>Takvim</outline></color> burada kaç gün geçtiğini gösterir.',
  'Tutorial.desc.3010':
    '<color=#bbf778><outline color=#2c514f width=2>Katı mod</outline></color> telefonundan uzak durmana yardım eder.',
  'Tutorial.desc.3011': '<color=#bbf778><outline color=#2c514f width=2>Daha çok ödül</outline></color> için onu aç.',
  'Tutorial.desc.3012':
    'Devam etmek için <color=#bbf778><outline color=#2c514f width=2>[Tamam]</outline></color> düğmesine dokun.',
  'Tutorial.desc.3013':
    'Bir <color=#bbf778><outline color=#2c514f width=2>odak seansının</outline></color> daha vakti geldi. Buraya dokun!',
  'Tutorial.desc.3014':
    'Hazır mısın? <color=#bbf778><outline color=#2c514f width=2>[Başla]</outline></color> düğmesine dokun!',
  'Tutorial.desc.3015':
    'Telefonu bırak. Gerisini halkın <color=#bbf778><outline color=#2c514f width=2>halleder</outline></color>.',
  'Tutorial.desc.3016': 'Aferin! <color=#bbf778><outline color=#2c514f width=2>Ödüllerin</outline></color> bekliyor.',
  'Tutorial.desc.3017':
    'Kasabada işler mi bekliyor? İlerlesin diye <color=#bbf778><outline color=#2c514f width=2>odaklan</outline></color>.',
  'Tutorial.desc.3018':
    '<color=#bbf778><outline color=#2c514f width=2>İleri sarılacak</outline></color> günler var. Buraya dokun!',
  'Tutorial.desc.3019':
    '<color=#bbf778><outline color=#2c514f width=2>Kasabada</outline></color> neler olduğuna bak. Ya da burada kal: kısa bir seans daha, sonra süreyi sen seç.',
  'Tutorial.desc.3020':
    'Artık süreyi sen seçiyorsun. Sonra <color=#bbf778><outline color=#2c514f width=2>[Başla]</outline></color> düğmesine dokun!',

  // The progress follows in brackets.
  'TutorialQuest.desc.101': 'İlk evini kur',
  'TutorialQuest.desc.101F': 'İlk evine başla',
  'TutorialQuest.desc.102': 'Yeni bir arazi aç',
  'TutorialQuest.desc.102F': 'Açılacak bir arazi işaretle',
  'TutorialQuest.desc.103': 'Bir arazi daha aç',
  'TutorialQuest.desc.104': 'Yeni arazine bir şey kur',
  'TutorialQuest.desc.104F': 'Bir inşaata daha başla',
  'TutorialQuest.desc.105': 'Bir arazi daha aç',
  'TutorialQuest.desc.106': 'Yeni bir şey kur',
  'TutorialQuest.desc.107': 'Çektiğin kartı kur',
  'TutorialQuest.desc.107F': 'Çektiğin kartı kurmaya başla',
  'TutorialQuest.desc.108': 'Bir bina geliştir',
  'TutorialQuest.desc.109': 'Daha çok arazi aç',
  'TutorialQuest.desc.110': 'Bir bina geliştir',
  'TutorialQuest.desc.111': 'Bir bina kartı çek',
  'TutorialQuest.desc.112': 'Bir konut kur',
  'TutorialQuest.desc.113': 'Bir toplama binası kur',
  'TutorialQuest.desc.114': 'Bir üretim binası kur',
  'TutorialQuest.desc.115': 'Bir ticaret binası kur',
  'TutorialQuest.desc.116': 'Bir kamu binası kur',
  'TutorialQuest.desc.117': 'Bina kartları çek',
  'TutorialQuest.desc.118': 'Daha çok arazi aç',
  'TutorialQuest.desc.119': 'Binalarını geliştir',
  'TutorialQuest.desc.120': 'Bu diyarın bir hedefine ulaş',
  'TutorialQuest.desc.121': 'Binalarını geliştir',
  'TutorialQuest.desc.121F': 'Binalarını geliştir',
  'TutorialQuest.desc.122': 'Bir arazi daha aç',
  'TutorialQuest.desc.123': 'Halkına bir yuva kur',
  'TutorialQuest.desc.124': 'Bina kartları çek',
  'TutorialQuest.desc.125': 'Binalarını geliştir',
  'TutorialQuest.desc.126': 'Tek bir binanın seviyesini artır',
  'TutorialQuest.desc.127': 'Daha çok arazi aç',
  'TutorialQuest.desc.128': 'Bir Zaman Sıçraması yap',
  'TutorialQuest.desc.129': 'Bir köylüye istediğini götür',
  'TutorialQuest.desc.130': 'Bir olayın ödülünü al',
  'TutorialQuest.desc.131': 'Yeni bir diyara göç et',
  'TutorialQuest.desc.132': 'Yeni bir şey kur',
  'TutorialQuest.desc.133': 'Belediyeni geliştir',
  'TutorialQuest.desc.134': 'Daha çok arazi aç',
  'TutorialQuest.desc.135': 'Bina kartları çek',
  'TutorialQuest.desc.136': 'Yuva paketini aç',
  'TutorialQuest.desc.137': 'Yeni bir şey kur',
  'TutorialQuest.desc.138': 'Yeni kart paketini aç',
  'TutorialQuest.desc.139': 'Tüm hedeflere ulaş',
  'TutorialQuest.desc.139F': 'Yeni bir diyara göç et',
  'TutorialQuest.desc.140': 'Arazine bir şey kur',
  'TutorialQuest.desc.141': 'Evinin kazandırdığını topla',
  'TutorialQuest.desc.142': 'Binalarının kazandırdığını topla',
  'TutorialQuest.desc.143': 'Başlangıç Paketi’ni aç',
  'TutorialQuest.desc.143F': 'Bir dönüm noktasının ödülünü al',
  'TutorialQuest.desc.144': 'Daha çok arazi aç',
  'TutorialQuest.desc.145': 'Bir hedefin ödülünü al',
  'TutorialQuest.desc.146': 'Bir dönüm noktasının ödülünü al',
  'TutorialQuest.desc.147': 'Sonraki diyara göç et',
  'TutorialQuest.desc.147F': 'Sonraki diyara göç et',
  'TutorialQuest.desc.148': 'Bir seferde on kart çek',
  'TutorialQuest.desc.150': 'Daha çok arazi aç',
  'TutorialQuest.desc.151': 'Yeni bir şey kur',
  'TutorialQuest.desc.152': 'Bütün vadiye yerleş',
  'TutorialQuest.desc.153': 'Daha çok arazi aç',
  'TutorialQuest.desc.154': 'Yeni kart paketini aç',
  'TutorialQuest.desc.155': 'Tek bir binanın seviyesini artır',
  'TutorialQuest.desc.156': 'Yeni kart paketini aç',
  'TutorialQuest.desc.157': 'Yeni kartını kur',
  'TutorialQuest.desc.158': 'Bir kart daha çek',
  'TutorialQuest.desc.159': 'Tek bir binanın seviyesini artır',
  'TutorialQuest.desc.160': 'Binalarını geliştir',
  'TutorialQuest.desc.161': 'Binalarını geliştir',
  'TutorialQuest.desc.162': 'Binalarını geliştir',
  'TutorialQuest.desc.163': 'Bir arazi daha aç',
  'TutorialQuest.desc.164': 'Bir arazi daha aç',
  'TutorialQuest.desc.165': 'Yeni kart paketini aç',
  'TutorialQuest.desc.166': 'Yeni kartını kur',
  'TutorialQuest.desc.167': 'Bir hedefin ödülünü al',
  'TutorialQuest.desc.168': 'Daha çok arazi aç',
  'TutorialQuest.desc.169': 'Tek bir binanın seviyesini artır',
  'TutorialQuest.desc.170': 'Bir Zaman Sıçraması yap',
  'TutorialQuest.desc.171': 'Bir seferde on kart çek',
  'TutorialQuest.desc.172': 'Bir köylüye yardım et',
  'TutorialQuest.desc.173': 'Köylülerine yardım et',
  'TutorialQuest.desc.174': 'Daha çok arazi aç',
  'TutorialQuest.desc.175': 'Olayların ödüllerini al',
  'TutorialQuest.desc.176': 'Haritadan bir bina kaldır',
  'TutorialQuest.desc.177': 'Yerine daha iyisini kur',
  'TutorialQuest.desc.178': 'Köylülerine yardım et',
  'TutorialQuest.desc.179': 'Daha çok arazi aç',
  'TutorialQuest.desc.180': 'Olayların ödüllerini al',
  'TutorialQuest.desc.181': 'Bir hedefin ödülünü al',
  'TutorialQuest.desc.182': 'Bir olayın ödülünü al',
  'TutorialQuest.desc.183': 'Kâşif gönder ve haberleri dinle',
  'TutorialQuest.desc.184': 'Binalarını geliştir',
  'TutorialQuest.desc.185': 'Yeni bir şey kur',
  'TutorialQuest.desc.186': 'Binalarını geliştir',
  'TutorialQuest.desc.187': 'Daha çok arazi aç',
  'TutorialQuest.desc.188': 'Binalarını geliştir',
  'TutorialQuest.desc.189': 'Köylülerine yardım et',
  'TutorialQuest.desc.190': 'Bir üretim binası kur',
  'TutorialQuest.desc.191': 'Binalarını geliştir',
  'TutorialQuest.desc.192': 'Yeniden kâşif gönder',
  'TutorialQuest.desc.201': 'İlk odak seansını tamamla',
  'TutorialQuest.desc.202': 'Bir odak seansı tamamla',
  'TutorialQuest.desc.203': 'Halkın arazi açarken odaklan',
  'TutorialQuest.desc.204': 'Bir odak seansı tamamla',
  'TutorialQuest.desc.205': 'Halkın inşa ederken odaklan',
  'TutorialQuest.desc.206': 'Odak seansları tamamla',
  'TutorialQuest.desc.207': 'Bir kez daha odaklan',
  'TutorialQuest.desc.208': 'Odak seansları tamamla',
  'TutorialQuest.desc.209': 'Odak seansları tamamla',
};
