import { current, isDraft } from 'immer';
import type { ICampaign } from './campaign';
import { clone, isSame } from './merge';
import type { Realm } from './realm';

/**
 * Runs a long calculation on a plain copy of the campaign, since drafts are read many times slower. What has changed is
 * written back in place, so that whoever holds a cell or a member goes on with the same one.
 */
export function workPlainly(realm: Realm, work: (realm: Realm) => void) {
  const { campaign, players } = realm;
  if (!isDraft(campaign)) {
    work(realm);
    return;
  }
  const before: ICampaign = current(campaign);
  const after = clone(before);
  const entries = Object.entries(players).map(([id, player]) => [id, isDraft(player) ? current(player) : player]);
  work({ ...realm, campaign: after, players: Object.fromEntries(entries) });
  writeChanges(campaign, before, after);
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The target is read only where there is a difference. */
function writeChanges(target: object, before: object, after: object) {
  for (const key of Object.keys(before)) if (!(key in after)) Reflect.deleteProperty(target, key);
  for (const [key, value] of Object.entries(after)) {
    const old: unknown = Reflect.get(before, key);
    if (isSame(old, value)) continue;
    if (isRecord(old) && isRecord(value)) writeChanges(Reflect.get(target, key), old, value);
    else Reflect.set(target, key, value);
  }
}
