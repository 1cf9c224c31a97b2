import { Box, type BoxStyle, type Piece } from '../engine/box';
import { FreePicture } from '../engine/picture';
import { palerRankColours, type Rank } from '../framework/look/shapes';

/** Shows goods before rays of light. */
export class Showcase extends Box {
  private readonly rays = new FreePicture('ui/rays');

  constructor(rank: Rank, style: BoxStyle, ...pieces: (Piece | Piece[])[]) {
    super({ back: 'ui/flat-22', backTint: palerRankColours[rank], clip: true, ...style });
    this.rays.opacity = 110;
    this.addChild(this.rays);
    this.add(...pieces);
  }

  protected override onResize(width: number, height: number) {
    this.rays.uniformScale = (Math.hypot(width, height) * 1.05) / 512;
  }
}
