/** The cities of China: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10601': 'Liangzhu',
  'Settlement.desc.10601':
    'Yaklaşık 5.000 yıl önce Liangzhu halkı Yangtze deltasında pirinç yetiştirdi. Surlu bir şehir ve tepelerin suyunu uslandıran on bir baraj kurdular.\n\nEn güzel işleri yeşimden: yuvarlak diskler ve üstünde minicik yüzler olan köşeli tüpler. Hepsi metal kullanılmadan oyuldu.',
  'Settlement.name.10602': 'Taosi',
  'Settlement.desc.10602':
    'Taosi, MÖ 2300 dolaylarında Çin’in kuzeyinde surlu bir şehirdi. Sarayları, yoksul mahalleleri ve büyük bir mezarlığı vardı.\n\nOn üç toprak sütun yarım daire biçiminde dururdu. Aralarındaki boşluklardan güneşin nereden doğduğuna bakıp ne zaman ekeceklerini bilirlerdi. Bilinen en eski gözlemevlerinden biridir.',
  'Settlement.name.10603': 'Erlitou',
  'Settlement.desc.10603':
    'Erlitou, Çin geleneğinin ilk hanedanı Xia’nın başkenti olabilir. Yaklaşık 3.700 yıl önce düz yolları ve duvarlı saraylarıyla parladı.\n\nAtölyelerinde tunçtan şarap kadehleri döküldü. Mezarların birinde iki binden fazla turkuaz parçasından yapılmış bir ejderha yatıyordu.',
  'Settlement.name.10604': 'Sanxingdui',
  'Settlement.desc.10604':
    '1986’da Siçuan’da işçiler tunç ve fildişi dolu iki çukura rastladı. Orada büyük bir uygarlık kimsenin aklına gelmezdi.\n\nSanxingdui maskelerinin gözleri çubuk gibi dışarı fırlar, tunç bir ağaç neredeyse dört metredir. 3.000 yıldan eski bu işleri kimin yaptığını hiçbir kitap söylemiyor.',
  'Settlement.name.10605': 'Zhengzhou',
  'Settlement.desc.10605':
    'Bugünkü Zhengzhou’nun altında Shang’ların yaklaşık 3.500 yıllık eski bir başkenti yatıyor. Dövülmüş topraktan suru yedi kilometreydi, parçaları hâlâ evlerin arasında duruyor.\n\nTunç, kemik ve çömlek atölyeleri surun dışındaydı. Gürültülü ve dumanlı işler şehre alınmazdı.',
  'Settlement.name.10606': 'Anyang',
  'Settlement.desc.10606':
    'Anyang, Shang’ların son başkentiydi. Krallar atalarına hasadı, havayı, hatta diş ağrısını sorar, soruları kemiklere kazıtırdı.\n\nBunlar bilinen en eski Çince yazılardır. Hem kraliçe hem komutan olan Fu Hao’nun mezarından yüzlerce tunç ve yeşim eşya çıktı.',
  'Settlement.name.10607': 'Luoyang',
  'Settlement.desc.10607':
    'Luoyang bin yıldan uzun süre boyunca tekrar tekrar pek çok hanedanın başkenti oldu. Laozi’nin batıya gitmeden önce kraliyet arşivine burada baktığı söylenir.\n\nHan döneminde bilginler büyük akademisinde buluştu, kâğıt da imparatora ilk kez MS 105’te gösterildi.',
  'Settlement.name.10608': 'Linzi',
  'Settlement.desc.10608':
    'Linzi, Qi’nin başkenti ve zamanının en hareketli şehirlerinden biriydi. Bir gezgin, halkın flüt çalıp top oynadığını, herkes kolunu kaldırsa yenlerinden bir perde olacağını yazar.\n\nJixia Akademisi’nde her görüşten düşünüre tartışsın diye para verilirdi. Pek az şehrin aklına daha iyisi gelmiştir.',
  'Settlement.name.10609': 'Xianyang',
  'Settlement.desc.10609':
    'Qin kralı bütün rakiplerini Xianyang’dan yendi. MÖ 221’de İlk İmparator oldu ve bütün ülkeye tek bir yazı, tek bir ölçü ve arabalar için tek bir genişlik verdi.\n\nBiraz ötede, her biri insan boyunda binlerce kil asker hâlâ onun mezarını bekliyor.',
  'Settlement.name.10610': 'Chang’an',
  'Settlement.desc.10610':
    'Chang’an, bugünkü adıyla Xi’an, kalıcı barış demektir. İpek Yolu burada başlardı. Ya da biterdi, öbür yandan gelenler için.\n\nTang döneminde 108 duvarlı mahallesinde bir milyona yakın insan yaşardı. Batı pazarında Perslere, Soğdlulara ve huysuz develere rastlanırdı.',
};
