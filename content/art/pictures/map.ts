// The map: ground, what lies on it, the steps of clearing it, the camps.
import { camp, ruins } from '../kit/camp';
import { chosenCell, hexagon } from '../kit/cell';
import { paint, tone } from '../kit/colour';
import { ground, type Soil, soils, walls, water } from '../kit/ground';
import { cover, covers } from '../kit/land-cover';
import { bush, grass, snag } from '../kit/plants';
import { mountain, rock } from '../kit/rocks';
import { area, blob, type Chance, chance, each, fill, inside, move, oval, points, soft } from '../kit/svg';
import { type Art, family } from '../picture';

/**
 * The top of a cell lies 35 above the middle of its ground picture; below it a wall as high as one step.
 * Raised cells stand on flat soil of the same shape.
 */
const GROUND = { w: 454, h: 434 };
const WALL = 36;
const CENTRE = [GROUND.w / 2, 182] as const;
const cell = (draw: () => string): Art => ({ ...GROUND, draw: () => move(...CENTRE, draw()) });
/** Flat pictures whose middle is the middle of the cell. */
const flat = (draw: () => string): Art => ({ w: 454, h: 364, draw: () => move(227, 182, draw()) });
/** Things on a cell; tall ones rise above the box. */
const content = (draw: () => string): Art => ({ w: 448, h: 360, draw: () => move(224, 180, draw()), bleed: 120 });

const land = (soil: Soil, seed: string) => cell(() => walls(chance(seed), soil, WALL) + ground(chance(seed), soil));
const looks: Record<string, Soil[]> = {
  Meadow: [
    soils.meadow,
    { ...soils.meadow, colour: '#AEDB62', flowers: 8 },
    { ...soils.meadow, colour: '#9DD157', tufts: 14, flowers: 1 },
  ],
  Sand: [soils.sand, { ...soils.sand, colour: '#F3D48E', pebbles: 7 }, { ...soils.sand, colour: '#F8E3AC', tufts: 4 }],
  Snow: [soils.snow, { ...soils.snow, colour: '#F6FAFE' }, { ...soils.snow, colour: '#E6EFF8', tufts: 4, pebbles: 3 }],
};
const grounds = Object.entries(looks).flatMap(([name, list]) =>
  list.map((soil, i): [string, Art] => [`${name}_0${i + 1}-2x`, land(soil, `${name} ${i}`)]),
);

/** By the three kinds of ground: meadow, sand, snow. */
const KINDS = [soils.meadow, soils.sand, soils.snow] as const;
const onEach = (name: string, art: (soil: Soil, i: 0 | 1 | 2) => Art, ending = '') =>
  KINDS.map((soil, i): [string, Art] => [`${name}_0${i + 1}${ending}-2x`, art(soil, i as 0 | 1 | 2)]);

const seas = [paint.sea, '#3FBFCB', '#7FB9DE'] as const;
const ice = (r: Chance) =>
  each(
    points(-90, -30, 60, -50, 20, 40, -70, 60),
    ([x, y]) => fill(blob(x, y + 3, 44, 20, r), '#A9CDE8') + fill(blob(x, y, 44, 20, r), '#F4FAFF'),
  );
const sea = (i: 0 | 1 | 2) =>
  cell(() => water(chance(`water ${i}`), [], { colour: seas[i], depth: 0 }) + (i === 2 ? ice(chance('ice')) : ''));

const puddles = points(-96, -30, 44, -64, 104, 14, -20, 28, -104, 62, 40, 82);
function marsh(soil: Soil, i: number): string {
  const r = chance(`marsh ${i}`);
  const mud = { ...soil, colour: ['#8FB06A', '#D2B878', '#C3CFDA'][i] ?? soil.colour, flowers: 0, drifts: false };
  const pool = ([x, y]: readonly [number, number]) =>
    fill(blob(x, y, 52, 26, r), tone(mud.colour, -0.25)) +
    fill(blob(x, y + 4, 45, 21, r), ['#5FA5A0', '#6FB5B8', '#8FC0DE'][i] ?? paint.sea) +
    oval(x - 12, y, 14, 4, '#FFFFFF', 'opacity="0.35"') +
    grass(x - 46, y + 6, '#6F9A4C', 1.4) +
    grass(x + 44, y + 2, '#86B05A', 1.5);
  return (
    walls(r, mud, WALL) +
    ground(r, mud) +
    inside(area(hexagon(1)), each(puddles, pool)) +
    snag(70, -6, r, 0.9) +
    snag(-60, 14, r, 0.7)
  );
}
/** Free birthplaces look like the waste around them: sparse, a ring of stones in the middle. */
function birthplace(soil: Soil, i: number): string {
  const r = chance(`birthplace ${i}`);
  const waste = { ...soil, colour: tone(soil.colour, -0.1), flowers: 0 };
  const ring = Array.from({ length: 9 }, (_, k) => [Math.cos(k * 0.7) * 88, Math.sin(k * 0.7) * 54] as const).sort(
    (a, b) => a[1] - b[1],
  );
  return (
    walls(r, waste, WALL) +
    ground(r, waste) +
    fill(blob(0, 0, 82, 48, r), '#C9AE82', 'opacity="0.7"') +
    ring.map(([x, y]) => rock(x, y, r, 0.55, paint.stone)).join('') +
    bush(-130, 40, r, 1.2) +
    snag(128, -20, r, 0.8)
  );
}

const earth = (colour: string) => (): string => {
  const left = inside('M-240 -200H0V260H-240Z', fill(area(hexagon(1.004)), colour));
  return fill(area(hexagon(1.004)), tone(colour, -0.22)) + left;
};
/** Land not yet seen: rows of clouds that reach over the cell's rim, so that banks side by side become one. */
function unseen(): string {
  const r = chance('fog');
  const row = (y: number, reach: number, count: number) => {
    const puffs = Array.from({ length: count }, (_, i) => ({
      x: -reach + (i * 2 * reach) / (count - 1) + r(-16, 16),
      y: y + r(-12, 12),
      w: r(62, 92),
    }));
    const layer = (dx: number, dy: number, size: number, colour: string) =>
      puffs.map((puff) => oval(puff.x + dx, puff.y + dy, puff.w * size, puff.w * size * 0.62, colour)).join('');
    return layer(2, 12, 1, '#A19FCC') + layer(0, 0, 1, '#BDBBE0') + layer(-5, -9, 0.86, '#D0CFEC');
  };
  const rows = [row(-130, 90, 3), row(-78, 190, 5), row(-10, 206, 6), row(60, 196, 5), row(126, 96, 3)];
  return fill(soft(hexagon(1.04), 60), '#BDBBE0') + rows.join('');
}

const terrain = Object.fromEntries([
  ...grounds,
  ...onEach('Water', (_, i) => sea(i)),
  ...onEach('Marsh', (soil, i) => cell(() => marsh(soil, i))),
  ...onEach('Birthplace', (soil, i) => cell(() => birthplace(soil, i))),
  ['Soil_01-2x', flat(earth(paint.earth))],
  ['BlackSoil_01-2x', { ...flat(unseen), bleed: 80 }],
]);

const peaks = [
  { foot: soils.meadow.colour },
  { colour: '#D9A97C', foot: soils.sand.colour, snow: false },
  { colour: '#A9A3B8', foot: soils.snow.colour },
];
const kinds = [1, 2, 3] as const;
const environment = Object.fromEntries([
  ['Pic_Guide_04-2x', content(() => chosenCell('#FFF3B0', 0.5) + cover('Forest_01'))],
  ...Object.keys(covers).map((name): [string, Art] => [
    `${name}${name.startsWith('Forest') ? '' : '_01'}-2x`,
    content(() => cover(name)),
  ]),
  ...peaks.map((look, i): [string, Art] => [
    `Mountain_0${i + 1}-2x`,
    content(() => mountain(chance(`peak ${i}`), look)),
  ]),
  ...([1, 2, 3, 4] as const).map((level): [string, Art] => [`Camp_0${level}-2x`, content(() => camp(level))]),
  ...kinds.map((kind): [string, Art] => [`Remains_0${kind}-2x`, content(() => ruins(chance(`ruins ${kind}`), kind))]),
  ...kinds.map((kind): [string, Art] => [
    `Remains_0${kind}_Claimed-2x`,
    content(() => ruins(chance(`ruins ${kind}`), kind, true)),
  ]),
]);

const reclaim = Object.fromEntries(
  Object.keys(covers).flatMap((name) =>
    [0, 1, 2, 3].map((step): [string, Art] => [
      `Reclamation_${name}_0${step + 1}-2x`,
      content(() => cover(name, step)),
    ]),
  ),
);

export const mapPictures = [
  ...family('texture/terrain', terrain, 1),
  ...family('texture/environment', environment, 1),
  ...family('texture/reclaim', reclaim, 1),
];
