import { strip } from '../../rules/amount';
import { ArrayUtil } from '../framework/ArrayUtil';

export const MathUtil = {
  radiansToDegrees: 180 / Math.PI,
  degreesToRadians: Math.PI / 180,

  /** A whole number from `min` to `max`, both included. */
  randomInt: (min: number, max: number) => Math.floor(ArrayUtil.random() * (max - min + 1)) + min,
  probability: (chance: number) => ArrayUtil.random() < chance,

  clamp: (value: number, min: number, max: number) => (value < min ? min : Math.min(value, max)),
  guard: (value: number, min = 0.01) => Math.max(value, min),
  lerp: (from: number, to: number, t: number) => from + (to - from) * t,
  /** Like `lerp`, and exactly `to` at 1. */
  mix: (from: number, to: number, t: number) => (1 - t) * from + t * to,

  toTwoDecimal: (value: number) => Number(value.toFixed(2)),
  toDecimal: (value: number) => Number(value.toFixed(4)),
  strip,
};
