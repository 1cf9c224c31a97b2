/** The phases of a day on the map, in seconds of the campaign's own time. */
import type { Air } from '../../engine/night';
import { MathUtil } from '../../toolkit/MathUtil';

export enum DayTime {
  DAY = 0,
  DAY_TO_DUSK = 1,
  DUSK_TO_NIGHT = 2,
  NIGHT = 3,
  NIGHT_TO_MORNING = 4,
  MORNING_TO_DAY = 5,
}

export type Colour = readonly [red: number, green: number, blue: number];
const DAY: Colour = [128, 128, 128];
const DUSK: Colour = [131, 96, 68];
const NIGHT: Colour = [78, 95, 134];

interface Phase {
  end: number;
  from: Colour;
  to: Colour;
}
const phases: readonly Phase[] = [
  { end: 510, from: DAY, to: DAY },
  { end: 600, from: DAY, to: DUSK },
  { end: 660, from: DUSK, to: NIGHT },
  { end: 1050, from: NIGHT, to: NIGHT },
  { end: 1140, from: NIGHT, to: DUSK },
  { end: 1200, from: DUSK, to: DAY },
];
export const DAY_SECONDS = 1200;

/** The last second of a phase still belongs to it. */
export const getDayTime = (time: number): DayTime => phases.findIndex(({ end }) => time <= end);

/** The colour of the light: 128 of each is what the eye sees by day. */
export function getLight(time: number): Colour {
  const phase = getDayTime(time);
  const { end, from, to } = phases[phase] ?? { end: DAY_SECONDS, from: DAY, to: DAY };
  const begin = phases[phase - 1]?.end ?? 0;
  const part = (time - begin) / (end - begin);
  return [0, 1, 2].map((i) => MathUtil.mix(from[i] ?? 0, to[i] ?? 0, part)) as unknown as Colour;
}

export const isLampTime = (phase: DayTime) =>
  phase === DayTime.DUSK_TO_NIGHT || phase === DayTime.NIGHT || phase === DayTime.NIGHT_TO_MORNING;

/** The golden haze of an evening, and the blue of the night. */
const HAZE: Air = [0.26, 0.14, 0.02, 0.29];
const DARK: Air = [0.035, 0.1, 0.31, 0.6];

/** What a light does to the land; nothing by day. Only the night takes away its red. */
export function airOf([red, green]: Colour): Air {
  const dark = MathUtil.clamp((DAY[0] - red) / (DAY[0] - NIGHT[0]), 0, 1);
  const warm = MathUtil.clamp((DAY[1] - green) / (DAY[1] - DUSK[1]) - dark, 0, 1);
  const share = (i: 0 | 1 | 2 | 3) => HAZE[i] * warm + DARK[i] * dark;
  return [share(0), share(1), share(2), share(3)];
}
