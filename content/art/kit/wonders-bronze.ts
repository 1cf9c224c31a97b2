// Wonders of the first towns and rivers.

import { paint, SHADE, tone } from './colour';
import { door, flagpole, opening } from './openings';
import { bush, palm, tree } from './plants';
import { gabled, terrace } from './roofs';
import { box, bulge, turned } from './solids';
import { type Chance, each, fill, line, move, oval, type Point, plump, points, slab, stroke, times } from './svg';
import { face, onLeft, onRight, type Place, type View } from './view';
import { raised, square } from './wonder-parts';
import type { WonderSite } from './wonders';
import { busy, crane, scaffold } from './worksite';

// ---- Pyramid of Khufu: courses of stone, at last smooth with a golden point ----
const SAND = '#F7D58F';
export function PyramidOfKhufu(site: WonderSite) {
  const { v, r, stage, done } = site;
  const half = 120;
  const rise = 22;
  const courses = stage * 3;
  const course = (i: number) =>
    box(v, square(half - i * 9, i * rise, rise), tone(SAND, i % 2 ? 0.06 : -0.04), { art: 'stone', r });
  site.shade(square(half, 0, 150));
  if (done) site.put(0, 0, point(v, half, 0, 290, SAND, 9) + point(v, half * 0.2, 232, 58, paint.gold));
  else site.put(0, 0, times(courses, course) + raised(courses * rise, crane(v, -10, -10)));
  site.put(-118, 40, palm(...v.at(-126, 64), r, 0.95));
  site.put(60, -120, palm(...v.at(70, -128), r, 0.85));
  busy(site, SAND, 100, 100);
}
/** A four-sided point; `courses` draws faint rows of stone. */
function point(v: View, half: number, z: number, h: number, colour: string, courses = 0) {
  const corner = (x: number, y: number, up = 0): Place => [x * half * (1 - up), y * half * (1 - up), z + h * up];
  const row = (up: number, shade: string) =>
    stroke(
      line([corner(-1, 1, up), corner(1, 1, up), corner(1, -1, up)].map((p) => v.at(...p))),
      tone(shade, -0.12),
      3,
    );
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
  const row = Array.from({ length: count }, (_, i) => -edge + (i * 2 * edge) / (count - 0.4));
  const spots = [...row.map((t): Point => [edge, t]), ...row.map((t): Point => [t, edge]), [edge, edge] as const];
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
  const step = (w: View, i: number) =>
    box(w, { x: -22, y: 116 + 60 - i * 6, w: 44, d: 6, h: (i + 1) * 5.8 }, tone('#F4E1BC', i % 2 ? 0.1 : -0.06));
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

// ---- Knossos: red columns that grow upwards, horns on the roof ----
export function KnossosPalace(site: WonderSite): void {
  const { v, r, stage, done } = site;
  const wing = (x: number, y: number, w: number, d: number, storeys: number) => {
    const floors = Math.min(storeys, stage);
    const art = times(floors, (i) => {
      const block = { x, y, z: i * 52, w, d, h: 46 };
      const room = { x: x + 8, y: y + 8, z: i * 52, w: w - 24, d: d - 24, h: 46 };
      const pillars =
        each([0.08, 0.36, 0.64, 0.92], (at) => redColumn(v, x + w * at, y + d - 6, i * 52)) +
        each([0.2, 0.55], (at) => redColumn(v, x + w - 6, y + d * at, i * 52));
      return (
        box(v, room, '#F4DFB8', { art: 'plaster', r }) +
        pillars +
        box(v, { ...block, z: i * 52 + 44, h: 9 }, '#F7EBD2') +
        onLeft(v, { ...block, z: i * 52 + 44 }, slab(0, -7, w, 4, 0, '#4F93C8'))
      );
    });
    const horns = (at: number) =>
      move(...v.at(x + w * at, y + d - 4, floors * 52), fill('M-15 0V-22Q-8 -10 0 -9Q8 -10 15 -22V0Z', '#FFF9EE'));
    site.shade({ x, y, w, d, h: 50 });
    site.put(x + w / 2, y + d / 2, art + (done ? each([0.2, 0.5, 0.8], horns) : ''));
  };
  wing(-116, -110, 120, 70, 3);
  wing(10, -106, 92, 84, 2);
  wing(-116, -30, 84, 108, 2);
  site.put(
    0,
    40,
    move(
      ...v.at(36, 40),
      plump('M-34 0Q-30 -20 0 -22Q30 -20 34 0Q0 14 -34 0Z', '#6FC3EE', { rim: 4 }) +
        stroke('M-14 -10q8 -10 18 -3l7 -5v9l-7 -1q-10 6 -18 0Z', '#2C7FB0', 4),
    ),
  );
  if (!done) site.put(30, 10, crane(v, 30, 20));
  busy(site, '#F4DFB8', 104, 104);
}
const redColumn = (v: View, x: number, y: number, z: number) =>
  turned(v, x, y, z, points(4.5, 0, 7, 36), '#D2473C') + turned(v, x, y, z + 36, points(9, 0, 9, 7), '#3F3854');

// ---- Karnak: a gate between slanting towers, an avenue, two obelisks ----
export function KarnakTemple(site: WonderSite): void {
  const { v, r, stage, done } = site;
  const stone = '#F0CF94';
  const pylon = (x: number, h: number) => {
    const block = { x, y: -46, w: 86, d: 44, h };
    const signs = each(points(20, 0.3, 44, 0.3, 66, 0.3, 30, 0.62, 56, 0.62), ([at, up], i) =>
      oval(at, -h * up, 8, 10, ['#D9714A', '#3F9FB8', '#E2A23C'][i % 3] ?? stone),
    );
    site.shade(block);
    site.put(
      x + 43,
      -20,
      box(v, block, stone, { art: 'stone', r }) +
        (done ? onLeft(v, block, signs) : '') +
        box(v, { x: x - 4, y: -50, z: h, w: 94, d: 52, h: 9 }, tone(stone, 0.2)) +
        (done ? flagpole(v, x + 20, 4, 0, h + 36, paint.red) + flagpole(v, x + 66, 4, 0, h + 36, paint.blue) : ''),
    );
  };
  const height = [44, 86, 122, 138][stage - 1] ?? 138;
  pylon(-112, height);
  pylon(26, height);
  if (stage > 1) site.put(0, -16, box(v, { x: -26, y: -40, z: height * 0.62, w: 54, d: 32, h: 18 }, tone(stone, 0.1)));
  if (stage > 2)
    for (const x of [-62, 66])
      site.put(
        x,
        46,
        box(v, { x: x - 9, y: 38, w: 18, d: 18, h: 104 }, '#E9A98A') +
          (done ? move(...v.at(x, 47, 104), fill('M-12 4L0 -22L12 4L0 10Z', paint.gold)) : ''),
      );
  const ram = (x: number, y: number) =>
    box(v, { x: x - 14, y: y - 9, w: 28, d: 18, h: 10 }, stone) +
    move(...v.at(x, y, 10), plump('M-14 0Q-14 -16 2 -16L6 -26Q18 -26 16 -10L14 0Z', tone(stone, 0.1), { rim: 3 }));
  if (stage > 1) for (const y of [76, 104]) for (const x of [-34, 34]) site.put(x, y, ram(x, y));
  if (!done) site.put(0, 10, crane(v, 0, 10));
  site.put(-150, 60, palm(...v.at(-150, 64), r, 0.95));
  busy(site, stone, 112, 92);
}

// ---- Yin: a long hall on rammed earth, bronze cauldrons before it ----
export function YinxuSite(site: WonderSite): void {
  const { v, r, stage, done } = site;
  const earth = { x: -116, y: -88, w: 226, d: 150, h: 20 };
  const hall = { x: -92, y: -66, z: 20, w: 178, d: 92, h: stage > 1 ? 54 : 14 };
  const posts = each([0.02, 0.26, 0.5, 0.74, 0.98], (at) =>
    turned(v, hall.x + hall.w * at, 36, 20, points(6, 0, 6, 56), '#B5473F'),
  );
  const roof = gabled(v, { ...hall, y: hall.y - 8, d: hall.d + 34, h: 56 }, '#C9A05C', {
    art: 'thatch',
    r,
    rise: 58,
    over: 16,
    wall: '#F0DDBA',
  });
  const upper = gabled(v, { x: -54, y: -50, z: 118, w: 104, d: 74, h: 10 }, '#D9B36C', {
    art: 'thatch',
    r,
    rise: 34,
    over: 12,
    wall: '#B5473F',
  });
  const cauldron = (x: number, y: number, size: number) =>
    move(
      ...v.at(x, y),
      stroke('M-12 0V-14M12 0V-14M0 4V-10', '#2F7F78', 7) +
        plump('M-24 -38H24Q24 -8 0 -8Q-24 -8 -24 -38Z', '#43A99E', { rim: 5 }) +
        stroke('M-16 -38V-50M16 -38V-50M-20 -26H20', '#2F7F78', 5),
      `scale(${size})`,
    );
  site.shade({ ...earth, h: 70 });
  site.put(
    0,
    0,
    box(v, earth, '#D2A274', { art: 'mud', r }) +
      box(v, hall, '#F0DDBA', { art: 'plaster', r }) +
      (stage > 1 ? onLeft(v, hall, door(76, 30, 44, '#B5473F')) + posts : '') +
      (stage > 2 ? roof : '') +
      (done ? upper : ''),
  );
  if (!done) site.put(100, 60, scaffold(v, hall, 70));
  site.put(-30, 120, cauldron(-36, 96, 1) + (done ? cauldron(40, 100, 0.8) : ''));
  busy(site, '#D2A274', 96, 104);
}

// ---- La Venta: a pyramid of earth, and heads of stone that look at us ----
export function LaVentaTemple(site: WonderSite): void {
  const { v, r, stage, done } = site;
  const mound = bulge(
    v,
    -30,
    -34,
    0,
    points(104, 0, 98, 20, 76, 30 + stage * 8, 44, 50 + stage * 14, 14, 56 + stage * 17),
    '#8FC75A',
  );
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
  site.put(-40, -40, mound + stairs);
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
