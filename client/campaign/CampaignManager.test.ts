import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { IResponse } from '../../rules/answer';
import { CampaignResource, ItemType } from '../../rules/items';
import { ApiMethods } from '../core/ApiMethods';
import { EventName } from '../core/EventName';
import { features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { NetManager } from '../core/NetManager';
import { enterTown, hear } from '../testing/town';
import { CampaignManager } from './CampaignManager';

const { Development, Population } = CampaignResource;
const answer: IResponse = { isSuccess: true };
const post = vi.spyOn(NetManager, 'postMessage');
const asked = () => post.mock.calls.map(([{ url }]) => url);

beforeEach(() => void vi.useFakeTimers({ now: 1_000_000 }));
afterEach(() => {
  vi.useRealTimers();
  post.mockReset();
});

/** One entry each: two and a half ticks are due. */
async function town(more: object = {}) {
  const { campaign } = await enterTown({
    prepare(record) {
      const { p0 } = record.member;
      if (!p0) return;
      const rate = { cellId: p0.camp.cellId, valuePerTick: 4, interval: 10, checkTime: 975 };
      Object.assign(p0, {
        development: { gained: 100, lost: 40 },
        population: { gained: 30, lost: 10 },
        populationLimit: 25,
        developmentEarnRate: [rate],
        populationEarnRate: [{ ...rate }],
        materialEarnRate: [],
      });
      Object.assign(record, more);
    },
  });
  return campaign;
}

it('counts whole ticks, keeps the rest, and lets nobody in beyond the limit', async () => {
  const campaign = await town();
  const heard = hear(EventName.CAMPAIGN_RES_CHANGE, EventName.CAMPAIGN_RESOURCES_COLLECT);
  CampaignManager.handleResourcesEarn();
  CampaignManager.handleResourcesEarn();
  const { oneself } = campaign;
  expect([oneself.development.gained, oneself.population.gained]).toEqual([108, 35]);
  expect(oneself.developmentEarnRate[0]?.checkTime).toBe(995);
  const { cellId } = oneself.camp;
  expect(heard).toMatchObject([
    [EventName.CAMPAIGN_RESOURCES_COLLECT, { cellId, item: { type: ItemType.CampaignRes, id: Development }, value: 8 }],
    [EventName.CAMPAIGN_RESOURCES_COLLECT, { cellId, item: { id: Population, value: 3 }, flyAway: true }],
    [EventName.CAMPAIGN_RES_CHANGE, [Development, Population]],
  ]);
});

it('leaves output on its cell where it is collected by hand', async () => {
  const campaign = await town({ manualCollect: true });
  const heard = hear(EventName.CAMPAIGN_RES_CHANGE);
  CampaignManager.handleResourcesEarn();
  const cell = campaign.getCellModel(campaign.oneself.camp.cellId);
  expect([cell?.cacheDevelopment, cell?.cachePopulation, campaign.developmentValue]).toEqual([8, 8, 60]);
  expect(heard).toEqual([]);
});

it('asks the server to end what is due, and after a failure waits for the next regular refresh', async () => {
  const campaign = await town({ timeJumpExpiredAt: 999 });
  post.mockResolvedValue({ isSuccess: false });
  for (let tick = 0; tick < 5; tick++) {
    CampaignManager.handleResourcesEarn();
    await vi.advanceTimersByTimeAsync(300);
  }
  expect(asked()).toEqual([ApiMethods.CampaignRefresh]);
  expect(campaign.developmentValue).toBe(60);
  post.mockResolvedValue(answer);
  await CampaignManager.refresh();
  CampaignManager.handleResourcesEarn();
  await vi.advanceTimersByTimeAsync(0);
  expect(asked()).toHaveLength(3);
});

it('goes on after a return from the background even when the refresh was refused', async () => {
  await town();
  const checkStreakWeekChange = vi.fn();
  Object.assign(features, { TrainingPlanController: { checkStreakWeekChange } });
  CampaignManager.init();
  post.mockReturnValue(new Promise(() => {})); // an earlier request hangs
  void NetManager.request(ApiMethods.MemberRefresh);
  GameContext.onGameShow();
  expect(CampaignManager.showResEffect).toBe(false);
  await vi.advanceTimersByTimeAsync(1000);
  expect(CampaignManager.showResEffect).toBe(true);
  expect(checkStreakWeekChange).toHaveBeenCalledWith(true); // only a lost streak is told of then
});
