import { beforeEach, expect, it, vi } from 'vitest';
import type { CommonAlertArgs } from '../../core/Alerts';
import { AppContext, GameEdition } from '../../core/AppContext';
import { GamePlatform, headless } from '../../core/Device';
import { EventName } from '../../core/EventName';
import { PageID } from '../../core/PageID';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { useTestPages } from '../../testing/pages';
import { PrivacyController } from './PrivacyController';

const opened = vi.fn();
const quit = vi.fn();
const alert = () => vlt.ui.getParam(PageID.CommonAlert)?.args as CommonAlertArgs;

async function start(platform = GamePlatform.Test) {
  const env = { version: '1', isDev: false, isChinaServer: false, edition: GameEdition.PURE, testDeviceId: 'd' };
  await AppContext.init(env, { ...headless, platform, quit });
  opened.mockClear();
  PrivacyController.handlePrivacy();
}

beforeEach(async () => {
  vi.useFakeTimers();
  i18n.load = async () => ({ 'PrivacyPopup.worldwide.title': 'Privacy', 'Exit.confirm.title': 'Exit' });
  vlt.storage.clear();
  vlt.event.offs('test');
  vlt.event.on(EventName.MEMBER_PRIVACY_CONFIRMED, opened, 'test');
  await useTestPages(PageID.CommonAlert);
});

it('lets nobody in without consent, and asks only once', async () => {
  await start();
  expect(alert()).toMatchObject({ title: 'Privacy', noCloseBtn: true, blockNoClick: true });
  for (const leave of ['onLeftBtnClick', 'oncloseBtnClick'] as const) {
    alert().onLeftBtnClick?.();
    expect(alert()).toMatchObject({ title: 'Exit', blockNoClick: true }); // no way past an answer
    alert()[leave]?.();
    await vi.advanceTimersByTimeAsync(300);
    expect(alert()).toMatchObject({ title: 'Privacy' });
  }
  expect(opened).not.toHaveBeenCalled();

  alert().onRightBtnClick?.();
  await vi.advanceTimersByTimeAsync(300);
  expect(opened).toHaveBeenCalledOnce();
  await start();
  expect(opened).toHaveBeenCalledOnce();
});

it('does not ask where the store does it', async () => {
  await start(GamePlatform.IOS);
  expect(opened).toHaveBeenCalledOnce();
});
