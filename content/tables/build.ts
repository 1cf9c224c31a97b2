/** Writes every design table in the format that the app loads: `npx tsx content/tables/build.ts`. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { tables } from './all';
import { compile } from './compile';

const folder = new URL('../../build/assets/tbl/', import.meta.url);
mkdirSync(folder, { recursive: true });
const shipped = tables.map(compile);
tables.forEach(({ name }, i) => {
  writeFileSync(new URL(`${name}.json`, folder), JSON.stringify(shipped[i]));
});
writeFileSync(new URL('../tbl.json', folder), JSON.stringify(Object.assign({}, ...shipped))); // all in one load
console.log(`${tables.length} tables`);
