// The band. Each instrument gives one note as a sound; all start gently, over 4 ms or more.
import type { Random } from '../../rules/random';
import { filter, noise, RATE, type Sound, samples, shape, silence, swell } from './sound';

/** Ratio to the pitch, level, seconds to fall by 60 dB. */
type Partial = readonly [ratio: number, level: number, seconds: number];

interface Strike {
  attack?: number;
  /** How much higher the pitch starts, as a drum skin or a water drop does, and how fast it settles. */
  bend?: number;
  settle?: number;
}

/** A struck or plucked body. */
export function struck(
  pitch: number,
  partials: readonly Partial[],
  { attack = 0.004, bend = 0, settle = 0.03 }: Strike = {},
): Sound {
  const out = silence(Math.max(...partials.map(([, , seconds]) => seconds)));
  for (const [ratio, level, seconds] of partials) {
    if (pitch * ratio > 7000) continue;
    const fall = Math.exp(-6.9 / (seconds * RATE));
    const step = (2 * Math.PI * pitch * ratio) / RATE;
    let size = level;
    let phase = 0;
    for (let i = 0; i < samples(seconds); i++) {
      out[i] = (out[i] ?? 0) + size * Math.sin(phase);
      phase += bend ? step * (1 + bend * Math.exp(-i / (settle * RATE))) : step;
      size *= fall;
    }
  }
  // The last partial ends 60 dB down: that rest fades too.
  const fade = Math.min(out.length, samples(0.02));
  const rise = samples(attack);
  return out.map(
    (value, i) =>
      value * Math.sin(Math.min(1, i / rise) * (Math.PI / 2)) ** 2 * Math.min(1, (out.length - 1 - i) / fade),
  );
}

/** High notes die sooner, as on real bars and strings. */
const ring = (seconds: number, pitch: number) => seconds * Math.sqrt(440 / pitch);

export function kalimba(pitch: number, seconds = 1.8) {
  const long = ring(seconds, pitch);
  const partials: Partial[] = [
    [1, 0.75, long],
    [2, 0.12, long * 0.5],
    [5.4, 0.06, long * 0.12],
  ];
  return struck(pitch, partials, { attack: 0.005 });
}

export function harp(pitch: number, seconds = 2.2) {
  const long = ring(seconds, pitch);
  const partials = [1, 2, 3, 4, 5, 6].map((n): Partial => [n, (0.7 * Math.sin(n * 0.9)) / n ** 1.5, long / n ** 0.8]);
  return struck(pitch, partials, { attack: 0.006 });
}

/** A knock on wood. */
export function wood(pitch: number, seconds: number) {
  const partials: Partial[] = [
    [1, 0.8, seconds],
    [2.57, 0.25, seconds * 0.5],
    [4.6, 0.08, seconds * 0.3],
  ];
  return struck(pitch, partials, { bend: 0.05, settle: 0.01 });
}

export function drum(pitch: number, seconds: number) {
  const partials: Partial[] = [
    [1, 0.9, seconds],
    [1.59, 0.3, seconds * 0.6],
    [2.3, 0.15, seconds * 0.35],
  ];
  return struck(pitch, partials, { attack: 0.005, bend: 0.35 });
}

export function flute(pitch: number, seconds: number, luck: Random) {
  let phase = 0;
  const tone = silence(seconds).map((_, i) => {
    const vibrato = 0.003 * Math.min(1, i / RATE) * Math.sin((2 * Math.PI * 4.6 * i) / RATE);
    phase += (2 * Math.PI * pitch * (1 + vibrato)) / RATE;
    return 0.6 * Math.sin(phase) + 0.12 * Math.sin(2 * phase) + 0.05 * Math.sin(3 * phase) + 0.01 * Math.sin(4 * phase);
  });
  const air = filter(noise(seconds, luck), 'band', pitch * 2, { q: 2 });
  const breath = tone.map((value, i) => value + 0.1 * (air[i] ?? 0));
  return shape(breath, swell(seconds, Math.min(0.35 * seconds, 0.8)));
}

/** A held chord tone that comes and goes over `turn` seconds; its overtones breathe, each at its own pace. */
export function pad(pitch: number, seconds: number, turn: number) {
  const tone = silence(seconds).map((_, i) => {
    const time = i / RATE;
    const phase = 2 * Math.PI * pitch * time;
    const overtone = (n: number, level: number) => level * (1 + 0.5 * Math.sin(time / n + n)) * Math.sin(n * phase);
    return 0.5 * Math.sin(phase) + overtone(2, 0.2) + overtone(3, 0.09) + overtone(4, 0.04);
  });
  return shape(tone, swell(seconds, turn, turn));
}
