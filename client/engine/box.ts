import { type Container, Graphics } from 'pixi.js';
import { Flex, type FlexStyle } from './flex';
import { Node, type Told } from './node';
import { Panel } from './picture';

export interface BoxStyle extends FlexStyle {
  /** A stretching picture behind the content. */
  back?: string;
  backTint?: string;
  backOpacity?: number;
  /** Whatever reaches beyond the box is not drawn. */
  clip?: boolean;
  opacity?: number;
  name?: string;
  isActive?: boolean;
}

export type Piece = Container | false | undefined | null;

/** A node whose content is laid out by flex rules. */
export class Box extends Node {
  private panel?: Panel;
  private frame?: Graphics;

  constructor(style: BoxStyle = {}, ...pieces: (Piece | Piece[])[]) {
    const { back, backTint, backOpacity, clip, opacity, name, isActive, ...flex } = style;
    super(name);
    this.flex = new Flex(this, flex);
    if (back) this.setBack(back, backTint, backOpacity);
    if (clip) this.clip();
    if (opacity !== undefined) this.opacity = opacity;
    this.add(...pieces);
    if (isActive === false) this.active = false;
    this.flex.changed();
  }

  /** Other children take other places. */
  override emit(name: Told, ...about: unknown[]) {
    if ((name === 'childAdded' || name === 'childRemoved') && !this.destroyed) this.flex?.changed();
    return super.emit(name, ...about);
  }

  get boxWidth() {
    return this.flex?.width ?? 0;
  }

  get boxHeight() {
    return this.flex?.height ?? 0;
  }

  add(...pieces: (Piece | Piece[])[]): this {
    for (const piece of pieces.flat()) if (piece) this.addChild(piece);
    return this;
  }

  setStyle(style: FlexStyle) {
    this.flex?.set(style);
  }

  /** Another picture behind the content; an empty name takes it away. */
  setBack(path: string, tint = '#ffffff', opacity = 1) {
    if (!this.panel) {
      this.panel = new Panel();
      this.addChildAt(this.panel, 0);
      if (this.boxWidth) this.panel.resize(this.boxWidth, this.boxHeight);
    }
    this.panel.path = path;
    this.panel.tint = tint;
    this.panel.alpha = opacity;
  }

  setBackTint(tint: string) {
    if (this.panel) this.panel.tint = tint;
  }

  override resize(width: number, height: number) {
    this.panel?.resize(width, height);
    const { x, y } = this.clipRoom;
    this.frame
      ?.clear()
      .rect(-width / 2 - x, -height / 2 - y, width + 2 * x, height + 2 * y)
      .fill('#ffffff');
    this.onResize(width, height);
  }

  /** Whoever listens for touches takes them in its whole box. */
  containsPoint({ x, y }: { x: number; y: number }) {
    return Math.abs(x) < this.boxWidth / 2 && Math.abs(y) < this.boxHeight / 2;
  }

  /** How far beyond the box things may reach before they are clipped. */
  protected get clipRoom() {
    return { x: 0, y: 0 };
  }

  /** For those who place things by hand. */
  protected onResize(_width: number, _height: number) {}

  private clip() {
    this.frame = new Graphics();
    this.addChild(this.frame);
    this.mask = this.frame;
  }
}

export const box = (style: BoxStyle = {}, ...pieces: (Piece | Piece[])[]) => new Box(style, ...pieces);
export const row = (style: BoxStyle = {}, ...pieces: (Piece | Piece[])[]) =>
  new Box({ flexDirection: 'row', alignItems: 'center', ...style }, ...pieces);
export const column = (style: BoxStyle = {}, ...pieces: (Piece | Piece[])[]) => new Box(style, ...pieces);
/** Takes what room is left. */
export const space = () => new Box({ flexGrow: 1 });
