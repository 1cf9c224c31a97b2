/*
 * Gives an animal its skeleton, its speed and the right drawn view, and leaves the decisions to
 * the controller it creates. The controller calls back into the movement methods here, which
 * choose speed and animation and pass them to the base class. That class sets the heading before
 * it plays an action, so the view added to the name fits the new direction.
 */
import type { Container } from 'pixi.js';
import type { Row } from '../../../content/tables/read';
import { SkeletonData } from '../../engine/skeletonData';
import type { Place } from '../../engine/space';
import { vlt } from '../../framework/vlt';
import { AnimalAIController } from './AnimalAIController';
import { AnimalActionType, getMoveSpeed } from './AnimalDefines';
import { AnimDirection, getViewAction, type MoveDirection } from './AnimDefines';
import { BaseActor } from './BaseActor';

/** One animal of a herd. It takes no taps. */
export class AnimalActor extends BaseActor {
  protected override readonly aiController: AnimalAIController;

  constructor({ CellResourceName, AnimalPosition }: Row<'Cell'>) {
    super(CellResourceName);
    // Without positions in the table both points lie at the middle of the cell.
    this.aiController = new AnimalAIController(this, AnimalPosition ?? [0, 0, 0, 0]);
  }

  override get resPath() {
    return `anim/animal/${this.Type}/Animal_${this.Type}`;
  }
  override get AIController() {
    return this.aiController;
  }

  /** Without a skeleton nothing is seen, but it lives all the same. */
  async loadRes() {
    const data = await vlt.res.loadSpine(this.resPath);
    // The figure may be destroyed during the load, so it is checked after the wait.
    if (data instanceof SkeletonData && this.figure.isValid) this.figure.setAtlas(data);
  }

  placeAt(parent: Container, position?: Place) {
    if (position) this.setPosition(position);
    parent.addChild(this.figure);
  }

  moveToTarget(target: Place, run = false) {
    this.walkTo(target, getMoveSpeed(this.Type, run), run ? AnimalActionType.Run : AnimalActionType.Walk);
  }
  moveTowards(direction: MoveDirection, run = false) {
    this.walkOn(direction, getMoveSpeed(this.Type, run), run ? AnimalActionType.Run : AnimalActionType.Walk);
  }

  override playAction(action: string, loop = false) {
    // Walking right and up gives the heading 8 | 1 = 9, which counts as a side view: "walk"
    // becomes "walk_side".
    super.playAction(getViewAction(action, this.getActionView(action)), loop);
  }

  /** Not every action is drawn from all sides. */
  private getActionView(action: string) {
    const { view } = this;
    if (action === AnimalActionType.Glance) return view === AnimDirection.BACK ? view : AnimDirection.FRONT;
    if (action === AnimalActionType.Frightened) return view === AnimDirection.SIDE ? view : AnimDirection.FRONT;
    return view;
  }
}
