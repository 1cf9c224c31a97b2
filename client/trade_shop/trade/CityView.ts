import type { BoxStyle, Piece } from '../../engine/box';
import { Valley } from '../../framework/look/Valley';
import { ResPath } from '../../toolkit/ResPath';

/** The foot of a city's picture, from its middle. */
const FOOT = 78;
/** Where cities stand in the scenery. */
const GROUND = 1130;
const HIGH = 176;

/** A foreign city in its valley. */
export class CityView extends Valley {
  private icon = '';

  constructor({ height = HIGH, ...style }: BoxStyle & { height?: number } = {}, ...pieces: Piece[]) {
    const zoom = (0.72 * height) / HIGH;
    super({ from: GROUND + 18 - height / zoom, zoom, height, ...style }, ...pieces);
  }

  show(icon: string | undefined) {
    if (icon === this.icon) return;
    this.icon = icon ?? '';
    this.clear();
    if (icon) this.place(ResPath.TexSettlement + icon, 0, GROUND, 1.1, FOOT);
  }
}
