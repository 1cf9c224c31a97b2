import Type from 'typebox';
import { forget } from '../forget';
import { linkOf, newToken } from '../keys';
import { ask, post } from '../path';
import { fail } from '../refusal';
import type { State } from '../state';

const SERVICES = ['facebook', 'weChat', 'gameCenter', 'googlePlay', 'apple', 'veltari', 'tapTap'];
const Service = Type.String({ maxLength: 20 });
const Proof = Type.String({ maxLength: 4096 });

/** Users of the companion app by their tokens, for trying out. */
const COMPANION_USERS: Readonly<Record<string, string>> = {
  'companion-token-1': 'user-1',
  'companion-token-2': 'user-2',
};

export const account = {
  '/account/connect': ask({ accountId: Proof, service: Service }, (state, { accountId, service }) =>
    bind(state, service, accountId),
  ),
  '/account/connectByToken': ask({ token: Proof }, (state, { token }) =>
    bind(state, 'veltari', Object.hasOwn(COMPANION_USERS, token) ? COMPANION_USERS[token] : ''),
  ),
  '/account/disconnect': post({ service: Service }, (state, { service }) => {
    if (!SERVICES.includes(service)) fail('invalidAccount');
    const accountId = state.member.account[service];
    if (!accountId) return;
    state.world.links[linkOf(service, accountId)] = null;
    delete state.member.account[service];
  }),
  /** For good: the page about privacy asks first. */
  '/account/delete': post({}, (state) => {
    forget(state);
    return undefined;
  }),
};

/**
 * Ids of accounts are no secrets, and whoever binds one gets the progress behind it. So they count only where the
 * server was told to trust them.
 */
function bind(state: State, service: string, accountId = '') {
  if (!accountId || !SERVICES.includes(service) || !state.game.trustsSignIns) fail('invalidAccount');
  const link = linkOf(service, accountId);
  const owner = state.find('links', link);
  if (owner && owner !== state.id) return { token: newToken(state, owner) };
  const { account } = state.member;
  if (account[service] && account[service] !== accountId) return; // the first one stays until it is unbound
  account[service] = accountId;
  state.world.links[link] = state.id;
}
