import { CELL_DIRS, getCellDirDelta, isCellIndexValid } from './hex';

/** A cell: `x` the row, `y` the column. */
export interface Point {
  x: number;
  y: number;
}

interface Node extends Point {
  parent?: Node;
  cost: number;
  estimate: number;
}

const STEP = 10;

/**
 * The way from start to goal, both included, or null. Villagers and scouts walk it, so which of several ways is found
 * is fixed too: the estimate counts rows and columns and may miss the shortest one.
 */
export function findPath(
  start: Point,
  goal: Point,
  radius: number,
  isPassable?: (point: Point, from: Point) => boolean,
): Point[] | null {
  const open: Node[] = [{ x: start.x, y: start.y, cost: 0, estimate: 0 }];
  const closed: Node[] = [];
  for (let node = open.pop(); node; node = open.pop()) {
    closed.push(node);
    for (const dir of CELL_DIRS) {
      const [rows, cols] = getCellDirDelta(node.x, radius, dir);
      const point = { x: node.x + rows, y: node.y + cols };
      if (!isCellIndexValid(point.x, point.y, radius)) continue;
      if (isPassable && !isPassable(point, { x: node.x, y: node.y })) continue;
      if (closed.some((one) => isSame(one, point))) continue;

      const cost = node.cost + STEP;
      const known = open.find((one) => isSame(one, point));
      if (!known) {
        const estimate = STEP * (Math.abs(goal.x - point.x) + Math.abs(goal.y - point.y));
        open.push({ ...point, parent: node, cost, estimate });
      } else if (cost < known.cost) {
        known.parent = node;
        known.cost = cost;
      }
    }
    if (isSame(node, goal)) return wayTo(node);
    open.sort((a, b) => b.cost + b.estimate - (a.cost + a.estimate));
  }
  return null;
}

const isSame = (a: Point, b: Point) => a.x === b.x && a.y === b.y;

function wayTo(goal: Node) {
  const way: Point[] = [];
  for (let node: Node | undefined = goal; node; node = node.parent) way.unshift({ x: node.x, y: node.y });
  return way;
}
