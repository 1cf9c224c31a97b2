/** Where figures go, and from which side they are drawn. */

/** The three drawn views; each is a skeleton of the villagers. */
export enum AnimDirection {
  FRONT = 'NPC_front',
  SIDE = 'NPC_side',
  BACK = 'NPC_back',
}
export const getSkeletonPathByAnimDirection = (view: AnimDirection) => `anim/npc/${view}/${view}`;

/** Bits: a heading may hold one of each axis. */
export enum MoveDirection {
  NONE = 0,
  TOP = 1,
  DOWN = 2,
  LEFT = 4,
  RIGHT = 8,
}
export const SIDE_DIRECTION_LIST = [MoveDirection.LEFT, MoveDirection.RIGHT] as const;
export const IDLE_DIRECTION_LIST = [MoveDirection.LEFT, MoveDirection.RIGHT, MoveDirection.DOWN] as const;

const vectors: Partial<Record<MoveDirection, readonly [x: number, y: number]>> = {
  [MoveDirection.LEFT]: [-1, 0],
  [MoveDirection.RIGHT]: [1, 0],
  [MoveDirection.TOP]: [0, 1],
  [MoveDirection.DOWN]: [0, -1],
};
/** For a single direction; anything else has none. */
export function getMoveDirectionVector(direction: MoveDirection) {
  const [x, y] = vectors[direction] ?? [0, 0];
  return { x, y };
}

export function getHeading(dx: number, dy: number): MoveDirection {
  const side = dx > 0 ? MoveDirection.RIGHT : dx < 0 ? MoveDirection.LEFT : MoveDirection.NONE;
  const way = dy > 0 ? MoveDirection.TOP : dy < 0 ? MoveDirection.DOWN : MoveDirection.NONE;
  return side | way;
}

export function getAnimDirection(heading: MoveDirection): AnimDirection {
  if (heading & (MoveDirection.LEFT | MoveDirection.RIGHT)) return AnimDirection.SIDE;
  return heading & MoveDirection.TOP ? AnimDirection.BACK : AnimDirection.FRONT;
}

const endings = { [AnimDirection.FRONT]: '_front', [AnimDirection.SIDE]: '_side', [AnimDirection.BACK]: '_back' };
/** Figures with one skeleton for all views name their animations after the view: "walk_side". */
export const getViewAction = (action: string, view: AnimDirection) => action + endings[view];
