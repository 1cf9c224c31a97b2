import { expect, test } from 'vitest';
import {
  CellDir,
  getCellDirDelta,
  getCellDistance,
  getGridPosition,
  getMapBorderCell,
  getMapCellCount,
  getMapCells,
  getMapColCount,
  getSurroundCell,
  parseMapCellId,
} from './hex';

test.each([
  [1, [1], 1],
  [4, [4, 5, 6, 7, 6, 5, 4], 37],
])('a map of radius %i has rows of %j cells', (radius, rows, count) => {
  expect(rows.map((_, row) => getMapColCount(row + 1, radius))).toEqual(rows);
  expect(getMapCells(radius)).toHaveLength(count);
  expect(getMapCellCount(radius)).toBe(count);
});

test.each([
  ['3-4', [3, 4]],
  ['3-4-9', [3, 4]],
  ['3-', [0, 0]],
  ['x-2', [0, 0]],
])('cell id %s reads as %j', (id, index) => {
  expect(parseMapCellId(id)).toEqual(index);
});

test('neighbours come in a fixed order, null outside the map', () => {
  expect(getSurroundCell('3-1', 3)).toEqual([null, '2-1', '3-2', '4-1', null, null]);
  expect(getSurroundCell('4-1', 3)).toEqual(['3-1', '3-2', '4-2', '5-1', null, null]);
  expect(getSurroundCell('2-1', 3)).toEqual([null, '1-1', '2-2', '3-2', '3-1', null]);
});

test('neighbours lie where their direction says, one step away', () => {
  const offsets = {
    [CellDir.LEFT_TOP]: [-224, 270],
    [CellDir.TOP]: [224, 270],
    [CellDir.RIGHT]: [448, 0],
    [CellDir.DOWN]: [224, -270],
    [CellDir.LEFT_DOWN]: [-224, -270],
    [CellDir.LEFT]: [-448, 0],
  };
  for (const cell of getMapCells(4)) {
    const [row, col] = parseMapCellId(cell);
    const from = getGridPosition(row, col, 4);
    for (const [index, dir] of Object.values(CellDir).entries()) {
      const next = getSurroundCell(cell, 4)[index];
      if (!next) continue;
      const [rows, cols] = getCellDirDelta(row, 4, dir);
      const to = getGridPosition(row + rows, col + cols, 4);
      expect([to.x - from.x, to.y - from.y], `${dir} of ${cell}`).toEqual(offsets[dir]);
      expect(getCellDistance(cell, next, 4)).toBe(1);
    }
  }
  expect(getCellDistance('1-1', '7-4', 4)).toBe(6);
});

test('the border of a map is its outer ring', () => {
  expect(getMapBorderCell(2)).toEqual(['1-1', '1-2', '2-1', '2-3', '3-1', '3-2']);
  expect(getMapBorderCell(4)).toHaveLength(18);
});
