/** The design tables by name, for the server, the rules' tests and the balance; runs anywhere. */
import { tables } from './all';

type AnyTable = (typeof tables)[number];
export type TableName = AnyTable['name'];
export type Row<Name extends TableName> = Extract<AnyTable, { name: Name }>['rows'][number];
/** One map a table: rows by id, in ascending order of their ids. The rules read them so. */
export type TableMaps = { readonly [Name in TableName]: ReadonlyMap<string, Row<Name>> };
export type Edition = 'game' | 'focus';

/** The focus edition keeps other rows for these, under the plain name. */
const OF_FOCUS = ['TutorialQuest', 'PurchaseConfig'];

const maps = Object.fromEntries(tables.map((table) => [table.name, byId(table)]));

function byId({ id, rows }: { id: string; rows: readonly object[] }) {
  const entries = rows.map((row): [string, object] => [String(Reflect.get(row, id)), row]);
  return new Map(entries.sort(([a], [b]) => Number(a) - Number(b)));
}

export function readTables(edition: Edition = 'game'): TableMaps {
  const others = edition === 'focus' ? OF_FOCUS.map((name) => [name, maps[`${name}_F`]]) : [];
  return { ...maps, ...Object.fromEntries(others) } as TableMaps; // a loop over names and rows keeps no types
}
