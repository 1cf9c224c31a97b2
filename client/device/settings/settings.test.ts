import { beforeEach, expect, it, vi } from 'vitest';
import { AppContext, GameEdition } from '../../core/AppContext';
import { BGMType } from '../../core/BGMType';
import { GamePlatform, headless } from '../../core/Device';
import { PageID } from '../../core/PageID';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { TestScreen } from '../../testing/screen';
import { getGpuInfo } from './GpuUtil';
import { LanguageSelectPage } from './LanguageSelectPage';
import { SettingController } from './SettingController';

async function start(height = 1334, platform = GamePlatform.IOS) {
  const env = { version: '1', isDev: false, isChinaServer: false, edition: GameEdition.PURE, testDeviceId: 'd' };
  await AppContext.init(env, { ...headless, platform, visibleSize: () => ({ width: 750, height }) });
}

beforeEach(() => {
  i18n.load = async () => ({});
  vlt.storage.clear();
});

it.each([
  ['Adreno (TM) 650', true, 1171],
  ['Mali-G78', true, 1790],
  ['Immortalis-G715', true, 3535],
  ['Apple A10 GPU', true, 300],
  ['ANGLE (NVIDIA GeForce RTX 3060)', false, 5000],
  ['Apple A99 GPU', true, 1500], // by the size of the screen
  ['', false, 1500],
])('%s draws with the strength of %3$s', async (renderer, isMobile, score) => {
  await start();
  expect(getGpuInfo(renderer, isMobile).gpuScore).toBe(score);
});

it.each([
  ['Apple GPU', 1500], // all that an iPhone's browser tells
  ['Adreno (TM) 750', 1500],
  ['Mali-G715', 1500],
  ['Mali-T880', 500],
  ['Adreno (TM) 506', 500],
  ['PowerVR Rogue GE8320', 500],
])(
  'a phone with %s has the strength of %s in a browser, which tells nothing of its screen',
  async (renderer, score) => {
    await start(1334, GamePlatform.Test);
    expect(getGpuInfo(renderer, true).gpuScore).toBe(score);
  },
);

it('a small phone of an unknown make shows less, and keeps what the player chose', async () => {
  await start(1159);
  SettingController.init();
  expect(SettingController.getDisplaySetting()).toEqual({ weather: 1, light: 1, resources: 0, npc: 0 });
  SettingController.updateDisplaySetting({ npc: 2 });
  const { light: _, ...earlier } = SettingController.getDisplaySetting(); // this one is new
  vlt.storage.set('DisplaySetting', earlier);
  await start(1334);
  SettingController.init();
  expect(SettingController.getDisplaySetting()).toEqual({ weather: 1, light: 1, resources: 0, npc: 2 });
});

it('white noise is loud again after a start', () => {
  vlt.storage.set('VolumeSetting', { sound: 0.4, bgm: 0.2, whiteNoise: 0.3 });
  SettingController.init();
  expect(SettingController.getMusicVolume(BGMType.FOCUS)).toBe(1);
  SettingController.setSoundVolume(1.7);
  expect(vlt.storage.getJson('VolumeSetting')).toEqual({ sound: 1, bgm: 0.2, whiteNoise: 1 });
});

it('who has chosen a language sees that its texts are on their way, and may ask again if they get lost', async () => {
  const screen = await TestScreen.start({ isVeteran: false });
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const page = screen.show(new LanguageSelectPage());
  const close = vi.spyOn(page, 'closePage');
  await screen.tap(page.languageList.itemViews[1]);
  for (const isLost of [true, false]) {
    let arrive = () => {};
    i18n.load = async () => {
      await new Promise<void>((done) => {
        arrive = done;
      });
      if (isLost) throw new Error('no network');
      return {};
    };
    await screen.tap(page, 'root/board/btns/saveBtn');
    expect(vlt.ui.isPageOpen(PageID.WaitingAlert)).toBe(true);
    arrive();
    await screen.settle();
    expect(vlt.ui.isPageOpen(PageID.WaitingAlert)).toBe(false);
    expect(close).toHaveBeenCalledTimes(isLost ? 0 : 1);
  }
  await screen.stop();
});
