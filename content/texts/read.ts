/** Reads the texts of a language as people write them: one file for each part of the game, plain key to text. */
import { existsSync, readdirSync } from 'node:fs';
import type { Language } from '../../rules/profile';
import { fillFigures } from './figures';

export type Texts = Record<string, string>;

/** All texts of a language as players read them, or nothing while it is not written yet. */
export async function readTexts(language: Language): Promise<Texts | undefined> {
  const folder = new URL(`./${language}/`, import.meta.url);
  const files = existsSync(folder) ? readdirSync(folder).filter((file) => file.endsWith('.ts')) : [];
  if (files.length === 0) return undefined;

  const texts: Texts = {};
  for (const file of files.sort()) {
    const { default: family }: { default: Texts } = await import(new URL(file, folder).href);
    for (const [key, text] of Object.entries(family)) {
      if (key in texts) throw new Error(`${language}: ${key} stands in ${file} and in another file`);
      texts[key] = text;
    }
  }
  return fillFigures(texts, language);
}
