import type { BoxStyle, Piece } from '../engine/box';
import { TapBox } from '../engine/button';
import type { Touch } from '../engine/touch';

// Declared as a method: a listener may name the kind of button that it knows to be there.
type Click = { clicked(button: BaseButton): void }['clicked'];
type Touched = (touch: Touch) => void;

/** Everything that is tapped. One click callback, with a click sound. */
export class BaseButton extends TapBox {
  /** The app hands in how a click sounds. */
  static playClick = () => {};

  /** Without a click sound. */
  isQuiet = false;

  private click?: Click;
  private clickTarget?: object;

  constructor(style: BoxStyle = {}, ...pieces: (Piece | Piece[])[]) {
    super({ alignItems: 'center', justifyContent: 'center', ...style }, ...pieces);
  }

  addClickListener(callback: Click, target?: object): this {
    this.click = callback;
    this.clickTarget = target;
    return this;
  }

  removeClickListener() {
    this.click = undefined;
  }

  addTouchStartListener(callback: Touched, target?: object) {
    this.listen({ start: (touch) => callback.call(target, touch) });
  }

  addTouchMoveListener(callback: Touched, target?: object) {
    this.listen({ move: (touch) => callback.call(target, touch) });
  }

  addTouchEndListener(callback: Touched, target?: object) {
    const ended = (touch: Touch) => callback.call(target, touch);
    this.listen({ end: ended, cancel: ended });
  }

  protected override tapped() {
    if (!this.isQuiet) BaseButton.playClick();
    this.click?.call(this.clickTarget, this);
  }
}
