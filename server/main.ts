/** Starts the game servers of both editions: see `editions.ts` for the settings. */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { failToListen, openEditions } from './editions';

/** The project's folder, whether this file runs as it is or bundled in the build folder. */
const home = ['..', '../..']
  .map((up) => fileURLToPath(new URL(up, import.meta.url)))
  .find((folder) => existsSync(join(folder, 'package.json')));
if (!home) throw new Error('The server belongs into its project.');

const running = await openEditions(home);
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, stop);

for (const { edition, host, port, app } of running) {
  const address = await app.listen({ host, port }).catch(failToListen);
  console.log(`Quillmoor, ${edition} edition: ${address}`);
}

async function stop() {
  for (const { close } of running) await close();
}
