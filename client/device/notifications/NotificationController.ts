import { NotificationSettingType } from '../../../rules/profile';
import { AppContext } from '../../core/AppContext';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { GameIdentifier } from '../../core/GameIdentifier';
import { FocusController } from '../../focus/FocusController';
import { FocusPauseController } from '../../focus/FocusPauseController';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import { NotificationIdentifies } from '../../toolkit/NotificationDefines';
import { isNotificationAvailable } from '../../toolkit/notificationHost';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { announceEnd, clearEndNotice, clearRunningNotices, showRunning, warnOfLeaving } from './focusNotices';

const { FOCUS_HIDE_TIPS_ID, FOCUS_HEADSUP_TIPS_ID } = NotificationIdentifies;
/** Their floating windows name the button differently. */
const OK_MAKERS = ['xiaomi', 'vivo', 'oppo'];

const isAndroidFrom = (level: number) => AppContext.IS_ANDROID_PLATFORM && VeltariSDK.getSdkVersion() >= level;
/** Android shows warnings over other apps by itself. */
const hasHeadsUp = () => isAndroidFrom(GameIdentifier.ANDROID_P_VERSION_INT + 1);

/** The phone's notifications: what a focus session shows there, what the member wants to hear of, the permission. */
export class NotificationController {
  /** Players are asked for the permission when they have something to be told of. */
  static needCheckFirstPermissionRequest = false;

  /** Before the campaign starts: its reminders come after this clearing. */
  static init() {
    VeltariSDK.clearAllNotification();
    NotificationController.listen();
    NotificationController.initFirstPermissionCheck();
    NotificationController.initHeadsUpNotifyParams();
    VeltariSDK.updateAllChannelInfo();
  }

  private static listen() {
    const { event } = vlt;
    const target = NotificationController;
    const stop = () => {
      clearRunningNotices();
      clearEndNotice();
    };
    event.offs(target);
    event.on(EventName.START_FOCUS, target.onStartFocus, target);
    event.on(EventName.FOCUS_START_COUNTDOWN_FAIL, target.onRunning, target);
    event.on(EventName.FOCUS_TIPS_FAIL, warnOfLeaving, target);
    event.on(EventName.TOMATO_START_REST, stop, target);
    event.on(EventName.TOMATO_START_REST, target.handleSuccessNotification, target);
    event.on(EventName.FOCUS_FINISH, stop, target);
    event.on(EventName.FOCUS_FAIL_WITH_POPUP, stop, target);
    event.on(EventName.FOCUS_SUCCESS, clearRunningNotices, target);
    event.on(EventName.GAME_ON_SHOW, target.onShow, target);
    event.on(EventName.Language_Changed, target.onLanguageChanged, target);
    event.on(EventName.CAMPAIGN_MEMBER_LAND_PROGRESS_UPDATE, target.onLandProgressUpdate, target);
  }

  static isNotificationAvailable = isNotificationAvailable;
  /** In rising order; also those that are never shown, since the phone lists their channels. */
  static getNotificationIdList(): number[] {
    return Object.values(NotificationIdentifies).filter((id) => typeof id === 'number');
  }
  static getSwitchStatusByType = (type: string): boolean => GameContext.getMember()?.notification?.[type] ?? true;

  static trainingStartNotification = showRunning;
  static handleSuccessNotification() {
    announceEnd(NotificationController.getSwitchStatusByType(NotificationSettingType.FOCUS_FINISH));
  }

  private static onStartFocus() {
    NotificationController.handleSuccessNotification();
    if (hasHeadsUp()) VeltariSDK.resetPopupWindowTime();
    vlt.event.emit(EventName.FOCUS_START_COUNTDOWN_FAIL);
  }
  private static onRunning() {
    if (FocusController.checkIsEasyToFail() || FocusPauseController.getInPause()) return;
    showRunning(FocusController.getCoolDownTime());
  }
  private static onShow() {
    VeltariSDK.clearNotifyMsgAndAlarmById(FOCUS_HIDE_TIPS_ID);
    VeltariSDK.clearNotifyMsgAndAlarmById(FOCUS_HEADSUP_TIPS_ID);
    if (AppContext.IS_TEST_PLATFORM && FocusController.checkFocusState())
      NotificationController.handleSuccessNotification();
  }
  private static onLanguageChanged() {
    NotificationController.initHeadsUpNotifyParams();
    VeltariSDK.updateAllChannelInfo();
  }

  /** Words for what Android shows while the app sleeps. */
  private static initHeadsUpNotifyParams() {
    if (!hasHeadsUp()) return;
    const content = i18n.t('Notification.training_hide_contentDesc');
    VeltariSDK.initHeadsUpNotifyParams(
      FOCUS_HEADSUP_TIPS_ID,
      i18n.t('Notification.training_hide_title'),
      i18n.t('Notification.training_hide_subTitle'),
      GameUtil.stringFormat(content, GameIdentifier.USE_OTHER_APP_FAILED_SECONDS),
      0,
    );
    VeltariSDK.initPopupWindowDescWord(i18n.t('PopupWindow.success.desc'), i18n.t('PopupWindow.fail.desc'));
    const saysOk = OK_MAKERS.includes(VeltariSDK.getMobileType().toLowerCase());
    VeltariSDK.setupPopupWindowInfo(i18n.t('PopupWindow.desc'), i18n.t(saysOk ? 'Btn.ok' : 'PopupWindow.btnDesc'));
  }

  static requestNotificationPermission() {
    if (!AppContext.IS_ANDROID_PLATFORM) VeltariSDK.initNotification();
    const isAsked = isAndroidFrom(GameIdentifier.ANDROID_TIRAMISU_VERSION_INT);
    if (isAsked && !VeltariSDK.checkAndroid13NotificationAuth()) VeltariSDK.applyAndroid13NotificationAuth();
  }

  private static initFirstPermissionCheck() {
    const clears = GameContext.getMember()?.campaignClearTimes ?? 0;
    NotificationController.needCheckFirstPermissionRequest = clears < 1 || (clears === 1 && !hasEnoughLand());
  }
  private static onLandProgressUpdate() {
    if (!NotificationController.needCheckFirstPermissionRequest) return;
    if (GameContext.getMember()?.campaignClearTimes !== 1 || !hasEnoughLand()) return;
    NotificationController.requestNotificationPermission();
    NotificationController.needCheckFirstPermissionRequest = false;
  }
}

const hasEnoughLand = () =>
  GameContext.getCampaign()?.reachLandProgress(GameIdentifier.NOTIFICATION_PERMISSION_OPEN_LAND_PROGRESS) ?? false;
