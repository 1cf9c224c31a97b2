// The hexagon that the whole map is laid with. Positions are picture units, y down.
import { fill, inside, type Point, soft, stroke } from './svg';

export const CELL = { across: 448, down: 270, wide: 224, high: 180, step: 35 };

const corners: Point[] = [
  [0, -180],
  [224, -90],
  [224, 90],
  [0, 180],
  [-224, 90],
  [-224, -90],
];
/** The corners of a cell, clockwise from the far one. */
export const hexagon = (size = 1, down = 0) => corners.map(([x, y]): Point => [x * size, y * size + down]);

/** Lines round a cell: where the guide points, and where the player may act. */
export const cellLine = () => stroke(soft(hexagon(0.95), 30), '#FFFFFF', 9);
export const cellDashes = (colour = '#FFF6D2') =>
  stroke(soft(hexagon(0.9), 30), colour, 10, 'stroke-dasharray="34 24"');
export const chosenCell = (colour?: string, light = 0.22) =>
  fill(soft(hexagon(0.9), 30), colour ?? '#FFF6D2', `opacity="${light}"`) + cellDashes(colour);
/** The part of a line that higher land before the cell would hide. */
export const nearPart = (line: string) => inside('M-224 20H224V180H-224Z', line);

export const cellCentre = (column: number, row: number): Point => [
  column * CELL.across + (row % 2 ? CELL.across / 2 : 0),
  row * CELL.down,
];
/** The six cells around one, clockwise from the upper right. */
export function neighbours(column: number, row: number): Point[] {
  const odd = Math.abs(row % 2);
  const steps: Point[] = [
    [odd, -1],
    [1, 0],
    [odd, 1],
    [odd - 1, 1],
    [-1, 0],
    [odd - 1, -1],
  ];
  return steps.map(([i, j]): Point => [column + i, row + j]);
}
