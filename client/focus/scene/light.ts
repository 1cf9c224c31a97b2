/** The light over the focus scene: a session sees a whole day in five minutes. */
import { DayTime } from '../../map/weather/daylight';

/** Phases from the start of a session on, and their seconds. */
const phases: readonly (readonly [DayTime, number])[] = [
  [DayTime.DAY, 128],
  [DayTime.DAY_TO_DUSK, 22],
  [DayTime.DUSK_TO_NIGHT, 15],
  [DayTime.NIGHT, 98],
  [DayTime.NIGHT_TO_MORNING, 22],
  [DayTime.MORNING_TO_DAY, 15],
];
const CYCLE = 300;

export interface Light {
  dayTime: DayTime;
  /** How much night lies in the sky and on the land, and how strong the low sun glows: shares from 0 to 1. */
  sky: number;
  land: number;
  glow: number;
  /** At each interval, a star comes with this chance. */
  starChance: number;
  starInterval: number;
}

const day: Light = { dayTime: DayTime.DAY, sky: 0, land: 0, glow: 0, starChance: 0, starInterval: 0 };
const night: Light = { dayTime: DayTime.NIGHT, sky: 1, land: 1, glow: 0, starChance: 0.5, starInterval: 0.5 };
export const DAYLIGHT = day;

/** So many seconds after the start. The last instant of a phase still belongs to it. */
export function getLight(seconds: number): Light {
  let left = seconds % CYCLE;
  for (const [dayTime, length] of phases) {
    if (left <= length) return lightOf(dayTime, left / length);
    left -= length;
  }
  return day;
}

function lightOf(dayTime: DayTime, part: number): Light {
  switch (dayTime) {
    case DayTime.DAY_TO_DUSK:
      return { ...day, dayTime, land: part, glow: part };
    case DayTime.DUSK_TO_NIGHT:
      return { dayTime, sky: part, land: 1, glow: 1 - part, starChance: 0.3 + 0.2 * part, starInterval: 0.8 };
    case DayTime.NIGHT:
      return night;
    case DayTime.NIGHT_TO_MORNING:
      return { dayTime, sky: 1 - part, land: 1, glow: part, starChance: 0.5 - 0.2 * part, starInterval: 0.8 };
    case DayTime.MORNING_TO_DAY:
      return { ...day, dayTime, land: 1 - part, glow: 1 - part };
    default:
      return day;
  }
}

/** On the way back to day. Stars come as before. */
export const brightened = (light: Light, part: number): Light => ({
  ...light,
  sky: light.sky * (1 - part),
  land: light.land * (1 - part),
  glow: light.glow * (1 - part),
});
