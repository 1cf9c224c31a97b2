import { sum } from '../../rules/amount';
import type { IPause } from '../../rules/member';
import { GameContext } from '../core/GameContext';
import { StorageItemKey } from '../core/StorageItemKey';
import { vlt } from '../framework/vlt';
import { getStretch } from './activity';

const { FOCUS_IN_PAUSE, FOCUS_PAUSE_TIMESTAMP, FOCUS_PAUSE_ALL_SECONDS, FOCUS_PAUSE_USED_TIMES } = StorageItemKey;
const { FOCUS_PAUSES, FOCUS_PAUSE_OF } = StorageItemKey;

/** From one instant to another, in milliseconds. */
type Pause = Required<IPause>;

const getSeconds = (pauses: readonly Pause[]) => sum(pauses.map(([from, to]) => to - from)) / 1000;

/** Pauses of this stretch, the running one without its end: so the server is told of them. */
export function getKnownPauses(): IPause[] {
  const { storage } = vlt;
  if (storage.get(FOCUS_PAUSE_OF) !== getStretch()) return [];
  const ended = storage.getJson<Pause[]>(FOCUS_PAUSES, []);
  return storage.getBoolean(FOCUS_IN_PAUSE) ? [...ended, [storage.getNumber(FOCUS_PAUSE_TIMESTAMP, 0)]] : ended;
}

/** Their number and length are only noted for others who read the store. */
export function keepPauses(pauses: readonly IPause[]) {
  const { storage } = vlt;
  const ended = pauses.filter((pause): pause is Pause => pause.length === 2);
  const running = pauses.find((pause) => pause.length === 1);
  storage.set(FOCUS_PAUSE_OF, getStretch());
  storage.set(FOCUS_PAUSES, ended);
  storage.set(FOCUS_PAUSE_ALL_SECONDS, getSeconds(ended));
  storage.set(FOCUS_PAUSE_USED_TIMES, pauses.length);
  storage.set(FOCUS_IN_PAUSE, running !== undefined);
  if (running) storage.set(FOCUS_PAUSE_TIMESTAMP, running[0]);
  else storage.remove(FOCUS_PAUSE_TIMESTAMP);
}

/**
 * Pauses of the running session. They stand in the device's storage, stamped by the server's clock, so that a pause
 * outlives the app. Other devices hear of them from the server.
 */
export class FocusPauseController {
  static getInPause = () => getKnownPauses().at(-1)?.length === 1;
  static getPauseUsedTimes = () => getKnownPauses().length;

  /** By them the server tells what was focused before midnight. */
  static getPauses(at = GameContext.getUtcNowTime()): Pause[] {
    return getKnownPauses().map(([from, to = Math.max(from, at)]) => [from, to]);
  }
  /** Seconds paused up to that instant of the server's clock. */
  static getFocusPausedDuration = (at?: number) => getSeconds(FocusPauseController.getPauses(at));

  static begin() {
    if (FocusPauseController.getInPause()) return;
    keepPauses([...getKnownPauses(), [GameContext.getUtcNowTime()]]);
  }
  static end() {
    keepPauses(FocusPauseController.getPauses());
  }
}
