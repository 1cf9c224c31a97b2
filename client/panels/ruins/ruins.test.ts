import { afterEach, expect, it } from 'vitest';
import { CampaignManager } from '../../campaign/CampaignManager';
import { GameContext } from '../../core/GameContext';
import { pretend } from '../../core/quietFeatures';
import { TestScreen } from '../../testing/screen';
import { CampaignRemainsController } from './CampaignRemainsController';
import { CampaignRemainsView } from './CampaignRemainsView';

let screen: TestScreen;
afterEach(() => screen.stop());

const cross = 'root/board/btns/';
const own = () => screen.client.campaign.oneself;

it('gives the rune that was tapped, drawn anew for a video', async () => {
  screen = await TestScreen.start();
  pretend({ AdsManager: { hasRewardVideoLoaded: () => true, showVideoAd: (_, rewarded) => rewarded() } });
  const id = 'r-1';
  await screen.client.change((state) => {
    state.own.rune = { 1002: { level: 2 } };
    state.own.remains = { [id]: { options: ['1001', '1002', '1003'], refresh: 0, claimed: false } };
  });
  await CampaignManager.refresh();
  const page = screen.show(new CampaignRemainsView(), id);
  await screen.tap(page, `${cross}claimBtn`);
  expect(own().remains?.[id]?.claimed).toBe(false);

  await screen.tap(page.options.itemViews[1]);
  await screen.tap(page, `${cross}claimBtn`);
  expect([own().rune, own().remains?.[id]?.claimed]).toEqual([{ 1002: { level: 3 } }, true]);
  expect(screen.said).toBe('CampaignRemains.tip.claimSuccess');
  CampaignRemainsController.handleRemainsClick(id);
  expect(screen.said).toBe('CampaignRemains.tip.claimed');

  await screen.client.change((state) => {
    state.own.remains = { [id]: { options: ['1001'], refresh: 0, claimed: false } };
  });
  await CampaignManager.refresh();
  screen.show(page, id);
  await screen.tap(page, `${cross}refreshBtn`);
  expect(page.options.itemViews).toHaveLength(3);
  expect(own().remains?.[id]?.refresh).toBe(1);
}, 30_000);

it('has a gift for who has all runes', async () => {
  screen = await TestScreen.start();
  await screen.client.change((state) => {
    state.own.remains = { 'r-1': { options: [], refresh: 1, claimed: false } };
  });
  await CampaignManager.refresh();
  const gems = () => GameContext.getMember()?.currency['1']?.gained ?? 0;
  const before = gems();
  const page = screen.show(new CampaignRemainsView(), 'r-1');
  await screen.tap(page.options.itemViews[0]);
  await screen.tap(page, `${cross}claimBtn`);
  expect(gems() - before).toBe(GameContext.serverConfig.campaign.remainsGuaranteeReward.value);
}, 30_000);
