import { Box } from '../../engine/box';
import { stopTweens, tween } from '../../engine/tween';
import { actions, mainButton } from '../../framework/look/buttons';
import { GAP } from '../../framework/look/shapes';

/** From so far to the right each piece comes in, one after the other. */
const WAY = 80;
const EACH = 0.2;
const NEXT = 0.1;

/** One leaf of the farewell: what it tells, and the way to the next. */
export abstract class StepView extends Box {
  private pieces: Box[] = [];

  constructor(
    private readonly button: string,
    private readonly onNext: () => void,
  ) {
    super({ flexGrow: 1, gap: GAP, justifyContent: 'space-between' });
  }

  protected fill(...pieces: Box[]) {
    const next = mainButton(this.button, 'green', { name: 'btn' }).addClickListener(this.onNext);
    this.pieces = [...pieces, actions(next)];
    this.add(this.pieces);
  }

  appear() {
    for (const [i, piece] of this.pieces.entries()) {
      stopTweens(piece);
      stopTweens(piece.pivot);
      piece.opacity = 0;
      piece.pivot.x = -WAY;
      const delay = NEXT * i;
      tween(piece).delay(delay).to(EACH, { opacity: 255 }, { easing: 'fade' }).start();
      tween(piece.pivot).delay(delay).to(EACH, { x: 0 }, { easing: 'fade' }).start();
    }
  }
}
