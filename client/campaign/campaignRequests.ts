/** Requests about the campaign as a whole. */
import type { IConsumable } from '../../rules/campaign';
import { CampaignSettingType, MODE_SINGLE_ID } from '../../rules/setting';
import { ApiMethods } from '../core/ApiMethods';
import { NetManager } from '../core/NetManager';
import { CampaignConst } from './CampaignConst';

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
  return NetManager.request(ApiMethods.CampaignCreate, { setting: chosen }, undefined, true, false);
}

/** By its short id. The answer is for `enterCampaign`. */
export const join = (campaignId: string) =>
  NetManager.request(ApiMethods.CampaignJoin, { campaignId }, undefined, true, false);

export const timeJump = () => NetManager.request(ApiMethods.CampaignTimeJump);
export const confirmTimeJumpRewards = () =>
  NetManager.request(ApiMethods.CampaignConfirmTimeJumpRewards, {}, undefined, false);
export const claimOfflineEarning = () =>
  NetManager.request<{ rewards: IConsumable[] }>(ApiMethods.CampaignClaimOfflineEarning);
