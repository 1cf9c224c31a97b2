import type { IResponse } from '../../rules/answer';
import { getCampaignDate, getCampaignProcessDays } from '../../rules/calendar';
import * as hex from '../../rules/hex';
import { ApiMethods } from '../core/ApiMethods';
import { AppContext } from '../core/AppContext';
import { ConfigName } from '../core/ConfigName';
import { EventName } from '../core/EventName';
import { features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { reload } from '../core/LocalData';
import { NetManager } from '../core/NetManager';
import { PageID } from '../core/PageID';
import { getPresence, hasReadMore } from '../core/presence';
import { isClockMoved } from '../core/ServerClock';
import { TimerCategory } from '../core/TimerController';
import { AwaitTo } from '../framework/AwaitTo';
import { i18n } from '../framework/LanguageData';
import { Logger, LogTag } from '../framework/Logger';
import { Timer } from '../framework/Timer';
import { vlt } from '../framework/vlt';
import { TimeUtil } from '../toolkit/TimeUtil';
import { AttributeController } from './AttributeController';
import { afterReplay } from './afterReplay';
import { CampaignCacheController } from './CampaignCacheController';
import { CampaignConst } from './CampaignConst';
import { CampaignMemberController } from './CampaignMemberController';
import type { CampaignModel } from './CampaignModel';
import { CampaignProgressController } from './CampaignProgressController';
import * as requests from './campaignRequests';
import * as cellBuffs from './cellBuffs';
import { earn } from './earning';
import { checkEnterCampaignFail } from './failedMove';
import * as mapPage from './mapPage';
import { relocate, resumeJourney, showEnterDialog } from './relocation';
import { hasMovedOn } from './remembered';

const EARN_INTERVAL = 300;
const AFTER_RETURN = 1000;

/** Keeps the campaign in step with the server and with the clock. */
export class CampaignManager {
  /** The map's progress bars ask it too. Off while the campaign catches up after a rest in the background. */
  static showResEffect = true;
  /** The login brought earnings of the time away. */
  static showOfflineEarning = false;
  private static disableRefresh = false;
  private static duringRefresh = false;
  /** The clock does not ask again until the next regular refresh has worked. */
  private static hasRefreshFailed = false;

  // The map's shape and the calendar
  static getMapCellCount = hex.getMapCellCount;
  static getMapRowCount = hex.getMapRowCount;
  static getMapColCount = hex.getMapColCount;
  static stringifyMapCellId = hex.stringifyMapCellId;
  static parseMapCellId = hex.parseMapCellId;
  static isCellIndexValid = hex.isCellIndexValid;
  static getCellDirDelta = hex.getCellDirDelta;
  static getGridPosition = hex.getGridPosition;
  static getMapBorderCell = hex.getMapBorderCell;
  static getCampaignDate = getCampaignDate;
  static getCampaignProcessDays(processTime: number): number {
    return getCampaignProcessDays(processTime, GameContext.serverConfig.campaign.timeConversionRate);
  }
  static getCampaignDays(campaign: Pick<CampaignModel, 'getProcessTime' | 'startDays'>): number {
    return CampaignManager.getCampaignProcessDays(campaign.getProcessTime()) + campaign.startDays;
  }

  // Requests
  static create = requests.create;
  static join = requests.join;
  static timeJump = requests.timeJump;
  static confirmTimeJumpRewards = requests.confirmTimeJumpRewards;
  static claimOfflineEarning = requests.claimOfflineEarning;

  // The open map and what lies over it
  static get Page() {
    return mapPage.getMapPage();
  }
  static setCampaignPage = mapPage.setCampaignPage;
  static addToLayer = mapPage.addToLayer;
  static addToCampBoard = mapPage.addToCampBoard;
  static getCameraZoomRatio = mapPage.getCameraZoomRatio;
  static releaseCampaign = mapPage.releaseCampaign;
  static showMainInterface = mapPage.showMainInterface;
  static HideMainInterface = mapPage.hideMainInterface;
  static hideMainUI = mapPage.hideMainUI;

  // Land, its names and what it does to its surroundings
  static getCellName = cellBuffs.getCellName;
  static getCellDesc = cellBuffs.getCellDesc;
  static getCellBuffRangeDesc = cellBuffs.getCellBuffRangeDesc;
  static isCellBuffTakeEffect = cellBuffs.isCellBuffTakeEffect;
  static getInfluencedCellBuff = cellBuffs.getInfluencedCellBuff;
  static getInfluencedEnvAttributes = cellBuffs.getInfluencedEnvAttributes;
  static getMapBuildingEarnRate = cellBuffs.getMapBuildingEarnRate;
  static getEnvBuffDescList(buffs: Readonly<Record<string, readonly string[]>>): string[] {
    return cellBuffs.describeBuffs(buffs, AttributeController.getAttributeDesc);
  }
  /** Of a stage, or of the player's campaign. */
  static getCampaignName(stageId?: string): string {
    const campaign = GameContext.getCampaign();
    const stage = vlt.config.get(ConfigName.Stage, stageId ?? campaign?.stageId);
    const [firstGroup] = Object.values(campaign?.quest ?? {});
    return i18n.t(`Campaign.name.${stage?.Name ?? firstGroup?.mainQuestConfig?.Name ?? ''}`);
  }

  static init() {
    vlt.event.offs(CampaignManager);
    vlt.event.on(
      EventName.GAME_ON_HIDE,
      () => features.CampaignQuestController.questClearNotification(),
      CampaignManager,
    );
    vlt.event.on(
      EventName.GAME_ON_SHOW,
      () => {
        if (hasMovedOn()) return reload(); // in another tab: what waits here is old
        if (!CampaignManager.disableRefresh)
          AwaitTo.wait(CampaignManager.catchUp(), true, 'the return to the campaign');
      },
      CampaignManager,
    );
  }

  static get DisableRefresh() {
    return CampaignManager.disableRefresh;
  }
  static setDisableRefresh(disabled: boolean) {
    CampaignManager.disableRefresh = disabled;
  }

  /** Asks for what has changed; gives nothing while another request runs. `full`: after a long time. */
  static async refresh(showAlert = false, full = false): Promise<IResponse | undefined> {
    if (CampaignManager.disableRefresh || CampaignManager.duringRefresh || NetManager.existRequest()) return undefined;
    CampaignManager.duringRefresh = true;
    const isSilent = !showAlert && !full;
    if (isSilent) Logger.removeTag(LogTag.Api);
    const [, answer] = await AwaitTo.default(
      NetManager.request(ApiMethods.CampaignRefresh, getRefreshBody(full), undefined, showAlert),
    );
    if (isSilent) Logger.addTag(LogTag.Api);
    CampaignManager.duringRefresh = false;
    CampaignManager.hasRefreshFailed = !answer?.isSuccess;
    CampaignCacheController.showOwnDeeds();
    const isOwed = answer?.data?.showOfflineEarning;
    if (answer?.isSuccess && !isOwed) vlt.ui.close(PageID.OfflineEarningView); // he has read it on another device
    if (isOwed && !features.TutorialController.playingTutorial) CampaignManager.displayOfflineEarning();
    return answer;
  }

  static startResourcesEarnTimer() {
    startTimer(TimerCategory.CampaignResEarn, EARN_INTERVAL, CampaignManager.handleResourcesEarn);
    CampaignManager.handleResourcesEarn();
  }
  static stopResourcesEarnTimer() {
    vlt.timer.stopTimer(TimerCategory.CampaignResEarn);
  }
  static startCampaignRefreshTimer() {
    startTimer(TimerCategory.CampaignRefresh, CampaignConst.SYNC_INTERVAL * 1000, () => {
      getPresence(); // also where nothing is asked
      void CampaignManager.refresh();
    });
  }
  static stopCampaignRefreshTimer() {
    vlt.timer.stopTimer(TimerCategory.CampaignRefresh);
  }

  /** Lets the campaign run on by itself; what only the server can finish is asked for. */
  static handleResourcesEarn() {
    const campaign = GameContext.getCampaign();
    if (!campaign || AppContext.IS_FOCUS_EDITION) return; // there, only focusing earns
    const canAsk = !CampaignManager.hasRefreshFailed && !CampaignManager.disableRefresh;
    if (canAsk && isClockMoved()) return void CampaignManager.refresh(); // nothing is earned by it
    const now = campaign.getNowTime(true);
    const hasJumpEnded = Boolean(campaign.timeJumpExpiredAt) && campaign.timeJumpExpiredAt <= now;
    if (!hasJumpEnded && !campaign.checkClaimComplete(now) && !campaign.checkBuildComplete(now)) {
      return earn(campaign, CampaignManager.showResEffect);
    }
    if (!CampaignManager.hasRefreshFailed) void CampaignManager.refresh();
  }

  /** Into the campaign of a successful answer to `create` or `join`. */
  static enterCampaign(answer: IResponse, isCreated: boolean): Promise<void> {
    return relocate(answer, isCreated, {
      setDisableRefresh: CampaignManager.setDisableRefresh,
      stopTimers() {
        CampaignManager.stopResourcesEarnTimer();
        CampaignManager.stopCampaignRefreshTimer();
      },
      startTimers() {
        CampaignManager.startResourcesEarnTimer();
        CampaignManager.startCampaignRefreshTimer();
      },
    });
  }
  static checkEnterCampaignFail(answer: IResponse) {
    checkEnterCampaignFail(answer, (later) => CampaignManager.enterCampaign(later, true));
  }
  static showEnterDialog = showEnterDialog;

  /** What the player is told on the first screen. */
  static checkEnterPopup() {
    resumeJourney();
    CampaignProgressController.checkAgeChange();
    features.CampaignQuestController.checkQuestGroupClear();
    features.ShopController.checkChargeGiftEnterPopup();
    CampaignManager.checkOfflineEarning();
    CampaignMemberController.checkTimeJumpChange();
    void CampaignCacheController.checkMapChange();
  }
  /** The same when he comes back to the map from elsewhere. */
  static handleBackCampaign() {
    resumeJourney();
    CampaignProgressController.checkAgeChange();
    features.CampaignQuestController.checkQuestGroupClear();
    CampaignMemberController.checkTimeJumpChange();
    void CampaignCacheController.checkMapChange();
    setTimeout(() => {
      afterReplay(() => features.SettingController.checkReview());
      afterReplay(() => features.SettingController.checkAnnouncement());
    }, AFTER_RETURN);
  }

  static checkOfflineEarning() {
    if (CampaignManager.showOfflineEarning) CampaignManager.displayOfflineEarning();
    CampaignManager.showOfflineEarning = false;
  }
  /** The server tells of it until it knows that the player has read it. */
  static displayOfflineEarning() {
    const { at } = GameContext.getCampaign()?.oneself.offlineEarning ?? {};
    if (AppContext.IS_FOCUS_EDITION || at === undefined || hasReadMore()) return;
    if (vlt.ui.getPage(PageID.OfflineEarningView)?.shown !== at) vlt.ui.open(PageID.OfflineEarningView);
  }

  /** After a rest in the background, quietly: the icons of all that was earned meanwhile would flood the map. */
  private static async catchUp() {
    if (!CampaignManager.showResEffect) return;
    CampaignManager.showResEffect = false;
    try {
      await TimeUtil.delay(EARN_INTERVAL);
      await CampaignManager.refresh(false, true);
      features.TrainingPlanController.checkStreakWeekChange(true);
      await TimeUtil.delay(EARN_INTERVAL);
      features.FocusController.syncFocusData();
    } finally {
      CampaignManager.showResEffect = true;
    }
  }
}

function startTimer(id: TimerCategory, milliseconds: number, onComplete: () => void) {
  if (vlt.timer.getTimer(id)) return vlt.timer.restartTimer(id);
  const timer = new Timer(id, milliseconds);
  timer.loop = true;
  timer.onComplete = onComplete;
  vlt.timer.addTimer(timer);
}

function getRefreshBody(full: boolean) {
  const { IS_FOCUS_EDITION, isDev } = AppContext;
  const quest = GameContext.getMember()?.tutorialQuest;
  const isGuided = quest && !features.TutorialController.isTutorialQuestComplete;
  return {
    ...(full && { refreshPass: true, refreshBuildingCollection: true }),
    ...(full && IS_FOCUS_EDITION && { refreshTrainingPlan: true, ...(isDev && { refreshDevelop: true }) }),
    ...(isGuided && { tutorialQuestId: quest.questId, tutorialQuestState: quest.state }),
  };
}
