// What lies on a cell is made of things that stand side by side; clearing takes one after the other.
import { paint } from './colour';
import { grass, grounded } from './plants';
import { rock } from './rocks';
import { type Chance, oval, type Point, points } from './svg';

export type Growth = (x: number, y: number, r: Chance) => string;
/** One thing on the land, and what stays when it is cleared away. */
export interface Thing {
  at: Point;
  draw: Growth;
  rest?: Growth;
}
export interface Cover {
  things: Thing[];
  /** Lies under everything and stays until the end. */
  floor?: (r: Chance) => string;
}

export const stump: Growth = (x, y) =>
  grounded(x, y, 14) +
  oval(x, y - 5, 11, 9, paint.darkwood) +
  oval(x, y - 10, 10.5, 6.5, '#F0C690') +
  oval(x, y - 10, 5.5, 3.2, paint.wood);
export const rubble: Growth = (x, y, r) => rock(x, y, r, 0.4, '#BDB2AC');
export const tuft: Growth = (x, y) => grass(x, y, '#B9A873', 1.2) + grass(x + 12, y + 4, '#A8986A', 1);

/** Scattered over the cell without two in one place. */
export const WIDE = points(
  ...[-120, -60, -46, -84, 40, -80, 118, -52, -156, -4, -76, -20, 4, -30, 82, -10],
  ...[150, 4, -118, 46, -36, 36, 44, 40, 118, 54, -56, 92, 28, 98],
);
export const FEW = points(-110, -50, 0, -76, 104, -44, -52, 0, 60, 8, -112, 52, 6, 62, 116, 58);
/** Round a clearing that opens towards us. */
export const RING = points(
  ...[-58, -88, 22, -96, 98, -74, -128, -52, -22, -54, 58, -48, 150, -24, -166, 2, -96, -8, 122, 26, -134, 50],
);

/** Far things are drawn first. */
export const spread = (spots: readonly Point[], draw: Growth, rest?: Growth): Thing[] =>
  spots.map((at) => ({ at, draw, rest }));
export const sorted = (...things: readonly (readonly Thing[])[]) => things.flat().sort((a, b) => a.at[1] - b.at[1]);
/** Every third one is of the second kind. */
export const mixed = (spots: readonly Point[], first: Growth, second: Growth, rest?: Growth): Thing[] =>
  spots.map((at, i) => ({ at, draw: i % 3 === 1 ? second : first, rest }));
