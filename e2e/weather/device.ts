/**
 * A device with the whole app on it, without a screen and in this process, so that a minute is over in a moment. Its
 * clocks, its store and its network are the test's; the app and the server at the other end are the real ones.
 */
import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { createContext, runInContext, Script } from 'node:vm';
import type { InjectOptions } from 'fastify';
import { build, type Rollup } from 'vite';
import { seededRandom } from '../../rules/random';
import type { Play } from '../../server/testing/play';
import type { Place } from '../sight';
import type { Strings } from './app';

/** What the app shows to whoever runs it. */
type App = Pick<typeof globalThis, 'quillmoor' | 'eyes'> & { strings: Strings };

/** Milliseconds. */
const FRAME = 250;
/** The page begins anew, whose start has failed. */
const START_AGAIN = 1000;
const DELAY = 200;
/** After a longer frame, things do not jump on. */
const LONGEST_STEP = 250;

export async function compileApp(): Promise<Script> {
  const { output } = (await build({
    configFile: false,
    logLevel: 'error',
    define: { 'import.meta.url': '""', 'import.meta.resolve': 'undefined' },
    build: {
      write: false,
      minify: false,
      modulePreload: false,
      target: 'esnext',
      rolldownOptions: {
        input: resolve('e2e/weather/app.ts'),
        output: { codeSplitting: false },
        checks: { ineffectiveDynamicImport: false },
      },
    },
  })) as Rollup.RollupOutput;
  return new Script(`(async () => {${output[0].code}\n})()`, { filename: 'app.js' });
}

interface Due {
  at: number;
  every?: number;
  run(): void;
}

export interface Post {
  path: string;
  /** By the world's time. */
  at: number;
  luck: Luck;
  isAnswered: boolean;
  /** Why it was refused. */
  refusal?: number;
}

type Luck = 'well' | 'no answer' | 'no request';

export class Device {
  /** What it remembers when the app is closed. */
  readonly store: Map<string, string>;
  /** All that was asked of the server, the newest last. */
  readonly posts: Post[] = [];
  readonly errors: string[] = [];
  /** Milliseconds by which its clock is wrong. */
  clockError = 0;
  /** Milliseconds that an answer takes. */
  delay = DELAY;
  /** What befalls the next requests. */
  readonly luck: Luck[] = [];
  /** Others that live on while he has this one in his hands. */
  beside: Device[] = [];
  private app?: App;
  private due = new Map<number, Due>();
  private last = 0;
  private hearers = new Map<string, ((event: object) => void)[]>();
  /** Milliseconds that it was awake since the app was opened. */
  private counted = 0;
  private readonly random;
  /** Requests that the server is at work on. */
  private asked = 0;
  private reload?: Promise<void>;
  isHidden = false;
  /** When he last turned away from it, by the world's time. */
  leftAt = 0;

  constructor(
    private readonly game: Play,
    private readonly code: Script,
    readonly name: string,
    /** That of another tab. */
    store?: Map<string, string>,
  ) {
    this.random = seededRandom(name);
    this.store =
      store ??
      new Map([
        ['currentDeviceId', 'owner'],
        ['PrivacyConfirm', 'true'],
        ['SoloFocusDuration', '3600'],
      ]);
  }

  get isOpen() {
    return this.app !== undefined;
  }
  /** He can see it. */
  get isShown() {
    return this.isOpen && !this.isHidden;
  }
  /** For whoever looks inside. */
  get inside(): App {
    if (!this.app) throw new Error('the app is closed');
    return this.app;
  }

  async open() {
    this.close();
    this.counted = 0;
    this.isHidden = false;
    const app = createContext(this.windowOf(this.due));
    runInContext(ownTime, app);
    this.app = app as unknown as App;
    await this.code.runInContext(app);
  }
  /** By the app's own wish. */
  private readonly restart = () => {
    this.reload = this.open();
  };
  /** What is under way is never heard of again. */
  close() {
    if (this.isShown) this.leftAt = this.game.time;
    this.app = undefined;
    this.due = new Map();
    this.hearers = new Map();
  }

  /** The line is as good as it can be. */
  clearLine() {
    this.luck.length = 0;
    this.delay = DELAY;
  }
  /** Frames go by. Long ones save time where nothing moves. */
  async pass(milliseconds: number, frame = FRAME) {
    for (const end = this.game.time + milliseconds; this.game.time < end; ) {
      const step = Math.min(frame, end - this.game.time);
      this.game.time += step;
      for (const one of [this, ...this.beside]) await one.live(step);
    }
  }
  private async live(step: number) {
    this.counted += step;
    await this.runTimers();
    if (!this.isHidden) this.app?.strings?.tick(Math.min(step, LONGEST_STEP) / 1000);
    await this.settle();
  }
  async show(isShown: boolean) {
    if (this.isHidden === !isShown) return;
    if (this.isShown) this.leftAt = this.game.time;
    this.isHidden = !isShown;
    this.app?.strings?.changeVisibility(!isShown);
    await this.settle();
  }
  private async runTimers() {
    const { due } = this;
    const ripe = [...due].filter(([, { at }]) => at <= this.counted).sort(([, one], [, other]) => one.at - other.at);
    for (const [id, one] of ripe) {
      if (!due.has(id)) continue;
      if (one.every === undefined) due.delete(id);
      else one.at = this.counted + one.every;
      one.run();
      await undefined;
    }
  }
  /** The back key. */
  async goBack() {
    for (const hear of this.hearers.get('keydown') ?? []) hear({ key: 'Escape', repeat: false });
    await this.settle();
  }

  /** What can go on without time does. */
  private async settle() {
    await this.reload;
    do await new Promise((next) => setImmediate(next));
    while (this.asked > 0);
  }

  /** In the background, with those beside it. `isFrozen`: the app's own time stands still, too. */
  async sleep(milliseconds: number, isFrozen: boolean) {
    const all = [this, ...this.beside];
    const shown = all.filter((one) => one.isShown);
    for (const one of shown) await one.show(false);
    this.game.time += milliseconds;
    if (!isFrozen) for (const one of all) one.counted += milliseconds;
    for (const one of shown) await one.show(true);
  }

  async tap(place: Place, milliseconds = 0) {
    this.inside.strings.touch(place, 'down');
    await this.pass(milliseconds);
    this.inside.strings.touch(place, 'up');
    await this.settle();
  }

  private plan(due: Map<number, Due>, run: () => void, wait = 0, every?: number) {
    due.set(++this.last, { at: this.counted + Math.max(1, wait), every, run });
    return this.last;
  }

  private async fetch(due: Map<number, Due>, url: string, { method, headers, body }: RequestInit = {}) {
    const path = url.replace(/^\w+:\/\/[^/]+/, '');
    if (path.startsWith('/assets/')) return fileOf(path);
    if (method !== 'POST') return { ok: true, text: () => this.ask('GET', path) };
    const luck = this.luck.shift() ?? 'well';
    const post: Post = { path, at: this.game.time, luck, isAnswered: false };
    this.posts.push(post);
    const text = luck === 'no request' ? '' : await this.ask('POST', path, headers, body);
    await new Promise<void>((done) => this.plan(due, done, this.delay));
    if (luck !== 'well') throw new TypeError('Failed to fetch');
    post.isAnswered = true;
    post.refusal = JSON.parse(text).errorCode || undefined;
    return { ok: true, text: async () => text };
  }
  private async ask(method: string, url: string, headers?: unknown, payload?: unknown) {
    this.asked++;
    try {
      return (await this.game.server.inject({ method, url, headers, payload } as InjectOptions)).payload;
    } finally {
      this.asked--;
    }
  }

  /** What the browser gives to the app. */
  private windowOf(due: Map<number, Due>) {
    type Run = (...given: unknown[]) => void;
    const none = () => {};
    const cancel = (id: number) => due.delete(id);
    const element = () => ({
      ...{ style: {}, append: none, remove: none, addEventListener: none, setAttribute: none, getContext: () => ({}) },
    });
    const tellError = (...words: unknown[]) => this.errors.push(words.map(String).join(' '));
    const { store } = this;
    return {
      ...{ AbortController, Blob, Event, EventTarget, TextDecoder, TextEncoder, URL, URLSearchParams },
      ...{ atob, btoa, queueMicrotask, structuredClone },
      console: { debug: none, info: none, log: none, warn: none, error: tellError },
      clocks: { now: () => this.game.time + this.clockError, random: this.random },
      performance: { now: () => this.counted, mark: none, measure: none },
      setTimeout: (run: Run, wait?: number, ...given: unknown[]) => this.plan(due, () => run(...given), wait),
      setInterval: (run: Run, wait = 0, ...given: unknown[]) => this.plan(due, () => run(...given), wait, wait),
      requestAnimationFrame: (run: Run) => this.plan(due, () => run(this.counted)),
      ...{ clearTimeout: cancel, clearInterval: cancel, cancelAnimationFrame: cancel },
      fetch: (url: string, request?: RequestInit) => this.fetch(due, url, request),
      AbortSignal: { timeout: none },
      localStorage: {
        getItem: (key: string) => store.get(key) ?? null,
        setItem: (key: string, text: string) => store.set(key, text),
        removeItem: (key: string) => store.delete(key),
        clear: () => store.clear(),
      },
      crypto: { getRandomValues: (numbers: Uint32Array) => numbers.map(() => this.random() * 2 ** 32) },
      ...{ innerWidth: 375, innerHeight: 667, devicePixelRatio: 1 },
      addEventListener: (name: string, hear: (event: object) => void) =>
        this.hearers.set(name, [...(this.hearers.get(name) ?? []), hear]),
      ...{ removeEventListener: none, open: none, close: none },
      location: {
        hash: '',
        pathname: '/',
        origin: 'http://localhost',
        reload: this.restart,
        replace: none,
      },
      startAgain: () => this.plan(due, this.restart, START_AGAIN),
      history: { pushState: none },
      navigator: { userAgent: '', language: 'en' },
      FontFace: class {
        load = async () => undefined;
      },
      document: {
        ...{ addEventListener: none, removeEventListener: none, getElementById: none, createElement: element },
        ...{ body: element(), fonts: { add: none }, visibilityState: 'visible' },
      },
    };
  }
}

/** Runs in the app before all else: its time and its chance are the device's. */
const ownTime = `{
  const { Date: RealDate, fetch, clocks } = globalThis;
  globalThis.Date = class extends RealDate {
    constructor(...given) {
      super(...(given.length ? given : [clocks.now()]));
    }
    static now = clocks.now;
  };
  Math.random = clocks.random;
  globalThis.fetch = async (...request) => {
    const answer = await fetch(...request);
    return { ...answer, json: async () => JSON.parse(await answer.text()) };
  };
  globalThis.self = globalThis.window = globalThis;
}`;

const files = new Map<string, string>();

function fileOf(path: string) {
  if (!path.endsWith('.json')) return { ok: false }; // pictures, letters and sounds
  const known = files.get(path) ?? readFileSync(resolve(`build${path}`), 'utf8');
  files.set(path, known);
  return { ok: true, text: async () => known };
}
