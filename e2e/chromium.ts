/** Finds the Chromium or Chrome that tests and tools open; where none is installed, it fetches one. */
import { spawn, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright';

/** What the search sees of the machine, and what it may do there. */
export interface Machine {
  platform: string;
  isRoot: boolean;
  env: Readonly<Record<string, string | undefined>>;
  /** Stubs of package managers and browsers without their libraries are there, but do not start. */
  starts(file: string): boolean;
  run(command: string, ...args: string[]): Promise<boolean>;
}

const COMMANDS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const MAC_APPS = ['Google Chrome', 'Chromium', 'Microsoft Edge'];
const WINDOWS_APPS = [
  'Google/Chrome/Application/chrome',
  'Chromium/Application/chrome',
  'Microsoft/Edge/Application/msedge',
];

const installer = createRequire(import.meta.url)
  .resolve('playwright/package.json')
  .replace('package.json', 'cli.js');
const download = [process.execPath, installer, 'install', '--no-shell', 'chromium'] as const;
/** For the downloaded one, where the system has none of its own. */
const libraries = [process.execPath, installer, 'install-deps', 'chromium'] as const;
const asRoot = [
  ['apt-get', 'install', '--yes', 'chromium'],
  ['dnf', 'install', '--assumeyes', 'chromium'],
  ['apk', 'add', 'chromium'],
  ['pacman', '--sync', '--refresh', '--noconfirm', 'chromium'],
  libraries,
] as const;
const withoutRights = [['brew', 'install', '--cask', 'google-chrome']] as const;

export async function findBrowser(machine: Machine = thisMachine): Promise<string> {
  const { env, isRoot, run } = machine;
  if (env.CHROMIUM) return env.CHROMIUM;
  const find = () => places(machine).find(machine.starts);
  const installed = find();
  if (installed) return installed;

  console.log('No Chromium or Chrome is installed here: fetching one.');
  for (const [command, ...args] of [download, ...(isRoot ? asRoot : withoutRights)]) {
    if (command === 'apt-get') await run(command, 'update');
    const browser = (await run(command, ...args)) && find();
    if (browser) return browser;
  }
  throw new Error('The tests need Chromium or Chrome, and none could be fetched: install one, or name it in CHROMIUM.');
}

function places({ platform, env }: Machine): string[] {
  const downloaded = chromium.executablePath();
  if (platform === 'darwin') {
    const folders = ['/Applications', `${env.HOME}/Applications`];
    const files = folders.flatMap((folder) => MAC_APPS.map((app) => `${folder}/${app}.app/Contents/MacOS/${app}`));
    return [...files, downloaded];
  }
  if (platform === 'win32') {
    const folders = [env.ProgramFiles, env['ProgramFiles(x86)'], env.LOCALAPPDATA];
    return [...folders.flatMap((folder) => WINDOWS_APPS.map((app) => `${folder}/${app}.exe`)), downloaded];
  }
  const folders = [...(env.PATH ?? '').split(delimiter), '/usr/bin', '/snap/bin', '/opt/google/chrome'];
  return [...COMMANDS.flatMap((name) => folders.map((folder) => join(folder, name))), downloaded];
}

const SILENCE = 120_000;

const thisMachine: Machine = {
  platform: process.platform,
  isRoot: process.getuid?.() === 0,
  env: process.env,
  starts(file) {
    if (!existsSync(file)) return false;
    return process.platform === 'win32' || spawnSync(file, ['--version']).status === 0; // there it would open a window
  },
  /** Ends what falls silent: without a network some wait for ever. */
  run(command, ...args) {
    return new Promise((resolve) => {
      const child = spawn(command, args, { stdio: ['ignore', 'pipe', 'ignore'] });
      const patience = setTimeout(() => child.kill(), SILENCE);
      child.stdout.on('data', (words) => {
        process.stdout.write(words);
        patience.refresh();
      });
      const end = (isDone: boolean) => {
        clearTimeout(patience);
        resolve(isDone);
      };
      child.on('error', () => end(false));
      child.on('exit', (code) => end(code === 0));
    });
  },
};

/** Runs before the tests that open a browser, and tells them which. */
export default async function setup() {
  process.env.CHROMIUM = await findBrowser().catch(({ message }) => {
    console.error(message); // by itself: a trace would hide it
    process.exit(1);
  });
}
