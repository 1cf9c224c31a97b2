// The list of all pictures, `pictures.json`: the art build writes it, the client reads it once at start.
// All measures are in design units; the client gives each page's density to its texture source as resolution.

export interface PictureIndex {
  /** Files below the assets folder, such as ['atlas/common-0.1f2e3d4c.webp', 2]: two dots of the file make one unit. */
  pages: [file: string, density: number][];
  /** By folder and name: "atlas/common/Currency_Empire_S_01-2x", "ui/board", "icon/gem". */
  pictures: Record<string, PlacedPicture>;
}

/**
 * Where a picture lies: its page, its part of that page (x, y, w, h), its size for layout (width, height), and where
 * the part stands within that size (left, top). Empty borders are cut off, so left and top are mostly above 0; soft
 * shadows and tips reach beyond the size, there they are below 0.
 *
 * Pictures with `slice` stretch. A field of W x H units shows one at (left, top), W + w - width wide and
 * H + h - height high, and keeps `slice` units at the edges of the part unstretched.
 */
export type PlacedPicture = [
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
