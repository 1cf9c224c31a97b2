/*
 * Keeps a villager wandering: out of its first cell, then walks of random length and pace with
 * rests between them. Legs follow one another within a walk until its timer ends, and a leg still
 * open at that point is resumed after the rest. The sideways shift is drawn once per villager, so
 * it keeps to the same lane at each corner.
 */
import { CellVertex } from '../../campaign/cellShape';
import type { Place } from '../../engine/space';
import { MathUtil } from '../../toolkit/MathUtil';
import { ActorState } from './ActorState';
import type { NPCActor } from './NPCActor';
import { NPCAIController } from './NPCAIController';
import { NPCActionType } from './NPCDefines';

/** Wanders over the map from corner to corner and rests now and then. */
export class NPCWalkAIController extends NPCAIController {
  private offset?: Place;
  /** Beside the corners, so that nobody walks inside somebody else. */
  private readonly lane: Place = { x: MathUtil.randomInt(-20, 20), y: MathUtil.randomInt(-10, 10) };

  constructor(actor: NPCActor) {
    super(actor, [ActorState.Born, ActorState.Idle, ActorState.Move, ActorState.Confuse, ActorState.Angry]);
  }

  /** The first two leave the camp side by side. */
  setBornOffset(offset: Place) {
    // Read once on entering Born, so it has to be set before that. Without it the villager walks
    // to the exact corner.
    this.offset = offset;
  }

  protected onBornEnter() {
    this.actor.setNextTarget(undefined, CellVertex.DOWN, this.offset);
  }
  protected onBorn(dt: number) {
    this.actor.updateMove(dt);
    if (!this.actor.InMoving) this.changeState(ActorState.Move);
  }

  protected onIdleEnter() {
    this.timer = MathUtil.randomInt(5, 10);
    // Standing, glancing and sitting down come out at about a third each, as 0.667 is halved by
    // the second draw.
    if (MathUtil.probability(0.667)) {
      this.actor.playAction(MathUtil.probability(0.5) ? NPCActionType.Idle : NPCActionType.Glance, true);
      return;
    }
    this.actor.playAction(NPCActionType.SitDown);
    // Sitting down is played once; when it ends, standing fills the rest of the pause.
    this.actor.setActionCompleteListener(() => this.actor.playAction(NPCActionType.Idle, true));
  }
  protected onIdle(dt: number) {
    if (this.isOver(dt)) this.changeState(ActorState.Move);
  }

  protected onMoveEnter() {
    this.timer = MathUtil.randomInt(15, 50);
    // One walk in five is a run. This comes before goOn so that the first leg has the new pace,
    // and it also restarts a leg that a rest broke off.
    this.actor.setMoveStyle(MathUtil.probability(0.2));
    if (!this.actor.InMoving) this.goOn();
  }
  protected onMove(dt: number) {
    this.actor.updateMove(dt);
    if (!this.actor.InMoving) this.goOn();
    // Of the walks that end, 60 % lead to a rest and 40 % to another walk with a new length and
    // pace.
    if (this.isOver(dt)) this.changeState(MathUtil.probability(0.6) ? ActorState.Idle : ActorState.Move);
  }

  private goOn() {
    const { CellId, VertexIndex, PreVertexIndex } = this.actor;
    const next = this.getNextRandomCellTarget(CellId, VertexIndex, PreVertexIndex);
    if (next) this.actor.setNextTarget(next.cell, next.vertex, this.lane);
  }

  protected override recoverState() {
    this.changeState(ActorState.Move);
  }
}
