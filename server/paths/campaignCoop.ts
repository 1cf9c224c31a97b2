import Type from 'typebox';
import { CampaignType } from '../../rules/campaign';
import { MilestoneAttribute } from '../../rules/milestone';
import { isFeatureActive } from '../features';
import { getNextTeamStage } from '../move';
import { inviteNeighbour } from '../neighbours';
import { ask, Count, Id } from '../path';
import { fail } from '../refusal';
import { describeTeam, describeTeams, getOpenTeams } from '../teams';

const MOST = 20;
/** People copy a code with blanks around it, and type it in small letters. */
const readCode = (typed: string) => typed.trim().toUpperCase();

export const campaignCoop = {
  /** A page beyond the last begins again at the first: a client does not know how many there are for another stage. */
  '/campaignCoop/list': ask({ age: Id, stageId: Id, count: Count, page: Count }, (state, { stageId, count, page }) => {
    const size = Math.min(count, MOST);
    const isThere = (id: string) => describeTeams(state, [id]).length > 0;
    const hasCompany = () => getOpenTeams(state, getNextTeamStage(state)).slice(0, MOST).some(isThere);
    if (isFeatureActive(state, MilestoneAttribute.CoopStage) && !hasCompany()) inviteNeighbour(state);
    const teams = getOpenTeams(state, stageId);
    const pageCount = Math.ceil(teams.length / size);
    const first = pageCount && ((page - 1) % pageCount) * size;
    return { campaignCoops: describeTeams(state, teams.slice(first, first + MOST), size), pageCount };
  }),

  '/campaignCoop/detail': ask({ campaignId: Type.String({ maxLength: 100 }) }, (state, { campaignId }) => {
    const code = readCode(campaignId);
    const team = /^\d[0-9A-Z]*$/.test(code) ? state.find('campaigns', code) : undefined;
    return team?.type === CampaignType.COOP ? { campaignCoop: describeTeam(state, team) } : fail('noSuchCampaign');
  }),
};
