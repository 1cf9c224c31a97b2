import { beforeEach, expect, it, vi } from 'vitest';
import { assetHost } from '../engine/assets';
import { BrowserAudio } from './sounds';

const { heard } = vi.hoisted(() => ({ heard: [] as string[] }));
vi.mock('howler', () => ({
  Howl: class {
    private readonly name: string;
    constructor({ src }: { src: string[] }) {
      this.name = src[0] ?? '';
    }
    loop() {}
    once() {}
    volume(value: number) {
      heard.push(`${this.name} at ${value}`);
    }
    play() {
      heard.push(`${this.name} plays`);
      return 1;
    }
    pause() {
      heard.push(`${this.name} waits`);
    }
    stop() {}
    playing = () => true;
  },
}));

const arrive = new Map<string, () => void>();
beforeEach(() => {
  heard.length = 0;
  assetHost.isHeadless = false;
  vi.stubGlobal('fetch', (url: string) => {
    const answer = { ok: true, json: async () => ({}), blob: async () => url };
    if (url.endsWith('.json')) return Promise.resolve(answer);
    return new Promise((resolve) => arrive.set(url, () => resolve(answer)));
  });
  vi.spyOn(URL, 'createObjectURL').mockImplementation((file) => String(file).replace(/.*\/(.*)\.mp3/, '$1'));
  return () => {
    assetHost.isHeadless = true;
    vi.unstubAllGlobals();
    vi.restoreAllMocks();
  };
});

it('begins music when it is there, unless another piece or silence is wanted by then', async () => {
  const audio = new BrowserAudio();
  audio.playMusic('first', true, 1);
  audio.playMusic('second', true, 1);
  audio.setVolume(0.5);
  audio.pause();
  expect(audio.isPlaying()).toBe(true);
  for (const come of arrive.values()) come();
  await vi.waitFor(() => expect(heard).toEqual(['second at 0.5', 'second plays', 'second waits']));

  audio.playMusic('third', true, 1);
  audio.stop();
  arrive.get('/assets/third.mp3')?.();
  await new Promise((done) => setTimeout(done, 20));
  expect(heard).toHaveLength(3);
});
