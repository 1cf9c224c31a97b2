/** What a phone tells about the app's place on it while a session runs. */
import { AppContext } from '../core/AppContext';
import { EventName } from '../core/EventName';
import { features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { GameIdentifier } from '../core/GameIdentifier';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { VeltariSDK } from '../toolkit/VeltariSDK';
import { checkIsEasyToFail, noteLeaving, place, silenceWhenEasyToFail } from './absence';
import { getRunningActivity } from './activity';
import { holdForFailed, isHeldForFailed } from './ending';
import { FlipModeController } from './FlipModeController';
import { FocusNoticeType, ScreenAction } from './FocusDefines';
import { FocusPauseController } from './FocusPauseController';
import { InFocusFunctionController } from './InFocusFunctionController';
import { getCoolDownTime } from './sessionTime';
import { stopFocusSound } from './whiteNoise';

const TIP_SECONDS = 2;
/** The first report after the start comes before the phone knows whether its screen is on. */
let isFirstPause = true;
/** While the phone lies on its face. */
let brightness = 0;

export function listenToHost() {
  VeltariSDK.RegisterActionScreenOff(onScreenOff);
  VeltariSDK.RegisterHadPasswordActionScreenOff(onLocked);
  VeltariSDK.RegisterHadPasswordActionScreenPause(onUnlocked);
  VeltariSDK.RegisterActionScreenOn(onScreenOn);
  VeltariSDK.RegisterReturnFromOtherApp(tellReturn);
  VeltariSDK.RegisterActionHome(onHome);
  VeltariSDK.RegisterActionScreenPause(onPause);
  VeltariSDK.RegisterPopupWindowFail(onOtherAppSeen);
  VeltariSDK.RegisterWindowsFocusChanged(onWindowFocus);
  VeltariSDK.RegisterDeviceFaceFlip(onFlip);
  VeltariSDK.RegisterExactAlarmAuthRefresh(onAlarmPermission);
}

const onScreenOff = () => setScreen(ScreenAction.Off);
const onLocked = () => setScreen(ScreenAction.Off, true);
const onUnlocked = () => setScreen(ScreenAction.On, false);
function onScreenOn() {
  if (place.screen === ScreenAction.Off) setScreen(ScreenAction.On);
}

function setScreen(screen: ScreenAction, isLocked = place.isLocked) {
  place.screen = screen;
  place.isLocked = isLocked;
}

const tellReturn = () => GameContext.showTips(i18n.t('tips.returnFromOtherApp'), TIP_SECONDS);

function onHome() {
  if (!AppContext.IS_IOS_PLATFORM || !getRunningActivity()) return;
  if (place.isInFront || place.screen !== ScreenAction.Normal) return;
  silenceWhenEasyToFail();
  place.wasHomePressed = true;
}

/** The app was left, and the screen may be on. */
function onPause() {
  noteLeaving();
  if (!getRunningActivity()) return;
  if (!AppContext.IS_ANDROID_PLATFORM) {
    if (place.screen === ScreenAction.Normal) vlt.event.emit(EventName.FOCUS_TIPS_FAIL);
    return;
  }
  if (!isFirstPause && !VeltariSDK.isScreenOn()) return;
  isFirstPause = false;
  vlt.event.emit(EventName.FOCUS_TIPS_FAIL);
  silenceWhenEasyToFail();
}

/** The coming return decides what becomes of it. */
function onOtherAppSeen() {
  if (isHeldForFailed() || !getRunningActivity()) return;
  noteLeaving();
  holdForFailed();
  stopFocusSound();
}

function onWindowFocus(_name: string, { hasFocusStr }: { hasFocusStr: string }) {
  if (hasFocusStr !== 'false' || !getRunningActivity()) return;
  noteLeaving();
  const isNoticeKept =
    AppContext.IS_ANDROID_PLATFORM && VeltariSDK.getSdkVersion() > GameIdentifier.ANDROID_P_VERSION_INT;
  const left = getCoolDownTime();
  if (!isNoticeKept || left <= 0 || checkIsEasyToFail() || FocusPauseController.getInPause()) return;
  features.NotificationController.trainingStartNotification(left);
}

/** On its face the phone goes dark, unless the player wants to see it. */
function onFlip(_name: string, { flipRes }: { flipRes: string }) {
  const [isDown, keepsBrightness] = flipRes.split(';').map((flag) => flag === 'true');
  if (isDown) {
    if (!getRunningActivity()) return;
    brightness = VeltariSDK.getBrightness() ?? 0;
    if (!keepsBrightness) VeltariSDK.setBrightness(0);
    FlipModeController.confirmFlipModePage();
    return;
  }
  if ((VeltariSDK.getBrightness() ?? 0) <= brightness) {
    if (!keepsBrightness) VeltariSDK.setBrightness(brightness);
    brightness = 0;
  }
  if (!getRunningActivity()) VeltariSDK.stopFlipManager();
}

function onAlarmPermission(_name: string, { isAuth }: { isAuth: string }) {
  const isNeeded = VeltariSDK.getSdkVersion() >= GameIdentifier.ANDROID_UPSIDE_DOWN_CAKE_VERSION_INT;
  if (isAuth === 'true' || !isNeeded || !GameContext.isFocusTutorialComplete()) return;
  InFocusFunctionController.setCurrentNotifySelectId(FocusNoticeType.no_remind);
}
