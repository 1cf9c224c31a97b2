// The map: ground, what lies on it, the steps of clearing it, the camps.
import { readTables } from '../../tables/read';
import { borders } from '../kit/borders';
import { camp } from '../kit/camp';
import { chosenCell, hexagon } from '../kit/cell';
import { paint, tone } from '../kit/colour';
import { ground, type Soil, soils, walls } from '../kit/ground';
import { cover, covers, pictureOf } from '../kit/land-cover';
import { MARSHES, marshCell } from '../kit/marshes';
import { mountains } from '../kit/mountains';
import { bush, snag } from '../kit/plants';
import { rock } from '../kit/rocks';
import { RUINS, ruins } from '../kit/ruins';
import { area, blend, blob, blur, chance, fill, inside, move, oval, soft, times } from '../kit/svg';
import { WATERS, waterCell } from '../kit/waters';
import { type Art, family, twoDigits } from '../picture';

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

const looks: Readonly<Record<keyof typeof borders, readonly Soil[]>> = {
  Meadow: [
    soils.meadow,
    { ...soils.meadow, colour: '#AEDB62', flowers: 8 },
    { ...soils.meadow, colour: '#9DD157', tufts: 14, flowers: 1 },
  ],
  Sand: [soils.sand, { ...soils.sand, colour: '#F3D48E', pebbles: 7 }, { ...soils.sand, colour: '#F8E3AC', tufts: 4 }],
  Snow: [soils.snow, { ...soils.snow, colour: '#F6FAFE' }, { ...soils.snow, colour: '#E6EFF8', tufts: 4, pebbles: 3 }],
};
const GROUNDS = ['Meadow', 'Sand', 'Snow'] as const;
const grounds = GROUNDS.flatMap((name) =>
  looks[name].map((soil, i): [string, Art] => {
    const seed = `${name} ${i}`;
    const grown = () => borders[name][i]?.(chance(`border ${seed}`)) ?? '';
    const draw = () => walls(chance(seed), soil, WALL) + ground(chance(seed), soil) + grown();
    return [`${name}_0${i + 1}-2x`, { ...cell(draw), set: name }];
  }),
);
/** Pictures with running numbers that take turns from meadow to sand to snow. */
const inTurn = (name: string, count: number, art: (i: number) => Art, ending = '') =>
  Array.from({ length: count }, (_, i): [string, Art] => [
    `${name}_${twoDigits(i + 1)}${ending}-2x`,
    { ...art(i), set: GROUNDS[i % GROUNDS.length] },
  ]);

/** Free birthplaces look like the waste around them: sparse, a ring of stones in the middle. */
function birthplace(i: number): string {
  const r = chance(`birthplace ${i}`);
  const soil: Soil = [soils.meadow, soils.sand, soils.snow][i] ?? soils.meadow;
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
/** Land not yet seen: heaps of cloud that reach over the cell's rim, so that banks side by side become one. */
function unseen(): string {
  const r = chance('clouds');
  const puff = (x: number, y: number, size: number) => {
    const high = size * 0.68;
    const light = blend(0, y - high, 0, y + high, [
      [0, '#FFFFFF'],
      [0.3, '#F3F6FE'],
      [0.75, '#D3DCF4'],
      [1, '#BCC8EA'],
    ]);
    return oval(x, y + 6, size, high, '#A9B5DD') + oval(x, y, size, high, light);
  };
  const row = (y: number, reach: number, count: number, size = 104) =>
    Array.from({ length: count }, (_, i) => ({
      x: -reach + (i * 2 * reach) / (count - 1) + r(-12, 12),
      y: y + r(-16, 16),
      size: size * r(0.8, 1.15),
    }))
      .sort((a, b) => a.y - b.y)
      .map(({ x, y, size }) => puff(x, y, size))
      .join('');
  return (
    fill(soft(hexagon(1), 60), '#D3DCF4') +
    row(-106, 66, 2) +
    row(-56, 170, 3) +
    row(6, 186, 4) +
    row(64, 178, 3) +
    row(112, 84, 3, 84)
  );
}

/** Land that is seen from open land beside it: mist lies thick at the foot of its trees and rocks. */
function misty(): string {
  const r = chance('mist');
  const wisp = (x: number, y: number, size: number) =>
    oval(x, y, size, size * 0.42, '#FFFFFF', `opacity="0.5" filter="${blur(9)}"`);
  const row = (y: number, reach: number, count: number) =>
    times(count, (i) => wisp(-reach + (i * 2 * reach) / (count - 1) + r(-14, 14), y + r(-10, 10), r(62, 92)));
  return (
    fill(area(hexagon(1.02)), '#EEF2FD', `opacity="0.46" filter="${blur(16)}"`) +
    row(-88, 120, 2) +
    row(-18, 176, 3) +
    row(52, 176, 4) +
    row(104, 110, 3)
  );
}

const terrain = Object.fromEntries([
  ...grounds,
  ...inTurn('Water', WATERS, (i) => cell(() => waterCell(chance(`water ${i}`), i))),
  ...inTurn('Marsh', MARSHES, (i) => cell(() => marshCell(chance(`marsh ${i}`), i, WALL))),
  ...inTurn('Birthplace', 3, (i) => cell(() => birthplace(i))),
  ['Soil_01-2x', flat(earth(paint.earth))],
  ['BlackSoil_01-2x', { ...flat(unseen), bleed: 110 }],
  ['Mist_01-2x', { ...flat(misty), bleed: 60 }],
]);

/** On which ground each wood, shrub and ore lies, and what its picture is called. */
const resources = Object.keys(covers).map((name) => {
  const picture = pictureOf(name);
  const row = [...readTables().Cell.values()].find((cell) => cell.CellResourceName === picture);
  return { name, picture, set: GROUNDS[Number(row?.GroundType[0]) - 1] };
});

const environment = Object.fromEntries([
  ['Pic_Guide_04-2x', content(() => chosenCell('#FFF3B0', 0.5) + cover('Forest_01'))],
  ...resources.map(({ name, picture, set }): [string, Art] => [picture, { ...content(() => cover(name)), set }]),
  ...inTurn('Mountain', mountains.length, (i) => content(() => mountains[i]?.(chance(`peak ${i}`)) ?? '')),
  ...([1, 2, 3, 4] as const).map((level): [string, Art] => [`Camp_0${level}-2x`, content(() => camp(level))]),
  ...inTurn('Remains', RUINS, (i) => content(() => ruins(chance(`ruins ${i + 1}`), i))),
  ...inTurn('Remains', RUINS, (i) => content(() => ruins(chance(`ruins ${i + 1}`), i, true)), '_Claimed'),
]);

const reclaim = Object.fromEntries(
  resources.flatMap(({ name, set }) =>
    [1, 2, 3].map((step): [string, Art] => [
      `Reclamation_${name}_0${step + 1}-2x`,
      { ...content(() => cover(name, step)), set },
    ]),
  ),
);
/** The first picture of a clearing is the untouched land. */
export const untouchedLand = Object.fromEntries(
  resources.map(({ name, picture }) => [`texture/reclaim/Reclamation_${name}_01-2x`, `texture/environment/${picture}`]),
);

export const mapPictures = [
  ...family('texture/terrain', terrain, 1),
  ...family('texture/environment', environment, 1),
  ...family('texture/reclaim', reclaim, 1),
];
