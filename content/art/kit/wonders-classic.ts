// Wonders of marble and of arches.

import { mix, paint, SHADE, tone } from './colour';
import { column, opening } from './openings';
import { pine } from './plants';
import { cap, gabled, hipped, terrace } from './roofs';
import { box, bulge, turned } from './solids';
import { type Chance, each, fill, move, oval, plump, points, slab, stroke, times } from './svg';
import { type Block, onLeft, onRight, RISE, SQUASH, type View } from './view';
import { raised, square } from './wonder-parts';
import type { WonderSite } from './wonders';
import { busy, crane, scaffold } from './worksite';

// ---- Parthenon: columns first, then the beam, then the roof with its painted gable ----
const MARBLE = '#FBEBD3';
export function Parthenon(site: WonderSite) {
  const { v, r, stage, done } = site;
  const hall = { x: -122, y: -84, w: 240, d: 168 };
  const tall = stage === 1 ? 56 : 124;
  const step = (i: number) =>
    box(
      v,
      {
        x: hall.x - 12 + i * 6,
        y: hall.y - 12 + i * 6,
        z: i * 9,
        w: hall.w + 24 - i * 12,
        d: hall.d + 24 - i * 12,
        h: 9,
      },
      tone(MARBLE, i * 0.04),
    );
  const room = box(
    v,
    { x: hall.x + 34, y: hall.y + 30, z: 27, w: hall.w - 66, d: hall.d - 58, h: stage > 1 ? 116 : 50 },
    tone(MARBLE, -0.16),
  );
  const sideColumn = (i: number) =>
    column(v, hall.x + hall.w - 10, hall.y + 10 + (i / 4) * (hall.d - 20), 27, tall, MARBLE, 8);
  const frontColumn = (i: number) =>
    column(v, hall.x + 10 + (i / 7) * (hall.w - 20), hall.y + hall.d - 10, 27, tall, MARBLE, 8);
  site.shade({ ...hall, h: 120 });
  site.put(
    0,
    0,
    times(3, step) +
      room +
      times(5, sideColumn) +
      times(8, frontColumn) +
      (stage > 2 ? frieze(v, hall) : '') +
      (done ? paintedRoof(v, hall, r) : scaffold(v, hall, tall + 30)),
  );
  if (done) site.prop('torch', 130, 96);
  else site.put(-40, -80, move(0, -40, crane(v, -60, -60)));
  busy(site, MARBLE, 66, 124);
}
type Hall = Omit<Block, 'h'>;
const beam = (hall: Hall) => ({ ...hall, z: 151, h: 20 });
function frieze(v: View, hall: Hall) {
  const tiles = (count: number, length: number, colour: string) =>
    times(count, (i) => slab(6 + (i / (count - 1)) * length, -14, 9, 10, 2, colour));
  return (
    box(v, beam(hall), MARBLE) +
    onLeft(v, beam(hall), tiles(12, 216, paint.blue)) +
    onRight(v, beam(hall), tiles(8, 146, tone(paint.blue, -0.2)))
  );
}
function paintedRoof(v: View, hall: Hall, r: Chance) {
  const middle = hall.d / 2;
  const gable =
    oval(middle, -18, 13, 13, paint.gold) + each([-34, 34], (x) => oval(middle + x, -11, 8, 8, tone(paint.gold, 0.2)));
  return gabled(v, beam(hall), '#E58A5C', { art: 'tile', r, rise: 50, over: 7, wall: '#4F93C8', gable, trim: MARBLE });
}

// ---- Colosseum: three storeys of arches, an attic, and the seats within ----
const TRAVERTINE = '#F3D3A4';
const RADIUS = 138;
const STOREY = 46;
export function Colosseum(site: WonderSite) {
  const { v, stage, done } = site;
  const storeys = Math.min(stage, 3);
  const height = done ? 168 : storeys * STOREY;
  const walls = times(storeys, (i) => arcade(v, i)) + (done ? attic(v) : '');
  site.shade(square(98, 0, 120));
  site.put(0, 0, walls + raised(height, seats() + (done ? pennants() : crane(v, -90, -60, 1))));
  if (!done) site.put(60, 60, scaffold(v, square(92, 0, 10), height + 10));
  busy(site, TRAVERTINE, 104, 104);
}
/** Art on the round wall: narrower the more the wall turns away. */
const onRound = (angle: number, z: number, art: string) =>
  move(
    RADIUS * Math.cos(angle),
    RADIUS * SQUASH * Math.sin(angle) - z * RISE,
    art,
    `scale(${Math.sin(angle).toFixed(2)} 1)`,
  );
function arcade(v: View, i: number) {
  const arch = (angle: number) => {
    const depth = mix('#8A5550', '#B87A62', Math.max(0, -Math.cos(angle)));
    return (
      fill('M-15 1V-20Q-13 -34 0 -34Q13 -34 15 -20V1Z', tone(TRAVERTINE, 0.34)) +
      fill('M-10 1V-18Q-9 -28 0 -28Q9 -28 10 -18V1Z', depth)
    );
  };
  const wall = turned(
    v,
    0,
    0,
    i * STOREY,
    [
      [RADIUS, 0],
      [RADIUS, 41],
    ],
    tone(TRAVERTINE, 0.03 * i),
  );
  const ledge = turned(
    v,
    0,
    0,
    i * STOREY + 40,
    [
      [RADIUS + 4, 0],
      [RADIUS + 4, 6],
    ],
    tone(TRAVERTINE, 0.22),
  );
  return wall + times(11, (k) => onRound(0.24 + k * 0.266, i * STOREY + 3, arch(0.24 + k * 0.266))) + ledge;
}
const attic = (v: View) =>
  turned(
    v,
    0,
    0,
    3 * STOREY,
    [
      [RADIUS, 0],
      [RADIUS, 30],
    ],
    tone(TRAVERTINE, 0.1),
  ) + times(5, (k) => onRound(0.5 + k * 0.532, 148, slab(-6, -12, 12, 12, 3, '#A56A58')));
/** Rings of seats sinking to the sand. */
const seats = () =>
  each(
    [
      [1, -0.3],
      [0.87, 0.12],
      [0.75, -0.12],
      [0.63, 0.12],
      [0.51, -0.14],
    ],
    ([size, light], i) => oval(0, i * 10, (RADIUS - 8) * size, (RADIUS - 8) * size * SQUASH, tone(TRAVERTINE, light)),
  ) + oval(0, 46, RADIUS * 0.4, RADIUS * 0.25, '#FBE3AE');
const pennants = () =>
  each([3.5, 4.2, 4.9, 5.6], (angle) =>
    move(
      RADIUS * Math.cos(angle),
      RADIUS * SQUASH * Math.sin(angle),
      stroke('M0 0V-34', paint.darkwood, 4) + fill('M2 -34l24 8l-24 9Z', paint.red),
    ),
  );

// ---- Pantheon: a porch of columns before a round house, its dome open at the top ----
export function RomanPantheon(site: WonderSite): void {
  const { v, r, stage, done } = site;
  const height = stage === 1 ? 44 : 96;
  const drum =
    turned(v, -24, -30, 0, points(92, 0, 92, height), '#E9B48C') +
    turned(v, -24, -30, height * 0.5, points(95, 0, 95, 7), '#F4D3B2', { cap: false }) +
    turned(v, -24, -30, height * 0.5 + 7, points(92, 0, 92, height * 0.5 - 14), '#E9B48C') +
    turned(v, -24, -30, height - 7, points(97, 0, 97, 8), '#F4D3B2');
  const [a, b] = v.at(-24, -30, height);
  const dome =
    turned(v, -24, -30, height, points(86, 0, 86, 8, 78, 8, 78, 16), '#D9CBD6') +
    cap(v, -24, -30, height + 14, 70, 62, '#CFC2D2', 'dome') +
    oval(a, b - 66, 17, 10, '#FFF3C0') +
    oval(a, b - 65, 12, 7, '#8FC7EE');
  const porch = { x: -64, y: 52, w: 118, d: 50, h: 12 };
  const columns =
    each([0.04, 0.27, 0.5, 0.73, 0.96], (at) =>
      column(v, porch.x + porch.w * at, porch.y + porch.d - 8, 12, 74, MARBLE, 7.5),
    ) + column(v, porch.x + porch.w - 5, porch.y + 10, 12, 74, MARBLE, 7.5);
  const gable = gabled(v, { ...porch, z: 86 }, '#E58A5C', { art: 'tile', r, rise: 32, over: 6, wall: MARBLE });
  site.shade({ x: -110, y: -116, w: 172, d: 172, h: 90 });
  site.put(-30, -30, drum + (stage > 2 ? dome : ''));
  site.put(
    60,
    60,
    box(v, porch, tone(MARBLE, -0.05)) +
      (stage > 1 ? columns : '') +
      (done ? box(v, { ...porch, z: 84, h: 12 }, MARBLE) + gable : ''),
  );
  if (!done) site.put(40, 20, raised(stage > 1 ? 60 : 20, crane(v, -10, 0)));
  busy(site, MARBLE, 110, 78);
}

// ---- Ashoka's pillar: lions back to back on a polished shaft ----
export function AshokaPillar(site: WonderSite): void {
  const { v, stage, done } = site;
  const stone = '#E9C08E';
  const height = [50, 110, 170, 182][stage - 1] ?? 182;
  const base =
    box(v, square(58, 0, 12), tone(stone, -0.06)) +
    box(v, square(44, 12, 12), stone) +
    box(v, square(30, 24, 12), tone(stone, 0.08));
  const shaft = turned(v, 0, 0, 36, points(20, 0, 15, height), stone);
  const lion =
    plump('M-18 0Q-22 -34 -8 -44Q-14 -66 4 -68Q24 -66 22 -46Q26 -20 18 0Z', tone(stone, 0.12), { rim: 5 }) +
    plump('M-8 -42Q-12 -66 6 -66Q24 -64 20 -44Q6 -34 -8 -42Z', '#D99A5A', { rim: 4 }) +
    plump('M-3 -46Q-4 -60 8 -60Q18 -58 16 -46Q8 -40 -3 -46Z', '#F4D9AE', { rim: 3 }) +
    oval(3, -53, 1.8, 2.4, '#4A3544') +
    oval(11, -53, 1.8, 2.4, '#4A3544');
  const capital =
    turned(v, 0, 0, 36 + height, points(15, 0, 26, 14, 26, 20), tone(stone, 0.15)) +
    turned(v, 0, 0, 56 + height, points(30, 0, 30, 14), '#F4D9AE') +
    raised(
      70 + height,
      move(-16, 4, lion, 'scale(-1 1)') +
        move(16, 4, lion) +
        turned(v, 0, 0, 66, points(4, 0, 4, 14), paint.gold) +
        oval(0, -62, 17, 17, paint.gold) +
        stroke('M0 -77V-47M-15 -62H15M-11 -73L11 -51M11 -73L-11 -51', '#D98F2E', 3),
    );
  site.shade(square(58, 0, 60));
  site.put(0, 0, base + shaft + (done ? capital : raised(height, crane(v, -6, -6))));
  for (const [x, y] of points(-100, 10, 10, 104, 104, -6, -6, -104))
    if (stage > 2)
      site.put(
        x,
        y,
        move(
          ...v.at(x, y),
          plump('M-20 2Q-20 -22 0 -24Q20 -22 20 2Q0 10 -20 2Z', '#F4E6CC', { rim: 5 }) +
            stroke('M0 -24V-36', paint.gold, 5),
        ),
      );
  busy(site, stone, 84, 96);
}

// ---- Troy: high walls, a gate, and a horse of wood ----
export function Troy(site: WonderSite): void {
  const { v, r, stage, done } = site;
  const stone = '#E2CDAA';
  const h = [26, 50, 68, 74][stage - 1] ?? 74;
  const merlons = (length: number) =>
    times(Math.floor(length / 22), (i) => slab(4 + i * 22, -h - 12, 13, 14, 2, tone(stone, 0.12)));
  const wall = (x: number, y: number, w: number, d: number) => {
    const block = { x, y, w, d, h };
    site.shade(block);
    site.put(
      x + w / 2,
      y + d / 2,
      box(v, block, stone, { art: 'stone', r }) +
        (done ? onLeft(v, block, merlons(w)) + onRight(v, block, merlons(d)) : ''),
    );
  };
  wall(-118, -118, 226, 22);
  wall(-118, -96, 22, 190);
  const tower = (x: number, y: number) =>
    site.put(
      x,
      y,
      box(v, { x: x - 20, y: y - 20, w: 40, d: 40, h: h + 34 }, tone(stone, 0.08), { art: 'stone', r }) +
        (done
          ? hipped(v, { x: x - 20, y: y - 20, w: 40, d: 40, h: h + 34 }, '#E06A4F', { r, rise: 34, ridge: 0, over: 6 })
          : ''),
    );
  tower(-104, 96);
  tower(98, -104);
  if (stage > 1)
    site.put(
      -20,
      -40,
      box(v, { x: -70, y: -74, w: 90, d: 64, h: 52 }, '#F4E1BC', { art: 'plaster', r }) +
        gabled(v, { x: -70, y: -74, w: 90, d: 64, h: 52 }, '#E58A5C', { r, rise: 34 }),
    );
  const plank = '#C98F5C';
  const horse =
    stroke('M-30 4V-44M-16 8V-40M28 4V-44M42 8V-40', paint.darkwood, 9) +
    plump('M-42 -40Q-46 -82 -10 -84H34Q58 -80 54 -42Q6 -30 -42 -40Z', plank, { rim: 7 }) +
    plump('M26 -72L44 -128Q50 -142 66 -136L88 -118Q88 -106 74 -108L62 -104L54 -62Z', tone(plank, 0.08), { rim: 6 }) +
    stroke('M38 -82L50 -130M-30 -60H44M-26 -48H44', paint.darkwood, 5) +
    oval(66, -122, 3.6, 4.4, '#3E2A3A') +
    stroke('M-42 -70Q-60 -56 -54 -34', paint.darkwood, 8) +
    each([-32, 42], (x) => oval(x, 8, 13, 13, paint.darkwood) + oval(x, 8, 7, 7, plank));
  if (done) site.put(60, 60, move(...v.at(52, 46), oval(10, 8, 70, 18, SHADE, 'opacity="0.22"') + horse));
  else site.put(40, 30, crane(v, 30, 20));
  busy(site, stone, 76, 104);
}

// ---- walls that run over hills, with towers at their bends ----
interface Course {
  stone: string;
  roof?: string;
  high: number;
}
function longWall(site: WonderSite, { stone, roof, high }: Course): void {
  const { v, r, stage, done } = site;
  const hill = (x: number, y: number, size: number, h: number) =>
    bulge(v, x, y, 0, points(size, 0, size * 0.92, h * 0.35, size * 0.6, h * 0.8, size * 0.2, h), '#8FC75A');
  site.put(-260, -40, hill(-46, -70, 88, 76));
  site.put(-160, 0, hill(56, -40, 80, 50));
  const route = [
    [-116, -60, 30],
    [-62, -34, 50],
    [-6, -16, 34],
    [48, 6, 24],
    [102, 34, 6],
  ] as const;
  route.slice(0, -1).forEach(([x0, y0, z0], i) => {
    const [x1, y1, z1] = route[i + 1] ?? [x0, y0, z0];
    if (i >= stage + (done ? 0 : 0) && !done) return;
    const parts = times(6, (k) => {
      const t = k / 6;
      const z = z0 + (z1 - z0) * t;
      const block = { x: x0 + (x1 - x0) * t - 2, y: y0 + (y1 - y0) * t - 12, z: 0, w: 13, d: 26, h: z + high };
      return (
        box(v, block, stone, { art: 'stone', r }) +
        (k % 2 ? box(v, { ...block, y: block.y + 20, z: z + high, d: 6, h: 10 }, tone(stone, 0.12)) : '')
      );
    });
    site.put((x0 + x1) / 2 + 10, (y0 + y1) / 2 + 10, parts);
  });
  route.forEach(([x, y, z], i) => {
    if (!done && i > stage) return;
    const tower = { x: x - 19, y: y - 21, w: 38, d: 42, h: z + high + 30 };
    const top = roof
      ? hipped(v, tower, roof, { art: 'slate', r, rise: 26, ridge: 0.3, over: 9 })
      : terrace(v, tower, tone(stone, 0.15));
    site.shade({ ...tower, h: 50 });
    site.put(
      x + 14,
      y + 14,
      box(v, tower, tone(stone, 0.05), { art: 'stone', r }) +
        onLeft(v, tower, opening(13, 12, 18) + move(0, -tower.h + 30, opening(13, 12, 16))) +
        (done || i < stage ? top : ''),
    );
  });
  if (!done) site.put(70, 90, crane(v, 40, 60));
  for (const [x, y] of points(-70, 84, -20, 104, 84, 96, 116, -70)) site.put(x, y, pine(...v.at(x, y), r, 0.7));
  busy(site, stone, 40, 84);
}
export const TheGreatWall = (site: WonderSite) => longWall(site, { stone: '#DCC7A4', roof: '#8E9A78', high: 40 });
export const HadriansWall = (site: WonderSite) => longWall(site, { stone: '#C9C3C6', high: 30 });
