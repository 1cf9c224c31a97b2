// Houses to live in, from a hide over poles to a small palace.
import { awning } from './awning';
import { paint, SHADE, tone } from './colour';
import { fence } from './fence';
import { type MassStyle, mass } from './mass';
import { chimney, door, opening, post } from './openings';
import { rock } from './rocks';
import { cap, gabled } from './roofs';
import type { Site } from './site';
import { box, bulge, hull, turned } from './solids';
import { blur, each, fill, move, oval, points, soft, stroke, times } from './svg';
import type { Block } from './view';

/** Hide over poles; `size` scales it. */
export function tent(site: Site, x = 0, y = -10, size = 1, colour = tone(paint.hide, 0.12)): void {
  const { v } = site;
  // For art in picture units around the tent's foot; the scale is applied here, so these shapes
  // use unscaled numbers.
  const at = (art: string) => move(...v.at(x, y), art, `scale(${size})`);
  const poles = each(
    [
      [-16, -170],
      [4, -176],
      [20, -166],
    ],
    ([px, py]) => stroke(`M${px * -0.3} -140L${px} ${py}`, paint.darkwood, 6),
  );
  const patches = each(
    [
      [-50, 6, 20],
      [32, -34, 16],
      [8, -88, 11],
      [-16, -62, 9],
    ],
    ([px, py, w]) => oval(px, py, w, w * 0.8, tone(colour, px > 0 ? -0.16 : 0.45), 'opacity="0.8"'),
  );
  const entrance =
    fill('M-34 50Q-22 -14 -8 -28Q-2 8 2 52Q-14 58 -34 50Z', '#5A3B47') +
    fill('M-34 50Q-22 -14 -8 -28Q-18 8 -18 54Q-26 54 -34 50Z', tone(colour, 0.4));
  // Needs the view and therefore does not pass through `at`; `size` is multiplied in by hand. The
  // pairs are radius and height: 78 wide at the ground, 6 at a height of 186.
  const skin = turned(v, x, y, 0, points(78 * size, 0, 40 * size, 92 * size, 6 * size, 186 * size), colour);
  const reach = 60 * size;
  // Poles go behind the hide so that only their tips stand out, while patches and entrance lie on
  // it.
  site.add(
    { x: x - reach, y: y - reach, w: reach * 2, d: reach * 2, h: 84 * size },
    at(poles) + skin + at(patches + entrance),
  );
}

/** One or two round huts. */
export function huts(site: Site, count = 1, style: MassStyle = {}): void {
  const h = site.age.storey;
  site.add(
    { x: -62, y: -62, w: 116, d: 116, h: 90 },
    mass(site, { x: -62, y: -62, w: 116, d: 116, h }, { roof: 'round', ...style }),
  );
  const small = { x: 34, y: -92, w: 74, d: 74, h: h * 0.8 };
  // `doorAt` comes after `style`, so a caller can change the roof of the second hut but cannot
  // give it a door.
  if (count > 1) site.add({ ...small, h: 60 }, mass(site, small, { roof: 'round', ...style, doorAt: null }));
  const smaller = { x: -104, y: 14, w: 60, d: 60, h: h * 0.7 };
  if (count > 2) site.add({ ...smaller, h: 50 }, mass(site, smaller, { roof: 'round', ...style }));
}

/** A house of one volume; `wing` sets a lower one before it, `storeys` lifts it. */
export function house(
  site: Site,
  {
    wing = false,
    storeys = 1,
    smoke = true,
    w = 128,
    d = 100,
    ...style
  }: MassStyle & { wing?: boolean; storeys?: number; smoke?: boolean; w?: number; d?: number } = {},
): void {
  const { v, age } = site;
  // Centred on (-2, -12). More than one storey counts 0.68 each: two make 1.36 times the height of
  // a single one.
  const b: Block = { x: -2 - w / 2, y: -12 - d / 2, w, d, h: age.storey * (storeys > 1 ? 0.68 * storeys : 1) };
  // The roof asked for in `style` goes before that of the site, as a flat roof gets no chimney.
  const flat = (style.roof ?? site.roof) === 'flat';
  const stack =
    smoke && !flat && site.ageName !== 'stone'
      ? chimney(v, b.x + 26, b.y + 16, b.h + 22, 40, tone(paint.stone, 0.1))
      : '';
  // The wing hides the front from about 0.63 of the width onwards (x = 14 on a wall from -66 to
  // 62), so the door moves to 0.36 and one window stays at 0.12. `style` comes last and may
  // override both.
  site.add(b, mass(site, b, { doorAt: wing ? 0.36 : 0.5, panes: wing ? [0.12] : [0.18, 0.82], ...style }) + stack);
  if (wing) lowerWing(site, b.h * 0.84);
}
function lowerWing(site: Site, h: number): void {
  const { v } = site;
  const wing = { x: 14, y: 2, w: 62, d: 72, h, front: 20 };
  // Four ground points, 8 units wider than the wing at either side, and the same four raised above
  // its walls. Their hull in the picture gives the outline of the shadow.
  const corners = points(6, 2, 84, 2, 6, 80, 84, 80).flatMap(([x, y]) => [v.at(x, y), v.at(x, y, h + 24)]);
  const shade = fill(soft(hull(corners), 10), SHADE, `opacity="0.28" filter="${blur(4)}"`); // parts it from the house
  site.add(wing, shade + mass(site, wing, { doorAt: null, panes: [0.5], rise: 0.7, colour: tone(site.colour, 0.1) }));
}

/** Flat-roofed rooms on the roof of a house, or a sunshade. */
export function upper(
  site: Site,
  below: Block,
  { x = -62, y = -58, w = 66, d = 60, storeys = 1, shade = false } = {},
): void {
  const h = site.age.storey * 0.72 * storeys;
  // Stands on the roof because `z` is the height of the house below. `x` and `y` are not measured
  // from that house, so callers have to place the room over it themselves.
  const room = { x, y, w, d, z: below.h, h };
  const cloth = awning(site.v, { x: x + 12, y: y + 12, w: 60, d: 46, z: below.h + 30, rise: 10 }, site.cloth);
  site.over(0, 0, shade ? cloth : mass(site, room, { roof: 'flat', doorAt: null, panes: [0.5] }), 1);
}
export function flatHouse(
  site: Site,
  {
    w = 128,
    d = 100,
    storeys = 1,
    ...more
  }: { w?: number; d?: number; storeys?: number; shade?: boolean; room?: boolean; rooms?: number } = {},
): void {
  const b = { x: -2 - w / 2, y: -12 - d / 2, w, d, h: site.age.storey * (storeys > 1 ? storeys * 0.72 : 1) };
  site.add(b, mass(site, b, { roof: 'flat', panes: [0.18, 0.82] }));
  // Either option calls for something on the roof, set 4 units in from the back corner. When both
  // are given, the sunshade wins and `rooms` has no effect.
  if (more.room || more.shade) upper(site, b, { x: b.x + 4, y: b.y + 4, storeys: more.rooms ?? 1, shade: more.shade });
}

/** Houses wall to wall, each in its own colour. */
export function row(site: Site, count: number, colours: readonly string[], style: MassStyle = {}): void {
  // The row is 156 wide however many houses it has. Three get 52 each, starting at -80, -28 and
  // 24, and are drawn 2 narrower.
  const w = 156 / count;
  for (let i = 0; i < count; i++) {
    const b = { x: -80 + i * w, y: -52 + (i % 2) * 8, w: w - 2, d: 84, h: site.age.storey * (i % 2 ? 1.2 : 1) };
    // Only the last house has a window in its side wall, since the next house stands against the
    // others. Colours begin again when the list runs out.
    site.add(
      { ...b, front: i * 2 },
      mass(site, b, { panes: [], side: i === count - 1 ? [0.5] : [], colour: colours[i % colours.length], ...style }),
    );
  }
}

/** A long low house; its thatch nearly reaches the ground. */
export function longhouse(site: Site, { w = 176, h = 40, doors = [0.2, 0.7] } = {}): void {
  const { v, r } = site;
  const b = { x: -w / 2 - 4, y: -50, w, d: 76, h };
  // Doors are shares of the width: with 176, 0.2 lies at x = -56.8 and 0.7 at 31.2. They stand 8
  // units before the wall and are drawn after the roof, which would otherwise cover them.
  const entrances = doors.map((at) => move(...v.at(b.x + w * at, b.y + b.d + 8), opening(-12, 24, h)));
  site.add(
    b,
    box(v, b, site.wall, { art: site.art, r }) +
      gabled(v, b, site.colour, { art: site.age.roofArt, r, rise: 66, over: 14, wall: site.wall }) +
      entrances.join(''),
  );
}

/** A cave with a hide before its mouth. */
export function cave(site: Site, { colour = tone(paint.stone, -0.02), painted = false } = {}): void {
  const { v, r } = site;
  // One picture point carries the whole cave; rocks, mouth and paintings are all offsets from it
  // and move together.
  const [a, b] = v.at(0, -20);
  const mouth = move(
    a - 6,
    b + 30,
    opening(-30, 60, 66) + fill('M-30 0V-52Q-24 -70 -6 -73Q-18 -40 -16 0Z', tone(paint.hide, 0.1)),
  );
  const hand = (x: number, y: number, c: string) =>
    oval(a + x, b + y, 7, 6, c) +
    stroke(`M${a + x - 5} ${b + y - 4}l-3 -8M${a + x} ${b + y - 5}v-9M${a + x + 5} ${b + y - 4}l3 -8`, c, 3);
  const beast = stroke(
    `M${a - 70} ${b - 26}q10 -12 26 -8q10 0 14 8l-2 12M${a - 66} ${b - 28}l-4 14M${a - 34} ${b - 34}l8 -8`,
    '#B5533C',
    5,
  );
  const art = painted ? beast + hand(40, -40, '#B5533C') + hand(58, -22, '#E2A23C') : '';
  // The great rock comes first, then the two at its sides, then the mouth and the paintings, which
  // would vanish behind the stone in any earlier place.
  site.add(
    { x: -86, y: -80, w: 160, d: 130, h: 90 },
    rock(a - 4, b + 6, r, 4.1, colour, 0.95) +
      rock(a - 86, b + 26, r, 1.5, colour) +
      rock(a + 86, b + 20, r, 1.3, colour) +
      mouth +
      art,
  );
}

/** A grassy mound with a door; `thatch` makes it a pit house. */
export function mound(site: Site, { colour = paint.meadow, thatch = false, stones = false } = {}): void {
  const { v } = site;
  // Pairs of radius and height from the foot to the top. Only the grassy mound uses them; the
  // thatched one has its own measures in the call to `cap`.
  const profile = points(96, 0, 92, 14, 74, 42, 44, 64, 12, 74);
  const skin = thatch ? cap(v, -4, -14, 12, 78, 92, site.colour, 'thatch') : bulge(v, -4, -14, 0, profile, colour);
  const [a, b] = v.at(20, 54);
  const frame = move(
    a - 12,
    b + 2,
    stones
      ? fill('M-34 2V-44H34V2Z', tone(paint.stone, 0.1)) +
          fill('M-40 -40L-36 -56H36L40 -40Z', tone(paint.stone, 0.35)) +
          opening(-16, 32, 34)
      : stroke('M-18 2V-40M18 2V-40M-24 -40H24', paint.wood, 8) + opening(-14, 28, 34),
  );
  site.add({ x: -84, y: -94, w: 160, d: 160, h: 40 }, skin + frame);
}

/** Huts of reed or boards on posts above water. */
export function stilts(site: Site): void {
  const { v, r } = site;
  site.prop('pond', 0, 0);
  // The heights depend on each other: posts reach 38, 2 units into the deck at 36, and the deck's
  // top at 36 + 8 = 44 is where room and door begin. Raising one means raising all, the ladder
  // included.
  const deck = { x: -66, y: -62, z: 36, w: 120, d: 110, h: 8 };
  // Posts stand only along the front and the right edge of the deck.
  const posts = each(points(-58, 40, -6, 40, 46, 40, 46, -8, 46, -52), ([x, y]) =>
    post(v, x, y, 0, 38, paint.darkwood, 5),
  );
  const room = { x: -58, y: -56, z: 44, w: 92, d: 76, h: 46 };
  const ladder = stroke(
    `M${v.at(-36, 92).join(' ')}L${v.at(-36, 50, 42).join(' ')}M${v.at(-18, 92).join(' ')}L${v.at(-18, 50, 42).join(' ')}`,
    paint.wood,
    4,
  );
  const entrance = move(...v.at(-10, 20, 44), door(-13, 26, 38));
  site.add(
    { ...deck, z: 0, h: 60, front: 6 },
    posts +
      box(v, deck, paint.wood, { art: 'planks', r }) +
      box(v, room, site.wall, { art: 'planks', r }) +
      gabled(v, room, site.colour, { art: 'thatch', r, rise: 54, over: 14, wall: site.wall }) +
      entrance +
      ladder,
  );
}

/** Great bones bent over a hide. */
export function boneHut(site: Site): void {
  const { v } = site;
  const [a, b] = v.at(0, -8);
  const hide = bulge(v, 0, -8, 0, points(72, 0, 70, 30, 54, 66, 28, 88, 8, 94), tone(paint.hide, 0.05));
  // A rib starts at x and bends in to 0.16 of it at the top. Outer feet sit higher, 23 below the
  // middle for 70 but 30.8 for 44, which follows the round base. The thin second stroke, 2 units
  // to the left, is the highlight.
  const rib = (x: number) =>
    stroke(
      `M${a + x} ${b + 44 - Math.abs(x) * 0.3}Q${a + x * 1.16} ${b - 66} ${a + x * 0.16} ${b - 98}`,
      '#E9D9C2',
      11,
    ) +
    stroke(
      `M${a + x - 2} ${b + 42 - Math.abs(x) * 0.3}Q${a + x * 1.16 - 2} ${b - 66} ${a + x * 0.16 - 2} ${b - 98}`,
      '#FFF8EA',
      5,
    );
  // `way` is -1 or 1 and mirrors the tusk to the left or right of the entrance.
  const tusk = (way: number) =>
    stroke(`M${a + way * 24} ${b + 50}Q${a + way * 66} ${b - 10} ${a + way * 18} ${b - 40}`, '#F3E7D3', 12);
  site.add(
    { x: -64, y: -72, w: 128, d: 128, h: 80 },
    hide + each([-70, -44, 44, 70], rib) + move(a, b + 50, opening(-17, 34, 46)) + tusk(-1) + tusk(1),
  );
}

/** Flat roofs around an open yard with a tree or a basin in it. */
export function courtyard(site: Site, { inner = 'fountain' as 'fountain' | 'palm' | 'tree' } = {}): void {
  const h = site.age.storey * 0.86;
  // The back wing comes first and is the highest, the right one the lowest, and the front between
  // the side wings stays open.
  const blocks: Block[] = [
    { x: -96, y: -96, w: 176, d: 44, h: h * 1.25 },
    { x: -96, y: -52, w: 44, d: 132, h },
    { x: 42, y: -52, w: 40, d: 96, h: h * 0.8 },
  ];
  for (const [i, b] of blocks.entries()) {
    // Only the right wing has a door, and only the back wing goes without side windows.
    const openings = { doorAt: i === 2 ? 0.5 : null, panes: [0.5], side: i === 0 ? [] : [0.3, 0.7] };
    site.add(b, mass(site, b, openings));
  }
  site.prop(inner, -2, 0);
  // Closes the open front between the left wing, which ends at x = -52, and the right one, which
  // begins at 42.
  site.over(20, 96, fence(site.v, points(-44, 88, 34, 88)));
}

/** A block of flats: storeys with rows of windows. */
export function tower(site: Site, { w = 84, storeys = 3, roof = site.roof } = {}): void {
  // Serves only the block handed to `site.add`. The drawn height comes from the storeys
  // themselves: three reach 1 + 2 x 0.78 = 2.56 storeys, not 1.98.
  const h = site.age.storey * 0.66 * storeys;
  const b = { x: -w / 2 - 4, y: -w / 2 - 10, w, d: w, h };
  site.add(
    { ...b, h: h * 0.7 },
    mass(site, { ...b, h: site.age.storey }, { roof: 'flat', panes: [], side: [0.5], beams: false }) +
      upperStoreys(site, b, storeys, roof),
  );
}
function upperStoreys(site: Site, b: Block, storeys: number, roof: Site['roof']): string {
  const step = site.age.storey * 0.78;
  // Stacks from below upwards, so each storey covers the flat roof beneath it. The first starts on
  // the full ground storey, each further one 0.78 of a storey higher, all set in by 3 units on
  // every side. Only the last gets the chosen roof; with a single storey nothing is drawn here and
  // the ground storey keeps its flat one.
  return times(storeys - 1, (i) => {
    const z = site.age.storey + i * step;
    const block = { ...b, x: b.x + 3, y: b.y + 3, w: b.w - 6, d: b.d - 6, z, h: step };
    const last = i === storeys - 2;
    return mass(site, block, {
      roof: last ? roof : 'flat',
      doorAt: null,
      panes: [0.28, 0.72],
      side: [0.28, 0.72],
      beams: false,
    });
  });
}
