/** Trade with foreign cities: the posthouse, its scouts, and goods whose prices change by the clock. */
import type { Row } from '../content/tables/read';
import { AttributeType, getSpecialAttributeValue } from '../rules/attribute';
import type { ICampaignSettlement, ICampaignSettlementItem, ICampaignTrade, IConsumable } from '../rules/campaign';
import { material } from '../rules/items';
import { MilestoneAttribute } from '../rules/milestone';
import { between, pick, pickWeighted, shuffle } from '../rules/random';
import { isFeatureActive } from './features';
import { fail } from './refusal';
import type { State } from './state';
import { isScoutAwaited } from './tutorial';

/** Out of so many. */
const ALL = 10_000;
/** Earlier prices that the cities still know. */
const HISTORY = 5;
/** The most that a price changes at once, as a share of what lies between the lowest and the highest. */
const STEP = 0.25;
const SMALL = '1';
/** Clients ask when the goods are due by their own clock, which may run a little ahead. Seconds. */
const EARLY = 2;
const SHORTEST_PERIOD = 60;
/** So long the guide waits with the player for the first scout, who asks for next to nothing. Milliseconds. */
const GUIDED_JOURNEY = 10_000;

type House = Row<'Caravansary'>;
type Place = readonly number[];

/** By the direction sent out: whether a city lies on that side of home. */
const SIDES: Readonly<Record<number, (east: number, north: number) => boolean>> = {
  1: (east, north) => east >= Math.abs(north),
  2: (east, north) => -north >= Math.abs(east),
  3: (east, north) => -east >= Math.abs(north),
  4: (east, north) => north >= Math.abs(east),
};

const change = ({ own, tables }: State, type: AttributeType) =>
  Math.max(0, 1 + getSpecialAttributeValue(own, type, tables));

/** Makes the caller's posthouse in every campaign from then on that culture has opened trade. */
export function openTrade(state: State) {
  const { own, member, tables, random } = state;
  const [house] = tables.Caravansary.values();
  if ('trade' in own || !house || !isFeatureActive(state, MilestoneAttribute.TradeDiplomacy)) return;
  member.tradeActive = true;
  const [east = 0, north = 0] = pick([...tables.Settlement.values()], random)?.SettlementPosition ?? [];
  const ids = new Set([...tables.Caravansary.values()].flatMap(({ ScoutID }) => ScoutID));
  const home = { unlocked: false, completeAt: 0, dispatchPrice: 1 };
  own.trade = {
    caravansaryId: house.CaravansaryID,
    scout: Object.fromEntries([...ids].map((id) => [id, { ...home }])),
    settlement: {},
    refreshAt: 0,
    leftTimes: 0,
    coordinate: [east, north],
  };
  renewTrades(state);
  settleIn(state, own.trade);
  renewGoods(state, own.trade);
}

export function tradeOf({ own }: State) {
  return own.trade ?? fail('tradeNotOpen');
}

export function houseOf({ tables }: State, { caravansaryId }: ICampaignTrade): House {
  return tables.Caravansary.get(caravansaryId) ?? fail('tradeNotOpen');
}

/** As many trades as the posthouse allows on one day. Whoever has more left keeps them. */
export function renewTrades(state: State) {
  const { trade } = state.own;
  if (trade) trade.leftTimes = Math.max(trade.leftTimes, houseOf(state, trade).IncreaseTradeTimes);
}

/** Scouts of the posthouse may go; what a journey costs follows what the village earns now. */
export function settleIn(state: State, trade: ICampaignTrade) {
  const house = houseOf(state, trade);
  for (const id of house.ScoutID) {
    const scout = trade.scout[id];
    if (scout) scout.unlocked = true;
  }
  const earned = state.own.developmentEarnRate.reduce((sum, one) => sum + one.valuePerTick / one.interval, 0);
  const price = isScoutAwaited(state)
    ? 0
    : earned * house.DispatchPriceCoefficient * change(state, AttributeType.SCOUT_DISPATCH_PRICE_PERCENTAGE);
  for (const scout of Object.values(trade.scout)) scout.dispatchPrice = Math.max(1, Math.round(price));
}

/** Milliseconds. The second figure is the one that players are told. */
export function getJourneyTime(state: State, trade: ICampaignTrade) {
  if (isScoutAwaited(state)) return GUIDED_JOURNEY;
  const seconds = houseOf(state, trade).DispatchCD[1] ?? 0;
  return Math.round(seconds * change(state, AttributeType.SCOUT_DISPATCH_TIME_PERCENTAGE)) * 1000;
}

export const areGoodsDue = ({ now }: State, { refreshAt }: ICampaignTrade, early = 0) =>
  refreshAt <= Math.floor(now / 1000) + early;

/** New goods for all cities when it is time. The next time counts from now: it must lie in the client's future. */
export function renewGoods(state: State, trade: ICampaignTrade) {
  if (!areGoodsDue(state, trade, EARLY)) return;
  const period = houseOf(state, trade).TradeRefreshPeriod;
  const seconds = Math.round(period * change(state, AttributeType.SETTLEMENT_REFRESH_TIME_PERCENTAGE));
  trade.refreshAt = Math.floor(state.now / 1000) + Math.max(SHORTEST_PERIOD, seconds);
  for (const [id, city] of Object.entries(trade.settlement)) Object.assign(city, drawGoods(state, id));
}

interface Offer {
  id: string;
  amounts: readonly [least: number, most: number];
  price: number;
  range: readonly number[];
}

export function drawGoods(state: State, settlementId: string): Pick<ICampaignSettlement, 'sellList' | 'recycleList'> {
  const city = state.tables.Settlement.get(settlementId);
  if (!city) return { sellList: [], recycleList: [] };
  const buying = change(state, AttributeType.SETTLEMENT_SELL_PRICE_PERCENTAGE);
  const selling = change(state, AttributeType.SETTLEMENT_RECYCLE_PRICE_PERCENTAGE);
  const bold = change(state, AttributeType.SETTLEMENT_EXTREME_PRICE_PERCENTAGE);
  const stretch = (range: readonly number[] = []) => range.map((end) => Math.max(0, 1 + (end - 1) * bold));
  const offers = city.SellItemID.map(
    (id, i): Offer => ({
      id,
      amounts: [city.SellItemNumMIN[i] ?? 1, city.SellItemNumMAX[i] ?? 1],
      price: (state.tables.Material.get(id)?.SellStandardPrice ?? 0) * buying,
      range: stretch(state.tables.Material.get(id)?.SellPriceRange),
    }),
  );
  const wishes = city.RecycleItemID.map(
    (id, i): Offer => ({
      id,
      amounts: [city.RecycleItemNumMIN[i] ?? 1, city.RecycleItemNumMAX[i] ?? 1],
      price: (state.tables.Material.get(id)?.RecycleStandardPrice ?? 0) * selling,
      range: stretch(state.tables.Material.get(id)?.RecyclePriceRange),
    }),
  );
  const prices = movePrices(state, settlementId, [...offers, ...wishes]);
  const slots = (goods: readonly Offer[], count: number) =>
    shuffle(goods, state.random)
      .slice(0, count)
      .map(({ id, amounts }): ICampaignSettlementItem => {
        const known = prices[id] ?? [];
        return {
          ...material(id, between(...amounts, state.random)),
          price: known.at(-1) ?? 0,
          historyPrice: known.slice(0, -1),
          exchanged: false,
        };
      });
  return { sellList: slots(offers, city.SellItemSlot), recycleList: slots(wishes, city.RecycleItemSlot) };
}

/** Each price goes on from its last one, also while the city has nothing of the kind to trade. The newest come last. */
function movePrices({ account, random }: State, settlementId: string, goods: readonly Offer[]) {
  account.prices ??= {};
  const known = account.prices[settlementId] ?? {};
  const moved = goods.map(({ id, price, range: [low = 1, high = 1] }) => {
    const [lowest, highest] = [Math.ceil(price * low), Math.floor(price * high)];
    const step = Math.ceil((highest - lowest) * STEP);
    const prices = [...(known[id] ?? [between(lowest, highest, random)])];
    do {
      const last = Math.min(highest, Math.max(lowest, prices.at(-1) ?? price)); // attributes may have moved the range
      prices.push(between(Math.max(lowest, last - step), Math.min(highest, last + step), random));
    } while (prices.length <= HISTORY);
    return [id, prices.slice(-HISTORY - 1)];
  });
  const prices: Record<string, number[]> = Object.fromEntries(moved);
  account.prices[settlementId] = prices;
  return prices;
}

/** The city that a scout has found, if any. The first journey always leads to a small one. */
export function findCity(state: State, trade: ICampaignTrade, scout: Row<'Scout'>, dir: number) {
  const { tables, random } = state;
  const count = Object.keys(trade.settlement).length;
  const chance = scout.SettlementProbability + getLuck(state, scout.ScoutID);
  if (count > 0 && (count >= houseOf(state, trade).SettlementNum || random() * ALL >= chance)) return undefined;
  const unknown = scout.SettlementID.flatMap((id) => (id in trade.settlement ? [] : (tables.Settlement.get(id) ?? [])));
  const sizes = scout.SettlementTypeWeight.map((weight, i) => ({ type: String(i + 1), weight }));
  const type = count > 0 ? pickWeighted(sizes, ({ weight }) => weight, random)?.type : SMALL;
  const fitting = unknown.filter((city) => city.Type === type);
  const ahead = fitting.filter(({ SettlementPosition }) => liesAhead(trade.coordinate, SettlementPosition, dir));
  return pickWeighted(ahead.length ? ahead : fitting, ({ Weight }) => Weight, random);
}

/** The better chance that attributes give this scout. */
const getLuck = ({ own, tables }: State, scoutId: string) =>
  own.specialAttributes
    .filter(({ type }) => type === AttributeType.SCOUT_DISCOVER_SETTLEMENT_PERCENTAGE)
    .map(({ attributeId }) => tables.Attribute.get(attributeId))
    .reduce((sum, row) => sum + (row?.ParameterC?.[row.ParameterA?.indexOf(scoutId) ?? -1] ?? 0), 0);

const liesAhead = ([x = 0, y = 0]: Place, [east = 0, north = 0]: Place, dir: number) =>
  SIDES[dir]?.(east - x, north - y) ?? true;

/** What a scout who found no city brings along. */
export function drawFinds(state: State, row: Row<'Scout'>) {
  const { random } = state;
  const more = change(state, AttributeType.SCOUT_REWARD_PERCENTAGE);
  return row.RewardProbability.flatMap((chance, i): IConsumable[] => {
    if (random() * ALL >= chance) return [];
    const value = Math.round(between(row.RewardNumMIN[i] ?? 0, row.RewardNumMAX[i] ?? 0, random) * more);
    return value > 0 ? [{ type: row.RewardType[i] ?? '', id: row.RewardID[i] ?? '', value }] : [];
  });
}
