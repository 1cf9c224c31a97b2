/**
 * What was asked for and not yet answered. It goes out again under its name, under which the server does nothing twice:
 * see "server/lost-answers.ts".
 */
import type { IResponse } from '../../rules/answer';
import { Timer } from '../framework/Timer';
import { vlt } from '../framework/vlt';
import { GameUtil } from '../toolkit/GameUtil';
import { StorageItemKey } from './StorageItemKey';

/** Nobody knows whether it was done. */
export const isLost = (answer: IResponse) => !answer.isSuccess && GameUtil.isNetworkError(answer);

const TIMER = 'NextAttempt';
/** Milliseconds before the next attempt; each takes twice as long as the one before, until anything comes through. */
const FIRST_WAIT = 1000;
const LONGEST_WAIT = 60_000;

let wait = FIRST_WAIT;
const waiting: (() => void)[] = [];

/** Ends when it is time to try again, for all who wait for it. */
export const nextAttempt = () =>
  new Promise<void>((resolve) => {
    waiting.push(resolve);
    if (vlt.timer.isRunning(TIMER)) return;
    const timer = new Timer(TIMER, wait);
    timer.onComplete = goOn;
    vlt.timer.addTimer(timer);
    wait = Math.min(2 * wait, LONGEST_WAIT);
  });

function goOn() {
  vlt.timer.stopTimer(TIMER);
  for (const resolve of waiting.splice(0)) resolve();
}

/** The line seems to be back, or the player asks again: nobody waits any longer. */
export function hurry() {
  wait = FIRST_WAIT;
  goOn();
}

/**
 * What the player has wished for, with the names under which it was sent: whoever is told to try again later often closes
 * the app first. What was done, and is yet to be read, stands there by its name alone. All tabs share it.
 */
export const getWishes = () => vlt.storage.getJson<Record<string, string>>(StorageItemKey.WISHES, {});
/** Without a name it is settled. */
export const noteWish = (wish: string, name?: string) =>
  vlt.storage.set(StorageItemKey.WISHES, { ...getWishes(), [wish]: name });
