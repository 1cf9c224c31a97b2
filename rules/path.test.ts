import { expect, test } from 'vitest';
import { findPath, type Point } from './path';

const point = (x: number, y: number) => ({ x, y });

test('finds a way through free cells only', () => {
  const row = ({ x }: Point) => x !== 3;
  expect(findPath(point(2, 4), point(4, 4), 3, row)).toBeNull();
  const round = findPath(point(1, 1), point(5, 3), 3, ({ x, y }) => `${x}-${y}` !== '3-3');
  expect(round?.[0]).toEqual(point(1, 1));
  expect(round?.at(-1)).toEqual(point(5, 3));
  expect(round).not.toContainEqual(point(3, 3));
});

test('the start itself is a way, and is never asked for', () => {
  const asked: Point[] = [];
  const passable = (to: Point) => asked.push(to) > 0;
  expect(findPath(point(2, 2), point(2, 2), 3, passable)).toEqual([point(2, 2)]);
  expect(asked).toHaveLength(6);
});

test('of equal ways the one found last wins', () => {
  expect(findPath(point(3, 1), point(3, 3), 3)).toEqual([point(3, 1), point(3, 2), point(3, 3)]);
  expect(findPath(point(1, 1), point(3, 3), 3)).toEqual([point(1, 1), point(2, 2), point(3, 3)]);
});

test('a goal that is not passable or not there has no way', () => {
  expect(findPath(point(1, 1), point(2, 2), 3, ({ x, y }) => x !== 2 || y !== 2)).toBeNull();
  expect(findPath(point(1, 1), point(9, 9), 3)).toBeNull();
});
