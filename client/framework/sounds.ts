import { Howl } from 'howler';
import { assetHost, loadFile, loadJson } from '../engine/assets';
import type { AudioManager } from './AudioManager';

/** Loops are played from ring to ring: what lies before and after is spare, so that no decoder makes a gap. */
type Rings = Readonly<Record<string, readonly [start: number, length: number]>>;

const clips = new Map<string, Howl>();
const ringing = new Set<Howl>();
let rings: Promise<Rings | undefined> | undefined;

/** The clip, or nothing when there is none. It is unpacked meanwhile: played before that, it starts when it can. */
export async function loadSound(path: string): Promise<Howl | undefined> {
  const known = clips.get(path);
  if (known || assetHost.isHeadless) return known;
  rings ??= loadJson<Rings>('sounds.json');
  const [file, ring] = await Promise.all([loadFile(`${path}.mp3`), rings.then((all) => all?.[path])]);
  if (!file) return undefined;
  const source = URL.createObjectURL(file);
  const done = () => URL.revokeObjectURL(source);
  const clip = new Howl({
    src: [source],
    format: ['mp3'],
    sprite: ring ? { ring: [...ring, true], once: [...ring, false] } : {},
    onload: done,
    onloaderror: done,
  });
  clips.set(path, clip);
  if (ring) ringing.add(clip);
  return clip;
}

/** Music is large once it is unpacked. */
export function releaseSound(path: string) {
  clips.get(path)?.unload();
  clips.delete(path);
}

/** Music and sounds of the browser. It starts by itself once the player has touched the screen. */
export class BrowserAudio implements AudioManager {
  private music?: Howl;
  private isPaused = false;

  playMusic(path: string, loop: boolean, volume: number) {
    this.stop();
    const clip = clips.get(path);
    if (!clip) return;
    this.music = clip;
    clip.loop(loop);
    clip.volume(volume);
    if (ringing.has(clip)) clip.play(loop ? 'ring' : 'once');
    else clip.play();
  }

  stop() {
    this.music?.stop();
    this.music = undefined;
    this.isPaused = false;
  }

  pause() {
    if (!this.isPlaying()) return;
    this.music?.pause();
    this.isPaused = true;
  }

  resume() {
    if (this.isPaused) this.music?.play();
    this.isPaused = false;
  }

  setVolume(volume: number) {
    this.music?.volume(volume);
  }

  isPlaying() {
    return this.music?.playing() ?? false;
  }

  playOneShot(path: string, volume: number) {
    const clip = clips.get(path);
    if (!clip) return;
    const id = clip.play();
    clip.volume(volume, id);
  }
}
