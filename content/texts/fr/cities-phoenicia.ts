/** The cities of Phoenicia: names and their stories (240 characters or more, true to history). */
export default {
  'Settlement.name.10701': 'Byblos',
  'Settlement.desc.10701':
    'On vit à Byblos depuis quelque 7000 ans, sans interruption. Des navires portaient d’ici le bois de cèdre en Égypte et revenaient avec du papyrus.\n\nLes Grecs achetaient leur papyrus dans ce port et lui empruntèrent leur mot pour livre. Le mot bible vient aussi de Byblos.',
  'Settlement.name.10702': 'Sidon',
  'Settlement.desc.10702':
    'Sidon était célèbre pour son verre et ses étoffes pourpres. Vers le Ier siècle av. J.-C., quelqu’un sur cette côte découvrit comment souffler le verre avec une canne, et chacun put s’offrir une bouteille.\n\nHomère vantait les coupes d’argent de Sidon. On les offrait aux coureurs les plus rapides.',
  'Settlement.name.10703': 'Tyr',
  'Settlement.desc.10703':
    'Tyr se dressait sur une île, avec deux ports et de très hautes murailles. Ses teinturiers tiraient la pourpre d’escargots de mer, par milliers pour une seule robe. L’odeur devait être remarquable.\n\nQuand Alexandre arriva en 332 av. J.-C., il construisit une digue jusqu’à l’île. Il lui fallut sept mois, et la ville tient à la terre depuis ce jour.',
  'Settlement.name.10704': 'Carthage',
  'Settlement.desc.10704':
    'La légende dit que la reine Didon reçut autant de terre qu’en couvrirait une peau de bœuf. Elle la découpa en fines lanières et en entoura toute une colline.\n\nCarthage devint la ville la plus riche de l’ouest. Dans son port de guerre tout rond, plus de deux cents navires étaient à l’abri des curieux.',
  'Settlement.name.10705': 'Gadir',
  'Settlement.desc.10705':
    'Au-delà des colonnes d’Héraclès, là où finissait la mer connue, des Phéniciens fondèrent Gadir, l’actuelle Cadix. C’est l’une des plus vieilles villes d’Europe occidentale.\n\nIls vinrent pour l’argent d’Espagne et restèrent pour le thon. Leur sauce de poisson fermenté se vendait dans toute la Méditerranée.',
};
