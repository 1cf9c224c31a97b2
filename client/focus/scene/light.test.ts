import { expect, it } from 'vitest';
import { DayTime } from '../../map/weather/daylight';
import { brightened, getLight } from './light';

const { DAY, DAY_TO_DUSK, DUSK_TO_NIGHT, NIGHT, NIGHT_TO_MORNING, MORNING_TO_DAY } = DayTime;

it.each([
  [0, DAY, { sky: 0, land: 0, glow: 0, starChance: 0 }],
  [128, DAY, { land: 0 }],
  [139, DAY_TO_DUSK, { sky: 0, land: 0.5, glow: 0.5, starChance: 0 }],
  [157.5, DUSK_TO_NIGHT, { sky: 0.5, land: 1, glow: 0.5, starChance: 0.4, starInterval: 0.8 }],
  [170, NIGHT, { sky: 1, land: 1, glow: 0, starChance: 0.5, starInterval: 0.5 }],
  [274, NIGHT_TO_MORNING, { sky: 0.5, land: 1, glow: 0.5, starChance: 0.4 }],
  [292.5, MORNING_TO_DAY, { sky: 0, land: 0.5, glow: 0.5, starChance: 0 }],
  [300 + 170, NIGHT, { sky: 1 }],
])('%d seconds after the start', (seconds, dayTime, light) => {
  expect(getLight(seconds)).toMatchObject({ dayTime, ...light });
});

it('grows bright after a session, while stars still come', () => {
  expect(brightened(getLight(200), 1)).toMatchObject({ sky: 0, land: 0, glow: 0, starChance: 0.5 });
});
