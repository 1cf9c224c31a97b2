import { CampaignManager } from '../../campaign/CampaignManager';
import { GameContext } from '../../core/GameContext';

const SECONDS = 2.5;

/** The first sight of a new land: all of it, then the place where the people will live. */
export function flyToCamp() {
  const campaign = GameContext.getCampaign();
  const camera = CampaignManager.Page?.camera;
  if (!campaign || !camera || !GameContext.hasResetCampaignOnce()) return;
  const camp = campaign.getGridPosition(campaign.camp.cellId);
  const near = camera.getPreferenceZoomRatio();
  camera.display(camera.minZoomRatioPreference, { x: 0, y: 0 }, 1, 0, false, () =>
    camera.display(near, camp, 0, SECONDS, true),
  );
}
