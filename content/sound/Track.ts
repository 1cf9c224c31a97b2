import { RATE, type Sound, samples, silence } from './sound';

/** Two channels that sounds are laid on. In a loop, what runs over the end comes back at the start. */
export class Track {
  left: Sound;
  right: Sound;

  constructor(
    readonly seconds: number,
    readonly isLoop = false,
  ) {
    this.left = silence(seconds);
    this.right = silence(seconds);
  }

  get length() {
    return this.left.length;
  }

  /** `pan` goes from -1 (left) to 1 (right). */
  add(sound: Sound, at = 0, level = 1, pan = 0): this {
    const angle = ((pan + 1) * Math.PI) / 4;
    lay(sound, this.left, samples(at), level * Math.cos(angle), this.isLoop);
    lay(sound, this.right, samples(at), level * Math.sin(angle), this.isLoop);
    return this;
  }

  /** Changes both channels alike. */
  each(change: (sound: Sound) => Sound): this {
    this.left = change(this.left);
    this.right = change(this.right);
    return this;
  }
}

/** Adds a sound to a channel, round and round when it is a loop. */
export function lay(sound: ArrayLike<number>, channel: Sound, start: number, level: number, isLoop: boolean) {
  const end = isLoop ? sound.length : Math.min(sound.length, channel.length - start);
  for (let i = 0; i < end; i++) {
    const place = (start + i) % channel.length;
    channel[place] = (channel[place] ?? 0) + level * (sound[i] ?? 0);
  }
}

/** The end before the start and the start after the end: whatever a decoder cuts off, the whole ring is there. */
export function withMargins(ring: Track, seconds: number): Track {
  const margin = samples(seconds);
  const whole = new Track((ring.length + 2 * margin) / RATE);
  const wrap = (sound: Sound): Sound =>
    Float32Array.from([...sound.subarray(-margin), ...sound, ...sound.subarray(0, margin)]);
  whole.left = wrap(ring.left);
  whole.right = wrap(ring.right);
  return whole;
}
