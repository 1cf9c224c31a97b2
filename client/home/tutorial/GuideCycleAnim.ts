import { Node } from '../../engine/node';
import { picture } from '../../engine/picture';
import { stopTweens, tween } from '../../engine/tween';

const PERIOD = 2;
const SECOND = 0.5;

/** Two rings that run outwards from a place, one after the other. */
export class GuideCycleAnim extends Node {
  private readonly rings = [picture('ui/ring', { opacity: 0 }), picture('ui/ring', { opacity: 0 })] as const;

  constructor() {
    super('ripple');
    this.scaleY = 0.7; // they lie on the ground
    this.addChild(...this.rings);
  }

  play() {
    this.stop();
    const [first, second] = this.rings;
    const one = tween(this)
      .call(() => run(first))
      .delay(SECOND)
      .call(() => run(second))
      .delay(PERIOD - SECOND);
    tween<Node>(this).repeatForever(one).start();
  }

  stop() {
    stopTweens(this);
    for (const ring of this.rings) {
      stopTweens(ring);
      ring.opacity = 0;
    }
  }

  protected override onDisable() {
    this.stop();
  }
}

function run(ring: GuideCycleAnim['rings'][number]) {
  stopTweens(ring);
  Object.assign(ring, { opacity: 255, uniformScale: 0.5 });
  tween(ring).to(1.2, { opacity: 0, uniformScale: 1.6 }, { easing: 'cubicOut' }).start();
}
