import { countBook } from '../rules/collection';
import { refreshMember } from '../rules/strength';
import { inCampaign } from './in-campaign';
import type { State } from './state';

/** Looks up which steps of the collection the caller's book has reached. Each one strengthens his town. */
export function countCollection(state: State) {
  const { member, tables } = state;
  const counts = countBook(member.book, tables);
  let risen = false;
  for (const row of tables.CollectionProgress.values()) {
    const { EffectiveConditionType: counter, EffectiveConditionParameter: needed, CollectionProgressID: id } = row;
    if ((counts.get(counter) ?? 0) < needed || Number(member.collectionProgress[counter] ?? 0) >= Number(id)) continue;
    member.collectionProgress[counter] = id;
    risen = true;
  }
  if (risen) inCampaign(state, (realm) => refreshMember(realm, state.id));
}
