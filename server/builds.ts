/** The releases in the build folder. A server gives out the one that it was started from, so it keeps telling that it's in use. */
import { chmodSync, readdirSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';

/** The newest, and some to go back to. */
const KEPT = 3;
const BEAT = 60_000;
const SILENCE = 60 * BEAT;

const markOf = (release: string) => join(release, 'in-use');

/** A build leaves the file to all: the server may run as another user, who can't write anywhere else in there. */
export function addMark(release: string) {
  writeFileSync(markOf(release), '');
  chmodSync(markOf(release), 0o666);
}

export function keepInUse(release: string) {
  const beat = () => writeFile(markOf(release), '').catch(() => {}); // a place to write to is no condition
  setInterval(beat, BEAT).unref();
  return beat();
}

export function removeOldReleases(build: string) {
  const all = readdirSync(build).filter((name) => name.startsWith('release-'));
  for (const name of all.sort().slice(0, -KEPT)) {
    const release = join(build, name);
    const lastBeat = statSync(markOf(release), { throwIfNoEntry: false })?.mtimeMs ?? 0;
    if (Date.now() - lastBeat > SILENCE) rmSync(release, { recursive: true });
  }
}
