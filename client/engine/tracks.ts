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

const curved: Readonly<Record<Curve, (share: number) => number>> = {
  linear: (share) => share,
  smooth: (share) => share * share * (3 - 2 * share),
  in: (share) => share * share,
  out: (share) => share * (2 - share),
  step: () => 0,
};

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
  if (next === undefined) return from;
  const share = Math.max(0, (time - (times[i] ?? 0)) / (next - (times[i] ?? 0)));
  return from + ((values[i + 1]?.[part] ?? from) - from) * curved[curves[i] ?? 'linear'](share);
}
