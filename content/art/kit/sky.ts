// Skies, sun, moon, stars and clouds of the landscape.

import { LOOP, PAGE, repeated, SHORE, SUN } from './horizon';
import { blend, type Chance, chance, fill, glow, move, n, oval, plump, type Stop, slab, times } from './svg';

/** A sky from top to shore; below the shore it runs backwards, so that the lake mirrors it. */
function sky(...colours: string[]): string {
  const mirror = colours.slice(0, -1).reverse();
  const steps = [...colours, ...mirror].map((colour, i, all): Stop => [i / (all.length - 1), colour]);
  return slab(0, 0, LOOP, PAGE.h, 0, blend(0, 0, 0, SHORE * 2, steps));
}
export const daySky = () => sky('#79C6EE', '#A5DCF2', '#D5F0F0', '#FFF6DC');
export const nightSky = () => sky('#1F2A5E', '#2F4080', '#4F66A8', '#8494C8');

// ---- afterglow: the sky while the sun stands low ----
export interface LowSun {
  x: number;
  colours: string[];
  disc: string;
  haze: string;
}
export const suns = {
  evening: { x: 520, colours: ['#7D6FB8', '#D28BB4', '#FFB08C', '#FFD79A'], disc: '#FFF8DE', haze: '#FFA98F' },
  dawn: { x: 210, colours: ['#A9C4EE', '#E4CDE4', '#FFDCC8', '#FFF3CF'], disc: '#FFFFFF', haze: '#FFE6D2' },
} satisfies Record<string, LowSun>;
export const afterglow = ({ colours }: LowSun) => sky(...colours);
export function sunlight({ x, disc }: LowSun) {
  const light = glow(x, SUN, 560, [
    [0, disc, 0.6],
    [0.2, disc, 0.34],
    [1, disc, 0],
  ]);
  return oval(x, SUN, 560, 560, light) + oval(x, SUN, 46, 46, disc);
}
/** Warm air in front of the far land: it turns the blue of distance into mauve and gold. */
export function haze({ haze: colour }: LowSun) {
  const top = SHORE - 330;
  return slab(
    0,
    top,
    LOOP,
    720,
    0,
    blend(0, top, 0, top + 720, [
      [0, colour, 0],
      [0.4, colour, 0.5],
      [0.52, colour, 0.42],
      [1, colour, 0],
    ]),
  );
}

// ---- night ----
export const moon = () =>
  oval(
    560,
    300,
    150,
    150,
    glow(560, 300, 150, [
      [0, '#DCE6FF', 0.4],
      [0.5, '#DCE6FF', 0.14],
      [1, '#DCE6FF', 0],
    ]),
  ) + plump('M546 256A46 46 0 1 0 604 312A38 38 0 0 1 546 256Z', '#FFF3CC', { rim: 3, dark: 0.1 });

/** Star pictures, about 20 units wide around (0, 0); the game lets them twinkle. */
export const stars = {
  spark: () => fill('M0 -10Q1.4 -1.4 10 0Q1.4 1.4 0 10Q-1.4 1.4 -10 0Q-1.4 -1.4 0 -10Z', '#FFFBE0'),
  bright: () =>
    oval(
      0,
      0,
      9,
      9,
      glow(0, 0, 9, [
        [0, '#FFFFFF', 0.6],
        [1, '#FFFFFF', 0],
      ]),
    ) + oval(0, 0, 3, 3, '#FFFFFF'),
  dot: () => oval(0, 0, 2.2, 2.2, '#E6EEFF'),
};
export function starfield(): string {
  const r = chance('stars');
  const kinds = ['spark', 'bright', 'dot', 'dot', 'dot'] as const;
  const star = () => stars[r.pick(kinds)]();
  return times(90, () => move(r(0, LOOP), 60 + 640 * r() ** 1.4, star(), `scale(${n(r(0.6, 1.3))})`));
}

// ---- clouds: x, y and width of each ----
type Cloud = readonly [x: number, y: number, width: number];
const drifting: Cloud[] = [
  [120, 330, 250],
  [560, 470, 330],
  [250, 600, 210],
  [880, 360, 300],
  [1180, 540, 260],
  [1390, 420, 190],
];
export const clouds = () => repeated(drifting, 190, (x, r, [, y, width]) => cloud(x, r, y, width));

/** A long flat-footed cloud: a white body on a pale blue one. */
export function cloud(x: number, r: Chance, y: number, width: number): string {
  const heaps = [-2.5, -1.5, -0.5, 0.5, 1.5, 2.5].map((place) => ({
    x: x + width * place * 0.16,
    size: r(0.55, 1) * (1 - Math.abs(place) / 4),
  }));
  const body = (lift: number, colour: string) =>
    heaps
      .map((h) =>
        oval(h.x, y - width * 0.09 * h.size - lift, width * 0.17 * h.size + 8, width * 0.13 * h.size + 6, colour),
      )
      .join('') + slab(x - width / 2, y - 14 - lift, width, 26, 13, colour);
  return `<g opacity="0.9">${body(0, '#E4EEF8')}${body(7, '#FFFFFF')}</g>`;
}
