import { mkdirSync, rmSync, symlinkSync } from 'node:fs';
import { resolve } from 'node:path';
import { build } from 'vite';
import type { TestProject } from 'vitest/node';

declare module 'vitest' {
  export interface ProvidedContext {
    /** Folder of the built app. */
    app: string;
  }
}

/** Builds the app into a folder of its own, since others may build at the same time. The content is the common one. */
export async function buildApp() {
  const folder = resolve(`build/app-${process.pid}`);
  const buildCode = () => build({ build: { outDir: `${folder}/app` }, logLevel: 'error' });
  mkdirSync(folder, { recursive: true });
  await buildCode();
  symlinkSync(resolve('build/assets'), `${folder}/assets`);
  return { folder, buildCode, remove: () => rmSync(folder, { recursive: true }) };
}

/** Once for all tests of a run. */
export default async function setUp(project: TestProject) {
  const { folder, buildCode, remove } = await buildApp();
  project.provide('app', folder);
  project.onTestsRerun(async () => void (await buildCode()));
  return remove;
}
