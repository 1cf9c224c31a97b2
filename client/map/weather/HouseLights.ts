import type { CampaignModel } from '../../campaign/CampaignModel';
import { hasPicture } from '../../engine/assets';
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import type { CampaignCamera } from '../CampaignCamera';

const FOLDER = 'texture/light/';
/** Pictures of what stands on a cell lie so much above the cell's middle, and so much for each step of height. */
const LIFT = 35;
const REACH = 200;

/** Lit windows and fires, laid over the darkened map. They move with the camera. */
export class HouseLights extends Node {
  constructor() {
    super('windows');
  }

  /** One picture for each house and camp that has something to light. */
  refresh(campaign: CampaignModel) {
    for (const light of [...this.children]) light.destroy();
    for (const { id, fog, content, hasBuilding, buildingFlip, height } of Object.values(campaign.map)) {
      const picture = FOLDER + content;
      if (fog || !content || !(hasBuilding || content.startsWith('Camp')) || !hasPicture(picture)) continue;
      const { x, y } = campaign.getGridPosition(id);
      const light = this.addChild(new FreePicture(picture));
      light.posX = x;
      light.posY = y + LIFT * (height + 1);
      light.scaleX = buildingFlip ? -1 : 1;
    }
  }

  follow(camera: Pick<CampaignCamera, 'toScreen' | 'zoomRatio' | 'isInView'>) {
    const { x, y } = camera.toScreen({ x: 0, y: 0 });
    this.posX = x;
    this.posY = y;
    this.uniformScale = camera.zoomRatio;
    for (const light of this.children) light.renderable = camera.isInView({ x: light.posX, y: light.posY }, REACH);
  }
}
