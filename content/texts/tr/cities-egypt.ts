/** The cities of Egypt: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10101': 'Memfis',
  'Settlement.desc.10101':
    'Memfis, Nil vadisinin geniş deltaya açıldığı yerdeydi. MÖ 3100 dolaylarında, Yukarı ve Aşağı Mısır tek ülke olunca kuruldu.\n\nKrallar yüzyıllar boyunca buradan hükmetti. Zanaatkârlar da dünyayı yalnızca düşünerek yaratan tanrı Ptah’a dua etti.',
  'Settlement.name.10102': 'Teb',
  'Settlement.desc.10102':
    'Teb, bugünkü Luksor, Yeni Krallık’ın büyük şehriydi. Doğu kıyısında uzun bir sfenksli yolla birbirine bağlanan Karnak ve Luksor tapınakları yükselirdi.\n\nBatı kıyısındaki Krallar Vadisi’nde hükümdarlar rahat uyumayı umdu. Tutankhamun az kalsın başarıyordu.',
  'Settlement.name.10103': 'Gize',
  'Settlement.desc.10103':
    'Gize düzlüğünde üç büyük piramit durur. Yaklaşık 4.500 yıl önce Keops, Kefren ve Mikerinos için yapıldılar. Sfenks de onlara eşlik eder.\n\nİşçiler hemen yakında, fırınları ve bira evleri olan bir kasabada yaşardı. Mezarları, emeklerinin saygı gördüğünü gösteriyor.',
  'Settlement.name.10104': 'Sakkara',
  'Settlement.desc.10104':
    'Sakkara, Memfis’in mezarlığıydı. İmhotep MÖ 2650 dolaylarında Kral Coser için burada altı basamaklı bir piramit yaptı. Kesme taştan, dünyanın en eski büyük yapısıdır.\n\nSonraları buraya kutsal hayvanlar da gömüldü: aynaklar, kediler ve güçlü Apis boğaları.',
  'Settlement.name.10105': 'Abidos',
  'Settlement.desc.10105':
    'Mısır’ın ilk kralları Abidos yakınındaki çöle gömüldü. Sonraları insanlar öte dünyanın efendisi Osiris’in mezarının da burada olduğuna inandı.\n\nBayramına ülkenin dört yanından hacılar gelirdi. Kral I. Seti de Mısır’ın en güzel kabartmalarından bazılarını taşıyan bir tapınak bıraktı.',
  'Settlement.name.10106': 'Amarna',
  'Settlement.desc.10106':
    'Kral Akhenaton yalnızca güneşe tapmak istiyordu, bunun için de yeni bir şehir. MÖ 1346 dolaylarında Amarna birkaç yılda bomboş çölde yükseldi.\n\nKral ölünce kısa sürede terk edildi. Kraliçe Nefertiti’nin ünlü büstü heykeltıraş Thutmose’nin atölyesinde bulundu.',
  'Settlement.name.10107': 'Heliopolis',
  'Settlement.desc.10107':
    'Yunanlar ona güneş şehri derdi. Heliopolis’te Ra’nın rahipleri göğü izler, dünyanın ilk sabah sudan nasıl yükseldiğini anlatırdı.\n\nTaşlarının çoğu Kahire’yi kurmak için taşındı. Kral I. Senusret’in bir dikilitaşı ise 3.900 yıl önce dikildiği yerde duruyor.',
  'Settlement.name.10108': 'Hierakonpolis',
  'Settlement.desc.10108':
    'Piramitlerden çok önce Hierakonpolis, Nil’in en büyük kasabalarındandı. Burada fıçı fıçı bira yapılır, yabani hayvanlar, hatta filler beslenirdi.\n\nTapınağında, birleşik Mısır’ın ilk krallarından birini gösteren oymalı bir taş, Narmer Paleti bulundu.',
  'Settlement.name.10109': 'Elefantin',
  'Settlement.desc.10109':
    'Elefantin, Nil’in Asvan’daki adasıdır. Bir zamanlar buradaki çağlayanlar Mısır’ın güney sınırıydı. Nubya’dan gelen tekneler altın, abanoz ve fildişi getirirdi.\n\nNehre çizgili basamaklar inerdi. Rahipler buradan taşkının ne kadar yükseleceğini, yani o yılın hasadını okurdu.',
  'Settlement.name.10110': 'Avaris',
  'Settlement.desc.10110':
    'Avaris doğu deltasında, pek çok ülkeden insanla dolu bir liman şehriydi. MÖ 17. yüzyılda kökleri Batı Asya’da olan Hiksosların başkenti oldu.\n\nMısır ata ve savaş arabasına onlarla alıştı. Burada Girit tarzında yapılmış duvar resimleri de bulundu.',
  'Settlement.name.10111': 'İskenderiye',
  'Settlement.desc.10111':
    'Bu deniz şehrini MÖ 331’de Büyük İskender kurdu. Faros Adası’ndaki feneri dünyanın yedi harikasından biriydi.\n\nHer yerden bilginler kütüphanesinde buluşurdu. Biri, Eratosthenes, Dünya’nın boyunu bir sopa, bir gölge ve iyi bir fikirle ölçtü.',
};
