import { freeze } from 'immer';
import { open } from 'lmdb';
import type { Edition } from '../content/tables/read';
import { type Differ, differences, type Fields, isFields } from './differences';
import { fillUp } from './fresh';
import type { Rows, Table, World } from './state';
import { refuseNewer, UPGRADES, upgrade } from './upgrades';

const TABLES = ['accounts', 'campaigns', 'links', 'history'] as const satisfies Table[];

/** The entries of these are stored one by one: a request that changes a card does not write three hundred. */
const SPLIT: Record<Table, string[]> = {
  accounts: ['member', 'member.building'],
  campaigns: ['map', 'member'],
  links: [],
  history: [],
};

/** How many upgrades a row has been through; by itself, the most that any row has. Missing: none. */
const VERSION = '.version';

/** Rows live in memory; the file keeps them. A change is seen at once, and answered when it is on the disk. */
export class Store {
  private readonly db;
  private readonly rows = new Map<string, unknown>();
  /** Rows that have been brought up to date in memory only. */
  private readonly outdated = new Set<string>();
  private written: Promise<unknown> = Promise.resolve();

  /** Without a folder the rows are forgotten at the end. */
  constructor(
    private readonly edition: Edition,
    folder?: string,
    private readonly upgrades = UPGRADES,
  ) {
    this.db = folder ? open({ path: folder, encoding: 'json', overlappingSync: false }) : undefined;
    refuseNewer(Number(this.db?.get(VERSION) ?? 0), upgrades);
  }

  get<Name extends Table>(table: Name, id: string): Rows[Name] | undefined {
    const key = `${table}/${id}`;
    // A row that is gone is remembered as such: its file may still have it for a moment.
    const row = this.rows.has(key) ? this.rows.get(key) : freeze(this.read(table, key), true);
    if (row) this.rows.set(key, row);
    return row as Rows[Name] | undefined; // rows are only written under their own table's key
  }

  /** Every row of a table, whether in use or not. */
  all<Name extends Table>(table: Name): Rows[Name][] {
    const keys = [...this.rows.keys(), ...(this.db?.getKeys({ start: `${table}/`, end: `${table}0` }) ?? [])];
    const ids = keys.filter((key) => String(key).startsWith(`${table}/`)).map((key) => String(key).split('/')[1] ?? '');
    return [...new Set(ids)].map((id) => this.get(table, id)).filter((row) => row !== undefined);
  }

  /** Rows that are missing afterwards are removed. The rows of one call reach the disk together or not at all. */
  save(before: World, after: World, differ: Differ = differences) {
    for (const table of TABLES) {
      for (const id of new Set([...Object.keys(before[table]), ...Object.keys(after[table])])) {
        const row = after[table][id] ?? undefined;
        const key = `${table}/${id}`;
        if (table === 'links') this.write(key, row);
        else {
          const old = this.get(table, id);
          if (row === old) continue;
          const stored = this.outdated.delete(key) ? this.clear(key) : old;
          const parts = changedParts(stored, row, SPLIT[table], differ);
          for (const [path, part] of parts) this.write(`${key}/${path}`, part);
          if (!row) this.write(`${key}/${VERSION}`, undefined);
          else if (!stored) this.writeVersion(key);
        }
        this.rows.set(key, row);
      }
    }
    this.written.catch(() => process.exit(1)); // memory is ahead of a disk that refuses: start again from the disk
  }

  private write(key: string, value: unknown) {
    if (this.db) this.written = value === undefined ? this.db.remove(key) : this.db.put(key, value);
  }

  private writeVersion(key: string) {
    const version = this.upgrades.length;
    if (version) for (const place of [VERSION, `${key}/${VERSION}`]) this.write(place, version);
  }

  private read(table: Table, key: string) {
    if (table === 'links') return this.db?.get(key);
    const parts = [...(this.db?.getRange(partsOf(key)) ?? [])];
    if (!parts.length) return undefined;
    const row: Fields = {};
    let version = 0;
    for (const path of SPLIT[table]) put(row, path, {});
    for (const part of parts) {
      const path = String(part.key).slice(key.length + 1);
      if (path === VERSION) version = Number(part.value);
      else put(row, path, part.value);
    }
    const isUpgraded = upgrade(table, row, version, this.upgrades);
    if (fillUp(this.edition, table, row) || isUpgraded) this.outdated.add(key);
    return row;
  }

  /** The row is about to be written as a whole. */
  private clear(key: string) {
    for (const part of this.db?.getKeys(partsOf(key)) ?? []) this.write(String(part), undefined);
    return undefined;
  }

  /** Resolves when all that was saved so far is on the disk. */
  durable() {
    return this.written;
  }

  async close() {
    await this.db?.close();
  }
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
  const [old, now] = [isFields(before) ? before : {}, isFields(after) ? after : {}];
  const below = path && `${path}.`;
  return differ(old, now).flatMap((key) => changedParts(old[key], now[key], split, differ, below + key));
}

function put(row: Fields, path: string, value: unknown) {
  const fields = path.split('.');
  const last = fields.pop() ?? '';
  const holder = fields.reduce<unknown>((part, field) => (isFields(part) ? part[field] : undefined), row);
  if (isFields(holder)) holder[last] = value;
}
