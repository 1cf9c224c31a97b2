import { afterEach, expect, it } from 'vitest';
import { culture } from '../../../rules/items';
import { grant } from '../../../server/grant';
import { CampaignManager } from '../../campaign/CampaignManager';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { vlt } from '../../framework/vlt';
import { TestScreen } from '../../testing/screen';
import { TimeJumpPage } from './TimeJumpPage';
import type { TimeJumpResult } from './TimeJumpResultView';

let screen: TestScreen;
afterEach(() => screen.stop());

it('jumps ahead: free the first time, then dearer and dearer, as often as the day allows', async () => {
  screen = await TestScreen.start();
  await screen.client.change((state) => {
    state.own.landProgress = 30;
    grant(state, [culture(500), { type: '1', id: '1', value: 1000 }]);
  });
  await CampaignManager.refresh();
  const gems = () => {
    const { gained = 0, lost = 0 } = GameContext.getMember()?.currency['1'] ?? {};
    return gained - lost;
  };
  const page = new TimeJumpPage();
  const paid: number[] = [];
  for (let i = 0; i < 5; i++) {
    const before = gems();
    screen.show(page);
    await screen.tap(page, 'root/board/btns/jumpBtn');
    paid.push(before - gems());
  }
  expect(paid).toEqual([0, 20, 40, 80, 0]);
  expect(screen.said).toBe('TimeJumpPage.tip.reachMax');
  expect(screen.client.campaign.isTimeJumpBuffEnable()).toBe(true);
  while (vlt.ui.isPageOpen(PageID.CampaignEventView)) vlt.ui.close(PageID.CampaignEventView); // goals come first
  const result = screen.openedWith<TimeJumpResult>(PageID.TimeJumpResultView);
  expect(result?.self).toBe(true);
}, 30_000);
