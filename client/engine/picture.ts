import { ColorMatrixFilter, NineSliceSprite, Sprite, Texture } from 'pixi.js';
import {
  assetHost,
  hasPicture,
  hold,
  loadPicture,
  type PictureTexture,
  pictureNow,
  pictureSize,
  release,
} from './assets';
import { Flex, type FlexStyle } from './flex';

export interface PictureStyle extends FlexStyle {
  tint?: string;
  opacity?: number;
  name?: string;
}

const TRY_AGAIN = 5000;

/** The name of the picture that a sprite shows, its load and its hold on the atlas. */
export class Showing {
  path = '';

  constructor(private readonly apply: (picture: PictureTexture | undefined) => void) {}

  /** A load that comes late never covers a newer name or a dead sprite. */
  show(path: string) {
    if (path === this.path) return;
    if (this.path) release(this.path);
    this.path = path;
    if (!path) return this.apply(undefined);
    hold(path);
    const here = pictureNow(path);
    if (here) return this.apply(here);
    if (assetHost.isHeadless) return;
    this.apply(undefined);
    void this.load(path);
  }

  /** Until it is there or not wanted any more: a lost connection comes back. */
  private async load(path: string) {
    const picture = await loadPicture(path);
    if (this.path !== path) return;
    if (picture) this.apply(picture);
    else if (hasPicture(path)) setTimeout(() => this.path === path && this.load(path), TRY_AGAIN);
  }

  end() {
    if (this.path) release(this.path);
    this.path = '';
  }
}

let grey: ColorMatrixFilter | undefined;
export function greyFilter() {
  if (!grey) {
    grey = new ColorMatrixFilter();
    grey.desaturate();
  }
  return grey;
}

/** A picture by folder and name, at its own size, around its middle. The map shows hundreds: it has no layout. */
export class FreePicture extends Sprite {
  private readonly showing = new Showing((picture) => this.apply(picture?.texture ?? Texture.EMPTY));

  constructor(path = '', name = '') {
    super({ texture: Texture.EMPTY, anchor: 0.5, label: name });
    this.path = path;
  }

  /** Nothing is shown without a name. */
  get path() {
    return this.showing.path;
  }

  set path(path: string) {
    this.showing.show(path);
  }

  set isGrey(on: boolean) {
    this.filters = on ? [greyFilter()] : [];
  }

  protected apply(texture: Texture) {
    this.texture = texture;
  }

  override destroy(options?: Parameters<Sprite['destroy']>[0]) {
    this.showing.end();
    this.flex?.free();
    super.destroy(options);
  }
}

/** A picture with a place in the layout, at its own size or fitted into the one that its style gives. */
export class Picture extends FreePicture {
  constructor(path = '', { tint, opacity, name, ...style }: PictureStyle = {}) {
    super(path, name);
    const isFlexible = Object.keys(style).length > 0;
    const size = isFlexible ? undefined : pictureSize(path);
    this.flex = new Flex(this, { ...size, ...style });
    if (tint) this.tint = tint;
    if (opacity !== undefined) this.opacity = opacity;
  }

  protected override apply(texture: Texture) {
    super.apply(texture);
    if (this.flex?.width) this.resize(this.flex.width, this.flex.height);
  }

  /** Fits the picture into the box without distorting it. */
  override resize(width: number, height: number) {
    const { width: own, height: high } = this.texture.orig;
    if (this.texture === Texture.EMPTY || !own || !high) return;
    this.scale.set(Math.min(width / own, height / high));
  }
}

/** A picture that stretches to its box and keeps its edges. */
export class Panel extends NineSliceSprite {
  private readonly showing: Showing;
  private stretch: PictureTexture['stretch'];
  private boxWidth = 0;
  private boxHeight = 0;

  constructor(path = '', { tint, opacity, name, ...style }: PictureStyle = {}) {
    super({ texture: Texture.EMPTY, label: name ?? '', anchor: 0.5, width: 0, height: 0 });
    this.showing = new Showing((picture) => this.apply(picture));
    if (Object.keys(style).length) this.flex = new Flex(this, style);
    if (tint) this.tint = tint;
    if (opacity !== undefined) this.opacity = opacity;
    this.path = path;
  }

  get path() {
    return this.showing.path;
  }

  set path(path: string) {
    this.showing.show(path);
  }

  override resize(width: number, height: number) {
    this.boxWidth = width;
    this.boxHeight = height;
    const { left = 0, top = 0, wider = 0, higher = 0 } = this.stretch ?? {};
    this.setSize(width + wider, height + higher);
    this.cut(width + wider, height + higher);
    this.anchor.set((width / 2 - left) / (width + wider), (height / 2 - top) / (height + higher));
  }

  override destroy(options?: Parameters<NineSliceSprite['destroy']>[0]) {
    this.showing.end();
    this.flex?.free();
    super.destroy(options);
  }

  private apply(picture: PictureTexture | undefined) {
    this.texture = picture?.texture ?? Texture.EMPTY;
    this.stretch = picture?.stretch;
    if (this.boxWidth) this.resize(this.boxWidth, this.boxHeight);
  }

  private cut(width: number, height: number) {
    const [left, top, right, bottom] = this.stretch?.slice ?? [0, 0, 0, 0];
    const aside = getSpare(width, this.texture.width, left + right) / 2;
    const above = getSpare(height, this.texture.height, top + bottom) / 2;
    Object.assign(this, {
      leftWidth: left + aside,
      rightWidth: right + aside,
      topHeight: top + above,
      bottomHeight: bottom + above,
    });
  }
}

/** What the ends of a panel take of its middle: one squeezed into little room shows as a line, so it is left out. */
const getSpare = (room: number, drawn: number, ends: number) =>
  ends > 0 && room < drawn ? Math.max(0, room - ends) : 0;

export const picture = (path = '', style: PictureStyle = {}) => new Picture(path, style);
