import type { Row } from '../../content/tables/read';
import { AttributeType } from '../../rules/attribute';
import type { IAutoStrategy } from '../../rules/campaign';
import { NotificationSettingType } from '../../rules/profile';
import { ApiMethods } from '../core/ApiMethods';
import { BadgeContext } from '../core/BadgeContext';
import { BadgeType } from '../core/BadgeType';
import { ConfigName } from '../core/ConfigName';
import { EventName } from '../core/EventName';
import { features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { NetManager } from '../core/NetManager';
import { StorageItemKey } from '../core/StorageItemKey';
import { TimerCategory, TimerController } from '../core/TimerController';
import { i18n } from '../framework/LanguageData';
import { Logger } from '../framework/Logger';
import { vlt } from '../framework/vlt';
import { NotificationIdentifies } from '../toolkit/NotificationDefines';
import { VeltariSDK } from '../toolkit/VeltariSDK';
import { generateCampaignIndustrial, type Industrial, refreshItem } from './industrial';

const TASK_NOTICE = NotificationIdentifies.CAMPAIGN_NPC_TASK_REFRESH_TIPS_ID;
/** The name boards are numbered from here. */
const BOARDS = 32;

const getRefreshTime = () => GameContext.getCampaign()?.oneself.npcQuest?.refresh;
/** Milliseconds until the villagers have new requests. */
const getTimeLeft = (refresh: string) => Date.parse(refresh) - (GameContext.getCampaign()?.getNowTime() ?? 0);

/** The player's camp: its level, the requests of its villagers, and what the town makes. */
export class CampaignCampController {
  /** Villagers ask for things in this campaign. */
  static taskAvailable = false;
  /** They ask for something that the player has not seen. */
  static taskBadge = false;
  /** While its view is open. */
  static campaignIndustrial?: Industrial;

  static init() {
    vlt.event.offs(CampaignCampController);
    vlt.event.on(EventName.CAMPAIGN_DATA_REFRESH, CampaignCampController.onNpcQuestUpdate, CampaignCampController);
    CampaignCampController.refreshTaskBadgeState();
  }

  static upgradeCamp() {
    return NetManager.request(ApiMethods.CampaignCampLevel);
  }
  static getTasks() {
    return NetManager.request(ApiMethods.CampaignNpcQuestGet);
  }
  static refreshTask() {
    return NetManager.request(ApiMethods.CampaignNpcQuestRefresh);
  }
  static completeTask(index: number) {
    return NetManager.request(ApiMethods.CampaignNpcQuestComplete, { index });
  }
  static updateNpcSkin(skin: readonly string[], suit: readonly string[]) {
    return NetManager.request(ApiMethods.CampaignNpcUpdateSkin, { skin, suit });
  }
  static updateAutoStrategy(strategy: IAutoStrategy) {
    return NetManager.request(ApiMethods.CampaignUpdateStrategy, { strategy });
  }
  /** On one cell, or everywhere. */
  static pauseMaterialOutput(materialId: string, cellId?: string) {
    return NetManager.request(ApiMethods.CampaignPauseMaterialOutput, { materialId, cellId });
  }
  static resumeMaterialOutput(materialId: string, cellId?: string) {
    return NetManager.request(ApiMethods.CampaignResumeMaterialOutput, { materialId, cellId });
  }

  /** In the colour of a member; land without one has no board. */
  static getCampBoard(color: number): string | null {
    return color ? `Bg_TitleBoard_${BOARDS + color}-2x` : null;
  }
  static getCampPopulationLimitValue(row: Row<'TownHall'>): number {
    const attributes = row.BaseAttributeID.map((id) => vlt.config.get(ConfigName.Attribute, id));
    return attributes.find((one) => one?.Type === AttributeType.POPULATION_LIMIT)?.BaseValue ?? 0;
  }

  static generateCampaignIndustrial = generateCampaignIndustrial;
  static refreshCampaignIndustrial(materialId: string) {
    const item = CampaignCampController.campaignIndustrial?.[materialId];
    if (item) refreshItem(item);
  }

  static showTaskBadge(): boolean {
    return CampaignCampController.taskBadge;
  }
  /** For the next campaign. */
  static resetTaskState() {
    CampaignCampController.taskAvailable = false;
    CampaignCampController.taskBadge = false;
    BadgeContext.updateBadgeState(BadgeType.Camp_Task, false);
    vlt.timer.removeTimer(TimerCategory.CampaignTask);
  }
  /** The player has seen the requests of this time. */
  static updateCacheTaskRefreshTime() {
    const refresh = getRefreshTime();
    if (!refresh || refresh === vlt.storage.get(StorageItemKey.CAMPAIGN_TASK_REFRESH)) return;
    vlt.storage.set(StorageItemKey.CAMPAIGN_TASK_REFRESH, refresh);
    CampaignCampController.refreshTaskBadgeState();
    vlt.event.emit(EventName.CAMPAIGN_TASK_REFRESH);
  }
  /** After a leap of the campaign's time. */
  static resetTaskTimer() {
    vlt.timer.stopTimer(TimerCategory.CampaignTask);
    VeltariSDK.clearNotifyMsgAndAlarmById(TASK_NOTICE);
    CampaignCampController.refreshTaskBadgeState();
  }

  /** Opening the requests puts the badge out, nothing here does. */
  static refreshTaskBadgeState() {
    const refresh = getRefreshTime();
    CampaignCampController.taskAvailable = refresh !== undefined;
    CampaignCampController.taskBadge = false;
    if (!refresh) return;
    const left = getTimeLeft(refresh);
    const isNew = refresh !== vlt.storage.get(StorageItemKey.CAMPAIGN_TASK_REFRESH);
    CampaignCampController.taskBadge = left <= 0 || isNew;
    TimerController.startTimerOnce(TimerCategory.CampaignTask, left, () => {
      CampaignCampController.refreshTaskBadgeState();
      vlt.event.emit(EventName.CAMPAIGN_TASK_REFRESH);
    });
    if (CampaignCampController.taskBadge) BadgeContext.updateBadgeState(BadgeType.Camp_Task, true);
    CampaignCampController.taskRefreshNotification();
  }

  /** The villagers have just begun to ask. */
  static onNpcQuestUpdate() {
    if (CampaignCampController.taskAvailable || !getRefreshTime()) return;
    CampaignCampController.taskAvailable = true;
    CampaignCampController.taskBadge = true;
    BadgeContext.updateBadgeState(BadgeType.Camp_Task, true);
    vlt.event.emit(EventName.CAMPAIGN_TASK_REFRESH);
  }

  static taskRefreshNotification() {
    const left = getTimeLeft(getRefreshTime() ?? '');
    if (!(left > 0)) return;
    const seconds = Math.ceil(left / 1000);
    Logger.d(`villager requests in ${seconds} s`);
    const title = i18n.t('Notification.npcTaskRefresh.title');
    const content = i18n.t('Notification.npcTaskRefresh.contentDesc');
    const isOff = !features.NotificationController.getSwitchStatusByType(NotificationSettingType.NPC_TASK_REFRESH);
    VeltariSDK.pushNotification(TASK_NOTICE, title, null, content, seconds, undefined, isOff);
  }
}
