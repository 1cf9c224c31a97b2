/** Takes the README's picture: `npx tsx e2e/village.ts` (after `npm run build`). */
import { openBrowser, visit } from './browser';
import { town } from './town';

const { game, address, deviceId, player } = await town('game');
await player.change(({ own }) => {
  own.population.gained = 420; // more would be unhappy there
});
const browser = await openBrowser();
const page = await visit(browser, { address, deviceId, width: 450, height: 800, density: 1 });
await page.waitForTimeout(6000);
await page.evaluate(() => {
  const { vlt, PageID } = globalThis.quillmoor;
  vlt.ui.close(PageID.OfflineEarningView); // he has been away
  const home = vlt.ui.getPage(PageID.MainUIPage);
  const task = home?.getChildByLabel('tutorialWidget', true);
  if (task) task.visible = false; // this player has long been through it
});
await page.waitForTimeout(500);
await page.screenshot({ path: 'docs/village.png' });
await browser.close();
await game.stop();
