/*
 * Joins a villager's fixed look, its sort and its place on the map into one figure. The sort
 * decides the default controller, the random moods and whether the villager can leave its place at
 * all. Actions pass through play, which picks a view that the action has and changes the skeleton
 * when that view differs from the last. Walks started by the controller go through setNextTarget
 * to moveToTarget, with the pace that setMoveStyle left.
 */
import type { Container } from 'pixi.js';
import { CellVertex } from '../../campaign/cellShape';
import { GameContext } from '../../core/GameContext';
import type { Place } from '../../engine/space';
import { ArrayUtil } from '../../framework/ArrayUtil';
import type { ActorAIController } from './ActorAIController';
import { type AnimDirection, getAnimDirection, MoveDirection } from './AnimDefines';
import { CellActor } from './CellActor';
import type { MapCell } from './MapCell';
import { MoodBubble, moodSeconds } from './MoodBubble';
import { NPCController, type NPCLook } from './NPCController';
import { NPCActionType, NPCBehavior, NPCConst, NPCSort } from './NPCDefines';
import { NPCStayAIController } from './NPCStayAIController';
import { NPCWalkAIController } from './NPCWalkAIController';

const WALK_SPEED = 60;
const RUN_SPEED = 100;

const BEGINNER_MOOD = 5;
const moods: Readonly<Record<NPCSort, readonly number[]>> = {
  [NPCSort.Walker]: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12],
  [NPCSort.Logger]: [3, 4, 6, 9, 10],
  [NPCSort.Miner]: [3, 4, 6, 9, 10],
  [NPCSort.Hunter]: [2, 4, 6, 8, 10, 11],
  [NPCSort.Explorer]: [7, 8, 13],
  [NPCSort.Resident]: [1],
};

/** One villager. */
export class NPCActor extends CellActor {
  /**
   * Hunters count as STAY here although they patrol; isOnTheWay is what tells who may walk to a
   * corner.
   */
  private readonly behavior: NPCBehavior;
  private readonly appearance: Record<string, string>;
  /** The view for which the figure is dressed. */
  private figureAnimDir?: AnimDirection;
  private animTimeScale = 1;
  private cellSlotIndex = 0;
  private moveFast = false;
  private moveAction: string = NPCActionType.Walk;
  private moodLog?: MoodBubble;

  /** Without a third argument the villager gets the behaviour of its sort; with `undefined` or `null` none. */
  constructor(
    private readonly look: NPCLook,
    private readonly sort: NPCSort,
    ...controller: [controller?: ActorAIController | null]
  ) {
    super(look.skin);
    this.behavior = sort === NPCSort.Walker ? NPCBehavior.WALK : NPCBehavior.STAY;
    this.appearance = NPCController.getNPCAppearance(look);
    // The rest parameter keeps "left out" apart from "undefined": only a missing argument has
    // length 0 and gets the default controller.
    this.aiController = controller.length ? (controller[0] ?? undefined) : this.newController();
  }

  private newController() {
    return this.sort === NPCSort.Walker ? new NPCWalkAIController(this) : new NPCStayAIController(this);
  }

  setAIController(controller: ActorAIController) {
    this.aiController = controller;
  }

  get Sort() {
    return this.sort;
  }
  get Behavior() {
    return this.behavior;
  }
  get Look() {
    return this.look;
  }
  get CellSlotIndex() {
    return this.cellSlotIndex;
  }
  get CellConfig() {
    return this.cell?.model.cellConfig;
  }

  /** All villagers share skeletons that are there already. */
  async loadRes() {}

  /** Those who work stand at one of the cell's work places, the others at a corner. */
  override placeInCell(cell: MapCell, vertex: number = CellVertex.CENTER, slot = 0, offset?: Place) {
    // The cell has to be set first, because the corner and the ground height are both worked out
    // from it.
    this.enter(cell, vertex);
    this.cellSlotIndex = slot;
    // Workers ignore the corner and the offset for their position, though the corner is still
    // recorded.
    this.standAt(this.isOnTheWay ? this.cornerOf(vertex, offset) : this.getWorkPlace(cell));
  }
  private getWorkPlace({ model, GridPosition }: MapCell): Place {
    // The list holds x and y in turn, so slot 1 skips two numbers and reads the third and fourth.
    // A missing pair gives 0, 0, which is the cell's own position.
    const [x = 0, y = 0] = model.cellConfig?.NPCPosition?.slice(this.cellSlotIndex * 2) ?? [];
    return { x: GridPosition.x + x, y: GridPosition.y + y };
  }

  /**
   * Sets no cell and lifts nothing for raised ground. Without an index the figure comes on top of
   * the other children.
   */
  placeAt(parent: Container, position: Place, index = parent.children.length) {
    this.setPosition(position);
    parent.addChildAt(this.figure, index);
  }
  /** The same on a page. */
  placeInUI(parent: Container, position: Place, index?: number) {
    this.placeAt(parent, position, index);
  }

  /** Who is on the way goes on at the new pace. */
  setMoveStyle(fast: boolean, action: string = fast ? NPCActionType.Run : NPCActionType.Walk) {
    this.moveFast = fast;
    this.moveAction = action;
    // The target stays the same; walking to it again is what brings in the new speed and action.
    // For a standing villager they wait for the next walk.
    if (this.InMoving) this.moveToTarget(this.TargetPos);
  }

  override setNextTarget(cell?: MapCell, vertex?: number, offset?: Place) {
    // For the other sorts the call does nothing, so their recorded corner and cell stay as they
    // were placed.
    if (this.isOnTheWay) super.setNextTarget(cell, vertex, offset);
  }

  moveToTarget(target: Place, speed = this.moveFast ? RUN_SPEED : WALK_SPEED) {
    this.walkTo(target, speed, this.moveAction);
  }
  /**
   * Here `run` chooses only the animation. The speed stays 60 unless the caller passes another,
   * and the pace of setMoveStyle is not used.
   */
  moveTowards(direction: MoveDirection, speed = WALK_SPEED, run = false) {
    this.walkOn(direction, speed, run ? NPCActionType.Run : NPCActionType.Walk);
  }

  override playAction(action: string, loop = false) {
    this.play(action, this.moveDir, loop);
  }
  playActionWithDir(action: string, direction: MoveDirection, loop = false) {
    this.play(action, direction, loop);
    // playAction leaves the facing alone; this one also turns the figure, to the right for RIGHT
    // and the other way for the rest.
    this.face(direction === MoveDirection.RIGHT);
  }
  /** For all later actions. */
  setAnimationTimeScale(scale: number) {
    this.animTimeScale = scale;
  }

  /** Without a mood one that fits the villager; without seconds as long as moods last, below 0 for good. */
  showMoodLog(mood = this.getRandomMood(), seconds = 0) {
    // Made with the first mood and kept as a child of the figure, so it moves along and is used
    // again.
    this.moodLog ??= this.figure.addChild(new MoodBubble());
    this.moodLog.show(mood, seconds || moodSeconds());
  }

  private getRandomMood() {
    // Until the campaign has been reset once, each random mood is the beginner's one, whatever the
    // sort.
    if (!GameContext.hasResetCampaignOnce()) return BEGINNER_MOOD;
    return ArrayUtil.randomElement(moods[this.sort]) ?? BEGINNER_MOOD;
  }

  private get isOnTheWay() {
    return this.sort === NPCSort.Walker || this.sort === NPCSort.Hunter;
  }

  /** Seen from the side of the direction where the action allows it. */
  private play(action: string, direction: MoveDirection, loop: boolean) {
    const allowed = NPCConst.getNPCActionDir(action);
    const wanted = getAnimDirection(direction);
    // Cheer has no back view, so a villager heading up cheers in its first view, the front. The
    // skeleton must be in place before the action is played on it.
    this.dress(allowed.includes(wanted) ? wanted : (allowed[0] ?? wanted));
    this.figure.setTimeScale(this.animTimeScale);
    this.figure.play(action, loop);
  }

  private dress(view: AnimDirection) {
    // Actions in the same view keep the skeleton, so it isn't set up again each time.
    if (view === this.figureAnimDir) return;
    this.figureAnimDir = view;
    this.figure.setAtlas(NPCController.getNpcRes(view));
    // The clothes belong to the slots of one skeleton, so they are put on again after each change.
    this.figure.setAppearance(this.appearance);
  }
}
