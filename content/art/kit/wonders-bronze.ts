// Wonders of the first towns and rivers.

import { paint, SHADE, tone } from './colour';
import { door, flagpole, opening, pane, stairs } from './openings';
import { bush, palm, tree } from './plants';
import { hipped, terrace } from './roofs';
import { box, bulge, turned } from './solids';
import { type Chance, each, fill, line, move, oval, type Point, plump, points, slab, stroke, times } from './svg';
import { type Block, face, onLeft, onRight, type Place, type View } from './view';
import { raised, square } from './wonder-parts';
import type { WonderSite } from './wonders';
import { busy, crane, scaffold } from './worksite';

// ---- Pyramid of Khufu: courses of stone, at last smooth with a golden point ----
const SAND = '#F7D58F';
/**
 * Each stage adds three courses, each 22 high and 9 narrower on every side than the one below.
 * Stage 2 gives six: the last has a half width of 120 - 45 = 75, and the crane stands at 6 * 22 =
 * 132.
 */
export function PyramidOfKhufu(site: WonderSite) {
  const { v, r, stage, done } = site;
  const half = 120;
  const rise = 22;
  const courses = stage * 3;
  const course = (i: number) =>
    box(v, square(half - i * 9, i * rise, rise), tone(SAND, i % 2 ? 0.06 : -0.04), { art: 'stone', r });
  site.shade(square(half, 0, 150));
  // The finished form replaces the courses. The gold tip must continue the slope of the sand: it
  // starts at 232, four fifths of 290, where the big point has narrowed to a fifth of its half
  // width, and its height of 58 is the fifth that remains. If 290 changes, both numbers must
  // follow.
  if (done) site.put(0, 0, point(v, half, 0, 290, SAND, 9) + point(v, half * 0.2, 232, 58, paint.gold));
  else site.put(0, 0, times(courses, course) + raised(courses * rise, crane(v, -10, -10)));
  site.put(-118, 40, palm(...v.at(-126, 64), r, 0.95));
  site.put(60, -120, palm(...v.at(70, -128), r, 0.85));
  busy(site, SAND, 100, 100);
}
/** A four-sided point; `courses` draws faint rows of stone. */
function point(v: View, half: number, z: number, h: number, colour: string, courses = 0) {
  // x and y are signs, -1 or 1, and `up` is the share of the height climbed. With half 120 and h
  // 290, an `up` of 0.5 lies 60 from the middle and 145 above z.
  const corner = (x: number, y: number, up = 0): Place => [x * half * (1 - up), y * half * (1 - up), z + h * up];
  const row = (up: number, shade: string) =>
    stroke(
      line([corner(-1, 1, up), corner(1, 1, up), corner(1, -1, up)].map((p) => v.at(...p))),
      tone(shade, -0.12),
      3,
    );
  // Dividing by courses + 1 keeps the rows off the foot and the tip: nine courses fall at 0.1 to
  // 0.9 of the height.
  const detail = (shade: string) => times(courses, (i) => row((i + 1) / (courses + 1), shade));
  const side = (a: Point, b: Point) =>
    face(v, [corner(...a), corner(...b), [0, 0, z + h]], colour, { from: [0, 0, z], detail });
  return side([1, 1], [1, -1]) + side([-1, 1], [1, 1]);
}

// ---- Hanging Gardens: planted terraces over arches, and water falling from one to the next ----
const BRICK = '#F2C08A';
interface Level {
  half: number;
  z: number;
  h: number;
}
/**
 * Each floor is the top of the level below, and the last top, 122 + 56 = 178, is written again as
 * a plain number where the crown is planted. A changed height has to be carried to both.
 */
const levels: Level[] = [
  { half: 118, z: 0, h: 62 },
  { half: 84, z: 62, h: 60 },
  { half: 52, z: 122, h: 56 },
];
export function HangingGardens(site: WonderSite) {
  const { v, r, stage, done } = site;
  const built = levels.slice(0, stage);
  const crown = palm(...v.at(0, 0, 178), r, 1.1) + bush(...v.at(24, 24, 178), r, 1, paint.pink);
  const terraces = built.map((level) => vaults(v, level, r) + (stage > 1 ? planting(v, level, r) : '')).join('');
  site.shade(square(118, 0, 120));
  // The falls follow all the terraces in the string, so they paint over walls and ledges. The
  // crane's 59 a level only comes close to the true tops: 59, 118 and 177 against 62, 122 and 178.
  site.put(
    0,
    0,
    terraces +
      (done ? levels.map((level) => waterfall(v, level)).join('') + crown : raised(built.length * 59, crane(v, 0, 0))),
  );
  busy(site, BRICK, 104, 108);
}
function vaults(v: View, { half, z, h }: Level, r: Chance) {
  const block = square(half, z, h);
  // A half width of 118 gives 5 arches, 47.2 apart. Each is placed by its middle less 12, half its
  // own width, so the first starts at 23.6 - 12 = 11.6.
  const count = Math.floor(half / 20);
  const arches = times(count, (i) => opening(((i + 0.5) * half * 2) / count - 12, 24, h * 0.6));
  return (
    box(v, block, BRICK, { art: 'mud', r }) +
    onLeft(v, block, arches) +
    onRight(v, block, arches) +
    box(v, square(half + 3, z + h - 7, 8), tone(BRICK, 0.3))
  );
}
/** Bushes, small trees and vines along the two edges we see, far ones first. */
function planting(v: View, { half, z, h }: Level, r: Chance) {
  const edge = half - 10;
  const count = Math.round(half / 15);
  // Dividing by count - 0.4 and not by count - 1 stops the row short of the corner, which gets a
  // plant of its own below. For half 118 the edge is 108, eight plants stand 216 / 7.6 = 28.4
  // apart, and the last is at about 91.
  const row = Array.from({ length: count }, (_, i) => -edge + (i * 2 * edge) / (count - 0.4));
  const spots = [...row.map((t): Point => [edge, t]), ...row.map((t): Point => [t, edge]), [edge, edge] as const];
  // A greater x + y is nearer to us, so near plants paint over far ones. The sort also settles
  // `i`, which picks the kind of plant and who gets a vine, so it has to come before the map.
  spots.sort((a, b) => a[0] + a[1] - b[0] - b[1]);
  return spots
    .map(([x, y], i) => {
      const at = v.at(x, y, z + h);
      const plant =
        i % 5 === 3
          ? tree(...at, r, 0.62, r.pick(['green', 'blossom'] as const))
          : bush(...at, r, 1, i % 3 ? '' : r.pick([paint.pink, '#FFFFFF', paint.red]));
      return (i % 2 ? vine(...at, r) : '') + plant;
    })
    .join('');
}
const vine = (x: number, y: number, r: Chance) =>
  stroke(`M${x} ${y}q${r(-4, 4)} 12 0 ${r(20, 32)}`, '#6DB855', 8) + oval(x, y + 22, 6, 7, '#8ACB4C');
/**
 * The water runs 5 in front of the wall, from the top of its level to that level's own floor.
 * Height moves a point only up or down in the picture, so one x serves both ends.
 */
function waterfall(v: View, { half, z, h }: Level) {
  const [x, top] = v.at(half * 0.1, half + 5, z + h);
  const [, foot] = v.at(half * 0.1, half + 5, z);
  return (
    stroke(`M${x} ${top}V${foot}`, '#7FD4EA', 20) +
    stroke(`M${x - 4} ${top}V${foot}`, '#E6FBFF', 6) +
    oval(x, foot, 20, 9, '#DDF7FB')
  );
}

// ---- Ur: three high terraces, three flights of stairs, a temple ----
const CLAY = '#D9A06A';
export function TheGreatTempleOfUr(site: WonderSite): void {
  const { v, r, stage, done } = site;
  const tiers = [
    [116, 0, 58],
    [84, 58, 44],
    [56, 102, 34],
  ].slice(0, stage) as [number, number, number][];
  // Flat art with its foot at 0 and up as negative y. The pitch of 28 is twice the 14 in the
  // count, so the row fits a side of 2 * half: 116 gives 8 buttresses, the last from 204 to 215 on
  // a side of 232.
  const buttress = (half: number, h: number) =>
    times(Math.floor(half / 14), (i) => slab(8 + i * 28, -h, 11, h, 2, tone(CLAY, -0.1), 'opacity="0.6"'));
  const terraces = tiers.map(([half, z, h]) => {
    const block = square(half, z, h);
    return (
      box(v, block, CLAY, { art: 'mud', r }) +
      onLeft(v, block, buttress(half, h)) +
      onRight(v, block, buttress(half, h)) +
      box(v, square(half + 3, z + h - 6, 7), '#F0D3A0')
    );
  });
  // Step 0 is the lowest and farthest out, at y 176; step 9 lies at 122 and is 58 high, like the
  // first tier. The view is an argument so that the same numbers also serve for v.swap().
  const step = (w: View, i: number) =>
    box(w, { x: -22, y: 116 + 60 - i * 6, w: 44, d: 6, h: (i + 1) * 5.8 }, tone('#F4E1BC', i % 2 ? 0.1 : -0.06));
  // Counts down from 9, so that the tall steps by the wall are drawn first and the low ones paint
  // over them. Inside this function the name hides the imported `stairs`.
  const stairs = (w: View) => times(10, (i) => step(w, 9 - i));
  const shrine = square(30, 136, 40);
  const temple =
    box(v, shrine, '#5B8FC0', { art: 'brick', r }) +
    onLeft(v, shrine, opening(20, 22, 30)) +
    terrace(v, shrine, paint.gold);
  site.shade(square(116, 0, 90));
  site.put(
    0,
    0,
    terraces.join('') +
      (stage > 1 ? stairs(v.swap()) + stairs(v) : '') +
      (done ? temple : raised(stage * 40 + 20, crane(v, -10, -10))),
  );
  site.put(-150, 40, palm(...v.at(-150, 60), r, 0.9));
  busy(site, CLAY, 110, 130);
}

// ---- Knossos: storeys around a court, red columns that grow upwards, and the great horns on the roof ----
const LIME = '#FBE6C2';
export function KnossosPalace(site: WonderSite): void {
  const { v, r, stage, done } = site;
  const STOREY = 46;
  /** Flat art: a loggia with columns that are thinner below, under a painted band. */
  const loggia = (length: number) => {
    // At least two columns, since the spacing below divides by count - 1. A length of 132 gives 6
    // of them, from 9 to 123 in steps of 22.8.
    const count = Math.max(2, Math.round(length / 24));
    const columns = times(count, (i) => {
      const x = 9 + (i * (length - 18)) / (count - 1);
      return (
        fill(`M${x - 2.6} 0L${x - 4.6} -25H${x + 4.6}L${x + 2.6} 0Z`, '#DB4B3C') + slab(x - 6, -30, 12, 6, 2, '#3F3854')
      );
    });
    return slab(4, -30, length - 8, 30, 0, '#8E4A4A') + columns + slab(0, -38, length, 6, 0, '#4F93C8');
  };
  const storey = (x: number, y: number, w: number, d: number, level: number) => {
    // The wall stops 7 short of a full storey. The slab over it runs from 38 to 47 above the floor
    // and so overlaps both the wall and the next storey by 1, which leaves no seam.
    const block = { x, y, z: level * STOREY, w, d, h: STOREY - 7 };
    return (
      box(v, block, LIME, { art: 'plaster', r }) +
      onLeft(v, block, loggia(w)) +
      onRight(v, block, loggia(d)) +
      box(v, { x: x - 5, y: y - 5, z: block.z + STOREY - 8, w: w + 10, d: d + 10, h: 9 }, '#FFF6E4')
    );
  };
  // Each storey steps in by 7 on every side, so a wing of 132 by 92 is 104 by 64 on its third
  // floor. A wing grows with the stage until it reaches its own `storeys`.
  const wing = (x: number, y: number, w: number, d: number, storeys: number) => {
    site.shade({ x, y, w, d, h: 50 });
    const floors = times(Math.min(storeys, stage), (i) => storey(x + i * 7, y + i * 7, w - i * 14, d - i * 14, i));
    site.put(x + w / 2, y + d / 2, floors);
  };
  site.put(-400, 0, box(v, { x: -124, y: -124, w: 248, d: 248, h: 7 }, '#EBD9BC'));
  wing(-116, -116, 132, 92, 3);
  wing(26, -112, 88, 70, 2);
  wing(-112, -12, 72, 112, 2);
  const pool = plump('M-38 0Q-34 -22 0 -24Q34 -22 38 0Q0 15 -38 0Z', '#5FB9EA', { rim: 4 });
  const dolphin = 'M-17 3Q-8 -12 10 -8Q16 -7 20 -2Q12 0 8 3Q-2 8 -10 3L-19 8ZM0 -10L6 -17L9 -8Z';
  if (stage > 1) site.put(30, 40, move(...v.at(38, 46, 7), pool + fill(dolphin, '#2C6FA8')));
  // The horns count on the wing of three storeys: its last slab ends at 92 + 47 = 139, and 3 * 46
  // + 4 = 142 sets them just above it.
  if (done) site.put(-50, -60, move(...v.at(-50, -44, 3 * STOREY + 4), horns()));
  else site.put(30, 10, crane(v, 30, 20));
  busy(site, LIME, 104, 104);
}
const horns = () =>
  plump('M-38 6L-44 -50Q-30 -20 0 -18Q30 -20 44 -50L38 6Q0 15 -38 6Z', '#F6B84E', { rim: 6 }) +
  oval(0, -38, 12, 12, paint.gold) +
  oval(-3, -41, 7, 7, '#FFF1B0');

// ---- Karnak: a gate between slanting towers, flags before it, two obelisks and an avenue of rams ----
const DESERT = '#F2CF92';
export function KarnakTemple(site: WonderSite): void {
  const { v, r, stage, done } = site;
  // A stage outside the table gets the full 150.
  const height = [40, 88, 132, 150][stage - 1] ?? 150;
  const figures = (length: number, h: number) =>
    each([0.3, 0.7], (part, i) =>
      move(
        length * part,
        -h * 0.28,
        fill('M-9 18L-6 -8H6L9 18Z', ['#C9584A', '#3F8FB0'][i] ?? DESERT) +
          oval(0, -15, 7, 8, '#B5714A') +
          fill('M-7 -20L0 -38L7 -20Z', i ? '#F7EBD2' : '#C9584A'),
      ),
    ) +
    slab(8, -h * 0.72, length - 16, 6, 2, '#3F8FB0') +
    slab(8, -h * 0.8, length - 16, 5, 2, '#C9584A');
  const pylon = (x: number) => {
    const block = { x, y: -52, w: 100, d: 52, h: height };
    site.shade({ ...block, h: height * 0.6 });
    // 78 is what the lean leaves of the wall at its top: 100 less 11 on both sides. The painted
    // figures therefore fit even its narrowest part.
    site.put(x + 50, -26, battered(v, block, 11, DESERT, done ? figures(78, height) : ''));
    if (!done) return;
    site.put(x + 50, -25, box(v, { x: x + 7, y: -45, z: height, w: 86, d: 38, h: 9 }, tone(DESERT, 0.24)));
    for (const [at, colour] of [
      [24, paint.red],
      [76, paint.blue],
    ] as const)
      site.put(x + at, 4, flagpole(v, x + at, 4, 0, height + 34, colour));
  };
  site.put(
    -200,
    -100,
    battered(v, { x: -92, y: -120, w: 184, d: 62, h: Math.min(height, 84) }, 4, tone(DESERT, -0.08), ''),
  );
  pylon(-118);
  pylon(18);
  if (stage > 1) {
    // The gap between the towers is 36 at the ground, so a gate of 44 enters each foot by 4. Its
    // beam starts at half the towers' height, 44 at stage 2 and 75 at the full 150, and the dark
    // box fills the way below.
    const gate = { x: -22, y: -44, z: height * 0.5, w: 44, d: 36, h: 22 };
    const sun =
      oval(22, -12, 8, 8, paint.gold) +
      fill('M14 -13Q4 -18 -2 -12Q6 -8 14 -10ZM30 -13Q40 -18 46 -12Q38 -8 30 -10Z', '#3F8FB0');
    site.put(
      0,
      -24,
      box(v, { ...gate, z: 0, h: height * 0.5 }, '#7A5348') +
        box(v, gate, tone(DESERT, 0.14)) +
        onLeft(v, gate, done ? sun : ''),
    );
  }
  if (stage > 2) for (const x of [-84, 84]) site.put(x, 56, obelisk(v, x, 56, done));
  const ram = (x: number, y: number) =>
    box(v, { x: x - 16, y: y - 10, w: 32, d: 20, h: 11 }, DESERT) +
    move(
      ...v.at(x, y, 11),
      plump('M-17 1Q-18 -15 0 -16L5 -28Q20 -30 20 -14Q16 0 14 1Z', tone(DESERT, 0.14), { rim: 4 }) +
        stroke('M10 -26Q1 -26 3 -18Q7 -14 10 -19', '#B5814A', 4),
    );
  if (stage > 1) for (const y of [64, 104]) for (const x of [-34, 34]) site.put(x, y, ram(x, y));
  if (!done) site.put(0, 10, crane(v, 0, 10));
  site.put(-150, 60, palm(...v.at(-150, 64), r, 0.95));
  busy(site, DESERT, 112, 92);
}
/** A block whose walls lean inwards; `art` lies on the one that is lit. */
function battered(v: View, { x, y, w, d, h }: Block, lean: number, colour: string, art: string): string {
  // The block's z is not read: these walls start on the ground.
  const [X, Y] = [x + w, y + d];
  const from: Place = [x + w / 2, y + d / 2, h / 2];
  const top: Place[] = [
    [x + lean, y + lean, h],
    [X - lean, y + lean, h],
    [X - lean, Y - lean, h],
    [x + lean, Y - lean, h],
  ];
  // The corners run round from the far one at x, y. That one touches neither of the two walls we
  // see, so it is skipped here and serves only the top face.
  const [, b, c, e] = top as [Place, Place, Place, Place];
  return (
    face(v, [[X, y, 0], [X, Y, 0], c, b], colour, { from }) +
    face(v, [[x, Y, 0], [X, Y, 0], c, e], colour, { from, detail: onLeft(v, { x: x + lean, y, w, d }, art) }) +
    face(v, top, colour, { from })
  );
}
/**
 * The shaft narrows to a half width of 11 - 4 = 7 and the tip starts at 7.5, so it just covers the
 * edge. `point` draws around the middle of the site, which is why the tip alone is shifted.
 */
function obelisk(v: View, x: number, y: number, isGilded: boolean): string {
  const shaft = battered(v, { x: x - 11, y: y - 11, w: 22, d: 22, h: 118 }, 4, '#E8A284', '');
  const tip = point(v, 7.5, 118, 24, isGilded ? paint.gold : '#E8A284');
  return box(v, { x: x - 15, y: y - 15, w: 30, d: 30, h: 9 }, tone(DESERT, 0.1)) + shaft + shifted(v, x, y, tip);
}
/** Art that was drawn for the middle of the site, at another place. */
const shifted = (v: View, x: number, y: number, art: string) => move(...v.at(x, y), art);

// ---- Yin: a hall with two roofs of straw on rammed earth, bronze cauldrons before it ----
export function YinxuSite(site: WonderSite): void {
  const { v, r, stage, done } = site;
  const red = '#C14B40';
  const earth = { x: -122, y: -104, w: 240, d: 184, h: 22 };
  const hall = { x: -92, y: -78, z: 22, w: 180, d: 118, h: stage > 1 ? 62 : 12 };
  // The main roof starts at 22 + 58 = 80 and rises 66 to 146. A floor at 142 sinks the upper hall
  // 4 into the straw.
  const upper = { x: -56, y: -46, z: 142, w: 108, d: 56, h: 30 };
  // The front row ends on both corners and divides by count - 1, so it needs two columns or more.
  // The side row divides by 3 and not by 2: it stops at two thirds of the depth and leaves the
  // near corner to the front row.
  const columns = (block: Block, z: number, h: number, count: number) =>
    times(count, (i) =>
      turned(v, block.x + (block.w * i) / (count - 1), block.y + block.d + 6, z, points(6, 0, 6, h), red),
    ) + times(3, (i) => turned(v, block.x + block.w + 6, block.y + (block.d * i) / 3, z, points(6, 0, 6, h), red));
  const straw = { art: 'thatch', r, over: 20 } as const;
  const front = door(74, 32, 46, red) + each([22, 132], (x) => pane(x, 16, 26, 24, done));
  const ridge = (z: number, reach: number) =>
    each([-1, 1], (way) => {
      const [x, y] = v.at(-2 + way * reach, -18, z);
      return stroke(`M${x} ${y}q${way * 8} -4 ${way * 6} -16`, paint.gold, 6);
    });
  site.shade({ ...earth, h: 80 });
  site.put(
    0,
    0,
    box(v, earth, '#D6A878', { art: 'mud', r }) +
      box(v, hall, '#F5E2BE', { art: 'plaster', r }) +
      (stage > 1 ? onLeft(v, hall, front) + columns(hall, 22, 60, 6) : '') +
      (stage > 2 ? hipped(v, { ...hall, h: 58 }, '#D2AC62', { ...straw, rise: 66, ridge: 0.55 }) : '') +
      (done
        ? box(v, upper, red, { art: 'timber', r }) +
          hipped(v, upper, '#DDB970', { ...straw, over: 18, rise: 52, ridge: 0.6 }) +
          ridge(upper.z + upper.h + 50, upper.w * 0.3)
        : ''),
  );
  site.put(0, 84, stairs(v, { x: -26, y: 80, w: 52, d: 26, h: 22 }, 4, '#E6C292'));
  const cauldron = (size: number) =>
    `<g transform="scale(${size})">${oval(6, 2, 34, 10, SHADE, 'opacity="0.22"')}${stroke('M-15 0V-14M15 0V-14M0 5V-10', '#2F7F78', 8)}${plump(
      'M-28 -44H28Q28 -9 0 -9Q-28 -9 -28 -44Z',
      '#43A99E',
      { rim: 6 },
    )}${stroke('M-18 -44V-58M18 -44V-58M-23 -30H23', '#2F7F78', 6)}</g>`;
  site.put(-60, 124, move(...v.at(-74, 108), cauldron(1)));
  if (done) site.put(124, 60, move(...v.at(108, 40), cauldron(0.9)));
  if (!done) site.put(100, 60, scaffold(v, hall, 84));
  busy(site, '#D6A878', 96, 118);
}

// ---- La Venta: a pyramid of earth, and heads of stone that look at us ----
export function LaVentaTemple(site: WonderSite): void {
  const { v, r, stage, done } = site;
  // The radii stay and only the heights grow with the stage, so the mound gets steeper: its last
  // ring, 14 in radius, is at 73 at stage 1 and at 124 at stage 4.
  const mound = bulge(
    v,
    -30,
    -34,
    0,
    points(104, 0, 98, 20, 76, 30 + stage * 8, 44, 50 + stage * 14, 14, 56 + stage * 17),
    '#8FC75A',
  );
  // These steps are picture art without the view, so they do not follow if the mound is moved or
  // reshaped. Each is 9 higher and 1 narrower than the last.
  const stairs =
    stage > 1
      ? times(stage * 4, (i) => slab(-54 + i * 1.5, 34 - i * 9, 40 - i, 7, 3, tone('#E9D3A6', i % 2 ? 0.1 : -0.08)))
      : '';
  const head = (size: number) => {
    const carved = (d: string, light: number, rim = 6) =>
      plump(d, tone('#9C8E98', light), { rim, light: 0.26, dark: 0.22 });
    const face =
      fill('M-26 -46Q-16 -54 -8 -46Q-16 -40 -26 -46ZM26 -46Q16 -54 8 -46Q16 -40 26 -46Z', '#4B4058') +
      carved('M-9 -44H9L15 -26Q0 -18 -15 -26Z', 0.1, 4) +
      stroke('M-16 -14Q0 -8 16 -14', '#5A4C62', 7);
    return `<g transform="scale(${size})">${oval(6, 2, 52, 15, SHADE, 'opacity="0.24"')}${carved('M-44 2Q-52 -60 -30 -74H30Q52 -60 44 2Q0 16 -44 2Z', 0)}${carved('M-46 -56Q-44 -94 0 -96Q44 -94 46 -56Q0 -70 -46 -56Z', -0.1)}${face}</g>`;
  };
  site.shade({ x: -100, y: -104, w: 140, d: 140, h: 60 });
  // The floor at 118 lies 6 below the mound's top at stage 4, so the foot of the shrine is sunk in
  // the earth.
  const top = { x: -46, y: -50, z: 118, w: 34, d: 34, h: 22 };
  const shrine =
    box(v, top, '#F5E2BE', { art: 'plaster', r }) +
    hipped(v, top, '#E8B04A', { art: 'thatch', r, rise: 34, ridge: 0, over: 10 });
  site.put(-40, -40, mound + stairs + (done ? shrine : ''));
  const heads = [
    [84, 10, 0.86],
    [14, 92, 1.05],
    [108, -74, 0.7],
    [-78, 104, 0.74],
  ] as const;
  for (const [x, y, size] of heads.slice(0, stage)) site.put(x, y, move(...v.at(x, y), head(size)));
  if (!done) site.put(20, 20, move(0, -30, crane(v, -10, 0, 1)));
  site.put(-150, 10, palm(...v.at(-150, 20), r, 1));
  busy(site, '#9C8E98', 70, 62);
}
