/**
 * The hexagonal map. A map of radius R has 2R - 1 rows; each row is centred and counts its columns from its own left
 * end, so that the column of an upper or lower neighbour depends on the side of the middle row.
 */
export enum CellDir {
  LEFT_TOP = 'LEFT_TOP',
  TOP = 'TOP',
  RIGHT = 'RIGHT',
  DOWN = 'DOWN',
  LEFT_DOWN = 'LEFT_DOWN',
  LEFT = 'LEFT',
}
/** The order of every list of neighbours. */
export const CELL_DIRS = Object.values(CellDir);

export const COL_GAP = 448;
export const ROW_GAP = 270;
export const ROW_COL_GAP = COL_GAP / 2;

export const getMapCellCount = (radius: number) => 3 * radius * radius - 3 * radius + 1;
export const getMapRowCount = (radius: number) => 2 * radius - 1;
export const getMapColCount = (row: number, radius: number) =>
  row <= radius ? row + radius - 1 : 3 * radius - row - 1;

export const stringifyMapCellId = (row: number, col: number) => `${row}-${col}`;

/** [0, 0] for what is no cell id. */
export function parseMapCellId(cellId: string): [row: number, col: number] {
  const [row = '', col = ''] = cellId.split('-');
  const index: [number, number] = [Number.parseInt(row, 10), Number.parseInt(col, 10)];
  return index.some(Number.isNaN) ? [0, 0] : index;
}

export function isCellIndexValid(row: number, col: number, radius: number) {
  return row >= 1 && row <= getMapRowCount(radius) && col >= 1 && col <= getMapColCount(row, radius);
}

export function getCellDirDelta(row: number, radius: number, dir: CellDir): [rows: number, cols: number] {
  switch (dir) {
    case CellDir.LEFT:
      return [0, -1];
    case CellDir.RIGHT:
      return [0, 1];
    case CellDir.TOP:
      return [-1, row <= radius ? 0 : 1];
    case CellDir.LEFT_TOP:
      return [-1, row <= radius ? -1 : 0];
    case CellDir.DOWN:
      return [1, row < radius ? 1 : 0];
    case CellDir.LEFT_DOWN:
      return [1, row < radius ? 0 : -1];
  }
}

/** The six neighbours in the order of `CELL_DIRS`, null outside the map. */
export function getSurroundCell(cellId: string, radius: number): (string | null)[] {
  const [row, col] = parseMapCellId(cellId);
  return CELL_DIRS.map((dir) => {
    const [rows, cols] = getCellDirDelta(row, radius, dir);
    return isCellIndexValid(row + rows, col + cols, radius) ? stringifyMapCellId(row + rows, col + cols) : null;
  });
}

/** On the map plane: the centre cell at the origin, y upwards. */
export function getGridPosition(row: number, col: number, radius: number) {
  return { x: Math.abs(radius - row) * ROW_COL_GAP + (col - radius) * COL_GAP, y: (radius - row) * ROW_GAP, z: 0 };
}

/** All cells, row by row and left to right. */
export function getMapCells(radius: number) {
  return rows(radius).flatMap((row) => columns(row, radius).map((col) => stringifyMapCellId(row, col)));
}

export function getMapBorderCell(radius: number) {
  const last = getMapRowCount(radius);
  return rows(radius).flatMap((row) => {
    const cols = columns(row, radius);
    const border = row === 1 || row === last ? cols : [1, cols.length];
    return border.map((col) => stringifyMapCellId(row, col));
  });
}

/** Steps from one cell to the other. */
export function getCellDistance(from: string, to: string, radius: number) {
  const a = cube(from, radius);
  const b = cube(to, radius);
  return Math.max(Math.abs(a.q - b.q), Math.abs(a.r - b.r), Math.abs(a.q + a.r - b.q - b.r));
}

/** Axial coordinates, in which distances are plain. */
function cube(cellId: string, radius: number) {
  const [row, col] = parseMapCellId(cellId);
  const r = row - radius;
  return { r, q: col - radius + Math.max(0, -r) };
}

const rows = (radius: number) => Array.from({ length: getMapRowCount(radius) }, (_, index) => index + 1);
const columns = (row: number, radius: number) => Array.from({ length: getMapColCount(row, radius) }, (_, i) => i + 1);
