import { mkdirSync, rmSync, symlinkSync } from 'node:fs';
import { resolve } from 'node:path';
import { build } from 'vite';

/** Builds the app into a folder of its own, since others may build at the same time. The content is the common one. */
export async function buildApp() {
  const folder = resolve(`build/app-${process.pid}`);
  mkdirSync(folder, { recursive: true });
  await build({ build: { outDir: `${folder}/app` }, logLevel: 'error' });
  symlinkSync(resolve('build/assets'), `${folder}/assets`);
  return { folder, remove: () => rmSync(folder, { recursive: true }) };
}
