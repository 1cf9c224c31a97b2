/** The member's one session, as the server last told it. */
import type { IActivity } from '../../rules/member';
import { getCheckTime, isRunning } from '../../rules/session';
import { GameContext } from '../core/GameContext';
import { StorageItemKey } from '../core/StorageItemKey';
import { vlt } from '../framework/vlt';

export const getCurrentActivity = (): IActivity | null => GameContext.getMember()?.currentActivity ?? null;

export function getRunningActivity(): IActivity | undefined {
  const activity = getCurrentActivity();
  return activity && isRunning(activity) ? activity : undefined;
}

export const isResting = () => getCurrentActivity()?.pomodoroStatus === 'rest';

/**
 * Names the stretch of time that runs without a break: a phase, or what follows a revival. What the device notes of
 * a session (pauses, absences, a failure) belongs to its stretch and is void in the next.
 */
export const getStretch = (): string => {
  const activity = getCurrentActivity();
  return activity ? `${activity.type} ${getCheckTime(activity)}` : '';
};

/** This device began the stretch, or was the last to pause or go on: only here does leaving the app count. */
export const isKeptHere = () => vlt.storage.get(StorageItemKey.FOCUS_KEPT_HERE) === getStretch();
export const keepHere = () => vlt.storage.set(StorageItemKey.FOCUS_KEPT_HERE, getStretch());
export const keepNoMore = () => vlt.storage.remove(StorageItemKey.FOCUS_KEPT_HERE);
