/*
 * Shows a building's picture fading in and out over a plot. `init` fixes the plot and clears the
 * picture, `show` then sets the building, and `follow` turns the plot's place in the grid into a
 * place on the screen. While the node is enabled it follows each camera update.
 */
import type { BuildingModel } from '../../campaign/BuildingModel';
import type { CampaignCellModel } from '../../campaign/CampaignCellModel';
import { CampaignConst } from '../../campaign/CampaignConst';
import { CampaignManager } from '../../campaign/CampaignManager';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import { stopTweens, tween } from '../../engine/tween';
import { vlt } from '../../framework/vlt';
import { ResPath } from '../../toolkit/ResPath';

/** The chosen building comes and goes on its plot, as if it stood there. */
export class BuildPreview extends Node {
  private readonly house = new FreePicture('', 'building');
  private cell?: CampaignCellModel;

  constructor() {
    super('preview');
    // The preview takes no pointer events, so it can't catch taps meant for the map.
    this.eventMode = 'none';
    this.addChild(this.house);
  }

  init(cell: CampaignCellModel) {
    this.cell = cell;
    this.show();
  }

  /** Nothing is shown without a card. */
  show(building?: BuildingModel) {
    // Ends the endless fading of the previous building first, or two would work on the same
    // opacity.
    stopTweens(this.house);
    this.house.path = building?.icon ? ResPath.TexBuilding + building.icon : '';
    if (!this.house.path) return;
    // The stopped fading may have left the picture half clear.
    this.house.opacity = 255;
    // One round lasts 0.5 + 0.5 + 0.25 = 1.25, the last part being a pause.
    const breath = tween(this.house)
      .to(0.5, { opacity: 0 }, { easing: 'fade' })
      .to(0.5, { opacity: 255 }, { easing: 'fade' })
      .delay(0.25);
    tween(this.house).repeatForever(breath).start();
    // Places the picture at once, as the camera may not move for a while.
    this.follow();
  }

  protected override onEnable() {
    vlt.event.on(EventName.CAMPAIGN_CAMERA_DISPLAY_UPDATE, this.follow, this);
  }
  protected override onDisable() {
    vlt.event.offs(this);
    stopTweens(this.house);
  }

  private follow() {
    const camera = CampaignManager.Page?.camera;
    const place = this.cell && GameContext.getCampaign()?.getGridPosition(this.cell.id);
    // Without camera, plot or position the node stays where it was.
    if (!camera || !place || !this.cell) return;
    // Raises the picture to the top of the plot: height 2 gives three layer gaps.
    const top = CampaignConst.LAYER_GAP * (this.cell.height + 1);
    const { x, y } = camera.toScreen({ x: place.x, y: place.y + top });
    // Scaling with the zoom keeps the house in proportion to the map.
    Object.assign(this, { posX: x, posY: y, uniformScale: camera.zoomRatio });
  }
}
