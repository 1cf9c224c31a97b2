/** Ids and tokens. */
import { createHash, randomInt } from 'node:crypto';
import type { IncomingHttpHeaders } from 'node:http';
import type { Edition } from '../content/tables/read';
import { readBrowserKey } from './browser-key';
import type { State, Table } from './state';
import type { View } from './store';

const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789'; // none that is taken for another
/** Nobody can guess one of these. */
const TOKEN_LENGTH = 40;
/** So many devices may stay signed in to an account. */
const TOKENS = 10;

/** Starts with a digit, so that it is never the name of anything that every object has. */
export function newId(random = secureRandom, length = 9) {
  const letters = Array.from({ length: length - 1 }, () => LETTERS[Math.floor(random() * LETTERS.length)]);
  return `${Math.floor(1 + random() * 9)}${letters.join('')}`;
}

/** One that no row of the table has. */
export function freeId(table: Table, rows: View, random: () => number): string {
  const id = newId(random);
  return rows.get(table, id) ? freeId(table, rows, random) : id;
}

/** What opens an account is kept like a password. */
export function hash(kind: 'token' | 'code' | 'device' | 'signIn' | 'order', secret: string) {
  return `${kind}-${createHash('sha256').update(secret).digest('hex')}`;
}

/** Leads from an account of a sign-in service to the member who has connected it. */
export const linkOf = (service: string, accountId: string) => hash('signIn', `${service} ${accountId}`);

/**
 * A new login token for a member, or a code that logs in once. The oldest of many ends: its device signs in anew, and a
 * thief cannot.
 */
export function newToken(state: State, id = state.id, kind: 'token' | 'code' = 'token') {
  const token = newId(state.random, TOKEN_LENGTH);
  const name = hash(kind, token);
  state.world.links[name] = id;
  const owner = state.take('accounts', id);
  if (!owner) return token;
  owner.tokens = [name, ...(owner.tokens ?? [])];
  for (const old of owner.tokens.splice(TOKENS)) state.world.links[old] = null;
  return token;
}

interface Login {
  body: unknown;
  headers: IncomingHttpHeaders;
}

/**
 * Whom a login without a token means: the one to whom its device belonged last, else the one whom its code or its
 * browser's cookie knows. What led to a deleted member is free for a new one.
 */
export function memberOfLogin(rows: View, { body, headers }: Login, edition: Edition) {
  const { deviceId = '', code = '' }: { deviceId?: string; code?: string } = Object(body);
  const { token } = readBrowserKey(headers, edition);
  for (const name of [hash('device', deviceId), hash('code', code), hash('token', token)]) {
    const id = rows.get('links', name);
    if (id && rows.get('accounts', id)) return id;
  }
}

/** From 0 up to 1, by a source that nobody can foresee: it decides what players draw. */
export const secureRandom = () => randomInt(2 ** 47) / 2 ** 47;
