/** How a change that the server sends joins the record that it changes. */

/** Keys that would reach objects shared by everything. */
const unsafe = new Set(['__proto__', 'constructor', 'prototype']);

export const isSafeKey = (key: string) => !unsafe.has(key);

const isContainer = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !(value instanceof Date);

/**
 * Puts `source` into `target`: records key by key, lists index by index, anything else overwrites, null too. Nothing
 * is ever removed, and the target shares no object with the source.
 */
export function insertValue<Target extends object>(target: Target, source: object | null | undefined): Target {
  for (const [key, value] of Object.entries(source ?? {})) {
    if (!isSafeKey(key)) continue;
    if (!isContainer(value)) {
      Reflect.set(target, key, clone(value));
      continue;
    }
    const stored: unknown = Object.hasOwn(target, key) ? Reflect.get(target, key) : undefined;
    if (isContainer(stored)) insertValue(stored, value);
    else Reflect.set(target, key, clone(value));
  }
  return target;
}

/** A deep copy. An instance of a class comes back as a plain record. */
export function clone<Value>(value: Value): Value;
export function clone(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (value instanceof Date) return new Date(value);
  if (Array.isArray(value)) return value.map((one) => clone(one));
  const copy: Record<string, unknown> = {};
  for (const [key, one] of Object.entries(value)) if (isSafeKey(key)) copy[key] = clone(one);
  return copy;
}

/** Whether two plain values hold the same. */
export function isSame(a: unknown, b: unknown): boolean {
  if (a === b) return true;
  if (typeof a !== 'object' || typeof b !== 'object' || a === null || b === null) return false;
  const keys = Object.keys(a);
  return keys.length === Object.keys(b).length && keys.every((key) => isSame(Reflect.get(a, key), Reflect.get(b, key)));
}
