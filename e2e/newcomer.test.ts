import { afterAll, beforeAll, expect, it } from 'vitest';
import { buildApp } from './app';
import { openBrowser, openPage, untilHome } from './browser';
import { followGuide } from './newcomer';
import { startGame } from './running';

const LONG = 600_000;
let app: Awaited<ReturnType<typeof buildApp>>;
let browser: Awaited<ReturnType<typeof openBrowser>>;

beforeAll(async () => {
  app = await buildApp();
  browser = await openBrowser();
}, LONG);
afterAll(async () => {
  await browser?.close();
  app?.remove();
});

it(
  'leads a new player, who only follows the guide, to a village that he finds again',
  async () => {
    const game = await startGame('game', app.folder);
    const page = await openPage(browser);
    const faults: string[] = [];
    page.on('pageerror', (error) => faults.push(error.message));
    await page.goto(game.address);
    const { quest } = await followGuide(page, {
      wait: () => game.skip(5000),
      until: ({ buildings }) => buildings >= 3,
    });
    expect(faults).toEqual([]);

    await page.reload();
    await untilHome(page);
    const member = await page.evaluate(() => globalThis.quillmoor.GameContext.getMember()?.building ?? {});
    const cards = Object.values(member);
    expect(cards.filter(({ cellId }) => cellId)).toHaveLength(3);
    expect(cards.some(({ level }) => level > 1)).toBe(true);
    expect(quest).not.toBe('101/1');
    await game.stop();
  },
  LONG,
);
