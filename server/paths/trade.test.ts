import { expect, it } from 'vitest';
import type { ICampaignTrade } from '../../rules/campaign';
import { development, gems, material, tradeCoins } from '../../rules/items';
import { grant, spend } from '../grant';
import { type Player, play, refused } from '../testing/play';

const HOUR = 3_600_000;

function tradeOf({ own }: Player): ICampaignTrade {
  if (!own.trade) throw new Error('Trade is not open.');
  return own.trade;
}

async function trader() {
  const game = play();
  const anna = await game.veteran();
  await anna.change((state) => grant(state, [development(1e9), gems(1000), tradeCoins(100_000)]));
  return { game, anna };
}

/** The first journey of a campaign leads to a city. */
async function withCity() {
  const { game, anna } = await trader();
  await anna.post('/campaignTrade/explore', { scoutId: '101', dir: 1 });
  await anna.post('/campaignTrade/finishExplore', { scoutId: '101' });
  await anna.post('/campaignTrade/completeExplore', { scoutId: '101' });
  const [settlementId = ''] = Object.keys(tradeOf(anna).settlement);
  return { game, anna, settlementId };
}

it('opens the posthouse with culture', async () => {
  const game = play();
  expect((await game.join()).own.trade).toBeUndefined();
  const ben = await game.veteran();
  expect(ben.member.tradeActive).toBe(true);
  expect(tradeOf(ben)).toMatchObject({ caravansaryId: '101', leftTimes: 30, settlement: {} });
  expect(Object.entries(tradeOf(ben).scout).map(([id, { unlocked }]) => [id, unlocked])).toEqual([
    ['101', true],
    ['102', false],
    ['103', false],
  ]);
});

it('sends a scout out, who finds a small city at first', async () => {
  const { game, anna } = await trader();
  const explore = (scoutId: string) => anna.post('/campaignTrade/explore', { scoutId, dir: 1 });
  const finish = () => anna.post('/campaignTrade/completeExplore', { scoutId: '101' });
  const price = tradeOf(anna).scout['101']?.dispatchPrice ?? 0;
  const paid = anna.own.development.lost;
  expect(await finish()).toMatchObject(refused('explorationOver'));
  expect(await explore('102')).toMatchObject(refused('scoutNotRecruited'));
  expect(await explore('999')).toMatchObject(refused('noSuchScout'));
  expect(await explore('101')).toMatchObject({ isSuccess: true });
  expect(anna.own.development.lost - paid).toBe(price);
  expect(await explore('101')).toMatchObject(refused('scoutAlreadySent'));
  expect(await finish()).toMatchObject(refused('scoutStillExploring'));

  game.time += 16 * HOUR + 1000;
  const { data } = await finish();
  const [id = ''] = Object.keys(tradeOf(anna).settlement);
  expect(data).toMatchObject({ exploreResult: { settlementId: id } });
  expect(tradeOf(anna).settlement[id]).toMatchObject({ sellList: [{ type: '4' }], recycleList: [{ type: '4' }] });
  expect(anna.member.faction[id.slice(0, 3)]).toEqual({
    id: id.slice(0, 3),
    favor: 0,
    favorLevel: 0,
    settlements: { [id]: 1 },
  });
  expect(tradeOf(anna).scout['101']?.completeAt).toBe(0);
});

it.each([
  ['183', 'waits for', 10_000, true],
  ['192', 'only asks for', 16 * HOUR, false],
])('a scout whom the guide of quest %s %s is back in %d ms', async (questId, _, time, isGift) => {
  const { game, anna } = await trader();
  const earn = () =>
    anna.change(({ own, now }) => {
      own.developmentEarnRate = [{ cellId: '1-1', valuePerTick: 50, interval: 5, checkTime: now / 1000 }];
    });
  await anna.change(({ member }) => {
    member.tutorialQuest = { questId, state: 1, statistics: [] };
  });
  await earn();
  await anna.post('/campaignTrade/get');
  expect(tradeOf(anna).scout['101']?.dispatchPrice === 1).toBe(isGift);
  await anna.post('/campaignTrade/explore', { scoutId: '101', dir: 1 });
  expect(tradeOf(anna).scout['101']?.completeAt).toBe(game.time + time);
  game.time += time;
  await earn();
  await anna.post('/campaignTrade/completeExplore', { scoutId: '101' });
  expect(tradeOf(anna).scout['101']?.dispatchPrice).toBeGreaterThan(1); // the next journey is no gift
});

it('calls a scout back for gems', async () => {
  const { game, anna } = await trader();
  const skip = () => anna.post('/campaignTrade/finishExplore', { scoutId: '101' });
  expect(await skip()).toMatchObject(refused('explorationOver'));
  await anna.post('/campaignTrade/explore', { scoutId: '101', dir: 3 });
  const before = anna.member.currency['1']?.lost ?? 0;
  expect(await skip()).toMatchObject({ isSuccess: true });
  expect((anna.member.currency['1']?.lost ?? 0) - before).toBe(20);
  const end = tradeOf(anna).scout['101']?.completeAt ?? 0;
  expect(end > 0 && end < game.time).toBe(true);
  expect(await skip()).toMatchObject(refused('explorationOver'));
});

it('buys and sells, each offer once', async () => {
  const { game, anna, settlementId } = await withCity();
  const buy = (slotIndex = 0) => anna.post('/campaignTrade/buy', { settlementId, slotIndex });
  const sell = () => anna.post('/campaignTrade/sell', { settlementId, slotIndex: 0 });
  const { sellList, recycleList } = tradeOf(anna).settlement[settlementId] ?? {};
  const [offer, wish] = [sellList?.[0], recycleList?.[0]];
  if (!offer || !wish) throw new Error('The city has nothing to trade.');

  expect(await buy(1)).toMatchObject(refused('noSuchGoods'));
  expect(await sell()).toMatchObject(refused('notEnoughItems'));
  await anna.change((state) => grant(state, [material(wish.id, wish.value)]));
  const purse = () => (anna.member.currency['2']?.gained ?? 0) - (anna.member.currency['2']?.lost ?? 0);
  const before = purse();
  expect(await sell()).toMatchObject({ isSuccess: true });
  expect(purse() - before).toBe(wish.value * wish.price);
  expect(await buy()).toMatchObject({ isSuccess: true });
  expect(purse() - before).toBe(wish.value * wish.price - offer.value * offer.price);
  expect(await buy()).toMatchObject(refused('goodsAlreadyTraded'));
  expect(tradeOf(anna).leftTimes).toBe(28);

  game.time += HOUR;
  expect(await buy()).toMatchObject(refused('goodsRefreshed'));
  await anna.post('/campaignTrade/get');
  expect(tradeOf(anna).refreshAt * 1000).toBeGreaterThan(game.time);
  await anna.change((state) => spend(state, [tradeCoins(purse())]));
  expect(await buy()).toMatchObject(refused('notEnoughCurrency'));
  await anna.change(({ own }) => {
    if (own.trade) own.trade.leftTimes = 0;
  });
  expect(await buy()).toMatchObject(refused('noTradesLeft'));
});

it('renews goods that the client finds due a moment early', async () => {
  const { game, anna } = await trader();
  const before = tradeOf(anna).refreshAt;
  await anna.post('/campaignTrade/get');
  expect(tradeOf(anna).refreshAt).toBe(before);
  game.time = before * 1000 - 1500;
  await anna.post('/campaignTrade/get');
  expect(tradeOf(anna).refreshAt).toBe(before - 2 + 1800);
});

it('enlarges the posthouse twice', async () => {
  const { anna } = await trader();
  const upgrade = () => anna.post('/campaignTrade/upgradeCaravansary');
  expect(await upgrade()).toMatchObject(refused('notEnoughForPosthouse'));
  await anna.change((state) =>
    grant(
      state,
      ['1002', '1003'].map((id) => material(id, 700)),
    ),
  );
  await upgrade();
  expect(tradeOf(anna)).toMatchObject({ caravansaryId: '102', leftTimes: 40, scout: { 102: { unlocked: true } } });
  expect(await upgrade()).toMatchObject({ isSuccess: true });
  expect(await upgrade()).toMatchObject(refused('posthouseAtMaxLevel'));
});

it('allows as many trades each day as the posthouse is large, and takes none away that are left', async () => {
  const { game, anna } = await trader();
  const nextDay = async (left: number) => {
    await anna.change(({ own }) => {
      if (own.trade) own.trade.leftTimes = left;
    });
    await anna.post('/campaign/refresh');
    expect(tradeOf(anna).leftTimes).toBe(left);
    game.time += 24 * HOUR;
    await anna.post('/campaign/refresh');
    return tradeOf(anna).leftTimes;
  };
  expect([await nextDay(0), await nextDay(12), await nextDay(110)]).toEqual([30, 30, 110]);
});

it('prices walk on from the last one, whatever the city has on its shelves', async () => {
  const { game, anna, settlementId } = await withCity();
  const seen = new Map<string, number[]>();
  for (let day = 0; day < 40; day++) {
    const { sellList = [], recycleList = [] } = tradeOf(anna).settlement[settlementId] ?? {};
    for (const { id, price, historyPrice = [] } of [...sellList, ...recycleList]) {
      const course = [...historyPrice, price];
      expect(course).toHaveLength(6);
      expect(Math.min(...course)).toBeGreaterThanOrEqual(50);
      expect(Math.max(...course)).toBeLessThanOrEqual(150);
      for (const [i, one] of course.slice(1).entries()) {
        expect(Math.abs(one - (course[i] ?? 0))).toBeLessThanOrEqual(25);
      }
      const [last, age] = seen.get(id) ?? [];
      if (last !== undefined && age !== undefined && day - age < 6) expect(course.at(age - day - 1)).toBe(last);
      seen.set(id, [price, day]);
    }
    game.time += HOUR;
    await anna.post('/campaignTrade/get');
  }
});
