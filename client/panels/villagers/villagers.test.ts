import { afterEach, describe, expect, it, vi } from 'vitest';
import { gems, material } from '../../../rules/items';
import { REFUSALS } from '../../../rules/refusals';
import { grant } from '../../../server/grant';
import { CampaignCampController } from '../../campaign/CampaignCampController';
import { CampaignManager } from '../../campaign/CampaignManager';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { advance } from '../../engine/clock';
import { REACTION } from '../../engine/touch';
import { vlt } from '../../framework/vlt';
import { TestScreen } from '../../testing/screen';
import { FilterType } from '../../toolkit/filter/options';
import { CampaignNpcView } from './CampaignNpcView';
import { CampaignStrategyView } from './CampaignStrategyView';
import { CampaignTaskView } from './CampaignTaskView';

let screen: TestScreen;
afterEach(() => screen.stop());

const buttons = 'root/board/btns';
const own = () => screen.client.campaign.oneself;

describe('requests', () => {
  const wish = (value: number, claimed = false) => ({
    ...{ id: '1001', resIndex: 0, claimed },
    ...{ rewards: [gems(7)], materials: [material('1002', value)] },
  });
  /** Seconds until the next. */
  async function begin(seconds: number) {
    screen = await TestScreen.start();
    await screen.client.change((state) => {
      const [id = ''] = state.tables.NPCQuest.keys();
      const quest = { 0: wish(5), 1: wish(6), 2: wish(1, true) };
      for (const one of Object.values(quest)) one.id = id;
      const refresh = new Date(state.now + seconds * 1000).toISOString();
      Object.assign(state.own, { npcQuest: { quest, refresh, refreshTimes: 0 } });
      grant(state, [material('1002', 5)]);
      grant(state, [gems(1000)]);
    });
    await CampaignManager.refresh();
    return screen.show(new CampaignTaskView());
  }

  it('are met with what the player has, and renewed for gems', async () => {
    const page = await begin(3600);
    expect(page.list.itemViewModels).toMatchObject([{ enough: true }, { enough: false }, { locked: true }]);
    await screen.tap(page.list.itemViews[1]?.submitBtn);
    expect(screen.said).toBe(`Error.${REFUSALS.notEnoughToDeliver}`);
    await screen.tap(page.list.itemViews[0]?.submitBtn);
    expect(screen.openedWith(PageID.ClaimRewardViewLite)).toMatchObject({ rewards: [{ id: '1', value: 7 }] });
    expect(page.list.itemViewModels).toMatchObject([{ enough: false }, { locked: true }]);

    const { npcQuestRefreshLimit: limit } = GameContext.serverConfig.campaign;
    await screen.tap(page, `${buttons}/refreshBtn`);
    await screen.tap(page, `${buttons}/refreshBtn`);
    expect(own().npcQuest?.refreshTimes).toBe(1); // a double tap
    for (let i = 1; i <= limit; i++) {
      advance(REACTION);
      await screen.tap(page, `${buttons}/refreshBtn`);
    }
    expect([own().npcQuest?.refreshTimes, screen.said]).toEqual([
      limit,
      `Error.${REFUSALS.noVillagerQuestRefreshLeft}`,
    ]);
  }, 30_000);

  it('are asked for when their time is over, and not without a pause', async () => {
    const page = await begin(20);
    const ask = vi.spyOn(CampaignCampController, 'getTasks');
    const pass = async (seconds: number) => {
      for (let i = 0; i < seconds; i++) {
        screen.client.skip(1);
        advance(1);
        await screen.settle();
      }
    };
    await pass(15);
    expect(ask).toHaveBeenCalledTimes(0);
    ask.mockResolvedValue({ isSuccess: false, errorCode: -1 }); // the server cannot be reached
    await pass(10);
    expect(ask).toHaveBeenCalledTimes(1);
    await pass(30);
    expect(ask.mock.calls.length).toBe(4);
    ask.mockRestore();
    await pass(12);
    expect(Date.parse(own().npcQuest?.refresh ?? '')).toBeGreaterThan(screen.client.game.time);
    page.onExit();
  }, 30_000);
});

it('keeps one skin and one outfit at least, and sends only what has changed', async () => {
  screen = await TestScreen.start();
  const update = vi.spyOn(CampaignCampController, 'updateNpcSkin');
  const enabled = () => Object.entries(GameContext.getMember()?.npcSkin.skin ?? {}).filter(([, on]) => on);
  const page = screen.show(new CampaignNpcView());
  await screen.tap(page, `${buttons}/saveBtn`);
  expect(update).not.toHaveBeenCalled();
  for (const skin of page.skins.itemViews) await screen.tap(skin);
  expect(screen.said).toBe('CampaignNpcView.tip.notEmpty');
  await screen.tap(page, `${buttons}/saveBtn`);
  expect(enabled()).toHaveLength(1);
}, 30_000);

it('lets the town know what it shall do by itself', async () => {
  screen = await TestScreen.start({ edition: 'focus' });
  const update = vi.spyOn(CampaignCampController, 'updateAutoStrategy');
  const choose = (type: FilterType, selectId: string) =>
    vlt.event.emit(EventName.FILTER_SELECT_CHANGED, { type, selectId });
  const page = screen.show(new CampaignStrategyView());
  await screen.tap(page, `${buttons}/saveBtn`);
  expect(update).not.toHaveBeenCalled();
  choose(FilterType.ClaimStrategy, '2');
  choose(FilterType.Quality, '4');
  choose(FilterType.BuildingType, '0');
  await screen.tap(page, `${buttons}/saveBtn`);
  expect(GameContext.getMember()?.autoStrategy).toEqual({
    claim: { type: '2' },
    build: { type: '1', data: ['0', '4'] },
  });
}, 30_000);
