import { expect, it } from 'vitest';
import type { ICampaignMapCell } from '../../../../rules/campaign';
import { STEPS } from '../../../../rules/guide';
import { TutorialQuestCondition } from '../../../../rules/tutorial';
import { MilestoneController } from '../../../campaign/milestones/MilestoneController';
import { provide } from '../../../core/Features';
import { vlt } from '../../../framework/vlt';
import { enterTown } from '../../../testing/town';
import { TutorialQuestModel } from '../TutorialQuestModel';
import { getHelp, getHomeWard } from './help';
import { kindOf } from './kinds';

const { drawCard, drawTenCards, levelUp, openPacks, tapLand, tapPlot, openFocusToMoveOn, returnToTown } = STEPS;
/** Asks for a building, of whatever kind. */
const quest = { questId: '107', state: 1, statistics: [] };
/** The way to what a player has asked for. */
function getAsked(questId: string) {
  const model = new TutorialQuestModel({ ...quest, questId });
  model.toggleForceDisplay();
  return getHelp(model);
}
const cards = { h: { configId: '10001' } };

it('leads to a far goal only who asks, and through the town before the next session', async () => {
  await enterTown({ edition: 'focus', member: { campaignClearTimes: 1 } });
  const toLeave = new TutorialQuestModel({ ...quest, questId: '131' });
  const getWays = () => getHelp(toLeave).filter((id) => [levelUp, tapLand, openFocusToMoveOn].includes(id));
  expect(getWays()).toEqual([]);
  toLeave.toggleForceDisplay();
  expect(getWays()).toEqual([tapLand, levelUp, openFocusToMoveOn]);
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
  expect(getAsked('107').includes(tapLand)).toBe(isLed);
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
  expect(getAsked('191').includes(levelUp)).toBe(isLed);
});

const stock = (gems: number) => ({ 1: { gained: gems, lost: 0 }, 3: { gained: 20, lost: 0 } });
it.each([
  ['gems for ten cards', { currency: stock(500) }, drawTenCards, undefined],
  ['gems for one', { currency: stock(50) }, drawCard, undefined],
  ['nothing to draw for', { currency: stock(49) }, undefined, undefined],
  ['no room for cards', { currency: stock(500), buildingBagLimit: 1 }, drawCard, 'Tutorial.desc.room'],
  ['neither room nor a way to it', { currency: stock(0), buildingBagLimit: 1 }, undefined, undefined],
])('who asks for his way to a far goal and has %s hears what he can do now', async (_, member, draw, words) => {
  const cardPack = { 10001: { drawCount: 0, seriesDrawCount: 1 } };
  await enterTown({
    member: { building: cards, cardPack, milestone: { 101: true }, campaignClearTimes: 1, ...member },
  });
  provide({ MilestoneController });
  const first = getAsked('147').find((id) => id === drawTenCards || id === drawCard);
  expect(first).toBe(draw);
  const row = vlt.config.get('Tutorial', first ?? drawCard);
  const quest = new TutorialQuestModel({ questId: '147', state: 1, statistics: [] });
  expect(row && kindOf(row.Type)?.getTextKey?.({ row, quest })).toBe(words);
});

it.each<[who: string, building: object, gems: number, plot: Partial<ICampaignMapCell>, first: string]>([
  ['has a free plot and gems for a card', {}, 50, { building: null }, openPacks],
  ['has a free plot and no gems', {}, 49, { building: null }, tapPlot],
  ['has a free plot and a card for it', cards, 50, { building: null }, tapPlot],
  ['has built on all his land', {}, 50, {}, tapPlot],
])('who %s and needs development is shown first how to get more', async (_, building, gems, plot, first) => {
  await enterTown({
    member: { building, buildingBagLimit: 50, cardPack: { 10001: { drawCount: 0 } }, currency: stock(gems) },
    prepare: ({ map }) => {
      for (const land of Object.values(map)) if (land.ownerId === 'p0') Object.assign(land, plot);
    },
  });
  expect(getAsked('152').find((id) => id === openPacks || id === tapPlot)).toBe(first);
});

const { returnOrStay, chooseOwnTime, closeDetails, closePacks } = STEPS;
it.each<[who: string, clears: number, sessions: number, questId: string, first: string | undefined]>([
  ['a newcomer after his first session', 0, 1, '201', returnOrStay],
  ['a newcomer who may choose the time now', 0, 2, '203', chooseOwnTime],
  ['a newcomer who has chosen it once', 0, 3, '203', returnToTown],
  ['a newcomer with work to do', 0, 4, '201', undefined],
  ['a newcomer who can start no other session', 0, 3, '104', returnToTown],
  ['one who has left a land', 1, 9, '208', undefined],
])('%s is led on from the focus page', async (_, campaignClearTimes, focusSoloTimes, questId, first) => {
  await enterTown({ edition: 'focus', member: { campaignClearTimes, focusSoloTimes, abTest3: 'B' } });
  const statistics: number[] = [];
  statistics[Number(TutorialQuestCondition.FOCUS_SUCCESS_TIMES) - 1] = focusSoloTimes;
  expect(getHomeWard(new TutorialQuestModel({ ...quest, questId, statistics }), false)[0]).toBe(first);
});

it('shows the way out of a page only where the task was done, and out of a building once', async () => {
  await enterTown({ member: { campaignClearTimes: 0 } });
  const leave = (questId: string, isShownOut: boolean) =>
    getHomeWard(new TutorialQuestModel({ ...quest, questId }), isShownOut);
  expect(leave('108', false)).toEqual([closeDetails]);
  expect(leave('108', true)).toEqual([]);
  expect(leave('111', false)).toContain(closePacks);
  expect(leave('105', false)).toEqual([]);
});

it('a newcomer who may not focus yet is led back to town', async () => {
  await enterTown({ edition: 'focus', member: { building: cards, campaignClearTimes: 0 } });
  expect(getHelp(new TutorialQuestModel(quest))).toContain(returnToTown);
});
