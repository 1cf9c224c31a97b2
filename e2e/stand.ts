import type { Browser } from 'playwright';
import { beforeAll } from 'vitest';
import { buildApp } from './app';
import { openBrowser } from './browser';

const LONG = 600_000;

/** The built app and a browser, for all tests of a file. */
export function openStand() {
  const stand = {} as { app: string; browser: Browser };
  beforeAll(async () => {
    const { folder, remove } = await buildApp();
    stand.app = folder;
    stand.browser = await openBrowser();
    return async () => {
      await stand.browser.close();
      remove();
    };
  }, LONG);
  return stand;
}
