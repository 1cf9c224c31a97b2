/** Moving from one campaign into the next. */

import { CampaignType, type ICampaign } from '../rules/campaign';
import { createCampaign, joinCampaign, leaveCampaign } from '../rules/create';
import { getRewardsOf } from '../rules/items';
import { getCulture, getCultureLevel, MilestoneAttribute } from '../rules/milestone';
import { getPartingLevels } from '../rules/parting';
import { isNearlyDone, isQuestGroupClear, isReadyToLeave, isTeamFull } from '../rules/quest';
import type { Realm } from '../rules/realm';
import { CAMPAIGN_LIMIT_PUBLIC_ID, CampaignSettingType, MODE_COOP_ID, MODE_SINGLE_ID } from '../rules/setting';
import { settle } from '../rules/settle';
import { getNextStageId } from '../rules/stage';
import { keepStocks } from './absence';
import { report } from './deeds';
import { isFeatureActive } from './features';
import { grant } from './grant';
import { inCampaign } from './in-campaign';
import { freeId } from './keys';
import { fail } from './refusal';
import type { State } from './state';
import { forgetDeeds } from './tutorial';

export type Setting = Record<string, string | number>;

/** What a member earns in a team below his own stage. */
const LOW_STAGE_RATE = 0.5;

export function create(state: State, setting: Setting) {
  const { member, tables, book, now, world, account, game, random } = state;
  checkSetting(state, setting);
  checkLeave(state);
  const type = setting[CampaignSettingType.MODE] === MODE_COOP_ID ? CampaignType.COOP : CampaignType.SINGLE;
  const stageId = getNextStageId(type, member, cultureLevel(state), tables);
  leave(state);
  if (type === CampaignType.COOP) member.stageCoopId = stageId;
  else member.stageSingleId = stageId;
  const id = freeId('campaigns', game.store, random);
  world.campaigns[id] = createCampaign({ id, shortId: id, stageId, setting, now }, member, book);
  account.campaignId = id;
}

export function join(state: State, campaignId: string) {
  const { member, account, id } = state;
  const team = state.take('campaigns', campaignId) ?? fail('noSuchCampaign');
  if (team.member[id]) fail('alreadyInCampaign');
  const { CAMPAIGN_LIMIT, CULTURE_LEVEL } = CampaignSettingType;
  const { [CAMPAIGN_LIMIT]: limit, [CULTURE_LEVEL]: level = 0 } = team.setting ?? {};
  if (!isFeatureActive(state, MilestoneAttribute.CoopStage)) fail('campaignNotJoinable');
  const tooYoung = limit === CAMPAIGN_LIMIT_PUBLIC_ID && Number(level) > cultureLevel(state);
  if (team.type !== CampaignType.COOP || tooYoung) fail('campaignNotJoinable');
  if (isTeamFull(team)) fail('teamFull');
  bringUpToNow(state, team);
  if (isNearlyDone(team)) fail('campaignNotJoinable');
  checkLeave(state);
  const stageId = getNextTeamStage(state);
  const low = Number(team.stageId) < Number(stageId);
  leave(state);
  if (!low) member.stageCoopId = stageId;
  inCampaign(state, (realm) => joinCampaign(realm, id, low ? LOW_STAGE_RATE : undefined), team);
  account.campaignId = campaignId;
}

/** What the members have earned since somebody looked, and the goals that it has reached, are theirs alone. */
function bringUpToNow(state: State, team: ICampaign) {
  const settleTeam = (realm: Realm) => {
    keepStocks(state, team);
    settle(realm);
  };
  inCampaign(state, settleTeam, team);
}

export const getNextTeamStage = (state: State) =>
  getNextStageId(CampaignType.COOP, state.member, cultureLevel(state), state.tables);

function cultureLevel({ member, tables }: State) {
  return getCultureLevel(getCulture(member), tables);
}

/** Each option must be one of its setting and open to the member. The second campaign's settings are given. */
function checkSetting(state: State, setting: Setting) {
  const { member, tables } = state;
  const { MODE, AGE_BEGIN, MAP_SIZE_SINGLE, MAP_SIZE_COOP, MAP_AREA, CAMPAIGN_LIMIT, CULTURE_LEVEL, MAP_SIZE } =
    CampaignSettingType;
  const second = MAP_SIZE in setting;
  const team = setting[MODE] === MODE_COOP_ID;
  const keys = second
    ? [MODE, AGE_BEGIN, MAP_AREA, MAP_SIZE]
    : team
      ? [MODE, AGE_BEGIN, MAP_SIZE_COOP, MAP_AREA, CAMPAIGN_LIMIT, CULTURE_LEVEL]
      : [MODE, AGE_BEGIN, MAP_SIZE_SINGLE, MAP_AREA];
  if (Object.keys(setting).sort().join() !== [...keys].sort().join()) fail('invalidSetting');
  if (second && (member.campaignClearTimes > 0 || setting[MODE] !== MODE_SINGLE_ID || setting[MAP_SIZE] !== '4')) {
    fail('invalidSetting');
  }
  if (team && !isFeatureActive(state, MilestoneAttribute.CoopStage)) fail('invalidSetting');
  for (const [type, value] of Object.entries(setting)) {
    if (type === MAP_SIZE) continue;
    if (type === CULTURE_LEVEL) {
      const [least, most] = tables.StageSetting.get(CAMPAIGN_LIMIT_PUBLIC_ID)?.ParameterA ?? [];
      if (typeof value !== 'number' || !(value >= Number(least) && value <= Number(most))) fail('invalidSetting');
      continue;
    }
    const row = tables.StageSetting.get(String(value));
    const open = second || (row?.CivilizationLevel ?? 0) <= cultureLevel(state);
    if (row?.Type !== type || !open) fail('invalidSetting');
  }
}

/** A campaign is left with its work done and its rewards taken. */
function checkLeave({ campaign, own, member, id }: State) {
  const team = campaign.type === CampaignType.COOP;
  const reduced = own.stageEarningRate !== undefined;
  if (!isReadyToLeave(campaign, reduced, member.campaignClearTimes, isQuestGroupClear))
    fail(team ? 'teamGoalNotReached' : 'cannotLeave');
  const open = Object.entries(campaign.quest).some(
    ([groupId, group]) => isQuestGroupClear(group) && !own.questReward[groupId],
  );
  const ranks = Object.values(campaign.wonder?.rank ?? {}).map((rank) => rank.member[id]);
  if ((open && !reduced) || ranks.some((entry) => entry?.rewards && !entry.claimed)) fail('cannotLeave');
}

/** Takes the caller out of his campaign: cards go back to the bag, the work is paid and counted. */
function leave(state: State) {
  const { campaign, own, member, account } = state;
  const team = campaign.type === CampaignType.COOP;
  if (campaign.clear) {
    if (own.stageEarningRate === undefined) reward(state, team);
    if (team) member.campaignCoopClearTimes += 1;
    else member.campaignClearTimes += 1;
  }
  member.campaignResetTimes += 1;
  delete account.eventTimes;
  delete account.prices;
  account.eventAt = own.event?.nextTriggerAt ?? account.eventAt;
  report(state, 'campaignLeft');
  forgetDeeds(state);
  raiseHouses(state);
  for (const card of Object.values(member.building)) delete card.cellId;
  depart(state);
}

/** Nobody leaves behind what his houses could still gain by. */
function raiseHouses({ campaign, member, own, tables }: State) {
  for (const [id, levels] of getPartingLevels(member, own, campaign.map, tables).levels) {
    const house = member.building[id];
    if (house) house.level += levels;
  }
}

/** A campaign ends with its last player, and his neighbours with it. */
export function depart(state: State) {
  const { campaign, id, world } = state;
  const others = Object.keys(campaign.member).filter((one) => one !== id);
  if (others.every((one) => world.accounts[one]?.requestedAt === 0)) {
    for (const one of others) delete world.accounts[one];
    delete world.campaigns[campaign._id];
    return;
  }
  inCampaign(state, (realm) => leaveCampaign(realm, id));
}

function reward(state: State, team: boolean) {
  const { member, tables } = state;
  const field = team ? 'resetCoopRewardId' : 'resetSingleRewardId';
  const row = tables.ResetStageReward.get(member[field]);
  if (!row) return;
  grant(state, getRewardsOf(row));
  member[field] = row.RearResetStageRewardID;
}
