/**
 * What was done lately, under the names that the clients gave to their requests. Over a mobile network answers get lost:
 * whoever then asks once more is told what came of it, and pays once.
 */
import type { IncomingHttpHeaders } from 'node:http';
import { current } from 'immer';
import type { Reply } from './path';
import type { Account } from './state';

export interface Answered {
  name: string;
  reply: Reply;
}

/** A client waits for one answer at a time, but a player may try other things before he tries the same again. */
const KEPT = 5;
const NAME = /^[\w-]{1,40}$/;

export const findAnswer = (account: Account | undefined, name: unknown) =>
  account?.answered?.find((one) => one.name === name)?.reply;

export function keepAnswer(account: Account, { request: name }: IncomingHttpHeaders, reply: Reply) {
  if (typeof name !== 'string' || !NAME.test(name)) return;
  const others = account.answered ? current(account.answered) : [];
  account.answered = [{ name, reply }, ...others].slice(0, KEPT);
}
