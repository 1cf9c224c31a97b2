/** Requests about the campaign as a whole. */
import { CampaignSettingType, MODE_SINGLE_ID } from '../../rules/setting';
import { ApiMethods, type ApiPath, type BodyOf } from '../core/ApiMethods';
import { ConfigName } from '../core/ConfigName';
import { GameContext } from '../core/GameContext';
import { NetManager } from '../core/NetManager';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { CampaignConst } from './CampaignConst';
import { MilestoneController } from './milestones/MilestoneController';
import { type CampaignRelocateProcessModel, forgetDeparture, noteDeparture } from './remembered';

export type CampaignSetting = Record<string, string | number>;

/** Leaves the campaign. The answer is for `enterCampaign`. */
export function create(setting: CampaignSetting) {
  const chosen = { ...setting };
  delete chosen[CampaignSettingType.STAGE];
  const { CAMPAIGN_LIMIT, CULTURE_LEVEL, MODE } = CampaignSettingType;
  if (chosen[MODE] === MODE_SINGLE_ID) {
    delete chosen[CAMPAIGN_LIMIT];
    delete chosen[CULTURE_LEVEL];
  } else {
    const level = Number.parseInt(String(chosen[CULTURE_LEVEL]), 10);
    chosen[CULTURE_LEVEL] = level || CampaignConst.CAMPAIGN_LIMIT_CULTURE_LEVEL;
  }
  return move(ApiMethods.CampaignCreate, { setting: chosen });
}

/** By its short id. The answer is for `enterCampaign`. */
export const join = (campaignId: string) => move(ApiMethods.CampaignJoin, { campaignId });

/** `from` keeps the server from moving twice when the request reaches it twice. */
async function move<Path extends ApiPath>(path: Path, body: BodyOf<Path>) {
  noteDeparture(getFarewell());
  const answer = await NetManager.request(
    path,
    { ...body, from: GameContext.getCampaign()?._id },
    undefined,
    true,
    false,
  );
  if ((answer.errorCode ?? 0) > 0) forgetDeparture();
  return answer;
}

/** A campaign that was brought to its end is celebrated, unless it was too easy. */
export function getFarewell(): CampaignRelocateProcessModel | undefined {
  const campaign = GameContext.getCampaign();
  const member = GameContext.getMember();
  if (!campaign?.clear || campaign.isLowStageEarning() || !member) return undefined;
  const stage = vlt.config.get(ConfigName.Stage, campaign.stageId);
  return {
    cultureLevel: MilestoneController.getCultureLevel(),
    resetRewardId: campaign.isCoop ? member.resetCoopRewardId : member.resetSingleRewardId,
    achieved: {
      name: i18n.t(`Campaign.name.${stage?.Name}`),
      lands: campaign.oneself.landProgress,
      development: campaign.getTotalDevelopmentGained(),
      population: campaign.populationValue,
    },
  };
}

export const timeJump = () => NetManager.request(ApiMethods.CampaignTimeJump);
export const confirmTimeJumpRewards = () =>
  NetManager.request(ApiMethods.CampaignConfirmTimeJumpRewards, {}, undefined, false);
export const claimOfflineEarning = () => NetManager.request(ApiMethods.CampaignClaimOfflineEarning);
