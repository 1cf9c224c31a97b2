/**
 * Carries all that a server has kept in its folder over to a database that several servers share, before any of them
 * starts there:
 *   QUILLMOOR_DATABASE=postgres://… npx tsx server/carry-over.ts FOLDER
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { open } from 'lmdb';
import type { Edition } from '../content/tables/read';
import { Database } from './database';
import { takeFolder } from './folder';
import { endBy, Misfortune } from './misfortune';
import { emptyWorld, TABLES } from './state';
import { FileStore, type Store } from './store';

const AT_ONCE = 50;

export async function carryOver(edition: Edition, folder: string, store: Store) {
  const isUsed = await store.run((rows) => rows.follow('', '~', 1).length > 0);
  if (isUsed) throw new Misfortune('People have played there already: nothing was changed.');
  const file = new FileStore(edition, folder);
  const db = open({ path: folder, encoding: 'json' });
  for (const table of TABLES) {
    const keys = [...db.getKeys({ start: `${table}/`, end: `${table}0` })];
    const ids = [...new Set(keys.map((key) => String(key).split('/')[1] ?? ''))];
    for (let n = 0; n < ids.length; n += AT_ONCE) {
      const rows = Object.fromEntries(ids.slice(n, n + AT_ONCE).map((id) => [id, file.get(table, id)]));
      await store.run((view) => view.save(emptyWorld(), { ...emptyWorld(), [table]: rows }));
    }
    console.log(`${edition}: ${ids.length} ${table}`);
  }
  await file.close();
}

async function carryAll() {
  const { QUILLMOOR_DATABASE: address } = process.env;
  const [folder] = process.argv.slice(2);
  if (!address || !folder) throw new Misfortune('Name the database in QUILLMOOR_DATABASE, and the folder.');
  const editions = (['game', 'focus'] as const).filter((edition) => existsSync(join(folder, edition)));
  if (!editions.length) throw new Misfortune(`${folder} holds no data.`);
  const leaveFolder = await takeFolder(folder, editions); // nobody plays on there meanwhile
  try {
    for (const edition of editions) {
      const store = new Database(edition, address);
      await carryOver(edition, join(folder, edition), store).finally(() => store.close());
    }
  } finally {
    leaveFolder();
  }
}

if (process.argv[1] === fileURLToPath(import.meta.url)) await carryAll().catch(endBy);
