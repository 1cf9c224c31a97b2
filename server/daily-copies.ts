/** Copies of all data: one for each day, to go back to when the disk has spoilt the newest, and one for the way back from a new release. */
import { type ChildProcess, fork } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdirSync, readdirSync, renameSync, rmSync, statfsSync, statSync } from 'node:fs';
import { dirname, extname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { endBy, Misfortune } from './misfortune';

/** What a server works with, and copies itself: see "copy.ts". */
export interface Source {
  edition: string;
  copyTo(folder: string): Promise<void>;
}

const KEPT = 7;
const HOUR = 3_600_000;
const MEGABYTE = 1_000_000;
/** So many times its size must be free: whoever plays meanwhile needs room too. */
const ROOM = 2;
const DATE = /^\d{4}-\d\d-\d\d$/;

const folderOf = (data: string) => join(data, 'copies');
const copier = fileURLToPath(new URL(`./copy${extname(import.meta.url)}`, import.meta.url));
/** It ends with this if it can't read everything; with another number if it couldn't begin. */
const DAMAGED = 2;
const execArgv = copier.endsWith('.ts') ? ['--import', 'tsx'] : [];

const running = new Set<ChildProcess>();
let isEnding = false;
/** The server ends, which says nothing about its data. */
class Stopped extends Error {}

/** Tells whether everything could be read. */
export async function isSound(database: string) {
  if (isEnding) throw new Stopped();
  const child = fork(copier, [database, String(DAMAGED)], { execArgv, stdio: ['ignore', 'ignore', 'ignore', 'ipc'] });
  running.add(child);
  const [code, signal] = await once(child, 'exit');
  running.delete(child);
  if (signal === 'SIGINT' || signal === 'SIGTERM') throw new Stopped();
  if (signal === 'SIGKILL') throw new Error('Reading the data through was ended, perhaps for want of memory.');
  if (code && code !== DAMAGED) throw new Error('Its reader could not begin, perhaps as a release is being installed.');
  return code === 0;
}

export function listCopies(data: string) {
  const folder = folderOf(data);
  return existsSync(folder)
    ? readdirSync(folder)
        .filter((name) => DATE.test(name))
        .sort()
    : [];
}

/** Makes the day's copy unless it is there. */
export async function copyOfToday(data: string, sources: readonly Source[], now = new Date()) {
  const today = now.toISOString().slice(0, 10);
  const copies = listCopies(data);
  if (copies.includes(today)) return;
  const copy = await copyAll(data, sources);
  if (!copy) return;
  renameSync(copy, join(folderOf(data), today));
  for (const old of copies.slice(0, Math.max(0, copies.length + 1 - KEPT))) {
    rmSync(join(folderOf(data), old), { recursive: true });
  }
}

/** The way back to the release before this one, which can't read what this one stores. The other editions' copies stay. */
export async function copyBeforeUpgrade(data: string, sources: readonly Source[]) {
  const copy = await copyAll(data, sources);
  if (!copy) throw new Misfortune('This release changes how data is stored, and starts only when that is copied.');
  const place = join(folderOf(data), 'before-upgrade');
  mkdirSync(place, { recursive: true });
  for (const { edition } of sources) {
    rmSync(join(place, edition), { recursive: true, force: true });
    renameSync(join(copy, edition), join(place, edition));
  }
  rmSync(copy, { recursive: true });
  console.log(`This release changes how data is stored. As it was, it lies in ${place}`);
}

/** Gives where the copy lies once it is whole. */
async function copyAll(data: string, sources: readonly Source[]) {
  const unfinished = join(folderOf(data), 'unfinished');
  rmSync(unfinished, { recursive: true, force: true });
  mkdirSync(unfinished, { recursive: true });
  const size = sources.reduce((sum, { edition }) => sum + statSync(join(data, edition, 'data.mdb')).size, 0);
  const { bavail, bsize } = statfsSync(data);
  if (bavail * bsize < ROOM * size) {
    const needed = `${Math.ceil((ROOM * size) / MEGABYTE)} MB`;
    console.error(`There is no room for a copy of the data: ${needed} must be free. Old ones lie in ${folderOf(data)}`);
    return undefined;
  }
  for (const { edition, copyTo } of sources) {
    const copy = join(unfinished, edition);
    mkdirSync(copy);
    await copyTo(copy);
    if (await isSound(copy)) continue;
    rmSync(unfinished, { recursive: true });
    throw tellDamage(join(data, edition));
  }
  return unfinished;
}

/** `database`: an edition's folder in that of all data. */
export function tellDamage(database: string) {
  const data = dirname(database);
  const last = listCopies(data).at(-1);
  const way = last
    ? `To go back to the last copy, end the server and run: cp -r ${join(folderOf(data), last)}/. ${data}/`
    : 'There is no copy of it yet.';
  return new Misfortune(`The data in ${database} is damaged. ${way}`);
}

/** Looks each hour, since not every machine is on at night. */
export function keepCopies(data: string, sources: readonly Source[]) {
  const look = () =>
    void copyOfToday(data, sources).catch((error) => {
      if (error instanceof Misfortune) endBy(error);
      if (!(error instanceof Stopped)) console.error('The daily copy failed:', error);
    });
  look();
  const timer = setInterval(look, HOUR);
  return () => {
    isEnding = true;
    clearInterval(timer);
    for (const one of running) one.kill();
  };
}
