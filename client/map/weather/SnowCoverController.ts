/*
 * Keeps a target number of snow patches and moves the real number towards it by one patch per
 * update. Playing starts a countdown that raises the target in batches; stopping sets it to 0, and
 * the same update then takes the patches away. The owner has to go on calling update after the
 * stop.
 */
import { CampaignManager } from '../../campaign/CampaignManager';
import type { CampaignModel } from '../../campaign/CampaignModel';
import { FreePicture } from '../../engine/picture';
import { stopTweens, tween } from '../../engine/tween';
import { ArrayUtil } from '../../framework/ArrayUtil';
import { MathUtil } from '../../toolkit/MathUtil';
import { ResPath } from '../../toolkit/ResPath';
import { CampaignMapLayer } from '../CampaignMapLayer';

const pictures = ['05', '06', '07'].map((number) => `${ResPath.AtlasScenery}weather_snow_${number}-2x`);
const PATCHES_A_CELL = 3;
/** How far from the middle of its cell a patch may lie; near water and slopes it must not hang over. */
const INLAND = { left: -220, right: 220, low: -210, high: 210 };
const EDGE = { left: -128, right: 128, low: -20, high: 24 };

/** Lays snow on the flat land while it snows hard, a patch at a time, and takes it away again. */
export class SnowCoverController {
  private flatCells: string[] = [];
  private readonly edgeCells = new Set<string>();
  private readonly patches: FreePicture[] = [];
  private limit = 0;
  private target = 0;
  /** Seconds until more is wanted. */
  private growth?: number;

  constructor(private readonly campaign: CampaignModel) {
    const { map, mapRadius } = campaign;
    const border = new Set(CampaignManager.getMapBorderCell(mapRadius));
    // A cell missing from the map is not flat either, so land beside it counts as edge.
    const isFlat = (id: string) => map[id]?.height === 0;
    // Counts the cells within the radius, not just the flat ones: 37 cells allow 111 patches.
    this.limit = PATCHES_A_CELL * CampaignManager.getMapCellCount(mapRadius);
    this.flatCells = Object.keys(map).filter(isFlat);
    for (const id of this.flatCells) {
      const isEdge = border.has(id) || campaign.getSurroundCell(id).some((other) => other && !isFlat(other));
      if (isEdge) this.edgeCells.add(id);
    }
  }

  get count() {
    return this.patches.length;
  }

  playSnowCover() {
    // A second great snow on top of a growing cover goes on without a new wait.
    if (this.target === 0) this.growth = MathUtil.randomInt(10, 20);
  }

  stopSnowCover() {
    this.growth = undefined;
    this.target = 0;
  }

  update(dt: number) {
    this.grow(dt);
    if (this.patches.length < this.target) this.lay();
    else if (this.patches.length > this.target) this.clear();
  }

  private grow(dt: number) {
    if (this.growth === undefined || this.target >= this.limit) return;
    this.growth -= dt;
    if (this.growth > 0) return;
    this.growth = MathUtil.randomInt(10, 20);
    this.target = Math.min(this.target + MathUtil.randomInt(20, 40), this.limit);
  }

  private lay() {
    const id = ArrayUtil.randomElement(this.flatCells);
    // Without flat land the target falls back to 0, so lay is not tried again at each update.
    if (!id) return this.stopSnowCover();
    const { x, y } = this.campaign.getGridPosition(id);
    const reach = this.edgeCells.has(id) ? EDGE : INLAND;
    const patch = new FreePicture(ArrayUtil.randomElement(pictures), 'snow');
    patch.posX = x + MathUtil.randomInt(reach.left, reach.right);
    patch.posY = y + MathUtil.randomInt(reach.low, reach.high);
    patch.opacity = 0;
    tween(patch).to(3, { opacity: 255 }, { easing: 'fade' }).start();
    CampaignManager.Page?.getLayerNode(CampaignMapLayer.Scenery).addChild(patch);
    this.patches.push(patch);
  }

  private clear() {
    // The newest patch goes first. It leaves the list before it fades, so count drops at once and
    // it is not cleared twice.
    const patch = this.patches.pop();
    if (!patch) return;
    // A patch may still be fading in, and two tweens would pull at its opacity.
    stopTweens(patch);
    tween(patch)
      .to(0.5, { opacity: 0 }, { easing: 'fade' })
      .call(() => patch.destroy())
      .start();
  }
}
