// How a family of pictures is declared: a folder, and records by name.
import type { Slice } from '../../client/engine/assets';
import { move, page } from './kit/svg';

export interface Art {
  w: number;
  h: number;
  /** SVG text in units of the picture; (0, 0) is its upper left corner. */
  draw: () => string;
  /** Room beyond the picture's size, for soft shadows and things that stick out. */
  bleed?: number;
  /** Room that is drawn and cut off again: the renderer gives up on groups wholly outside the page. */
  beyond?: number;
  /** Units at the edges that keep their size when the picture is stretched. */
  slice?: Slice;
  /** Picture dots for one unit. */
  density?: number;
  /** Pictures of one set are seen together, so they lie on pages of their own. */
  set?: string;
}

export interface Picture extends Art {
  folder: string;
  name: string;
  bleed: number;
  density: number;
}

export const family = (folder: string, list: Record<string, Art>, density = 2): Picture[] =>
  Object.entries(list).map(([name, art]) => ({ folder, name, bleed: 0, density, ...art }));

/** Large pictures of which few are seen at a time: each has a page of its own. */
export const alone = (list: Record<string, Art>): Record<string, Art> =>
  Object.fromEntries(Object.entries(list).map(([name, art]) => [name, { ...art, set: name.replace(/ ?-2x$/i, '') }]));

/** The picture with its bleed as one SVG. */
export function sheetOf({ w, h, bleed, beyond = 0, draw }: Picture): string {
  const edge = bleed + beyond;
  return page(w + edge * 2, h + edge * 2, edge ? move(edge, edge, draw()) : draw());
}

/** Things drawn around their middle, such as icons: `size` wide and high. */
export const centred = (size: number, draw: () => string, more?: Partial<Art>): Art => ({
  w: size,
  h: size,
  draw: () => move(size / 2, size / 2, draw()),
  ...more,
});

/** Pictures under one name with running numbers: Name_01-2x, Name_02-2x. */
export const series = (name: string, list: readonly Art[], ending = '-2x'): Record<string, Art> =>
  Object.fromEntries(list.map((art, i) => [`${name}_${twoDigits(i + 1)}${ending}`, art]));
export const twoDigits = (value: number) => String(value).padStart(2, '0');
