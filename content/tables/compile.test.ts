import { expect, test } from 'vitest';
import { tables } from './all';
import { compile } from './compile';

/** As the app reads a shipped table: field i, counted from 1, takes column i. */
function unpack({ meta, values }: ReturnType<typeof compile>[string]) {
  return values.map((entry) => Object.fromEntries(Object.keys(meta).map((field, i) => [field, entry[i + 1]])));
}

test('the app reads every row as it was written', () => {
  for (const table of tables) {
    const shipped = JSON.parse(JSON.stringify(compile(table)))[table.name];
    expect(Object.keys(shipped.meta)[0], table.name).toBe(table.id);
    expect(unpack(shipped), table.name).toEqual(JSON.parse(JSON.stringify(table.rows)));
  }
});
