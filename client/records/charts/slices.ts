/** Focus time by tag, as slices of a pie: clockwise from twelve o'clock, the largest first. */
import type { PeriodHistory } from '../figures';

export interface Slice {
  tagId: string;
  /** Seconds. */
  duration: number;
  /** Where it begins and how much it takes of the circle: shares from 0 to 1. */
  preRatio: number;
  ratio: number;
  /** All together make 100. */
  percent: number;
}

export function getSlices(history: PeriodHistory): Slice[] {
  const times = getTagTimes(history);
  const total = times.reduce((sum, { duration }) => sum + duration, 0);
  const slices = times
    .filter(({ duration }) => duration > 0)
    .map(({ tagId, duration }) => {
      const ratio = duration / total;
      return { tagId, duration, ratio, percent: Math.round(100 * ratio), preRatio: 0 };
    })
    .sort(byPercent);
  let end = 0;
  for (const slice of slices) {
    slice.preRatio = end;
    end += slice.ratio;
  }
  evenOut(slices);
  return slices;
}

/** For the legend: rounding may have made the last slice the largest. */
export const inOrder = (slices: readonly Slice[]) => [...slices].sort(byPercent);

const byPercent = (a: Slice, b: Slice) => b.percent - a.percent || Number(a.tagId) - Number(b.tagId);

/** The last takes what rounding leaves; where that is less than nothing, the largest gives. */
function evenOut(slices: readonly Slice[]) {
  const [largest, last] = [slices[0], slices.at(-1)];
  if (!largest || !last) return;
  last.percent += 100 - slices.reduce((sum, { percent }) => sum + percent, 0);
  if (last.percent >= 0) return;
  largest.percent += last.percent;
  last.percent = 0;
}

function getTagTimes(history: PeriodHistory) {
  const times = new Map<string, number>();
  for (const { tagDuration = {} } of history) {
    for (const [tagId, duration] of Object.entries(tagDuration)) {
      times.set(tagId, (times.get(tagId) ?? 0) + duration);
    }
  }
  return [...times].map(([tagId, duration]) => ({ tagId, duration }));
}

/** Which slice lies in that direction from the middle of the pie; y points up. */
export function getSliceAt(slices: readonly Slice[], x: number, y: number): Slice | undefined {
  if (!x && !y) return undefined;
  const turn = Math.atan2(x, y) / (2 * Math.PI);
  const place = turn < 0 ? turn + 1 : turn;
  return slices.find(({ preRatio, ratio }) => preRatio + ratio > place) ?? slices.at(-1);
}
