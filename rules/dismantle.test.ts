import { expect, test } from 'vitest';
import { getDismantleRewards } from './dismantle';
import { getBook } from './fixtures';

const { tables } = getBook();
const houseOf = (quality: string) =>
  [...tables.House.values()].find((row) => row.Quality === quality)?.HouseID ?? 'none';
const gains = (quality: string, star: number, isAdvanced: boolean, luck: number) =>
  getDismantleRewards({ configId: houseOf(quality), star }, isAdvanced, 0.5, tables, () => luck).map(
    ({ type, id, value }) => `${value} ${type}/${id}`,
  );

test.each([
  ['a white card never brings a core', '1', 2, true, 0, ['20 1/4', '55 1/4']],
  ['a blue one may', '3', 0, false, 0.1499, ['30 1/4', '1 13/13001']],
  ['or may not', '3', 0, false, 0.15, ['30 1/4']],
  ['with gems it does', '4', 0, true, 0.9999, ['40 1/4', '1 13/13001', '2 13/13001']],
  ['not even gems get a core out of a green one', '2', 0, true, 0, ['25 1/4']],
])('%s', (_, quality, star, isAdvanced, luck, expected) => {
  expect(gains(quality, star, isAdvanced, luck)).toEqual(expected);
});

test('an unknown card gives nothing', () => {
  expect(getDismantleRewards({ configId: '0', star: 0 }, true, 0.5, tables, () => 0)).toEqual([]);
});
