import { afterEach, expect, it, vi } from 'vitest';
import { culture, development } from '../../../rules/items';
import { grant } from '../../../server/grant';
import { CampaignManager } from '../../campaign/CampaignManager';
import { GameContext } from '../../core/GameContext';
import { HttpRequest } from '../../core/HttpRequest';
import { PageID } from '../../core/PageID';
import { getRead, noteRead } from '../../core/presence';
import { pretend } from '../../core/quietFeatures';
import { vlt } from '../../framework/vlt';
import { TestScreen } from '../../testing/screen';
import { OfflineEarningView } from './OfflineEarningView';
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
  expect(result?.rewards).not.toEqual([]);
}, 30_000);

it('offers a video for an absence again when what it had earned did not get through', async () => {
  screen = await TestScreen.start();
  pretend({ AdsManager: { hasRewardVideoLoaded: () => true, showVideoAd: (_, rewarded) => rewarded() } });
  await screen.client.change(({ own }) => {
    own.offlineEarning = { at: 7, duration: 600, rewards: [development(50)] };
  });
  await CampaignManager.refresh();
  const page = screen.show(new OfflineEarningView());
  const close = vi.spyOn(page, 'closePage').mockImplementation(() => page.onExit());
  const send = vi.spyOn(HttpRequest, 'send').mockResolvedValue({ isSuccess: false, errorCode: -1 });
  await screen.tap(page, 'root/board/btns/doubleBtn');
  expect(close).toHaveBeenCalledOnce();
  expect(getRead()).toEqual([]);
  send.mockRestore();
  page.onEnter();
  await screen.tap(page, 'root/board/btns/doubleBtn');
  expect(screen.openedWith(PageID.ClaimRewardViewLite)).toEqual({ rewards: [development(50)] });
  expect(getRead()).toEqual([7]);
}, 30_000);

it('does not tell of an absence once more that was read while the answer was on its way', async () => {
  screen = await TestScreen.start();
  await screen.client.change(({ own }) => {
    own.offlineEarning = { at: 9, duration: 600, rewards: [development(50)] };
  });
  const open = vi.spyOn(vlt.ui, 'open').mockImplementation(() => {});
  const isTold = () => open.mock.calls.some(([page]) => page === PageID.OfflineEarningView);
  const answered = CampaignManager.refresh();
  noteRead(7);
  await answered;
  expect(isTold()).toBe(false);
  await CampaignManager.refresh();
  expect(isTold()).toBe(true);
  open.mockRestore();
}, 30_000);
