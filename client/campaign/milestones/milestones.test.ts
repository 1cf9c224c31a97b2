/*
 * Checks the culture levels and what they open, then runs the milestone pages against a town set
 * up by enterTown(). Each test enters with a member of its own, because the controllers read the
 * player from shared state. Private parts of the pages are reached through Reflect, so that the
 * tests can call and await them directly.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { GameContext } from '../../core/GameContext';
import { NetManager } from '../../core/NetManager';
import { PageID } from '../../core/PageID';
import { Root } from '../../engine/node';
import { worldPos } from '../../engine/space';
import { vlt } from '../../framework/vlt';
import { enterTown } from '../../testing/town';
import { MilestoneController } from './MilestoneController';
import { MilestoneDetailView } from './MilestoneDetailView';
import type { MilestoneItemViewModel } from './MilestoneItemView';
import { MilestoneLevelUpView } from './MilestoneLevelUpView';
import { MilestonePage } from './MilestonePage';

const culture = (gained: number) => ({ currency: { '3': { gained, lost: 0 } } });
afterEach(() => void vi.restoreAllMocks());

// Each row holds the edition, the culture, the level expected, codes that must be open and codes
// that must still be closed.
it.each([
  ['game', 0, 0, [], ['7', '5', '12', '10']],
  ['game', 10, 1, ['7', '5'], ['12', '10', '1']],
  ['focus', 10, 1, ['12'], ['7', '5', '19']],
  ['game', 9999, 16, ['1', '18', '19'], ['10']],
  ['focus', 249, 15, ['18'], ['5', '19']],
] as const)('in the %s edition %i culture is level %i', async (edition, score, level, open, closed) => {
  await enterTown({ edition, member: culture(score) });
  MilestoneController.init();
  expect(MilestoneController.getCultureLevel()).toBe(level);
  // Filtering for the wrong codes, and not testing a plain boolean, makes a failure name them.
  expect(open.filter((code) => !MilestoneController.isAttributeActive(code))).toEqual([]);
  expect(closed.filter((code) => MilestoneController.isAttributeActive(code))).toEqual([]);
});

it('tells only some players of the automatic collection', async () => {
  const codes = async (abTest3: string) => {
    await enterTown({ member: { ...culture(10), abTest3 } });
    return MilestoneController.getReached().map((row) => MilestoneController.getAttributeTypes(row));
  };
  // The two awaits run one after the other, so the first list is read before the second
  // enterTown() changes the player. The lists are nested by player, milestone and code; only the
  // player in group A has code 5.
  expect([await codes('B'), await codes('A')]).toEqual([[['14', '7', '13']], [['5', '14', '7', '13']]]);
});

it('leads along the path and pays each milestone once', async () => {
  await enterTown({ member: { ...culture(25), milestone: { '101': true } } });
  vi.spyOn(vlt.ui, 'open').mockImplementation(() => {});
  Object.assign(vlt, { res: { loadSpine: async () => undefined } }); // the path is complete without what moves on it
  const done = vi.fn();
  const page = new MilestonePage();
  page.active = true;
  // The listeners are added by hand, so that the claim made in the detail view below reaches this
  // page.
  Reflect.apply(Reflect.get(page, 'addListeners'), page, []);
  page.onEnter(done);
  expect(page.getFirstRewardItem()?.vm?.milestoneId).toBe('102');
  const stops: readonly MilestoneItemViewModel[] = Reflect.get(page, 'path').itemViewModels;
  // The first way is walked, the second half walked at 25 culture, the third not begun.
  expect(stops.slice(0, 3).map(({ gone }) => gone)).toEqual([1, 0.5, 0]);

  const detail = new MilestoneDetailView();
  detail.onEnter('102');
  // The answer also has to change the member, because after the request show() reads the claim
  // from there; isSuccess alone would leave the button active.
  vi.spyOn(NetManager, 'request').mockImplementation(async () => {
    Object.assign(GameContext.getMember()?.milestone ?? {}, { '102': true });
    return { isSuccess: true };
  });
  const claimBtn = Reflect.get(detail, 'claimBtn');
  expect(claimBtn.active).toBe(true);
  await Reflect.apply(Reflect.get(detail, 'claim'), detail, []);
  expect(claimBtn.active).toBe(false);
  // 101 and 102 are paid and 103 is not reached, so nothing waits any more.
  expect(page.getFirstRewardItem()).toBeNull();
  page.onExit();
  // Leaving twice must still call the callback once.
  page.onExit();
  expect(done).toHaveBeenCalledTimes(1);
});

it.each([
  [2, true],
  [9, false],
])('shows the first reward that waits: after %i others, still at the top: %s', async (count, isAtTop) => {
  // The ids run on from 101, so with the first count of them paid, the stop that waits has just
  // that index.
  const claimed = Array.from({ length: count }, (_, i) => [String(101 + i), true]);
  await enterTown({ member: { ...culture(9999), milestone: Object.fromEntries(claimed) } });
  Object.assign(vlt, { res: { loadSpine: async () => undefined } });
  const page = new MilestonePage();
  new Root().addChild(page);
  page.onEnter();
  const view = Reflect.get(page, 'view');
  const item = page.getFirstRewardItem();
  const below = worldPos(view).y - (item ? worldPos(item).y : 0);
  // The stop must lie within half a view's height of the view's own position. After 2 others that
  // needs no scrolling, after 9 it does.
  expect([item?.vm?.index, Math.abs(below) < view.boxHeight / 2, view.offset === 0]).toEqual([count, true, isAtTop]);
});

// 5 culture reaches no milestone, so onEnter() closes at once and the callback has run by the time
// it returns.
it('has no level to celebrate without culture: the callback still comes', async () => {
  await enterTown({ member: culture(5), pages: [PageID.MilestoneLevelUpView] });
  const callback = vi.fn();
  new MilestoneLevelUpView().onEnter({ callback });
  expect(callback).toHaveBeenCalledTimes(1);
});
