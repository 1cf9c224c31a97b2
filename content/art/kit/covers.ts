// Full-page pictures, 750 x 1624: the loading pictures of both editions and the calm page behind the intro's captions.
// The title stands between y = 150 and 400, the progress bar near y = 1400; a short screen cuts 145 off at each end.
import { camp } from './camp';
import { cellCentre, neighbours } from './cell';
import { paint, SHADE, tone } from './colour';
import { ground, type Soil, soils, walls, water } from './ground';
import { flatHouse, house, huts } from './homes';
import { PAGE } from './horizon';
import { icons } from './icons';
import { cover, wilderness } from './land-cover';
import { keep, ziggurat } from './landmarks';
import { cottage, type Home, plant, windmill } from './landscape';
import { mountain } from './peaks';
import { pose, sheep, villager } from './people';
import { bush, grounded } from './plants';
import { scene } from './scenery';
import { type Age, built, type Site } from './site';
import {
  blend,
  blob,
  type Chance,
  chance,
  each,
  fill,
  glow,
  move,
  oval,
  type Point,
  plump,
  type Stop,
  slab,
  stroke,
} from './svg';
import { wanderer } from './wayfarers';
import { cloudTop } from './weather';
import { wonder } from './wonders';
import { stall } from './works';

const { w: W, h: H } = PAGE;
const piece = (d: string, colour: string, rim = 7) => plump(d, colour, { rim, light: 0.22, dark: 0.17, reach: 900 });
const placed = (x: number, y: number, size: number, art: string) => move(x, y, art, `scale(${size})`);
const facingLeft = (art: string) => `<g transform="scale(-1 1)">${art}</g>`;

// ---- game edition: one island, from the first huts at our feet up to a wonder ----
type CellArt = readonly [ground: Soil | 'sea', art?: (r: Chance) => string];
const { meadow: grassland, forest, rocky, sand, wild } = soils;
const town =
  (age: Age, seed: number, plan: (site: Site) => void, size = 2) =>
  () =>
    built({ age, seed, size }, plan);
const sea: CellArt = ['sea'];
const island: CellArt[][] = [
  [sea, [forest, () => cover('Forest_01')], [rocky, (r) => mountain(r, { foot: rocky.colour })], sea],
  [
    [forest, () => cover('Forest_01')],
    [grassland, () => wonder('TajMahal')],
    [grassland, () => cover('Forest_02')],
    sea,
  ],
  [sea, [grassland, town('castle', 3, keep, 3)], [grassland, town('castle', 2, (s) => house(s, { wing: true }))], sea],
  [[grassland, windmill], [grassland, cottage], [grassland, town('iron', 5, (s) => stall(s))], sea],
  [
    sea,
    [grassland, town('bronze', 6, ziggurat, 3)],
    [grassland, town('bronze', 2, (s) => flatHouse(s, { room: true }))],
    sea,
  ],
  [[grassland, flock], [grassland, () => camp(1)], [sand, () => cover('Forest_03')], sea],
  [sea, [grassland, town('stone', 2, (s) => huts(s, 2))], [wild, wilderness], sea],
];
function flock(): string {
  const one = ([x, y, size]: readonly [number, number, number], i: number) =>
    move(x, y, pose(sheep(i), { head: i % 2 ? 44 : 0 }, { shadow: 52 }), `scale(${size} ${Math.abs(size)})`);
  return each(
    [
      [-84, -30, 0.46],
      [20, -44, -0.46],
      [96, 10, 0.46],
      [-30, 40, 0.46],
    ],
    one,
  );
}
const SIZE = 0.53;
const LEFT = W / 2 - 672 * SIZE; // 672 is the middle of the island
/** The renderer can't blur what lies wholly outside the page. */
const isOnPage = (x: number) => x * SIZE + LEFT > -120 && x * SIZE + LEFT < W + 120;
function drawIsland(): string {
  const land = (column: number, row: number) => {
    const [ground] = island[row]?.[column] ?? sea;
    return ground !== 'sea';
  };
  return island
    .map((cells, row) => {
      const place = (draw: (cell: CellArt, r: Chance, column: number) => string) =>
        cells
          .map((cell, column) => {
            const [x, y] = cellCentre(column, row);
            return isOnPage(x) ? move(x, y, draw(cell, chance(`${row}/${column}`), column)) : '';
          })
          .join('');
      const grounds = place(([soil], r, column) =>
        soil === 'sea'
          ? water(
              r,
              neighbours(column, row).map(([x, y]) => land(x, y)),
            )
          : walls(r, soil, 40) + ground(r, soil),
      );
      return grounds + place(([, art], r) => art?.(r) ?? '');
    })
    .join('');
}
const clouds = [
  [40, 530, 120],
  [724, 610, 130],
  [20, 1300, 170],
  [742, 1310, 180],
  [210, 1452, 250],
  [590, 1462, 260],
  [390, 1560, 330],
  [90, 1600, 260],
  [690, 1610, 260],
] as const;

function gameCover(): string {
  const r = chance('cover');
  const sky = blend(0, 0, 0, 520, [
    [0, '#86CDF0'],
    [0.45, '#D2EFF3'],
    [0.62, '#F1F8EA', 0.9],
    [1, '#EAF6E8', 0],
  ]);
  return (
    slab(0, 0, W, H, 0, paint.sea) +
    placed(LEFT, 500, SIZE, drawIsland()) +
    slab(0, 0, W, 520, 0, sky) +
    placed(60, 1080, 0.62, boat()) +
    sunbeams() +
    clouds.map(([x, y, width]) => cloudTop(x, y, width, r)).join('')
  );
}
const sunbeams = () =>
  each(
    [
      [18, 0.16],
      [34, 0.13],
      [52, 0.1],
    ],
    ([angle, alpha]) => move(-60, -80, fill('M0 0L1900 -70V70Z', '#FFF6D0', `opacity="${alpha}"`), `rotate(${angle})`),
  );
function boat() {
  const water =
    oval(8, 6, 62, 12, SHADE, 'opacity="0.2"') + stroke('M-52 12Q0 26 56 10', '#F2FEFF', 5, 'opacity="0.8"');
  const mainsail =
    piece('M6 -92Q60 -70 48 -18H6Z', paint.cream, 5) + fill('M7 -66Q50 -60 54 -44L53 -36Q40 -44 7 -46Z', paint.red);
  const foresail = piece('M-6 -78Q-40 -46 -42 -18H-6Z', '#F6DDB8', 4);
  const hull = piece('M-58 -12H62Q48 18 26 18H-30Q-52 14 -58 -12Z', paint.wood, 5);
  return water + stroke('M0 -8V-96', paint.darkwood, 6) + mainsail + foresail + hull;
}

// ---- focus edition: somebody reads under an old tree while the sun rises over the valley ----
const valley: Home[] = [
  [424, 26, 0.42, windmill],
  [536, 34, 0.4, cottage],
  [646, 26, 0.4, () => built({ age: 'iron', seed: 5 }, (s) => house(s))],
];
function focusCover() {
  const r = chance('hilltop');
  const flock = facingLeft(pose(sheep(2), { head: 40 }, { shadow: 52 }));
  const morningLight = slab(
    0,
    0,
    W,
    H,
    0,
    glow(210, 740, 900, [
      [0, '#FFF3C8', 0.34],
      [1, '#FFF3C8', 0],
    ]),
  );
  return (
    scene('morning', { homes: valley }) +
    hilltop(r) +
    placed(104, 1180, 1, oldTree(r)) +
    placed(296, 1196, 1.05, reader()) +
    placed(560, 1206, 0.9, flock) +
    bush(676, 1262, r, 2, paint.pink) +
    morningLight
  );
}
function hilltop(r: Chance) {
  const crest = 'M-20 1190Q180 1070 420 1098Q620 1126 790 1226';
  const spots = Array.from({ length: 46 }, (): Point => [r(0, W), r(1170, H - 20)]).sort((a, c) => a[1] - c[1]);
  const plants = spots.map(([x, y]) => placed(x, y, 0.9 + (y - 1150) / 260, plant(r))).join('');
  return (
    fill(
      `${crest}V1660H-20Z`,
      blend(0, 1130, 0, H, [
        [0, '#B5DE74'],
        [0.3, '#93CB5B'],
        [1, '#6FB052'],
      ]),
    ) +
    stroke(crest, '#DDF0A0', 8) +
    plants
  );
}
/** A spreading old tree, 560 high, rooted at (0, 0). */
function oldTree(r: Chance) {
  const trunk =
    'M-70 10Q-30 -10 -34 -120Q-40 -230 -84 -300L-52 -316Q-20 -260 -6 -250Q20 -300 60 -330L86 -304Q36 -240 34 -130Q34 -20 84 8Q40 22 6 12Q-40 26 -70 10Z';
  const crown = [
    // x, y, size and lightness of each clump, the lit ones last
    [150, -340, 104, -0.12],
    [-150, -330, 112, -0.08],
    [40, -330, 110, -0.1],
    [-60, -400, 124, 0],
    [96, -430, 116, 0.03],
    [-170, -430, 84, 0.06],
    [10, -500, 104, 0.1],
    [-70, -510, 70, 0.18],
  ] as const;
  const clump = ([x, y, size, light]: (typeof crown)[number]) =>
    piece(blob(x, y, size, size * 0.84, r, { lumps: 11, wobble: 0.06 }), tone('#7FC158', light), 11);
  return grounded(10, 6, 130, 26) + piece(trunk, '#8A5F4C', 9) + crown.map(clump).join('');
}
/** A villager who sits on the ground, legs stretched out, with a book. */
function reader() {
  const parts = villager('reader', 'side', { cloth: paint.red, hair: '#6B4438', band: paint.gold, skin: '#F3BC8C' });
  const sitting = pose(parts, { nearLeg: -86, farLeg: -80, nearArm: -62, farArm: -70, head: 9 }, { shadow: 0 });
  const book = move(46, -66, icons.book(), 'rotate(-14) scale(.5)');
  return oval(20, 2, 62, 13, SHADE, 'opacity="0.2"') + move(0, 32, sitting + book);
}

// ---- intro: mist over a valley without a town; captions stand in the pale sky between y = 300 and 760 ----
function introCover() {
  const firstCamp: Home[] = [[236, 40, 0.42, () => camp(1)]];
  const newcomer = placed(560, 0, 0.62, facingLeft(wanderer('first', { cloth: paint.teal })));
  const veil = (at: number, alpha: number): Stop => [at, '#FFF6EA', alpha];
  const thickness = [veil(0, 0.25), veil(0.3, 0.72), veil(0.5, 0.55), veil(0.62, 0.3), veil(0.8, 0.08), veil(1, 0.3)];
  const mist = slab(0, 0, W, H, 0, blend(0, 0, 0, H, thickness));
  return scene('morning', { homes: firstCamp, passers: newcomer }) + mist;
}

export const covers = { game: gameCover, focus: focusCover, intro: introCover };
