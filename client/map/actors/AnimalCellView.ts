/*
 * Fills a cell with animals, updates them and lets them go. A request just stores the config and
 * the wanted count; update() then adds one animal a frame until the count is reached. An animal is
 * in the list from the start but idle until its load has ended and it enters Born. Those that have
 * fled are taken out of the list and fade away.
 */
import type { Row } from '../../../content/tables/read';
import { Node } from '../../engine/node';
import { MathUtil } from '../../toolkit/MathUtil';
import { sortByDepth } from '../CampaignMapLayer';
import { ActorState } from './ActorState';
import { AnimalActor } from './AnimalActor';

const SORT_FRAMES = 10;

/** The herd of one cell. */
export class AnimalCellView extends Node {
  private animalCount = 0;
  private readonly animalList: AnimalActor[] = [];
  private needRefresh = false;
  private sortTimer = 0;
  private isUnsorted = false;
  private cellConfig?: Row<'Cell'>;
  private inClaim = false;

  constructor() {
    super('animal');
  }

  /** Animals that are there stay and count. */
  updateContent(config: Row<'Cell'>) {
    // One number serves as both bounds, and no numbers at all mean one animal.
    const [least = 1, most = least] = config.CellParameterB ?? [];
    this.fillUp(config, MathUtil.randomInt(least, most), false);
  }

  /** One frightened animal, while the cell is being claimed. */
  updateClaimContent(config: Row<'Cell'>) {
    this.fillUp(config, 1, true);
  }

  private fillUp(config: Row<'Cell'>, count: number, inClaim: boolean) {
    this.cellConfig = config;
    this.animalCount = count;
    this.inClaim = inClaim;
    this.needRefresh = true;
  }

  /** They flee over the upper edge of the cell. */
  playExitAction() {
    for (const { AIController } of this.animalList) {
      // None covers animals still loading as well as those that have already fled.
      if (AIController.CurrentState !== ActorState.None) AIController.changeState(ActorState.Exit);
    }
  }

  clear() {
    for (const animal of this.animalList.splice(0).reverse()) animal.dispose();
    this.animalCount = 0;
    this.cellConfig = undefined;
    this.needRefresh = false;
  }

  override update(dt: number) {
    // A copy, because updateAnimal() may take the animal out of the list.
    for (const animal of [...this.animalList].reverse()) this.updateAnimal(animal, dt);
    this.sortTimer = (this.sortTimer + 1) % SORT_FRAMES;
    // The flag waits for the counter to come round, so a moving herd is sorted once in ten frames.
    if (this.isUnsorted && this.sortTimer === 0) {
      sortByDepth(this);
      this.isUnsorted = false;
    }
    if (this.needRefresh) this.addAnimal();
  }

  private updateAnimal(animal: AnimalActor, dt: number) {
    if (animal.Discard) {
      this.animalList.splice(this.animalList.indexOf(animal), 1);
      animal.disappear();
      return;
    }
    animal.AIController.update(dt);
    if (animal.InMoving) this.isUnsorted = true;
  }

  /** One a frame. */
  private addAnimal() {
    const { cellConfig: config } = this;
    if (!config || this.animalList.length >= this.animalCount) {
      this.needRefresh = false;
      return;
    }
    const animal = new AnimalActor(config);
    animal.placeAt(this);
    // Listed before its load ends, or the next frames would add too many.
    this.animalList.push(animal);
    void animal.loadRes().then(() => {
      // clear() may have come first; a disposed animal no longer has a controller to call.
      if (!this.cellConfig || !animal.figure.isValid) return;
      if (this.inClaim) animal.AIController.setInClaim();
      animal.AIController.changeState(ActorState.Born);
    });
  }
}
