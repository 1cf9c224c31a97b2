import { afterEach, expect, it, vi } from 'vitest';
import { gems, tradeCoins } from '../../../rules/items';
import { REFUSALS } from '../../../rules/refusals';
import { grant } from '../../../server/grant';
import { CampaignManager } from '../../campaign/CampaignManager';
import { EventName } from '../../core/EventName';
import { provide } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { advance } from '../../engine/clock';
import { inside } from '../../testing/inside';
import { TestScreen } from '../../testing/screen';
import { hear } from '../../testing/town';
import { collections } from '../features';
import { BookFactionDetailView } from './BookFactionDetailView';

afterEach(() => void vi.restoreAllMocks());

it('gifts go up to the next level and no further; its goods are for sale then', async () => {
  provide(collections);
  const screen = await TestScreen.start();
  await screen.client.change((state) => {
    state.member.tradeActive = true;
    state.member.faction['101'] = { id: '101', favor: 4000, favorLevel: 0 };
    grant(state, [tradeCoins(50_000)]);
  });
  await CampaignManager.refresh();
  const page = screen.show(new BookFactionDetailView(), '101');
  const words = () => inside(page, 'ties.bar.words.string');
  const changes = hear(EventName.FACTION_FAVOR_CHANGED);
  await screen.tap(inside(page, 'donateBtn'));
  expect([words(), changes]).toEqual(['4000/10000', []]); // nothing was chosen

  const slot = inside(page, 'gifts.list.itemViews.0');
  const slider = inside(slot, 'slider');
  expect(slider.limit.to).toBe(6000 / 50_000);
  slider.progress = slider.limit.to;
  slider.onSlide(slider.progress);
  expect(words()).toBe('4000/10000 (+6000)');
  await screen.tap(inside(page, 'donateBtn'));
  expect(changes).toEqual([[EventName.FACTION_FAVOR_CHANGED, '101']]);
  advance(0.35);
  page.onCloseBtnClick(); // not while the new level is celebrated
  expect(inside(page, 'ties.isBusy')).toBe(true);
  slider.progress = 0.1; // the next gift is chosen while the last one is still counted
  slider.onSlide(slider.progress);
  advance(1);
  expect([words(), inside(page, 'ties.isBusy')]).toEqual(['0/20000 (+4400)', false]);

  await screen.tap(page, 'root/board/tabView/tab1');
  const goods: { favorMatch: boolean }[] = inside(page, 'shop.list.itemViewModels');
  expect(goods.map(({ favorMatch }) => favorMatch)).toEqual([true, true]);
  const buy = (vm: object) => Reflect.apply(inside(page, 'shop.purchase'), inside(page, 'shop'), [vm]);
  await buy({ ...goods[0], favorMatch: false });
  expect(screen.said).toBe(`Error.${REFUSALS.tiesTooWeak}`);
  await screen.client.change((state) => grant(state, [gems(20)]));
  await buy(goods[0] ?? {});
  expect(GameContext.getMember()?.getFaction('101').shopItems).toEqual({ 1010101: { purchased: 1 } });
  page.destroy();
  await screen.stop();
});
