/** Copies of all data: one for each day, to go back to when the disk has spoilt the newest, and one for the way back from a new release. */
import { type ChildProcess, fork } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdirSync, readdirSync, renameSync, rmSync, statfsSync, statSync } from 'node:fs';
import { dirname, extname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Misfortune } from './misfortune';

const KEPT = 7;
const HOUR = 3_600_000;
/** So many times its size must be free: whoever plays meanwhile needs room too. */
const ROOM = 2;
const DATE = /^\d{4}-\d\d-\d\d$/;

const folderOf = (data: string) => join(data, 'copies');
const copier = fileURLToPath(new URL(`./copy${extname(import.meta.url)}`, import.meta.url));
const execArgv = copier.endsWith('.ts') ? ['--import', 'tsx'] : [];

const running = new Set<ChildProcess>();
/** The server ends, which says nothing about its data. */
class Stopped extends Error {}

/** Tells whether everything could be read. */
async function runCopier(...folders: string[]) {
  const process = fork(copier, folders, { execArgv, stdio: ['ignore', 'ignore', 'ignore', 'ipc'] });
  running.add(process);
  const [code, signal] = await once(process, 'exit');
  running.delete(process);
  if (signal === 'SIGINT' || signal === 'SIGTERM') throw new Stopped();
  return code === 0;
}

export const isSound = (database: string) => runCopier(database);

export function listCopies(data: string) {
  const folder = folderOf(data);
  return existsSync(folder)
    ? readdirSync(folder)
        .filter((name) => DATE.test(name))
        .sort()
    : [];
}

/** Makes the day's copy unless it is there. */
export async function copyOfToday(data: string, editions: readonly string[], now = new Date()) {
  const today = now.toISOString().slice(0, 10);
  const copies = listCopies(data);
  if (copies.includes(today) || !(await copyAll(data, editions, today))) return;
  for (const old of copies.slice(0, Math.max(0, copies.length + 1 - KEPT))) {
    rmSync(join(folderOf(data), old), { recursive: true });
  }
}

/** The way back to the release before this one, which can't read what this one stores. */
export async function copyBeforeUpgrade(data: string, editions: readonly string[]) {
  const name = 'before-upgrade';
  if (await copyAll(data, editions, name)) {
    console.log(`This release changes how data is stored. As it was, it lies in ${join(folderOf(data), name)}`);
  }
}

/** What was copied before stays until the new copy is whole. Tells whether it is. */
async function copyAll(data: string, editions: readonly string[], name: string) {
  const unfinished = join(folderOf(data), 'unfinished');
  rmSync(unfinished, { recursive: true, force: true });
  mkdirSync(unfinished, { recursive: true });
  const size = editions.reduce((sum, edition) => sum + statSync(join(data, edition, 'data.mdb')).size, 0);
  const { bavail, bsize } = statfsSync(data);
  if (bavail * bsize < ROOM * size) {
    console.error('There is no room on the disk for a copy of the data.');
    return false;
  }
  for (const edition of editions) {
    if (await runCopier(join(data, edition), join(unfinished, edition))) continue;
    rmSync(unfinished, { recursive: true });
    console.error(`The ${edition} edition could not be copied: its data may be damaged. ${wayBack(data)}`);
    return false;
  }
  const copy = join(folderOf(data), name);
  rmSync(copy, { recursive: true, force: true });
  renameSync(unfinished, copy);
  return true;
}

/** `database`: an edition's folder in that of all data. */
export const tellDamage = (database: string) =>
  new Misfortune(`The data in ${database} is damaged. ${wayBack(dirname(database))}`);

function wayBack(data: string) {
  const last = listCopies(data).at(-1);
  return last
    ? `To go back to the last copy, end the server and run: cp -r ${join(folderOf(data), last)}/. ${data}/`
    : 'There is no copy of it yet.';
}

/** Looks each hour, since not every machine is on at night. */
export function keepCopies(data: string, editions: readonly string[]) {
  const look = () =>
    void copyOfToday(data, editions).catch(
      (error) => error instanceof Stopped || console.error('The daily copy failed:', error),
    );
  look();
  const timer = setInterval(look, HOUR);
  return () => {
    clearInterval(timer);
    for (const one of running) one.kill();
  };
}
