import { Howl } from 'howler';
import { assetHost, loadFile, loadJson } from '../engine/assets';
import type { AudioManager } from './AudioManager';

/** Loops are played from ring to ring: what lies before and after is spare, so that no decoder makes a gap. */
type Rings = Readonly<Record<string, readonly [start: number, length: number]>>;

const clips = new Map<string, Howl>();
/** On their way: whoever asks again waits for the same. */
const loading = new Map<string, Promise<Howl | undefined>>();
const ringing = new Set<Howl>();
let rings: Promise<Rings | undefined> | undefined;

/** The clip, or nothing when there is none. It is unpacked meanwhile: played before that, it starts when it can. */
export async function loadSound(path: string): Promise<Howl | undefined> {
  const known = clips.get(path);
  if (known || assetHost.isHeadless) return known;
  const clip = loading.get(path) ?? fetchSound(path).finally(() => loading.delete(path));
  loading.set(path, clip);
  return clip;
}

async function fetchSound(path: string): Promise<Howl | undefined> {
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
  private music?: { clip: Howl; id: number };
  /** The music that is still on its way. */
  private awaited?: { volume: number };
  private isPaused = false;

  playMusic(path: string, loop: boolean, volume: number) {
    this.stop();
    const clip = clips.get(path);
    if (clip) return this.begin(clip, loop, volume);
    const awaited = { volume };
    this.awaited = awaited;
    void loadSound(path).then((loaded) => {
      if (this.awaited !== awaited) return;
      this.awaited = undefined;
      if (loaded) this.begin(loaded, loop, awaited.volume);
    });
  }

  private begin(clip: Howl, loop: boolean, volume: number) {
    clip.loop(loop);
    clip.volume(volume);
    const id = ringing.has(clip) ? clip.play(loop ? 'ring' : 'once') : clip.play();
    this.music = { clip, id };
    if (this.isPaused) clip.pause(id); // he has left meanwhile
    if (!loop) clip.once('end', () => this.forget(id), id);
  }

  stop() {
    this.music?.clip.stop();
    this.music = undefined;
    this.awaited = undefined;
    this.isPaused = false;
  }

  /** Also holds a clip that is still being unpacked or on its way. */
  pause() {
    if (this.isPaused || !(this.music ?? this.awaited)) return;
    this.music?.clip.pause(this.music.id);
    this.isPaused = true;
  }

  resume() {
    if (this.isPaused) this.music?.clip.play(this.music.id);
    this.isPaused = false;
  }

  setVolume(volume: number) {
    if (this.awaited) this.awaited.volume = volume;
    this.music?.clip.volume(volume);
  }

  isPlaying() {
    return this.music?.clip.playing() ?? this.awaited !== undefined;
  }

  /** What is over does not begin anew when the player comes back. */
  private forget(id: number) {
    if (this.music?.id === id) this.music = undefined;
  }

  playOneShot(path: string, volume: number) {
    const clip = clips.get(path);
    if (!clip) return;
    const id = clip.play();
    clip.volume(volume, id);
  }
}
