/** Where the running session stands in time. Seconds, by the server's clock. */
import type { IActivity } from '../../rules/member';
import { getCheckTime, getFocused, getInstant } from '../../rules/session';
import { GameContext } from '../core/GameContext';
import { StorageItemKey } from '../core/StorageItemKey';
import { vlt } from '../framework/vlt';
import { getCurrentActivity, getRunningActivity } from './activity';
import { getStandstill } from './delivery';
import { FocusPauseController } from './FocusPauseController';
import { getLimits } from './limits';

const getNow = () => getStandstill() ?? GameContext.getUtcNowTime();
const isStopwatch = ({ type }: IActivity) => type === 'focusStopwatch';
const focusedAt = (activity: IActivity, at: number) =>
  getFocused(activity, at, FocusPauseController.getFocusPausedDuration(at));

/** How long a strict rest may be overstayed. */
export const getRestExpireDuration = () => getLimits().focusPomodoro.restExpireDuration;

/**
 * Left of a countdown or a phase, with the grace of a rest; passed on a stopwatch. Nothing is left only when the last
 * second is over: whoever ends the session then has focused all of it.
 */
export function getCoolDownTime(): number {
  const activity = getRunningActivity();
  if (!activity) return 0;
  if (isStopwatch(activity)) return getFocusSuccessDuration();
  const grace = activity.pomodoroStatus === 'rest' ? getRestExpireDuration() : 0;
  return Math.max(0, Math.ceil(activity.duration + grace - focusedAt(activity, getNow())));
}

/** Focused so far. */
export function getFocusSuccessDuration(): number {
  const activity = getCurrentActivity();
  return activity ? within(activity, focusedAt(activity, getNow())) : 0;
}

/** Focused when the app was left; what was credited before, if this device has seen nobody leave. */
export function getFocusedUntilLeaving(): number {
  const activity = getCurrentActivity();
  return activity ? within(activity, focusedAt(activity, getLeaveTime() ?? getCheckTime(activity))) : 0;
}

/** Left when the app was left; passed on a stopwatch. */
export function getFailRemainTime(): number {
  const activity = getCurrentActivity();
  if (!activity) return 0;
  return isStopwatch(activity) ? getFocusedUntilLeaving() : activity.duration - getFocusedUntilLeaving();
}

/** When the countdown or phase ends if it is paused no more. */
export const getEnd = (activity: IActivity): number =>
  isStopwatch(activity)
    ? Number.POSITIVE_INFINITY
    : getInstant(activity, activity.duration, FocusPauseController.getFocusPausedDuration());

function within(activity: IActivity, focused: number): number {
  const most = isStopwatch(activity) ? getMaxRecordDuration() : activity.duration;
  return Math.floor(Math.max(0, Math.min(focused, most)));
}

const getSeen = () => Date.parse(vlt.storage.get(StorageItemKey.LEAVE_TIME, ''));
/** Another tab has looked after a session of which this one may not know. */
export const isSeenSince = (time: number) => getSeen() > time;

/** When the player was last seen in the present stretch. Milliseconds. */
export function getLeaveTime(): number | undefined {
  const activity = getCurrentActivity();
  const time = getSeen();
  return activity && time >= getCheckTime(activity) ? time : undefined;
}
export const setLeaveTime = (time = GameContext.getUtcNowTime()) =>
  vlt.storage.set(StorageItemKey.LEAVE_TIME, new Date(time).toISOString());

/** At so many seconds a stopwatch stands still. */
export const getMaxRecordDuration = () => getLimits().focusStopwatch.maxRecordDuration;
export function isStopwatchFull(): boolean {
  const activity = getRunningActivity();
  return activity !== undefined && isStopwatch(activity) && getFocusSuccessDuration() >= getMaxRecordDuration();
}
