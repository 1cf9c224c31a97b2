/**
 * What an answer must hold so that the client, by its merge rules, ends up with what is true now. It is compared with
 * what this client was last sent: changes by team mates, by time or by another device arrive with the next answer.
 */
import { isDeepStrictEqual } from 'node:util';
import type { ICampaign } from '../rules/campaign';
import { getCellTimes } from '../rules/cell';
import type { IMember } from '../rules/member';
import { type Differ, type Fields, fieldsOf, isFields } from './differences';

export interface Sent {
  member: IMember;
  campaign: ICampaign;
}

/** Read by the client from the answer itself, so never sent in part. */
const WHOLE = /^(currentActivity|pass|trainingPlan|autoStrategy|gachaSetting|npcSkin|(building|faction)\.[^.]+)$/;

export function answer(last: Sent | undefined, now: Sent, differ: Differ) {
  const campaign =
    last?.campaign._id === now.campaign._id ? campaignPatch(last.campaign, now.campaign, differ) : now.campaign;
  return { ...memberPatch(last?.member, now.member, differ), ...(campaign && { campaign }) };
}

function memberPatch(last: IMember | undefined, now: IMember, differ: Differ) {
  if (!last) return { member: now, replaceFields: Object.keys(now) };
  const replaceFields: string[] = [];
  const removeFields: string[] = [];
  const member = isFields(last) && isFields(now) && compare(last, now, '');
  return member ? { member, replaceFields, removeFields } : undefined;

  /** An empty patch is one too: it raises the area's event after a removal. */
  function compare(last: Fields, now: Fields, above: string): Fields | undefined {
    const patch: Fields = {};
    let changed = false;
    for (const key of differ(last, now)) {
      const [old, value] = [last[key], now[key]];
      const path = above + key;
      if (value === undefined) {
        if (old === undefined) continue;
        removeFields.push(`member.${path}`);
      } else if (isFields(old) && isFields(value) && !WHOLE.test(path)) {
        const inner = compare(old, value, `${path}.`);
        if (!inner) continue;
        patch[key] = inner;
      } else {
        if (isDeepStrictEqual(old, value)) continue;
        patch[key] = value;
        if (old && (typeof old === 'object' || typeof value === 'object')) replaceFields.push(path);
      }
      changed = true;
    }
    return changed ? patch : undefined;
  }
}

/** Of these the client takes over what has changed in them. */
const IN_PARTS = ['map', 'quest', 'wonder'];

function campaignPatch(last: ICampaign, now: ICampaign, differ: Differ) {
  const patch = {
    ...changes(last, now, differ, IN_PARTS),
    ...part('map', cellPatches(last.map, now.map, differ)),
    ...part('quest', changes(last.quest, now.quest, differ)),
    ...part('wonder', changes(last.wonder, now.wonder, differ)),
    ...(last.age !== now.age && { ageQuest: now.ageQuest }),
  };
  return Object.keys(patch).length ? { _id: now._id, ...patch } : undefined;
}

const part = (name: string, patch: object) => Object.keys(patch).length > 0 && { [name]: patch };

function cellPatches(last: ICampaign['map'], now: ICampaign['map'], differ: Differ) {
  const patches: Record<string, Fields> = {};
  for (const id of differ(last, now)) {
    const cell = now[id];
    const changed = changes(last[id], cell, differ);
    if (!cell || !Object.keys(changed).length) continue;
    patches[id] = { ...changed, ...getCellTimes(cell) }; // the client forgets those that are missing
  }
  return patches;
}

function changes(last: unknown, now: unknown, differ: Differ, others: readonly string[] = []) {
  const [old, values] = [fieldsOf(last), fieldsOf(now)];
  const patch: Fields = {};
  for (const key of differ(last, now)) {
    if (!others.includes(key) && !isDeepStrictEqual(old[key], values[key])) patch[key] = values[key];
  }
  return patch;
}
