import { type Device, GamePlatform } from '../core/Device';
import { onTop } from './dialogs';
import { fetchFiles, findNewFiles } from './release';

/** The drawing surface, which fits itself to the window. */
interface Surface {
  readonly width: number;
  readonly height: number;
  frameRate: number;
}

/** The browser as the machine that the app runs on. */
export function browserDevice(surface: Surface): Device {
  const device: Device = {
    platform: GamePlatform.Test,
    native: false,
    languageCode: navigator.language,
    systemVersion: '',
    handOver,
    deviceId: () => '',
    rawVersion: () => null,
    hasNotch: () => false,
    visibleSize: () => ({ width: surface.width, height: surface.height }),
    safeArea: () => ({ width: surface.width, height: surface.height, top: 0 }),
    fitHeight() {},
    get frameRate() {
      return surface.frameRate;
    },
    set frameRate(rate) {
      surface.frameRate = rate;
    },
    setKeepScreenOn: keepScreenOn,
    canKeepScreenOn,
    openUrl: (url) => open(url, '_blank', 'noopener'),
    findNewFiles,
    fetchFiles,
    restart,
    quit() {
      close(); // works only in a window that a script has opened
      location.replace('about:blank');
    },
  };
  listenForBack(() => (onTop.close ?? device.onBackKey)?.());
  return device;
}

/** True or false on an iPhone, nothing elsewhere. */
const isOnHomeScreen = () => (navigator as { standalone?: boolean }).standalone;

/** An iPhone keeps apart what its browser and the app on its home screen know: a code behind the address joins them. */
function handOver() {
  const code = isOnHomeScreen() && new URLSearchParams(location.hash.slice(1)).get('code');
  return code ? { code } : { ...(isOnHomeScreen() === false && { wantsCode: true }) };
}

/**
 * As soon as the server is there: until then the browser would show a page of its own, or one of a proxy, from which no
 * way leads back.
 */
export async function restart() {
  const ask = () => fetch(location.pathname, { method: 'HEAD', cache: 'no-store' }).catch(() => undefined);
  while (!(await ask())?.ok) await new Promise((done) => setTimeout(done, 1000));
  location.reload();
}

/** How often in a row one can go back without touching the page. */
const STEPS = 5;

/**
 * Escape and the browser's back button. For the latter, the page always keeps some steps of history to lose. Browsers
 * skip those that were laid without a touch.
 */
function listenForBack(goBack: () => void) {
  addEventListener('keydown', ({ key, repeat }) => key === 'Escape' && !repeat && goBack());
  let step = Number(history.state);
  addEventListener('pointerup', () => {
    while (step < STEPS) history.pushState(++step, '');
  });
  addEventListener('popstate', ({ state }) => {
    const isBack = Number(state) < step;
    step = Number(state);
    if (isBack) goBack();
  });
}

/** Not over plain http, and in an app on an iPhone's home screen only from iOS 18.4 on. */
function canKeepScreenOn() {
  const [, major = 99, minor = 0] = /iPhone OS (\d+)_(\d+)/.exec(navigator.userAgent) ?? [];
  const isTooOld = isOnHomeScreen() && Number(major) + Number(minor) / 10 < 18.4;
  return 'wakeLock' in navigator && !isTooOld;
}

let screenLock: Promise<WakeLockSentinel | undefined> | undefined;

function keepScreenOn(on: boolean) {
  document.removeEventListener('visibilitychange', lock);
  removeEventListener('pointerup', lock);
  void screenLock?.then((held) => held?.release());
  screenLock = undefined;
  if (!on) return;
  document.addEventListener('visibilitychange', lock); // the browser drops the lock whenever the page is hidden
  lock();
}

/** Some refuse it until the page was touched, and all of them on a low battery: each touch asks again. */
function lock() {
  if (document.visibilityState !== 'visible') return;
  removeEventListener('pointerup', lock);
  const asked = navigator.wakeLock?.request('screen').catch(() => {
    if (screenLock === asked) addEventListener('pointerup', lock);
    return undefined;
  });
  screenLock = asked;
}
