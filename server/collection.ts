import { refreshMember } from '../rules/strength';
import { inCampaign } from './in-campaign';
import type { State } from './state';

/** Counters of the collection: cards by age, wonders, celebrities by type. */
const AGES = 3;
const WONDERS = 4;

/** Looks up which steps of the collection the caller's book has reached. Each one strengthens his town. */
export function countCollection(state: State) {
  const { member, tables } = state;
  const counts = new Map<string, number>([[String(WONDERS), Object.keys(member.book['1']).length]]);
  const count = (counter: string | undefined) => {
    if (counter) counts.set(counter, (counts.get(counter) ?? 0) + 1);
  };
  for (const id of Object.keys(member.book['3'])) {
    const age = tables.House.get(id)?.Age;
    if (Number(age) <= AGES) count(age);
  }
  for (const id of Object.keys(member.book['2'])) {
    const type = tables.GreatPerson.get(id)?.Type;
    if (type) count(String(WONDERS + Number(type)));
  }

  let risen = false;
  for (const row of tables.CollectionProgress.values()) {
    const { EffectiveConditionType: counter, EffectiveConditionParameter: needed, CollectionProgressID: id } = row;
    if ((counts.get(counter) ?? 0) < needed || Number(member.collectionProgress[counter] ?? 0) >= Number(id)) continue;
    member.collectionProgress[counter] = id;
    risen = true;
  }
  if (risen) inCampaign(state, (realm) => refreshMember(realm, state.id));
}
