// The raw parts of all sounds: time, the scale, noise, levels and filters. Times are seconds, pitches Hz.
import type { Random } from '../../rules/random';

/** One channel: values from -1 to 1, `RATE` of them a second. */
export type Sound = Float32Array<ArrayBuffer>;

export const RATE = 32_000;
export const samples = (seconds: number) => Math.round(seconds * RATE);
export const decibels = (db: number) => 10 ** (db / 20);
export const range = (least: number, most: number, luck: Random) => least + (most - least) * luck();

const ROOT = 293.66; // D4
const SCALE = [1, 9 / 8, 5 / 4, 3 / 2, 5 / 3]; // D E F# A B in pure ratios: chords stand still instead of beating

/** Pitch of a step of the scale: 0 is D4, 5 is D5, -1 is B3. */
export function note(step: number) {
  const octave = Math.floor(step / SCALE.length);
  return ROOT * 2 ** octave * (SCALE[step - octave * SCALE.length] ?? 1);
}

export const silence = (seconds: number): Sound => new Float32Array(samples(seconds));
export const noise = (seconds: number, luck: Random): Sound => silence(seconds).map(() => range(-1, 1, luck));

/** Multiplies a sound by a level that changes with time. */
export const shape = (sound: Sound, level: (time: number) => number): Sound =>
  sound.map((value, i) => value * level(i / RATE));

/** A level that climbs to 1 over `rise`, stays, and sinks to 0 over the last `fall` seconds. */
export function swell(seconds: number, rise = seconds / 2, fall = seconds - rise) {
  return (time: number) =>
    Math.sin((Math.PI / 2) * Math.max(0, Math.min(1, time / rise, (seconds - time) / fall))) ** 2;
}

interface FilterOptions {
  /** Sharpness at the cutoff. */
  q?: number;
  /** Runs once unheard, so that the end of the sound leads into its start. */
  loop?: boolean;
}

/** Lets through what lies below, around or above a pitch, which may change with time. */
export function filter(
  sound: Sound,
  kind: 'low' | 'band' | 'high',
  cutoff: number | ((time: number) => number),
  { q = 0.7, loop = false }: FilterOptions = {},
): Sound {
  const at = typeof cutoff === 'function' ? cutoff : () => cutoff;
  let [first, second, g] = [0, 0, 0];
  const step = (value: number, i: number) => {
    if (i % 32 === 0) g = Math.tan((Math.PI * at(i / RATE)) / RATE);
    const high = (value - second - (g + 1 / q) * first) / (1 + g * (g + 1 / q));
    const band = first + g * high;
    const low = second + g * band;
    first = band + g * high;
    second = low + g * band;
    if (kind === 'low') return low;
    return kind === 'band' ? band / q : high;
  };
  if (loop) sound.forEach(step);
  return sound.map(step);
}

/** A slow wander between -1 and 1 that closes after `seconds`; no turn of it is shorter than `fastest`. */
export function drift(seconds: number, fastest: number, luck: Random) {
  const waves = Array.from({ length: 4 }, () => ({
    turns: Math.max(1, Math.floor(range(0.3, 1, luck) * (seconds / fastest))),
    phase: range(0, 2 * Math.PI, luck),
  }));
  return (time: number) =>
    waves.reduce((sum, { turns, phase }) => sum + Math.sin((2 * Math.PI * turns * time) / seconds + phase), 0) / 4;
}
