// All wonders by the names that the tables give them.
import {
  HangingGardens,
  KarnakTemple,
  KnossosPalace,
  LaVentaTemple,
  PyramidOfKhufu,
  TheGreatTempleOfUr,
  YinxuSite,
} from './wonders-bronze';
import { AshokaPillar, Colosseum, Parthenon, RomanPantheon, Troy } from './wonders-classic';
import { AngkorWat, MayanPyramids, TajMahal, TerracottaWarriors } from './wonders-far';
import { GobekliStonehenge, Megalithic, Moai, Newgrange, Stonehenge } from './wonders-old';
import { HadriansWall, TheGreatWall } from './wonders-walls';

/**
 * The keys are the names themselves, so renaming an imported wonder renames its entry here too.
 * Only Hadrian's Wall needs a written key, because an apostrophe cannot stand in an identifier.
 */
export const plans = {
  GobekliStonehenge,
  Newgrange,
  Megalithic,
  Stonehenge,
  Moai,
  TheGreatTempleOfUr,
  PyramidOfKhufu,
  KnossosPalace,
  KarnakTemple,
  YinxuSite,
  HangingGardens,
  LaVentaTemple,
  Parthenon,
  AshokaPillar,
  TheGreatWall,
  Troy,
  Colosseum,
  RomanPantheon,
  "Hadrian'sWall": HadriansWall,
  TerracottaWarriors,
  MayanPyramids,
  AngkorWat,
  TajMahal,
};
/**
 * Taken from the keys, so a wonder added above becomes a valid name without a second list.
 */
export type WonderName = keyof typeof plans;
