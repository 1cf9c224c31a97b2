// Woods of the three kinds of ground.
import { paint, tone } from './colour';
import { type Cover, FEW, type Growth, mixed, RING, sorted, spread, stump, tuft, WIDE } from './growth';
import { flower, grass, grounded, type Leaves, palm, pine, tree } from './plants';
import { rock } from './rocks';
import { blob, type Chance, each, fill, move, n, oval, plump, points, stroke, times } from './svg';

/**
 * Fixes the kind and size first and returns a Growth, because tree takes them after the place and
 * the chance. Left out, the size is 1.
 */
const leafy =
  (kind: Leaves, size = 1): Growth =>
  (x, y, r) =>
    tree(x, y, r, size, kind);

/** A crown that has grown for hundreds of years. */
const oak: Growth = (x, y, r) => {
  // Picked once per oak, so its six clumps share one green and differ only by the light each is
  // given.
  const leaves = r.pick(['#6DB855', '#79B84A', '#5FAE5A']);
  // Only the middle's x is shifted by chance, by up to 4 units, so the clumps keep their heights.
  // Each is a little flatter than wide: a size of 44 gives 44 by about 37.
  const clump = (cx: number, cy: number, size: number, light: number) =>
    plump(blob(cx + r(-4, 4), cy, size, size * 0.84, r, { lumps: 9, wobble: 0.07 }), tone(leaves, light), {
      rim: 8,
      light: 0.2,
      dark: 0.17,
    });
  // The left edge of the trunk runs on into the left bough; the right bough starts at 12 -46,
  // where the right edge ends.
  const trunk = 'M-19 4Q-9 -12 -12 -46L-34 -70M12 -46L36 -68M19 4Q9 -12 12 -46';
  // Later pieces cover earlier ones, so the trunk comes first and the lightest clump, the top one,
  // last. The shadow lies outside the scaled group and keeps its size, while the oak itself varies
  // from 0.88 to 1.04, measured from its foot at (x, y).
  return (
    grounded(x, y, 64, 26) +
    move(
      x,
      y,
      fill('M-22 5Q-11 -14 -14 -52H14Q11 -14 24 5Q0 13 -22 5Z', paint.darkwood) +
        fill('M-15 2Q-7 -14 -9 -50H-1Q-3 -14 -4 6Z', tone(paint.darkwood, 0.22)) +
        stroke(trunk, tone(paint.darkwood, -0.06), 9) +
        clump(50, -70, 34, -0.14) +
        clump(-52, -72, 36, -0.05) +
        clump(22, -96, 42, -0.02) +
        clump(-24, -100, 44, 0.06) +
        clump(2, -70, 34, 0.02) +
        clump(-8, -128, 28, 0.16),
      `scale(${n(r(88, 104)) / 100})`,
    )
  );
};
/**
 * The lighter stroke is half as wide and lies 4 units higher, which leaves a dark underside. No
 * chance is used, so every log has the same shape.
 */
const fallen: Growth = (x, y) =>
  grounded(x, y + 4, 46, 15) +
  stroke(`M${n(x - 36)} ${n(y)}L${n(x + 32)} ${n(y - 12)}`, tone(paint.darkwood, -0.1), 20) +
  stroke(`M${n(x - 36)} ${n(y - 4)}L${n(x + 32)} ${n(y - 16)}`, tone(paint.wood, 0.02), 10) +
  stroke(`M${n(x - 22)} ${n(y - 11)}L${n(x + 6)} ${n(y - 16)}`, '#8CC24E', 8) +
  oval(x - 38, y - 1, 9, 10, '#F0C690') +
  oval(x - 38, y - 1, 4.5, 5, paint.wood);
/**
 * Each toadstool is drawn around its own foot and then scaled, so shadow, stem and spots shrink
 * with the cap: the smallest is about 14 high instead of 23.
 */
const toadstools: Growth = (x, y) =>
  each(
    [
      [-11, 0, 1],
      [9, 5, 0.8],
      [2, -7, 0.62],
    ],
    ([dx, dy, size]) =>
      move(
        x + dx,
        y + dy,
        oval(3, 1, 11, 4, '#3A2560', 'opacity="0.18"') +
          stroke('M0 0V-11', '#FFF3DF', 7) +
          plump('M-13 -9Q-12 -23 0 -23Q12 -23 13 -9Q0 -4 -13 -9Z', '#EE5A4A', { rim: 3 }) +
          oval(-5, -16, 2.8, 2.2, '#FFFFFF') +
          oval(4, -13, 2.4, 1.9, '#FFFFFF'),
        `scale(${size})`,
      ),
  );
/**
 * Five fronds share one foot and fan out from -64 to 56 degrees, each turned by up to 5 degrees
 * more or less.
 */
const fern: Growth = (x, y, r) =>
  grounded(x, y, 20, 8) +
  each([-64, -34, -6, 24, 56], (angle, i) => {
    // The frond is drawn upright with its root at the origin, so the rotation swings it about the
    // foot. Every second one is lighter, to set neighbours apart.
    const frond = plump('M-5 1Q-13 -18 0 -38Q13 -18 5 1Z', tone('#63AE55', (i % 2) * 0.14), { rim: 3 });
    return `<g transform="translate(${n(x)} ${n(y)}) rotate(${n(angle + r(-5, 5))})">${frond}</g>`;
  });
/**
 * The two patches of moss sit at fixed distances from the foot, chosen for a rock of size 1.05.
 * Another rock size needs other distances.
 */
const mossy: Growth = (x, y, r) =>
  rock(x, y, r, 1.05, '#A9A3A6') +
  fill(blob(x - 5, y - 24, 18, 7, r), '#8CC24E') +
  oval(x - 9, y - 26, 8, 3, '#B3DB6C');

/** A flat wide crown on forked boughs. */
const acacia: Growth = (x, y, r) => {
  const green = r.pick(['#A3B84E', '#94AE4A', '#B0BC52']);
  // A layer is about a third as high as it is wide, 46 by 15 for the largest, which makes the
  // crown flat.
  const layer = (cx: number, cy: number, w: number, light: number) =>
    plump(blob(cx, cy, w, w * 0.32, r, { lumps: 10, wobble: 0.05 }), tone(green, light), {
      rim: 6,
      light: 0.22,
      dark: 0.18,
    });
  // Boughs come before the layers so that the crown hides their tips. The middle layer is drawn
  // last, being the highest and lightest.
  return (
    grounded(x, y, 46, 15) +
    move(
      x,
      y,
      stroke('M0 0Q-4 -26 2 -44M0 -34Q-12 -56 -34 -74M2 -44Q18 -58 34 -70M0 -40L2 -80', tone('#A56A48', -0.1), 9) +
        stroke('M-2 -2Q-6 -26 0 -44M-2 -36Q-14 -56 -34 -75', '#BC8259', 4) +
        layer(32, -78, 36, -0.12) +
        layer(-30, -84, 42, -0.02) +
        layer(4, -94, 46, 0.1),
      `scale(${n(r(92, 112)) / 100})`,
    )
  );
};
/** Needles that turn golden before the snow. */
const larch: Growth = (x, y, r) => pine(x, y, r, 1, false, r.pick(['#F0B448', '#E9A542', '#F4C65A']));
const dark: Growth = (x, y, r) => pine(x, y, r, 1.08, false, r.pick(['#3F9270', '#479C6C', '#3C8A78']));
/**
 * Takes the colour now and the chance later, since a cover's floor is a function of the chance
 * alone.
 */
const petals = (colour: string) => (r: Chance) =>
  times(26, () => oval(r(-160, 160), r(-80, 116), r(3, 5), 2.8, tone(colour, r(0, 0.4))));

/**
 * The apples hang at fixed offsets that suit a crown of size 0.95, each with a small gleam to its
 * upper left.
 */
const apples: Growth = (x, y, r) =>
  tree(x, y, r, 0.95) +
  each(
    points(-24, -48, -4, -58, 18, -42, 4, -84, 28, -62, -16, -78),
    ([dx, dy]) => oval(x + dx, y + dy, 5.6, 5.6, '#E8503F') + oval(x + dx - 1.6, y + dy - 1.8, 2, 1.7, '#FFD0BF'),
  );
const flowering: Growth = (x, y, r) =>
  flower(x, y, r.pick(['#FFFFFF', paint.pink, '#FFF1A8'])) + grass(x + 9, y, '#8FBF4A');

/**
 * Where a wood is put together from several spreads, sorted joins them into one list. The growths
 * kept in constants must stand above this object, which reads them while the module loads;
 * goldenGrass may stand below only because it is a function declaration.
 */
export const woods = {
  Forest_01: { things: mixed(WIDE, leafy('green'), (x, y, r) => pine(x, y, r, 1), stump) },
  Forest_02: { things: mixed(WIDE, leafy('birch'), leafy('gold', 0.95), stump) },
  Forest_03: { things: spread(FEW, (x, y, r) => palm(x, y, r, 1.1), stump) },
  Forest_04: {
    things: sorted(spread([...FEW, ...points(-30, -44, 40, -30)], (x, y, r) => pine(x, y, r, 1.05, true), stump)),
  },
  Forest_05: {
    things: sorted(
      spread(points(-104, -32, 12, -62, 124, -18, -142, 58), oak, stump),
      spread(points(72, 40), fallen, tuft),
      spread(points(-64, 42, 146, 50), fern, tuft),
      spread(points(30, 58, -18, 4), toadstools),
    ),
  },
  Forest_06: {
    things: sorted(
      spread(RING, dark, stump),
      spread(points(-50, 24, 84, 62), mossy),
      spread(points(-92, 62, 20, 10, 60, 8), fern, tuft),
    ),
  },
  Forest_07: {
    things: spread(
      points(...[-92, -62, 6, -84, 104, -56, -142, 0, -34, -22, 62, -10, 148, 22, -96, 58, 20, 56]),
      leafy('blossom', 1.05),
      stump,
    ),
    floor: petals(paint.pink),
  },
  Forest_08: {
    things: sorted(
      spread(points(-96, -48, 62, -64, -6, 2, 132, 6, -124, 52), acacia, stump),
      spread(points(-40, 52, 60, 48, 30, -22, -154, 2), goldenGrass, tuft),
    ),
  },
  Forest_09: {
    things: sorted(
      spread(points(-112, -54, -8, -82, 102, -60, -60, 0, 50, -12, 146, 14, -128, 50), leafy('olive', 0.92), stump),
      spread(points(2, 44, 92, 62), (x, y, r) => rock(x, y, r, 0.8, '#E4D2B4')),
    ),
  },
  Forest_10: {
    things: mixed(RING, larch, (x, y, r) => pine(x, y, r, 1, true), stump),
    floor: petals('#F0B448'),
  },
  Forest_11: {
    things: mixed(
      WIDE.filter((_, i) => i % 4 !== 2),
      leafy('frost'),
      leafy('frost', 0.8),
      stump,
    ),
  },
  Orchard: {
    things: sorted(
      spread(points(-112, -44, -12, -66, 92, -46, -138, 42, -36, 22, 68, 38, 146, 8), apples, stump),
      spread(points(-88, 4, 16, -14, -76, 76, 14, 82, 116, 74), flowering, tuft),
    ),
  },
} satisfies Record<string, Cover>;

/** A fountain of dry stalks. */
export function goldenGrass(x: number, y: number, r: Chance, size = 1) {
  const blade = (i: number) => {
    // Blade 4 is the middle one and leans by at most 3 units; blade 0 leans 25 to 31 to the left.
    const lean = (i - 4) * 7 + r(-3, 3);
    // Outer blades are shorter: about 26 at the edge against 42 in the middle, before chance adds
    // -3 to 5.
    const h = 42 - Math.abs(i - 4) * 4 + r(-3, 5);
    // The remainder runs 0, 1, 2, 3 and starts again, so neighbouring blades always differ in
    // tone, from -0.12 to 0.18.
    const colour = tone('#E3B650', ((i * 5) % 4) * 0.1 - 0.12);
    // The bend point lies at 70 percent of the height but only a fifth of the lean, so a blade
    // rises almost straight and droops near its tip.
    return stroke(`M${n((i - 4) * 2.4)} 0q${n(lean * 0.2)} ${n(-h * 0.7)} ${n(lean)} ${n(-h)}`, colour, 4.5);
  };
  // The shadow is outside the scaled group and must be multiplied by the size itself.
  return grounded(x, y, 22 * size, 9 * size) + move(x, y, times(9, blade), `scale(${size})`);
}
