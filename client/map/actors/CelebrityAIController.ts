/*
 * Moves one celebrity through four states: a first walk to the lower corner of its cell, then
 * spells of walking broken by pauses and, after a tap, a blessing. Outside the first walk,
 * entering a state sets its timer and animation, and its tick method waits for the timer. Pause
 * and blessing both lead back to walking.
 */
import { CellVertex } from '../../campaign/cellShape';
import { MathUtil } from '../../toolkit/MathUtil';
import { ActorAIController } from './ActorAIController';
import { ActorState } from './ActorState';
import type { CelebrityActor } from './CelebrityActor';
import { NPCActionType } from './NPCDefines';

const BLESSING_SECONDS = 3;

/** Strolls from corner to corner, stops now and then, and gives a blessing when tapped. */
export class CelebrityAIController extends ActorAIController<CelebrityActor> {
  constructor(actor: CelebrityActor) {
    super(actor, [ActorState.Born, ActorState.Move, ActorState.Idle, ActorState.Interact]);
    actor.setClickListener(() => this.onActorClick());
  }

  override onActorClick() {
    // A tap during a blessing is dropped, so repeated taps don't start it anew.
    if (this.CurrentState !== ActorState.Interact) this.changeState(ActorState.Interact);
  }

  protected onBornEnter() {
    this.actor.setNextTarget(undefined, CellVertex.DOWN);
  }
  protected onBorn(dt: number) {
    this.actor.updateMove(dt);
    if (!this.actor.InMoving) this.changeState(ActorState.Move);
  }

  protected onMoveEnter() {
    this.timer = MathUtil.randomInt(5, 10);
    // A leg cut short by a pause or a tap gets no new target below, so the walk animation has to
    // be started again here.
    this.actor.playAction(NPCActionType.Walk, true);
    if (!this.actor.InMoving) this.goOn();
  }
  protected onMove(dt: number) {
    if (this.isOver(dt)) return this.changeState(ActorState.Idle);
    this.actor.updateMove(dt);
    if (!this.actor.InMoving) this.goOn();
  }

  protected onIdleEnter() {
    this.timer = MathUtil.randomInt(3, 5);
    this.actor.playAction(NPCActionType.CelebrityIdle, true);
  }
  protected onIdle(dt: number) {
    if (this.isOver(dt)) this.changeState(ActorState.Move);
  }

  protected onInteractEnter() {
    this.timer = BLESSING_SECONDS;
    this.actor.playAction(NPCActionType.Bless, true);
  }
  protected onInteract(dt: number) {
    if (this.isOver(dt)) this.changeState(ActorState.Move);
  }

  private goOn() {
    const { CellId, VertexIndex, PreVertexIndex } = this.actor;
    const next = this.getNextRandomCellTarget(CellId, VertexIndex, PreVertexIndex);
    // With no target the actor stands still, and onMove asks again on its next tick.
    if (next) this.actor.setNextTarget(next.cell, next.vertex);
  }
}
