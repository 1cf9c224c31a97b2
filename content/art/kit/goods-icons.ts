// Icons of raw materials and products, drawn as the others in a box of 100 x 100 around (0, 0).
import { paint, tone } from './colour';
import { disc, piece, pill, poly, ring, shine, turned } from './shapes';
import { each, fill, inside, oval, plump, slab, stroke, times } from './svg';

/**
 * Every icon is a function without arguments that returns SVG markup, joined from simple shapes.
 * Later shapes cover earlier ones, so the order in each sum decides what lies in front and which
 * joints are hidden. Goods that look alike share a helper above the table and differ only in
 * colour or in a few strokes added on top.
 */
const { gold, red, blue, teal, violet, cream, wood, leaf, bronze, darkwood } = paint;
/**
 * Serves both raw and smoked meat. The cut face takes its inner tone from `colour`, while fat and
 * bone stay cream, so one argument recolours the whole joint.
 */
const meat = (colour: string) =>
  piece('M-36 20Q-42 -10 -14 -30Q16 -42 34 -18Q42 6 20 26Q-10 44 -36 20Z', colour, 6) +
  piece(disc(14, -8, 13, 11), cream, 3) +
  fill(disc(14, -8, 6, 5), tone(colour, 0.2)) +
  piece('M-40 12L-24 28L-38 38Q-46 44 -48 36Q-56 34 -50 26Z', cream, 3);
/**
 * `pattern` is markup laid over the roll; left empty, the cloth is plain. The disc for the rolled
 * end is drawn afterwards and covers everything from x = 17 to 43, so stripes may run on beneath
 * it.
 */
const bolt = (colour: string, pattern = '') => {
  // Kept in a constant because the same outline is drawn and also bounds the pattern; the two have
  // to agree.
  const roll = 'M-40 -18Q-40 -30 -28 -30H26Q42 -28 42 -10V22Q42 34 30 34H-28Q-40 32 -40 18Z';
  return (
    piece(roll, colour, 6) +
    inside(roll, pattern) +
    piece(disc(30, 2, 13, 32), tone(colour, 0.2), 4) +
    stroke('M30 -16Q40 2 30 20Q22 2 30 -8', tone(colour, -0.2), 4)
  );
};
/**
 * `x` and `y` mark the middle of a bar 30 wide at the top and 48 at the foot, reaching from y - 16
 * to y + 18.
 */
const bar = (x: number, y: number, colour: string) =>
  piece(poly(6, [x - 15, y - 16], [x + 15, y - 16], [x + 24, y + 18], [x - 24, y + 18]), colour, 4) +
  slab(x - 10, y - 10, 20, 6, 3, tone(colour, 0.6));
/**
 * The lower two overlap by 2 units in the middle, from -47 to 1 and from -1 to 47. The upper one
 * ends at y = 0, just above their tops at y = 1, so the pile looks stacked without gaps.
 */
const ingots = (colour: string) => bar(-23, 17, colour) + bar(23, 17, colour) + bar(0, -18, colour);

/**
 * Without a type annotation TypeScript keeps the exact set of names as keys; a plain record of
 * strings would lose it.
 */
export const goodsIcons = {
  game: () => meat('#E0705A'),
  // Each number spreads one stem: -20 starts at x = -8 and ends at -34, so the bundle is narrow
  // below the band and fans out above. The flowers stay outside the turn and are placed in the
  // upright box.
  fibre: () =>
    turned(
      8,
      [-20, -8, 4, 16]
        .map((x, i) => stroke(`M${x * 0.4} 36Q${x} 0 ${x * 1.7} -38`, tone('#8FC75A', i * 0.07 - 0.1), 10))
        .join('') + piece(pill(-19, 4, 38, 14, 6), '#D9A468', 3),
    ) +
    each(
      [
        [-30, -34],
        [0, -42],
        [24, -32],
      ],
      ([x, y]) => piece(disc(x, y, 8), '#7FA4EE', 3),
    ),
  ore: () =>
    piece(poly(9, [-42, 30], [-36, -8], [-12, -34], [18, -34], [40, -4], [42, 30], [0, 38]), '#8F7F96') +
    each(
      [
        [-16, -6, 9],
        [12, -16, 7],
        [18, 12, 10],
        [-8, 20, 7],
      ],
      ([x, y, r]) => piece(disc(x, y, r, r * 0.85), '#E9A04A', 3),
    ),
  // Boards are 19 high and follow each other every 22 units, which leaves gaps of 3. The small
  // shifts in x keep their ends uneven.
  plank: () =>
    turned(
      -18,
      each(
        [
          [-4, -26, '#E9BE86'],
          [2, -4, '#D9A468'],
          [-2, 18, '#E4B274'],
        ],
        ([x, y, c]) =>
          piece(pill(x - 42, y, 84, 19, 5), c, 4) + stroke(`M${x - 28} ${y + 9}H${x + 8}`, tone(c, -0.18), 3),
      ),
    ),
  // Drawn upright and tilted as a whole at the end. The grip starts at y = 14, above the blade's
  // lower edge at 16, and so hides the joint.
  blade: () =>
    turned(
      34,
      piece('M0 -46Q18 -18 12 16H-12Q-18 -18 0 -46Z', '#8A87A6', 6) +
        fill('M0 -40L8 -10L0 12L-4 -12Z', '#C9C6DC') +
        piece(pill(-8, 14, 16, 32, 6), wood, 3) +
        stroke('M-9 20H9M-9 28H9', cream, 4),
    ),
  leather: () =>
    piece('M-40 -30L-18 -38L0 -30L18 -38L40 -30L30 -8L38 24L20 40L0 32L-20 40L-38 24L-30 -8Z', '#C98A55', 6) +
    stroke('M-20 -16Q0 -8 20 -16M-18 14Q0 20 18 14', tone('#C98A55', -0.18), 4),
  // Runs from the lowest coil to the highest, since each must cover the back of the one below it.
  rope: () =>
    each(
      [20, 4, -12],
      (y, i) =>
        piece(disc(0, y, 38, 17), tone('#E2BC7C', i * 0.06), 5) + fill(disc(0, y - 3, 17, 7), tone('#B98A50', -0.1)),
    ) + stroke('M34 22Q48 34 34 42', '#E2BC7C', 9),
  stoneaxe: () =>
    turned(
      32,
      piece(pill(-6, -30, 12, 78, 6), wood, 3) +
        piece('M-8 -36Q-30 -44 -42 -26Q-42 -6 -30 0Q-16 -12 -8 -12Z', '#A5A0B4') +
        stroke('M-11 -34L11 -14M11 -34L-11 -14', '#E9D3A6', 5),
    ),
  // The handle comes first and the rim last, so that the rim covers the handle's ends and the
  // upper ends of the weave.
  basket: () =>
    stroke('M-30 -8Q-30 -42 0 -42Q30 -42 30 -8', '#A9714A', 8) +
    piece('M-40 -10H40L30 36Q0 44 -30 36Z', '#D9A05E', 6) +
    stroke('M-34 6H34M-31 20H31M-18 -4L-14 34M0 -4V36M18 -4L14 34', tone('#D9A05E', -0.2), 4) +
    piece(pill(-44, -16, 88, 14, 7), '#E9BC7C', 3),
  ham: () => meat('#A9573F') + stroke('M-6 -20Q8 -26 20 -22M-24 -4Q-18 -14 -10 -18', '#7F3F30', 5),
  pigment: () =>
    piece('M-38 6H38Q34 38 0 38Q-34 38 -38 6Z', '#C9BDB1', 5) +
    piece('M-32 6Q-20 -26 0 -30Q22 -26 32 6Q0 14 -32 6Z', '#E9703F', 5) +
    oval(-8, -12, 8, 4, '#FFB07A', 'opacity="0.8"') +
    turned(30, piece(pill(14, -52, 9, 44, 4), wood, 2)),
  // Moving before rotating turns each lump about its own middle, and the cut face at x = 20 turns
  // with it. The top lump is last because it rests on the other two.
  charcoal: () =>
    each(
      [
        [-20, 18, -14, '#4A4258'],
        [20, 18, 12, '#574E66'],
        [0, -14, -4, '#433C50'],
      ],
      ([x, y, a, c]) =>
        `<g transform="translate(${x} ${y}) rotate(${a})">${piece(pill(-24, -16, 48, 32, 9), c, 5)}${piece(disc(20, 0, 8, 14), tone(c, 0.25), 2)}</g>`,
    ),
  copper: () => ingots('#E0824F'),
  bronze: () => ingots(bronze),
  iron: () => ingots('#97A4BA'),
  roundshield: () =>
    piece(disc(0, 0, 42), '#D9653F', 6) +
    piece(ring(42, 34), gold, 3) +
    stroke('M0 -32V32M-32 0H32', '#FFE3A8', 6) +
    piece(disc(0, 0, 13), gold, 4),
  cloth: () => bolt(violet, stroke('M-30 -30V34M-12 -30V34M6 -30V34', gold, 5)),
  candle: () =>
    piece('M0 -46Q10 -32 7 -24Q0 -18 -7 -24Q-10 -32 0 -46Z', '#FFB03A', 4) +
    piece(pill(-14, -18, 28, 48, 6), '#FFF1DA', 5) +
    fill('M-14 -12Q-8 2 -4 -10Q0 6 6 -8Q12 0 14 -12L10 -18H-10Z', '#F4DDB8') +
    piece('M-30 28H30Q26 42 0 42Q-26 42 -30 28Z', bronze, 4),
  // The first outline stays visible as the left face. The two fills for the top and the right face
  // end a little inside it, so its edge is not painted over.
  cutstone: () =>
    piece(poly(5, [-42, -8], [0, -30], [42, -8], [42, 20], [0, 42], [-42, 20]), '#D5CADA') +
    fill(poly(4, [-40, -8], [0, -28], [40, -8], [0, 13]), '#F1EAF3') +
    fill(poly(3, [2, 15], [41, -5], [41, 19], [2, 40]), '#A99DB4'),
  linen: () => bolt('#F4E9D6', stroke('M-40 -14H30M-40 2H30M-40 18H30', '#D9C4A8', 3)),
  // Four slabs through the hub give eight spokes. They reach 34 from the middle, 3 units into the
  // rim, whose inner radius is 31.
  wheel: () =>
    piece(ring(42, 31), wood, 5) +
    times(4, (i) => turned(i * 45, slab(-4, -34, 8, 68, 3, '#C98F5C'))) +
    piece(disc(0, 0, 11), darkwood, 3),
  armour: () =>
    piece('M-26 -38Q-8 -26 8 -38L26 -38L42 -22L32 -6V32Q0 46 -32 32V-6L-42 -22Z', '#A9B6CC', 6) +
    fill('M-14 -37Q0 -20 14 -37L8 -40H-8Z', '#5F6B84') +
    stroke('M-24 8Q0 16 24 8M-24 22Q0 30 24 22', tone('#A9B6CC', -0.25), 4) +
    stroke('M0 -18V4', gold, 6),
  mortar: () =>
    piece('M-40 -4H40Q38 36 0 38Q-38 36 -40 -4Z', '#B9ADB8', 6) +
    piece(disc(0, -4, 38, 12), '#F4EEF0', 4) +
    turned(36, piece(pill(-5, -52, 11, 46, 5), wood, 3) + piece('M-12 -12H13L8 10H-7Z', '#97A4BA', 3)),
  glass: () =>
    piece('M-8 -44H8V-22Q32 -10 30 16Q28 40 0 40Q-28 40 -30 16Q-32 -10 -8 -22Z', '#8FE0EA', 6) +
    fill('M-26 12Q0 4 26 12Q24 36 0 36Q-24 36 -26 12Z', '#4FC0D6') +
    piece(pill(-13, -48, 26, 10, 4), '#D9A05E', 3) +
    shine(-12, -2, 5, 10, 20),
  saddle: () =>
    piece(
      'M-42 -14Q-30 -34 -14 -16Q8 -6 24 -26Q38 -36 42 -16Q44 4 24 8Q18 30 -4 34Q-24 28 -22 8Q-42 4 -42 -14Z',
      '#B5653F',
      6,
    ) +
    stroke('M-26 -8Q0 8 30 -12', '#E9A86A', 5) +
    stroke('M-4 30V38', '#8E97AB', 6) +
    piece(ring(9, 5).replace(/M(-?\d)/, 'M$1'), '#8E97AB', 1),
  tapestry: () =>
    piece(pill(-44, -44, 88, 12, 6), wood, 3) +
    piece('M-34 -34H34V30L17 20L0 32L-17 20L-34 30Z', red, 5) +
    piece(poly(4, [0, -24], [18, -4], [0, 16], [-18, -4]), gold, 4) +
    piece(disc(0, -4, 6), teal, 2),
  statue: () =>
    piece(pill(-26, 24, 52, 18, 4), '#CFC2D2', 4) +
    piece('M-18 26Q-26 0 -14 -10H14Q26 0 18 26Z', '#F4EEF2', 5) +
    piece(disc(0, -25, 15, 17), '#FBF7F8', 5) +
    stroke('M-14 -30Q0 -46 14 -30', gold, 6),
  boat: () =>
    stroke('M2 14V-44', darkwood, 6) +
    piece('M7 -42Q42 -22 36 8H7Z', cream, 5) +
    piece('M-4 -32Q-28 -14 -30 8H-4Z', red, 4) +
    piece('M-46 14H46Q36 40 0 40Q-36 40 -46 14Z', wood, 5),
  seedbag: () =>
    piece('M-30 38Q-40 4 -16 -14H16Q40 4 30 38Q0 46 -30 38Z', '#E2B985', 6) +
    stroke('M-18 -14H18', red, 7) +
    piece('M-16 -18Q-22 -34 0 -32Q22 -34 16 -18Z', '#E9C796', 4) +
    plump('M0 22Q-14 14 -12 0Q2 2 0 22ZM0 22Q14 14 12 0Q-2 2 0 22Z', leaf, { rim: 2 }),
  wave: () =>
    piece('M-44 34Q-44 -30 4 -34Q34 -34 32 -8Q22 -20 10 -12Q-2 4 16 18Q32 28 46 20V34Q0 46 -44 34Z', blue, 6) +
    shine(-20, -4, 6, 12, 24),
};
