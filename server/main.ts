/**
 * Starts the game server: the pure edition at one port, the focus edition at the next.
 *
 * QUILLMOOR_PORT (8100), QUILLMOOR_HOST (the loopback address), QUILLMOOR_DATA (folder of the database).
 * QUILLMOOR_TRUST_SIGN_INS=1 takes accounts of sign-in services without a proof, to try the binding out.
 * QUILLMOOR_TEST_STORE=1 takes receipts of the browser's test store: everything in the shop is free.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Edition } from '../content/tables/read';
import { serveApp } from './files';
import { createServer } from './server';
import { Store } from './store';

/** The project's folder, whether this file runs as it is or bundled in the build folder. */
const home = ['..', '../..']
  .map((up) => fileURLToPath(new URL(up, import.meta.url)))
  .find((folder) => existsSync(join(folder, 'package.json')));
if (!home) throw new Error('The server belongs into its project.');

const { QUILLMOOR_PORT = '8100', QUILLMOOR_HOST = '127.0.0.1', QUILLMOOR_DATA = join(home, 'data') } = process.env;

const editions = ['game', 'focus'] as const;
const running = editions.map((edition) => {
  const store = openStore(edition);
  const app = createServer({
    edition,
    store,
    trustsSignIns: process.env.QUILLMOOR_TRUST_SIGN_INS === '1',
    testStore: process.env.QUILLMOOR_TEST_STORE === '1',
  });
  serveApp(app, edition, join(home, 'build'));
  return { edition, store, app };
});

function openStore(edition: Edition) {
  const folder = join(QUILLMOOR_DATA, edition);
  try {
    return new Store(edition, folder);
  } catch (error) {
    console.error(`${folder}: ${error instanceof Error ? error.message : error}`);
    return process.exit(1);
  }
}

for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, stop);

for (const [i, { edition, app }] of running.entries()) {
  const address = await app.listen({ host: QUILLMOOR_HOST, port: Number(QUILLMOOR_PORT) + i });
  console.log(`Quillmoor, ${edition} edition: ${address}`);
}

async function stop() {
  for (const { app, store } of running) {
    await app.close();
    await store.close();
  }
}
