import { expect, it } from 'vitest';
import { getLadder } from './CampaignQuestProgressBar';

const ladder = (...quests: [progress: number, goal: number][]) =>
  Object.fromEntries(
    quests.map(([progress, goal], i) => [String(101 + i), { quests: { [i]: { progress, goal } }, clear: false }]),
  );

it.each([
  ['one goal reached, half the way to the next', ladder([100, 100], [200, 300], [200, 600]), 1, 0.5],
  ['all reached', ladder([100, 100], [300, 300]), 2, 1],
  ['a goal that counts something else than the one before', ladder([500, 500], [1, 4]), 1, 0.625],
  ['less than the goal before, which a patch has lowered', ladder([100, 100], [90, 300]), 1, 0.5],
  ['no goals', {}, 0, 0],
])('%s', (_, groups, passed, value) => {
  expect(getLadder(groups)).toEqual({ passed, value });
});
