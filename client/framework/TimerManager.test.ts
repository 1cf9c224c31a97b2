import { expect, it, vi } from 'vitest';
import { Timer } from './Timer';
import { TimerManager } from './TimerManager';

function setUp(duration: number, loop = false) {
  const clock = { now: 0 };
  const timers = new TimerManager(() => clock.now);
  const timer = new Timer('t', duration);
  timer.loop = loop;
  const fired = vi.fn();
  timer.onComplete = fired;
  timers.addTimer(timer);
  const at = (now: number) => {
    clock.now = now;
    timers.update();
    return fired.mock.calls.length;
  };
  return { timers, timer, at };
}

it('fires once, stays registered and can be armed again with another duration', () => {
  const { timers, timer, at } = setUp(100);
  expect([at(99), at(100), at(500)]).toEqual([0, 1, 1]);
  expect(timers.getTimer('t')).toBe(timer);
  timer.durationMilliseconds = 50;
  timers.restartTimer('t');
  expect([at(549), at(550), at(900)]).toEqual([1, 2, 2]);
});

it('keeps its beat, and after a long sleep fires once only', () => {
  const { timers, at } = setUp(300, true);
  expect([at(310), at(599), at(601), at(100_000), at(100_150), at(100_210)]).toEqual([1, 1, 2, 3, 3, 4]);
  timers.stopTimer('t');
  expect(at(200_000)).toBe(4);
});

it('can be stopped or replaced from within a callback', () => {
  const { timers, timer, at } = setUp(100, true);
  const other = new Timer('other', 100);
  other.onComplete = vi.fn();
  timers.addTimer(other);
  timer.onComplete = () => timers.removeTimer('other');
  at(100);
  expect(other.onComplete).not.toHaveBeenCalled();
});
