/** The cities of the Andes: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10901': 'Caral',
  'Settlement.desc.10901':
    'Peru’daki Caral aşağı yukarı Gize piramitleriyle yaşıt ve Amerika’nın bilinen en eski şehri. Halkı sazdan örülmüş çuvallara taş doldurup dev platformlar yükseltti.\n\nBurada hiç silah bulunmadı. Ama pelikan ve akbaba kemiğinden yapılmış 32 flüt bulundu.',
  'Settlement.name.10902': 'Chavín de Huántar',
  'Settlement.desc.10902':
    'Bundan 3.000 yıl kadar önce hacılar 3.200 metre yükseklikteki Chavín’e tırmanırdı. Tapınağın içinde karanlık geçitlerden yürürken altlarında su gürler, deniz kabuğundan borular öterdi.\n\nYolun sonunda dişleri ve gülüşü olan yüksek bir taş dururdu. Hâlâ orada.',
  'Settlement.name.10903': 'Tiwanaku',
  'Settlement.desc.10903':
    'Tiwanaku, Titicaca Gölü’nün yakınında, 3.800 metre yükseklikte. Çiftçiler tarlalarını su kanallarının arasında yükseltti, su da geceleri donu uzak tuttu.\n\nGüneş Kapısı tek bir bloktan oyuldu. İnkalar bütün dünyanın burada yaratıldığına inanırdı.',
  'Settlement.name.10904': 'Cusco',
  'Settlement.desc.10904':
    'Cusco, İnka İmparatorluğu’nun merkeziydi. Kimileri biçiminin bir pumaya benzediğini söyler. Meydanından ülkenin dört yanına dört büyük yol çıkardı.\n\nDuvar taşları öyle sıkı oturur ki araya bıçak girmez. Dar bir sokaktaki taşın tam on iki köşesi var.',
};
