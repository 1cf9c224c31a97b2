import { afterAll, beforeAll, expect, it } from 'vitest';
import { ApiMethods } from '../../core/ApiMethods';
import { NetManager } from '../../core/NetManager';
import { PageID } from '../../core/PageID';
import { registerPages } from '../../core/PageRegistry';
import { vlt } from '../../framework/vlt';
import { TestClient } from '../../testing/client';
import { pageClass } from '../../testing/pages';
import { BottomMenuController, BottomMenuType } from './BottomMenuController';

let client: TestClient;
beforeAll(async () => {
  registerPages({ CampaignPage: async () => ({ CampaignPage: pageClass(PageID.CampaignPage) }) });
  client = await TestClient.start({ edition: 'focus', pages: [PageID.FocusPage, PageID.CampaignPage] });
}, 60_000);
afterAll(() => client.stop());

it('leads away from the focus page only while no session runs', async () => {
  vlt.ui.open(PageID.CampaignPage);
  Object.assign(vlt.ui.getPage(PageID.CampaignPage) ?? {}, { hasLand: true });
  vlt.ui.open(PageID.FocusPage);
  await NetManager.request(ApiMethods.FocusSoloStart, { duration: 10 });
  await BottomMenuController.handleMenuClick(BottomMenuType.Main); // it is still fading away
  expect(vlt.ui.isPageOpen(PageID.FocusPage)).toBe(true);

  await NetManager.request(ApiMethods.FocusSoloSuccess, { duration: 0 });
  await NetManager.request(ApiMethods.FocusSoloClaimRewards, { tagId: '1' });
  await BottomMenuController.handleMenuClick(BottomMenuType.Main);
  expect(vlt.ui.isPageOpen(PageID.FocusPage)).toBe(false);
});
