import { Container } from 'pixi.js';
import { Panel } from '../../engine/picture';
import type { BarColour } from '../../framework/look/signs';
import { MathUtil } from '../../toolkit/MathUtil';

const HEIGHT = 30;
const RIM = 4;
/** The rounded ends of the filling need so much. */
const LEAST = 20;
/** Smaller steps than this are not worth drawing. */
const STEP = 2;

/** A bar that fills from the left, placed by hand: it changes ten times a second and never asks for a layout. */
export class FillBar extends Container {
  private readonly filling: Panel;
  private share = 0;
  private shownWidth?: number;

  constructor(
    private readonly barWidth: number,
    colour: BarColour,
  ) {
    super();
    const groove = new Panel('ui/bar');
    groove.resize(barWidth, HEIGHT);
    this.filling = new Panel(`ui/bar-${colour}`);
    this.addChild(groove, this.filling);
    this.progress = 0;
  }

  get progress() {
    return this.share;
  }

  set progress(share: number) {
    this.share = MathUtil.clamp(share, 0, 1);
    const room = this.barWidth - 2 * RIM;
    const width = this.share > 0 ? Math.max(LEAST, STEP * Math.round((room * this.share) / STEP)) : 0;
    if (width === this.shownWidth) return;
    this.shownWidth = width;
    this.filling.visible = width > 0;
    this.filling.resize(width, HEIGHT - 2 * RIM);
    this.filling.posX = (width - room) / 2;
  }
}
