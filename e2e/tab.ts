import type { Browser, CDPSession } from 'playwright';
import { rememberDevice } from './browser';
import type { Window } from './hands';
import { openEyes, type Place } from './sight';
import { drawNothing } from './unseen';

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

const WINDOW = { width: 375, height: 667, deviceScaleFactor: 0.1, mobile: false };

declare global {
  /** Sends the page's clocks ahead. */
  var leap: (milliseconds: number) => void;
}

/**
 * A tab as people have it: another may lie before it, and it may fall asleep. The pages that the browser driver opens
 * always believe to be in front, so this one is opened behind its back.
 */
export class Tab implements Window {
  /** Errors that nobody has caught. */
  readonly faults: string[] = [];
  private readonly asked = new Map<number, (answer: Message) => void>();
  private count = 0;
  private finger: Place = { x: 0, y: 0 };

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
    const scripts = ['globalThis.__name = (run) => run', `(${openEyes})()`, `(${drawNothing})()`, `(${prepare})()`]; // the compiler names functions
    const source = [...scripts, `(${rememberDevice})(${JSON.stringify({ deviceId })})`].join(';');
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
    await this.turn('hidden');
  }
  async show() {
    await this.browser.send('Target.activateTarget', { targetId: this.targetId });
    await this.turn('visible');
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

  async evaluate<Result>(expression: string): Promise<Result> {
    const { result } = await this.ask('Runtime.evaluate', { expression, returnByValue: true, awaitPromise: true });
    if (result?.exceptionDetails) throw new Error(result.exceptionDetails.exception?.description);
    return result?.result?.value as Result;
  }
  /** Until another tab has come before this one, or has gone. */
  private turn(to: DocumentVisibilityState) {
    return this.evaluate(`new Promise((done) => {
      const look = () => document.visibilityState === '${to}' && done();
      document.addEventListener('visibilitychange', look);
      look();
    })`);
  }

  readonly mouse = {
    move: (x: number, y: number) => {
      this.finger = { x, y };
      return this.touch('mouseMoved');
    },
    down: () => this.touch('mousePressed'),
    up: () => this.touch('mouseReleased'),
  };
  readonly keyboard = {
    type: async (text: string) => void (await this.ask('Input.insertText', { text })),
    press: async (key: string) => {
      for (const type of ['keyDown', 'keyUp']) await this.ask('Input.dispatchKeyEvent', { type, key });
    },
  };
  private async touch(type: string) {
    const button = type === 'mouseMoved' ? 'none' : 'left';
    await this.ask('Input.dispatchMouseEvent', { type, ...this.finger, button, clickCount: 1 });
  }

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

/** Runs in the page before the app: its clocks can be sent ahead, and few frames are drawn. */
function prepare() {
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
  Object.defineProperty(Event.prototype, 'timeStamp', { get: () => performance.now() });
  Object.assign(globalThis, {
    Date: PageDate,
    requestAnimationFrame: (run: FrameRequestCallback) => setTimeout(() => draw((time) => run(time + ahead)), 60),
    cancelAnimationFrame: clearTimeout,
    leap(milliseconds: number) {
      ahead += milliseconds;
    },
  });
}
