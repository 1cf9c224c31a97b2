/**
 * Opens the pages in every language and tells of words that are cut, small, stand outside their place or were never written:
 *   npx tsx e2e/words.ts [--edition game|focus] [--language de] [page names …]
 * The content must have been built (`npm run content`).
 */
import { parseArgs } from 'node:util';
import { buildApp } from './app';
import { openBrowser, visit } from './browser';
import { allPages, backHome, showPage } from './pages';
import { town } from './town';

/** In the order of the page on which one is chosen. */
const languages = ['en', 'zh', 'zh-tw', 'fr', 'de', 'it', 'ru', 'es', 'pt', 'ja', 'ko', 'tr', 'vn'];

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { edition: { type: 'string' }, language: { type: 'string' } },
});
const app = await buildApp();
const { game, address, deviceId } = await town(values.edition === 'focus' ? 'focus' : 'game', 'en', app.folder);
const browser = await openBrowser();
const page = await visit(browser, { address, deviceId, density: 1 });
await page.evaluate(() => {
  globalThis.quillmoor.stage.draw = () => {}; // words are measured without being drawn
});

let count = 0;
for (const language of values.language ? [values.language] : languages) {
  await page.evaluate(speak, languages.indexOf(language));
  for (const name of positionals.length ? positionals : allPages) {
    if (!(await showPage(page, name))) continue;
    const faults = new Set<string>();
    for (let tab = 0; tab === 0 || (await page.evaluate(turnTo, tab)); tab++) {
      await page.waitForTimeout(250); // what comes from the server, and one layout
      for (const fault of await page.evaluate(readWords)) faults.add(fault);
    }
    for (const fault of faults) console.log(`${language.padEnd(5)} ${name}: ${fault}`);
    count += faults.size;
    await backHome(page);
  }
}
await browser.close();
await game.stop();
app.remove();
console.log(`${count} faults`);
process.exit(count ? 1 : 0);

/** Runs in the app: chooses a language as a player does. */
async function speak(index: number) {
  const { vlt, PageID } = globalThis.quillmoor;
  await new Promise<void>((resolve) => vlt.ui.open(PageID.LanguageSelectPage, undefined, undefined, resolve));
  const chooser = vlt.ui.getPage(PageID.LanguageSelectPage);
  if (!chooser) throw new Error('no page of languages');
  Reflect.set(chooser, 'currentLanguageIndex', index);
  await Reflect.get(chooser, 'save').call(chooser);
}

/** Runs in the app. False when the page has no such tab. */
function turnTo(tab: number) {
  const { stage } = globalThis.quillmoor;
  const tabs = eyes.all(stage.root as unknown as import('./sight').Seen).findLast(({ label }) => label === 'tabView');
  if (!tabs || !Reflect.get(tabs, 'views')[tab]) return false;
  Reflect.get(tabs, 'onTabClick').call(tabs, tab);
  return true;
}

/** Runs in the app: the faults of all words that can be seen on the highest page. */
function readWords(): string[] {
  type Seen = import('pixi.js').Container & {
    string?: string;
    text?: string;
    style?: { fontSize: number };
    flex?: { width: number; height: number };
  };
  const { vlt, stage, PageID } = globalThis.quillmoor;
  const LEAST = 22; // 11 on a phone 375 wide
  const faults = new Set<string>();
  const unwritten = /^[A-Z]\w+(\.\w+)+$|\{\d\}|undefined|NaN|\[object|<\/?\w+/;
  const read = (node: Seen, writer?: Seen) => {
    if (!node.visible || node.alpha === 0) return;
    const words = node.string;
    if (typeof words === 'string') writer = node;
    if (typeof node.text === 'string' && node.text) {
      const shown = node.text.replaceAll('\u200c', '');
      const { left, right } = node.getBounds();
      const whole = writer?.string ?? shown;
      if (/…$/m.test(shown) && !whole.includes('…')) faults.add(`cut: ${shown} (${whole})`);
      if (unwritten.test(shown)) faults.add(`unwritten: ${shown}`);
      if (left < -stage.width / 20 || right > stage.width * 1.05) faults.add(`beside the screen: ${shown}`);
      const room = node.flex ?? writer?.flex;
      const density = node.getGlobalTransform().a; // the last frame's may be old: nothing is drawn
      if (node.style && node.style.fontSize < LEAST) faults.add(`small, ${node.style.fontSize}: ${shown}`);
      if (room?.width && (right - left) / density > room.width + 12) faults.add(`wider than its place: ${shown}`);
    }
    for (const child of node.children) read(child as Seen, writer);
  };
  const top = vlt.ui.OpeningPages.findLast((id) => !['TinyTipsPage', 'EffectPage'].includes(PageID[id] ?? ''));
  const page = top && vlt.ui.getPage(top);
  if (page) read(page as unknown as Seen);
  return [...faults];
}
