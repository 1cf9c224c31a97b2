// The land of the focus scene in three layers: mountains beyond a lake, hills with a village, a meadow with a road.

import { paint, tone } from './colour';
import { house, row } from './homes';
import { along, between, LOOP, lowered, PAGE, type Ridge, ROAD, repeated, roll, SHORE, trace } from './horizon';
import { temple } from './landmarks';
import { bush, flower, grass, grounded, type Leaves, pine, tree } from './plants';
import { rock } from './rocks';
import { built, type Site } from './site';
import {
  blend,
  blob,
  type Chance,
  chance,
  fill,
  inside,
  move,
  n,
  oval,
  type Point,
  slab,
  soft,
  stroke,
  times,
} from './svg';
import { mill } from './works';

/** A hill with a sunny crest, changing towards its foot. */
function hill(ridge: Ridge, bottom: number, colour: string, foot: string) {
  // The smallest y is the highest point, so the gradient starts at the crest.
  const crest = Math.min(...along(ridge).map(([, y]) => y));
  const slope = blend(0, crest, 0, bottom, [
    [0, tone(colour, 0.12)],
    [0.5, colour],
    [1, foot],
  ]);
  const sunnyEdge = fill(between(lowered(ridge, -1), lowered(ridge, 7)), tone(colour, 0.3), 'opacity="0.7"');
  return (
    fill(
      between(ridge, () => bottom),
      slope,
    ) + sunnyEdge
  );
}
/** A tree on a ridge: x, how far below the crest, and the kind. */
type Spot = readonly [x: number, below: number, kind?: 'pine' | Leaves];
/**
 * Spots hold only a distance below the ridge, so trees follow it when its waves change. At size
 * 1.05 the reach is 63, so a tree at x 24 also stands at 1524, where the ridge has the same
 * height.
 */
const trees = (ridge: Ridge, spots: readonly Spot[], size: number) =>
  repeated(spots, 60 * size, (x, r, [, below, kind]) => {
    const y = ridge(x) + below;
    return kind === 'pine' ? pine(x, y, r, size) : tree(x, y, r, size, kind);
  });

// ---- far layer ----
/** x, half the width, height. */
const range: [x: number, w: number, h: number][] = [
  [700, 240, 96],
  [96, 190, 110],
  [330, 260, 186],
  [540, 200, 120],
  [980, 270, 170],
  [1230, 230, 126],
  [1440, 170, 84],
];
/**
 * Waves must come a whole number of times in a loop, or its ends would not meet. Together they
 * reach 43 either way, so this ridge stays between 795 and 881, above farShore, which rises to 887
 * at most. The two edges of the hills therefore never cross.
 */
const farRidge = roll(838, [2, 22, 0.6], [3, 16, 2.4], [7, 5, 1]);
const farShore = roll(SHORE + 2, [4, 3, 0.5], [9, 2, 2]);

export function farHills() {
  const hills = fill(
    between(farRidge, farShore),
    blend(0, 800, 0, SHORE, [
      [0, '#C3E2B6'],
      [1, '#A6D2AE'],
    ]),
  );
  // Mountains come first so that the hills cover their feet, then the wood on the hills. The reach
  // of 280 must exceed the widest half, 270, or a slope would break off at the edge of the loop.
  return repeated(range, 280, (x, r, [, w, h]) => mountain(x, r, w, h)) + hills + farWood();
}
export function farLand() {
  const land = farHills();
  const lake = slab(0, SHORE, LOOP, 260, 0, '#CAE0DD'); // nothing shines through, or a line shows where loops meet
  // Mirrors at the shore: y becomes 1780 - y, so a peak at about 704 lands at about 1076, still
  // inside the clip that ends at 1090.
  const upsideDown = `<g transform="translate(0 ${SHORE * 2}) scale(1 -1)" opacity="0.35">${land}</g>`;
  return lake + inside(`M0 ${SHORE}H${LOOP}V${SHORE + 200}H0Z`, upsideDown) + land + ripples();
}
/** A worn old mountain: soft shoulders, snow on top, the right side in shade, the foot lost in haze. */
function mountain(x: number, r: Chance, w: number, h: number) {
  const top = SHORE - h;
  const shoulders: Point[] = [
    [-1, 0],
    [-0.72, 0.3],
    [-0.46, 0.52],
    [-0.2, 0.86],
    [0, 1],
    [0.2, 0.84],
    [0.44, 0.56],
    [0.74, 0.26],
    [1, 0],
  ];
  // Heights vary by a twentieth of h either way, but the two ends, where up is 0, stay exactly on
  // the shore.
  const outline = shoulders.map(([along, up]): Point => [x + along * w, SHORE - (up ? up + r(-0.05, 0.05) : 0) * h]);
  const snowline = (
    [
      [-w, 0.3],
      [-34, 0.26],
      [-16, 0.38],
      [8, 0.24],
      [30, 0.36],
      [w, 0.22],
    ] as const
  ).map(([dx, down]): Point => [x + dx, top + h * down]);
  const lee: Point[] = [
    [x + 4, top - 20],
    [x - 10, top + h * 0.3],
    [x + 22, top + h * 0.48],
    [x + 4, SHORE],
    [x + w, SHORE],
    [x + w, top],
  ];
  const body = soft([...outline, [x, SHORE + 30]], 26);
  return inside(
    body,
    fill(
      body,
      blend(0, top, 0, SHORE, [
        [0, '#AFC4E2'],
        [1, '#D9E7EA'],
      ]),
    ) +
      fill(soft([[x - w, top - 20], ...snowline, [x + w, top - 20]], 9), '#FBFDFF', 'opacity="0.8"') +
      fill(
        soft(lee, 14),
        blend(0, top, 0, SHORE, [
          [0, '#6A6AB0', 0.26],
          [0.9, '#6A6AB0', 0],
        ]),
      ),
  );
}
function farWood() {
  const r = chance('far wood');
  // Five waves in a loop gather the trees into groups 300 apart. Spots are filtered after they are
  // drawn, so only a little more than half of the 70 can be expected to remain.
  const inGroups = (x: number) => Math.cos((x * Math.PI * 10) / LOOP) > -0.2;
  const spots = Array.from({ length: 70 }, () => r(0, LOOP)).filter(inGroups);
  const places = spots.map((x) => [x] as const);
  return repeated(places, 20, speck);
}
/** A tree so far away that only its shape is left. */
function speck(x: number, r: Chance) {
  const s = r(9, 15);
  const shape = `M${n(-s * 0.6)} 0Q${n(-s * 0.5)} ${n(-s * 1.5)} 0 ${n(-s * 1.7)}Q${n(s * 0.5)} ${n(-s * 1.5)} ${n(s * 0.6)} 0Z`;
  return move(x, farRidge(x) + r(4, 34), fill(shape, r.pick(['#93C3A4', '#A3CBA3', '#89BAA2'])));
}
function ripples() {
  const r = chance('ripples');
  return times(46, () => {
    const depth = 8 + 110 * r();
    // Ripples widen with depth, from 18 to 34 at the far shore up to 73 to 89 at the front. Their
    // x ends at LOOP - width, so none crosses the edge and no copy is needed.
    const width = depth * 0.5 + r(14, 30);
    return slab(r(0, LOOP - width), SHORE + depth, width, 3, 1.5, '#FFFFFF', `opacity="${n(r(0.2, 0.6))}"`);
  });
}

// ---- near layer ----
const nearRidge = roll(985, [1, 42, 2.5], [2, 20, 0.4], [5, 5, 1]);
const behindTheHouses: Spot[] = [
  [24, 8],
  [44, 20, 'pine'],
  [158, 10],
  [282, 12],
  [306, 20, 'pine'],
  [404, 22],
  [560, 4, 'pine'],
  [584, 14],
  [618, 8, 'pine'],
  [712, 18, 'gold'],
  [736, 12],
  [900, 10],
  [930, 20, 'pine'],
  [1060, 8],
  [1110, 16],
  [1320, 14],
  [1350, 8, 'pine'],
];
const beforeTheHouses: Spot[] = [
  [150, 96],
  [268, 108],
  [400, 86],
  [1240, 78],
  [1010, 60],
];
/** A house on the near hills: x, how far below the crest, size, and its art. */
export type Home = readonly [x: number, below: number, size: number, art: () => string];
/**
 * Returns a function, so nothing is built until the home's art is called.
 */
const ironHouse = (seed: number, plan: (site: Site) => void) => () => built({ age: 'iron', seed, size: 2 }, plan);
export const windmill = () =>
  built({ age: 'iron', seed: 4, walls: 'stone' }, (s) => {
    mill(s);
    s.props(['sacks', 62, 6], ['hay', -64, 70]);
  });
export const cottage = ironHouse(2, (s) => {
  house(s, { wing: true });
  s.props(['bush', -84, 52], ['barrel', 94, 6]);
});
export const village: Home[] = [
  [92, 20, 0.42, windmill],
  [216, 44, 0.4, cottage],
  [330, 58, 0.4, ironHouse(5, (s) => house(s))],
  [830, 26, 0.42, ironHouse(6, (s) => temple(s))],
  [1180, 34, 0.4, ironHouse(8, (s) => row(s, 3, ['#EE6A4F', '#F0A04A', '#C9574E']))],
];

/**
 * Painted from back to front: hill, trees behind, homes, trees before. The hill's foot at 1300
 * lies lower than the meadow's ridge ever goes, 1126, so the meadow covers it. A home is scaled
 * around its own (0, 0), which keeps that point on the slope.
 */
export const nearHills = (homes = village) =>
  hill(nearRidge, 1300, '#A9D577', '#8FC765') +
  trees(nearRidge, behindTheHouses, 0.5) +
  repeated(homes, 80, (x, _, [, below, size, art]) => move(x, nearRidge(x) + below, art(), `scale(${size})`)) +
  trees(nearRidge, beforeTheHouses, 0.56);

// ---- ground layer ----
const meadowRidge = roll(1085, [1, 24, -0.7], [3, 13, 1.2], [5, 4, 0]);
/**
 * The two edges have different shifts, so the road's width varies. Their waves reach 13 each
 * around middles 56 apart, so at least 30 always remains.
 */
const roadTop = roll(ROAD - 30, [1, 8, 0.4], [2, 5, 1.8]);
const roadLow = roll(ROAD + 26, [1, 8, 0.7], [2, 5, 1.5]);
const meadowTrees: Spot[] = [
  [24, 22],
  [655, 20],
  [720, 40],
  [1010, 26],
  [1330, 30, 'gold'],
  [1400, 22],
];

/**
 * Lamps depend on identity: a copy of village with equal entries gets none.
 */
export function meadow(homes = village) {
  // One sequence of chance serves hedge, stones, bushes, road, verge, swathes and plant places, in
  // the order of the calls. Adding or moving a draw changes what comes after it. The meadow trees
  // are unaffected, as repeated seeds each by its x.
  const r = chance('ground');
  const hedge = bush(590, meadowRidge(590) + 34, r, 1.2, '#FFFFFF') + bush(90, meadowRidge(90) + 40, r, 1.2);
  // Only the town has lamps. They stand beside what pages show of it: a window would cut them.
  const lamps = homes === village ? lamp(300, roadTop(300) - 4) + lamp(1190, roadTop(1190) - 4) : '';
  const stones = rock(80, ROAD + 74, r, 0.9) + rock(118, ROAD + 82, r, 0.55);
  const bushes =
    bush(690, ROAD + 120, r, 1.6, paint.red) + bush(650, ROAD + 134, r, 1.1) + bush(1100, ROAD + 100, r, 1.5);
  return (
    hill(meadowRidge, PAGE.h, '#98D05F', '#7FBF55') +
    trees(meadowRidge, meadowTrees, 1.05) +
    hedge +
    lamps +
    road(r) +
    verge(r) +
    swathes(r) +
    plants(r, 64) +
    stones +
    bushes
  );
}
function road(r: Chance) {
  // At part 0 a rut lies on the upper edge, at 1 on the lower, so it follows both as the road
  // widens.
  const rut = (part: number) =>
    stroke(
      trace((x: number) => roadTop(x) + (roadLow(x) - roadTop(x)) * part),
      '#DDBE8C',
      6,
    );
  // The callers' x stays 10 away from both ends of the loop, more than the largest radius of 9, so
  // no pebble is cut there.
  const pebble = (x: number) => oval(x, roadTop(x) + r(14, 50), r(5, 9), 4, r.pick(['#F7E4BF', '#D2B187']));
  return (
    fill(between(lowered(roadTop, -6), lowered(roadLow, 7)), tone('#E2C48F', -0.2), 'opacity="0.45"') +
    fill(between(roadTop, roadLow), '#EBD0A0') +
    fill(between(roadTop, lowered(roadTop, 9)), '#D9B885', 'opacity="0.6"') +
    rut(0.4) +
    rut(0.72) +
    times(26, () => pebble(r(10, LOOP - 10)))
  );
}
/** Grass on both edges of the road. */
const verge = (r: Chance) =>
  times(34, (i) => {
    const x = 20 + (i * (LOOP - 40)) / 34 + r(-14, 14);
    return grass(x, r.chance(0.5) ? roadLow(x) + 8 : roadTop(x) - 1, '#86BF55', 1.3);
  });
/** Wide soft patches that keep the meadow from looking flat. */
const swathes = (r: Chance) =>
  times(8, (i) =>
    fill(
      blob(170 + i * 165, ROAD + r(90, 360), r(90, 150), r(22, 40), r),
      r.pick(['#A5DB6C', '#8CC95A']),
      'opacity="0.55"',
    ),
  );
/** Grass and flowers, larger the nearer they are. */
function plants(r: Chance, count: number) {
  const spots = Array.from({ length: count }, (): Point => [r(0, LOOP), ROAD + 56 + 330 * r()]);
  // Later plants cover earlier ones, so the nearer, with larger y, must come last. repeated keeps
  // this order.
  spots.sort((a, b) => a[1] - b[1]);
  // The scale grows from 1.12 at y 1292 to 2.38 at 1622. Since own is seeded by x, both copies of
  // a plant near the edge look the same.
  return repeated(spots, 30, (x, own, [, y]) => move(x, y, plant(own), `scale(${n(0.9 + (y - ROAD) / 260)})`));
}
/**
 * Drawn at (0, 0) so that the caller can move and scale it; about one in four is a flower.
 */
export const plant = (r: Chance) =>
  r.chance(0.25)
    ? flower(0, 0, r.pick(['#FFFFFF', '#FFF1A8', paint.pink]))
    : grass(0, 0, r.pick(['#7DB94F', '#B9E07C']), 1.2);
/** A lantern on a post at the roadside; its glass shines at night. */
const lamp = (x: number, y: number) =>
  grounded(x, y, 10, 5) +
  move(
    x,
    y,
    slab(-4, -96, 8, 98, 3, paint.darkwood) +
      stroke('M0 -92h22', paint.darkwood, 6) +
      slab(13, -88, 18, 24, 6, paint.lit) +
      slab(11, -92, 22, 7, 3, paint.darkwood) +
      slab(12, -66, 20, 5, 2, paint.darkwood),
  );
