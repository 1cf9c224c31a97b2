import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { createServer } from 'vite';
import type { Bench } from '../../client/engine/bench/bench';
import { openBrowser, untilHome, visit } from '../browser';
import { town } from '../town';

/** Milliseconds from opening the address, as a known player, to the first screen. */
export async function firstScreen() {
  const { game, address, deviceId } = await town('game');
  const browser = await openBrowser();
  const page = await visit(browser, { address, deviceId, density: 1 });
  await page.goto('about:blank');
  const start = performance.now();
  await page.goto(address);
  await untilHome(page);
  const time = performance.now() - start;
  await browser.close();
  await game.stop();
  return time;
}

/** Kilobytes of compressed script that are loaded before the loading page shows. */
export async function scriptSize() {
  const { game, address } = await town('game');
  const browser = await openBrowser();
  const page = await browser.newPage();
  const loaded = new Set<string>();
  page.on('response', (answer) => loaded.add(new URL(answer.url()).pathname));
  await page.goto(address);
  await page.waitForFunction(() => globalThis.quillmoor?.vlt.ui?.isPageOpen(globalThis.quillmoor.PageID.LoadingPage));
  const folder = 'build/app/code';
  const scripts = readdirSync(folder).filter((file) => loaded.has(`/code/${file}`) && /\.(js|wasm)$/.test(file));
  await browser.close();
  await game.stop();
  return scripts.reduce((sum, file) => sum + gzipSync(readFileSync(join(folder, file))).length, 0) / 1024;
}

/** What the engine and the map cost, measured by the page that holds these benchmarks. */
export async function browserBenches(
  isWanted: (bench: { name: string }) => boolean,
  tell: (bench: Pick<Bench, 'name' | 'goal'>, value: number) => void,
) {
  const server = await createServer({ server: { port: 0, host: '127.0.0.1' }, logLevel: 'error' });
  await server.listen();
  const browser = await openBrowser();
  const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  page.setDefaultTimeout(600_000);
  await page.goto(`${server.resolvedUrls?.local[0]}gallery/bench.html`);
  await page.waitForFunction(() => window.benches);
  const benches = await page.evaluate(() => window.benches?.map(({ name, goal }) => ({ name, goal })) ?? []);
  for (const bench of benches.filter(isWanted)) {
    tell(
      bench,
      await page.evaluate((name) => window.benches?.find((one) => one.name === name)?.run() ?? 0, bench.name),
    );
  }
  await browser.close();
  await server.close();
}
