import { expect, test } from 'vitest';
import { getCampaignDate, getCampaignProcessDays } from './calendar';

test.each([
  [0, [1, 1]],
  [59, [3, 1]],
  [364, [12, 31]],
  [365, [1, 1]],
  [-5, [1, 1]],
])('day %i is month and day %j', (days, date) => {
  expect(getCampaignDate(days)).toEqual(date);
});

test('90 minutes at two minutes a day are 45 days', () => {
  expect(getCampaignProcessDays(90 * 60_000 + 59_999, 2)).toBe(45);
  expect(getCampaignProcessDays(60_000, 0.4)).toBe(2);
});
