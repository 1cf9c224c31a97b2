import { expect, it } from 'vitest';
import { focusCoins, gems } from '../../rules/items';
import { play, refused } from '../testing/play';

const DAY = 86_400_000;
const order = (orderId: string, product = 'plan') =>
  JSON.stringify({ productId: `app.quillmoor.focus.${product}`, orderId });

it('pays every completed day once, with more for those who have the pass', async () => {
  const game = play({ edition: 'focus' });
  const anna = await game.join();
  const complete = (days: Record<string, number>) =>
    anna.change(({ member }) => {
      Object.assign(member.trainingPlan?.rewards ?? {}, days);
    });
  expect(await anna.post('/trainingPlan/claimRewards')).toMatchObject(refused('planRewardsClaimed'));
  await complete({ 1: 0, 2: 0 });
  const plain = await anna.post('/trainingPlan/claimRewards');
  expect(plain.data?.rewards).toEqual([gems(20), focusCoins(500)]);
  expect(plain.data).not.toHaveProperty('extraRewards');
  expect(anna.member.trainingPlan?.rewards).toEqual({ 1: game.time, 2: game.time });

  expect(await anna.post('/trainingPlan/buy', { receipt: order('a', 'pass') })).toMatchObject(refused('invalidOrder'));
  await anna.post('/trainingPlan/buy', { receipt: order('a') });
  await anna.post('/trainingPlan/buy', { receipt: order('a') });
  expect(anna.member.trainingPlan?.activatedTime).toBe(game.time);
  expect(await anna.post('/trainingPlan/preValidate')).toMatchObject(refused('planPassActive'));
  await complete({ 3: 0 });
  const more = await anna.post('/trainingPlan/claimRewards');
  expect(more.data).toMatchObject({ extraRewards: expect.arrayContaining([gems(expect.any(Number))]) });

  await anna.post('/trainingPlan/buy', { receipt: order('b') });
  expect(anna.member.trainingPlan?.activatedTime).toBe(game.time + 30 * DAY);
  game.time += 61 * DAY;
  expect(await anna.post('/trainingPlan/preValidate')).toMatchObject({ isSuccess: true });
});

it('knows no plan in the game edition', async () => {
  const ben = await play().join();
  expect(await ben.post('/trainingPlan/get')).toMatchObject(refused('noTrainingPlan'));
});
