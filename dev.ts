/** Develops both editions from their sources, in one process: what changes is built, restarted and shown again. */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { dirname, join, relative } from 'node:path';
import { createServer as createVite } from 'vite';
import type { Edition } from './content/tables/read';
import { type openEditions, places } from './server/editions';
import { takeFolder } from './server/folder';
import { endBy } from './server/misfortune';
import { readSettings } from './server/settings';
import { builtAssets } from './vite.config';

const home = import.meta.dirname;
const content = join(home, 'content');
const pages = ['index.html', 'gallery/index.html', 'gallery/page.html', 'gallery/map.html'];
/** Under this address each edition has a second server, with the player whom `gallery/page.html` shows. */
const TOWN = '/town';

/** What the game servers themselves give out; the rest comes from the sources. */
const SERVED = /^(\/town)?\/(EnvConfig\.json|app\/manifest\.webmanifest|icon\.png|privacy(\.js)?)$/;

let games: ReturnType<typeof openEditions> = Promise.resolve([]);
const towns: ReturnType<typeof openTown>[] = [];
/** Parts of the content that wait to be built. */
const stale = new Set<string>();
let builds = Promise.resolve();
let restarting: NodeJS.Timeout | undefined;

/** Who comes too early looks again by himself. */
const notYet = (_: IncomingMessage, response: ServerResponse) =>
  response.writeHead(503, { Refresh: '2', 'Content-Type': 'text/plain' }).end('Quillmoor is not ready yet.');

const doors = places.map(({ host, port }) => createServer(notYet).listen(port, host));
await Promise.all(doors.map((door) => once(door, 'listening'))).catch(endBy);
const editions = places.map(({ edition }) => edition);
const { data, database } = readSettings(home);
const leaveFolder = database ? undefined : await takeFolder(data, editions).catch(endBy);
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, stop);

await build(content);
const vite = await createVite({
  configFile: false,
  root: 'client',
  appType: 'mpa',
  plugins: [builtAssets],
  server: { middlewareMode: true, hmr: { server: doors[0] } },
  experimental: { bundledDev: true }, // loads the app three times as fast as file by file
  build: { rolldownOptions: { input: pages.map((page) => join(home, 'client', page)) } },
});
doors[1]?.on('upgrade', (...visit) => doors[0]?.emit('upgrade', ...visit)); // there pages hear what has changed
vite.watcher.add(['rules', 'server', 'content'].map((room) => join(home, room))).on('all', renew);

games = games.then(reopen);
for (const [i, door] of doors.entries()) {
  door.off('request', notYet).on('request', async (request, response) => {
    const { url = '', method } = request;
    if (method !== 'POST' && !SERVED.test(url)) return vite.middlewares(request, response);
    const running = (await games)[i];
    if (!running) return notYet(request, response);
    if (!url.startsWith(TOWN)) return running.app.routing(request, response);
    towns[i] ??= openTown(running.edition);
    const game = await towns[i];
    if (!game) return notYet(request, response);
    game.time = Date.now();
    request.url = url.slice(TOWN.length);
    game.server.routing(request, response);
  });
}
await games;
for (const { edition, host, port } of places) console.log(`Quillmoor, ${edition} edition: http://${host}:${port}`);

function load<Module>(file: string) {
  return vite.ssrLoadModule(join(home, file)) as Promise<Module>;
}

/** Starts the game servers anew. Sources that do not load leave them as they are. */
async function reopen(running: Awaited<typeof games>) {
  try {
    vite.environments.ssr.moduleGraph.invalidateAll();
    const { openEditions } = await load<typeof import('./server/editions')>('server/editions.ts');
    for (const { close } of running.splice(0)) await close();
    for (const town of await Promise.all(towns.splice(0))) await town?.stop();
    const next = await openEditions(home, { isDev: true });
    for (const { app } of next) await app.ready();
    return next;
  } catch (error) {
    tell(error);
    return running;
  }
}

async function openTown(edition: Edition) {
  try {
    const { town } = await load<typeof import('./e2e/town')>('e2e/town.ts');
    return (await town(edition)).game;
  } catch (error) {
    tell(error);
  }
}

function tell(error: unknown) {
  console.error(error instanceof Error ? error.stack : error);
}

/** The app's own sources are watched by what bundles them. */
function renew(_: string, file: string) {
  if (!file.endsWith('.ts') || file.endsWith('.test.ts')) return;
  if (/^(rules|server|content[\\/]tables)/.test(relative(home, file))) restart();
  let part = dirname(file);
  while (part !== home && !existsSync(join(part, 'build.ts'))) part = dirname(part);
  if (part !== home && part !== content) rebuild(part);
}

/** Waits a moment: files are often saved in numbers. */
function restart() {
  clearTimeout(restarting);
  restarting = setTimeout(() => {
    games = games.then(reopen);
  }, 50);
}

/** Once for all that has changed meanwhile. */
function rebuild(part: string) {
  stale.add(part);
  builds = builds.then(async () => {
    if (!stale.delete(part)) return;
    await build(part);
    vite.ws.send({ type: 'full-reload' });
  });
}

async function build(part: string) {
  await once(spawn(process.execPath, ['--import', 'tsx', join(part, 'build.ts')], { stdio: 'inherit' }), 'exit');
}

async function stop() {
  for (const { close } of await games) await close();
  leaveFolder?.();
  process.exit();
}
