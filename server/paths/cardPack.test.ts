import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { getQuantityValue } from '../../rules/amount';
import type { IConsumable } from '../../rules/campaign';
import { dust } from '../../rules/items';
import type { IMember } from '../../rules/member';
import type { Reason } from '../../rules/refusals';
import { addCard, grant } from '../grant';
import { type Player, play, refused } from '../testing/play';

const gems = ({ member }: Player) => getQuantityValue(member.currency['1']);
const cards = ({ member }: Player) => Object.values(member.building).map((card) => card.configId);
const give = (player: Player, type: string, id: string, value = 1) =>
  player.change((state) => grant(state, [{ type, id, value }]));
const set = (player: Player, change: (member: IMember) => void) => player.change(({ member }) => change(member));
const drawOnce = (player: Player, id: string) => player.post('/cardPack/drawOnce', { id });
const drawSeries = (player: Player, id: string) => player.post('/cardPack/drawSeries', { id });
const houses = (rewards: IConsumable[] = []) => rewards.filter(({ type }) => type === '2').map(({ id }) => id);

it('gives the first draw for nothing, then takes the price; what was drawn outlives the server', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'quillmoor-'));
  const game = play({ folder });
  const anna = await game.join('a1');
  await give(anna, '1', '1', 60);
  const before = gems(anna);
  const first = await drawOnce(anna, '10000');
  expect([houses(first.data?.rewards).length, gems(anna)]).toEqual([1, before]);
  const second = await drawOnce(anna, '10000');
  expect(gems(anna)).toBe(before - 50);
  const drawn = [...houses(first.data?.rewards), ...houses(second.data?.rewards)];
  expect(cards(anna)).toEqual(expect.arrayContaining(drawn));
  expect(Object.keys(anna.member.book['3'])).toEqual(expect.arrayContaining(drawn));
  expect(anna.member.cardPack['10000']).toEqual({ drawCount: 2 });
  await game.restart();
  await anna.login('a1');
  expect(cards(anna)).toEqual(expect.arrayContaining(drawn));
  await game.stop();
  rmSync(folder, { recursive: true });
});

it('draws ten at once, the first time for nothing', async () => {
  const anna = await play().veteran();
  const before = gems(anna);
  const answer = await drawSeries(anna, '10001');
  expect(houses(answer.data?.rewards)).toHaveLength(10);
  expect(gems(anna)).toBe(before);
  expect(anna.member.cardPack['10001']).toMatchObject({ drawCount: 0, seriesDrawCount: 1 });
  await set(anna, ({ currency }) => {
    currency['1'] = { gained: 500, lost: 0 };
  });
  expect(await drawSeries(anna, '10001')).toMatchObject({ isSuccess: true });
  expect(gems(anna)).toBe(0);
});

const refusals: [string, (player: Player) => Promise<unknown>, Reason][] = [
  ['a pack that does not exist', (anna) => drawOnce(anna, '9'), 'noSuchCardPack'],
  ['a pack that is not owned', (anna) => drawOnce(anna, '30005'), 'notYourCardPack'],
  [
    'a pack for later',
    async (anna) => {
      await give(anna, '3', '11001');
      return drawOnce(anna, '11001');
    },
    'cannotDraw',
  ],
  ['ten draws before they are open', (anna) => drawSeries(anna, '10001'), 'cannotDraw'],
  [
    'a pack that is over',
    async (anna) => {
      await set(anna, ({ cardPack }) => {
        cardPack['20001'] = { drawCount: 0, expiredAt: 5 };
      });
      return drawOnce(anna, '20001');
    },
    'cardPackExpired',
  ],
  [
    'a pack that is empty',
    async (anna) => {
      await drawOnce(anna, '30000');
      return drawOnce(anna, '30000');
    },
    'notEnoughDrawsLeft',
  ],
  [
    'a full bag',
    async (anna) => {
      await set(anna, (member) => {
        member.buildingBagLimit = Object.keys(member.building).length;
      });
      return drawOnce(anna, '30000');
    },
    'bagFull',
  ],
  ['too few gems', (anna) => drawOnce(anna, '10001'), 'notEnoughCurrency'],
];
it.each(refusals)('refuses %s', async (_, attempt, reason) => {
  const anna = await play().join();
  let before = '';
  const post = anna.post.bind(anna);
  anna.post = (url, body) => {
    if (url.startsWith('/cardPack')) before = JSON.stringify(anna.member);
    return post(url, body);
  };
  expect(await attempt(anna)).toMatchObject(refused(reason));
  expect(JSON.stringify(anna.member)).toBe(before);
});

it('dismantles what the player does not want, for gems with all extras', async () => {
  const anna = await play().veteran();
  const setting = { autoDismantle: true, quailtyLimit: '4', advancedDismantle: true };
  expect(await anna.post('/cardPack/updateGachaSetting', { setting })).toMatchObject({ isSuccess: true });
  await give(anna, '3', '30001', 10);
  await give(anna, '1', '1', 600);
  const [before, owned] = [gems(anna), cards(anna).length];
  const { data } = await drawSeries(anna, '30001');
  const drawn = houses(data?.rewards);
  const kept = drawn.filter((house) => house.endsWith('5')); // the last digit is the quality
  expect(gems(anna)).toBe(before - 500);
  expect(cards(anna)).toHaveLength(owned + kept.length);
  expect(data?.rewards).toContainEqual(dust(expect.any(Number)));
  expect(anna.member.book['3']).toHaveProperty(drawn[0] ?? '');

  const change = { quailtyLimit: '2' };
  await anna.post('/cardPack/updateGachaSetting', { setting: change });
  expect(anna.member.gachaSetting).toEqual({ ...setting, ...change, advancedDismantle: false });
  const bad = { setting: { quailtyLimit: '5' } };
  expect(await anna.post('/cardPack/updateGachaSetting', bad)).toMatchObject(refused('invalidRequest'));
  expect(await (await play().join()).post('/cardPack/updateGachaSetting', { setting })).toMatchObject(
    refused('notAvailable'),
  );
});

it('opens chests: all cards, or those that were picked', async () => {
  const anna = await play().veteran();
  const claim = (id: string, selectIndex?: number[]) => anna.post('/cardPack/claimChest', { id, selectIndex });
  expect(await claim('9')).toMatchObject(refused('noSuchCardChest'));
  expect(await claim('122001', [0])).toMatchObject(refused('noCardChestLeft'));
  await give(anna, '12', '122001');
  for (const wrong of [undefined, [], [0, 1], [99]]) {
    expect(await claim('122001', wrong)).toMatchObject(refused('invalidPicks'));
  }
  let expected = '';
  await anna.change(({ tables }) => {
    expected = tables.CardChest.get('122001')?.HouseID[2] ?? '';
  });
  const before = cards(anna).length;
  expect(await claim('122001', [2])).toMatchObject({ isSuccess: true });
  expect(cards(anna).slice(before)).toHaveLength(1);
  expect(cards(anna)).toContain(expected);
  expect(await claim('122001', [2])).toMatchObject(refused('noCardChestLeft'));

  await give(anna, '12', '121002');
  await anna.change((state) => {
    while (Object.keys(state.member.building).length < state.member.buildingBagLimit) addCard(state, '100002');
  });
  expect(await claim('121002')).toMatchObject(refused('bagFull'));
  await set(anna, (member) => {
    member.buildingBagLimit += 20;
  });
  expect(await claim('121002')).toMatchObject({ isSuccess: true });
  expect(anna.member.cardChest['121002']).toEqual({ gained: 1, lost: 1 });
});
