/*
 * Runs two routines with one set of states. Workers alternate between long spells of work and
 * short rests. Hunters alternate between driving game at a corner and walking to the next one. The
 * sort matters in recoverState, which chooses the routine to go back to; after that each routine
 * stays within its own states.
 */
import { CellVertex } from '../../campaign/cellShape';
import { ArrayUtil } from '../../framework/ArrayUtil';
import { MathUtil } from '../../toolkit/MathUtil';
import { ActorState } from './ActorState';
import { AnimDirection, IDLE_DIRECTION_LIST, MoveDirection, SIDE_DIRECTION_LIST } from './AnimDefines';
import type { NPCActor } from './NPCActor';
import { NPCAIController } from './NPCAIController';
import { NPCActionType, NPCSort } from './NPCDefines';

const REST_SECONDS = 10;
/** Where hunters drive the game: towards the middle of the cell. */
const driveWays: Readonly<Record<number, MoveDirection>> = {
  [CellVertex.LEFT_DOWN]: MoveDirection.RIGHT,
  [CellVertex.RIGHT_DOWN]: MoveDirection.LEFT,
};

/** Works at one place. Hunters go to and fro along the lower edge of their cell and drive the game. */
export class NPCStayAIController extends NPCAIController {
  constructor(actor: NPCActor) {
    super(actor, [
      ActorState.Idle,
      ActorState.Interact,
      ActorState.Drive,
      ActorState.Move,
      ActorState.Confuse,
      ActorState.Angry,
    ]);
  }

  protected onInteractEnter() {
    this.timer = MathUtil.randomInt(30, 60);
    this.work();
  }
  protected onInteract(dt: number) {
    // Half the time a rest follows, otherwise another spell of work with a newly drawn length.
    if (this.isOver(dt)) this.changeState(MathUtil.probability(0.5) ? ActorState.Idle : ActorState.Interact);
  }

  protected onIdleEnter() {
    this.timer = REST_SECONDS;
    const direction = ArrayUtil.randomElement(IDLE_DIRECTION_LIST) ?? MoveDirection.DOWN;
    this.actor.playActionWithDir(NPCActionType.Idle, direction, true);
  }
  protected onIdle(dt: number) {
    if (this.isOver(dt)) this.changeState(ActorState.Interact);
  }

  protected onDriveEnter() {
    this.timer = MathUtil.randomInt(3, 10);
    // At the left corner it drives to the right and at the right one to the left; from elsewhere,
    // such as the lower corner, upwards.
    const direction = driveWays[this.actor.VertexIndex] ?? MoveDirection.TOP;
    this.actor.playActionWithDir(NPCActionType.DriveAway, direction, true);
  }
  protected onDrive(dt: number) {
    if (this.isOver(dt)) this.changeState(ActorState.Move);
  }

  protected onMoveEnter() {
    // A leg that was broken off is finished first. A new target here would shift the corner
    // history by which the patrol finds its way.
    if (this.actor.InMoving) this.actor.playAction(NPCActionType.Walk, true);
    else this.actor.setNextTarget(undefined, this.getNextPatrolCorner());
  }
  protected onMove(dt: number) {
    this.actor.updateMove(dt);
    if (!this.actor.InMoving) this.changeState(ActorState.Drive);
  }

  protected override recoverState() {
    // A hunter in the middle of a leg goes on walking, a standing one drives.
    if (this.actor.Sort !== NPCSort.Hunter) this.changeState(ActorState.Interact);
    else this.changeState(this.actor.InMoving ? ActorState.Move : ActorState.Drive);
  }

  private work() {
    const { NPCAction, NPCSpine } = this.actor.CellConfig ?? {};
    // The cell's config names the action and the views it may be seen from, one of which is drawn
    // for each spell. Without an action the worker just stands.
    if (NPCAction) this.actor.playActionWithDir(NPCAction, directionOf(ArrayUtil.randomElement(NPCSpine ?? [])), true);
    else this.actor.playAction(NPCActionType.Idle, true);
  }

  /**
   * Goes by the corner before the current one, which is how the lower corner knows which side
   * comes next. A hunter placed at DOWN may go LEFT_DOWN, DOWN, RIGHT_DOWN, DOWN and LEFT_DOWN
   * again.
   */
  private getNextPatrolCorner(): number {
    switch (this.actor.PreVertexIndex) {
      case undefined:
        return MathUtil.probability(0.5) ? CellVertex.LEFT_DOWN : CellVertex.RIGHT_DOWN;
      case CellVertex.LEFT_DOWN:
        return CellVertex.RIGHT_DOWN;
      case CellVertex.RIGHT_DOWN:
        return CellVertex.LEFT_DOWN;
      default:
        return CellVertex.DOWN;
    }
  }
}

function directionOf(view: string | undefined): MoveDirection {
  switch (view) {
    case AnimDirection.SIDE:
      // A side view fits both left and right, so one of them is drawn.
      return ArrayUtil.randomElement(SIDE_DIRECTION_LIST) ?? MoveDirection.LEFT;
    case AnimDirection.FRONT:
      return MoveDirection.DOWN;
    case AnimDirection.BACK:
      return MoveDirection.TOP;
    default:
      return MoveDirection.NONE;
  }
}
