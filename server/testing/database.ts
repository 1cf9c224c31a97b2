/** A PostgreSQL server of the tests' own. It lives in a folder that is gone afterwards. */
import { spawnSync } from 'node:child_process';
import { chownSync, existsSync, mkdirSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { openLine } from './line.ts';

const DEBIAN = '/usr/lib/postgresql';
/** It refuses to run as root. */
const NOBODY = 65_534;

const versions = existsSync(DEBIAN) ? readdirSync(DEBIAN).map((version) => join(DEBIAN, version, 'bin')) : [];
const programs = [...versions, ...(process.env.PATH ?? '').split(':')].find((place) =>
  existsSync(join(place, 'initdb')),
);
const folder = join(tmpdir(), `quillmoor-database-${process.pid}`);
const user = process.getuid?.() === 0 ? { uid: NOBODY, gid: NOBODY } : {};

export const isInstalled = programs !== undefined;
/** Milliseconds to the database and back: it seldom stands on the server's own machine. */
const ROUND_TRIP = 4;
export const SOCKET = '.s.PGSQL.5432';
const line = join(folder, 'line');
export const address = `postgres://tests@/postgres?host=${line}`;

function run(program: string, ...options: string[]) {
  const { status, stderr } = spawnSync(join(programs ?? '', program), options, { ...user, cwd: folder });
  if (status) throw new Error(`${program} has failed: ${stderr}`);
}

export default async function start() {
  mkdirSync(folder);
  if (user.uid) chownSync(folder, user.uid, user.gid);
  const data = join(folder, 'data');
  run('initdb', '-D', data, '-U', 'tests', '-A', 'trust', '-E', 'UTF8', '--no-sync');
  const settings = `-k ${folder} -c listen_addresses= -c fsync=off -c max_connections=300`;
  run('pg_ctl', 'start', '-w', '-D', data, '-l', join(folder, 'log'), '-o', settings);
  mkdirSync(line);
  const { close } = await openLine(
    { path: join(folder, SOCKET) },
    { delay: ROUND_TRIP / 2 },
    { path: join(line, SOCKET) },
  );
  return async () => {
    run('pg_ctl', 'stop', '-m', 'immediate', '-D', data);
    rmSync(folder, { recursive: true });
    await close();
  };
}
