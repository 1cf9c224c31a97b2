// The cells of ground that the map is laid with.
import { hexagon } from './cell';
import { mix, paint, SHADE, tone } from './colour';
import { flower, grass } from './plants';
import { area, around, blob, type Chance, fill, inside, line, n, oval, type Point, soft, stroke, times } from './svg';

/** How a ground is dressed. */
export interface Soil {
  /**
   * The top of a cell shifts this tone by a small chance amount, whereas the grass hanging over
   * the walls starts from the plain value.
   */
  colour: string;
  /** The earth that shows at its walls. */
  earth?: string;
  tufts?: number;
  flowers?: number;
  pebbles?: number;
  /** Long soft waves: dunes, drifts of snow. */
  drifts?: boolean;
  /**
   * Flowers pick their colour from this list; without it they are white, pale yellow or pink.
   */
  blooms?: string[];
}

/**
 * `satisfies` checks every entry against `Soil` but keeps the names as exact keys, which a type
 * annotation would widen to any string.
 */
export const soils = {
  meadow: { colour: paint.meadow, tufts: 9, flowers: 4, pebbles: 1 },
  forest: { colour: paint.forest, tufts: 12, flowers: 1, pebbles: 1 },
  sand: { colour: paint.sand, earth: '#DDB878', tufts: 2, pebbles: 4, drifts: true },
  snow: { colour: paint.snow, earth: '#A9B4D0', pebbles: 1, drifts: true },
  rocky: { colour: paint.rocky, earth: '#A8958C', tufts: 4, pebbles: 5 },
  wild: { colour: paint.wild, tufts: 10, pebbles: 3 },
} satisfies Record<string, Soil>;

/** A place on the cell, evenly spread. */
function somewhere(r: Chance, reach = 0.8): Point {
  const angle = r(0, 6.28);
  // The root keeps places from crowding in the middle, because area grows with the square of the
  // distance. A chance of 0.25 gives half the reach: with 0.8 that is 0.4, or up to 80 units
  // across and 60 down.
  const far = Math.sqrt(r()) * reach;
  return [Math.cos(angle) * 200 * far, Math.sin(angle) * 150 * far];
}

/** The two walls we see, `deep` units high, with grass hanging over them. */
export function walls(r: Chance, soil: Soil, deep: number): string {
  const earth = soil.earth ?? paint.earth;
  const wall = (from: Point, to: Point, light: number) => {
    // Eight points along the upper edge, hanging 9 to 20 units down by chance. The first and last
    // always hang 12, so that the grass of both walls meets at the corner they share. The list is
    // reversed below to close the outline on the way back.
    const hem = Array.from({ length: 8 }, (_, i): Point => {
      const part = i / 7;
      return [from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * part + (i % 7 ? r(9, 20) : 12)];
    });
    const earthen = area([from, to, [to[0], to[1] + deep], [from[0], from[1] + deep]]);
    return (
      fill(earthen, tone(earth, light)) + fill(soft([from, to, ...hem.reverse()], 9), tone(soil.colour, light - 0.1))
    );
  };
  // The same factor as for the top of the cell, so that walls and top share their edge.
  const corner = (i: number) => around(hexagon(1.004), i);
  return wall(corner(4), corner(3), 0) + wall(corner(3), corner(2), -0.22);
}

/** The top of a cell. */
export function ground(r: Chance, soil: Soil): string {
  const { tufts = 0, flowers = 0, pebbles = 0, drifts, blooms = ['#FFFFFF', '#FFF1A8', paint.pink] } = soil;
  const colour = tone(soil.colour, r(-0.035, 0.035));
  // Compares the colour itself: a soil with drifts but any other colour than `paint.snow` gets
  // ordinary stones.
  const stone = drifts && soil.colour === paint.snow ? '#C9D6EA' : paint.stone;
  const top = area(hexagon(1.004));
  const patch = () => {
    const [x, y] = somewhere(r, 0.95);
    return fill(blob(x, y, r(40, 80), r(20, 40), r), tone(colour, r.pick([0.13, 0.1, -0.05])), 'opacity="0.8"');
  };
  const pebble = () => {
    const [x, y] = somewhere(r);
    return oval(x + 2, y + 2, 9, 5, SHADE, 'opacity="0.13"') + oval(x, y, r(5, 9), 5, tone(stone, 0.15));
  };
  const drift = () => {
    const [x, y] = somewhere(r, 0.75);
    const w = r(36, 70);
    // An arch 2w wide with its middle at x. For w = 50 the control point lies 18 higher, so the
    // crest rises 9.
    const wave = (dx: number, dy: number) => `M${n(x - w + dx)} ${n(y + dy)}q${n(w)} ${n(-w * 0.36)} ${n(2 * w)} 0`;
    return stroke(wave(0, 0), tone(colour, -0.09), 6) + stroke(wave(4, 6), '#FFFFFF', 5, 'opacity="0.6"');
  };
  // Patches, grass and drifts may start near the rim and reach past it; the outline of the top
  // holds them in.
  return inside(
    top,
    fill(top, tone(colour, -0.09)) +
      fill(soft(hexagon(0.985, -1), 34), colour) +
      fill(soft(hexagon(0.95, -3), 40), tone(colour, 0.05)) +
      times(4, patch) +
      times(pebbles, pebble) +
      times(tufts, () => grass(...somewhere(r, 0.95), tone(colour, r.pick([-0.2, -0.14, 0.35])), r(0.8, 1.2))) +
      times(flowers, () => flower(...somewhere(r, 0.9), r.pick(blooms))) +
      (drifts ? times(5, drift) : ''),
  );
}

/** Water lies a little lower; `shores` says which of the six neighbours are land (see neighbours). */
export function water(r: Chance, shores: readonly boolean[] = [], { colour = paint.sea, depth = 30 } = {}): string {
  const top = area(hexagon(1.004, depth));
  const corners = hexagon(1, depth);
  // Side i runs from corner i to the next, and `around` leads from the last back to the first. A
  // neighbour missing from `shores` counts as water. With no land at all the string is empty, and
  // the surf is left out below.
  const coast = corners.map((p, i) => (shores[i] ? line([p, around(corners, i + 1)]) : '')).join('');
  const deep = () =>
    fill(
      blob(r(-120, 120), r(-70, 70) + depth, r(60, 110), r(24, 44), r),
      mix(colour, '#1677B8', 0.5),
      'opacity="0.22"',
    );
  const ripple = () => {
    const [x, y] = [r(-130, 100), r(-80, 90) + depth];
    return stroke(`M${n(x)} ${n(y)}q11 -7 22 0t22 0`, '#E9FDFF', 4.5, `opacity="${n(r(0.45, 0.8))}"`);
  };
  // Three strokes on one line, widest first, fade from shallow water to foam. The line lies on the
  // cell's edge, so only about half of each width shows, some 48 of the 96.
  const surf =
    stroke(coast, paint.water, 96, 'opacity="0.55"') +
    stroke(coast, tone(paint.water, 0.25), 50, 'opacity="0.7"') +
    stroke(coast, '#F2FEFF', 13, 'opacity="0.8"');
  return inside(top, fill(top, colour) + times(3, deep) + (coast && surf) + times(5, ripple));
}
