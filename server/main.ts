/** Starts the game servers of both editions: `docs/hosting.md` tells of their settings. */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { keepInUse } from './builds';
import { keepCopies } from './daily-copies';
import { built, openEditions, places } from './editions';
import { takeFolder } from './folder';
import { endBy } from './misfortune';
import { readSettings } from './settings';

/** The project's folder, whether this file runs as it is or bundled in the build folder. */
const home = ['..', '../../..']
  .map((up) => fileURLToPath(new URL(up, import.meta.url)))
  .find((folder) => existsSync(join(folder, 'package.json')));
if (!home) throw new Error('The server belongs into its project.');

await start(home).catch(endBy);

async function start(project: string) {
  await keepInUse(built);
  const { data, database } = readSettings(project);
  const editions = places.map(({ edition }) => edition);
  const leaveFolder = database ? undefined : await takeFolder(data, editions);
  const running = await openEditions(project);
  const stopCopies = database ? undefined : keepCopies(data, running);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, stop);
  try {
    for (const { edition, host, port, app } of running) {
      console.log(`Quillmoor, ${edition} edition: ${await app.listen({ host, port })}`);
    }
  } catch (error) {
    leaveFolder?.();
    throw error;
  }

  async function stop() {
    stopCopies?.();
    await Promise.all(running.map(({ close }) => close()));
    leaveFolder?.();
  }
}
