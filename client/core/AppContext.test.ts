import { beforeEach, describe, expect, it, vi } from 'vitest';
import { i18n } from '../framework/LanguageData';
import { AppContext, GameEdition, GameFrameRate, systemLanguage } from './AppContext';
import { type Device, GamePlatform, headless } from './Device';
import { GameIdentifier } from './GameIdentifier';
import { links } from './settings';

const env = { version: '1.4.1', isDev: false, isChinaServer: true, edition: GameEdition.FOCUS, testDeviceId: 'test' };

function device(width: number, height: number, more: Partial<Device> = {}): Device {
  return { ...headless, visibleSize: () => ({ width, height }), ...more };
}
const android: Partial<Device> = { platform: GamePlatform.ANDROID, native: true, deviceId: () => 'phone' };

beforeEach(() => {
  i18n.load = async () => ({});
});

it.each([
  ['zh-Hant-TW', 'zh-tw'],
  ['zh_HK', 'zh-tw'],
  ['zh-CN', 'zh'],
  ['vi-VN', 'vn'],
  ['pt-BR', 'pt'],
  ['nl-NL', 'en'],
  ['de', 'de'],
])('takes for the system language %s the texts of %s', (code, language) => {
  expect(systemLanguage(code)).toBe(language);
  expect(AppContext.isLanguageValid(language)).toBe(true);
  expect(AppContext.isLanguageValid('vi')).toBe(false);
});

describe('the screen', () => {
  const wide = { wide: true, full: false, top: 0, scale: 1 };
  it.each([
    ['a tablet', device(1000, 1600), wide],
    ['exactly 1.65', device(1000, 1650), { wide: false, full: false, top: 80, scale: 1650 / 1334 }],
    ['a browser at 1.8', device(750, 1350), { wide: false, full: false, top: 80, scale: 1350 / 1334 }],
    ['a long browser', device(750, 1500), { wide: false, full: true, top: 80, scale: 1500 / 1334 }],
    ['Android at 2.07', device(1000, 2070, android), { wide: false, full: true, top: 80, scale: 2070 / 1334 }],
    [
      'an iPhone with a notch',
      device(750, 1624, {
        platform: GamePlatform.IOS,
        native: true,
        safeArea: () => ({ width: 750, height: 1468, top: 88 }),
      }),
      { wide: false, full: true, top: 88, scale: 1624 / 1334 },
    ],
  ])('%s', async (_, machine, expected) => {
    await AppContext.init(env, machine);
    expect({
      wide: AppContext.IS_WIDE_SCREEN,
      full: AppContext.IS_FULL_SCREEN,
      top: AppContext.TOP_SAFE_HEIGHT,
      scale: AppContext.HEIGHT_SCALE,
    }).toEqual(expected);
  });
});

it('sets the frame rate of phones only', async () => {
  const phone = device(750, 1334, android);
  await AppContext.init(env, phone);
  expect(phone.frameRate).toBe(GameFrameRate.MAX);
  AppContext.setFrameRate(0);
  expect(phone.frameRate).toBe(60);
  const browser = device(750, 1334);
  await AppContext.init(env, browser);
  expect(browser.frameRate).toBe(60);
});

it('knows its ids, its version and its links', async () => {
  const rawVersion = vi.fn(() => '1.2.0');
  await AppContext.init(env, device(750, 1334, { ...android, rawVersion }));
  AppContext.setTestDeviceId('typed in');
  expect([AppContext.getLoginDeviceId(), AppContext.getRawVersion()]).toEqual(['phone', '1.2.0']);
  links.STORE_URL_APPLE_FOCUS_CN = 'https://store.example/focus-cn';
  expect(GameIdentifier.getAppleStoreUrl()).toBe('https://store.example/focus-cn');
  await AppContext.init({ ...env, customLogin: true }, device(750, 1334));
  expect([AppContext.getLoginDeviceId(), AppContext.getRawVersion()]).toEqual(['test', '1.4.1']);
});
