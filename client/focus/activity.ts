/** The member's one session. */
import type { IActivity } from '../../rules/member';
import { getCheckTime, isRunning, nextRest, nextRound } from '../../rules/session';
import { ApiMethods, type ApiPath } from '../core/ApiMethods';
import { EventName } from '../core/EventName';
import { GameContext } from '../core/GameContext';
import { getDeviceName } from '../core/presence';
import { StorageItemKey } from '../core/StorageItemKey';
import { vlt } from '../framework/vlt';

/** Something that changes the session and that the server has yet to answer. */
export interface Letter {
  path: ApiPath;
  body: object;
  /** How the session stood, after the letters before it. Once it stands otherwise, the letter has no meaning any more. */
  about: string;
  /** When it was written. */
  at: number;
}

/** In their order: the beginning of a round, perhaps, and its end. */
let letters: readonly Letter[] = [];
export const getLetters = () => letters;

/** The player sees a phase begin with its letter. If the server refuses it, there has never been one. */
export function setLetters(changed: readonly Letter[]) {
  const shown = getState();
  letters = changed;
  if (letters.length > 0) vlt.storage.set(StorageItemKey.FOCUS_UNDELIVERED, letters);
  else vlt.storage.remove(StorageItemKey.FOCUS_UNDELIVERED);
  if (getState() !== shown) vlt.event.emit(EventName.ResDataRefreshCurrentActivity, { data: getCurrentActivity() });
}

const getTold = () => GameContext.getMember()?.currentActivity ?? null;

/** As the server last told it, and in the phase to which the player has come since. */
export const getCurrentActivity = (): IActivity | null => letters.reduce(follow, getTold());

function follow(activity: IActivity | null, { path, body, about, at }: Letter): IActivity | null {
  const next = path === ApiMethods.FocusPomodoroStartNext ? nextRound : 'restsSince' in body ? nextRest : undefined;
  const isNext = next && activity && about === stateOf(activity);
  return isNext ? { ...next(activity, at), keeper: getDeviceName() } : activity;
}

export function getRunningActivity(): IActivity | undefined {
  const activity = getCurrentActivity();
  return activity && isRunning(activity) ? activity : undefined;
}

export const isResting = () => getCurrentActivity()?.pomodoroStatus === 'rest';

/**
 * Later phases are counted: by another device's clock, the same one may have begun at another time. All else is named after
 * its beginning, as in earlier releases: a host may go back to one.
 */
function stretchOf(activity: IActivity | null) {
  if (!activity) return '';
  const { type, since, checkTime, pomodoroCurrent, pomodoroStatus } = activity;
  const beganAt = getCheckTime(activity);
  const isCounted = since && since < beganAt && !checkTime;
  return isCounted ? `${type} ${since} ${pomodoroCurrent} ${pomodoroStatus}` : `${type} ${beganAt}`;
}
const stateOf = (activity: IActivity | null) => `${stretchOf(activity)} ${activity?.status}`;

/**
 * Names the stretch of time that runs without a break: a phase, or what follows a revival. What the device notes of
 * a session (pauses, absences, a failure) belongs to its stretch and is void in the next.
 */
export const getStretch = () => stretchOf(getCurrentActivity());
export const getState = () => stateOf(getCurrentActivity());
export const isDue = (letter: Letter) => letters.includes(letter) && letter.about === stateOf(getTold());

/** Only here does leaving the app count. */
export const isKeptHere = () => getCurrentActivity()?.keeper === getDeviceName();
