import type { IncomingHttpHeaders } from 'node:http';
import type { Edition, TableMaps } from '../content/tables/read';
import type { ICampaign, ICampaignEarning, IConsumable } from '../rules/campaign';
import type { IConfig } from '../rules/config';
import type { IHistoryDay, IHistoryLifetime } from '../rules/history';
import type { IMember } from '../rules/member';
import { clone } from '../rules/merge';
import type { Rulebook } from '../rules/tables';
import type { Sent } from './answer';
import type { FocusNotes } from './focus';
import type { Answered } from './lost-answers';
import type { Visit } from './onlookers';
import { fail } from './refusal';
import type { View } from './store';

/** Told with each answer until the client names it as read. */
export const NEWS = ['offlineEarning', 'timeJumpEarning'] as const;
export type News = (typeof NEWS)[number];

/** What the server keeps of a member: the record that the client knows, and what only the server knows. */
export interface Account {
  member: IMember;
  campaignId: string;
  /** Minutes, UTC minus the member's local time. */
  timeOffset: number;
  /** The local day for which the daily changes were made. */
  day: number;
  /** Milliseconds; 0 while the first request runs, and always of a neighbour, in whose name nobody asks. */
  requestedAt: number;
  /** What he held in his campaign then; only kept while others bring the town on. */
  leftWith?: IConsumable[];
  /** When the newest announcement that the member has read was made. */
  announcedAt: number;
  /** For remote notices; none are sent from here. */
  push?: { token: string; pushProvider: string };
  /** What is known of the running focus session beside its record. */
  focus?: FocusNotes;
  /** When the last focus session was paid for. */
  focusClaimedAt?: number;
  /** Seconds focused in the companion app and not yet taken over. */
  companionFocus?: number;
  /** The last local days with a completed focus challenge and with any focus; the latter ends a run of so many. */
  planDay?: number;
  focusDay?: number;
  focusRun?: number;
  /** The training plan of the week before, for a session that is claimed late. */
  lastPlan?: { days: number; streakWeek: number };
  lifetime?: IHistoryLifetime;
  /** How often each event has come in this campaign. */
  eventTimes?: Record<string, number>;
  /** The last prices in each city of this campaign, by material. */
  prices?: Record<string, Record<string, number[]>>;
  /** Seconds: when the next one would have come to the campaign that was left. A new land brings none earlier. */
  eventAt?: number;
  /** What opens it, hashed, the newest first. */
  tokens?: string[];
  /** What it opens for, hashed, the newest first: a device that has forgotten its token, or never had one. */
  devices?: string[];
  /** Those that opened the account whose place it has taken: what their devices remember is of somebody who is gone. */
  formerTokens?: string[];
  /** Piece by piece, what his record tells in one: he may have read of the first ones meanwhile. */
  owed?: Partial<Record<News, ICampaignEarning[]>>;
  /** How often today the earnings of an absence were doubled. */
  doubledTimes?: number;
  /** Where each scout was sent last. */
  journeys?: Record<string, number>;
  /** The highest tag id ever given out: the history knows tags by their ids. */
  lastTag?: number;
  /** The last one first. */
  answered?: Answered[];
  /** Of somebody who has done nothing yet. */
  visit?: Visit;
}

/**
 * The rows of the database. An id holds letters, digits and "-", and at least one digit. Rows outlive the release that
 * wrote them: "upgrades.ts" tells what a change to their records needs.
 */
export interface Rows {
  accounts: Account;
  campaigns: ICampaign;
  /**
   * What leads to an account (token, device, bound sign-in), hashed, to the account's id, and what lists open teams and
   * mere visitors to theirs; null once forgotten.
   */
  links: string | null;
  /** Days with focus by their two digits; a row for each member's month, named "member-YYYY-MM". */
  history: Record<string, IHistoryDay>;
}
/** Links come last: a database without them was never played on, and can be filled once more. */
export const TABLES = ['accounts', 'campaigns', 'history', 'links'] as const satisfies (keyof Rows)[];
export type Table = (typeof TABLES)[number];
/** What is `undefined` is to be removed. */
export type World = { [Name in Table]: Record<string, Rows[Name] | undefined> };
export const emptyWorld = (): World => ({ accounts: {}, campaigns: {}, links: {}, history: {} });

/** What is the same for all requests of one server. */
export interface Game {
  edition: Edition;
  tables: TableMaps;
  config: IConfig;
  /** The same for the rules. */
  book: Rulebook;
  store: View;
  /** From 0 up to 1. */
  random: () => number;
  /** Takes accounts of sign-in services without a proof: only to try them out. */
  trustsSignIns?: boolean;
  /** Takes the receipts of the browser's test store, for which nobody has paid. */
  testStore?: boolean;
}

/**
 * The caller of a request and all that the request may change. The records are drafts: they are changed in place, and
 * stored when the request succeeds. `of` gives the same view of a team mate.
 */
export class State {
  /** All as this client was last told of it; nothing for one who is to be told everything anyway. */
  told?: Sent;
  /** What the request gives to the caller, beside all that time has brought. */
  granted: IConsumable[] = [];
  /** Each step through a draft costs: these are taken once. */
  private readonly accounts;
  private readonly campaigns;

  constructor(
    readonly game: Game,
    readonly world: World,
    /** The member's short id. */
    readonly id: string,
    /** Milliseconds UTC; the campaign's clock runs alike. */
    readonly now: number,
    readonly headers: IncomingHttpHeaders,
  ) {
    this.accounts = world.accounts;
    this.campaigns = world.campaigns;
  }

  get edition() {
    return this.game.edition;
  }
  get tables() {
    return this.game.tables;
  }
  get config() {
    return this.game.config;
  }
  get book() {
    return this.game.book;
  }
  get random() {
    return this.game.random;
  }

  get account() {
    return this.accounts[this.id] ?? fail('noMember');
  }
  get member() {
    return this.account.member;
  }
  get campaign() {
    return this.campaigns[this.account.campaignId] ?? fail('campaignLost');
  }
  /** The caller's part of the campaign. */
  get own() {
    return this.campaign.member[this.id] ?? fail('notInCampaign');
  }

  /** A member of the same campaign. */
  of(shortId: string) {
    return new State(this.game, this.world, shortId, this.now, this.headers);
  }

  /** Any row, to read. */
  find<Name extends Table>(table: Name, id: string): Rows[Name] | undefined {
    return this.world[table][id] ?? this.game.store.get(table, id);
  }
  /** Any row, to change. Those of the campaign and its members are at hand anyway. */
  take<Name extends Table>(table: Name, id: string): Rows[Name] | undefined {
    const rows = this.world[table];
    const row = rows[id] ?? clone(this.game.store.get(table, id));
    if (row) Object.assign(rows, { [id]: row });
    return row;
  }
}
