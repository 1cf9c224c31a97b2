import { existsSync } from 'node:fs';
import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';

const places = [
  '/usr/bin/chromium',
  '/usr/bin/chromium-browser',
  '/usr/bin/google-chrome',
  '/opt/google/chrome/chrome',
];
const places_mac = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
];
const chromium = process.env.CHROMIUM ?? [...places, ...places_mac].find((path) => existsSync(path));
if (!chromium) {
  console.error(
    'The tests need Chromium or Chrome: install one (Debian: apt-get install chromium) or name it in CHROMIUM.',
  );
  process.exit(1);
}

const rooms = '{client,rules,server,content}/**';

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
      {
        test: {
          name: 'node',
          testTimeout: 30_000, // whole campaigns are played, on any machine
          include: [`${rooms}/*.test.ts`],
          exclude: ['**/*.scene.test.ts', '**/node_modules/**'],
          setupFiles: ['client/engine/headless.ts', 'client/core/quietFeatures.ts'],
        },
      },
      {
        test: {
          name: 'whole app',
          include: ['e2e/*.test.ts'],
          globalSetup: 'e2e/app.ts',
          sequence: { groupOrder: 1 }, // by itself: its players wait for real pictures
          maxWorkers: 3,
        },
      },
      {
        test: {
          name: 'scene',
          include: ['client/**/*.scene.test.ts'],
          setupFiles: ['client/engine/sceneEnd.ts', 'client/core/quietFeatures.ts'],
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            provider: playwright({
              launchOptions: { executablePath: chromium, args: ['--enable-unsafe-swiftshader'] },
            }),
            instances: [{ browser: 'chromium', viewport: { width: 375, height: 667 } }],
          },
        },
      },
    ],
  },
});
