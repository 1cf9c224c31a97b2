/**
 * Reads a database through: `copy.ts FOLDER DAMAGED`. If it is damaged, it ends with that number; Node ends with another if
 * it can't even load what it needs. A process of its own, since a damaged file can end whoever reads it. Never the one that
 * a server works with: to open it is enough to make that server lose track of what it has stored.
 */
import { closeSync, fsyncSync, openSync } from 'node:fs';
import { join } from 'node:path';
import { open } from 'lmdb';

const [folder = '', damaged] = process.argv.slice(2);
process.on('uncaughtException', () => process.exit(damaged));

const file = openSync(join(folder, 'data.mdb'), 'r+');
fsyncSync(file);
closeSync(file);
const database = open({ path: folder, readOnly: true, encoding: 'json' });
const { entryCount }: { entryCount?: number } = database.getStats();
let readable = 0;
for (const { value } of database.getRange()) if (value !== undefined) readable += 1;
if (readable !== entryCount) process.exitCode = damaged; // where a part is missing, reading just stops
