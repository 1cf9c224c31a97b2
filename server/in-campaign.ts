import type { ICampaign } from '../rules/campaign';
import { countQuests } from '../rules/quest';
import type { Deed, Realm } from '../rules/realm';
import { refreshAll } from '../rules/site';
import { report } from './deeds';
import { fail } from './refusal';
import type { State } from './state';

/**
 * Lets the rules change a campaign, the caller's own if no other is named, and sees to what comes of it in the accounts
 * of its members.
 */
export function inCampaign<Result>(
  state: State,
  change: (realm: Realm) => Result,
  campaign: ICampaign = state.campaign,
) {
  const { game, now, id } = state;
  const ids = new Set([...Object.keys(campaign.member), id]);
  const players = Object.fromEntries(
    [...ids].map((one) => [one, (state.take('accounts', one) ?? fail('noMember')).member]),
  );
  const realm: Realm = { campaign, players, book: game.book, now, deeds: [] };
  const result = change(realm);
  if (countQuests(realm)) refreshAll(realm); // another age has begun
  for (const deed of realm.deeds) follow(state.of(deed.shortId), deed, campaign);
  return result;
}

function follow(state: State, deed: Deed, { map }: ICampaign) {
  if (deed.kind === 'claimed') {
    report(state, 'landClaimed');
    return;
  }
  const type = state.tables.House.get(deed.configId)?.Type;
  if (deed.kind === 'built') {
    report(state, 'buildingFinished', 1, type);
    return;
  }
  const card = state.member.building[deed.cardId];
  if (card) Object.assign(card, { cellId: deed.cellId, flip: map[deed.cellId]?.building?.flip ?? false });
  report(state, 'constructionStarted', 1, type);
}
