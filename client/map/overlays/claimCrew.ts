/** The villagers who clear a land while its overlay shows. */
import type { Row } from '../../../content/tables/read';
import { CellType } from '../../../rules/cell';
import { CampaignReclaimController } from '../../campaign/CampaignReclaimController';
import type { Node } from '../../engine/node';
import { ArrayUtil } from '../../framework/ArrayUtil';
import { MoveDirection, SIDE_DIRECTION_LIST } from '../actors/AnimDefines';
import type { NPCActor } from '../actors/NPCActor';
import { NPCActionType, NPCSort } from '../actors/NPCDefines';

const TOILING = 14;

/**
 * Holds the workers of one land from `call` to `dismiss`. The controller fills the list it is
 * handed, and that list alone tells whether a crew is there.
 */
export class ClaimCrew {
  private readonly workers: NPCActor[] = [];

  get isEmpty() {
    return this.workers.length === 0;
  }

  /** On wood and stone within the land, or around its animals. `moodSeconds` below 0: for good. */
  call(row: Row<'Cell'>, inside: Node, around: Node, moodSeconds: number) {
    // A crew at work stays as it is: a second call does not double it.
    if (!this.isEmpty) return;
    const isHunt = row.Type === CellType.Animal;
    if (isHunt) CampaignReclaimController.createAnimalClaimNpc(this.workers, around);
    else CampaignReclaimController.createResourceClaimNpc(this.workers, inside, row);
    for (const worker of this.workers) {
      worker.showMoodLog(TOILING, moodSeconds);
      if (isHunt) worker.playActionWithDir(NPCActionType.DriveAway, facingCentre(worker), true);
      else
        worker.playActionWithDir(
          toolOf(worker),
          ArrayUtil.randomElement(SIDE_DIRECTION_LIST) ?? MoveDirection.LEFT,
          true,
        );
    }
  }

  dismiss() {
    // `splice` empties the list first, so calling again finds nobody left to dispose of. The last
    // in the list goes first.
    for (const worker of this.workers.splice(0).reverse()) worker.dispose();
  }
}

/**
 * Whoever is not a logger mines.
 */
const toolOf = ({ Sort }: NPCActor) => (Sort === NPCSort.Logger ? NPCActionType.ChopWood : NPCActionType.Mining);

/**
 * Takes x 0 as the middle: a worker at -40 looks right, one at 40 left. At exactly 0 he faces the
 * top, whatever his y.
 */
function facingCentre({ Position: { x } }: NPCActor) {
  if (x === 0) return MoveDirection.TOP;
  return x < 0 ? MoveDirection.RIGHT : MoveDirection.LEFT;
}
