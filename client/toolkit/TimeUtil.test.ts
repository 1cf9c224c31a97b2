import { afterEach, beforeEach, expect, it } from 'vitest';
import { i18n } from '../framework/LanguageData';
import { TimeUtil } from './TimeUtil';

const { TZ } = process.env;
beforeEach(async () => {
  process.env.TZ = 'Europe/Berlin';
  const words = { day: 'day', days: 'days', hour: 'hr', hours: 'hrs', min: 'min', mins: 'mins' };
  i18n.load = async () => Object.fromEntries(Object.entries(words).map(([unit, word]) => [`Unit.${unit}`, word]));
  await i18n.init('en');
});
afterEach(() => {
  process.env.TZ = TZ;
});

it('counts down', () => {
  expect(TimeUtil.stringCoolDownTime(59)).toBe('00:00:59');
  expect(TimeUtil.stringCoolDownTime(3600 * 100 + 61.9, false)).toBe('100:01');
  expect(TimeUtil.stringCoolDownTime(90_061, true, true)).toBe('1 day 1 hr');
  expect(TimeUtil.stringCoolDownTime_autoHideHour(3599)).toBe('59:59');
  expect(TimeUtil.stringCoolDownTime_autoHideHour(3600)).toBe('01:00:00');
});

it.each([
  [59, '0 min'],
  [592 * 60, '9 hrs 52 mins'],
  [2 * 3600 + 59, '2 hrs'],
  [525_600 * 60, '365 days'],
  [49 * 3600 + 60, '2 days 1 hr'],
])('tells how long %d seconds are', (seconds, words) => {
  expect(TimeUtil.stringDuration(seconds)).toBe(words);
});

it('finds the first day of a week', () => {
  const sunday = new Date(2027, 0, 3, 15);
  expect(TimeUtil.getWeekFirstDay(sunday)).toEqual(new Date(2026, 11, 28));
  expect(TimeUtil.getWeekFirstDay(sunday, 0)).toEqual(new Date(2027, 0, 3));
});

it('counts the day on which the clocks change as one', () => {
  const [before, after] = [new Date(2027, 2, 28, 12), new Date(2027, 2, 29, 1)]; // 23 hours long
  expect(TimeUtil.getPassedDays(before, after)).toBe(1);
  expect(TimeUtil.getPassedDays(after, before)).toBe(-1);
});

it('writes dates by pattern', () => {
  const date = new Date(2024, 2, 7, 9, 5, 3);
  expect(TimeUtil.dateFormat('YYYY-mm', date)).toBe('2024-03');
  expect(TimeUtil.dateFormat('mm/dd H:MM:SS', date)).toBe('03/07 9:05:03');
  expect(TimeUtil.toDayString(date, '')).toBe('20240307');
});
