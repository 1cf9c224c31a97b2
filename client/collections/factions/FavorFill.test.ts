import { expect, it } from 'vitest';
import { FavorFill } from './FavorFill';

const STEPS = [10_000, 20_000, 40_000];

/** What the bar says at each stop, until it stays. */
function run(before: [level: number, favor: number], after: [level: number, favor: number]) {
  const ties = ([favorLevel, favor]: [number, number]) => ({ favorLevel, favor });
  const fill = new FavorFill(ties(before), ties(after), STEPS);
  const stops: [favor: number, goal: number, left: number][] = [[fill.favor, fill.goal, fill.left]];
  for (let frame = 0; frame < 200; frame++) {
    const news = fill.advance(1 / 60);
    if (!news) continue;
    stops.push([fill.favor, fill.goal, fill.left]);
    if (news === 'end' || !fill.goOn()) return stops;
  }
  throw new Error('It never ends.');
}

it.each([
  [
    'within a level',
    [0, 1000],
    [0, 4000],
    [
      [1000, 10_000, 3000],
      [4000, 10_000, 0],
    ],
  ],
  [
    'exactly to the next level',
    [0, 4000],
    [1, 0],
    [
      [4000, 10_000, 6000],
      [10_000, 10_000, 0],
    ],
  ],
  [
    'beyond a level',
    [0, 9000],
    [1, 5000],
    [
      [9000, 10_000, 6000],
      [10_000, 10_000, 5000],
      [5000, 20_000, 0],
    ],
  ],
  [
    'to the last level',
    [2, 10_000],
    [3, 40_000],
    [
      [10_000, 40_000, 30_000],
      [40_000, 40_000, 0],
    ],
  ],
] as [string, [number, number], [number, number], number[][]][])('counts up %s', (_, before, after, stops) => {
  expect(run(before, after)).toEqual(stops);
});
