/** Apps that may be used during a strict session, a few times a day. */
import { DAILY_WHITELIST_USES } from '../../rules/session';
import { AppContext } from '../core/AppContext';
import { EventName } from '../core/EventName';
import { GameContext } from '../core/GameContext';
import { StorageItemKey } from '../core/StorageItemKey';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { VeltariSDK } from '../toolkit/VeltariSDK';
import { getCurrentActivity } from './activity';

const { IS_USE_WHITE_LIST, IS_WHITE_LIST_TAKE_EFFECT, NATIVE_WHITE_LIST } = StorageItemKey;

/** Where nobody knows what is in front, no app can be allowed. */
export const getUseWhiteList = () => VeltariSDK.seesOtherApps() && vlt.storage.getBoolean(IS_USE_WHITE_LIST);
export const setUseWhiteList = (isOn: boolean) => vlt.storage.set(IS_USE_WHITE_LIST, isOn);

export const getCurrentUseWhiteListTimes = () => GameContext.getMember()?.focusWhitelistUsed ?? 0;
export const isWhiteListUsedUp = () => getCurrentUseWhiteListTimes() >= DAILY_WHITELIST_USES;
/** Never less than what was used. */
export const getMaxUseWhiteListTimes = () => Math.max(DAILY_WHITELIST_USES, getCurrentUseWhiteListTimes());

/** It has excused an absence. */
export const getWhiteListTakeEffect = () => vlt.storage.getBoolean(IS_WHITE_LIST_TAKE_EFFECT);
export const setWhiteListTakeEffect = () => vlt.storage.set(IS_WHITE_LIST_TAKE_EFFECT, true);

/** Between two sessions. One that is used up for today would keep the next from starting. */
export function resetWhiteList() {
  vlt.storage.remove(IS_WHITE_LIST_TAKE_EFFECT);
  if (!getUseWhiteList() || !isWhiteListUsedUp()) return;
  setUseWhiteList(false);
  vlt.event.emit(EventName.WHITELIST_STATE_CHANGED);
}

/** Whether these last seconds of the session have made use of it; on other platforms nobody knows. */
export function checkWhiteListTakeEffect(seconds: number): boolean | undefined {
  if (!getUseWhiteList() || !getCurrentActivity()) return false;
  if (AppContext.IS_ANDROID_PLATFORM) return VeltariSDK.handleQueryUseWhiteList(seconds);
  return AppContext.IS_IOS_PLATFORM ? getWhiteListTakeEffect() : undefined;
}

export const getLocalWhiteListStr = () => vlt.storage.get(NATIVE_WHITE_LIST);
export const getLocalWhiteListArray = () => (getLocalWhiteListStr() ?? '').split(';').filter(Boolean);

export const getWhiteListCostList = () => GameContext.serverConfig?.focus?.whitelistCost ?? [];
export const getWhitelistTitleName = () => {
  const isOldIos = AppContext.IS_IOS_PLATFORM && !AppContext.HAVE_IOS_PLATFORM_SCREEN_TIME_API;
  return i18n.t(`TrainingPage.whiteList.title.${isOldIos ? 'ios' : 'android'}`);
};
