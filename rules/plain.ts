import { current, isDraft } from 'immer';
import type { ICampaign } from './campaign';
import { clone, isSame } from './merge';
import type { Realm } from './realm';

/** A draft as it stands now, to be read only: drafts themselves are read many times slower. */
export function readPlainly<Value>(value: Value): Value;
export function readPlainly(value: unknown) {
  return isDraft(value) ? current(value) : value;
}

/**
 * Runs a long calculation on a plain copy of the campaign. What has changed is written back in place, so that whoever
 * holds a cell or a member goes on with the same one.
 */
export function workPlainly(realm: Realm, work: (realm: Realm) => void) {
  const { campaign, players } = realm;
  if (!isDraft(campaign)) {
    work(realm);
    return;
  }
  const before: ICampaign = current(campaign);
  const map = { ...before.map };
  const after = { ...clone({ ...before, map: {} }), map: copyWhenAsked(before.map, map) };
  const entries = Object.entries(players).map(([id, player]) => [id, readPlainly(player)]);
  work({ ...realm, campaign: after, players: Object.fromEntries(entries) });
  writeChanges(campaign, before, { ...after, map });
}

/** A map has hundreds of cells, and most work is about a few: each is copied when it is first asked for. */
function copyWhenAsked<Cell>(originals: Record<string, Cell>, copies: Record<string, Cell>) {
  return new Proxy(copies, {
    get(_, id: string) {
      const original = originals[id];
      if (original && copies[id] === original) copies[id] = clone(original);
      return copies[id];
    },
  });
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
