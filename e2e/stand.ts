import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser } from 'playwright';
import { beforeAll, inject, onTestFinished, type TestContext } from 'vitest';
import type { Edition } from '../content/tables/read';
import { openBrowser } from './browser';
import type { Hands } from './hands';
import { startGame } from './running';

const LONG = 120_000;

/** The built app and a browser, for all tests of a file. */
export function openStand() {
  const stand = {} as { browser: Browser };
  const app = inject('app');
  beforeAll(async () => {
    stand.browser = await openBrowser();
    return () => stand.browser.close();
  }, LONG);

  return Object.assign(stand, {
    app,
    /** It stops when the test is over. Only one that `isStored` knows anything after a restart. */
    async start(edition: Edition, { isStored = false } = {}) {
      const folder = isStored ? mkdtempSync(join(tmpdir(), 'quillmoor-')) : undefined;
      const game = await startGame(edition, app, folder);
      onTestFinished(async () => {
        await game.stop();
        if (folder) rmSync(folder, { recursive: true });
      }, LONG);
      return game;
    },
    /** He leaves when the test is over; when it has failed, he tells what he sees. Tests that run side by side say which. */
    seat<Player extends Hands>(player: Player, test: Pick<TestContext, 'onTestFinished'> = { onTestFinished }) {
      test.onTestFinished(async ({ task }) => {
        if (task.result?.state === 'fail') console.error(`${player.player}\n${await player.report()}`);
        await player.leave();
      }, LONG);
      return player;
    },
  });
}
