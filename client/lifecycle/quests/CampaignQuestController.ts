import type { IConsumable, IQuestBaseGroup } from '../../../rules/campaign';
import { MilestoneAttribute } from '../../../rules/milestone';
import { NotificationSettingType } from '../../../rules/profile';
import { isReadyToLeave } from '../../../rules/quest';
import { CampaignSettingType, MODE_SINGLE_ID } from '../../../rules/setting';
import { CampaignManager } from '../../campaign/CampaignManager';
import { MilestoneController } from '../../campaign/milestones/MilestoneController';
import { tellNews } from '../../campaign/news';
import { ApiMethods } from '../../core/ApiMethods';
import { AppContext } from '../../core/AppContext';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { NetManager } from '../../core/NetManager';
import { PageID } from '../../core/PageID';
import { StorageItemKey } from '../../core/StorageItemKey';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { NotificationIdentifies } from '../../toolkit/NotificationDefines';
import { ResPath } from '../../toolkit/ResPath';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { CampaignQuestGroupModel, getQuestGroupDesc, getQuestGroupName } from './CampaignQuestGroupModel';
import { canProgressTrackBack, getProgressValue } from './CampaignQuestModel';

const getGroups = () => Object.values(GameContext.getCampaign()?.quest ?? {});
const isRewardClaimed = ({ groupId }: CampaignQuestGroupModel) =>
  Boolean(GameContext.getCampaign()?.oneself.questReward[groupId]);
const seconds = (from: number, to: number) => Math.floor((to - from) / 1000);

/** Watches over the ladder of stage quests that leads through a campaign, and over the way out of it. */
export class CampaignQuestController {
  static getQuestGroupName = getQuestGroupName;
  static getQuestGroupDesc = getQuestGroupDesc;
  static canProgressTrackBack = canProgressTrackBack;
  static getProgressValue = getProgressValue;

  static init() {
    const { onResChange, onGroupClear, checkTrackingCoopStageClear } = CampaignQuestController;
    vlt.event.offs(CampaignQuestController);
    vlt.event.on(EventName.CAMPAIGN_RES_CHANGE, onResChange, CampaignQuestController);
    vlt.event.on(EventName.CAMPAIGN_QUEST_GROUP_CLEAR, onGroupClear, CampaignQuestController);
    vlt.event.on(EventName.CAMPAIGN_ALL_QUEST_CLEAR, checkTrackingCoopStageClear, CampaignQuestController);
    CampaignQuestController.initQuestCheckList();
    checkTrackingCoopStageClear();
  }

  /** Goes on counting between answers. When a goal is reached that way, the server is asked to say so. */
  static onResChange() {
    const isReached = getGroups().filter((group) => group.refreshModel()).length > 0;
    if (isReached) setTimeout(() => void CampaignManager.refresh(), 0);
  }

  /** Takes the rewards of all groups that are clear. */
  static async claimAllRewards() {
    const groups = CampaignQuestController.getClearedQuestGroups();
    const answer = await NetManager.request(ApiMethods.CampaignClaimAllQuestRewards);
    const elapsed = seconds(GameContext.getCampaign()?.createdAt ?? 0, GameContext.getUtcNowTime());
    for (const { mainQuest } of answer.isSuccess ? groups : []) {
      if (mainQuest) features.TrackingManager.stageRewardCollected(mainQuest.id, elapsed);
    }
    return answer;
  }
  static showChestReward(rewards: readonly IConsumable[]) {
    vlt.ui.open(PageID.ClaimRewardViewLite, {
      title: i18n.t('CampaignQuestChest.title'),
      desc: i18n.t('CampaignQuestChest.desc.claim'),
      rewards,
      showEffect: true,
      occasion: 'goal',
    });
  }
  static getClearedQuestGroups(): CampaignQuestGroupModel[] {
    return getGroups().filter((group) => group.clear && !isRewardClaimed(group));
  }
  static isAllRewardsClaimed(): boolean {
    return CampaignQuestController.getClearedQuestGroups().length === 0;
  }

  /** The first quest of a group, be it the player's own or one of another team. */
  static getMainQuest(_groupId: string, group: CampaignQuestGroupModel | IQuestBaseGroup) {
    return group instanceof CampaignQuestGroupModel ? group.mainQuest : Object.values(group.quests)[0];
  }

  /** The campaign has given enough to be left. */
  static isResetAvailable(): boolean {
    const campaign = GameContext.getCampaign();
    const clears = GameContext.getMember()?.campaignClearTimes ?? 0;
    return !campaign || isReadyToLeave(campaign, campaign.isLowStageEarning(), clears, (group) => group.clear);
  }
  /** The first land is left when the guide leads on. */
  static isWayOnOpen(): boolean {
    return GameContext.hasResetCampaignOnce() || GameContext.isFunctionOpen_CampaignFirstReset();
  }
  /** Nothing that is due would be lost. */
  static canOpenResetPage(showTips = true): boolean {
    const reason = getReasonToStay();
    if (reason && showTips) GameContext.showTips(i18n.t(`CampaignReset.tip.${reason}`));
    return !reason;
  }
  static checkOpenResetPage() {
    if (MilestoneController.isAttributeActive(MilestoneAttribute.CoopStage)) vlt.ui.open(PageID.CampaignResetPage);
    else if (GameContext.hasResetCampaignOnce()) vlt.ui.open(PageID.CampaignCreateSinglePage);
    else void CampaignQuestController.createTutorialCampaign();
  }
  static async createTutorialCampaign() {
    const answer = await CampaignManager.create({
      [CampaignSettingType.MODE]: MODE_SINGLE_ID,
      [CampaignSettingType.AGE_BEGIN]: '201',
      [CampaignSettingType.MAP_AREA]: GameContext.hasResetCampaignOnce() ? '507' : '504',
      [CampaignSettingType.MAP_SIZE]: '4',
    });
    if (answer.isSuccess) await CampaignManager.enterCampaign(answer, true);
    else CampaignManager.checkEnterCampaignFail(answer);
  }

  /** Remembers which groups have yet to be celebrated. */
  static initQuestCheckList(force = false) {
    if (!force && vlt.storage.has(StorageItemKey.CAMPAIGN_QUEST_GROUP_CHECK_LIST)) return;
    storeCheckList(
      getGroups()
        .filter((group) => !group.clear)
        .map((group) => group.groupId),
    );
  }
  /** Celebrates what was cleared while the player was elsewhere. */
  static checkQuestGroupClear() {
    for (const group of getGroups())
      if (group.clear && isOnCheckList(group)) CampaignQuestController.showQuestClearEvent(group);
  }
  static onGroupClear(_name: string, groupId: string) {
    const group = GameContext.getCampaign()?.getQuestGroup(groupId);
    if (vlt.ui.isPageOpen(PageID.FocusPage) || !group || !isOnCheckList(group)) return;
    CampaignQuestController.showQuestClearEvent(group);
    const { TutorialController } = features;
    if (!AppContext.IS_FOCUS_EDITION && TutorialController.needCheckQuestGroupClear) {
      TutorialController.checkTutorialRefresh();
    }
  }
  /** Newcomers have the guide, which says it already. */
  static showQuestClearEvent({ groupId, resource, name, desc }: CampaignQuestGroupModel) {
    if (!GameContext.hasResetCampaignTwice()) return takeOffCheckList(groupId);
    const view = { icon: resource, iconPath: ResPath.TexQuest, title: name, desc };
    tellNews(`goal ${groupId}`, { ...view, occasion: 'goal' }, () => takeOffCheckList(groupId));
  }

  static checkTrackingCoopStageClear() {
    const { isCoop, stageId, createdAt = 0, clearedAt } = GameContext.getCampaign() ?? {};
    if (!isCoop || !stageId || !clearedAt) return;
    if (!vlt.storage.getBoolean(StorageItemKey.TRACK_CAMPAIGN_COOP_CLEAR)) return;
    features.TrackingManager.stageTeamCompleted(stageId, seconds(createdAt, clearedAt));
    vlt.storage.remove(StorageItemKey.TRACK_CAMPAIGN_COOP_CLEAR);
  }

  /** The player leaves the app: the phone will tell him when the next group is clear. */
  static questClearNotification() {
    const campaign = GameContext.getCampaign();
    if (!campaign || campaign.isCoop) return;
    const now = GameContext.getUtcNowTime();
    const next = Object.entries(campaign.questClearForecast ?? {}).find(([, time]) => time > now);
    if (!next) return;
    const [groupId, time] = next;
    const kind = groupId === Object.keys(campaign.quest).at(-1) ? 'allClear' : 'clear';
    const title = i18n.t(`Notification.quest.${kind}.title`);
    const desc = i18n.t(`Notification.quest.${kind}.desc`);
    const isOff = !features.NotificationController.getSwitchStatusByType(NotificationSettingType.QUEST_CLEAR);
    VeltariSDK.pushNotification(
      NotificationIdentifies.CAMPAIGN_QUEST_CLEAR_TIPS_ID,
      title,
      null,
      desc,
      Math.ceil((time - now) / 1000),
      undefined,
      isOff,
    );
  }
}

/** Why the campaign cannot be left now: a text about it. */
function getReasonToStay(): string | undefined {
  if (!GameContext.isFunctionOpen_CampaignReset()) return 'requireQuestFinished';
  const isLow = GameContext.getCampaign()?.isLowStageEarning();
  if (!isLow && !CampaignQuestController.isAllRewardsClaimed()) return 'claimStageQuestRewards';
  if (!features.CampaignWonderController.isAllRewardsClaimed()) return 'claimWonderRankRewards';
  return undefined;
}

const getCheckList = () => vlt.storage.getJson<string[]>(StorageItemKey.CAMPAIGN_QUEST_GROUP_CHECK_LIST, []);
const storeCheckList = (groupIds: readonly string[]) =>
  vlt.storage.set(StorageItemKey.CAMPAIGN_QUEST_GROUP_CHECK_LIST, groupIds);

const isOnCheckList = ({ groupId }: CampaignQuestGroupModel) => getCheckList().includes(groupId);
const takeOffCheckList = (groupId: string) => storeCheckList(getCheckList().filter((id) => id !== groupId));
