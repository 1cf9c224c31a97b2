// Measures and lines of the landscape seen from the side. Page units: x to the right, y down from the top of the page.
import { type Chance, chance, line, type Point } from './svg';

export const PAGE = { w: 750, h: 1624 };
export const LOOP = 1500; // every layer repeats after so many units
export const SHORE = 890; // where the far land meets the lake
export const SUN = 742; // the low sun of dusk and morning
export const ROAD = 1236; // the middle of the road, where travellers set their feet

/** Gives a height for every x. */
export type Ridge = (x: number) => number;

/** A rolling line. Each wave is [how often in a loop, how high, shift]. */
export const roll =
  (base: number, ...waves: [often: number, height: number, shift: number][]): Ridge =>
  (x) =>
    waves.reduce((y, [often, height, shift]) => y + height * Math.cos((often * x * Math.PI * 2) / LOOP + shift), base);

/** Points on a rolling line. */
export const along = (ridge: Ridge) => Array.from({ length: LOOP / 30 + 1 }, (_, i): Point => [i * 30, ridge(i * 30)]);
export const trace = (ridge: Ridge) => line(along(ridge));
export const between = (upper: Ridge, lower: Ridge) => `${line([...along(upper), ...along(lower).reverse()])}Z`;
export const lowered =
  (ridge: Ridge, by: number): Ridge =>
  (x) =>
    ridge(x) + by;

/** Draws things by their x; those near one edge also at the other, so that a layer repeats without a seam. */
export function repeated<T extends readonly [x: number, ...more: unknown[]]>(
  things: readonly T[],
  reach: number,
  draw: (x: number, r: Chance, thing: T) => string,
): string {
  const places = (x: number) => [x, ...(x < reach ? [x + LOOP] : []), ...(x > LOOP - reach ? [x - LOOP] : [])];
  return things
    .flatMap((thing) => places(thing[0]).map((place) => draw(place, chance(`at ${thing[0]}`), thing)))
    .join('');
}
