/** The member's own calendar. Days are numbered from 1 January 1970. */
import type { IncomingHttpHeaders } from 'node:http';

const DAY = 86_400_000;
const MINUTE = 60_000;
/** Where the day begins first, and where last: minutes, UTC minus the local time. */
export const TIME_OFFSETS = { minimum: -840, maximum: 720 } as const;

/** Where the caller is now: clocks are changed, and people travel. */
export function getTimeOffset({ timeoffset }: IncomingHttpHeaders): number | undefined {
  const minutes = Number(timeoffset ?? Number.NaN);
  return minutes >= TIME_OFFSETS.minimum && minutes <= TIME_OFFSETS.maximum ? minutes : undefined;
}

/** `timeOffset` in minutes, UTC minus the member's local time. */
export const localDay = (time: number, timeOffset: number) => Math.floor((time - timeOffset * MINUTE) / DAY);

export const startOfDay = (day: number, timeOffset: number) => day * DAY + timeOffset * MINUTE;

/** Weeks begin on Monday; the calendar's first day was a Thursday. */
export const weekOf = (day: number) => Math.floor((day + 3) / 7);

/** "2027-01-31" */
export const dateOf = (day: number) => new Date(day * DAY).toISOString().slice(0, 10);

/** "09:05" */
export const clockTime = (time: number, timeOffset: number) =>
  new Date(time - timeOffset * MINUTE).toISOString().slice(11, 16);
