import type { Page } from 'playwright';
import type { Play } from '../server/testing/play';

/** Milliseconds of the game between two pictures. */
const FRAME = 100;

declare global {
  /** The page's time, in milliseconds. */
  var clockwork: {
    readonly now: number;
    /** Everything happens that is due within this time. */
    pass(milliseconds: number): Promise<void>;
    /** As while the app is asleep. */
    leap(milliseconds: number): void;
  };
  var tellServer: (now: number) => Promise<void>;
}

interface Winding {
  start: number;
  frame: number;
  /** Of each answer of the server. */
  delay: number;
}

/**
 * Takes over a page's time before its app starts, and the server's with it. It passes only when it is told to and stands
 * still while the machine is at work: a minute is the same minute on every machine, and is over in a moment.
 */
export async function wind(page: Page, server: Play, delay = 0) {
  await page.exposeFunction('tellServer', (now: number) => {
    server.time = now;
  });
  await page.addInitScript(takeOver, { start: server.time, frame: FRAME, delay });
}

/** Runs in the page. */
function takeOver({ start, frame, delay }: Winding) {
  interface Due {
    at: number;
    every?: number;
    run(): void;
  }
  const { fetch, setTimeout: rest, Date: RealDate } = globalThis;
  const kept = 'clockwork'; // an app that is started again goes on from there
  const due = new Map<number, Due>();
  let now = Number(sessionStorage.getItem(kept) ?? start);
  let asked = 0;
  let last = 0;

  const plan = (run: () => void, wait = 0, every?: number) => {
    due.set(++last, { at: now + Math.max(1, wait), every, run });
    return last;
  };
  const cancel = (id = 0) => void due.delete(id);
  const fire = (id: number, one: Due) => {
    if (!due.has(id)) return;
    if (one.every === undefined) due.delete(id);
    else one.at = now + one.every;
    one.run();
  };
  const leap = (milliseconds: number) => {
    now += milliseconds;
    sessionStorage.setItem(kept, String(now));
  };
  /** The browser does what has come up. Its own timers would keep it waiting for milliseconds each time. */
  const { port1, port2 } = new MessageChannel();
  const turn = () =>
    new Promise((done) => {
      port1.onmessage = done;
      port2.postMessage(undefined);
    });
  const pass = async (milliseconds: number) => {
    for (const end = now + milliseconds; now < end; ) {
      leap(Math.min(frame, end - now));
      const ripe = [...due].filter(([, { at }]) => at <= now).sort(([, one], [, other]) => one.at - other.at);
      for (const [id, one] of ripe) fire(id, one);
      await turn();
      while (asked > 0) await new Promise((done) => rest(done));
    }
  };

  type Run = (...given: unknown[]) => void;
  class GameDate extends RealDate {
    constructor(...given: []) {
      super(...(given.length ? given : ([now] as unknown as [])));
    }
    static override now = () => now;
  }
  performance.now = () => now - start;
  Object.defineProperty(Event.prototype, 'timeStamp', { get: () => performance.now() });
  Object.assign(globalThis, {
    clockwork: { pass, leap },
    Date: GameDate,
    setTimeout: (run: Run, wait?: number, ...given: unknown[]) => plan(() => run(...given), wait),
    setInterval: (run: Run, wait = 0, ...given: unknown[]) => plan(() => run(...given), wait, wait),
    requestAnimationFrame: (run: FrameRequestCallback) => plan(() => run(performance.now())),
    clearTimeout: cancel,
    clearInterval: cancel,
    cancelAnimationFrame: cancel,
    async fetch(...request: Parameters<typeof fetch>) {
      const isPost = request[1]?.method === 'POST';
      asked++;
      try {
        if (isPost) await tellServer(now);
        const answer = await fetch(...request);
        return new Response(await answer.arrayBuffer(), answer);
      } finally {
        asked--;
        if (isPost && delay) await new Promise<void>((done) => plan(done, delay));
      }
    },
  });
  Object.defineProperty(globalThis.clockwork, 'now', { get: () => now });
}
