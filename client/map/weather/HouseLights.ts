import { hasPicture } from '../../engine/assets';
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import type { CampaignCamera } from '../CampaignCamera';
import type { CampaignGridCell } from '../cells/CampaignGridCell';

const FOLDER = 'texture/light/';
/** Pictures of what stands on a cell lie so much above the cell's ground. */
const LIFT = 35;
const REACH = 200;

/** Lit windows and fires, laid over the darkened map. They move with the camera. */
export class HouseLights extends Node {
  private readonly lights = new Map<string, FreePicture>();

  constructor() {
    super('windows');
  }

  /** One for each house and camp that has something to light, as the map draws them now. */
  refresh(cells: Iterable<CampaignGridCell>) {
    for (const { model, Content, GroundPosition } of cells) {
      const picture = FOLDER + Content.path.slice(Content.path.lastIndexOf('/') + 1);
      const isLit = Content.path !== '' && !model.fog && hasPicture(picture);
      if (isLit) Object.assign(this.lightOf(model.id, GroundPosition), { path: picture, scaleX: Content.scaleX });
      else this.putOut(model.id);
    }
  }

  follow(camera: Pick<CampaignCamera, 'toScreen' | 'zoomRatio' | 'isInView'>) {
    const { x, y } = camera.toScreen({ x: 0, y: 0 });
    this.posX = x;
    this.posY = y;
    this.uniformScale = camera.zoomRatio;
    for (const light of this.children) light.renderable = camera.isInView({ x: light.posX, y: light.posY }, REACH);
  }

  private lightOf(cellId: string, { x, y }: { x: number; y: number }) {
    const here = this.lights.get(cellId);
    if (here) return here;
    const light = this.addChild(new FreePicture());
    Object.assign(light, { posX: x, posY: y + LIFT });
    this.lights.set(cellId, light);
    return light;
  }

  private putOut(cellId: string) {
    this.lights.get(cellId)?.destroy();
    this.lights.delete(cellId);
  }
}
