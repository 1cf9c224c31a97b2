/**
 * The game servers of both editions, each with a store of its own, and where they are found.
 *
 * QUILLMOOR_PORT (8100; the focus edition has the next one), QUILLMOOR_HOST (the loopback address),
 * QUILLMOOR_DATA (folder of the database).
 * QUILLMOOR_DATABASE: the address of a database that several servers share instead, "postgres://…".
 * QUILLMOOR_TRUST_SIGN_INS=1 takes accounts of sign-in services without a proof, to try the binding out.
 * QUILLMOOR_TEST_STORE=1 takes receipts of the browser's test store: everything in the shop is free.
 */
import { join } from 'node:path';
import type { Edition } from '../content/tables/read';
import { Database } from './database';
import { serveApp } from './files';
import { createServer } from './server';
import { FileStore, type Store } from './store';

const { env } = process;
const host = env.QUILLMOOR_HOST ?? '127.0.0.1';
const firstPort = Number(env.QUILLMOOR_PORT ?? 8100);

export const places = [
  { edition: 'game', host, port: firstPort },
  { edition: 'focus', host, port: firstPort + 1 },
] as const;

/** `home`: the project's folder. */
export async function openEditions(home: string) {
  const opened = places.map(async (place) => ({ place, store: await openStore(place.edition, home) }));
  return (await Promise.all(opened)).map(({ place, store }) => {
    const app = createServer({
      edition: place.edition,
      store,
      trustsSignIns: env.QUILLMOOR_TRUST_SIGN_INS === '1',
      testStore: env.QUILLMOOR_TEST_STORE === '1',
    });
    serveApp(app, place.edition, join(home, 'build'));
    const close = async () => {
      await app.close();
      await store.close();
    };
    return { ...place, app, close };
  });
}

async function openStore(edition: Edition, home: string): Promise<Store> {
  const { QUILLMOOR_DATABASE, QUILLMOOR_DATA = join(home, 'data') } = env;
  const folder = join(QUILLMOOR_DATA, edition);
  try {
    const store = QUILLMOOR_DATABASE ? new Database(edition, QUILLMOOR_DATABASE) : new FileStore(edition, folder);
    await store.run(() => {}); // a database tells only now whether it can be used
    return store;
  } catch (error) {
    const place = QUILLMOOR_DATABASE ? 'QUILLMOOR_DATABASE' : folder;
    console.error(`${place}: ${error instanceof Error ? error.message : error}`);
    return process.exit(1);
  }
}

/** Ends the program; a taken port is no fault of it and needs no trace. */
export function failToListen(error: NodeJS.ErrnoException & { port?: number }): never {
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(
    `Port ${error.port} is taken: choose another with QUILLMOOR_PORT (the focus edition has the next one).`,
  );
  process.exit(1);
}
