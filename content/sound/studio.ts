// What every sound passes last: the shared room, the family's loudness, the ceiling.
import { seededRandom } from '../../rules/random';
import { restore, transform } from './fourier';
import { loudness } from './loudness';
import { decibels, filter, noise, type Sound, samples, shape } from './sound';
import { lay, type Track } from './Track';

/** The encoder adds up to 1 dB, and -3 is the limit. */
const CEILING = decibels(-4.5);

interface Room {
  /** Until its answer has died away. */
  seconds: number;
  level: number;
}

/** A room's answer to a clap: noise that dies away and gets darker. One seed, so always the same walls. */
function answer(seconds: number, side: 'left' | 'right') {
  const clap = noise(seconds, seededRandom(`room ${side}`));
  const fading = shape(clap, (time) => Math.min(1, time / 0.012) * Math.exp((-6.9 * time) / seconds));
  const dark = filter(fading, 'low', (time) => 700 + 3800 * Math.exp((-5 * time) / seconds));
  const energy = Math.sqrt(dark.reduce((sum, value) => sum + value * value, 0));
  return dark.map((value) => value / energy);
}

/** Adds the room. Left and right answer ride through one transform as real and imaginary part. */
export function addRoom(track: Track, { seconds, level }: Room): Track {
  const size = 2 ** Math.ceil(Math.log2(samples(seconds) * 3));
  const hop = size - samples(seconds);
  const roomLeft = new Float64Array(size);
  const roomRight = new Float64Array(size);
  roomLeft.set(answer(seconds, 'left'));
  roomRight.set(answer(seconds, 'right'));
  transform(roomLeft, roomRight);

  const dry = track.left.map((value, i) => ((value + (track.right[i] ?? 0)) / 2) * level);
  for (let start = 0; start < dry.length; start += hop) {
    const left = new Float64Array(size);
    const right = new Float64Array(size);
    left.set(dry.subarray(start, start + hop));
    transform(left, right);
    left.forEach((re, i) => {
      const [im, roomRe, roomIm] = [right[i] ?? 0, roomLeft[i] ?? 0, roomRight[i] ?? 0];
      left[i] = re * roomRe - im * roomIm;
      right[i] = re * roomIm + im * roomRe;
    });
    restore(left, right);
    lay(left, track.left, start, 1, track.isLoop);
    lay(right, track.right, start, 1, track.isLoop);
  }
  return track;
}

/** Turns loud moments down, smoothly and 6 ms ahead, so that nothing passes the ceiling. */
function limit(track: Track): Track {
  const block = samples(0.001);
  const count = Math.ceil(track.length / block);
  const loudest = (sound: Sound, b: number) =>
    sound.subarray(b * block, (b + 1) * block).reduce((most, value) => Math.max(most, Math.abs(value)), CEILING);
  const around = (list: readonly number[], b: number, reach: number) =>
    Array.from({ length: 2 * reach + 1 }, (_, i) => list[(b - reach + i + count) % count] ?? 1);

  const needed = Array.from(
    { length: count },
    (_, b) => CEILING / Math.max(loudest(track.left, b), loudest(track.right, b)),
  );
  const held = needed.map((_, b) => Math.min(...around(needed, b, 6)));
  const gain = held.map((_, b) => around(held, b, 3).reduce((sum, value) => sum + value) / 7);
  return track.each((sound) =>
    sound.map((value, i) => {
      const b = Math.floor(i / block);
      const way = (i % block) / block;
      return value * ((gain[b] ?? 1) * (1 - way) + (gain[(b + 1) % count] ?? 1) * way);
    }),
  );
}

/** Brings a track to its loudness in LUFS and under the ceiling, without what a phone or the encoder can't carry. */
export function master(track: Track, target: number): Track {
  const loop = track.isLoop;
  track.each((sound) => filter(sound, 'high', 70, { loop }));
  // At 64 kbit/s faint noise above 7 kHz would flicker.
  if (loop) track.each((sound) => filter(filter(sound, 'low', 6000, { loop }), 'low', 6000, { loop }));
  const gain = decibels(target - loudness(track));
  return limit(track.each((sound) => sound.map((value) => value * gain)));
}
