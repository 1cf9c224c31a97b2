/**
 * Reads a database through, or copies it and reads the copy: `copy.ts FROM [TO]`. A process of its own, since a damaged
 * file can end whoever reads it.
 */
import { closeSync, fsyncSync, mkdirSync, openSync } from 'node:fs';
import { join } from 'node:path';
import { open } from 'lmdb';

const [from = '', to] = process.argv.slice(2);
const openToRead = (path: string) => open({ path, readOnly: true, encoding: 'json' });

if (to) {
  mkdirSync(to); // not what lies above: a server that was killed may be gone with its folder
  await openToRead(from).backup(to, true);
  const file = openSync(join(to, 'data.mdb'), 'r+');
  fsyncSync(file);
  closeSync(file);
}
const database = openToRead(to ?? from);
const { entryCount }: { entryCount?: number } = database.getStats();
let readable = 0;
for (const { value } of database.getRange()) if (value !== undefined) readable += 1;
if (readable !== entryCount) process.exitCode = 1; // where a part is missing, reading just stops
