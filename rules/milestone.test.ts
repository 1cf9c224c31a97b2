import { expect, test } from 'vitest';
import { getBook } from './fixtures';
import { getCultureLevel, isMilestoneAttributeActive, MilestoneAttribute } from './milestone';

test.each([
  [9.9, 0],
  [10, 1],
  [64, 5],
  [250, 16],
  [9999, 16],
])('%d culture is level %i', (culture, level) => {
  expect(getCultureLevel(culture, getBook().tables)).toBe(level);
});

test('a feature opens at its own milestone in each edition', () => {
  const opensAt = (edition: 'game' | 'focus') =>
    [10, 20, 30].find((culture) =>
      isMilestoneAttributeActive(MilestoneAttribute.CoopStage, culture, getBook(edition).tables),
    );
  expect(opensAt('game')).toBe(20);
  expect(opensAt('focus')).toBe(30);
  expect(isMilestoneAttributeActive(MilestoneAttribute.AutoLand, 999, getBook('game').tables)).toBe(false);
});
