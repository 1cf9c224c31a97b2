import { MovingPicture } from '../../engine/movingPicture';
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import { type Rank, ranks } from '../../framework/look/shapes';

/** What lights up for the best card of a draw. */
const lights: Record<Rank, { line: string; sky: string; glow: string }> = {
  white: { line: '#D9CCFF', sky: '#4A3A86', glow: '#7E68C8' },
  green: { line: '#D8F5BE', sky: '#3F4A86', glow: '#5F9FB0' },
  blue: { line: '#BFE6FF', sky: '#35498F', glow: '#5AA0DC' },
  purple: { line: '#F0CFFF', sky: '#4B2F8C', glow: '#A768D6' },
  gold: { line: '#FFE9A8', sky: '#54307F', glow: '#E58CA8' },
};

/** Hexagons in a ring, like the land itself. They turn in a dusk of their own, faster when something special comes. */
export class MagicCircle extends Node {
  private readonly sky = new FreePicture('ui/pixel');
  private readonly glow = new FreePicture('ui/glow');
  private readonly circle = new MovingPicture('anim/unveiling/MagicCircle');

  constructor() {
    super('circle');
    this.sky.uniformScale = 400;
    this.glow.uniformScale = 7;
    this.addChild(this.sky, this.glow, this.circle);
  }

  shine(rank: Rank) {
    const { line, sky, glow } = lights[rank];
    this.sky.tint = sky;
    this.glow.tint = glow;
    this.glow.opacity = 130 + 25 * ranks.indexOf(rank);
    this.circle.tint = line;
    this.circle.opacity = 110 + 15 * ranks.indexOf(rank);
    this.circle.play(rank === 'gold' ? 'magic_circle_special' : 'magic_circle', true);
  }
}
