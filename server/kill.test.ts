import type { ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, it, vi } from 'vitest';
import { startServer } from './testing/process';

const ROUNDS = 3;
const CLIENTS = 8;
const port = 21_000 + (process.pid % 1000) * 2;
const folder = mkdtempSync(join(tmpdir(), 'quillmoor-'));
let server: ChildProcess | undefined;

afterAll(() => {
  server?.kill('SIGKILL');
  rmSync(folder, { recursive: true, force: true });
});

async function start(data = folder) {
  server = await startServer({ QUILLMOOR_PORT: String(port), QUILLMOOR_DATA: data });
  return server;
}

async function post(url: string, body: object, token = '') {
  const headers = { 'content-type': 'application/json', token };
  const reply = await fetch(`http://127.0.0.1:${port}${url}`, { method: 'POST', headers, body: JSON.stringify(body) });
  return reply.json();
}

it('finds every answered change again after the process was killed', async () => {
  const players = Array.from({ length: CLIENTS }, (_, i) => ({
    deviceId: `device-${i}`,
    token: '',
    name: '',
    asked: '',
  }));
  for (let round = 0; round < ROUNDS; round++) {
    const running = await start();
    for (const player of players) {
      const { data } = await post('/app/login', { deviceId: player.deviceId, timeOffset: 0 }, player.token);
      // What was under way when the process died may have been stored or not; what was answered must have been.
      if (player.name) expect([player.name, player.asked]).toContain(data.member.userName);
      player.token = data.token;
    }
    const busy = players.map(async (player) => {
      for (let n = 0; ; n++) {
        player.asked = `${round}-${n}`;
        const answer = await post('/member/update', { userName: player.asked }, player.token).catch(() => undefined);
        if (!answer?.isSuccess) return;
        player.name = player.asked;
      }
    });
    const isAnswered = () => expect(players.every(({ name }) => name.startsWith(`${round}-`))).toBe(true);
    await vi.waitFor(isAnswered, { timeout: 60_000 });
    await new Promise((resolve) => setTimeout(resolve, 100 * Math.random()));
    running.kill('SIGKILL');
    await Promise.all(busy);
  }
}, 120_000);

/** As where the disk has spoilt the page that leads to the accounts: it still is one, but seems to hold nothing. */
function hideLinks(file: string) {
  const pages = readFileSync(file);
  for (let start = 0; start < pages.length; start += 4096) {
    const page = pages.subarray(start, start + 4096);
    const isLeaf = page.readUInt16LE(18) === 2;
    if (isLeaf && page.includes('links/')) page.writeUInt16LE(0, 20); // so long is the list of what it holds
  }
  writeFileSync(file, pages);
}

const isFile = !process.env.QUILLMOOR_DATABASE;
it.runIf(isFile)(
  'ends rather than take a player for somebody new when a page of its data is lost',
  async () => {
    const data = join(folder, 'torn');
    mkdirSync(join(data, 'copies', new Date().toISOString().slice(0, 10)), { recursive: true }); // none is made meanwhile
    const running = await start(data);
    const login = () => post('/app/login', { deviceId: 'phone', timeOffset: 0 });
    expect(await login()).toMatchObject({ isSuccess: true });
    running.kill();
    await once(running, 'exit');
    hideLinks(join(data, 'game/data.mdb'));
    const ended = once(await start(data), 'exit');
    await expect(login()).rejects.toThrow();
    await ended;
    await expect(start(data)).rejects.toThrow('ended before it listened');
  },
  120_000,
);
