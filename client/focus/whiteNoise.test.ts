import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { provide } from '../core/Features';
import { StorageItemKey } from '../core/StorageItemKey';
import { AudioController } from '../device/services/AudioController';
import { vlt } from '../framework/vlt';
import { Phone } from '../testing/phone';
import { FocusController } from './FocusController';

let phone: Phone;
beforeAll(async () => {
  phone = await Phone.start();
  provide({ AudioController });
}, 60_000);
afterAll(() => phone.stop());

it.each([
  ['to its end', false, 1500, 1498],
  ['for as long as a strict one bears it', true, 22, 19],
])('behind another tab the noise of a session goes on %s', async (_, isStrict, over, before) => {
  await phone.travelTo(new Date(Date.UTC(2027, 0, 4, 9)));
  vlt.storage.set(StorageItemKey.FOCUS_HARD_MODE, isStrict);
  FocusController.handleFocusSoloStart(1500);
  await phone.settle();
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout', 'clearTimeout'], now: phone.now });
  FocusController.playFocusSound();
  const stop = vi.spyOn(AudioController, 'stopBGM').mockReturnValue();
  stop.mockClear();
  phone.leave();
  vi.advanceTimersByTime(before * 1000);
  expect(stop).not.toHaveBeenCalled();
  vi.advanceTimersByTime((over - before) * 1000);
  expect(stop).toHaveBeenCalledOnce();
  vi.useFakeTimers({ toFake: ['Date'], now: phone.now });
  phone.comeBack();
  await phone.settle();
  await FocusController.trainGiveUp();
});
