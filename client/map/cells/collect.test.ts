/*
 * These tests tap cells through tapCell against a running test client and check what was collected
 * and which page opened. Each starts its own client, lets time pass until something lies in the
 * cell's cache, taps, and waits for the answers before it looks. The tapped cell is a plain object
 * around the real model, with just the members that a collection touches. The client is shared
 * with the hook that stops it after each test.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { getCount, TutorialQuestCondition } from '../../../rules/tutorial';
import { ApiMethods } from '../../core/ApiMethods';
import { GameContext } from '../../core/GameContext';
import { HttpRequest } from '../../core/HttpRequest';
import { NetManager } from '../../core/NetManager';
import { PageID } from '../../core/PageID';
import { pretend } from '../../core/quietFeatures';
import { vlt } from '../../framework/vlt';
import { TestClient } from '../../testing/client';
import type { CampaignGridCell } from './CampaignGridCell';
import { tapCell } from './tapCell';

/**
 * Each test must set it first, since the hook below stops whatever is in here.
 */
let client: TestClient;
afterEach(async () => {
  vi.restoreAllMocks();
  await client.stop();
});

it('a camp where only new people wait is still a camp', async () => {
  client = await TestClient.start({ pages: [PageID.TinyTipsPage] });
  const camp = client.campaign.getCellModel(client.campaign.camp.cellId);
  if (!camp) throw new Error('no camp');
  await client.pass(301);
  expect(camp.cachePopulation).toBe(1);
  // AnimPlaying, isFogged and isGiving are absent and so count as false: tapCell gets past its
  // early returns and reaches the collection.
  const asked = { model: camp, cacheRes: { ask() {}, hear() {} }, stopReplay() {} };
  tapCell(asked as unknown as CampaignGridCell, client.campaign);
  // tapCell does not wait for its own request, so the cache is emptied only once the answers are
  // in.
  await client.answers();
  // The tip comes from openCamp, which shows that the tap went on after collecting.
  expect(vlt.ui.isPageOpen(PageID.TinyTipsPage)).toBe(true);
  expect(camp.cachePopulation).toBe(0);
  expect(getCount(GameContext.getMember()?.tutorialQuest.statistics ?? [], TutorialQuestCondition.COLLECTIONS)).toBe(0);
}, 60_000);

it.each([
  ['is only collected', false],
  ['that the guide means is opened, too', true],
])(
  'a full house %s',
  async (_what, isMeant) => {
    client = await TestClient.start({ pages: [PageID.BuildingOperationView] });
    const [buildingId = ''] = Object.keys(GameContext.getMember()?.building ?? {});
    await NetManager.request(ApiMethods.CampaignBuildingConstruct, { cellId: '2-2', buildingId, flip: false });
    await client.pass(client.campaign.getBuildingDevelopmentEarnRate('2-2')?.interval ?? 0);
    const model = client.campaign.getCellModel('2-2');
    // For '2-2' this gives isMeant itself: in the first row false === true is false, in the second
    // true === true is true.
    pretend({ TutorialController: { needCheckBuildingClick: (cellId) => isMeant === (cellId === '2-2') } });
    tapCell(
      { model, cacheRes: { ask() {}, hear() {} }, stopReplay() {} } as unknown as CampaignGridCell,
      client.campaign,
    );
    await client.answers();
    expect(model?.cacheDevelopment).toBe(0);
    expect(vlt.ui.isPageOpen(PageID.BuildingOperationView)).toBe(isMeant);
  },
  60_000,
);

it('what is made after a collection stays, also when its answer came late', async () => {
  client = await TestClient.start({ pages: [PageID.CommonAlert] });
  const [buildingId = ''] = Object.keys(GameContext.getMember()?.building ?? {});
  await NetManager.request(ApiMethods.CampaignBuildingConstruct, { cellId: '2-2', buildingId, flip: false });
  const model = client.campaign.getCellModel('2-2');
  if (!model?.hasBuilding) throw new Error('no house');
  // It makes a new cell object for each tap, but the model stays the same, so the cache carries
  // over between collections.
  const collect = async () => {
    const shown = { model, cacheRes: { ask() {}, hear() {} }, stopReplay() {} };
    tapCell(shown as unknown as CampaignGridCell, client.campaign);
    await client.answers();
  };
  const rate = client.campaign.getBuildingDevelopmentEarnRate(model.id);
  const { interval = 0, valuePerTick = 0 } = rate ?? {};
  await client.pass(interval);
  expect(model.cacheDevelopment).toBeGreaterThan(0);
  await collect();
  expect(model.cacheDevelopment).toBe(0);

  await client.pass(interval);
  // The real send is taken before the spy replaces it; otherwise the call inside the spy would run
  // into the spy itself.
  const { send } = HttpRequest;
  // The request is really carried out, then one more interval goes by, and only then is the client
  // told that it failed. The next request goes through as usual.
  vi.spyOn(HttpRequest, 'send').mockImplementationOnce(async (...request) => {
    await send(...request);
    client.skip(interval);
    return HttpRequest.getDefaultFailResult('');
  });
  await collect();
  expect(vlt.ui.isPageOpen(PageID.CommonAlert)).toBe(false);
  // Just the tick made after the collection may lie there. Had the collected one been kept as
  // well, there would be more than valuePerTick.
  expect(model.cacheDevelopment).toBe(valuePerTick);
  expect(client.campaign.development).toEqual(
    (await client.truth()).campaign.member[client.campaign.selfShortId]?.development,
  );
}, 60_000);
