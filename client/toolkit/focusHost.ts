import { AppContext } from '../core/AppContext';
import { features } from '../core/Features';
import { HostEvent, nativeCallback } from './HostEvent';
import { ask, hosts, tell } from './nativeHost';

/** Stands for the permission request that asks to see how other apps are used. */
const USAGE_STAGE_PERMISSION_REQUEST_CODE = 1000;

/** Shown where no phone can list its apps: name and package of each. */
const SAMPLE_APPS = [
  'Notes:app.sample.notes',
  'Calendar:app.sample.calendar',
  'Dictionary:app.sample.dictionary',
  'Music:app.sample.music',
  'Maps:app.sample.maps',
  'Reader:app.sample.reader',
  'Phone:app.sample.phone',
].join(';');

/**
 * A phone knows what was in front while the app was not: a dark screen, an allowed app or another one. A browser only
 * knows that its page was hidden.
 */
const seesOtherApps = () => hosts.native !== undefined;

/** Android watches whether a focus session is left for another app. */
const watch = {
  isScreenOn: () => ask<boolean | undefined>('Utils.isScreenOn', null, [], () => undefined),
  hasUsageStatePermission: () => ask('Utils.checkUsageStatsPermission', null, [], () => false),
  applyUsageStatePermission: () => tell('Utils.applyUsageStatsPermission', null, [USAGE_STAGE_PERMISSION_REQUEST_CODE]),
  handleQueryUsageStats: (seconds: number) =>
    ask('Utils.handleQueryUsageStats', null, [Math.floor(seconds)], () => true),
  /** False when another app was used within these seconds. */
  handleLoginQueryUsageStats: (seconds: number) =>
    ask('Utils.handleLoginQueryUsageStats', null, [Math.floor(seconds)], () => true),
  handleQueryUseWhiteList: (seconds: number) =>
    ask('Utils.handleQueryUseWhiteList', null, [Math.floor(seconds)], () => false),
  /** The allowed apps, or none when the session allows none. */
  saveNativeWhiteList() {
    const { FocusController } = features;
    const allowed = FocusController.getUseWhiteList() ? FocusController.getLocalWhiteListStr() : '';
    tell('Utils.saveNativeWhiteList', null, [allowed ?? '']);
  },
  getPKList(languageCode: string) {
    if (AppContext.IS_TEST_PLATFORM) nativeCallback(HostEvent.APP_LIST_LOAD_SUCCESS, SAMPLE_APPS);
    else tell('Utils.getPKList', null, [languageCode]);
  },
  /** When the app was last seen to end: milliseconds, as text. */
  getOnDestroyLocal: () => ask('Utils.getOnDestroyLocal', null, [], () => ''),
  updateTrainCoolDownTime: (seconds: number) => tell('Utils.updateTrainCoolDownTime', null, [Math.floor(seconds)]),

  hasPopupWindowPermission: () => ask('Utils.checkPopupWindowPermission', null, [], () => AppContext.IS_TEST_PLATFORM),
  applyPopupWindowPermission: () => tell('Utils.applyPopupWindowPermission', null, []),
  setupPopupWindowInfo: (description: string, buttonText: string) =>
    tell('Utils.setupPopupWindowInfo', null, [description, buttonText]),
  initPopupWindowDescWord: (successText: string, failText: string) =>
    tell('Utils.initPopupWindowDescWord', null, [successText, failText]),
  /** True when no other app was seen in front. */
  checkPopupWindowAlarmSuccess: () => ask('Utils.checkPopupWindowAlarmSuccess', null, [], () => true),
  checkHeadsUpAlarmSuccess: () => ask('Utils.checkHeadsUpAlarmSuccess', null, [], () => true),
  resetPopupWindowTime: () => tell('Utils.resetPopupWindowTime', null, []),

  hasBatteryOptimizePermission: () => ask('Utils.checkBatteryOptimizePermission', null, [], () => false),
  applyBatteryOptimizePermission: () => tell('Utils.applyBatteryOptimizePermission', null, []),
  applyBatteryOptimizeSetting: () => tell('Utils.applyBatteryOptimizeSetting', null, []),
  checkBatteryPermissionValid: () => ask('Utils.checkBatteryPermissionValid', null, [], () => false),
  allowInBackground: () => tell('Utils.allowInBackground', null, []),
  hasNotificationUsePermission: () => ask('Utils.checkNotificationUsePermission', null, [], () => false),
  applyNotificationUsePermission: () => tell('Utils.applyNotificationUsePermission', null, []),
  addWindowFlags: () => tell('Utils.addWindowFlags', null, []),
  clearWindowFlags: () => tell('Utils.clearWindowFlags', null, []),
};

/** iOS shields the other apps, and tells when the phone lies on its face. */
const shield = {
  iosRequestScreenTimeAuth: () => tell(null, 'ScreenTimeWrapper.iosRequestScreenTimeAuth:', ['true']),
  iosShowSelectWhiteListApp: (position: string, size: string, texts: string) =>
    tell(null, 'ScreenTimeWrapper.iosShowSelectWhiteListApp:size:text:', [position, size, texts]),
  iosRemoveSelectWhiteListApp: () => tell(null, 'ScreenTimeWrapper.iosRemoveSelectWhiteListApp', []),
  iosStartWhiteListControl: (startSeconds: string, durationSeconds: string, useWhitelist: string) =>
    tell(null, 'ScreenTimeWrapper.iosStartWhiteListControl:cd:useWhitelist:', [
      startSeconds,
      durationSeconds,
      useWhitelist,
    ]),
  iosStopWhiteListControl: () => tell(null, 'ScreenTimeWrapper.iosStopWhiteListControl', []),
  iosGetWhiteListAppCount: () => ask(null, 'ScreenTimeWrapper.iosGetWhiteListAppCount', [], () => 0),

  initFlipManager: () => tell(null, 'UtilsWrapper.initFlipManager', []),
  stopFlipManager: () => tell(null, 'UtilsWrapper.stopFlipManager', []),
  getBrightness: () =>
    ask<number | undefined>(null, 'UtilsWrapper.getBrightness', [], () => hosts.standIn.getBrightness?.()),
  setBrightness: (value: number) =>
    tell(null, 'UtilsWrapper.setBrightness:', [String(value)], () => hosts.standIn.setBrightness?.(value)),
  startBgRefresh: () => tell(null, 'UtilsWrapper.startBgRefresh', []),
  endBgRefresh: () => tell(null, 'UtilsWrapper.endBgRefresh', []),
};

const sound = {
  setIosNormalAudioSession: () => tell(null, 'UtilsWrapper.setNormalAudioSession', []),
  /** Sound goes on while the app is hidden. */
  setIosFocusAudioSession: () => tell(null, 'UtilsWrapper.setFocusAudioSession', []),
  playLoopFocusMusic: (path: string, seconds: number) =>
    tell('Utils.playLoopMusic', 'UtilsWrapper.playLoopMusic:times:', [path, Math.floor(seconds)]),
  stopLoopNativeMusic: (clipName: string) =>
    tell('Utils.stopLoopMusic', 'UtilsWrapper.stopLoopMusic:', AppContext.IS_ANDROID_PLATFORM ? [] : [clipName]),
};

export const focusHost = { seesOtherApps, ...watch, ...shield, ...sound };
