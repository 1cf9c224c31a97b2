import { type Database, open, type RangeOptions } from 'lmdb';
import type { Edition } from '../content/tables/read';
import { tellDamage } from './daily-copies';
import { type Differ, differences, type Fields, fieldsOf, isFields } from './differences';
import { bringUpToDate } from './fresh';
import { frozen } from './frozen';
import { endBy, Misfortune } from './misfortune';
import { Recent } from './recent';
import { type Rows, TABLES, type Table, type World } from './state';
import { refuseNewer, UPGRADES } from './upgrades';

/** The rows as a turn finds them. */
export interface View {
  get<Name extends Table>(table: Name, id: string): Rows[Name] | undefined;
  /** Where links lead, in the order of their names: the first ones from one name up to another. */
  follow(from: string, to: string, most: number): string[];
  /** Rows that are missing afterwards are removed. All of it lasts, or nothing. */
  save(before: World, after: World, differ?: Differ): void;
}

export interface Store {
  /**
   * Resolves when what the turn has saved will last. A turn may run several times until nobody else has changed what it
   * has read: it must not wait, nor leave any trace but what it saves and returns.
   */
  run<Result>(turn: (rows: View) => Result): Promise<Result>;
  /** Milliseconds UTC: the same for all servers that share the rows. */
  now(): number;
  close(): Promise<void>;
}

/** Nobody knows whether the turn was saved. */
export class Unreachable extends Error {
  constructor(cause: unknown) {
    super(`The database fails: ${cause instanceof Error ? cause.message : cause}`, { cause });
  }
}

/** What a turn has made, changed or removed. */
export function getChanges(before: World, after: World) {
  return TABLES.filter((table) => before[table] !== after[table]).flatMap((table) => {
    const ids = new Set([...Object.keys(before[table]), ...Object.keys(after[table])]);
    const rows = [...ids].map((id) => ({ table, id, key: `${table}/${id}`, row: after[table][id] ?? undefined }));
    return rows.filter(({ id, row }) => !row || row !== before[table][id]);
  });
}

/** The entries of these are stored one by one: a request that changes a card does not write three hundred. */
const SPLIT: Record<Table, string[]> = {
  accounts: ['member', 'member.building'],
  campaigns: ['map', 'member'],
  links: [],
  history: [],
};

/** Every row has these, near its beginning and its end. Where one is missing, what lay beside it must not seem new. */
const ENDS: Record<Table, string[]> = {
  accounts: ['campaignId', 'timeOffset'],
  campaigns: ['_id', 'type'],
  links: [],
  history: [],
};

/** How many upgrades a row has been through; by itself, the most that any row has. Missing: none. */
export const VERSION = '.version';

const FILE = {
  encoding: 'json',
  overlappingSync: false,
  eventTurnBatching: false,
  /**
   * Its types lack it. lmdb would keep its list of free pages in memory and store only what has changed of it: while
   * somebody reads, as for a copy, it loses track of where the rest stands, and that write fails or ends the process.
   */
  maxFreeSpaceToRetain: 0,
} as const;

/** Memory is ahead of the disk then: the server has to start again from there. */
const UNSTORED =
  'The disk stores nothing more, for the reason above: make room, or see whether it is broken, then start again. Whatever was answered is stored.';

/** Keeps everything in a folder that belongs to this process alone. A change is seen at once, and lasts soon after. */
export class FileStore implements Store, View {
  private readonly db;
  private readonly rows = new Recent<Rows[Table]>();
  /** What the file lacks yet, or has still though it is gone. */
  private readonly unwritten = new Map<string, Rows[Table] | undefined>();
  /** Rows that have been brought up to date in memory only. */
  private readonly outdated = new WeakSet<object>();
  /** Entries of the file as the next transaction will leave them. */
  private entries = new Map<string, unknown>();
  private next?: Promise<void>;
  private written: Promise<void> = Promise.resolve();
  private copied?: Promise<void>;
  /** At the start: nothing is stored yet that the release before this one can't read. */
  readonly isOfEarlierRelease: boolean;

  /** Without a folder nothing is ever written, and all is forgotten at the end. */
  constructor(
    private readonly edition: Edition,
    private readonly folder = '',
    private readonly upgrades = UPGRADES,
  ) {
    this.db = folder ? open({ path: folder, ...FILE }) : undefined;
    const version = Number(this.look((db) => db.get(VERSION)) ?? 0);
    refuseNewer(version, upgrades);
    this.isOfEarlierRelease =
      version < upgrades.length && Boolean(this.look((db) => [...db.getKeys({ limit: 1 })].length));
  }

  now() {
    return Date.now();
  }

  async run<Result>(turn: (rows: View) => Result) {
    const result = turn(this);
    await this.written;
    return result;
  }

  get<Name extends Table>(table: Name, id: string): Rows[Name] | undefined {
    const key = `${table}/${id}`;
    const row = this.unwritten.has(key) ? this.unwritten.get(key) : (this.rows.get(key) ?? this.read(table, key));
    return row as Rows[Name] | undefined; // rows are only written under their own table's key
  }

  follow(from: string, to: string, most: number): string[] {
    const [start, end] = [`links/${from}`, `links/${to}`];
    const changed = [...this.unwritten.keys()].filter((key) => key >= start && key < end);
    const stored = this.look((db) => [...db.getKeys({ start, end, limit: most + changed.length })]) ?? [];
    const keys = [...new Set([...changed, ...stored.map(String)])].sort();
    return keys.flatMap((key) => this.get('links', key.slice('links/'.length)) ?? []).slice(0, most);
  }

  save(before: World, after: World, differ: Differ = differences) {
    const changes = getChanges(before, after);
    for (const { table, id, key, row } of changes) {
      const old = this.get(table, id);
      if (row === old) continue;
      if (table === 'links') this.write(key, row);
      else {
        const stored = typeof old === 'object' && old && this.outdated.has(old) ? this.clear(key) : old;
        const parts = changedParts(stored, row, SPLIT[table], differ);
        for (const [path, part] of parts) this.write(`${key}/${path}`, part);
        if (!row) this.write(`${key}/${VERSION}`, undefined);
        else if (!stored) this.writeVersion(key);
      }
      this.unwritten.set(key, row);
      if (row) this.rows.set(key, row);
      else this.rows.delete(key);
    }
    if (this.db && changes.length) this.written = this.next ??= this.writeAll(this.db, this.written);
  }

  /** One transaction after the other: each takes all that was saved during the one before, and may fail once. */
  private async writeAll(db: Database, before: Promise<void>) {
    await before;
    const { entries } = this;
    const rows = [...this.unwritten];
    this.entries = new Map();
    this.next = undefined;
    const write = () =>
      db.batch(() => {
        for (const [key, value] of entries) value === undefined ? db.remove(key) : db.put(key, value);
      });
    await write().catch(({ commitError }) => {
      commitError?.catch(() => {}); // lmdb has printed it
      return write().catch(() => endBy(new Misfortune(UNSTORED)));
    });
    for (const [key, row] of rows) if (this.unwritten.get(key) === row) this.unwritten.delete(key);
  }

  private write(key: string, value: unknown) {
    if (this.db) this.entries.set(key, value);
  }

  private writeVersion(key: string) {
    const version = this.upgrades.length;
    if (version) for (const place of [VERSION, `${key}/${VERSION}`]) this.write(place, version);
  }

  private read(table: Table, key: string): Rows[Table] | undefined {
    const row = frozen(table === 'links' ? this.look((db) => db.get(key)) : this.readParts(table, key));
    if (row) this.rows.set(key, row);
    else if (this.look((db) => isTorn(db, key))) throw tellDamage(this.folder);
    return row;
  }

  private readParts(table: Exclude<Table, 'links'>, key: string) {
    const parts = this.look((db) => [...db.getRange(partsOf(key))]);
    if (!parts?.length) return undefined;
    const row: Fields = {};
    let version = 0;
    for (const path of SPLIT[table]) put(row, path, {});
    for (const part of parts) {
      const path = String(part.key).slice(key.length + 1);
      if (path === VERSION) version = Number(part.value);
      else put(row, path, part.value);
    }
    if (!ENDS[table].every((path) => path in row)) throw tellDamage(this.folder);
    if (bringUpToDate(this.edition, table, row, version, this.upgrades)) this.outdated.add(row);
    return row;
  }

  /** The row is about to be written as a whole. */
  private clear(key: string) {
    for (const part of this.look((db) => [...db.getKeys(partsOf(key))]) ?? []) this.write(String(part), undefined);
    return undefined;
  }

  /** A file that is damaged in one place soon fails everywhere: the server ends, and the next one looks through all of it. */
  private look<Found>(read: (db: Database) => Found) {
    try {
      return this.db && read(this.db);
    } catch (error) {
      if (isDamage(error)) endBy(tellDamage(this.folder));
      throw error;
    }
  }

  async copyTo(folder: string) {
    this.copied = this.db?.backup(folder, false);
    await this.copied;
  }

  async close() {
    await this.written;
    await this.copied?.catch(() => {});
    await this.db?.close();
  }
}

/** What lmdb says of pages that are gone, are no pages, or have ended the reading before. */
const DAMAGES = [-30_797, -30_796, -30_782];
/** What makes no sense as a value, or as a key. */
const NONSENSE = [SyntaxError, TypeError, RangeError];
const isDamage = (error: unknown) =>
  NONSENSE.some((kind) => error instanceof kind) ||
  (error instanceof Error && 'code' in error && DAMAGES.includes(Number(error.code)));

/**
 * Where a page is spoilt, what lay there may seem never to have been. What is found beside its place, and what ought to be
 * there, don't agree then.
 */
function isTorn(db: Database, key: string) {
  const find = (place: RangeOptions) => [...db.getKeys({ ...place, limit: 1 })].map(String);
  const [[first = '~'], [before = '~']] = [find({}), find({ start: key, reverse: true })];
  const [[last = ''], [after = '']] = [find({ reverse: true }), find({ start: key })];
  return first < key !== before < key || last > key !== after > key;
}

const partsOf = (key: string) => ({ start: `${key}/`, end: `${key}0` });

/** What is stored by itself and has changed: its path, and what is there now. */
function changedParts(
  before: unknown,
  after: unknown,
  split: string[],
  differ: Differ,
  path = '',
): [path: string, value: unknown][] {
  if (before === after) return [];
  if (path && !split.includes(path)) return [[path, after]];
  const [old, now] = [fieldsOf(before), fieldsOf(after)];
  const below = path && `${path}.`;
  return differ(old, now).flatMap((key) => changedParts(old[key], now[key], split, differ, below + key));
}

function put(row: Fields, path: string, value: unknown) {
  const fields = path.split('.');
  const last = fields.pop() ?? '';
  const holder = fields.reduce<unknown>((part, field) => (isFields(part) ? part[field] : undefined), row);
  if (isFields(holder)) holder[last] = value;
}
