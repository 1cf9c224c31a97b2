/**
 * A focus session in time, as client and server both count it: from stamps of the server's clock, never from ticks.
 * Instants are in milliseconds, lengths in seconds.
 */
import type { IActivity, IMember, IPause } from './member';

/** Shorter ones are not recorded, but for those of the tutorial. */
export const MIN_RECORD_DURATION = 300;
/** Clocks differ by a little, and answers take their time. */
export const CLOCK_SLACK = 5;
/** Seconds outside the app that a strict session bears. */
export const TOLERATED_ABSENCE = 20;
export const DAILY_WHITELIST_USES = 4;

type Stretch = Pick<IActivity, 'start' | 'checkTime' | 'checkDuration'>;

export const isRunning = (activity: Pick<IActivity, 'status'> | null | undefined) =>
  activity?.status === 'PROGRESS' || activity?.status === 'PROGRESS_REVIVE';

/** From here time runs on. */
export const getCheckTime = ({ checkTime, start }: Stretch) => Date.parse(checkTime ?? start);

/** Unrounded, and below 0 for an instant before the session. */
export const getFocused = (activity: Stretch, at: number, paused: number) =>
  (activity.checkDuration ?? 0) + (at - getCheckTime(activity)) / 1000 - paused;

/** When so much was focused. */
export const getInstant = (activity: Stretch, focused: number, paused: number) =>
  getCheckTime(activity) + (focused - (activity.checkDuration ?? 0) + paused) * 1000;

export const hasRoundLeft = ({ pomodoroCurrent = 0, pomodoroSettings }: IActivity) =>
  pomodoroSettings !== undefined && pomodoroCurrent < pomodoroSettings.pomodoroCount;

/** What a finished round turns into when another one is left. */
export const nextRest = ({ checkTime, checkDuration, pauses, ...round }: IActivity, beganAt: number): IActivity => ({
  ...round,
  status: 'PROGRESS',
  pomodoroStatus: 'rest',
  duration: round.pomodoroSettings?.restDuration ?? 0,
  start: new Date(beganAt).toISOString(),
});

/** What a rest turns into when the player goes on. */
export const nextRound = (rest: IActivity, beganAt: number): IActivity => ({
  ...rest,
  status: 'PROGRESS',
  pomodoroStatus: 'focus',
  pomodoroCurrent: (rest.pomodoroCurrent ?? 0) + 1,
  duration: rest.pomodoroSettings?.focusDuration ?? 0,
  start: new Date(beganAt).toISOString(),
});

/** Of two devices that tell of pauses, the one that knows of more beginnings and ends is right. */
export const knowsMore = (pauses: readonly IPause[] = [], others: readonly IPause[] = []) =>
  pauses.flat().length > others.flat().length;

export const isFocusTutorialComplete = ({ focusSoloTimes, abTest3 }: Pick<IMember, 'focusSoloTimes' | 'abTest3'>) =>
  focusSoloTimes >= (abTest3 === 'A' ? 3 : 2);

/** A newcomer's first countdowns last only seconds. */
export const getGuideDuration = (focusSoloTimes: number) => (focusSoloTimes < 3 ? 10 : 15);

/** Seconds for the village on top of those focused: presents for a newcomer's fifth, sixth and seventh countdown. */
export function getTutorialBonus(focusSoloTimes: number): number {
  if (focusSoloTimes === 4 || focusSoloTimes === 5) return 540;
  return focusSoloTimes === 6 ? 1200 : 0;
}
