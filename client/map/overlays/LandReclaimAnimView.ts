/*
 * Plays the clearing of a land in one second, then runs the stored callback. `playEffect` sends
 * the crew in and then either waits the second out, for animals, or gives four stacked pictures
 * their stages and lets `clear` take them off from the top. The main timeline runs on `actorRoot`,
 * so `resetState` cuts it off there, and the callback with it.
 */
import type { Row } from '../../../content/tables/read';
import { CellType } from '../../../rules/cell';
import { CampaignReclaimController } from '../../campaign/CampaignReclaimController';
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import { stopTweens, tween } from '../../engine/tween';
import { ResPath } from '../../toolkit/ResPath';
import { ClaimCrew } from './claimCrew';
import { puff } from './dust';
import { GROUNDWORK } from './groundwork';

const TOP = 35;
const MOOD_SECONDS = 5;

/** Land that is claimed at once: cleared within a second, then it calls back. */
export class LandReclaimAnimView extends Node {
  private readonly fencesBack = new FreePicture(GROUNDWORK.fenceBehind);
  private readonly fencesFront = new FreePicture(GROUNDWORK.fenceBefore);
  /** One above the other; each shows a step further than the one above it. */
  private readonly resList = [0, 1, 2, 3].map(() => new FreePicture());
  private readonly actorRoot = new Node('actors');
  private readonly outActorRoot = new Node('hunters');
  private readonly crew = new ClaimCrew();
  private done = () => {};

  constructor() {
    super('reclaim');
    for (const one of [this.fencesBack, this.fencesFront, ...this.resList]) one.posY = TOP;
    // Reversed, so that stage 0 is added last and covers the further stages beneath it.
    this.addChild(this.fencesBack, ...[...this.resList].reverse());
    this.addChild(this.actorRoot, this.fencesFront, this.outActorRoot);
  }

  addAnimals(animals: Node) {
    // Index 1 is right above the far fence and under the pictures of the land.
    this.addChildAt(animals, 1);
  }

  setCompleteCallback(done: () => void) {
    this.done = done;
  }

  playEffect(row: Row<'Cell'>) {
    this.crew.call(row, this.actorRoot, this.outActorRoot, MOOD_SECONDS);
    if (row.Type === CellType.Animal) {
      // Takes as long as `clear`, so both kinds of claim call back after a second.
      tween(this.actorRoot)
        .delay(1)
        .call(() => this.done())
        .start();
      return;
    }
    for (const [i, layer] of this.resList.entries()) {
      const name = CampaignReclaimController.getReclaimTextureName(row.CellResourceName, i);
      layer.path = name ? ResPath.TexReclaim + name : '';
      // The first stage alone shows at the start; `replace` turns on the others.
      layer.opacity = i ? 0 : 255;
    }
    this.clear();
  }

  resetState() {
    for (const one of [...this.resList, this.actorRoot, this.fencesBack, this.fencesFront]) stopTweens(one);
    for (const layer of this.resList) layer.path = '';
    this.crew.dismiss();
  }

  protected override onDestroy() {
    this.resetState();
  }

  private clear() {
    // 0.1 s, four layers of 0.2 s, then 0.1 s more once the crew has left: 1 s in all.
    const steps = tween(this.actorRoot).delay(0.1);
    for (const [i, layer] of this.resList.entries()) {
      steps.call(() => this.replace(layer, this.resList[i + 1])).delay(0.2);
    }
    steps
      .call(() => this.finishWork())
      .delay(0.1)
      .call(() => this.done())
      .start();
  }

  private replace(layer: FreePicture, next?: FreePicture) {
    // The picture beneath is opaque before this one fades, so no gap shows between two stages. The
    // last one has none beneath.
    if (next) next.opacity = 255;
    puff(this, { x: 0, y: TOP }, { count: 5, reach: 130 });
    tween(layer).to(0.1, { opacity: 0 }, { easing: 'fade' }).start();
  }

  private finishWork() {
    this.crew.dismiss();
    for (const fence of [this.fencesBack, this.fencesFront])
      tween(fence).to(0.1, { opacity: 0 }, { easing: 'fade' }).start();
  }
}
