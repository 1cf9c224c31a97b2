/** Team campaigns as those see them who look for one. */
import { CampaignType, type ICampaign } from '../rules/campaign';
import { CAMPAIGN_LIMIT_PUBLIC_ID, CampaignSettingType, TEAM_SIZE } from '../rules/setting';
import type { State } from './state';

const ANY = '0';

/** Others may join it and are told of it. */
function isOpen({ type, clear, member, setting }: ICampaign) {
  const isPublic = setting?.[CampaignSettingType.CAMPAIGN_LIMIT] === CAMPAIGN_LIMIT_PUBLIC_ID;
  return type === CampaignType.COOP && isPublic && !clear && Object.keys(member).length < TEAM_SIZE;
}

/** The open teams of a stage, or of all, that the caller is not in; the newest first. */
export function getOpenTeams({ game, world, id }: State, stageId: string = ANY): ICampaign[] {
  const all = [...game.store.all('campaigns'), ...Object.values(world.campaigns)];
  return [...new Map(all.map((one) => [one._id, one])).values()]
    .filter((team) => isOpen(team) && !team.member[id] && (stageId === ANY || team.stageId === stageId))
    .sort((a, b) => b.createdAt - a.createdAt);
}

/** What strangers may know of a team. */
export function describeTeam({
  shortId,
  stageId,
  createdAt,
  age,
  cultureLevel,
  quest,
  member,
  setting,
  wonder,
}: ICampaign) {
  return {
    shortId,
    stageId,
    createdAt,
    age,
    cultureLevel,
    quest,
    member: Object.fromEntries(
      Object.entries(member).map(([id, { avatar, cultureLevel, landProgress }]) => [
        id,
        { avatar, cultureLevel, landProgress },
      ]),
    ),
    setting,
    ...(wonder && { wonder: { stageId: wonder.stageId, point: wonder.point } }),
  };
}
