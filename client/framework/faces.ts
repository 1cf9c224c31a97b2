import { assetHost, loadJson } from '../engine/assets';
import { writeIn } from '../engine/label';
import { Logger } from './Logger';

interface Face {
  family: string;
  weight: number;
  files: readonly string[];
}

/** What a language has no face of its own for is written in the system's. */
const SYSTEM: Face = { family: 'system-ui', weight: 700, files: [] };
const loading = new Map<string, Promise<unknown>>();
let faces: Readonly<Record<string, Face>> | undefined;
let wanted = '';

/** Writes all texts in the letters of this language, once they are there. */
export async function writeLanguage(language: string) {
  wanted = language;
  faces ??= await loadJson('fonts.json');
  const { family, weight, files } = faces?.[language] ?? SYSTEM;
  const names = faces?.names ?? SYSTEM; // the letters in which the other languages name themselves
  await Promise.all([
    ...files.map((file) => load(family, weight, file)),
    ...names.files.map((file) => load(names.family, names.weight, file)),
  ]);
  if (wanted === language) writeIn(`"${family}", "${names.family}", ${SYSTEM.family}, sans-serif`, String(weight));
}

function load(family: string, weight: number, file: string) {
  const key = `${family} ${file}`; // a face may borrow from another
  const known = loading.get(key);
  if (known) return known;
  const face = new FontFace(family, `url(${assetHost.base}fonts/${file})`, { weight: String(weight) });
  document.fonts.add(face);
  const loaded = face.load().catch((error) => {
    loading.delete(key);
    Logger.w(`no letters from ${file}`, error);
  });
  loading.set(key, loaded);
  return loaded;
}
