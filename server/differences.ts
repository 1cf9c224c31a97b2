/** Finds what has changed in large records. Unchanged parts are the same objects, so a look at each key is enough. */
import type { Patch } from 'immer';

export type Fields = Record<string, unknown>;

export function isFields(value: unknown): value is Fields {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

export const fieldsOf = (value: unknown): Fields => (isFields(value) ? value : {});

/** Gives the keys whose values are not the same any more, also those that came or went. */
export type Differ = (before: unknown, after: unknown) => string[];

export const differences: Differ = (before, after) => {
  if (before === after) return [];
  const [old, now] = [fieldsOf(before), fieldsOf(after)];
  return [
    ...Object.keys(now).filter((key) => old[key] !== now[key]),
    ...Object.keys(old).filter((key) => !(key in now)),
  ];
};

/** The same after a change that has told its patches: nobody has to look for one card among hundreds. */
export function differencesBy(patches: readonly Patch[], before: Fields, after: Fields): Differ {
  const told = new Map<unknown, { before: object; keys: string[] }>();
  for (const { path } of patches) {
    let [old, now]: unknown[] = [before, after];
    for (const step of path) {
      if (!isFields(old) || !isFields(now) || old === now) break;
      const key = String(step);
      const entry = told.get(now) ?? { before: old, keys: [] };
      told.set(now, entry);
      if (!entry.keys.includes(key)) entry.keys.push(key);
      [old, now] = [old[key], now[key]];
    }
  }
  return (old, now) => {
    const entry = told.get(now);
    return entry && entry.before === old ? entry.keys : differences(old, now);
  };
}
