import { Graphics } from 'pixi.js';
import { Node } from '../../engine/node';
import { Panel } from '../../engine/picture';
import { screen } from '../../engine/touch';
import { stopTweens, tween } from '../../engine/tween';
import { colours } from '../../framework/look/shapes';

/** A rectangle on the screen, around its middle. */
export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

const ROUND = 26;
const AROUND = 8;
const DARK = 0.5;
/** The eye has found its way by then, and may look around. */
const SECONDS = 2.5;
const DIM = 0.2;

/** Darkens all but one place, and keeps a frame around that. */
export class Spotlight extends Node {
  private readonly dark = new Graphics();
  private readonly rim = new Panel('ui/guide');
  private shown = '';

  constructor() {
    super('spotlight');
    this.addChild(this.dark, this.rim);
  }

  appear() {
    stopTweens(this.dark);
    this.dark.alpha = 0;
    tween(this.dark).to(0.2, { alpha: DARK }).delay(SECONDS).to(0.6, { alpha: DIM }).start();
  }

  /** Cheap when nothing has moved. */
  follow({ x, y, width, height }: Area) {
    const [wide, high] = [width + 2 * AROUND, height + 2 * AROUND];
    const place = [x, y, wide, high, screen.width, screen.height].map(Math.round).join();
    if (place === this.shown) return;
    this.shown = place;
    this.dark
      .clear()
      .rect(-screen.width / 2, -screen.height / 2, screen.width, screen.height)
      .fill(colours.dark)
      .roundRect(x - wide / 2, -y - high / 2, wide, high, ROUND)
      .cut();
    Object.assign(this.rim, { posX: x, posY: y });
    this.rim.resize(wide, high);
  }
}
