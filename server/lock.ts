/**
 * One server for each data folder: each goes on from its own memory, so two would overwrite each other. A file that is
 * touched again and again tells that its server lives. What a crash leaves behind falls silent, whatever process has
 * the same number now, also in another container.
 */
import { randomUUID } from 'node:crypto';
import { readFileSync, readlinkSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { hostname } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { endBy, Misfortune } from './misfortune';

const BEAT = 1000;
/** A server that works hard may miss some beats. */
const SILENCE = 5 * BEAT;

export interface Lock {
  /** Whether the server before this one has not ended properly. */
  isAfterCrash: boolean;
  release(): void;
  /** Leaves the folder as a crash would: the next server looks after it again. */
  abandon(): void;
}

export async function lockFolder(folder: string): Promise<Lock> {
  const file = join(folder, 'running');
  const holder = read(file);
  if (holder && (await isAlive(file, holder))) {
    throw new Misfortune(
      `Another Quillmoor server works with ${folder} (process ${holder.pid} on ${holder.host}): stop it, or name another folder in QUILLMOOR_DATA.`,
    );
  }
  const own = JSON.stringify({ pid: process.pid, host: hostname(), room: room(), id: randomUUID() });
  writeFileSync(file, own);
  const beat = () => {
    const found = readText(file);
    if (found === undefined) endBy(new Misfortune(`Somebody has cleared ${folder}, so this server ends.`));
    if (found !== own) endBy(new Misfortune(`Another server has taken ${folder}, so this one ends.`));
    const now = new Date();
    utimesSync(file, now, now);
  };
  const heart = setInterval(() => attempt(beat), BEAT);
  const abandon = () => clearInterval(heart);
  return {
    isAfterCrash: holder !== undefined,
    abandon,
    release() {
      abandon();
      if (readText(file) === own) rmSync(file);
    },
  };
}

/** With no file handle left, one beat is missed; the next one may come through. */
function attempt(beat: () => void) {
  try {
    beat();
  } catch (error) {
    console.error('The data folder could not be looked after:', error);
  }
}

interface Holder {
  pid: number;
  host: string;
  room: string;
}

async function isAlive(file: string, { pid, host, room: place }: Holder) {
  if (host === hostname() && place === room() && !isRunning(pid)) return false;
  const touched = () => statSync(file, { throwIfNoEntry: false })?.mtimeMs;
  const before = touched();
  for (let waited = 0; waited < SILENCE; waited += BEAT / 2) {
    await wait(BEAT / 2);
    if (touched() !== before) return touched() !== undefined;
  }
  return false;
}

function isRunning(pid: number) {
  try {
    return process.kill(pid, 0);
  } catch (error) {
    return isError(error, 'EPERM'); // somebody else's
  }
}

/** Where process numbers mean the same: containers may share the name of their machine. */
function room() {
  try {
    return readlinkSync('/proc/self/ns/pid');
  } catch {
    return '';
  }
}

function readText(file: string) {
  try {
    return readFileSync(file, 'utf8');
  } catch (error) {
    if (isError(error, 'ENOENT')) return undefined;
    throw error;
  }
}

const isError = (error: unknown, code: string) => error instanceof Error && 'code' in error && error.code === code;

/** One that was cut off in the middle names nobody, but may live. */
function read(file: string): Holder | undefined {
  const text = readText(file);
  if (text === undefined) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return { pid: 0, host: '', room: '' };
  }
}
