/*
 * Packs a finished stereo track into MP3 bytes held in memory; loading the module registers the
 * encoder once, before mediabunny is asked for the codec.
 */
import { registerMp3Encoder } from '@mediabunny/mp3-encoder';
import { AudioSample, AudioSampleSource, BufferTarget, Mp3OutputFormat, Output } from 'mediabunny';
import { RATE } from './sound';
import type { Track } from './Track';

registerMp3Encoder();

/** The one format that every browser plays. */
export async function encode(track: Track, kilobits: number): Promise<Uint8Array> {
  const target = new BufferTarget();
  const output = new Output({ format: new Mp3OutputFormat(), target });
  const source = new AudioSampleSource({ codec: 'mp3', bitrate: kilobits * 1000 });
  output.addAudioTrack(source);
  await output.start();
  // Planar layout wants the whole left channel, then the whole right: 32000 samples a side fill 0
  // to 31999 and 32000 to 63999.
  const data = new Float32Array(2 * track.length);
  data.set(track.left);
  data.set(track.right, track.length);
  const sample = new AudioSample({ data, format: 'f32-planar', numberOfChannels: 2, sampleRate: RATE, timestamp: 0 });
  await source.add(sample);
  sample.close();
  await output.finalize();
  return new Uint8Array(target.buffer ?? []);
}
