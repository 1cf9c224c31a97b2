import type { Page } from 'playwright';
import type { Place, Seen } from './sight';

type Written = Place & { words: string };

/** Runs in the app: what can be read, the uppermost last. */
function read(): Written[] {
  return eyes.all(globalThis.quillmoor.stage.root as unknown as Seen).flatMap((node) => {
    const { string } = node;
    return typeof string === 'string' && string ? { words: string.replace(/<.*?>/g, ''), ...eyes.placeOf(node) } : [];
  });
}

/** Runs in the app: where something with this name can be seen. */
function find(name: string): Place | undefined {
  const node = eyes.all(globalThis.quillmoor.stage.root as unknown as Seen).find(({ label }) => label === name);
  return node && eyes.placeOf(node);
}

/** Runs in the app: where a plot of the map lies in the window. */
function findPlot(id: string): Place {
  const { vlt, PageID, stage } = globalThis.quillmoor;
  const map = vlt.ui.getPage(PageID.CampaignPage);
  const cell = map?.getCampaignCell(id);
  if (!map || !cell) throw new Error(`there is no plot ${id}`);
  const { x, y } = map.camera.toScreen(cell.GroundPosition);
  const scale = innerWidth / stage.width;
  return { x: innerWidth / 2 + x * scale, y: innerHeight / 2 - y * scale };
}

/** Runs in the app: whether it has yet to start, or holds all touches. */
function isHeld() {
  const { vlt, PageID } = globalThis.quillmoor ?? {};
  return !vlt?.ui || vlt.ui.isPageOpen(PageID.WaitingAlert);
}

/** Runs in the app: lets a few pictures pass. A slow machine takes its time for them. */
async function blink() {
  for (let frame = 0; frame < 2; frame++) await new Promise(requestAnimationFrame);
}

/** Knows only what is on the screen, and taps what he wants as soon as it stands still. */
export class Person {
  constructor(private readonly page: Page) {}

  /** What he can read now. */
  async reads(): Promise<string[]> {
    return (await this.page.evaluate(read)).map(({ words }) => words);
  }

  async isTold(words: string): Promise<boolean> {
    return (await this.reads()).includes(words);
  }

  async sees(name: string): Promise<boolean> {
    return (await this.page.evaluate(find, name)) !== undefined;
  }

  /** Taps the words, or something by its name. */
  async tap(what: string | RegExp) {
    await this.tapAt(async () => {
      const all = await this.page.evaluate(read);
      return all.findLast(({ words }) => (what instanceof RegExp ? what.test(words) : words === what));
    }, what);
  }
  async tapThing(name: string) {
    await this.tapAt(() => this.page.evaluate(find, name), name);
  }
  /** Above its middle, where the houses are and nobody walks. What lies at the edge he first pulls to the middle. */
  async tapPlot(id: string) {
    const findHouse = async () => {
      const { x, y } = await this.page.evaluate(findPlot, id);
      return { x, y: y - 45 };
    };
    const { x, y } = await this.whenStill(findHouse, id);
    const { width, height } = this.page.viewportSize() ?? { width: 0, height: 0 };
    const isFree = x > width * 0.1 && x < width * 0.8 && y > height * 0.2 && y < height * 0.75;
    if (!isFree) await this.pull({ x: width / 2 - x, y: height / 2 - y }, { x: width / 2, y: height / 2 });
    await this.tapAt(findHouse, id);
  }

  private async pull(way: Place, from: Place) {
    const { mouse } = this.page;
    await mouse.move(from.x, from.y);
    await mouse.down();
    await mouse.move(from.x + way.x, from.y + way.y, { steps: 10 });
    await mouse.up();
  }

  /** Waits until nothing holds his finger any more. A tap takes a moment to hold it, and an alert to follow the wait. */
  async isFree() {
    await this.page.evaluate(blink);
    await this.until(async () => !(await this.page.evaluate(isHeld)), 'the end of the wait');
    await this.page.evaluate(blink);
  }

  /** Waits for something that he can see. */
  async until(isSo: () => Promise<boolean>, what = String(isSo)) {
    for (let look = 0; look < 1000; look++) {
      if (await isSo()) return;
      await this.page.evaluate(blink);
    }
    throw new Error(`never seen: ${what}; to be read: ${(await this.reads()).join(' | ')}`);
  }

  private async tapAt(look: () => Promise<Place | undefined>, what: unknown) {
    const { x, y } = await this.whenStill(look, what);
    await this.page.mouse.click(x, y);
  }

  private async whenStill(look: () => Promise<Place | undefined>, what: unknown): Promise<Place> {
    let last: Place = { x: Number.NaN, y: 0 };
    await this.until(async () => {
      const place = (await this.page.evaluate(isHeld)) ? undefined : await look();
      const isStill = place !== undefined && Math.hypot(place.x - last.x, place.y - last.y) < 1;
      last = place ?? { x: Number.NaN, y: 0 };
      return isStill;
    }, String(what));
    return last;
  }
}
