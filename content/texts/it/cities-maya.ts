/** The cities of the Maya: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10501': 'Tikal',
  'Settlement.desc.10501':
    'Le piramidi di Tikal spuntano sopra le cime degli alberi del Guatemala. La più alta misura circa 65 metri. Nell’VIII secolo vi vivevano intorno decine di migliaia di persone.\n\nNon c’era un fiume, così si raccoglieva la pioggia in grandi vasche e la si puliva con la sabbia. Oggi il posto è delle scimmie urlatrici.',
  'Settlement.name.10502': 'Palenque',
  'Settlement.desc.10502':
    'Palenque si trova dove le colline del Chiapas incontrano la pianura, tra ruscelli e cascate. Il suo palazzo ha una torre di quattro piani, cosa rara tra i Maya.\n\nNel cuore di una piramide, nel 683, il re Pakal fu deposto sotto un coperchio di pietra scolpita, con una maschera di giada sul volto.',
  'Settlement.name.10503': 'Copán',
  'Settlement.desc.10503':
    'Copán, in Honduras, era una città di artisti. I suoi re si facevano scolpire in alte pietre, così a fondo che sembrano uscirne.\n\nUna scalinata di 62 gradini racconta la storia della città in più di duemila segni. È il testo maya più lungo che si conosca.',
  'Settlement.name.10504': 'Calakmul',
  'Settlement.desc.10504':
    'Calakmul era la sede dei re serpente, i grandi rivali di Tikal. Più di seimila edifici sono nascosti nella foresta di Campeche.\n\nSu una piramide ci sono pitture della vita di ogni giorno, cosa rara. Si vendono mais, sale e tabacco, e una donna in blu distribuisce una bevanda calda.',
  'Settlement.name.10505': 'Uxmal',
  'Settlement.desc.10505':
    'La piramide più alta di Uxmal ha gli angoli arrotondati. La leggenda dice che un nano con poteri magici la costruì in una sola notte. In realtà ci vollero diversi secoli.\n\nI palazzi portano migliaia di pietre scolpite, messe insieme come un puzzle. Molte mostrano Chaac, il dio della pioggia, con il suo lungo naso.',
  'Settlement.name.10506': 'Chichén Itzá',
  'Settlement.desc.10506':
    'La piramide di Chichén Itzá ha 365 gradini, uno per ogni giorno dell’anno. In primavera e in autunno il sole della sera fa scivolare lungo il suo fianco un serpente di luce.\n\nLì accanto c’è il più grande campo per il gioco della palla dell’antica America. Il nome vuol dire: alla bocca del pozzo degli Itzá.',
};
