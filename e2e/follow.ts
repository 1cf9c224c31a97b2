/**
 * Plays a new account by doing only what the guide shows, and tells how far it leads:
 *   npx tsx e2e/follow.ts [game|focus] [buildings to reach] [most steps]
 * Waiting costs no time: the server's clock runs ahead meanwhile. The last picture lies in `shots/follow.png`.
 */
import { buildApp } from './app';
import { openBrowser, openPage } from './browser';
import { followGuide } from './newcomer';
import { startGame } from './running';

const [edition = 'game', buildings = '5', steps = '300'] = process.argv.slice(2);
const app = await buildApp();
const game = await startGame(edition === 'focus' ? 'focus' : 'game', app.folder);
const browser = await openBrowser();
const page = await openPage(browser);
page.on('pageerror', (error) => console.log(error.stack?.slice(0, 500)));
page.on('console', (message) => message.type() === 'error' && console.log(message.text().slice(0, 300)));
await page.goto(game.address);

let told = '';
await followGuide(page, {
  steps: Number(steps),
  wait: () => game.skip(5000),
  until: (sight) => sight.buildings >= Number(buildings),
  tell(step, { quest, buildings: standing, tap, pages }) {
    const now = `quest ${quest}, ${standing} buildings, ${tap?.why ?? 'waits'} (${pages.at(-1)})`;
    if (now !== told)
      console.log(`${String(step).padStart(4)} ${(game.passed() / 60_000).toFixed(1).padStart(5)} min  ${now}`);
    told = now;
  },
}).catch((error) => console.log(error.message));
await page.screenshot({ path: 'shots/follow.png' });
await browser.close();
await game.stop();
app.remove();
