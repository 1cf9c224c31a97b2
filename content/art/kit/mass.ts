// One roofed volume in the manner of its age, with openings on the walls we see.
import { paint, SHADE, tone } from './colour';
import { door, opening, pane } from './openings';
import { cap, gabled, hipped, terrace } from './roofs';
import type { RoofKind, Site } from './site';
import { box, turned } from './solids';
import { each, move, oval, points, slab, stroke, times } from './svg';
import { type Block, onLeft, onRight, SQUASH } from './view';

/**
 * Everything may be left out: `mass` fills in the defaults, and `roof` and `colour` then come from
 * the site. Huts with a round, cone or dome roof read only `doorAt`, `colour` and `shop`.
 */
export interface MassStyle {
  roof?: RoofKind;
  /** Where along the lit wall the door is, from 0 to 1; null for none. */
  doorAt?: number | null;
  /** Windows along the lit and the shaded wall. */
  panes?: number[];
  side?: number[];
  /** Height of the roof by the width of the house. */
  rise?: number;
  colour?: string;
  /** Open doorways without wings. */
  shop?: boolean;
  /** Ends of roof beams on flat-roofed houses. */
  beams?: boolean;
}

export function mass(site: Site, b: Block, style: MassStyle = {}): string {
  const roof = style.roof ?? site.roof;
  if (roof === 'round' || roof === 'cone' || roof === 'dome') return hut(site, b, roof, style);
  // Defaults replace only undefined, so a `doorAt` of null stays null and means no door.
  const {
    doorAt = 0.5,
    panes = [],
    side = [0.5],
    rise = 0.62,
    colour = site.colour,
    shop = false,
    beams = true,
  } = style;
  const { v, r, art, wall, age } = site;
  // How high the rows of windows start, as parts of the wall. With a storey of 50 the limit is 65:
  // a wall of 66 gets two rows, at 13.2 and 42.24, a wall of 65 only one.
  const storeys = b.h > age.storey * 1.3 ? [0.2, 0.64] : [0.36];
  const doors = doorAt === null ? [] : [doorAt];

  const window = (at: number, up: number, lit = true) => pane(at - 12, b.h * up, 24, 26, lit, lit ? site.bloom : '');
  // The upper row also gets a window above each door; the lowest row leaves that place to the door
  // itself.
  const left = each(storeys, (up, i) => each(i ? [...panes, ...doors] : panes, (at) => window(b.w * at, up)));
  const right = each(storeys, (up) => each(side, (at) => pane(b.d * at - 12, b.h * up, 24, 26, r.chance(0.6))));
  const entrance = each(doors, (at) => (shop ? opening : door)(b.w * at - 15));
  const step = (at: number) =>
    box(v, { x: b.x + b.w * at - 20, y: b.y + b.d, z: 0, w: 40, d: 13, h: 5 }, tone(paint.stone, 0.2));
  // Paint order matters: the box, then the openings on its walls, then the step that lies in
  // front. Blocks raised above the ground get no step, since it is always built at z = 0.
  const body =
    box(v, b, wall, { art, r, top: roof === 'flat', eaves: roof === 'flat' ? 0 : 14 }) +
    onLeft(v, b, entrance + left) +
    onRight(v, b, right) +
    (b.z ? '' : each(doors, step));

  if (roof === 'flat') {
    const band = (length: number) => slab(0, -b.h, length, 13, 0, colour);
    const shaded = slab(0, -b.h, b.d, 13, 0, SHADE, 'opacity="0.25"');
    const ends = beams
      ? onLeft(v, b, beamEnds(b.w, b.h, [...panes, ...doors])) + onRight(v, b, beamEnds(b.d, b.h, side))
      : '';
    return body + onLeft(v, b, band(b.w)) + onRight(v, b, band(b.d) + shaded) + ends + terrace(v, b, tone(wall, 0.4));
  }
  const across = b.d > b.w; // the ridge runs along the longer side
  // The roofs are built with the ridge along `w`. For a block 60 wide and 100 deep both the block
  // and the view are swapped, which turns the ridge and leaves the house where it was.
  const block = across ? { ...b, x: b.y, y: b.x, w: b.d, d: b.w } : b;
  const way = across ? v.swap() : v;
  // Taken from the shorter side, so a long house gets no higher roof: 60 by 100 gives 60 * 0.62 =
  // 37.2.
  const tall = Math.min(b.w, b.d) * rise;
  const { roofArt } = age;
  if (roof === 'hip') {
    return (
      body +
      hipped(way, block, colour, { art: roofArt, r, rise: tall * 1.15, ridge: block.w > block.d * 1.15 ? 0.4 : 0 })
    );
  }
  const span = block.d;
  const eye =
    oval(span * 0.64, -tall * 0.24, 11, 11, tone(paint.wood, -0.1)) +
    oval(span * 0.64, -tall * 0.24, 7.5, 7.5, paint.lit);
  const gable = (art === 'timber' ? stroke(`M0 -2H${span}`, paint.darkwood, 8) : '') + (span > 70 ? eye : '');
  const gableWall = art === 'stone' || art === 'brick' ? paint.plaster : wall;
  return body + gabled(way, block, colour, { art: roofArt, r, rise: tall, gable, wall: gableWall, over: 13 });
}

function hut({ v, wall, colour: usual }: Site, b: Block, roof: 'round' | 'cone' | 'dome', style: MassStyle): string {
  const { doorAt = 0.5, colour = usual, shop = false } = style;
  const [radius, cx, cy, z] = [Math.min(b.w, b.d) / 2, b.x + b.w / 2, b.y + b.d / 2, b.z ?? 0];
  const [px, py] = v.at(cx, cy, z);
  // The wall is curved, so the door is placed by a point on the picture and not through `onLeft`.
  // The value of `doorAt` does not move it; only null counts.
  const hole = move(px - radius * 0.2, py + radius * SQUASH * 0.95, (shop ? opening : door)(-15, 30, 46));
  return (
    turned(v, cx, cy, z, points(radius * 1.03, 0, radius * 0.97, b.h), wall) +
    (doorAt === null ? '' : hole) +
    cap(v, cx, cy, z + b.h, radius, radius * 1.35, colour, roof === 'round' ? 'thatch' : roof)
  );
}

/** Round ends of roof beams, left out above doors and windows. */
function beamEnds(w: number, h: number, taken: readonly number[]): string {
  // A wall of 100 gets floor(86 / 22) = 3 beams, at 16, 38 and 60. A window at 0.5 has its middle
  // at 50 and removes the two within 24 of it, so only the first is left.
  return times(Math.floor((w - 14) / 22), (i) => {
    const x = 16 + i * 22;
    if (taken.some((at) => Math.abs(at * w - x) <= 24)) return '';
    return oval(x + 2, -h + 27, 4.8, 4.8, '#6E3040', 'opacity="0.25"') + oval(x, -h + 24, 4.8, 4.8, paint.wood);
  });
}
