// Lays drawn pictures on pages and writes these as files, one series for each folder, set and density.
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import sharp from 'sharp';
import type { PictureIndex, PlacedPicture, Slice } from '../../client/engine/assets';
import { digest } from './cache';
import { pack } from './pack';
import type { Picture } from './picture';
import { placeOf, unpacked } from './pixels';

const PAGE = 2048;
/** Free dots between pictures, so that none shows at the edge of its neighbour. */
const GAP = 4;

/** A picture whose dots wait in a file of the cache. */
export interface Drawn {
  picture: Picture;
  file: string;
}
interface Laid extends Drawn {
  page: number;
  x: number;
  y: number;
  raw: Buffer;
}

function laidOut(drawn: readonly Drawn[]): Laid[][] {
  const files = drawn.map((one) => ({ ...one, raw: readFileSync(one.file) }));
  const boxes = files.map(({ raw }) => placeOf(raw)).map(({ w, h }) => ({ w: w + GAP, h: h + GAP }));
  const pages: Laid[][] = [];
  pack(boxes, PAGE + GAP).forEach((spot, i) => {
    const one = files[i];
    if (!one) return;
    pages[spot.page] ??= [];
    pages[spot.page]?.push({ ...one, ...spot });
  });
  return pages;
}

const LOOK = { quality: 90, alphaQuality: 100, smartSubsample: true };
/** Changes with all that lies on a page. */
const markOf = (laid: readonly Laid[]) =>
  digest(JSON.stringify([LOOK, ...laid.map((one) => [one.file, one.x, one.y])]));

async function imageOf(laid: readonly Laid[], cache: string): Promise<Buffer> {
  const file = `${cache}/page-${markOf(laid)}.webp`;
  if (existsSync(file)) return readFileSync(file);
  const parts = laid.map(({ raw, x, y }) => ({ x, y, ...unpacked(raw) }));
  const width = Math.max(...parts.map(({ x, w }) => x + w));
  const height = Math.max(...parts.map(({ y, h }) => y + h));
  const dots = Buffer.alloc(width * height * 4);
  for (const { x, y, w, h, data } of parts) {
    for (let row = 0; row < h; row++)
      dots.set(data.subarray(row * w * 4, (row + 1) * w * 4), ((y + row) * width + x) * 4);
  }
  const image = sharp(dots, { raw: { width, height, channels: 4 } });
  const content = await image.webp(LOOK).toBuffer();
  writeFileSync(file, content);
  return content;
}

function entryOf({ picture, raw, x, y }: Laid, page: number): PlacedPicture {
  const { bleed, density, slice } = picture;
  const { left, top, w, h } = placeOf(raw);
  const size = [picture.w, picture.h] as const;
  const place = [left / density - bleed, top / density - bleed] as const;
  const entry = [page, x / density, y / density, w / density, h / density, ...size, ...place] as const;
  if (!slice) return [...entry];
  const [l, t, r, b] = slice.map((edge) => (edge ? edge + bleed : 0)) as Slice;
  return [...entry, [l, t, r, b]];
}

/** Writes all pages below `folder`; gives the list for the client and the size of each file. */
export async function writeAtlases(drawn: readonly Drawn[], folder: string, cache: string) {
  const series = new Map<string, Drawn[]>();
  for (const one of drawn) {
    const { folder: place, set = '', density } = one.picture;
    const name = `${place}${set && `-${set}`}${density === 2 ? '' : `@${density}`}`;
    series.set(name, [...(series.get(name) ?? []), one]);
  }
  const index: PictureIndex = { pages: [], pictures: {} };
  const sizes: [file: string, bytes: number][] = [];
  const writing: Promise<void>[] = [];
  for (const [name, members] of series) {
    // Equal pictures, such as boots that several people wear, share their place.
    laidOut([...new Map(members.map((one) => [one.file, one])).values()]).forEach((laid, i) => {
      const file = `${name}-${i}.${markOf(laid).slice(0, 8)}.webp`; // browsers keep it until it changes
      const page = index.pages.push([file, members[0]?.picture.density ?? 1]) - 1;
      const spots = new Map(laid.map((one) => [one.file, one]));
      for (const one of members) {
        const spot = spots.get(one.file);
        if (spot) index.pictures[`${one.picture.folder}/${one.picture.name}`] = entryOf({ ...spot, ...one }, page);
      }
      const write = async () => {
        const content = await imageOf(laid, cache);
        mkdirSync(dirname(`${folder}/${file}`), { recursive: true });
        writeFileSync(`${folder}/${file}`, content);
        sizes.push([file, content.length]);
      };
      writing.push(write());
    });
  }
  await Promise.all(writing);
  return { index, sizes };
}
