import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { ICampaignEvent } from '../../rules/campaign';
import { gems } from '../../rules/items';
import { REFUSALS } from '../../rules/refusals';
import { CampaignManager } from '../campaign/CampaignManager';
import { type CampaignRelocateProcessModel, getOpenFarewell } from '../campaign/remembered';
import { EventName } from '../core/EventName';
import { GameContext } from '../core/GameContext';
import { PageID } from '../core/PageID';
import { StorageItemKey } from '../core/StorageItemKey';
import { TimerCategory } from '../core/TimerController';
import { advance } from '../engine/clock';
import { vlt } from '../framework/vlt';
import { TestScreen } from '../testing/screen';
import { FilterType } from '../toolkit/filter/options';
import { TimeUtil } from '../toolkit/TimeUtil';
import { CampaignEventController } from './events/CampaignEventController';
import { CampaignEventDetailPage } from './events/CampaignEventDetailPage';
import { CampaignEventPage } from './events/CampaignEventPage';
import { CampaignLoadingPage } from './journey/CampaignLoadingPage';
import { CampaignRelocateProcessPage } from './journey/CampaignRelocateProcessPage';
import { CampaignCoopController } from './settings/CampaignCoopController';
import { CampaignCreateSinglePage } from './settings/CampaignCreateSinglePage';
import { CampaignCoopDetailView, getWonderStage } from './teams/CampaignCoopDetailView';
import { CampaignCoopView } from './teams/CampaignCoopView';

it.each([
  [undefined, 0],
  [{ stageId: '201', point: 0 }, 0],
  [{ stageId: '201', point: 1 }, 1],
  [{ stageId: '202', point: 0 }, 2],
  [{ stageId: '0', point: 0 }, 5],
])('a wonder at %o stands at stage %i', (wonder, stage) => {
  expect(getWonderStage(wonder)).toBe(stage);
});

describe('pages', () => {
  let screen: TestScreen;
  beforeEach(async () => {
    screen = await TestScreen.start();
  });
  afterEach(async () => {
    await screen.stop();
    vi.restoreAllMocks();
  });

  const seconds = () => Math.floor(screen.client.game.time / 1000);

  /** One visitor of each kind, with so many seconds left. */
  async function invite(...guests: [id: string, left: number][]) {
    const events: ICampaignEvent[] = guests.map(([id, left]) => ({
      id,
      expiredAt: seconds() + left,
      infoIndex: 0,
      rewards: [gems(1), gems(2), gems(3)],
    }));
    await screen.client.change(({ own }) => {
      own.event = { events, nextTriggerAt: seconds() + 5000 };
    });
    await CampaignManager.refresh();
  }

  it('a picked chest stays picked, holds the first reward, and is paid once', async () => {
    await invite(['301', 3000]);
    const cells = (page: CampaignEventDetailPage) =>
      Reflect.get(page, 'rewards').itemViewModels.map(({ value, selected }: { value: string; selected: boolean }) => [
        value,
        selected,
      ]);
    const page = screen.show(new CampaignEventDetailPage(), '301');
    expect(cells(page)).toEqual([
      ['', false],
      ['', false],
      ['', false],
    ]);
    await screen.tap(page, 'root/board/btns/claimBtn');
    expect(screen.said).toBe('CampaignEventPage.tip.draw');
    Reflect.get(page, 'pick').call(page, 2);
    const picked = [
      ['2', false],
      ['3', false],
      ['1', true],
    ];
    expect(cells(page)).toEqual(picked);
    page.destroy();

    const again = screen.show(new CampaignEventDetailPage(), '301');
    expect(cells(again)).toEqual(picked);
    await screen.tap(again, 'root/board/btns/claimBtn');
    expect(screen.openedWith(PageID.ClaimRewardViewLite)).toMatchObject({ rewards: [gems(1)] });
    expect(screen.client.campaign.oneself.event?.events).toEqual([]);
  });

  it('lists who stays long enough, and follows the next that changes', async () => {
    await invite(['101', 2], ['201', 3], ['401', 900]);
    const page = screen.show(new CampaignEventPage());
    const listed = () => Reflect.get(page, 'list').itemViewModels.map(({ eventId }: { eventId: string }) => eventId);
    expect(listed()).toEqual(['201', '401']);
    CampaignEventController.refreshEventTimer();
    expect(vlt.timer.getTimer(TimerCategory.CampaignEvent)?.durationMilliseconds).toBe(2000);
    screen.client.skip(1000);
    vlt.event.emit(EventName.CAMPAIGN_EVENT_EXPIRED, '401');
    expect(listed()).toEqual([]);
    expect(CampaignEventController.existEvents()).toBe(false);
    screen.client.skip(5000);
    expect(CampaignEventController.existEvents()).toBe(true); // the next one is due
  });

  it('offers the lands that culture has opened, and remembers the choice for the next time', async () => {
    const create = vi
      .spyOn(CampaignManager, 'create')
      .mockResolvedValue({ isSuccess: false, errorCode: REFUSALS.cannotLeave });
    vi.spyOn(CampaignManager, 'checkEnterCampaignFail').mockImplementation(() => {});
    CampaignCoopController.cacheSetting({ 1: '101', 3: '999', 5: '506' }); // a size that is not to be had
    const page = screen.show(new CampaignCreateSinglePage());
    vlt.event.emit(EventName.FILTER_SELECT_CHANGED, { type: FilterType.CampaignLand, selectId: '504' });
    vlt.event.emit(EventName.FILTER_SELECT_CHANGED, { selectId: '20101' }); // the menu of the lobby below
    await screen.tap(page, 'root/board/btns/btn');
    const asked = screen.openedWith<{ callback(): void }>(PageID.CampaignResetConfirmView);
    if (!asked) Reflect.get(page, 'create').call(page);
    else asked.callback();
    await screen.settle();
    const chosen = { '1': '101', '2': '201', '3': '301', '5': '504' };
    expect(create.mock.calls[0]?.[0]).toMatchObject(chosen);
    expect(CampaignCoopController.getSettingList('101')).toMatchObject(chosen);
    expect(CampaignCoopController.getSettingList('102')).toMatchObject({ '4': '401', '5': '502', '6': '601', '7': 2 });
  });

  it('says farewell step by step, and reaches the new land when its map stands', async () => {
    vi.spyOn(CampaignManager, 'DisableRefresh', 'get').mockReturnValue(true); // the map is being built
    const page = screen.show(new CampaignRelocateProcessPage(), {
      cultureLevel: 0,
      resetRewardId: '102',
      land: screen.client.campaign,
    } satisfies CampaignRelocateProcessModel);
    const close = vi.spyOn(page, 'closePage');
    vlt.storage.set(StorageItemKey.CAMPAIGN_DEPARTURE, { from: 'old', farewell: { cultureLevel: 0 } });
    for (const step of ['culture', 'milestone', 'gifts']) {
      const next = page.getChildByLabel(step, true)?.getChildByLabel('btn', true);
      advance(1);
      await screen.tap(next ?? undefined);
      await screen.tap(next ?? undefined); // whoever is in a hurry skips nothing
      advance(1);
    }
    expect(getOpenFarewell()).toBeUndefined(); // whoever closes the app now has seen it all
    advance(4);
    expect(close).not.toHaveBeenCalled();
    vlt.event.emit(EventName.CAMPAIGN_ENTER_COMPLETE);
    advance(1);
    expect(close).toHaveBeenCalledTimes(1);
  });

  it('leads back to the map, once for two quick taps, though nobody answers', async () => {
    vi.spyOn(CampaignManager, 'refresh').mockReturnValue(new Promise(() => {}));
    vi.spyOn(TimeUtil, 'delay').mockResolvedValue();
    const open = vi.spyOn(vlt.ui, 'open').mockImplementation(() => {});
    const page = screen.show(new CampaignLoadingPage());
    const close = vi.spyOn(page, 'closePage').mockReturnValue();
    page.onEnter();
    await vi.waitFor(() => expect(open.mock.calls.map(([id]) => id)).toContain(PageID.CampaignPage));
    vlt.event.emit(EventName.CAMPAIGN_ENTER_COMPLETE);
    await screen.settle();
    advance(4);
    expect(close).toHaveBeenCalledOnce();
    expect(open.mock.calls.filter(([id]) => id === PageID.CampaignPage)).toHaveLength(1);
    CampaignManager.stopResourcesEarnTimer();
  });

  it('tells whoever comes too late for the last place, and leaves him where he is', async () => {
    const { game, campaign: old } = screen.client;
    const host = await game.veteran();
    await host.post('/campaign/create', { setting: { 1: '102', 2: '201', 4: '401', 5: '502', 6: '601', 7: 2 } });
    const { data } = await CampaignCoopController.getDetail(host.campaign.shortId);
    const page = screen.show(new CampaignCoopDetailView(), data?.campaignCoop);
    await screen.tap(page, 'root/board/btns/joinBtn');
    for (const guest of [await game.veteran(), await game.veteran()]) {
      await guest.post('/campaign/join', { campaignId: host.campaign.shortId });
    }
    const close = vi.spyOn(page, 'closePage');
    screen.openedWith<{ callback(): void }>(PageID.CampaignResetConfirmView)?.callback();
    await vi.waitFor(() => expect(close).toHaveBeenCalled());
    expect(screen.said).toBe(`Error.${REFUSALS.teamFull}`);
    await CampaignManager.refresh();
    expect(screen.client.campaign).toBe(old);
    expect(getOpenFarewell()).toBeUndefined();
  });

  it('shows the next teams at most every ten seconds, and after the last page the first', async () => {
    const list = vi.spyOn(CampaignCoopController, 'list').mockResolvedValue({
      isSuccess: true,
      data: { campaignCoops: [], pageCount: 2 },
    });
    const page = screen.show(new CampaignCoopView());
    await screen.settle();
    for (const wait of [0, 9, 2, 11]) {
      screen.client.skip(wait);
      Reflect.get(page, 'showWait').call(page);
      await screen.tap(Reflect.get(page, 'refreshBtn'));
    }
    expect(list.mock.calls.map(([age, stage, count, index]) => [age, stage, count, index])).toEqual(
      [1, 2, 1, 2].map((index) => ['0', '0', 6, index]),
    );
    expect(GameContext.getCampaign()?.isCoop).toBe(false);
  });
});
