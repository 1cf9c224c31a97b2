import { findLanguage, isLanguage, type Language } from '../../rules/profile';
import { i18n } from '../framework/LanguageData';
import { notch } from '../framework/look/shapes';
import { vlt } from '../framework/vlt';
import { type Device, GamePlatform, headless } from './Device';
import { StorageItemKey } from './StorageItemKey';

export enum GameEdition {
  PURE = 1,
  FOCUS = 2,
  STEP = 3,
}

/** Frames a second. */
export enum GameFrameRate {
  DEFAULT = 60,
  MAX = 120,
}

/** What this build is. */
export interface EnvConfig {
  version: string;
  isDev: boolean;
  isChinaServer: boolean;
  edition: GameEdition;
  testDeviceId: string;
  /** Where to write to when something is wrong. */
  contact?: string;
  /** For developers: wait for a device id to be typed in, and talk to another server. */
  customLogin?: boolean;
  appLocalhost?: string;
}

const shipped: EnvConfig = {
  version: '1.4.1',
  isDev: false,
  isChinaServer: true,
  edition: GameEdition.PURE,
  testDeviceId: '',
};

const DESIGN_HEIGHT = 1334;
/** Height by width. Below the first a screen is wide; from the others on it is a long one. */
const WIDE_BELOW = 1.65;
const FULL_ANDROID = 2.07;
const FULL_BROWSER = 1.8;
const DEFAULT_SAFE_HEIGHT = 80;

/** Where the app runs and what it is. Filled once at start; later only the language and the test device change. */
export class AppContext {
  static language: Language = 'en';
  static device: Device = headless;
  private static env: EnvConfig = shipped;
  private static testDeviceId = '';
  private static startFrameRate = 0;
  private static nativeVersion?: string;

  static IS_WIDE_SCREEN = false;
  static IS_FULL_SCREEN = false;
  static TOP_SAFE_HEIGHT = 0;
  static VIEW_WIDTH = 0;
  static VIEW_HEIGHT = 0;
  static HEIGHT_SCALE = 1;

  /** Tells whether the texts of the language are there. */
  static async init(env: EnvConfig, device: Device): Promise<boolean> {
    AppContext.env = env;
    AppContext.device = device;
    AppContext.testDeviceId = env.testDeviceId || ownDeviceId();
    AppContext.nativeVersion = undefined;
    AppContext.language = device.platform === GamePlatform.WECHAT ? 'zh' : systemLanguage(device.languageCode);
    AppContext.initScreen();
    AppContext.startFrameRate = device.frameRate;
    AppContext.setFrameRate(GameFrameRate.MAX);
    return i18n.init(AppContext.language);
  }

  static get version() {
    return AppContext.env.version;
  }
  static get isDev() {
    return AppContext.env.isDev;
  }
  static get isChinaServer() {
    return AppContext.env.isChinaServer;
  }
  static get edition() {
    return AppContext.env.edition;
  }
  static get contact() {
    return AppContext.env.contact ?? '';
  }
  static get customLogin() {
    return AppContext.env.customLogin ?? false;
  }
  /** Whoever names a device means its player. */
  static get isDeviceGiven() {
    return AppContext.customLogin || AppContext.env.testDeviceId !== '';
  }
  static get localhost() {
    return AppContext.env.appLocalhost;
  }
  static get platform() {
    return AppContext.device.platform;
  }

  static get IS_ANDROID_PLATFORM() {
    return AppContext.platform === GamePlatform.ANDROID;
  }
  static get IS_IOS_PLATFORM() {
    return AppContext.platform === GamePlatform.IOS;
  }
  static get IS_WECHAT_PLATFORM() {
    return AppContext.platform === GamePlatform.WECHAT;
  }
  static get IS_TEST_PLATFORM() {
    return AppContext.platform === GamePlatform.Test;
  }
  static get IS_NATIVE_PLATFORM() {
    return AppContext.device.native;
  }
  static get IS_ANDROID_CHINA() {
    return AppContext.IS_ANDROID_PLATFORM && AppContext.isChinaServer;
  }
  static get HAVE_IOS_PLATFORM_SCREEN_TIME_API() {
    return AppContext.IS_IOS_PLATFORM && Number.parseInt(AppContext.device.systemVersion, 10) >= 16;
  }
  static get IS_PURE_EDITION() {
    return AppContext.edition === GameEdition.PURE;
  }
  static get IS_FOCUS_EDITION() {
    return AppContext.edition === GameEdition.FOCUS;
  }

  static get HALF_VIEW_WIDTH() {
    return AppContext.VIEW_WIDTH / 2;
  }
  static get HALF_VIEW_HEIGHT() {
    return AppContext.VIEW_HEIGHT / 2;
  }

  static isLanguageValid = isLanguage;

  /** The game font lacks the letters of one language. */
  static needEnFont() {
    return AppContext.language !== 'vn';
  }

  static getDeviceId(): string {
    if (AppContext.IS_TEST_PLATFORM) return AppContext.testDeviceId;
    return AppContext.IS_WECHAT_PLATFORM ? '' : AppContext.device.deviceId();
  }
  static getLoginDeviceId(): string {
    return AppContext.customLogin ? AppContext.testDeviceId : AppContext.getDeviceId();
  }
  static setTestDeviceId(id: string) {
    AppContext.testDeviceId = id;
  }
  /** Somebody may have cleared the browser's data and played on: the next start must find the same account. */
  static keepTestDeviceId() {
    const isLost = AppContext.IS_TEST_PLATFORM && !vlt.storage.has(StorageItemKey.CURRENT_DEVICE_ID);
    if (isLost) vlt.storage.set(StorageItemKey.CURRENT_DEVICE_ID, AppContext.testDeviceId);
  }

  /** The version of the installed app, which may be older than what it loaded. */
  static getRawVersion(): string {
    AppContext.nativeVersion ??= AppContext.device.rawVersion() || AppContext.version;
    return AppContext.nativeVersion;
  }

  /** Without a rate, the one at start. */
  static setFrameRate(rate = 0) {
    if (AppContext.IS_NATIVE_PLATFORM) AppContext.device.frameRate = rate || AppContext.startFrameRate;
  }

  private static initScreen() {
    const { device } = AppContext;
    const size = device.visibleSize();
    AppContext.IS_WIDE_SCREEN = size.height / size.width < WIDE_BELOW;
    if (AppContext.IS_WIDE_SCREEN) device.fitHeight();
    const { width, height } = device.visibleSize();
    AppContext.VIEW_WIDTH = width;
    AppContext.VIEW_HEIGHT = height;
    const { full, top } = AppContext.IS_WIDE_SCREEN ? { full: false, top: 0 } : safeArea(device);
    AppContext.IS_FULL_SCREEN = full;
    Object.assign(notch, full ? { top: 56, foot: 30 } : { top: 0, foot: 0 });
    AppContext.TOP_SAFE_HEIGHT = top;
    AppContext.HEIGHT_SCALE = AppContext.IS_WIDE_SCREEN ? 1 : height / DESIGN_HEIGHT;
  }
}

/** Names a browser from its first start on. It opens the account, so nobody may guess it. */
function ownDeviceId(): string {
  const known = vlt.storage.get(StorageItemKey.CURRENT_DEVICE_ID);
  if (known) return known;
  const id = [...crypto.getRandomValues(new Uint32Array(5))].map((part) => part.toString(36).padStart(7, '0')).join('');
  vlt.storage.set(StorageItemKey.CURRENT_DEVICE_ID, id);
  return id;
}

function safeArea(device: Device) {
  const { width, height } = device.visibleSize();
  if (!device.native) return { full: height / width > FULL_BROWSER, top: DEFAULT_SAFE_HEIGHT };
  if (device.platform === GamePlatform.IOS) {
    const safe = device.safeArea();
    return { full: safe.height < height, top: safe.top };
  }
  return { full: height / width >= FULL_ANDROID || device.hasNotch(), top: DEFAULT_SAFE_HEIGHT };
}

export const systemLanguage = (code: string): Language => findLanguage(code) ?? 'en';
