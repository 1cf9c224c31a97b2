import { expect, test } from 'vitest';
import { getAvailableUpgradeLevel, getBackDust, getMaxLevel, getStarUpRequirement, getUpgradePrice } from './card';
import { getBook } from './fixtures';
import type { AttributeRow, HouseRow, Tables } from './tables';

const price: AttributeRow = { AttributeID: '1', Type: '10008', BaseValue: 0, EffectiveConditionType: '1' };
const base = getBook().tables;
const house = (HouseID: string, UpgradePriceCoefficient: number, Quality = '1'): HouseRow => ({
  HouseID,
  BaseID: HouseID,
  Type: '1',
  Age: '1',
  Quality,
  MaxStarLevel: 5,
  UpgradePriceCoefficient,
  BaseAttributeID: [],
});
const houses = [house('plain', 0), house('dear', 1), house('purple', 0, '4')];
const tables: Tables = {
  ...base,
  Attribute: new Map([[price.AttributeID, price]]),
  House: new Map(houses.map((row) => [row.HouseID, row])),
};
const owner = (landProgress: number, change = 0, type = '10008') => ({
  landProgress,
  specialAttributes: [{ type, attributeId: '1', value: change }],
});

test.each([
  ['plain', 1, 1, 0, 0, 10],
  ['plain', 1, 1, 6, 0, 10],
  ['dear', 7, 2, 10, 0, 3060],
  ['dear', 7, 2, 10, -0.1, 2754],
  ['plain', 4, 1, 0, -5, 1],
])('%s from level %i, %i levels, with %i lands and %d: %i', (id, level, count, lands, change, cost) => {
  expect(getUpgradePrice(id, level, count, owner(lands, change), tables)).toBe(cost);
});

test('levels are counted one by one, each rounded up', () => {
  const card = { configId: 'plain', level: 1 };
  expect(getUpgradePrice('plain', 1, 2, owner(0, -0.05), tables)).toBe(43);
  expect(getAvailableUpgradeLevel(card, 2, 43, owner(0, -0.05), tables)).toBe(1);
  expect(getAvailableUpgradeLevel(card, 2, 44, owner(0, -0.05), tables)).toBe(2);
  expect(getAvailableUpgradeLevel(card, 2, 9, owner(0, -0.05), tables)).toBe(0);
});

test('stars raise the highest level, special attributes too', () => {
  expect([0, 2, 5, 9].map((star) => getMaxLevel(star, owner(0), tables))).toEqual([15, 30, 50, 1]);
  expect(getMaxLevel(5, owner(0, 3, '10009'), tables)).toBe(53);
});

test('dismantling gives back part of the dust of all stars, none for those bought with cards', () => {
  expect(getBackDust('1', 2, 0.5, tables)).toBe(55);
  expect(getBackDust('3', 3, 0.5, tables)).toBe(270);
  expect(getBackDust('4', 5, 0.5, tables)).toBe(800);
  expect(getBackDust('9', 5, 0.5, tables)).toBe(0);
  expect(getStarUpRequirement({ configId: 'purple', star: 4 }, tables)?.StarUpConditionType).toBe('1');
  expect(getStarUpRequirement({ configId: 'purple', star: 5 }, tables)).toBeUndefined();
});
