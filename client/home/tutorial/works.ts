import { GameContext } from '../../core/GameContext';

/** So long the map may take to begin with what it has announced; after that nobody waits for it. */
const PATIENCE = 3000;

const announced = { land: 0, building: 0 };

/** The map tells that it is about to show people at work, and when they are done. */
export function noteWork(kind: keyof typeof announced, isStarting: boolean) {
  announced[kind] = isStarting ? GameContext.getUtcNowTime() : 0;
}

export const isAtWork = (kind: keyof typeof announced) => GameContext.getUtcNowTime() - announced[kind] < PATIENCE;
