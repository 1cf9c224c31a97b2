/*
 * Turns one entry of the exploration queue into a walking map figure. The entry supplies its
 * identifier, skeleton, direction and the end cell handed to its AI controller, which then steers
 * through the inherited walking and action methods.
 */
import { SkeletonData } from '../../engine/skeletonData';
import type { Place } from '../../engine/space';
import { vlt } from '../../framework/vlt';
import { getViewAction } from './AnimDefines';
import { CellActor } from './CellActor';
import { NPCActionType } from './NPCDefines';
import { ScoutAIController } from './ScoutAIController';
import { type ExploreDirection, getScoutIdentifier, type IExploreScout, ScoutStyleType } from './scouts';

const SPEED = 70;

/** One of the figures that leave the camp for an exploration. */
export class ScoutActor extends CellActor {
  readonly ExploreDir: ExploreDirection;
  private readonly scoutType: string;

  constructor(entry: IExploreScout) {
    super(getScoutIdentifier(entry));
    // An entry without a type is shown in style A, so `resPath` can be built for it too.
    this.scoutType = entry.type ?? ScoutStyleType.A;
    this.ExploreDir = entry.dir;
    this.aiController = new ScoutAIController(this, entry.endCellId);
  }

  override get resPath() {
    return `anim/npc/${this.scoutType}/${this.scoutType}`;
  }

  /** Fails when there is no figure to show. */
  async loadRes() {
    const data = await vlt.res.loadSpine(this.resPath);
    // The figure may be gone once the awaited load ends. That case and a wrong resource reject
    // alike, so callers must handle it.
    if (!(data instanceof SkeletonData) || !this.figure.isValid) throw new Error(`no figure ${this.resPath}`);
    this.figure.setAtlas(data);
  }

  moveToTarget(target: Place) {
    this.walkTo(target, SPEED, NPCActionType.Walk);
  }

  override playAction(action: string, loop = false) {
    super.playAction(getViewAction(action, this.view), loop);
  }
}
