import { afterEach, expect, it, vi } from 'vitest';
import type { ICampaignSettlementItem, ICampaignTrade } from '../../../rules/campaign';
import { CellCategory } from '../../../rules/cell';
import { parseMapCellId } from '../../../rules/hex';
import { PageID } from '../../core/PageID';
import { TimerCategory } from '../../core/TimerController';
import { Root } from '../../engine/node';
import { vlt } from '../../framework/vlt';
import { ExploreDirection } from '../../map/actors/scouts';
import { enterTown } from '../../testing/town';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { CampaignTradeController } from './CampaignTradeController';
import { getPriceHeight } from './PriceChart';
import { getTrend } from './SettlementTradeView';
import { TradePage } from './TradePage';

const NOW = 1_000_000_000;
const HOUR = 3_600_000;
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

const scout = (completeAt = 0, unlocked = true) => ({ unlocked, completeAt, dispatchPrice: 100 });
const city = (exploredAt: number) => ({ exploredAt, sellList: [], recycleList: [] });
function enter(trade: Partial<ICampaignTrade>) {
  vi.useFakeTimers({ toFake: ['Date'], now: NOW });
  const whole = { caravansaryId: '101', scout: {}, settlement: {}, refreshAt: 2e9, leftTimes: 3 };
  return enterTown({
    pages: [PageID.ScoutExploreView, PageID.ScoutSkipExploreView, PageID.ScoutResultView, PageID.TinyTipsPage],
    prepare: ({ member: { p0 } }) => p0 && Object.assign(p0, { trade: { ...whole, coordinate: [0, 0], ...trade } }),
  });
}

it('tells of the next scout who comes back', async () => {
  await enter({ scout: { 101: scout(NOW + 2 * HOUR), 102: scout(NOW + 700), 103: scout(NOW - 5) } });
  const notify = vi.spyOn(VeltariSDK, 'pushNotification').mockReturnValue();
  CampaignTradeController.refreshExploreTimer();
  expect(vlt.timer.getTimer(TimerCategory.TradeExplore)?.durationMilliseconds).toBe(2700);
  expect(notify.mock.calls[0]?.[4]).toBe(1);
  expect(CampaignTradeController.canCheckExploreResult()).toBe(true);
});

it('sends a great scout over the map with two friends, once', async () => {
  const { campaign } = await enter({});
  for (let i = 0; i < 2; i++) CampaignTradeController.addExploreScout('103', ExploreDirection.EAST);
  const crew = [1, 2, 3, 4].map(() => CampaignTradeController.getExploreScout());
  expect(crew.map((one) => one?.order)).toEqual([0, 1, 2, undefined]);
  expect(new Set(crew.slice(0, 3).map((one) => one?.endCellId)).size).toBe(1);
  const end = crew[0]?.endCellId ?? '';
  expect(parseMapCellId(end)[1]).toBeGreaterThanOrEqual(campaign.mapRadius);
  for (const cell of Object.values(campaign.map))
    vi.spyOn(cell, 'cellCategory', 'get').mockReturnValue(CellCategory.Terrain);
  expect(CampaignTradeController.getExploreEndCell(ExploreDirection.EAST)).toBeUndefined();
});

it('knows far cities from near ones', async () => {
  await enter({ coordinate: [10, 0] });
  const places = [[40, 0], [39.9, 0], [10], undefined];
  expect(places.map((place) => CampaignTradeController.isDistanceFar(place))).toEqual([true, false, false, false]);
});

it.each([
  [120, [90, 110], 1],
  [100, [120], -1],
  [120, [120], 1],
  [100, [100], 0],
  [130, [], 0],
])('a price of %d after %j has the trend %d', (price, historyPrice, trend) => {
  const item: ICampaignSettlementItem = { type: '4', id: '1001', value: 1, price, historyPrice, exchanged: false };
  expect(getTrend(item, 100)).toBe(trend);
});

it('draws prices between the lowest and the highest', () => {
  const about = { usual: 100, range: [0.5, 1.5] };
  expect([50, 75, 100, 130, 150].map((price) => getPriceHeight(price, about))).toEqual([-1, -0.5, 0, 0.6, 1]);
});

it('shows the scouts as they are, and the cities in the order of their discovery', async () => {
  await enter({
    scout: { 101: scout(), 102: scout(NOW + HOUR), 103: scout(NOW - HOUR, false) },
    settlement: { 10102: city(5), 10101: city(5), 10203: city(1), 99999: city(0) },
  });
  const page = new TradePage();
  new Root().addChild(page);
  page.onEnter();
  const [first] = [page.getFirstScoutModel()];
  expect(first).toMatchObject({ scoutId: '101', exploring: false, canClaim: false, level: 1 });
  const cities = Reflect.get(page, 'cities').itemViewModels.map(({ id }: { id: string }) => id);
  expect(cities).toEqual(['10203', '10101', '10102']);
  const scouts = Reflect.get(page, 'scouts').itemViewModels;
  const opened: (PageID | undefined)[] = [];
  for (const vm of scouts) {
    await vm.onClick(vm);
    opened.push([PageID.ScoutExploreView, PageID.ScoutSkipExploreView].find((id) => vlt.ui.isPageOpen(id)));
    for (const id of [PageID.ScoutExploreView, PageID.ScoutSkipExploreView]) vlt.ui.close(id);
  }
  expect(opened).toEqual([PageID.ScoutExploreView, PageID.ScoutSkipExploreView, undefined]);
  page.destroy();
});
