import { Box, type BoxStyle, type Piece } from './box';
import { onTap, onTouch, type TouchHandlers, touchArea } from './touch';
import { stopTweens, tween } from './tween';

/** To the finger nothing is smaller than this. */
const FINGER = 88;
const SUNK = 0.94;

/** A box that can be tapped: it sinks under the finger. */
export class TapBox extends Box {
  private isInert = false;

  constructor(style: BoxStyle = {}, ...pieces: (Piece | Piece[])[]) {
    super(style, ...pieces);
    touchArea(this, FINGER, FINGER);
    onTouch(this, { start: () => this.sink(SUNK), end: () => this.sink(1) });
    onTap(
      this,
      () => this.tapped(),
      () => !this.isInert,
    );
  }

  /** A button that does not react, no tap, no press, leaves them to the one that it lies in. */
  get interactable() {
    return !this.isInert;
  }

  set interactable(on: boolean) {
    this.isInert = !on;
  }

  /** What a tap does; buttons of the framework override it. */
  protected tapped() {}

  protected listen(handlers: TouchHandlers) {
    onTouch(this, handlers);
  }

  override resize(width: number, height: number) {
    super.resize(width, height);
    touchArea(this, Math.max(width, FINGER), Math.max(height, FINGER));
  }

  private sink(scale: number) {
    if (this.isInert || this.destroyed) return;
    stopTweens(this.scale);
    tween(this.scale).to(0.06, { x: scale, y: scale }, { easing: 'sineOut' }).start();
  }
}
