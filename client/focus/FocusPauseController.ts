import { GameContext } from '../core/GameContext';
import { StorageItemKey } from '../core/StorageItemKey';
import { vlt } from '../framework/vlt';
import { getStretch } from './activity';

const { FOCUS_IN_PAUSE, FOCUS_PAUSE_TIMESTAMP, FOCUS_PAUSE_ALL_SECONDS, FOCUS_PAUSE_USED_TIMES } = StorageItemKey;
const { FOCUS_PAUSES, FOCUS_PAUSE_OF } = StorageItemKey;

/** From one instant to another, in milliseconds. */
type Pause = [from: number, to: number];

/** Whether what is stored was noted in the present stretch. */
const isValid = () => vlt.storage.get(FOCUS_PAUSE_OF) === getStretch();
const number = (key: string) => (isValid() ? vlt.storage.getNumber(key, 0) : 0);

/**
 * Pauses of the running session. They stand in the device's storage alone, stamped by the server's clock, so that a
 * pause outlives the app. A running one is counted by its stamp.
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
    const ended = isValid() ? vlt.storage.getJson<Pause[]>(FOCUS_PAUSES, []) : [];
    if (!FocusPauseController.getInPause()) return ended;
    return [...ended, [number(FOCUS_PAUSE_TIMESTAMP), GameContext.getUtcNowTime()]];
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
  }

  static end() {
    vlt.storage.set(FOCUS_PAUSES, FocusPauseController.getPauses());
    vlt.storage.set(FOCUS_PAUSE_ALL_SECONDS, FocusPauseController.getFocusPausedDuration());
    vlt.storage.set(FOCUS_IN_PAUSE, false);
    vlt.storage.remove(FOCUS_PAUSE_TIMESTAMP);
  }
}
