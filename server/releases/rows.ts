/**
 * What stores of earlier releases held: a line that tells when they were left and who plays there, and one for each entry
 * of the database, its key before its value. "write.ts" makes them.
 */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { open } from 'lmdb';
import type { Edition } from '../../content/tables/read';

const HOME = fileURLToPath(new URL('.', import.meta.url));

export interface Release {
  version: string;
  edition: Edition;
  /** Milliseconds. */
  time: number;
  /** The devices that open the accounts. */
  devices: string[];
  rows: Map<string, unknown>;
}

export const readReleases = (): Release[] => readNotes(/-(game|focus)\.txt$/);
export const writeRelease = (release: Release) => writeNotes(`${release.version}-${release.edition}.txt`, release);

export function readNotes(name: RegExp) {
  const files = readdirSync(HOME).filter((file) => name.test(file));
  return files.map((file) => {
    const [head = '', ...lines] = readFileSync(join(HOME, file), 'utf8').trim().split('\n');
    const rows = lines.map((line): [string, unknown] => {
      const end = line.indexOf(' ');
      return [line.slice(0, end), JSON.parse(line.slice(end + 1))];
    });
    return { ...JSON.parse(head), rows: new Map(rows) };
  });
}

export function writeNotes(file: string, { rows, ...head }: { rows: ReadonlyMap<string, unknown> }) {
  const lines = [...rows].map(([key, value]) => `${key} ${JSON.stringify(value)}`);
  writeFileSync(join(HOME, file), [JSON.stringify(head), ...lines, ''].join('\n'));
}

/** All that a store's folder holds. */
export async function readRows(folder: string) {
  const db = open({ path: folder, encoding: 'json' });
  const rows = new Map([...db.getRange()].map(({ key, value }): [string, unknown] => [String(key), value]));
  await db.close();
  return rows;
}

export async function writeRows(folder: string, rows: Map<string, unknown>) {
  const db = open({ path: folder, encoding: 'json' });
  await Promise.all([...rows].map(([key, value]) => db.put(key, value)));
  await db.close();
}
