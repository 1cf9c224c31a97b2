/**
 * All buildings by age and type: base id, English name (for people who read this table; players read the text tables),
 * one digit for each card's quality (1 white to 5 gold), its character with the base id of a friend, if it needs one,
 * and what it yields.
 *
 * Gathering and production are told apart by their material. Of the others some lean to what their type is for
 * (`gift`: homes house more, shops need fewer people, public places please more) and some to development (`yield`).
 */
import type { Character } from './characters';

/**
 * `building` recognises a lean by comparing the fifth element of an entry with these two words, so
 * a third word added here also needs its own test there; until then it would be read as a
 * material.
 */
export type Lean = 'gift' | 'yield';
/**
 * Excluding `customer` from the bare strings makes the compiler reject a customer without a
 * friend. The friend itself is typed as a plain string, so nothing checks that a building with
 * that id exists.
 */
type Bearing = Exclude<Character, 'customer'> | readonly ['customer', friend: string];
/**
 * The last element does two jobs: a lean for homes, businesses and public places, a material id
 * for gathering and production. It may be left out. As it is a plain string, a misspelt lean still
 * compiles and turns into a material in `building`.
 */
type Entry = readonly [base: string, name: string, qualities: string, bearing: Bearing, trait?: string];

/**
 * The order here is the order of ages in `BUILDINGS`. `as const` keeps the words as literal types,
 * from which `AgeName` is made.
 */
export const AGES = ['stone', 'bronze', 'iron'] as const;
/**
 * Within each age, `BUILDINGS` lists the types in this order, whatever the order of the blocks in
 * `entries`.
 */
export const TYPES = ['home', 'gathering', 'production', 'business', 'public'] as const;
/**
 * Derived from the array, so that a new age in `AGES` stops `entries` from compiling until it has
 * a block of its own.
 */
export type AgeName = (typeof AGES)[number];
/**
 * Works in the same way for types: a new one must be given a list in every age, even if it is an
 * empty one.
 */
export type TypeName = (typeof TYPES)[number];

/**
 * The first digit of a base id follows the age (1 stone, 2 bronze, 3 iron), but the others do not
 * tell the type: 31001 is a home and 31003 gathers. Age and type therefore come from an entry's
 * place in this table. Each friend named here is of the same age as its customer, though it may
 * stand further down, as 23014 does for the River House; ids are plain strings, so the order does
 * not matter. Gathering shares the five materials 1001 to 1005 across the ages, and two foundries
 * both make 2012.
 */
const entries: Record<AgeName, Record<TypeName, readonly Entry[]>> = {
  stone: {
    home: [
      ['10001', 'Leather Tent', '13', 'tent'],
      ['10004', 'Round Hut', '13', 'family', 'gift'],
      ['10005', 'Cave Dwelling', '13', 'heirloom', 'yield'],
      ['10006', 'Bone Hut', '14', 'hearth', 'yield'],
      ['10007', 'Pit House', '24', 'nursery', 'gift'],
      ['10008', 'Reed Hut', '24', 'tent'],
      ['10009', 'Log Cabin', '24', 'hearth', 'yield'],
      ['10010', 'Longhouse', '24', 'family', 'gift'],
      ['10011', 'Clay House', '25', 'nursery'],
      ['10012', 'Stilt House', '35', ['customer', '10019'], 'yield'],
      ['10013', 'Hearth House', '3', 'hearth', 'gift'],
      ['10014', 'Elder’s House', '35', 'heirloom', 'yield'],
    ],
    gathering: [
      ['10002', 'Woodcutter’s Hut', '135', 'quarry', '1002'],
      ['10015', 'Hunting Camp', '13', 'season', '1001'],
      ['10016', 'Stone Pit', '14', 'lode', '1003'],
      ['10017', 'Flax Field', '14', 'field', '1004'],
      ['10018', 'Ochre Pit', '24', 'quarry', '1005'],
      ['10019', 'Fishing Spot', '24', 'season', '1001'],
      ['10020', 'Birch Grove', '24', 'grove', '1002'],
      ['10021', 'Flint Quarry', '25', 'quarry', '1003'],
      ['10022', 'Nettle Patch', '35', 'season', '1004'],
      ['10023', 'Copper Outcrop', '35', 'lode', '1005'],
    ],
    production: [
      ['10003', 'Plank Yard', '13', 'builder', '2001'],
      ['11001', 'Flint Knapper', '14', 'workshop', '2002'],
      ['11002', 'Tannery', '24', ['customer', '10015'], '2003'],
      ['11003', 'Rope Walk', '24', 'loom', '2004'],
      ['11004', 'Axe Maker', '24', 'workshop', '2005'],
      ['11005', 'Basket Weaver', '35', 'loom', '2006'],
      ['11006', 'Smokehouse', '3', 'kitchen', '2007'],
      ['11007', 'Ochre Mill', '3', ['customer', '10018'], '2008'],
    ],
    business: [
      ['12001', 'Barter Post', '14', 'market', 'gift'],
      ['12002', 'Shell Trader', '14', 'caravan'],
      ['12003', 'Fur Stall', '24', 'stall', 'yield'],
      ['12004', 'Fish Stall', '25', ['customer', '10019'], 'gift'],
      ['12005', 'Salt Trader', '25', 'caravan'],
      ['12006', 'Amber Trader', '35', 'treasure', 'yield'],
      ['12007', 'Berry Stall', '35', 'stall', 'gift'],
      ['12008', 'Bead Maker', '3', 'market'],
      ['12009', 'Obsidian Trader', '3', 'treasure', 'yield'],
      ['12010', 'Herb Stall', '4', 'care', 'gift'],
    ],
    public: [
      ['13001', 'Fire Circle', '14', 'feast', 'gift'],
      ['13002', 'Stone Circle', '14', 'shrine'],
      ['13003', 'Healer’s Hut', '24', 'care', 'gift'],
      ['13004', 'Story Tree', '25', 'school', 'gift'],
      ['13005', 'Painted Cave', '25', 'shrine', 'yield'],
      ['13006', 'Totem Ground', '35', 'shrine'],
      ['13007', 'Ancestors’ Mound', '35', 'heirloom', 'yield'],
      ['13008', 'Dance Ground', '3', 'feast', 'gift'],
      ['13009', 'Granary', '4', 'store', 'yield'],
    ],
  },
  bronze: {
    home: [
      ['20001', 'Mud Brick House', '14', 'heirloom'],
      ['20002', 'Courtyard House', '15', 'hearth', 'gift'],
      ['20003', 'Terrace House', '25', 'family', 'gift'],
      ['20004', 'Tower House', '25', 'wealth', 'yield'],
      ['20005', 'Scribe’s House', '25', ['customer', '25002'], 'yield'],
      ['20006', 'Merchant’s House', '25', 'wealth', 'yield'],
      ['20007', 'Farmhouse', '3', 'nursery', 'gift'],
      ['20008', 'Palm House', '3', 'hearth'],
      ['20009', 'River House', '3', ['customer', '23014']],
      ['20010', 'Walled House', '3', 'nursery', 'gift'],
      ['20011', 'Garden House', '3', 'nursery'],
      ['20012', 'Noble House', '4', 'wealth', 'yield'],
      ['20013', 'Guest House', '4', 'hearth', 'gift'],
      ['20014', 'Village Row', '4', 'family', 'gift'],
      ['20015', 'Small Palace', '4', 'heirloom', 'yield'],
    ],
    gathering: [
      ['20016', 'Sheep Pasture', '15', 'field', '1001'],
      ['20017', 'Cedar Grove', '15', 'grove', '1002'],
      ['20018', 'Limestone Quarry', '25', 'quarry', '1003'],
      ['20019', 'Cotton Field', '25', 'field', '1004'],
      ['20020', 'Copper Mine', '2', 'lode', '1005'],
      ['20021', 'Cattle Pen', '2', 'season', '1001'],
      ['20022', 'Lumber Camp', '3', 'quarry', '1002'],
      ['20023', 'Clay Pit', '3', 'quarry', '1003'],
      ['20024', 'Papyrus Marsh', '3', 'season', '1004'],
      ['20025', 'Tin Mine', '3', 'lode', '1005'],
      ['20026', 'Duck Pond', '4', 'grove', '1001'],
      ['20027', 'Olive Grove', '4', 'grove', '1002'],
      ['20028', 'Sandstone Quarry', '4', 'quarry', '1003'],
      ['20029', 'Flax Farm', '4', 'field', '1004'],
      ['20030', 'Silver Mine', '4', 'lode', '1005'],
    ],
    production: [
      ['21001', 'Charcoal Kiln', '13', 'forge', '2009'],
      ['21002', 'Copper Smelter', '14', 'forge', '2010'],
      ['21003', 'Brickworks', '24', 'builder', '2011'],
      ['21004', 'Bronze Foundry', '24', ['customer', '20025'], '2012'],
      ['22001', 'Shield Maker', '24', 'workshop', '2013'],
      ['22002', 'Dye House', '25', 'loom', '2014'],
      ['22003', 'Candle Maker', '35', 'hearth', '2015'],
      ['22004', 'Stonecutter', '35', 'builder', '2016'],
      ['22005', 'Linen Weaver', '35', ['customer', '20029'], '2017'],
      ['22006', 'Bell Foundry', '3', 'forge', '2012'],
    ],
    business: [
      ['23001', 'Market Stall', '15', 'stall', 'gift'],
      ['23002', 'Grain Market', '15', 'market'],
      ['23003', 'Olive Press', '25', ['customer', '20027'], 'gift'],
      ['23004', 'Wine Cellar', '25', 'kitchen', 'yield'],
      ['23005', 'Spice Stall', '25', 'stall'],
      ['23006', 'Jeweller', '3', 'treasure', 'yield'],
      ['23007', 'Cloth Market', '3', 'market', 'gift'],
      ['23008', 'Perfumer', '3', ['customer', '25003'], 'yield'],
      ['23009', 'Pottery Shop', '3', 'stall'],
      ['23010', 'Bakery', '4', 'kitchen', 'gift'],
      ['23011', 'Brewery', '4', 'kitchen'],
      ['23012', 'Fish Market', '4', 'market', 'gift'],
      ['23013', 'Caravan Inn', '4', 'caravan'],
      ['23014', 'River Harbour', '4', 'caravan', 'yield'],
    ],
    public: [
      ['24001', 'Ziggurat', '14', 'shrine', 'yield'],
      ['25001', 'Public Well', '14', 'spring', 'gift'],
      ['25002', 'Scribe School', '24', 'school', 'yield'],
      ['25003', 'Temple Garden', '24', 'grove', 'gift'],
      ['25004', 'Bath House', '25', 'spring', 'gift'],
      ['25005', 'Law Court', '35', 'law', 'yield'],
      ['25006', 'Star Tower', '35', 'school'],
      ['25007', 'Music Hall', '35', 'feast', 'gift'],
      ['25008', 'Library', '3', 'school', 'yield'],
      ['25009', 'Great Granary', '4', 'store', 'yield'],
    ],
  },
  iron: {
    home: [
      ['30001', 'Timber House', '1345', 'hearth'],
      ['30002', 'Stone House', '1345', 'heirloom'],
      ['30003', 'Row House', '1345', 'family', 'gift'],
      ['30004', 'Villa', '1345', 'wealth', 'yield'],
      ['30005', 'Tenement', '235', 'family', 'gift'],
      ['30006', 'Country House', '245', 'nursery', 'gift'],
      ['31001', 'Manor', '245', 'wealth', 'yield'],
      ['31002', 'Roof Garden House', '245', 'nursery', 'yield'],
    ],
    gathering: [
      ['31003', 'Cattle Ranch', '1345', 'field', '1001'],
      ['31004', 'Forester’s Lodge', '1345', 'grove', '1002'],
      ['32001', 'Marble Quarry', '134', 'quarry', '1003'],
      ['32002', 'Hemp Field', '235', 'field', '1004'],
      ['32003', 'Iron Mine', '245', 'lode', '1005'],
      ['32004', 'Deer Park', '245', 'grove', '1001'],
      ['33001', 'Timber Yard', '245', 'quarry', '1002'],
      ['33002', 'Deep Mine', '345', 'lode', '1005'],
    ],
    production: [
      ['33003', 'Iron Works', '134', 'forge', '2018'],
      ['33004', 'Wheelwright', '135', 'workshop', '2019'],
      ['33005', 'Armourer', '135', ['customer', '33003'], '2020'],
      ['33006', 'Lime Kiln', '245', 'builder', '2021'],
      ['34001', 'Glassworks', '245', 'forge', '2022'],
      ['34002', 'Saddler', '245', ['customer', '31003'], '2023'],
      ['34003', 'Tapestry Weaver', '245', 'loom', '2024'],
      ['34004', 'Sculptor', '345', ['customer', '32001'], '2025'],
      ['34005', 'Boatyard', '34', 'workshop', '2026'],
    ],
    business: [
      ['34006', 'Forum Market', '1345', 'market', 'gift'],
      ['34007', 'Money Changer', '1345', 'caravan', 'yield'],
      ['34008', 'Tavern', '1345', 'kitchen', 'gift'],
      ['35001', 'Bookseller', '2345', ['customer', '35007']],
      ['35002', 'Auction Hall', '2345', 'market'],
      ['35003', 'Post Inn', '245', 'kitchen', 'gift'],
      ['35004', 'Trade Harbour', '245', 'caravan', 'yield'],
    ],
    public: [
      ['35005', 'Aqueduct', '1345', 'spring', 'yield'],
      ['35006', 'Amphitheatre', '1345', 'feast', 'gift'],
      ['35007', 'Academy', '134', 'school', 'yield'],
      ['35008', 'Great Bath', '235', 'spring', 'gift'],
      ['35009', 'Council Hall', '245', 'law', 'yield'],
      ['35010', 'Hospital', '245', 'care', 'gift'],
      ['35011', 'Racecourse', '245', 'feast', 'gift'],
      ['35012', 'Lighthouse', '345', 'hearth'],
    ],
  },
};

/**
 * One entry with its place in the table written out. `lean` and `material` are not both set, and
 * the optional fields are present with the value undefined when they do not apply.
 */
export interface Building {
  /**
   * Kept as text, the same form in which another building's `friend` refers to it.
   */
  base: string;
  name: string;
  age: AgeName;
  type: TypeName;
  /**
   * In the order of the digits in the entry, which is ascending throughout the table. A building
   * with a single quality still has a list: '4' becomes [4].
   */
  qualities: readonly number[];
  /**
   * For an entry with a friend this is `customer`, the first half of the pair; otherwise it is the
   * bare word from the entry.
   */
  character: Character;
  /** Base id of the building that it does well. */
  friend?: string;
  /**
   * Undefined for gathering and production, and also for plain buildings such as the Leather Tent,
   * which have no fifth element.
   */
  lean?: Lean;
  /** What it gathers or makes. */
  material?: string;
}

/**
 * Walks the two constant arrays instead of the keys of `entries`, so the order is set in one
 * place: it starts with 10001 and ends with 35012. The list is built while the module loads,
 * before the lines below have run. That works because `building` is a function declaration and so
 * is hoisted; as a `const` arrow function it would throw here.
 */
export const BUILDINGS: readonly Building[] = AGES.flatMap((age) =>
  TYPES.flatMap((type) => entries[age][type].map((entry) => building(age, type, entry))),
);

/**
 * Turns the short tuple into named fields. The Tannery, ['11002', 'Tannery', '24', ['customer',
 * '10015'], '2003'], becomes qualities [2, 4], character `customer`, friend '10015', no lean and
 * material '2003'.
 */
function building(age: AgeName, type: TypeName, [base, name, qualities, bearing, trait]: Entry): Building {
  // Comparing with both words narrows the string to `Lean` without a cast.
  const lean = trait === 'gift' || trait === 'yield' ? trait : undefined;
  // A bare character is wrapped in an array so that both forms unpack alike, leaving `friend`
  // undefined. Without the wrapping the string itself would be unpacked letter by letter, and
  // 'tent' would give 't' and 'e'.
  const [character, friend] = typeof bearing === 'string' ? [bearing] : bearing;
  // Relies on `lean` from above: 'gift' leaves no material, '1002' is passed on as the material,
  // and a missing trait leaves both undefined.
  const material = lean ? undefined : trait;
  // Spreading the string gives single characters, so '135' becomes [1, 3, 5] and not 135. This
  // holds only while a quality is a single digit.
  return { base, name, age, type, qualities: [...qualities].map(Number), character, friend, lean, material };
}
