// The hexagon that the whole map is laid with. Positions are picture units, y down.
import { fill, type Point, soft, stroke } from './svg';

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

/** Dashed rim and glow on a cell the player may act on. */
export const chosenCell = (colour = '#FFF6D2', light = 0.22) =>
  fill(soft(hexagon(0.9), 30), colour, `opacity="${light}"`) +
  stroke(soft(hexagon(0.9), 30), colour, 10, 'stroke-dasharray="34 24"');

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
