// Stone, clay and ore as they lie on the three kinds of ground.
import { mix, tone } from './colour';
import { type Cover, type Growth, rubble, type Thing } from './growth';
import { grounded } from './plants';
import { rock } from './rocks';
import {
  area,
  blob,
  type Chance,
  each,
  fill,
  inside,
  move,
  n,
  oval,
  type Point,
  plump,
  points,
  soft,
  stroke,
} from './svg';

/** One piece of a deposit: how large, and how much taller than wide. */
type Stone = (size: number, tall: number) => Growth;
/**
 * A left-out `tall` counts as 1 in `lay`. Stones are listed roughly from the back to the front.
 */
type Plan = readonly (readonly [x: number, y: number, size: number, tall?: number])[];

/** Scattered; one great rock with small ones at its feet; and two groups with a path between. */
const FIELD: Plan = [
  [-96, -40, 1.5],
  [8, -62, 1.7, 1.2],
  [104, -32, 1.4],
  [-140, 22, 1.1],
  [-34, 0, 1.5],
  [60, 8, 1.7],
  [142, 40, 1],
  [-72, 60, 1.3],
  [30, 70, 1.2],
];
const CRAG: Plan = [
  [-58, -48, 2.1, 1.5],
  [26, -58, 2.9, 1.5],
  [100, -30, 2, 1.2],
  [-122, -8, 1.3],
  [-30, 2, 1.6, 1.2],
  [58, 16, 1.5],
  [142, 28, 0.9],
  [-96, 46, 0.8],
  [6, 56, 0.9],
];
/**
 * The path runs through the middle: at the front the nearest stones are at x -58 and 126, further
 * back at -78 and 92.
 */
const GATE: Plan = [
  [-104, -56, 2, 1.5],
  [92, -60, 2.2, 1.6],
  [-144, -8, 1.7, 1.3],
  [-78, -4, 1.3],
  [146, -12, 1.5, 1.2],
  [92, 6, 1.6],
  [-122, 44, 1.2],
  [-58, 52, 0.7],
  [126, 50, 1],
];
/**
 * Fixes size and height of each stone now; position and `r` come only when the returned `draw` is
 * called.
 */
const lay = (plan: Plan, stone: Stone): Thing[] =>
  plan.map(([x, y, size, tall = 1]) => ({ at: [x, y], draw: stone(size, tall), rest: rubble }));

/** What the three kinds of ground leave on a stone, and the bare floor between the stones. */
const GROUNDS = {
  Meadow: { cap: '#A3CF5E', floor: '#CBBF96' },
  Sand: { cap: '', floor: '#E6C78C' },
  Snow: { cap: '#FBFEFF', floor: '#C9D3E4' },
} as const;
export type Place = keyof typeof GROUNDS;

/** Every third stone is covered. */
const plain =
  (colour: string, cap: string): Stone =>
  (size, tall) =>
  (x, y, r) =>
    rock(x, y, r, size, colour, tall, r.chance(0.6) ? cap : '');
/** Seams of metal run down its front. */
const veined =
  (metal: string, stone: string, cap: string): Stone =>
  (size, tall) =>
  (x, y, r) => {
    // Seams and grains are given as parts of these two, so they keep their places on a stone of
    // any size.
    const [w, h] = [18 * size, 26 * size * tall];
    // Goes from `up` to `down`, both parts of the height, in three equal drops with a kink between
    // them. At size 1.5 the first seam starts 24.18 above the foot and falls 3 times 7.28, ending
    // 2.34 above it. Three strokes, wide and dark to thin and light, make it look raised.
    const seam = (at: number, up: number, down: number) => {
      const d = `M${n(x + at * w)} ${n(y - up * h)}l${n(w * 0.2)} ${n((h * (up - down)) / 3)}l${n(-w * 0.26)} ${n((h * (up - down)) / 3)}l${n(w * 0.16)} ${n((h * (up - down)) / 3)}`;
      return stroke(d, tone(metal, -0.2), 8) + stroke(d, metal, 5) + stroke(d, tone(metal, 0.35), 1.8);
    };
    const grain = ([dx, dy]: Point) =>
      oval(x + dx * w, y - dy * h, 4.6, 3.8, tone(metal, 0.12)) +
      oval(x + dx * w - 1, y - dy * h - 1.2, 1.9, 1.5, tone(metal, 0.5));
    // Small stones have room for one seam only; the second needs a size above 1.2.
    const metals =
      seam(-0.55, 0.62, 0.06) +
      (size > 1.2 ? seam(0.02, 0.5, 0) : '') +
      each(points(-0.95, 0.3, 0.4, 0.3, 0.75, 0.06), grain);
    return rock(x, y, r, size, stone, tall, r.chance(0.5) ? cap : '') + metals;
  };
/** Nodules in white chalk. */
const nodules =
  (cap: string): Stone =>
  (size, tall) =>
  (x, y, r) =>
    rock(x, y, r, size, '#ECE4D8', tall, cap) +
    each(points(-0.62, 0.2, -0.16, 0.42, 0.06, 0.04, -0.4, 0.62), ([dx, dy]) => {
      // The places spread with the stone, but each nodule stays 7.5 by 5.5, so a larger rock shows
      // the same lumps further apart.
      const [a, b] = [x + dx * 22 * size, y - dy * 24 * size * tall];
      return fill(blob(a, b, 7.5, 5.5, r), '#56536B') + oval(a - 2, b - 2, 2.6, 1.7, '#8C8AA3');
    });
/** Pointed columns, three from one foot; `snow` has drifted round it. */
const crystal =
  (colour: string, snow: string): Stone =>
  (size, tall) =>
  (x, y, r) => {
    // Width grows more slowly than size, and height takes the root of `tall`: size 2.9 gives k of
    // about 2.1, and tall 1.5 adds 22 percent, not 50. One `lean` is shared by the three columns,
    // so they tip together.
    const [k, lean] = [size ** 0.7, r(-3, 3)];
    const column = (dx: number, high: number, tilt: number) => {
      const [left, right, up] = [(dx - 13) * k, (dx + 13) * k, -high * k * Math.sqrt(tall)];
      const top: Point = [dx * k + tilt * 1.4, up];
      const body = soft([[left, 0], [left + 2 + tilt, up * 0.7], top, [right - 1 + tilt, up * 0.66], [right, 2]], 4);
      const lee = area([top, [right * 2 + 20, up * 0.7], [right * 2 + 20, 9], [dx * k + 1, 9]]);
      return inside(body, fill(body, tone(colour, 0.14)) + fill(lee, tone(colour, -0.2)));
    };
    // The tallest comes last and covers the inner feet of the two beside it, which lean outwards.
    const columns = column(-18, 36, -8 + lean) + column(17, 42, 8 + lean) + column(0, 62, lean);
    const drift = snow && fill(blob(x - 4, y + 3, 30 * k, 9 * k, r), snow);
    const shine = oval(x - 4, y - 40 * k, 3, 5, '#FFFFFF', 'opacity="0.75"');
    // The columns are drawn round 0, 0 and need `move`; shine and drift already hold their final
    // place and must stay out of it.
    return grounded(x, y + 2, 34 * k, 13 * k) + move(x, y, columns) + shine + drift;
  };
/** Broken plates with sharp edges, leaning on each other. */
const shards =
  (colour: string, snow: string): Stone =>
  (size, tall) =>
  (x, y, r) => {
    const plate = (dx: number, w: number, high: number, lean: number, light: number) => {
      const up = -high * size * Math.sqrt(tall);
      // `a` counts in widths of the plate, `b` in height. The lean grows with height, from nothing
      // at the foot to all of it at the tip: at size 1.5 a lean of 14 moves the tip by 21.
      const corner = (a: number, b: number): Point => [x + dx * size + a * w * size + lean * size * (b / up), y + b];
      const face = area([
        corner(-1, 0),
        corner(-0.9, up * 0.62),
        corner(-0.1, up),
        corner(0.8, up * 0.74),
        corner(1, 3),
      ]);
      // Shares three corners with `face`, so the dark side meets the outline of the plate without
      // a gap. It must be painted second, as it covers the right part of the face.
      const edge = area([
        corner(-0.1, up),
        corner(0.8, up * 0.74),
        corner(1, 3),
        corner(0.5, 6),
        corner(0.34, up * 0.66),
      ]);
      return fill(face, tone(colour, light + 0.12)) + fill(edge, tone(colour, light - 0.2));
    };
    const drift = snow && fill(blob(x, y + 4, 30 * size, 8 * size, r), snow);
    return (
      grounded(x, y + 3, 32 * size, 13 * size) +
      plate(12, 13, 34, 14, -0.06) +
      plate(-12, 14, 30, -12, 0.02) +
      plate(0, 12, 42, r(-5, 5), 0.1) +
      drift
    );
  };

const clay =
  (colour: string, cap: string): Stone =>
  (size) =>
  (x, y, r) => {
    // `tall` is not used: a heap of clay is low under every plan, and only `size` counts.
    const [w, h] = [31 * size, 21 * size];
    const heap = plump(blob(x, y - h * 0.5, w, h, r), colour, { rim: 7, light: 0.24, dark: 0.2 });
    const spade = stroke(
      `M${n(x - w * 0.5)} ${n(y - h * 0.2)}q${n(w * 0.4)} ${n(h * 0.4)} ${n(w * 0.9)} ${n(h * 0.1)}`,
      tone(colour, -0.2),
      4,
    );
    // Snow on top where a cap is given, otherwise a soft gleam in the colour of the clay.
    const shine = cap
      ? fill(blob(x - w * 0.14, y - h * 1.12, w * 0.62, h * 0.34, r), cap)
      : oval(x - w * 0.26, y - h * 0.92, w * 0.34, h * 0.24, tone(colour, 0.3), 'opacity="0.7"');
    return grounded(x, y + 4, w * 1.05, h * 0.8) + heap + spade + shine;
  };

/** White cliffs with grey veins, and blocks that have broken off. */
const marble =
  (colour: string, cap: string): Stone =>
  (size, tall) =>
  (x, y, r) =>
    size < 1.25 ? block(x, y, size * r(0.9, 1.1), colour, cap) : cliff(x, y, r, size, tall, colour, cap);
/**
 * The rock is made a tenth taller than the height the veins are measured by, which keeps their
 * upper ends below the top. With no cap the top is white.
 */
function cliff(x: number, y: number, r: Chance, size: number, tall: number, colour: string, cap: string): string {
  const [w, h] = [16 * size, 22 * size * tall];
  const vein = (dx: number, up: number) =>
    `M${n(x + dx * w)} ${n(y - up * h)}q${n(w * 0.3)} ${n(h * 0.1)} ${n(w * 0.24)} ${n(h * 0.34)}t${n(w * 0.3)} ${n(h * 0.26)}`;
  const veins = stroke(vein(-1, 0.8) + vein(-0.5, 0.62) + vein(0.3, 0.66), tone(colour, -0.2), 3.5, 'opacity="0.8"');
  return rock(x, y, r, size, colour, tall * 1.1, cap || '#FFFFFF') + veins;
}
/**
 * Left, right and top face meet at one near corner, 0, -h + d. All three use it, so a change to
 * `w`, `d` or `h` keeps the block closed.
 */
function block(x: number, y: number, size: number, colour: string, cap: string): string {
  const [w, d, h] = [24 * size, 12 * size, 20 * size];
  const side = (...numbers: number[]) =>
    soft(
      points(...numbers).map(([a, b]): Point => [x + a, y + b]),
      3,
    );
  return (
    grounded(x, y + 2, w * 1.15, d * 1.5) +
    fill(side(-w, -h, 0, -h + d, 0, d, -w, 0), tone(colour, 0.04)) +
    fill(side(0, -h + d, w, -h, w, 0, 0, d), tone(colour, -0.2)) +
    fill(side(-w, -h, 0, -h - d, w, -h, 0, -h + d), cap || '#FFFFFF')
  );
}

interface Deposit {
  /** By ground; no kind lies the same way twice. */
  plans: Readonly<Record<Place, Plan>>;
  /**
   * Gets the cap of the ground but may pass on an empty one. Several kinds do so except in snow,
   * so that no moss grows on them.
   */
  stone: (place: Place, cap: string) => Stone;
  floor?: string;
}
/**
 * Each row and each column holds all three plans once: a kind lies differently on every ground,
 * and kinds with different rows differ on the same ground.
 */
const [first, second, third] = [
  { Meadow: FIELD, Sand: CRAG, Snow: GATE },
  { Meadow: CRAG, Sand: GATE, Snow: FIELD },
  { Meadow: GATE, Sand: FIELD, Snow: CRAG },
] as const;
/**
 * The names here are the first half of the keys in `ores`, so renaming one changes the key by
 * which its covers are found.
 */
const deposits = {
  StoneOre: { plans: first, stone: (place, cap) => plain(place === 'Sand' ? '#D9A777' : '#B5ABB8', cap) },
  Flint: {
    plans: second,
    // Two different stones under one name: chalk with nodules in the meadow, bare broken plates on
    // sand, and the same plates with a drift in snow.
    stone: (place, cap) => (place === 'Meadow' ? nodules(cap) : shards('#6F6C84', place === 'Snow' ? cap : '')),
    floor: '#EFE8DC',
  },
  Clay: {
    plans: first,
    stone: (place, cap) => clay(place === 'Sand' ? '#E39A55' : '#DE8A5A', place === 'Snow' ? cap : ''),
    floor: '#C98A5F',
  },
  CopperOre: { plans: third, stone: (_, cap) => veined('#3FBFA0', '#B98A6E', cap) },
  TinOre: { plans: first, stone: (_, cap) => veined('#DCE6F4', '#7F869E', cap) },
  IronOre: { plans: second, stone: (_, cap) => veined('#C4603C', '#9A8288', cap) },
  Marble: {
    plans: third,
    stone: (place, cap) => marble(place === 'Sand' ? '#F2E2CC' : '#EDE9EE', place === 'Snow' ? cap : ''),
  },
  Crystal: {
    plans: second,
    stone: (place, cap) =>
      crystal({ Meadow: '#BC9CE2', Sand: '#F2EDF4', Snow: '#8CC8F0' }[place], place === 'Snow' ? cap : ''),
  },
} satisfies Record<string, Deposit>;

/**
 * Decides which grounds get covers. A new ground in `GROUNDS` has to be added here too, or it
 * stays without any and no type error tells of it.
 */
const PLACES = ['Meadow', 'Sand', 'Snow'] as const;
/**
 * Makes one cover for each pair of kind and ground, 8 by 3, under joined names such as FlintSnow
 * or ClayMeadow.
 */
export const ores: Record<string, Cover> = Object.fromEntries(
  Object.entries(deposits).flatMap(([name, { plans, stone, floor }]: [string, Deposit]) =>
    PLACES.map((place): [string, Cover] => {
      const ground = GROUNDS[place];
      // A kind with its own floor colour tints the ground with it; the others leave the plain
      // floor of the place.
      const bare = floor ? mix(ground.floor, floor, 0.6) : ground.floor;
      return [
        name + place,
        {
          things: lay(plans[place], stone(place, ground.cap)),
          // Drawn anew with the `r` it is given: a wide patch, then a lighter one inside it, both
          // half clear so that the ground shows through.
          floor: (r) =>
            fill(blob(0, 8, 176, 104, r, { wobble: 0.07 }), bare, 'opacity="0.75"') +
            fill(blob(20, 24, 104, 52, r), tone(bare, 0.2), 'opacity="0.6"'),
        },
      ];
    }),
  ),
);
