import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';
import { GamePlatform } from '../../core/Device';
import { EventName } from '../../core/EventName';
import { provide } from '../../core/Features';
import { FocusController } from '../../focus/FocusController';
import { FocusType } from '../../focus/FocusDefines';
import { vlt } from '../../framework/vlt';
import { Phone } from '../../testing/phone';
import { type HostValue, hosts } from '../../toolkit/nativeHost';
import { NotificationController } from './NotificationController';

const { ANDROID, IOS } = GamePlatform;
let phone: Phone;
/** What the phone was asked for: operation, notification, seconds. */
const calls: string[] = [];

beforeAll(async () => {
  provide({ NotificationController });
  phone = await Phone.start();
});
afterAll(() => phone.stop());
beforeEach(() => {
  FocusController.setFocusType(FocusType.Solo);
});

async function use(platform: GamePlatform, systemVersion: string, answers: Record<string, HostValue> = {}) {
  phone.become(platform, systemVersion, { checkAndroid13NotificationAuth: true, ...answers });
  await phone.open();
  const native = hosts.native;
  if (!native) return;
  const { call } = native;
  native.call = <Result>(owner: string, method: string, args: readonly HostValue[]) => {
    const note = String(args[0]).startsWith('{')
      ? JSON.parse(String(args[0]))
      : { type: args[0], delaySeconds: args[2] };
    calls.push([method.split(':')[0], note.type, note.coolDownTime || note.delaySeconds].join(' ').trim());
    return call<Result>(owner, method, args);
  };
}
const asked = (...methods: string[]) => {
  const found = calls.filter((one) => methods.some((method) => one.startsWith(method)));
  calls.length = 0;
  return found;
};

it('a session on Android shows its time, its end, and warns whoever leaves', async () => {
  await use(ANDROID, '13', { getSdkVersion: 33, getMobileType: 'Xiaomi', isScreenOn: true });
  FocusController.setInHardMode(false);
  FocusController.handleFocusSoloStart(1500);
  await phone.settle();
  vlt.event.emit(EventName.START_FOCUS);
  expect(asked('push')).toEqual(['pushNotification 4 1500', 'pushCountDownNotification 2 1500']);
  vlt.event.emit(EventName.FOCUS_TIPS_FAIL);
  expect(asked('push')).toEqual(['pushNotificationImmediately 1 0']);
  vlt.event.emit(EventName.GAME_ON_SHOW);
  expect(asked('clearNotifyMsgAndAlarm')).toEqual(['clearNotifyMsgAndAlarmById 1', 'clearNotifyMsgAndAlarmById 110']);
  vlt.event.emit(EventName.FOCUS_FINISH);
  expect(asked('clear')).toEqual(['clearNotifyMsgById 2', 'clearNotifyMsgById 3', 'clearNotifyMsgAndAlarmById 4']);
});

it.each([
  ['15.4', ['pushCustomNotification 4'], ['pushNotification 1']],
  ['16.2', ['pushCustomNotification 4', 'iosStartWhiteListControl'], []],
])('a strict session on iOS %s', async (version, atStart, atLeaving) => {
  await phone.tablet.change(({ member }) => {
    if (member.currentActivity) member.currentActivity.easyMode = false;
  });
  await use(IOS, version);
  calls.length = 0;
  vlt.event.emit(EventName.START_FOCUS);
  const started = asked('push', 'iosStart').map((one) =>
    one
      .split(' ')
      .slice(0, one.startsWith('ios') ? 1 : 2)
      .join(' '),
  );
  expect(started).toEqual(atStart);
  vlt.event.emit(EventName.FOCUS_TIPS_FAIL);
  expect(asked('push').map((one) => one.slice(0, 18))).toEqual(atLeaving);
});

it('a strict session in a browser warns whoever leaves, and promises him no end any more', async () => {
  phone.become(GamePlatform.Test, '', {});
  hosts.native = undefined;
  const notices = new Set<number>();
  hosts.standIn = { notify: (id) => notices.add(id), clearNotification: (id) => notices.delete(id) };
  await phone.open();
  vlt.event.emit(EventName.START_FOCUS);
  expect(notices).toContain(4);
  vlt.event.emit(EventName.FOCUS_TIPS_FAIL);
  expect([...notices]).toEqual([1]);
});
