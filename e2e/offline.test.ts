import { createServer } from 'node:http';
import { it } from 'vitest';
import { openPage } from './browser';
import { Person } from './person';
import { openStand } from './stand';

const LONG = 300_000;
const stand = openStand();

it(
  'a running session goes on when the app is opened anew without a network, and counts once there is one',
  async () => {
    const game = await stand.start('focus', { isStored: true });
    const worker = await game.server.veteran('worker');
    const page = await openPage(stand.browser, { deviceId: 'worker' });
    const person = stand.seat(new Person(page, 'worker without a network'));
    await worker.post('/focusSolo/start', { duration: 300, easyMode: true });
    await page.goto(game.address);
    await person.untilSeen('Hold to end');
    await person.wait('the kept files', () => page.evaluate(async () => Boolean(await caches.match('/'))));

    const stopped = game.server.stop();
    game.server.server.server.closeAllConnections(); // the browser would hold them for a minute
    await stopped;
    await page.reload();
    await person.untilSeen('Hold to end');

    const proxy = createServer((_, answer) => answer.writeHead(502).end()).listen(Number(new URL(game.address).port));
    await page.reload();
    await person.untilSeen('Hold to end');
    proxy.closeAllConnections();
    await new Promise((done) => proxy.close(done));

    await game.restart();
    game.skip(400_000);
    await page.reload();
    await person.until(() => globalThis.quillmoor.GameContext.getMember()?.currentActivity?.status === 'SUCCESS');
  },
  LONG,
);
