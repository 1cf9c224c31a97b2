// Places of work: sheds beside what they gather, workshops with their ovens, mills, stalls and shops.
import { awning } from './awning';
import { paint, tone } from './colour';
import type { IconName } from './icons';
import { type MassStyle, mass } from './mass';
import { chimney, door, pane, post } from './openings';
import { ball, tradeSign } from './props';
import { cap, gabled, hipped } from './roofs';
import type { Site, ThingName } from './site';
import { box, bulge, turned } from './solids';
import { each, fill, move, oval, points, stroke } from './svg';

/** An open shed for the harvest, with some of it inside. */
export function shed(site: Site, goods: ThingName, colour?: string): void {
  const { v, r, age } = site;
  // Back wall, posts and roof are all measured from this block, which spans x -92 to 0 and y -72
  // to 4.
  const b = { x: -92, y: -72, w: 92, d: 76, h: 60 };
  // The awning reaches 8 units past both sides and 12 past the front, and starts 4 below the post
  // tops so that no gap shows.
  const roof =
    site.roof === 'flat'
      ? awning(v, { x: b.x - 8, y: b.y - 6, w: b.w + 16, d: b.d + 18, z: b.h - 4, rise: 24 }, site.cloth)
      : gabled(v, b, site.colour, { art: age.roofArt, r, rise: 44, wall: paint.wood });
  const posts = each(points(-86, 0, -6, -66, -6, 0), ([x, y]) => post(v, x, y, 0, b.h, paint.wood, 6));
  // Painted from back to front: a wall only 10 deep, the goods, the posts, then the roof over
  // them. The site is still told the whole block, not just the wall.
  site.add(
    b,
    box(v, { ...b, d: 10 }, paint.wood, { art: 'planks', r }) + site.thing(goods, -44, -30, colour) + posts + roof,
  );
}

/**
 * Here x and y are picture units, so callers convert a model point with v.at first. Three arches
 * lie inside each other, from a dark rim to the bright middle.
 */
const glowingMouth = (x: number, y: number, colour: string) =>
  move(
    x,
    y,
    fill('M-17 2V-12Q-14 -31 0 -31Q14 -31 17 -12V2Q0 8 -17 2Z', tone(colour, -0.4)) +
      fill('M-11 1V-9Q-9 -21 0 -21Q9 -21 11 -9V1Q0 5 -11 1Z', '#FF8A3C') +
      fill('M-7 2V-4Q-5 -12 0 -12Q5 -12 7 -4V2Q0 5 -7 2Z', '#FFE27A'),
  );

/** A bottle-shaped kiln. */
export function kiln(site: Site, x = 58, y = -14, colour = '#DE8A62', size = 1): void {
  const { v } = site;
  // Multiplies every number before pairing them, so radius and height shrink alike: at size 0.5
  // the pair 42, 16 becomes 21, 8.
  const scaled = (...numbers: number[]) => points(...numbers.map((k) => k * size));
  const [a, b] = v.at(x, y);
  // The pieces overlap to leave no gaps: the belly ends at 62 but the neck starts at 56, and the
  // neck ends at 90 but the rim starts at 88. The dark opening lies on the rim's top at 96.
  const body =
    bulge(v, x, y, 0, scaled(40, 0, 42, 16, 36, 40, 18, 62), colour) +
    turned(v, x, y, 56 * size, scaled(17, 0, 13, 34), colour) +
    turned(v, x, y, 88 * size, scaled(16, 0, 16, 8), tone(colour, 0.15)) +
    oval(...v.at(x, y, 96 * size), 10 * size, 7 * size, '#4A3544');
  const reach = 36 * size;
  // The mouth goes on last, over the belly. Its drop below the foot point follows the size, but
  // its own shape does not.
  site.add(
    { x: x - reach, y: y - reach, w: reach * 2, d: reach * 2, h: 80 * size },
    body + glowingMouth(a - 10, b + 23 * size, colour),
  );
}
/** A square forge with a high stack. */
export function forge(site: Site, x = 58, y = -14, colour = tone(paint.stone, -0.05)): void {
  const { v, r } = site;
  const b = { x: x - 32, y: y - 32, w: 64, d: 64, h: 52 };
  const [a, c] = v.at(x, y);
  // The site is given a height of 80 instead of the walls' 52, to allow for the roof and stack
  // above them.
  site.add(
    { ...b, h: 80 },
    box(v, b, colour, { art: 'stone', r }) +
      hipped(v, b, colour, { art: 'plank', over: 2, rise: 26, ridge: 0 }) +
      chimney(v, x - 12, y - 12, 64, 84, colour) +
      glowingMouth(a - 10, c + 23, colour),
  );
}

export function workshop(site: Site, style: MassStyle = {}): void {
  const b = { x: -84, y: -78, w: 104, d: 92, h: site.age.storey };
  // The style is spread last, so a caller can replace the door's place or any other default set
  // here.
  site.add(b, mass(site, b, { shop: true, doorAt: 0.38, side: [], ...style }));
}

/** Round tower with four sails. */
export function mill(site: Site): void {
  const { v, cloth } = site;
  // Tower, window, cap and sails all take their height from this. With a storey of 60 the tower is
  // 114 high and the hub sits at about 98.
  const h = site.age.storey * 1.9;
  // Drawn pointing up from the origin, so that turning it swings it about the hub.
  const sail = (degrees: number) =>
    move(
      0,
      0,
      stroke('M0 0V-82', paint.darkwood, 5) +
        fill('M3 -22H24V-78H3Z', paint.cream) +
        fill('M3 -22H24V-34H3ZM3 -50H24V-64H3Z', cloth) +
        stroke('M24 -20V-80', paint.wood, 3),
      `rotate(${degrees})`,
    );
  const hub = oval(0, 0, 8, 8, paint.wood) + oval(-1, -1, 4, 4, paint.gold);
  // The tower starts at 10, on top of its stone foot, and is h - 10 high, so it ends where the cap
  // begins. The sails stand 90 degrees apart, and the hub covers the point where they meet.
  site.add(
    { x: -56, y: -56, w: 92, d: 92, h: 120 },
    turned(v, -10, -10, 0, points(52, 0, 50, 10), tone(paint.stone, 0.1)) +
      turned(v, -10, -10, 10, points(47, 0, 36, h - 10), site.wall) +
      move(...v.at(-14, 38), door(-12, 30, 50)) +
      move(...v.at(30, 18, h * 0.42), pane(-10, 0, 20, 22)) +
      cap(v, -10, -10, h, 40, 62, site.colour, site.age.roofArt === 'thatch' ? 'thatch' : 'cone') +
      move(...v.at(-10, 32, h * 0.86), each([18, 108, 198, 288], sail) + hub),
  );
}

interface Stall {
  /** Colours of what lies on the desk. */
  wares?: readonly string[];
  /** Nothing but cloth on posts. */
  open?: boolean;
  /**
   * Anything above 1 makes the shop one and a half storeys high; 2 and 3 give the same result.
   */
  storeys?: number;
}
/** A stall under striped cloth, before a shop unless it stands alone. */
export function stall(
  site: Site,
  {
    wares = [paint.red, paint.orange, paint.leaf, paint.pink],
    open = site.ageName === 'stone',
    storeys = 1,
  }: Stall = {},
): void {
  const { v, r, age } = site;
  const shop = { x: -74, y: -82, w: 128, d: 74, h: age.storey * (storeys > 1 ? 1.5 : 1) };
  if (!open) site.add(shop, mass(site, shop, { shop: true, doorAt: 0.24, panes: [0.72], side: [] }));
  // Without a shop the stall moves back; otherwise it starts at -8, exactly where the shop's front
  // ends (-82 + 74).
  const y = open ? -60 : -8;
  const [w, d, h] = open ? [124, 84, 62] : [128, 52, 50];
  const desk = { x: -58, y: y + (open ? 34 : 22), w: 84, d: 22, h: 26 };
  // Wares lie 20 apart from x -46, so the default four end at 14. A fifth would be centred at 34,
  // beyond the desk's edge at 26.
  const goods = wares.map((colour, i) => ball(...v.at(desk.x + 12 + i * 20, desk.y + 11, 30), 8.5, colour)).join('');
  const feet = points(-69, y + d - 4, w - 79, y + d - 4, ...(open ? [w - 79, y + 6] : []));
  // The back post, present only in an open stall, is 24 higher because the cloth rises towards the
  // back.
  const posts = each(feet, ([px, py]) => post(v, px, py, 0, h + (py < y + 20 ? 24 : 0), paint.wood, 4.5));
  site.add(
    { x: -74, y, w, d, h, front: 8 },
    box(v, desk, paint.wood, { art: 'planks', r }) +
      goods +
      posts +
      awning(v, { x: -79, y, w: w + 10, d, z: h, rise: open ? 26 : 24 }, site.cloth),
  );
}
export const signpost = (site: Site, sign: IconName, x = 46, y = 72) =>
  site.over(x, y, tradeSign(site.v, x, y, sign), 8);
