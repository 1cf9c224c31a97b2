/**
 * An empty login makes an account. Whoever does nothing with it and has not looked in again the next day is forgotten
 * after a month: should he come back after all, he begins as he did the first time.
 */
import { unlink } from './keys';
import type { State } from './state';

export interface Visit {
  /** Milliseconds. */
  since: number;
  /** What leads to the account, as earlier releases note it: they can't do without. */
  links: string[];
}

const DAY = 86_400_000;
const KEPT_FOR = 30 * DAY;
/** What the app sends by itself. */
const LOOKS = ['/app/login', '/campaign/refresh', '/member/refresh', '/announcement/get', '/account/delete'];
/** Of so many whose time has come, some are chosen by chance: servers that share a database seldom meet over them. */
const CHOICE = 20;
const SHARE = 0.2;

const LIST = 'visit-';
const linkOf = (since: number, id = '') => `${LIST}${String(since).padStart(14, '0')}-${id}`;

/** Somebody new has come. He takes the place of some who came long ago. */
export function welcome(state: State) {
  const { account, world, now, id, game, random } = state;
  account.visit = { since: now, links: [] };
  world.links[linkOf(now, id)] = id;
  for (const old of game.store.follow(LIST, linkOf(now - KEPT_FOR), CHOICE)) if (random() < SHARE) forget(state, old);
}

/** Whoever has done something is no visitor any more. */
export function noteVisit(state: State, url: string) {
  const { visit } = state.account;
  if (visit && !(LOOKS.includes(url) && state.now - visit.since < DAY)) endVisit(state);
}

export function endVisit({ account, world, id }: State) {
  if (account.visit) world.links[linkOf(account.visit.since, id)] = null;
  delete account.visit;
}

function forget(state: State, id: string) {
  const account = state.find('accounts', id);
  if (!account?.visit) return;
  const { tokens = [], devices = [], visit } = account;
  const names = [...tokens, ...devices, ...visit.links, linkOf(visit.since, id)];
  for (const name of names) unlink(state, id, name);
  state.world.campaigns[account.campaignId] = undefined;
  state.world.accounts[id] = undefined;
}
