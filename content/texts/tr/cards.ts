/** Building cards: storage, details, stars, packs, chests, dismantling. */
export default {
  'Building.type.name.1': 'Konut',
  'Building.type.name.2': 'Toplama',
  'Building.type.name.3': 'Üretim',
  'Building.type.name.4': 'Ticaret',
  'Building.type.name.5': 'Kamu',
  'Building.type.name.6': 'Harika',
  'Building.type.name.7': 'Belediye',
  'Building.Sort.default': 'Her zamanki sıra',
  'Building.Sort.development': 'Gelişim',
  'Building.Sort.population': 'Nüfus',
  'Building.Sort.populationLimit': 'Kalacak yer',
  'Building.Sort.happiness': 'Mutluluk',
  'Building.label.isBuilt': 'Kurulu',
  'Building.label.inBuild': 'Yapılıyor',
  'Building.label.preBuild': 'Sırada',
  'Building.label.noEnvBuff': 'Çevre bonusu yok',
  'Building.upgrade.max': 'MAKS',
  'Building.upgrade.condition.1': 'Gereken: <color=#b5f2a9>{0}</color> adet <color=#b5f2a9>aynı kart</color>',
  'Building.upgrade.condition.2': 'Gereken: <color=#b5f2a9>{0}</color> adet <color=#b5f2a9>aynı kalite</color>',
  'Building.upgrade.condition.3':
    'Gereken: <color=#b5f2a9>{0}</color> adet <color=#b5f2a9>aynı veya daha düşük kalite</color>',
  // Names of buildings follow.
  'Building.set.condition': 'Bunları birlikte kur:',
  'Building.tip.isBuilt': 'Bu kart zaten haritada',
  'Building.tip.levelMax': 'En yüksek seviyede. Daha çok yıldız sınırı yükseltir',
  'Building.tip.starLevelMax': 'Bu kartın tüm yıldızları tamam',
  'Building.tip.bagFull': 'Depo dolu',
  'Building.tip.bagEmpty': 'Kurulacak kart kalmadı. Yenilerini çek!',
  'Building.tip.bagUpgradeMax': 'Depon bundan daha büyük olmaz',
  'Building.tip.locked': 'Kilitlendi',
  'Building.tip.unlocked': 'Kilidi açıldı',
  'Building.tip.operationDisable': '',
  'Building.tips.operationDisable': 'Şu anda olmuyor',
  'Building.tip.starHint': 'Yıldızlar etkileri açar ve en yüksek seviyeyi artırır',
  'Building.tip.starAttributeLocked': 'Bu etkiyi açmak için karta yıldız ekle',
  'Building.tip.starUnlockNeedLevel': 'Açıldığı seviye: {0}',
  'Building.tip.noEnvBuff': 'Burada çevre bonusu yok',
  'Building.tip.needBuiltToUpgradeStar': 'Bina bitene kadar bekle',
  'Building.tip.needBuiltToUpgradeLevel': 'Bina bitene kadar bekle',

  'BuildingType.filter.all': 'Tüm türler',
  'BuildingType.tip.title.1': 'Konut',
  'BuildingType.tip.title.2': 'Toplama',
  'BuildingType.tip.title.3': 'Üretim',
  'BuildingType.tip.title.4': 'Ticaret',
  'BuildingType.tip.title.5': 'Kamu',
  'BuildingType.tip.desc.1': 'Halkın burada yuva bulur.\nKurulu: {0}',
  'BuildingType.tip.desc.2': 'Ham madde getirirler.\nKurulu: {0}',
  'BuildingType.tip.desc.3': 'Malzemeleri ürüne çevirirler.\nKurulu: {0}',
  'BuildingType.tip.desc.4': 'En çok gelişimi onlar getirir.\nKurulu: {0}',
  'BuildingType.tip.desc.5': 'Halkını mutlu ederler.\nKurulu: {0}',

  'BagPage.title.building': 'Bina Kartları',
  'BagPage.title.material': 'Malzemeler',
  'BagPage.title.item': 'Eşyalar',
  'BagPage.tab.building': 'Kartlar',
  'BagPage.tab.material': 'Malzemeler',
  'BagPage.tab.item': 'Eşyalar',
  'BagPage.btn.batchDismantle': 'Parçala',
  'BagPage.tip.itemEmpty': 'Bulduğun sandıklar ve bina çekirdekleri burada durur',

  'BuildingCapacityView.title': 'Daha Büyük Depo',
  'BuildingCapacityView.desc': 'Daha çok bina kartına yer',
  'BuildingCapacityView.label.tip': '',
  'BuildingCapacityView.btn.upgrade': 'Genişlet',

  'BuildingDetailPage.btn.info': 'Bilgi',
  'BuildingDetailPage.btn.levelUp': 'Geliştir',
  'BuildingDetailPage.btn.starUp': 'Yıldız Ekle',
  'BuildingDetailPage.btn.destroy': 'Kaldır',
  'BuildingDetailPage.btn.dismantle': 'Parçala',
  'BuildingDetailPage.btn.set': 'Set',
  'BuildingDetailPage.btn.cyclopedia': 'Hikâye',
  'BuildingDetailPage.btn.go': 'Git',
  'BuildingDetailPage.label.max': 'MAKS',
  'BuildingDetailPage.label.levelLimit': 'En yüksek seviye',
  'BuildingDetailPage.label.unlockBuff': 'Yeni etki',
  'BuildingDetailPage.label.autoSelect': 'Benim için seç',
  'BuildingDetailPage.label.noMatchMaterial': 'Uygun kart yok',
  'BuildingDetailPage.label.buff': 'Bonuslar',
  'BuildingDetailPage.tip.landBuff': 'Bu Arazinin Bonusu',
  'BuildingDetailPage.tip.populationDemand': 'Gereken İnsan',
  'BuildingDetailPage.tip.populationDemand.desc': 'Bu binanın iyi işlemesi için bu kadar insan gerek.',
  'BuildingDetailPage.tip.unlockStarUpgrade': 'Yıldızlar ileriki bir dönüm noktasında açılır',

  'ItemDetailPage.title': 'Ayrıntılar',
  'ItemDetailPage.btn.cardPreview': 'Önizleme',

  'BatchDismantlePage.title': 'Kartları Parçala',
  'BatchDismantlePage.desc':
    'Parçalamak istediğin kartları seç. Ayrıntılar için karta basılı tut. Parçalanan kart geri gelmez.',
  'BatchDismantlePage.tip.empty': 'Parçalanacak kart yok',
  'BatchDismantlePage.btn.allClear': 'Temizle',
  'BatchDismantlePage.btn.allSelect': 'Hepsini Seç',
  'BatchDismantlePage.btn.batchDismantle': 'Parçala',
  'BatchDismantlePage.btn.advancedDismantle': 'Özenle',
  'BatchDismantlePage.label.canGet': 'Kazancın',
  'BatchDismantlePage.label.chanceGet': 'Şansın varsa',
  'BatchDismantlePage.tip.advanceEffect':
    "<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />Mücevher verirsen özenle parçalama bunları kesin getirir.",

  'BuildingDismantleView.title': 'Kartı Parçala',
  'BuildingDismantleView.btn.dismantle': 'Parçala',
  'BuildingDismantleView.btn.advancedDismantle': 'Özenle',
  'BuildingDismantleView.desc.1':
    "Beyaz bir karttan <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />kart tozu çıkar.",
  'BuildingDismantleView.desc.2':
    "Yeşil bir karttan <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />kart tozu çıkar.",
  'BuildingDismantleView.desc.3':
    "Mavi bir karttan <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />kart tozu çıkar. Bina çekirdeği şansı: <color=#bbf778><outline color=#2c514f width=2>%15</outline></color>. <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />Mücevher verirsen çekirdek kesin senin.",
  'BuildingDismantleView.desc.4':
    "Mor bir karttan <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />kart tozu ve bir bina çekirdeği çıkar. Fazladan çekirdek şansı: <color=#bbf778><outline color=#2c514f width=2>%50</outline></color>. <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />Mücevher verirsen onlar da kesin senin.",
  'BuildingDismantleView.desc.5':
    "Altın bir karttan <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />kart tozu ve bir altın çekirdek çıkar. Bir tane daha şansı: <color=#bbf778><outline color=#2c514f width=2>%50</outline></color>. <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />Mücevher verirsen o da kesin senin.",
  'BuildingDismantleView.desc.6':
    "Kırmızı bir karttan <img src='Currency_Dust_S_01-2x' height=26 offset=7,4 />kart tozu çıkar.",

  'Dismantle.confirm.title': 'Parçala',
  'Dismantle.confirm.desc': 'Parçalanan geri gelmez. Devam edilsin mi?',
  'Dismantle.tip.built': 'Önce bu binayı haritadan kaldır',
  'Dismantle.tip.locked': 'Önce bu kartın kilidini aç',

  'AdvanceDismantle.confirm.title': 'Özenle Parçala',
  'AdvanceDismantle.confirm.desc':
    "<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0} harcayıp tüm ek ödüllerle parçalansın mı?",

  'DismantleQuality.name.1': 'Beyaz',
  'DismantleQuality.name.2': 'Yeşile kadar',
  'DismantleQuality.name.3': 'Maviye kadar',
  'DismantleQuality.name.4': 'Mora kadar',
  'DismantleQuality.name.5': 'Altına kadar',

  'GachaSettingView.title': 'Otomatik Parçalama',
  'GachaSettingView.desc':
    'Bu kaliteye kadar yeni kartlar <color=#bbf778><outline color=#2c514f width=2>hemen parçalanır</outline></color>.',
  'GachaSettingView.tip.advanceEffect':
    "Otomatik Parçalama Plus her çekişte <img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />50 harcar ve ek çekirdekleri kesin getirir.",
  'GachaSettingView.label.advancedDismantle': 'Otomatik Parçalama Plus',
  'GachaSettingView.btn.confirm': 'Aç',

  'CardPackPage.btn.draw': 'Çek',
  'CardPackPage.btn.close': 'Kapat',
  'CardPackPage.limitDesc.1': '',
  'CardPackPage.limitDesc.2': 'Kalan süre: {0}',
  'CardPackPage.limitDesc.3': 'Kalan çekiliş: {0}',
  'CardPackPage.label.gachaSetting': 'Otomatik parçalama',
  'CardPackPage.tip.advancedDismantleCostNotEnough':
    "<img src='Currency_Empire_S_01-2x' height=26 offset=7,4 />{0} gerekli, çünkü Otomatik Parçalama Plus açık",

  'CardPackResultView.label.dismantled': 'Parçalandı',
  'CardPackResultView.label.dismantleResult': 'Parçalanan kartlardan',

  'CardPack.name.10000': 'İlk Adımlar',
  'CardPack.desc.10000': 'İlk kartın bizden.',
  'CardPack.name.10001': 'Bina Paketi',
  'CardPack.desc.10001': 'Her türden bina.',
  'CardPack.name.11001': 'Odak Paketi',
  'CardPack.desc.11001': 'Telefonu bırakabilen herkese.',
  'CardPack.name.20001': 'Altın Saat',
  'CardPack.desc.20001': 'Konut, ticaret ve kamu, kısa bir süre için.',
  'CardPack.name.20002': 'Gümüş Ay',
  'CardPack.desc.20002': 'Toplama ve üretim, kısa bir süre için.',
  'CardPack.name.20101': 'Yuva Şenliği',
  'CardPack.desc.20101': 'Konut, kısa bir süre için.',
  'CardPack.name.20102': 'Hasat Şenliği',
  'CardPack.desc.20102': 'Toplama, kısa bir süre için.',
  'CardPack.name.20103': 'Zanaat Şenliği',
  'CardPack.desc.20103': 'Üretim, kısa bir süre için.',
  'CardPack.name.20104': 'Pazar Şenliği',
  'CardPack.desc.20104': 'Ticaret, kısa bir süre için.',
  'CardPack.name.20105': 'Kasaba Şenliği',
  'CardPack.desc.20105': 'Kamu binaları, kısa bir süre için.',
  'CardPack.name.30000': 'Başlangıç Paketi',
  'CardPack.desc.30000': 'Genç bir kasabaya güzel bir başlangıç.',
  'CardPack.name.30001': 'Seçkin Paket',
  'CardPack.desc.30001': 'Mavi veya daha iyi kartlar.',
  'CardPack.name.30002': 'Dostluk Paketi',
  'CardPack.desc.30002': 'Mavi veya daha iyi kartlar.',
  'CardPack.name.30003': 'Görkemli Paket',
  'CardPack.desc.30003': 'Mor veya daha iyi kartlar.',
  'CardPack.name.30004': 'Komşu Paketi',
  'CardPack.desc.30004': 'Yan komşudan bir hediye.',
  'CardPack.name.30005': 'Kurucu Paketi',
  'CardPack.desc.30005': 'Yeniden başlayanlara.',
  'CardPack.name.30006': 'Köy Paketi',
  'CardPack.desc.30006': 'Köylülerden bir hediye.',
  'CardPack.name.30007': 'Yardım Paketi',
  'CardPack.desc.30007': 'Köylülerden bir hediye.',
  'CardPack.name.30008': 'Yuva Paketi',
  'CardPack.desc.30008': 'Halkına yeni bir yuva.',
  'CardPack.name.30101': 'Seçkin Konutlar',
  'CardPack.desc.30101': 'Konut, mavi veya daha iyi.',
  'CardPack.name.30102': 'Seçkin Toplama',
  'CardPack.desc.30102': 'Toplama, mavi veya daha iyi.',
  'CardPack.name.30103': 'Seçkin Atölyeler',
  'CardPack.desc.30103': 'Üretim, mavi veya daha iyi.',
  'CardPack.name.30104': 'Seçkin Dükkânlar',
  'CardPack.desc.30104': 'Ticaret, mavi veya daha iyi.',
  'CardPack.name.30105': 'Seçkin Meydanlar',
  'CardPack.desc.30105': 'Kamu, mavi veya daha iyi.',
  'CardPack.name.30106': 'Görkemli Konutlar',
  'CardPack.desc.30106': 'Konut, mor veya daha iyi.',
  'CardPack.name.30107': 'Görkemli Toplama',
  'CardPack.desc.30107': 'Toplama, mor veya daha iyi.',
  'CardPack.name.30108': 'Görkemli Atölyeler',
  'CardPack.desc.30108': 'Üretim, mor veya daha iyi.',
  'CardPack.name.30109': 'Görkemli Dükkânlar',
  'CardPack.desc.30109': 'Ticaret, mor veya daha iyi.',
  'CardPack.name.30110': 'Görkemli Meydanlar',
  'CardPack.desc.30110': 'Kamu, mor veya daha iyi.',

  'CardPackPreviewPage.title': 'Önizleme',
  // The chances equal the weights in the design tables.
  'CardPackPreviewPage.desc.10000':
    '<color=#ffffff><outline color=#66616d width=2>Beyaz</outline></color> %50, <color=#ffffff><outline color=#51924a width=2>Yeşil</outline></color> %30, <color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %15, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %4,5, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %0,5\nİleriki bir dönüm noktası bu paketi zenginleştirir: %30, %32, %25, %10, %3',
  'CardPackPreviewPage.desc.10001':
    '<color=#ffffff><outline color=#66616d width=2>Beyaz</outline></color> %50, <color=#ffffff><outline color=#51924a width=2>Yeşil</outline></color> %30, <color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %15, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %4,5, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %0,5\nİleriki bir dönüm noktası bu paketi zenginleştirir: %30, %32, %25, %10, %3',
  'CardPackPreviewPage.desc.11001':
    '<color=#ffffff><outline color=#66616d width=2>Beyaz</outline></color> %50, <color=#ffffff><outline color=#51924a width=2>Yeşil</outline></color> %30, <color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %15, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %4,5, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %0,5\nİleriki bir dönüm noktası bu paketi zenginleştirir: %30, %32, %25, %10, %3',
  'CardPackPreviewPage.desc.20001':
    'Konut, ticaret ve kamu.\n<color=#ffffff><outline color=#51924a width=2>Yeşil</outline></color> %35, <color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %40, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %20, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %5',
  'CardPackPreviewPage.desc.20002':
    'Toplama ve üretim.\n<color=#ffffff><outline color=#51924a width=2>Yeşil</outline></color> %35, <color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %40, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %20, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %5',
  'CardPackPreviewPage.desc.20101':
    'Yalnızca konut.\n<color=#ffffff><outline color=#51924a width=2>Yeşil</outline></color> %35, <color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %40, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %20, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %5',
  'CardPackPreviewPage.desc.20102':
    'Yalnızca toplama.\n<color=#ffffff><outline color=#51924a width=2>Yeşil</outline></color> %35, <color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %40, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %20, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %5',
  'CardPackPreviewPage.desc.20103':
    'Yalnızca üretim.\n<color=#ffffff><outline color=#51924a width=2>Yeşil</outline></color> %35, <color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %40, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %20, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %5',
  'CardPackPreviewPage.desc.20104':
    'Yalnızca ticaret.\n<color=#ffffff><outline color=#51924a width=2>Yeşil</outline></color> %35, <color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %40, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %20, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %5',
  'CardPackPreviewPage.desc.20105':
    'Yalnızca kamu binaları.\n<color=#ffffff><outline color=#51924a width=2>Yeşil</outline></color> %35, <color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %40, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %20, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %5',
  'CardPackPreviewPage.desc.30000':
    '<color=#ffffff><outline color=#51924a width=2>Yeşil</outline></color> %55, <color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %35, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %9, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %1',
  'CardPackPreviewPage.desc.30001':
    '<color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %65, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %28, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %7',
  'CardPackPreviewPage.desc.30002':
    '<color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %65, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %28, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %7',
  'CardPackPreviewPage.desc.30003':
    '<color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %80, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %20',
  'CardPackPreviewPage.desc.30004':
    '<color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %65, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %28, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %7',
  'CardPackPreviewPage.desc.30005':
    '<color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %80, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %20',
  'CardPackPreviewPage.desc.30006':
    '<color=#ffffff><outline color=#66616d width=2>Beyaz</outline></color> %50, <color=#ffffff><outline color=#51924a width=2>Yeşil</outline></color> %30, <color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %15, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %4,5, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %0,5',
  'CardPackPreviewPage.desc.30007':
    '<color=#ffffff><outline color=#66616d width=2>Beyaz</outline></color> %50, <color=#ffffff><outline color=#51924a width=2>Yeşil</outline></color> %30, <color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %15, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %4,5, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %0,5',
  'CardPackPreviewPage.desc.30008':
    'Yalnızca konut.\n<color=#ffffff><outline color=#66616d width=2>Beyaz</outline></color> %50, <color=#ffffff><outline color=#51924a width=2>Yeşil</outline></color> %30, <color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %15, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %4,5, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %0,5',
  'CardPackPreviewPage.desc.30101':
    'Yalnızca konut.\n<color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %65, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %28, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %7',
  'CardPackPreviewPage.desc.30102':
    'Yalnızca toplama.\n<color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %65, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %28, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %7',
  'CardPackPreviewPage.desc.30103':
    'Yalnızca üretim.\n<color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %65, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %28, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %7',
  'CardPackPreviewPage.desc.30104':
    'Yalnızca ticaret.\n<color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %65, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %28, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %7',
  'CardPackPreviewPage.desc.30105':
    'Yalnızca kamu binaları.\n<color=#ffffff><outline color=#207da8 width=2>Mavi</outline></color> %65, <color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %28, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %7',
  'CardPackPreviewPage.desc.30106':
    'Yalnızca konut.\n<color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %80, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %20',
  'CardPackPreviewPage.desc.30107':
    'Yalnızca toplama.\n<color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %80, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %20',
  'CardPackPreviewPage.desc.30108':
    'Yalnızca üretim.\n<color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %80, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %20',
  'CardPackPreviewPage.desc.30109':
    'Yalnızca ticaret.\n<color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %80, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %20',
  'CardPackPreviewPage.desc.30110':
    'Yalnızca kamu binaları.\n<color=#ffffff><outline color=#a03dc0 width=2>Mor</outline></color> %80, <color=#ffffff><outline color=#dd7631 width=2>Altın</outline></color> %20',

  'CardChest.name.121001': 'Mor Hazine',
  'CardChest.name.121002': 'Altın Hazine',
  'CardChest.name.122001': 'Mor Seçim',
  'CardChest.name.122002': 'Altın Seçim',
  'CardChest.desc.121000': 'Bu kartların hepsi senin.',
  'CardChest.desc.122001': 'En sevdiğin kartı seç.',

  'CardChestDetail.label.limit': 'Seç: {0}',
  'CardChestDetail.btn.claim': 'Al',
  'CardChestDetail.tip.claimSuccess': 'Alındı',
};
