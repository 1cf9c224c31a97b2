/*
 * Checks the encoded files as a player would hear them, not the tracks they came from. The bare
 * import of `./build` is evaluated before the body reads `sounds.json`, whose entries give each
 * loop's start and length in milliseconds. The loops are decoded, then measured with the same
 * loudness and filter code that the mastering uses.
 */
import { readFileSync } from 'node:fs';
import { MPEGDecoder } from 'mpg123-decoder';
import { expect, test } from 'vitest';
import { readTables } from '../tables/read';
import './build';
import { loudness, loudnessCurve } from './loudness';
import { decibels, filter, RATE, type Sound, samples } from './sound';
import { Track } from './Track';

type Rings = Record<string, [start: number, length: number]>;
const assets = new URL('../../build/assets/', import.meta.url);
const rings: Rings = JSON.parse(readFileSync(new URL('sounds.json', assets), 'utf8'));

/** What a player makes of a file. */
async function decoded(path: string, isLoop: boolean): Promise<Track> {
  const decoder = new MPEGDecoder();
  await decoder.ready;
  const { channelData } = decoder.decode(readFileSync(new URL(`${path}.mp3`, assets)));
  decoder.free();
  // A mono file gives one channel, which then serves as both sides.
  const [left = new Float32Array(), right = left] = channelData.map((channel): Sound => Float32Array.from(channel));
  return Object.assign(new Track(left.length / RATE, isLoop), { left, right });
}

const power = (sound: Sound) => sound.reduce((sum, value) => sum + value * value, 0);
const loudest = (sound: Sound) => sound.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
const steps = (sound: Sound) => sound.map((value, i) => value - (sound[i - 1] ?? value));

test('every piece that the player can own has its loop', () => {
  const wanted = [...readTables().Sound.values()].map(({ ResourceName }) => `audio/${ResourceName}`);
  // The set merges rows that share a sound; a loop without a row fails as much as a row without a
  // loop.
  expect(Object.keys(rings).sort()).toEqual([...new Set(wanted)].sort());
});

const SLOW = { timeout: 60_000 }; // more than a minute of sound on a busy machine

test.each(Object.entries(rings))('%s is calm, soft and closes without a click', SLOW, async (path, [start, length]) => {
  const track = await decoded(path, true);
  const [from, to] = [samples(start / 1000), samples((start + length) / 1000)];
  expect(track.length).toBeGreaterThan(to);
  // With 0 digits the difference must stay below 0.5, so -24.4 passes and -24.6 fails.
  expect(loudness(track)).toBeCloseTo(-24, 0);
  const curve = loudnessCurve(track, 3);
  // The curve has a value every 0.1 s, so dropping ten pairs each value with the one a second
  // earlier.
  const unrest = Math.max(...curve.slice(10).map((lufs, i) => Math.abs(lufs - (curve[i] ?? lufs))));
  expect(unrest).toBeLessThan(2.5); // dB a second
  for (const sound of [track.left, track.right]) {
    expect(loudest(sound)).toBeLessThan(decibels(-3));
    const sharp = filter(filter(sound, 'high', 4000), 'high', 4000);
    // `decibels` gives a ratio of amplitudes; squared it fits power, about 0.025 here.
    expect(power(sharp) / power(sound)).toBeLessThan(decibels(-16) ** 2);
    const seam = Math.abs((sound[from] ?? 1) - (sound[to - 1] ?? 0));
    // The jump from the loop's last sample back to its first must be smaller than the largest step
    // between neighbours in its first half second.
    expect(seam).toBeLessThan(loudest(steps(sound.subarray(from, from + samples(0.5)))));
  }
});

test('the click is heard at once and ends in silence', async () => {
  const { left } = await decoded('audio/ClickedButton', false);
  expect(loudest(left.subarray(0, samples(0.1)))).toBeGreaterThan(0.05);
  expect(loudest(left.subarray(-samples(0.005)))).toBeLessThan(0.001);
});
