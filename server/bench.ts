/** What a grown player costs the server: the work of its thread, and its memory. */
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { performance } from 'node:perf_hooks';
import { fileURLToPath } from 'node:url';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import fastify from 'fastify';
import { open } from 'lmdb';
import { middleOf } from '../rules/amount';
import { grow, LARGE } from './testing/grown';
import type { Load } from './testing/load';
import { play } from './testing/play';

const PLAYERS = 16;
const BUILDINGS = 60;
/** Milliseconds of the game between two requests of a player: he looks, and then taps. */
const BETWEEN = 5000;
const MILLISECONDS = 700;
/** Others use the machine too, so the two take turns. */
const ROUNDS = 9;

const folder = mkdtempSync(join(tmpdir(), 'quillmoor-'));
process.once('exit', () => rmSync(folder, { recursive: true }));

/**
 * How long the server's thread is at work for a request that comes some seconds after the player's last one: so many
 * times as long as for a bare route with one durable write.
 */
export async function serverWork() {
  const { game, clients } = await town('work');
  game.server.server.on('request', () => {
    game.time += BETWEEN / PLAYERS;
  });
  const grown = { address: await game.listen(), clients };
  const bare = await bareRoute();
  const ratios: number[] = [];
  for (let round = 0; round < ROUNDS; round++) ratios.push((await workFor(grown)) / (await workFor(bare.load)));
  await game.stop();
  await bare.stop();
  return middleOf(ratios);
}

/** Kilobytes that a player takes while he is online. */
export async function playerMemory() {
  const { game, clients } = await town('memory', 3 * PLAYERS);
  await game.restart();
  setFlagsFromString('--expose-gc');
  const collect = runInNewContext('gc');
  async function getHeap(players: Load['clients']) {
    for (const { token, url, bodies } of players) {
      let mark = '';
      for (const body of [...bodies, ...bodies]) {
        game.time += BETWEEN;
        ({ mark = '' } = await game.inject(url, body, { token, mark }));
      }
    }
    collect();
    return process.memoryUsage().heapUsed / 1024;
  }
  const first = await getHeap(clients.splice(0, PLAYERS)); // with all that does not grow with their number
  const all = await getHeap(clients);
  await game.stop();
  return (all - first) / clients.length;
}

/** Players with towns of a full-grown size, who lock and unlock cards that stand on the map. */
async function town(name: string, players = PLAYERS) {
  const game = play({ folder: join(folder, name) });
  const clients: Load['clients'] = [];
  for (let i = 0; i < players; i++) {
    const player = await game.veteran();
    await player.finishCampaign();
    await player.post('/campaign/create', { setting: LARGE });
    await player.change((state) => grow(state, BUILDINGS));
    const [buildingId] = Object.keys(player.member.building);
    const bodies = [true, false].map((locked) => ({ buildingId, locked }));
    clients.push({ token: player.token, url: '/campaignBuilding/setLock', bodies });
  }
  game.time += 86_400_000;
  for (const { token } of clients) await game.inject('/campaign/refresh', {}, { token }); // now there are stocks of everything
  return { game, clients };
}

async function bareRoute() {
  const db = open({ path: join(folder, 'bare'), encoding: 'json', overlappingSync: false });
  const app = fastify();
  app.post('/write', async ({ body }) => {
    await db.put('row', body);
    return { isSuccess: true };
  });
  const address = await app.listen({ host: '127.0.0.1', port: 0 });
  const clients = Array.from({ length: PLAYERS }, (_, n) => ({ token: '', url: '/write', bodies: [{ n }] }));
  const stop = async () => {
    await app.close();
    await db.close();
  };
  return { load: { address, clients }, stop };
}

/** Milliseconds of the thread for each request. */
async function workFor(load: Omit<Load, 'milliseconds'>) {
  const clients = fork(fileURLToPath(new URL('./testing/load.ts', import.meta.url)), { execArgv: ['--import', 'tsx'] });
  const before = getWork();
  clients.send({ ...load, milliseconds: MILLISECONDS });
  const [answered] = await once(clients, 'message');
  return (getWork() - before) / Number(answered);
}

/** Milliseconds that this thread has been at work. Only Linux leaves out how long others kept it from that. */
function getWork() {
  const file = `/proc/self/task/${process.pid}/schedstat`;
  return existsSync(file)
    ? Number(readFileSync(file, 'utf8').split(' ')[0]) / 1e6
    : performance.eventLoopUtilization().active;
}
