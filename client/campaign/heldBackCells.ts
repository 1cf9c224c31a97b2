/**
 * Focus edition: the map shows the player's own land as it was last seen, until the changes are replayed. Here is what it
 * shows; live cells ask whether a change of theirs may be seen at once.
 */

import type { ICellTimes } from '../../rules/campaign';
import { getCellTimes } from '../../rules/cell';
import { EventName } from '../core/EventName';
import type { EventKey } from '../framework/EventManager';
import type { CampaignCellModel } from './CampaignCellModel';

interface ShownCell extends ICellTimes {
  /** Something stood there or was being built. */
  hasBuilding?: boolean;
}

/** Own land as last shown, and the member's process time to which it belongs. */
export interface MapCache {
  campaignId: string;
  processTime: number;
  map: Record<string, ShownCell>;
}

export const shown: {
  /** The signed-in member's short id. */
  selfShortId: string;
  mapCache?: MapCache;
  /** None outside the focus edition. */
  cells?: Record<string, CampaignCellModel>;
  /** Cells of which something was held back since the map last showed them as they are. */
  behind: Set<string>;
} = { selfShortId: '', behind: new Set() };

/** Also of land that its owner has just given back: the map still shows it as his. */
export const isOthers = ({ ownerId }: CampaignCellModel) => ownerId && ownerId !== shown.selfShortId;

/** What a replay tells of. All else is seen at once: the shown cell asks the live one for it. */
const heldBack = (cell: CampaignCellModel) => ({
  ownerId: cell.ownerId,
  building: cell.building,
  ...getCellTimes(cell),
});

/** A view of the live cell that keeps to itself what is held back. */
export const viewOf = (live: CampaignCellModel, before: Partial<CampaignCellModel> = {}): CampaignCellModel =>
  Object.assign(Object.create(live), heldBack(live), before);

/** From now on the map shows the cell as it is. */
export function catchUp(live: CampaignCellModel) {
  Object.assign(shown.cells?.[live.id] ?? {}, heldBack(live));
  shown.behind.delete(live.id);
}

/** What a live cell may announce after a patch. */
export function checkCacheCellModelUpdate(
  cell: CampaignCellModel,
  event: EventKey<string> | undefined,
): EventKey<string> | undefined {
  const cached = shown.cells?.[cell.id];
  if (!cached) return event;
  const isNobodys = !cell.ownerId && !cached.ownerId; // it is marked by hand alone
  if (!cell.isOperateCell() || isOthers(cell) || isOthers(cached) || isNobodys) {
    catchUp(cell);
    return event;
  }
  if (event) shown.behind.add(cell.id);
  return event === EventName.CAMPAIGN_CELL_FOG_CLEAR ? event : undefined; // no replay tells of it
}
