import { expect, it } from 'vitest';
import { getQuantityValue } from '../../rules/amount';
import { avatar, gems, outfit, tradeCoins } from '../../rules/items';
import { grant } from '../grant';
import { play, refused } from '../testing/play';

const EGYPT = { factionId: '101' };

async function trader(coins: number) {
  const anna = await play().veteran();
  await anna.change((state) => {
    state.member.tradeActive = true;
    grant(state, [tradeCoins(coins)]);
  });
  const give = (...values: number[]) => anna.post('/faction/donate', { ...EGYPT, values });
  const buy = (itemId: string) => anna.post('/faction/purchase', { ...EGYPT, itemId });
  return { anna, give, buy };
}

it('gifts raise a people’s favor, level by level, up to the last', async () => {
  const { anna, give } = await trader(80_000);
  expect(await give(0)).toMatchObject(refused('invalidRequest'));
  expect(await give(1, 2)).toMatchObject(refused('invalidRequest'));
  expect(await give(80_001)).toMatchObject(refused('notEnoughTribute'));
  await give(4000);
  expect(anna.member.faction['101']).toEqual({ id: '101', favor: 4000, favorLevel: 0 });
  await give(8000);
  expect(anna.member.faction['101']).toEqual({ id: '101', favor: 2000, favorLevel: 1 });
  await give(60_000);
  expect(anna.member.faction['101']).toEqual({ id: '101', favor: 40_000, favorLevel: 3 });
  expect(await give(1)).toMatchObject(refused('tiesAtMaxLevel'));
  expect(getQuantityValue(anna.member.currency['2'])).toBe(8000);
});

it('sells to friends, so many of each', async () => {
  const { anna, give, buy } = await trader(10_000);
  await anna.change((state) => grant(state, [{ type: '1', id: '1', value: 60 }]));
  expect(await buy('1010101')).toMatchObject(refused('tiesTooWeak'));
  await give(10_000);
  expect(await buy('1020101')).toMatchObject(refused('notSoldByFaction')); // another people's
  const gems = getQuantityValue(anna.member.currency['1']);
  await buy('1010101');
  expect(anna.member.cardPack['30003']).toMatchObject({ leftDrawCount: 1 });
  expect(getQuantityValue(anna.member.currency['1'])).toBe(gems - 20);
  await anna.change(({ member }) => {
    member.currency['1'] = { gained: 60, lost: 0 };
  });
  for (let i = 0; i < 3; i++) await buy('1010101');
  expect(anna.member.faction['101']?.shopItems).toEqual({ 1010101: { purchased: 4 } });
  expect(await buy('1010101')).toMatchObject(refused('soldOut'));
  expect(await buy('1010102')).toMatchObject(refused('notEnoughCurrency'));
});

it('sells nobody what he has won elsewhere and can own only once', async () => {
  const { anna, give, buy } = await trader(70_000);
  await give(70_000);
  await anna.change((state) => grant(state, [gems(2000), avatar('1108'), outfit('1004')]));
  const before = anna.member.currency['1']?.lost;
  for (const itemId of ['1010204', '1010303']) expect(await buy(itemId)).toMatchObject(refused('soldOut'));
  expect(anna.member.currency['1']?.lost).toBe(before);
  expect(await buy('1010304')).toMatchObject({ isSuccess: true });
  expect(anna.member.avatar).toHaveProperty('1117');
});
