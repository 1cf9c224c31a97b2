// Draws all pictures and packs them into the pages that the client loads: npx tsx content/art/build.ts
// What has not changed since the last run comes from the cache.
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';
import { writeJson } from '../write';
import { type Drawn, writeAtlases } from './atlas';
import { digest } from './cache';
import { type Picture, sheetOf } from './picture';
import type { Order } from './raster';

/**
 * Stops early when a digest of the source files equals the stamp of the last finished run.
 * Otherwise each picture becomes an SVG sheet, the digest of sheet and settings names its raw file
 * in the cache, and worker threads draw the files that are missing. The pages are then written,
 * old ones removed and the index saved; the stamp comes last, so a run that fails on the way is
 * not taken for finished.
 */
const CACHE = 'build/cache/art';
const OUT = 'build/assets';

/** Changes with any source that pictures are made from. */
function sources(): string {
  const files = ['content/art', 'content/tables'].flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => `${folder}/${file}`),
  );
  // Sorted so that the same files give the same digest in whatever order the folders list them.
  // The path goes in with the text: a rename counts as a change too.
  const code = files.filter((file) => file.endsWith('.ts')).sort();
  return digest(code.map((file) => file + readFileSync(file, 'utf8')).join());
}

/** Threads know no TypeScript of their own, so each begins by learning it. */
const startWorker = () =>
  new Worker(
    "const { workerData } = require('node:worker_threads'); import('tsx/esm/api').then((tsx) => tsx.tsImport(workerData, workerData));",
    {
      eval: true,
      workerData: new URL('./raster.ts', import.meta.url).href,
    },
  );

/** Draws on all cores. */
async function drawAll(orders: Order[]): Promise<void> {
  const faults: string[] = [];
  const work = () =>
    new Promise<void>((resolve, reject) => {
      const worker = startWorker();
      const next = () => {
        // All workers take from this one array and empty it. Only the main thread pops, so no
        // order goes out twice.
        const order = orders.pop();
        if (order) worker.postMessage(order);
        else worker.terminate().then(() => resolve(), reject);
      };
      worker.on('error', reject);
      worker.on('message', (fault: string) => {
        if (fault) faults.push(fault);
        next();
      });
      next();
    });
  // With 3 orders on 8 cores 3 threads start; with no orders none does.
  await Promise.all(Array.from({ length: Math.min(availableParallelism(), orders.length) }, work));
  if (faults.length) throw new Error(`Pictures failed:\n${faults.join('\n')}`);
}

async function drawn(pictures: readonly Picture[]): Promise<Drawn[]> {
  // Keyed by file: pictures with equal sheets and settings share one file and are drawn once.
  const missing = new Map<string, Order>();
  const list = pictures.map((picture): Drawn => {
    const { density, beyond = 0 } = picture;
    const svg = sheetOf(picture);
    const whole = Boolean(picture.slice);
    // Whatever changes the dots has to be part of this name, or a stale file would be found and
    // used.
    const file = `${CACHE}/${digest(`${svg} ${density} ${whole} ${beyond}`)}.raw`;
    if (!existsSync(file)) missing.set(file, { svg, density, whole, cut: beyond * density, file });
    return { picture, file };
  });
  if (missing.size > 100) console.log(`Drawing ${missing.size} pictures: this takes a while`);
  await drawAll([...missing.values()]);
  console.log(`${pictures.length} pictures, ${missing.size} of them drawn`);
  return list;
}

async function build(): Promise<void> {
  mkdirSync(CACHE, { recursive: true });
  const stamp = `${CACHE}/sources`;
  const now = sources();
  const upToDate = existsSync(stamp) && readFileSync(stamp, 'utf8') === now && existsSync(`${OUT}/pictures.json`);
  if (upToDate) return console.log('Pictures are up to date');

  const { allPictures, names } = await import('./pictures');
  const { index, sizes } = await writeAtlases(await drawn(allPictures()), OUT, CACHE);
  for (const [name, picture] of Object.entries(names)) {
    const entry = index.pictures[picture];
    if (!entry) throw new Error(`${name} stands for ${picture}, which nobody draws`);
    // A picture drawn under this very name wins over the alias.
    index.pictures[name] ??= entry;
  }
  const current = new Set(index.pages.map(([file]) => `${OUT}/${file}`));
  // The listing holds the new pages as well, so those that the index names are spared.
  for (const file of writtenBefore()) if (!current.has(file)) rmSync(file, { force: true });
  await writeJson(`${OUT}/pictures.json`, index);
  writeFileSync(stamp, now);

  for (const [file, bytes] of sizes.sort((a, b) => b[1] - a[1]).slice(0, 12)) console.log(kilobytes(bytes), file);
  console.log(kilobytes(sizes.reduce((sum, [, bytes]) => sum + bytes, 0)), `in ${sizes.length} pages`);
}
const kilobytes = (bytes: number) => `${Math.round(bytes / 1024)} KB`.padStart(9);
const writtenBefore = () =>
  readdirSync(OUT, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.webp'))
    .map((file) => `${OUT}/${file}`);

// Has to stay below the two constants above: build uses them, and they have no value before their
// lines have run.
await build();
