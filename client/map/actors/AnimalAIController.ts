/*
 * Steers one animal between the points of its cell and finally out over the upper edge. Born puts
 * it on a random point and hands over to Move; then Move and Idle take turns, or Move and Interact
 * while the cell is being claimed. Exit is entered from outside and ends by marking the actor for
 * its owner to remove. The timer of the base class limits Move and Idle, while the end of an
 * animation leads out of Interact.
 */
import type { Place } from '../../engine/space';
import { ArrayUtil } from '../../framework/ArrayUtil';
import { MathUtil } from '../../toolkit/MathUtil';
import { ActorAIController } from './ActorAIController';
import { ActorState } from './ActorState';
import type { AnimalActor } from './AnimalActor';
import { AnimalActionType } from './AnimalDefines';
import { MoveDirection } from './AnimDefines';

/** The upper edges of a cell, seen from its middle. */
const EDGES = {
  left: [
    { x: -186, y: 80 },
    { x: 0, y: 160 },
  ],
  right: [
    { x: 0, y: 160 },
    { x: 186, y: 80 },
  ],
} as const;
/** From the middle of the herd to the middle of the cell. */
const LIFT = 35;
const slope = (from: Place, to: Place) => (to.y - from.y) / (to.x - from.x);

/** Grazes between the points of its cell; while the cell is being claimed it runs about, and in the end it flees. */
export class AnimalAIController extends ActorAIController<AnimalActor> {
  private readonly posList: readonly Place[];
  /** The points where it is not. */
  private readonly posIndexList: number[];
  private posIndex = 0;
  private inClaim = false;
  private edge: readonly [Place, Place] = EDGES.left;

  /** `positions`: x, y, x, y … */
  constructor(actor: AnimalActor, positions: readonly number[]) {
    super(actor, [ActorState.Born, ActorState.Move, ActorState.Idle, ActorState.Exit, ActorState.Interact]);
    // Pairs are read from the even indices, and a missing last y counts as 0: 10, 20, 30 gives
    // (10, 20) and (30, 0).
    this.posList = positions.flatMap((x, i) => (i % 2 ? [] : [{ x, y: positions[i + 1] ?? 0 }]));
    this.posIndexList = this.posList.map((_, i) => i);
  }

  setInClaim() {
    this.inClaim = true;
  }

  protected onBornEnter() {
    this.posIndex = ArrayUtil.popRandomElement(this.posIndexList) ?? 0;
    this.actor.setPosition(this.point);
    this.changeState(ActorState.Move);
  }

  protected onMoveEnter() {
    this.timer = MathUtil.randomInt(1, 5);
    // A walk cut short by Idle or Interact keeps its target and remaining time, so just its
    // animation has to start again.
    if (this.actor.InMoving) this.actor.playAction(this.inClaim ? AnimalActionType.Run : AnimalActionType.Walk, true);
    else this.goOn();
  }
  protected onMove(dt: number) {
    if (this.isOver(dt)) return this.changeState(this.inClaim ? ActorState.Interact : ActorState.Idle);
    this.actor.updateMove(dt);
    if (!this.actor.InMoving) this.goOn();
  }

  protected onIdleEnter() {
    this.timer = MathUtil.randomInt(5, 20);
    const mood = ArrayUtil.random();
    if (mood >= 0.5) return this.actor.playAction(AnimalActionType.Rest, true);
    if (mood < 0.2) return this.actor.playAction(AnimalActionType.Glance, true);
    this.actor.playAction(AnimalActionType.LieDown);
    this.actor.setActionCompleteListener(() => this.actor.playAction(AnimalActionType.Glance, true));
  }
  protected onIdle(dt: number) {
    if (this.isOver(dt)) this.changeState(ActorState.Move);
  }

  protected onInteractEnter() {
    this.takeFright(() => this.changeState(ActorState.Move));
  }

  protected onExitEnter() {
    // Stops the walk, so that updateMoveTowards() does nothing until the fright is over.
    this.actor.moveTowards(MoveDirection.NONE);
    this.edge = this.actor.Position.x > 0 ? EDGES.right : EDGES.left;
    this.takeFright(() => this.actor.moveTowards(MoveDirection.TOP, true));
  }
  protected onExit(dt: number) {
    this.actor.updateMoveTowards(dt);
    const [from, to] = this.edge;
    const { x, y } = this.actor.Position;
    // Both edges run from left to right, so a steeper slope means higher up. At x = -93 the left
    // edge is at y = 120; with LIFT the animal is over it from y = 85.
    if (slope(from, { x, y: y + LIFT }) < slope(from, to)) return;
    this.actor.setDiscard();
    this.changeState(ActorState.None);
  }

  private takeFright(then: () => void) {
    this.actor.playAction(AnimalActionType.Frightened);
    this.actor.setActionCompleteListener(() => {
      this.actor.removeActionCompleteListener();
      then();
    });
  }

  private get point(): Place {
    return this.posList[this.posIndex] ?? { x: 0, y: 0 };
  }

  private goOn() {
    const next = ArrayUtil.popRandomElement(this.posIndexList);
    if (next === undefined) return;
    // The old point returns after the draw, so it is not drawn twice running. With a single point
    // nothing is left to draw and the animal stays.
    this.posIndexList.push(this.posIndex);
    this.posIndex = next;
    this.actor.moveToTarget(this.point, this.inClaim);
  }
}
