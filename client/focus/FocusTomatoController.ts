import type { IActivity } from '../../rules/member';
import { REFUSALS } from '../../rules/refusals';
import { ApiMethods } from '../core/ApiMethods';
import { GameContext } from '../core/GameContext';
import { GameIdentifier } from '../core/GameIdentifier';
import { StorageItemKey } from '../core/StorageItemKey';
import { vlt } from '../framework/vlt';
import { getCurrentActivity, isResting } from './activity';
import { deliver } from './delivery';
import { trainFailed } from './ending';
import { FocusType, TomatoActivityState, TomatoSliderType } from './FocusDefines';
import { getLimits } from './limits';
import { startWithPermission } from './permissions';
import { getRestExpireDuration } from './sessionTime';
import { handleStart } from './starting';

interface Setting {
  key: string;
  initial: number;
  unit: number;
  least: number;
  most: number;
}

/** Seconds, but for the number of phases. The server's limits come first. */
function getSetting(kind: TomatoSliderType): Setting {
  const limits = getLimits().focusPomodoro;
  switch (kind) {
    case TomatoSliderType.focus:
      return {
        key: StorageItemKey.TOMATO_FOCUS_DURATION,
        initial: 1500,
        unit: GameIdentifier.MIN_UNIT_TOMATO_SECONDS,
        least: limits.minDuration,
        most: limits.maxDuration,
      };
    case TomatoSliderType.rest:
      return {
        key: StorageItemKey.CONFIG_TOMATO_REST_SECONDS,
        initial: 300,
        unit: GameIdentifier.MIN_UNIT_TOMATO_REST_SECONDS,
        least: limits.minRestDuration,
        most: limits.maxRestDuration,
      };
    case TomatoSliderType.loop:
      return {
        key: StorageItemKey.CONFIG_TOMATO_TIMES,
        initial: 4,
        unit: 1,
        least: limits.minPomodoroCount,
        most: limits.maxPomodoroCount,
      };
  }
}

/** What was stored may lie outside the limits of today: the server would refuse it every time. */
function getValue(kind: TomatoSliderType): number {
  const { key, initial, least, most } = getSetting(kind);
  return Math.min(most, Math.max(least, vlt.storage.getNumber(key, initial)));
}
const setValue = (kind: TomatoSliderType, value: number) => vlt.storage.set(getSetting(kind).key, value);

/** Pomodoro sessions: focus and rest take turns. */
export class FocusTomatoController {
  static getConfigFocusSeconds = () => getValue(TomatoSliderType.focus);
  static setConfigFocusSeconds = (seconds: number) => setValue(TomatoSliderType.focus, seconds);
  static getConfigTomatoRestSeconds = () => getValue(TomatoSliderType.rest);
  static setConfigTomatoRestSeconds = (seconds: number) => setValue(TomatoSliderType.rest, seconds);
  static getConfigTomatoTimes = () => getValue(TomatoSliderType.loop);
  static setConfigTomatoTimes = (times: number) => setValue(TomatoSliderType.loop, times);

  static getTomatoMinDuration = (kind: TomatoSliderType) => getSetting(kind).least;
  static getTomatoMaxDuration = (kind: TomatoSliderType) => getSetting(kind).most;
  static getMinUnit = (kind: TomatoSliderType) => getSetting(kind).unit;
  static getTomatoFocusDurationAtStart = getValue;
  /** The highest value has a step of its own on the slider. */
  static getTomatoDurationBySlider(position: number, kind: TomatoSliderType): number {
    const { unit, least, most } = getSetting(kind);
    const value = least + (most - least + unit) * position;
    return Math.min(most, Math.floor(value / unit) * unit);
  }
  static getTomatoDurationSliderProgress(seconds: number): number {
    const { least, most } = getSetting(TomatoSliderType.focus);
    return (seconds - least) / (most - least);
  }

  static getTomatoState(activity?: IActivity | null): TomatoActivityState {
    if (!GameContext.getMember()) return TomatoActivityState.error;
    const one = activity === undefined ? getCurrentActivity() : activity;
    if (!one) return TomatoActivityState.noActivity;
    if (!one.pomodoroStatus) return TomatoActivityState.notTomatoActivity;
    return TomatoActivityState[one.pomodoroStatus];
  }
  static getRestExpireDuration = getRestExpireDuration;

  /** Begins a session, or its next phase. */
  static handleFocusTomatoStart(focusDuration: number) {
    FocusTomatoController.setConfigFocusSeconds(focusDuration);
    if (isResting()) return startWithPermission(() => void FocusTomatoController.focusPomodoroStartNext());
    handleStart(FocusType.Pomodoro, {
      focusDuration: FocusTomatoController.getConfigFocusSeconds(),
      restDuration: FocusTomatoController.getConfigTomatoRestSeconds(),
      pomodoroCount: FocusTomatoController.getConfigTomatoTimes(),
    });
  }
  static async focusPomodoroStartNext() {
    const tappedAt = GameContext.getUtcNowTime();
    const { errorCode } = await deliver(ApiMethods.FocusPomodoroStartNext, { tappedAt }, tappedAt);
    if (errorCode === REFUSALS.restExpired) await trainFailed();
  }
}
