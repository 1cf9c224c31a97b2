/** Puts the faces that the app writes with into `build/assets/fonts`, and a list of who writes which language. */
import { cp, mkdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import subset from 'subset-font';
import { digest } from '../art/cache';
import { writeJson } from '../write';

interface Face {
  family: string;
  weight: number;
  /** Files of the font package; each has letters that the others lack. */
  parts: readonly string[];
  /** Letters of our texts that only smaller files of the package have, by file. */
  strays?: Readonly<Record<string, string>>;
  languages: readonly string[];
  /** Whose letters and figures it takes, where its own are hard to read. */
  borrowed?: string;
}

/** Has the letters of "Tiếng Việt" in which the first face would lay one accent over the other. */
const VIETNAMESE = 'm-plus-rounded-1c-vietnamese-800-normal.woff2';

/** Round and bold, each the closest to the first one. */
const faces: readonly Face[] = [
  {
    family: 'fredoka',
    weight: 600,
    parts: ['latin', 'latin-ext'],
    languages: ['en', 'fr', 'de', 'it', 'es', 'pt'],
    borrowed: `names-${VIETNAMESE}`,
  },
  {
    family: 'm-plus-rounded-1c',
    weight: 800,
    parts: ['latin', 'latin-ext', 'cyrillic'],
    languages: ['tr', 'ru'],
  },
  { family: 'm-plus-rounded-1c', weight: 800, parts: ['latin', 'latin-ext', 'vietnamese'], languages: ['vn'] },
  { family: 'm-plus-rounded-1c', weight: 800, parts: ['latin', 'japanese'], languages: ['ja'] },
  { family: 'jua', weight: 400, parts: ['latin', 'korean'], languages: ['ko'] },
  {
    family: 'zcool-kuaile',
    weight: 400,
    parts: ['chinese-simplified'],
    languages: ['zh'],
    borrowed: 'fredoka-latin-600-normal.woff2',
  },
  {
    family: 'chiron-goround-tc',
    weight: 700,
    parts: ['latin', 'chinese-traditional'],
    strays: { 58: '獁', 119: '；', 122: '！？（）', 123: '，：' },
    languages: ['zh-tw'],
  },
];

/** Languages name themselves in their own letters, whichever is spoken: these few are always there. */
const NAMES = [
  { file: 'chiron-goround-tc-chinese-traditional-700-normal.woff2', letters: '简体中文繁體簡日本語' },
  { file: 'jua-korean-400-normal.woff2', letters: '한국어' },
  { file: 'm-plus-rounded-1c-cyrillic-800-normal.woff2', letters: 'Руский' },
  { file: VIETNAMESE, letters: 'ếệ' },
];

const target = join(import.meta.dirname, '../../build/assets/fonts');
const find = createRequire(import.meta.url);
await rm(target, { recursive: true, force: true });
await mkdir(target, { recursive: true });

/** These letters alone. */
async function pick(letters: string, file: string, name = file) {
  const few = await subset(await readFile(join(target, file)), letters, { targetFormat: 'woff2' });
  await writeFile(join(target, name), few);
}

const list: Record<string, { family: string; weight: number; files: string[] }> = {};
for (const { family, weight, parts, strays = {}, languages, borrowed = [] } of faces) {
  const fileOf = (part: string) => `${family}-${part}-${weight}-normal.woff2`;
  const files = [...parts, ...Object.keys(strays)].map(fileOf);
  for (const file of files) await cp(find.resolve(`@fontsource/${family}/files/${file}`), join(target, file));
  for (const [part, letters] of Object.entries(strays)) await pick(letters, fileOf(part));
  for (const language of languages) list[language] = { family, weight, files: files.concat(borrowed) };
}
const names = { family: 'names', weight: 600, files: NAMES.map(({ file }) => `names-${file}`) };
for (const { file, letters } of NAMES) await pick(letters, file, `names-${file}`);
list.names = names;

/** Named after what it holds, too: no browser has to ask whether it still does. */
async function mark(file: string) {
  const content = await readFile(join(target, file));
  const marked = file.replace('woff2', `${digest(content).slice(0, 8)}.woff2`);
  await rename(join(target, file), join(target, marked));
  return marked;
}
const marked: Record<string, string> = {};
for (const file of new Set(Object.values(list).flatMap(({ files }) => files))) marked[file] = await mark(file);
for (const face of Object.values(list)) face.files = face.files.map((file) => marked[file] ?? file);
await writeJson(join(target, '../fonts.json'), list);
console.log(`${faces.length} faces`);
