import { CampaignManager } from '../campaign/CampaignManager';
import { EventName } from '../core/EventName';
import type { Place } from '../engine/space';
import { BaseView } from '../framework/BaseView';
import { vlt } from '../framework/vlt';

/** Keeps what it holds over a place of the map, as large as the map shows it. */
export class CampaignUIAdapter extends BaseView {
  constructor(private readonly defaultPos: Place = { x: 0, y: 0 }) {
    super();
  }

  protected override addListeners() {
    vlt.event.on(EventName.CAMPAIGN_CAMERA_DISPLAY_UPDATE, this.place, this);
    this.place();
  }

  protected override onResize() {
    this.place();
  }

  private place() {
    const camera = CampaignManager.Page?.camera;
    if (!camera) return;
    const { x, y } = camera.toScreen(this.defaultPos);
    Object.assign(this, { posX: x, posY: y, uniformScale: camera.zoomRatio });
  }
}
