import { expect, it } from 'vitest';
import { TextField } from '../../engine/field';
import { BaseButton } from '../../framework/BaseButton';
import { vlt } from '../../framework/vlt';
import { AppContext } from '../AppContext';
import { EventName } from '../EventName';
import { StorageItemKey } from '../StorageItemKey';
import { signInView } from './SignInView';

it('opens another account on a clean device, and one’s own as it was left', () => {
  let heard = 0;
  vlt.event.on(EventName.MEMBER_CUSTOM_LOGIN_COMPLETE, () => heard++);
  const signIn = (id?: string) => {
    const view = signInView();
    const field = view.getChildByLabel('deviceId', true);
    const button = view.getChildByLabel('signIn', true);
    if (!(field instanceof TextField) || !(button instanceof BaseButton)) throw new Error('the box lacks a piece');
    if (id !== undefined) field.string = id;
    Reflect.get(button, 'tapped').call(button);
    return view;
  };
  vlt.storage.set(StorageItemKey.CURRENT_DEVICE_ID, 'mine');
  vlt.storage.set(StorageItemKey.TOKEN, 'secret');

  expect(signIn('  ').active).toBe(true);
  expect(heard).toBe(0);

  expect(signIn().active).toBe(false);
  expect(vlt.storage.get(StorageItemKey.TOKEN)).toBe('secret');

  signIn('theirs');
  expect(vlt.storage.has(StorageItemKey.TOKEN)).toBe(false);
  expect(vlt.storage.get(StorageItemKey.CURRENT_DEVICE_ID)).toBe('theirs');
  expect(AppContext.getDeviceId()).toBe('theirs');
  expect(heard).toBe(2);
});
