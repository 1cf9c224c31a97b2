import { getGuideDuration } from '../../rules/session';
import { TutorialQuestCondition } from '../../rules/tutorial';
import { AppContext } from '../core/AppContext';
import { ConfigName } from '../core/ConfigName';
import { EventName } from '../core/EventName';
import { features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { GameIdentifier } from '../core/GameIdentifier';
import { StorageItemKey } from '../core/StorageItemKey';
import { vlt } from '../framework/vlt';
import { GameUtil } from '../toolkit/GameUtil';
import { NotificationIdentifies } from '../toolkit/NotificationDefines';
import { TimeUtil } from '../toolkit/TimeUtil';
import { VeltariSDK } from '../toolkit/VeltariSDK';
import * as absence from './absence';
import { getCurrentActivity, getRunningActivity } from './activity';
import * as choices from './choices';
import * as companion from './companion';
import * as ending from './ending';
import { FocusType, TomatoSliderType } from './FocusDefines';
import { FocusPauseController } from './FocusPauseController';
import { FocusTomatoController } from './FocusTomatoController';
import { listenToHost } from './hostReports';
import { InFocusFunctionController } from './InFocusFunctionController';
import { getLimits } from './limits';
import * as permissions from './permissions';
import { continueDoActivity } from './restore';
import { sharePauses } from './serverTime';
import * as sessionTime from './sessionTime';
import { handleStart } from './starting';
import { startWatching } from './watch';
import * as whitelist from './whitelist';
import * as whiteNoise from './whiteNoise';

const { FOCUS_START_TIPS_ID, FOCUS_START_TIMING_TIPS_ID, FOCUS_SUCCESS_TIPS_ID } = NotificationIdentifies;

/** The member's one focus session, from its preparation to its reward. All times follow the server's clock. */
export class FocusController {
  static init() {
    choices.adoptSession();
    if (AppContext.HAVE_IOS_PLATFORM_SCREEN_TIME_API) VeltariSDK.iosStopWhiteListControl();
    listenToHost();
    vlt.event.offs(FocusController);
    vlt.event.on(EventName.GAME_ON_HIDE, absence.onGameHide, FocusController);
    vlt.event.on(EventName.GAME_ON_SHOW, absence.onGameShow, FocusController);
    vlt.event.on(EventName.ResDataRefreshCurrentActivity, sharePauses, FocusController);
    sharePauses();
    absence.resetPlace(getCurrentActivity() !== null);
    if (!getRunningActivity()) whitelist.resetWhiteList();
    startWatching();
  }
  static continueDoActivity = continueDoActivity;

  static getCurrentActivity = getCurrentActivity;
  static checkFocusState = () => getRunningActivity() !== undefined;
  static getActivityAlreadyFailed = ending.isHeldForFailed;

  static getFocusType = choices.getFocusType;
  static setFocusType = choices.setFocusType;
  static getInHardMode = choices.getInHardMode;
  static setInHardMode = choices.setInHardMode;

  static getCoolDownTime = sessionTime.getCoolDownTime;
  static getFocusSuccessDuration = sessionTime.getFocusSuccessDuration;
  static getFailRemainTime = sessionTime.getFailRemainTime;

  // Length of a countdown
  static getMinDuration = () => getLimits().focusSolo.minDuration;
  static getMaxDuration = () => getLimits().focusSolo.maxDuration;
  static getSoloDurationBySlider(position: number): number {
    const unit = GameIdentifier.MIN_UNIT_FOCUS_SOLO_SECONDS;
    const least = FocusController.getMinDuration();
    return Math.floor((least + (FocusController.getMaxDuration() - least) * position) / unit) * unit;
  }
  static getSoloDurationSliderProgress(seconds: number): number {
    const least = FocusController.getMinDuration();
    return (seconds - least) / (FocusController.getMaxDuration() - least);
  }
  static getGuideFocusDuration = () => getGuideDuration(GameContext.getMember()?.focusSoloTimes ?? 0);
  static getSoloFocusDurationAtStart(): number {
    if (!GameContext.isFocusTutorialComplete()) return FocusController.getGuideFocusDuration();
    const chosen = vlt.storage.getNumber(StorageItemKey.SOLO_FOCUS_DURATION, 0);
    return Math.min(FocusController.getMaxDuration(), Math.max(FocusController.getMinDuration(), chosen));
  }
  /** None on a stopwatch. */
  static getRecentFocusDuration(kind: FocusType): number {
    if (kind === FocusType.Stopwatch) return 0;
    return kind === FocusType.Solo
      ? FocusController.getSoloFocusDurationAtStart()
      : FocusTomatoController.getTomatoFocusDurationAtStart(TomatoSliderType.focus);
  }
  /** In words: "25 M" would read like millions among other rewards. */
  static formatDevelopTime(seconds: number): string {
    const [amount, unit] =
      seconds < 60 ? [seconds, TimeUtil.getSecondUnit()] : [seconds / 60, TimeUtil.getMinuteUnit()];
    return `${Math.floor(amount)}${GameUtil.getLanguageUnitSpace()}${unit}`;
  }

  /** Before the first move to a new land, people focus when the guide asks for it. */
  static isFocusAvailable(): boolean {
    const quest = vlt.config.get(ConfigName.TutorialQuest, GameContext.getMember()?.tutorialQuest.questId);
    return GameContext.hasResetCampaignOnce() || quest?.ObjectiveType === TutorialQuestCondition.FOCUS_SUCCESS_TIMES;
  }
  static handleFocusSoloStart(duration: number) {
    if (duration >= FocusController.getMinDuration()) vlt.storage.set(StorageItemKey.SOLO_FOCUS_DURATION, duration);
    handleStart(FocusType.Solo, { duration });
  }

  static trainSuccess = ending.trainSuccess;
  static trainFailed = ending.trainFailed;
  static trainRevive = ending.trainRevive;
  static trainGiveUp = ending.trainGiveUp;
  static claimReward = ending.claimReward;
  static showTrainFailPage = ending.showTrainFailPage;

  /** Time stands still, and the player may do what he likes. */
  static pause() {
    const isStanding = ending.isHeldForFailed() || sessionTime.isStopwatchFull();
    if (!getRunningActivity() || isStanding || FocusTomatoController.getTomatoState() === 'rest') return;
    FocusPauseController.begin();
    sharePauses();
    features.TrackingManager.focusPaused();
    VeltariSDK.iosStopWhiteListControl();
    VeltariSDK.clearNotifyMsgById(FOCUS_START_TIPS_ID);
    VeltariSDK.clearNotifyMsgById(FOCUS_START_TIMING_TIPS_ID);
    VeltariSDK.clearNotifyMsgAndAlarmById(FOCUS_SUCCESS_TIPS_ID);
    whiteNoise.stopFocusSound();
    vlt.event.emit(EventName.FOCUS_PAUSE_CHANGED);
  }
  static resume() {
    FocusPauseController.end();
    sharePauses();
    absence.schedule();
    whiteNoise.stopFocusSound();
    if (whiteNoise.checkFocusBgmState()) whiteNoise.playFocusSound();
    vlt.event.emit(EventName.START_FOCUS);
  }
  static checkIsEasyToFail = absence.checkIsEasyToFail;

  static showPermissionPage = permissions.showPermissionPage;
  static showOldPermissionPage = permissions.showOldPermissionPage;
  static needCheckExactAlarmAuth = permissions.needCheckExactAlarmAuth;
  static checkScheduleExactAlarmPermission = permissions.checkScheduleExactAlarmPermission;
  static exactAlarmAuthPopup = permissions.exactAlarmAuthPopup;
  static getCurrentNotifyType = InFocusFunctionController.getCurrentNotifySelectId;

  static getUseWhiteList = whitelist.getUseWhiteList;
  static setUseWhiteList = whitelist.setUseWhiteList;
  static resetWhiteList = whitelist.resetWhiteList;
  static getCurrentUseWhiteListTimes = whitelist.getCurrentUseWhiteListTimes;
  static getMaxUseWhiteListTimes = whitelist.getMaxUseWhiteListTimes;
  static getLocalWhiteListStr = whitelist.getLocalWhiteListStr;
  static getLocalWhiteListArray = whitelist.getLocalWhiteListArray;
  static getWhiteListCostList = whitelist.getWhiteListCostList;
  static getWhitelistTitleName = whitelist.getWhitelistTitleName;

  static checkFocusBgmState = whiteNoise.checkFocusBgmState;
  static getFocusBgmUrl = whiteNoise.getFocusBgmUrl;
  static playFocusSound = whiteNoise.playFocusSound;
  static stopFocusSound = whiteNoise.stopFocusSound;

  static syncFocusData = companion.syncFocusData;
  static syncVeltariAccount = companion.syncVeltariAccount;
}
