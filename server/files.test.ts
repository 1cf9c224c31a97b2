import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { brotliDecompressSync, gunzipSync } from 'node:zlib';
import { afterEach, expect, it } from 'vitest';
import { writeJson, writePacked } from '../content/write';
import { play } from './testing/play';

const folder = mkdtempSync(join(tmpdir(), 'quillmoor-files-'));
afterEach(() => rmSync(folder, { recursive: true }));

it('sends files as small as the browser takes them, always the newest, and lets it keep what never changes', async () => {
  const words = join(folder, 'assets/words.json');
  await writeJson(words, ['old']);
  await writeJson(words, ['new']);
  await writePacked(join(folder, 'assets/land.0a1b2c3d.webp'), 'a picture');
  const game = play({ app: folder });
  const get = (url: string, encoding = '') =>
    game.server.inject({ url: `/assets/${url}`, headers: { 'accept-encoding': encoding } });

  const [small, common, plain] = await Promise.all(['gzip, br', 'gzip', ''].map((one) => get('words.json', one)));
  expect(small?.headers).toMatchObject({ 'content-encoding': 'br', 'content-type': expect.stringContaining('json') });
  expect(String(brotliDecompressSync(small?.rawPayload ?? ''))).toBe('["new"]');
  expect(String(gunzipSync(common?.rawPayload ?? ''))).toBe('["new"]');
  expect(plain?.json()).toEqual(['new']);
  expect(plain?.headers['cache-control']).not.toContain('immutable');
  expect((await get('land.0a1b2c3d.webp')).headers['cache-control']).toContain('immutable');
  await game.stop();
});
