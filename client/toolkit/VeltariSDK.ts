/**
 * Every request to the phone. Each row names the host's call on Android and on iOS, what is sent, and what happens
 * without a host. Nothing here waits: slow answers come as host events.
 */
import { AppContext } from '../core/AppContext';
import { features } from '../core/Features';
import { GameIdentifier } from '../core/GameIdentifier';
import type { EventKey } from '../framework/EventManager';
import { Logger } from '../framework/Logger';
import { vlt } from '../framework/vlt';
import { WaitingAlert } from '../framework/WaitingAlert';
import { focusHost } from './focusHost';
import { GameUtil } from './GameUtil';
import { HostEvent, nativeCallback } from './HostEvent';
import { ask, hosts, tell } from './nativeHost';
import { notificationHost } from './notificationHost';

const rawVersionBelow = (version: string) => GameUtil.versionCompareHandle(AppContext.getRawVersion(), version) < 0;

/** One callback hears an event once, however often it is registered. */
function register<Arg>(name: EventKey<Arg>) {
  return (callback: (name: string, arg: Arg) => void) => {
    vlt.event.off(name, callback);
    vlt.event.on(name, callback);
  };
}

const device = {
  Init() {
    Reflect.set(globalThis, 'nativeCallback', nativeCallback); // by this name the host finds it
    VeltariSDK.setEnvConfig();
    hosts.standIn.start?.();
  },
  setEnvConfig() {
    if (!rawVersionBelow('0.3.3')) tell('Utils.setEnvConfig', 'UtilsWrapper.setEnvConfig:', [AppContext.edition]);
  },
  initOtherSdk() {
    if (AppContext.IS_ANDROID_CHINA) tell('AppActivity.initOtherSdk', null, []);
  },
  hideNativeSplash: () => tell('AppActivity.hideSplash', null, [], () => hosts.standIn.hideNativeSplash?.()),
  getDeviceId: () => ask('Utils.getMyDeviceId', 'UtilsWrapper.getVendorIdentifier', [], () => ''),
  getBuildNumber: () => ask<string | null>('Utils.getAppVersionCode', 'UtilsWrapper.getBundleVersion', [], () => null),
  getAppRawVersion: () =>
    ask<string | null>('Utils.getAppVersionName', 'UtilsWrapper.getBundleShortVersion', [], () => null),
  getIosVersion: () => ask<string | undefined>(null, 'UtilsWrapper.getIosVersion', [], () => undefined),
  /** Android's API level. */
  getSdkVersion: () => ask('Utils.getSdkVersion', null, [], () => 0),
  getMobileType: () => ask('Utils.getMobileType', null, [], () => ''),
  getMachineName: () => ask('Utils.getMachineName', 'UtilsWrapper.getMachineName', [], () => ''),
  checkHasNotch: () => ask('Utils.hasNotch', 'UtilsWrapper.hasNotch', [], () => false),
  checkIsIpad: () => ask(null, 'UtilsWrapper.checkIsIpad', [], () => false),
  is24HourFormat: () =>
    ask('Utils.is24HourFormat', 'UtilsWrapper.is24HourFormat', [], () => hosts.standIn.is24HourFormat?.() ?? true),
  setStatusBarHidden: (hidden: boolean) =>
    tell('Utils.setStatusBarHidden', 'UtilsWrapper.setStatusBarHidden:', [hidden]),
  setKeepScreenOn(on: boolean) {
    try {
      AppContext.device.setKeepScreenOn(on);
    } catch (error) {
      Logger.e('setKeepScreenOn err: ', error);
    }
  },
  canKeepScreenOn: () => AppContext.device.canKeepScreenOn(),
};

const otherApps = {
  /** Addresses also come in texts of the server, so only those of the web are opened. */
  openUrl(url: string) {
    if (!/^https?:\/\//i.test(url)) return Logger.w('an address outside the web was not opened');
    try {
      tell('Utils.openUrl', null, [url], () => AppContext.device.openUrl(url));
    } catch (error) {
      Logger.e('openUrl err: ', error);
      AppContext.device.openUrl(url);
    }
  },
  openMarketApp: (packageName: string) => tell('Utils.openMarketApp', null, [packageName]),
  launchAppWithParams: (packageName: string, params: string) =>
    tell('Utils.launchAppWithParams', 'UtilsWrapper.launchApp:params:', [packageName, params]),
  checkAppExist: (packageName: string) =>
    ask('Utils.checkAppExist', 'UtilsWrapper.checkAppExist:', [packageName], () => false),
  /** Whether it worked: on phones it always does, and they do not tell. */
  async copyTextToClipboard(text: string): Promise<boolean> {
    const copy = async () => hosts.standIn.copyTextToClipboard?.(text) ?? false;
    const call = ['Utils.copyTextToClipboard', 'UtilsWrapper.copyTextToClipboard:'] as const;
    return (await ask<Promise<boolean> | undefined>(...call, [text], copy)) ?? true;
  },
  /** A file of the app's writable folder. */
  nativeShare: (fileName: string) =>
    tell('Utils.nativeShare', 'UtilsWrapper.nativeShare:', [fileName], () => hosts.standIn.nativeShare?.(fileName)),
  requestReview(openStorePage: boolean, onlyInner = false) {
    if (AppContext.IS_ANDROID_PLATFORM && openStorePage) return VeltariSDK.openUrl(GameIdentifier.getTapUrl());
    tell('Utils.requestReview', 'UtilsWrapper.requestReview:onlyInner:', [openStorePage, onlyInner]);
  },
  gotoSetting: () => tell(null, 'UtilsWrapper.gotoSetting', []),
  /** The app's icon then stands in the writable folder: dots of its name become "_", ".png" follows. */
  getAppIconByPackageName: (packageName: string) =>
    tell('Utils.getAppIconByPackageName', null, [packageName], () =>
      hosts.standIn.getAppIconByPackageName?.(packageName),
    ),
};

/** Where a service has no sign-out of its own, the account code hears at once that nobody is signed in. */
const signedOut = (type: string) => features.AccountManager.onAccountLogin?.('', type);

const BINDINGS: Readonly<Record<string, [android: string | null, ios: string | null]>> = {
  googlePlay: ['AccountHelperWrapper.bindAccount', null],
  facebook: ['FacebookHelperWrapper.bindAccount', null],
  tapTap: ['TapSdkWrapper.bindAccount', null],
  apple: [null, 'SignInWithAppleHelperWrapper.signInWithApple'],
  gameCenter: [null, 'AccountHelperWrapper.bindAccount:'],
};

const accounts = {
  getNativeAccountInfo: () =>
    tell('AccountHelperWrapper.signInSilentlyByGooglePlay', 'AccountHelperWrapper.signInSilentlyByGameCenter', []),
  bindAccount(type: string) {
    const [android, ios] = BINDINGS[type] ?? [null, null];
    tell(android, ios, type === 'apple' ? [] : [type]);
  },
  unbindAccount(type: string) {
    if (!AppContext.IS_ANDROID_PLATFORM) {
      const onlyAndroid = type === 'googlePlay' || type === 'facebook' || type === 'tapTap';
      if (!AppContext.IS_IOS_PLATFORM || !onlyAndroid) signedOut(type);
      return;
    }
    if (type === 'veltari' || type === 'tapTap') signedOut(type);
    if (type === 'googlePlay') tell('AccountHelperWrapper.unbindAccount', null, [type]);
    if (type === 'facebook') tell('FacebookHelperWrapper.unbindAccount', null, []);
    if (type === 'tapTap') tell('TapSdkWrapper.unbindAccount', null, []);
  },
};

const ads = {
  initAds: (mediation: string) =>
    tell(
      'AdMediatorWrapper.initAllAd',
      AppContext.isChinaServer ? 'AdMediatorWrapper.initAllAdsAtt:' : 'AdMediatorWrapper.initAllAds:',
      [mediation],
      () => hosts.standIn.initAds?.(),
    ),
  showRewardVideo: () =>
    tell('AdMediatorWrapper.showRewardAd', 'AdMediatorWrapper.showRewardAd', [], () =>
      hosts.standIn.showRewardVideo?.(),
    ),
  hasRewardVideoLoaded: () =>
    ask(
      'AdMediatorWrapper.hasRewardVideoLoaded',
      'AdMediatorWrapper.hasRewardVideoLoaded',
      [],
      () => hosts.standIn.hasRewardVideoLoaded?.() ?? false,
    ),
  reloadRewardAds: () =>
    tell('AdMediatorWrapper.reloadRewardAds', 'AdMediatorWrapper.reloadRewardVideo', [], () =>
      hosts.standIn.reloadRewardAds?.(),
    ),
  adTest: () => tell('AdMediatorWrapper.adTest', 'AdMediatorWrapper.runAdTest', []),
};

const analytics = {
  trackingInit(debug: boolean, gameKey: string, secretKey: string) {
    tell('TrackingSdkWrapper.initTracking', 'TrackingSdkWrapper.trackingInit:secretKey:enableDebug:', [
      gameKey,
      secretKey,
      debug,
    ]);
  },
  trackingLogEvent: (name: string) =>
    tell('TrackingSdkWrapper.logEvent', 'TrackingSdkWrapper.logEvent:', [name], () => hosts.standIn.track?.(name)),
  trackingLogEventWithParams: (name: string, params: object) =>
    tell(
      'TrackingSdkWrapper.logEventWithParam',
      'TrackingSdkWrapper.logEvent:withParams:',
      [name, JSON.stringify(params)],
      () => hosts.standIn.track?.(name, params),
    ),
  trackingLogEventWithValue(name: string, value: number) {
    if (rawVersionBelow('1.3.5')) return;
    tell('TrackingSdkWrapper.logEventWithValue', 'TrackingSdkWrapper.logEvent:withValue:', [name, value], () =>
      hosts.standIn.track?.(name, value),
    );
  },
  firebaseLogEvent: (name: string, params: string) =>
    tell('TrackingSdkWrapper.firebaseLogEvent', 'TrackingSdkWrapper.firebaseLogEvent:withParams:', [name, params], () =>
      hosts.standIn.track?.(name, params),
    ),
};

const store = {
  hasStore: () => Boolean(hosts.native ?? hosts.standIn.showNativePurchase),
  /** Answered by one of the three purchase events. */
  showNativePurchase(productId: string) {
    if (AppContext.IS_ANDROID_CHINA) return;
    tell('AppActivity.showNativePurchase', 'UtilsWrapper.showNativePurchase:', [productId], () => {
      if (hosts.standIn.showNativePurchase) hosts.standIn.showNativePurchase(productId);
      else WaitingAlert.close();
    });
  },
  /** Ids joined by ";". */
  queryDetailByProductIds: (productIds: string) =>
    tell('AppActivity.queryDetailByProductIds', 'UtilsWrapper.queryDetailByProductIds:', [productIds], () =>
      hosts.standIn.queryDetailByProductIds?.(productIds),
    ),
  taptapStartAntiAddictionLogic: (userId: string) => tell('TapSdkWrapper.startupAntiAddiction', null, [userId]),
};

const listeners = {
  RegisterActionScreenOn: register(HostEvent.ACTION_SCREEN_ON),
  RegisterActionScreenOff: register(HostEvent.ACTION_SCREEN_OFF),
  RegisterActionHome: register(HostEvent.ACTION_HOME),
  RegisterHadPasswordActionScreenOff: register(HostEvent.HAD_PASSWORD_ACTION_SCREEN_OFF),
  RegisterHadPasswordActionScreenPause: register(HostEvent.HAD_PASSWORD_ACTION_SCREEN_PRESENT),
  RegisterWindowsFocusChanged: register(HostEvent.WINDOWS_FOCUS_CHANGED),
  RegisterActionScreenPresent: register(HostEvent.ACTION_SCREEN_PRESENT),
  RegisterActionScreenPause: register(HostEvent.ACTION_SCREEN_ON_PAUSE),
  RegisterPopupWindowFail: register(HostEvent.POPUP_WINDOW_FAIL),
  RegisterDeviceFaceFlip: register(HostEvent.DEVICE_FACE_FLIP),
  RegisterReturnFromOtherApp: register(HostEvent.RETURN_FROM_OTHER_APP),
  RegisterExactAlarmAuthRefresh: register(HostEvent.ON_EXACT_ALARM_AUTH_REFRESH),
  RegisterContinueQueryUsage: register(HostEvent.CONTINUE_QUERY_USAGE),
  RegisterBackPressed(callback: () => void) {
    AppContext.device.onBackKey = callback;
  },
};

export const VeltariSDK = {
  ...HostEvent,
  ...device,
  ...otherApps,
  ...accounts,
  ...ads,
  ...analytics,
  ...store,
  ...notificationHost,
  ...focusHost,
  ...listeners,
};
