/** The figures that walk to the edge of the map when an exploration starts. The trade feature queues them. */

/** Names of their skeletons. */
export enum ScoutStyleType {
  A = 'Expedition_A',
  B = 'Expedition_B',
  C = 'Expedition_C',
  D = 'Expedition_D',
}

export enum ExploreDirection {
  EAST = 1,
  SOUTH = 2,
  WEST = 3,
  NORTH = 4,
}

export interface IExploreScout {
  scoutId: string;
  type?: ScoutStyleType;
  dir: ExploreDirection;
  /** Of the three figures of a great scout. */
  order?: number;
  /** Where these three go together. */
  endCellId?: string;
}

/** No two figures on the map have the same. */
export const getScoutIdentifier = ({ scoutId, order = 0 }: IExploreScout) => `${scoutId}_${order}`;
