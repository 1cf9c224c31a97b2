// Materials on walls and roofs: a few hints, never a full pattern. Walls have their floor line at y = 0, roofs their ridge.
import { paint, tone } from './colour';
import { type Chance, slab, times } from './svg';

type Texture = (w: number, h: number, shade: string, r: Chance) => string;
/**
 * Steps start at 0 and stay below `length`, but the last may end past it: 40 in steps of 15 gives
 * 0, 15 and 30. A negative length gives none.
 */
const rows = (length: number, every: number, draw: (at: number, i: number) => string) =>
  times(Math.max(0, Math.ceil(length / every)), (i) => draw(i * every, i));

/**
 * The extra 12 of width makes up for the shift of odd rows. At w = 50 their stones start at -12,
 * 13 and 38; without it the last would be missing and the right end bare.
 */
const stones: Texture = (w, h, c, r) =>
  rows(h, 15, (y, k) =>
    rows(w + 12, 25, (at) => {
      const x = k % 2 ? at - 12 : at;
      return r.chance(0.55) ? slab(x + 2, -y - 14, 22, 12, 4, tone(c, r.pick([0.25, 0.14, -0.12]))) : '';
    }),
  );
const plaster: Texture = (w, h, c, r) => times(2, () => slab(r(0, w - 20), -r(10, h), r(16, 30), 5, 2.5, tone(c, 0.3)));

export const wallArt = {
  plaster,
  marble: plaster,
  mud: (w, h, c, r) => times(4, () => slab(r(0, w - 20), -r(10, h), r(14, 26), 8, 3, tone(c, r.pick([0.22, -0.1])))),
  stone: stones,
  brick: stones,
  // Seams are centred on 15, 30 and so on. Taking 15 off the width keeps one from landing on the
  // far edge: a wall of 60 gets three.
  planks: (w, h, c) => rows(w - 15, 15, (x) => slab(x + 13.5, -h, 3, h, 0, tone(c, -0.2))),
  logs: (w, h, c) =>
    rows(h, 15, (y) => slab(-5, -y - 15, w + 10, 5, 2, tone(c, 0.28)) + slab(-5, -y - 3, w + 10, 4, 2, tone(c, -0.22))),
  timber: (w, h) => {
    const beam = paint.darkwood;
    // At least one bay, which also keeps the division below from being by zero. A wall of 100 gets
    // two bays and posts at 0, 46.5 and 93, the last ending flush at 100.
    const count = Math.max(1, Math.round(w / 48));
    const posts = times(count + 1, (i) => slab((i * (w - 7)) / count, -h, 7, h, 0, beam));
    return slab(0, -h, w, 7, 0, beam) + slab(0, -8, w, 8, 0, beam) + posts;
  },
} satisfies Record<string, Texture>;
export type WallArt = keyof typeof wallArt;

/**
 * Rows run down from the ridge and 10 past the height. Odd rows shift by 9, half a tile, and are
 * widened by as much.
 */
const tiles: Texture = (w, h, c, r) =>
  rows(h + 10, 16, (y, k) => {
    const seam = slab(-9, y + 6, w + 18, 2.5, 0, tone(c, -0.16));
    const tile = (x: number) =>
      r.chance(0.34) ? slab(x + 1, y - 7, 16, 15, 5, tone(c, r.pick([0.2, 0.12, -0.12]))) : '';
    return seam + rows(w + (k % 2 ? 9 : 0), 18, (x) => tile(k % 2 ? x - 9 : x));
  });

export const roofArt = {
  tile: tiles,
  slate: tiles,
  thatch: (w, h, c, r) =>
    rows(w - 4, 11, (x) => slab(x + 4 + r(-3, 3), r(-4, h * 0.6), 3.5, r(12, 26), 2, tone(c, r.pick([0.25, -0.16])))),
  plank: (w, h, c) => rows(w - 16, 16, (x) => slab(x + 16, 0, 2.5, h, 0, tone(c, -0.2))),
  hide: (w, h, c, r) =>
    slab(r(w * 0.1, w * 0.5), r(0, h * 0.4), 30, 24, 7, tone(c, 0.2)) +
    slab(r(w * 0.5, w * 0.8), r(0, h), 18, 16, 6, tone(c, -0.12)),
} satisfies Record<string, Texture>;
export type RoofArt = keyof typeof roofArt;
