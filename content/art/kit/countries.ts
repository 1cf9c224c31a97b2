// Wide lands behind the goals of a campaign. No two look alike: each has its sky, its far line and what grows there.
import { tone } from './colour';
import { bush, type Leaves, palm, pine, tree } from './plants';
import {
  blend,
  type Chance,
  chance,
  each,
  fill,
  inside,
  move,
  oval,
  type Point,
  slab,
  soft,
  stroke,
  times,
} from './svg';

export const FIELD = { w: 620, h: 190 };
const EDGE = 24;
const frame = `M${EDGE} 0H${FIELD.w - EDGE}Q${FIELD.w} 0 ${FIELD.w} ${EDGE}V${FIELD.h - EDGE}Q${FIELD.w} ${FIELD.h} ${FIELD.w - EDGE} ${FIELD.h}H${EDGE}Q0 ${FIELD.h} 0 ${FIELD.h - EDGE}V${EDGE}Q0 0 ${EDGE} 0Z`;
const LINE = 130;

type Far = (r: Chance, colour: string) => string;
/** Shapes of one kind along the horizon. */
const along = (places: readonly number[], shape: (x: number) => string) => each(places, shape);
const peaks: Far = (r, colour) =>
  along([80, 210, 390, 540], (x) => {
    const [w, h] = [r(72, 112), r(54, 92)];
    const cap: Point[] = [
      [x - w * 0.26, LINE - h * 0.74],
      [x, LINE - h],
      [x + w * 0.26, LINE - h * 0.74],
      [x, LINE - h * 0.66],
    ];
    return (
      fill(
        soft(
          [
            [x - w, LINE],
            [x, LINE - h],
            [x + w, LINE],
          ],
          18,
        ),
        colour,
      ) + fill(soft(cap, 6), '#FFFFFF')
    );
  });
const mesas: Far = (r, colour) =>
  along([70, 230, 430, 570], (x) => {
    const [w, h] = [r(40, 74), r(40, 78)];
    const wall = soft(
      [
        [x - w, LINE],
        [x - w * 0.78, LINE - h],
        [x + w * 0.74, LINE - h],
        [x + w, LINE],
      ],
      9,
    );
    const bands = each([0.3, 0.58], (part) => slab(x - w, LINE - h * part, w * 2, 6, 0, tone(colour, 0.22)));
    return fill(wall, colour) + inside(wall, bands + slab(x + w * 0.2, 0, w, LINE, 0, tone(colour, -0.12)));
  });
const hills: Far = (r, colour) =>
  along([40, 170, 330, 480, 600], (x) => oval(x, LINE + 16, r(90, 130), r(44, 74), tone(colour, r(-0.05, 0.08))));
const dunes: Far = (r, colour) =>
  along([60, 260, 450, 620], (x) => {
    const [w, h] = [r(130, 180), r(30, 54)];
    return (
      fill(
        `M${x - w} ${LINE + 8}Q${x - w * 0.2} ${LINE - h} ${x} ${LINE - h}Q${x + w * 0.3} ${LINE - h * 0.3} ${x + w} ${LINE + 8}Z`,
        colour,
      ) +
      fill(
        `M${x} ${LINE - h}Q${x + w * 0.3} ${LINE - h * 0.3} ${x + w} ${LINE + 8}H${x + 10}Q${x - 26} ${LINE - h * 0.4} ${x} ${LINE - h}Z`,
        tone(colour, -0.12),
      )
    );
  });
const sea: Far = (r, colour) =>
  slab(0, LINE - 34, FIELD.w, 80, 0, colour) +
  times(9, (i) => slab(r(0, 560), LINE - 28 + i * 5, r(26, 60), 3, 1.5, '#FFFFFF', 'opacity="0.5"')) +
  each(
    [96, 452],
    (x, i) => oval(x, LINE - 32, 62 - i * 16, 17, '#8FCB78') + oval(x - 8, LINE - 38, 34, 13, '#A5DA84'),
  ) +
  move(
    300,
    LINE - 30,
    fill('M-2 -2V-34Q18 -26 20 -4ZM-6 -2V-28Q-18 -18 -20 -4Z', '#FFF6E6') + fill('M-24 0H26L16 11H-14Z', '#B9794A'),
    'scale(.9)',
  );

type Growth = (x: number, y: number, r: Chance) => string;
const trees =
  (kind: Leaves): Growth =>
  (x, y, r) =>
    tree(x, y, r, 0.42, kind);
const pines: Growth = (x, y, r) => pine(x, y, r, 0.44);
const snowyPines: Growth = (x, y, r) => pine(x, y, r, 0.46, true);
const palms: Growth = (x, y, r) => palm(x, y, r, 0.44);
const sheaves: Growth = (x, y) =>
  fill(
    `M${x - 8} ${y}Q${x - 3} ${y - 10} ${x - 11} ${y - 24}Q${x} ${y - 30} ${x + 11} ${y - 24}Q${x + 3} ${y - 10} ${x + 8} ${y}Z`,
    '#F2C04E',
  ) + stroke(`M${x - 5} ${y - 11}H${x + 5}`, '#C98F3A', 3);
const shrubs: Growth = (x, y, r) => bush(x, y, r, 0.5, r.pick(['', '#F58FA5', '#FFFFFF']));

interface Country {
  sky: readonly [high: string, low: string];
  far: Far;
  distance: string;
  ground: string;
  grows: readonly Growth[];
  river?: string;
}
const countries: readonly Country[] = [
  {
    sky: ['#9AD6F0', '#F4F3DA'],
    far: hills,
    distance: '#A9D6A0',
    ground: '#94CB5E',
    grows: [trees('green')],
    river: '#7FCDE8',
  },
  {
    sky: ['#A5DCF2', '#FFEBC2'],
    far: peaks,
    distance: '#B5C9E4',
    ground: '#7DBB62',
    grows: [pines, pines, trees('green')],
  },
  {
    sky: ['#B8D9F4', '#FFDCC8'],
    far: peaks,
    distance: '#C3BFE2',
    ground: '#A2CE74',
    grows: [trees('blossom'), shrubs],
  },
  { sky: ['#8FCDF0', '#FFF0C4'], far: dunes, distance: '#F3CF8A', ground: '#EEC57C', grows: [palms, shrubs, palms] },
  {
    sky: ['#9FD0EE', '#FFF3D0'],
    far: hills,
    distance: '#D9D388',
    ground: '#EBCB6A',
    grows: [sheaves, sheaves, trees('olive')],
    river: '#7FCDE8',
  },
  { sky: ['#8FD0F2', '#E2F4F0'], far: sea, distance: '#56B7DC', ground: '#B9D77C', grows: [trees('olive'), shrubs] },
  { sky: ['#8E9BD6', '#FFC9A4'], far: peaks, distance: '#A3A2CE', ground: '#EAF1F8', grows: [snowyPines] },
  {
    sky: ['#9AD6F0', '#FBF0D0'],
    far: hills,
    distance: '#9CCB8C',
    ground: '#86C455',
    grows: [trees('birch'), pines, trees('birch')],
  },
  {
    sky: ['#A6D4F0', '#FFE7C0'],
    far: hills,
    distance: '#C7B98E',
    ground: '#A9CF62',
    grows: [trees('gold'), trees('green'), trees('gold')],
  },
  { sky: ['#9CD9EA', '#FFE9B8'], far: sea, distance: '#4FC0C8', ground: '#F3DA9C', grows: [palms, shrubs] },
  { sky: ['#F2B6A0', '#FFE3B0'], far: mesas, distance: '#D9895F', ground: '#E5B478', grows: [shrubs, trees('olive')] },
  {
    sky: ['#A5DCF2', '#FFF3DA'],
    far: peaks,
    distance: '#B9CDE0',
    ground: '#B3C96A',
    grows: [trees('olive'), trees('olive'), shrubs],
  },
  {
    sky: ['#C2C8F0', '#FFE2C2'],
    far: mesas,
    distance: '#B99AAE',
    ground: '#B7CC70',
    grows: [pines, shrubs],
    river: '#8FD0E8',
  },
  { sky: ['#F2BFA8', '#FFE9B8'], far: hills, distance: '#D9A98C', ground: '#C9C266', grows: [trees('gold'), sheaves] },
];

/** 620 x 190, with round corners. */
export function countryside(i: number): string {
  const r = chance(`country ${i}`);
  const country = countries[i % countries.length];
  if (!country) return '';
  const { sky, far, distance, ground, grows, river } = country;
  const ridge = (base: number, swing: number, colour: string) => {
    const [a, b] = [r(-swing, swing), r(-swing, swing)];
    return fill(`M0 ${base}Q150 ${base + a - 30} 310 ${base}T620 ${base + b}V200H0Z`, colour);
  };
  const plants = Array.from({ length: 8 }, (_, k) => [18 + k * 82 + r(-26, 26), r(134, 152), k] as const)
    .sort((a, b) => a[1] - b[1])
    .map(([x, y, k]) => grows[k % grows.length]?.(x, y, r) ?? '');
  const water = river
    ? fill(
        'M330 128Q300 140 372 150Q440 160 330 174Q270 184 290 200H420Q392 186 452 174Q536 158 440 146Q372 138 372 128Z',
        river,
      ) + stroke('M350 142q14 6 34 8M380 168q-18 6 -34 10', '#FFFFFF', 3, 'opacity="0.6"')
    : '';
  const light = blend(0, 0, 0, LINE, [
    [0, sky[0]],
    [1, sky[1]],
  ]);
  return inside(
    frame,
    fill(frame, light) +
      oval(r(90, 530), r(34, 60), 17, 17, '#FFF6D6', 'opacity="0.85"') +
      far(r, distance) +
      slab(0, LINE - 2, FIELD.w, 50, 0, tone(ground, 0.32)) +
      ridge(128, 10, tone(ground, 0.22)) +
      plants.join('') +
      ridge(160, 8, ground) +
      water,
  );
}
