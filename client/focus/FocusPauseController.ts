import { sum } from '../../rules/amount';
import type { IPause } from '../../rules/member';
import { knowsMore } from '../../rules/session';
import { ApiMethods } from '../core/ApiMethods';
import { GameContext } from '../core/GameContext';
import { NetManager } from '../core/NetManager';
import { StorageItemKey } from '../core/StorageItemKey';
import { vlt } from '../framework/vlt';
import { getRunningActivity, getStretch } from './activity';

const { FOCUS_IN_PAUSE, FOCUS_PAUSE_TIMESTAMP, FOCUS_PAUSE_ALL_SECONDS, FOCUS_PAUSE_USED_TIMES } = StorageItemKey;
const { FOCUS_PAUSES, FOCUS_PAUSE_OF } = StorageItemKey;

/** From one instant to another, in milliseconds. */
type Pause = [from: number, to: number];

/** Whether what is stored was noted in the present stretch. */
const isValid = () => vlt.storage.get(FOCUS_PAUSE_OF) === getStretch();
const number = (key: string) => (isValid() ? vlt.storage.getNumber(key, 0) : 0);

/** Pauses of this stretch, the running one without its end: so the server is told of them. */
function getKnown(): IPause[] {
  const ended = isValid() ? vlt.storage.getJson<Pause[]>(FOCUS_PAUSES, []) : [];
  return FocusPauseController.getInPause() ? [...ended, [number(FOCUS_PAUSE_TIMESTAMP)]] : ended;
}

/**
 * Pauses of the running session. They stand in the device's storage, stamped by the server's clock, so that a pause
 * outlives the app. A running one is counted by its stamp. Other devices hear of them from the server.
 */
export class FocusPauseController {
  static getInPause = () => isValid() && vlt.storage.getBoolean(FOCUS_IN_PAUSE);
  static getPauseUsedTimes = () => number(FOCUS_PAUSE_USED_TIMES);

  /** Seconds paused up to that instant of the server's clock. */
  static getFocusPausedDuration(at = GameContext.getUtcNowTime()): number {
    const running = FocusPauseController.getInPause() ? (at - number(FOCUS_PAUSE_TIMESTAMP)) / 1000 : 0;
    return number(FOCUS_PAUSE_ALL_SECONDS) + Math.max(0, running);
  }

  /** By them the server tells what was focused before midnight. */
  static getPauses(): Pause[] {
    return getKnown().map(([from, to = GameContext.getUtcNowTime()]) => [from, to]);
  }

  /** Whichever knows more tells the other: this device the server, or the server this device. */
  static share() {
    const [known, told] = [getKnown(), getRunningActivity()?.pauses];
    if (told && knowsMore(told, known)) takeOver(told);
    else if (knowsMore(known, told)) void FocusPauseController.ask();
  }
  /** How the session stands, telling of what the server may not know. */
  static ask() {
    const pauses = getKnown();
    return NetManager.request(ApiMethods.MemberRefresh, pauses.length > 0 ? { pauses } : {}, undefined, false);
  }

  static begin() {
    if (FocusPauseController.getInPause()) return;
    const { storage } = vlt;
    const usedTimes = FocusPauseController.getPauseUsedTimes() + 1;
    const paused = FocusPauseController.getFocusPausedDuration();
    const pauses = FocusPauseController.getPauses();
    storage.set(FOCUS_PAUSE_OF, getStretch());
    storage.set(FOCUS_PAUSES, pauses);
    storage.set(FOCUS_PAUSE_ALL_SECONDS, paused);
    storage.set(FOCUS_PAUSE_USED_TIMES, usedTimes);
    storage.set(FOCUS_PAUSE_TIMESTAMP, GameContext.getUtcNowTime());
    storage.set(FOCUS_IN_PAUSE, true);
    FocusPauseController.share();
  }

  static end() {
    vlt.storage.set(FOCUS_PAUSES, FocusPauseController.getPauses());
    vlt.storage.set(FOCUS_PAUSE_ALL_SECONDS, FocusPauseController.getFocusPausedDuration());
    vlt.storage.set(FOCUS_IN_PAUSE, false);
    vlt.storage.remove(FOCUS_PAUSE_TIMESTAMP);
    FocusPauseController.share();
  }
}

/** The player has paused or gone on elsewhere. */
function takeOver(pauses: readonly IPause[]) {
  const { storage } = vlt;
  const ended = pauses.filter((pause): pause is Pause => pause.length === 2);
  const [runningSince] = pauses.find(([, to]) => to === undefined) ?? [];
  storage.set(FOCUS_PAUSE_OF, getStretch());
  storage.set(FOCUS_PAUSES, ended);
  storage.set(FOCUS_PAUSE_ALL_SECONDS, sum(ended.map(([from, to]) => to - from)) / 1000);
  storage.set(FOCUS_PAUSE_USED_TIMES, pauses.length);
  storage.set(FOCUS_IN_PAUSE, runningSince !== undefined);
  if (runningSince !== undefined) storage.set(FOCUS_PAUSE_TIMESTAMP, runningSince);
}
