/**
 * Firefox, and WebKit as Safari has it, with pictures drawn without a graphics chip. Both understand the same commands,
 * the one over a socket, the other as requests.
 */
import { type ChildProcess, spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createConnection, createServer, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import type { Window } from './hands';

export type EngineName = 'Firefox' | 'WebKit';

const PROGRAMS: Record<EngineName, string> = { Firefox: 'firefox-esr', WebKit: 'WebKitWebDriver' };
const isThere = (program: string) => spawnSync('which', [program]).status === 0;
/**
 * Xvfb is needed as well, since the browsers draw on a screen that exists in memory only.
 */
export const isInstalled = (name: EngineName) => isThere(PROGRAMS[name]) && isThere('Xvfb');

/** The commands as requests, and by the names under which Firefox knows them. */
const COMMANDS = {
  '/url': 'WebDriver:Navigate',
  '/refresh': 'WebDriver:Refresh',
  '/back': 'WebDriver:Back',
  '/execute/async': 'WebDriver:ExecuteAsyncScript',
  '/actions': 'WebDriver:PerformActions',
  '/window/rect': 'WebDriver:SetWindowRect',
} as const;
/**
 * Sends one command and gives its value, or rejects with the browser's message. Engine knows
 * nothing else of the two protocols.
 */
type Ask = (command: keyof typeof COMMANDS, given: object) => Promise<unknown>;

/** A browser is many processes: all of them end with their input, which closes whatever becomes of the test. */
const LIFELINE = '"$@" & cat; kill -KILL 0';

const KEYS: Readonly<Record<string, string>> = { Escape: '\uE00C' };
const PATIENCE = 60_000;

/** A window of a phone's width. Scripts run in it as in a console. */
export class Engine implements Window {
  private constructor(
    private readonly ask: Ask,
    private readonly end: () => Promise<void>,
  ) {}

  static async open(name: EngineName): Promise<Engine> {
    const folder = mkdtempSync(join(tmpdir(), 'quillmoor-'));
    const programs: ChildProcess[] = [];
    const start = (command: string, args: string[], display = '') => {
      // With its home in the temporary folder, a browser leaves its settings and caches where
      // end() removes them.
      const env = { ...process.env, HOME: folder, DISPLAY: display, LIBGL_ALWAYS_SOFTWARE: '1' };
      const stdio = ['pipe', 'ignore', 'ignore', 'pipe'] as const;
      // The third 'sh' fills $0, so "$@" is the command with its arguments. Detached, the shell
      // leads a process group of its own: the kill in LIFELINE reaches that group and not the test
      // runner.
      const program = spawn('sh', ['-c', LIFELINE, 'sh', command, ...args], { env, detached: true, stdio: [...stdio] });
      programs.push(program);
      return program;
    };
    const end = async () => {
      for (const { stdin } of programs) stdin?.end();
      // One that has already exited is not waited for, as its 'exit' event would not come a second
      // time. The folder goes last, when nobody writes to it any more.
      await Promise.all(programs.map((program) => program.exitCode ?? program.signalCode ?? once(program, 'exit')));
      rmSync(folder, { recursive: true, force: true, maxRetries: 5 });
    };
    try {
      const screen = start('Xvfb', ['-displayfd', '3', '-screen', '0', '800x900x24', '-nolisten', 'tcp']);
      // Xvfb picks a free display itself and writes its number to descriptor 3 when it is ready,
      // so engines side by side do not collide. "99" and a line break become ":99" below.
      const [display] = await once(screen.stdio[3] as Socket, 'data', { signal: AbortSignal.timeout(PATIENCE) });
      const port = await freePort();
      const connect = { Firefox: connectToFirefox, WebKit: connectToWebKit }[name];
      const ask = await connect((command, args) => start(command, args, `:${String(display).trim()}`), folder, port);
      await ask('/window/rect', { x: 0, y: 0, width: 400, height: 800 });
      return new Engine(ask, end);
    } catch (error) {
      // No Engine exists yet that could be closed, so what has been started must be ended here.
      await end();
      throw error;
    }
  }

  close() {
    return this.end();
  }

  async open(address: string) {
    await this.ask('/url', { url: address });
  }
  async reload() {
    await this.ask('/refresh', {});
  }
  /** As with the browser's own button. */
  async goBack() {
    await this.ask('/back', {});
  }

  async evaluate<Result>(source: string): Promise<Result> {
    // The source has to be an expression, and may give a promise. WebDriver appends its callback
    // to the arguments; as args is empty, it is arguments[0]. A failure comes back as an ordinary
    // value too, and is thrown again on this side with its own words.
    const script = `const [globalThis, done] = [window, arguments[0]]; Promise.resolve(${source}).then((value) => done({ value }), (error) => done({ error: String(error) }));`;
    const { value, error } = (await this.ask('/execute/async', { script, args: [] })) as {
      value: Result;
      error?: string;
    };
    if (error) throw new Error(error);
    return value;
  }

  /**
   * Each movement is a command of its own. The browser remembers where the pointer with this id is
   * and whether it is pressed, so down() acts where the last move() ended.
   */
  readonly mouse = {
    move: (x: number, y: number) =>
      this.touch({ type: 'pointerMove', x: Math.round(x), y: Math.round(y), origin: 'viewport', duration: 0 }),
    down: () => this.touch({ type: 'pointerDown', button: 0 }),
    up: () => this.touch({ type: 'pointerUp', button: 0 }),
  };
  readonly keyboard = {
    type: async (words: string) => {
      for (const letter of words) await this.keyboard.press(letter);
    },
    press: async (key: string) => {
      // WebDriver takes one character for a key: "a" goes as it is, while a key with a name needs
      // its code in KEYS.
      const value = KEYS[key] ?? key;
      const actions = ['keyDown', 'keyUp'].map((type) => ({ type, value }));
      await this.ask('/actions', { actions: [{ type: 'key', id: 'keyboard', actions }] });
    },
  };
  private async touch(action: object) {
    const finger = { type: 'pointer', id: 'finger', parameters: { pointerType: 'mouse' }, actions: [action] };
    await this.ask('/actions', { actions: [finger] });
  }
}

async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  // Port 0 lets the system choose a free one. The address has to be read before closing, since
  // afterwards there is none.
  const address = server.address();
  server.close();
  return typeof address === 'object' && address ? address.port : 0;
}

/** Asks until the program has started. */
async function patiently<Result>(ask: () => Promise<Result>): Promise<Result> {
  for (const end = Date.now() + PATIENCE; ; await pause(100)) {
    try {
      return await ask();
    } catch (error) {
      // Until the time is up a failure only means another try after 100 ms; then the last error is
      // thrown as it is.
      if (Date.now() > end) throw error;
    }
  }
}

/**
 * Starts the browser through `start`, and gives an Ask only once a session is open.
 */
type Connect = (start: (command: string, args: string[]) => unknown, folder: string, port: number) => Promise<Ask>;

const connectToWebKit: Connect = async (start, _, port) => {
  start(PROGRAMS.WebKit, [`--port=${port}`]);
  const post = async (path: string, given: object) => {
    const answer = await fetch(`http://127.0.0.1:${port}/session${path}`, {
      method: 'POST',
      body: JSON.stringify(given),
    });
    // The body has a value in both cases: the result, or a description of the error.
    const { value } = await answer.json();
    if (!answer.ok) throw new Error(`${path}: ${value.message || value.error}`);
    return value;
  };
  // The first request is repeated until the driver listens. It goes to /session; with the id
  // "abc", '/url' goes to /session/abc/url.
  const { sessionId } = await patiently(() => post('', { capabilities: {} }));
  return (command, given) => post(`/${sessionId}${command}`, given);
};

const connectToFirefox: Connect = async (start, folder, port) => {
  const settings = { 'marionette.port': port, 'browser.shell.checkDefaultBrowser': false };
  const lines = Object.entries(settings).map(([name, value]) => `user_pref(${JSON.stringify(name)}, ${value});`);
  // Firefox reads this file from its profile as it starts, so it must be written before that.
  // Values stand there without quotes, which suits numbers and booleans but not strings.
  writeFileSync(join(folder, 'user.js'), lines.join('\n'));
  start(PROGRAMS.Firefox, ['--marionette', '--no-remote', '--profile', folder]);
  const socket = await patiently(async () => {
    const one = createConnection(port, '127.0.0.1');
    await once(one, 'connect');
    return one;
  });

  const asked = new Map<number, (error: { message: string } | null, result: { value: unknown }) => void>();
  // Kept as bytes, because the lengths count bytes and a part may end in the middle of a letter.
  let heard = Buffer.alloc(0);
  socket.on('error', () => {}); // it was ended
  socket.on('data', (part) => {
    heard = Buffer.concat([heard, part]);
    for (;;) {
      const colon = heard.indexOf(':'); // each message has its length before it
      // In `13:[1,0,null,{}]` the colon is at 2 and the end at 3 + 13 = 16. Without a colon this
      // number means nothing, and the next line returns before using it. The loop goes on because
      // one part may bring several messages.
      const end = colon + 1 + Number(heard.subarray(0, colon));
      if (colon < 0 || heard.length < end) return;
      const message = JSON.parse(String(heard.subarray(colon + 1, end)));
      heard = heard.subarray(end);
      // An answer is a list of type, id, error and result. The greeting after connecting is an
      // object, and is passed over.
      if (Array.isArray(message)) asked.get(message[1])?.(message[2], message[3]);
    }
  });
  const send = (name: string, given: object) =>
    new Promise<unknown>((resolve, reject) => {
      // Entries stay in the map after their answer, so its size is a new id each time; deleting
      // them would give ids twice.
      const id = asked.size;
      const message = JSON.stringify([0, id, name, given]);
      asked.set(id, (error, result) =>
        error ? reject(new Error(`${name}: ${error.message}`)) : resolve(result.value),
      );
      socket.write(`${Buffer.byteLength(message)}:${message}`);
    });
  await send('WebDriver:NewSession', {});
  return (command, given) => send(COMMANDS[command], given);
};
