import { Box, type BoxStyle } from './box';
import { FreePicture, Panel } from './picture';
import { localPos } from './space';
import { DRAG, onTouch, type Touch, touchArea } from './touch';

const EDGE = 4;
const LEAST = 24;
const THUMB = 72;

const within = (value: number, from: number, to: number) => Math.min(to, Math.max(from, value));

export interface BarStyle extends BoxStyle {
  /** The picture that fills it. */
  filling?: string;
  /** How much of it is full, 0 to 1. */
  part?: number;
}

/** A bar that fills from the left. */
export class ProgressBar extends Box {
  private readonly filling: Panel;
  private share = 0;

  constructor({ filling = 'ui/bar-green', part = 0, ...style }: BarStyle = {}) {
    super({ height: 30, back: 'ui/bar', ...style });
    this.filling = new Panel(filling);
    this.addChild(this.filling);
    this.progress = part;
  }

  /** 0 to 1. */
  get progress() {
    return this.share;
  }

  set progress(share: number) {
    this.share = within(Number.isFinite(share) ? share : 0, 0, 1);
    this.fill(this.boxWidth);
  }

  setFilling(path: string) {
    this.filling.path = path;
  }

  protected override onResize(width: number) {
    this.fill(width);
  }

  protected fill(width: number) {
    const room = width - 2 * EDGE;
    const full = Math.max(LEAST, room * this.share);
    this.filling.visible = this.share > 0 && room > 0;
    this.filling.resize(full, this.boxHeight - 2 * EDGE);
    this.filling.posX = (full - room) / 2;
  }
}

/** A bar whose end a finger moves. */
export class Slider extends ProgressBar {
  /** Hears each move of the finger. */
  onSlide?: (progress: number) => void;
  private readonly thumb = new FreePicture('ui/slider-thumb');
  private limit = { from: 0, to: 1 };

  constructor(style: BarStyle = {}) {
    super({ marginVertical: (THUMB - 30) / 2, marginHorizontal: THUMB / 2, ...style });
    this.addChild(this.thumb);
    onTouch(this, {
      move: (touch) => this.pull(touch),
      end: (touch) => touch.travel <= DRAG && this.slideTo(touch),
      cancel() {},
    });
  }

  /** Off: it shows its value, and nothing to pull. */
  get enabled() {
    return this.thumb.visible;
  }
  set enabled(on: boolean) {
    this.thumb.visible = on;
  }

  /** The thumb can't be moved beyond these. */
  setLimit(from: number, to: number) {
    this.limit = { from, to };
    this.progress = within(this.progress, from, to);
  }

  protected override onResize(width: number) {
    touchArea(this, width + THUMB, THUMB + 16);
    super.onResize(width);
  }

  protected override fill(width: number) {
    super.fill(width);
    if (this.thumb) this.thumb.posX = (this.progress - 0.5) * width; // none yet while the bar itself is made
  }

  private pull(touch: Touch) {
    if (!this.enabled || touch.travel < DRAG / 2) return;
    if (Math.abs(touch.dx) >= Math.abs(touch.dy)) touch.claim(); // a list below may not scroll away with it
    this.slideTo(touch);
  }

  private slideTo(touch: Touch) {
    if (!this.enabled || !this.boxWidth) return;
    const wanted = localPos(this, touch).x / this.boxWidth + 0.5;
    this.progress = within(wanted, this.limit.from, this.limit.to);
    this.onSlide?.(this.progress);
  }
}
