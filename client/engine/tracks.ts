import type { Curve, Key } from './skeletonFormat';

/** Numbers that change over time. */
export interface Track {
  times: number[];
  values: number[][];
  curves: Curve[];
}

export function trackOf(keys: readonly Key<number[]>[] | undefined): Track | undefined {
  if (!keys?.length) return undefined;
  const numbers = keys.map((key) => key.filter((part) => typeof part === 'number'));
  return {
    times: numbers.map(([time = 0]) => time),
    values: numbers.map(([, ...values]) => values),
    curves: keys.map((key) => {
      const last = key.at(-1);
      return typeof last === 'string' ? last : 'linear';
    }),
  };
}

const parts = (hex: string) => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16));
export const tintTrackOf = (keys: readonly Key<[colour: string]>[] | undefined) =>
  trackOf(keys?.map(([time, colour, curve]) => [time, ...parts(colour), ...(curve ? [curve] : [])] as Key<number[]>));

/** The last key that has come, or -1. */
export function keyAt(times: readonly number[], time: number) {
  let i = times.length - 1;
  while (i >= 0 && (times[i] ?? 0) > time) i--;
  return i;
}

/** The value at a time, part `part` of it; before the first key it is that of the first. */
export function valueAt({ times, values, curves }: Track, time: number, part: number): number {
  const i = Math.max(0, keyAt(times, time));
  const from = values[i]?.[part] ?? 0;
  const next = times[i + 1];
  if (next === undefined || curves[i] === 'step') return from;
  const share = Math.max(0, (time - (times[i] ?? 0)) / (next - (times[i] ?? 0)));
  const eased = curves[i] === 'smooth' ? share * share * (3 - 2 * share) : share;
  return from + ((values[i + 1]?.[part] ?? from) - from) * eased;
}
