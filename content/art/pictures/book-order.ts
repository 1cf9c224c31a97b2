import type { WonderName } from '../kit/wonder-plans';

/** Numbers of the wonders as their pictures in the book are named. */
export const BOOK: readonly (readonly [id: string, name: WonderName])[] = [
  ['01', 'GobekliStonehenge'],
  ['02', 'PyramidOfKhufu'],
  ['03', 'Stonehenge'],
  ['04', 'Moai'],
  ['05', 'KnossosPalace'],
  ['06', 'Parthenon'],
  ['07', 'TerracottaWarriors'],
  ['08', 'Colosseum'],
  ['09', 'MayanPyramids'],
  ['10', 'AngkorWat'],
  ['11', 'TajMahal'],
  ['12', 'Newgrange'],
  ['13', 'Megalithic'],
  ['14', 'TheGreatTempleOfUr'],
  ['15', 'KarnakTemple'],
  ['16', 'YinxuSite'],
  ['17', 'HangingGardens'],
  ['18', 'LaVentaTemple'],
  ['19', 'AshokaPillar'],
  ['20', 'TheGreatWall'],
  ['21', 'Troy'],
  ['22', 'RomanPantheon'],
  ['23', "Hadrian'sWall"],
];
