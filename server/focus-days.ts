/** On which of the member's days he has focused: whoever works late has two. */
import type { IHistoryDayActivity } from '../rules/history';
import { clockTime, localDay, startOfDay } from './local-day';

/** What a session has of one day. */
export interface FocusDay extends Omit<IHistoryDayActivity, 'tagId'> {
  day: number;
}

/** From one instant to another, in milliseconds. */
export type Span = [from: number, to: number];

interface Stretch {
  span: Span;
  /** Seconds of it. */
  focused: number;
  /** One that nobody has told of counts as the first. */
  pauses?: readonly Span[];
  /** Minutes, UTC minus the member's local time, at its start and end: clocks are changed, and people travel. */
  timeOffsets: readonly [first: number, last: number];
}

/** Gives each day its share. The player saw midnight by the clock that he had at the start. */
export function addToDays(days: FocusDay[], stretch: Stretch) {
  const [first, last] = stretch.timeOffsets;
  const pieces = getPieces(stretch);
  const lastDay = localDay((pieces.at(-1)?.to ?? 0) - 1, last);
  for (const [i, { from, to, duration }] of pieces.entries()) {
    const isLast = i === pieces.length - 1;
    const day = isLast ? lastDay : Math.min(localDay(from, first), lastDay);
    const endTime = getEndTime(to, isLast ? last : first);
    const known = days.find((one) => one.day === day);
    if (known) Object.assign(known, { endTime, duration: known.duration + duration });
    else days.push({ day, startTime: clockTime(from, first), endTime, duration });
  }
}

/** Without the pauses, and cut at midnight. */
function getPieces({ span: [start, end], focused, pauses = [], timeOffsets: [timeOffset] }: Stretch) {
  const within = (time: number) => Math.min(Math.max(time, start), end);
  const breaks = pauses.map(([from, to]): Span => [within(from), within(to)]);
  const untold = end - start - focused * 1000 - breaks.reduce((sum, [from, to]) => sum + Math.max(0, to - from), 0);
  for (let day = localDay(start, timeOffset) + 1; startOfDay(day, timeOffset) < end; day++) {
    breaks.push([startOfDay(day, timeOffset), startOfDay(day, timeOffset)]);
  }
  breaks.sort(([a], [b]) => a - b);
  const pieces = [];
  let from = start + Math.max(0, untold);
  let left = focused;
  for (const [pausedAt, resumedAt] of [...breaks, [Number.POSITIVE_INFINITY, 0]] as const) {
    const to = Math.min(pausedAt, from + left * 1000);
    const duration = Math.max(0, Math.min(left, Math.ceil((to - from) / 1000)));
    if (duration > 0) pieces.push({ from, to, duration });
    left -= duration;
    from = Math.max(from, resumedAt);
  }
  return pieces;
}

/** A day ends at 24:00, not at the next one's 00:00. */
const getEndTime = (time: number, timeOffset: number) =>
  localDay(time - 1, timeOffset) < localDay(time, timeOffset) ? '24:00' : clockTime(time, timeOffset);
