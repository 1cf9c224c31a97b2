import { expect, test } from 'vitest';
import type { IBuilding } from './campaign';
import { getBook } from './fixtures';
import { getPartingLevels } from './parting';

const HOME = '100001';
const card = (id: string, level: number): IBuilding => ({ id, configId: HOME, level, star: 0 }) as IBuilding; // all that prices ask for
const building = { high: card('high', 4), low: card('low', 1), next: card('next', 1), bag: card('bag', 1) };
const site = (id: keyof typeof building, cacheDevelopment: number, more = {}) => ({
  ...{ ownerId: 'me', building: building[id], cacheDevelopment },
  ...more,
});
const map = {
  '1-1': site('high', 4),
  '1-2': site('low', 5),
  '1-3': site('next', 0, { buildEndTime: 99 }),
  '1-4': { ownerId: 'mate', building: card('other', 1), cacheDevelopment: 1e6 },
};

test.each([
  [0, {}],
  [45, { low: 2 }],
  [205, { low: 3, high: 1 }],
  [1e9, { low: 14, high: 11 }],
])('what is left pays for the cheapest levels: %d in the purse', (purse, gains) => {
  const own = { development: { gained: purse + 100, lost: 100 }, landProgress: 5, specialAttributes: [] };
  const { left, levels } = getPartingLevels({ shortId: 'me', building }, own, map, getBook().tables);
  expect(left).toBe(purse + 9);
  expect(Object.fromEntries(levels)).toEqual(gains);
});
