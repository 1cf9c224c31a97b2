/*
 * Checks where findBrowser looks for a browser and which commands it tries when it sees none, on
 * make-believe machines that install nothing. Each machine holds a list of the files that start
 * there; a command that works adds its file to the list, so the search that follows can find it. A
 * test then compares the path that was found, the commands that were asked for, or both.
 */
import { chromium } from 'playwright';
import { expect, it } from 'vitest';
import { findBrowser, type Machine } from './chromium';

const downloaded = chromium.executablePath();
const edge = 'C:\\Programs/Microsoft/Edge/Application/msedge.exe';

/** `installers`: what each command puts where, when it works. */
function machine(more: Partial<Machine>, there: string[] = [], installers: Record<string, string> = {}) {
  const asked: string[] = [];
  const one: Machine = {
    platform: 'linux',
    isRoot: true,
    env: { PATH: '/some/bin' },
    starts: (file) => there.includes(file),
    async run(command) {
      asked.push(command);
      const file = installers[command];
      if (file) there.push(file);
      return Boolean(file);
    },
    ...more,
  };
  return { one, asked };
}

it.each([
  ['the named one', machine({ env: { CHROMIUM: '/my/own' } }, ['/usr/bin/chromium']), '/my/own'],
  ['one on the path', machine({}, ['/some/bin/google-chrome']), '/some/bin/google-chrome'],
  ['the one of Windows', machine({ platform: 'win32', env: { ProgramFiles: 'C:\\Programs' } }, [edge]), edge],
])('takes %s, and fetches none', async (_, { one, asked }, browser) => {
  expect(await findBrowser(one)).toBe(browser);
  expect(asked).toEqual([]);
});

it('downloads one, or has the system install one when that fails or does not start', async () => {
  const online = machine({}, [], { [process.execPath]: downloaded });
  expect(await findBrowser(online.one)).toBe(downloaded);
  for (const [manager, download] of [
    ['apt-get', {}],
    ['apk', { [process.execPath]: '/without/libraries' }],
  ] as const) {
    // With apk the download succeeds but puts its file where the search does not look, so the
    // package managers still get their turn.
    const { one } = machine({}, [], { ...download, [manager]: '/usr/bin/chromium' });
    expect(await findBrowser(one)).toBe('/usr/bin/chromium');
  }
});

it('says what to do when there is no way, and asks for no rights', async () => {
  const { one, asked } = machine({ isRoot: false });
  await expect(findBrowser(one)).rejects.toThrow('install one, or name it in CHROMIUM');
  // Without root, brew alone follows the download.
  expect(asked).toEqual([process.execPath, 'brew']);
});
