import { expect, it } from 'vitest';
import type { ICampaignMapCell } from '../../../../rules/campaign';
import { STEPS } from '../../../../rules/guide';
import { enterTown } from '../../../testing/town';
import { TutorialQuestModel } from '../TutorialQuestModel';
import { getHelp } from './help';

const { levelUp, tapLand, openFocusToMoveOn, returnToTown } = STEPS;
/** Asks for a building, of whatever kind. */
const quest = { questId: '107', state: 1, statistics: [] };
const cards = { h: { configId: '10001' } };

it('leads to a far goal only who asks, and through the town before the next session', async () => {
  await enterTown({ edition: 'focus', member: { campaignClearTimes: 1 } });
  const toLeave = new TutorialQuestModel({ ...quest, questId: '131' });
  const getWays = () => getHelp(toLeave).filter((id) => [levelUp, tapLand, openFocusToMoveOn].includes(id));
  expect(getWays()).toEqual([]);
  toLeave.toggleForceDisplay();
  expect(getWays()).toEqual([levelUp, tapLand, openFocusToMoveOn]);
});

it.each<[of: string, plot: Partial<ICampaignMapCell>, isLed: boolean]>([
  ['is free', { building: null }, false],
  ['is being cleared', { building: null, claimEndTime: Number.MAX_SAFE_INTEGER }, false],
  ['is built on', {}, true],
])('who has a card is led to more land only when what he has %s', async (_, plot, isLed) => {
  await enterTown({
    member: { building: cards },
    prepare: ({ map }) => {
      for (const land of Object.values(map)) if (land.ownerId === 'p0') Object.assign(land, plot);
    },
  });
  expect(getHelp(new TutorialQuestModel(quest)).includes(tapLand)).toBe(isLed);
});

it.each([
  ['has a level left', 14, false],
  ['has all its levels', 15, true],
])('who is to raise levels is led to other cards only when every building %s', async (_, level, isLed) => {
  await enterTown({
    member: { building: cards },
    prepare: ({ map }) => {
      for (const { building } of Object.values(map)) Object.assign(building ?? {}, { star: 0, level });
    },
  });
  expect(getHelp(new TutorialQuestModel({ ...quest, questId: '191' })).includes(levelUp)).toBe(isLed);
});

it('a newcomer who may not focus yet is led back to town', async () => {
  await enterTown({ edition: 'focus', member: { building: cards, campaignClearTimes: 0 } });
  expect(getHelp(new TutorialQuestModel(quest))).toContain(returnToTown);
});
