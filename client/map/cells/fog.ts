import type { CampaignCellModel } from '../../campaign/CampaignCellModel';
import { CampaignConst } from '../../campaign/CampaignConst';
import type { CampaignModel } from '../../campaign/CampaignModel';
import { GameContext } from '../../core/GameContext';

/** Clouds hide the land. Beside open land there is only mist, and one sees what waits there. */
export type Fog = 'clouds' | 'mist' | undefined;

export function fogOver(cell: CampaignCellModel, campaign: CampaignModel): Fog {
  if (!isFogged(cell, campaign)) return undefined;
  const isOpen = (id: string | null) => {
    const other = id && campaign.getCellModel(id);
    return other && !isFogged(other, campaign);
  };
  return campaign.getSurroundCell(cell.id).some(isOpen) ? 'mist' : 'clouds';
}

/** The first campaign hides more, until its first building. */
export function isFogged({ id, fog }: CampaignCellModel, campaign: CampaignModel): boolean {
  if (fog) return true;
  const isHidden = CampaignConst.TUTORIAL_FOG_CELLS.some((one) => one === id);
  return isHidden && campaign.isTutorial() && !GameContext.hasResetCampaignOnce() && !campaign.hasBuilding(false);
}
