import type { Row } from '../../content/tables/read';
import {
  type AttributeCategory,
  AttributeType,
  getMatchAttributeValue,
  getMatchTarget,
  getSpecialAttributeValue,
  type MatchTarget,
} from '../../rules/attribute';
import type { ICampaignAttribute, IConsumable } from '../../rules/campaign';
import { getRewardsOf } from '../../rules/items';
import * as land from '../../rules/land';
import { getResourcesIncrement } from '../../rules/resources';
import { getTimeJumpPrice } from '../../rules/time-jump';
import { AppContext } from '../core/AppContext';
import { ConfigName } from '../core/ConfigName';
import { EventName } from '../core/EventName';
import { GameContext } from '../core/GameContext';
import { PageID } from '../core/PageID';
import type { PageArgs } from '../core/PageRegistry';
import { hasReadMore, noteRead } from '../core/presence';
import { vlt } from '../framework/vlt';
import type { BuildingModel } from './BuildingModel';
import { CampaignCacheController } from './CampaignCacheController';
import { confirmTimeJumpRewards } from './campaignRequests';
import { getRulebook, tables } from './rulebook';
import { usefulRewards } from './usefulRewards';

type Gains = PageArgs<PageID.TimeJumpResultView>;

/** Pages ask before there is a campaign; nobody has claimed anything then. */
const NOBODY = { landProgress: 0, claimTimeAttributes: [], buildTimeAttributes: [], specialAttributes: [] };
const oneself = () => GameContext.getCampaign()?.oneself ?? NOBODY;
const clearTimes = () => GameContext.getMember()?.campaignClearTimes ?? 0;

/** Times, prices and limits that follow from what the player has reached, and the gains that came while he was away. */
export class CampaignMemberController {
  /** The present that the player was shown last, by its time; and what he has yet to read of it. */
  private static shown?: number;
  private static unread?: Gains;

  static init() {
    CampaignMemberController.shown = undefined;
    CampaignMemberController.unread = undefined;
    vlt.event.offs(CampaignMemberController);
    vlt.event.on(
      EventName.CAMPAIGN_REFRESH_COMPLETE,
      () => {
        CampaignMemberController.checkTimeJumpChange();
        void CampaignCacheController.checkMapChange();
      },
      CampaignMemberController,
    );
  }

  static getMatchAttributeValue(
    entries: readonly ICampaignAttribute[],
    category: AttributeCategory,
    target: MatchTarget,
  ) {
    return getMatchAttributeValue(entries, category, target, tables);
  }
  static getSpecialAttributes(type: string): ICampaignAttribute[] {
    return oneself().specialAttributes.filter((entry) => entry.type === type);
  }
  static getSpecialAttributeValue(type: AttributeType): number {
    return getSpecialAttributeValue(oneself(), type, tables);
  }

  /** Seconds of the next claim; the first before attributes. */
  static getLandClaimConfigTime(): number {
    const marks = CampaignMemberController.getPreClaimLandCount();
    return land.getLandClaimConfigTime(oneself().landProgress, marks, clearTimes(), tables);
  }
  static getLandClaimTime(): number {
    return land.getLandClaimTime(oneself(), CampaignMemberController.getPreClaimLandCount(), clearTimes(), tables);
  }
  /** Seconds of a build; the first before attributes. */
  static getHouseBuildConfigTime(): number {
    return land.getHouseBuildConfigTime(oneself().landProgress, clearTimes(), tables);
  }
  static getHouseBuildTime(building: Pick<BuildingModel, 'configId'>): number {
    return land.getHouseBuildTime(oneself(), getMatchTarget(building, tables), clearTimes(), tables);
  }
  /** Development. */
  static getReclaimPrice(): number {
    return land.getReclaimPrice(oneself(), clearTimes(), tables);
  }

  static getClaimQueueLimit(): number {
    return land.getClaimQueueLimit(oneself(), getRulebook());
  }
  static getBuildQueueLimit(): number {
    return land.getBuildQueueLimit(oneself(), getRulebook());
  }
  static getTimeJumpLimit(): number {
    return land.getTimeJumpLimit(oneself(), getRulebook());
  }
  /** Gems for the next jump. */
  static getTimeJumpPrice(): number {
    const member = GameContext.getMember();
    return member ? getTimeJumpPrice(member, getRulebook()) : 0;
  }
  static getRemainsRefreshLimit(): number {
    return land.getRemainsRefreshLimit(oneself(), getRulebook());
  }
  /** Land that the player has marked for the focus time to come. */
  static getPreClaimLandCount(): number {
    const campaign = GameContext.getCampaign();
    return AppContext.IS_FOCUS_EDITION && campaign ? land.getPreClaimLandCount(campaign, campaign.selfShortId) : 0;
  }

  static getPopulationBuffUpperCondition({ PopulationBuffID, PopulationBuffCondition }: Row<'PopulationBuff'>) {
    const type = AttributeType.POPULATION_BUFF_CONDITION;
    return CampaignMemberController.getBuffConditionRange(type, PopulationBuffID, 0, PopulationBuffCondition[1])[1];
  }
  static getHappinessBuffUpperCondition({ HappinessBuffID, HappinessBuffCondition }: Row<'HappinessBuff'>) {
    const type = AttributeType.HAPPINESS_BUFF_CONDITION;
    return CampaignMemberController.getBuffConditionRange(type, HappinessBuffID, 0, HappinessBuffCondition[1])[1];
  }
  static getProductionBuffUpperCondition({ ProductivityBuffID, ProductivityBuffCondition }: Row<'ProductivityBuff'>) {
    const type = AttributeType.PRODUCTION_BUFF_CONDITION;
    return CampaignMemberController.getBuffConditionRange(type, ProductivityBuffID, 0, ProductivityBuffCondition[1])[1];
  }
  static getBuffConditionRange(type: AttributeType, buffId: string, lower = 0, upper = 0) {
    return land.getBuffConditionRange(oneself(), type, buffId, [lower, upper], tables);
  }

  static getResourcesIncrement = getResourcesIncrement;

  static getResetStageRewards(id: string): IConsumable[] {
    const row = vlt.config.get(ConfigName.ResetStageReward, id);
    return usefulRewards(getRewardsOf(row));
  }

  /**
   * Shows what a team mate's time jump brought. Several places ask; the player sees it once, and not in the place of what
   * his own jump has brought. As long as he has not read it, more of it comes into the same popup.
   */
  static async checkTimeJumpChange() {
    const earning = GameContext.getCampaign()?.oneself.timeJumpEarning;
    const unread = CampaignMemberController.unread;
    const isInSight = unread && vlt.ui.getParam(PageID.TimeJumpResultView)?.args === unread;
    if (!earning && isInSight) return vlt.ui.close(PageID.TimeJumpResultView); // he has read it on another device
    if (!earning?.rewards.some(({ value }) => value >= 1)) return; // as yet there is nothing to be seen
    if (hasReadMore() || CampaignMemberController.shown === earning.at) return;
    const { at, duration, rewards } = structuredClone(earning);
    CampaignMemberController.shown = at;
    const news: Gains = { self: false, rewards, incProcessTime: duration };
    if (unread) {
      Object.assign(unread, news);
      if (isInSight) vlt.ui.open(PageID.TimeJumpResultView, unread);
      return;
    }
    CampaignMemberController.unread = news;
    await vlt.ui.openOrderly(PageID.TimeJumpResultView, news);
    CampaignMemberController.unread = undefined;
    noteRead(CampaignMemberController.shown);
    void confirmTimeJumpRewards();
  }
}
