import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Ticker } from 'pixi.js';
import type { Page } from 'playwright';
import { createServer } from 'vite';
import type { Bench } from '../../client/engine/bench/bench';
import { middleOf } from '../../rules/amount';
import { openBrowser, untilHome, visit } from '../browser';
import { town } from '../town';

/** Milliseconds from opening the address, as a known player, to the first screen; the middle one of several times. */
export async function firstScreen() {
  const { game, address, deviceId } = await town('game');
  const browser = await openBrowser();
  const page = await visit(browser, { address, deviceId, density: 1 });
  const times: number[] = [];
  for (let i = 0; i < 5; i++) {
    await page.goto('about:blank');
    const start = performance.now();
    await page.goto(address);
    await untilHome(page);
    times.push(performance.now() - start);
  }
  await browser.close();
  await game.stop();
  return middleOf(times);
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

/** Milliseconds that a frame of the focus scene keeps the page's thread busy. */
export async function focusFrame() {
  const { game, player, address, deviceId } = await town('focus');
  await player.change(({ member }) => {
    member.focusSoloTimes = 9;
  });
  await player.post('/focusSolo/start', { duration: 7200, easyMode: true });
  game.time += 170_000; // at night there is most to draw
  const browser = await openBrowser();
  const page = await visit(browser, { address, deviceId, density: 0.1 });
  await page.mouse.move(1, 1); // else the app would soon draw fewer frames
  const { work, frames } = await measureWork(page);
  await browser.close();
  await game.stop();
  return work / frames;
}

/** Milliseconds in a second that the page's thread is busy, and the frames that it draws meanwhile. */
export async function measureWork(page: Page, seconds = 10) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' }); // without what others take of the machine
  const getWork = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0) * 1000;
  };
  const before = await getWork();
  const frames = await page.evaluate(drawFrames, seconds * 1000);
  return { work: ((await getWork()) - before) / seconds, frames: frames / seconds };
}

/** Runs in the app: up to sixty frames a second, however slowly the browser paints them. */
async function drawFrames(milliseconds: number) {
  const { ticker } = globalThis.quillmoor.stage;
  ticker.stop();
  (ticker.constructor as typeof Ticker).system.stop(); // the renderer's own clock would go on asking for frames
  const start = performance.now();
  let offered = 0;
  let frames = 0;
  const count = () => frames++;
  ticker.add(count); // the app leaves some out
  while (performance.now() < start + milliseconds) {
    await new Promise((done) => setTimeout(done, 30));
    for (; start + (offered * 1000) / 60 < performance.now(); offered++) ticker.update(start + (offered * 1000) / 60);
  }
  ticker.remove(count);
  return frames;
}

/** What the engine and the map cost, measured by the page that holds these benchmarks. */
export async function browserBenches(
  isWanted: (bench: { name: string }) => boolean,
  tell: (bench: Pick<Bench, 'name' | 'goal'>, value: number) => void,
) {
  const alone = { 'Cross-Origin-Opener-Policy': 'same-origin', 'Cross-Origin-Embedder-Policy': 'require-corp' }; // else the browser's clock is coarse
  const server = await createServer({ server: { port: 0, host: '127.0.0.1', headers: alone }, logLevel: 'error' });
  await server.listen();
  const browser = await openBrowser('--js-flags=--expose-gc', '--enable-precise-memory-info'); // the heap is measured too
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
