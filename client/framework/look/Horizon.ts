import { Box } from '../../engine/box';
import { Node } from '../../engine/node';
import { picture } from '../../engine/picture';
import { VALLEY } from './scenery';
import { notch, PHONE } from './shapes';

/** The valley lies higher here than in its scenery. */
const LIFT = 290;
const LAYERS = { sky_day: { top: LIFT, height: 1624 }, ...VALLEY };
const VALLEY_WIDTH = 1500;

/** Sky and far hills above the board. In a wide window the valley is seen on both sides of it. */
export class Horizon extends Box {
  private readonly scene = new Node('valley');

  constructor() {
    super({ left: 0, right: 0, top: 0, bottom: 0 });
    this.addChild(this.scene);
  }

  protected override onResize(width: number, height: number) {
    for (const old of this.scene.children.slice()) old.destroy();
    this.scene.posY = height / 2;
    if (width <= PHONE) {
      this.put('sky_day', 0, 0);
      this.put('far', -85, notch.top - 10);
      return;
    }
    const beside = Math.ceil((width / VALLEY_WIDTH - 1) / 2);
    for (const name of Object.keys(LAYERS) as (keyof typeof LAYERS)[]) {
      for (let i = -beside; i <= beside; i++) this.put(name, i * (VALLEY_WIDTH - 1), LAYERS[name].top - LIFT);
    }
  }

  private put(name: keyof typeof LAYERS, x: number, top: number) {
    const layer = this.scene.addChild(picture(`texture/scenery/${name}`));
    layer.posX = x;
    layer.posY = -top - LAYERS[name].height / 2;
  }
}
