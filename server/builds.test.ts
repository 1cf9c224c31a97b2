import { mkdirSync, mkdtempSync, readdirSync, rmSync, statSync, utimesSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, expect, it, vi } from 'vitest';
import { keepInUse, removeOldReleases } from './builds';

const build = mkdtempSync(join(tmpdir(), 'quillmoor-builds-'));
afterEach(() => {
  vi.useRealTimers();
  rmSync(build, { recursive: true });
});

it('keeps the last three releases, and whichever a server gives out, however long it runs', async () => {
  for (const time of [1, 2, 3, 4, 5]) mkdirSync(join(build, `release-${time}`));
  const mark = join(build, 'release-1/in-use');
  const passTime = () => utimesSync(mark, 0, 0);
  vi.useFakeTimers({ toFake: ['setInterval'] });
  await keepInUse(join(build, 'release-1'));
  passTime();
  vi.advanceTimersByTime(60_000);
  await vi.waitFor(() => expect(statSync(mark).mtimeMs).toBeGreaterThan(0));
  removeOldReleases(build);
  expect(readdirSync(build)).toEqual(['release-1', 'release-3', 'release-4', 'release-5']);

  vi.clearAllTimers(); // the server has ended
  passTime();
  removeOldReleases(build);
  expect(readdirSync(build)).toEqual(['release-3', 'release-4', 'release-5']);
});
