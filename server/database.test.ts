import type { ChildProcess } from 'node:child_process';
import { join } from 'node:path';
import postgres from 'postgres';
import { afterAll, expect, it, vi } from 'vitest';
import { getQuantityValue } from '../rules/amount';
import { Database } from './database';
import { grant } from './grant';
import { emptyWorld, type World } from './state';
import type { Store } from './store';
import { SOCKET } from './testing/database';
import { openLine } from './testing/line';
import { openStore, type Player, play, refused, TEAM } from './testing/play';
import { startServer } from './testing/process';

const MATERIALS = ['1001', '1002', '1003', '1004', '1005'];
const STOCK = 9000;
const GIFTS = 40;
const port = 23_000 + (process.pid % 1000) * 4;
const servers: ChildProcess[] = [];

afterAll(() => {
  for (const server of servers) server.kill('SIGKILL');
});

async function start(at: number) {
  servers.push(await startServer({ QUILLMOOR_PORT: String(at) }));
  return `http://127.0.0.1:${at}`;
}

it.runIf(process.env.QUILLMOOR_DATABASE)('servers that begin at once share a new database', async () => {
  for (const name of ['new-1', 'new-2', 'new-3', 'new-4']) {
    const stores = Array.from({ length: 12 }, () => openStore('game', name));
    await Promise.all(stores.map((store) => store.run(() => {})));
    await Promise.all(stores.map((store) => store.close()));
  }
});

it.runIf(process.env.QUILLMOOR_DATABASE)('servers go by the clock of the database, whatever theirs show', async () => {
  const now = Date.now();
  vi.useFakeTimers({ toFake: ['Date'], now: now + 600_000 });
  const store = openStore();
  await store.run(() => {});
  vi.useRealTimers();
  expect(Math.abs(store.now() - Date.now())).toBeLessThan(1000);
  await store.close();
});

it.runIf(process.env.QUILLMOOR_DATABASE)(
  'what is removed leaves nothing, and is not taken for what comes after it',
  async () => {
    const [here, there] = [openStore('game', 'removed'), openStore('game', 'removed')];
    const link = (store: Store, links: World['links']) =>
      store.run((rows) => rows.save(emptyWorld(), { ...emptyWorld(), links }));
    const read = () => here.run((rows) => rows.get('links', 'token'));
    await link(here, { token: 'anna1' });
    expect(await read()).toBe('anna1');
    await link(there, { token: null });
    const sql = postgres(process.env.QUILLMOOR_DATABASE ?? '');
    expect(await sql`select key from quillmoor_removed where key like 'links/%'`).toEqual([]);
    await sql.end();
    await link(there, { token: 'ben2' });
    expect(await read()).toBe('ben2');
    await Promise.all([here.close(), there.close()]);
  },
);

it.runIf(process.env.QUILLMOOR_DATABASE)('a line that dies without a word keeps nobody waiting for ever', async () => {
  const [, folder = ''] = process.env.QUILLMOOR_DATABASE?.split('host=') ?? [];
  const line = await openLine({ path: join(folder, SOCKET) }, { delay: 0 });
  const store = new Database('game', `postgres://tests@127.0.0.1:${line.port}/postgres`, 'silence');
  const read = () => store.run((rows) => rows.get('links', 'nobody'));
  await store.run(() => {});
  line.fallSilent();
  const { setTimeout: wait } = globalThis;
  const hurry = vi.spyOn(globalThis, 'setTimeout').mockImplementation((run, time = 0) => wait(run, time / 20));
  await expect(read()).rejects.toThrow('does not answer');
  expect(await read()).toBeUndefined();
  hurry.mockRestore();
  await store.close();
  await line.close();
});

it.runIf(process.env.QUILLMOOR_DATABASE)('a request that never has all that it asks for is given up', async () => {
  const game = play();
  const anna = await game.join();
  const answer = await anna.change((state) => void state.find('links', String(Math.random())));
  expect(answer).toMatchObject(refused('generalError'));
  await game.stop();
});

it.runIf(process.env.QUILLMOOR_DATABASE)('all that a player asks for at once is answered', async () => {
  const game = play();
  const anna = await game.veteran();
  const ask = (_: unknown, n: number) => anna.post('/member/update', { userName: `anna-${n}` });
  const answers = await Promise.all(Array.from({ length: 300 }, ask));
  expect(answers.filter(({ isSuccess }) => !isSuccess)).toEqual([]);
  await game.stop();
});

it.runIf(process.env.QUILLMOOR_DATABASE)(
  'two servers lose and double nothing that a team does at once, though one of them is killed',
  async () => {
    const addresses = await Promise.all([start(port), start(port + 2)]);
    const game = play({ folder: 'game' }); // the servers' own
    game.time = Date.now();
    const team = [await game.veteran(), await game.veteran(), await game.veteran()] as const;
    await team[0].post('/campaign/create', { setting: TEAM });
    const { shortId: campaignId } = team[0].campaign;
    for (const mate of team.slice(1)) await mate.post('/campaign/join', { campaignId });
    const goods = MATERIALS.map((id) => ({ type: '4', id, value: STOCK }));
    for (const player of team) await player.change((state) => grant(state, goods));

    let turns = 0;
    game.inject = async (url, payload, headers) => {
      const address = addresses[turns++ % addresses.length];
      const options = { method: 'POST', headers: { 'content-type': 'application/json', ...headers } };
      const answer = await fetch(`${address}${url}`, { ...options, body: JSON.stringify(payload) }).catch(
        () => undefined,
      );
      return answer ? answer.json() : game.inject(url, payload, headers); // as a client does when a server is gone
    };
    const fatal = Math.ceil(Math.random() * GIFTS * 2);
    let given = 0;
    async function give(player: Player) {
      for (let n = 0; n < GIFTS; n++) {
        const gift = await player.post('/campaignWonder/donate', { index: 1, count: 1 }, `gift-${n}`);
        expect(gift).toMatchObject({ isSuccess: true });
        given += 1;
        if (given === fatal) servers[0]?.kill('SIGKILL'); // while the others are being served
      }
    }
    await Promise.all(team.map(give));

    for (const player of team) {
      await player.post('/campaign/refresh');
      expect(player.campaign.wonder).toMatchObject({ stageId: '201', point: team.length * GIFTS });
      const { id: gift = '' } = player.campaign.wonder?.exchange['1'] ?? {};
      expect(getQuantityValue(player.own.material[gift])).toBe(STOCK - GIFTS);
    }
    await game.stop();
  },
  120_000,
);
