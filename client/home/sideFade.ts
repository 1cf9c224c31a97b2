import type { Container } from 'pixi.js';
import { stopTweens, tween } from '../engine/tween';

const AWAY = 200;

/** Lets what stands at the sides slide out and in again, while the scene between them changes. */
export class SideFade {
  private readonly motion = { offset: 0, opacity: 255 };

  constructor(
    private readonly left: readonly Container[],
    private readonly right: readonly Container[],
    private readonly fading: readonly Container[] = [...left, ...right],
  ) {}

  out() {
    this.run({ offset: 0, opacity: 255 }, { offset: AWAY, opacity: 0 });
  }
  in() {
    this.run({ offset: AWAY, opacity: 0 }, { offset: 0, opacity: 255 });
  }
  /** Everything stands at its place. */
  reset() {
    stopTweens(this.motion);
    Object.assign(this.motion, { offset: 0, opacity: 255 });
    this.place();
  }

  private run(from: typeof this.motion, to: typeof this.motion) {
    stopTweens(this.motion);
    Object.assign(this.motion, from);
    this.place();
    tween(this.motion)
      .to(0.2, to, { easing: 'fade', onUpdate: () => this.place() })
      .start();
  }

  /** The layout keeps the positions: only what is drawn moves. */
  private place() {
    const { offset, opacity } = this.motion;
    for (const node of this.left) node.pivot.x = offset;
    for (const node of this.right) node.pivot.x = -offset;
    for (const node of this.fading) node.opacity = opacity;
  }
}
