import { AppContext } from '../core/AppContext';
import { GamePlatform } from '../core/Device';

export type HostValue = string | number | boolean;

/** The phone's own code around the game. Slow results come back later, as host events. */
export interface NativeHost {
  call<Result>(owner: string, method: string, args: readonly HostValue[]): Result;
}

/**
 * What plays the phone where there is none, as far as it can. An operation that it lacks has no effect and gives the
 * answer of a machine without a host.
 */
export interface StandIn {
  start?(): void;
  hideNativeSplash?(): void;
  is24HourFormat?(): boolean;
  copyTextToClipboard?(text: string): Promise<boolean>;
  nativeShare?(fileName: string): void;
  getAppIconByPackageName?(packageName: string): void;

  initAds?(): void;
  hasRewardVideoLoaded?(): boolean;
  showRewardVideo?(): void;
  reloadRewardAds?(): void;
  track?(name: string, detail?: unknown): void;

  showNativePurchase?(productId: string): void;
  queryDetailByProductIds?(productIds: string): void;

  initNotification?(): void;
  isNotificationEnable?(): boolean;
  /** The player has not been asked yet. */
  mayAskForNotices?(): boolean;
  getNoticeState?(): 'open' | 'blocked' | 'missing';
  canVibrate?(): boolean;
  /** `reminder` is how the player wants to hear of it; none for what may come quietly. */
  notify?(id: number, title: string, content: string, delaySeconds: number, reminder?: number): void;
  /** `scheduled` also takes back what has not been shown yet. */
  clearNotification?(id: number, scheduled: boolean): void;
  clearAllNotification?(): void;

  getBrightness?(): number;
  setBrightness?(value: number): void;
}

export const hosts: { native?: NativeHost; standIn: StandIn } = { standIn: {} };

/**
 * Asks the host, named as "Class.method" for Android and for iOS; `null` stands for a platform without this call.
 * There, and without a host, `otherwise` answers.
 */
export function ask<Result>(
  android: string | null,
  ios: string | null,
  args: readonly HostValue[],
  otherwise: () => Result,
): Result {
  const call = callFor(android, ios);
  if (!hosts.native || !call) return otherwise();
  const [owner = '', method = ''] = call.split('.');
  return hosts.native.call<Result>(owner, method, args);
}

export function tell(android: string | null, ios: string | null, args: readonly HostValue[], otherwise = () => {}) {
  ask<void>(android, ios, args, otherwise);
}

function callFor(android: string | null, ios: string | null) {
  if (AppContext.platform === GamePlatform.ANDROID) return android;
  return AppContext.platform === GamePlatform.IOS ? ios : null;
}
