import { CampaignManager } from '../../campaign/CampaignManager';
import { CellVertex } from '../../campaign/cellShape';
import { GameContext } from '../../core/GameContext';
import { ArrayUtil } from '../../framework/ArrayUtil';
import { StateMachine } from '../../framework/StateMachine';
import { ActorState } from './ActorState';
import type { BaseActor } from './BaseActor';
import type { MapCell } from './MapCell';

const CONFUSED_SECONDS = 5;
const ANGRY_SECONDS = 4;
/** So many taps in a row are borne. */
const PATIENCE = 3;

export interface CellTarget {
  /** Only when it lies in another cell. */
  cell?: MapCell;
  vertex: number;
}

/** What an actor does, as a machine of states; subclasses bring the handlers: `onMoveEnter()`, `onMove(dt)`. */
export abstract class ActorAIController<Actor extends BaseActor = BaseActor> {
  private fsm?: StateMachine<ActorState>;
  /** Seconds left of whatever state is running. */
  protected timer = 0;
  private confuseTimes = 0;

  constructor(
    protected readonly actor: Actor,
    states: readonly ActorState[],
  ) {
    this.fsm = new StateMachine<ActorState>(this);
    this.fsm.addStates([ActorState.None, ...states]);
  }

  /** Its actor is gone. */
  clear() {
    this.fsm = undefined;
  }

  get CurrentState() {
    return this.fsm?.CurrentState ?? ActorState.None;
  }

  /** Enters the state anew when it is the current one. */
  changeState(state: ActorState) {
    if (!this.fsm) return;
    this.actor.removeActionCompleteListener();
    this.fsm.changeState(state);
  }

  update(dt: number) {
    this.fsm?.update(dt);
  }

  /** Counts the state's time; true when it is over. */
  protected isOver(dt: number) {
    this.timer -= dt;
    return this.timer <= 0;
  }

  /** A tap on the figure, for those who listen to it. */
  onActorClick() {
    if (this.CurrentState === ActorState.Angry) return;
    this.changeState(this.confuseTimes >= PATIENCE ? ActorState.Angry : ActorState.Confuse);
  }

  protected onConfuseEnter() {
    this.timer = CONFUSED_SECONDS;
    this.confuseTimes++;
    const next = () => this.actor.playAction(this.actor.getCurrentAction() === 'confuse' ? 'glance' : 'confuse');
    this.actor.playAction('confuse');
    this.actor.setActionCompleteListener(next);
  }

  protected onConfuse(dt: number) {
    if (!this.isOver(dt)) return;
    this.confuseTimes = 0;
    this.recoverState();
  }

  protected onAngryEnter() {
    this.timer = ANGRY_SECONDS;
    this.confuseTimes = 0;
    this.actor.playAction('angry', true);
  }

  protected onAngry(dt: number) {
    if (this.isOver(dt)) this.recoverState();
  }

  /** Where it goes on after a tap. */
  protected recoverState() {
    this.changeState(ActorState.None);
  }

  /** The next step of a walk along the corners, never the way back: that corner is `excluded`. */
  getNextRandomCellTarget(cellId: string, vertex: number, excluded?: number): CellTarget | undefined {
    const beside = [CellVertex.getNextVertex(vertex), CellVertex.getPreVertex(vertex)].map((one) => ({ vertex: one }));
    const steps: CellTarget[] = [...beside, ...this.getStepsAcross(cellId, vertex)];
    return ArrayUtil.randomElement(steps.filter((step) => step.vertex !== excluded));
  }

  /** Onto the cells that share the corner. */
  private getStepsAcross(cellId: string, vertex: number): CellTarget[] {
    const dirs = CellVertex.getAdjacentCellDir(vertex);
    const neighbours = GameContext.getCampaign()?.getAdjacentReachableCell(cellId, dirs) ?? [];
    return neighbours.flatMap((id, i) => {
      const cell = id ? CampaignManager.Page?.getCampaignCell(id) : undefined;
      return cell ? { cell, vertex: i ? CellVertex.getPreVertex(vertex, 2) : CellVertex.getNextVertex(vertex, 2) } : [];
    });
  }
}
