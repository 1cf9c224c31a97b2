/**
 * Sends what changes the session. A request that got lost goes out again until the server has answered, with what it
 * said at first, also after the app was closed: a session that ended in a tunnel is not worth less.
 */
import type { IResponse } from '../../rules/answer';
import type { ApiPath } from '../core/ApiMethods';
import { GameContext } from '../core/GameContext';
import { NetManager } from '../core/NetManager';
import { StorageItemKey } from '../core/StorageItemKey';
import { i18n } from '../framework/LanguageData';
import { Timer } from '../framework/Timer';
import { vlt } from '../framework/vlt';
import { getCurrentActivity, getRunningActivity, getStretch, keepHere } from './activity';

interface Letter {
  path: ApiPath;
  body: object;
  /** How the session stood. Once it stands otherwise, the letter has no meaning any more. */
  about: string;
  /** When it was written: until it is answered, the session's time stands still. */
  at?: number;
}

const TIMER = 'FocusDelivery';
/** Milliseconds before the next attempt; each takes twice as long as the one before. */
const FIRST_WAIT = 4000;
const LONGEST_WAIT = 60_000;

let underway: Letter | undefined;
/** The last attempt has failed. */
let isOffline = false;

export const isDelivering = () => underway !== undefined;
/** The session waits for a network: its time is safe meanwhile. */
export const isHeldUp = () => isDelivering() && isOffline;
export const getStandstill = () => (underway && isDue(underway) ? underway.at : undefined);

const getState = () => `${getStretch()} ${getCurrentActivity()?.status}`;
/** A refusal always says why. Without a word the answer did not come from the server. */
const isLost = ({ isSuccess, errorCode = 0, errorMessage }: IResponse) =>
  !isSuccess && (errorCode < 0 || !errorMessage);

/**
 * Done when the server has answered. A newer letter takes the place of one that is still on its way. If the app has to
 * start again first, for a new release perhaps, the letter waits for that start.
 */
export async function deliver(path: ApiPath, body: object = {}, at = GameContext.getUtcNowTime()): Promise<IResponse> {
  const letter: Letter = { path, body, about: getState(), at };
  underway = letter;
  hurry(); // lets the one before end
  vlt.storage.set(StorageItemKey.FOCUS_UNDELIVERED, letter);
  let answer = await NetManager.request(path, body, undefined, 'running');
  noteNetwork(answer);
  for (let wait = FIRST_WAIT; isLost(answer) && isDue(letter); wait = Math.min(2 * wait, LONGEST_WAIT)) {
    await pause(wait);
    if (!isDue(letter)) break;
    answer = await NetManager.request(path, body, undefined, false);
    noteNetwork(answer);
  }
  if (underway === letter && !answer.restart) {
    underway = undefined;
    vlt.storage.remove(StorageItemKey.FOCUS_UNDELIVERED);
  }
  if (answer.isSuccess && getRunningActivity()) keepHere();
  return answer;
}

/** While a session runs, its own screen tells. */
function noteNetwork(answer: IResponse) {
  isOffline = isLost(answer);
  if (isOffline && !getRunningActivity()) GameContext.showTips(i18n.t('FocusOnGoingView.tip.offline'));
}

const isDue = (letter: Letter) => underway === letter && letter.about === getState();

/** The player asks again: he need not wait for the next attempt. */
export const hurry = () => vlt.timer.getTimer(TIMER)?.onComplete?.();

function pause(milliseconds: number): Promise<void> {
  return new Promise((resolve) => {
    const timer = new Timer(TIMER, milliseconds);
    timer.onComplete = () => {
      vlt.timer.removeTimer(TIMER);
      resolve();
    };
    vlt.timer.addTimer(timer);
  });
}

/** What was still on its way when the app was closed, if there is something. */
export function resumeDelivery(): ApiPath | undefined {
  const letter = vlt.storage.getJson<Letter>(StorageItemKey.FOCUS_UNDELIVERED);
  if (letter?.about !== getState()) return undefined;
  void deliver(letter.path, letter.body, letter.at);
  return letter.path;
}
