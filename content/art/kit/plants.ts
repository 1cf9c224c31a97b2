// Everything that grows on the map. Positions are picture units.
import { mix, paint, SHADE, tone } from './colour';
import { blend, blob, type Chance, each, fill, move, n, oval, plump, slab, stroke } from './svg';

/** Contact shadow under a thing on the ground: a tight dark core and a wide faint one. */
export const grounded = (x: number, y: number, rx: number, ry = rx * 0.5) =>
  oval(x + rx * 0.22, y + ry * 0.1, rx * 1.15, ry, SHADE, 'opacity="0.14"') +
  oval(x + rx * 0.08, y, rx * 0.82, ry * 0.7, SHADE, 'opacity="0.2"');

/**
 * All three blades start at the root (x, y); their tips end 11, 15 and 9 above it.
 */
export const grass = (x: number, y: number, colour: string, size = 1) =>
  stroke(`M${n(x)} ${n(y)}q-1 -7 -6 -11M${n(x)} ${n(y)}q0 -9 1 -15M${n(x)} ${n(y)}q1 -6 7 -9`, colour, 3.6 * size);
/**
 * Offsets up and down shrink from 4 to 3.2 and the petals are flattened, so the flower looks seen
 * at a slant.
 */
export const flower = (x: number, y: number, colour: string) =>
  oval(x, y + 3, 6, 3, SHADE, 'opacity="0.12"') +
  each(
    [
      [-4, 0],
      [4, 0],
      [0, -4],
      [0, 4],
    ],
    ([a, b]) => oval(x + a, y + b * 0.8, 3.6, 3.2, colour),
  ) +
  oval(x, y, 2.6, 2.4, paint.gold);

export type Leaves = keyof typeof leafKinds;
/**
 * `Leaves` takes its names from these keys, so a new entry is at once a valid kind. `tree` picks
 * one colour of the list for the whole crown; bushes use the green list too.
 */
const leafKinds = {
  green: ['#7CC24B', '#8ACB4C', '#6DB855'],
  gold: ['#F2B845', '#F4A24A'],
  blossom: ['#F7A9B8', '#F9BDC0'],
  olive: ['#A9BF5C', '#9DB553'],
  birch: ['#B9D95A', '#C9DE62', '#A8CF55'],
  frost: ['#D3E8F4', '#C4DFF0', '#E0EFF7'],
};
/**
 * Typed as plain strings, so the compiler will not catch a misspelt kind; the tree would just get
 * dark bark.
 */
const PALE_BARK: readonly string[] = ['birch', 'frost'];
/** Round tree built from overlapping clumps, the lit one last. */
export function tree(x: number, y: number, r: Chance, size = 1, kind: Leaves = 'green') {
  // `lean` shifts the whole crown by up to 5 units either way while the trunk stays put.
  const c = r.pick(leafKinds[kind]),
    s = size * r(0.88, 1.14),
    bark = PALE_BARK.includes(kind) ? '#EFE6DC' : paint.darkwood,
    lean = r(-5, 5);
  // This `size` is the clump's own radius and hides the outer one. It needs no scaling, because
  // the group around the tree already scales by s.
  const clump = (cx: number, cy: number, size: number, light: number) =>
    plump(blob(cx, cy, size, size * 0.9, r, { lumps: 8, wobble: 0.08 }), tone(c, light), {
      rim: 7,
      light: 0.2,
      dark: 0.16,
    });
  // The shadow lies outside the scaled group, so its radii are multiplied by s here. The clumps
  // run from the right one, toned down most, to the small top one, toned up most.
  return (
    grounded(x, y, 34 * s, 17 * s) +
    `<g transform="translate(${n(x)} ${n(y)}) scale(${n(s * 100) / 100})">` +
    fill(
      'M-8 2Q-4 -14 -6 -40H7Q5 -12 10 2Q1 7 -8 2Z',
      blend(-8, 0, 10, 0, [
        [0, tone(bark, 0.15)],
        [1, tone(bark, -0.25)],
      ]),
    ) +
    clump(26 + lean, -42, 25, -0.13) +
    clump(-24 + lean, -44, 28, -0.03) +
    clump(4 + lean, -66, 38, 0.05) +
    clump(-10 + lean, -84, 18, 0.17) +
    '</g>'
  );
}
/**
 * One needle colour is mixed per tree, up to 0.3 of the way to the second colour, and shared by
 * all three tiers.
 */
export function pine(x: number, y: number, r: Chance, size = 1, snowy = false, needles = paint.pine) {
  const s = size * r(0.85, 1.15),
    c = mix(needles, snowy ? '#7FB3A8' : paint.leaf, r(0, 0.3));
  // One tier, w wide to each side, from its tip at `top` to a hem around `low`. For (34, -72, -16)
  // the corners lie at (±34, -21) and the middle of the hem at -11.
  const skirt = (w: number, top: number, low: number, t: number) => {
    const d =
      `M0 ${top}Q${w * 0.35} ${low - (low - top) * 0.35} ${w} ${low - 5}Q${w * 0.8} ${low + 6} ${w * 0.5} ${low + 1}` +
      `Q${w * 0.25} ${low + 11} 0 ${low + 5}Q${-w * 0.3} ${low + 12} ${-w * 0.52} ${low + 2}Q${-w * 0.8} ${low + 6} ${-w} ${low - 5}Q${-w * 0.35} ${low - (low - top) * 0.35} 0 ${top}Z`;
    // The snow starts one unit above the tip so that no green peeps out. It reaches 0.8 of the
    // width on the left but only 0.42 on the right, leaving needles visible below.
    const snow =
      `M0 ${top - 1}Q${w * 0.3} ${low - 20} ${w * 0.42} ${low - 14}Q${w * 0.1} ${low - 22} ${-w * 0.1} ${low - 11}` +
      `Q${-w * 0.5} ${low - 16} ${-w * 0.8} ${low - 7}Q${-w * 0.3} ${low - (low - top) * 0.4} 0 ${top - 1}Z`;
    return plump(d, tone(c, t), { rim: 6, light: snowy ? 0.1 : 0.2, dark: 0.2 }) + (snowy ? fill(snow, '#FBFEFF') : '');
  };
  // Tiers are stacked from the bottom up, and each hem covers the tip beneath: the middle one ends
  // at -43, well below the lowest tip at -72. At scale 1 the tree is 114 high.
  return (
    grounded(x, y, 30 * s, 14 * s) +
    move(
      x,
      y,
      slab(-6, -22, 12, 26, 4, paint.darkwood) +
        skirt(34, -72, -16, -0.08) +
        skirt(27, -94, -43, 0) +
        skirt(19, -114, -70, 0.1),
      `scale(${n(s * 100) / 100})`,
    )
  );
}
/** Bare tree of land not yet reclaimed. */
export const snag = (x: number, y: number, r: Chance, size = 1) =>
  grounded(x, y, 18 * size, 9 * size) +
  move(
    x,
    y,
    stroke('M0 0Q3 -24 -2 -44M0 -18Q14 -28 18 -46M-1 -28Q-14 -36 -19 -50M14 -33L27 -40', '#8B7268', 9) +
      stroke('M-2 -2Q1 -24 -4 -44M-3 -28Q-14 -35 -20 -49', '#B29A88', 3.5),
    `scale(${n(size * r(0.9, 1.2))})`,
  );
export function palm(x: number, y: number, r: Chance, size = 1) {
  const s = size * r(0.9, 1.1),
    leaf = 'M0 0Q22 -22 52 -6Q60 2 62 14Q50 6 44 10Q38 2 30 8Q24 0 16 6Q8 0 0 0Z';
  // The leaf is stretched by k first and then turned. A negative k mirrors it to point left, so
  // -64 degrees makes such a frond droop, while -70 lifts one that points right. (16, -84) is the
  // top of the trunk; move both together.
  const frond = (a: number, k: number, t: number) =>
    move(16, -84, plump(leaf, tone('#6FBF5A', t), { rim: 4, light: 0.2, dark: 0.18 }), `rotate(${a}) scale(${k} 1)`);
  // The thin second stroke lies 2 units to the left on the wide one and reads as the lit side of
  // the trunk.
  return (
    grounded(x, y, 26 * s, 12 * s) +
    `<g transform="translate(${n(x)} ${n(y)}) scale(${n(s * 100) / 100})">` +
    stroke('M0 0Q-2 -46 16 -84', tone('#C58A56', -0.15), 13) +
    stroke('M-2 -2Q-4 -46 14 -84', '#D59B63', 6) +
    frond(-64, -0.8, -0.08) +
    frond(-70, 0.8, -0.08) +
    frond(4, -1, 0.02) +
    frond(-12, 1, 0) +
    frond(46, 0.8, -0.06) +
    frond(-44, -0.8, 0.06) +
    oval(12, -78, 6, 6, '#A8653F') +
    oval(22, -77, 6, 6, '#8E5137') +
    '</g>'
  );
}
export function bush(x: number, y: number, r: Chance, size = 1, berries = '') {
  // s is the unit for places and radii. There is no scaled group as in `tree`, so the rims and the
  // berries keep their thickness at every size.
  const c = r.pick(leafKinds.green),
    s = 17 * size,
    part = (dx: number, dy: number, k: number, t: number) =>
      plump(blob(x + dx * s, y + dy * s, s * k, s * k * 0.86, r, { lumps: 7, wobble: 0.07 }), tone(c, t), {
        rim: 4.5,
        light: 0.2,
        dark: 0.17,
      });
  // The right clump goes first and the larger left one overlaps it. Berries sit at fixed spots and
  // take no draws, so adding them does not change the bush's shape.
  return (
    grounded(x, y + 3, s * 1.6, s * 0.6) +
    part(0.75, -0.4, 0.75, -0.1) +
    part(-0.5, -0.55, 0.95, 0.06) +
    (berries
      ? each(
          [
            [-0.9, -0.6],
            [-0.3, -0.9],
            [-0.1, -0.3],
            [0.8, -0.5],
          ],
          ([a, b]) => oval(x + a * s, y + b * s, 3.4, 3.4, berries),
        )
      : '')
  );
}
