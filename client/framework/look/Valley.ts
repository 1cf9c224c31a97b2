import { Graphics } from 'pixi.js';
import { Box, type BoxStyle, type Piece } from '../../engine/box';
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import { VALLEY } from './scenery';

const SKY = 812;
const ROUND = 24;
const END = VALLEY.ground.top + VALLEY.ground.height;

interface ValleyStyle extends BoxStyle {
  mood?: 'day' | 'evening';
  /** The height in the scenery at which the window begins; a low one begins deeper. */
  from: number;
  /** So much of it is seen below the figures' feet at least. */
  ground?: number;
  zoom?: number;
  /** So much of the scenery's height is always seen: in a low window all is smaller. */
  least?: number;
  /** And never more: in a high window all is larger. */
  most?: number;
}

/** The valley of the player's people, seen through a window. */
export class Valley extends Box {
  private readonly scene = new Node('scene');
  private readonly figures = new Node('figures');
  private readonly pane = new Graphics();
  private readonly view: Required<Pick<ValleyStyle, 'from' | 'ground' | 'zoom' | 'least' | 'most'>>;
  /** Where the lowest figure stands. */
  private lowest = 0;

  constructor(
    { mood = 'day', from, ground = 12, zoom = 0.83, least = 1, most = END, ...style }: ValleyStyle,
    ...pieces: Piece[]
  ) {
    super(style);
    this.view = { from, ground, zoom, least, most };
    const isDay = mood === 'day';
    this.layer(isDay ? 'sky_day' : 'glow_evening', SKY);
    if (!isDay) this.layer('sun_evening', SKY);
    for (const [name, { top, height }] of Object.entries(VALLEY)) this.layer(name, top + height / 2);
    if (!isDay) this.layer('haze_evening', SKY);
    this.scene.addChild(this.figures);
    this.scene.mask = this.pane;
    this.addChild(this.scene, this.pane);
    this.add(...pieces);
  }

  /** Stands with the middle of its foot at this place of the scenery. */
  place(path: string, x: number, y: number, size = 1, foot = 0) {
    const figure = this.figures.addChild(new FreePicture(path));
    Object.assign(figure, { posX: x, posY: -y + foot * size, uniformScale: size });
    this.lowest = Math.max(this.lowest, y);
    this.aim();
    return figure;
  }

  clear() {
    for (const figure of this.figures.children.slice()) figure.destroy();
    this.lowest = 0;
  }

  private layer(name: string, middle: number) {
    const picture = this.scene.addChild(new FreePicture(`texture/scenery/${name}`));
    picture.posY = -middle;
  }

  protected override onResize(width: number, height: number) {
    this.aim();
    this.pane
      .clear()
      .roundRect(-width / 2, -height / 2, width, height, ROUND)
      .fill('#ffffff');
  }

  /** The window shows the figures down to their feet. */
  private aim() {
    const { boxHeight, lowest } = this;
    if (!boxHeight) return;
    const { from, ground, least, most } = this.view;
    const zoom = Math.min(Math.max(this.view.zoom, boxHeight / most), boxHeight / least);
    const high = boxHeight / zoom;
    this.scene.uniformScale = zoom;
    this.scene.posY = boxHeight / 2 + Math.min(Math.max(from, lowest + ground - high), END - high) * zoom;
  }
}
