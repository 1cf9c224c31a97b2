// What people of history hold: one thing each, that tells what they are known for. Drawn in a box of about 90 x 90 around
// (0, 0); the fist closes around the lower part. Long ones reach up.
import { folds, gem, piece } from './bust-shapes';
import { paint, tone } from './colour';
import { type IconName, icons } from './icons';
import { disc, pill } from './shapes';
import { each, fill, inside, mirrored, move, oval, slab, stroke, times } from './svg';

const { gold, bronze, wood, darkwood, cream, leaf, red, blue } = paint;
const steel = '#C5CFDD';
/**
 * Turns about (0, 0), clockwise for positive degrees because y grows downward in SVG. Art drawn
 * away from the origin therefore swings along an arc instead of turning on the spot.
 */
const tilted = (degrees: number, art: string) => `<g transform="rotate(${degrees})">${art}</g>`;
/** A pole held upright, with something at its end. */
const pole = (top: number, art: string, colour = '#8A5640') => stroke(`M0 80V${top}`, colour, 8) + move(0, top, art);
/**
 * One petal is drawn pointing up and repeated around the origin: 5 petals stand at 0, 72, 144, 216
 * and 288 degrees. The heart comes last, because its radius of 8 has to cover the petal ends,
 * which start 4 from the middle.
 */
const flower = (petals: number, colour: string, heart: string) =>
  times(petals, (i) => tilted((i * 360) / petals, piece('M0 -4Q-16 -18 0 -30Q16 -18 0 -4Z', colour, 3))) +
  gem(0, 0, 8, heart);
/**
 * An empty string counts as no argument and brings the usual leaf. To get a bare stem, pass
 * something truthy that draws nothing, as lotus does with a single space. The stalk ends at y -20,
 * so a flower head should reach down over that point.
 */
const stem = (leaves = '') =>
  stroke('M0 44Q-4 10 0 -20', '#5E9E52', 6) + (leaves || piece('M-2 18Q-26 14 -30 -4Q-8 -6 -2 18Z', leaf, 3));
/**
 * Two closed outlines for globe, which has to clip them: the corner at (-34, -18) lies about 36.8
 * from the globe's centre at (0, -4), just outside its radius of 36.
 */
const continents = 'M-34 -18Q-18 -34 -6 -20Q4 -6 -12 2Q-30 8 -34 -18ZM8 6Q26 -6 34 8Q26 30 10 24Z';

/**
 * Parts joined with + are painted in that order, so later ones cover earlier ones. hand() scales a
 * thing by .9, moves it to (77, 70) and then paints the fist, which in these coordinates covers
 * about x -18 to 22 and y 20 to 52; whatever identifies the thing belongs outside that box. The
 * satisfies at the end checks the functions but keeps the exact keys, from which Thing is derived;
 * annotating with the Record type would let Thing accept every string. Only finger uses the skin
 * it is given.
 */
const things = {
  /** The hand of somebody who explains. */
  finger: (skin) => piece(pill(-18, -20, 15, 60, 7), skin, 3),

  // ---- power ----
  crook: () =>
    stroke('M0 60V-18Q0 -44 20 -44Q36 -42 34 -26', gold, 10) + each([0, 22, 44], (y) => slab(-5, y, 10, 8, 0, blue)),
  // The head's coordinates count from the top of the pole, so the tip is at -38 - 40 = -78. Its
  // lower edge bulges below 0 to hide the end of the shaft.
  spear: () => pole(-38, piece('M-13 2L0 -40L13 2Q0 10 -13 2Z', steel, 3)),
  // The blade starts at x -4, the back edge of the 8 wide pole, so it wraps the shaft and sticks
  // out to the right only.
  axe: () => pole(-40, piece('M-4 -8Q22 -14 34 -26Q44 0 34 24Q18 12 -4 14Z', steel, 4)),
  // Arranged around the fist: the guard ends at y 19, just above it, the grip from 18 to 48 is
  // hidden in it, and the pommel reaches 59, so that about 7 show below.
  sword: () =>
    piece('M-8 12V-54L0 -74L8 -54V12Z', steel, 3) +
    stroke('M0 8V-54', tone(steel, -0.2), 3) +
    piece(pill(-22, 8, 44, 11, 5), gold, 3) +
    slab(-5, 18, 10, 30, 4, darkwood) +
    gem(0, 50, 9, gold),
  // The string has to end where the limbs do, at (-6, 76) and (-6, -74); change both paths
  // together.
  bow: () =>
    stroke('M-6 76Q-4 50 14 34Q34 12 8 0Q34 -12 14 -34Q-4 -50 -6 -74', wood, 9) + stroke('M-6 76V-74', cream, 2.6),
  /** A gilded eagle on a pole. */
  eagle: () =>
    pole(
      -20,
      piece(
        'M-8 -6Q-34 -4 -44 -38Q-22 -32 -10 -24Q-8 -46 4 -46Q16 -44 12 -34L10 -24Q22 -32 44 -38Q34 -4 8 -6L12 10H-12Z',
        gold,
        4,
      ) + slab(-16, 8, 32, 10, 3, red),
    ),
  coin: () =>
    piece(disc(0, -4, 38), gold, 6) + stroke(disc(0, -4, 28), tone(gold, -0.22), 4) + gem(0, -4, 13, '#F7B23A'),
  /** A barrel of clay, written all around. */
  cylinder: () =>
    piece('M-38 -20Q-46 -2 -38 16Q0 30 38 16Q46 -2 38 -20Q0 -34 -38 -20Z', '#E0AE7C', 5) +
    each([-14, -3, 8], (y) => stroke(`M-30 ${y}Q0 ${y + 7} 30 ${y}`, '#9C6A4C', 3.4, 'stroke-dasharray="5 7"')),
  // The capital comes last and ends at y -53, lapping 3 over the top of the shaft at -56, so no
  // gap shows between them.
  pillar: () =>
    piece(pill(-17, -56, 34, 100, 4), '#E9DCC8', 4) +
    each([-34, -22, -10, 2], (y) => stroke(`M-9 ${y}H9`, '#A58A7A', 3.4)) +
    piece(pill(-26, -68, 52, 15, 5), '#F3E9D8', 3),
  // Pairs of leaves climb from (-1, 14) to (7, -56) in steps of 1.6 and -14, which roughly follows
  // the lean of the trunk. The even ones are lighter, so that neighbours stay distinct where they
  // overlap.
  palm: () =>
    stroke('M0 60Q-4 0 8 -62', '#5E9E52', 6) +
    times(6, (i) =>
      move(
        i * 1.6 - 1,
        14 - i * 14,
        mirrored(piece('M0 0Q18 -18 40 -16Q26 0 0 6Z', i % 2 ? leaf : tone(leaf, 0.12), 3)),
      ),
    ),
  // The dashed rows suggest kernels. The outer two lean inwards, from x 8 to 4.8, because the cob
  // narrows at the top; the husk is painted last, over their lower ends.
  maize: () =>
    piece('M-16 20Q-24 -36 0 -60Q24 -36 16 20Z', '#FFD35E', 4) +
    each([-8, 0, 8], (x) => stroke(`M${x} 14L${x * 0.6} -46`, '#DDA23E', 3, 'stroke-dasharray="1 8"')) +
    mirrored(piece('M2 44Q34 24 26 -22Q6 -4 2 44Z', leaf, 4)),
  /** Round silk on a handle. */
  fan: () =>
    slab(-4, 20, 8, 44, 4, darkwood) +
    piece(disc(0, -14, 38, 36), '#FFF3DF', 5) +
    stroke(disc(0, -14, 37, 35), red, 5) +
    move(-2, -14, flower(5, paint.pink, gold), 'scale(.7)'),
  // The ear is a lighter tone of the body's grey, which is written out twice; change both
  // together.
  elephant: () =>
    piece(
      'M-34 36V0Q-36 -28 -4 -30Q12 -44 28 -34Q44 -24 42 4Q46 20 38 28L32 24Q36 12 30 2L24 8V36H10V18H-18V36Z',
      '#A9A3B8',
      5,
    ) +
    piece('M0 -24Q-10 0 4 8Q20 6 18 -18Z', tone('#A9A3B8', 0.16), 3) +
    oval(27, -16, 3, 4, '#3E2A3A') +
    piece('M30 4Q42 2 46 -8Q48 8 32 12Z', '#FFF8EA', 2),
  // The petals turn about their shared base at (0, -14). The order runs from the outermost pair to
  // the middle one, so the upright petal lies on top; its angle of 0 is falsy, which also picks
  // the lighter blue for it.
  lotus: () =>
    stem(' ') +
    each([-56, 56, -28, 28, 0], (angle) =>
      move(0, -14, piece('M0 6Q-15 -18 0 -42Q15 -18 0 6Z', angle ? '#8FB4F4' : '#B5CEFA', 3), `rotate(${angle})`),
    ) +
    oval(0, -10, 9, 5, gold),

  // ---- learning ----
  scroll: () =>
    piece(pill(-28, -30, 56, 66, 4), cream, 4) +
    each([-12, 0, 12], (y) => stroke(`M-16 ${y}H${y ? 16 : 8}`, '#A98A72', 4)) +
    piece(pill(-36, -40, 72, 15, 7), '#F3DDB4', 3) +
    piece(pill(-36, 26, 72, 15, 7), '#F3DDB4', 3),
  /** Strips of bamboo on strings. */
  slips: () =>
    times(
      7,
      (i) =>
        piece(pill(-38 + i * 11, -34, 9.6, 68, 2), i % 2 ? '#E2C27C' : '#EDD394', 2) +
        stroke(`M${-33 + i * 11} -12V10`, '#7A5A48', 2.6, 'stroke-dasharray="4 6"'),
    ) + stroke('M-40 -22H38M-40 22H38', red, 4),
  // The ornament sits at x -5 because the gold frame runs from -22 to 12. Its heart repeats the
  // colour of the cover and so looks like an opening in the gold.
  book: () =>
    tilted(
      -8,
      piece(pill(-32, -40, 64, 80, 7), '#4E9E8A', 5) +
        slab(22, -34, 8, 68, 2, cream) +
        stroke('M-22 -30H12V30H-22Z', gold, 4) +
        move(-5, 0, flower(6, gold, '#4E9E8A'), 'scale(.5)'),
    ),
  // Listed from the bottom up: each book is 19 high and they are 20 apart. The straps run from the
  // top of the highest one at y -26 to 32, so another book means longer straps.
  books: () =>
    each(
      [
        [-34, 14, '#C8704E'],
        [-30, -6, '#E9C46A'],
        [-36, -26, '#6FA0A8'],
      ],
      ([x, y, c]) => piece(pill(x, y, 70, 19, 4), c, 4) + slab(x + 58, y + 5, 10, 9, 2, cream),
    ) + stroke('M-12 -26V32M14 -26V32', darkwood, 4),
  // The shaft goes on below the feather to y 56. After the turn that end lies near (-21, 52), just
  // to the left of the fist, where the nib stays visible.
  quill: () =>
    tilted(20, piece('M-2 40Q-26 -10 6 -72Q28 -30 6 22Z', '#FFF8EA', 4) + stroke('M-2 56L6 -56', '#C9A98A', 3.4)),
  brush: () => stroke('M0 50L0 -14', '#8A5640', 9) + piece('M-9 -14Q-10 -32 0 -50Q10 -32 9 -14Z', '#3E3448', 3),
  /** The rings of the sky around the earth. */
  spheres: () =>
    stroke('M0 34V56', bronze, 8) +
    gem(0, -8, 13, blue) +
    stroke(disc(0, -8, 38), bronze, 6) +
    tilted(-28, stroke(disc(4, -7, 38, 13), gold, 5)) +
    tilted(62, stroke(disc(-7, -4, 38, 13), tone(bronze, -0.15), 4)),
  // The hanging ring is painted before the disc, which covers its lowest part. The four marks run
  // from 28 to 36 out of the centre at (0, -2), between the inner circle and the rim at 39.
  astrolabe: () =>
    stroke(disc(0, -48, 8), bronze, 5) +
    piece(disc(0, -2, 39), gold, 5) +
    stroke(disc(0, -2, 28), tone(gold, -0.3), 4) +
    stroke('M-24 16L24 -20', '#8A5640', 7) +
    gem(0, -2, 6, '#8A5640') +
    stroke('M0 -30V-38M0 26V34M-28 -2H-36M28 -2H36', tone(gold, -0.3), 4),
  // Only the land is clipped to the ball. The gold band comes after the clip, because it runs from
  // x -40 to 40 and must pass over the edge at 36.
  globe: () =>
    stroke('M-30 30Q0 44 30 30M0 28V42', bronze, 6) +
    piece(disc(0, -4, 36), blue) +
    inside(disc(0, -4, 36), fill(continents, leaf)) +
    stroke('M-40 -22Q0 -10 40 12', gold, 5),
  /** Water climbs in it. */
  screw: () =>
    tilted(
      32,
      piece(pill(-17, -58, 34, 104, 8), '#D9A468', 4) +
        each([-44, -24, -4, 16], (y) => stroke(`M-17 ${y + 12}Q0 ${y + 10} 17 ${y - 4}`, darkwood, 7)) +
        stroke('M0 -58V-74H16', paint.iron, 7),
    ),
  // Each ridge runs from its point 60 percent of the way out, so that all aim at the origin: (-10,
  // -32) is joined to (-6, -19.2).
  shell: () =>
    piece('M-36 14Q-44 -34 0 -40Q42 -38 42 0Q38 34 -2 34Q-24 36 -36 14Z', '#F6D2B0', 5) +
    stroke('M40 4Q30 -24 4 -22Q-18 -18 -14 2Q-8 18 8 12Q20 4 10 -6', '#B5714E', 6) +
    each(
      [
        [-26, -18],
        [-10, -32],
        [12, -34],
      ],
      ([x, y]) => stroke(`M${x} ${y}L${x * 0.6} ${y * 0.6}`, '#DDA27C', 5),
    ),
  /** Glows in the dark. */
  tube: () =>
    oval(0, 2, 34, 46, '#8FF0C8', 'opacity="0.45"') +
    tilted(
      12,
      piece('M-13 -48H13V22Q12 38 0 38Q-12 38 -13 22Z', '#DDF4F2', 3) +
        piece('M-13 -12Q0 -6 13 -12V22Q12 38 0 38Q-12 38 -13 22Z', '#4FD8A0', 3) +
        slab(-17, -54, 34, 9, 4, '#BFD8DC'),
    ),
  /** A card with holes tells a machine what to do. */
  holes: () =>
    tilted(
      -8,
      piece('M-30 -48H24L32 -40V40H-30Z', '#F6E2B4', 4) +
        each(
          [
            [-18, -32],
            [0, -32],
            [18, -18],
            [-18, -18],
            [0, -4],
            [18, -4],
            [-18, 10],
            [18, 10],
            [0, 24],
            [-18, 24],
          ],
          ([x, y]) => slab(x - 4, y - 5, 8, 10, 2, '#6B5060'),
        ),
    ),

  // ---- healing ----
  mortar: () =>
    tilted(28, piece(pill(-6, -66, 13, 58, 6), '#C98F5C', 3)) +
    piece('M-36 -8H36Q34 30 12 32L18 42H-18L-12 32Q-34 30 -36 -8Z', '#D9CBC9', 5) +
    piece(disc(0, -8, 37, 9), '#F4EBE6', 2) +
    oval(0, -7, 26, 5, '#7CAF55'),

  // ---- making ----
  compass: () =>
    stroke('M0 -34L-20 38', paint.iron, 8) +
    stroke('M0 -34L20 38', tone(paint.iron, -0.2), 8) +
    gem(0, -36, 9, gold) +
    stroke('M-11 6Q0 12 11 6', gold, 5),
  /** A frame with a plumb line shows what is level. */
  level: () =>
    stroke('M-34 40L0 -46L34 40M-20 8H20', '#B9794A', 9) +
    stroke('M0 -40V16', '#5A3B47', 3) +
    piece('M-7 14H7L0 32Z', '#7F8FA8', 2),
  // A positive depth lightens the line along the top, a negative one darkens the joints between
  // the stones.
  bridge: () =>
    piece('M-44 34V-8Q0 -34 44 -8V34H30Q28 4 0 4Q-28 4 -30 34Z', '#D9C8B8', 5) +
    folds('#D9C8B8', 'M-44 -4Q0 -30 44 -4', 0.3, 6) +
    folds('#D9C8B8', 'M0 -18V2M-22 -12L-16 6M22 -12L16 6', -0.2, 3.4),
  /** The first pyramid rose in steps. */
  steps: () =>
    each(
      [
        [40, 34],
        [31, 18],
        [22, 2],
        [13, -14],
        [6, -28],
      ],
      ([half, y], i) => piece(pill(-half, y - 14, half * 2, 17, 3), tone('#EBC88A', i * 0.05), 3),
    ),
  // The head is painted over the handle, whose upper end at y -16 would otherwise show on it.
  mallet: () =>
    slab(-5, -16, 11, 66, 5, '#C98F5C') +
    piece('M-27 -50H27L22 -8Q0 0 -22 -8Z', '#9C6242', 5) +
    folds('#9C6242', 'M-22 -36H22', 0.25, 4),
  chisel: () => slab(-8, 4, 16, 44, 7, '#C98F5C') + piece('M-6 8V-30L-12 -60H12L6 -30V8Z', steel, 3),
  // The sheet leaves out the corner at (30, 28), where the ground beneath shows. The last fill
  // closes the same curve with a straight line and becomes the underside of the curled corner, so
  // its points must match those of the sheet.
  paper: () =>
    piece(pill(-40, -38, 80, 76, 5), '#B9794A', 4) +
    fill('M-30 -28H30V28H-30Z', '#E2BE86') +
    piece('M-30 -28H30V10Q16 12 14 28H-30Z', '#FFFBF0', 3) +
    fill('M30 10Q16 12 14 28Z', '#E9DCC4'),
  // The brush comes first, so the board hides its lower end. Its tilt swings the tip from (21,
  // -86) to about (59, -66), clear of the board.
  palette: () =>
    tilted(28, slab(18, -66, 6, 70, 3, '#B9794A') + piece('M14 -62Q14 -78 21 -86Q28 -78 28 -62Z', red, 2)) +
    piece('M-40 6Q-40 -34 4 -36Q42 -34 42 -4Q40 12 24 10Q12 12 16 24Q16 38 -4 38Q-38 36 -40 6Z', '#D9A468', 5) +
    each(
      [
        [-24, 4, '#FFF6E6'],
        [-16, -16, red],
        [4, -22, gold],
        [24, -14, blue],
        [-14, 22, '#5E9E52'],
      ],
      ([x, y, c]) => gem(x, y, 7.5, c),
    ),

  // ---- songs and stories ----
  lyre: () =>
    stroke('M-12 24Q-44 0 -28 -50M12 24Q44 0 28 -50', gold, 9) +
    stroke('M-34 -38H34', '#C98F5C', 8) +
    stroke('M-10 -36V16M0 -36V16M10 -36V16', cream, 3) +
    piece('M-26 14Q0 4 26 14Q26 42 0 42Q-26 42 -26 14Z', '#C9743F', 5),
  // Head and legs come before the shell, which covers where they join. The eye can also go before
  // it, since at x 43 it lies beyond the shell's edge at 34.
  tortoise: () =>
    piece('M26 4Q44 -12 50 4Q50 18 30 18Z', '#A8C25E', 3) +
    oval(43, 2, 2.6, 3.4, '#3E2A3A') +
    each([-24, 14], (x) => piece(pill(x, 12, 15, 18, 6), '#A8C25E', 3)) +
    piece('M-38 18Q-36 -26 -4 -28Q30 -26 34 18Q0 26 -38 18Z', '#8A6A4A', 5) +
    each(
      [
        [-18, -2],
        [2, -10],
        [18, 2],
        [0, 8],
      ],
      ([x, y]) => piece(disc(x, y, 8, 7), '#C9A25E', 2),
    ),
  /** Soldiers hide inside. */
  horse: () =>
    piece(
      'M-34 28V0Q-32 -14 -8 -12Q2 -20 6 -40L2 -52L16 -48Q36 -44 42 -28L36 -20L24 -24Q26 0 20 10V28H8V12H-20V28Z',
      '#C98F5C',
      5,
    ) +
    folds('#C98F5C', 'M-26 2H14M-6 -10V10', -0.22, 3.4) +
    stroke('M2 -48Q-8 -36 -8 -16', darkwood, 6) +
    oval(22, -36, 2.8, 3.4, '#3E2A3A') +
    slab(-42, 27, 76, 7, 3, '#9C6242') +
    each([-28, 20], (x) => gem(x, 38, 8, '#9C6242')),

  // ---- the wide world ----
  staff: () =>
    pole(
      -66,
      gem(0, 0, 8, wood) +
        move(
          10,
          24,
          stroke('M-10 -6L2 2', cream, 4) +
            piece('M-2 2Q10 2 8 12Q20 20 14 32Q2 42 -10 32Q-16 20 -4 12Q-6 4 -2 2Z', '#D9924A', 3),
        ),
    ),
  galley: () =>
    stroke('M0 14V-50', darkwood, 6) +
    piece('M-28 -44H28Q20 -20 28 2H-28Q-20 -20 -28 -44Z', cream, 4) +
    piece('M-46 4Q-20 18 24 14Q40 10 40 -12Q52 -8 46 14Q36 38 0 38Q-38 36 -46 4Z', '#4F9FC8', 5) +
    oval(34, 20, 4.5, 4.5, cream),
  // The red stripes are 10 wide and start every 20 from x -28, leaving cream between them. The
  // hull follows the mast and covers its foot, and the shields go on top of the hull.
  longship: () =>
    stroke('M0 14V-52', darkwood, 6) +
    inside(
      'M-28 -46H28V0H-28Z',
      fill('M-28 -46H28V0H-28Z', cream) + each([-28, -8, 12], (x) => slab(x, -46, 10, 46, 0, red)),
    ) +
    piece('M-44 -10Q-40 12 0 12Q40 12 44 -10Q48 -24 38 -26Q52 -36 54 -18Q50 38 0 38Q-50 38 -54 -12Z', '#A9683F', 5) +
    each([-26, -9, 9, 26], (x) => gem(x, 18, 7, gold)),
  /** The needle floats in a bowl. */
  needle: () =>
    piece(disc(0, -2, 40), '#B5573F', 5) +
    piece(disc(0, -2, 29), '#F3F6F2', 3) +
    tilted(34, fill('M-7 -2L0 -27L7 -2Z', red) + fill('M-7 -2L0 23L7 -2Z', '#4B4560')) +
    gem(0, -2, 5, gold),
  // The gold caps are last, because they cover the ends of the ribs and the flat edges of the body
  // at y -38 and 24.
  lantern: () =>
    stroke('M-12 -44Q0 -66 12 -44', darkwood, 5) +
    piece('M-18 -38Q-46 -8 -18 24H18Q46 -8 18 -38Z', '#EE5A45', 5) +
    fill('M0 -34Q-14 -8 0 20Q14 -8 0 -34Z', '#FFB36A') +
    folds('#EE5A45', 'M-12 -36Q-28 -8 -12 20M12 -36Q28 -8 12 20', -0.2, 3.4) +
    slab(-18, -46, 36, 10, 4, gold) +
    slab(-18, 20, 36, 10, 4, gold),
  rose: () =>
    stem() +
    piece('M-26 -30Q-30 -58 0 -60Q30 -58 26 -30Q20 -8 0 -8Q-20 -8 -26 -30Z', '#E8506A', 5) +
    stroke('M-14 -40Q0 -54 12 -42Q14 -28 0 -28Q-8 -32 -2 -38M-24 -28Q-10 -14 8 -18Q20 -20 24 -34', '#B5304E', 4.5),
  // The third number is the scale: at 0.84 a petal reaches about 25 instead of 30. The smaller
  // flowers come later in the list and so lie in front of the large one.
  blossoms: () =>
    stem() +
    each(
      [
        [0, -44, 1],
        [-20, -22, 0.84],
        [20, -20, 0.84],
      ],
      ([x, y, size]) => move(x, y, flower(3, '#E85AA0', cream), `scale(${size})`),
    ),
  // Berries later in the list overlap earlier ones; the one at (-2, -22) hides the end of the
  // stalk.
  berries: () =>
    stem() +
    mirrored(piece('M0 -6Q20 -24 36 -14Q24 4 0 -6Z', leaf, 3)) +
    each(
      [
        [-12, -30],
        [12, -32],
        [0, -48],
        [-2, -22],
        [-20, -14],
        [20, -12],
      ],
      ([x, y]) => gem(x, y, 9, '#6A5AB8'),
    ),
} satisfies Record<string, (skin: string) => string>;

/**
 * Grows by itself with either source, so a new entry or icon can be held at once. Where both have
 * the same name, held() takes the picture from things.
 */
export type Thing = keyof typeof things | IconName;
/** Things that have an icon need no picture of their own. */
export const held = (thing: Thing, skin: string) =>
  thing in things
    ? (things[thing as keyof typeof things] as (skin: string) => string)(skin)
    : icons[thing as IconName]();
