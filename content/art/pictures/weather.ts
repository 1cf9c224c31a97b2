// Seasons and weather over the map: frames at the edges of the screen, veils, and the shapes of rain, snow and leaves.
import { paint, tone } from '../kit/colour';
import { piece } from '../kit/people';
import { disc } from '../kit/shapes';
import { blob, type Chance, chance, each, fill, glow, move, oval, slab, stroke, times } from '../kit/svg';
import { cloudShadow, cloudTop, drop, flake, ripple } from '../kit/weather';
import { type Art, centred, family } from '../picture';

// ---- frames: two corners of one drawing, as wide as two screens ----
const FRAME = { w: 1500, h: 420 };
type Season = 'spring' | 'summer' | 'autumn' | 'winter';
interface Growth {
  leaves: readonly string[];
  /** Soft heaps in place of leaves. */
  isSnow?: boolean;
  /** Small bright things among them. */
  blossom: (x: number, y: number, r: Chance) => string;
}
const flower = (colour: string) => (x: number, y: number) =>
  each(
    [0, 72, 144, 216, 288],
    (turn) => `<g transform="translate(${x} ${y}) rotate(${turn})">${oval(0, -11, 8, 10, colour)}</g>`,
  ) + oval(x, y, 6, 6, paint.gold);
const growths: Readonly<Record<Season, Growth>> = {
  spring: { leaves: ['#8ED060', '#7CC24B', '#A4DC72'], blossom: flower('#F9B7C6') },
  summer: { leaves: ['#5FB04A', '#4E9F45', '#77C255'], blossom: flower('#FFF6E6') },
  autumn: { leaves: ['#F2A445', '#E07B3C', '#F4C257'], blossom: (x, y) => piece(disc(x, y, 9), '#D9473F', 3) },
  winter: { leaves: ['#FBFDFF', '#F4F9FF', '#FFFFFF'], isSnow: true, blossom: (x, y) => oval(x, y, 6, 6, '#FFFFFF') },
};

/** A heap of leaves that grows out of the corner: thick there, thin where it ends. */
function corner(season: Season, seed: string, reach: { x: number; y: number }): string {
  const r = chance(`${season} ${seed}`);
  const { leaves, isSnow, blossom } = growths[season];
  const places = Array.from({ length: isSnow ? 26 : 46 }, () => {
    const far = r() ** 0.7;
    const angle = r(0, Math.PI / 2);
    return { x: Math.cos(angle) * reach.x * far, y: Math.sin(angle) * reach.y * far, size: 46 * (1.1 - far * 0.75) };
  }).sort((a, b) => b.x / reach.x + b.y / reach.y - (a.x / reach.x + a.y / reach.y));
  const leaf = ({ x, y, size }: (typeof places)[number]) =>
    piece(blob(x, y, size, size * 0.8, r, { lumps: 7, wobble: 0.09 }), r.pick(leaves), 6);
  const dots = places.filter((_, i) => i % 6 === 0).map(({ x, y }) => blossom(x * 0.92, y * 0.92, r));
  return places.map(leaf).join('') + dots.join('');
}
const frame = (season: Season, isTop: boolean): Art => ({
  ...FRAME,
  draw: () => {
    const reach = isTop ? { x: 270, y: 190 } : { x: 280, y: 130 };
    const left = corner(season, isTop ? 'top' : 'down', reach);
    const upright = isTop ? left : `<g transform="translate(0 ${FRAME.h}) scale(1 -1)">${left}</g>`;
    return `${upright}<g transform="translate(${FRAME.w} 0) scale(-1 1)">${upright}</g>`;
  },
});
const seasons = (['spring', 'summer', 'autumn', 'winter'] as const).flatMap((season): [string, Art][] => [
  [`weather_${season}_01-2x`, frame(season, true)],
  [`weather_${season}_02-2x`, frame(season, false)],
]);

// ---- veils over the whole screen: small, as they have no edges ----
const veil = (colour: string, middle: number, edge: number): Art => ({
  w: 750,
  h: 1500,
  draw: () =>
    `<g transform="scale(1 2)">${slab(
      0,
      0,
      750,
      750,
      0,
      glow(375, 375, 500, [
        [0.3, colour, middle],
        [1, colour, edge],
      ]),
    )}</g>`,
});

// ---- particles ----
const faint = (alpha: number, art: string) => `<g opacity="${alpha.toFixed(2)}">${art}</g>`;
const shower = () => {
  const r = chance('shower');
  return times(11, () => faint(r(0.45, 0.85), move(r(-260, 260), r(-260, 220), drop(r(34, 62)))));
};
const ripples = () => {
  const r = chance('ripples');
  return times(4, () => move(r(-110, 110), r(-80, 80), ripple(), `scale(${r(0.6, 1).toFixed(2)})`));
};
const flurry = (seed: string) => () => {
  const r = chance(seed);
  return times(9, () => faint(r(0.6, 1), move(r(-200, 200), r(-200, 200), flake(r(3, 8)))));
};
const leaf = (colour: string) => () =>
  piece('M-22 0Q-10 -16 22 -2Q10 14 -22 0Z', colour, 3) + stroke('M-26 2L14 -1', tone(colour, -0.25), 2.5);
const petal = (colour: string) => () => piece('M-12 0Q-8 -12 10 -8Q16 2 4 9Q-8 10 -12 0Z', colour, 2);

// ---- snow on the ground: small patches that grow together ----
function snowPatch(seed: string): string {
  const r = chance(seed);
  const spots = Array.from({ length: 5 }, (_, i) => [(i - 2) * 42 + r(-10, 10), r(-16, 16), r(40, 64)] as const);
  const layer = (lower: number, colour: string) =>
    each(spots, ([x, y, size]) => fill(blob(x, y + lower, size, size * 0.5, chance(`${seed}${x}`)), colour));
  return layer(5, '#C9DAEE') + layer(0, '#F7FBFF');
}

export const weatherPictures = [
  ...family(
    'texture/weather',
    {
      ...Object.fromEntries(seasons),
      'weather_cloud_01-2x': {
        w: 620,
        h: 300,
        draw: () => cloudShadow(370, 220, 190, chance('cloud')) + cloudTop(280, 110, 190, chance('cloud')),
      },
    },
    1,
  ),
  ...family(
    'texture/weather',
    {
      'weather_mask_01-2x': veil('#5A74A8', 0.1, 0.42),
      'weather_mask_02-2x': veil('#2C3C70', 0.24, 0.66),
      'weather_winter_mask-2x': veil('#F4F9FF', 0, 0.34),
    },
    0.1,
  ),
  ...family(
    'texture/weather',
    {
      'weather_drops-2x': centred(620, shower),
      'weather_ripple-2x': centred(280, ripples),
      'weather_flakes_01-2x': centred(440, flurry('flurry')),
      'weather_flakes_02-2x': centred(440, flurry('flakes')),
      'weather_leaf_01-2x': centred(60, petal('#F9B7C6')),
      'weather_leaf_02-2x': centred(60, leaf('#8ED060')),
      'weather_leaf_03-2x': centred(60, leaf('#6DB855')),
      'weather_leaf_11-2x': centred(60, leaf('#F2A445')),
      'weather_leaf_12-2x': centred(60, leaf('#E07B3C')),
      'weather_leaf_13-2x': centred(60, leaf('#D9573F')),
    },
    1.5,
  ),
  ...family(
    'atlas/scenery',
    Object.fromEntries(
      ['05', '06', '07'].map((number) => [`weather_snow_${number}-2x`, centred(330, () => snowPatch(number))]),
    ),
    1,
  ),
];
