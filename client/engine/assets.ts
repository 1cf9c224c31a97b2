import { ImageSource, Rectangle, Texture } from 'pixi.js';
import { clock, everyFrame } from './clock';

/** The list of all pictures, `pictures.json`: the art build writes it, the client reads it once at start. */
export interface PictureIndex {
  /** Files below the assets folder, such as ['atlas/common-0.1f2e3d4c.webp', 2]: two dots of the file make one unit. */
  pages: (readonly [file: string, density: number])[];
  /** By folder and name: "atlas/common/Currency_Empire_S_01-2x", "ui/board", "icon/gem". */
  pictures: Record<string, PlacedPicture>;
}

/**
 * Where a picture lies: its page, its part of that page (x, y, w, h), its size for layout (width, height), and where
 * the part stands within that size (left, top), all in design units. Empty borders are cut off, so left and top are mostly
 * above 0; soft shadows and tips reach beyond the size, there they are below 0.
 *
 * Pictures with `slice` stretch. A field of W x H units shows one at (left, top), W + w - width wide and
 * H + h - height high, and keeps `slice` units at the edges of the part unstretched.
 */
export type PlacedPicture = readonly [
  page: number,
  x: number,
  y: number,
  w: number,
  h: number,
  width: number,
  height: number,
  left: number,
  top: number,
  slice?: Slice,
];
export type Slice = [left: number, top: number, right: number, bottom: number];

/** A picture of an atlas, with what its box needs to know. */
export interface PictureTexture {
  texture: Texture;
  /** For pictures that stretch. */
  stretch?: {
    slice: Slice;
    /** Where the picture begins within its box, and how much larger it is; soft shadows reach beyond. */
    left: number;
    top: number;
    wider: number;
    higher: number;
  };
}

interface Page {
  fetching?: Promise<Blob | undefined>;
  source?: ImageSource;
  loading?: Promise<ImageSource | undefined>;
  users: number;
  idleSince: number;
}

const IDLE_SECONDS = 20;
const SWEEP_FRAMES = 300;

/** Where files come from. Without a screen nothing is loaded and every picture counts as there. */
export const assetHost = {
  base: '/assets/',
  isHeadless: false,
  /** Hands a page to the graphics chip. */
  upload(_page: ImageSource) {},
};

let index: PictureIndex = { pages: [], pictures: {} };
const pages = new Map<number, Page>();
const cuts = new Map<string, PictureTexture>();
const told = new Set<string>();

export async function loadPictureIndex() {
  const found = await loadJson<PictureIndex>('pictures.json');
  if (!found) throw new Error('no pictures');
  usePictures(found);
}

export function usePictures(list: PictureIndex) {
  index = list;
  cuts.clear();
  folders = undefined;
}

/** A file of the assets, or nothing when it can't be had. */
export const loadJson = <Content>(path: string) => load(path, (answer) => answer.json() as Promise<Content>);
export const loadFile = (path: string) => load(path, (answer) => answer.blob());

async function load<Content>(path: string, read: (answer: Response) => Promise<Content>): Promise<Content | undefined> {
  if (assetHost.isHeadless) return undefined;
  try {
    const answer = await fetch(assetHost.base + path);
    return answer.ok ? await read(answer) : missing(path);
  } catch {
    return missing(path);
  }
}

function missing(path: string, tell = console.warn): undefined {
  if (!told.has(path)) tell(`no asset ${path}`);
  told.add(path);
}

export const hasPicture = (path: string) => path in index.pictures;
export const pictureNames = () => Object.keys(index.pictures);

let folders: Map<string, string> | undefined;
/** The path of a picture that texts call by its name alone. */
export function findPicture(name: string): string | undefined {
  if (hasPicture(name)) return name;
  folders ??= new Map(pictureNames().map((path) => [path.slice(path.lastIndexOf('/') + 1), path]));
  return folders.get(name);
}

/** Width and height in design pixels, without loading it. */
export function pictureSize(path: string): { width: number; height: number } | undefined {
  const place = index.pictures[path];
  return place && { width: place[5], height: place[6] };
}

function pageOf(path: string): Page | undefined {
  const number = index.pictures[path]?.[0];
  if (number === undefined) return undefined;
  const page = pages.get(number) ?? { users: 0, idleSince: clock.frame };
  pages.set(number, page);
  return page;
}

/** The picture if its atlas is here already. */
export function pictureNow(path: string): PictureTexture | undefined {
  const source = pageOf(path)?.source;
  return source && cut(path, source);
}

/** Loads a picture's atlas page if need be. A picture that does not exist is told once and gives nothing. */
export async function loadPicture(path: string): Promise<PictureTexture | undefined> {
  const page = pageOf(path);
  if (!page) return assetHost.isHeadless ? undefined : missing(path, console.error);
  if (assetHost.isHeadless) return undefined;
  page.loading ??= loadPage(page, ...(index.pages[index.pictures[path]?.[0] ?? 0] ?? (['', 1] as const)));
  const source = page.source ?? (await page.loading);
  return source && cut(path, source);
}

/** The browser keeps the picture's atlas page at hand: it takes no memory yet, and later no time on the line. */
export function fetchAhead(path: string) {
  const [file] = index.pages[index.pictures[path]?.[0] ?? -1] ?? [];
  if (file) void loadFile(file);
}

async function loadPage(page: Page, file: string, density: number): Promise<ImageSource | undefined> {
  page.fetching = loadFile(file);
  const data = await page.fetching;
  page.fetching = undefined;
  const resource = data && (await createImageBitmap(data).catch(() => missing(file)));
  if (!resource) {
    page.loading = undefined; // the next one who asks tries again
    return undefined;
  }
  // Smaller copies keep pictures calm while the map is seen from afar.
  page.source = new ImageSource({ resource, resolution: density, autoGenerateMipmaps: true });
  page.source.once('destroy', () => resource.close());
  page.idleSince = clock.frame;
  return page.source;
}

function cut(path: string, source: ImageSource): PictureTexture | undefined {
  const known = cuts.get(path);
  if (known) return known;
  const place = index.pictures[path];
  if (!place) return undefined;
  const [, x, y, w, h, width, height, left, top, slice] = place;
  const frame = new Rectangle(x, y, w, h);
  const result: PictureTexture = slice
    ? {
        texture: new Texture({ source, frame }),
        stretch: { slice, left, top, wider: w - width, higher: h - height },
      }
    : {
        texture: new Texture({
          source,
          frame,
          orig: new Rectangle(0, 0, width, height),
          trim: new Rectangle(left, top, w, h),
        }),
      };
  cuts.set(path, result);
  return result;
}

/** Keeps a picture's atlas page in memory until `release` is called as often. */
export function hold(path: string) {
  const page = pageOf(path);
  if (page) page.users++;
}

export function release(path: string) {
  const page = pageOf(path);
  if (!page) return;
  page.users = Math.max(0, page.users - 1);
  page.idleSince = clock.frame;
}

/** Waits for the files of all pictures that were asked for. To unpack them takes a while more. */
export const filesOfPictures = () => Promise.all([...pages.values()].map(({ fetching }) => fetching));

/** Hands all pages to the graphics chip, one by one, so that a new scene's first frame needn't. */
export async function uploadPictures() {
  for (const page of [...pages.values()]) {
    const source = page.source ?? (await page.loading);
    if (!source || source.destroyed) continue;
    assetHost.upload(source);
    await new Promise((next) => setTimeout(next));
  }
}

/** Pages that nobody has used for a while give their memory back. */
everyFrame('timers', () => {
  if (clock.frame % SWEEP_FRAMES) return;
  for (const [number, page] of pages) {
    if (clock.frame - page.idleSince >= IDLE_SECONDS * 60) free(number, page);
  }
});

/** For what will hardly be seen again: its page does not wait to be tidied away. */
export function discard(path: string) {
  const page = pageOf(path);
  if (page) free(index.pictures[path]?.[0] ?? 0, page);
}

function free(number: number, { source, users }: Page) {
  if (!source || users > 0) return;
  pages.delete(number);
  for (const [path, { texture }] of cuts) {
    if (index.pictures[path]?.[0] !== number) continue;
    cuts.delete(path);
    texture.destroy();
  }
  source.destroy();
}
