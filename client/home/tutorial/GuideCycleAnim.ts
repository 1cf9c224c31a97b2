import { Node } from '../../engine/node';
import { picture } from '../../engine/picture';
import { stopTweens, tween } from '../../engine/tween';

const PERIOD = 2;
const SECOND = 0.5;
const RING = { width: 80, height: 80, opacity: 0 };

/** Two rings that run outwards from a place, one after the other. */
export class GuideCycleAnim extends Node {
  private readonly rings = [picture('ui/ring', RING), picture('ui/ring', RING)] as const;

  constructor() {
    super('ripple');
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
  Object.assign(ring, { opacity: 255, uniformScale: 1 });
  tween(ring).to(1.2, { opacity: 0, uniformScale: 3 }, { easing: 'cubicOut' }).start();
}
