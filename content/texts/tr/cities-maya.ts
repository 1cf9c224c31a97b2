/** The cities of the Maya: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10501': 'Tikal',
  'Settlement.desc.10501':
    'Tikal’in piramitleri Guatemala’nın ağaç tepelerinden dışarı bakar. En yükseği 65 metre kadardır. 8. yüzyılda çevrelerinde on binlerce insan yaşardı.\n\nNehir yoktu, bu yüzden yağmuru büyük havuzlarda toplayıp kumla süzdüler. Bugün buranın sahibi uluyan maymunlar.',
  'Settlement.name.10502': 'Palenque',
  'Settlement.desc.10502':
    'Palenque, Chiapas tepelerinin ovaya indiği yerde, derelerin ve şelalelerin arasındadır. Sarayında dört katlı bir kule var. Mayalarda az görülen bir şey.\n\nKral Pakal 683’te bir piramidin derinlerine, oymalı bir taş kapağın altına, yüzünde yeşim bir maskeyle gömüldü.',
  'Settlement.name.10503': 'Copán',
  'Settlement.desc.10503':
    'Honduras’taki Copán bir sanatçılar şehriydi. Kralları kendilerini yüksek taşlara oydurdu. O kadar derin oyulmuşlar ki neredeyse taştan çıkıp yürüyecekler.\n\n62 basamaklı bir merdiven şehrin tarihini iki binden fazla işaretle anlatır. Mayaların bilinen en uzun metnidir.',
  'Settlement.name.10504': 'Calakmul',
  'Settlement.desc.10504':
    'Calakmul, Tikal’in büyük rakipleri olan Yılan Krallar’ın şehriydi. Campeche ormanlarında altı binden fazla yapı saklı.\n\nPiramitlerden birinde sıradan hayat resmedilmiş, ki bu pek görülmez. İnsanlar mısır, tuz ve tütün satıyor, mavili bir kadın da sıcak bir içecek dağıtıyor.',
  'Settlement.name.10505': 'Uxmal',
  'Settlement.desc.10505':
    'Uxmal’ın en yüksek piramidinin köşeleri yuvarlak. Efsaneye göre büyülü güçleri olan bir cüce onu tek gecede yaptı. Aslında birkaç yüzyıl sürdü.\n\nSarayların üstünde yapboz gibi dizilmiş binlerce oymalı taş var. Çoğunda yağmur tanrısı Chaac, uzun burnuyla görünür.',
  'Settlement.name.10506': 'Chichén Itzá',
  'Settlement.desc.10506':
    'Chichén Itzá piramidinin 365 basamağı var, yılın her gününe bir tane. İlkbaharda ve sonbaharda akşam güneşi yan yüzünden aşağı ışıktan bir yılan indirir.\n\nYanında eski Amerika’nın en büyük top sahası durur. Adı, Itza kuyusunun ağzında, demektir.',
};
