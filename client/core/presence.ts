/** What each request tells of the player himself: how long he has been here, and what he has read. */
import { vlt } from '../framework/vlt';
import { StorageItemKey } from './StorageItemKey';

/** Milliseconds without a sign of the app's being awake: then he was away. */
const BREAK = 60_000;

let since = 0;
let seen = 0;

/**
 * Milliseconds that he has been here since he came or the server last heard of him: all other time that it has counted
 * he was away, be it that the device slept. To be asked more often than every minute.
 */
export function getPresence(): number {
  const now = vlt.timer.now(); // nobody can set it
  if (now - seen > BREAK) since = now;
  seen = now;
  return now - since;
}
/** The server has heard of him, by the clock that only counts. */
export function noteHeard(at: number) {
  since = Math.max(since, at);
}

/** Tells the player's devices apart. Whoever knows it can do nothing with it. */
export function getDeviceName(): string {
  const { storage } = vlt;
  if (!storage.has(StorageItemKey.DEVICE_NAME)) {
    storage.set(StorageItemKey.DEVICE_NAME, Math.random().toString(36).slice(2, 10));
  }
  return storage.get(StorageItemKey.DEVICE_NAME, '');
}

/** What the server tells until it knows that it was read, by the time at which it was noted. */
export const getRead = () => vlt.storage.getJson<number[]>(StorageItemKey.NEWS_READ, []);
/** More than the server knew when it last answered: what it has told may be old news by now. */
export const hasReadMore = () => getRead().length > 0;
export const noteRead = (at: number) => vlt.storage.set(StorageItemKey.NEWS_READ, [...getRead(), at]);
export function forgetRead(known: readonly number[]) {
  const left = getRead().filter((at) => !known.includes(at));
  if (known.length) vlt.storage.set(StorageItemKey.NEWS_READ, left);
}
