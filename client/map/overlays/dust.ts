/** Puffs and sparks for whatever lands, falls or is done on the map. */
import type { Container } from 'pixi.js';
import { FreePicture } from '../../engine/picture';
import type { Place } from '../../engine/space';
import { tween } from '../../engine/tween';
import { MathUtil } from '../../toolkit/MathUtil';

interface Burst {
  count?: number;
  /** How far they fly. */
  reach?: number;
  colour?: string;
  size?: number;
}

/** Soft clouds that roll outwards. */
export function puff(
  parent: Container,
  { x, y }: Place,
  { count = 8, reach = 110, colour = '#F3E2C4', size = 0.5 }: Burst = {},
) {
  for (let i = 0; i < count; i++) {
    // Each cloud keeps to its own slice of the circle, so they spread to all sides: of 8 clouds
    // each has 45°, and chance turns it by up to 36° within that.
    const angle = ((i + MathUtil.randomInt(0, 80) / 100) / count) * 2 * Math.PI;
    const cloud = new FreePicture('ui/circle');
    // 0.18 to 0.3 makes the ring 0.6 as high as it is wide; the goal below keeps that ratio.
    Object.assign(cloud, { posX: x + Math.cos(angle) * reach * 0.3, posY: y + Math.sin(angle) * reach * 0.18 });
    Object.assign(cloud, { uniformScale: size * 0.4, opacity: 215, tint: colour });
    parent.addChild(cloud);
    const far = reach * (0.7 + MathUtil.randomInt(0, 40) / 100);
    const goal = { posX: x + Math.cos(angle) * far, posY: y + Math.sin(angle) * far * 0.6 + 14 };
    // Later clouds last a little longer: the eighth takes 0.5 + 7 * 0.02 = 0.64 s.
    tween(cloud)
      .to(0.5 + i * 0.02, { ...goal, uniformScale: size, opacity: 0 }, { easing: 'sineOut' })
      .call(() => cloud.destroy())
      .start();
  }
}

/** Bright points that leap up and fall. */
export function sparkle(
  parent: Container,
  { x, y }: Place,
  { count = 10, reach = 120, colour = '#FFE48A', size = 0.22 }: Burst = {},
) {
  for (let i = 0; i < count; i++) {
    const spark = new FreePicture('ui/glow');
    Object.assign(spark, { posX: x, posY: y, uniformScale: size, tint: colour });
    parent.addChild(spark);
    // Even steps from -1 at one side to 1 at the other: of 10 sparks the fourth gets 3 / 9 * 2 -
    // 1, about -0.33.
    const side = (i / (count - 1)) * 2 - 1;
    const high = reach * (0.6 + MathUtil.randomInt(0, 60) / 100);
    // Rises for 0.3 s over 0.7 of the way sideways, then sinks to half its height while it fades.
    tween(spark)
      .to(0.3, { posX: x + side * reach * 0.7, posY: y + high }, { easing: 'sineOut' })
      .to(0.35, { posX: x + side * reach, posY: y + high * 0.5, opacity: 0 }, { easing: 'sineIn' })
      .call(() => spark.destroy())
      .start();
  }
}
