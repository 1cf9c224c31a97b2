/** Keeps everything in a database that speaks PostgreSQL's protocol. Any number of servers may share it. */
import { setTimeout as wait } from 'node:timers/promises';
import postgres from 'postgres';
import type { Edition } from '../content/tables/read';
import { isFields } from './differences';
import { bringUpToDate } from './fresh';
import { frozen } from './frozen';
import { endBy, Misfortune } from './misfortune';
import { Recent } from './recent';
import type { Rows, Table } from './state';
import { getChanges, type Store, Unreachable, VERSION, type View } from './store';
import { refuseNewer, UPGRADES } from './upgrades';

interface Stored {
  key: string;
  /** Raised by each change; 0 of a row that is not there. */
  version: number;
  /** How many the row has been through. */
  upgrades: number;
  /** JSON. Nothing of what earlier releases have removed. */
  value: string | null;
}

/** A row as this server knows it, read when it is first needed. */
type Known = Pick<Stored, 'version'> & Partial<Stored> & { row?: Rows[Table] };

/** Most requests run once; those of newcomers, and of whoever asks for much that nobody here has used lately, some more. */
const MOST_RUNS = 30;
const MINUTE = 60_000;
/**
 * Milliseconds until a turn is given up, and by the database each question, too. A turn goes by the time at which it was
 * asked for: long after a newer one, it would turn everybody's clock back.
 */
const LONGEST = 20_000;
/** After that, too, the database would have said so: the line has died without a word, or there never was one. */
const SILENCE = LONGEST + 5000;

/** Seconds. Whatever was answered is stored by then; a database that stands still can't be waited for. */
const FAREWELL = 5;

/** In milliseconds. Without a pause of chance, turns that want the same row can fall into step, and one loses every time. */
const LONGEST_PAUSE = 10;

/** Another server was faster, or two of them have met: nothing was done. */
const CONFLICTS = ['40001', '40P01', '23505', '42P07', '42710'];

function connect(address: string) {
  const connection = { default_transaction_isolation: 'serializable', statement_timeout: LONGEST } as const;
  return postgres(address, { connection, onnotice: () => {} });
}

export class Database implements Store {
  private sql;
  private readonly table;
  private readonly ready;
  private readonly rows = new Recent<Known>();
  /** What the database's clock showed when this process began. */
  private begin = 0;
  private readonly watch;

  constructor(
    private readonly edition: Edition,
    private readonly address: string,
    name: string = edition,
    private readonly upgrades = UPGRADES,
  ) {
    this.sql = connect(address);
    this.table = this.sql(`quillmoor_${name}`);
    this.ready = this.prepare();
    this.ready.catch(() => {}); // the first turn tells
    const end = (error: unknown) => error instanceof Misfortune && endBy(error);
    this.watch = setInterval(() => void this.look().catch(end), MINUTE).unref();
  }

  /** All servers go by the database's clock. Between two looks at it this machine counts on, whatever its own one shows. */
  now() {
    return Math.floor(this.begin + performance.now());
  }

  private async setClock() {
    const asked = performance.now();
    const [shown] = await this.ask(() => this.sql`select extract(epoch from clock_timestamp()) * 1000 as time`);
    this.begin = Number(shown?.time) - (asked + performance.now()) / 2;
  }

  /** Another server may have begun to store what only a newer release can read. */
  private async look() {
    await this.setClock();
    const [known] = await this.ask(() => this.sql<Stored[]>`select * from ${this.table} where key = ${VERSION}`);
    refuseNewer(known?.upgrades ?? 0, this.upgrades);
    return known;
  }

  /** The turn trusts what is in memory. If that was out of date, nothing is saved and it runs again on what is true. */
  async run<Result>(turn: (rows: View) => Result): Promise<Result> {
    await this.ready;
    const lists = new Map<string, string[]>();
    const began = performance.now();
    for (let runs = 0; runs < MOST_RUNS; runs++) {
      if (performance.now() - began > LONGEST) throw new Unreachable('it has kept a request waiting for too long.');
      const read = new Map<string, Known>();
      const changed = new Map<string, Rows[Table] | undefined>();
      const missing = { rows: new Set<string>(), lists: [] as Promise<unknown>[] };
      const finish = attempt(() => turn(this.view(read, changed, lists, missing)));
      if (missing.rows.size || missing.lists.length) {
        await Promise.all([...missing.lists, this.fetch([...missing.rows])]);
      } else if (await this.commit(read, changed)) return finish();
    }
    throw new Error(
      `A request was given up after ${MOST_RUNS} runs: each met with changes, or asked for something else.`,
    );
  }

  /**
   * What is not in memory seems not to be there. The turn goes on without, and so tells what else it needs; whatever it
   * comes to is dropped, and it runs again when all of that has been fetched.
   */
  private view(
    read: Map<string, Known>,
    changed: Map<string, Rows[Table] | undefined>,
    lists: Map<string, string[]>,
    missing: { rows: Set<string>; lists: Promise<unknown>[] },
  ): View {
    return {
      get: <Name extends Table>(table: Name, id: string) => {
        const key = `${table}/${id}`;
        const known = this.rows.get(key);
        if (!known) {
          missing.rows.add(key);
          return undefined;
        }
        read.set(key, known);
        return this.parse(table, known) as Rows[Name] | undefined; // rows are only written under their own table's key
      },
      follow: (from, to, most) => {
        const name = `${from} ${to} ${most}`;
        const list = lists.get(name);
        if (!list) missing.lists.push(this.list(from, to, most).then((ids) => lists.set(name, ids)));
        return list ?? [];
      },
      save(before, after) {
        for (const { key, row } of getChanges(before, after)) changed.set(key, row);
      },
    };
  }

  /** Saves all changes if nobody else has changed what was read. Otherwise saves nothing and reads it anew. */
  private async commit(read: Map<string, Known>, changed: Map<string, Rows[Table] | undefined>) {
    const { sql, table } = this;
    const versions = [...read.values()].map(({ version }) => version);
    const stale = () => sql`
      select key from unnest(${[...read.keys()]}::text[], ${versions}::int[]) as read(key, version)
      left join ${table} as stored using (key) where coalesce(stored.version, 0) <> read.version`;
    const begin = Math.floor(Math.random() * 2 ** 30); // of new rows: who knew one that was removed can't take them for it
    const removed = [...changed.keys()].filter((key) => changed.get(key) === undefined);
    const kept = [...changed.keys()].filter((key) => changed.get(key) !== undefined);
    const values = kept.map((key) => JSON.stringify(changed.get(key)));
    const save = () => sql`
      with stale as (${stale()}), removed as (
        delete from ${table} where key = any(${removed}::text[]) and not exists (select from stale)
      ), saved as (
        insert into ${table} as stored
        select key, ${begin + 1}::int, ${this.upgrades.length}::int, value
        from unnest(${kept}::text[], ${values}::text[]) as changed(key, value)
        where not exists (select from stale)
        on conflict (key) do update
        set version = stored.version + 1, upgrades = excluded.upgrades, value = excluded.value
      ) select key from stale`;
    const keys = (await this.ask(changed.size ? save : stale)).map(({ key }) => String(key));
    if (keys.length) {
      await wait(Math.random() * LONGEST_PAUSE);
      await this.fetch(keys);
    } else for (const [key, row] of changed) this.keep(key, row, begin, read.get(key));
    return !keys.length;
  }

  private keep(key: string, row: Rows[Table] | undefined, begin: number, before?: Known) {
    if (before) this.rows.set(key, { version: row ? (before.version || begin) + 1 : 0, row });
    else this.rows.delete(key); // nobody has looked which version it replaced
  }

  private async fetch(keys: string[]) {
    if (!keys.length) return;
    const found = await this.ask(() => this.sql<Stored[]>`select * from ${this.table} where key = any(${keys})`);
    const stored = new Map(found.map((one) => [one.key, one]));
    for (const key of keys) {
      const row = stored.get(key) ?? { version: 0 };
      if (this.rows.get(key)?.version !== row.version) this.rows.set(key, row); // else another turn has read it already
    }
  }

  /** Fails for a row that is broken, or newer than this release. */
  private parse(table: Table, known: Known) {
    const { value, upgrades = 0 } = known;
    if (!value) return known.row;
    const row = JSON.parse(value);
    if (isFields(row)) bringUpToDate(this.edition, table, row, upgrades, this.upgrades);
    known.row = frozen(row);
    known.value = null;
    return known.row;
  }

  private async list(from: string, to: string, most: number) {
    const found = await this.ask(
      () => this.sql<Stored[]>`
        select * from ${this.table} where key >= ${`links/${from}`} and key < ${`links/${to}`} and value is not null
        order by key limit ${most}`,
    );
    return found.map(({ value }) => String(JSON.parse(value ?? '')));
  }

  private async prepare() {
    const { sql, table, upgrades } = this;
    await this.ask(
      () => sql`
        create table if not exists ${table} (
          key text collate "C" primary key, version int not null, upgrades int not null, value text
        )`,
    );
    const known = await this.look();
    if (known?.upgrades === upgrades.length) return;
    await this.ask(
      () => sql`
        insert into ${table} values (${VERSION}, 1, ${upgrades.length}, null)
        on conflict (key) do update set upgrades = excluded.upgrades`,
    );
  }

  private async ask<Result>(query: () => PromiseLike<Result>, tries = MOST_RUNS): Promise<Result> {
    const { sql } = this;
    const watch = setTimeout(() => this.leave(sql), SILENCE);
    try {
      return await query();
    } catch (error) {
      if (tries > 1 && error instanceof postgres.PostgresError && CONFLICTS.includes(error.code)) {
        return this.ask(query, tries - 1);
      }
      const isLeft = sql !== this.sql;
      throw new Unreachable(isLeft ? 'it does not answer, or takes no more connections.' : error);
    } finally {
      clearTimeout(watch);
    }
  }

  /** Whoever waits on these connections is let go, and asks again on new ones. */
  private leave(sql: postgres.Sql) {
    if (sql === this.sql) this.sql = connect(this.address);
    void sql.end({ timeout: 0 });
  }

  async close() {
    clearInterval(this.watch);
    await this.sql.end({ timeout: FAREWELL });
  }
}

function attempt<Result>(run: () => Result): () => Result {
  try {
    const result = run();
    return () => result;
  } catch (error) {
    return () => {
      throw error;
    };
  }
}
