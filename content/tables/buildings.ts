/**
 * All buildings by age and type: base id, English name (for people who read this table; players read the text tables),
 * one digit for each card's quality (1 white to 5 gold), and what sets it apart from others of its type.
 *
 * Gathering and production are told apart by their material. Of the others some lean to what their type is for
 * (`gift`: homes house more, shops need fewer people, public places please more) and some to development (`yield`).
 */
export type Lean = 'gift' | 'yield';
type Entry = readonly [base: string, name: string, qualities: string, trait?: string];

export const AGES = ['stone', 'bronze', 'iron'] as const;
export const TYPES = ['home', 'gathering', 'production', 'business', 'public'] as const;
export type AgeName = (typeof AGES)[number];
export type TypeName = (typeof TYPES)[number];

const entries: Record<AgeName, Record<TypeName, readonly Entry[]>> = {
  stone: {
    home: [
      ['10001', 'Leather Tent', '13'],
      ['10004', 'Round Hut', '13', 'gift'],
      ['10005', 'Cave Dwelling', '13', 'yield'],
      ['10006', 'Bone Hut', '14', 'yield'],
      ['10007', 'Pit House', '24', 'gift'],
      ['10008', 'Reed Hut', '24'],
      ['10009', 'Log Cabin', '24', 'yield'],
      ['10010', 'Longhouse', '24', 'gift'],
      ['10011', 'Clay House', '25'],
      ['10012', 'Stilt House', '35', 'yield'],
      ['10013', 'Hearth House', '3', 'gift'],
      ['10014', 'Elder’s House', '35', 'yield'],
    ],
    gathering: [
      ['10002', 'Woodcutter’s Hut', '135', '1002'],
      ['10015', 'Hunting Camp', '13', '1001'],
      ['10016', 'Stone Pit', '14', '1003'],
      ['10017', 'Flax Field', '14', '1004'],
      ['10018', 'Ochre Pit', '24', '1005'],
      ['10019', 'Fishing Spot', '24', '1001'],
      ['10020', 'Birch Grove', '24', '1002'],
      ['10021', 'Flint Quarry', '25', '1003'],
      ['10022', 'Nettle Patch', '35', '1004'],
      ['10023', 'Copper Outcrop', '35', '1005'],
    ],
    production: [
      ['10003', 'Plank Yard', '13', '2001'],
      ['11001', 'Flint Knapper', '14', '2002'],
      ['11002', 'Tannery', '24', '2003'],
      ['11003', 'Rope Walk', '24', '2004'],
      ['11004', 'Axe Maker', '24', '2005'],
      ['11005', 'Basket Weaver', '35', '2006'],
      ['11006', 'Smokehouse', '3', '2007'],
      ['11007', 'Ochre Mill', '3', '2008'],
    ],
    business: [
      ['12001', 'Barter Post', '14', 'gift'],
      ['12002', 'Shell Trader', '14'],
      ['12003', 'Fur Stall', '24', 'yield'],
      ['12004', 'Fish Stall', '25', 'gift'],
      ['12005', 'Salt Trader', '25'],
      ['12006', 'Amber Trader', '35', 'yield'],
      ['12007', 'Berry Stall', '35', 'gift'],
      ['12008', 'Bead Maker', '3'],
      ['12009', 'Obsidian Trader', '3', 'yield'],
      ['12010', 'Herb Stall', '4', 'gift'],
    ],
    public: [
      ['13001', 'Fire Circle', '14', 'gift'],
      ['13002', 'Stone Circle', '14'],
      ['13003', 'Healer’s Hut', '24', 'gift'],
      ['13004', 'Story Tree', '25', 'gift'],
      ['13005', 'Painted Cave', '25', 'yield'],
      ['13006', 'Totem Ground', '35'],
      ['13007', 'Ancestors’ Mound', '35', 'yield'],
      ['13008', 'Dance Ground', '3', 'gift'],
      ['13009', 'Granary', '4', 'yield'],
    ],
  },
  bronze: {
    home: [
      ['20001', 'Mud Brick House', '14'],
      ['20002', 'Courtyard House', '15', 'gift'],
      ['20003', 'Terrace House', '25', 'gift'],
      ['20004', 'Tower House', '25', 'yield'],
      ['20005', 'Scribe’s House', '25', 'yield'],
      ['20006', 'Merchant’s House', '25', 'yield'],
      ['20007', 'Farmhouse', '3', 'gift'],
      ['20008', 'Palm House', '3'],
      ['20009', 'River House', '3'],
      ['20010', 'Walled House', '3', 'gift'],
      ['20011', 'Garden House', '3'],
      ['20012', 'Noble House', '4', 'yield'],
      ['20013', 'Guest House', '4', 'gift'],
      ['20014', 'Village Row', '4', 'gift'],
      ['20015', 'Small Palace', '4', 'yield'],
    ],
    gathering: [
      ['20016', 'Sheep Pasture', '15', '1001'],
      ['20017', 'Cedar Grove', '15', '1002'],
      ['20018', 'Limestone Quarry', '25', '1003'],
      ['20019', 'Cotton Field', '25', '1004'],
      ['20020', 'Copper Mine', '2', '1005'],
      ['20021', 'Cattle Pen', '2', '1001'],
      ['20022', 'Lumber Camp', '3', '1002'],
      ['20023', 'Clay Pit', '3', '1003'],
      ['20024', 'Papyrus Marsh', '3', '1004'],
      ['20025', 'Tin Mine', '3', '1005'],
      ['20026', 'Duck Pond', '4', '1001'],
      ['20027', 'Olive Grove', '4', '1002'],
      ['20028', 'Sandstone Quarry', '4', '1003'],
      ['20029', 'Flax Farm', '4', '1004'],
      ['20030', 'Silver Mine', '4', '1005'],
    ],
    production: [
      ['21001', 'Charcoal Kiln', '13', '2009'],
      ['21002', 'Copper Smelter', '14', '2010'],
      ['21003', 'Brickworks', '24', '2011'],
      ['21004', 'Bronze Foundry', '24', '2012'],
      ['22001', 'Shield Maker', '24', '2013'],
      ['22002', 'Dye House', '25', '2014'],
      ['22003', 'Candle Maker', '35', '2015'],
      ['22004', 'Stonecutter', '35', '2016'],
      ['22005', 'Linen Weaver', '35', '2017'],
      ['22006', 'Bell Foundry', '3', '2012'],
    ],
    business: [
      ['23001', 'Market Stall', '15', 'gift'],
      ['23002', 'Grain Market', '15'],
      ['23003', 'Olive Press', '25', 'gift'],
      ['23004', 'Wine Cellar', '25', 'yield'],
      ['23005', 'Spice Stall', '25'],
      ['23006', 'Jeweller', '3', 'yield'],
      ['23007', 'Cloth Market', '3', 'gift'],
      ['23008', 'Perfumer', '3', 'yield'],
      ['23009', 'Pottery Shop', '3'],
      ['23010', 'Bakery', '4', 'gift'],
      ['23011', 'Brewery', '4'],
      ['23012', 'Fish Market', '4', 'gift'],
      ['23013', 'Caravan Inn', '4'],
      ['23014', 'River Harbour', '4', 'yield'],
    ],
    public: [
      ['24001', 'Ziggurat', '14', 'yield'],
      ['25001', 'Public Well', '14', 'gift'],
      ['25002', 'Scribe School', '24', 'yield'],
      ['25003', 'Temple Garden', '24', 'gift'],
      ['25004', 'Bath House', '25', 'gift'],
      ['25005', 'Law Court', '35', 'yield'],
      ['25006', 'Star Tower', '35'],
      ['25007', 'Music Hall', '35', 'gift'],
      ['25008', 'Library', '3', 'yield'],
      ['25009', 'Great Granary', '4', 'yield'],
    ],
  },
  iron: {
    home: [
      ['30001', 'Timber House', '1345'],
      ['30002', 'Stone House', '1345'],
      ['30003', 'Row House', '1345', 'gift'],
      ['30004', 'Villa', '1345', 'yield'],
      ['30005', 'Tenement', '235', 'gift'],
      ['30006', 'Country House', '245', 'gift'],
      ['31001', 'Manor', '245', 'yield'],
      ['31002', 'Roof Garden House', '245', 'yield'],
    ],
    gathering: [
      ['31003', 'Cattle Ranch', '1345', '1001'],
      ['31004', 'Forester’s Lodge', '1345', '1002'],
      ['32001', 'Marble Quarry', '134', '1003'],
      ['32002', 'Hemp Field', '235', '1004'],
      ['32003', 'Iron Mine', '245', '1005'],
      ['32004', 'Deer Park', '245', '1001'],
      ['33001', 'Timber Yard', '245', '1002'],
      ['33002', 'Deep Mine', '345', '1005'],
    ],
    production: [
      ['33003', 'Iron Works', '134', '2018'],
      ['33004', 'Wheelwright', '135', '2019'],
      ['33005', 'Armourer', '135', '2020'],
      ['33006', 'Lime Kiln', '245', '2021'],
      ['34001', 'Glassworks', '245', '2022'],
      ['34002', 'Saddler', '245', '2023'],
      ['34003', 'Tapestry Weaver', '245', '2024'],
      ['34004', 'Sculptor', '345', '2025'],
      ['34005', 'Boatyard', '34', '2026'],
    ],
    business: [
      ['34006', 'Forum Market', '1345', 'gift'],
      ['34007', 'Money Changer', '1345', 'yield'],
      ['34008', 'Tavern', '1345', 'gift'],
      ['35001', 'Bookseller', '2345'],
      ['35002', 'Auction Hall', '2345'],
      ['35003', 'Post Inn', '245', 'gift'],
      ['35004', 'Trade Harbour', '245', 'yield'],
    ],
    public: [
      ['35005', 'Aqueduct', '1345', 'yield'],
      ['35006', 'Amphitheatre', '1345', 'gift'],
      ['35007', 'Academy', '134', 'yield'],
      ['35008', 'Great Bath', '235', 'gift'],
      ['35009', 'Council Hall', '245', 'yield'],
      ['35010', 'Hospital', '245', 'gift'],
      ['35011', 'Racecourse', '245', 'gift'],
      ['35012', 'Lighthouse', '345'],
    ],
  },
};

export interface Building {
  base: string;
  name: string;
  age: AgeName;
  type: TypeName;
  qualities: readonly number[];
  lean?: Lean;
  /** What it gathers or makes. */
  material?: string;
}

export const BUILDINGS: readonly Building[] = AGES.flatMap((age) =>
  TYPES.flatMap((type) => entries[age][type].map((entry) => building(age, type, entry))),
);

function building(age: AgeName, type: TypeName, [base, name, qualities, trait]: Entry): Building {
  const lean = trait === 'gift' || trait === 'yield' ? trait : undefined;
  return { base, name, age, type, qualities: [...qualities].map(Number), lean, material: lean ? undefined : trait };
}
