/** Ids and tokens. */
import { createHash, randomInt, randomUUID } from 'node:crypto';
import type { State } from './state';
import type { Store } from './store';

const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789'; // none that is taken for another

/** Starts with a digit, so that it is never the name of anything that every object has. */
export function newId(length = 9) {
  const letters = Array.from({ length: length - 1 }, () => LETTERS[randomInt(LETTERS.length)]);
  return `${randomInt(1, 10)}${letters.join('')}`;
}

/** What opens an account is kept like a password. */
export function hash(kind: 'token' | 'device' | 'signIn' | 'order', secret: string) {
  return `${kind}-${createHash('sha256').update(secret).digest('hex')}`;
}

/** A new login token for a member. */
export function newToken(state: State, id = state.id) {
  const token = randomUUID() + randomUUID();
  state.world.links[hash('token', token)] = id;
  return token;
}

/** Whom the device that a login names belonged to last. A deleted member's is free for a new one. */
export function memberOfDevice(store: Store, body: unknown) {
  const device = typeof body === 'object' && body && 'deviceId' in body ? String(body.deviceId) : '';
  const id = device && store.get('links', hash('device', device));
  return id && store.get('accounts', id) ? id : undefined;
}

/** From 0 up to 1, by a source that nobody can foresee: it decides what players draw. */
export const secureRandom = () => randomInt(2 ** 47) / 2 ** 47;
