/** The design tables by name, for the server, the rules' tests and the balance; runs anywhere. */
import { forFocus } from '../../rules/tables';
import { tables } from './all';

type AnyTable = (typeof tables)[number];
export type TableName = AnyTable['name'];
export type Row<Name extends TableName> = Extract<AnyTable, { name: Name }>['rows'][number];
/** One map a table: rows by id, in ascending order of their ids. The rules read them so. */
export type TableMaps = { readonly [Name in TableName]: ReadonlyMap<string, Row<Name>> };
export type Edition = 'game' | 'focus';

/** A loop over names and rows keeps no types. */
const mapsOf = (rowOf: (row: object) => object) =>
  Object.fromEntries(tables.map((table) => [table.name, byId(table, rowOf)])) as object as TableMaps;
const editions = { game: mapsOf((row) => row), focus: forFocus(mapsOf(forFocus)) };

function byId({ id, rows }: { id: string; rows: readonly object[] }, rowOf: (row: object) => object) {
  const entries = rows.map((row): [string, object] => [String(Reflect.get(row, id)), rowOf(row)]);
  return new Map(entries.sort(([a], [b]) => Number(a) - Number(b)));
}

export const readTables = (edition: Edition = 'game') => editions[edition];
