import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import type { NodePool } from '../../engine/pool';
import type { Place } from '../../engine/space';
import { tween } from '../../engine/tween';
import { ArrayUtil } from '../../framework/ArrayUtil';

const kinds = ['spark', 'bright', 'dot'].map((kind) => `texture/scenery/star_${kind}`);

/** A star that flares up, fades and goes back to its pool. */
export class FocusLightStar extends Node {
  private readonly picture = this.addChild(new FreePicture());

  display({ x, y }: Place, pool: NodePool<FocusLightStar>) {
    this.picture.path = ArrayUtil.randomElement(kinds) ?? '';
    Object.assign(this, { posX: x, posY: y, opacity: 0, uniformScale: 1 });
    tween<Node>(this)
      .to(0.5, { opacity: 255, uniformScale: 2 })
      .to(0.5, { uniformScale: 1 })
      .to(2, { opacity: 0 })
      .call(() => pool.put(this))
      .start();
  }
}
