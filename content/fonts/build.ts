/** Puts the faces that the app writes with into `build/assets/fonts`, and a list of who writes which language. */
import { cp, mkdir, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { join } from 'node:path';

interface Face {
  family: string;
  weight: number;
  /** Files of the font package; each has letters that the others lack. */
  parts: readonly string[];
  languages: readonly string[];
}

/** Round and bold, each the closest to the first one. Vietnamese is written in the system's own bold face. */
const faces: readonly Face[] = [
  {
    family: 'fredoka',
    weight: 600,
    parts: ['latin', 'latin-ext'],
    languages: ['en', 'fr', 'de', 'it', 'es', 'pt'],
  },
  {
    family: 'm-plus-rounded-1c',
    weight: 800,
    parts: ['latin', 'latin-ext', 'cyrillic'],
    languages: ['tr', 'ru'],
  },
  { family: 'm-plus-rounded-1c', weight: 800, parts: ['latin', 'japanese'], languages: ['ja'] },
  { family: 'jua', weight: 400, parts: ['latin', 'korean'], languages: ['ko'] },
  { family: 'zcool-kuaile', weight: 400, parts: ['latin', 'chinese-simplified'], languages: ['zh'] },
  { family: 'chiron-goround-tc', weight: 700, parts: ['latin', 'chinese-traditional'], languages: ['zh-tw'] },
];

const target = join(import.meta.dirname, '../../build/assets/fonts');
const find = createRequire(import.meta.url);
await mkdir(target, { recursive: true });

const list: Record<string, { family: string; weight: number; files: string[] }> = {};
for (const { family, weight, parts, languages } of faces) {
  const files = parts.map((part) => `${family}-${part}-${weight}-normal.woff2`);
  for (const file of files) await cp(find.resolve(`@fontsource/${family}/files/${file}`), join(target, file));
  for (const language of languages) list[language] = { family, weight, files };
}
await writeFile(join(target, '../fonts.json'), JSON.stringify(list));
console.log(`${faces.length} faces`);
