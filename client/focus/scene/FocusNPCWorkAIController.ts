import { ArrayUtil } from '../../framework/ArrayUtil';
import { ActorAIController } from '../../map/actors/ActorAIController';
import { ActorState } from '../../map/actors/ActorState';
import type { MoveDirection } from '../../map/actors/AnimDefines';
import type { NPCActor } from '../../map/actors/NPCActor';
import { MathUtil } from '../../toolkit/MathUtil';

const STROLL = 45;
const RUN = 135;
const MOOD_EVERY = 5;
const MOOD_SECONDS = 2;
const moods = [1, 5, 6, 11, 14, 15];

/** Somebody who passes by, in one direction, until nobody can see him any more. */
export class FocusNPCWorkAIController extends ActorAIController<NPCActor> {
  /** People go at their own pace, and think of something now and then. */
  static duringFocus = false;
  private moodTimer = MOOD_EVERY;

  constructor(
    actor: NPCActor,
    private readonly direction: MoveDirection,
    /** How far from the middle he is out of sight. */
    private readonly reach: number,
  ) {
    super(actor, [ActorState.Move, ActorState.Exit]);
  }

  override update(dt: number) {
    super.update(dt);
    if (!FocusNPCWorkAIController.duringFocus) return;
    this.moodTimer -= dt;
    if (this.moodTimer > 0) return;
    this.moodTimer = MOOD_EVERY;
    if (MathUtil.probability(0.5)) this.actor.showMoodLog(ArrayUtil.randomElement(moods), MOOD_SECONDS);
  }

  protected onMoveEnter() {
    const speed = FocusNPCWorkAIController.duringFocus ? MathUtil.randomInt(25, 65) : STROLL;
    this.actor.moveTowards(this.direction, speed);
  }
  protected onMove(dt: number) {
    this.actor.updateMoveTowards(dt);
    if (Math.abs(this.actor.Position.x) <= this.reach) return;
    this.actor.setDiscard();
    this.changeState(ActorState.None);
  }

  /** A session is over: the stage is cleared. */
  protected onExitEnter() {
    this.actor.moveTowards(this.direction, RUN, true);
  }
  protected onExit(dt: number) {
    this.onMove(dt);
  }
}
