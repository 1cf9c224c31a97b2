/**
 * What was done lately, under the names that the clients gave to their requests. Over a mobile network answers get lost:
 * whoever then asks once more is told what came of it, and pays once.
 */
import { current } from 'immer';
import { merge } from './grant';
import type { Gains } from './path';
import type { Account, State } from './state';

export interface Answered {
  name: string;
  reply: Gains;
}

/**
 * A client waits for one answer at a time, but it asks what came of a wish only when the line is back: by then the player
 * may have collected from all his houses, or played on another device.
 */
const KEPT = 20;
const NAME = /^[\w-]{1,99}$/;

export const findAnswer = (account: Account | undefined, name: unknown) =>
  account?.answered?.find((one) => one.name === name)?.reply;

/** With all that was given, also where the page of the client knows it without being told. */
export function keepAnswer({ account, headers, granted }: State, reply: Gains) {
  const { request: name } = headers;
  if (typeof name !== 'string' || !NAME.test(name)) return;
  const rewards = granted.length > 0 && { rewards: merge(granted) };
  const others = account.answered ? current(account.answered) : [];
  account.answered = [{ name, reply: { ...rewards, ...reply } }, ...others].slice(0, KEPT);
}
