import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';
import { address, isInstalled } from './server/testing/database.ts';

const sceneTests = 'client/**/*.scene.test.ts';
const testTimeout = 30_000; // whole campaigns are played, on any machine

if (!isInstalled) console.warn('Without PostgreSQL the server is tested with its own files only.');
/** The server once more, on a database that several of them may share. */
const database = {
  test: {
    name: 'database',
    testTimeout: 60_000,
    include: ['server/**/*.test.ts'],
    exclude: ['server/folder.test.ts'], // the database has none
    env: { QUILLMOOR_DATABASE: address },
    globalSetup: 'server/testing/database.ts',
  },
};

/** Weeks are played in one of the files: were it not begun first, all would wait for it at the end. */
class ChainsFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]) {
    const sorted = await super.sort(files);
    const isLong = ({ moduleId }: TestSpecification) => moduleId.endsWith('/chains.test.ts');
    return [...sorted.filter(isLong), ...sorted.filter((file) => !isLong(file))];
  }
}

export default defineConfig({
  test: {
    silent: 'passed-only', // what the app logs helps only where something failed
    sequence: { sequencer: ChainsFirst },
    projects: [
      ...(isInstalled ? [database] : []),
      { test: { name: 'node', testTimeout, include: ['{rules,server,content}/**/*.test.ts'] } },
      {
        test: {
          name: 'client',
          testTimeout,
          include: ['client/**/*.test.ts'],
          exclude: [sceneTests],
          setupFiles: ['client/engine/headless.ts', 'client/core/quietFeatures.ts', 'client/testing/faults.ts'],
          deps: { optimizer: { ssr: { enabled: true, include: ['pixi.js'] } } }, // one file in place of hundreds
        },
      },
      {
        test: {
          name: 'whole app',
          include: ['e2e/*.test.ts'],
          globalSetup: ['e2e/chromium.ts', 'e2e/app.ts'],
          sequence: { groupOrder: 1 }, // by itself: its players wait for real pictures
          maxWorkers: 3,
        },
      },
      {
        // One that is found under way would load the running tests anew.
        optimizeDeps: {
          include: ['howler', 'immer', 'pixi.js', 'pixi.js/filters', 'pixi.js/unsafe-eval', 'yoga-layout'],
        },
        test: {
          name: 'scene',
          include: [sceneTests],
          globalSetup: 'e2e/chromium.ts',
          setupFiles: ['client/engine/sceneEnd.ts', 'client/core/quietFeatures.ts', 'client/testing/faults.ts'],
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            provider: playwright({
              launchOptions: {
                get executablePath() {
                  return process.env.CHROMIUM; // known once the set-up has run
                },
                args: ['--enable-unsafe-swiftshader'],
              },
            }),
            instances: [{ browser: 'chromium', viewport: { width: 375, height: 667 } }],
          },
        },
      },
    ],
  },
});
