/** The cities of the Indus Valley: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10401': 'Mohenjo-daro',
  'Settlement.desc.10401':
    'Yaklaşık 4.500 yıl önce Mohenjo-daro dünyanın en büyük şehirlerindendi. Sokakları dümdüzdü ve neredeyse her evde gideri olan bir banyo vardı.\n\nOrtasında ziftle sızdırmaz yapılmış büyük bir havuz dururdu. Saray bulunamadı, burayı kimin yönettiğini de bilen yok.',
  'Settlement.name.10402': 'Harappa',
  'Settlement.desc.10402':
    'Harappa koca bir uygarlığa adını verdi. Çiftçiler, çömlekçiler ve boncukçular yüzyıllarca burada yaşadı ve hepsi aynı oranda tuğla kullandı.\n\nKüçük taş mühürlerde boğalar, filler ve tek boynuzlu bir hayvan var. Üstlerindeki işaretler bugüne dek okunamadı.',
  'Settlement.name.10403': 'Dholavira',
  'Settlement.desc.10403':
    'Dholavira bir tuz çölünün ortasında, bir adanın üstündeydi. Halkı kayaya dev havuzlar oydu ve seyrek yağan yağmurun her damlasını sakladı.\n\nBir kapının üstünde beyaz taştan on büyük işaretli bir levha asılıydı. Dünyanın en eski tabelası olabilir ama ne yazdığını okuyamıyoruz.',
  'Settlement.name.10404': 'Lothal',
  'Settlement.desc.10404':
    'Lothal, Hindistan’ın batısında, Khambhat Körfezi’nin yakınındaydı. Burada pişmiş tuğladan, iki yüz metreyi aşan büyük bir havuz bulundu. Çoğu kişi onu dünyanın en eski tersanelerinden sayar.\n\nZanaatkârları öyle ince akik boncuklar yaptı ki uzaktaki Mezopotamya’da bile takıldı.',
  'Settlement.name.10405': 'Rakhigarhi',
  'Settlement.desc.10405':
    'Hindistan’ın kuzeyinde sessiz bir köyün evleri altında Rakhigarhi yatıyor. İndus şehirlerinin belki de en büyüğü. Yalnızca küçük bir parçası kazıldı.\n\nŞimdiye dek bulunanlar: döşeli su yolları, fırınlar, altın ve taş takılar ve bir sürü oyuncak. Buradaki çocukların kilden küçük arabaları vardı.',
  'Settlement.name.10406': 'Kalibangan',
  'Settlement.desc.10406':
    'Kalibangan adı kara bilezikler demektir. Höyüklerinin üstünde sayısız eski kil bilezik parçası yatar.\n\nŞehrin yanındaki toprakta neredeyse 5.000 yıl önce sürülmüş bir tarlanın izleri duruyordu. Türünün bilinen en eskilerinden. Yakındaki çiftçiler hâlâ aynı düzende sürüyor.',
  'Settlement.name.10407': 'Chanhudaro',
  'Settlement.desc.10407':
    'Chanhudaro, atölyesi pek bol küçük bir şehirdi. Burada mühür kazındı, bakır döküldü ve sert taştan boncuklar delindi. Kimi bir parmak boyundaydı.\n\nKüçük bir tuğlada, daha kurumadan üstünden bir kediyi kovalayarak geçen köpeğin izleri bile kaldı.',
  'Settlement.name.10408': 'Mehrgarh',
  'Settlement.desc.10408':
    'Büyük şehirlerden çok önce, MÖ 7000 dolaylarında Mehrgarh halkı arpa ve buğday ekmeye, keçi ve sığır beslemeye başladı. Güney Asya’nın en eski çiftçi köylerindendir.\n\nDişçileri cesurdu. Burada bulunan bazı dişler yaklaşık 9.000 yıl önce minik çakmaktaşı uçlarıyla delinmiş.',
  'Settlement.name.10409': 'Surkotada',
  'Settlement.desc.10409':
    'Surkotada, Gucerat’ta taş ve kerpiç duvarlı küçük bir kaleydi. Dönemeçli kapısı davetsiz misafirleri dışarıda tutardı.\n\nBurada bulunan kemikler atlara ait olabilir. Bilginler bunu on yıllardır tartışıyor. Atlar ise, gerçekten atsalar, susmayı seçti.',
};
