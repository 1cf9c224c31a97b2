/** The machine that the app runs on. */
export enum GamePlatform {
  ANDROID = 0,
  IOS = 1,
  WECHAT = 2,
  /** Any browser, and runs without a screen. */
  Test = 3,
}

interface Size {
  width: number;
  height: number;
}

export interface Device {
  platform: GamePlatform;
  /** Runs in the phone's own host, not in a browser. */
  native: boolean;
  /** The system's language code, such as "zh-Hant-TW". */
  languageCode: string;
  systemVersion: string;
  /** For the login: how the app on the home screen gets to the account that the browser knows. */
  handOver?(): { code?: string; wantsCode?: boolean };
  /** The host's answers; nothing without a host. */
  deviceId(): string;
  rawVersion(): string | null;
  hasNotch(): boolean;
  /** Design pixels. */
  visibleSize(): Size;
  safeArea(): Size & { top: number };
  /** Scales the scene to the height of the screen instead of its width. */
  fitHeight(): void;
  frameRate: number;
  setKeepScreenOn(on: boolean): void;
  canKeepScreenOn(): boolean;
  openUrl(url: string): void;
  /** What the back key does. */
  onBackKey?: () => void;
  /** The files of the newest app, unless it is the one that runs. */
  findNewFiles(): Promise<readonly string[]>;
  /** Keeps them for the next start. Tells how far it has come, from 0 to 1. */
  fetchFiles(files: readonly string[], onProgress: (done: number) => void): Promise<void>;
  /** Starts the whole app afresh. */
  restart(): void;
  quit(): void;
}

/** A machine without a screen and without a host, as tests run on. */
export const headless: Device = {
  platform: GamePlatform.Test,
  native: false,
  languageCode: 'en',
  systemVersion: '',
  deviceId: () => '',
  rawVersion: () => null,
  hasNotch: () => false,
  visibleSize: () => ({ width: 750, height: 1334 }),
  safeArea: () => ({ width: 750, height: 1334, top: 0 }),
  fitHeight() {},
  frameRate: 60,
  setKeepScreenOn() {},
  canKeepScreenOn: () => true,
  openUrl() {},
  findNewFiles: async () => [],
  fetchFiles: async () => {},
  restart() {},
  quit() {},
};
