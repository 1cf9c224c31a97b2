import { clone, insertValue, isSafeKey } from '../../rules/merge';

export const ObjectUtil = {
  insertValue,
  clone,

  checkHaveValue: <Value>(value: Value): value is NonNullable<Value> => value !== null && value !== undefined,
  objectSize: (record: object | null | undefined) => Object.keys(record ?? {}).length,

  /** Compares one level deep. */
  isObjectEqual(a: object | null | undefined, b: object | null | undefined): boolean {
    if (!a || !b) return !a && !b;
    const entries = Object.entries(a);
    return (
      entries.length === Object.keys(b).length &&
      entries.every(([key, value]) => Object.hasOwn(b, key) && Reflect.get(b, key) === value)
    );
  },

  /** Assigns each own field; what it holds is shared. */
  extend<Target extends object, Source extends object>(target: Target, source?: Source | null): Target & Source {
    const safe = Object.entries(source ?? {}).filter(([key]) => isSafeKey(key));
    return Object.assign(target, Object.fromEntries(safe) as Source);
  },

  /** Whole-number keys come first, in ascending order. */
  getObjectFirstKey: (record: object): string | undefined => Object.keys(record)[0],
  getObjectFirstValue: <Value>(record: Readonly<Record<string, Value>>): Value | undefined => Object.values(record)[0],

  isObjectEmpty: (record: object) => Object.keys(record).length === 0,

  addFlag: (mask: number, flag: number) => mask | flag,
  removeFlag: (mask: number, flag: number) => mask & ~flag,
  hasFlag: (mask: number, flag: number) => (mask & flag) !== 0,
};
