import { afterEach, expect, it, vi } from 'vitest';
import type { IPass } from '../../../rules/member';
import { GameContext } from '../../core/GameContext';
import { NetManager } from '../../core/NetManager';
import { Root } from '../../engine/node';
import { enterTown } from '../../testing/town';
import { PassController } from './PassController';
import { PassUpgradeView } from './PassUpgradeView';
import { getRoadLength } from './road';

afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

const END = Date.UTC(2027, 0, 30);
const enter = (pass: Partial<IPass> = {}, gems = 0) =>
  enterTown({
    member: {
      currency: { '1': { gained: gems, lost: 0 } },
      pass: {
        ...{ startTime: new Date(0).toISOString(), endTime: new Date(END).toISOString(), point: 0, activated: false },
        ...{ baseRewards: {}, extraRewards: {}, quests: {}, refreshTimes: 0, ...pass },
      },
    },
  });

const taken = Object.fromEntries(['1001', '1002', '1003', '1004', '1005'].map((id) => [id, true]));
it.each([
  ['nothing is reached', { activated: true }, false],
  ['a step is reached', { point: 7 }, true],
  ['all is taken', { point: 27, baseRewards: taken }, false],
  ['the premium side is open', { point: 27, baseRewards: taken, activated: true }, true],
])('when %s there are presents to claim: %j %s', async (_, pass, expected) => {
  await enter(pass);
  expect(PassController.canClaimRewards()).toBe(expected);
});

it('is over at its very end', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: END - 1 });
  await enter();
  expect(PassController.isPassAvailable()).toBe(true);
  vi.setSystemTime(END);
  expect(PassController.isPassAvailable()).toBe(false);
});

it.each([
  [0, 0],
  [2.5, 0.25],
  [5, 0.5],
  [7, 0.9],
  [15, 2],
  [20, 3],
])('with %d points the road is coloured over %d steps', (point, length) => {
  expect(getRoadLength(point, [5, 10, 20])).toBeCloseTo(length);
});

it.each([
  [240, 1000, 10],
  [100, 17, 3],
  [100, 2, 1],
])('with %d points and %d gems sells up to %d points', async (point, gems, most) => {
  await enter({ point }, gems);
  const view = new PassUpgradeView();
  new Root().addChild(view);
  view.onEnter();
  const buy = vi.spyOn(NetManager, 'request').mockResolvedValue({ isSuccess: false });
  Reflect.get(view, 'mostBtn').tapped();
  await Reflect.get(view, 'buy').call(view);
  const cost = GameContext.serverConfig.member.passPointCost * most;
  expect(buy.mock.calls.map(([, body]) => body)).toEqual(gems < cost ? [] : [{ point: most }]);
  view.destroy();
});
