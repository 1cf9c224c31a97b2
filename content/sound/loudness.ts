// Ears for those who have none.
import { RATE, type Sound, samples } from './sound';
import type { Track } from './Track';

const STEP = 0.1;
const toDecibels = (power: number) => 10 * Math.log10(power + 1e-12);

type Weights = readonly [b0: number, b1: number, b2: number, a1: number, a2: number];

function biquad(sound: Sound, [b0, b1, b2, a1, a2]: Weights): Sound {
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  return sound.map((x) => {
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    [x1, x2, y1, y2] = [x, x1, y, y1];
    return y;
  });
}

/** The ear's weighting of ITU-R BS.1770: a shelf for the head, a high-pass for the bass. */
function weighted(sound: Sound): Sound {
  const k = Math.tan((Math.PI * 1681.974) / RATE);
  const lift = 10 ** (3.99984 / 20);
  const knee = lift ** 0.4996667;
  const q = 0.7071752;
  const a0 = 1 + k / q + k * k;
  const a2 = (1 - k / q + k * k) / a0;
  const b2 = (lift - (knee * k) / q + k * k) / a0;
  const shelf: Weights = [
    (lift + (knee * k) / q + k * k) / a0,
    (2 * (k * k - lift)) / a0,
    b2,
    (2 * (k * k - 1)) / a0,
    a2,
  ];
  const h = Math.tan((Math.PI * 38.13547) / RATE);
  const p = 0.500327;
  const c0 = 1 + h / p + h * h;
  return biquad(biquad(sound, shelf), [1, -2, 1, (2 * (h * h - 1)) / c0, (1 - h / p + h * h) / c0]);
}

/** Loudness in LUFS of each window, one every 100 ms; silence counts after the end of a short sound. */
export function loudnessCurve(track: Track, window = 0.4): number[] {
  const hop = samples(STEP);
  const energy = new Float64Array(Math.ceil(track.length / hop));
  for (const sound of [track.left, track.right]) {
    weighted(sound).forEach((value, i) => {
      const step = Math.floor(i / hop);
      energy[step] = (energy[step] ?? 0) + value * value;
    });
  }
  const width = Math.round(window / STEP);
  const windows = Math.max(1, energy.length - width + 1);
  const sum = (from: number) => energy.subarray(from, from + width).reduce((a, b) => a + b, 0);
  return Array.from({ length: windows }, (_, i) => toDecibels(sum(i) / (hop * width)) - 0.691);
}

/** Single sounds count by their loudest 0.4 s, loops by their average. */
export function loudness(track: Track): number {
  const curve = loudnessCurve(track);
  if (!track.isLoop) return Math.max(...curve);
  return toDecibels(curve.reduce((sum, lufs) => sum + 10 ** (lufs / 10), 0) / curve.length);
}
