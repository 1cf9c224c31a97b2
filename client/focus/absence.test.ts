import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { GamePlatform } from '../core/Device';
import { PageID } from '../core/PageID';
import { StorageItemKey } from '../core/StorageItemKey';
import { vlt } from '../framework/vlt';
import { Phone } from '../testing/phone';
import { HostEvent, nativeCallback } from '../toolkit/HostEvent';
import { hosts } from '../toolkit/nativeHost';
import { FocusController } from './FocusController';
import { setLeaveTime } from './sessionTime';

let phone: Phone;
beforeAll(async () => {
  phone = await Phone.start();
}, 60_000);
afterAll(() => phone.stop());

const { ANDROID, IOS, Test } = GamePlatform;
const watching = { getSdkVersion: 30, checkUsageStatsPermission: true, checkPopupWindowPermission: true };
const harmless = { ...watching, checkPopupWindowAlarmSuccess: true, handleLoginQueryUsageStats: true };
const otherApp = { ...watching, checkPopupWindowAlarmSuccess: false, handleLoginQueryUsageStats: false };
const seen = () => nativeCallback(HostEvent.POPUP_WINDOW_FAIL);
const locked = () => nativeCallback(HostEvent.ACTION_SCREEN_OFF);
const leftThenLocked = () => {
  nativeCallback(HostEvent.ACTION_HOME);
  locked();
};

type Case = [
  name: string,
  platform: GamePlatform,
  version: string,
  answers: Record<string, string | number | boolean>,
  seconds: number,
  isKept: boolean,
  more?: { before?: () => void; meanwhile?: () => void; useWhitelist?: boolean; dies?: boolean },
];
const cases: Case[] = [
  ['a browser, for a moment', Test, '', {}, 20, true],
  ['a browser', Test, '', {}, 21, false],
  ['a browser with a second tab', Test, '', {}, 21, true, { meanwhile: () => setLeaveTime(phone.now + 5000) }],
  ['Android without usage access', ANDROID, '9', { getSdkVersion: 28 }, 21, false],
  ['Android that saw no other app', ANDROID, '11', harmless, 600, true],
  ['Android that saw another app', ANDROID, '11', otherApp, 10, false],
  ['Android that saw one, and takes it back', ANDROID, '11', harmless, 600, true, { meanwhile: seen }],
  [
    'old Android that saw another app',
    ANDROID,
    '9',
    { ...harmless, getSdkVersion: 28 },
    10,
    false,
    { meanwhile: seen },
  ],
  ['dead on Android, no other app', ANDROID, '11', harmless, 600, true, { dies: true }],
  ['dead on Android, another app', ANDROID, '11', otherApp, 600, false, { dies: true }],
  ['an old iPhone', IOS, '15.2', {}, 600, false],
  ['an old iPhone with allowed apps', IOS, '15.2', {}, 600, true, { useWhitelist: true }],
  ['an old iPhone that was locked', IOS, '15.2', {}, 600, true, { before: locked }],
  ['an old iPhone that was left, then locked', IOS, '15.2', {}, 600, false, { meanwhile: leftThenLocked }],
  ['a new iPhone keeps other apps away', IOS, '16.1', {}, 600, true],
];

it('a browser is asked for notices once, before the first session of one’s own', async () => {
  const initNotification = vi.fn();
  hosts.standIn = { mayAskForNotices: () => true, initNotification };
  phone.become(Test, '', {});
  hosts.native = undefined;
  await phone.open();
  for (const isAsked of [true, false]) {
    FocusController.handleFocusSoloStart(1500);
    await phone.settle();
    expect(vlt.ui.isPageOpen(PageID.CommonAlert)).toBe(isAsked);
    if (isAsked) Reflect.get(Object(vlt.ui.getParam(PageID.CommonAlert)?.args), 'onRightBtnClick')();
    await phone.settle();
    expect(phone.activity?.status).toBe('PROGRESS');
    await FocusController.trainGiveUp();
    await phone.waitUntil(phone.now + 1000);
  }
  expect(initNotification).toHaveBeenCalledOnce();
  hosts.standIn = {};
});

it('no app can be allowed in a browser: a tick from earlier days neither costs a use nor keeps anybody from starting', async () => {
  phone.become(Test, '', {});
  hosts.native = undefined;
  await phone.tablet.change(({ member }) => {
    member.focusWhitelistUsed = 4;
  });
  await phone.open();
  vlt.storage.set(StorageItemKey.IS_USE_WHITE_LIST, true);
  FocusController.handleFocusSoloStart(300);
  await phone.settle();
  await phone.waitUntil(phone.now + 301_000);
  expect(phone.activity?.status).toBe('SUCCESS');
  await FocusController.claimReward();
  await phone.tablet.post('/member/refresh');
  expect(phone.tablet.member.focusWhitelistUsed).toBe(4);
});

let day = 4;
it.each(cases)('a strict session on %s', async (...[, platform, version, answers, seconds, isKept, more = {}]) => {
  day += 1;
  phone.become(platform, version, { isNotificationEnable: true, ...answers, isScreenOn: true });
  await phone.travelTo(new Date(Date.UTC(2027, 0, day, 9)));
  vlt.storage.set(StorageItemKey.FOCUS_HARD_MODE, true);
  vlt.storage.set(StorageItemKey.IS_USE_WHITE_LIST, more.useWhitelist ?? false);
  FocusController.handleFocusSoloStart(1500);
  await phone.settle();
  if (vlt.ui.isPageOpen(PageID.OptimizeSettingPage)) {
    expect(phone.activity).toBeNull(); // the player has to agree first
    Reflect.get(Object(vlt.ui.getParam(PageID.OptimizeSettingPage)?.args), 'onClose')(true);
    vlt.ui.close(PageID.OptimizeSettingPage);
    await phone.settle();
  }
  expect(phone.activity).toMatchObject({ status: 'PROGRESS', easyMode: false });

  await phone.waitUntil(phone.now + 60_000);
  more.before?.();
  phone.leave();
  more.meanwhile?.();
  await phone.waitUntil(phone.now + seconds * 1000);
  if (more.dies) await phone.open();
  else phone.comeBack();
  await phone.settle();
  await phone.waitUntil(phone.now + 3000);
  expect(phone.activity?.status).toBe(isKept ? 'PROGRESS' : 'FAIL_CAN_REVIVE');
  if (more.useWhitelist) expect(vlt.storage.getBoolean(StorageItemKey.IS_WHITE_LIST_TAKE_EFFECT)).toBe(true);
  await FocusController.trainGiveUp();
});
