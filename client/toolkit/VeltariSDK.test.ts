import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { AppContext } from '../core/AppContext';
import { type Device, GamePlatform, headless } from '../core/Device';
import { PageID } from '../core/PageID';
import { forgetFeatures, pretend } from '../core/quietFeatures';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { useTestPages } from '../testing/pages';
import { HostEvent, nativeCallback } from './HostEvent';
import { hosts } from './nativeHost';
import { VeltariSDK } from './VeltariSDK';

const calls: string[] = [];
const { ANDROID, IOS, Test } = GamePlatform;

/** A phone that notes what it is asked, "Class.method(arguments)", and answers yes. */
async function phone(
  platform: GamePlatform,
  { version = '1.4.1', china = false, device = {} as Partial<Device> } = {},
) {
  const machine = { ...headless, ...device, platform, native: platform !== Test, rawVersion: () => version };
  const env = { version, isDev: false, isChinaServer: china, edition: 2, testDeviceId: '' };
  await AppContext.init(env, machine);
  if (platform === Test) return;
  hosts.native = {
    call<Result>(owner: string, method: string, args: readonly unknown[]) {
      calls.push(`${owner}.${method}(${args.join(', ')})`);
      return true as Result;
    },
  };
}

beforeEach(() => {
  i18n.load = async () => ({ 'NotificationChannelName.1': 'Focus', 'NotificationChannelName.1001': 'Town' });
  calls.length = 0;
});
afterEach(() => {
  hosts.native = undefined;
  vlt.event.offs('test');
  forgetFeatures();
});

describe('a call', () => {
  type Call = () => unknown;
  it.each<[Call, android: string[], ios: string[], noHost: unknown]>([
    [VeltariSDK.getDeviceId, ['Utils.getMyDeviceId()'], ['UtilsWrapper.getVendorIdentifier()'], ''],
    [VeltariSDK.getSdkVersion, ['Utils.getSdkVersion()'], [], 0],
    [VeltariSDK.checkIsIpad, [], ['UtilsWrapper.checkIsIpad()'], false],
    [VeltariSDK.hasPopupWindowPermission, ['Utils.checkPopupWindowPermission()'], [], true],
    [VeltariSDK.isNotificationEnable, [], ['NotificationController.isNotificationEnable()'], false],
    [VeltariSDK.checkExactAlarmAuth, ['Utils.checkExactAlarmAuth()'], [], true],
    [
      () => VeltariSDK.trackingInit(true, 'game', 'key'),
      ['TrackingSdkWrapper.initTracking(game, key, true)'],
      ['TrackingSdkWrapper.trackingInit:secretKey:enableDebug:(game, key, true)'],
      undefined,
    ],
    [() => VeltariSDK.bindAccount('apple'), [], ['SignInWithAppleHelperWrapper.signInWithApple()'], undefined],
    [
      () => VeltariSDK.stopLoopNativeMusic('rain'),
      ['Utils.stopLoopMusic()'],
      ['UtilsWrapper.stopLoopMusic:(rain)'],
      undefined,
    ],
  ])('%s goes to the host of the platform', async (call, android, ios, noHost) => {
    await phone(ANDROID);
    call();
    expect(calls.splice(0)).toEqual(android);
    await phone(IOS);
    call();
    expect(calls.splice(0)).toEqual(ios);
    await phone(Test);
    hosts.native = undefined;
    expect(call()).toBe(noHost);
  });

  it.each([
    ['0.3.1', []],
    ['0.3.2', ['pushNotification']],
    ['0.3.3', ['setEnvConfig', 'pushNotification']],
    ['1.3', ['setEnvConfig', 'pushNotification']],
    ['1.3.5', ['setEnvConfig', 'pushNotification', 'logEventWithValue']],
  ])('waits for a host that knows it: %s', async (version, expected) => {
    await phone(ANDROID, { version });
    VeltariSDK.setEnvConfig();
    VeltariSDK.pushNotification(1, '', null, '', 0);
    VeltariSDK.trackingLogEventWithValue('x', 1);
    expect(calls.map((call) => /\.(\w+)/.exec(call)?.[1])).toEqual(expected);
  });
});

describe('a notification', () => {
  it('reaches Android as a record', async () => {
    await phone(ANDROID);
    VeltariSDK.pushNotification(1, 'Title', null, 'Text', 12.7, 0, true);
    const [, json = ''] = /^Utils\.pushNotification\((.*)\)$/.exec(calls[0] ?? '') ?? [];
    expect(JSON.parse(json)).toEqual({
      type: 1,
      title: 'Title',
      subText: null,
      content: 'Text',
      delaySeconds: 12,
      remindType: 1,
      offNotify: true,
      channelName: 'Focus',
    });
    pretend({ NotificationController: { getNotificationIdList: () => [1, 1001] } });
    VeltariSDK.updateAllChannelInfo();
    expect(calls[1]).toBe('NotificationUtil.updateAllChannelInfo(1;1001, Focus;Town)');
  });

  it('that the member does not want is taken back on iOS', async () => {
    await phone(IOS);
    VeltariSDK.pushNotification(2, 'Title', null, 'Text', 12.7);
    VeltariSDK.pushNotification(2, 'Title', null, 'Text', 12.7, 1, true);
    expect(calls).toEqual([
      'NotificationController.pushNotification:content:delaySeconds:(2, Text, 12.7)',
      'NotificationController.clearNotifyMsgById:(2)',
    ]);
  });
});

describe('an event of the host', () => {
  it.each([
    ['onOpenUrl', 'app://x', 'app://x'],
    ['onThirdAccountLogin', 'id;google', { accountInfo: 'id;google' }],
    ['actionScreenOn', '', undefined],
    ['onPurchasesCancel', '', {}],
    ['onPurchasesSuccess', '%7B%22a%22%3A1%7D', { receiptStr: '{"a":1}' }],
    ['onPurchasesSuccess', '100%', { receiptStr: '100%' }],
    ['queryProductPriceSuccess', '{}', { productPrices: '{}' }],
  ])('%s reaches the listeners', (name, data, payload) => {
    const heard = vi.fn();
    vlt.event.on(name, heard, 'test');
    nativeCallback(name, data);
    expect(heard).toHaveBeenCalledExactlyOnceWith(name, payload);
  });

  it('covers the screen while the host is busy, and for no other word', async () => {
    await useTestPages(PageID.WaitingAlert);
    nativeCallback('showGameWaitingAlert', 'true');
    expect(vlt.ui.isPageOpen(PageID.WaitingAlert)).toBe(true);
    nativeCallback('showGameWaitingAlert', 'TRUE');
    expect(vlt.ui.isPageOpen(PageID.WaitingAlert)).toBe(false);
  });

  it('is heard once by a callback that was registered twice', () => {
    const heard = vi.fn();
    VeltariSDK.RegisterActionHome(heard);
    VeltariSDK.RegisterActionHome(heard);
    nativeCallback(HostEvent.ACTION_HOME);
    expect(heard).toHaveBeenCalledOnce();
  });

  it('lists sample apps where there is no phone', async () => {
    await phone(Test);
    const heard = vi.fn();
    vlt.event.on(HostEvent.APP_LIST_LOAD_SUCCESS, (_, { pkList }) => heard(pkList.split(';').length), 'test');
    VeltariSDK.getPKList('en');
    expect(heard).toHaveBeenCalledWith(7);
  });
});

it('opens addresses of the web only', async () => {
  const openUrl = vi.fn();
  await phone(Test, { device: { openUrl } });
  VeltariSDK.openUrl('javascript:alert(1)');
  VeltariSDK.openUrl('https://quillmoor.example/');
  expect(openUrl.mock.calls).toEqual([['https://quillmoor.example/']]);
});

it('signs out of services that have no sign-out', async () => {
  const onAccountLogin = vi.fn();
  pretend({ AccountManager: { onAccountLogin } });
  await phone(ANDROID);
  for (const type of ['veltari', 'googlePlay', 'tapTap']) VeltariSDK.unbindAccount(type);
  expect(onAccountLogin.mock.calls).toEqual([
    ['', 'veltari'],
    ['', 'tapTap'],
  ]);
  expect(calls).toEqual(['AccountHelperWrapper.unbindAccount(googlePlay)', 'TapSdkWrapper.unbindAccount()']);
});
