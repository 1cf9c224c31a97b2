import { expect, it, onTestFinished } from 'vitest';
import { openStand } from './stand';

const LONG = 180_000;
const stand = openStand();

/** As strangers have it: with all that the server forbids to pages. */
async function openPage() {
  const game = await stand.start('game');
  const page = await stand.browser.newPage({ locale: 'de-DE' });
  onTestFinished(() => page.close());
  return { page, address: game.address };
}

it.each([
  ['can’t read its code', 'let = 1;', 'Dieser Browser ist zu alt'],
  ['has no WebGL', 'HTMLCanvasElement.prototype.getContext = () => null;', 'WebGL 2'],
])(
  'the app says why it does not start in a browser that %s',
  async (_, before, reason) => {
    const { page, address } = await openPage();
    await page.route('**/code/start*', async (route) => {
      const response = await route.fetch();
      await route.fulfill({ response, body: before + (await response.text()) });
    });
    let starts = 0;
    page.on('load', () => starts++);
    await page.goto(address);
    await page.getByText(reason).waitFor({ timeout: LONG });
    expect(starts).toBe(1);
  },
  LONG,
);

it.each([
  ['its code', /start.*js/],
  ['the list of pictures', /pictures.json/],
])(
  'a start that lacks %s begins anew by itself',
  async (_, file) => {
    const { page, address } = await openPage();
    let left = 2; // the page asks for some twice
    await page.route(file, (route) => (left-- > 0 ? route.fulfill({ status: 503 }) : route.continue()));
    await page.goto(address);
    await page.waitForFunction(() => globalThis.quillmoor?.vlt.ui?.isPageOpen(quillmoor.PageID.CommonAlert));
    expect(left).toBeLessThanOrEqual(0);
  },
  LONG,
);
