import { afterEach, expect, it } from 'vitest';
import { ArrayUtil } from './ArrayUtil';

const { random } = ArrayUtil;
afterEach(() => {
  ArrayUtil.random = random;
});

it.each([
  [[0, 5, 0], 0, 1],
  [[0, 5, 0], 0.999999, 1],
  [[1, 3], 0.24, 0],
  [[1, 3], 0.25, 1],
  [[0, 0], 0.5, -1],
])('draws from the weights %j at %d the index %d', (weights, chance, index) => {
  ArrayUtil.random = () => chance;
  expect(ArrayUtil.randomByWeight(weights)).toBe(index);
});

it('takes a drawn element out, and nothing from an empty list', () => {
  ArrayUtil.random = () => 0.5;
  const list = ['a', 'b', 'c'];
  expect(ArrayUtil.popRandomElement(list)).toBe('b');
  expect(list).toEqual(['a', 'c']);
  expect(ArrayUtil.popRandomElement([])).toBeUndefined();
  expect(ArrayUtil.randomElement([])).toBeUndefined();
});
