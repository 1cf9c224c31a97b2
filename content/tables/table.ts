/** What a cell of a design table can hold. Ids and references are decimal texts. */
export type CellValue = string | number | readonly string[] | readonly number[];

type Cells<Row> = { readonly [Field in keyof Row]: CellValue | undefined };

/** A design table as people write it: rows with named fields. The field `id` identifies a row. */
export interface DesignTable<Name extends string = string, Row = Readonly<Record<string, CellValue | undefined>>> {
  readonly name: Name;
  readonly id: string;
  readonly rows: readonly Row[];
}

/** Names a table and gives its rows one type, so that a forgotten field does not compile. */
export function table<Name extends string, Row extends Cells<Row>>(
  name: Name,
  id: keyof Row & string,
  rows: readonly Row[],
): DesignTable<Name, Row> {
  return { name, id, rows };
}
