import { resolve } from 'node:path';
import { expect, it } from 'vitest';
import { play } from './testing/play';

it.each(['game', 'focus'] as const)('a phone learns how the %s edition stands on its home screen', async (edition) => {
  const game = play({ edition, app: resolve('build') });
  const address = await game.listen();
  const answer = await fetch(`${address}/app/manifest.webmanifest`);
  expect(answer.headers.get('content-type')).toContain('application/manifest+json');
  const { icons, start_url } = await answer.json();
  expect(new URL(start_url, answer.url).pathname).toBe('/');
  const sources = icons.map(({ src }: { src: string }) => new URL(src, answer.url).pathname);
  expect(sources).toContain(`/assets/icons/${edition}/512.png`);
  await game.stop();
});
