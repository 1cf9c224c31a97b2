/** The design tables by name, for the server, the rules' tests and the balance; runs anywhere. */
import { type Edition, forFocus } from '../../rules/tables';
import { tables } from './all';

type AnyTable = (typeof tables)[number];
/** What the focus edition has of its own stands there under its plain name. */
type Own = `${string}_F`;
type Plain<Fields> = { readonly [Name in keyof Fields as Exclude<Name, Own>]: Fields[Name] };
export type TableName = Exclude<AnyTable['name'], Own>;
/** A row of a table, with the fields that it was written with. */
export type Row<Name extends TableName> = Plain<Extract<AnyTable, { name: Name }>['rows'][number]>;
export type TableMaps = { readonly [Name in TableName]: ReadonlyMap<string, Row<Name>> };
export type { Edition };

/** A loop over names and rows keeps no types. */
const mapsOf = (rowOf: (row: object) => object) =>
  Object.fromEntries(tables.map((table) => [table.name, byId(table, rowOf)])) as object as TableMaps;
const editions = { game: mapsOf((row) => row), focus: forFocus(mapsOf(forFocus)) };

function byId({ id, rows }: { id: string; rows: readonly object[] }, rowOf: (row: object) => object) {
  const entries = rows.map((row): [string, object] => [String(Reflect.get(row, id)), rowOf(row)]);
  return new Map(entries.sort(([a], [b]) => Number(a) - Number(b)));
}

export const readTables = (edition: Edition = 'game') => editions[edition];

interface PlacedRow {
  /** "House 100001" */
  place: string;
  table: TableName;
  id: string;
  row: object;
  /** As the row's edition has them. */
  maps: TableMaps;
}

/** Each row as it is read. Of the focus edition's, those that are like the other's are left out. */
export function allRows(): PlacedRow[] {
  const { game, focus } = editions;
  const names = tables.map(({ name }) => name).filter((name): name is TableName => !name.endsWith('_F'));
  return names.flatMap((table) => [
    ...[...game[table]].map(([id, row]) => ({ place: `${table} ${id}`, table, id, row, maps: game })),
    ...[...focus[table]]
      .filter(([id, row]) => row !== game[table].get(id))
      .map(([id, row]) => ({ place: `${table} ${id} of the focus edition`, table, id, row, maps: focus })),
  ]);
}
