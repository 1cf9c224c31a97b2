// What a town is proud of: sanctuaries, towers, theatres and halls.
import { paint, tone } from './colour';
import { mass } from './mass';
import { column, door, flagpole, opening, pane } from './openings';
import { rock } from './rocks';
import { cap, gabled } from './roofs';
import type { Site } from './site';
import { box, turned } from './solids';
import { blob, each, fill, line, move, oval, plump, points, slab, stroke, times } from './svg';
import { type Block, onLeft, RISE, SQUASH } from './view';

/** Standing stones; `gate` lays one across the two tallest. */
export function stones(site: Site, { gate = true, colour = tone(paint.granite, 0.16) } = {}): void {
  const { v, r } = site;
  const menhir = (x: number, y: number, size: number, tall: number) =>
    site.add({ x: x - 12, y: y - 12, w: 24, d: 24, h: 30 * tall }, rock(...v.at(x, y), r, size, colour, tall));
  const ring = [
    [-92, -10, 0.66, 2.6],
    [-72, 48, 0.6, 2],
    [66, -74, 0.68, 2.7],
    [92, -14, 0.6, 2.1],
    [82, 42, 0.62, 1.5],
  ] as const;
  for (const [x, y, size, tall] of ring) menhir(x, y, size, tall);
  // With a gate this pair must outgrow the ring to carry the lintel: 3.8 against 2.7 at most.
  // Without one it stays at 2.4, below two of the ring's stones.
  const height = gate ? 3.8 : 2.4;
  menhir(-58, -78, 0.72, height);
  menhir(16, -96, 0.72, height);
  if (!gate) return;
  // Three strokes make one beam: a wide dark one, a narrower one 5 higher, a thin light edge 12
  // higher. They must come in this order, as later strokes cover earlier ones. The ends reach past
  // both stones' centres, by 14 and 18 units of x.
  const lintel = (up: number, light: number, width: number) =>
    stroke(line([v.at(-72, -76, 104 + up), v.at(34, -100, 104 + up)]), tone(colour, light), width);
  site.over(-20, -80, lintel(0, -0.22, 27) + lintel(5, 0.06, 21) + lintel(12, 0.45, 9), 20);
}

/** Stepped sanctuary with one flight of stairs. */
export function ziggurat(site: Site): void {
  const { v, r } = site;
  // Tiers are centred on (-8, -14). The ledge sticks out 3 on each side and adds 7 to the height,
  // so whatever stands on top starts at z + h + 7: 0 + 40 + 7 = 47 for the second tier, 47 + 38 +
  // 7 = 92 for the shrine. A changed height moves everything above it.
  const tier = (size: number, z: number, h: number) => {
    const b = { x: -size / 2 - 8, y: -size / 2 - 14, z, w: size, d: size, h };
    const ledge = { x: b.x - 3, y: b.y - 3, z: z + h, w: size + 6, d: size + 6, h: 7 };
    return box(v, b, tone(site.wall, 0.05), { art: 'mud', r }) + box(v, ledge, site.colour);
  };
  const shrine =
    mass(site, { x: -46, y: -52, z: 92, w: 76, d: 76, h: 46 }, { roof: 'flat', side: [], beams: false }) +
    cap(v, -8, -14, 144, 27, 34, paint.gold, 'dome');
  // Each step is a block from the ground up. Depth shrinks from 50 to 14 while height grows from
  // 11.4 to 45.6, just under the ledge's top at 47. The low, deep blocks come first so that the
  // higher ones are painted over them.
  const flight = times(4, (i) =>
    box(v, { x: -32, y: 70, z: 0, w: 48, d: 50 - i * 12, h: (i + 1) * 11.4 }, tone('#FBE9CB', i * 0.08)),
  );
  site.add({ x: -94, y: -100, w: 172, d: 172, h: 80 }, tier(172, 0, 40) + tier(126, 47, 38) + shrine + flight);
}

/** Columns under a gable. */
export function temple(site: Site, { colour = '#FBEBD3', entrance = paint.red as string } = {}): void {
  const { v, r } = site;
  const base = { x: -90, y: -82, w: 168, d: 132, h: 10 };
  // Two steps of 10 end at 20, where room and columns start. Columns of 76 reach 96, the z of the
  // roof, while the room stops at 94.
  const room = { x: -62, y: -56, z: 20, w: 110, d: 76, h: 74 };
  const roof = { x: -80, y: -72, z: 96, w: 148, d: 112, h: 12 };
  site.add(
    { ...base, h: 100 },
    box(v, base, colour) +
      box(v, { ...base, x: -82, y: -74, z: 10, w: 152, d: 116 }, colour) +
      box(v, room, tone(colour, -0.14)) +
      onLeft(v, room, door(38, 34, 58, entrance)) +
      each([-62, -34, -6], (y) => column(v, 58, y, 20, 76, colour, 8)) +
      each([-70, -38, -6, 26, 58], (x) => column(v, x, 30, 20, 76, colour, 8)) +
      box(v, roof, colour) +
      gabled(v, roof, site.colour, { art: 'tile', r, rise: 44, over: 6, wall: tone(site.colour, 0.5) }),
  );
}

/** A hall with four round towers. */
export function keep(site: Site): void {
  const { v } = site;
  // Each tower is added with a footprint of its own, apart from the hall. Its parapet runs from h
  // - 4 to h + 9, exactly where the roof begins, so the two must change together.
  const corner = (x: number, y: number, h: number, radius: number) =>
    site.add(
      { x: x - radius, y: y - radius, w: radius * 2, d: radius * 2, h },
      turned(v, x, y, 0, points(radius * 1.1, 0, radius, 10, radius, h), site.wall) +
        turned(v, x, y, h - 4, points(radius * 1.16, 0, radius * 1.16, 13), tone(site.wall, 0.15)) +
        move(...v.at(x, y + radius, h * 0.5), slab(-5, -12, 9, 20, 4.5, '#5A3B47')) +
        cap(v, x, y, h + 9, radius, radius * 2.1, site.colour),
    );
  const hall = { x: -62, y: -64, w: 118, d: 92, h: 92 };
  site.add(
    hall,
    mass(site, hall, { roof: 'hip', panes: [0.16, 0.84], side: [0.3, 0.72] }) +
      flagpole(v, -2, -18, 150, 50, paint.red),
  );
  corner(-72, -64, 112, 22);
  corner(70, -62, 104, 22);
  corner(-68, 44, 96, 21);
  corner(70, 44, 84, 21);
}

/** A round tower; `top` is what crowns it. */
export function roundTower(
  site: Site,
  { h = 190, radius = 40, top = 'cone' as 'cone' | 'dome' | 'light', belt = site.colour } = {},
): void {
  const { v } = site;
  const width = (part: number) => radius * (1 - 0.28 * part);
  // Turns shares of the shaft into heights above the foot's 12 units. With h 190 the belt from 0.3
  // to 0.42 starts at 12 + 178 * 0.3 = 65.4 and is about 21.4 high. Both widths come from the same
  // taper, so neighbouring courses meet without a step.
  const course = (from: number, to: number, colour: string) =>
    turned(v, -4, -10, 12 + (h - 12) * from, points(width(from), 0, width(to), (h - 12) * (to - from)), colour);
  const foot = turned(v, -4, -10, 0, points(radius * 1.25, 0, radius * 1.2, 12), tone(paint.stone, 0.1));
  // Starts of the courses, in rising order; each ends where the next starts, the last at 1. Odd
  // places take the belt colour.
  const bands = [0, 0.3, 0.42, 0.66, 0.78];
  const shaft = foot + bands.map((from, i) => course(from, bands[i + 1] ?? 1, i % 2 ? belt : site.wall)).join('');
  const gallery = turned(v, -4, -10, h - 4, points(radius * 0.95, 0, radius * 0.95, 9), tone(site.wall, 0.3));
  const lamp =
    turned(v, -4, -10, h + 5, points(radius * 0.5, 0, radius * 0.5, 26), paint.lit) +
    cap(v, -4, -10, h + 32, radius * 0.6, 30, site.colour);
  const crown =
    top === 'light'
      ? lamp
      : cap(v, -4, -10, h + 5, radius * 0.8, top === 'dome' ? radius : radius * 1.7, site.colour, top);
  // Door and window are placed in page units from the tower's drawn centre, so adding goes down
  // and subtracting h * 0.42 goes up.
  const [a, b] = v.at(-4, -10);
  const openings = move(a - 10, b + radius * 0.84, door(-13, 28, 48)) + move(a + 8, b - h * 0.42, pane(-9, 0, 18, 22));
  site.add(
    { x: -4 - radius, y: -10 - radius, w: radius * 2, d: radius * 2, h: h * 0.6 },
    shaft + openings + gallery + crown,
  );
}

/** A hall under a great dome. */
export function rotunda(site: Site, { colour = site.colour, porch = true } = {}): void {
  const { v, r } = site;
  const hall = { x: -76, y: -80, w: 136, d: 122, h: site.age.storey * 0.9 };
  // Drum, dome and finial share the hall's centre, (-8, -19), and build on hall.h, which changes
  // with the age's storey. The drum ends at hall.h + 26, where the dome starts; the finial starts
  // at + 80, slightly inside the dome.
  const drum = turned(v, -8, -19, hall.h + 10, points(50, 0, 50, 16), tone(site.wall, 0.1));
  const columns = each([-52, -20, 12, 44], (x) => column(v, x, 60, 0, hall.h - 6, paint.marble, 7));
  const beam = { x: -66, y: 44, z: hall.h - 8, w: 124, d: 26, h: 10 };
  site.add(
    hall,
    mass(site, hall, { roof: 'flat', panes: porch ? [] : [0.16, 0.84], beams: false }) +
      drum +
      cap(v, -8, -19, hall.h + 26, 50, 56, colour, 'dome') +
      turned(v, -8, -19, hall.h + 80, points(5, 0, 2, 16), paint.gold),
  );
  if (porch)
    site.add(
      { ...beam, z: 0, h: 30, front: 6 },
      columns +
        box(v, beam, paint.marble) +
        gabled(v, beam, site.colour, { art: 'tile', r, rise: 16, over: 5, wall: paint.marble }),
    );
}

/** Arches in two rows that carry water. */
export function aqueduct(site: Site): void {
  const { v, r } = site;
  // Divides the width evenly and centres an arch 28 wide in each part. With 5 arches in 204 a part
  // is 40.8, so the first starts at 20.4 - 14 = 6.4 and 12.8 of wall stays between two. Both rows
  // share x, width and count, which keeps their arches in line.
  const wall = (b: Block, count: number, h: number) =>
    box(v, b, site.wall, { art: 'stone', r }) +
    onLeft(
      v,
      b,
      times(count, (i) => opening(((i + 0.5) * b.w) / count - 14, 28, h)),
    );
  const lower = { x: -106, y: -26, w: 204, d: 34, h: 76 };
  const high = { x: -106, y: -22, z: 76, w: 204, d: 26, h: 56 };
  const channel = { x: -108, y: -24, z: 132, w: 208, d: 30, h: 10 };
  const stream = stroke(line([v.at(-100, -9, 143), v.at(96, -9, 143)]), '#7FD4EA', 8);
  const fall =
    stroke(line([v.at(100, -9, 140), v.at(104, -9, 8)]), '#A9E6F2', 10) + oval(...v.at(103, -13), 19, 10, '#7FD4EA');
  site.add(
    { ...lower, h: 110 },
    wall(lower, 5, 50) + wall(high, 5, 34) + box(v, channel, tone(site.wall, 0.2)) + stream + fall,
  );
}

/** Rings of seats; `long` stretches them to a racecourse. */
export function arena(site: Site, { storeys = 2, radius = 104, sand = '#F6DD9C' } = {}): void {
  const { v } = site;
  const step = 34;
  // Sets an arch on the ellipse that the round wall makes on the page, raised by z. Its width
  // follows the sine of the angle, so it looks turned away at the sides: 0.3 of the width at angle
  // 0.3, all of it near 1.57. Angles end at 2.84, within the front half, where the sine stays
  // positive.
  const arch = (angle: number, z: number) =>
    move(
      radius * Math.cos(angle),
      radius * SQUASH * Math.sin(angle) - z * RISE,
      opening(-9, 18, 24),
      `scale(${Math.sin(angle).toFixed(2)} 1)`,
    );
  const storey = (i: number) =>
    turned(v, 0, 0, i * step, points(radius, 0, radius, step - 5), tone(site.wall, 0.04 * i)) +
    times(9, (k) => arch(0.3 + k * 0.317, i * step + 2)) +
    turned(v, 0, 0, (i + 1) * step - 6, points(radius + 4, 0, radius + 4, 6), tone(site.wall, 0.25));
  const top = -storeys * step * RISE;
  // Filled ovals, largest first, each leaving only a ring of the one before. Each lies 8 lower on
  // the page, so the rings sink like a bowl; the sand must come last.
  const seats = each(
    [
      [1, -0.3],
      [0.84, 0.14],
      [0.7, -0.12],
      [0.56, 0.14],
    ],
    ([size, light], i) =>
      oval(0, top + i * 8, (radius - 7) * size, (radius - 7) * size * SQUASH, tone(site.wall, light)),
  );
  site.add(
    { x: -76, y: -76, w: 152, d: 152, h: 70 },
    times(storeys, storey) + seats + oval(0, top + 34, radius * 0.45, radius * 0.28, sand),
  );
}

/** One great tree in a ring of seats. */
export function meetingTree(site: Site): void {
  const { v, r } = site;
  // Painted in this order, from the darkest clump to the lightest, and after the trunk, whose top
  // the leaves hide.
  const crown = [
    [48, -86, 42, -0.1],
    [-50, -84, 46, -0.05],
    [0, -98, 48, 0.02],
    [30, -122, 36, 0.08],
    [-26, -128, 40, 0.14],
  ] as const;
  const clump = ([x, y, size, light]: (typeof crown)[number]) =>
    plump(blob(x, y, size, size * 0.86, r, { wobble: 0.06 }), tone('#7CC24B', light), {
      rim: 9,
      light: 0.2,
      dark: 0.16,
    });
  const trunk = fill('M-22 6Q-8 -30 -14 -80H16Q10 -30 26 4Q0 14 -22 6Z', paint.darkwood);
  site.add({ x: -40, y: -54, w: 68, d: 68, h: 90 }, move(...v.at(-6, -20), trunk + crown.map(clump).join('')));
  for (const [x, y] of points(-86, 10, -50, 66, 10, 86, 70, 50, 92, -10)) site.prop('stump', x, y);
}
