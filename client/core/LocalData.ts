import { vlt } from '../framework/vlt';
import { VeltariSDK } from '../toolkit/VeltariSDK';
import { AppContext } from './AppContext';
import { GameIdentifier } from './GameIdentifier';
import { STORAGE_PERSIST_LIST } from './StorageItemKey';

/** Forgets everything but what names this device and this installation. */
export function clearUserData() {
  const kept = STORAGE_PERSIST_LIST.map((key): [string, string | undefined] => [key, vlt.storage.get(key)]);
  vlt.storage.clear();
  for (const [key, value] of kept) if (value !== undefined) vlt.storage.set(key, value);
}

export function reload() {
  AppContext.device.restart();
}

export function skipToAppStore() {
  if (AppContext.IS_ANDROID_CHINA) VeltariSDK.openUrl(GameIdentifier.getTapUrl());
  else if (AppContext.IS_ANDROID_PLATFORM) VeltariSDK.openUrl(GameIdentifier.getGoogleStoreUrl());
  else if (AppContext.IS_IOS_PLATFORM) VeltariSDK.openUrl(GameIdentifier.getAppleStoreUrl());
}
