/**
 * The server's clock was ahead for a while, and was set right. What was stamped meanwhile would stand still until that
 * time comes: it is set back by as much.
 */
import { original } from 'immer';
import { announcements } from './announcements';
import { localDay } from './local-day';
import type { State } from './state';

const MINUTE = 60_000;
/** Names of stamps; those in milliseconds and those in seconds differ by their size. */
const STAMP = /(At|Time|Timestamp|Forecast|^at|^start|^refresh)$/;
const LOCAL_DAY = /^day$|Day$/;
const SECONDS_BELOW = 1e11;
const DATE = /^\d{4}-\d\d-\d\dT/;

export function setStampsBack({ world, now }: State) {
  const accounts = Object.values(original(world.accounts) ?? {}); // as stored: this is the first thing that a turn does
  const ahead = Math.max(...accounts.map((one) => one?.requestedAt ?? 0)) - now;
  const isBehind = now < (announcements.at(-1)?.madeAt ?? 0); // a machine without a battery wakes up in the past
  if (ahead < MINUTE || isBehind) return;
  const right: Right = (time) => (time > now + ahead / 2 ? time - ahead : time);
  for (const account of Object.values(world.accounts)) {
    if (!account) continue;
    const { member, ...notes } = account;
    const today = localDay(now, account.timeOffset);
    for (const [name, day] of Object.entries(notes)) {
      if (LOCAL_DAY.test(name)) Reflect.set(account, name, Math.min(Number(day) || 0, today));
    }
    setBack(account, right, Object.keys(notes));
    setBack(member, right, ['currentActivity']); // bought time may lie ahead
  }
  for (const campaign of Object.values(world.campaigns)) if (campaign) setBack(campaign, right);
}

type Right = (time: number) => number;

function setBack(record: object, right: Right, keys = Object.keys(record), above = '') {
  for (const key of keys) {
    const value: unknown = Reflect.get(record, key);
    if (typeof value === 'object' && value) setBack(value, right, undefined, key);
    else if (STAMP.test(key) || STAMP.test(above)) {
      const stamp = rightStamp(value, right);
      if (stamp !== value) Reflect.set(record, key, stamp);
    }
  }
}

function rightStamp(value: unknown, right: Right) {
  if (typeof value === 'string' && DATE.test(value)) return new Date(right(Date.parse(value))).toISOString();
  if (typeof value !== 'number') return value;
  return value < SECONDS_BELOW ? right(value * 1000) / 1000 : right(value);
}
