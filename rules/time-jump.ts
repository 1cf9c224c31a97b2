import type { IMember } from './member';
import type { Rulebook } from './tables';

/** Gems for the next jump: the first ever is free, from then on each one of a day costs more. */
export function getTimeJumpPrice(
  { timeJumpUsed, timeJumpTimes }: Pick<IMember, 'timeJumpUsed' | 'timeJumpTimes'>,
  { tables, edition }: Pick<Rulebook, 'tables' | 'edition'>,
): number {
  if (!timeJumpUsed) return 0;
  const rows = [...tables.TimeJump.values()];
  const row = rows[Math.min(timeJumpTimes, rows.length - 1)];
  return row?.Price[edition === 'focus' ? 0 : 1] ?? 0;
}
