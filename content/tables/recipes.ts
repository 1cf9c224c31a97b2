/** Raw materials and what workshops make of them. */

/** Names are for people who read this table; the player reads the text tables. */
export const RAW_MATERIALS = {
  '1001': 'Prey',
  '1002': 'Wood',
  '1003': 'Stone',
  '1004': 'Fibre',
  '1005': 'Ore',
} as const;

/** What one piece of each product takes. At most one input is a product itself. */
export const RECIPES: Readonly<Record<string, { name: string; takes: readonly (readonly [string, number])[] }>> = {
  '2001': { name: 'Plank', takes: [['1002', 2]] },
  '2002': { name: 'Stone Blade', takes: [['1003', 2]] },
  '2003': { name: 'Leather', takes: [['1001', 2]] },
  '2004': { name: 'Rope', takes: [['1004', 2]] },
  '2005': {
    name: 'Stone Axe',
    takes: [
      ['1002', 1],
      ['1003', 1],
    ],
  },
  '2006': {
    name: 'Basket',
    takes: [
      ['1004', 1],
      ['1002', 1],
    ],
  },
  '2007': {
    name: 'Smoked Meat',
    takes: [
      ['1001', 1],
      ['1002', 1],
    ],
  },
  '2008': {
    name: 'Pigment',
    takes: [
      ['1005', 1],
      ['1003', 1],
    ],
  },
  '2009': { name: 'Charcoal', takes: [['1002', 3]] },
  '2010': { name: 'Copper', takes: [['1005', 3]] },
  '2011': {
    name: 'Brick',
    takes: [
      ['1003', 1],
      ['1002', 2],
    ],
  },
  '2012': {
    name: 'Bronze',
    takes: [
      ['1005', 2],
      ['2009', 1],
    ],
  },
  '2013': {
    name: 'Shield',
    takes: [
      ['1002', 2],
      ['2003', 1],
    ],
  },
  '2014': {
    name: 'Dyed Cloth',
    takes: [
      ['1004', 2],
      ['2008', 1],
    ],
  },
  '2015': { name: 'Candle', takes: [['1001', 3]] },
  '2016': { name: 'Cut Stone', takes: [['1003', 3]] },
  '2017': { name: 'Linen', takes: [['1004', 3]] },
  '2018': {
    name: 'Iron',
    takes: [
      ['1005', 3],
      ['1002', 1],
    ],
  },
  '2019': {
    name: 'Wheel',
    takes: [
      ['1002', 2],
      ['1005', 2],
    ],
  },
  '2020': {
    name: 'Armour',
    takes: [
      ['1005', 2],
      ['2003', 1],
    ],
  },
  '2021': {
    name: 'Mortar',
    takes: [
      ['1003', 3],
      ['1002', 1],
    ],
  },
  '2022': {
    name: 'Glass',
    takes: [
      ['1005', 2],
      ['2008', 1],
    ],
  },
  '2023': {
    name: 'Saddle',
    takes: [
      ['1004', 2],
      ['2003', 1],
    ],
  },
  '2024': {
    name: 'Tapestry',
    takes: [
      ['1004', 3],
      ['1001', 1],
    ],
  },
  '2025': {
    name: 'Statue',
    takes: [
      ['1003', 3],
      ['1005', 1],
    ],
  },
  '2026': {
    name: 'Boat',
    takes: [
      ['1002', 3],
      ['2004', 1],
    ],
  },
};

const ICONS = ['1001', '1002', '1003', '1004', '1005', ...Object.keys(RECIPES)];
const FIRST_ICONS = ['03', '01', '02']; // game, wood and stone were drawn in another order

/** Number of a material's picture, in two digits. */
export function materialPicture(id: string): string {
  const place = ICONS.indexOf(id);
  return FIRST_ICONS[place] ?? String(place + 1).padStart(2, '0');
}
