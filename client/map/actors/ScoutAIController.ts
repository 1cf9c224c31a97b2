/*
 * Walks a scout along a path of cells and reports when it is gone. The path is found once, on
 * entering Born; then each arrival at a corner asks for one more step, either around the current
 * cell or over into the next. On the last cell the steps lead to the corner that faces the
 * explored direction. When no step is left, for whatever reason, the walk ends with an event.
 */
import { getCellDirDelta, getMapBorderCell, parseMapCellId, stringifyMapCellId } from '../../../rules/hex';
import { CampaignManager } from '../../campaign/CampaignManager';
import { CellVertex } from '../../campaign/cellShape';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { vlt } from '../../framework/vlt';
import { ActorAIController, type CellTarget } from './ActorAIController';
import { ActorState } from './ActorState';
import type { ScoutActor } from './ScoutActor';
import { ExploreDirection } from './scouts';

/** The corner of the last cell that looks out of the map. */
const lookouts: Readonly<Record<ExploreDirection, number>> = {
  [ExploreDirection.EAST]: CellVertex.RIGHT_DOWN,
  [ExploreDirection.SOUTH]: CellVertex.DOWN,
  [ExploreDirection.WEST]: CellVertex.LEFT_DOWN,
  [ExploreDirection.NORTH]: CellVertex.TOP,
};
const CORNERS = 6;

/** Leads a scout from the camp to the edge of the map, along the corners of the cells on its path. */
export class ScoutAIController extends ActorAIController<ScoutActor> {
  private path: readonly string[] = [];

  constructor(
    actor: ScoutActor,
    private endCellId?: string,
  ) {
    super(actor, [ActorState.Born, ActorState.Move]);
  }

  /** Scouts are in a hurry. */
  override onActorClick() {}

  protected onBornEnter() {
    this.path = this.searchPath();
    this.actor.setNextTarget(undefined, CellVertex.DOWN);
  }
  protected onBorn(dt: number) {
    this.actor.updateMove(dt);
    if (!this.actor.InMoving) this.changeState(ActorState.Move);
  }

  protected onMoveEnter() {
    if (!this.actor.InMoving) this.goOn();
  }
  protected onMove(dt: number) {
    this.actor.updateMove(dt);
    if (!this.actor.InMoving) this.goOn();
  }

  private searchPath(): string[] {
    const campaign = GameContext.getCampaign();
    // An end cell given to the constructor wins; otherwise the one for the scout's direction is
    // asked for and kept.
    this.endCellId ??= features.CampaignTradeController.getExploreEndCell(this.actor.ExploreDir);
    const way = this.endCellId && campaign?.findPath(campaign.camp.cellId, this.endCellId);
    // No way gives an empty path: the scout still walks to the lower corner and then disappears.
    return way ? way.map(({ x, y }) => stringifyMapCellId(x, y)) : [];
  }

  private goOn() {
    const next = this.path.length ? this.getNextTarget() : undefined;
    if (next) return this.actor.setNextTarget(next.cell, next.vertex);
    // The walk is stopped before the event goes out, so listeners find the scout already at rest.
    this.changeState(ActorState.None);
    vlt.event.emit(EventName.CAMPAIGN_SCOUT_DISAPPEAR, this.actor.Type);
  }

  private getNextTarget(): CellTarget | undefined {
    const { CellId, VertexIndex } = this.actor;
    const radius = GameContext.getCampaign()?.mapRadius ?? 1;
    // Reaching the border ends the journey too, even if the path has more cells.
    const isLast = CellId === this.path.at(-1) || getMapBorderCell(radius).includes(CellId);
    // A cell that isn't on the path has index -1, so the scout heads for the first cell of the
    // path.
    return isLast
      ? this.getStepToLookout(VertexIndex)
      : this.getStepTo(this.path[this.path.indexOf(CellId) + 1], radius);
  }

  /** Around the last cell, the shorter way. */
  private getStepToLookout(vertex: number): CellTarget | undefined {
    const steps = lookouts[this.actor.ExploreDir] - vertex;
    if (steps === 0) return undefined;
    // With six corners, 4 steps on are 2 steps back, and 4 back are 2 on. Exactly 3 either way
    // goes forward.
    const isBack = steps > CORNERS / 2 || (steps > -CORNERS / 2 && steps < 0);
    return { vertex: isBack ? CellVertex.getPreVertex(vertex) : CellVertex.getNextVertex(vertex) };
  }

  /** Around this cell until a corner touches the next one, then over. */
  private getStepTo(nextId: string | undefined, radius: number): CellTarget | undefined {
    const { CellId, VertexIndex } = this.actor;
    if (!nextId) return undefined;
    // Entry n belongs to the corner n steps on: 0 or 1 for the side that leads to the next cell,
    // below 0 for none.
    const sides = Array.from({ length: CORNERS }, (_, n) =>
      getTouchingSide(CellId, CellVertex.getNextVertex(VertexIndex, n), nextId, radius),
    );
    const steps = sides.findIndex((side) => side >= 0);
    if (steps < 0) return undefined;
    if (steps > 0) {
      // Neighbouring cells share two corners in a row. If the first is 3 steps on, the second is 4
      // on and so only 2 back, which is why 3 already turns back.
      return {
        vertex: steps < CORNERS / 2 ? CellVertex.getNextVertex(VertexIndex) : CellVertex.getPreVertex(VertexIndex),
      };
    }
    const cell = CampaignManager.Page?.getCampaignCell(nextId);
    // A next cell that is missing or under fog ends the walk at this corner.
    if (!cell || GameContext.getCampaign()?.getCellModel(nextId)?.fog) return undefined;
    return {
      cell,
      vertex: sides[0] ? CellVertex.getPreVertex(VertexIndex, 2) : CellVertex.getNextVertex(VertexIndex, 2),
    };
  }
}

/** Which of the two sides at a corner leads to the other cell; below 0 when neither does. */
function getTouchingSide(cellId: string, vertex: number, otherId: string, radius: number) {
  const [row, col] = parseMapCellId(cellId);
  return CellVertex.getAdjacentCellDir(vertex).findIndex((dir) => {
    // The step to a neighbour depends on the row as well as the direction, so it is worked out
    // from this cell.
    const [rows, cols] = getCellDirDelta(row, radius, dir);
    return stringifyMapCellId(row + rows, col + cols) === otherId;
  });
}
