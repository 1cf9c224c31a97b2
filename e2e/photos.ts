/**
 * Photographs the app's pages into contact sheets, each with a member of some standing:
 *   npx tsx e2e/photos.ts [--edition game|focus] [--language de] [--tall|--low|--wide] [page names …]
 * Without names all pages that exist. Sheets lie in `shots/`. The content must have been built (`npm run content`).
 */
import { mkdirSync } from 'node:fs';
import { parseArgs } from 'node:util';
import type { Page } from 'playwright';
import { PageID } from '../client/core/PageID';
import type { Edition } from '../content/tables/read';
import { buildApp } from './app';
import { openBrowser, visit } from './browser';
import { allPages, backHome, showPage } from './pages';
import type { Seen } from './sight';
import { town } from './town';

const { values, positionals: words } = parseArgs({
  allowPositionals: true,
  options: {
    edition: { type: 'string' },
    language: { type: 'string' },
    tall: { type: 'boolean' },
    low: { type: 'boolean' },
    wide: { type: 'boolean' },
  },
});
const { language = 'en', tall, low, wide } = values;
const phone = { width: 375, height: tall ? 812 : low ? 553 : 667 }; // the lowest lose much to the browser's bars
const edition: Edition = values.edition === 'focus' ? 'focus' : 'game';
const strange = words.filter((name) => !(name in PageID));
if (strange.length) throw new Error(`no page: ${strange.join(', ')}`); // a view shows on its page
const names = words.length ? words : allPages;

const app = await buildApp();
const { game, address, deviceId } = await town(edition, language, app.folder);
const browser = await openBrowser();
const size = wide ? { width: 1440, height: 900 } : phone;
const page = await visit(browser, { address, deviceId, density: 1, ...size });
const faults: string[] = [];
page.on('pageerror', (error) => faults.push(error.message));
page.on('console', (message) => message.type() === 'error' && faults.push(message.text().slice(0, 200)));

const photos: { name: string; picture: string }[] = [];
await page.waitForTimeout(2000);
if (!words.length) photos.push({ name: 'home', picture: await photograph(page) });
await backHome(page); // "Welcome Back!" lies over all others
for (const name of names) {
  if (!(await showPage(page, name))) continue;
  await page.waitForTimeout(700);
  await page
    .waitForFunction(isPainted, undefined, { timeout: 20_000 })
    .catch(() => console.error(`${name}: unfinished`));
  photos.push({ name, picture: await photograph(page) });
  await backHome(page);
  if (faults.length) console.error(`${name}: ${faults.splice(0).join('\n  ')}`);
}
await page.close();
await layOut(await browser.newPage({ viewport: { width: 1500, height: 800 } }), photos);
await browser.close();
await game.stop();
app.remove();

/** Runs in the app: a busy machine takes its time to fetch and unpack pictures. */
function isPainted() {
  type Painted = Seen & { path?: string; texture?: { label?: string } };
  const all = eyes.all(globalThis.quillmoor.stage.root as unknown as Painted);
  return all.every(({ path, texture }) => !path || texture?.label !== 'EMPTY');
}

async function photograph(from: Page) {
  return (await from.screenshot({ type: 'jpeg', quality: 80 })).toString('base64');
}

async function layOut(from: Page, shots: typeof photos) {
  mkdirSync('shots', { recursive: true });
  const EACH = 12;
  for (let first = 0; first < shots.length; first += EACH) {
    const some = shots.slice(first, first + EACH);
    const cells = some.map(
      ({ name, picture }) =>
        `<figure><img src="data:image/jpeg;base64,${picture}"><figcaption>${name}</figcaption></figure>`,
    );
    const style =
      'body{margin:8px;display:grid;grid-template-columns:repeat(4,1fr);gap:8px;font:16px sans-serif}figure{margin:0}img{width:100%}';
    await from.setContent(`<style>${style}</style>${cells.join('')}`);
    const file = `shots/${edition}-${language}-${first / EACH + 1}.png`;
    await from.screenshot({ path: file, fullPage: true, timeout: 120_000 });
    console.log(file, some.map(({ name }) => name).join(' '));
  }
}
