import { features } from '../core/Features';
import { PageID } from '../core/PageID';
import { type EventKey, event } from '../framework/EventManager';
import { Logger } from '../framework/Logger';
import { vlt } from '../framework/vlt';

/** What the phone tells the app; heard on the event bus under these names. */
export const HostEvent = {
  THIRD_ACCOUNT_LOGIN: event<{ accountInfo: string }>('onThirdAccountLogin'),
  THIRD_ACCOUNT_ACTIVE_LOGIN: event<{ accountInfo: string }>('onThirdAccountActiveLogin'),
  OPEN_URL: event<string>('onOpenUrl'),
  ADS_REWARD_VIDEO_LOADED: event('onRewardedVideoLoaded'),
  ADS_REWARD_VIDEO_CLOSED: event('onRewardedVideoClosed'),
  ADS_REWARD_VIDEO_ONREWARDED: event('onRewarded'),
  ADS_REWARD_VIDEO_ERROR: event('onVideoAdError'),
  ON_AD_PAID_EVENT: event<string>('onAdPaidEvent'),
  ACTION_SCREEN_ON: event('actionScreenOn'),
  ACTION_SCREEN_OFF: event('actionScreenOff'),
  HAD_PASSWORD_ACTION_SCREEN_OFF: event('hadPasswordActionScreenOff'),
  ACTION_SCREEN_PRESENT: event('actionScreenPresent'),
  ACTION_HOME: event('actionHome'),
  HAD_PASSWORD_ACTION_SCREEN_PRESENT: event('hadPasswordActionScreenPresent'),
  ACTION_SCREEN_ON_PAUSE: event('actionScreenOnPause'),
  WINDOWS_FOCUS_CHANGED: event<{ hasFocusStr: string }>('onWindowFocusChanged'),
  POPUP_WINDOW_FAIL: event('popupWindowFail'),
  DEVICE_FACE_FLIP: event<{ flipRes: string }>('deviceFaceFlip'),
  APP_LIST_LOAD_SUCCESS: event<{ pkList: string }>('AppListLoadSuccess'),
  RETURN_FROM_OTHER_APP: event('onReturnFromOtherApp'),
  CONTINUE_QUERY_USAGE: event('continueQueryUsage'),
  ON_WHITELIST_APP_REFRESH: event<{ isPresented: string }>('onWhitelistAppRefresh'),
  ON_SCREEN_TIME_AUTH_REFRESH: event<{ isAuth: string }>('onScreenTimeAuthRefresh'),
  SHOW_GAME_WAITING_ALERT: event<string>('showGameWaitingAlert'),
  ANDROID_13_NOTIFICATION_AUTH: event<string>('android13NotificationAuth'),
  ON_EXACT_ALARM_AUTH_REFRESH: event<{ isAuth: string }>('onExactAlarmAuthRefresh'),
  TAPTAP_ANTI_ADDICTION_PASS: event('taptapAntiAddictionPass'),
  REMOTE_PUSH_TOKEN_RECEIVED: event<string>('remotePushTokenReceived'),
  PURCHASE_SUCCESS: event<{ receiptStr: string }>('onPurchasesSuccess'),
  PURCHASE_FAIL: event<object>('onPurchasesFail'),
  PURCHASE_CANCEL: event<object>('onPurchasesCancel'),
  QUERY_PRODUCT_PRICE_SUCCESS: event<{ productPrices: string }>('queryProductPriceSuccess'),
};

/** Events whose data reaches the listeners in a record, under this field, or as it is. */
const fields: ReadonlyMap<string, string | null> = new Map<string, string | null>([
  [HostEvent.THIRD_ACCOUNT_LOGIN, 'accountInfo'],
  [HostEvent.THIRD_ACCOUNT_ACTIVE_LOGIN, 'accountInfo'],
  [HostEvent.WINDOWS_FOCUS_CHANGED, 'hasFocusStr'],
  [HostEvent.DEVICE_FACE_FLIP, 'flipRes'],
  [HostEvent.APP_LIST_LOAD_SUCCESS, 'pkList'],
  [HostEvent.ON_WHITELIST_APP_REFRESH, 'isPresented'],
  [HostEvent.ON_SCREEN_TIME_AUTH_REFRESH, 'isAuth'],
  [HostEvent.ON_EXACT_ALARM_AUTH_REFRESH, 'isAuth'],
  [HostEvent.QUERY_PRODUCT_PRICE_SUCCESS, 'productPrices'],
  [HostEvent.OPEN_URL, null],
  [HostEvent.ANDROID_13_NOTIFICATION_AUTH, null],
  [HostEvent.REMOTE_PUSH_TOKEN_RECEIVED, null],
]);

/** These act instead of being passed on, or pass on something of their own. */
const special = new Map<string, (data: string) => void>([
  [HostEvent.ON_AD_PAID_EVENT, (data) => features.GoogleTaichiAdContext.onAdPaidEvent(data)],
  [
    HostEvent.SHOW_GAME_WAITING_ALERT,
    (data) => (data === 'true' ? vlt.ui.open(PageID.WaitingAlert) : vlt.ui.close(PageID.WaitingAlert)),
  ],
  [HostEvent.PURCHASE_SUCCESS, (data) => vlt.event.emit(HostEvent.PURCHASE_SUCCESS, { receiptStr: decoded(data) })],
  [HostEvent.PURCHASE_FAIL, () => vlt.event.emit(HostEvent.PURCHASE_FAIL, {})],
  [HostEvent.PURCHASE_CANCEL, () => vlt.event.emit(HostEvent.PURCHASE_CANCEL, {})],
]);

const known: ReadonlySet<string> = new Set(Object.values(HostEvent));

/** The phone's one way into the app. Names that the app does not know are ignored. */
export function nativeCallback(name: string, data = '') {
  const act = special.get(name);
  if (act) return act(data);
  if (!known.has(name)) return;
  const field = fields.get(name);
  const key: EventKey<unknown> = event<unknown>(name);
  if (field === undefined) vlt.event.emit(key);
  else vlt.event.emit(key, field === null ? data : { [field]: data });
}

/** A receipt is paid for: one that does not decode is passed on as it came. */
function decoded(receipt: string): string {
  try {
    return decodeURIComponent(receipt);
  } catch {
    Logger.w(`${HostEvent.PURCHASE_SUCCESS} came undecoded`);
    return receipt;
  }
}
