/*
 * Holds the list of drawn pictures against what the tables and the client's source ask for, by
 * path or by bare name. The later cases look at the art itself: names must be unique, chosen
 * groups must not repeat a picture, and drawing twice must give the same SVG.
 */
import { expect, test } from 'vitest';
import { neededPictures } from '../tables/pictures';
import { allRows } from '../tables/read';
import { sheetOf } from './picture';
import { allPictures, names } from './pictures';

const sources = import.meta.glob<string>(['../../client/**/*.ts', '!**/*.test.ts', '!**/gallery/**'], {
  query: '?raw',
  import: 'default',
  eager: true,
});
const pictures = allPictures();
const drawn = pictures.map(({ folder, name }) => `${folder}/${name}`);

test('every picture that the tables and other names ask for is drawn', () => {
  const known = new Set([...drawn, ...Object.keys(names)]);
  expect([...neededPictures(), ...Object.values(names)].filter((name) => !known.has(name))).toEqual([]);
});

test('every picture that a table names is drawn, whatever its column is called', () => {
  // Table cells hold bare names, so only the part after the last slash is compared.
  const known = new Set([...drawn, ...Object.keys(names)].map((path) => path.slice(path.lastIndexOf('/') + 1)));
  const missing = allRows().flatMap(({ place, row }) =>
    Object.values(row)
      .flat()
      .filter((name) => /-2x$/i.test(name) && !known.has(name))
      .map((name) => `${place}: ${name}`),
  );
  expect(missing).toEqual([]);
});

test('every picture that the client names in full is drawn', () => {
  const known = new Set([...drawn, ...Object.keys(names)]);
  // Finds paths in the client's source text, written whole in single quotes; a path put together
  // while running is not seen here.
  const missing = Object.entries(sources).flatMap(([file, code]) =>
    [...code.matchAll(/'((?:ui|icon|atlas\/[\w-]+|texture\/[\w-]+)\/[\w@.-]+)'/g)].flatMap(([, name = '']) =>
      known.has(name) ? [] : `${file}: ${name}`,
    ),
  );
  expect(missing).toEqual([]);
});

test('no two pictures share a name', () => {
  expect(drawn.filter((name, i) => drawn.indexOf(name) !== i)).toEqual([]);
});

test.each(['texture/celebrity/', 'texture/faction/', 'atlas/avatar/PortraitTotem', 'atlas/npc/Pic_Villager'])(
  'no two of %s look the same',
  (start) => {
    // Compares the finished SVG text, so two pictures count as alike only if they match character
    // for character.
    const sheets = pictures.filter(({ folder, name }) => `${folder}/${name}`.startsWith(start)).map(sheetOf);
    expect(sheets.length).toBeGreaterThan(1);
    expect(new Set(sheets).size).toBe(sheets.length);
  },
);

test('the same art comes out each time, without broken numbers', () => {
  const art = (folder: string) => pictures.filter((picture) => picture.folder === folder).map(sheetOf);
  for (const folder of ['texture/building', 'texture/environment', 'icon', 'ui']) {
    const sheets = art(folder);
    // A failed calculation does not throw but ends up as one of these words in the SVG text.
    expect(sheets.filter((svg) => /NaN|undefined|Infinity/.test(svg))).toEqual([]);
    expect(art(folder)).toEqual(sheets);
  }
});
