/** What a player does with his hands. */
import type { Page } from 'playwright';
import type { PageName, PlainPageID } from '../client/core/PageRegistry';
import type { Seen } from './sight';

/** Nothing that a test waits for takes long, but others may keep the machine busy. */
const PATIENCE = { timeout: 180_000 };

/** Taps a node of a page as soon as it is there and stands still. `way`: names, each somewhere within the one before. */
export async function tap(page: Page, on: PageName, ...way: string[]) {
  const look = async () => (await page.waitForFunction(find, { on, way }, PATIENCE)).jsonValue();
  let place = await look();
  for (let last = ''; last !== String(place); place = await look()) {
    last = String(place);
    await page.evaluate(nextFrames);
  }
  const [x = 0, y = 0] = place || [];
  await page.mouse.click(x, y);
}

/** Runs in the app. Whatever is new has found its place by then, and what moves has got on. */
const nextFrames = () => new Promise((next) => requestAnimationFrame(() => requestAnimationFrame(next)));

/** Runs in the app. Where the node is in the window; false as long as nobody could tap it. */
function find({ on, way }: { on: PageName; way: string[] }) {
  const { vlt, PageID } = globalThis.quillmoor;
  if (!vlt.ui.isPageOpen(PageID[on]) || vlt.ui.isPageOpen(PageID.WaitingAlert)) return false;
  let node: Seen | undefined = vlt.ui.getPage(PageID[on]) as unknown as Seen;
  for (const name of way) node = eyes.all(node).find(({ label }) => label === name);
  if (!node) return false;
  const { x, y } = eyes.placeOf(node);
  return [x, y];
}

/** Waits until the page is open, or until it is closed. */
export const until = (page: Page, name: PageName, isOpen = true) =>
  page.waitForFunction(
    (wanted) => globalThis.quillmoor.vlt.ui.isPageOpen(globalThis.quillmoor.PageID[wanted.name]) === wanted.isOpen,
    { name, isOpen },
    PATIENCE,
  );

/** Opens a page past the way to it. */
export const open = (page: Page, id: PlainPageID) => page.evaluate((one) => globalThis.quillmoor.vlt.ui.open(one), id);
