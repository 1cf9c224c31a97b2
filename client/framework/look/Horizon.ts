import { Box } from '../../engine/box';
import { Node } from '../../engine/node';
import { picture } from '../../engine/picture';
import { VALLEY } from './scenery';
import { notch, PHONE } from './shapes';

/** The valley lies higher here than in its scenery. */
const LIFT = 290;
const SKY_HEIGHT = 1624;
const VALLEY_WIDTH = 1500;
/** So the village lies behind a board that is no wider than a phone: it would be seen on both sides of it. */
const SHIFT = 590;

/** Sky and far hills above the board. In a wide window the valley is seen on both sides of it. */
export class Horizon extends Box {
  private readonly scene = new Node('valley');

  constructor(private readonly isBehindBroadBoard = false) {
    super({ left: 0, right: 0, top: 0, bottom: 0 });
    this.addChild(this.scene);
  }

  protected override onResize(width: number, height: number) {
    for (const old of this.scene.children.slice()) old.destroy();
    this.scene.posY = height / 2;
    if (width <= PHONE) {
      this.put('sky_day', SKY_HEIGHT, 0, 0);
      this.put('far', VALLEY.far.height, -85, notch.top - 10);
      return;
    }
    this.put('sky_day', SKY_HEIGHT, 0, 0).scaleX = Math.max(1, width / VALLEY_WIDTH);
    const shift = this.isBehindBroadBoard ? 0 : SHIFT;
    const beside = Math.ceil((width / VALLEY_WIDTH - 1) / 2 + shift / VALLEY_WIDTH);
    for (const [name, { top, height }] of Object.entries(VALLEY)) {
      for (let i = -beside; i <= beside; i++) this.put(name, height, i * (VALLEY_WIDTH - 1) + shift, top - LIFT);
    }
  }

  private put(name: string, height: number, x: number, top: number) {
    const layer = this.scene.addChild(picture(`texture/scenery/${name}`));
    layer.posX = x;
    layer.posY = -top - height / 2;
    return layer;
  }
}
