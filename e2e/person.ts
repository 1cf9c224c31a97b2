import type { Page } from 'playwright';
import { Hands } from './hands';
import type { Place } from './sight';

/** Runs in the app: above the middle of a plot of the map, where the houses are and nobody walks. */
function findHouse(id: string): Place | undefined {
  const { vlt, PageID, stage } = globalThis.quillmoor;
  if (eyes.isHeld()) return undefined;
  const map = vlt.ui.getPage(PageID.CampaignPage);
  const cell = map?.getCampaignCell(id);
  if (!map || !cell) throw new Error(`there is no plot ${id}`);
  const { x, y } = map.camera.toScreen(cell.GroundPosition);
  const scale = innerWidth / stage.width;
  return { x: innerWidth / 2 + x * scale, y: innerHeight / 2 - y * scale - 45 };
}

/** Plays as he likes, and knows only what is on the screen. */
export class Person extends Hands<Page> {
  /** What lies at the edge he first pulls to the middle. */
  async tapPlot(id: string) {
    const find = () => this.wait(`plot ${id}`, () => this.findStill(() => this.evaluate(findHouse, id)));
    const { x, y } = await find();
    const { width, height } = await this.evaluate(() => ({ width: innerWidth, height: innerHeight }));
    const isFree = x > width * 0.1 && x < width * 0.8 && y > height * 0.2 && y < height * 0.75;
    if (isFree) return this.tap({ x, y });
    const middle = { x: width / 2, y: height / 2 };
    await this.drag(middle, { x: width - x, y: height - y });
    await this.tap(await find());
  }

  /** Waits until nothing holds his finger any more. A tap takes a moment to hold it, and an alert to follow the wait. */
  async isFree() {
    await this.blink();
    await this.until(() => !eyes.isHeld());
    await this.blink();
  }
}
