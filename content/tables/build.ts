/** Writes every design table in the format that the app loads: `npx tsx content/tables/build.ts`. */
import { join } from 'node:path';
import { writeJson } from '../write';
import { tables } from './all';
import { compile } from './compile';

const folder = join(import.meta.dirname, '../../build/assets');
const shipped = tables.map(compile);
await Promise.all(tables.map(({ name }, i) => writeJson(`${folder}/tbl/${name}.json`, shipped[i])));
await writeJson(`${folder}/tbl.json`, Object.assign({}, ...shipped)); // all in one load
console.log(`${tables.length} tables`);
