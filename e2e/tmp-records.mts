import { buildApp } from './app';
import { openBrowser, visit } from './browser';
import { town } from './town';

const language = process.argv[2] ?? 'en';
const tall = process.argv[3] === 'tall';
const app = await buildApp();
const { game, address, deviceId } = await town('focus', language, app.folder);
const browser = await openBrowser();
const page = await visit(browser, { address, deviceId, density: 1, ...(tall && { height: 812 }) });
page.on('pageerror', (e) => console.log('ERR', e.message));
page.on('console', (m) => m.type() === 'error' && console.log('ERR', m.text().slice(0, 200)));
await page.waitForTimeout(1500);
const open = (name: string) =>
  page.evaluate((name) => {
    const { vlt, PageID } = globalThis.quillmoor;
    vlt.ui.open(PageID[name as keyof typeof PageID]);
  }, name);
await open('RecordPage');
await page.waitForTimeout(3500);
const shots: string[] = [];
const shoot = async () => shots.push((await page.screenshot({ type: 'jpeg', quality: 85 })).toString('base64'));
const y = tall ? 125 + 24 : 125;
const notch = tall ? Number(process.argv[4] ?? 0) : 0;
for (const x of [135, 225, 308]) {
  await page.mouse.click(x, y + notch);
  await page.waitForTimeout(4500);
  await shoot();
}
await page.mouse.click(135, y + notch);
await page.waitForTimeout(800);
await page.mouse.click(46, y + 35 + notch);
await page.waitForTimeout(800);
await page.mouse.click(333, y + 76 + notch);
await page.waitForTimeout(3500);
await shoot();
const sheet = await browser.newPage({ viewport: { width: 1500, height: 700 } });
await sheet.setContent(
  `<style>body{margin:4px;display:grid;grid-template-columns:repeat(4,1fr);gap:4px}img{width:100%}</style>${shots.map((s) => `<img src="data:image/jpeg;base64,${s}">`).join('')}`,
);
await sheet.screenshot({ path: `/tmp/rec-tabs-${language}${tall ? '-tall' : ''}.png`, fullPage: true });
await browser.close();
await game.stop();
app.remove();
