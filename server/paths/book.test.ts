import { expect, it } from 'vitest';
import { getQuantityValue } from '../../rules/amount';
import { focusCoins, piece, reputation } from '../../rules/items';
import { grant } from '../grant';
import { play, refused } from '../testing/play';

it('activates a wonder for its pieces and gives its rewards once', async () => {
  const anna = await play().veteran();
  const [khufu, claim] = [{ wonderId: '2' }, '/book/claimWonderRewards'];
  const pieces = () => ['70001', '70003'].map((id) => getQuantityValue(anna.member.wonderPiece[id]));
  expect(await anna.post('/book/unlockWonder', { wonderId: '99' })).toMatchObject(refused('noSuchWonder'));
  expect(await anna.post(claim, khufu)).toMatchObject(refused('wonderNotUnlocked'));
  await anna.change((state) => grant(state, [piece('70001', 30)]));
  expect(await anna.post('/book/unlockWonder', khufu)).toMatchObject(refused('notEnoughWonderPieces'));
  expect(pieces()).toEqual([30, 0]);

  await anna.change((state) => grant(state, [piece('70003', 28)]));
  expect(await anna.post('/book/unlockWonder', khufu)).toMatchObject({ isSuccess: true });
  expect(pieces()).toEqual([2, 0]);
  expect(await anna.post('/book/unlockWonder', khufu)).toMatchObject(refused('wonderAlreadyUnlocked'));

  const gems = getQuantityValue(anna.member.currency['1']);
  expect(await anna.post(claim, khufu)).toMatchObject({ isSuccess: true });
  expect(getQuantityValue(anna.member.currency['1'])).toBe(gems + 100);
  expect(await anna.post(claim, khufu)).toMatchObject(refused('wonderRewardsClaimed'));
  expect(anna.member.book['1']).toEqual({ 2: { claimed: true } });
});

it('the fifth wonder is a step of the collection', async () => {
  const anna = await play().veteran();
  await anna.change((state) => {
    state.member.book['1'] = Object.fromEntries(['3', '4', '5', '6'].map((id) => [id, { claimed: true }]));
    grant(state, [piece('70001', 99), piece('70003', 99)]);
  });
  await anna.post('/book/unlockWonder', { wonderId: '2' });
  expect(anna.member.collectionProgress['4']).toBe('20101');
});

it('pays in focus coins where no celebrity could be invited for reputation', async () => {
  const anna = await play({ edition: 'focus' }).veteran();
  await anna.change(({ member }) => {
    member.book['1'] = { 2: { claimed: false } };
  });
  const { data } = await anna.post('/book/claimWonderRewards', { wonderId: '2' });
  expect(data?.rewards).toContainEqual(focusCoins(40));
  expect(data?.rewards).not.toContainEqual(reputation(20));
});
