/**
 * An empty login makes an account. Whoever does nothing with it and has not looked in again the next day is forgotten
 * after a month: should he come back after all, he begins as he did the first time.
 */
import type { State } from './state';

export interface Visit {
  /** Milliseconds. */
  since: number;
  /** What leads to the account: it is forgotten with it. */
  links: string[];
}

const DAY = 86_400_000;
const KEPT_FOR = 30 * DAY;
/** What the app sends by itself. */
const LOOKS = ['/app/login', '/campaign/refresh', '/member/refresh', '/announcement/get', '/account/delete'];
/** Of so many whose time has come, some are chosen by chance: servers that share a database seldom meet over them. */
const CHOICE = 20;
const SHARE = 0.2;

/** Each login adds one; those beyond lead to nobody once he is forgotten, which does no harm. */
const LINKS = 30;

const LIST = 'visit-';
const linkOf = (since: number, id = '') => `${LIST}${String(since).padStart(14, '0')}-${id}`;

/** Somebody new has come. He takes the place of some who came long ago. */
export function welcome(state: State) {
  const { account, world, now, id, game, random } = state;
  account.visit = { since: now, links: [] };
  world.links[linkOf(now, id)] = id;
  for (const old of game.store.follow(LIST, linkOf(now - KEPT_FOR), CHOICE)) if (random() < SHARE) forget(state, old);
}

/** Notes what leads to a visitor, until he has done something. */
export function noteVisit({ account, world, now, id }: State, url: string) {
  const { visit } = account;
  if (!visit) return;
  if (LOOKS.includes(url) && now - visit.since < DAY) {
    const links = Object.keys(world.links).filter((name) => world.links[name] === id);
    visit.links = [...new Set([...links, ...visit.links])].slice(0, LINKS);
    return;
  }
  world.links[linkOf(visit.since, id)] = null;
  delete account.visit;
}

function forget(state: State, id: string) {
  const account = state.find('accounts', id);
  if (!account?.visit) return;
  for (const link of account.visit.links) if (state.find('links', link) === id) state.world.links[link] = null;
  state.world.campaigns[account.campaignId] = undefined;
  state.world.accounts[id] = undefined;
}
