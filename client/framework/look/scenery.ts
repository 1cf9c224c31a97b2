/** The valley's layers, the farthest first: how far below the upper edge of the scenery each begins, and its height. */
export const VALLEY = {
  far: { top: 660, height: 490 },
  near: { top: 880, height: 420 },
  ground: { top: 950, height: 674 },
} as const;
