import { afterEach, expect, it, vi } from 'vitest';
import { piece } from '../../../rules/items';
import { grant } from '../../../server/grant';
import { CampaignManager } from '../../campaign/CampaignManager';
import { ConfigName } from '../../core/ConfigName';
import { provide } from '../../core/Features';
import { vlt } from '../../framework/vlt';
import { inside } from '../../testing/inside';
import { TestScreen } from '../../testing/screen';
import { enterTown } from '../../testing/town';
import { collections } from '../features';
import { BookController } from './BookController';
import { BookPage } from './BookPage';

afterEach(() => void vi.restoreAllMocks());

it.each([
  [14, {}, '14/15', false],
  [15, {}, '15/30', false], // the server has not recorded the step yet
  [40, { 1: '10102' }, '40/45', true],
  [999, { 1: '10106' }, 'MAX', true], // all that there are
])(
  'with %i cards of the first age the bonus says how many the next step takes',
  async (count, collectionProgress, tip, isReached) => {
    await enterTown({ texts: { 'CollectionBuff.label.max': 'MAX' } });
    const cards = [...vlt.config.getAll(ConfigName.House)].filter(([, { Age }]) => Age === '1').slice(0, count);
    const book = { 1: {}, 2: {}, 3: Object.fromEntries(cards.map(([id]) => [id, {}])) };
    await enterTown({ member: { book, collectionProgress }, texts: { 'CollectionBuff.label.max': 'MAX' } });
    const config = vlt.config.get(ConfigName.Collection, '1');
    expect(config && BookController.generateCollectionBuffViewModels(config)[0]).toMatchObject({ tip, isReached });
  },
);

it.each([
  ['1', ['1', '2', '3']],
  ['2', ['4']],
  ['3', ['5', '6', '7']], // no craftsman is in the book yet
])('collection %s promises only bonuses that it can bring', async (id, types) => {
  await enterTown();
  const config = vlt.config.get(ConfigName.Collection, id);
  expect(config && BookController.generateCollectionBuffViewModels(config).map(({ type }) => type)).toEqual(types);
});

it('opens its parts one by one, and shows at once what has been activated', async () => {
  provide(collections);
  const screen = await TestScreen.start({ isVeteran: false });
  const page = screen.show(new BookPage());
  await screen.tap(page, 'root/board/tabView/tab1');
  expect([screen.said, inside(page, 'tabs.currentIndex')]).toEqual(['Function.tip.notOpen', 0]); // nobody trades yet
  await screen.client.change(({ member }) => {
    member.campaignClearTimes = 3;
  });
  await CampaignManager.refresh();
  await screen.tap(page, 'root/board/tabView/tab2');
  const wonders = () => inside(page, 'views.2.view.wonderLayout.itemViewModels');
  expect(wonders()[0]).toMatchObject({ wonderId: '1', canUnlock: false, unlocked: false });
  expect(BookController.canBookWonderShowBadge()).toBe(false);

  await screen.client.change((state) =>
    grant(
      state,
      ['70001', '70002'].map((id) => piece(id, 13)),
    ),
  );
  await CampaignManager.refresh();
  expect(BookController.canBookWonderShowBadge()).toBe(true);
  await BookController.unlockWonder('1');
  expect(wonders()[0]).toMatchObject({ wonderId: '1', canUnlock: false, unlocked: true });
  const isMarked = () => [BookController.canBookWonderShowBadge(), inside(page, 'tabs.views.2.dot.active')];
  expect(isMarked()).toEqual([true, true]); // for its rewards
  await BookController.claimWonderRewards('1');
  expect(isMarked()).toEqual([false, false]);
  page.destroy();
  await screen.stop();
});
