/** What the phone is asked for before a session starts. Each asks back when it is answered, and tells whether it asked. */
import type { CommonAlertArgs } from '../core/Alerts';
import { AppContext } from '../core/AppContext';
import { GameContext } from '../core/GameContext';
import { GameIdentifier } from '../core/GameIdentifier';
import { PageID } from '../core/PageID';
import { PageLayer } from '../core/PageLayer';
import { StorageItemKey } from '../core/StorageItemKey';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { HostEvent } from '../toolkit/HostEvent';
import { VeltariSDK } from '../toolkit/VeltariSDK';
import { getInHardMode } from './choices';
import { OptimizeScene } from './FocusDefines';
import { OptimizeController } from './OptimizeController';

const { ANDROID_LOLLIPOP_VERSION_INT, ANDROID_TIRAMISU_VERSION_INT, ANDROID_UPSIDE_DOWN_CAKE_VERSION_INT } =
  GameIdentifier;
const { REQUEST_IOS_NOTIFY_ONCE, REQUEST_NOTIFY_NOT_SHOW_AGAIN } = StorageItemKey;

/** Runs the start at once, or after the player has dealt with what the phone still needs. */
export function startWithPermission(start: () => void) {
  const isAsked = showRequestNotifyPage(start) || (!AppContext.IS_IOS_PLATFORM && showPermissionPage(start));
  if (!isAsked) start();
}

export function showPermissionPage(onFinish: () => void, forWhitelist = false): boolean {
  const isWatched = AppContext.IS_ANDROID_PLATFORM || AppContext.IS_TEST_PLATFORM;
  if (!isWatched || !GameContext.isFocusTutorialComplete()) return false;
  if (forWhitelist) return !OptimizeController.checkDefiniteAuth() && showOldPermissionPage(onFinish, true);
  const needsNotices = VeltariSDK.getSdkVersion() >= ANDROID_TIRAMISU_VERSION_INT;
  if (!needsNotices || VeltariSDK.checkAndroid13NotificationAuth()) return showOldPermissionPage(onFinish);
  vlt.event.offs(ANDROID_NOTICES);
  vlt.event.on(
    HostEvent.ANDROID_13_NOTIFICATION_AUTH,
    () => {
      vlt.event.offs(ANDROID_NOTICES);
      if (!showOldPermissionPage(onFinish)) onFinish();
    },
    ANDROID_NOTICES,
  );
  VeltariSDK.applyAndroid13NotificationAuth();
  return true;
}
const ANDROID_NOTICES = 'android13NotificationAuth';

/** `onFinish` runs only when the player confirms the page. */
export function showOldPermissionPage(onFinish: () => void, forWhitelist = false, forHardMode = false): boolean {
  const isStrict = forHardMode || getInHardMode();
  if (!forWhitelist && (!isStrict || VeltariSDK.getSdkVersion() < ANDROID_LOLLIPOP_VERSION_INT)) return false;
  if (!forWhitelist && OptimizeController.checkDefiniteAuth()) return false;
  const scene = forWhitelist ? OptimizeScene.WhenWhiteList : OptimizeScene.WhenFocus;
  const onClose = (isConfirmed?: boolean) => isConfirmed && onFinish();
  vlt.ui.open(PageID.OptimizeSettingPage, { scene, onClose }, PageLayer.POPUP);
  return true;
}

/** iPhones and browsers: before the first session of his own the player is asked once. Any answer starts it. */
function showRequestNotifyPage(onFinish: () => void): boolean {
  const isAnswered =
    vlt.storage.getBoolean(REQUEST_IOS_NOTIFY_ONCE) || vlt.storage.getBoolean(REQUEST_NOTIFY_NOT_SHOW_AGAIN);
  if (isAnswered || !GameContext.isFocusTutorialComplete()) return false;
  const isAskable = AppContext.IS_IOS_PLATFORM
    ? !OptimizeController.checkDefiniteAuth()
    : VeltariSDK.mayAskForNotices();
  if (!isAskable) return false;
  const ask = () => {
    VeltariSDK.initNotification();
    vlt.storage.set(REQUEST_IOS_NOTIFY_ONCE, true);
    closeAlert();
    onFinish();
  };
  const refuse = () => {
    vlt.storage.set(REQUEST_NOTIFY_NOT_SHOW_AGAIN, true);
    closeAlert();
    onFinish();
  };
  /** Without the phone's leave, an iPhone would stay silent; a browser rings all the same. */
  const askAgain = () => {
    closeAlert();
    openAlert({
      title: i18n.t('train.denyNotify.title'),
      desc: i18n.t('train.denyNotify.desc'),
      leftBtnLabel: i18n.t('train.denyNotify.notShowAgain'),
      onLeftBtnClick: refuse,
      rightBtnLabel: i18n.t('train.denyNotify.sure'),
      onRightBtnClick: ask,
    });
  };
  const notNow = AppContext.IS_IOS_PLATFORM ? askAgain : refuse;
  openAlert({
    title: i18n.t('train.requestNotify.title'),
    desc: i18n.t('train.requestNotify.desc'),
    leftBtnLabel: i18n.t('train.requestNotify.cancel'),
    onLeftBtnClick: notNow,
    noCloseBtn: true,
    blockNoClick: true,
    rightBtnLabel: i18n.t('train.requestNotify.sure'),
    onRightBtnClick: ask,
  });
  return true;
}

/** Newer phones ring on time only with a permission of its own. */
export const needCheckExactAlarmAuth = () =>
  (AppContext.IS_ANDROID_PLATFORM || AppContext.IS_TEST_PLATFORM) &&
  VeltariSDK.getSdkVersion() >= ANDROID_UPSIDE_DOWN_CAKE_VERSION_INT &&
  !VeltariSDK.checkExactAlarmAuth();
export const checkScheduleExactAlarmPermission = () =>
  GameContext.isFocusTutorialComplete() && needCheckExactAlarmAuth();

export function exactAlarmAuthPopup(onGranted: () => void, onRefused: () => void, onCancelled: () => void) {
  const key = 'exactAlarmAuthPopup';
  openAlert({
    title: i18n.t('train.requestSchedule.title'),
    desc: i18n.t('train.requestSchedule.desc'),
    noCloseBtn: true,
    blockNoClick: true,
    leftBtnLabel: i18n.t('train.requestSchedule.cancel'),
    onLeftBtnClick() {
      closeAlert();
      onCancelled();
    },
    rightBtnLabel: i18n.t('train.requestSchedule.sure'),
    onRightBtnClick() {
      closeAlert();
      vlt.event.offs(key);
      vlt.event.on(
        HostEvent.ON_EXACT_ALARM_AUTH_REFRESH,
        (_, { isAuth }) => {
          vlt.event.offs(key);
          GameContext.closeWaitingAlert();
          if (isAuth === 'true') onGranted();
          else onRefused();
        },
        key,
      );
      GameContext.showWaitingAlert();
      VeltariSDK.requestExactAlarmAuth();
    },
  });
}

const openAlert = (args: CommonAlertArgs) => vlt.ui.open(PageID.CommonAlert, args);
const closeAlert = () => vlt.ui.close(PageID.CommonAlert);
