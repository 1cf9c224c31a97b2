/** How much of the disk's pace is left when a durable request does the work of the game. */
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import fastify from 'fastify';
import { open } from 'lmdb';
import { isOperateCell } from '../rules/cell';
import { card } from '../rules/items';
import { startBuild, startClaim } from '../rules/site';
import { grant } from './grant';
import { inCampaign } from './in-campaign';
import type { Load } from './load';
import { play } from './play';

const CLIENTS = 16;
const CARDS = 300;
const BUILDINGS = 60;
const MILLISECONDS = 700;
/** The disk's pace changes by the second, so the two take turns. */
const ROUNDS = 9;
/** A map of 169 cells. */
const LARGE = { 1: '102', 2: '201', 4: '401', 5: '501', 6: '602', 7: 2 };

/** Requests a second, as a share of what a bare route with one durable write reaches. */
export async function serverWrite() {
  const folder = mkdtempSync(join(tmpdir(), 'quillmoor-'));
  const game = await town(join(folder, 'game'));
  const bare = await bareRoute(join(folder, 'bare'));
  const shares: number[] = [];
  for (let round = 0; round < ROUNDS; round++) shares.push((await pace(game.load)) / (await pace(bare.load)));
  await game.stop();
  await bare.stop();
  rmSync(folder, { recursive: true });
  return shares.sort((a, b) => a - b)[Math.floor(ROUNDS / 2)] ?? 0;
}

/** Players with towns of a full-grown size, who lock and unlock cards that stand on the map. */
async function town(folder: string) {
  const game = play({ folder });
  const clients: Load['clients'] = [];
  for (let i = 0; i < CLIENTS; i++) {
    const player = await game.veteran();
    await player.finishCampaign();
    await player.post('/campaign/create', { setting: LARGE });
    await player.change((state) => {
      grant(state, [...state.tables.House.keys()].slice(0, CARDS - 1).map(card));
      const cards = Object.keys(state.member.building);
      inCampaign(state, (realm) => {
        const lands = Object.values(realm.campaign.map).filter((cell) => isOperateCell(cell, realm.book.tables));
        for (const [n, { id }] of lands.slice(0, BUILDINGS).entries()) {
          startClaim(realm, state.id, id, 0);
          startBuild(realm, state.id, cards[n] ?? '', id);
        }
      });
    });
    const [buildingId] = Object.keys(player.member.building);
    const bodies = [true, false].map((locked) => ({ buildingId, locked }));
    clients.push({ token: player.token, url: '/campaignBuilding/setLock', bodies });
  }
  game.time += 86_400_000; // all is built
  const address = await game.listen();
  const clock = setInterval(() => {
    game.time += 100;
  }, 100);
  const stop = () => {
    clearInterval(clock);
    return game.stop();
  };
  return { load: { address, clients }, stop };
}

async function bareRoute(folder: string) {
  const db = open({ path: folder, encoding: 'json', overlappingSync: false });
  const app = fastify();
  app.post('/write', async ({ body }) => {
    await db.put('row', body);
    return { isSuccess: true };
  });
  const address = await app.listen({ host: '127.0.0.1', port: 0 });
  const clients = Array.from({ length: CLIENTS }, (_, n) => ({ token: '', url: '/write', bodies: [{ n }] }));
  const stop = async () => {
    await app.close();
    await db.close();
  };
  return { load: { address, clients }, stop };
}

/** Requests a second. */
async function pace(load: Omit<Load, 'milliseconds'>) {
  const clients = fork(fileURLToPath(new URL('./load.ts', import.meta.url)), { execArgv: ['--import', 'tsx'] });
  clients.send({ ...load, milliseconds: MILLISECONDS });
  const [result] = await once(clients, 'message');
  return Number(result);
}
