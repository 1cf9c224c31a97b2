import { type Browser, chromium, type Page } from 'playwright';
import { findBrowser } from './chromium';
import { openEyes } from './sight';
import { drawNothing } from './unseen';

/** The pictures are drawn without a graphics chip. `switches`: more for the browser's command line. */
export async function openBrowser(...switches: string[]): Promise<Browser> {
  return chromium.launch({
    executablePath: await findBrowser(),
    args: ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader', ...switches],
  });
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

interface Opening {
  /** Else the app gives itself one. */
  deviceId?: string;
  /** Has yet to agree to the terms. */
  isNew?: boolean;
  /** Else nothing is drawn, which saves most of the time. */
  isSeen?: boolean;
  /** Has as many frames as a phone. */
  isFluent?: boolean;
  width?: number;
  height?: number;
  density?: number;
}

/** A window of a phone's size. */
export async function openPage(browser: Browser, opening: Opening = {}) {
  const { deviceId, isNew, isSeen = true, isFluent, width = 375, height = 667, density = isSeen ? 1 : 0.1 } = opening;
  const page = await browser.newPage({
    viewport: { width, height },
    deviceScaleFactor: density,
    locale: 'en-GB',
    bypassCSP: true, // what a test waits for reaches the page as text, which the server forbids to run
  });
  await page.addInitScript('globalThis.__name = (run) => run'); // the compiler names functions that are sent to the page
  await page.addInitScript(openEyes);
  if (!isSeen) await page.addInitScript(drawNothing);
  // Without a graphics chip every frame costs all cores: some ten a second are enough to look at.
  if (!isFluent) await page.addInitScript(slowDown);
  if (deviceId) await page.addInitScript(rememberDevice, { deviceId, isNew });
  return page;
}

/** Runs in the page before the app. */
function slowDown() {
  const draw = globalThis.requestAnimationFrame;
  globalThis.requestAnimationFrame = (run) => window.setTimeout(() => draw(run), 80);
  globalThis.cancelAnimationFrame = clearTimeout;
}

/** Runs in the page before the app. */
export function rememberDevice({ deviceId = '', isNew = false }) {
  localStorage.setItem('currentDeviceId', deviceId);
  if (!isNew) localStorage.setItem('PrivacyConfirm', 'true');
}

/** Opens the app and waits for its first screen. */
export async function visit(browser: Browser, { address, ...opening }: Opening & { address: string }) {
  const page = await openPage(browser, opening);
  await page.goto(address);
  await untilHome(page);
  return page;
}

/** Runs in the app: whether it shows its first screen. */
export function isHome() {
  const { vlt, PageID } = globalThis.quillmoor ?? {};
  return vlt?.ui?.isPageOpen(PageID.EffectPage) && !vlt.ui.isPageOpen(PageID.LoadingPage);
}
export const untilHome = (page: Page) => page.waitForFunction(isHome, undefined, { timeout: 180_000 });
