import { expect, it } from 'vitest';
import { getQuantityValue } from '../../rules/amount';
import { core, culture, dust, reputation } from '../../rules/items';
import { grant } from '../grant';
import { type Player, play, refused } from '../testing/play';

const DAY = 24 * 3600 * 1000;
const ASHOKA = { celebrityId: '1001' };
const rich = (player: Player) =>
  player.change((state) =>
    grant(state, [{ type: '1', id: '1', value: 1000 }, dust(5000), reputation(5000), core('13001', 50)]),
  );

it('a celebrity joins for a price and rises to the highest level', async () => {
  const anna = await play().veteran();
  expect(await anna.post('/celebrity/unlock', ASHOKA)).toMatchObject(refused('notEnoughForCelebrity'));
  await rich(anna);
  expect(await anna.post('/celebrity/unlock', { celebrityId: '1004' })).toMatchObject(refused('noSuchCelebrity')); // not in the book
  expect(await anna.post('/celebrity/upgrade', ASHOKA)).toMatchObject(refused('celebrityNotJoined'));

  expect(await anna.post('/celebrity/unlock', ASHOKA)).toMatchObject({ isSuccess: true });
  expect(getQuantityValue(anna.member.buildingCore['13001'])).toBe(45);
  expect(anna.member.collectionProgress['5']).toBe('30101');
  expect(await anna.post('/celebrity/unlock', ASHOKA)).toMatchObject(refused('celebrityAlreadyJoined'));

  await anna.post('/celebrity/upgrade', ASHOKA);
  await anna.post('/celebrity/upgrade', ASHOKA);
  expect(anna.member.book['2']).toEqual({ 1001: { level: 3 } });
  expect(await anna.post('/celebrity/upgrade', ASHOKA)).toMatchObject(refused('celebrityAtMaxLevel'));
});

it('one celebrity lives in the town; another one costs gems and a day of patience', async () => {
  const game = play();
  const anna = await game.veteran();
  await rich(anna);
  for (const celebrityId of ['1001', '1002']) await anna.post('/celebrity/unlock', { celebrityId });
  expect(await anna.post('/celebrity/activate', ASHOKA)).toMatchObject(refused('invalidRequest')); // the town is too small
  await anna.change(({ own }) => {
    own.landProgress = 6;
  });
  const gems = () => getQuantityValue(anna.member.currency['1']);
  const before = gems();
  expect(await anna.post('/celebrity/activate', ASHOKA)).toMatchObject({ isSuccess: true });
  expect(gems()).toBe(before);
  expect(anna.own.celebrity).toEqual({ group: { 1001: true }, replaceCoolDownTime: game.time + DAY });
  expect(await anna.post('/celebrity/activate', ASHOKA)).toMatchObject(refused('celebrityAlreadyActive'));
  expect(await anna.post('/celebrity/activate', { celebrityId: '1002' })).toMatchObject(
    refused('celebrityChangedRecently'),
  );

  game.time += DAY;
  expect(await anna.post('/celebrity/activate', { celebrityId: '1002' })).toMatchObject({ isSuccess: true });
  expect(anna.own.celebrity?.group).toEqual({ 1002: true });
  expect(gems()).toBe(before - 50);
});

it('what a celebrity brings grows with the level', async () => {
  const game = play();
  const anna = await game.join();
  const [buildingId] = Object.keys(anna.member.building);
  await anna.post('/campaignBuilding/construct', { cellId: '2-2', buildingId, flip: false });
  game.time += 11_000;
  await rich(anna);
  expect(await anna.post('/celebrity/unlock', ASHOKA)).toMatchObject(refused('notAvailable')); // nobody has heard of them
  await anna.change((state) => {
    state.own.landProgress = 6;
    grant(state, [culture(40)]);
  });
  const earned = () => anna.own.developmentEarnRate.reduce((sum, { valuePerTick }) => sum + valuePerTick, 0);
  const figures = [earned()];
  for (const deed of ['unlock', 'activate', 'upgrade']) {
    await anna.post(`/celebrity/${deed}`, ASHOKA);
    figures.push(earned());
  }
  const [bare = 0, joined = 0, active = 0, higher = 0] = figures;
  expect(joined).toBeGreaterThan(bare); // the first leader of the book
  expect(active).toBeGreaterThan(joined);
  expect(higher).toBeGreaterThan(active);
});
