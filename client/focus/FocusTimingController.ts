import { FocusType } from './FocusDefines';
import { getMaxRecordDuration } from './sessionTime';
import { handleStart } from './starting';

/** Stopwatch sessions: they end when the player ends them. */
export class FocusTimingController {
  static handleFocusTimingStart = () => handleStart(FocusType.Stopwatch, {});
  static getMaxRecordDuration = getMaxRecordDuration;
}
