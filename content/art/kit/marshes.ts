// The marshes of the map: whole cells, from flowering bogs to hot springs.
import { hexagon } from './cell';
import { SHADE, tone } from './colour';
import { ground, type Soil, soils, walls } from './ground';
import { flower, grass, snag, tree } from './plants';
import { rock } from './rocks';
import { area, blob, type Chance, each, fill, inside, move, n, oval, plump, points, stroke } from './svg';
import { lily } from './waters';

/**
 * Lists read by `look % 3` share one order: meadow, sand, snow. A kind of ground added here needs
 * its colour at the same place in `muds`, and the 3 in `marshCell` has to grow with them.
 */
const KINDS = [soils.meadow, soils.sand, soils.snow] as const;
const muds = ['#8FB06A', '#D2B878', '#C3CFDA'] as const;
const pools = ['#5FA5A0', '#6FB5B8', '#8FC0DE'] as const;
const PUDDLES = points(-96, -30, 44, -64, 104, 14, -20, 28, -104, 62, 40, 82);

/**
 * Three layers, each over the last: rim, water, gleam. The water is smaller and sits 4 lower, so
 * the bank looks broad behind and thin in front. Wobble aside, w = 52 puts the rim from y - 26 to
 * y + 26 and the water from y - 16.8 to y + 24.8.
 */
const puddle = (r: Chance, x: number, y: number, w: number, rim: string, colour: string) =>
  fill(blob(x, y, w, w * 0.5, r), rim) +
  fill(blob(x, y + 4, w * 0.87, w * 0.4, r), colour) +
  oval(x - w * 0.24, y, w * 0.27, w * 0.08, '#FFFFFF', 'opacity="0.35"');
/**
 * The colours are fixed when the list of marshes is built; the drawer it returns takes its `r`
 * later, cell by cell. Snags come last, so they stand in front of the puddles and the grass.
 */
const bog = (rim: string, colour: string) => (r: Chance) =>
  each(
    PUDDLES,
    ([x, y]) =>
      puddle(r, x, y, 52, rim, colour) + grass(x - 46, y + 6, '#6F9A4C', 1.4) + grass(x + 44, y + 2, '#86B05A', 1.5),
  ) +
  snag(70, -6, r, 0.9) +
  snag(-60, 14, r, 0.7);
/** A cushion of moss and sedge. */
const tussock = (r: Chance, x: number, y: number, colour: string, bloom = '') =>
  oval(x + 3, y + 5, 30, 11, SHADE, 'opacity="0.16"') +
  plump(blob(x, y - 5, 27, 15, r, { wobble: 0.07 }), colour, { rim: 5, light: 0.22, dark: 0.18 }) +
  grass(x - 8, y - 12, tone(colour, -0.16), 1.3) +
  grass(x + 9, y - 10, tone(colour, 0.2), 1.2) +
  (bloom && flower(x - 2, y - 14, bloom) + flower(x + 15, y - 6, bloom));
/**
 * Makes a drawer that calls `draw` once for each spot and passes the index, by which a look can
 * alternate colours. The spots run roughly from back to front, and later ones paint over earlier
 * ones, so a new list should keep to that order or far plants will cover near ones.
 */
const field =
  (
    draw: (r: Chance, x: number, y: number, i: number) => string,
    spots = points(
      ...[
        -112, -44, -34, -70, 48, -58, 124, -28, -146, 14, -68, -6, 86, 26, 146, 30, -100, 58, -18, 46, 44, 70, -50, 96,
      ],
    ),
  ) =>
  (r: Chance) =>
    each(spots, ([x, y], i) => draw(r, x, y, i));
/**
 * The puffs shrink and fade as they rise: opacity goes 0.8, 0.64, 0.48, 0.32. It falls by 0.16
 * each time, so a sixth puff would already be invisible.
 */
const steam = (x: number, y: number, size: number) =>
  each(
    [
      [0, -14, 15],
      [9, -34, 12],
      [-2, -54, 10],
      [8, -70, 7],
    ],
    ([dx, dy, w], i) =>
      oval(x + dx * size, y + dy * size, w * size, w * 0.86 * size, '#FFFFFF', `opacity="${n((8 - i * 1.6) / 10)}"`),
  );
/**
 * Each blob covers the middle of the one before, so they must go from wide to narrow. The steam
 * grows with the spring: w = 62 gives a size of 1.24 and sets the top puff 86.8 above the centre.
 */
const spring = (r: Chance, x: number, y: number, w: number) =>
  fill(blob(x, y, w * 1.3, w * 0.7, r), '#F0B267') +
  fill(blob(x, y, w * 1.08, w * 0.56, r), '#F7DE8C') +
  fill(blob(x, y, w * 0.86, w * 0.44, r), '#6FD0D6') +
  fill(blob(x, y + 2, w * 0.52, w * 0.26, r), '#3E9CD0') +
  steam(x, y, w / 50);
/**
 * The roots start at y - 26, a little above the foot of the tree at y - 20, and are painted first;
 * the overlap leaves no gap between trunk and roots.
 */
const rooted: (r: Chance, x: number, y: number) => string = (r, x, y) =>
  oval(x, y + 3, 40, 13, '#2F6F73', 'opacity="0.35"') +
  stroke(
    `M${x} ${y - 26}Q${x - 8} ${y - 8} ${x - 22} ${y + 2}M${x} ${y - 26}Q${x + 8} ${y - 8} ${x + 22} ${y + 2}M${x} ${y - 26}V${y + 6}`,
    '#7A5A4C',
    6,
  ) +
  tree(x, y - 20, r, 0.8, 'olive');

/**
 * The position in this list is the look, and `look % 3` picks the ground: 0, 3, 6 and 9 lie in
 * meadow, 1, 4, 7 and 10 in sand, the rest in snow. An entry put in the middle would move all
 * later ones to another ground, so add them at the end, in threes.
 */
const marshes: readonly ((r: Chance) => string)[] = [
  bog(tone(muds[0], -0.25), pools[0]),
  bog(tone(muds[1], -0.25), pools[1]),
  bog(tone(muds[2], -0.25), pools[2]),
  (r) =>
    puddle(r, 6, 10, 120, tone(muds[0], -0.2), pools[0]) +
    field((s, x, y, i) =>
      tussock(s, x, y, i % 3 ? '#93BE58' : '#7FAE5C', i % 2 ? s.pick(['#E98BC0', '#FFFFFF', '#C9A0F0']) : ''),
    )(r),
  // White crusts of salt round shallow water, with red glasswort.
  (r) =>
    each(
      points(-70, -34, 70, -30, 0, 40),
      ([x, y], i) => fill(blob(x, y, 76, 38, r), '#FFF9EC') + puddle(r, x, y, 60 - i * 4, '#F3E3D2', '#8FD0CC'),
    ) +
    field(
      (s, x, y, i) => tussock(s, x, y, i % 2 ? '#D9705E' : '#C9A85C'),
      points(-136, -20, 0, -76, 132, -44, -116, 44, 100, 38, -64, 82, 60, 90),
    )(r),
  (r) =>
    each(PUDDLES, ([x, y], i) => {
      // One outline serves both fills, so the blue copy 4 lower shows as an even edge below the
      // floe.
      const ice = blob(x, y, 58, 29, r);
      return (
        fill(ice, '#9FC3DE', 'transform="translate(0 4)"') +
        fill(ice, '#E6F3FB') +
        (i % 2 ? oval(x + 8, y + 2, 24, 9, '#79B2DA') : stroke(`M${x - 34} ${y - 4}l26 7l14 -12l24 9`, '#A9CDE6', 4))
      );
    }) +
    field((s, x, y) => tussock(s, x, y, '#B4A66E'), points(-30, -30, 120, -32, -140, 14, 50, 22, -60, 66, 108, 62))(r) +
    snag(-14, -24, r, 0.8),
  (r) =>
    fill(blob(0, 8, 166, 100, r, { wobble: 0.07 }), tone(muds[0], -0.2)) +
    fill(blob(0, 13, 154, 88, r, { wobble: 0.07 }), '#4F9892') +
    each(points(-88, -26, 22, -40, 104, -4, -40, 38, 62, 58), ([x, y]) => rooted(r, x, y)) +
    lily(-104, 44, 0.7) +
    lily(-2, 84, 0.8, '#FFFFFF') +
    lily(36, 4, 0.6),
  // The last water of the year; around it the ground has dried and cracked.
  (r) => {
    // Side cracks start again at points the main line has passed, such as -120 -34 and -40 -30,
    // which makes them join. Keep these pairs equal when moving a point.
    const cracks = stroke(
      'M-170 -20L-120 -34L-92 -4L-128 36M-120 -34L-96 -84M-92 -4L-40 -30L-30 -90M-40 -30L40 -52L62 -100M40 -52L96 -22L160 -44M96 -22L104 32L60 66L70 116M104 32L160 42M-92 -4L-70 56L-20 76L-24 120M-70 56L-120 70',
      tone(muds[1], -0.24),
      6,
    );
    return (
      cracks +
      puddle(r, 8, 16, 84, tone(muds[1], -0.2), pools[1]) +
      snag(-104, -18, r, 1) +
      grass(96, 46, '#A8A05A', 1.6) +
      grass(-70, 40, '#A8A05A', 1.5) +
      grass(40, -34, '#B9AE62', 1.4)
    );
  },
  (r) =>
    spring(r, -46, -22, 62) +
    spring(r, 76, 18, 46) +
    spring(r, -62, 70, 34) +
    each(points(40, -64, -134, 22, 20, 74, 140, -30), ([x, y]) => rock(x, y, r, 0.6, '#B9B5C4', 1, '#FFFFFF')),
  (r) =>
    puddle(r, -10, 4, 150, tone(muds[0], -0.2), '#67AFA2') +
    each(
      [
        [-84, -10, 1.1],
        [-30, 26, 0.9],
        [30, -22, 1],
        [78, 16, 1.2],
        [10, 58, 0.8],
        [-100, 36, 0.8],
      ],
      ([x, y, size], i) => lily(x, y, size, i % 2 ? '#FFE08A' : ''),
    ) +
    frog(-86, -16) +
    frog(80, 10) +
    each(
      points(-150, -12, 138, -26, 132, 44, -128, 66),
      ([x, y]) => grass(x, y, '#6F9A4C', 2) + grass(x + 12, y + 5, '#86B05A', 1.7),
    ),
  (r) =>
    puddle(r, 0, 8, 128, tone(muds[1], -0.16), '#5FB9BE') +
    field(
      (s, x, y, i) =>
        each([-12, 0, 12], (dx) =>
          stroke(`M${n(x + dx)} ${n(y)}l${dx * 0.4} ${n(-34 - s(0, 14))}`, tone('#8DAE55', (i % 3) * 0.1), 5),
        ) + oval(x, y + 2, 20, 6, SHADE, 'opacity="0.12"'),
      points(...[-136, -18, -92, -46, -30, -72, 40, -70, 100, -44, 140, -8, -126, 40, -78, 72, 92, 58, 34, 86]),
    )(r),
  // Red moss in rings of stone that the frost has laid.
  (r) =>
    each(
      points(-88, -38, 6, -54, 100, -26, -126, 28, -34, 18, 62, 30, -72, 76, 22, 84),
      ([x, y], i) =>
        fill(blob(x, y, 46, 24, r), '#A9AEC2') +
        fill(blob(x, y, 38, 19, r), i % 3 ? '#C9604F' : '#8FBBD6') +
        fill(blob(x - 6, y - 3, 20, 8, r), i % 3 ? '#E08A63' : '#C4E0F0'),
    ),
];
/**
 * Stands below the list that uses it. That works because the drawers there call it only when a
 * cell is drawn, after the module has loaded.
 */
const frog = (x: number, y: number) =>
  move(
    x,
    y,
    oval(0, 2, 13, 5, SHADE, 'opacity="0.2"') +
      plump('M-13 1Q-15 -12 0 -13Q15 -12 13 1Q0 6 -13 1Z', '#A6DB4E', { rim: 3 }) +
      oval(-6, -13, 4.2, 4.2, '#C4EC7A') +
      oval(6, -13, 4.2, 4.2, '#C4EC7A') +
      oval(-6, -13, 1.8, 2, '#33242E') +
      oval(6, -13, 1.8, 2, '#33242E'),
  );

/**
 * A look of 4 gives 4 % 3 = 1, so sand with the salt pools on it. A look past the end of the list
 * still gets walls and ground, but no marsh.
 */
export function marshCell(r: Chance, look: number, wall: number): string {
  const soil: Soil = KINDS[look % 3] ?? soils.meadow;
  // A changed copy, so the shared soil keeps its own colour, flowers and drifts for the other
  // cells.
  const mud = { ...soil, colour: muds[look % 3] ?? soil.colour, flowers: 0, drifts: false };
  // Walls go down first, then the ground, then the marsh, cut to the hexagon because some plants
  // and blobs reach over its edge.
  return walls(r, mud, wall) + ground(r, mud) + inside(area(hexagon(1)), marshes[look]?.(r) ?? '');
}

/**
 * How many looks there are; `marshCell` expects a whole number from 0 to one less than this.
 */
export const MARSHES = marshes.length;
