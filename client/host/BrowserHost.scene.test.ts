import { afterEach, expect, it, vi } from 'vitest';
import { changeVisibility } from '../engine/visibility';
import { FocusNoticeType } from '../focus/FocusDefines';
import { vlt } from '../framework/vlt';
import { HostEvent } from '../toolkit/HostEvent';
import { hosts } from '../toolkit/nativeHost';
import { VeltariSDK } from '../toolkit/VeltariSDK';
import { writableFolder } from '../toolkit/writableFolder';
import { BrowserHost } from './BrowserHost';
import { browserDevice } from './browserDevice';
import { getAlert } from './ringing';

const { no_remind, bell, shock, bell_and_shock } = FocusNoticeType;
const heard = vi.fn();
const listen = (...names: string[]) => {
  for (const name of names) vlt.event.on(name, heard, 'test');
};
afterEach(() => {
  vlt.event.offs('test');
  heard.mockReset();
  hosts.standIn = {};
});

it('sells in the test store, with a fresh order each time', async () => {
  const buy = vi.fn().mockResolvedValueOnce('cancel').mockResolvedValue('buy');
  hosts.standIn = new BrowserHost({ dialogs: { playClip: vi.fn(), buy }, testStore: true });
  listen(HostEvent.PURCHASE_SUCCESS, HostEvent.PURCHASE_CANCEL, HostEvent.QUERY_PRODUCT_PRICE_SUCCESS);
  VeltariSDK.queryDetailByProductIds('gems60;gems300');
  await vi.waitFor(() => expect(heard).toHaveBeenCalledOnce());
  expect(Object.keys(JSON.parse(heard.mock.calls[0]?.[1].productPrices))).toEqual(['gems60', 'gems300']);
  heard.mockReset();

  for (let i = 0; i < 3; i++) VeltariSDK.showNativePurchase('gems60');
  await vi.waitFor(() => expect(heard).toHaveBeenCalledTimes(3));
  const [cancelled, ...bought] = heard.mock.calls;
  expect(cancelled).toEqual([HostEvent.PURCHASE_CANCEL, {}]);
  const receipts = bought.map(([, { receiptStr }]) => JSON.parse(receiptStr));
  expect(receipts).toMatchObject([{ productId: 'gems60' }, { productId: 'gems60' }]);
  expect(receipts[0].orderId).not.toBe(receipts[1].orderId);
});

it('rewards a video that is watched to its end, and no other', async () => {
  const playClip = vi.fn().mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  hosts.standIn = new BrowserHost({ dialogs: { playClip, buy: vi.fn() } });
  listen(HostEvent.ADS_REWARD_VIDEO_ONREWARDED, HostEvent.ADS_REWARD_VIDEO_CLOSED);
  VeltariSDK.initAds('max');
  expect(VeltariSDK.hasRewardVideoLoaded()).toBe(false);
  for (const events of [2, 3]) {
    await vi.waitFor(() => expect(VeltariSDK.hasRewardVideoLoaded()).toBe(true), 3000);
    VeltariSDK.showRewardVideo();
    expect(VeltariSDK.hasRewardVideoLoaded()).toBe(false);
    await vi.waitFor(() => expect(heard).toHaveBeenCalledTimes(events));
  }
  expect(heard.mock.calls.map(([name]) => name)).toEqual([
    'onRewarded',
    'onRewardedVideoClosed',
    'onRewardedVideoClosed',
  ]);
});

it('replaces and takes back notifications, and shows none that is not wanted', () => {
  const host = new BrowserHost();
  hosts.standIn = host;
  VeltariSDK.pushNotification(1, 'First', null, '', 60);
  VeltariSDK.pushNotification(1, 'Second', null, '', 60);
  VeltariSDK.pushNotification(2, 'Unwanted', null, '', 60, 1, true);
  expect([...host.notices.values()].map(({ title }) => title)).toEqual(['Second']);
  VeltariSDK.clearNotifyMsgAndAlarmById(1);
  expect(host.notices.size).toBe(0);
});

it('tells of the end as the player has chosen, whatever the browser thinks of notices', async () => {
  hosts.standIn = new BrowserHost();
  const vibrate = vi.spyOn(navigator, 'vibrate').mockReturnValue(true);
  const end = (reminder: FocusNoticeType) => VeltariSDK.pushNotification(reminder, 'Over', null, '', 0.01, reminder);
  end(no_remind);
  end(bell);
  end(shock);
  await vi.waitFor(() => expect(vibrate).toHaveBeenCalled());
  expect(vibrate).toHaveBeenCalledOnce();
});

it.each<[reminder: FocusNoticeType, page: string, notice: string]>([
  [bell, 'touched', 'silent'],
  [bell, 'touched, hidden', 'silent'],
  [bell, 'untouched', 'loud'],
  [shock, 'touched', 'silent'],
  [shock, 'touched, hidden', 'vibrates'],
  [bell_and_shock, 'touched, hidden', 'vibrates'],
  [no_remind, 'untouched, hidden', 'silent'],
])('reminder %s of a page that is %s: the notice is %s', (reminder, page, expected) => {
  vi.spyOn(document, 'hidden', 'get').mockReturnValue(page.includes('hidden'));
  vi.spyOn(UserActivation.prototype, 'hasBeenActive', 'get').mockReturnValue(!page.includes('untouched'));
  const { silent, vibrate } = getAlert(reminder);
  vi.restoreAllMocks();
  expect(vibrate ? 'vibrates' : silent ? 'silent' : 'loud').toBe(expected);
});

it('waits for a notification that is many weeks away', () => {
  vi.useFakeTimers();
  try {
    const host = new BrowserHost();
    const day = 86_400;
    host.notify(1, 'Far', '', 60 * day);
    vi.advanceTimersByTime(59 * day * 1000);
    expect(host.notices.size).toBe(1);
    vi.advanceTimersByTime(day * 1000);
    expect(host.notices.size).toBe(0);
  } finally {
    vi.useRealTimers();
  }
});

it('does not add the sleep of the machine to the wait for a notification', () => {
  vi.useFakeTimers();
  try {
    const host = new BrowserHost();
    host.start();
    host.notify(1, 'Soon', '', 600);
    host.notify(2, 'Later', '', 6000);
    changeVisibility(true);
    vi.setSystemTime(Date.now() + 3_600_000);
    changeVisibility(false);
    vi.advanceTimersByTime(0);
    expect([...host.notices.keys()]).toEqual([2]);
    vi.advanceTimersByTime(2_400_000);
    expect(host.notices.size).toBe(0);
  } finally {
    vi.useRealTimers();
  }
});

it('copies without the clipboard, too, and hands over what it cannot copy', async () => {
  hosts.standIn = new BrowserHost();
  const write = vi.spyOn(navigator.clipboard, 'writeText').mockRejectedValue(new Error('not allowed'));
  const copied: (string | undefined)[] = [];
  const copy = vi.spyOn(document, 'execCommand').mockImplementation(() => {
    copied.push(document.querySelector('input')?.value);
    return copied.length === 1;
  });
  const ask = vi.spyOn(globalThis, 'prompt').mockReturnValue(null);
  expect(await VeltariSDK.copyTextToClipboard('FRIEND1')).toBe(true);
  expect(ask).not.toHaveBeenCalled();
  expect(await VeltariSDK.copyTextToClipboard('FRIEND2')).toBe(false);
  expect(ask.mock.calls[0]?.[1]).toBe('FRIEND2');
  expect(copied).toEqual(['FRIEND1', 'FRIEND2']);
  for (const spy of [write, copy, ask]) spy.mockRestore();
});

it('draws the icon of an app before the call returns', async () => {
  hosts.standIn = new BrowserHost();
  VeltariSDK.getAppIconByPackageName('app.sample.notes');
  const icon = await createImageBitmap(writableFolder.get('app_sample_notes.png') ?? new Blob());
  expect(icon.width).toBe(96);
});

it('keeps the screen on, and asks again at the next touch when that was refused', async () => {
  const device = browserDevice({ width: 750, height: 1334, frameRate: 60 });
  const touch = () => dispatchEvent(new PointerEvent('pointerup'));
  const release = vi.fn();
  const request = vi.spyOn(navigator.wakeLock, 'request').mockRejectedValueOnce(new Error('not touched'));
  request.mockResolvedValue({ release } as unknown as WakeLockSentinel);
  device.setKeepScreenOn(true);
  await vi.waitFor(() => {
    touch();
    expect(request).toHaveBeenCalledTimes(2);
  });
  device.setKeepScreenOn(false);
  await vi.waitFor(() => expect(release).toHaveBeenCalledOnce());
  touch();
  expect(request).toHaveBeenCalledTimes(2);
  request.mockRestore();
});

it('takes Escape and the back button as the back key', async () => {
  const device = browserDevice({ width: 750, height: 1334, frameRate: 60 });
  device.onBackKey = vi.fn();
  dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
  dispatchEvent(new KeyboardEvent('keydown', { key: 'a' }));
  expect(device.onBackKey).toHaveBeenCalledOnce();
  dispatchEvent(new PointerEvent('pointerup'));
  for (const times of [2, 3]) {
    history.back();
    await vi.waitFor(() => expect(device.onBackKey).toHaveBeenCalledTimes(times));
  }
});
