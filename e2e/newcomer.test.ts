import { afterAll, beforeAll, expect, it } from 'vitest';
import { buildApp } from './app';
import { openBrowser } from './browser';
import { Newcomer, type Setting } from './newcomer';

const LONG = 600_000;
const MOST_STEPS = 600;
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

it.each<[name: string, buildings: number, setting: Omit<Setting, 'app'>]>([
  ['follows the guide', 5, {}],
  ['waits seconds for every answer', 3, { delay: 1500 }],
])(
  'a newcomer who %s gets to a village that he finds again',
  async (_, buildings, setting) => {
    const player = await Newcomer.join(browser, { ...setting, app: app.folder });
    let sight = await player.look();
    for (let step = 0; step < MOST_STEPS && sight.buildings < buildings; step++) {
      await player.follow(sight);
      sight = await player.look();
    }
    expect(player.faults).toEqual([]);
    await player.restart(); // whatever is under way then fails
    expect(await player.look()).toMatchObject({ buildings });
    await player.leave();
  },
  LONG,
);
