import { ApiMethods } from '../core/ApiMethods';
import { EventName } from '../core/EventName';
import { features } from '../core/Features';
import { NetManager } from '../core/NetManager';
import { vlt } from '../framework/vlt';
import { ResPath } from '../toolkit/ResPath';
import { CampaignCacheController } from './CampaignCacheController';
import { createAnimalClaimNpc, createResourceClaimNpc } from './claimWorkers';
import { getReclaimTextureNameList } from './landPictures';

/** Claims land, and has ready what a land shows while it is being cleared. */
export class CampaignReclaimController {
  /** Resource name to its four pictures; one that failed to load is missing. */
  private static readonly cacheTextures = new Map<string, (object | undefined)[]>();

  static createResourceClaimNpc = createResourceClaimNpc;
  static createAnimalClaimNpc = createAnimalClaimNpc;

  static reclaimLand(cellId: string) {
    return NetManager.request(ApiMethods.CampaignLandClaim, { cellId });
  }
  /** Focus edition: the coming focus time will claim it. */
  static async preClaimLand(cellId: string) {
    const answer = await NetManager.request(ApiMethods.CampaignLandPreClaim, { cellId });
    if (answer.isSuccess) CampaignCacheController.syncUpdateCacheCellModel(cellId, EventName.CAMPAIGN_CELL_RECLAIM);
    else CampaignCacheController.syncCacheMap();
    return answer;
  }
  static async cancelClaimLand(cellId: string) {
    const answer = await NetManager.request(ApiMethods.CampaignLandCancelPreClaim, { cellId });
    CampaignCacheController.syncUpdateCacheCellModel(cellId, EventName.CAMPAIGN_CELL_UPDATE);
    return answer;
  }
  /** Gems end the wait. */
  static async completeClaim(cellId: string) {
    const answer = await NetManager.request(ApiMethods.CampaignLandCompleteClaim, { cellId });
    if (answer.isSuccess) features.TrackingManager.gemSpentSkipWaitingClearLand();
    return answer;
  }

  static async loadReclaimTextures(resourceName: string) {
    if (CampaignReclaimController.cacheTextures.has(resourceName)) return;
    const textures: (object | undefined)[] = [];
    const load = async (name: string, i: number) => {
      const texture = await vlt.res.loadSpriteFrame(ResPath.TexReclaim + name);
      if (!texture) return;
      textures[i] = texture;
      CampaignReclaimController.cacheTextures.set(resourceName, textures);
    };
    await Promise.all(getReclaimTextureNameList(resourceName).map(load));
  }
  static getReclaimTextures(resourceName: string) {
    return CampaignReclaimController.cacheTextures.get(resourceName);
  }
  static getReclaimTextureName(resourceName: string, index: number) {
    return getReclaimTextureNameList(resourceName)[index];
  }
}
