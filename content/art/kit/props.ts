// Small things that tell what a place does: goods, fences, fires. Placed by model x, y; a colour may replace the usual one.

import { paint, SHADE, tone } from './colour';
import { fence } from './fence';
import { type IconName, icons } from './icons';
import { flagpole, post } from './openings';
import { bush, grounded, palm, pine, tree } from './plants';
import { rock } from './rocks';
import { box, bulge, turned } from './solids';
import {
  blob,
  type Chance,
  each,
  fill,
  glow,
  line,
  move,
  n,
  oval,
  type Point,
  plump,
  points,
  slab,
  stroke,
  times,
} from './svg';
import { onLeft, onPlane, onRight, type View } from './view';

/**
 * The string is an SVG fragment, and later fragments paint over earlier ones, so the order of the
 * + terms in a prop is its depth order. Places are ground units until v.at projects them; numbers
 * added to a projected point are picture units, with y growing downwards. A prop that takes no
 * part in chance keeps `_r` so that the colour stays the fifth argument.
 */
export type Prop = (v: View, x: number, y: number, r: Chance, colour?: string) => string;
/**
 * No height is passed on, so the shadow stays on the ground even under parts that start higher up.
 */
const shadow = (v: View, x: number, y: number, size: number) => grounded(...v.at(x, y), size);

// ---- single things ----
/** A log lying along x. */
export function log(v: View, x: number, y: number, z: number, length: number, r = 8, colour = paint.wood): string {
  // The axis is raised by r so that the log rests on z instead of sinking halfway into it: with z
  // 15 and r 9 the axis runs at 24.
  const [a, b] = [v.at(x, y, z + r), v.at(x + length, y, z + r)];
  // The light streak is the same axis shifted in picture units, 1 to the left and, for r 8, 2.8
  // upwards.
  const light = [a, b].map(([p, q]): Point => [p - 1, q - r * 0.35]);
  // The cut end is drawn around 0, 0 because onPlane below puts that origin on the log's axis.
  const end = oval(0, 0, r, r, tone(colour, 0.45)) + oval(0, 0, r * 0.5, r * 0.5, tone(colour, 0.2));
  // The wide stroke, 1.9 r, gives nearly the full thickness and the narrower streak lies on it.
  // The disc comes last and sits 0.4 r past the end, so it covers where the strokes stop. Its
  // plane is upright and faces along x.
  return (
    stroke(line([a, b]), tone(colour, -0.2), r * 1.9) +
    stroke(line(light), tone(colour, 0.06), r * 0.9) +
    onPlane(v, [x + length + r * 0.4, y, z + r], [0, -1, 0], [0, 0, -1], end)
  );
}
/** A fruit, gem or other small round thing. */
export const ball = (x: number, y: number, r: number, colour: string) =>
  oval(x, y, r, r, tone(colour, -0.16)) +
  oval(x - r * 0.12, y - r * 0.16, r * 0.82, r * 0.8, colour) +
  oval(x - r * 0.32, y - r * 0.4, r * 0.3, r * 0.24, tone(colour, 0.6));
/**
 * Profiles are pairs of radius and height. The neck starts at 23 k while the body ends at 24 k;
 * that overlap keeps a gap from showing between the two, and since everything is multiplied by k
 * it holds at any scale.
 */
export const pot = (v: View, x: number, y: number, colour: string, k = 1) =>
  shadow(v, x, y, 12 * k) +
  bulge(v, x, y, 0, points(7 * k, 0, 12 * k, 8 * k, 12 * k, 16 * k, 6 * k, 24 * k), colour) +
  turned(v, x, y, 23 * k, points(6 * k, 0, 8 * k, 5 * k), tone(colour, 0.1));
/** A tall jar for oil and wine. */
const amphora = (v: View, x: number, y: number, colour: string) => {
  // The handles hang on the projected point 34 up the jar, then go on in picture units as mirror
  // images of each other. They are painted over the body but before the lip.
  const [a, b] = v.at(x, y, 34);
  const handles = stroke(
    `M${n(a - 6)} ${n(b - 8)}q-8 2 -5 12M${n(a + 6)} ${n(b - 8)}q8 2 5 12`,
    tone(colour, -0.2),
    3.5,
  );
  return (
    shadow(v, x, y, 12) +
    bulge(v, x, y, 0, points(4, 0, 12, 16, 13, 28, 5, 42), colour) +
    handles +
    turned(v, x, y, 42, points(5, 0, 8, 5), tone(colour, 0.1))
  );
};
/**
 * The heap is anchored at height 15, exactly the rim of the basket, whose radius widens from 12 to
 * 16 on the way up.
 */
const basket = (v: View, x: number, y: number, colour: string) => {
  const [a, b] = v.at(x, y, 15);
  // The balls overlap in list order. The last one is lowest in the picture and covers its
  // neighbours, so it reads as the one in front.
  const heap = each(points(-8, 0, 7, -1, -1, -5, 1, 3), ([p, q]) => ball(a + p, b + q, 6.5, colour));
  return shadow(v, x, y, 16) + turned(v, x, y, 0, points(12, 0, 16, 15), paint.wood) + heap;
};
/**
 * Here x, y is the centre, whereas a block starts at its corner, hence the half size taken off
 * both. Width and depth must stay equal because one drawing of boards serves both visible faces.
 */
const crate = (v: View, x: number, y: number, z = 0, size = 24, colour = paint.wood) => {
  const block = { x: x - size / 2, y: y - size / 2, z, w: size, d: size, h: size * 0.9 };
  // Art on a face has its origin at the foot and goes up into negative y. For size 24 the face is
  // 21.6 high, so the upper board lies at -18.6, which is 3 below the edge like the margins on the
  // other sides.
  const lid = 3 - size * 0.9;
  const boards = stroke(`M3 -3H${size - 3}V${lid}H3ZM3 -3L${size - 3} ${lid}`, tone(colour, -0.22), 3);
  return box(v, block, tone(colour, 0.12)) + onLeft(v, block, boards) + onRight(v, block, boards);
};
/**
 * The body is drawn around its own foot and only then moved into place. The tie at -20 crosses the
 * neck where the outline has narrowed to between -7 and 6.
 */
const sack = (v: View, x: number, y: number, colour = '#E8CDA0') => {
  const body = plump('M-13 2Q-17 -14 -7 -20L-9 -27Q0 -24 9 -27L6 -20Q17 -13 13 2Q0 8 -13 2Z', colour, { rim: 4 });
  return shadow(v, x, y, 14) + move(...v.at(x, y), body + stroke('M-6 -20H6', paint.wood, 3));
};
/**
 * Three rings are stacked: wood from 0 to 12, the hoop from 12 to 16, wood again up to 29. All
 * meet at radius 14, so there is no step at the hoop. An undefined colour falls back to wood,
 * which lets the props below pass theirs on unchecked.
 */
const barrel = (v: View, x: number, y: number, colour = paint.wood) =>
  shadow(v, x, y, 15) +
  turned(v, x, y, 0, points(11, 0, 14, 12), colour) +
  turned(v, x, y, 12, points(14, 0, 14, 4), paint.iron) +
  turned(v, x, y, 16, points(14, 0, 11, 13), colour);
/**
 * The foot of the flame lies around the origin, so scaling leaves it in place and only moves the
 * tip: at 0.6 it goes from -36 to -21.6.
 */
const flame = (size: number) =>
  move(
    0,
    0,
    fill('M-12 -2Q-14 -16 -4 -25Q-3 -18 2 -16Q2 -28 -1 -36Q14 -24 13 -6Q10 4 0 4Q-9 4 -12 -2Z', '#FF7F3F') +
      fill('M-6 0Q-8 -10 0 -18Q8 -9 6 0Q0 5 -6 0Z', '#FFE06A'),
    `scale(${size})`,
  );
/**
 * Only the origin of the art is projected; its size does not change with the view. Positive y
 * hangs below the point, and negative y stands above it, as the torch flame does.
 */
const hanging = (v: View, x: number, y: number, z: number, art: string) => move(...v.at(x, y, z), art);
/** Two posts and a pole between them; `art` hangs three times from it. */
const rack = (v: View, x: number, y: number, art: (i: number) => string) =>
  grounded(...v.at(x, y), 26, 10) +
  post(v, x - 24, y, 0, 46) +
  post(v, x + 24, y, 0, 46) +
  stroke(line([v.at(x - 28, y, 42), v.at(x + 28, y, 42)]), paint.wood, 5) +
  each([-14, 1, 16], (dx, i) => hanging(v, x + dx, y, 42, art(i)));
/**
 * The fish hangs by its head from the origin: the body narrows to 6 on either side at 20, then the
 * tail spreads to 10 at 30.
 */
const fish = (colour: string) =>
  plump('M0 -2Q9 8 6 20L10 30H-10L-6 20Q-9 8 0 -2Z', colour, { rim: 3 }) + oval(-2, 7, 1.8, 1.8, '#3E2A3A');

/** A sign on a post with the icon of a trade. */
export function tradeSign(v: View, x: number, y: number, sign: IconName): string {
  // Both shapes are drawn around the same centre. The cream field reaches 16 to each side and the
  // wood 21, which leaves a frame of 5.
  const board =
    plump('M-21 -18Q0 -22 21 -18V14Q0 18 -21 14Z', paint.wood, { rim: 3 }) +
    plump('M-16 -13Q0 -16 16 -13V9Q0 12 -16 9Z', paint.cream, { rim: 2 });
  // The board follows the post so that it hides the wood behind it. The icon is scaled down inside
  // the board's own group and therefore moves along with it.
  return (
    shadow(v, x, y, 10) +
    post(v, x, y, 0, 56, paint.darkwood, 4) +
    hanging(v, x, y, 54, board + move(0, -2, icons[sign](), 'scale(.27)'))
  );
}

/**
 * `satisfies` gives the arrow functions their parameter types from Prop and still keeps the exact
 * key names in the type of the object.
 */
export const props = {
  // The upper log touches both lower ones. Its axis is 10 away from theirs along y and must be two
  // radii, 18, away in all, so it lies √(18² - 10²), about 15, higher. Changing the radius or the
  // spacing means working out that 15 again.
  logs: (v, x, y) =>
    grounded(...v.at(x, y), 40, 20) +
    log(v, x - 30, y - 10, 0, 56, 9) +
    log(v, x - 26, y + 10, 0, 56, 9, '#C58752') +
    log(v, x - 28, y, 15, 56, 9, '#B06F45'),
  // Layers rise by 7 while a plank is 6 thick, which leaves a thin gap. Odd layers shift by 4 and
  // 3 so the edges do not line up: layer 3 starts at x - 26 and z 21.
  planks: (v, x, y) =>
    grounded(...v.at(x, y), 38, 18) +
    times(4, (i) =>
      box(
        v,
        { x: x - 30 + (i % 2) * 4, y: y - 14 + (i % 2) * 3, z: i * 7, w: 60, d: 26, h: 6 },
        i % 2 ? '#E9BE86' : '#D9A468',
      ),
    ),
  // The stones go from the highest in the picture to the lowest, b - 6, b, b + 8, so nearer ones
  // overlap those behind.
  stones: (v, x, y, r, colour = paint.stone) => {
    const [a, b] = v.at(x, y);
    return rock(a - 14, b - 6, r, 0.75, colour) + rock(a + 14, b, r, 0.6, colour) + rock(a - 4, b + 8, r, 0.5, colour);
  },
  // Three blocks stand on the ground. The fourth has z 18, the height of a block, and comes last
  // because it rests on the others.
  blocks: (v, x, y, _r, colour = '#E4D6C4') =>
    grounded(...v.at(x, y), 34, 16) +
    each(
      [
        [-14, -14, 0],
        [10, -10, 0],
        [-12, 10, 0],
        [-6, -8, 18],
      ],
      ([dx, dy, z]) => box(v, { x: x + dx - 10, y: y + dy - 10, z, w: 22, d: 22, h: 18 }, colour),
    ),
  clay: (v, x, y) =>
    pot(v, x - 14, y, '#E08A5B', 1.1) + pot(v, x + 12, y - 4, '#D4744F') + pot(v, x + 4, y + 18, '#F0A86E', 0.8),
  pots: (v, x, y, _r, colour = paint.teal) => pot(v, x, y, colour) + pot(v, x + 18, y - 8, '#E08A5B', 0.8),
  // One colour makes three jars that can be told apart, since two of them are toned lighter and
  // darker from it. The nearest jar is painted last.
  jars: (v, x, y, _r, colour = '#E08A5B') =>
    amphora(v, x - 14, y - 6, colour) +
    amphora(v, x + 10, y - 10, tone(colour, 0.15)) +
    amphora(v, x, y + 12, tone(colour, -0.06)),
  // A given colour changes the first basket only; the second keeps its yellow for contrast.
  fruit: (v, x, y, _r, colour = '#EE5A4A') => basket(v, x - 14, y, colour) + basket(v, x + 14, y + 4, '#F7B23C'),
  baskets: (v, x, y, _r, colour = '#F1DAB2') =>
    basket(v, x - 16, y - 4, colour) + basket(v, x + 10, y - 12, tone(colour, -0.1)) + basket(v, x + 6, y + 16, colour),
  // The third crate stands on the first, which is 24 × 0.9 = 21.6 high, so 22 just clears its top.
  // A larger lower crate would need a higher z.
  crates: (v, x, y) =>
    grounded(...v.at(x, y), 32, 16) +
    crate(v, x - 12, y - 12) +
    crate(v, x + 16, y - 4, 0, 20) +
    crate(v, x - 10, y - 10, 22, 18),
  sacks: (v, x, y, _r, colour = '#E8CDA0') =>
    sack(v, x - 12, y - 8, colour) +
    sack(v, x + 12, y - 4, tone(colour, 0.15)) +
    sack(v, x, y + 12, tone(colour, -0.08)),
  barrel: (v, x, y, _r, colour) => barrel(v, x, y, colour),
  barrels: (v, x, y, _r, colour) =>
    barrel(v, x - 14, y - 8, colour) + barrel(v, x + 16, y - 10, colour) + barrel(v, x + 2, y + 14, colour),
  // The two straws lean inwards as they rise, from y + 14 to y + 10 and y + 8, because the stack
  // itself narrows from radius 22 to 17.
  hay: (v, x, y) =>
    shadow(v, x, y, 24) +
    bulge(v, x, y, 0, points(20, 0, 22, 8, 17, 26, 5, 36), paint.thatch) +
    stroke(line([v.at(x, y + 14, 4), v.at(x, y + 10, 22)]), tone(paint.thatch, -0.2), 3) +
    stroke(line([v.at(x - 8, y + 14, 6), v.at(x - 6, y + 8, 20)]), tone(paint.thatch, 0.4), 3),
  // The lower bars cover -14 to -2 and 2 to 14 along y. The upper one covers -6 to 6 at their
  // height of 9, so it bridges the gap and rests 4 deep on each.
  ingots: (v, x, y, _r, colour = paint.bronze) =>
    grounded(...v.at(x, y), 26, 13) +
    each(
      [
        [-14, -8, 0],
        [-14, 8, 0],
        [-14, 0, 9],
      ],
      ([dx, dy, z]) => box(v, { x: x + dx, y: y + dy - 6, z, w: 30, d: 12, h: 9 }, colour),
    ),
  // Each layer is smaller and lighter than the last and moves up and to the left, which builds the
  // lit side. All three outlines draw on r.
  heap: (v, x, y, r, colour = '#E9DFD2') => {
    const [a, b] = v.at(x, y);
    return (
      shadow(v, x, y, 26) +
      fill(blob(a, b - 6, 28, 15, r), tone(colour, -0.16)) +
      fill(blob(a - 2, b - 13, 20, 12, r), colour) +
      fill(blob(a - 6, b - 18, 9, 5, r), tone(colour, 0.4))
    );
  },
  // The crate has to come first, as the gems lie over its top.
  gems: (v, x, y, _r, colour = '#F6B64A') => {
    const [a, b] = v.at(x, y, 14);
    return (
      crate(v, x, y, 0, 30) + each(points(-9, 0, 8, 1, 0, -6, -2, 5), ([p, q]) => ball(a + p, b - 6 + q, 6, colour))
    );
  },
  fire: (v, x, y) => {
    const [a, b] = v.at(x, y);
    // The light is painted first so that stones, wood and flame keep their own colours on top of
    // it.
    const light = oval(
      a,
      b,
      46,
      28,
      glow(a, b, 46, [
        [0, '#FFD36A', 0.75],
        [1, '#FFD36A', 0],
      ]),
    );
    // Steps of 0.9 radians put the seventh stone at 5.4, leaving about 0.88 to the full circle, so
    // the ring closes evenly. Stones 1 to 3 are in front, where the sine is positive, and are
    // darker; 4 to 6 lie behind and are lighter.
    const stones = times(7, (i) =>
      oval(a + 20 * Math.cos(i * 0.9), b + 12 * Math.sin(i * 0.9), 7, 5.5, tone(paint.stone, i > 3 ? 0.2 : -0.12)),
    );
    const wood = stroke(
      `M${n(a - 12)} ${n(b + 4)}L${n(a + 12)} ${n(b - 3)}M${n(a - 12)} ${n(b - 3)}L${n(a + 12)} ${n(b + 4)}`,
      paint.darkwood,
      6,
    );
    return light + stones + wood + move(a, b, flame(1));
  },
  // The bowl starts at 38 and is 8 high, so the flame at 46 stands exactly on its rim.
  torch: (v, x, y) =>
    shadow(v, x, y, 8) +
    post(v, x, y, 0, 40) +
    turned(v, x, y, 38, points(5, 0, 9, 8), paint.bronze) +
    hanging(v, x, y, 46, flame(0.6)),
  // Chance is used only when no colour is given.
  banner: (v, x, y, r, colour) =>
    shadow(v, x, y, 8) + flagpole(v, x, y, 0, 84, colour ?? r.pick([paint.red, paint.teal, paint.blue])),
  // Inside these functions `rack` means the helper above, not this entry, since object keys are
  // not names in scope. The same goes for barrel, bush, tree, palm, pine and fence.
  rack: (v, x, y) =>
    rack(v, x, y, (i) => plump('M-6 0H6Q9 14 0 26Q-9 14 -6 0Z', i === 1 ? '#E9B07C' : '#F2927A', { rim: 3 })),
  fishrack: (v, x, y) => rack(v, x, y, (i) => fish(i === 1 ? '#8FC0DA' : '#F2A98A')),
  // The first cloth takes the colour and the other two stay gold and teal. The helper counts from
  // 0 to 2, so the fallback is only there for the type.
  cloth: (v, x, y, _r, colour = paint.violet) =>
    rack(v, x, y, (i) => plump('M-8 -2H8V30Q0 34 -8 30Z', [colour, paint.gold, paint.teal][i] ?? colour, { rim: 3 })),
  // One hide fills the whole rack: it is 44 wide and hangs from the middle place, while the outer
  // two stay bare.
  hides: (v, x, y, _r, colour = paint.hide) =>
    rack(v, x, y, (i) => (i === 1 ? plump('M-22 2H22L17 14L22 34H8L0 28L-8 34H-22L-17 14Z', colour, { rim: 4 }) : '')),
  wheels: (v, x, y) => {
    const [a, b] = v.at(x, y);
    // The lighter ovals sit 2 to the left of the dark one. On the left both edges meet at -19, on
    // the right they end at 15 and 19, and that strip of 4 shows as the thickness of the wheel.
    const wheel = (dx: number, dy: number) =>
      move(
        a + dx,
        b + dy,
        oval(0, 0, 19, 21, tone(paint.wood, -0.2)) +
          oval(-2, -1, 17, 19, paint.wood) +
          oval(-2, -1, 12, 14, '#F0D3A6') +
          stroke('M-2 -14V12M-13 -1H9M-10 -10L6 8M6 -10L-10 8', paint.wood, 3.5) +
          oval(-2, -1, 4, 4, paint.darkwood),
      );
    return shadow(v, x, y, 26) + wheel(14, -18) + wheel(-10, -14);
  },
  ropes: (v, x, y, _r, colour = '#DDB878') => {
    const [a, b] = v.at(x, y);
    // The turns are stacked upwards, 6 apart. Each one covers the dark hole of the turn beneath
    // it, so only the topmost hole can be seen.
    const coil = (dx: number, dy: number) =>
      times(
        3,
        (i) =>
          oval(a + dx, b + dy - i * 6, 17, 10, tone(colour, i % 2 ? 0.1 : -0.12)) +
          oval(a + dx, b + dy - i * 6 - 1, 8, 4.5, tone(colour, -0.35)),
      );
    return shadow(v, x, y, 24) + coil(14, -8) + coil(-12, 2);
  },
  // Each bone is a thick curve with a thin pale one starting 2 further left, which gives it a lit
  // edge.
  bones: (v, x, y) => {
    const [a, b] = v.at(x, y);
    return (
      grounded(a, b, 24, 10) +
      each(
        [-16, 0, 16],
        (dx) =>
          stroke(`M${n(a + dx)} ${n(b)}q10 -22 -4 -44`, '#F3E7D3', 7) +
          stroke(`M${n(a + dx - 2)} ${n(b)}q8 -22 -4 -42`, '#FFFBF0', 2.5),
      )
    );
  },
  totem: (v, x, y, _r, colour = paint.red) => {
    // A belt has the same radius at both ends. The four stack without gaps, at 0, 34, 68 and 102,
    // and end at 128; a change in one height moves all that stand above it, faces included.
    const belt = (z: number, h: number, c: string, reach = 11) => turned(v, x, y, z, points(reach, 0, reach, h), c);
    const face = (z: number) =>
      hanging(
        v,
        x,
        y,
        z,
        oval(-5, 0, 3.4, 4, '#FFF6E2') +
          oval(6, 1, 3.4, 4, '#FFF6E2') +
          oval(-5, 0.5, 1.6, 2, '#3E2A3A') +
          oval(6, 1.5, 1.6, 2, '#3E2A3A') +
          stroke('M-5 11Q1 15 6 12', '#3E2A3A', 2.6),
      );
    const [a, b] = v.at(x, y, 112);
    const wings =
      fill(`M${n(a)} ${n(b + 12)}l-34 -12l6 16l28 12Z`, tone(colour, 0.1)) +
      fill(`M${n(a)} ${n(b + 12)}l34 -12l-6 16l-28 12Z`, tone(colour, -0.18));
    // The wings come between the second and third belts, so the later belts cover their roots.
    // Faces are painted after all belts, or the wood would hide them.
    return (
      shadow(v, x, y, 20) +
      belt(0, 34, paint.wood, 12) +
      belt(34, 34, colour) +
      wings +
      belt(68, 34, '#E9B96A') +
      belt(102, 26, paint.teal, 10) +
      face(22) +
      face(54) +
      face(88) +
      face(118)
    );
  },
  // The water lies at 18, level with the top of the wall, and is narrower than its radius of 20,
  // which leaves the rim visible. Posts come after the water and the roof covers their heads.
  well: (v, x, y, _r, colour = paint.red) =>
    shadow(v, x, y, 24) +
    turned(v, x, y, 0, points(20, 0, 20, 18), paint.stone) +
    oval(...v.at(x, y, 18), 14, 9.5, '#3F6F94') +
    post(v, x - 16, y, 10, 42) +
    post(v, x + 16, y, 10, 42) +
    turned(v, x, y, 50, points(27, 0, 3, 20), colour),
  // Parts overlap a little in height to hide the joints: the stem starts at 10, below the water at
  // 12, and reaches 34, inside the bowl that starts at 32. That bowl ends at 39, with its water
  // just above at 40.
  fountain: (v, x, y) =>
    shadow(v, x, y, 34) +
    turned(v, x, y, 0, points(32, 0, 32, 12), paint.marble) +
    oval(...v.at(x, y, 12), 27, 18, '#7FD4EA') +
    turned(v, x, y, 10, points(6, 0, 5, 24), paint.marble) +
    turned(v, x, y, 32, points(4, 0, 16, 7), paint.marble) +
    oval(...v.at(x, y, 40), 13, 8, '#A9E6F2') +
    hanging(v, x, y, 42, stroke('M0 0V-12M-3 -10Q-14 -10 -15 6M3 -10Q14 -10 15 6', '#D9F6FB', 4)),
  // The figure starts at 24, slightly over the plinth's 22, but its foot curves below its own
  // origin and so settles onto the top face.
  statue: (v, x, y, _r, colour = '#F4EBDD') =>
    shadow(v, x, y, 20) +
    box(v, { x: x - 14, y: y - 14, w: 28, d: 28, h: 22 }, tone(colour, -0.08)) +
    hanging(
      v,
      x,
      y,
      24,
      plump('M-13 4Q-16 -24 -9 -34Q0 -39 9 -34Q16 -24 13 4Q0 9 -13 4Z', colour, { rim: 4 }) +
        plump('M-9 -43Q-10 -56 0 -57Q10 -56 9 -43Q0 -34 -9 -43Z', colour, { rim: 3 }) +
        stroke('M10 -30L20 -50', colour, 6) +
        oval(20, -52, 4, 4, paint.gold),
    ),
  // The lower lip of the bell curves down to 32 in the middle, so the clapper, centred at 33 with
  // radius 5, sticks out beneath it.
  bell: (v, x, y, _r, colour = paint.bronze) =>
    shadow(v, x, y, 28) +
    post(v, x - 24, y, 0, 66, paint.darkwood, 5) +
    post(v, x + 24, y, 0, 66, paint.darkwood, 5) +
    stroke(line([v.at(x - 30, y, 64), v.at(x + 30, y, 64)]), paint.wood, 8) +
    hanging(
      v,
      x,
      y,
      58,
      plump('M-7 0Q0 -5 7 0Q10 18 20 28Q0 36 -20 28Q-10 18 -7 0Z', colour, { rim: 5 }) +
        oval(0, 33, 5, 5, tone(colour, -0.3)),
    ),
  // A shield reaches 14 above its centre. Moving it down by 16 lets it hang 2 below the pole.
  shields: (v, x, y) =>
    rack(v, x, y, (i) =>
      move(
        0,
        16,
        plump('M-13 0a13 14 0 1 1 26 0a13 14 0 1 1 -26 0Z', [paint.red, paint.blue, paint.gold][i] ?? paint.red, {
          rim: 3,
        }) + oval(0, 0, 4.5, 4.5, '#FFE9B0'),
      ),
    ),
  // A given colour tints only the band across the sail; hull and canvas stay the same. The hull is
  // painted last, in front of mast and sail.
  boat: (v, x, y, _r, colour = paint.red) => {
    const hull = plump('M-46 -12Q0 0 48 -12Q36 16 6 16H-12Q-38 14 -46 -12Z', paint.wood, { rim: 5 });
    const sail =
      plump('M4 -82Q44 -58 36 -22H4Z', paint.cream, { rim: 4 }) +
      fill('M5 -58Q34 -52 37 -40L37 -32Q30 -38 5 -42Z', colour);
    return hanging(
      v,
      x,
      y,
      0,
      oval(6, 12, 54, 12, SHADE, 'opacity="0.2"') + stroke('M0 -8V-86', paint.darkwood, 5) + sail + hull,
    );
  },
  anvil: (v, x, y) =>
    shadow(v, x, y, 16) +
    turned(v, x, y, 0, points(13, 0, 12, 16), paint.darkwood) +
    box(v, { x: x - 14, y: y - 6, z: 16, w: 28, d: 12, h: 10 }, paint.iron),
  // The upper stone ends at 22, and the bar at 20 lies partly in it. It runs to x + 40, past the
  // lower stone's radius of 28, so it sticks out as a handle.
  millstone: (v, x, y) =>
    shadow(v, x, y, 30) +
    turned(v, x, y, 0, points(28, 0, 28, 10), paint.stone) +
    turned(v, x, y, 10, points(18, 0, 18, 12), tone(paint.stone, 0.15)) +
    log(v, x - 4, y, 20, 44, 4),
  // The near side of the bed is at y + 14. The wheels stand at y + 16, just outside it, and are
  // painted last; no far wheels are drawn.
  cart: (v, x, y, _r, colour = '#E9C796') =>
    shadow(v, x, y, 32) +
    box(v, { x: x - 30, y: y - 14, z: 14, w: 56, d: 28, h: 16 }, paint.wood, { art: 'planks' }) +
    each([-14, 0, 12], (dx, i) => hanging(v, x + dx, y, 34, oval(0, 0, 12, 8, tone(colour, i * 0.12)))) +
    each([-18, 14], (dx) =>
      hanging(
        v,
        x + dx,
        y + 16,
        11,
        oval(0, 0, 11, 13, paint.darkwood) + oval(-1, 0, 7.5, 9.5, '#D9A468') + oval(-1, 0, 3, 3.5, paint.darkwood),
      ),
    ),
  // The cut face is centred on the upper edge of the trunk and is half a unit wider on each side,
  // so it hides that edge.
  stump: (v, x, y) => {
    const [a, b] = v.at(x, y);
    const top = oval(a, b - 10, 9.5, 6, '#F0C690') + oval(a, b - 10, 5, 3, paint.wood);
    return grounded(a, b, 13) + slab(a - 9, b - 10, 18, 13, 5, paint.darkwood) + top;
  },
  // A given colour wins. Otherwise there is a 0.4 chance that one of three colours is picked for
  // the bush.
  bush: (v, x, y, r, colour) =>
    bush(...v.at(x, y), r, 1, colour ?? (r.chance(0.4) ? r.pick([paint.red, paint.pink, '#FFFFFF']) : '')),
  tree: (v, x, y, r) => tree(...v.at(x, y), r, 0.85),
  palm: (v, x, y, r) => palm(...v.at(x, y), r, 0.9),
  pine: (v, x, y, r) => pine(...v.at(x, y), r, 0.85),
  // The two pairs are the ends of a stretch 72 long, centred on x.
  fence: (v, x, y) => fence(v, points(x - 36, y, x + 36, y)),
} satisfies Record<string, Prop>;
