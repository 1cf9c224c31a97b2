// Wonders of marble and of arches.

import { mix, paint, SHADE, tone } from './colour';
import { column, opening } from './openings';
import { tree } from './plants';
import { cap, gabled, hipped } from './roofs';
import { box, turned } from './solids';
import { type Chance, each, fill, line, move, oval, type Point, plump, points, slab, stroke, times } from './svg';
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
  // Each step is 9 high and 6 further in: the lowest reaches 12 beyond the hall and the third is
  // flush with it. Together they make the floor of 27 on which room and columns stand.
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
  // The side row runs back to front and is drawn before the front row, which is nearer to us. Both
  // rows end on the same near corner, 10 in from each edge.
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
/**
 * 151 is the top of the full columns, 27 + 124, so the beam fits only from the stage at which they
 * have that height. Frieze and roof both build on this block and stay aligned through it.
 */
const beam = (hall: Hall) => ({ ...hall, z: 151, h: 20 });
function frieze(v: View, hall: Hall) {
  // `length` is the way from the first tile to the last, not the length of the wall. Twelve tiles
  // over 216 end at 6 + 216 + 9 = 231 on a front of 240; a hall of another size needs new numbers
  // here.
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
/**
 * Walls, arches, seats and pennants all reckon from this radius. The shadow's half width of 98
 * does not: it is a written number, close to 138 / 1.41, the square that just fits in the circle.
 */
const RADIUS = 138;
const STOREY = 46;
export function Colosseum(site: WonderSite) {
  const { v, stage, done } = site;
  const storeys = Math.min(stage, 3);
  // The finished height is three storeys of 46 plus the attic's 30. Seats, pennants and crane are
  // drawn as if on the ground and raised by this much, so a taller attic must be counted in here.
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
  // The angle runs round the near half of the wall, from 0 at the right to pi at the left. The
  // share given to `mix` is 0 on the whole right half and grows towards the left end, so the depth
  // of the arches changes with the side they face.
  const arch = (angle: number) => {
    const depth = mix('#8A5550', '#B87A62', Math.max(0, -Math.cos(angle)));
    return (
      fill('M-15 1V-20Q-13 -34 0 -34Q13 -34 15 -20V1Z', tone(TRAVERTINE, 0.34)) +
      fill('M-10 1V-18Q-9 -28 0 -28Q9 -28 10 -18V1Z', depth)
    );
  };
  // The wall is 41 high and the ledge starts at 40, so they overlap by 1. The ledge ends at 46,
  // exactly where the next storey begins.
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
  // Eleven arches from 0.24 to 2.90 lie evenly about the middle: the sixth is at 1.57, where it
  // faces us at full width. The ledge comes last, to paint over whatever reaches up to it.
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
/**
 * All four angles lie between pi and 2 pi, where the sine is negative, so the flags stand on the
 * far rim.
 */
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
  const [x, y, radius] = [-22, -28, 112];
  const height = stage === 1 ? 48 : 104;
  const ledge = (z: number) => turned(v, x, y, z, points(radius + 4, 0, radius + 4, 8), '#F7DCBC', { cap: false });
  // The outer move goes to the drum's axis at 0.6 of its height, the inner one out to the wall. It
  // is the same sum as in `onRound`, which is tied to the Colosseum's radius and middle. The sine
  // narrows the arches as the wall turns away: 0.95 at 1.9, but 0.52 at 2.6.
  const arches = each([1.9, 2.25, 2.6], (angle) =>
    move(
      ...v.at(x, y, height * 0.6),
      move(
        Math.cos(angle) * radius,
        Math.sin(angle) * radius * SQUASH,
        opening(-9, 18, 24),
        `scale(${Math.sin(angle).toFixed(2)} 1)`,
      ),
    ),
  );
  const drum =
    turned(v, x, y, 0, points(radius, 0, radius, height), '#E9AC84') +
    ledge(height * 0.48) +
    (stage > 1 ? arches : '') +
    ledge(height - 8);
  const [a, b] = v.at(x, y, height);
  // The ring under the dome is 18 high and the dome starts at 16, hidden 2 deep behind its rim.
  // The two ovals for the opening are set by hand near the dome's top, 80 for a rise of 76, so
  // they must move with it.
  const dome =
    turned(v, x, y, height, points(radius - 6, 0, radius - 6, 9, radius - 16, 9, radius - 16, 18), '#DFD2DA') +
    cap(v, x, y, height + 16, radius - 25, 76, '#C6BAD0', 'dome') +
    oval(a, b - 80, 22, 12, '#FFE08A') +
    oval(a, b - 79, 16, 8.5, '#FFF8DC');
  const porch = { x: -78, y: 66, w: 142, d: 50, h: 14 };
  // The columns stand on the porch at 14 and are 82 high, which gives the beam its floor of 96.
  // The seventh stands at the back of the right end, so that the porch shows depth.
  const columns =
    each([0.04, 0.23, 0.42, 0.61, 0.8, 0.97], (at) =>
      column(v, porch.x + porch.w * at, porch.y + porch.d - 8, 14, 82, MARBLE, 8),
    ) + column(v, porch.x + porch.w - 5, porch.y + 8, 14, 82, MARBLE, 8);
  // This dark block has to be drawn before the columns: its front is at y 84 and theirs is at 108.
  // At 78 it stays 4 below the beam.
  const dark = box(v, { ...porch, x: porch.x + 12, y: porch.y - 6, z: 14, w: porch.w - 30, d: 24, h: 78 }, '#8E6A66');
  const beam = { ...porch, z: 96, h: 14 };
  const gable = gabled(v, beam, '#E58A5C', { art: 'tile', r, rise: 42, over: 7, wall: MARBLE });
  site.shade({ x: -120, y: -130, w: 200, d: 200, h: 100 });
  site.put(-30, -30, drum + (stage > 2 ? dome : ''));
  site.put(
    60,
    60,
    box(v, porch, tone(MARBLE, -0.05)) + (stage > 1 ? dark + columns : '') + (done ? box(v, beam, MARBLE) + gable : ''),
  );
  if (!done) site.put(40, 20, raised(stage > 1 ? 60 : 20, crane(v, -10, 0)));
  busy(site, MARBLE, 110, 78);
}

// ---- Ashoka's pillar: lions back to back on a polished shaft, and the wheel above them ----
const POLISHED = '#EFC58F';
export function AshokaPillar(site: WonderSite): void {
  const { v, r, stage, done } = site;
  const height = [44, 104, 160, 172][stage - 1] ?? 172;
  // Three layers of 14 make 42, the foot of the shaft and the start of all heights above it.
  const base =
    box(v, square(78, 0, 14), tone(POLISHED, -0.1), { art: 'stone', r }) +
    box(v, square(60, 14, 14), tone(POLISHED, -0.02), { art: 'stone', r }) +
    turned(v, 0, 0, 28, points(46, 0, 46, 8, 36, 14), tone(POLISHED, 0.1));
  const shaft = turned(v, 0, 0, 42, points(27, 0, 21, height), POLISHED);
  // The shaft narrows from 27 to 21, so at 0.3 of its height it is 25.2 wide from the middle; the
  // band takes 27 - 1.5 = 25.5 and lies just outside. The arc bends downwards, so it shows only
  // the front of the ring.
  const bands = each([0.3, 0.62], (part) =>
    move(
      ...v.at(0, 0, 42 + height * part),
      stroke(`M${5 * part - 27} 0A${27 - 5 * part} ${(27 - 5 * part) * SQUASH} 0 0 0 ${27 - 5 * part} 0`, '#C9584A', 7),
    ),
  );
  site.shade(square(78, 0, 70));
  site.put(
    0,
    0,
    base + shaft + (stage > 2 ? bands : '') + (done ? lionCapital(v, 42 + height) : raised(height, crane(v, -6, -6))),
  );
  if (stage > 1) site.put(-130, 20, tree(...v.at(-124, 30), r, 0.9));
  if (stage > 2) {
    // a stone railing, open towards us
    const posts = [-116, -72, -28, 16];
    const rail = (from: Point, to: Point) =>
      each([11, 27], (z) => stroke(line([v.at(...from, z), v.at(...to, z)]), tone(POLISHED, -0.06), 8));
    site.put(-60, 110, rail([-116, 112], [16, 112]));
    site.put(110, -60, rail([112, -116], [112, 16]));
    // `points` pairs up its numbers, so each round gives two places, one on either side of the
    // site: for -72 they are (-72, 112) and (112, -72). The rails end at 16 like the last posts,
    // which leaves the near corner open.
    for (const at of posts)
      for (const [x, y] of points(at, 112, 112, at))
        site.put(x, y + 2, turned(v, x, y, 0, points(8, 0, 8, 34, 10, 36, 3, 46), tone(POLISHED, 0.16)));
  }
  busy(site, POLISHED, 84, 96);
}
function lionCapital(v: View, z: number): string {
  // The parts stack up from z: the lotus is 26 high and the drum 20. The wheels hang from z + 36,
  // the middle of the drum, and the lions stand on its top at z + 46.
  const lotus =
    turned(v, 0, 0, z, points(19, 0, 34, 16, 38, 26), tone(POLISHED, 0.12)) +
    move(
      ...v.at(0, 0, z + 12),
      each([-24, -12, 0, 12, 24], (x) =>
        fill(`M${x - 6} 14Q${x - 7} -4 ${x} -12Q${x + 7} -4 ${x + 6} 14Z`, tone(POLISHED, 0.34), 'opacity="0.7"'),
      ),
    );
  const drum = turned(v, 0, 0, z + 26, points(40, 0, 40, 20), '#F7E0B4');
  const wheels = move(
    ...v.at(0, 0, z + 36),
    each(
      [-22, 0, 22],
      (x) =>
        oval(x, 20 - Math.abs(x) * 0.18, 6.5, 6.5, '#C9584A') + oval(x, 20 - Math.abs(x) * 0.18, 2.5, 2.5, paint.gold),
    ),
  );
  // Only the height in the picture is used; the pillar stands in the middle of the site, where x
  // is taken as 0. The wheel is drawn first and the lion that faces us last, so the others stay
  // behind it.
  const [, top] = v.at(0, 0, z + 46);
  return lotus + drum + wheels + move(0, top + 6, move(0, -26, chakra()) + lion(-1) + lion(1) + facingLion());
}
/** Sits and looks to one side. */
const lion = (way: number) =>
  `<g transform="scale(${way} 1)">${plump('M2 10Q-2 -30 16 -40Q38 -40 34 -14Q42 -2 36 12Q18 18 2 10Z', tone(POLISHED, 0.14), { rim: 5 })}${plump(
    'M14 -22Q10 -58 32 -60Q54 -56 48 -34Q40 -16 26 -16Q16 -16 14 -22Z',
    '#D9954F',
    { rim: 5 },
  )}${plump('M30 -50Q50 -52 54 -38Q54 -28 40 -26Q28 -28 30 -50Z', tone(POLISHED, 0.3), { rim: 3 })}${oval(42, -42, 2.2, 3, '#4A3544')}${oval(54, -36, 3, 2.6, '#7A4A3B')}</g>`;
const facingLion = () =>
  plump('M-17 14Q-22 -18 0 -22Q22 -18 17 14Q0 20 -17 14Z', tone(POLISHED, 0.22), { rim: 4 }) +
  plump('M0 -54Q28 -54 27 -28Q24 -4 0 -4Q-24 -4 -27 -28Q-28 -54 0 -54Z', '#E0A05A', { rim: 5 }) +
  plump('M0 -44Q17 -44 17 -28Q16 -12 0 -11Q-16 -12 -17 -28Q-17 -44 0 -44Z', tone(POLISHED, 0.36), { rim: 3 }) +
  each([-15, 15], (x) => oval(x, -45, 6, 6, tone(POLISHED, 0.1)) + oval(x, -44, 3, 3, '#C98A52')) +
  oval(-7, -31, 2.4, 3.2, '#4A3544') +
  oval(7, -31, 2.4, 3.2, '#4A3544') +
  oval(0, -19, 9, 6.5, '#FFF1D8') +
  fill('M-4 -24H4L0 -19Z', '#8A5640');
const chakra = () =>
  oval(0, -42, 33, 33, '#D98F2E') +
  oval(-1, -43, 30, 30, paint.gold) +
  oval(0, -42, 22, 22, '#F2A93A') +
  times(12, (i) => `<g transform="translate(0 -42) rotate(${i * 30})">${stroke('M0 0V-22', '#FFE9A8', 3.5)}</g>`) +
  oval(0, -42, 7, 7, '#FFF3C0');

// ---- Troy: high walls around a citadel, and before them a horse of wood ----
const LIMESTONE = '#E6CDA2';
export function Troy(site: WonderSite): void {
  const { v, r, stage, done } = site;
  const h = [28, 56, 76, 82][stage - 1] ?? 82;
  // One merlon for each full 22 of the wall, so a length of 226 gives 10, the last from 202 to
  // 215. Each reaches 2 below the top of the wall, so that no gap opens under it.
  const merlons = (length: number) =>
    times(Math.floor(length / 22), (i) => slab(4 + i * 22, -h - 13, 13, 15, 2, tone(LIMESTONE, 0.14)));
  const wall = (x: number, y: number, w: number, d: number) => {
    const block = { x, y, w, d, h };
    site.shade(block);
    site.put(
      x + w / 2,
      y + d / 2,
      box(v, block, LIMESTONE, { art: 'stone', r }) +
        (done ? onLeft(v, block, merlons(w)) + onRight(v, block, merlons(d)) : ''),
    );
  };
  // Towers stand 40 above the walls at every stage. The windows are laid on a copy of the block
  // whose floor is the wall's top, which keeps them in that upper part.
  const tower = (x: number, y: number, size = 46) => {
    const block = { x: x - size / 2, y: y - size / 2, w: size, d: size, h: h + 40 };
    const windows = opening(size * 0.34, 13, 20);
    site.put(
      x,
      y,
      box(v, block, tone(LIMESTONE, 0.08), { art: 'stone', r }) +
        onLeft(v, { ...block, z: h }, windows) +
        onRight(v, { ...block, z: h }, windows) +
        (done ? hipped(v, block, '#DB6048', { r, rise: 44, ridge: 0, over: 8 }) : ''),
    );
  };
  // Only the two far sides get walls; the near ones stay open so that the citadel and the horse
  // can be seen.
  wall(-122, -122, 226, 24);
  wall(-122, -98, 24, 196);
  tower(-104, 98);
  tower(98, -104);
  tower(-106, -106, 54);
  if (stage > 1) {
    const rock = { x: -78, y: -78, w: 112, d: 86, h: 44 };
    const hall = { x: -70, y: -70, z: 44, w: 92, d: 64, h: 50 };
    // The pillars stand at y 0, in front of the hall, which ends at -70 + 64 = -6. The roof is
    // therefore given a depth of 74, to reach y 4 and cover them.
    const pillars = each([0.06, 0.35, 0.64, 0.94], (at) => column(v, hall.x + hall.w * at, 0, 44, 50, '#C9584A', 5));
    site.put(
      -20,
      -30,
      box(v, rock, tone(LIMESTONE, -0.06), { art: 'stone', r }) +
        (stage > 2 ? box(v, hall, '#F7E3BD', { art: 'plaster', r }) + pillars : '') +
        (done ? gabled(v, { ...hall, d: 74 }, '#E8B04A', { r, rise: 36, wall: '#F7E3BD' }) : ''),
    );
  }
  if (done)
    site.put(
      60,
      60,
      move(...v.at(56, 50), oval(12, 12, 70, 14, SHADE, 'opacity="0.22"') + woodenHorse(), 'scale(1.32)'),
    );
  else site.put(40, 30, crane(v, 30, 20));
  busy(site, LIMESTONE, 76, 104);
}
function woodenHorse(): string {
  const plank = '#C98F5C';
  const leg = (x: number, light: number) =>
    plump(`M${x - 6} -46H${x + 7}L${x + 5} 6H${x - 4}Z`, tone(plank, light), { rim: 3 });
  const wheel = (x: number) =>
    oval(x, 9, 13, 13, paint.darkwood) + oval(x - 1, 8, 8, 8, plank) + oval(x - 1, 8, 3, 3, paint.darkwood);
  // Painted from far to near: the two darker legs, the tail, the near legs, then the body over
  // their upper ends. The wheels come last and hide the feet. The ground is at about 0, so the
  // caller's scale leaves the horse standing in its place.
  return (
    leg(-15, -0.2) +
    leg(42, -0.2) +
    stroke('M-42 -70Q-62 -58 -56 -30', paint.darkwood, 9) +
    leg(-31, 0) +
    leg(28, 0) +
    plump('M-44 -42Q-48 -84 -10 -88H36Q60 -84 56 -44Q6 -32 -44 -42Z', plank, { rim: 7 }) +
    stroke('M-40 -64H52M-40 -50H52', tone(plank, -0.24), 3.5) +
    plump('M26 -72L42 -128Q48 -144 66 -138L90 -120Q92 -106 76 -108L62 -104L56 -62Z', tone(plank, 0.08), { rim: 6 }) +
    plump('M24 -76L36 -126Q40 -142 54 -146L50 -130L40 -84Z', '#E8B04A', { rim: 3 }) +
    fill('M52 -142L56 -156L64 -140Z', tone(plank, -0.1)) +
    oval(67, -124, 3.8, 4.8, '#3E2A3A') +
    slab(-8, -80, 24, 22, 3, tone(plank, -0.3)) +
    slab(-6, -78, 20, 18, 2, tone(plank, -0.12)) +
    each([-34, 44], wheel)
  );
}
