import { buildApp } from './app';
import { openBrowser, visit } from './browser';
import { town } from './town';
const app = await buildApp();
const { game, address, deviceId } = await town(process.argv[2] === 'focus' ? 'focus' : 'game', process.argv[3] ?? 'en', app.folder);
const browser = await openBrowser();
const page = await visit(browser, { address, deviceId, density: 1 });
page.on('pageerror', (e) => console.log('ERR', e.message));
page.on('console', (m) => m.type() === 'error' && console.log('CON', m.text().slice(0, 300)));
let n = 0;
const shot = async (wait = 900) => { await page.waitForTimeout(wait); await page.screenshot({ path: `/tmp/trade-${++n}.jpg`, type: 'jpeg', quality: 70 }); };
const tap = async (x: number, y: number, wait = 900) => { await page.mouse.move(x, y); await page.mouse.down(); await page.waitForTimeout(60); await page.mouse.up(); await shot(wait); };
const open = (name: string, args?: unknown) => page.evaluate(([n, a]: [string, unknown]) => { const { vlt, PageID } = globalThis.quillmoor; vlt.ui.open(PageID[n as keyof typeof PageID], a); vlt.ui.close(PageID.CampaignPage); }, [name, args] as [string, unknown]);
try {
  await page.waitForTimeout(1500);
  await open('TradePage'); await shot(1500); // 1
  await tap(70, 220, 1500);  // 2 result of scout 1
  await tap(190, 610, 1200);  // 3 confirm
  await tap(70, 220, 1500); // 4 dispatch
  await tap(240, 610, 1800); // 5 explore
  await tap(190, 220, 1200); // 6 skip popup
  await tap(240, 610, 1800); // 7 skipped
  await tap(120, 628, 1200); // 8 info
  await tap(300, 400, 600); // 9 city?
  await tap(300, 628, 1200); // 10 upgrade
  await page.evaluate(() => { const { vlt, PageID } = globalThis.quillmoor; vlt.ui.close(PageID.CaravansaryUpgradeView); vlt.ui.close(PageID.SettlementTradeView); vlt.ui.close(PageID.TradePage); });
  await shot(4000); // 11 the map with walkers
  await open('PassPage'); await shot(1200); // 12
  await tap(250, 208, 1200); // 13 rewards
  await tap(120, 628, 1200); // 14 unlock
  await tap(210, 610, 1500); // 15 buy -> test store
  await tap(310, 608, 2500); // 16 paid
  await page.evaluate(() => { const { vlt, PageID } = globalThis.quillmoor; vlt.ui.close(PageID.PassPage); vlt.ui.open(PageID.ShopDiamondPage); });
  await shot(1200);  // 17
  await tap(190, 370, 1500);  // 18 300 gems
  await tap(310, 608, 1500);  // 19 bought
  await shot(1500); // 20
} finally {
  await page.close(); await browser.close(); await game.stop(); app.remove();
}
