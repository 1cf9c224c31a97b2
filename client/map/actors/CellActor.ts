import { CampaignManager } from '../../campaign/CampaignManager';
import { CellVertex } from '../../campaign/cellShape';
import type { Place } from '../../engine/space';
import { CampaignMapLayer, getInsertSiblingIndex } from '../CampaignMapLayer';
import { BaseActor } from './BaseActor';
import type { MapCell } from './MapCell';

/** An actor that goes over the map from corner to corner of its cells. */
export abstract class CellActor extends BaseActor {
  protected cell?: MapCell;
  private vertexIndex: number = CellVertex.CENTER;
  private preVertexIndex?: number;

  get CellId() {
    return this.cell?.model.id ?? '';
  }
  /** The corner where it stands or to which it walks. */
  get VertexIndex() {
    return this.vertexIndex;
  }
  get PreVertexIndex() {
    return this.preVertexIndex;
  }

  /** Walks there, as its kind does. */
  protected abstract moveToTarget(target: Place): void;

  placeInCell(cell: MapCell, vertex: number = CellVertex.CENTER) {
    this.enter(cell, vertex);
    this.standAt(this.cornerOf(vertex));
  }

  /** Without a cell it stays in its own. */
  setNextTarget(cell?: MapCell, vertex: number = CellVertex.CENTER, offset?: Place) {
    if (cell) this.cell = cell;
    this.targetLift = this.groundLift;
    this.preVertexIndex = this.vertexIndex;
    this.vertexIndex = vertex;
    this.moveToTarget(this.cornerOf(vertex, offset));
  }

  protected enter(cell: MapCell, vertex: number) {
    this.cell = cell;
    this.vertexIndex = vertex;
    this.preVertexIndex = undefined;
  }

  /** On the map, between what stands before and behind it. */
  protected standAt(place: Place) {
    this.setPosition(place, this.groundLift);
    const layer = CampaignManager.Page?.getLayerNode(CampaignMapLayer.Content);
    if (layer) layer.addChildAt(this.figure, getInsertSiblingIndex(layer, this.figure.zIndex));
  }

  private get groundLift() {
    return this.cell ? this.cell.GroundPosition.y - this.cell.GridPosition.y : 0;
  }

  protected cornerOf(vertex: number, offset: Place = { x: 0, y: 0 }) {
    const corner = CellVertex.getPosition(vertex);
    const { x, y } = this.cell?.GridPosition ?? { x: 0, y: 0 };
    return { x: x + corner.x + offset.x, y: y + corner.y + offset.y };
  }
}
