// Those who put up a house: poles and planks before its two walls, people with hammers, and a basket on a rope.
import { paint, SHADE, tone } from './colour';
import { pose, villager } from './people';
import { disc, piece, pill, spikes } from './shapes';
import { blob, chance, fill, line, oval, type Point, stroke, times } from './svg';
import { view } from './view';

const v = view(0);
const HALF = 92;
/** Floors of the scaffold, in heights of the model. */
export const FLOORS = [72, 146];
const TOP = 214;
/** A place on the planks: `along` runs from the left corner over the front one (0.5) to the right one. */
export const onPlanks = (along: number, up: number): Point =>
  along < 0.5 ? v.at(-HALF + along * 4 * HALF, HALF, up) : v.at(HALF, HALF - (along - 0.5) * 4 * HALF, up);

const POLE = '#D9A06B';
const beam = (from: Point, to: Point, width: number, light: number) =>
  stroke(line([from, to]), tone(POLE, light - 0.24), width) +
  stroke(line([from, to].map(([x, y]): Point => [x, y - width * 0.2])), tone(POLE, light), width * 0.6);

export function scaffolding(): string {
  const shadow = [0, 0.25, 0.5, 0.75, 1].map((at) => {
    const [x, y] = onPlanks(at, 0);
    return oval(x + 6, y + 1, 13, 5, SHADE, 'opacity="0.2"');
  });
  const light = (at: number) => (at > 0.5 ? -0.14 : 0.06);
  const planks = FLOORS.flatMap((up) => [
    beam(onPlanks(0, up), onPlanks(0.5, up), 13, 0.22),
    beam(onPlanks(0.5, up), onPlanks(1, up), 13, 0),
  ]);
  const braces = [
    beam(onPlanks(0.02, 8), onPlanks(0.24, FLOORS[0] ?? 0), 5, -0.04),
    beam(onPlanks(0.98, 8), onPlanks(0.77, FLOORS[0] ?? 0), 5, -0.2),
  ];
  const poles = [0, 1, 0.25, 0.75, 0.5].map((at) => beam(onPlanks(at, 0), onPlanks(at, TOP), 9, light(at)));
  const [x, foot] = onPlanks(0.36, 0);
  const [, head] = onPlanks(0.36, (FLOORS[0] ?? 0) + 14);
  const ladder =
    times(5, (i) => stroke(`M${x - 9} ${foot + 8 - i * 14}H${x + 9}`, tone(POLE, 0.1), 4)) +
    stroke(`M${x - 10} ${foot + 14}V${head}M${x + 10} ${foot + 14}V${head}`, tone(POLE, -0.1), 5);
  return [...shadow, ...braces, ...planks, ...poles, ladder].join('');
}

const HAMMER_ARM = 'nearArm';
const people = {
  mason: villager('mason', 'back', { cloth: paint.blue, tool: 'hammer', reach: 1 }),
  carpenter: villager('carpenter', 'back', { cloth: paint.red, tool: 'hammer', reach: 1, bun: true }),
};
export type Builder = keyof typeof people;
/** Without the arm that hammers; the feet are at (0, 0). */
export const builder = (who: Builder) =>
  pose(
    people[who].filter(({ name }) => name !== HAMMER_ARM),
    { farArm: -30 },
    { shadow: 0 },
  );
/** Around its shoulder, which is at (-25, -86) of the builder. */
export const hammerArm = (who: Builder) => people[who].find(({ name }) => name === HAMMER_ARM)?.art ?? '';

/** Full of bricks; it hangs from (0, 0). */
export const basket = () =>
  stroke('M-15 26L0 2L15 26', '#7A5A4A', 3) +
  piece(pill(-13, 16, 13, 10, 3), paint.brick, 2) +
  piece(pill(1, 15, 13, 11, 3), tone(paint.brick, 0.12), 2) +
  piece('M-19 24H19L14 42Q0 46 -14 42Z', '#C98F5C', 3);
/** 100 long, down from (0, 0). */
export const rope = () => stroke('M0 0V100', '#7A5A4A', 3.5);
export const knock = () => fill(spikes(6, 15, 6, 2), '#FFF1B8') + fill(disc(0, 0, 4), '#FFFFFF');

/** Where a house will stand: earth trodden bare, a few stones at its rim. */
export function troddenEarth(): string {
  const r = chance('yard');
  const stones = times(9, (i) => {
    const turn = (i / 9) * Math.PI * 2 + r(-0.2, 0.2);
    const size = r(3, 7);
    return fill(
      blob(Math.cos(turn) * 128, Math.sin(turn) * 72, size * 1.3, size, r, { lumps: 5 }),
      tone('#C9A577', r(-0.14, 0.1)),
    );
  });
  return (
    fill(blob(6, 8, 156, 92, r, { lumps: 14, wobble: 0.05 }), SHADE, 'opacity="0.1"') +
    fill(blob(0, 2, 150, 87, r, { lumps: 14, wobble: 0.06 }), '#DDBE92') +
    fill(blob(-12, -6, 116, 62, r, { lumps: 11, wobble: 0.07 }), '#E9CFA6', 'opacity="0.8"') +
    stones
  );
}
