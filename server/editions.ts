/** The game servers of both editions, each with a store of its own, and where they are found. */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Edition } from '../content/tables/read';
import { copyBeforeUpgrade } from './daily-copies';
import { Database } from './database';
import { serveApp } from './files';
import { Misfortune } from './misfortune';
import { createServer } from './server';
import { given, readSettings, type Settings } from './settings';
import { FileStore, type Store } from './store';

const host = given('HOST', '127.0.0.1');
const firstPort = Number(given('PORT', '8100'));

export const places = [
  { edition: 'game', host, port: firstPort },
  { edition: 'focus', host, port: firstPort + 1 },
] as const;

/** What the app loads lies beside a built server, or is built for one that runs from its sources. */
const above = fileURLToPath(new URL('..', import.meta.url));
export const built = existsSync(join(above, 'assets')) ? above : join(above, 'build');

/** Milliseconds for what is under way when a server ends. */
const PATIENCE = 5000;

/** `home`: the project's folder. `more` goes before what the environment says. */
export async function openEditions(home: string, more: Partial<Settings> = {}) {
  const settings = { ...readSettings(home), ...more };
  const opening = places.map(async (place) => ({ place, store: await openStore(place.edition, settings) }));
  const opened = await Promise.all(opening);
  const earlier = opened.filter(({ store }) => store instanceof FileStore && store.isOfEarlierRelease);
  if (earlier.length) await copyBeforeUpgrade(settings.data, earlier.map(sourceOf));
  return opened.map(({ place, store }) => {
    const { edition } = place;
    const app = createServer({ edition, store, ...settings });
    serveApp(app, edition, built, settings);
    const close = async () => {
      setTimeout(() => app.server.closeAllConnections(), PATIENCE).unref();
      await app.close();
      await store.close();
    };
    return { ...place, ...sourceOf({ place, store }), app, close };
  });
}

const sourceOf = ({ place, store }: { place: { edition: Edition }; store: Store }) => ({
  edition: place.edition,
  copyTo: async (folder: string) => (store instanceof FileStore ? store.copyTo(folder) : undefined),
});

async function openStore(edition: Edition, { data, database }: Settings): Promise<Store> {
  const folder = join(data, edition);
  try {
    const store = database ? new Database(edition, database) : new FileStore(edition, folder);
    await store.run(() => {}); // a database tells only now whether it can be used
    return store;
  } catch (error) {
    const reason = error instanceof Error ? error.message : error;
    throw new Misfortune(`${database ? 'QUILLMOOR_DATABASE' : folder}: ${reason}`);
  }
}
