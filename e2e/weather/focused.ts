/** What somebody has really focused, by the world's clock. */
import type { IActivity } from '../../rules/member';
import { isRunning } from '../../rules/session';
import { dateOf, localDay, startOfDay } from '../../server/local-day';

/** Milliseconds. */
export interface Span {
  from: number;
  to: number;
}

/** By the calendar of the place where he was then. */
interface FocusedSpan extends Span {
  /** Minutes, UTC minus his local time, at its start and end. */
  timeOffsets: [first: number, last: number];
}

interface Phase extends FocusedSpan {
  name: string;
  /** The latest end. */
  until: number;
  pausedAt?: number;
}

/** Seconds. */
const LONGEST_STOPWATCH = 28_800;

export class Focused {
  /** Of sessions that were claimed. */
  readonly spans: FocusedSpan[] = [];
  private phases: Phase[] = [];
  private isDone = false;

  /** To be told how his session stands as often as he does something. `leftAt`: when he last left the app. */
  watch(now: number, activity: IActivity | null, leftAt: number, isPaused: boolean) {
    const isFocusing = isRunning(activity) && activity?.pomodoroStatus !== 'rest';
    const phase = this.phases.at(-1);
    const offset = new Date(now).getTimezoneOffset();
    const isOpen = phase?.to === 0;
    if (isOpen && !(isFocusing && activity?.start === phase.name)) {
      const hasFailed = activity?.status.startsWith('FAIL');
      phase.to = Math.min(phase.pausedAt ?? (hasFailed ? leftAt : now), phase.until);
      phase.timeOffsets[1] = offset;
    } else if (isOpen && isPaused) phase.pausedAt ??= now;
    else if (isOpen && phase.pausedAt) {
      const { pausedAt, ...before } = phase;
      this.phases.push({ ...before, from: now, until: phase.until + now - pausedAt, timeOffsets: [offset, offset] });
      phase.to = Math.min(pausedAt, phase.until);
      phase.timeOffsets[1] = offset;
    }
    if (activity && isFocusing && activity.start !== phase?.name) {
      const from = Date.parse(activity.start);
      const until = from + (activity.duration || LONGEST_STOPWATCH) * 1000;
      this.phases.push({ name: activity.start, from, until, to: 0, timeOffsets: [offset, offset] });
    }
    if (activity) this.isDone = activity.status === 'SUCCESS';
    else {
      if (this.isDone) this.spans.push(...this.phases.filter(({ from, to }) => from < to)); // some began after the longest time
      this.phases = [];
      this.isDone = false;
    }
  }

  /** Who flew meanwhile may have seen midnight twice, or never. */
  get hasTravelled() {
    return this.spans.some(({ timeOffsets: [first, last] }) => first !== last);
  }
  /** Seconds by date. */
  getDays() {
    const days = new Map<string, number>();
    for (const { from, to, timeOffsets } of this.spans) {
      const [offset] = timeOffsets;
      for (let day = localDay(from, offset); startOfDay(day, offset) < to; day++) {
        const seconds = (Math.min(to, startOfDay(day + 1, offset)) - Math.max(from, startOfDay(day, offset))) / 1000;
        days.set(dateOf(day), (days.get(dateOf(day)) ?? 0) + seconds);
      }
    }
    return days;
  }
}
