import { Box } from '../../engine/box';
import { stopTweens, tween } from '../../engine/tween';
import { actions, mainButton } from '../../framework/look/buttons';
import { GAP } from '../../framework/look/shapes';

/** From so far to the right each piece comes in, one after the other; as far to the left it goes. */
const WAY = 80;
const EACH = 0.2;
const NEXT = 0.1;

/** One leaf of the farewell: what it tells, and the way to the next. */
export abstract class StepView extends Box {
  private pieces: Box[] = [];
  private isDone = false;

  constructor(
    name: string,
    private readonly button: string,
    private readonly onNext: () => void,
  ) {
    super({ name, flexGrow: 1, gap: GAP, justifyContent: 'space-between' });
  }

  protected fill(...pieces: Box[]) {
    const next = mainButton(this.button, 'green', { name: 'btn' }).addClickListener(this.next, this);
    this.pieces = [...pieces, actions(next)];
    this.add(this.pieces);
  }

  appear() {
    this.isDone = false;
    for (const piece of this.pieces) {
      piece.opacity = 0;
      piece.pivot.x = -WAY;
    }
    this.slide(255, 0);
  }

  exitView(done: () => void) {
    this.slide(0, WAY, done);
  }

  /** Once, however often the player taps. */
  private next() {
    if (this.isDone) return;
    this.isDone = true;
    this.onNext();
  }

  private slide(opacity: number, x: number, done = () => {}) {
    for (const [i, piece] of this.pieces.entries()) {
      stopTweens(piece);
      stopTweens(piece.pivot);
      const isLast = i === this.pieces.length - 1;
      const delay = NEXT * i;
      const fade = tween(piece).delay(delay).to(EACH, { opacity }, { easing: 'fade' });
      (isLast ? fade.call(done) : fade).start();
      tween(piece.pivot).delay(delay).to(EACH, { x }, { easing: 'fade' }).start();
    }
  }
}
