/*
 * Checks which cells the guide picks and how much development it says is missing, on a map that
 * TestMap opens anew for each test. The functions under test read the open page and the campaign
 * from global state, so the map has to be open before anything is changed or asked. Levels, owners
 * and gathered amounts are then set by hand, and spies fix the balance, the earning rate or the
 * camera where these would blur the result.
 */
import { expect, it, vi } from 'vitest';
import { getUpgradePrice } from '../../../../rules/card';
import { STEPS } from '../../../../rules/guide';
import { TutorialQuestCondition } from '../../../../rules/tutorial';
import { CampaignModel } from '../../../campaign/CampaignModel';
import { tables } from '../../../campaign/rulebook';
import { ConfigName } from '../../../core/ConfigName';
import { GameContext } from '../../../core/GameContext';
import type { Place } from '../../../engine/space';
import { vlt } from '../../../framework/vlt';
import { CampaignQuestGroupModel } from '../../../lifecycle/quests/CampaignQuestGroupModel';
import type { CampaignGridCell } from '../../../map/cells/CampaignGridCell';
import { TestMap } from '../../../testing/map';
import { TutorialQuestModel } from '../TutorialQuestModel';
import { findCheapestBuilding, getMissingDevelopment, isAllRising, isOwnBuilding, isWild } from './cells';
import { getHelp } from './help';
import { kindOf } from './kinds';
import { isLand } from './StepKind';

it('raises levels where they cost least', async () => {
  const map = await TestMap.open();
  const own = [...map.page.cells].filter(isOwnBuilding);
  // Enough to pay for any level here, so that only the prices decide.
  const development = vi.spyOn(CampaignModel.prototype, 'developmentValue', 'get').mockReturnValue(1e12);
  for (const last of own) {
    // One building at level 2 among others at level 12 has the cheapest next level, and each takes
    // its turn, so the order of the cells cannot give the answer.
    for (const { model } of own) model.building?.updateModel({ level: model === last.model ? 2 : 12 });
    expect(findCheapestBuilding()).toBe(last);
  }
  expect(own.length).toBeGreaterThan(2);
  const quest = new TutorialQuestModel({ questId: '191', state: 1, statistics: [] });
  // A price less 1e12 is negative, and the result is never below 0.
  expect(getMissingDevelopment(quest)).toBe(0);
  // With nothing to spend no level can be paid, so no building is found, and the whole price is
  // missing.
  development.mockReturnValue(0);
  expect(findCheapestBuilding()).toBeUndefined();
  expect(getMissingDevelopment(quest)).toBeGreaterThan(0);
});

it('asks for no other building while the last one that is wanted is rising', async () => {
  const map = await TestMap.open();
  // The second number is the count of what is built. One more is rising below, so 2 + 1 reaches
  // the goal and 1 + 1 does not.
  const questOf = (built: number) => new TutorialQuestModel({ questId: '185', state: 1, statistics: [0, built] });
  const isEnough = (built: number) => isAllRising(questOf(built));
  expect(isEnough(2)).toBe(false);
  // Claimed and built on, the plot has a building that is not finished yet, which is what
  // isAllRising counts.
  const plot = [...map.page.cells].find(isWild)?.model.id ?? '';
  map.town.claim(plot, 0);
  map.town.build(plot, 600);
  expect([isEnough(2), isEnough(1)]).toEqual([true, false]);
  const asked = questOf(2);
  asked.toggleForceDisplay();
  expect(getHelp(asked)).toEqual([STEPS.waitForBuilding]);
});

it('tells what is missing for the next plot, then for the next level, and at last for the goal', async () => {
  const { page } = await TestMap.open();
  const campaign = GameContext.getCampaign();
  if (!campaign) throw new Error('no campaign');
  // As much lost as gained leaves nothing to spend, so the missing amount equals the full price.
  campaign.oneself.development = { gained: 300, lost: 300 };
  const group = new CampaignQuestGroupModel('102', { quests: { 102011: { progress: 0, goal: 200_000 } } });
  Object.assign(campaign.quest, { 102: group });
  // This condition has no candidates of its own: wild land decides whether a plot or a level is
  // priced.
  const getMissing = () => getMissingDevelopment({ ConditionType: TutorialQuestCondition.CAMPAIGN_RESET_TIMES });
  expect(getMissing()).toBe(campaign.getReclaimPrice());

  const cells = [...page.cells];
  // Once no plot is wild, the prices come from own buildings that can still rise.
  for (const { model } of cells.filter(isWild)) model.ownerId = 'neighbour';
  const [first, ...others] = cells.filter(isOwnBuilding).flatMap(({ model }) => model.building ?? []);
  // At level 50 they have no next level, so the first building alone sets the price.
  for (const building of others) building.updateModel({ level: 50 });
  const { configId = '', level = 1 } = first ?? {};
  expect(getMissing()).toBe(getUpgradePrice(configId, level, 1, campaign.oneself, tables));

  // Now nothing is left to buy, and the amount is what the open goal of 200,000 still lacks.
  first?.updateModel({ level: 50 });
  expect(getMissing()).toBe(200_000 - campaign.getTotalDevelopmentGained());

  const toLeave = new TutorialQuestModel({ questId: '131', state: 1, statistics: [] });
  toLeave.toggleForceDisplay();
  const [home] = cells.filter(isOwnBuilding);
  const isCollecting = (gathered: number) => {
    home?.model.updateModel({ cacheDevelopment: gathered });
    return getHelp(toLeave).includes(STEPS.collect);
  };
  // A single house with 200,000 covers the rest of the goal whatever was gained before; 100 does
  // not.
  expect([isCollecting(100), isCollecting(200_000)]).toEqual([false, true]);
});

it('collects what is in sight, and moves the map when several houses are full or one pays for all', async () => {
  const { page } = await TestMap.open({ lands: 12 });
  Object.assign(GameContext.getCampaign() ?? {}, { manualCollect: true });
  // An empty object is enough, since isEarningByHand only asks whether there is a rate.
  vi.spyOn(CampaignModel.prototype, 'getBuildingDevelopmentEarnRate').mockReturnValue({} as never);
  const [seen, ...others] = [...page.cells].filter(isOwnBuilding);
  if (!seen) throw new Error('nobody lives here');
  const { x, y } = seen.GroundPosition;
  const isSeen = (at: Place) => at.x === x && at.y === y;
  // The first house lands at the screen's origin, the others 10,000 to the right and so out of
  // sight.
  vi.spyOn(page.camera, 'toScreen').mockImplementation((at) => ({ x: isSeen(at) ? 0 : 1e4, y: 0 }));
  const row = vlt.config.get(ConfigName.Tutorial, STEPS.waitForDevelopment);
  const quest = new TutorialQuestModel({ questId: '152', state: 1, statistics: [] });
  const findWith = (gathered: number, full: CampaignGridCell[]) => {
    // Houses that are not listed are emptied, so nothing is carried over from the call before.
    for (const cell of [seen, ...others]) {
      cell.model.updateModel({ cacheDevelopment: full.includes(cell) ? gathered : 0 });
    }
    const target = row && kindOf(row.Type)?.find?.({ row, quest });
    return target && isLand(target) ? target.model.id : 'waits';
  };
  // Otherwise the slice of four below would hold no more houses than the slice of three.
  expect(others.length).toBeGreaterThan(3);
  // Three full houses out of sight do not move the map yet; a fourth does, and so does a single
  // one holding 1e12.
  expect(findWith(1, others.slice(0, 3))).toBe('waits');
  // The house in sight is chosen although it stands last in the list and the others are full too.
  expect(findWith(1, [...others, seen])).toBe(seen.model.id);
  expect(others.map(({ model }) => model.id)).toContain(findWith(1, others.slice(0, 4)));
  expect(findWith(1e12, others.slice(0, 1))).toBe(others[0]?.model.id);
  expect(findWith(1, [seen])).toBe(seen.model.id);
  Object.assign(seen, { cacheRes: { isGiving: true } }); // he has tapped it, and the server takes its time
  // It still holds 1, but isGiving makes hasDevelopment false, so he is not asked to tap it twice.
  expect(findWith(1, [seen])).toBe('waits');
});
