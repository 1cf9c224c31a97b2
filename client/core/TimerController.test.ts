import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { TimerManager } from '../framework/TimerManager';
import { vlt } from '../framework/vlt';
import { EventName } from './EventName';
import { MemberController } from './MemberController';
import { TimerCategory, TimerController } from './TimerController';

const { TZ } = process.env;

beforeEach(() => {
  process.env.TZ = 'Europe/Berlin';
  vi.useFakeTimers({ toFake: ['Date'] });
  vlt.timer = new TimerManager(() => Date.now());
});
afterEach(() => {
  vi.useRealTimers();
  vlt.event.offs('test');
  process.env.TZ = TZ;
});

const until = (id: TimerCategory) => vlt.timer.getTimer(id)?.durationMilliseconds;

it('arms an id anew instead of twice, and not at all without a duration', () => {
  const [first, second] = [vi.fn(), vi.fn()];
  TimerController.startTimerOnce(TimerCategory.CampaignEvent, 0, first);
  expect(until(TimerCategory.CampaignEvent)).toBeUndefined();
  TimerController.startTimerOnce(TimerCategory.CampaignEvent, 1000, first);
  TimerController.startTimerOnce(TimerCategory.CampaignEvent, 5000, second);
  vi.setSystemTime(Date.now() + 5000);
  vlt.timer.update();
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledOnce();
});

it('begins the new day just after midnight, whether or not the server answers', async () => {
  const refresh = vi.spyOn(MemberController, 'refresh').mockResolvedValue({ isSuccess: false, errorCode: -1 });
  const dayChange = new Promise<string>((resolve) => vlt.event.on(EventName.DAY_CHANGE, resolve, 'test'));
  vi.setSystemTime(new Date(2027, 0, 1, 23, 59, 58));
  TimerController.refreshMidNightTimer();
  expect(until(TimerCategory.MidNightRefresh)).toBe(7000);
  vi.setSystemTime(new Date(2027, 0, 2, 0, 0, 5));
  vlt.timer.update();
  await dayChange;
  expect(refresh).toHaveBeenCalledOnce();
  expect(until(TimerCategory.MidNightRefresh)).toBe(24 * 3600_000);
});

it('is armed again on a day of 25 hours', () => {
  vi.setSystemTime(new Date(2027, 9, 31, 23, 0, 5)); // the clock went back at night: 24 hours have passed
  TimerController.refreshMidNightTimer();
  expect(until(TimerCategory.MidNightRefresh)).toBe(3600_000);
});

it('begins the day at once when the phone has slept over midnight, and then only once', async () => {
  const refresh = vi.spyOn(MemberController, 'refresh').mockClear().mockResolvedValue({ isSuccess: true });
  let awake = 0;
  vlt.timer = new TimerManager(() => awake);
  vi.setSystemTime(new Date(2027, 0, 1, 22));
  TimerController.refreshMidNightTimer();
  const wakeUp = (hour: number) => {
    vi.setSystemTime(new Date(2027, 0, 1, hour));
    vlt.event.emit(EventName.GAME_ON_SHOW);
    awake += 20;
    vlt.timer.update();
  };
  wakeUp(23);
  expect(refresh).not.toHaveBeenCalled();
  expect(until(TimerCategory.MidNightRefresh)).toBe(3605_000);
  wakeUp(31);
  wakeUp(31);
  expect(refresh).toHaveBeenCalledOnce();
});

it('counts the time that the phone has slept, unless a timer was stopped meanwhile', () => {
  let awake = 0;
  vlt.timer = new TimerManager(() => awake);
  const [event, stopped] = [vi.fn(), vi.fn()];
  TimerController.startTimerOnce(TimerCategory.CampaignEvent, 1_800_000, event);
  TimerController.startTimerOnce(TimerCategory.CampaignTask, 1_800_000, stopped);
  vlt.timer.stopTimer(TimerCategory.CampaignTask);
  const sleep = (milliseconds: number) => {
    vi.setSystemTime(Date.now() + milliseconds);
    vlt.event.emit(EventName.GAME_ON_SHOW);
    awake += 20;
    vlt.timer.update();
    return event.mock.calls.length;
  };
  expect([sleep(1_700_000), sleep(200_000), sleep(200_000)]).toEqual([0, 1, 1]);
  expect(stopped).not.toHaveBeenCalled();
});
