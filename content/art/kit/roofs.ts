// Roofs over blocks and over round walls. Curves go from the eaves (0, 0) to the ridge (1, 1): swept ones flare, thatch is plump.
import { mix, paint, tone } from './colour';
import { box, bulge, turned } from './solids';
import { around, type Chance, line, type Point, stroke, times } from './svg';
import { type Block, face, less, onPlane, type Place, RISE, SQUASH, scaled, type View } from './view';
import { type RoofArt, roofArt } from './wall-art';

/**
 * Pairs are the way in from the eaves and the share of the height reached there. At 0.3 only 0.2
 * is reached, less than a straight slope would have, so the foot of the roof flattens out.
 */
const flared: Point[] = [
  [0, 0],
  [0.3, 0.2],
  [1, 1],
];
/**
 * Thatch does the opposite of the flared curve: 0.26 of the height at 0.16 of the way puts it
 * above the straight line. Lists must run from eaves to ridge, as the roofs take the first and
 * last entries for those.
 */
const sweep: Record<RoofArt, Point[]> = {
  tile: flared,
  slate: flared,
  thatch: [
    [0, 0],
    [0.16, 0.26],
    [0.6, 0.78],
    [1, 1],
  ],
  plank: [
    [0, 0],
    [1, 1],
  ],
  hide: [
    [0, 0],
    [0.45, 0.36],
    [1, 1],
  ],
};

/** The two ends of an upper or lower edge. */
type Edge = readonly [Place, Place];
const middleOf = ([a, b]: Edge): Place => [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2, (a[2] + b[2]) / 2];

/**
 * Draws one strip of roof between two edges that must run in the same direction. Roofs with a bent
 * curve call it once for each piece of the curve.
 */
function slope(v: View, low: Edge, high: Edge, from: Place, colour: string, art: RoofArt, r?: Chance): string {
  const along = less(low[1], low[0]);
  const length = Math.hypot(...along);
  const below = less(middleOf(low), middleOf(high));
  // The fallback to 1 prevents a division by zero when both edges have the same middle.
  const fall = Math.hypot(...below) || 1;
  // The surface art is left out without `r`, or when the first corners coincide. Its origin is the
  // lower corner moved up the slope, and its axes are unit vectors along the edge and downwards,
  // so the art can be drawn flat as length by fall.
  const dress = (shade: string) =>
    r && Math.hypot(...less(low[0], high[0]))
      ? onPlane(
          v,
          less(low[0], below),
          scaled(along, 1 / length),
          scaled(below, 1 / fall),
          roofArt[art](length, fall, shade, r),
        )
      : '';
  // The upper edge is given backwards so that the corners go round the strip instead of crossing.
  return face(v, [low[0], low[1], high[1], high[0]], colour, { from, detail: dress });
}

interface RoofStyle {
  art?: RoofArt;
  rise?: number;
  /** How far the eaves reach beyond the walls. */
  over?: number;
  thick?: number;
  trim?: string;
  /**
   * Without it the roof still gets its shape and colour, but slope() adds no surface art.
   */
  r?: Chance;
}
interface GableStyle extends RoofStyle {
  wall?: string;
  /** Art on the gable, floor line at its foot. */
  gable?: string;
}

/** Gabled roof over a block; the ridge runs along x. Pass v.swap() and a swapped block for the other way. */
export function gabled(v: View, b: Block, colour: string, style: GableStyle = {}): string {
  const { art = 'tile', rise = 60, over = 12, wall = paint.plaster, gable = '', r } = style;
  // These two defaults depend on `art`, so they are read after it has its own default.
  const { thick = art === 'thatch' ? 11 : 9 } = style;
  const { trim = art === 'thatch' ? tone(colour, 0.3) : mix(colour, paint.cream, 0.75) } = style;
  const { x, y, w, d } = b;
  const z = (b.z ?? 0) + b.h;
  const [end, mid, half] = [x + w, y + d / 2, d / 2 + over];
  // The eaves fall below the wall top by half of what the slope would lose if it went on straight.
  // With d 80, over 12 and rise 60 that is 12 × 60 / 40 × 0.5 = 9.
  const drop = ((over * rise) / (d / 2)) * 0.5;
  // Turns the curve into distance from the ridge line and height. It starts at z - drop and ends
  // at exactly z + rise, because the drop is added back to the climb.
  const curve = sweep[art].map(([t, k]): Point => [half * (1 - t), z - drop + k * (rise + drop)]);
  const [eaves, ridge] = [around(curve, 0), around(curve, -1)];
  const from: Place = [x + w / 2, mid, z - 20];

  // The peak stays 4 below the ridge so that the wall does not poke through the roof. The gable
  // art starts at the near corner and runs towards the far one.
  const gableWall = face(
    v,
    [
      [end, y, z],
      [end, y + d, z],
      [end, mid, z + rise - 4],
    ],
    wall,
    {
      from,
      dim: 0.04,
      detail: gable && onPlane(v, [end, y + d, z], [0, -1, 0], [0, 0, -1], gable),
    },
  );
  // `side` is 1 for the near slope and -1 for the far one. Both edges run towards rising x, as
  // slope() needs.
  const edge = (side: number, [out, h]: Point): Edge => [
    [x - over, mid + side * out, h],
    [end + over, mid + side * out, h],
  ];
  // After slice(1) the index i points to the entry before `upper`, which is the lower end of that
  // strip. The four points of thatch give three strips.
  const side = (way: number, list: readonly Point[]) =>
    list
      .slice(1)
      .map((upper, i) => slope(v, edge(way, around(list, i)), edge(way, upper), from, colour, art, r))
      .join('');
  const [near, far] = edge(1, eaves);
  const board = face(v, [near, far, [far[0], far[1], far[2] - thick], [near[0], near[1], near[2] - thick]], trim, {
    from,
    dim: 0.12,
  });
  // Follows the roof's outline at the end wall: up the near curve, then straight down to the far
  // eaves. The verge joins this line with a copy lowered by `thick`, reversed to close the band.
  const rim = (lower: number): Place[] => [
    ...curve.map(([out, h]): Place => [end + over, mid + out, h - lower]),
    [end + over, mid - eaves[0], eaves[1] - lower],
  ];
  const verge = face(v, [...rim(0), ...rim(thick).reverse()], trim, { from });
  const top = stroke(line([v.at(x - over, mid, z + rise), v.at(end + over, mid, z + rise)]), tone(colour, 0.3), 6);
  return gableWall + side(-1, [eaves, ridge]) + side(1, curve) + board + verge + top; // a flare on the far side would peep over the ridge
}

/** Hipped roof; `ridge` is the part of the length left at the top (0 makes a pyramid). */
export function hipped(v: View, b: Block, colour: string, style: RoofStyle & { ridge?: number } = {}): string {
  const { art = 'tile', rise = 60, over = 12, thick = 9, ridge = 0.4, r, trim = mix(colour, paint.cream, 0.6) } = style;
  const z = (b.z ?? 0) + b.h;
  // `long` is half the ridge: a width of 100 with 0.4 gives 20. With 0 the top ring shrinks to a
  // point, and the ridge line further down is skipped.
  const [cx, cy, long] = [b.x + b.w / 2, b.y + b.d / 2, (b.w * ridge) / 2];
  const from: Place = [cx, cy, z - 20];
  // One level of the roof as a rectangle, from the overhanging eaves at t = 0 to the bare ridge at
  // t = 1. Corners start far left and go round; side s lies between corners s and s + 1, so 1 and
  // 2 are the visible ones.
  const ringAt = ([t, k]: Point): Place[] => {
    const [hw, hd, h] = [(b.w / 2 + over) * (1 - t) + long * t, (b.d / 2 + over) * (1 - t), z - 6 + k * rise];
    return [
      [cx - hw, cy - hd, h],
      [cx + hw, cy - hd, h],
      [cx + hw, cy + hd, h],
      [cx - hw, cy + hd, h],
    ];
  };
  const rings = sweep[art].map(ringAt);
  const [low, high] = [around(rings, 0), around(rings, -1)];
  const below = (i: number): Place => {
    const [x, y, h] = around(low, i);
    return [x, y, h - thick];
  };
  const boards = [1, 2].map((s) =>
    face(v, [around(low, s), around(low, s + 1), below(s + 1), below(s)], trim, { from }),
  );
  const side = (s: number) => (upper: Place[], i: number) => {
    const lower = around(rings, i);
    // Swapping the ends makes side 2 run towards rising x and side 1 from near to far, the same
    // directions a gabled roof uses for its near slope and end wall.
    const [a, c] = s === 1 || s === 2 ? [s + 1, s] : [s, s + 1];
    return slope(v, [around(lower, a), around(lower, c)], [around(upper, a), around(upper, c)], from, colour, art, r);
  };
  // In every ring the far sides, 0 and 3, are painted before the near ones, which may cover them.
  const sides = rings.slice(1).flatMap((upper, i) => [0, 3, 1, 2].map((s) => side(s)(upper, i)));
  // Corner 0 is left out, as it lies at the far left behind the roof.
  const hips = [1, 2, 3].map((s) =>
    stroke(line(rings.map((corners) => v.at(...around(corners, s)))), tone(colour, 0.26), 4, 'opacity="0.8"'),
  );
  const top = long ? stroke(line([v.at(...around(high, 0)), v.at(...around(high, 1))]), tone(colour, 0.3), 6) : '';
  return boards.join('') + sides.join('') + hips.join('') + top;
}

/** Flat roof with a raised rim. */
export function terrace(v: View, b: Block, colour: string, { rim = 12 } = {}): string {
  const z = (b.z ?? 0) + b.h;
  const { x, y, w, d } = b;
  const t = 9;
  const floor: Place[] = [
    [x, y, z],
    [x + w, y, z],
    [x + w, y + d, z],
    [x, y + d, z],
  ];
  // The floor comes first, then the far rim, the two sides and the near rim, so that each part
  // overlaps what is behind it. The rims stand 2 outside the walls.
  return (
    face(v, floor, tone(colour, -0.12), { from: [x, y, z - 50] }) +
    box(v, { x: x - 2, y: y - 2, z, w: w + 4, d: t, h: rim }, colour) +
    box(v, { x: x - 2, y, z, w: t, d, h: rim }, colour) +
    box(v, { x: x + w - t + 2, y, z, w: t, d, h: rim }, colour) +
    box(v, { x: x - 2, y: y + d - t + 2, z, w: w + 4, d: t, h: rim }, colour)
  );
}

/**
 * Pairs are shares of the radius and of the rise, from hem to tip. A first share above 1 makes the
 * overhang: a cone on radius 40 reaches 47.2. Thatch needs at least three pairs, because straw()
 * reads the first three.
 */
const roundRoofs = {
  cone: [
    [1.18, 0],
    [0.85, 0.22],
    [0.05, 1],
  ],
  thatch: [
    [1.2, 0],
    [1.12, 0.16],
    [0.72, 0.62],
    [0.3, 0.9],
    [0.04, 1],
  ],
  dome: [
    [1.06, 0],
    [1.04, 0.2],
    [0.93, 0.45],
    [0.74, 0.68],
    [0.5, 0.86],
    [0.25, 0.96],
    [0.03, 1],
  ],
} satisfies Record<string, Point[]>;
export type RoundRoof = keyof typeof roundRoofs;

/** Round roof over a tower or hut. */
export function cap(
  v: View,
  x: number,
  y: number,
  z: number,
  radius: number,
  rise: number,
  colour: string,
  kind: RoundRoof = 'cone',
) {
  const profile = roundRoofs[kind].map(([r, h]): Point => [(r ?? 0) * radius, (h ?? 0) * rise]);
  // The hem's radius is used for a band 7 high just under the roof, which gives its edge some
  // thickness.
  const [hem] = around(profile, 0);
  const rim = turned(
    v,
    x,
    y,
    z - 7,
    [
      [hem, 0],
      [hem, 7],
    ],
    tone(colour, -0.14),
  );
  const skin = (kind === 'cone' ? turned : bulge)(v, x, y, z, profile, colour);
  return rim + skin + (kind === 'thatch' ? straw(v.at(x, y, z), profile, colour) : '');
}
/** Short strokes running from the tip to the hem. */
function straw([cx, cy]: Point, profile: readonly Point[], colour: string): string {
  // The angles go from -0.35 to 3.49, a little over half a turn, so straws cover only the front of
  // the roof.
  return times(17, (i) => {
    const angle = -0.35 + i * 0.24;
    // The centre is already projected, so the height and the squashed circle are added by hand in
    // picture units.
    const on = ([r, h]: Point): Point => [cx + r * Math.cos(angle), cy - h * RISE + r * SQUASH * Math.sin(angle)];
    const [hem, second, third] = [around(profile, 0), around(profile, 1), around(profile, 2)];
    // Three lengths in turn, 0.25, 0.47 and 0.69 of the second stretch, keep the upper ends from
    // forming a line.
    const part = 0.25 + (i % 3) * 0.22;
    const [x, y] = on(hem);
    const upper = on([second[0] + (third[0] - second[0]) * part, second[1] + (third[1] - second[1]) * part]);
    // Angles above 1.9 are on the left and get the light; those up to 1 are on the right and in
    // shade. The middle varies from straw to straw.
    const light = angle > 1.9 ? 0.34 : angle > 1 ? 0.05 - (i % 3) * 0.1 : -0.26;
    return stroke(line([[x, y + 3], on(second), upper]), tone(colour, light), 4.5, 'opacity="0.75"');
  });
}
