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
/** So many devices may stay signed in to an account, and so many find it by themselves. */
const MOST = { tokens: 10, devices: 30 };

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
  open(state, id, 'tokens', hash(kind, token));
  return token;
}

export const linkDevice = (state: State, deviceId: string) =>
  open(state, state.id, 'devices', hash('device', deviceId));

/** The account keeps the names of what opens it, the newest first: the oldest of too many lead there no longer. */
function open(state: State, id: string, kind: keyof typeof MOST, name: string) {
  state.world.links[name] = id;
  const owner = state.take('accounts', id);
  if (!owner || owner[kind]?.[0] === name) return;
  const names = [name, ...(owner[kind] ?? []).filter((one) => one !== name)];
  for (const old of names.splice(MOST[kind])) unlink(state, id, old);
  owner[kind] = names;
}

/** Unless it leads to somebody else by now. */
export function unlink(state: State, id: string, name: string) {
  if (state.find('links', name) === id) state.world.links[name] = null;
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
