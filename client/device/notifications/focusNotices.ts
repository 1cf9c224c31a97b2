/** What a phone shows of a focus session: that it was left, that it runs, that a phase is over. */
import { TOLERATED_ABSENCE } from '../../../rules/session';
import { AppContext } from '../../core/AppContext';
import { GameContext } from '../../core/GameContext';
import { GameIdentifier } from '../../core/GameIdentifier';
import { getRunningActivity } from '../../focus/activity';
import { FocusController } from '../../focus/FocusController';
import { FocusType, TomatoActivityState } from '../../focus/FocusDefines';
import { FocusPauseController } from '../../focus/FocusPauseController';
import { FocusTomatoController } from '../../focus/FocusTomatoController';
import { getEnd, getMaxRecordDuration } from '../../focus/sessionTime';
import { i18n } from '../../framework/LanguageData';
import { GameUtil } from '../../toolkit/GameUtil';
import { NotificationIdentifies } from '../../toolkit/NotificationDefines';
import { VeltariSDK } from '../../toolkit/VeltariSDK';

const { FOCUS_HIDE_TIPS_ID, FOCUS_START_TIPS_ID, FOCUS_START_TIMING_TIPS_ID, FOCUS_SUCCESS_TIPS_ID } =
  NotificationIdentifies;

const isResting = () => FocusTomatoController.getTomatoState() === TomatoActivityState.rest;
/** A rest counts down to the end of its grace; players are told of its own end. */
const withoutGrace = (seconds: number) => seconds - FocusTomatoController.getRestExpireDuration();

export function clearRunningNotices() {
  VeltariSDK.iosStopWhiteListControl();
  VeltariSDK.clearNotifyMsgById(FOCUS_START_TIPS_ID);
  VeltariSDK.clearNotifyMsgById(FOCUS_START_TIMING_TIPS_ID);
}
export const clearEndNotice = () => VeltariSDK.clearNotifyMsgAndAlarmById(FOCUS_SUCCESS_TIPS_ID);

/** In a browser nothing excuses a strict player who is away: the end must not be promised to him. */
const isLostByLeaving = () =>
  AppContext.IS_TEST_PLATFORM &&
  FocusController.getInHardMode() &&
  FocusController.getCoolDownTime() > TOLERATED_ABSENCE;

/** The player has left the app. */
export function warnOfLeaving() {
  if (isResting() || FocusPauseController.getInPause()) return;
  if (isLostByLeaving()) clearEndNotice();
  const warning = getWarning();
  if (warning) VeltariSDK.pushNotificationImmediately(FOCUS_HIDE_TIPS_ID, ...warning, 0);
}

function getWarning(): [title: string, subTitle: string, content: string] | undefined {
  const { IS_ANDROID_PLATFORM, IS_IOS_PLATFORM, HAVE_IOS_PLATFORM_SCREEN_TIME_API } = AppContext;
  const words = (name: string): [string, string, string] => [
    i18n.t(`Notification.training.${name}.title`),
    i18n.t(`Notification.training.${name}.subTitle`),
    i18n.t(`Notification.training.${name}.contentDesc`),
  ];
  if (!FocusController.getInHardMode()) return words('easyMode');
  if (HAVE_IOS_PLATFORM_SCREEN_TIME_API) return undefined; // other apps are shut there
  if (IS_ANDROID_PLATFORM) {
    const isOld = VeltariSDK.getSdkVersion() < GameIdentifier.ANDROID_LOLLIPOP_VERSION_INT;
    if (isOld || VeltariSDK.hasUsageStatePermission()) return words('hideWithAuth');
  }
  const content = i18n.t(
    IS_IOS_PLATFORM ? 'Notification.training_hide_title.ios' : 'Notification.training_hide_contentDesc',
  );
  const seconds = GameIdentifier.HIDE_GAME_TRAINING_FAILED_SECONDS;
  return [
    i18n.t('Notification.training_hide_title'),
    i18n.t('Notification.training_hide_subTitle'),
    GameUtil.stringFormat(content, seconds),
  ];
}

/** Notifies of the end of the running phase, once it comes. */
export function announceEnd(isWanted: boolean) {
  const type = FocusController.getFocusType();
  if (FocusPauseController.getInPause()) return clearEndNotice(); // on another device, perhaps
  if (type === FocusType.Stopwatch) return;
  const activity = getRunningActivity();
  const isRest = type === FocusType.Pomodoro && isResting();
  const left = activity ? (getEnd(activity) - GameContext.getUtcNowTime()) / 1000 : 0;
  if (left <= 0) return clearEndNotice();
  const delay = AppContext.IS_TEST_PLATFORM ? left : Math.ceil(left); // phones want whole seconds
  if (AppContext.IS_IOS_PLATFORM) clearEndNotice(); // there the new one would stand beside the old one
  const [end, iosContent] = getEndTexts(type, isRest);
  VeltariSDK.pushNotification(
    FOCUS_SUCCESS_TIPS_ID,
    i18n.t(`${end}.title`),
    i18n.t(`${end}.subTitle`),
    i18n.t(AppContext.IS_IOS_PLATFORM ? `${end}.${iosContent}` : `${end}.contentDesc`),
    delay,
    FocusController.getCurrentNotifyType(),
    !isRest && !isWanted,
  );
}

function getEndTexts(type: FocusType, isRest: boolean): [texts: string, iosContent: string] {
  if (type === FocusType.Solo) return ['Notification.training.success', 'title.ios'];
  return [isRest ? 'Notification.tomatoRest.end' : 'Notification.tomatoFocus.success', 'content.ios'];
}

/** The running phase with its time; where the phone can shut other apps, that instead. */
export function showRunning(seconds: number) {
  const isRest = isResting();
  const isStopwatch = FocusController.getFocusType() === FocusType.Stopwatch;
  if (isRest || isStopwatch) clearRunningNotices();
  const isWatched = !isRest && FocusController.getInHardMode() && !FocusPauseController.getInPause();
  if (isWatched && AppContext.HAVE_IOS_PLATFORM_SCREEN_TIME_API) {
    return shutOtherApps(isStopwatch ? getMaxRecordDuration() : seconds);
  }
  const texts = isRest
    ? 'Notification.tomato.start'
    : isStopwatch
      ? 'Notification.timing.start'
      : 'Notification.training.start';
  VeltariSDK.pushTimerNotification(
    isStopwatch ? FOCUS_START_TIMING_TIPS_ID : FOCUS_START_TIPS_ID,
    i18n.t(`${texts}.title`),
    i18n.t(`${texts}.subTitle`),
    i18n.t(`${texts}.contentDesc`),
    isRest ? Math.max(0, withoutGrace(seconds)) : seconds,
    0,
    !isWatched,
  );
}

function shutOtherApps(seconds: number) {
  const start = FocusController.getCurrentActivity()?.start;
  if (!start) return;
  VeltariSDK.iosStartWhiteListControl(
    String(Date.parse(start) / 1000),
    String(seconds + FocusPauseController.getFocusPausedDuration()),
    String(FocusController.getUseWhiteList()),
  );
}
