import {
  cpSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  truncateSync,
  writeFileSync,
} from 'node:fs';
import { hostname, tmpdir } from 'node:os';
import { join } from 'node:path';
import { open } from 'lmdb';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { copyOfToday, listCopies } from './daily-copies';
import { openEditions } from './editions';
import { takeFolder } from './folder';
import { Misfortune } from './misfortune';
import { readReleases, readRows, writeRows } from './releases/rows';
import { play } from './testing/play';

const EDITIONS = ['game'];
let data = '';
beforeEach(() => {
  data = mkdtempSync(join(tmpdir(), 'quillmoor-'));
});
afterEach(() => rmSync(data, { recursive: true, force: true }));

/** A player who is found again as long as the data is whole. */
async function playOnce(device: string) {
  const game = play({ folder: join(data, 'game') });
  const { member } = await game.join(device);
  await game.stop();
  return member.shortId;
}
/** What a server leaves in another container, where process numbers mean something else. */
const leaveCrash = () =>
  writeFileSync(join(data, 'running'), JSON.stringify({ pid: process.pid, host: hostname(), room: 'another' }));
async function copyToday(now?: Date) {
  const copyTo = async (folder: string) => cpSync(join(data, 'game'), folder, { recursive: true });
  await copyOfToday(data, [{ edition: 'game', copyTo }], now);
}
/** All but the first two pages, which only tell where the others are. */
function spoil() {
  const file = join(data, 'game/data.mdb');
  writeFileSync(file, readFileSync(file).fill(0, 8192));
}

it('belongs to one server at a time, and to its owner alone', async () => {
  const leave = await takeFolder(data, EDITIONS);
  expect(statSync(data).mode & 0o777).toBe(0o700);
  await expect(takeFolder(data, EDITIONS)).rejects.toThrow(`process ${process.pid}`);
  leave();
  expect(readdirSync(data)).toEqual([]);
  (await takeFolder(data, EDITIONS))();
});

it('is free after a crash, and goes back to the last copy when the disk has spoilt it', async () => {
  const anna = await playOnce('phone');
  await copyToday();
  spoil();
  leaveCrash();
  const [copy = ''] = listCopies(data);
  await expect(takeFolder(data, EDITIONS)).rejects.toThrow(`cp -r ${join(data, 'copies', copy)}/. ${data}/`);
  cpSync(join(data, 'copies', copy), data, { recursive: true });
  (await takeFolder(data, EDITIONS))();
  expect(await playOnce('phone')).toBe(anna);
}, 60_000);

/** As where a page is gone that held the end of each account. */
async function tear() {
  const db = open({ path: join(data, 'game'), encoding: 'json' });
  for (const key of db.getKeys()) if (/^accounts.*(shortId|timeOffset|tokens)$/.test(String(key))) db.remove(key);
  await db.close();
}

it.each([[spoil], [tear]])(
  'ends and tells the way back when it meets with damage: %o',
  async (damage) => {
    await playOnce('phone');
    await copyToday();
    await damage();
    const told = vi.spyOn(console, 'error').mockImplementation(() => {});
    const exit = vi.spyOn(process, 'exit').mockImplementation(() => {
      throw new Error('The server has ended.');
    });
    await expect(playOnce('phone')).rejects.toThrow();
    const way = `The data in ${join(data, 'game')} is damaged. To go back to the last copy`;
    expect(told).toHaveBeenCalledWith(expect.stringContaining(way));
    expect(exit).toHaveBeenCalledWith(1);
    vi.restoreAllMocks();
  },
  60_000,
);

it('keeps a copy for each day of the last week, and none of damaged data', async () => {
  await playOnce('phone');
  for (const day of [1, 2, 3, 4, 5, 6, 7, 8]) mkdirSync(join(data, `copies/2027-01-0${day}`), { recursive: true });
  for (let i = 0; i < 2; i++) await copyToday(new Date('2027-01-09T03:00Z'));
  const kept = listCopies(data);
  expect([kept.length, kept[0], kept[6]]).toEqual([7, '2027-01-03', '2027-01-09']);

  spoil();
  await expect(copyToday(new Date('2027-01-10T03:00Z'))).rejects.toThrow('is damaged');
  expect(readdirSync(join(data, 'copies'))).toEqual(kept);
}, 120_000);

it('calls no data damaged because its reader could not start, and copies it later', async () => {
  await playOnce('phone');
  vi.stubEnv('NODE_OPTIONS', '--import=./gone.js'); // as while `npm install` replaces what it needs
  await expect(copyToday()).rejects.not.toBeInstanceOf(Misfortune);
  vi.unstubAllEnvs();
  await copyToday();
  expect(listCopies(data)).toHaveLength(1);
}, 60_000);

it('copies the data of an earlier release before it changes any, and never again', async () => {
  const releases = readReleases().slice(0, 2);
  for (const { edition, rows } of releases) {
    mkdirSync(join(data, edition));
    await writeRows(join(data, edition), rows);
  }
  const copy = join(data, 'copies/before-upgrade');
  async function start(...played: string[]) {
    const editions = await openEditions(data, { data, database: '' });
    for (const { edition, app } of editions) {
      if (!played.includes(edition)) continue;
      await app.inject({ method: 'POST', url: '/app/login', payload: { timeOffset: 0 } });
    }
    for (const { close } of editions) await close();
  }
  const file = join(data, 'game/data.mdb');
  const { size } = statSync(file);
  truncateSync(file, 8e12); // more than the disk has room for
  await expect(start('game')).rejects.toThrow('starts only when that is copied');
  truncateSync(file, size);
  await start('game');
  await start('focus'); // until then it is copied each time; what was played on is not
  for (const { edition, rows } of releases) expect(await readRows(join(copy, edition))).toEqual(rows);
  rmSync(copy, { recursive: true });
  await start();
  expect(existsSync(copy)).toBe(false);
}, 60_000);
