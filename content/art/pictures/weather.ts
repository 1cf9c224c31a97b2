// Seasons and weather over the map: frames at the edges of the screen, veils, and the shapes of rain, snow and leaves.
import { paint, tone } from '../kit/colour';
import { piece } from '../kit/people';
import { disc } from '../kit/shapes';
import { blob, chance, each, fill, glow, move, n, oval, type Point, slab, stroke, times } from '../kit/svg';
import { cloudShadow, cloudTop, drop, flake, ripple } from '../kit/weather';
import { type Art, alone, centred, family } from '../picture';

// ---- frames: two corners of one drawing, as wide as two screens ----
const FRAME = { w: 1500, h: 420 };
type Season = 'spring' | 'summer' | 'autumn' | 'winter';
interface Growth {
  leaves: readonly string[];
  /** How plump a leaf is, by its length. */
  plump: number;
  /** Units between two leaves. */
  gap: number;
  /** Small bright things at the twigs; `up` is -1 where the drawing stands on its head. */
  blossom: (x: number, y: number, up: number) => string;
  /** How many of them, for one leaf. */
  blossoms: number;
}
/**
 * Five petals, 72 degrees apart, turn around the flower's own middle. The middle is drawn last to
 * cover the place where they meet.
 */
const flower =
  (colour: string, middle: string = paint.gold) =>
  (x: number, y: number) =>
    each(
      [0, 72, 144, 216, 288],
      (turn) => `<g transform="translate(${n(x)} ${n(y)}) rotate(${turn})">${oval(0, -10, 8, 10, colour)}</g>`,
    ) + oval(x, y, 5, 5, middle);
/**
 * The bluish heap lies 4 units below the white one and shows as its shade. At the foot `up` is -1,
 * so the shift is reversed here and the later flip brings the shade below again. Each heap starts
 * a new `chance(x)`, which gives both the same outline.
 */
const snow = (x: number, y: number, up: number) => {
  const heap = (lower: number, colour: string) => fill(blob(x, y + lower * up, 20, 11, chance(x)), colour);
  return heap(4, '#BBD0EA') + heap(0, '#FFFFFF');
};
/**
 * Leaf gap and blossom share work together. The longest top twig is about 287 units long: a gap of
 * 15 gives 19 leaves, winter's 7 gives 41 thin ones. Winter's 0.17 thus still yields about 7
 * heaps, as many as spring's 0.36 yields flowers.
 */
const growths: Readonly<Record<Season, Growth>> = {
  spring: {
    leaves: ['#8ED060', '#7CC24B', '#A4DC72'],
    plump: 0.3,
    gap: 15,
    blossom: flower('#F9B7C6'),
    blossoms: 0.36,
  },
  summer: {
    leaves: ['#5FB04A', '#4E9F45', '#77C255'],
    plump: 0.34,
    gap: 15,
    blossom: flower('#FFF6E6'),
    blossoms: 0.2,
  },
  autumn: {
    leaves: ['#F2A445', '#E07B3C', '#F4C257'],
    plump: 0.36,
    gap: 15,
    blossom: (x, y) => piece(disc(x, y, 8), '#D9473F', 3),
    blossoms: 0.25,
  },
  winter: { leaves: ['#5FA893', '#4F9784', '#6FB59C'], plump: 0.12, gap: 7, blossom: snow, blossoms: 0.17 },
};

/** Where twigs grow from the upper left corner, the farthest first: their end, and how they hang. */
const TWIGS = [
  { to: [285, 34], sag: 26 },
  { to: [46, 196], sag: -34 },
  { to: [212, 96], sag: 30 },
  { to: [108, 146], sag: -16 },
  { to: [150, 62], sag: 18 },
] as const;

/** Twigs that reach into the screen. Those at its foot are drawn upside down, and lower. */
function corner(season: Season, isTop: boolean): string {
  // The seed makes each drawing repeatable and lets top and foot differ. All twigs share this one
  // generator, so an added, dropped or moved call to `r` changes everything drawn after it.
  const r = chance(`${season} ${isTop}`);
  const high = isTop ? 1 : 0.75;
  const { leaves, plump, gap, blossom, blossoms } = growths[season];
  const leaf = (x: number, y: number, turn: number, long: number) => {
    // A quadratic curve rises half as high as its control point. A leaf 46 long with `plump` 0.3
    // has a `half` of 13.8 and control points at 20.7, and so reaches about 10 units to each side.
    const half = long * plump;
    const shape = `M0 0Q${n(long * 0.35)} ${n(-half * 1.5)} ${n(long)} 0Q${n(long * 0.35)} ${n(half * 1.5)} 0 0Z`;
    const vein = stroke(`M${n(long * 0.12)} 0L${n(long * 0.8)} 0`, '#FFFFFF', 1.6, 'opacity="0.35"');
    return move(x, y, fill(shape, r.pick(leaves)) + vein, `rotate(${n(turn)})`);
  };
  const twig = ({ to: [endX, endY], sag }: (typeof TWIGS)[number]) => {
    const [toX, toY] = [endX, endY * high];
    // The control point is the middle of the straight line, pushed by `sag`: a positive one lets
    // the twig hang, a negative one lifts it.
    const [midX, midY] = [toX / 2 + sag * 0.4, toY / 2 + sag * high];
    // A quadratic curve that starts at 0 0, which is why the term for the start is left out.
    const at = (t: number): Point => [2 * t * (1 - t) * midX + t * t * toX, 2 * t * (1 - t) * midY + t * t * toY];
    const count = Math.round(Math.hypot(toX, toY) / gap);
    // Counting from `i + 1` keeps the corner itself bare and puts the last leaf exactly on the
    // tip.
    const spots = Array.from({ length: count }, (_, i) => at((i + 1) / count));
    const way = (Math.atan2(toY, toX) * 180) / Math.PI;
    const grown = spots.map(([x, y], i) => {
      const isLast = i === count - 1;
      // Leaves alternate between the two sides of the twig; the last one gets 0 and points
      // straight on.
      const side = isLast ? 0 : i % 2 ? 1 : -1;
      // Leaves shrink towards the tip: with 19 of them, from 46 to about 31 units, before the
      // random 15 percent either way.
      return leaf(x, y, way + side * r(38, 62), (46 - (16 * i) / count) * r(0.85, 1.15));
    });
    // Each leaf's spot gets one roll, so `blossoms` is a likelihood and the number varies from
    // twig to twig.
    const blown = spots
      .filter(() => r.chance(blossoms))
      .map(([x, y]) => blossom(x + r(-8, 8), y + r(-6, 6), isTop ? 1 : -1));
    // The stroke starts outside the picture to hide its blunt end. Blossoms come last so that no
    // leaf covers them.
    return stroke(`M-8 -8Q${n(midX)} ${n(midY)} ${n(toX)} ${n(toY)}`, '#8A5A48', 6) + grown.join('') + blown.join('');
  };
  return each(TWIGS, twig);
}
const frame = (season: Season, isTop: boolean): Art => ({
  ...FRAME,
  // The foot is flipped top to bottom first, then either kind is mirrored for the right corner: a
  // twig that ends at x 285 ends at 1215 there.
  draw: () => {
    const left = corner(season, isTop);
    const upright = isTop ? left : `<g transform="translate(0 ${FRAME.h}) scale(1 -1)">${left}</g>`;
    return `${upright}<g transform="translate(${FRAME.w} 0) scale(-1 1)">${upright}</g>`;
  },
});
const seasons = (['spring', 'summer', 'autumn', 'winter'] as const).flatMap((season): [string, Art][] => [
  [`weather_${season}_01-2x`, frame(season, true)],
  [`weather_${season}_02-2x`, frame(season, false)],
]);

// ---- veils over the whole screen: small, as they have no edges ----
const veil = (colour: string, middle: number, edge: number, clear = 0.3): Art => ({
  w: 750,
  h: 1500,
  // The glow is drawn in a square and stretched to double height, which turns the circle into an
  // oval that fits the tall veil.
  draw: () =>
    `<g transform="scale(1 2)">${slab(
      0,
      0,
      750,
      750,
      0,
      glow(375, 375, 500, [
        [clear, colour, middle],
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
/**
 * The generator is made inside the inner function, so drawing the same flurry again gives the same
 * flakes.
 */
const flurry = (seed: string) => () => {
  const r = chance(seed);
  return times(9, () => faint(r(0.6, 1), move(r(-200, 200), r(-200, 200), flake(r(3, 8)))));
};
/**
 * Loose leaves for the particles; `corner` has a local `leaf` of its own that hides this one.
 */
const leaf = (colour: string) => () =>
  piece('M-22 0Q-10 -16 22 -2Q10 14 -22 0Z', colour, 3) + stroke('M-26 2L14 -1', tone(colour, -0.25), 2.5);
const petal = (colour: string) => () => piece('M-12 0Q-8 -12 10 -8Q16 2 4 9Q-8 10 -12 0Z', colour, 2);

// ---- snow on the ground: small patches that grow together ----
function snowPatch(seed: string): string {
  const r = chance(seed);
  const spots = Array.from({ length: 5 }, (_, i) => [(i - 2) * 42 + r(-10, 10), r(-16, 16), r(40, 64)] as const);
  // Each layer seeds its blobs anew from patch and place. Shade and snow so get the same outlines,
  // and the shade shows as an even rim 5 units below.
  const layer = (lower: number, colour: string) =>
    each(spots, ([x, y, size]) => fill(blob(x, y + lower, size, size * 0.5, chance(`${seed}${x}`)), colour));
  return layer(5, '#C9DAEE') + layer(0, '#F7FBFF');
}

/**
 * The last argument of `family` holds for its whole group, which is why one folder appears in
 * several calls. Veils get 0.1, as they have no detail to lose.
 */
export const weatherPictures = [
  ...family(
    'texture/weather',
    {
      ...alone(Object.fromEntries(seasons)),
      'weather_cloud_01-2x': {
        w: 790,
        h: 390,
        // Shadow and top start from the same seed; the shadow lies 90 units to the right and 110
        // lower.
        draw: () => cloudShadow(440, 240, 190, chance('cloud')) + cloudTop(350, 130, 190, chance('cloud')),
      },
    },
    1,
  ),
  ...family(
    'texture/weather',
    {
      'weather_mask_01-2x': veil('#6A86BC', 0.06, 0.34),
      'weather_mask_02-2x': veil('#2C3C70', 0.2, 0.6),
      'weather_winter_mask-2x': veil('#E6F2FF', 0, 0.5, 0.62),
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
