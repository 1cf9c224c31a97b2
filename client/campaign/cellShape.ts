/** The sides and corners of a cell. */
import { CellDir } from '../../rules/hex';
import { MathUtil } from '../toolkit/MathUtil';

/** One bit for each side, clockwise from the upper right. */
const flags = {
  [CellDir.TOP]: 1,
  [CellDir.RIGHT]: 2,
  [CellDir.DOWN]: 4,
  [CellDir.LEFT_DOWN]: 8,
  [CellDir.LEFT]: 16,
  [CellDir.LEFT_TOP]: 32,
} as const;
export const CellDirFlag = { ...flags, getFlag: (dir: CellDir): number => flags[dir] };

interface Corner {
  x: number;
  y: number;
  /** The neighbours that meet there. */
  dirs: readonly CellDir[];
}

/** The middle, then the corners clockwise from the lowest. */
const corners: readonly [middle: Corner, ...corners: Corner[]] = [
  { x: 0, y: 30, dirs: [] },
  { x: 0, y: -110, dirs: [CellDir.DOWN, CellDir.LEFT_DOWN] },
  { x: -190, y: -15, dirs: [CellDir.LEFT_DOWN, CellDir.LEFT] },
  { x: -190, y: 115, dirs: [CellDir.LEFT, CellDir.LEFT_TOP] },
  { x: 0, y: 210, dirs: [CellDir.LEFT_TOP, CellDir.TOP] },
  { x: 190, y: 115, dirs: [CellDir.TOP, CellDir.RIGHT] },
  { x: 190, y: -15, dirs: [CellDir.RIGHT, CellDir.DOWN] },
];
const LAST = 6;
const cornerOf = (vertex: number) => corners[vertex] ?? corners[0];

export const CellVertex = {
  CENTER: 0,
  DOWN: 1,
  LEFT_DOWN: 2,
  LEFT_TOP: 3,
  TOP: 4,
  RIGHT_TOP: 5,
  RIGHT_DOWN: 6,

  /** Seen from the cell's place on the map. */
  getPosition(vertex: number) {
    const { x, y } = cornerOf(vertex);
    return { x, y };
  },
  getAdjacentCellDir: (vertex: number) => cornerOf(vertex).dirs,
  /** Never the middle. */
  getRandomVertex: () => MathUtil.randomInt(1, LAST),
  getNextVertex: (vertex: number, steps = 1) => (vertex + steps > LAST ? vertex + steps - LAST : vertex + steps),
  getPreVertex: (vertex: number, steps = 1) => (vertex - steps < 1 ? vertex - steps + LAST : vertex - steps),
};
