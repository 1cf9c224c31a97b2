import { FrameAnimation } from '../../engine/frames';

/** A rune that floats over a ruin and shines until somebody takes it. */
export class RuinGlow extends FrameAnimation {
  constructor() {
    super('anim/remains/Remains');
    this.uniformScale = 2;
    this.speed = 2;
    this.play('Remains', true);
  }
}
