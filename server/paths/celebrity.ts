import { getCelebrityPrice, refreshCelebritySets } from '../../rules/celebrity';
import { MilestoneAttribute } from '../../rules/milestone';
import { refreshAll } from '../../rules/site';
import { refreshMember } from '../../rules/strength';
import { countCollection } from '../collection';
import { hasLands, isFeatureActive } from '../features';
import { owned, spend, spendGems } from '../grant';
import { inCampaign } from '../in-campaign';
import { Id, post } from '../path';
import { fail } from '../refusal';
import type { State } from '../state';

const COLLECTION = '3';
const REST_AFTER_CHANGE = 24 * 3600 * 1000;

export const celebrity = {
  '/celebrity/unlock': post({ celebrityId: Id }, (state, { celebrityId }) => {
    const { member, tables } = state;
    if (!isFeatureActive(state, MilestoneAttribute.Celebrity)) fail('notAvailable'); // those who have joined stay
    if (!tables.Collection.get(COLLECTION)?.CollectionItemIDs.includes(celebrityId)) fail('noSuchCelebrity');
    if (member.book['2'][celebrityId]) fail('celebrityAlreadyJoined');
    pay(state, celebrityId, 0);
    member.book['2'][celebrityId] = { level: 1 };
    countCollection(state);
  }),

  '/celebrity/upgrade': post({ celebrityId: Id }, (state, { celebrityId }) => {
    const { member, tables, own, id } = state;
    const one = member.book['2'][celebrityId] ?? fail('celebrityNotJoined');
    if (one.level >= (tables.GreatPerson.get(celebrityId)?.MaxLevel ?? 0)) fail('celebrityAtMaxLevel');
    pay(state, celebrityId, one.level);
    one.level += 1;
    if (own.celebrity?.group[celebrityId]) inCampaign(state, (realm) => refreshMember(realm, id));
  }),

  /** Calls one into the town; whoever was there leaves. */
  '/celebrity/activate': post({ celebrityId: Id }, (state, { celebrityId }) => {
    const { member, own, now, config, campaign, tables } = state;
    if (!member.book['2'][celebrityId]) fail('celebrityNotJoined');
    if (!hasLands(state, 'celebrities')) fail('invalidRequest');
    const { group = {}, replaceCoolDownTime = 0 } = own.celebrity ?? {};
    if (group[celebrityId]) fail('celebrityAlreadyActive');
    if (Object.keys(group).length) {
      if (replaceCoolDownTime > now) fail('celebrityChangedRecently');
      spendGems(state, config.campaign.celebrityReplaceCost);
    }
    own.celebrity = { group: { [celebrityId]: true }, replaceCoolDownTime: now + REST_AFTER_CHANGE };
    refreshCelebritySets(campaign, tables);
    inCampaign(state, refreshAll);
  }),
};

function pay(state: State, celebrityId: string, level: number) {
  const row = state.tables.GreatPerson.get(celebrityId) ?? fail('noSuchCelebrity');
  const price = getCelebrityPrice(row, level, state.tables) ?? fail('noSuchCelebrity');
  if (price.some(({ type, id, value }) => owned(state, type, id) < value)) fail('notEnoughForCelebrity');
  spend(state, price);
}
