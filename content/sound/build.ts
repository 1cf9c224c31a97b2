/** Makes all sounds and writes them to `build/assets/audio`: npx tsx content/sound/build.ts */
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { digest } from '../art/cache';
import { loops } from './loops';

const root = join(import.meta.dirname, '../..');
const OUT = join(root, 'build/assets');
const STAMP = join(root, 'build/cache/sound');
/** Spare sound before and after a ring, in seconds: no decoder's padding reaches the ring itself. */
const MARGIN = 0.1;

const sources = () =>
  readdirSync(import.meta.dirname)
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .map((file) => file + readFileSync(join(import.meta.dirname, file), 'utf8'))
    .join();

async function build() {
  const now = digest(sources());
  const isCurrent = existsSync(STAMP) && readFileSync(STAMP, 'utf8') === now && existsSync(join(OUT, 'sounds.json'));
  if (isCurrent) return console.log('Sounds are up to date');

  const [{ encode }, { renderClick }, { renderRingtone }, { renderLoop }, { withMargins }] = await Promise.all([
    import('./mp3'),
    import('./click'),
    import('./ringtone'),
    import('./loops'),
    import('./Track'),
  ]);
  mkdirSync(join(OUT, 'audio'), { recursive: true });
  mkdirSync(join(STAMP, '..'), { recursive: true });
  const write = (name: string, file: Uint8Array) => writeFileSync(join(OUT, `audio/${name}.mp3`), file);
  write('ClickedButton', await encode(renderClick(), 96));
  write('Ringtone', await encode(renderRingtone(), 64));
  for (const [name, loop] of Object.entries(loops)) {
    write(name, await encode(withMargins(renderLoop(name, loop), MARGIN), 64));
  }
  // The player repeats the rings alone: where each starts and how long it is, in milliseconds.
  const rings = Object.entries(loops).map(([name, { seconds }]) => [`audio/${name}`, [MARGIN * 1000, seconds * 1000]]);
  writeFileSync(join(OUT, 'sounds.json'), JSON.stringify(Object.fromEntries(rings)));
  writeFileSync(STAMP, now);
  console.log(`${rings.length} loops, a click and a ringtone`);
}

await build();
