// What lies on a cell before anybody builds there: woods, reeds, ores. Clearing takes it away in four steps.
import { paint, tone } from './colour';
import { bush, grass, grounded, type Leaves, palm, pine, snag, tree } from './plants';
import { rock } from './rocks';
import { blob, type Chance, chance, each, fill, n, oval, type Point, plump, points, soft, stroke } from './svg';

type Growth = (x: number, y: number, r: Chance) => string;
/** One thing on the land, and what stays when it is cleared away. */
interface Thing {
  at: Point;
  draw: Growth;
  rest?: Growth;
}
export interface Cover {
  things: Thing[];
  /** Lies under everything and stays until the end. */
  floor?: (r: Chance) => string;
}

const stump: Growth = (x, y) =>
  grounded(x, y, 14) +
  oval(x, y - 5, 11, 9, paint.darkwood) +
  oval(x, y - 10, 10.5, 6.5, '#F0C690') +
  oval(x, y - 10, 5.5, 3.2, paint.wood);
const rubble: Growth = (x, y, r) => rock(x, y, r, 0.4, '#BDB2AC');

/** Scattered over the cell without two in one place; far ones first. */
const WIDE = points(
  -120,
  -60,
  -46,
  -84,
  40,
  -80,
  118,
  -52,
  -156,
  -4,
  -76,
  -20,
  4,
  -30,
  82,
  -10,
  150,
  4,
  -118,
  46,
  -36,
  36,
  44,
  40,
  118,
  54,
  -56,
  92,
  28,
  98,
);
const spread = (spots: readonly Point[], draw: Growth, rest?: Growth): Thing[] =>
  spots.map((at) => ({ at, draw, rest }));

// ---- woods ----
const leafy =
  (kind: Leaves, size = 1): Growth =>
  (x, y, r) =>
    tree(x, y, r, size, kind);
function mixed(first: Growth, second: Growth): Cover {
  return { things: WIDE.map((at, i) => ({ at, draw: i % 3 === 1 ? second : first, rest: stump })) };
}
const few = points(-110, -50, 0, -76, 104, -44, -52, 0, 60, 8, -112, 52, 6, 62, 116, 58);

// ---- low plants ----
const reed: Growth = (x, y, r) =>
  oval(x, y + 2, 34, 13, tone(paint.sea, 0.15)) +
  each([-20, -8, 4, 16], (dx, i) => {
    const h = r(56, 82);
    return (
      stroke(`M${n(x + dx)} ${n(y)}q${i - 2} ${n(-h / 2)} ${(i - 1.5) * 4} ${n(-h)}`, tone('#8FB54F', i * 0.07), 5) +
      (i % 2 ? oval(x + dx + (i - 1.5) * 4, y - h + 6, 5, 13, '#A9653F') : '')
    );
  });
const agave: Growth = (x, y, r) =>
  grounded(x, y, 32, 14) +
  each(
    [-62, -36, -12, 12, 36, 62],
    (angle, i) =>
      `<g transform="translate(${n(x)} ${n(y)}) rotate(${angle + r(-5, 5)})">${plump('M-8 2Q-13 -34 0 -62Q13 -34 8 2Z', tone('#6FB58A', (i % 3) * 0.09 - 0.05), { rim: 5, light: 0.25, dark: 0.2 })}</g>`,
  );
const heather: Growth = (x, y, r) => {
  const colour = r.pick(['#B583D6', '#C993E0', '#9C6FC4']);
  const clump = (dx: number, dy: number, size: number, light: number) =>
    plump(blob(x + dx, y + dy, size, size * 0.72, r), tone(colour, light), { rim: 5, light: 0.25, dark: 0.2 });
  return (
    grounded(x, y + 4, 34, 13) +
    clump(-20, -10, 27, -0.08) +
    clump(18, -8, 25, 0) +
    clump(0, -24, 25, 0.12) +
    grass(x - 26, y + 4, '#7FA68A', 1.2)
  );
};

// ---- ores: grey stones that show what is in them ----
const ore =
  (metal: string, stone: string = paint.granite): Growth =>
  (x, y, r) => {
    const size = r(1.2, 1.7);
    const veins = each(
      points(-14, -10, 6, -20, 16, -8, -4, -30),
      ([dx, dy]) =>
        oval(x + dx * size, y + dy * size, 6.5, 5, tone(metal, -0.12)) +
        oval(x + dx * size - 1, y + dy * size - 1.5, 4.6, 3.4, tone(metal, 0.25)),
    );
    return rock(x, y, r, size, stone) + veins;
  };
const crystal =
  (colour: string): Growth =>
  (x, y, r) => {
    const spike = (dx: number, h: number, lean: number) => {
      const body = soft(
        [
          [x + dx - 13, y],
          [x + dx - 11 + lean, y - h * 0.7],
          [x + dx + lean * 1.4, y - h],
          [x + dx + 12 + lean, y - h * 0.66],
          [x + dx + 13, y + 2],
        ],
        4,
      );
      const shade = soft(
        [
          [x + dx + lean * 1.4, y - h],
          [x + dx + 12 + lean, y - h * 0.66],
          [x + dx + 13, y + 2],
          [x + dx + 1, y + 3],
        ],
        3,
      );
      return fill(body, tone(colour, 0.1)) + fill(shade, tone(colour, -0.2));
    };
    return grounded(x, y + 2, 34, 13) + spike(-18, r(30, 40), -8) + spike(16, r(34, 46), 8) + spike(0, r(52, 66), 0);
  };
const clayHeap: Growth = (x, y, r) => {
  const heap = plump(blob(x, y - 12, 40, 26, r), '#DE8A5A', { rim: 7, light: 0.24, dark: 0.2 });
  return grounded(x, y + 4, 42, 16) + heap + oval(x - 10, y - 22, 13, 6, tone('#DE8A5A', 0.3), 'opacity="0.7"');
};
const STONES = points(-96, -36, 8, -60, 104, -28, -128, 34, -32, 6, 62, 14, -64, 66, 36, 74, 128, 50);
const mineral = (draw: Growth, floor: string): Cover => ({
  things: spread(STONES, draw, rubble),
  floor: (r) => fill(blob(0, 8, 172, 106, r, { wobble: 0.05 }), floor, 'opacity="0.75"'),
});

/** By the name that the map gives to the cell's content. */
export const covers: Record<string, Cover> = {
  Forest_01: mixed(leafy('green'), (x, y, r) => pine(x, y, r, 1)),
  Forest_02: mixed(leafy('birch'), leafy('gold', 0.95)),
  Forest_03: { things: spread(few, (x, y, r) => palm(x, y, r, 1.1), stump) },
  Forest_04: {
    things: spread(
      [...few, ...points(-30, -44, 40, -30)].sort((a, b) => a[1] - b[1]),
      (x, y, r) => pine(x, y, r, 1.05, true),
      stump,
    ),
  },
  Reeds: {
    things: spread(
      WIDE.filter((_, i) => i % 2 === 0),
      reed,
      grassTuft,
    ),
    floor: (r) => fill(blob(0, 10, 176, 104, r), tone(paint.sea, 0.2), 'opacity="0.55"'),
  },
  Agave: { things: spread(few, agave, grassTuft) },
  Heather: {
    things: spread(
      few.concat(points(-30, -40, 30, 34)).sort((a, b) => a[1] - b[1]),
      heather,
      grassTuft,
    ),
  },
  StoneOre: mineral((x, y, r) => rock(x, y, r, r(1.2, 1.9), '#B5ABB8'), '#CFC3A8'),
  Flint: mineral((x, y, r) => rock(x, y, r, r(1.1, 1.7), '#6F6C84'), '#C9C0B4'),
  Clay: mineral(clayHeap, '#C98A5F'),
  Salt: mineral(crystal('#F4F1F8'), '#F3EAE2'),
  CopperOre: mineral(ore('#3FBFA0', '#B98A6E'), '#D2B08C'),
  TinOre: mineral(ore('#E6EEF8', '#8E93A8'), '#C9C3BC'),
  GoldOre: mineral(ore('#FFCB45', '#B99A78'), '#E0C290'),
  IronOre: mineral(ore('#D9653F', '#8F7F86'), '#C4B2A8'),
};
function grassTuft(x: number, y: number): string {
  return grass(x, y, '#B9A873', 1.2) + grass(x + 12, y + 4, '#A8986A', 1);
}

/** `cleared` counts the steps already done, from 0 (untouched) to 3 (nearly gone). */
export function cover(name: string, cleared = 0): string {
  const { things, floor } = covers[name] ?? { things: [] };
  const r = chance(`order/${name}`);
  const order = things.map((_, i) => i).sort(() => r(-1, 1));
  const gone = new Set(order.slice(0, Math.round((things.length * cleared) / 4)));
  const draw = ({ at: [x, y], draw: whole, rest }: Thing, i: number) => {
    const own = chance(`${name}/${i}`);
    return gone.has(i) ? (rest?.(x, y, own) ?? '') : whole(x + own(-8, 8), y + own(-5, 5), own);
  };
  return (floor?.(chance(name)) ?? '') + things.map(draw).join('');
}

/** Low bushes and bare trees on land that nobody wants. */
export const wilderness = (r: Chance) =>
  each(points(-110, -30, 30, -60, 120, 10, -30, 24, 60, 64, -90, 70), ([x, y], i) =>
    i % 2 ? snag(x, y, r) : bush(x, y, r, 1.2),
  );
