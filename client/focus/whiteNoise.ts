/** What is heard during a session. On a phone the host plays it, so that it goes on behind the lock screen. */
import { TOLERATED_ABSENCE } from '../../rules/session';
import { AppContext } from '../core/AppContext';
import { BGMType } from '../core/BGMType';
import { ConfigName } from '../core/ConfigName';
import { features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { StorageItemKey } from '../core/StorageItemKey';
import { Logger } from '../framework/Logger';
import { vlt } from '../framework/vlt';
import { VeltariSDK } from '../toolkit/VeltariSDK';
import { getFocusType } from './choices';
import { FocusType } from './FocusDefines';
import { getCoolDownTime, getMaxRecordDuration } from './sessionTime';

const DEFAULT_CLIP = 'focusMusic01';
/** Seconds that a session without an end is played for. */
const STOPWATCH_LENGTH = 10_800;

const isPhone = () => AppContext.IS_ANDROID_PLATFORM || AppContext.IS_IOS_PLATFORM;
const getChosen = () => GameContext.getMember()?.current?.whiteNoise;

export const isSoundOn = () => vlt.storage.getBoolean(StorageItemKey.FOCUS_SOUND_STATE, true);
export const setSoundOn = (isOn: boolean) => vlt.storage.set(StorageItemKey.FOCUS_SOUND_STATE, isOn);

/** Whether the player has chosen one; unknown counts as chosen. */
export const checkFocusBgmState = () => !GameContext.getMember()?.current || Boolean(getChosen());
export const getFocusBgmUrl = (id: string | undefined) =>
  vlt.config.get(ConfigName.Sound, id)?.ResourceName || DEFAULT_CLIP;

export function playFocusSound() {
  if (!isSoundOn()) return;
  const isStopwatch = getFocusType() === FocusType.Stopwatch;
  if (isPhone()) return void playOnPhone(isStopwatch ? STOPWATCH_LENGTH : getCoolDownTime());
  features.AudioController.playBGM(BGMType.FOCUS);
  endWithSession();
}

/** A phone does so by itself. Behind another tab a page stands still, but for such timers. */
let ending: ReturnType<typeof setTimeout> | undefined;
function endIn(seconds: number) {
  clearTimeout(ending);
  if (!isPhone()) ending = setTimeout(stopFocusSound, seconds * 1000);
}
const getLeft = () =>
  getFocusType() === FocusType.Stopwatch ? getMaxRecordDuration() - getCoolDownTime() : getCoolDownTime();
export const endWithSession = () => endIn(getLeft());
/** A strict session has failed then. */
export const endWithPatience = () => endIn(Math.min(getLeft(), TOLERATED_ABSENCE + 1));

export function stopFocusSound() {
  clearTimeout(ending);
  if (!isPhone())
    features.AudioController.stopBGM(BGMType.FOCUS); // the town may be open, with a music of its own
  else if (getChosen()) VeltariSDK.stopLoopNativeMusic(getFocusBgmUrl(getChosen()));
}

async function playOnPhone(seconds: number) {
  if (!getChosen()) return;
  try {
    const path = `audio/${getFocusBgmUrl(getChosen())}`;
    const file = AppContext.IS_IOS_PLATFORM ? path : `${path}.mp3`; // iPhones add the end by themselves
    if (await vlt.res.loadAudio(path)) VeltariSDK.playLoopFocusMusic(file, seconds);
  } catch (error) {
    Logger.e('playLoopIosMusic err: ', error);
  }
}
