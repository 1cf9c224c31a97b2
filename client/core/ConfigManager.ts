import type { Row, TableName } from '../../content/tables/read';
import { forFocus } from '../../rules/tables';
import { AppContext } from './AppContext';

/** A table as it ships: `meta` names the columns in their order, rows hold them by number; column 1 is the id. */
interface ShippedTable {
  meta: Record<string, number>;
  values: readonly Readonly<Record<string, unknown>>[];
}

type Rows = ReadonlyMap<string, object>;

/** The design tables, as this edition has them. Rows are shared: read only. */
export class ConfigManager {
  private readonly shipped = new Map<string, ShippedTable>();
  private readonly built = new Map<string, Rows>();

  /** Takes in what `read` gives: assets, each holding tables by name. */
  async load(read: () => Promise<readonly object[]>) {
    const assets = await read();
    if (assets.length === 0) throw new Error('no design tables');
    for (const asset of assets) this.add(asset);
  }

  add(asset: object) {
    for (const [name, table] of Object.entries(asset)) {
      this.shipped.set(name, table);
      this.built.delete(name);
    }
  }

  /** All rows by id, in ascending order of their ids. */
  getAll<Name extends TableName>(name: Name): ReadonlyMap<string, Row<Name>> {
    return this.rows(name) as ReadonlyMap<string, Row<Name>>;
  }

  get<Name extends TableName>(name: Name, id: string | number | undefined): Row<Name> | undefined {
    return this.getAll(name).get(String(id));
  }

  /** The row with the smallest id. */
  getFirst<Name extends TableName>(name: Name): Row<Name> | undefined {
    return this.getAll(name).values().next().value;
  }

  getCount(name: TableName): number {
    return this.rows(name).size;
  }

  private rows(name: string): Rows {
    const isOwn = AppContext.IS_FOCUS_EDITION && this.shipped.has(`${name}_F`);
    const source = isOwn ? `${name}_F` : name;
    const known = this.built.get(source);
    if (known) return known;
    const table = this.shipped.get(source);
    if (!table) throw new Error(`no design table ${source}`);
    const rows = build(table);
    this.built.set(source, rows);
    return rows;
  }
}

function build({ meta, values }: ShippedTable): Rows {
  const fields = Object.keys(meta);
  const rows = values
    .filter((cells) => cells[1] !== undefined)
    .map((cells): [string, object] => {
      const row = Object.fromEntries(fields.map((field, i) => [field, cells[i + 1]]));
      return [String(cells[1]), AppContext.IS_FOCUS_EDITION ? forFocus(row) : row];
    });
  return new Map([...new Map(rows)].sort(([a], [b]) => Number(a) - Number(b)));
}
