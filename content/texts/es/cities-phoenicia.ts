/** The cities of Phoenicia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10701': 'Biblos',
  'Settlement.desc.10701':
    'En Biblos vive gente desde hace unos 7000 años, sin interrupción. De aquí salían barcos con madera de cedro hacia Egipto y volvían con papiro.\n\nLos griegos compraban el papiro en este puerto, y de él tomaron su palabra para libro. También la palabra biblia viene de Biblos.',
  'Settlement.name.10702': 'Sidón',
  'Settlement.desc.10702':
    'Sidón era famosa por su vidrio y sus telas de púrpura. Hacia el siglo I a. C., alguien de esta costa descubrió cómo soplar el vidrio con una caña, y las botellas se hicieron baratas para todos.\n\nHomero alabó los cuencos de plata de Sidón. Eran el premio para los corredores más veloces.',
  'Settlement.name.10703': 'Tiro',
  'Settlement.desc.10703':
    'Tiro estaba en una isla, con dos puertos y murallas muy altas. Sus tintoreros sacaban la púrpura de caracoles de mar, miles para una sola túnica. El olor debía de ser notable.\n\nCuando llegó Alejandro, en 332 a. C., construyó un dique hasta la isla. Tardó siete meses, y la ciudad sigue unida a tierra hasta hoy.',
  'Settlement.name.10704': 'Cartago',
  'Settlement.desc.10704':
    'Cuenta la leyenda que a la reina Dido le dieron tanta tierra como pudiera cubrir una piel de buey. Ella la cortó en tiras finas y rodeó con ellas toda una colina.\n\nCartago llegó a ser la ciudad más rica del oeste. En su puerto de guerra, redondo, más de doscientos barcos se escondían de los curiosos.',
  'Settlement.name.10705': 'Gadir',
  'Settlement.desc.10705':
    'Más allá de las Columnas de Heracles, donde acababa el mar conocido, los fenicios fundaron Gadir, la actual Cádiz. Es una de las ciudades más antiguas de Europa occidental.\n\nVinieron por la plata y se quedaron por el atún. Su salsa de pescado fermentado se vendía por todo el Mediterráneo.',
};
