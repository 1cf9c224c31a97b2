/** How the player wants his sessions. The device keeps it; a running session has its own kind and strictness. */
import { EventName } from '../core/EventName';
import { StorageItemKey } from '../core/StorageItemKey';
import { vlt } from '../framework/vlt';
import { getCurrentActivity } from './activity';
import { FocusType } from './FocusDefines';
import { getUseWhiteList } from './whitelist';

const kinds: readonly FocusType[] = Object.values(FocusType);
const findKind = (name: string | undefined) => kinds.find((kind) => kind === name);

export const getFocusType = (): FocusType =>
  findKind(getCurrentActivity()?.type) ??
  findKind(vlt.storage.get(StorageItemKey.FOCUS_TYPE_SELECT_ID)) ??
  FocusType.Solo;
export const setFocusType = (kind: FocusType) => vlt.storage.set(StorageItemKey.FOCUS_TYPE_SELECT_ID, kind);

/** Strict: whoever leaves the app for too long has failed. */
export function getInHardMode(): boolean {
  const isEasy = getCurrentActivity()?.easyMode;
  return isEasy === undefined ? vlt.storage.getBoolean(StorageItemKey.FOCUS_HARD_MODE) : !isEasy;
}
export function setInHardMode(isStrict: boolean) {
  const isChanged = vlt.storage.getBoolean(StorageItemKey.FOCUS_HARD_MODE) !== isStrict;
  vlt.storage.set(StorageItemKey.FOCUS_HARD_MODE, isStrict);
  if (isChanged) vlt.event.emit(EventName.FOCUS_HARD_MODE_CHANGED);
}

/** A session that was found at the start of the app: the next one begins as it did. */
export function adoptSession() {
  const { type, easyMode } = getCurrentActivity() ?? {};
  const kind = findKind(type);
  if (!kind) return; // none, or focused in the companion app
  setFocusType(kind);
  if (easyMode !== undefined) setInHardMode(!easyMode);
}

/** What every start tells the server. */
export const getStartBody = () => ({
  ...(getUseWhiteList() && { useWhitelist: true }),
  ...(!getInHardMode() && { easyMode: true }),
});
