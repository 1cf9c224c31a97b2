import { expect, test } from 'vitest';
import { CellType } from './cell';
import { getBook } from './fixtures';
import { getSurroundCell } from './hex';
import { createMap } from './map';
import { seededRandom } from './random';

const { tables } = getBook();
const maps = (grounds: readonly string[], radius: number, plots: number, ruins: number, count: number) =>
  Array.from({ length: count }, (_, i) =>
    createMap({ radius, plots, ruins, grounds, camps: 1, wonder: true }, tables, seededRandom(`${grounds} ${i}`)),
  );

test('every look is found on some map', () => {
  const found = new Set(
    ['1', '2', '3'].flatMap((ground) =>
      maps([ground], 7, 100, 8, 40).flatMap((map) => Object.values(map).map(({ cell }) => cell)),
    ),
  );
  expect([...tables.Cell.values()].map(({ CellID }) => CellID).filter((id) => !found.has(id))).toEqual([]);
});

test('a mixed map has a fair share of each ground; a wonder stands on level land, a camp never on a hill', () => {
  for (const map of maps(['1', '2', '3'], 7, 100, 8, 20)) {
    const cells = Object.values(map);
    const rows = cells.map(({ cell }) => tables.Cell.get(cell) ?? expect.fail());
    for (const ground of ['1', '2', '3']) {
      const share = cells.filter((cell) => cell.ground.startsWith(ground)).length / cells.length;
      expect(share).toBeGreaterThan(0.15);
      expect(share).toBeLessThan(0.55);
    }
    expect(new Set(rows.filter(({ Type }) => Type === CellType.Wonder).map(({ Height }) => Height)).size).toBe(1);
    const camp = cells.find(({ cell }) => tables.Cell.get(cell)?.Type === CellType.Birthplace);
    const around = getSurroundCell(camp?.id ?? '', 7).map((id) => tables.Cell.get(map[id ?? '']?.cell ?? ''));
    for (const row of around) expect(row?.Type === CellType.Terrain_Mountain || (row?.Height ?? 0) <= 0).toBe(true);
  }
});
