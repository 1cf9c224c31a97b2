import { ApiMethods } from '../../core/ApiMethods';
import { GameContext } from '../../core/GameContext';
import { NetManager } from '../../core/NetManager';
import { PageID } from '../../core/PageID';
import { vlt } from '../../framework/vlt';
import { tip } from '../../toolkit/tip';

/** Ruins on the map, each with one choice for every player. */
export class CampaignRemainsController {
  static handleRemainsClick(cellId: string) {
    const ruins = GameContext.getCampaign()?.oneself.remains ?? {};
    if (ruins[cellId]?.claimed === false) return vlt.ui.open(PageID.CampaignRemainsView, cellId);
    const isOneWaiting = Object.values(ruins).some(({ claimed }) => !claimed);
    tip(`CampaignRemains.tip.${isOneWaiting ? 'unfinished' : 'claimed'}`);
  }

  /** `index`: of the option; -1 takes what is given where none is left. */
  static claim(cellId: string, index: number) {
    return NetManager.request(ApiMethods.CampaignRemainsClaim, { cellId, index });
  }
  static refresh(cellId: string) {
    return NetManager.request(ApiMethods.CampaignRemainsRefresh, { cellId });
  }
}
