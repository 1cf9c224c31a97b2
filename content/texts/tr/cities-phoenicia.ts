/** The cities of Phoenicia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10701': 'Biblos',
  'Settlement.desc.10701':
    'Biblos’ta yaklaşık 7.000 yıldır kesintisiz insan yaşıyor. Gemiler buradan Mısır’a sedir götürür, papirüsle dönerdi.\n\nYunanlar papirüslerini bu limandan alır, kitaba da onun adıyla seslenirdi. Avrupa dillerindeki bibliyotek, yani kütüphane sözü Biblos’tan gelir.',
  'Settlement.name.10702': 'Sidon',
  'Settlement.desc.10702':
    'Sidon, bugünkü Sayda, camı ve mor kumaşıyla ünlüydü. MÖ 1. yüzyıl dolaylarında bu kıyıda biri camı boruyla üflemeyi buldu, şişeler de herkesin alabileceği kadar ucuzladı.\n\nHomeros, Sidon’un gümüş taslarını över. En hızlı koşuculara ödül olarak verilirlerdi.',
  'Settlement.name.10703': 'Tiros',
  'Settlement.desc.10703':
    'Tiros, bugünkü Sur, iki limanı ve çok yüksek surlarıyla bir adadaydı. Boyacıları moru deniz salyangozundan elde ederdi, tek bir cübbe için binlercesi gerekirdi. Koku unutulmaz olmalı.\n\nİskender MÖ 332’de gelince adaya bir set yaptı. Yedi ay sürdü ve şehir bugün hâlâ karaya bağlı.',
  'Settlement.name.10704': 'Kartaca',
  'Settlement.desc.10704':
    'Efsaneye göre Kraliçe Dido’ya bir öküz postunun kaplayacağı kadar toprak verildi. O da postu incecik şeritlere kesip koca bir tepenin çevresine dizdi.\n\nKartaca batının en zengin şehri oldu. Yuvarlak savaş limanında iki yüzden fazla gemi meraklı gözlerden saklanırdı.',
  'Settlement.name.10705': 'Gadir',
  'Settlement.desc.10705':
    'Fenikeliler bilinen denizin bittiği yerde, Herkül Sütunları’nın ötesinde Gadir’i, bugünkü Cádiz’i kurdu. Batı Avrupa’nın en eski şehirlerindendir.\n\nİspanya’nın gümüşü için geldiler, orkinosu için kaldılar. Mayalanmış balık sosları bütün Akdeniz’de satılırdı.',
};
