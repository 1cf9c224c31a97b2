import { onVisibility } from '../engine/visibility';
import { i18n } from '../framework/LanguageData';
import { HostEvent, nativeCallback } from '../toolkit/HostEvent';
import type { StandIn } from '../toolkit/nativeHost';
import { writableFolder } from '../toolkit/writableFolder';
import { copyText } from './clipboard';
import { type HostDialogs, testDialogs } from './dialogs';
import { closeNotices, showNotice } from './notices';
import { canVibrate, getAlert, prepareRinging, ring } from './ringing';

const CLIP_SECONDS = 5;
const VIDEO_LOADS_IN = 1000;
const KEPT_REPORTS = 200;
/** Timers of browsers hold for some weeks at most. */
const LONGEST_WAIT = 86_400_000;
/** What the test store asks for, by the end of the product's id. It takes no money. */
const PRICES: Readonly<Record<string, string>> = {
  gems300: '$4.99',
  gems680: '$9.99',
  gems1280: '$19.99',
  gems3280: '$49.99',
  gems6480: '$99.99',
};
const priceOf = (productId: string) => PRICES[productId.slice(productId.lastIndexOf('.') + 1)] ?? '$0.99';

export interface Notice {
  id: number;
  title: string;
  content: string;
  /** Milliseconds. */
  at: number;
  /** How it rings. */
  reminder?: number;
}

interface Options {
  dialogs?: HostDialogs;
  /** Lets players buy without paying. The server must be told so too. */
  testStore?: boolean;
}

/** Plays the phone in a browser. Like a phone, it never answers within the call. */
export class BrowserHost implements StandIn {
  /** What was reported to the analytics, newest last. */
  readonly reports: [name: string, detail?: unknown][] = [];
  /** Notifications to come. */
  readonly notices = new Map<number, Notice>();
  showNativePurchase?: (productId: string) => void;
  queryDetailByProductIds?: (productIds: string) => void;

  private readonly dialogs: HostDialogs;
  private videoReady = false;
  private brightness = 1;
  private readonly alarms = new Map<number, ReturnType<typeof setTimeout>>();

  constructor({ dialogs = testDialogs, testStore = false }: Options = {}) {
    this.dialogs = dialogs;
    if (!testStore) return;
    this.showNativePurchase = (productId) => void this.sell(productId);
    this.queryDetailByProductIds = (productIds) => {
      const prices = Object.fromEntries(productIds.split(';').map((id) => [id, priceOf(id)]));
      later(HostEvent.QUERY_PRODUCT_PRICE_SUCCESS, JSON.stringify(prices));
    };
  }

  /** Alarms stand still while the machine sleeps; what they wait for does not. */
  start() {
    const shown = () => {
      for (const notice of this.notices.values()) this.waitFor(notice);
    };
    onVisibility({ shown });
  }

  hideNativeSplash() {
    const splash = document.getElementById('splash');
    splash?.animate({ opacity: 0 }, 200).finished.then(() => splash.remove());
  }
  is24HourFormat() {
    return new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12 !== true;
  }
  async copyTextToClipboard(text: string) {
    const isCopied = await copyText(text);
    if (!isCopied) prompt(i18n.t('Tip.copyByHand'), text); // it stands there selected
    return isCopied;
  }

  async nativeShare(fileName: string) {
    const file = writableFolder.get(fileName);
    if (!file) return;
    const files = [new File([file], fileName, { type: file.type })];
    if (navigator.canShare?.({ files })) return navigator.share({ files }).catch(() => {}); // called off
    const link = Object.assign(document.createElement('a'), { href: URL.createObjectURL(file), download: fileName });
    link.click();
    URL.revokeObjectURL(link.href);
  }

  getAppIconByPackageName(packageName: string) {
    const canvas = Object.assign(document.createElement('canvas'), { width: 96, height: 96 });
    const pen = canvas.getContext('2d');
    if (!pen) return;
    const hue = [...packageName].reduce((sum, letter) => sum + letter.charCodeAt(0) * 37, 0) % 360;
    pen.fillStyle = `hsl(${hue} 55% 55%)`;
    pen.roundRect(4, 4, 88, 88, 20);
    pen.fill();
    pen.fillStyle = 'white';
    pen.font = 'bold 48px sans-serif';
    pen.textAlign = 'center';
    pen.fillText(packageName.split('.').at(-1)?.charAt(0).toUpperCase() ?? '', 48, 66);
    const bytes = Uint8Array.from(atob(canvas.toDataURL().split(',')[1] ?? ''), (letter) => letter.charCodeAt(0));
    writableFolder.set(`${packageName.replaceAll('.', '_')}.png`, new Blob([bytes], { type: 'image/png' }));
  }

  initAds() {
    this.reloadRewardAds();
  }
  reloadRewardAds() {
    setTimeout(() => {
      this.videoReady = true;
      nativeCallback(HostEvent.ADS_REWARD_VIDEO_LOADED);
    }, VIDEO_LOADS_IN);
  }
  hasRewardVideoLoaded() {
    return this.videoReady;
  }
  async showRewardVideo() {
    this.videoReady = false;
    if (await this.dialogs.playClip(CLIP_SECONDS)) nativeCallback(HostEvent.ADS_REWARD_VIDEO_ONREWARDED);
    nativeCallback(HostEvent.ADS_REWARD_VIDEO_CLOSED);
    this.reloadRewardAds();
  }

  track(name: string, detail?: unknown) {
    this.reports.push([name, detail]);
    if (this.reports.length > KEPT_REPORTS) this.reports.shift();
  }

  initNotification() {
    const tell = () => nativeCallback(HostEvent.ANDROID_13_NOTIFICATION_AUTH, String(this.isNotificationEnable()));
    if ('Notification' in globalThis) void Notification.requestPermission().then(tell);
  }
  mayAskForNotices() {
    return 'Notification' in globalThis && Notification.permission === 'default';
  }
  isNotificationEnable() {
    return 'Notification' in globalThis && Notification.permission === 'granted';
  }
  /** iPhones take notices only from apps that stand on the home screen. */
  getNoticeState() {
    if (!('Notification' in globalThis)) return 'missing';
    return this.isNotificationEnable() ? 'open' : 'blocked';
  }
  canVibrate = canVibrate;
  notify(id: number, title: string, content: string, delaySeconds: number, reminder?: number) {
    this.clearNotification(id, true);
    if (reminder) prepareRinging();
    const notice = { id, title, content, at: Date.now() + delaySeconds * 1000, reminder };
    this.notices.set(id, notice);
    this.waitFor(notice);
  }
  private waitFor(notice: Notice) {
    const left = notice.at - Date.now();
    const isFar = left > LONGEST_WAIT;
    clearTimeout(this.alarms.get(notice.id));
    this.alarms.set(
      notice.id,
      setTimeout(() => (isFar ? this.waitFor(notice) : this.show(notice)), isFar ? LONGEST_WAIT : left),
    );
  }
  private show({ id, title, content, reminder }: Notice) {
    this.notices.delete(id);
    if (reminder) void ring(reminder);
    if (this.isNotificationEnable()) showNotice(id, title, { body: content, ...(reminder && getAlert(reminder)) });
  }
  clearNotification(id: number, scheduled: boolean) {
    closeNotices(id);
    if (!scheduled) return;
    clearTimeout(this.alarms.get(id));
    this.alarms.delete(id);
    this.notices.delete(id);
  }
  clearAllNotification() {
    for (const id of this.alarms.keys()) this.clearNotification(id, true);
    closeNotices();
  }

  getBrightness() {
    return this.brightness;
  }
  /** From 0 to 1. */
  setBrightness(value: number) {
    this.brightness = value;
    const id = 'dimmed';
    const cover = document.getElementById(id) ?? Object.assign(document.createElement('div'), { id });
    cover.style.cssText = `position:fixed;inset:0;pointer-events:none;background:#000;opacity:${(1 - value) * 0.9}`;
    document.body.append(cover);
  }

  private async sell(productId: string) {
    const answer = await this.dialogs.buy(productId, priceOf(productId));
    if (answer === 'cancel') return nativeCallback(HostEvent.PURCHASE_CANCEL);
    if (answer === 'fail') return nativeCallback(HostEvent.PURCHASE_FAIL);
    const orderId = [...crypto.getRandomValues(new Uint32Array(4))].map((part) => part.toString(36)).join('');
    nativeCallback(HostEvent.PURCHASE_SUCCESS, encodeURIComponent(JSON.stringify({ productId, orderId })));
  }
}

const later = (name: string, data: string) => setTimeout(() => nativeCallback(name, data));
