/** Writes one flat table for each language, in one common order: `npx tsx content/texts/build.ts`. */
import { join } from 'node:path';
import { LANGUAGES } from '../../rules/profile';
import { writeJson } from '../write';
import { readTexts, type Texts } from './read';

const folder = join(import.meta.dirname, '../../build/assets/texts');

async function build() {
  const english = (await readTexts('en')) ?? {};
  for (const language of LANGUAGES) {
    const texts = (await readTexts(language)) ?? {};
    const gaps = Object.keys(english).filter((key) => !(key in texts)).length;
    if (gaps > 0) console.log(`${language}: ${gaps} texts are not translated yet and stay English`);
    await writeJson(`${folder}/${language}.json`, shipped(english, texts));
  }
  console.log(`${LANGUAGES.length} languages, ${Object.keys(english).length} texts each`);
}

const shipped = (english: Texts, texts: Texts): Texts =>
  Object.fromEntries(Object.entries(english).map(([key, text]) => [key, texts[key] ?? text]));

build();
