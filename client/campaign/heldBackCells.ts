/**
 * Focus edition: the map shows the player's own land as it was last seen, until the changes are replayed. Here is what it
 * shows; live cells ask whether a change of theirs may be seen at once.
 */

import { EventName } from '../core/EventName';
import type { EventKey } from '../framework/EventManager';
import type { CampaignCellModel } from './CampaignCellModel';

export interface CellTiming {
  /** Something stood there or was being built. */
  hasBuilding?: boolean;
  claimEndTime?: number;
  buildEndTime?: number;
  preBuildTimestamp?: number;
  claimCheckTime?: number;
  buildCheckTime?: number;
}

/** Own land as last shown, and the member's process time to which it belongs. */
export interface MapCache {
  campaignId: string;
  processTime: number;
  map: Record<string, CellTiming>;
}

export const shown: {
  /** The signed-in member's short id. */
  selfShortId: string;
  mapCache?: MapCache;
  /** None outside the focus edition. */
  cells?: Record<string, CampaignCellModel>;
} = { selfShortId: '' };

/** Also of land that its owner has just given back: the map still shows it as his. */
const isOthers = ({ ownerId }: CampaignCellModel) => ownerId && ownerId !== shown.selfShortId;

/** What a live cell may announce after a patch. */
export function checkCacheCellModelUpdate(
  cell: CampaignCellModel,
  event: EventKey<string> | undefined,
): EventKey<string> | undefined {
  const cached = shown.cells?.[cell.id];
  if (!cached) return event;
  cached.cellBuff = cell.cellBuff; // what land does for others is nobody's work
  cached.landBuff = cell.landBuff;
  if (!cell.isOperateCell() || isOthers(cell) || isOthers(cached)) {
    cached.syncModel(cell);
    return event;
  }
  cached.fog = cell.fog;
  cached.cacheDevelopment = cell.cacheDevelopment;
  cached.cachePopulation = cell.cachePopulation;
  cached.cacheMaterial = cell.cacheMaterial;
  return event === EventName.CAMPAIGN_CELL_FOG_CLEAR ? event : undefined;
}
