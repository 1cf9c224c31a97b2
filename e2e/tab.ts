import type { Browser, CDPSession } from 'playwright';
import { openEyes, type Place, type Seen } from './sight';

interface Fault {
  exception?: { description?: string };
}
interface Message {
  /** Of the question that it answers. */
  id?: number;
  method?: string;
  error?: { message: string };
  result?: { result?: { value?: unknown }; exceptionDetails?: Fault };
  params?: { exceptionDetails?: Fault };
}

const WINDOW = { width: 375, height: 667, deviceScaleFactor: 0.2, mobile: false };
const PATIENCE = 60_000;
const LOOK_AGAIN = 100;

declare global {
  /** Sends the page's clocks ahead. */
  var leap: (milliseconds: number) => void;
}

/**
 * A tab as people have it: another may lie before it, and it may fall asleep. The pages that the browser driver opens
 * always believe to be in front, so this one is opened behind its back.
 */
export class Tab {
  /** Errors that nobody has caught. */
  readonly faults: string[] = [];
  private readonly asked = new Map<number, (answer: Message) => void>();
  private count = 0;

  private constructor(
    private readonly browser: CDPSession,
    private readonly targetId: string,
    private readonly otherId: string,
    private readonly sessionId: string,
  ) {
    browser.on('Target.receivedMessageFromTarget', (event) => {
      if (event.sessionId === sessionId) this.hear(JSON.parse(event.message));
    });
  }

  static async open(browser: Browser, address: string, deviceId: string): Promise<Tab> {
    const session = await browser.newBrowserCDPSession();
    const { browserContextId } = await session.send('Target.createBrowserContext', { disposeOnDetach: true });
    const blank = { url: 'about:blank', browserContextId };
    const create = async () => (await session.send('Target.createTarget', blank)).targetId;
    const [otherId, targetId] = [await create(), await create()];
    const { sessionId } = await session.send('Target.attachToTarget', { targetId });
    const tab = new Tab(session, targetId, otherId, sessionId);
    await tab.ask('Runtime.enable');
    await tab.ask('Page.enable');
    await tab.ask('Emulation.setDeviceMetricsOverride', WINDOW);
    const source = `globalThis.__name = (run) => run; (${openEyes})(); (${prepare})('${deviceId}')`; // the compiler names functions
    await tab.ask('Page.addScriptToEvaluateOnNewDocument', { source });
    await tab.ask('Page.navigate', { url: address });
    return tab;
  }

  /** With all that the app has stored. */
  async close() {
    await this.browser.detach();
  }

  /** Another tab comes before this one. */
  async hide() {
    await this.browser.send('Target.activateTarget', { targetId: this.otherId });
    await this.until(() => document.visibilityState === 'hidden');
  }
  async show() {
    await this.browser.send('Target.activateTarget', { targetId: this.targetId });
    await this.until(() => document.visibilityState === 'visible');
  }
  /** Nothing runs in it any more. */
  async freeze() {
    await this.hide();
    await this.ask('Page.setWebLifecycleState', { state: 'frozen' });
  }
  async thaw() {
    await this.ask('Page.setWebLifecycleState', { state: 'active' });
    await this.show();
  }

  /** Runs in the page. */
  async evaluate<Result, Given>(run: (given: Given) => Result, given?: Given): Promise<Awaited<Result>> {
    const expression = `(${run})(${JSON.stringify(given)})`;
    const { result } = await this.ask('Runtime.evaluate', { expression, returnByValue: true, awaitPromise: true });
    if (result?.exceptionDetails) throw new Error(result.exceptionDetails.exception?.description);
    return result?.result?.value as Awaited<Result>;
  }

  /** Waits until the page says so. */
  async until<Given>(isSo: (given: Given) => unknown, given?: Given) {
    await patiently(`${isSo} ${given}`, () => this.says(isSo, given));
  }

  /**
   * Taps the words, or something by its name: once, or again and again until the page says so. Then nothing else should
   * bear them, as it may be tapped the moment after.
   */
  async tap<Given>(what: string, isSo?: (given: Given) => unknown, given?: Given) {
    await patiently(what, async () => {
      if (isSo && (await this.says(isSo, given))) return true;
      const place = await this.find(what);
      if (place) await this.hold(place);
      return place && !isSo;
    });
  }
  async tapLong(what: string, meanwhile: () => Promise<void>) {
    await this.hold(await patiently(what, () => this.find(what)), meanwhile);
  }

  private async hold(place: Place, meanwhile?: () => Promise<void>) {
    await this.touch('mousePressed', place);
    await meanwhile?.();
    await this.touch('mouseReleased', place);
  }

  /** Nothing while it is still loading. */
  private says = <Result, Given>(run: (given: Given) => Result, given?: Given) =>
    this.evaluate(run, given).catch(() => undefined);
  private find = (what: string) => this.says(find, what);

  private touch = (type: string, place: Place) =>
    this.ask('Input.dispatchMouseEvent', { type, ...place, button: 'left', clickCount: 1 });

  private ask(method: string, params: object = {}): Promise<Message> {
    const id = ++this.count;
    const message = JSON.stringify({ id, method, params });
    return new Promise((resolve, reject) => {
      this.asked.set(id, (answer) => (answer.error ? reject(new Error(answer.error.message)) : resolve(answer)));
      this.browser.send('Target.sendMessageToTarget', { sessionId: this.sessionId, message }).catch(reject);
    });
  }

  private hear(message: Message) {
    if (message.id) {
      this.asked.get(message.id)?.(message);
      this.asked.delete(message.id);
    } else if (message.method === 'Runtime.exceptionThrown') {
      this.faults.push(message.params?.exceptionDetails?.exception?.description ?? message.method);
    }
  }
}

const lookAgain = () => new Promise((done) => setTimeout(done, LOOK_AGAIN));

async function patiently<Result>(what: string, attempt: () => Promise<Result | undefined>): Promise<Result> {
  for (const end = Date.now() + PATIENCE; Date.now() < end; await lookAgain()) {
    const result = await attempt();
    if (result) return result;
  }
  throw new Error(`It never came to this: ${what}`);
}

/** Runs in the page before the app: its clocks can be sent ahead, and few frames are drawn. */
function prepare(deviceId: string) {
  let ahead = 0;
  const RealDate = Date;
  const now = performance.now.bind(performance);
  const draw = requestAnimationFrame;
  class PageDate extends RealDate {
    constructor(...given: []) {
      super(...(given.length ? given : ([PageDate.now()] as unknown as [])));
    }
    static override now = () => RealDate.now() + ahead;
  }
  performance.now = () => now() + ahead;
  Object.assign(globalThis, {
    Date: PageDate,
    requestAnimationFrame: (run: FrameRequestCallback) => setTimeout(() => draw((time) => run(time + ahead)), 60),
    cancelAnimationFrame: clearTimeout,
    leap(milliseconds: number) {
      ahead += milliseconds;
    },
  });
  localStorage.setItem('currentDeviceId', deviceId);
  localStorage.setItem('PrivacyConfirm', 'true');
}

/** Runs in the app: where the uppermost thing with these words or this name lies. Nowhere while it moves. */
async function find(what: string): Promise<Place | undefined> {
  const { vlt, PageID, stage } = globalThis.quillmoor;
  const look = (node: Seen): Seen | undefined => {
    if (!node.visible || node.alpha < 0.9) return undefined;
    for (const child of [...node.children].reverse()) {
      const found = look(child);
      if (found) return found;
    }
    return node.label === what || node.string === what ? node : undefined;
  };
  const getPlace = () => {
    const node = look(stage.root as unknown as Seen);
    return node && eyes.placeOf(node);
  };
  const before = getPlace();
  for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
  const place = getPlace();
  const isHeldBack = [PageID.WaitingAlert, PageID.BlockView].some((page) => vlt.ui.isPageOpen(page));
  if (!before || !place || isHeldBack || Math.hypot(place.x - before.x, place.y - before.y) > 1) return undefined;
  return place;
}
