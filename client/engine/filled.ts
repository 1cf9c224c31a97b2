import { MeshSimple, Texture } from 'pixi.js';
import { Flex, type FlexStyle } from './flex';
import { Showing } from './picture';

export type FillWay = 'radial' | 'right' | 'up';

export interface FilledStyle extends FlexStyle {
  way?: FillWay;
  tint?: string;
  name?: string;
}

type Point = readonly [x: number, y: number];

/** A picture of which only a part shows: a slice, clockwise from twelve o'clock, or as much as a glass holds. */
export class FilledPicture extends MeshSimple {
  private readonly showing: Showing;
  private readonly way: FillWay;
  private start = 0;
  private share = 1;

  constructor(path: string, { way = 'radial', tint, name, ...style }: FilledStyle = {}) {
    super({
      texture: Texture.EMPTY,
      vertices: new Float32Array(CORNERS * 2),
      uvs: new Float32Array(CORNERS * 2),
      indices: new Uint32Array(Array.from({ length: CORNERS - 2 }, (_, i) => [0, i + 1, i + 2]).flat()),
    });
    this.way = way;
    this.label = name ?? '';
    if (tint) this.tint = tint;
    this.flex = new Flex(this, style);
    this.showing = new Showing((picture) => {
      this.texture = picture?.texture ?? Texture.EMPTY;
      this.shape();
    });
    this.showing.show(path);
  }

  /** Shows `share` of the picture from `start` on; both 0 to 1. */
  fill(share: number, start = 0) {
    this.share = Math.min(1, Math.max(0, share));
    this.start = start;
    this.shape();
  }

  set path(path: string) {
    this.showing.show(path);
  }

  override resize() {
    this.shape();
  }

  override destroy(options?: Parameters<MeshSimple['destroy']>[0]) {
    this.showing.end();
    this.flex?.free();
    super.destroy(options);
  }

  private shape() {
    const { width = 0, height = 0 } = this.flex ?? {};
    const { orig, trim } = this.texture;
    const size = { width: width || orig.width, height: height || orig.height };
    const drawn = trim ?? { x: 0, y: 0, width: orig.width, height: orig.height }; // the atlas has no empty borders
    const points = this.way === 'radial' ? slice(this.start, this.share) : level(this.way, this.start, this.share);
    const last = points.at(-1) ?? [0.5, 0.5];
    const places = this.geometry.getBuffer('aPosition').data;
    const uvs = this.geometry.getBuffer('aUV').data;
    for (let i = 0; i < CORNERS; i++) {
      const [x, y] = points[i] ?? last;
      const u = (drawn.x + x * drawn.width) / orig.width;
      const v = (drawn.y + y * drawn.height) / orig.height;
      uvs[2 * i] = u;
      uvs[2 * i + 1] = v;
      places[2 * i] = (u - 0.5) * size.width;
      places[2 * i + 1] = (v - 0.5) * size.height;
    }
    this.geometry.getBuffer('aPosition').update();
    this.geometry.getBuffer('aUV').update();
  }
}

/** The middle, both ends of the arc and the corners of the square between them. */
const CORNERS = 7;

/** Where a ray from the middle leaves the unit square; `turn` 0 is up, 0.25 right. */
function edgeAt(turn: number): Point {
  const angle = turn * 2 * Math.PI;
  const [x, y] = [Math.sin(angle), -Math.cos(angle)];
  const reach = 0.5 / Math.max(Math.abs(x), Math.abs(y));
  return [0.5 + x * reach, 0.5 + y * reach];
}

function slice(start: number, share: number): Point[] {
  if (share <= 0) return [];
  const corners = Array.from({ length: 9 }, (_, i) => Math.floor(start) + (2 * i + 1) / 8);
  const between = corners.filter((turn) => turn > start && turn < start + share);
  return [[0.5, 0.5], ...[start, ...between, start + share].map(edgeAt)];
}

function level(way: 'right' | 'up', start: number, share: number): Point[] {
  const end = Math.min(1, start + share);
  const [left, top, right, bottom] = way === 'right' ? [start, 0, end, 1] : [0, 1 - end, 1, 1 - start];
  return [
    [left, top],
    [right, top],
    [right, bottom],
    [left, bottom],
  ];
}
