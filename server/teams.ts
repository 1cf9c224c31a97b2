/** Team campaigns as those see them who look for one. */
import { produce } from 'immer';
import { CampaignType, type ICampaign } from '../rules/campaign';
import { getEarning } from '../rules/earning';
import { countQuests, getEarners, isNearlyDone, isTeamFull } from '../rules/quest';
import { CAMPAIGN_LIMIT_PUBLIC_ID, CampaignSettingType } from '../rules/setting';
import type { State, World } from './state';

const ANY = '0';
/** So many open teams are enough to choose from. */
const LISTED = 200;

/** Once and for all. */
const isPublic = ({ type, setting }: ICampaign) =>
  type === CampaignType.COOP && setting?.[CampaignSettingType.CAMPAIGN_LIMIT] === CAMPAIGN_LIMIT_PUBLIC_ID;

/** Others may join it and are told of it. */
const isOpen = (team: ICampaign) => isPublic(team) && !isNearlyDone(team) && !isTeamFull(team);

const listOf = (stageId: string) => `team-${stageId}-`;
/** The newest team comes first. */
const linkOf = (stageId: string, { _id, createdAt }: ICampaign) => `${listOf(stageId)}${1e13 - createdAt}-${_id}`;

/** Keeps the lists of open teams true to what a request has made of the campaigns, of which it may have ended some. */
export function listTeams({ game, world }: State, before: World) {
  for (const id of new Set([...Object.keys(before.campaigns), ...Object.getOwnPropertyNames(world.campaigns)])) {
    const [old, now] = [game.store.get('campaigns', id), world.campaigns[id]];
    if (old && !isPublic(old)) continue;
    const open = [old, now].findLast((team) => team && isOpen(team));
    if (!open) continue;
    const link = now && isOpen(now) ? id : null;
    if (link !== (game.store.get('links', linkOf(ANY, open)) ?? null)) setLinks(world, open, link);
  }
}
/** Where its stage is looked for, and where any is. */
function setLinks(world: World, team: ICampaign, link: string | null) {
  for (const stageId of [ANY, team.stageId ?? '']) world.links[linkOf(stageId, team)] = link;
}

/** The ids of the open teams of a stage, or of all, that the caller is not in; the newest first. */
export function getOpenTeams({ game, world, account }: State, stageId: string = ANY): string[] {
  const founded = Object.values(world.campaigns).filter((team) => team !== undefined);
  const fitting = founded.filter((team) => isOpen(team) && [ANY, team.stageId].includes(stageId));
  const list = listOf(stageId);
  const ids = new Set([...fitting.map(({ _id }) => _id), ...game.store.follow(list, `${list}~`, LISTED)]);
  ids.delete(account.campaignId);
  return [...ids];
}

/**
 * Of these, the first so many teams that have not been all but finished since somebody last played there. One that cannot
 * be read must not hide the others: its members' own requests tell why.
 */
export function describeTeams(state: State, ids: string[], most = ids.length) {
  const found: ReturnType<typeof describeTeam>[] = [];
  for (const id of ids) {
    if (found.length === most) break;
    try {
      const team = state.find('campaigns', id);
      const description = team && describeTeam(state, team);
      if (description && !isNearlyDone(description)) found.push(description);
      else if (team) setLinks(state.world, team, null);
    } catch {}
  }
  return found;
}

/** The goals as they stand now: a town earns on while nobody plays, but for that of people who focus. */
function getQuests({ edition, book, now }: State, team: ICampaign): ICampaign['quest'] {
  if (edition === 'focus') return team.quest;
  const later = produce(team, (campaign) => {
    for (const one of getEarners(campaign)) {
      one.development.gained += getEarning(one.developmentEarnRate, now / 1000);
    }
    countQuests({ campaign, players: {}, book, now, deeds: [] });
  });
  return later.quest;
}

/** What strangers may know of a team. */
export function describeTeam(state: State, team: ICampaign) {
  const { shortId, stageId, createdAt, age, cultureLevel, member, setting = {}, wonder } = team;
  return {
    shortId,
    stageId,
    createdAt,
    age,
    cultureLevel,
    quest: getQuests(state, team),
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
