import { existsSync } from 'node:fs';
import { type Browser, chromium, type Page } from 'playwright';
import { openEyes } from './sight';

const places = ['/usr/bin/chromium', '/usr/bin/chromium-browser', '/usr/bin/google-chrome'];

/** An installed Chromium or Chrome; the pictures are drawn without a graphics chip. `switches`: more for its command line. */
export function openBrowser(...switches: string[]): Promise<Browser> {
  const executablePath = process.env.CHROMIUM ?? places.find((path) => existsSync(path));
  return chromium.launch({
    executablePath,
    args: ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader', ...switches],
  });
}

export interface Visit {
  address: string;
  deviceId: string;
  width?: number;
  height?: number;
  density?: number;
}

/** What the app gives to tests: see `main.ts`. */
declare global {
  var quillmoor: {
    vlt: typeof import('../client/framework/vlt').vlt;
    PageID: typeof import('../client/core/PageID').PageID;
    GameContext: typeof import('../client/core/GameContext').GameContext;
    stage: typeof import('../client/engine/stage').stage;
  };
}

/** A window of a phone's size. */
export async function openPage(browser: Browser, { width = 375, height = 667, density = 1 } = {}) {
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: density, locale: 'en-GB' });
  await page.addInitScript('globalThis.__name = (run) => run'); // the compiler names functions that are sent to the page
  await page.addInitScript(openEyes);
  // Without a graphics chip every frame costs all cores: some ten a second are enough to look at.
  await page.addInitScript(() => {
    const draw = globalThis.requestAnimationFrame;
    globalThis.requestAnimationFrame = (run) => window.setTimeout(() => draw(run), 80);
    globalThis.cancelAnimationFrame = clearTimeout;
  });
  return page;
}

/** Opens the app as this device and waits for its first screen. */
export async function visit(browser: Browser, { address, deviceId, width = 375, height = 667, density = 2 }: Visit) {
  const page = await openPage(browser, { width, height, density });
  await page.addInitScript((id) => {
    localStorage.setItem('currentDeviceId', id);
    localStorage.setItem('PrivacyConfirm', 'true');
  }, deviceId);
  await page.goto(address);
  await untilHome(page);
  return page;
}

export async function untilHome(page: Page) {
  await page.waitForFunction(
    () => {
      const { vlt, PageID } = globalThis.quillmoor ?? {};
      return vlt?.ui?.isPageOpen(PageID.EffectPage) && !vlt.ui.isPageOpen(PageID.LoadingPage);
    },
    undefined,
    { timeout: 180_000 },
  );
}
