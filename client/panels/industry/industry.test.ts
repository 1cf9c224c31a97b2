/*
 * Runs the detail page against a test server with three buildings that make the same goods. The
 * server's state is changed first and the client refreshed from it; after that the test taps the
 * page's own switches and checks the shared item, the server's record and the update event.
 */
import { afterEach, expect, it } from 'vitest';
import { claimLand, finishBuild, finishClaim, startBuild } from '../../../rules/site';
import { addCard } from '../../../server/grant';
import { inCampaign } from '../../../server/in-campaign';
import { CampaignCampController } from '../../campaign/CampaignCampController';
import { CampaignManager } from '../../campaign/CampaignManager';
import { EventName } from '../../core/EventName';
import { vlt } from '../../framework/vlt';
import { TestScreen } from '../../testing/screen';
import { CampaignIndustrialDetailView } from './CampaignIndustrialDetailView';

const WOODCUTTER = '100002';
const WOOD = '1002';

let screen: TestScreen;
afterEach(() => screen.stop());

it('stops and starts the makers of some goods, one by one and all together', async () => {
  screen = await TestScreen.start();
  await screen.client.change((state) => {
    // Takes plots that have no owner and no fog, in cells whose name begins with 5, 6 or 7.
    const wild = Object.values(state.campaign.map).filter(
      ({ cell, ownerId, fog }) => !ownerId && !fog && /^[567]/.test(cell),
    );
    inCampaign(state, (realm) => {
      // The land has to be claimed and the claim finished before the second loop builds on the
      // same three plots.
      for (const { id } of wild.slice(0, 3)) {
        claimLand(realm, state.id, id);
        finishClaim(realm, id);
      }
    });
    for (const { id } of wild.slice(0, 3)) {
      const card = addCard(state, WOODCUTTER);
      inCampaign(state, (realm) => {
        startBuild(realm, state.id, card, id);
        finishBuild(realm, id);
      });
    }
  });
  // Brings the server's changes into the client's models, from which the goods are generated next.
  await CampaignManager.refresh();
  let news = 0;
  vlt.event.on(EventName.CAMPAIGN_INDUSTRIAL_UPDATE, () => news++, 'test');
  const industrial = CampaignCampController.generateCampaignIndustrial();
  CampaignCampController.campaignIndustrial = industrial;
  const wood = industrial[WOOD];
  // The page gets the same object that the checks read, so its changes show up in `wood`.
  const page = screen.show(new CampaignIndustrialDetailView(), wood);
  const paused = () => Object.values(wood?.buildingState ?? {}).filter(Boolean).length;
  const full = wood?.earnRate ?? 0;

  await screen.tap(page.producers.cells.get(0)?.toggle);
  expect([paused(), wood?.hasPause]).toEqual([1, true]);
  // Three equal makers with one paused leave two thirds of the rate.
  expect(wood?.earnRate).toBeCloseTo((full * 2) / 3);
  await screen.tap(page.allBtn); // one stands still: all go on
  expect([paused(), wood?.earnRate]).toEqual([0, full]);
  await screen.tap(page.allBtn);
  expect([paused(), wood?.earnRate]).toEqual([3, 0]);
  const { campaign } = await screen.client.truth();
  const own = campaign.member[screen.client.campaign.selfShortId];
  // Counts the server's own entries with a pause time, to prove that the pause went beyond the
  // client.
  expect(own?.materialEarnRate.filter(({ pauseTime }) => pauseTime).length).toBe(3);

  // No event while the page is open; two exits then bring just one, as the first clears the flag.
  expect(news).toBe(0);
  page.onExit();
  page.onExit();
  expect(news).toBe(1);
  vlt.event.offs('test');
}, 30_000);
