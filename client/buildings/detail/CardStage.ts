/*
 * Stages a building's picture on a piece of land and lets the owner lay further pieces over it.
 * show sets picture and tint and remembers the path, which celebrate needs later for its effect,
 * so show comes first. onResize fits the scenery to the box.
 */
import type { BuildingModel } from '../../campaign/BuildingModel';
import { Box, type BoxStyle, type Piece } from '../../engine/box';
import { Node } from '../../engine/node';
import { FreePicture, picture } from '../../engine/picture';
import { stopTweens, tween } from '../../engine/tween';
import { palerRankColours, rankOf } from '../../framework/look/shapes';
import { CampaignBuildingUpgradeEffect } from '../../map/bars/buildingEffects';
import { ResPath } from '../../toolkit/ResPath';

const ISLAND_HEIGHT = 470;
/** The top of the land lies so much above the middle of its picture. */
const TOP = 35;

/** A building on its own piece of land, before rays in the colour of its quality. */
export class CardStage extends Box {
  private readonly rays = new FreePicture('ui/rays');
  private readonly island = new Node('island');
  private readonly house = new FreePicture();
  private shown = '';

  constructor(style: BoxStyle = {}, ...pieces: Piece[]) {
    // The caller's style is spread last, so it can override any of these defaults.
    super({ flexGrow: 1, flexShrink: 1, minHeight: 220, clip: true, back: 'ui/flat-22', ...style });
    const shadow = picture('ui/shadow', { width: 520, height: 220 });
    const land = new FreePicture(`${ResPath.TexTerrain}Meadow_01-2x`);
    this.rays.opacity = 120;
    shadow.posY = -230;
    land.posY = -TOP;
    // Shadow, land and house share one node, so that they scale and move as one.
    this.island.addChild(shadow, land, this.house);
    this.addChild(this.rays, this.island);
    this.add(...pieces);
  }

  show({ icon, quality = '' }: BuildingModel) {
    this.shown = icon ? ResPath.TexBuilding + icon : '';
    this.house.path = this.shown;
    this.setBackTint(palerRankColours[rankOf(quality)]);
  }

  /** The building lights up and jumps for joy. */
  celebrate() {
    const effect = new CampaignBuildingUpgradeEffect();
    this.island.addChild(effect);
    effect.playEffect(this.shown);
    // A second celebration may begin during the first; without the stop, two tweens would pull at
    // the same scaleY.
    stopTweens(this.house);
    tween(this.house).set({ scaleY: 0.88 }).to(0.4, { scaleY: 1 }, { easing: 'backOut' }).start();
  }

  protected override onResize(width: number, height: number) {
    this.rays.uniformScale = (width * 1.3) / 512;
    // Shrinks but never enlarges: a height of 235 gives 0.5, and from 470 upwards the scale stays
    // 1.
    this.island.uniformScale = Math.min(1, height / ISLAND_HEIGHT);
    this.island.posY = -height * 0.03;
  }
}
