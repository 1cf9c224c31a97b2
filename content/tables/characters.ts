/**
 * What sets buildings of one type apart. A character lists what a card gains with its levels and stars: the first effect
 * needs no star, each later one a star more. Whoever has few of them is strong at once and soon outgrown, the others want patience.
 */
import {
  beside,
  buildings,
  builtAtOnce,
  type Effect,
  earlierDevelopment,
  earlierMaterial,
  earlierPeople,
  earlierProductivity,
  extraDevelopment,
  extraMaterial,
  extraPeople,
  extraProductivity,
  fasterDevelopment,
  fasterMaterial,
  fasterPeople,
  fasterProductivity,
  fewerWorkers,
  helpAge,
  helpFriend,
  helpNeighbours,
  helpType,
  laterUse,
  lessUse,
  lessWork,
  luckyMaterial,
  luckyPeople,
  moreDevelopment,
  moreMaterial,
  morePeople,
  moreProductivity,
  ofAge,
  own,
  quickerBuilding,
  slowerUse,
  smallerUse,
  types,
} from './attribute';

/** `more`: nearly a third more development of its own. `gift`: more of what its type is for. */
type Step = Effect | 'more' | 'gift';
interface Setting {
  /** Base id, and that of the building it lives on, if its character asks for one. */
  base: string;
  friend?: string;
  age: string;
  /** Development a minute of its white card at level 1. */
  earns: number;
}

const [HOME, GATHERING, PRODUCTION, BUSINESS] = ['1', '2', '3', '4'] as const;

export const CHARACTERS = {
  // Homes
  /** Pitched in a day: the next one stands at once. */
  tent: ({ base }) => [moreDevelopment(0.4, own), builtAtOnce(buildings(base))],
  /** Doors stand open: the more homes around, the better. */
  family: () => [helpNeighbours(0.15, HOME), 'gift', 'more', morePeople(0.2, beside(HOME)), 'more', 'gift'],
  /** A warm place helps whatever is near. */
  hearth: () => [helpNeighbours(0.07), 'gift', 'more', 'gift'],
  /** Full of children. */
  nursery: () => [
    morePeople(0.5, own),
    earlierPeople(-180, own),
    'more',
    luckyPeople(2500, own),
    extraPeople(1, own),
    fasterPeople(-0.2, own),
  ],
  /** Handed down: a name that the whole age respects. */
  heirloom: ({ age }) => [helpAge(0.02, age), 'more', 'gift', helpAge(0.03, age, HOME), 'more', 'gift'],
  /** Good customers: shops want to be next door. */
  wealth: () => [helpNeighbours(0.15, BUSINESS), 'more', 'gift', 'gift', 'more'],

  // Gathering
  /** A good season, then the next. */
  season: () => [luckyMaterial(3000, own), 'more', 'gift'],
  /** The deeper, the richer. */
  lode: () => ['more', 'gift', fasterMaterial(-0.1, own), 'gift', 'more', moreMaterial(0.02, types(GATHERING))],
  /** Fields lie side by side. */
  field: () => [moreMaterial(0.15, beside(GATHERING)), 'more', extraMaterial(1, own), 'gift', 'more'],
  /** A pleasant place to live beside. */
  grove: () => [helpNeighbours(0.15, HOME), 'gift', 'more', 'gift'],
  /** Short ways for those who work with it. */
  quarry: () => [moreMaterial(0.15, beside(PRODUCTION)), 'more', 'gift', earlierMaterial(-600, own), 'more'],

  // Production
  /** Few hands, sure grips. */
  workshop: () => ['more', fewerWorkers(-2, own), 'gift', fasterMaterial(-0.1, own)],
  /** One fire serves the whole lane. */
  forge: () => [
    moreMaterial(0.15, beside(PRODUCTION)),
    moreProductivity(0.5, own),
    'more',
    extraProductivity(2, own),
    'more',
    'gift',
  ],
  /** The loom never waits. */
  loom: () => [
    'more',
    earlierProductivity(-600, own),
    earlierDevelopment(-10, own),
    fasterProductivity(-0.2, own),
    'gift',
  ],
  /** Brings better houses about. */
  builder: () => [quickerBuilding(0.05), 'more', 'gift', 'more'],

  // Business
  /** One pair of hands and much talk. */
  stall: ({ earns }) => [extraDevelopment(earns, own)],
  /** A stall draws people, ten stalls draw a crowd. */
  market: () => [helpNeighbours(0.15, BUSINESS), 'more', 'gift', smallerUse(-0.5, own), slowerUse(0.5, own), 'gift'],
  /** Up before everybody else, and the street smells of it. */
  kitchen: () => [helpNeighbours(0.15, HOME), 'gift', fasterDevelopment(-0.2, own), 'more'],
  /** Sells what one certain place makes, and both live well. */
  customer: ({ friend = '' }) => [helpFriend(0.4, friend), 'gift', 'more'],
  /** Goods from far away keep all shops busy. */
  caravan: () => [helpType(0.015, BUSINESS), 'gift', 'more', lessUse(-0.5, own), laterUse(1800, own), 'gift'],
  /** Complete as it is: rich from the first day, and no star can add to it. */
  treasure: () => [],

  // Public
  /** Everybody comes, and goes home happy. */
  feast: () => [helpNeighbours(0.07), 'gift', 'more', 'gift', 'more'],
  /** Clean water: life thrives around it. */
  spring: () => [morePeople(0.25, beside(HOME)), 'gift', helpNeighbours(0.15, HOME), 'more'],
  /** Nobody is ill for long. */
  care: () => [helpNeighbours(0.07), lessWork(-0.4, own), 'gift', 'gift'],
  /** Teaches one trade of its age. */
  school: ({ age }) => [
    helpAge(0.03, age, BUSINESS),
    'more',
    'gift',
    moreMaterial(0.03, ofAge(age, PRODUCTION)),
    'more',
  ],
  /** Fair rules are good for trade. */
  law: () => [helpType(0.015, BUSINESS), lessWork(-0.4, own), 'gift', 'more', 'more'],
  /** An age looks up to it. */
  shrine: ({ age }) => [helpAge(0.02, age), 'gift', 'more', 'gift', 'more', 'gift'],
  /** A full store lets others gather without haste. */
  store: () => [moreMaterial(0.02, types(GATHERING)), 'gift', 'more'],
} satisfies Record<string, (setting: Setting) => readonly Step[]>;
export type Character = keyof typeof CHARACTERS;

/** By the number of effects. The last star of a short list lifts the highest level alone. */
const STARS = [3, 1, 2, 3, 4, 5, 5];

export function getSteps(character: Character, setting: Setting) {
  const steps: readonly Step[] = CHARACTERS[character](setting);
  return { steps, stars: STARS[steps.length] ?? 5 };
}
