/** Notes when the app is left while a session runs, and judges each return. */
import { AppContext } from '../core/AppContext';
import { EventName } from '../core/EventName';
import { features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { GameIdentifier } from '../core/GameIdentifier';
import { PageID } from '../core/PageID';
import { Logger } from '../framework/Logger';
import { vlt } from '../framework/vlt';
import { NotificationIdentifies } from '../toolkit/NotificationDefines';
import { VeltariSDK } from '../toolkit/VeltariSDK';
import { getRunningActivity, isKeptHere, isResting } from './activity';
import { getInHardMode } from './choices';
import { holdForFailed, isHeldForFailed, trainFailed, trainSuccess } from './ending';
import { ScreenAction } from './FocusDefines';
import { FocusPauseController } from './FocusPauseController';
import { askTime } from './serverTime';
import { getCoolDownTime, getEnd, getLeaveTime, isSeenSince, setLeaveTime } from './sessionTime';
import { type Absence, judge } from './verdict';
import { getUseWhiteList, setWhiteListTakeEffect } from './whitelist';
import { checkFocusBgmState, endWithPatience, endWithSession, playFocusSound, stopFocusSound } from './whiteNoise';

interface Place {
  isInFront: boolean;
  /** When the app was last seen leaving; none once a return was judged. */
  leftAt?: number;
  /** Returns of which it is not yet known whether the player was away for too long. */
  unjudged: number;
  screen: ScreenAction;
  isLocked: boolean;
  wasHomePressed: boolean;
  /** A session found at the start of the app is looked at first. */
  isRestoring: boolean;
}
const atStart = {
  isInFront: true,
  leftAt: undefined,
  unjudged: 0,
  screen: ScreenAction.Normal,
  isLocked: false,
  wasHomePressed: false,
};

/** What the phone has told of the app's place on it. */
export const place: Place = { ...atStart, isRestoring: false };
export const resetPlace = (isRestoring: boolean) => Object.assign(place, atStart, { isRestoring });

const isPhone = () => AppContext.IS_ANDROID_PLATFORM || AppContext.IS_IOS_PLATFORM;
export const schedule = (change?: { needStop?: boolean; isFromContinue?: boolean }) =>
  vlt.event.emit(EventName.ADJUST_FOCUS_SCHEDULE, change);

export function noteLeaving() {
  if (place.isRestoring) return;
  place.leftAt = GameContext.getUtcNowTime();
  if (getRunningActivity() && !isHeldForFailed()) setLeaveTime();
}

/** Strict, and nothing could excuse leaving. */
export function checkIsEasyToFail(): boolean {
  if (!getInHardMode() || isResting() || getUseWhiteList()) return false;
  if (AppContext.IS_ANDROID_PLATFORM) return !VeltariSDK.hasUsageStatePermission();
  return AppContext.IS_IOS_PLATFORM && !AppContext.HAVE_IOS_PLATFORM_SCREEN_TIME_API;
}

/** The session will hardly survive: nothing may promise its end any more. */
export function silenceWhenEasyToFail() {
  if (!checkIsEasyToFail()) return;
  VeltariSDK.clearNotifyMsgAndAlarmById(NotificationIdentifies.FOCUS_SUCCESS_TIPS_ID);
  stopFocusSound();
}

export function onGameHide() {
  const isRunning = getRunningActivity() !== undefined;
  noteLeaving();
  if (isRunning && !place.isRestoring) {
    if (!isResting()) VeltariSDK.saveNativeWhiteList();
    schedule({ needStop: true });
  }
  const isFocusPageOpen = vlt.ui.isPageOpen(PageID.FocusPage);
  if (!isPhone()) {
    if (!isFocusPageOpen) vlt.audio.pause();
    if (isRunning && isLostByLeaving()) endWithPatience();
    if (isRunning && place.screen !== ScreenAction.Off) vlt.event.emit(EventName.FOCUS_TIPS_FAIL);
  } else if (isRunning) VeltariSDK.setIosFocusAudioSession();
  else {
    VeltariSDK.setIosNormalAudioSession();
    if (AppContext.IS_ANDROID_PLATFORM && !isFocusPageOpen) vlt.audio.pause();
  }
  place.isInFront = false;
  VeltariSDK.startBgRefresh();
}

export function onGameShow() {
  VeltariSDK.endBgRefresh();
  if (!AppContext.IS_IOS_PLATFORM && !vlt.ui.isPageOpen(PageID.FocusPage)) vlt.audio.resume();
  const wasScreenOff = !place.wasHomePressed && place.screen !== ScreenAction.Normal;
  place.isInFront = true;
  place.wasHomePressed = false;
  place.screen = place.isLocked ? ScreenAction.Off : ScreenAction.Normal;
  if (getRunningActivity()) endWithSession();
  void comeBack(wasScreenOff);
}

const isLostByLeaving = () => getInHardMode() && !isResting() && !FocusPauseController.getInPause() && isKeptHere();

async function comeBack(wasScreenOff: boolean) {
  const { leftAt } = place;
  if (leftAt !== undefined && (getRunningActivity() || isSeenSince(leftAt)) && !place.isRestoring) {
    place.unjudged += 1;
    const wasPaused = FocusPauseController.getInPause(); // the player may end it before the answer is there
    const cameBack = vlt.timer.now();
    await askTime();
    place.unjudged -= 1;
    const sinceReturn = vlt.timer.now() - cameBack; // waiting for the answer is no absence
    VeltariSDK.updateTrainCoolDownTime(getCoolDownTime());
    judgeReturn({ leftAt, backAt: GameContext.getUtcNowTime() - sinceReturn }, wasScreenOff, wasPaused);
  }
  if (place.leftAt === leftAt) place.leftAt = undefined; // or the app was left again meanwhile
  if (!getRunningActivity() || !checkIsEasyToFail()) return;
  features.NotificationController.handleSuccessNotification();
  if (!checkFocusBgmState() || FocusPauseController.getInPause() || isHeldForFailed()) return;
  stopFocusSound();
  playFocusSound();
}

function judgeReturn(absence: Absence, wasScreenOff: boolean, wasPaused: boolean) {
  if (!getRunningActivity()) return; // ended meanwhile, on another device
  const isFree = wasPaused || !getInHardMode() || isResting() || !isKeptHere();
  if (isFree) return goOn();
  const isWatched = VeltariSDK.hasUsageStatePermission();
  if (isWatched && VeltariSDK.getSdkVersion() > GameIdentifier.ANDROID_P_VERSION_INT) return judgeByOverlay();
  if (isHeldForFailed()) void trainFailed();
  else if (isWatched || wasScreenOff) goOn();
  else {
    const seenLast = Math.max(absence.leftAt, getLeaveTime() ?? 0); // in another tab, perhaps
    checkTrainShowStateLogic(seenLast, false, absence.backAt);
  }
}

function goOn() {
  holdForFailed(false);
  schedule();
}

/** Android has watched which apps were in front. */
function judgeByOverlay() {
  if (VeltariSDK.checkPopupWindowAlarmSuccess()) return goOn();
  Logger.d('another app was used');
  void trainFailed();
}

export function checkTrainShowStateLogic(leftAt: number, isFromContinue = false, backAt = GameContext.getUtcNowTime()) {
  const activity = getRunningActivity();
  if (!activity) return;
  const verdict = judge({
    end: getEnd(activity),
    leftAt: Math.min(leftAt, backAt), // by a clock that was wrong then
    backAt,
    isStrict: getInHardMode() && !FocusPauseController.getInPause(),
  });
  if (verdict === 'succeed') void trainSuccess();
  else if (verdict === 'fail' && !isExcusedByPhone()) void trainFailed();
  else schedule({ isFromContinue });
}

/** Newer iPhones keep other apps away by themselves; older ones trust in the list of allowed apps. */
function isExcusedByPhone() {
  const isAllowed = getUseWhiteList() && AppContext.IS_IOS_PLATFORM;
  if (isAllowed) setWhiteListTakeEffect();
  return isAllowed || AppContext.HAVE_IOS_PLATFORM_SCREEN_TIME_API;
}
