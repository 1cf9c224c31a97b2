import type { Container } from 'pixi.js';
import type { CampaignCellModel } from '../../campaign/CampaignCellModel';
import { CampaignConst } from '../../campaign/CampaignConst';
import { Node } from '../../engine/node';
import type { Place } from '../../engine/space';
import { CampaignMapLayer, getInsertSiblingIndex } from '../CampaignMapLayer';

export interface MapLayers {
  getLayerNode(layer: CampaignMapLayer): Container;
}

/** Depth of raised ground: before everybody who walks on it, after what stands on the row behind. */
const GROUND_DEPTH = 250;

/** What one cell has on the layers of the map, each thing before and behind the right neighbours. */
export class CellLayers {
  /** Raised with the land. */
  readonly groundPosition: Place;
  private readonly parts = new Set<Container>();
  private isSeen = true;

  constructor(
    private readonly map: MapLayers,
    private readonly cell: CampaignCellModel,
    readonly gridPosition: Place,
  ) {
    this.groundPosition = { x: gridPosition.x, y: gridPosition.y + cell.height * CampaignConst.LAYER_GAP };
  }

  /** Off the screen nothing is drawn, and nothing stirs but for the bars, which also count. */
  see(isSeen: boolean) {
    if (isSeen === this.isSeen) return;
    this.isSeen = isSeen;
    for (const part of this.parts) this.showPart(part);
  }
  private showPart(part: Container) {
    if (part instanceof Node && !this.isFloating(part)) part.active = this.isSeen;
    else part.renderable = this.isSeen;
  }

  /** The land itself. */
  addGround(ground: Container) {
    ground.zIndex = this.gridPosition.y + GROUND_DEPTH;
    this.put(this.cell.height > 0 ? CampaignMapLayer.Content : CampaignMapLayer.Base, ground, this.groundPosition);
  }

  /** Over the map, above its ground. */
  float<View extends Container>(view: View, x: number, above: number): View {
    const { x: groundX, y } = this.groundPosition;
    return this.put(CampaignMapLayer.UI, view, { x: groundX + x, y: y + above });
  }
  isFloating(view: Container) {
    return view.parent === this.map.getLayerNode(CampaignMapLayer.UI);
  }

  /** Flat on the ground. That of raised land is drawn among the contents and would hide the layer of the borders. */
  lay<View extends Container>(view: View, above: number): View {
    const { x, y } = this.groundPosition;
    const layer = this.cell.height > 0 ? CampaignMapLayer.Content : CampaignMapLayer.Border;
    view.zIndex = this.gridPosition.y + GROUND_DEPTH - 0.5;
    return this.put(layer, view, { x, y: y + above });
  }

  /** Also over the ground of the row before it. */
  layBefore<View extends Container>(view: View, above: number): View {
    const { x, y } = this.groundPosition;
    view.zIndex = this.gridPosition.y - CampaignConst.ROW_GAP + GROUND_DEPTH - 1;
    return this.put(CampaignMapLayer.Content, view, { x, y: y + above });
  }

  put<View extends Container>(layer: CampaignMapLayer, view: View, { x, y }: Place): View {
    const parent = this.map.getLayerNode(layer);
    view.posX = x;
    view.posY = y;
    view.eventMode = 'none'; // the page knows which cell is tapped
    if (layer === CampaignMapLayer.Content) parent.addChildAt(view, getInsertSiblingIndex(parent, view.zIndex));
    else parent.addChild(view);
    this.showPart(view);
    this.parts.add(view);
    view.once('destroyed', () => this.parts.delete(view));
    return view;
  }
}
