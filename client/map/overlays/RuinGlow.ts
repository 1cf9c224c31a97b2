import { Node } from '../../engine/node';
import { stopTweens, tween } from '../../engine/tween';
import { MapPicture } from '../MapPicture';

/** A rune that floats over a ruin and shines until somebody takes it. */
export class RuinGlow extends Node {
  private readonly light = new MapPicture('ui/glow');
  private readonly stone = new MapPicture('atlas/home/Icon_Rune_01-2x');

  constructor() {
    super('glow');
    this.light.tint = '#FFE27A';
    this.addChild(this.light, this.stone);
  }

  protected override onEnable() {
    const pulse = tween(this.light).to(1, { opacity: 110, uniformScale: 0.8 }).to(1, { opacity: 255, uniformScale: 1 });
    const sway = tween(this.stone)
      .to(1, { posY: 8 }, { easing: 'sineInOut' })
      .to(1, { posY: 0 }, { easing: 'sineInOut' });
    tween(this.light).repeatForever(pulse).start();
    tween(this.stone).repeatForever(sway).start();
  }
  protected override onDisable() {
    for (const one of [this.light, this.stone]) stopTweens(one);
  }
}
