/*
 * Fills recycling lists in a box 400 high and checks which indices get cells, where those stand
 * and how far the list scrolls. The bind callback logs each index, so the order and number of
 * fillings can be compared.
 */
import { expect, test } from 'vitest';
import { box, column } from './box';
import { advance, tick } from './clock';
import { type ListStyle, RecyclingList } from './list';
import { Root } from './node';

function listOf(style: ListStyle) {
  const bound: number[] = [];
  const list = new RecyclingList(
    style,
    () => box(),
    (_, index) => bound.push(index),
  );
  new Root().addChild(column({ width: 400, height: 400 }, list));
  return { list, bound };
}

test('ten thousand rows need no more cells than fit and two', async () => {
  const { list, bound } = listOf({ cellHeight: 100, columns: 4, gap: 10 });
  await list.total(40_000);
  // Rows come every 110, so four of them touch the 400 in sight: 4 * 4 cells.
  expect(bound).toEqual(Array.from({ length: 16 }, (_, i) => i));
  // A cell is (400 - 3 * 10) / 4 = 92.5 wide; the second column's middle is -200 + 102.5 + 46.25.
  expect(list.cells.get(5)?.posX).toBeCloseTo(-51.25);
  list.scrollToBottom(1);
  advance(1.1);
  expect(list.offset).toBe(list.reach);
  expect(Math.max(...list.cells.keys())).toBe(39_999);
  expect(list.mover.children.length).toBeLessThanOrEqual((4 + 2) * 4 + 1);
});

test('cells are filled again one by one or all, and nothing stays when it is emptied', async () => {
  const { list, bound } = listOf({ cellHeight: 100 });
  await list.total(20);
  list.scrollToIndex(7);
  // Emptied in place, since the callback holds this same array.
  bound.length = 0;
  list.refreshCell(8);
  list.refreshCell(0);
  // Rows 7 to 10 are in sight; row 0 has no cell to fill.
  expect(bound).toEqual([8]);
  list.refreshCells();
  expect(bound).toEqual([8, 7, 8, 9, 10]);
  await list.total(0);
  expect([list.cells.size, list.offset]).toEqual([0, 0]);
  expect(list.mover.children.filter((cell) => cell.active && cell !== list.mover.children[0])).toEqual([]);
});

test('cells may stand anywhere', async () => {
  const { list } = listOf({
    cellHeight: 100,
    cellWidth: 100,
    placeOf: (i) => ({ x: i % 2 ? 80 : -80, y: -100 - i * 60 }),
  });
  await list.total(30);
  tick(0);
  // Cell 5 begins at 100 + 300 - 50 = 350, cell 6 only at 410, below the edge.
  expect([...list.cells.keys()]).toEqual([0, 1, 2, 3, 4, 5]);
  expect(list.reach).toBe(100 + 29 * 60 + 50 - 400);
});

test.each([
  [400, 4],
  [900, 8],
])('in a width of %d cells of their widest stand %d in a row', async (width, columns) => {
  const list = new RecyclingList({ cellHeight: 100, columns: 4, widest: 110, gap: 10 }, () => box());
  new Root().addChild(column({ width, height: 400 }, list));
  await list.total(40);
  // Seven cells in 900 would be 120 wide, over the widest 110; eight are 103.75.
  expect([...list.cells.values()].filter(({ posY }) => posY === list.cells.get(0)?.posY)).toHaveLength(columns);
});
