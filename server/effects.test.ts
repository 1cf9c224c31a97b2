import { afterAll, expect, it } from 'vitest';
import { effectsOf } from '../rules/effects';
import { developTime } from '../rules/items';
import type { Edition } from '../rules/tables';
import { renewEvents } from './events';
import type { State } from './state';
import { type Play, play } from './testing/play';
import { drawGoods, findCity, tradeOf } from './trade';

const games: Play[] = [];
afterAll(async () => {
  for (const game of games) await game.stop();
});

async function settler(edition: Edition = 'game') {
  const game = play({ edition });
  games.push(game);
  return { game, anna: await game.veteran() };
}
/** As if buildings, sets or friends gave him these. */
function work({ own, tables }: State, ...ids: string[]) {
  own.specialAttributes = effectsOf(ids, tables).map(({ row, value }) => ({
    type: row.Type,
    attributeId: row.AttributeID,
    value,
  }));
}

it('visitors stay longer and bring more', async () => {
  const { anna } = await settler();
  await anna.change((state) => {
    const visit = (...effects: string[]) => {
      work(state, ...effects);
      const record: Parameters<typeof renewEvents>[1] = { events: [], nextTriggerAt: 0 };
      state.account.eventTimes = Object.fromEntries([...state.tables.Event.keys()].slice(1).map((id) => [id, 99]));
      renewEvents(state, record); // only one of them is left to come
      const [event] = record.events;
      return { hours: ((event?.expiredAt ?? 0) - state.now / 1000) / 3600, rewards: event?.rewards ?? [] };
    };
    const usual = visit();
    const better = visit('7106005', '7108005');
    expect([Math.round(usual.hours), Math.round(better.hours)]).toEqual([8, 12]);
    const sum = ({ rewards }: typeof usual) => rewards.reduce((total, { value }) => total + value, 0);
    expect(sum(better)).toBeGreaterThan(sum(usual));
  });
});

it('cities sell for less, pay more and have bolder prices; scouts find more of them', async () => {
  const { anna } = await settler();
  await anna.change((state) => {
    const [city] = state.tables.Settlement.keys();
    const prices = (side: 'sellList' | 'recycleList', ...effects: string[]) => {
      work(state, ...effects);
      state.account.prices = {};
      const lists = Array.from({ length: 60 }, () => drawGoods(state, city ?? '')[side]);
      const shares = lists.flat().map(({ id, price }) => {
        const row = state.tables.Material.get(id);
        return price / ((side === 'sellList' ? row?.SellStandardPrice : row?.RecycleStandardPrice) ?? 1);
      });
      return { mean: shares.reduce((sum, share) => sum + share, 0) / shares.length, most: Math.max(...shares) };
    };
    expect(prices('sellList', '7110005').mean).toBeLessThan(prices('sellList').mean * 0.97);
    expect(prices('recycleList', '7209005').mean).toBeGreaterThan(prices('recycleList').mean * 1.03);
    expect(prices('recycleList', '7210005').most).toBeGreaterThan(prices('recycleList').most * 1.05);

    const trade = { ...tradeOf(state), settlement: { '10101': { exploredAt: 0, sellList: [], recycleList: [] } } };
    const scout = state.tables.Scout.get('101') ?? expect.fail();
    const found = (...effects: string[]) => {
      work(state, ...effects);
      return Array.from({ length: 2000 }, () => findCity(state, trade, scout, 1)).filter(Boolean).length;
    };
    expect(found('7208005') / found()).toBeGreaterThan(1.5); // 10 % in place of 5 %
  });
});

it('a focus session counts for more', async () => {
  const { game, anna } = await settler('focus');
  await anna.change((state) => {
    state.member.focusSoloTimes = 9;
    work(state, '5090301', '5090302');
  });
  await anna.post('/focusSolo/start', { duration: 1500 });
  game.time += 1_500_000;
  await anna.post('/focusSolo/success');
  expect(anna.member.currentActivity?.rewards).toContainEqual(developTime(1815)); // 1.1 x 1.1
});
