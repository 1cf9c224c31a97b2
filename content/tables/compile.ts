import type { DesignTable } from './table';

/** A table as the app loads it: columns are numbered from 1, the id comes first. */
export interface ShippedTable {
  meta: Record<string, number>;
  values: Record<string, unknown>[];
}

export function compile({ name, id, rows }: DesignTable<string, object>): Record<string, ShippedTable> {
  const fields = [...new Set([id, ...rows.flatMap(Object.keys)])];
  const meta = Object.fromEntries(fields.map((field, i) => [field, i + 1]));
  const values = rows.map((row) =>
    Object.fromEntries(
      Object.entries(row)
        .filter(([, cell]) => cell !== undefined)
        .map(([field, cell]) => [meta[field], cell]),
    ),
  );
  return { [name]: { meta, values } };
}
