import { mkdirSync, writeFileSync } from 'node:fs';
import { setTimeout as pause } from 'node:timers/promises';
import type { Place, Wanted } from './sight';

/** Where the app runs: a page of the browser driver, or a tab as people have it. */
export interface Window {
  evaluate<Result>(source: string): Promise<Result>;
  close(): Promise<void>;
  readonly mouse: {
    move(x: number, y: number): Promise<void>;
    down(): Promise<void>;
    up(): Promise<void>;
  };
  readonly keyboard: {
    type(words: string): Promise<void>;
    press(key: string): Promise<void>;
  };
}

/** Nothing that a test waits for takes long, but others may keep the machine busy. */
const PATIENCE = 180_000;
const LOOK_AGAIN = 30;
/** Milliseconds. Sooner nobody taps on what the last tap has brought, and the app takes no such tap. */
const SEEN_AFTER = 320;

/** What a player does: looks for something on the screen, and touches it as soon as it stands still. */
export class Hands<Where extends Window = Window> {
  private tappedAt = 0;

  constructor(
    readonly window: Where,
    /** Whose they are: a failure names him, and so does its picture. */
    readonly player: string,
  ) {}

  async leave() {
    await this.window.close();
  }

  /** Runs in the app. */
  evaluate<Result, Given>(run: (given: Given) => Result, given?: Given): Promise<Awaited<Result>> {
    return this.window.evaluate(call(run, given));
  }

  /** All that he can read now. */
  reads(): Promise<string[]> {
    return this.evaluate(() => eyes.read());
  }
  async sees(what: Wanted): Promise<boolean> {
    return this.evaluate((wanted) => eyes.find(wanted) !== undefined, what);
  }

  async tap(what: Wanted | Place) {
    await this.hold(what);
  }
  /** Taps again and again. Nothing else should look like it, as that may be tapped the moment after. */
  async tapUntil<Given>(what: Wanted, isSo: (given: Given) => unknown, given?: Given) {
    await this.wait(`${what}, and then ${tell(isSo, given)}`, async () => {
      if (await this.says(isSo, given)) return true;
      const place = await this.findStill(() => this.find(what));
      if (place) await this.tap(place);
      return false;
    });
  }
  /** Lifts the finger only afterwards. */
  async hold(what: Wanted | Place, meanwhile?: () => Promise<void>) {
    await this.see();
    const isPlace = typeof what === 'object' && 'x' in what;
    const { x, y } = isPlace ? what : await this.wait(String(what), () => this.findStill(() => this.find(what)));
    const { mouse } = this.window;
    await mouse.move(x, y);
    await mouse.down();
    await meanwhile?.();
    await mouse.up();
    this.tappedAt = Date.now();
  }
  async drag(from: Place, to: Place) {
    const { mouse } = this.window;
    await mouse.move(from.x, from.y);
    await mouse.down();
    for (let step = 1; step <= 10; step++) {
      await mouse.move(from.x + ((to.x - from.x) * step) / 10, from.y + ((to.y - from.y) * step) / 10);
    }
    await mouse.up();
  }
  async type(words: string) {
    await this.window.keyboard.type(words);
  }
  /** As with a phone's back key. */
  async goBack() {
    await this.until(() => !eyes.isHeld());
    await this.window.keyboard.press('Escape');
  }

  untilSeen(what: Wanted) {
    return this.wait(String(what), () => this.sees(what));
  }
  untilGone(what: Wanted) {
    return this.wait(`the end of ${what}`, async () => !(await this.sees(what)));
  }
  /** Waits until the app says so. */
  async until<Given>(isSo: (given: Given) => unknown, given?: Given) {
    await this.wait(tell(isSo, given), () => this.says(isSo, given));
  }
  /** Looks until there is something, and gives it back. */
  async wait<Result>(what: string, look: () => Promise<Result>): Promise<NonNullable<Result>> {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await pause(LOOK_AGAIN)) {
      const found = await look().catch(unlessLoading);
      if (found) return found;
    }
    throw new Error(`${this.player} waited for ${what}\n${await this.report()}`);
  }

  /** What is on the screen, which is also kept as a picture. */
  async report(): Promise<string> {
    const { pages, words } = await this.evaluate(() => {
      const { vlt, PageID } = globalThis.quillmoor ?? {};
      return { pages: vlt?.ui?.OpeningPages.map((id) => PageID[id]) ?? ['nothing'], words: eyes.read() };
    });
    return [`open: ${pages.join(', ')}`, `to be read: ${words.join(' | ')}`, await this.photograph()].join('\n');
  }

  private async photograph() {
    const isThere = await this.evaluate(() => {
      const isStarted = Boolean(globalThis.quillmoor);
      if (isStarted) globalThis.drawAgain?.();
      return isStarted;
    });
    if (!isThere) return 'no picture: the app has not started';
    for (let i = 0; i < 5; i++) await this.blink();
    const picture = await this.evaluate(() => {
      const { renderer, scene, width } = globalThis.quillmoor.stage;
      return renderer.extract.base64({ target: scene, frame: renderer.screen, resolution: innerWidth / width });
    });
    const file = `shots/${this.player}.png`;
    mkdirSync('shots', { recursive: true });
    writeFileSync(file, picture.slice(picture.indexOf(',') + 1), 'base64');
    return `picture: ${file}`;
  }

  /** Where it stands still. */
  protected async findStill(find: () => Promise<Place | undefined>): Promise<Place | undefined> {
    const before = await find();
    if (!before) return undefined;
    await this.blink();
    const now = await find();
    return now && Math.hypot(now.x - before.x, now.y - before.y) < 1 ? now : undefined;
  }
  /** Nowhere as long as it could not be touched. */
  private find(what: Wanted) {
    return this.evaluate((wanted) => (eyes.isHeld() ? undefined : eyes.find(wanted)), what);
  }

  /** What the last tap has changed. */
  protected async see() {
    const left = this.tappedAt + SEEN_AFTER - Date.now();
    if (left > 0) await pause(left);
  }
  /** Whatever is new has found its place by then, and what moves has got on. */
  protected async blink() {
    await this.evaluate(() => new Promise((next) => requestAnimationFrame(() => requestAnimationFrame(next))));
  }

  private says<Given>(isSo: (given: Given) => unknown, given?: Given): Promise<unknown> {
    return this.window.evaluate(`globalThis.quillmoor?.vlt.ui && ${call(isSo, given)}`);
  }
}

const write = (given: unknown) => (given instanceof RegExp ? String(given) : JSON.stringify(given));
const call = (run: unknown, given: unknown) => `(${run})(${write(given)})`;
const tell = (isSo: { name: string }, given: unknown) => [isSo.name || String(isSo), write(given)].join(' ');

/** Whoever looks while the app starts sees nothing. */
function unlessLoading(error: unknown): undefined {
  if (!/execution context|cannot find context|navigat/i.test(String(error))) throw error;
}
