import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { IResponse } from '../../../rules/answer';
import { card } from '../../../rules/items';
import type { ICardPack } from '../../../rules/member';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { NetManager } from '../../core/NetManager';
import { PageID } from '../../core/PageID';
import { StorageItemKey } from '../../core/StorageItemKey';
import { advance } from '../../engine/clock';
import { Root } from '../../engine/node';
import type { BasePage } from '../../framework/BasePage';
import { vlt } from '../../framework/vlt';
import { enterTown } from '../../testing/town';
import type { BuildingAnimView } from './BuildingAnimView';
import { CardChestDetailView } from './CardChestDetailView';
import { CardPackController } from './CardPackController';
import { CardPackPage } from './CardPackPage';
import { CardPackResultView } from './CardPackResultView';

const NOW = 1_000_000;
const clears = (campaignClearTimes: number, more: object = {}) => ({
  ...{ campaignClearTimes, building: {}, buildingBagLimit: 50, cardPack: {}, book: { '1': {}, '2': {}, '3': {} } },
  ...{ gachaSetting: { autoDismantle: false, quailtyLimit: '2', advancedDismantle: false }, cardChest: {} },
  ...more,
});
const gems = (gained: number) => ({ currency: { '1': { gained, lost: 0 }, '6': { gained: 9000, lost: 0 } } });
const packs = (cardPack: Record<string, ICardPack>) => ({ cardPack });

beforeEach(() => void vi.useFakeTimers({ now: NOW }));
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/** Answers all requests with this, and tells what was asked. */
function answerWith(data: object) {
  const answer: IResponse = { isSuccess: true, data };
  return vi.spyOn(NetManager, 'request').mockResolvedValue(answer);
}
function show<Given extends unknown[], Page extends BasePage>(
  page: Page & { onEnter(...given: Given): void },
  ...given: Given
): Page {
  new Root().addChild(page);
  page.onEnter(...given);
  return page;
}

it.each([
  ['without end', { drawCount: 0 }, true, true],
  ['with five cards left', { drawCount: 0, leftDrawCount: 5 }, true, false],
  ['with ten cards left', { drawCount: 0, leftDrawCount: 10 }, true, true],
  ['that ends this moment', { drawCount: 0, expiredAt: NOW }, true, true],
  ['that is over', { drawCount: 0, expiredAt: NOW - 1 }, false, false],
  ['that is not there', undefined, false, false],
])('a pack %s gives one card, or ten', async (_, pack, one, ten) => {
  await enterTown();
  expect([1, 10].map((count) => CardPackController.isCardPackValid(pack, count))).toEqual([one, ten]);
});

it('asks for gems to dismantle with, besides the price of the draw', async () => {
  const gachaSetting = { autoDismantle: true, quailtyLimit: '3', advancedDismantle: true };
  await enterTown({
    member: clears(3, {
      ...gems(600),
      gachaSetting,
      ...packs({ '10000': { drawCount: 1 }, '11001': { drawCount: 0 } }),
    }),
    texts: { 'CardPackPage.tip.advancedDismantleCostNotEnough': 'needs {0}' },
  });
  const tips = vi.spyOn(GameContext, 'showTips').mockImplementation(() => {});
  expect(CardPackController.checkDraw('10000', 1)).toBe(true);
  expect(CardPackController.checkDraw('11001', 10)).toBe(true);
  expect(CardPackController.checkDraw('10000', 10)).toBe(false);
  expect(tips.mock.calls).toEqual([['needs 1000']]);
});

it('says that the storage is full, and opens nothing over the packs', async () => {
  await enterTown({
    member: clears(0, { ...gems(600), buildingBagLimit: 9, buildingBagLevel: 0 }),
    pages: [PageID.BuildingCapacityView],
  });
  const tips = vi.spyOn(GameContext, 'showTips').mockImplementation(() => {});
  expect(CardPackController.checkDraw('10001', 10)).toBe(false);
  expect(tips).toHaveBeenCalledOnce();
  expect(vlt.ui.isPageOpen(PageID.BuildingCapacityView)).toBe(false);
});

it('lists what runs out first, and marks what came while the page was closed', async () => {
  const cardPack = {
    '10000': { drawCount: 0 },
    '11001': { drawCount: 0 },
    '20001': { drawCount: 0, expiredAt: NOW + 5000 },
    '30101': { drawCount: 0, leftDrawCount: 1 },
    '30102': { drawCount: 1, leftDrawCount: 0 },
  };
  await enterTown({ member: clears(0, { ...gems(0), cardPack }), pages: [PageID.CardPackPage] });
  CardPackController.init();
  vlt.event.emit(EventName.ResDataRefreshCardPack, { data: { '30101': {}, '30102': {}, '20001': {}, '10001': {} } });
  expect(vlt.storage.getJson(StorageItemKey.CARD_PACK_NEW_LIST, [])).toEqual(['20001', '30101', '30102']);
  const page = show(new CardPackPage());
  const options = Reflect.get(page, 'optionVMs').map((vm: { id: string; showBadge: boolean }) => [vm.id, vm.showBadge]);
  expect(options).toEqual([
    ['30101', true],
    ['20001', true],
    ['10000', false],
  ]);
  expect(page.isCardPackSelect('30101')).toBe(true);
  const [first] = Reflect.get(page, 'optionVMs');
  first.onClick(first); // it lies open already: a tap tells that it was seen
  expect(CardPackController.getCacheNewList()).toEqual(['20001']);
  page.destroy();
});

const open = (page: CardPackResultView) =>
  (Reflect.get(Reflect.get(page, 'stage'), 'views') as BuildingAnimView[]).map((view) =>
    Reflect.get(view, 'face').active ? view.vm?.building.quality : '',
  );

it('turns the cards together and the golden one last; only then it can be closed', async () => {
  await enterTown({ member: clears(3, { ...gems(0), ...packs({ '10001': { drawCount: 0 } }) }) });
  const houses = [...vlt.config.getAll('House').values()];
  const ids = ['1', '5', '4', '1'].map((quality) => houses.find(({ Quality }) => Quality === quality)?.HouseID ?? '');
  const model = { cardPackId: '10001', result: ids.map(card), drawOnce: false };
  const close = vi.spyOn(vlt.ui, 'close').mockImplementation(() => {});
  const page = show(new CardPackResultView(), model);
  page.onClose();
  expect(close).not.toHaveBeenCalled();
  advance(1);
  expect([open(page), page.isWaiting]).toEqual([['1', '', '4', '1'], true]);
  advance(0.65);
  expect([open(page), page.isWaiting]).toEqual([['1', '5', '4', '1'], false]);
  page.onClose();
  expect(close).toHaveBeenCalledTimes(1);

  page.onEnter({ ...model, result: ids.slice(2).map(card) });
  advance(1.05);
  expect([open(page), page.isWaiting]).toEqual([['4', '1'], false]);
  page.destroy();
});

it('the guide waits from a draw until its cards have been looked at', async () => {
  await enterTown({ member: clears(0, { ...gems(100), ...packs({ '10000': { drawCount: 0 } }) }) });
  vi.spyOn(vlt.ui, 'open').mockImplementation(() => {});
  const page = show(new CardPackPage());
  const draw = () => Reflect.apply(Reflect.get(page, 'draw'), page, [1]);
  const request = vi.spyOn(NetManager, 'request').mockResolvedValue({ isSuccess: false });
  await draw();
  expect(CardPackController.drawComplete).toBe(true);
  const rewards = [card([...vlt.config.getAll('House').keys()][0] ?? '')];
  request.mockResolvedValue({ isSuccess: true, data: { rewards } });
  await draw();
  await draw(); // a second tap
  expect([CardPackController.drawComplete, request.mock.calls.length]).toEqual([false, 2]);
  page.destroy(); // whoever leaves while the pack is torn open sees the cards all the same
  advance(0.6);
  await vi.advanceTimersByTimeAsync(0);
  expect(vlt.ui.open).toHaveBeenCalledWith(PageID.CardPackResultView, expect.anything(), undefined, expect.anything());
  const result = show(new CardPackResultView(), { cardPackId: '10000', result: rewards, drawOnce: true });
  result.onExit();
  expect(CardPackController.drawComplete).toBe(true);
  result.destroy();
});

it('sends the picks of a chest by their places, as many as it allows', async () => {
  await enterTown({ member: clears(3) });
  vi.spyOn(vlt.ui, 'close').mockImplementation(() => {});
  const tips = vi.spyOn(GameContext, 'showTips').mockImplementation(() => {});
  const request = answerWith({});
  const page = show(new CardChestDetailView(), { chestId: '122001' });
  const claim = () => Reflect.apply(Reflect.get(page, 'claim'), page, []);
  const pick = (index: number) => Reflect.apply(Reflect.get(page, 'pick'), page, [{ index }]);
  await claim();
  expect([tips.mock.calls.length, request.mock.calls.length]).toEqual([1, 0]);
  for (const index of [3, 5, 3, 5]) pick(index); // the second is one too many, the third takes the first back
  await claim();
  expect(request.mock.calls[0]?.slice(0, 2)).toEqual(['/cardPack/claimChest', { id: '122001', selectIndex: [5] }]);
  page.destroy();
});

it.each([
  [49, 'ui/button-grey'],
  [50, 'ui/button-green'],
])('with %d gems the button of a draw for 50 is %s', async (amount, look) => {
  await enterTown({ member: clears(0, { ...gems(amount), ...packs({ '10000': { drawCount: 1 } }) }) });
  const page = show(new CardPackPage());
  expect(Reflect.get(page.oneBtn, 'panel').path).toBe(look);
  page.destroy();
});
