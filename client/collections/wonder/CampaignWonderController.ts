import { ItemType } from '../../../rules/items';
import { ApiMethods } from '../../core/ApiMethods';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { NetManager } from '../../core/NetManager';
import { StorageItemKey } from '../../core/StorageItemKey';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { MaterialController } from '../../toolkit/MaterialController';

const TITLES = 5;

/** What can be done for the campaign's wonder, and how its parts are called. The server decides what comes of it. */
export class CampaignWonderController {
  static init() {
    vlt.event.offs(CampaignWonderController);
    vlt.event.on(
      EventName.CAMPAIGN_WONDER_STAGE_CHANGE,
      CampaignWonderController.onWonderStageChange,
      CampaignWonderController,
    );
    CampaignWonderController.checkTrackingWonderBuiltEvent();
  }
  private static onWonderStageChange() {
    CampaignWonderController.checkTrackingWonderBuiltEvent();
  }

  /** `index`: key of the donation; `count`: how often it is given. */
  static donateItem(index: number, count: number) {
    return NetManager.request(ApiMethods.CampaignWonderDonate, { index, count });
  }
  static claimRankRewards(stageId: string) {
    return NetManager.request(ApiMethods.CampaignWonderClaimRankRewards, { stageId });
  }
  static altarSpin() {
    return NetManager.request(ApiMethods.CampaignWonderAltarSpin);
  }

  /** What the player could donate. */
  static getExchangeItemCount(type: string, id: string): number {
    const campaign = GameContext.getCampaign();
    if (type === ItemType.Material) return MaterialController.getMaterialValue(campaign?.oneself, id);
    return campaign?.developmentValue ?? 0;
  }

  /** Nobody leaves a campaign before that. */
  static isAllRewardsClaimed(): boolean {
    return !GameContext.getCampaign()?.wonder?.canClaimAnyRankRewards();
  }

  static getWonderStageName(index: number): string {
    return i18n.t(`WonderStage.title.${Math.min(index + 1, TITLES)}`);
  }
  static getWonderName(name: string): string {
    return i18n.t(`Wonder.name.${name}`);
  }
  static getWonderDesc(desc: string): string {
    return i18n.t(`Wonder.desc.${desc}`);
  }

  /** Reports a finished wonder once: a note tells that the player has seen it unfinished. */
  static checkTrackingWonderBuiltEvent() {
    const campaign = GameContext.getCampaign();
    if (!campaign?.wonder?.isComplete || !vlt.storage.getBoolean(StorageItemKey.TRACK_CAMPAIGN_WONDER_BUILT)) return;
    const seconds = Math.floor((campaign.wonder.stageStartTime - campaign.createdAt) / 1000);
    features.TrackingManager.wonderBuilt(campaign.isCoop, seconds);
    vlt.storage.remove(StorageItemKey.TRACK_CAMPAIGN_WONDER_BUILT);
  }
}
